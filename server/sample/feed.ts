/*
 * Fills the community tables in one transaction: people and follows first, then posts with their
 * comments and likes, then messages. Everything goes through one insert helper, and the texts name
 * their people by nickname, which is resolved against a single list built at the start. The
 * position of a person in that list and of a post in its list also decides who follows and likes
 * what, so the result is the same on each run but shifts when either list is reordered.
 */
import type { SQLInputValue } from 'node:sqlite';
import { Solar } from 'lunar-typescript';
import { SAMPLE_MEMBER } from '@/social/feed/sampleMembers';
import { constitutionLabel } from '../archive/constitution';
import { HERE } from '../core/ownAddress';
import { daysAgo, type Sample } from '../household/household';
import { PEOPLE, spokenBy } from '../household/people';
import { inTransaction } from '../tables/inTransaction';
import {
  MEMBERS,
  MESSAGES,
  POSTS,
  SOLAR_TERM_POSTS,
  type Nickname,
  type SamplePost,
} from '../household/feedTexts';

const MINUTE_MS = 60_000;
const SERVED = `${HERE}/api/v1`;

type Person = { id: string; nickname: Nickname; constitution: string; place: readonly string[] };
type Add = (table: string, row: Record<string, SQLInputValue>) => Record<string, unknown> | undefined;

/** The community as the sample household finds it: people, posts, comments, likes and messages. */
const fillFeed: Sample = ({ db, records }) =>
  inTransaction(db, () => {
    // The user may have met the feed before this sample came.
    const add: Add = (table, row) => {
      // Names and values come from the same object and so stand in the same order. Values are
      // bound, but table and column names become part of the statement and must be literals from
      // this code. A row that a constraint turns away is left out, and the result is then
      // undefined.
      const names = Object.keys(row);
      const places = names.map(() => '?');
      const insert = `INSERT OR IGNORE INTO ${table} (${names}) VALUES (${places}) RETURNING *`;
      return db.prepare(insert).get(...Object.values(row));
    };
    // The texts refer to members and to the couple alike, so both belong in this list before
    // anything is looked up by nickname.
    const people: Person[] = [
      ...MEMBERS.map((member, place) => ({ ...member, id: memberId(place + 1) })),
      ...[PEOPLE.zhixia, PEOPLE.shenChuan].map(({ id, name }) => ({
        id,
        nickname: name as Nickname,
        constitution: constitutionLabel(records.of(id)) ?? '',
        place: ['滨江', '杭州'],
      })),
    ];
    addPeople(people, add);
    // The solar term posts follow POSTS, so their places, which steer the likes, continue from its
    // length.
    for (const [place, post] of [...POSTS, ...solarTermPosts()].entries()) addPost(post, place, people, add);
    addMessages(people, add);
    db.prepare('UPDATE zoderer_notifications SET read = TRUE WHERE created_at < ?').run(daysAgo(1, '08:00'));
  });

export default fillFeed;

function addPeople(people: Person[], add: Add) {
  for (const { id, nickname, constitution } of people) {
    add('zoderer_profiles', { id, user_id: id, nickname, constitution, updated_at: Date.now() });
  }
  const since = daysAgo(9, '20:00');
  for (const [place, { id }] of people.entries()) {
    // Steps wrap round the end of the list: the first person follows the second, the fourth and
    // the last. As 1 and length - 1 are opposite steps, neighbours follow each other.
    for (const step of [1, 3, people.length - 1]) {
      const followee = people[(place + step) % people.length];
      add('zoderer_follows', { follower_id: id, followee_id: followee.id, created_at: since });
    }
  }
}

function addPost(post: SamplePost, place: number, people: Person[], add: Add) {
  const author = personNamed(post.by, people);
  const createdAt = daysAgo(...post.at);
  // Capped at the present, so that a comment or like on a post of a few minutes ago is not dated
  // in the future.
  const after = (minutes: number) => Math.min(createdAt + minutes * MINUTE_MS, Date.now());
  // The id is read from the returned row, since comments and likes need it. A post without clip or
  // sound spreads nothing, which leaves those columns out of the insert altogether.
  const { id } = add('zoderer_posts', {
    author_id: author.id,
    content: post.text,
    kind: post.kind,
    images: JSON.stringify((post.pictures ?? []).map((path) => `${SERVED}/assets/${path}`)),
    topic: post.topic ?? null,
    tags: JSON.stringify([...(post.tags ?? []), ...author.place]),
    constitution: author.constitution,
    visibility: post.isPrivate ? 'private' : 'public',
    created_at: createdAt,
    ...(post.clip && { video_url: `${SERVED}/${post.clip.path}`, video_duration_ms: post.clip.ms }),
    ...(post.sound && { voice_url: `${SERVED}/${post.sound.path}`, voice_duration_ms: post.sound.ms }),
  }) as { id: string };

  for (const [turn, { by, text, to }] of (post.comments ?? []).entries()) {
    add('zoderer_comments', {
      post_id: id,
      author_id: personNamed(by, people).id,
      content: text,
      reply_to: to ? personNamed(to, people).id : null,
      created_at: after(25 * (turn + 1)),
    });
  }
  // Spreads likes unevenly without chance: the remainder runs from 0 to 10 and the limit from 2 to
  // 7. For place 0 the limit is 2, so person 8 (56 % 11 = 1) likes the post and person 1 (7) does
  // not.
  const isFond = (_: Person, other: number) =>
    !post.isPrivate && (place * 5 + other * 7) % 11 < 2 + (place % 6);
  // The author is taken out in a second step, because isFond needs the positions of the full list.
  const fond = people.filter(isFond).filter((one) => one !== author);
  for (const [turn, one] of fond.entries()) {
    add('zoderer_likes', { post_id: id, user_id: one.id, created_at: after(13 * (turn + 1)) });
  }
}

function addMessages(people: Person[], add: Add) {
  for (const { from, to, at, text, spokenMs } of MESSAGES) {
    add('zoderer_messages', {
      sender_id: personNamed(from, people).id,
      receiver_id: personNamed(to, people).id,
      content: text,
      ...(spokenMs
        ? { msg_type: 'voice', media_url: spokenBy(PEOPLE.shenChuan, spokenMs), duration_ms: spokenMs }
        : { msg_type: 'text' }),
      read: at[0] > 0 ? 1 : 0,
      created_at: daysAgo(...at),
    });
  }
}

const personNamed = (nickname: Nickname, people: Person[]) =>
  people.find((one) => one.nickname === nickname)!;

const memberId = (number: number) => `${SAMPLE_MEMBER}${String(number).padStart(12, '0')}`;

function solarTermPosts(): SamplePost[] {
  const today = Solar.fromDate(new Date());
  // With true, terms are compared by whole days, so a term that falls today already counts before
  // its exact hour. Stepping back one day from it then finds the term before.
  const latest = today.getLunar().getPrevJieQi(true);
  const before = latest.getSolar().nextDay(-1).getLunar().getPrevJieQi(true);
  return [latest, before].map((term) => ({
    ...SOLAR_TERM_POSTS[term.getName()],
    pictures: [`moments/solar-${seasonOf(term.getName())}.webp`],
    at: [today.subtract(term.getSolar()), '08:10'],
    kind: 'solar',
    topic: '今日五运六气',
    tags: [term.getName()],
  }));
}

const SEASONS = ['spring', 'summer', 'autumn', 'winter'];

/** The texts begin with the first term of spring, six to a season. */
const seasonOf = (term: string) => SEASONS[Math.floor(Object.keys(SOLAR_TERM_POSTS).indexOf(term) / 6)];
