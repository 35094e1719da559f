import { createHash } from 'node:crypto';
import type { DatabaseSync, SQLInputValue } from 'node:sqlite';
import { splitRegion, type RegionParts } from '@/points/ranking/splitRegion';
import type { FubaoRankEntry, FubaoRankMe } from '@/points/pointsApi';
import type { Profile } from '../archive/profile';
import type { Backend } from '../core/area';
import { CHILDREN } from '../core/ties';
import { standingAt } from './overview';

const PAGE = 10;

type Asked = { userId: string; page: number; scope?: string; region?: string };

/** Everybody who has earned points, in the whole country or in one place, the richest first. */
export function rankingFor(
  { db, records }: Pick<Backend, 'db' | 'records'>,
  { userId, page, scope, region }: Asked,
) {
  const ranked = peopleIn(db, placeFilter(scope, region));
  const list = ranked.page((page - 1) * PAGE, PAGE + 1).map(({ id, zeri }, place): FubaoRankEntry => {
    const { nickname, avatar = '' } = records.of(id).one<Profile>('profile').read() ?? {};
    return {
      userId: publicId(id),
      rank: (page - 1) * PAGE + place + 1,
      nickname: nickname || '澄岚同修',
      avatar,
      isMe: id === userId,
      zeri,
      level: levelOf(zeri),
    };
  });
  return { list: list.slice(0, PAGE), me: standingOf(ranked, userId), hasMore: list.length > PAGE };
}

type Ranked = ReturnType<typeof peopleIn>;

function standingOf(ranked: Ranked, userId: string): FubaoRankMe | undefined {
  const me = ranked.find(userId);
  if (!me) return undefined;
  const [last] = me.place < PAGE ? [] : ranked.page(PAGE - 1, 1);
  return {
    rank: me.place + 1,
    zeri: me.zeri,
    level: levelOf(me.zeri),
    toTop10: last ? last.zeri - me.zeri + 1 : 0,
  };
}

type Row = { id: string; zeri: number };

/** Whom somebody looks after has no account, and a child is in no list. */
const PEOPLE = `FROM records WHERE kind = 'fubao-balance' AND instr(owner, '/') = 0 AND owner NOT IN (${CHILDREN})`;
const HOMES = "FROM records WHERE kind = 'profile' AND body ->> 'current_region'";

function peopleIn(db: DatabaseSync, isThere?: (region: string) => boolean) {
  // Thousands live in one place, so that its name is looked at once for all of them.
  const homes =
    isThere && db.prepare(`SELECT DISTINCT body ->> 'current_region' AS region ${HOMES} > ''`).all();
  const places = homes?.map(({ region }) => String(region)).filter(isThere!);
  const people = places
    ? `${PEOPLE} AND owner IN (SELECT owner ${HOMES} IN (SELECT value FROM json_each(:places)))`
    : PEOPLE;
  const ask = (sql: string, values: Record<string, SQLInputValue>) =>
    db.prepare(sql).all({ ...values, ...(places && { places: JSON.stringify(places) }) });
  const zeri = "body ->> 'total'";
  return {
    page: (first: number, length: number) =>
      ask(
        `SELECT owner AS id, ${zeri} AS zeri ${people} ORDER BY ${zeri} DESC, owner LIMIT :length OFFSET :first`,
        { first, length },
      ) as Row[],
    find(id: string) {
      const [me] = ask(`SELECT ${zeri} AS zeri ${people} AND owner = :id`, { id }) as Row[];
      if (!me) return undefined;
      const [{ place }] = ask(
        `SELECT count(*) AS place ${people} AND ${zeri} >= :zeri AND (${zeri} > :zeri OR owner < :id)`,
        { id, zeri: me.zeri },
      );
      return { zeri: me.zeri, place: Number(place) };
    },
  };
}

function levelOf(zeri: number) {
  const { name, icon, color } = standingAt(zeri);
  return { name, icon, color };
}

/** An account's own id opens doors, such as a family's. */
const publicId = (id: string) => createHash('sha256').update(`rank:${id}`).digest('hex').slice(0, 16);

const LEVELS: readonly (keyof RegionParts)[] = ['province', 'city', 'district'];

function placeFilter(scope = '', region = '') {
  const depth = LEVELS.indexOf(scope as keyof RegionParts);
  // A municipality comes as its own city: "北京市 北京市 朝阳区".
  const words = region.split(/\s+/);
  const asked = splitRegion(words.filter((word, place) => word !== words[place - 1]).join(' '));
  if (depth < 0 || !asked) return undefined;
  return (text: string) => {
    const home = splitRegion(text);
    return !!home && LEVELS.slice(0, depth + 1).every((level) => home[level] === asked[level]);
  };
}
