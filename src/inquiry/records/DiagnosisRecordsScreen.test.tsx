import { screen } from '@testing-library/react-native';

import { renderScreen } from 'tests/renderScreen';

import { buildLocalPulseRecord } from '../pulse/localPulse';
import { PulseDiagnosisRecordsScreen } from './PulseDiagnosisRecordsScreen';

jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual<typeof import('react-native')>('react-native').FlatList,
}));

const DAY_MS = 86_400_000;
const TOTAL = 45;
const RECORDS = Array.from({ length: TOTAL }, (_, index) => ({
  ...buildLocalPulseRecord(70 + index, new Date(Date.now() - index * DAY_MS))!,
  id: `pulse-${index}`,
}));

test('records come page by page, and a period counts what has come', async () => {
  const { press } = await renderScreen(<PulseDiagnosisRecordsScreen />, {
    replies: {
      'GET /pulse-diagnosis/records': (_: unknown, query: { offset: string; limit: string }) => {
        const [offset, limit] = [Number(query.offset), Number(query.limit)];
        const list = RECORDS.slice(offset, offset + limit);
        return { list, total: TOTAL, hasMore: offset + limit < TOTAL };
      },
    },
  });
  await press('加载更多（已显示 20/45）');
  await press('加载更多（已显示 40/45）');
  expect(await screen.findByText('已加载全部 45 条记录')).toBeTruthy();
  await press('近 7 天');
  expect(screen.queryByText(/已加载全部/)).toBeNull();
  expect(screen.getAllByText(/取 · .*部 · 心率/)).toHaveLength(7);
  await press(/心率 70/);
  expect(await screen.findByText('置信度 70% · 中取 · 关部')).toBeTruthy();
});
