import { screen, userEvent } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { usePlanRunner } from '../usePlanRunner';

import { PlanSheet } from './PlanSheet';

const planNamed = (title: string) => ({
  title,
  dayList: [{ day: 1, theme: '第一天', tasks: [{ taskName: '泡脚' }, { taskName: '早睡' }] }],
});

test('a plan that was taken off the calendar stays with what was ticked, and can be put back', async () => {
  const record = { id: 'p1', status: 'active', title: '安睡', days: 1, plan: planNamed('安睡') };
  const replies = {
    'GET /cultivation/plan/current': record as unknown,
    'POST /cultivation/plan/p1/archive': {},
    'POST /cultivation/plan/p1/apply': record,
  };
  const { asked, press } = await renderScreen(
    <PlanSheet visible initialInstruction="" onClose={() => {}} />,
    { replies },
  );
  await userEvent.press(await screen.findByRole('checkbox', { name: '泡脚' }));
  await screen.findByText('1 项任务将加入任务卡片');
  replies['GET /cultivation/plan/current'] = { ...record, id: 'p0', plan: planNamed('旧计划') };
  await press('从日历移除');
  await press('添加到任务卡片');
  expect(await screen.findAllByText('已添加到任务卡片')).toHaveLength(2);
  expect(screen.queryByText('旧计划')).toBeNull();
  expect(asked('POST /cultivation/plan/p1/apply')).toEqual([
    { selected: [{ day: 1, taskIndex: 1 }], mode: 'append' },
  ]);
});

test('a plan lasts as long as one says, whatever was chosen for the last one', async () => {
  const start = jest.fn();
  usePlanRunner.setState({ start });
  await renderScreen(<PlanSheet visible initialInstruction="" onClose={() => {}} />, {
    replies: { 'GET /cultivation/plan/current': null },
  });
  await userEvent.type(await screen.findByPlaceholderText(/一句话说出你的需求/), '给我安排3天的调养计划');
  await userEvent.press(screen.getByRole('button', { name: '发送' }));
  expect(start).toHaveBeenCalledWith(expect.objectContaining({ days: 3 }), '给我安排3天的调养计划');
});
