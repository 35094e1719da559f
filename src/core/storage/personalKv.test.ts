import AsyncStorage from '@react-native-async-storage/async-storage';

import { sealOf } from './asideSeal.web';
import {
  changePersonal,
  clearPersonalKv,
  forgetTold,
  handPersonalKvTo,
  onPersonChange,
  personalKv,
  PREFERENCES,
  putPersonalKvAside,
} from './personalKv';

const bothOf = async () => [await personalKv.get('mood'), await personalKv.get('alerts')];

test('each account finds its own things again, and a guest’s go to the first who signs in', async () => {
  const changed = jest.fn();
  const stop = onPersonChange(changed);
  await AsyncStorage.setItem('alerts', 'from an older version');
  expect(await bothOf()).toEqual([null, 'from an older version']);
  await personalKv.set('mood', 'calm');
  await handPersonalKvTo('ann');
  expect(changed).not.toHaveBeenCalled();
  expect(await bothOf()).toEqual(['calm', 'from an older version']);

  const change = handPersonalKvTo('ben');
  // Asked before the change is through, and answered after it.
  expect(await bothOf()).toEqual([null, null]);
  await change;
  expect(changed).toHaveBeenCalledTimes(1);
  await personalKv.set('mood', 'merry');
  expect(await personalKv.keys()).toEqual(['mood']);

  await handPersonalKvTo('ann');
  expect(await bothOf()).toEqual(['calm', 'from an older version']);
  await handPersonalKvTo('ben');
  expect(await bothOf()).toEqual(['merry', null]);
  stop();
});

test('a change that broke off half-way is finished, and a full device shows nobody another’s things', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await personalKv.set('alerts', 'on');
  const write = jest.mocked(AsyncStorage.setItem);
  const real = write.getMockImplementation()!;
  write.mockImplementation(async (key, value) => {
    if (key.startsWith('chenglan.aside.') && value.includes('alerts')) throw new Error('full');
    return real(key, value);
  });
  await handPersonalKvTo('ann');
  expect(await bothOf()).toEqual([null, null]);
  await expect(personalKv.set('mood', 'lost')).rejects.toThrow();

  write.mockImplementation(real);
  await handPersonalKvTo('ben');
  expect(await bothOf()).toEqual(['merry', 'on']);
  await handPersonalKvTo('ann');
  expect(await bothOf()).toEqual(['calm', 'from an older version']);
});

test('who signs out of a browser leaves nothing to read there, and finds it again', async () => {
  const seal = sealOf(btoa('k'.repeat(32)));
  await handPersonalKvTo('zoe', seal);
  await personalKv.set('mood', '胸口闷');
  await personalKv.set('messages to cem', '[]');
  await personalKv.set(PREFERENCES, '{"language":"zh-CN","aiAddress":"小佳"}');
  await putPersonalKvAside(seal);
  const left = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  expect(left).toContain('zh-CN');
  expect(left).not.toMatch(/胸口闷|小佳|cem/);
  await personalKv.set('mood', 'of nobody');
  await personalKv.set('alerts', 'of nobody');
  await handPersonalKvTo('zoe', seal);
  expect(await bothOf()).toEqual(['胸口闷', null]);
  expect(await personalKv.keys('messages')).toEqual(['messages to cem']);
  expect(await personalKv.get(PREFERENCES)).toContain('小佳');
});

test('what one guest leaves is gone before the next comes, and was heard of', async () => {
  const changed = jest.fn();
  const stop = onPersonChange(changed);
  await personalKv.set('mood', '胸口闷');
  await clearPersonalKv();
  expect(changed).toHaveBeenCalledTimes(1);
  expect(await personalKv.get('mood')).toBeNull();
  stop();
});

test('of two changes at once none is lost, and a login in their midst neither takes nor loses them', async () => {
  const add = (word: string) => changePersonal('words', listIn, (words = []) => [...words, word]);
  await handPersonalKvTo('dan');
  const asked = [add('tea'), add('rest'), handPersonalKvTo('eve'), add('sun')];
  expect((await Promise.all(asked)).at(-1)).toEqual({ value: ['sun'], isKept: true });
  await handPersonalKvTo('dan');
  expect(await personalKv.get('words')).toBe('["tea","rest"]');

  // A store that refuses for a moment has not forgotten what it holds.
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('busy'));
  expect(await add('air')).toEqual({ value: ['air'], isKept: false });
  expect(await personalKv.get('words')).toBe('["tea","rest"]');
});

const listIn = (value: unknown) => (Array.isArray(value) ? (value as string[]) : undefined);

test('whoever deletes all that they told finds nothing of it written back by a running store', async () => {
  await handPersonalKvTo('eve');
  await personalKv.set(PREFERENCES, '{"skin":"dusk"}');
  await personalKv.set('waiting', '我有抑郁症');
  let inMemory: string | null = '我有抑郁症';
  const stop = onPersonChange(() => (inMemory = null));
  await forgetTold();
  expect([inMemory, await personalKv.get('waiting')]).toEqual([null, null]);
  expect(await personalKv.get(PREFERENCES)).toBe('{"skin":"dusk"}');
  stop();
});
