import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { todayStr } from '@/almanac/calendarDays';
import { refusal, renderScreen } from 'tests/renderScreen';

import { LifeArchiveModuleScreen } from './LifeArchiveModuleScreen';
import type { ArchiveModuleDetail } from './moduleRecords';

const analysis = (line: string) => ({ lines: [line], classics: '《素问》' });
const detail: ArchiveModuleDetail = {
  title: '物产饮食',
  dimension: '地',
  score: 75,
  rating: '良好',
  dayDelta: '↓2',
  dataRows: [{ label: '主食习惯', value: '未填写' }],
  dataSource: 'none',
  trend: {},
  constitutionImpact: analysis('影响'),
  temperament: analysis('气质'),
  tcmAnalysis: analysis('典籍'),
};
const params = { key: 'diet' };

test('a day that fails to load does not wear the scores of another', async () => {
  const failing = (_: unknown, { date }: { date: string }) =>
    date === todayStr() ? detail : refusal(500, '');
  await renderScreen(<LifeArchiveModuleScreen />, {
    params,
    replies: { 'GET /life-archive/module/diet': failing },
  });
  await screen.findByText('未填写');
  await userEvent.press(screen.getByLabelText('上一时段'));
  await screen.findByText('子模块不存在或加载失败');
  expect(screen.queryByText('未填写')).toBeNull();
});

test('a form opens with what is kept, and is sent as it was chosen', async () => {
  const kept = { source: 'user', staples: '米饭为主', taste: ['清淡'], hometown: '杭州' };
  const { press, asked } = await renderScreen(<LifeArchiveModuleScreen />, {
    params,
    replies: {
      'GET /life-archive/module/diet': detail,
      'GET /life-archive/diet': kept,
      'POST /life-archive/diet': null,
    },
  });
  await press('填写饮食偏好');
  await press('嗜辣');
  await press('清淡');
  await press('保存');
  await waitFor(() =>
    expect(asked('POST /life-archive/diet')).toMatchObject([
      { staples: '米饭为主', taste: ['嗜辣'], hometown: '杭州', avoid: '', description: '' },
    ]),
  );
});
