import { StyleSheet, View } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import { ALERT_METRICS, measuredText } from './alertRules';
import type { VitalAlertEntry } from './alertStore';
import { useVitalAlert } from './vitalAlerts';

const ALERT_RED = '#FF543A';

/** The critical alert that came last, over whatever screen is open. */
export function VitalAlertOverlay() {
  const { active, dismissActive } = useVitalAlert();
  const { t } = useSettings();
  return (
    <Dialog open={!!active} label={t('体征异常紧急预警')} onClose={dismissActive}>
      {active && <CriticalAlert alert={active} />}
    </Dialog>
  );
}

function CriticalAlert({ alert }: { alert: VitalAlertEntry }) {
  const { t } = useSettings();
  const { contacts, sendToFamily, dismissActive } = useVitalAlert();
  const metric = ALERT_METRICS.find(({ key }) => key === alert.metric);

  const tellFamily = async () => {
    const { sent, failed } = await sendToFamily(alert);
    if (failed || !sent) showToast({ kind: 'error', title: t('有家人未能收到预警，请直接联系他们') });
    else dismissActive();
  };

  return (
    <>
      <View style={styles.words}>
        <View style={styles.disc}>
          <Icon name="warning" size={34} color={ALERT_RED} />
        </View>
        <Text role="heading" size={19} weight="700" style={styles.centred}>
          {alert.source === 'test' ? t('测试预警') : t('体征异常紧急预警')}
        </Text>
        <Text size={16} style={styles.centred}>
          {alert.message}
        </Text>
        {/* The phone may have lain there for hours. */}
        {alert.source !== 'test' && (
          <Text size={14} tone="sub" style={styles.centred}>
            {measuredText(alert.at, t)}
          </Text>
        )}
        {metric && (
          <Text size={13} tone="sub" style={styles.centred}>
            {`${t(metric.label)} · ${t('仅供参考，不构成诊断')}`}
          </Text>
        )}
      </View>
      <View style={styles.buttons}>
        {contacts.length ? (
          <Button kind="danger" icon="people" label={t('立即通知家人')} onPress={tellFamily} />
        ) : (
          <Text size={13} tone="sub" style={styles.centred}>
            {t('尚未设置预警接收人，可在预警页添加')}
          </Text>
        )}
        <Button kind="quiet" label={t('我已知悉')} onPress={dismissActive} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  words: { alignItems: 'center', gap: 10 },
  disc: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 84, 58, 0.12)',
  },
  centred: { textAlign: 'center' },
  buttons: { gap: 12 },
});
