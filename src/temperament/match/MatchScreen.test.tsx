import { screen, userEvent } from '@testing-library/react-native';

import { refusal, renderScreen } from 'tests/renderScreen';

import { MATCH_HOUR_OPTIONS, matchRequestOf } from './matchAnswers';
import { MatchScreen } from './MatchScreen';

const KNOWN = { name: '阿澈', year: '1990', month: '2', day: '3' };

test.each([
  [{ name: ' ' }, '请填写您的称呼'],
  [{ year: '1919' }, '请填写正确的出生日期（公历）'],
  [{ month: '13' }, '请填写正确的出生日期（公历）'],
  [{ day: '' }, '请填写正确的出生日期（公历）'],
  [{ name: ' 阿澈 ' }, { name: '阿澈', birth: { year: 1990, month: 2, day: 3 } }],
  [{ hour: MATCH_HOUR_OPTIONS[0].hour }, { name: '阿澈', birth: { year: 1990, month: 2, day: 3, hour: 0 } }],
])('with %j a friend sends or is told: %j', (answers, request) => {
  expect(matchRequestOf({ ...KNOWN, ...answers })).toEqual(request);
});

const SNAPSHOT = { element: '木', code: '木风', title: '葛覃隐者' };
const RESULT = { score: 120, level: '同气相求', relation: '', summary: '', dimensions: [], advice: [] };

test('a friend without an account joins, and a refusal leaves the form as it was', async () => {
  const join = 'POST /match/sessions/AB12/join';
  const replies: Record<string, unknown> = {
    'GET /match/sessions/AB12': { status: 'waiting', creator_name: '知夏', creator_snapshot: SNAPSHOT },
    [join]: refusal(400, '这一天不存在，请检查出生日期'),
  };
  const { press } = await renderScreen(<MatchScreen />, { replies, params: { code: 'AB12' }, isGuest: true });
  const user = userEvent.setup();
  await user.type(await screen.findByPlaceholderText('怎么称呼你'), '阿澈');
  for (const [place, text] of Object.entries({ 年: '1990', 月: '2', 日: '3' })) {
    await user.type(screen.getByPlaceholderText(place), text);
  }
  await press('开始配对');
  await screen.findByText('这一天不存在，请检查出生日期');
  await press('好的');

  replies[join] = {
    creatorName: '知夏',
    creatorSnapshot: SNAPSHOT,
    partnerSnapshot: SNAPSHOT,
    result: RESULT,
  };
  await press('开始配对');
  await screen.findByText('阿澈');
  expect(screen.getByText('100')).toBeTruthy();
});

test.each([
  [{}, '链接缺少配对码'],
  [{ code: 'GONE' }, '配对邀请不存在'],
])('a link with %j says why it leads nowhere', async (params, reason) => {
  const replies = { 'GET /match/sessions/GONE': refusal(404, '') };
  await renderScreen(<MatchScreen />, { replies, params, isGuest: true });
  await screen.findByText(reason);
});
