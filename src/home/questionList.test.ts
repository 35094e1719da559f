import { localQuestionsOf, mergeServerQuestions, safeRouteOf } from './questionList';

test('a question leads only into the app or to our own pages', () => {
  const allowed = ['/luck', '/life-archive/a_b', 'https://maker.com', 'https://www.Maker.com/a?b=1'];
  const refused = [
    '/',
    '//evil.com',
    '/luck now',
    'luck',
    'http://maker.com/',
    'https://maker.com.evil.com/',
    'https://maker.com@evil.com/',
    'https://evilmaker.com/',
    'https://maker.com:8080/',
    'https://maker.com?to=evil.com',
    'https://maker.com\\@evil.com/',
    'javascript:alert(1)',
    null,
  ];
  const lead = (route: unknown) => safeRouteOf(route, 'maker.com') !== undefined;
  expect(allowed.filter(lead)).toEqual(allowed);
  expect(refused.filter(lead)).toEqual([]);
});

test("the server's questions stand in front, each text once, six in all", () => {
  const local = localQuestionsOf(['一', '二', '三', '四', '五', '六']);
  const merged = mergeServerQuestions(local, [
    '甲',
    { text: '甲', route: '/luck' },
    { text: '乙', route: '/luck' },
    { text: '丙', route: 'https://evil.com/' },
    { text: '' },
    '二',
  ]);
  expect(merged.map(({ text, route }) => text + (route ?? ''))).toEqual([
    '甲',
    '乙/luck',
    '丙',
    '一',
    '二',
    '三',
  ]);
  expect(new Set(merged.map(({ id }) => id)).size).toBe(6);
});
