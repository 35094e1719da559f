import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal, renderScreen } from 'tests/renderScreen';

import { CultivationSearchScreen } from './CultivationSearchScreen';

test('a search that fails leaves what was there: the hot words, then what was found', async () => {
  const hit = { id: 'a', shichen: '卯时', meridian: '大肠经', taskType: '养生茶饮', taskBrief: '陈皮温水' };
  let isReached = false;
  const { asked } = await renderScreen(<CultivationSearchScreen />, {
    replies: { 'GET /cultivation/search': () => (isReached ? [hit] : refusal(500, '')) },
  });
  const search = async (word: string) => {
    const before = asked('GET /cultivation/search').length;
    const field = screen.getByPlaceholderText('搜索时辰、经络、任务…');
    await userEvent.clear(field);
    await userEvent.type(field, word, { submitEditing: true });
    await waitFor(() => expect(asked('GET /cultivation/search').length).toBeGreaterThan(before));
  };
  await search('茶');
  expect(await screen.findByText('热门搜索')).toBeOnTheScreen();
  isReached = true;
  await search('茶饮');
  expect(await screen.findByText(/陈皮温水/)).toBeOnTheScreen();
  isReached = false;
  await search('茶饮料');
  expect(await screen.findByText(/陈皮温水/)).toBeOnTheScreen();
});
