import { kv } from '@/core/storage/kv';

import {
  addFriendProfile,
  loadProfiles,
  loadUnlocked,
  removeFriendProfile,
  unlockByCode,
} from './avatarUnlocks';
import {
  isPersonaUnlocked,
  loadPersonaSlot,
  resolvePersonaSource,
  savePersonaConfig,
  SPIRIT_IMAGE,
} from './personaSlots';

const UNLOCKED = 'digital_avatar_unlocked_v1';
const OLD_CHOICE = '@chenglan/home-digital-persona/v2';

beforeEach(() => Promise.all([UNLOCKED, OLD_CHOICE, '@chenglan/digital-persona/slots/v1'].map(kv.remove)));

test('two figures unlocked at once both stay, and each is new only once', async () => {
  expect(await Promise.all([unlockByCode('土君'), unlockByCode('水雷')])).toEqual([['tuJun'], ['shuiLei']]);
  expect(await unlockByCode('厚载君子')).toEqual([]);
  expect(await unlockByCode(undefined)).toEqual([]);
  expect(await loadUnlocked()).toEqual(['tuJun', 'shuiLei']);
});

test('what is damaged in the collection is left out, and gone with the next change', async () => {
  await kv.set(UNLOCKED, '["tuJun","taigong","tuJun",5,"muLei"]');
  expect(await loadUnlocked()).toEqual(['tuJun', 'muLei']);
  await unlockByCode('金风');
  expect(await kv.get(UNLOCKED)).toBe('["tuJun","muLei","jinFeng"]');
  await kv.set(UNLOCKED, '{}');
  expect(await loadUnlocked()).toEqual([]);
});

test('a friend needs a name and a type', async () => {
  expect(await addFriendProfile('  ', '土君')).toBeUndefined();
  expect(await addFriendProfile('小林', '土')).toBeUndefined();
  const friend = await addFriendProfile(`${'a'.repeat(15)}😊b`, ' 土君 ');
  expect(friend).toMatchObject({ name: 'a'.repeat(15), code: '土君', relation: 'friend' });
  expect(await loadProfiles()).toEqual([friend]);
  expect(await removeFriendProfile('self')).toEqual([friend]);
  expect(await removeFriendProfile(friend!.id)).toEqual([]);
});

test('each place shows its figure as the mode says', async () => {
  expect(await loadPersonaSlot('home')).toEqual({ key: 'derudaz', visible: true });
  expect(await loadPersonaSlot('archive')).toEqual({ key: 'auto', visible: true });

  await savePersonaConfig({ mode: 'split', home: 'avatar:tuJun', profile: 'avatar:muLei' });
  expect((await loadPersonaSlot('profile')).key).toBe('avatar:muLei');
  await savePersonaConfig({ mode: 'home' });
  expect(await loadPersonaSlot('profile')).toEqual({ key: 'avatar:tuJun', visible: false });
});

test('a former choice whose figure is locked gives way to the spirit', async () => {
  await kv.set(OLD_CHOICE, 'avatar:huoJun');
  expect((await loadPersonaSlot('home')).key).toBe('derudaz');
  expect(await kv.get(OLD_CHOICE)).toBe('derudaz');
  expect(['avatar:tuJun', 'auto', 'anyone'].map((key) => isPersonaUnlocked(key, []))).toEqual([
    false,
    true,
    false,
  ]);
  expect(resolvePersonaSource('avatar:taigong', '女')).toBe(SPIRIT_IMAGE);
});
