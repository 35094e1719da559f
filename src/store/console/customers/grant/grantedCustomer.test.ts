/*
 * Checks how `grantedCustomer` works a grant into the store's records: which record it picks,
 * which values from the phone replace stored ones, and what is kept or emptied. The archives pass
 * through the real `virozaProfileOf`, so the snake-case names of a reply are covered as well.
 */
import { draftCustomer, type VirozaCustomer } from '@/store/customers/archive/customer';

import { grantedCustomer, type Grant } from './grantedCustomer';
import { virozaProfileOf } from './virozaProfile';

const known: VirozaCustomer = {
  ...draftCustomer(),
  id: 'c1',
  name: '沈知微',
  gender: '女',
  phone: '13800000001',
  lunarBirth: { year: 1990, month: 5, day: 23, leap: false },
  height: 162,
  reports: [],
};
const archive = (basic_profile: object, rest: object = {}) =>
  virozaProfileOf({ available: true, basic_profile, ...rest }, 't');
/**
 * Without `opened` the list still holds `known`, but no `openedId` points to it, so a grant that
 * names nobody must end in a new record.
 */
const file = (of: Grant['archive'], opened?: VirozaCustomer, customers = [opened ?? known]) =>
  grantedCustomer(
    { ticket: 't', scopes: ['basic_profile'], expiresAt: 9, archive: of },
    { customers, openedId: opened?.id },
  );

test('what the customer says of themself wins over what staff typed', () => {
  // `Male` is matched whatever its case. The birth is expected in local time, where month 8 is
  // September, and the stored lunar date has to go because the new birth is a solar one.
  const said = { nickname: '沈知微', gender: 'Male', birth_time: '公历 1988年9月12日 07时20分', height: 165 };
  expect(file(archive(said), known)).toMatchObject({
    id: 'c1',
    phone: known.phone,
    gender: '男',
    birth: new Date(1988, 8, 12, 7, 20).toISOString(),
    lunarBirth: null,
    height: 165,
    bound: true,
    authExpireAt: 9,
    identityNote: '资料来自澄岚 APP 授权',
  });
});

test('nothing is made up for what they do not say', () => {
  expect(file(archive({}))).toMatchObject({ name: '已授权客户', gender: '', birth: '', constitution: '' });
  // A date without an hour still counts as a birth, but the hour is marked unknown and no
  // constitution is filled in.
  const { birthTimeKnown, constitution, identityNote } = file(archive({ birth_time: '1988-09-12' }));
  expect([birthTimeKnown, constitution]).toEqual([false, '']);
  expect(identityNote).toMatch('时辰未提供');
  // An archive that was read but tells no birth empties the stored one, while name, gender and
  // height fall back on the record.
  expect(file(archive({}), known)).toMatchObject({ name: '沈知微', gender: '女', birth: '', height: 162 });
});

// Unlike an empty archive, a failed read returns before the birth is touched. The grant itself
// still holds, so `bound` is true.
test('an archive that cannot be read leaves the record as it was', () => {
  const { birth, lunarBirth, name } = known;
  expect(file(new Error('连不上'), known)).toMatchObject({
    ...{ name, birth, lunarBirth, bound: true },
    identityNote: '授权档案读取失败：连不上；未回填任何假资料',
  });
  expect(file(new Error('连不上'))).toMatchObject({ name: '已授权客户', birth: '', gender: '' });
});

test('an archive of another name belongs to somebody else', () => {
  // One matching name is enough: the nickname differs, but the real name is the record's.
  expect(file(archive({ nickname: '知夏', real_name: '沈知微' }), known).id).toBe('c1');
  const other = file(archive({ nickname: '知夏', real_name: '顾晚舟' }), known);
  expect(other.id).not.toBe('c1');
  expect([other.phone, other.height]).toEqual([undefined, undefined]);
});

test('a customer who grants again gets their own record back, whatever their name and whoever was open', () => {
  const mine = { ...known, id: 'c2', clUserId: 'p1' };
  const again = archive({ nickname: '改了名' }, { person_id: 'p1' });
  expect(file(again, known, [known, mine])).toMatchObject({ id: 'c2', name: '改了名', phone: known.phone });
  // Same name, but `p2` against the stored `p1`: where both sides have an id, the name is not
  // consulted.
  const namesake = archive({ nickname: known.name }, { person_id: 'p2' });
  expect(file(namesake, mine)).toMatchObject({ clUserId: 'p2' });
  expect(file(namesake, mine).id).not.toBe('c2');
});
