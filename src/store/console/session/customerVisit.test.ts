import { draftCustomer } from '@/store/customers/archive/customer';
import { customersNow, updateCustomerList } from '@/store/customers/archive/customerList';
import type { VisionFinding } from '@/store/customers/archive/visit';
import { completeInquiry } from '@/store/report/model/completeInquiry';

import { keepVisit, reportFromInquiry } from './customerVisit';

const visitAt = (at: number, inquiry: object = {}) =>
  reportFromInquiry(completeInquiry(inquiry), { at, ring: null });

test('a visit keeps what can be shown and leaves out what was not found', () => {
  const seen: Partial<VisionFinding>[] = [
    { slot: 'face-left', valid: true, imageUrl: 'a' },
    { slot: 'face-front', valid: true },
    { slot: 'face-right', captured: true, quality: 'fair', imageUrl: 'b' },
    { slot: 'tongue-top', captured: true, quality: 'poor', imageUrl: 'c' },
  ];
  const visit = visitAt(1, {
    syndromeMain: '肾阳虚证',
    syndromeMinor: '无明显兼证',
    intro: '手脚凉。',
    suggestions: ['泡脚'],
    tongueSigns: [{ k: '舌色' }],
    findings: seen,
  });
  expect(visit.shots.map(({ slot }) => slot)).toEqual(['face-left', 'face-right']);
  expect(visit).toMatchObject({
    conclusion: '肾阳虚证。手脚凉。',
    suggestion: '泡脚',
    captured: { face: false, tongue: true, hand: false },
    cut: '未采集',
  });
});

test('a customer keeps the latest twenty visits, each once, and nobody who was removed comes back', async () => {
  await updateCustomerList(() => [{ ...draftCustomer(), id: 'c1' }]);
  for (let at = 1; at <= 21; at++) await keepVisit('c1', visitAt(at));
  await keepVisit('c1', { ...visitAt(21), pattern: '改过' });
  await keepVisit('gone', visitAt(22));
  const [{ reports, lastVisitAt }, ...others] = customersNow();
  expect([reports.length, reports[0].pattern, reports.at(-1)!.id, lastVisitAt]).toEqual([
    20,
    '改过',
    '2',
    21,
  ]);
  expect(others).toEqual([]);
});
