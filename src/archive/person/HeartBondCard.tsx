/*
 * Lets the user bind a partner by a six-digit code, and afterwards shows how often both hearts
 * sped up together. One resource decides what the card shows: a bound pair comes first, then a
 * waiting or failure text while there is no data, then the invitation. Inviting, accepting and
 * revoking are writes that name that resource as stale, so the card itself keeps no copy of the
 * bond. Its one piece of state is the dialog, which either shows a fresh code or takes the
 * partner's.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { unknownText, useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { DoorCard } from '../look/cardParts';

import { acceptHeart, HEART_BONDS, inviteHeart, revokeHeart } from './heartBondsApi';

/** How the partner is today, without a number of theirs. */
const TIERS: Record<string, string | undefined> = zh({
  strong: '心跳明显加快',
  medium: '心跳有所加快',
  mild: '心跳略微加快',
  fine: '今天状态不错',
});

/**
 * The code travels with the mode, so the dialog cannot be asked to show a code that is not there;
 * undefined means closed.
 */
type Open = { mode: 'show'; code: string } | { mode: 'input' };

/**
 * Shared by the three writes, since each of them changes what the list of bonds says. It stands
 * outside the components, so it stays the same array from one render to the next.
 */
const stale = [HEART_BONDS];

/** Somebody whose heart may beat faster at the same time. */
export function HeartBondCard() {
  const { t } = useSettings();
  // While data is undefined, error decides through unknownText what is said in place of the
  // invitation, so nobody is invited to bind before it is known whether a bond exists.
  const { data, error } = useResource(HEART_BONDS);
  const [open, setOpen] = useState<Open>();
  const bonds = data?.bonds ?? [];
  // The first bound entry wins, and the rest of the list is then not looked at for drawing.
  const bound = bonds.find((bond) => bond.bound);
  // An invitation not yet accepted. It changes the button to one that makes a new code, and its
  // own code is shown if the entry has one.
  const pending = bonds.find((bond) => !bond.bound);

  // The dialog opens after the service has answered with a code. If inviteHeart fails, setOpen is
  // not reached and an alert gives the reason instead.
  const invite = useWrite(async () => setOpen({ mode: 'show', code: await inviteHeart() }), {
    stale,
    otherwise: zh('请稍后再试'),
    onFailure: (reason) => showAlert(tg('邀请失败'), tg(reason)),
  });
  const revoke = useWrite(revokeHeart, {
    stale,
    otherwise: zh('请稍后再试'),
    onFailure: (reason) => showAlert(tg('操作失败'), tg(reason)),
  });
  // Revoking stops the record and hides its history, so nothing is sent until the destructive
  // button is pressed; cancelling has no handler and changes nothing.
  const askToRevoke = (bondId: string) =>
    showAlert(tg('解除绑定'), tg('解除后将立即停止同频记录，历史同频也不再展示。'), [
      { text: tg('取消'), style: 'cancel' },
      { text: tg('解除'), style: 'destructive', onPress: () => void revoke.run(bondId) },
    ]);

  // A tier that is missing or not in the table gives undefined, and the line about the partner is
  // then left out while the count stays.
  const tier = entryIn(TIERS, data?.partnerTier);
  return (
    <DoorCard icon="people-outline" title={t('心动搭档')}>
      {bound ? (
        <>
          <View style={styles.count}>
            <Text size="display" weight="300" tone="primaryDeep" style={styles.large}>
              {data?.pairCount30d ?? '--'}
            </Text>
            <Text size="detail" tone="sub">
              {t('次同频（近 30 天）')}
            </Text>
          </View>
          {tier && <Text size="body">{t('对方：') + t(tier)}</Text>}
          <Text size="note" tone="sub">
            {t('同频指双方在同一 5 分钟窗口内都被记录到心跳加快；不代表对方想法，也不会显示对方心率数值。')}
          </Text>
          <View style={styles.end}>
            <TextLink
              size="detail"
              tone="danger"
              label={t('解除绑定')}
              onPress={() => askToRevoke(bound.bondId)}
            />
          </View>
        </>
      ) : data === undefined ? (
        <Text size="detail" tone="sub">
          {t(unknownText({ error }))}
        </Text>
      ) : (
        <>
          <Text size="detail" tone="sub">
            {t('双方都戴戒指并互相授权后，才能记录"同一时刻都心跳加快"的同频时刻。')}
          </Text>
          {pending?.code && (
            <View style={styles.code}>
              <Text size="detail" tone="sub">
                {t('我的邀请码')}
              </Text>
              <Text size="title" weight="700" tone="primaryDeep" style={styles.digits}>
                {pending.code}
              </Text>
            </View>
          )}
          <View style={styles.buttons}>
            <View style={styles.button}>
              <Button
                label={pending ? t('重新生成邀请码') : t('邀请 TA')}
                busy={invite.isBusy}
                onPress={() => void invite.run()}
              />
            </View>
            <View style={styles.button}>
              <Button kind="quiet" label={t('输入对方的码')} onPress={() => setOpen({ mode: 'input' })} />
            </View>
          </View>
        </>
      )}
      <CodeDialog open={open} onClose={() => setOpen(undefined)} />
    </DoorCard>
  );
}

/** Shows the code for the partner, or takes theirs. */
function CodeDialog({ open, onClose }: { open: Open | undefined; onClose: () => void }) {
  const { t } = useSettings();
  // The dialog component stays mounted while closed, so a half-typed code is still there when it
  // is opened again. It is emptied after a successful binding.
  const [typed, setTyped] = useState('');
  const accept = useWrite(
    async (code: string) => {
      // Has to come before the two steps below: if it throws, the dialog stays open and the typed
      // code remains to be corrected.
      await acceptHeart(code);
      onClose();
      setTyped('');
    },
    {
      stale,
      otherwise: zh('邀请码可能已过期或已被使用'),
      onFailure: (reason) => showAlert(tg('绑定失败'), tg(reason)),
    },
  );
  // Spaces at the ends are dropped before the test, so "12345 " fills the field's six places but
  // is refused as five digits. The code stays a string, which keeps a leading zero as in 012345.
  const confirm = () => {
    const code = typed.trim();
    if (/^[0-9]{6}$/.test(code)) void accept.run(code);
    else showAlert(tg('码不对'), tg('请输入对方 6 位数字邀请码'));
  };

  // False for a closed dialog too, so with open undefined the title and the content are those of
  // the input form. The comparison also narrows the type, which is what allows open.code below.
  const isShown = open?.mode === 'show';
  const title = isShown ? t('把邀请码给 TA') : t('输入对方的邀请码');
  return (
    <Dialog isHeld={!isShown} open={!!open} label={title} onClose={onClose}>
      <Text role="heading" size="heading" weight="700" style={styles.centred}>
        {title}
      </Text>
      {isShown ? (
        <Text size="display" weight="700" tone="primaryDeep" style={[styles.centred, styles.digits]}>
          {open.code}
        </Text>
      ) : (
        <Field
          label={t('对方的邀请码')}
          value={typed}
          onChangeText={setTyped}
          placeholder={t('6 位数字')}
          keyboardType="number-pad"
          maxLength={6}
        />
      )}
      {!isShown && <Button label={t('确认绑定')} busy={accept.isBusy} onPress={confirm} />}
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  count: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  large: { lineHeight: 38 },
  end: { alignItems: 'flex-end' },
  code: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  digits: { letterSpacing: 6, lineHeight: undefined },
  // Side by side where their words leave room for it.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { flexGrow: 1 },
});
