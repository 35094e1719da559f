import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';

import type { GrantDuration } from '../grants/granteeTemplates';
import { reloadGrants } from '../grants/grants';
import { DurationChoice, ScopeTicks } from '../parts/ScopeFields';
import { ShieldNote } from '../parts/ShieldNote';
import { issueQrTicket, type QrTicketIssued } from './qrTicketRequests';
import { QR_TARGET_LABEL, QR_TICKET_TARGETS, type QrTicketTarget } from './qrTickets';
import { ShownTicket } from './ShownTicket';
import { templateOfQr } from './ticketTemplate';

const ICONS = { family: 'people-outline', viroza: 'desktop-outline' } as const;

/** Longer names would make the code too fine for a camera. */
const LONGEST_NAME = 20;

const offerTo = (target: QrTicketTarget) => ({ target, scopes: [...templateOfQr(target).defaultScopes] });

const FIRST_OFFER = {
  ...offerTo('family'),
  duration: '30d' as GrantDuration,
  relation: '',
  display_name: '',
};

/** `onShown` is told how far down the page the code has appeared: most screens end above it. */
type OfferTicketProps = { onShown: (y: number) => void };

/** The user says what a code shall grant, and shows it. */
export function OfferTicket({ onShown }: OfferTicketProps) {
  const { t } = useSettings();
  const { user } = useAuth();
  const [offer, setOffer] = useState(FIRST_OFFER);
  const [issued, setIssued] = useState<QrTicketIssued & { offer: typeof FIRST_OFFER }>();

  const change = (changes: Partial<typeof FIRST_OFFER>) => setOffer({ ...offer, ...changes });
  /** A code grants what stands above it, so it goes with every change, also with one made while it was on its way. */
  const shown = issued?.offer === offer ? issued : undefined;

  const generate = async () => {
    if (!user) return showAlert(t('请先登录'), t('登录后才可生成授权二维码'));
    if (!offer.scopes.length) return showAlert(t('缺少信息'), t('请至少勾选一项授权范围'));
    const { relation, display_name: name } = offer;
    try {
      const ticket = await issueQrTicket({
        ...offer,
        relation: relation.trim(),
        display_name: name.trim(),
      });
      setIssued({ ...ticket, offer });
      // The other side may accept at any moment, and the list shall know when the user returns to it.
      await reloadGrants();
    } catch (error) {
      showAlert(t('生成失败'), t((error as Error).message));
    }
  };

  const { target, scopes, duration, relation, display_name: name } = offer;
  return (
    <>
      <ShieldNote
        text={t(
          '让家人或澄岚澈影扫这个码即可完成授权。二维码仅含一次性短期票据，不含登录态、token 或账号密码。',
        )}
      />
      <View style={page.section}>
        <Text role="heading" size="heading" weight="700">
          {t('授权给谁')}
        </Text>
        <View role="radiogroup" aria-label={t('授权给谁')} style={styles.targets}>
          {QR_TICKET_TARGETS.map((one) => (
            <Target key={one} target={one} isChosen={one === target} onPress={() => change(offerTo(one))} />
          ))}
        </View>
        <Text size="detail" tone="sub">
          {target === 'viroza'
            ? t('澄岚澈影为独立商家镜面版应用，授权后可在到店服务时查看你勾选的摘要。')
            : t('家人成员扫码后可在你勾选的范围与时效内看到摘要与异常预警。')}
        </Text>
      </View>
      <ScopeTicks
        template={templateOfQr(target)}
        ticked={scopes}
        onChange={(ticked) => change({ scopes: ticked })}
      />
      <DurationChoice duration={duration} onChange={(chosen) => change({ duration: chosen })} />
      <Field
        label={t('你的称呼（对方可见）')}
        placeholder={t('选填，如：妈妈 / 陈女士')}
        maxLength={LONGEST_NAME}
        value={name}
        onChangeText={(text) => change({ display_name: text })}
      />
      {target === 'family' && (
        <Field
          label={t('与对方的关系')}
          placeholder={t('选填，如：女儿 / 儿子')}
          maxLength={LONGEST_NAME}
          value={relation}
          onChangeText={(text) => change({ relation: text })}
        />
      )}
      {shown ? (
        <View key={shown.ticket} onLayout={({ nativeEvent }) => onShown(nativeEvent.layout.y)}>
          <ShownTicket issued={shown} onDrop={() => setIssued((now) => (now === shown ? undefined : now))} />
        </View>
      ) : (
        <Button icon="qr-code-outline" label={t('生成授权二维码')} onPress={generate} />
      )}
      <Text size="note" tone="sub">
        {t('数据主权始终归你：范围逐项勾选、时效可设、一键撤销即时生效，所有动作都会留痕。')}
      </Text>
    </>
  );
}

type TargetProps = { target: QrTicketTarget; isChosen: boolean; onPress: () => void };

function Target({ target, isChosen, onPress }: TargetProps) {
  const { palette, t } = useSettings();
  const tone = isChosen ? 'primaryDeep' : 'sub';
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.target,
        { backgroundColor: palette.card, borderColor: isChosen ? palette.primary : palette.border },
      ]}
    >
      <Icon name={ICONS[target]} size={28} tone={tone} />
      <Text weight="700" tone={tone} style={styles.name}>
        {t(QR_TARGET_LABEL[target])}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  targets: { flexDirection: 'row', gap: 12 },
  target: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 18, borderWidth: 1.5, borderRadius: 20 },
  name: { paddingHorizontal: 10, textAlign: 'center' },
});
