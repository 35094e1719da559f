import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { saveViewToAlbum } from '@/core/images/saveViewToAlbum';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { dayInFigures } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

type ReportCodeProps = {
  link?: { url: string; expireAt: string };
  failure?: string;
  onRetry: () => unknown;
};

/** Leads to the whole report, for whoever scans it. */
export function ReportCode({ link, failure, onRetry }: ReportCodeProps) {
  const { t } = useSettings();
  const paper = useRef<ViewInstance>(null);
  const save = useWrite(
    async () => {
      if (await saveViewToAlbum(paper.current!, 'chenglan-report')) showAlert(t('已保存到相册'));
      else tellToAllow(t('保存失败'), t('请先在系统设置中允许访问相册'));
    },
    { onFailure: () => showAlert(t('保存失败'), t('请检查相册权限后重试')) },
  );
  if (failure) {
    return (
      <View style={styles.code}>
        <Text tone="sub">{t(failure)}</Text>
        <Button kind="quiet" icon="refresh" label={t('重试')} onPress={onRetry} />
      </View>
    );
  }
  if (!link) return <Breath />;
  return (
    <View style={styles.code}>
      <View
        ref={paper}
        collapsable={false}
        accessible
        role="img"
        aria-label={t('扫描二维码查看完整报告')}
        style={styles.paper}
      >
        <QRCode value={link.url} size={168} color={PAINT.dusk} backgroundColor={WHITE} />
      </View>
      <Text size="note" tone="sub">
        {t('扫描二维码查看完整报告')}
      </Text>
      <Text size="note" tone="sub">
        {tpl(t, '{day} 前有效，拿到它的人都能看', { day: dayInFigures(new Date(link.expireAt)) })}
      </Text>
      <Button kind="quiet" label={t('保存二维码')} busy={save.isBusy} onPress={() => void save.run()} />
    </View>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', gap: 8 },
  paper: { padding: 18, borderRadius: 22, backgroundColor: WHITE },
});
