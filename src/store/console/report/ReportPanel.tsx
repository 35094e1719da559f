import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { latePart } from '@/core/screen/frame/latePart';
import { REACH } from '@/core/theme/responsive';
import { customerBazi, type VirozaCustomer } from '@/store/customers/archive/customer';
import { updateCustomerList } from '@/store/customers/archive/customerList';
import type { VisitReport } from '@/store/customers/archive/visit';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { MK } from '@/store/kit/consolePalette';
import { docToHtml } from '@/store/report/html/docToHtml';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';
import { docToSummary } from '@/store/report/model/summary';

import { tellUnkept } from '../session/customerVisit';
import { deletePhotos } from '../session/photoRemoval';
import type { Guidance } from '../speech/guidance';
import { withBody } from './paper/handback';
import { Paper } from './paper/Paper';
import { exportReportPdf, shareReportPdf } from './pdf/reportPdf';
import { keepShots } from './reportPublishing';
import { publishedCopy } from './publishedCopy';
import { ReportShareSheet } from './ReportShareSheet';
import { SourceLegend } from './SourceLegend';
import { useSharing } from './useSharing';
import { useSignedShots } from './useSignedShots';

const ReportDocView = latePart(async () => (await import('@/store/report/view/ReportDocView')).ReportDocView);

type ReportPanelProps = {
  customer: VirozaCustomer;
  report: VisitReport;
  guidance: Guidance;
  onAgain: () => void;
  /** The customer has what they came for. */
  onDone: () => void;
};

/** One report, as long as it is shown. */
export function ReportPanel({ customer, report, guidance, onAgain, onDone }: ReportPanelProps) {
  const shots = useSignedShots(report.shots);
  const { share, publish, retry } = useSharing(guidance);
  const [isSharing, setIsSharing] = useState(false);
  const [isPrinting, setIsPrinting] = useState(false);
  const [laidOut, setLaidOut] = useState({ page: '', body: '' });
  const { width, height } = useWindowDimensions();

  const { captured, inquiry, geo, readings } = report;
  const bazi = customerBazi(customer);
  const doc = buildReportDoc({ customer, report, bazi, captured, ...readings, llm: inquiry, geo, shots });
  const shareUrl = share?.result?.url;
  const page = docToHtml(doc, shareUrl ? { shareBase: shareUrl } : { onDevice: true });
  const isLaidOut = laidOut.page === page;

  const downloadPdf = async () => {
    setIsPrinting(true);
    await exportReportPdf(isLaidOut ? withBody(page, laidOut.body) : page, customer.name)
      .then(shareReportPdf)
      .then(
        () => guidance.say('PDF 已生成，可以存到本机或直接发出去。'),
        (error: Error) => showAlert('导出失败', error.message || '请稍后重试'),
      );
    setIsPrinting(false);
  };
  const shareQr = () => {
    setIsSharing(true);
    // A report has one page, however often its code is shown.
    if (share && !share.error) return;
    void publish({
      html: isLaidOut && !shareUrl ? publishedCopy(doc, laidOut) : docToHtml(doc),
      customer: customer.name || '客户',
      customerId: customer.id,
      summary: docToSummary(doc, report.at),
      shots,
    });
  };
  const archive = async () => {
    const keys = shots.flatMap(({ src, key }) => (src && key) || []);
    const days = keys.length ? await askHowLong() : 0;
    if (days === undefined) return;
    if (days === 0) await deletePhotos(keys);
    else if (
      !(await keepShots(keys, days).then(
        () => true,
        () => false,
      ))
    )
      return showAlert('照片还没留下', '连不上门店服务。请检查网络，再点一次「存档」。');
    if (!(await noteVisit(customer.id))) return tellUnkept();
    onDone();
    guidance.say('报告已存档，客户下次来直接调取对比。');
  };

  return (
    <>
      <Paper key={page} page={page} onLaidOut={(body) => setLaidOut({ page, body })}>
        <ReportDocView doc={doc} shareUrl={shareUrl}>
          <SourceLegend />
        </ReportDocView>
      </Paper>
      <View style={[styles.actions, width > height && styles.low]}>
        <View style={styles.row}>
          <GhostBtn
            tone="gold"
            icon="download-outline"
            label={isPrinting ? '正在生成…' : '下载 PDF'}
            disabled={isPrinting}
            onPress={downloadPdf}
            style={styles.wide}
          />
          <GhostBtn icon="qr-code-outline" label="二维码分享" onPress={shareQr} style={styles.wide} />
        </View>
        <View style={styles.row}>
          <GhostBtn
            tone="mute"
            icon="refresh-outline"
            label="重新辨证"
            onPress={onAgain}
            style={styles.wide}
          />
          <SolidBtn icon="save-outline" label="存档" onPress={archive} style={styles.wide} />
        </View>
      </View>
      <ReportShareSheet
        visible={isSharing}
        share={share}
        onRetry={() => share && retry(share)}
        onClose={() => setIsSharing(false)}
      />
    </>
  );
}

/** Whose photos they are decides; undefined where they have not. */
const askHowLong = () =>
  new Promise<number | undefined>((resolve) =>
    showAlert(
      '照片和报告一起留在门店吗？',
      '请客户自己选。到期自动删除；现在删除的，分享出去的报告里也不再有照片。',
      [
        { text: '现在删除', style: 'destructive', onPress: () => resolve(0) },
        { text: '留 30 天', onPress: () => resolve(30) },
        { text: '留一年', onPress: () => resolve(365) },
        { text: '取消', style: 'cancel', onPress: () => resolve(undefined) },
      ],
    ),
  );

/** The archive has the report since the session ended; now the customer leaves. */
const noteVisit = (customerId: string) =>
  updateCustomerList((latest) =>
    latest.map((customer) =>
      customer.id === customerId ? { ...customer, lastVisitAt: Date.now() } : customer,
    ),
  );

const styles = StyleSheet.create({
  actions: {
    gap: 12 * REACH,
    marginTop: 14 * REACH,
    paddingTop: 14 * REACH,
    paddingHorizontal: 22 * REACH,
    paddingBottom: 22 * REACH,
    borderTopWidth: 1,
    borderTopColor: MK.lineSoft,
  },
  low: { flexDirection: 'row' },
  row: { flexGrow: 1, flexDirection: 'row', gap: 12 * REACH },
  wide: { flex: 1 },
});
