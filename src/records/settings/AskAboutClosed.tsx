import { StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useIsOnesTurn } from '@/core/dialogs/urgentDialogs';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';

const PATH = '/life-archive/permissions/closed';

const CLOSED = ownResource(['life-archive', 'permissions', 'closed'], () =>
  callServer<{ isToBeAsked: boolean }>(PATH),
);

/** Asks once whoever shares illnesses and genes because they once shared an overview of their health. */
export function AskAboutClosed() {
  const { t } = useSettings();
  const isOpen = useIsOnesTurn(!!useResource(CLOSED).data?.isToBeAsked);
  const answer = useWrite((goesOn: boolean) => callServer(PATH, { method: 'PUT', body: { goesOn } }), {
    stale: [['life-archive']],
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  return (
    <Dialog open={isOpen} label={t('家人还能看到您的病历')}>
      <Text role="heading" size="heading" weight="700" style={styles.centred}>
        {t('家人还能看到您的病历')}
      </Text>
      <Text>
        {t(
          '您向家人开放了健康概览，其中也包括就医资料、家族病史和基因数据。要继续让他们看到这三项吗？以后可以在「隐私权限管理」里更改。',
        )}
      </Text>
      <Button label={t('不再让家人看到这三项')} onPress={() => answer.run(false)} />
      <Button kind="quiet" label={t('继续让家人看到')} onPress={() => answer.run(true)} />
    </Dialog>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
