import { completeInquiry } from '@/store/report/model/completeInquiry';
import type { VisitReport } from './visit';
import { knownOf, tagsAfter, toldBefore } from './toldHealth';

const told = (...said: string[]) => completeInquiry({ told: said });
const [may, june, march, april] = ['2026-05-20', '2026-06-20', '2027-03-31', '2027-04-01'].map(
  (day) => new Date(`${day}T12:00`),
);

test('what a customer told holds until they take it back, and a pregnancy for ten months', () => {
  const first = {
    tags: tagsAfter({ tags: ['老客'], reports: [] }, told('已经怀孕', '吃素'), +may),
    reports: [],
  };
  expect(first.tags).toEqual(['老客', '已经怀孕（2026年5月说）', '吃素（2026年5月说）']);
  expect(knownOf(first, june)).toEqual(['老客', '已经怀孕', '吃素']);
  // Saying so again makes it no longer.
  const again = { tags: tagsAfter(first, told('已经怀孕'), +june), reports: [] };
  expect(again.tags).toEqual(['老客', '已经怀孕（2026年5月说）']);
  expect([toldBefore(again, march), toldBefore(again, april)]).toEqual([['已经怀孕'], []]);
});

test('what stands with an earlier visit alone counts too', () => {
  const visit = { at: +may, inquiry: completeInquiry({ health: '在吃抗凝药；吃素' }) } as VisitReport;
  expect(toldBefore({ tags: ['老客'], reports: [visit] }, june)).toEqual(['在吃抗凝药', '吃素']);
});
