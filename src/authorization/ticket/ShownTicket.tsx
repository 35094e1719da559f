import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { asClock } from '@/almanac/clock';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Pane } from '@/core/screen/Pane';
import { useEvery } from '@/core/screen/presence/useEvery';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { cancelQrTicket, type QrTicketIssued } from './qrTicketRequests';
import { QR_TICKET_TTL_MS } from './qrTickets';

const LAST_SECONDS = 30;
const CODE_SIZE = 220;

type ShownTicketProps = { issued: QrTicketIssued; onDrop: () => void };

/** The code for the other side's camera, with the time that it has left. */
export function ShownTicket({ issued: { ticket, expires_at: end }, onDrop }: ShownTicketProps) {
  const { t } = useSettings();
  const secondsLeft = useSecondsUntil(Date.parse(end));
  const [isCancelling, setIsCancelling] = useState(false);

  const cancel = async () => {
    setIsCancelling(true);
    try {
      await cancelQrTicket(ticket);
      onDrop();
      showAlert(t('已作废'), t('该二维码已失效，对方即使已保存图片也无法再使用'));
    } catch (error) {
      showAlert(t('操作失败'), t((error as Error).message));
    } finally {
      setIsCancelling(false);
    }
  };

  return (
    <Pane>
      <Text weight="600" style={styles.centred}>
        {t('请让对方用澄岚 APP 扫码')}
      </Text>
      <View accessible role="img" aria-label={t('授权二维码')} style={styles.paper}>
        <QRCode value={ticket} size={CODE_SIZE} ecl="L" color={PAINT.onyx} backgroundColor={WHITE} />
      </View>
      <Text
        size="title"
        weight="700"
        tone={secondsLeft > LAST_SECONDS ? 'primary' : 'warning'}
        style={styles.centred}
      >
        {tpl(t, '剩余 {v}', { v: asClock(secondsLeft) })}
      </Text>
      <Text size="detail" tone="sub" style={styles.centred}>
        {tpl(t, '票据有效期 {v} 分钟，扫码确认后立即失效，可随时作废', {
          v: Math.round(QR_TICKET_TTL_MS / 60_000),
        })}
      </Text>
      <Button kind="danger" label={t('作废此二维码')} busy={isCancelling} onPress={cancel} />
      <Button kind="quiet" icon="refresh" label={t('重新生成')} disabled={isCancelling} onPress={onDrop} />
    </Pane>
  );
}

function useSecondsUntil(end: number): number {
  const left = () => Math.max(0, Math.floor((end - Date.now()) / 1000));
  const [seconds, setSeconds] = useState(left);
  useEvery(1000, () => setSeconds(left()));
  return seconds;
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  // The quiet edge that a camera needs.
  paper: { alignSelf: 'center', padding: 16, borderRadius: 18, backgroundColor: WHITE },
});
