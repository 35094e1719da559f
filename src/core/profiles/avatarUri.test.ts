import { initialOf, normalizeAvatarUri } from './avatarUri';

test.each([
  [null, undefined],
  ['  ', undefined],
  ['//pictures.example/a.jpg', 'https://pictures.example/a.jpg'],
  ['http://img.ChengLan.example/a.jpg?from=http://x', 'https://img.ChengLan.example/a.jpg?from=http://x'],
  ['http://elsewhere.example/chenglan.jpg', 'http://elsewhere.example/chenglan.jpg'],
  ['data:image/png;base64,//8=', 'data:image/png;base64,//8='],
])('the avatar address %j is loaded as %j', (raw, address) => {
  expect(normalizeAvatarUri(raw)).toBe(address);
});

test('a person without a picture is shown by the first character of the name', () => {
  expect([' 知夏', 'anna', '𠮷田', ' ', undefined].map(initialOf)).toEqual(['知', 'A', '𠮷', '澄', '澄']);
});
