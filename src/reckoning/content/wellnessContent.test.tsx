import { render, screen } from '@testing-library/react-native';

import { elementDetail, QIZHI_ELEMENT_DETAIL } from '@/almanac/elementDetail';

import { parametersOf } from './wellnessAdvice';
import { WellnessPlanDetail } from './WellnessPlanDetail';

test('a text names its first element, and wood without one', () => {
  const { 木, 火, 水 } = QIZHI_ELEMENT_DETAIL;
  expect(['火形人', '水木', '平和', undefined].map(elementDetail)).toEqual([火, 水, 木, 木]);
  for (const { diseases, seasons } of Object.values(QIZHI_ELEMENT_DETAIL)) {
    expect(diseases.reduce((sum, { pct }) => sum + pct, 0)).toBe(100);
    expect(seasons.map(({ key }) => key).join(' ')).toBe('春 夏 长夏 秋 冬');
  }
});

test('a practice shows its first six parameters but for empty ones, to the third record within one another', () => {
  const detail = {
    basis: '不显示',
    空: { 也空: [] },
    次数: 0,
    深: { text: '一', next: { text: '二', next: { text: '三', next: { text: '四' } } } },
    ...Object.fromEntries([...'甲乙丙丁戊己'].map((key) => [key, ['早', '晚']])),
  };
  const parameters = parametersOf({ detail });
  expect(parameters.map(({ key }) => key).join('')).toBe('深甲乙丙丁');
  expect(parameters.slice(0, 2).map(({ text }) => text)).toEqual(['一；二；三', '早、晚']);
});

test('what a practice does not tell is not drawn', async () => {
  const items = [null, { name: '泡脚', durationMin: 0, steps: [' ', '试水温'], materials: '' }];
  await render(<WellnessPlanDetail category={{ items }} t={(text) => text} />);
  expect(screen.getByText('1. 试水温')).toBeTruthy();
  expect(screen.queryByText(/分钟|材料|禁忌/)).toBeNull();
  await screen.rerender(<WellnessPlanDetail category={{ items: [] }} t={(text) => text} />);
  expect(screen.toJSON()).toBeNull();
});
