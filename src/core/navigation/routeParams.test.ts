import { PACKED_PARAM, packParams, readParams } from './routeParams';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('what one screen packs the next one reads, whatever the script and length', () => {
  const params = { message: '澄岚😀'.repeat(700), count: 7, list: [{ uri: 'file:///a.jpg' }] };
  expect(readParams({ [PACKED_PARAM]: packParams(params), token: 'from the path' })).toEqual(params);
});

test.each([
  ['nothing packed', undefined],
  ['an empty record', packParams({})],
  ['no Base64', '%%%'],
  ['cut in the middle of a character', btoa('{"a":"\xe6\xbe')],
  ['no record', btoa('7')],
])('%s leaves the parameters of the path', (_, packed) => {
  expect(readParams({ [PACKED_PARAM]: packed, token: 'abc' })).toEqual({ token: 'abc' });
});

test('parameters that hold themselves still open the screen', () => {
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  expect(packParams(loop)).toBe('');
  expect(console.error).toHaveBeenCalledWith('[SafeRouter]', 'serialize failed:', expect.any(String));
});
