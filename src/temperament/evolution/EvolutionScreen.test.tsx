/*
 * Renders the whole evolution screen against canned server replies and checks the words that the
 * user sees. One test feeds it scores beyond their range and an unnamed dimension, the other a
 * failed request followed by a retry.
 */
import { screen } from '@testing-library/react-native';

import { refusal, renderScreen } from 'tests/renderScreen';

import { EvolutionScreen } from './EvolutionScreen';

/**
 * Each score is part of its tag's name, so tags(0.9) yields '标记0.9' and a test can look for one
 * exact entry.
 */
const tags = (...scores: number[]) => scores.map((score) => ({ tag: `标记${score}`, score }));

test('numbers outside their range are shown as far as they make sense, and unknown dimensions not at all', async () => {
  const profile = {
    level: { name: '同频', level: 5, desc: '' },
    levelProgress: 1,
    signalCount: 900,
    lifeInsight: { latest: { lifeIndex: 70, jing: 130, shen: 0 }, count: 3, avgIndex: 72.5 },
    dimensions: { emotions: tags(0, 0.5, 1.4), weather: tags(0.9), habits: [] },
    dimensionMeta: {},
  };
  await renderScreen(<EvolutionScreen />, { replies: { 'GET /evolution/profile': profile } });
  await screen.findByText('已达至高境界，澄岚与你心意相通');
  // getByText throws when a text is missing or appears twice, so each of these must be on the
  // screen exactly once.
  for (const text of ['6', '50', '100', '130', '-', '0', 'emotions', '整体平稳']) screen.getByText(text);
  // The average of 72.5 is expected rounded up to 73.
  screen.getByText('已记录 3 次状态快照 · 平均指数 73');
  expect(screen.queryByText('标记0.9')).toBeNull();
});

test('a picture that could not be read says so and can be asked for again', async () => {
  // The same object is changed further down, so the retry gets the new reply; with 40 signals of
  // 100, 60 are left.
  const replies: Record<string, unknown> = { 'GET /evolution/profile': refusal(503, '') };
  const { press } = await renderScreen(<EvolutionScreen />, { replies });
  await screen.findByText('加载失败');
  expect(screen.queryByText(/初识/)).toBeNull();
  const level = { name: '相熟', level: 2, desc: '' };
  const nextLevel = { min: 100, name: '知意' };
  replies['GET /evolution/profile'] = {
    level,
    nextLevel,
    signalCount: 40,
    dimensions: {},
    dimensionMeta: {},
  };
  await press('重试');
  await screen.findByText('再感知 60 次信号，进阶「知意」');
});
