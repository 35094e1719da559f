import { screen } from '@testing-library/react-native';

import { renderScreen } from '../../../tests/renderScreen';
import { StoreReportScreen } from './StoreReportScreen';

jest.mock('./ReportPaper', () => ({ ReportPaper: () => null }));

test.each([
  ['安', undefined, true],
  ['知秋', false, true],
  ['知秋', true, false],
  ['知秋', undefined, false],
])('a kept report of %s, somebody else’s: %s', async (name, isOfOther, isPlanned) => {
  const report = { isKept: true, hasPlan: true, html: '<p>报告</p>', name, isOfOther, summary: '阳虚质' };
  const replies = { 'GET /life-archive/health-reports/abc': report, 'GET /profile': { nickname: '安' } };
  await renderScreen(<StoreReportScreen />, { replies, params: { token: 'abc' } });
  expect(await screen.findByText('AI解读')).toBeTruthy();
  expect(!!screen.queryByText('生成每日计划')).toBe(isPlanned);
});
