/*
 * Shows the requests of people who want to become a child's relative, one at a time, and sends the
 * user's answer. The first request in the list fills the dialog. Answering marks the list stale,
 * and the list loaded anew brings the next request or, when empty, leaves nothing to ask.
 */
import { showAlert } from '@/core/dialogs/showAlert';
import { useIsOnesTurn } from '@/core/dialogs/urgentDialogs';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { answerFamilyRequest, FAMILY_REQUESTS, type FamilyRequest } from './familyRequests';

/** Asks a child's relatives whom the child may have as one more. */
export function FamilyRequests() {
  const { t, isChild } = useSettings();
  const { user } = useAuth();
  // Requests are loaded for a signed-in user alone.
  const requests = useResource(FAMILY_REQUESTS, { enabled: !!user }).data;
  // On a phone that was lent to the child, the child would answer.
  const request = user && !isChild ? requests?.[0] : undefined;
  // The dialog opens by this result and not by `request` itself, so a request can be there while
  // the dialog is still closed. The key on `Request` gives each one a fresh component, with no
  // busy state left from the one before.
  const isOpen = useIsOnesTurn(!!request);
  return (
    <Dialog open={isOpen} label={t('有人想成为孩子的家人')}>
      {request && <Request key={request.id} request={request} />}
    </Dialog>
  );
}

function Request({ request }: { request: FamilyRequest }) {
  const { t } = useSettings();
  // Both buttons share this one write, so while an answer is on its way neither should send a
  // second one.
  const { run, isBusy } = useWrite((answer: 'yes' | 'no') => answerFamilyRequest(request, answer), {
    stale: [FAMILY_REQUESTS],
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  // `||` covers empty names as well as missing ones, so the sentences below have no gaps.
  const name = request.name || t('澄岚同修');
  const child = request.childName || t('孩子');
  // With `viaName` the relation is told as one to the person whose invitation was used; without
  // it, as the applicant's bare claim. With no relation given, neither is shown.
  return (
    <>
      <Text role="heading" size="heading" weight="700">
        {tpl(t, '{name} 想成为 {child} 的家人', { name, child })}
      </Text>
      {!!request.relation && (
        <Text tone="sub">
          {request.viaName
            ? tpl(t, '用 {name} 的邀请码加入，自称是 {name} 的{relation}', {
                name: request.viaName,
                relation: t(request.relation),
              })
            : tpl(t, '自称：{relation}', { relation: t(request.relation) })}
        </Text>
      )}
      {!!request.others?.length && (
        <Text tone="sub">
          {tpl(t, '对方家里的这些人也会成为孩子的家人：{names}', { names: listed(t, request.others) })}
        </Text>
      )}
      <Text>{t('同意后，对方可以给孩子写消息、打电话。名字谁都能取，请先问问孩子和家里人。')}</Text>
      <Button label={t('我认识，同意')} busy={isBusy} onPress={() => void run('yes')} />
      <Button kind="quiet" label={t('不同意')} disabled={isBusy} onPress={() => void run('no')} />
    </>
  );
}
