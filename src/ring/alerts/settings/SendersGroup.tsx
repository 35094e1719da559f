import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Group, Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { tpl } from '@/i18n/tpl';

import { ALERT_SENDERS, answerAlertSender } from '../alertSenders';

/** Whose alerts reach the user. */
export function SendersGroup() {
  const { t } = useSettings();
  const senders = useResource(ALERT_SENDERS).data ?? [];
  const { run } = useWrite(answerAlertSender, { onFailure: (reason) => showAlert(t('提示'), t(reason)) });
  if (!senders.length) return null;
  return (
    <Group title={t('我接收谁的预警')}>
      {senders.map(({ id, name, isRelative, answer }, place) => (
        <Row
          key={id}
          icon="person-outline"
          label={name}
          desc={t(isRelative ? '家人的预警会直接送达' : '对方读数异常时，您会立即收到提醒')}
          last={place === senders.length - 1}
          right={
            isRelative ? undefined : (
              <Switch
                label={tpl(t, '接收{name}的健康预警', { name })}
                value={answer === 'yes'}
                onChange={(on) => void run(id, on ? 'yes' : 'no')}
              />
            )
          }
        />
      ))}
    </Group>
  );
}
