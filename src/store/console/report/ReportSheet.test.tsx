import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { fullVisit } from '@/store/report/fixtures/fullVisit';
import { sparseVisit } from '@/store/report/fixtures/sparseVisit';

import type { CustomerSession } from '../session/useCustomerSession';
import type { Guidance } from '../speech/guidance';
import type { PageViewProps } from './paper/PageView';
import { publishReport, type ReportShareResult } from './reportPublishing';
import { ReportSheet } from './ReportSheet';

let shownPage = '';
jest.mock('./paper/PageView', () => ({
  PageView: ({ html }: PageViewProps) => {
    shownPage = html;
    return null;
  },
}));
jest.mock('./reportPublishing', () => ({
  ...jest.requireActual('./reportPublishing'),
  publishReport: jest.fn(),
  signShotUrls: async () => ({ urls: {}, ended: [] }),
}));

test("a report is published once, and its link never gets into another customer's", async () => {
  const say = jest.fn();
  const sheetOf = ({ customer, report }: typeof fullVisit) => (
    <ReportSheet
      visible
      session={{ customer, report } as CustomerSession}
      guidance={{ say } as unknown as Guidance}
      onClose={() => {}}
    />
  );
  let finish = (_: ReportShareResult) => {};
  jest.mocked(publishReport).mockImplementation(() => new Promise((resolve) => (finish = resolve)));
  const result = (token: string) => ({
    token,
    url: `https://r.test/${token}/`,
    ttlDays: 7,
    expireAt: '2026-12-30T00:00Z',
  });

  await render(sheetOf(fullVisit));
  await fireEvent.press(await screen.findByText('二维码分享'));
  await fireEvent.press(screen.getByText('二维码分享'));
  await act(async () => finish(result('first')));
  expect(shownPage).toContain('src="https://r.test/first/qr.png"');
  await fireEvent.press(screen.getByText('二维码分享'));
  expect(publishReport).toHaveBeenCalledTimes(1);
  expect(say).toHaveBeenCalledTimes(1);

  await screen.rerender(sheetOf(sparseVisit));
  await fireEvent.press(screen.getByText('二维码分享'));
  await screen.rerender(sheetOf(fullVisit));
  await act(async () => finish(result('late')));
  expect(shownPage).toContain('沈知微');
  expect(shownPage).not.toContain('r.test');
  expect(say).toHaveBeenCalledTimes(1);
});
