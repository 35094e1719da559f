import type { VisionFinding } from '@/store/customers/archive/visit';
import { completeInquiry } from '@/store/report/model/completeInquiry';

import { reportFromInquiry } from './customerVisit';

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
