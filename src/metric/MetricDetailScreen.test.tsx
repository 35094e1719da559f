import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { todayStr } from '@/almanac/calendarDays';
import { refusal, renderScreen, type Replies } from '../../tests/renderScreen';

import type { MetricCard } from './metricCard';
import { MetricDetailScreen } from './MetricDetailScreen';

const card = (more: Partial<MetricCard>): MetricCard => ({
  title: '血压详情',
  icon: 'fitness',
  current: '--',
  range: '',
  status: '',
  dayDelta: '',
  weekDelta: '',
  trend: { labels: [], values: [] },
  trendStats: '',
  periodCompare: [],
  tcm: [],
  ...more,
});

const open = (key: string, replies: Replies) =>
  renderScreen(<MetricDetailScreen />, { params: { key }, replies });

test('a day that cannot be loaded never shows the values of another', async () => {
  let isOut = true;
  const user = await open('heartRate', {
    'GET /life-archive/metric/heartRate': (_: unknown, { date }: { date: string }) => {
      if (date === todayStr()) return card({ title: '心率详情', current: '72 bpm' });
      return isOut ? refusal(500, '服务开小差了') : card({ title: '心率详情', current: '68 bpm' });
    },
  });
  await screen.findByText('72');
  await fireEvent.press(screen.getByLabelText('上一时段'));
  await screen.findByText('服务开小差了');
  expect(screen.queryByText('72')).toBeNull();
  isOut = false;
  await user.press('重试');
  await screen.findByText('68');
});

test('a week has its curve, though nothing was measured today', async () => {
  const trend = (values: (number | null)[]) => ({ labels: values.map((_, at) => `${at + 1}`), values });
  const trends = {
    day: trend([null]),
    week: trend([70, null, 74]),
    month: trend([null]),
    year: trend([null]),
  };
  const { press } = await open('heartRate', {
    'GET /life-archive/metric/heartRate': card({ title: '心率详情', trends }),
  });
  await screen.findByText('周');
  expect(screen.queryByText(/^心率分布趋势分析/)).toBeNull();
  await press('周');
  await screen.findByText(/^心率分布趋势分析/);
});

test('a calibration that is refused stays open with what was typed', async () => {
  const path = '/life-archive/metric/bloodPressure';
  let isRefused = true;
  const calibration = () => ({ configured: !isRefused, value: 118, value2: 76 });
  const user = await open('bloodPressure', {
    [`GET ${path}`]: () => card({ calibration: calibration() }),
    [`PUT ${path}/calibration`]: () => (isRefused ? refusal(422, '请核对') : null),
  });
  await user.press('录入校准值');
  await user.press('保存校准值');
  expect(screen.getAllByText('请输入仪器上的读数')).toHaveLength(2);
  await fireEvent.changeText(screen.getByPlaceholderText('118'), '118');
  await fireEvent.changeText(screen.getByPlaceholderText('76'), '76');
  await user.press('保存校准值');
  await screen.findByText('请核对');
  expect(user.asked(`PUT ${path}/calibration`)).toEqual([{ value: 118, value2: 76, device: '' }]);
  isRefused = false;
  await user.press('保存校准值');
  await screen.findByText('118/76 mmHg');
  await waitFor(() => expect(screen.queryByText('保存校准值')).toBeNull());
});

test('a waking before midnight can be corrected once more, in the same night', async () => {
  const [endAt, stages] = [Date.now() - 86_400_000, [] as []];
  const sleepQuality = { wakeTime: '23:50', wakeCorrected: true, evaluations: [] as [] };
  const user = await open('sleep', {
    'GET /life-archive/metric/sleep': { ...card({}), sleepQuality, sleepSession: { endAt, stages } },
    'PUT /vital-checkups/sleep/wake-corrections': null,
  });
  await user.press('校正');
  await fireEvent.changeText(screen.getByPlaceholderText('HH:mm'), '06:40');
  await user.press('保存');
  const [date, wakeAt] = [todayStr(), new Date(`${todayStr()}T06:40`).toISOString()];
  await waitFor(() =>
    expect(user.asked('PUT /vital-checkups/sleep/wake-corrections')).toEqual([
      { date, wakeAt, reason: '用户校正' },
    ]),
  );
});
