import { fullVisit } from '@/store/report/fixtures/fullVisit';
import { docToHtml } from '@/store/report/html/docToHtml';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';

import { publishedCopy } from './publishedCopy';

test("what this device laid out goes to the service with the service's marks", () => {
  const shots = fullVisit.shots!.map((shot) => ({
    ...shot,
    src: `https://photos.test/${shot.slot}?a=1&b=2`,
  }));
  const doc = buildReportDoc({ ...fullVisit, shots });
  const page = docToHtml(doc, { onDevice: true });
  const body = /<body>(.*)<\/body>/s.exec(page)![1];
  expect(publishedCopy(doc, { page, body })).toBe(docToHtml(doc));
});
