import { useEffect } from 'react';

import { latePart } from '@/core/screen/frame/latePart';
import { fmtBirthDetail, type VirozaCustomer } from '@/store/customers/archive/customer';
import { Empty } from '@/store/kit/Empty';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';

import type { CustomerSession } from '../session/useCustomerSession';
import type { Guidance } from '../speech/guidance';
import { REPORT_TITLE } from './reportPublishing';

const loadPanel = async () => (await import('./ReportPanel')).ReportPanel;
const ReportPanel = latePart(loadPanel);

type ReportSheetProps = {
  visible: boolean;
  session: CustomerSession;
  guidance: Guidance;
  onClose: () => void;
};

/** The report of the customer who is being served, and the ways in which it leaves the mirror. */
export function ReportSheet({ visible, session, guidance, onClose }: ReportSheetProps) {
  const { customer, report } = session;
  useEffect(() => {
    // No report has to wait for a network that was lost since. What fails now is loaded when it is shown.
    loadPanel().catch(() => {});
  }, []);
  const close = () => {
    onClose();
    session.finish();
  };
  return (
    <ConsoleSheet visible={visible} title={REPORT_TITLE} subtitle={lineOf(customer)} onClose={close}>
      {customer && report ? (
        <ReportPanel
          key={report.id}
          customer={customer}
          report={report}
          guidance={guidance}
          onAgain={() => {
            onClose();
            void session.start(customer);
          }}
          onDone={close}
        />
      ) : (
        <Empty icon="document-text-outline" text="还没有报告，先接待客户做一次辨证" />
      )}
    </ConsoleSheet>
  );
}

function lineOf(customer: VirozaCustomer | undefined): string {
  if (!customer) return '尚未选择客户';
  const birth = customer.birth ? fmtBirthDetail(customer) : '生日未填写';
  return `${customer.name || '未命名客户'} · ${birth}`;
}
