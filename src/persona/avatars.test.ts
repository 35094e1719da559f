import { digitalAvatarDisplayName, digitalAvatarKey, digitalAvatarTitle } from './avatarNames';
import { COUNTERPART_IMAGES } from './avatarImages';
import { DIGITAL_AVATARS, digitalAvatarByKey, digitalAvatarForElement, picturesOf } from './avatars';

test.each([
  ['我是土君型', 'tuJun'],
  ['火土君', 'tuJun'],
  ['金木风', 'muFeng'],
  ['「厚载君子」', 'tuJun'],
  [' 土君·厚载 ', 'tuJun'],
  ['厚载', 'tuJun'],
  ['taigong', 'tuJun'],
  ['TUJUN', 'tuJun'],
  ['（釱）商', 'jinYue'],
  ['岱丰公', 'tuLei'],
  ['秋散人', 'jinFeng'],
])('%s names %s', (text, key) => {
  expect(digitalAvatarKey(text)).toBe(key);
});

test.each(['', undefined, '土', '君', '厚 载', 'Taigong', 'tu jun', '釱商', 'Tu Jun · Hou Zai', '平和质'])(
  '%s names none',
  (text) => {
    expect(digitalAvatarKey(text)).toBeUndefined();
  },
);

test('a figure is found by key and by element, and has a name for every reader', () => {
  expect(digitalAvatarByKey(' tuJun ')?.index).toBe(0);
  expect(digitalAvatarByKey('tujun')).toBeUndefined();
  expect([...'土木水火金'].map((element) => digitalAvatarForElement(element)?.index)).toEqual([
    0, 5, 10, 15, 20,
  ]);
  expect(digitalAvatarForElement('土君')).toBeUndefined();
  expect(digitalAvatarTitle('jinFeng')).toBe('秋散人');
  const last = DIGITAL_AVATARS[24];
  expect(digitalAvatarDisplayName((text) => `<${text}>`, last)).toBe('<金风> · <清商>');
});

test.each([
  ['tuYuan', '男', false],
  ['tuYuan', '女', true],
  ['huoFeng', '女', false],
  ['huoFeng', '男', true],
  ['huoFeng', undefined, false],
] as const)('%s for %s is drawn as the other sex: %s', (key, gender, isOther) => {
  const avatar = digitalAvatarByKey(key)!;
  expect(picturesOf(avatar, gender)).toBe(isOther ? COUNTERPART_IMAGES[key] : avatar);
});
