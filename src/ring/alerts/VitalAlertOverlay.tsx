import { StyleSheet, View } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { useStaysOnTop } from '@/core/dialogs/urgentDialogs';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { AT_WHEEL } from '@/core/theme/responsive';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { useKeptInCar, useSaidInCar } from '@/core/voice/sayAloud';
import { ALERT_METRICS, measuredText, spokenAlert } from '@/core/vitals/alertWords';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { AlertWords } from './AlertWords';
import type { VitalAlertEntry } from './alertStore';
import { useReachText, useWatchSeen } from './seenAlerts';
import { isTold, useVitalAlert } from './vitalAlerts';

/** Said where what was measured cannot be spoken for want of a line. */
const UNTOLD = zh('先靠边停车，打开双闪。你的身体数据有紧急提醒，停好再看。');

/** The critical alert that came last, over whatever screen is open. */
export function VitalAlertOverlay() {
  const { active, dismissActive } = useVitalAlert();
  const { t } = useSettings();
  useStaysOnTop(!!active);
  useKeptInCar(t(UNTOLD));
  return (
    <Dialog open={!!active} label={t('体征异常紧急预警')} onClose={dismissActive}>
      {active && <CriticalAlert alert={active} />}
    </Dialog>
  );
}

function CriticalAlert({ alert }: { alert: VitalAlertEntry }) {
  const { asRead } = useReadersUnits();
  const { t } = useSettings();
  const router = useSafeRouter();
  const { contacts, log, sendToFamily, dismissActive } = useVitalAlert();
  const reached = useReachText(log.find(({ id }) => id === alert.id) ?? alert);
  useWatchSeen(!!reached);
  const metric = ALERT_METRICS.find(({ key }) => key === alert.metric);
  const spoken = alert.source === 'test' ? t('测试预警') : asRead(spokenAlert(alert, t), 'temperature');
  useSaidInCar(spoken, t(UNTOLD));

  const openSettings = () => {
    dismissActive();
    router.push('/vital-alert');
  };
  const tellFamily = async () => {
    const { sent, failed } = await sendToFamily(alert);
    if (failed || !sent) showToast({ kind: 'error', title: t('有家人未能收到预警，请直接联系他们') });
    else dismissActive();
  };

  return (
    <>
      <AlertWords title={alert.source === 'test' ? t('测试预警') : t('体征异常紧急预警')}>
        <Announced isUrgent style={styles.centred}>
          {asRead(alert.message, 'temperature')}
        </Announced>
        {/* The phone may have lain there for hours. */}
        {alert.source !== 'test' && (
          <Text size="body" tone="sub" style={styles.centred}>
            {measuredText(alert.at, t)}
          </Text>
        )}
        {metric && (
          <Text size="detail" tone="sub" style={styles.centred}>
            {`${t(metric.label)} · ${t('仅供参考，不构成诊断')}`}
          </Text>
        )}
      </AlertWords>
      <View style={styles.buttons}>
        {reached && (
          <Announced size="body" weight="600" style={styles.centred}>
            {reached}
          </Announced>
        )}
        {contacts.some(({ state }) => state === 'asked') && (
          <Text size="body" tone="sub" style={styles.centred}>
            {tpl(t, '{who}：等待对方同意', {
              who: listed(
                t,
                contacts.filter(({ state }) => state === 'asked').map(({ nickname }) => nickname),
              ),
            })}
          </Text>
        )}
        {contacts.some(isTold) && (
          <Button
            kind="danger"
            icon="people"
            scale={AT_WHEEL}
            label={t('立即通知家人')}
            onPress={tellFamily}
          />
        )}
        {contacts.length === 0 && (
          <TextLink size="body" label={t('尚未设置预警接收人，可在预警页添加')} onPress={openSettings} />
        )}
        <Button kind="quiet" scale={AT_WHEEL} label={t('我已知悉')} onPress={dismissActive} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  buttons: { gap: 12 },
});
