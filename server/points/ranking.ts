import { createHash } from 'node:crypto';
import { splitRegion, type RegionParts } from '@/points/ranking/splitRegion';
import type { FubaoRankEntry, FubaoRankMe } from '@/points/pointsApi';
import type { Profile } from '../archive/profile';
import type { RecordStore } from '../core/records';
import { standingAt } from './overview';
import { balanceOf } from './pointsBook';

const PAGE = 10;

type Asked = { userId: string; page: number; scope?: string; region?: string };

/** Everybody who has earned points, in the whole country or in one place, the richest first. */
export function rankingFor(records: RecordStore, { userId, page, scope, region }: Asked) {
  const isThere = placeFilter(scope, region);
  const people = records
    .ownersOf('fubao')
    // Whom somebody looks after has no account.
    .filter((id) => !id.includes('/'))
    .map((id) => ({ id, profile: records.of(id).one<Profile>('profile').read() ?? {} }))
    .filter(({ profile }) => isThere(profile.current_region))
    .map(({ id, profile }) => ({ id, profile, zeri: balanceOf(records.of(id)).total }))
    .sort((a, b) => b.zeri - a.zeri || (a.id < b.id ? -1 : 1));

  const list = people
    .slice((page - 1) * PAGE, page * PAGE)
    .map(({ id, profile, zeri }, place): FubaoRankEntry => ({
      userId: publicId(id),
      rank: (page - 1) * PAGE + place + 1,
      nickname: profile.nickname || '澄岚同修',
      avatar: profile.avatar ?? '',
      isMe: id === userId,
      zeri,
      level: levelOf(zeri),
    }));
  const place = people.findIndex(({ id }) => id === userId);
  const me: FubaoRankMe | undefined =
    place < 0
      ? undefined
      : {
          rank: place + 1,
          zeri: people[place].zeri,
          level: levelOf(people[place].zeri),
          toTop10: place < PAGE ? 0 : people[PAGE - 1].zeri - people[place].zeri + 1,
        };
  return { list, me, hasMore: people.length > page * PAGE };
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
  if (depth < 0 || !asked) return () => true;
  return (text?: string) => {
    const home = splitRegion(text);
    return !!home && LEVELS.slice(0, depth + 1).every((level) => home[level] === asked[level]);
  };
}
