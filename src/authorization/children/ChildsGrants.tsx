import { showAlert } from '@/core/dialogs/showAlert';
import { useIsOnesTurn } from '@/core/dialogs/urgentDialogs';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';

import { scopeLabels } from '../grants/grants';
import { durationLabel } from '../grants/granteeTemplates';
import { answerChildsGrant, CHILDS_GRANTS, type ChildsGrant } from './childsGrants';

/** Asks a child's relatives who may read of its health. */
export function ChildsGrants() {
  const { t, isChild } = useSettings();
  const { user } = useAuth();
  const grants = useResource(CHILDS_GRANTS, { enabled: !!user }).data;
  // On a phone that was lent to the child, the child would answer.
  const grant = user && !isChild ? grants?.[0] : undefined;
  const isOpen = useIsOnesTurn(!!grant);
  return (
    <Dialog open={isOpen} label={t('孩子想让别人查看健康数据')}>
      {grant && <Question key={grant.id} grant={grant} />}
    </Dialog>
  );
}

function Question({ grant }: { grant: ChildsGrant }) {
  const { t } = useSettings();
  const { run, isBusy } = useWrite((answer: 'yes' | 'no') => answerChildsGrant(grant, answer), {
    stale: [CHILDS_GRANTS],
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  const child = grant.childName || t('孩子');
  return (
    <>
      <Text role="heading" size="heading" weight="700">
        {tpl(t, '让「{name}」查看{child}的健康数据吗？', { name: grant.grantee_name, child })}
      </Text>
      <Text>{scopeLabels(grant.grantee_type, grant.scopes).map(t).join('、')}</Text>
      <Text tone="sub">{t(durationLabel(grant.duration))}</Text>
      <Button label={t('同意')} busy={isBusy} onPress={() => void run('yes')} />
      <Button kind="quiet" label={t('不同意')} disabled={isBusy} onPress={() => void run('no')} />
    </>
  );
}
