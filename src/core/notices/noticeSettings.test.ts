import type { NoticeKind } from './noticeCategories';
import { isWanted, switchOf, type NoticeSettings } from './noticeSettings';

test.each<[NoticeSettings, NoticeKind, boolean]>([
  [{}, 'cultivation/solar', true],
  [{ master: false }, 'cultivation/solar', false],
  [{ cultivation: false }, 'cultivation/plan', false],
  [switchOf('cultivation/plan', false), 'cultivation/plan', false],
  // A quiet inbox stops neither a medicine nor an alarm: that takes their own switch.
  [{ master: false }, 'archive/medSelf', true],
  [{ archive: false }, 'archive/metricAbnormal', true],
  [switchOf('archive/medSelf', false), 'archive/medSelf', false],
])('with %j, %s is wanted: %s', (settings, kind, expected) => {
  expect(isWanted(settings, kind)).toBe(expected);
});
