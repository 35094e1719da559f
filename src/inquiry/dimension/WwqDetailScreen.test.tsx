import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { addDays, todayStr } from '@/almanac/calendarDays';
import { refusal, renderScreen } from 'tests/renderScreen';

import type { WwqDimensionCard } from './wwqCard';
import { WwqDetailScreen } from './WwqDetailScreen';

const cardOf = (current: string): WwqDimensionCard => ({
  title: '声音',
  icon: 'mic-outline',
  current,
  status: '平稳',
  range: '85 分以上为优',
  trendStats: '',
});

test('a day that cannot be loaded shows no findings of another, and its measuring stays in reach', async () => {
  const yesterday = addDays(todayStr(), -1);
  const { press, place } = await renderScreen(<WwqDetailScreen />, {
    params: { key: 'shengyin' },
    replies: {
      'GET /life-archive/wwq/shengyin': (_: unknown, { date }: { date: string }) =>
        date === yesterday ? refusal(500, '服务忙') : cardOf('气血平和'),
      'GET /wen-diagnosis/history': [],
      'GET /life-archive/wellness-advice': null,
    },
  });
  expect(await screen.findByText('气血平和')).toBeTruthy();
  await userEvent.setup().press(screen.getByLabelText('上一时段'));
  expect(await screen.findByText('服务忙')).toBeTruthy();
  expect(screen.queryByText('气血平和')).toBeNull();
  await press('开始测量');
  await waitFor(() => expect(place()).toMatchObject({ path: '/wen-diagnosis', params: { type: 'voice' } }));
});
