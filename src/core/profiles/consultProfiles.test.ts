import { chosenProfile, consultNameOf, consultProfilesOf, NO_PROFILE_ID } from './consultProfiles';

const FAMILY = [
  { id: 1, name: '', relation: '外婆' },
  { id: 2, name: '', relation: '外公', gender: '' },
  { id: 3, name: '小满', relation: '女儿', gender: '男' },
  { id: 42, name: '知夏', relation: '', isSelf: true },
  { id: 5, name: '', relation: '' },
];

test('the user comes first, the family follows with a sign that fits', () => {
  const profiles = consultProfilesOf(FAMILY);
  expect(profiles.map(({ id, name, tag, icon }) => [id, name, tag, icon].join(' '))).toEqual([
    '42 本人 家人 person',
    '1 外婆 外婆 woman',
    '2 外公 外公 man',
    '3 小满 女儿 man',
    '5 家人 家人 people',
  ]);
  expect(consultProfilesOf([FAMILY[0]])[0]).toMatchObject({ id: 'self', name: '本人' });
});

test('a choice that is gone falls back to the user, no choice stays none', () => {
  const profiles = consultProfilesOf(FAMILY);
  expect(chosenProfile(profiles, 'removed').id).toBe('42');
  expect(consultNameOf(profiles, '3')).toBe('小满');
  expect(consultNameOf(profiles, 'removed')).toBe('本人');
  expect(consultNameOf(profiles, NO_PROFILE_ID)).toBe('none');
});
