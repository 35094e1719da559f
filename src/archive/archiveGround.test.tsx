import { screen, waitFor } from '@testing-library/react-native';

import { Text } from '@/core/screen/Text';
import { refusal, renderScreen } from '../../tests/renderScreen';

import { localizeUnit, localizeUnits } from '@/i18n/units';
import { measureDayKey } from '@/metric/metricCard';
import { classifyArchiveFailure } from './sections/archiveFailure';
import { SectionError } from './sections/SectionBlocks';
import { useSection } from './sections/useSection';

test.each([
  ['心率 72 bpm', 'zh-CN', '心率 72 次/分'],
  ['建议 7-9h，7h后', 'zh-CN', '建议 7-9 小时，7 小时后'],
  ['36.5°C', 'zh-CN', '36.5℃'],
  ['30 min', 'de-DE', '30 Min.'],
  ['72 bpm 7.5h', 'en-US', '72 bpm 7.5 h'],
  ['120mmHg 7h30 items', 'zh-CN', '120mmHg 7h30 items'],
  ['6 ~ 8h', 'ja-JP', '6 ~ 8 時間'],
])('%s reads in %s: %s', (text, language, localized) => {
  expect(localizeUnits(text, language)).toBe(localized);
});

test('a unit by itself is a word as a whole, and a measurement counts for its day here', () => {
  expect(['/min', ' kg ', 'h', ' x ', undefined].map((unit) => localizeUnit(unit, 'zh-CN'))).toEqual([
    '次/分',
    '公斤',
    '小时',
    ' x ',
    '',
  ]);
  expect(
    [new Date(2025, 2, 9, 0, 30).toISOString(), new Date(2025, 2, 8, 23, 59).toISOString(), 'x'].map(
      measureDayKey,
    ),
  ).toEqual(['2025-03-09', '2025-03-08', '?']);
});

test.each([
  [{ message: '登录已过期，请重新登录', status: 500 }, 'auth'],
  [{ message: '请求超时', status: 0 }, 'timeout'],
  [{ message: 'x' }, 'network'],
  [{ message: 'x', status: 200, code: 1001 }, 'server'],
  [{ message: 'x', status: 404, code: 1 }, 'unknown'],
])('the failure %j is of the kind %s', (failure, kind) => {
  expect(classifyArchiveFailure(failure)).toBe(kind);
});

function Season() {
  const { data, failureKind, stale, reload } = useSection<string>('/life-archive/season');
  if (data) return <Text>{`${data}${stale ? '（上次）' : ''}`}</Text>;
  return failureKind && <SectionError kind={failureKind} onRetry={reload} />;
}

test('a section comes back after a failure, and the next visit begins with it', async () => {
  let reply: unknown = refusal(403, '不行');
  const replies = { 'GET /life-archive/season': () => reply };
  const first = await renderScreen(<Season />, { replies });
  await screen.findByText('档案数据加载失败，请稍后重试');
  reply = '冬至';
  await first.press('重试');
  await screen.findByText('冬至');

  reply = new Promise(() => {});
  const { queryClient } = jest.requireActual('@/core/requests/queryClient');
  queryClient.clear();
  await first.rerender(null);
  await first.rerender(<Season />);
  await waitFor(() => screen.getByText('冬至（上次）'));
});
