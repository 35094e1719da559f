import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';
import { withUnit } from '@/i18n/units';

import { durationLabel } from '../grants/granteeTemplates';
import { RECEIVED_GRANTS, scopeLabels } from '../grants/grants';
import { Chips } from '../parts/Chips';
import { ShieldNote } from '../parts/ShieldNote';
import { inspectQrTicket, redeemQrTicket, type QrTicketInspection } from './qrTicketRequests';
import { isQrTicket } from './qrTickets';
import { granteeTypeOf } from './ticketTemplate';

/** What somebody offers by their code, as the service tells it. */
export function AcceptTicket({ ticket }: { ticket: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { user } = useAuth();
  const [isTicket] = useState(() => isQrTicket(ticket));
  const [isDone, setIsDone] = useState(false);
  const { data: offer, error } = useResource(
    ownResource(['grant-ticket', ticket], () => inspectQrTicket(ticket)),
    // An accepted ticket is over, which would look like a failure.
    { enabled: isTicket && !!user && !isDone },
  );
  const problem = !isTicket
    ? '二维码无效或已过期，请让对方重新生成'
    : !user
      ? '请先登录后再接受授权'
      : (!offer || isRefused(error)) && error?.message;

  const accept = async ({ target_label: target }: QrTicketInspection) => {
    try {
      await redeemQrTicket(ticket);
      setIsDone(true);
      void markStale(RECEIVED_GRANTS);
      showAlert(
        t('授权成功'),
        tpl(t, '已接受向{target}的授权，可在「授权管理」中随时撤销', { target: t(target) }),
        [{ text: t('好的'), onPress: () => router.back() }],
      );
    } catch (failure) {
      showAlert(t('授权失败'), t((failure as Error).message));
    }
  };

  return (
    <>
      <ShieldNote
        text={t(
          '二维码仅含一次性短期票据，不含登录态、token 或账号密码。确认前请核对发起人与授权范围，授权后本人可随时撤销。',
        )}
      />
      {isDone ? (
        <Notice
          icon="checkmark-circle-outline"
          title={t('授权已完成')}
          text={t('该二维码已失效，授权记录与留痕已写入服务端。')}
        />
      ) : problem ? (
        <Notice icon="alert-circle-outline" title={t('无法接受该授权')} text={t(problem)}>
          <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
        </Notice>
      ) : offer ? (
        <Offer offer={offer} onAccept={() => accept(offer)} onRefuse={() => router.back()} />
      ) : (
        <Breath />
      )}
    </>
  );
}

type OfferProps = { offer: QrTicketInspection; onAccept: () => Promise<void>; onRefuse: () => void };

function Offer({ offer, onAccept, onRefuse }: OfferProps) {
  const { t, resolvedLanguage } = useSettings();
  const { display_name: name, target, target_label, relation, duration, scopes, used, self_issued } = offer;
  const facts = [
    [t('发起人'), name || t('澄岚用户')],
    [t('授权对象'), t(target_label)],
    [t('与你的关系'), relation],
    [t('授权时效'), t(durationLabel(duration))],
    [t('二维码剩余'), withUnit(offer.seconds_left, 's', resolvedLanguage)],
  ];
  const obstacle = used
    ? t('该二维码已被使用或已作废')
    : self_issued && t('这是你自己生成的二维码，不能给自己授权');
  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('对方发起的授权')}
      </Text>
      {facts
        .filter(([, value]) => value)
        .map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text size="body" tone="sub">
              {label}
            </Text>
            <Text size="body" weight="600" style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      <Text size="body" weight="700">
        {t('将授权的范围')}
      </Text>
      <Chips labels={scopeLabels(granteeTypeOf(target), scopes).map(t)} />
      {!!obstacle && (
        <Text size="body" weight="600" tone="warning">
          {obstacle}
        </Text>
      )}
      <Button label={t('确认接受授权')} disabled={!!obstacle} onPress={onAccept} />
      <Button kind="quiet" label={t('拒绝')} onPress={onRefuse} />
    </Pane>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: 16 },
  value: { flex: 1, textAlign: 'right' },
});
