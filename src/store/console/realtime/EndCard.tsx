import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { Share, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { showToast } from '@/core/dialogs/toast';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { overApp } from '@/core/screen/layers/overApp';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { fetchReportHtml } from '../report/pdf/fetchReportHtml';
import { exportReportPdf, shareReportPdf } from '../report/pdf/reportPdf';

type EndCardProps = { recordUrl?: string; onDone: () => void };

/** The conversation is over; its record can be taken along. */
export function EndCard({ recordUrl, onDone }: EndCardProps) {
  const { t } = useSettings();
  return (
    <View style={styles.card}>
      <ConsoleText role="heading" size="title" weight="700">
        {t('本次对话已结束')}
      </ConsoleText>
      <ConsoleText size="body" tone="sub" style={styles.hint}>
        {t(recordUrl ? '完整文字记录已生成，7 天内可查看' : '本次没有产生可分享的记录')}
      </ConsoleText>
      {recordUrl && VARIANT === 'viroza' && <RecordCode url={recordUrl} />}
      {recordUrl && <RecordButtons url={recordUrl} />}
      <GhostBtn tone="mute" label={t('完成')} onPress={onDone} />
    </View>
  );
}

/** A customer has come without the mirror's apps: their own phone takes the record along. */
function RecordCode({ url }: { url: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.code}>
      <View accessible role="img" aria-label={t('对话记录二维码')} style={styles.paper}>
        <QRCode value={url} size={168 * REACH} ecl="M" color={PAINT.coal} backgroundColor={WHITE} />
      </View>
      <ConsoleText size="detail" tone="sub">
        {t('用手机相机扫一扫，把记录带走')}
      </ConsoleText>
    </View>
  );
}

function RecordButtons({ url }: { url: string }) {
  const { t } = useSettings();
  const [isPrinting, setIsPrinting] = useState(false);

  const savePdf = async () => {
    setIsPrinting(true);
    await fetchReportHtml(url)
      .then((html) => exportReportPdf(html, '魔镜实时对话'))
      .then(shareReportPdf)
      .catch((error: Error) => {
        const text = `${error.message}\n\n${t('你仍可以用「分享链接」把网页报告发给对方。')}`;
        showAlert(t('PDF 未能生成'), text);
      });
    setIsPrinting(false);
  };
  const shareLink = () =>
    overApp(() => Share.share({ message: `radu · 实时对话记录\n${url}`, url })).catch(
      async (error: Error) => {
        if (error.name === 'AbortError') return;
        // Many browsers cannot share.
        await setStringAsync(url);
        showToast({ kind: 'success', title: t('链接已复制') });
      },
    );

  return (
    <>
      <SolidBtn
        icon="document-text-outline"
        label={t(isPrinting ? '正在生成 PDF…' : '保存为 PDF 并发送')}
        disabled={isPrinting}
        onPress={savePdf}
      />
      <GhostBtn icon="share-outline" label={t('分享网页链接')} onPress={shareLink} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400 * REACH,
    gap: 12 * REACH,
    padding: 22 * REACH,
    borderRadius: 26 * REACH,
    borderWidth: 1,
    borderColor: MK.line,
    backgroundColor: hexToRgba(PAINT.midnight, 0.9),
  },
  code: { alignItems: 'center', gap: 8 * REACH },
  paper: { padding: 12 * REACH, borderRadius: 16 * REACH, backgroundColor: WHITE },
  hint: { marginBottom: 6 * REACH },
});
