import { StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useIsOnesTurn } from '@/core/dialogs/urgentDialogs';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { ALERT_SENDERS, answerAlertSender, type AlertSender } from './alertSenders';

/** Asks once whether the user wants to hear of a friend's health alerts. A stranger's wish waits on the alerts' page. */
export function AlertRequests() {
  const { t } = useSettings();
  const asking = useResource(ALERT_SENDERS).data?.find(({ isKnown, answer }) => isKnown && !answer);
  const isOpen = useIsOnesTurn(!!asking);
  return (
    <Dialog open={isOpen} label={t('接收健康预警')}>
      {asking && <Request key={asking.id} from={asking} />}
    </Dialog>
  );
}

function Request({ from: { id, name } }: { from: AlertSender }) {
  const { t } = useSettings();
  const { run } = useWrite((answer: 'yes' | 'no') => answerAlertSender(id, answer), {
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  return (
    <>
      <Text role="heading" size="heading" weight="700" style={styles.centred}>
        {tpl(t, '{name} 希望把健康预警发给您', { name })}
      </Text>
      <Text>
        {t(
          '同意后，对方的心率、血氧等读数超出范围时会提醒您。只在双方都打开澄岚时提醒，夜里和锁屏时不会。您随时可以在「健康预警」里改变决定。',
        )}
      </Text>
      <Button label={t('同意接收')} onPress={() => run('yes')} />
      <Button kind="quiet" label={t('不接收')} onPress={() => run('no')} />
    </>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
