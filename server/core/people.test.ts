import { DatabaseSync } from 'node:sqlite';
import { SAMPLE_MEMBER } from '@/social/feed/sampleMembers';
import { openRecords, SERVICE } from './records';
import { feedTables } from '../tables/feedTables';
import { bringIn } from '../tables/feedPosts';
import { openTables } from '../tables/openTables';
import { leaveOthers, stayTogether } from '../people/leftBehind';
import { openPeople } from './people';

const db = new DatabaseSync(':memory:');
const records = openRecords(db);
openTables(db, feedTables);
const people = openPeople(db);

const service = records.of(SERVICE);
const follow = (from: string, to: string) =>
  db.prepare('INSERT INTO zoderer_follows (follower_id, followee_id) VALUES (?, ?)').run(from, to);
const write = (from: string, to: string, kind: string) =>
  db
    .prepare('INSERT INTO zoderer_messages (sender_id, receiver_id, msg_type) VALUES (?, ?, ?)')
    .run(from, to, kind);
const match = (users: string[], accepted: string[]) => service.many('heart-matches').put({ users, accepted });

const FILL: Record<string, () => void> = {
  host: () => records.of('host').many('family').put({ name: '我', relation: '女儿', userId: 'me' }),
  guest: () => records.of('me').many('family').put({ name: '爸', relation: '父亲', userId: 'guest' }),
  friend: () => [follow('me', 'friend'), follow('friend', 'me')],
  idol: () => follow('me', 'idol'),
  partner: () => service.many('heart-bonds').put({ from: 'partner', to: 'me', code: '1', expiresAt: 0 }),
  met: () => match(['met', 'me'], ['me', 'met']),
  shy: () => match(['me', 'shy'], ['me']),
  writer: () => write('writer', 'me', 'text'),
  caller: () => write('caller', 'me', 'call'),
  child: () => [
    follow('me', 'child'),
    follow('child', 'me'),
    records.of('child').one('preferences').write({ appMode: 'child' }),
  ],
  pupil: () => [
    follow('me', 'pupil'),
    follow('pupil', 'me'),
    records
      .of('pupil')
      .one('profile')
      .write({ birth_time: `公历 ${new Date().getFullYear() - 9}年01月01日` }),
  ],
  // A mother who has lent her phone.
  lender: () => [
    follow('me', 'lender'),
    follow('lender', 'me'),
    records.of('lender').one('preferences').write({ appMode: 'child' }),
    records.of('lender').one('profile').write({ birth_time: '公历 1980年01月01日' }),
  ],
  // Both are of grandmother's family, and so is somebody who was married to me.
  fellow: () =>
    ['me', 'fellow', 'former'].map((userId) =>
      records.of('grandmother').many('family').put({ name: '', relation: '', userId }),
    ),
  // Their grandmother has closed her account.
  orphan: () => records.of('orphan').many('left-behind').put({}, { id: 'me' }),
  former: () => records.of('former').many('parted').put({}, { id: 'me' }),
};

test('what two people are to one another', () => {
  for (const id of ['me', ...Object.keys(FILL)]) bringIn(db, id);
  Object.values(FILL).forEach((fill) => fill());
  const ties = [...Object.keys(FILL), `${SAMPLE_MEMBER}1`].map((id) => [
    people.tieOf({ from: 'me', to: id }),
    people.tieOf({ from: id, to: 'me' }),
  ]);
  expect(ties).toEqual([
    ['relative', 'relative'],
    ['relative', 'relative'],
    ['friend', 'friend'],
    ['stranger', 'stranger'],
    ['partner', 'partner'],
    ['partner', 'partner'],
    ['stranger', 'stranger'],
    // Who writes does not know by that whom they write to.
    ['answered', 'stranger'],
    ['stranger', 'stranger'],
    ['barred', 'barred'],
    ['barred', 'barred'],
    ['friend', 'friend'],
    ['relative', 'relative'],
    ['relative', 'relative'],
    ['stranger', 'stranger'],
    ['answered', 'stranger'],
  ]);
  // An answer opens messages, not calls; whoever would help in need can ring.
  const rings = () => people.mayRing({ from: 'me', to: 'writer' });
  expect(rings()).toBe(false);
  records.of('writer').many('alert-recipients').put({}, { id: 'me' });
  records.of('me').many('alert-senders').put({ answer: 'yes' }, { id: 'writer' });
  expect(rings()).toBe(true);
  expect(people.relativesOf('me').sort()).toEqual(['fellow', 'grandmother', 'guest', 'host']);
});

test('whoever is silenced is heard and seen no more, but sees on', () => {
  records.of('me').many('silenced').put({}, { id: 'friend' });
  const there = { from: 'friend', to: 'me' };
  const back = { from: 'me', to: 'friend' };
  expect([there, back].map((way) => [people.isSilenced(way), people.isSeen(way)])).toEqual([
    [true, false],
    [false, true],
  ]);
});

test('whoever was left behind by a family is no relative any more once they are gone themselves', () => {
  stayTogether(records, 'aunt', 'nephew');
  expect(people.relativesOf('nephew')).toEqual(['aunt']);
  leaveOthers(records, 'aunt');
  expect(people.relativesOf('nephew')).toEqual([]);
});
