import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { extremeVisit } from '../fixtures/extremeVisit';
import { fullVisit } from '../fixtures/fullVisit';
import { sparseVisit } from '../fixtures/sparseVisit';
import { buildReportDoc } from '../model/buildReportDoc';
import { outlineOf } from '../model/outline';
import type { ReportDocInput } from '../model/reportDoc';
import { reportBlocks } from './reportBlocks';

/** All of it at once, where a screen draws what is near. */
async function show(visit: ReportDocInput) {
  const doc = buildReportDoc(visit, new Date(2026, 10, 18));
  await render(
    <>
      {reportBlocks(doc).map((block, i) => (
        <View key={i}>{block}</View>
      ))}
    </>,
  );
  return doc;
}

test.each([
  ['full', fullVisit],
  ['sparse', sparseVisit],
  ['extreme', extremeVisit],
])('a %s visit: whatever the contents name is there, in their order', async (_, visit) => {
  const doc = await show(visit);
  const titles = screen.getAllByRole('heading').map(({ props }) =>
    [props.children]
      .flat()
      .join('')
      .replace(/^.*?[　、.] ?/, ''),
  );
  const named = outlineOf(doc).map(({ title }) => title);
  expect(titles.filter((title) => named.includes(title))).toEqual(named);
});

test('nothing is claimed that the visit does not hold', async () => {
  await show(sparseVisit);
  expect(screen.queryByText('生命指数 LVI')).toBeNull();
  expect(screen.queryByText('七情辨识')).toBeNull();
  expect(screen.getAllByText('分享后生成二维码')).toHaveLength(2);
});

test('a photo without signs was taken all the same', async () => {
  const [shot] = fullVisit.shots!;
  await show({ ...fullVisit, shots: [{ ...shot, signs: [] }] });
  expect(screen.getByText('已拍摄，未判读')).toBeTruthy();
});
