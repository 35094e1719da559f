import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refusal, renderScreen, type Replies } from 'tests/renderScreen';

import { CurrentStateScreen } from './CurrentStateScreen';
import { buildCenteredWeek } from './dayLabels';

const advice = { categories: [{ category: 'diet', items: [{ name: '小米粥' }] }] };

test('a day without a record leaves the last one on the page, and advice that is withdrawn goes', async () => {
  const opened = new Date();
  const replies: Replies = {
    'GET /life-archive/member-overview': (_: unknown, { date }: { date: string }) =>
      Number(date.slice(-2)) === opened.getDate()
        ? {
            lifeIndex: { value: 72 },
            jingQiShen: { jing: { value: 72 }, qi: { value: 65 }, shen: { value: 65 } },
          }
        : { lifeIndex: { value: 0 } },
    'GET /life-archive/wellness-advice': advice,
  };
  const { press, asked } = await renderScreen(<CurrentStateScreen />, { replies });
  expect(await screen.findByText('缓行养气')).toBeTruthy();
  expect(await screen.findByText('小米粥')).toBeTruthy();

  await press(String(buildCenteredWeek(opened)[2].getDate()));
  await waitFor(() => expect(asked('GET /life-archive/member-overview')).toHaveLength(2));
  expect(screen.getByText('缓行养气')).toBeTruthy();

  replies['GET /life-archive/wellness-advice'] = refusal(500, '正在更新');
  await fireEvent.press(screen.getAllByLabelText('刷新')[0]);
  await waitFor(() => expect(screen.queryByText('小米粥')).toBeNull());
});
