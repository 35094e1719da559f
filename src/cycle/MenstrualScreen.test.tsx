import { screen, waitFor } from '@testing-library/react-native';

import { todayStr } from '@/almanac/calendarDays';
import { refusal, renderScreen, type Replies } from 'tests/renderScreen';

import { MenstrualScreen } from './MenstrualScreen';

const today = todayStr();
const replies: Replies = {
  'GET /menstrual/settings': { cycleLength: 28, periodLength: 5, reminderEnable: false, reminderDays: 1 },
  'GET /menstrual/cycles': { cycles: [{ id: 'a', startDate: today, endDate: null, periodLength: 1 }] },
  'GET /menstrual/prediction': { cycleDay: 1, phase: 'menstrual', daysUntilNext: 28, estimated: true },
  'GET /menstrual/insight': null,
  'GET /menstrual/records': { records: [{ dayDate: today, pain: 2, temperature: 36.4 }] },
};

test('a day begins with what is known of it, and a refused save keeps what was chosen', async () => {
  const { press, asked } = await renderScreen(<MenstrualScreen />, {
    replies: { ...replies, 'POST /menstrual/records': refusal(500, '') },
  });
  await press(String(Number(today.slice(8))));
  await press('头痛');
  await press('腹痛');
  await press('保存记录');
  await screen.findByText('操作未成功，请重试');
  expect(asked('POST /menstrual/records')).toMatchObject([
    {
      dayDate: today,
      flow: null,
      pain: 2,
      mood: null,
      symptoms: ['头痛', '腹痛'],
      notes: '',
      temperature: 36.4,
    },
  ]);
  screen.getByText('保存记录');
});

test('the running period ends today; deleting one asks first', async () => {
  const { press, asked } = await renderScreen(<MenstrualScreen />, {
    replies: { ...replies, 'PUT /menstrual/cycles/a': null, 'DELETE /menstrual/cycles/a': null },
  });
  await press('今天结束');
  await waitFor(() =>
    expect(asked('PUT /menstrual/cycles/a')).toEqual([{ startDate: today, endDate: today }]),
  );
  await press('删除');
  expect(asked('DELETE /menstrual/cycles/a')).toHaveLength(0);
  await press('确认删除');
  await waitFor(() => expect(asked('DELETE /menstrual/cycles/a')).toHaveLength(1));
});

test('what could not be loaded is not an empty calendar', async () => {
  const { press } = await renderScreen(<MenstrualScreen />, {
    replies: { ...replies, 'GET /menstrual/cycles': refusal(500, '') },
  });
  await press('重试');
  expect(await screen.findByText('经期数据加载失败，请检查网络后重试')).toBeTruthy();
  expect(screen.queryByText('还没有记录，先记一次经期开始吧')).toBeNull();
});
