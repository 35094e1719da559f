import { useState } from 'react';

import { bindInviteCode } from '@/account/invites/pointsInvite';
import { PointsInviteField } from '@/account/signin/InviteFields';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';

import { PointsCard } from '../look/PointsCard';
import { INVITE_CODE, POINTS } from '../pointsApi';

/** Whoever came without a friend's code, or whose code did not arrive, can still name it while they are new. */
export function InviterCard() {
  const { t } = useSettings();
  const { data: invite } = useResource(INVITE_CODE);
  const [code, setCode] = useState('');
  if (!invite?.mayNameInviter) return null;

  const bind = async () => {
    const { ok, message } = await bindInviteCode(code);
    showAlert(t(ok ? '福气邀请码已绑定' : '提示'), t(message));
    if (ok) await markStale(POINTS);
  };
  return (
    <PointsCard>
      <PointsInviteField label={t('邀请码')} hint="" value={code} onChangeText={setCode} />
      <Button kind="quiet" label={t('领取新人礼')} disabled={!code} onPress={bind} />
    </PointsCard>
  );
}
