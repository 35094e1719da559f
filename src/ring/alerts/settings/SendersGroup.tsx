import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Group, Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { ALERT_SENDERS, answerAlertSender } from '../alertSenders';

const DESCRIBED = zh({
  declined: '您没有接收，对方知道',
  relative: '家人的预警不用先同意，只在双方都打开澄岚时提醒',
  other: '对方读数异常时提醒您，只在双方都打开澄岚时',
});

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
          desc={t(DESCRIBED[answer === 'no' ? 'declined' : isRelative ? 'relative' : 'other'])}
          last={place === senders.length - 1}
          right={
            <Switch
              label={tpl(t, '接收{name}的健康预警', { name })}
              value={answer === 'yes'}
              onChange={(on) => void run(id, on ? 'yes' : 'no')}
            />
          }
        />
      ))}
    </Group>
  );
}
