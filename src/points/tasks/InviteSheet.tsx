/*
 * Shows the user's invitation code with today's and total counts, and offers to copy or share a
 * message containing it. The code is a resource tied to the sheet being open, and both buttons
 * wait for it. Copying leaves the sheet open and reports its outcome in an alert, while sharing
 * closes the sheet first.
 */
import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { shareText } from '@/core/sharing/shareText';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { POINTS_COLORS } from '../look/pointsColors';
import { TintedIcon } from '../look/SolidIcon';
import { INVITE_CODE } from '../pointsApi';

/** The user's own code, and the ways to hand it on. */
export function InviteSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { palette, t } = useSettings();
  // The parent keeps this component mounted while the sheet is closed, so without `enabled` the
  // code would be requested along with the task page.
  const { data: invite } = useResource(INVITE_CODE, { enabled: open });
  const code = invite?.code;

  // The `!` on the code relies on the button being disabled while there is none. Any other caller
  // would have to check for the code first.
  const copyInvite = async () => {
    const text = tpl(
      t,
      '邀请你加入澄岚APP，我的祝福语邀请码「{code}」，在注册/登录页填写此邀请码，把这份祝福送给你，你我双方各得福气！',
      { code: code! },
    );
    // The success alert comes after the awaited write, so it cannot appear when the clipboard
    // refuses. A failure is logged and the user is asked to try again.
    try {
      await setStringAsync(text);
      showAlert(t('已复制'), t('邀请文案已复制到剪贴板，快去分享给亲友吧'));
    } catch (error) {
      console.error('[fubao-tasks] 复制邀请码失败', error);
      showAlert(t('操作失败'), t('复制失败，请稍后重试'));
    }
  };
  // Depends on a loaded code just as copying does. The text is still built after `onClose`,
  // because `code` belongs to this render and does not change when the sheet closes.
  const share = () => {
    onClose();
    void shareText(
      tpl(
        t,
        '邀请你加入澄岚APP，践行健康生活方式。我的祝福语邀请码「{code}」，在注册/登录页填写此邀请码，你我双方各得福气！',
        { code: code! },
      ),
    );
  };

  // Dashes hold the place of the code until it arrives, and the line of counts is left out until
  // then. The code can be selected by hand as well, apart from the copy button, which takes the
  // whole message.
  return (
    <Sheet open={open} title={t('邀请亲友')} onClose={onClose}>
      <View style={styles.head}>
        <TintedIcon name="user-plus" color={palette.primary} size={60} />
        <Text size="body" tone="sub" style={styles.centred}>
          {t('亲友在注册/登录页填写您的邀请码')}
        </Text>
        <Text size="body" weight="600" color={POINTS_COLORS.goldInk} style={styles.centred}>
          {t('每成功邀请 1 人，您将获得 +50 福气，亲友获得 +20 新人礼')}
        </Text>
      </View>
      <View style={[styles.code, { backgroundColor: palette.primaryLight }]}>
        <Text size="note" tone="sub">
          {t('我的祝福语邀请码')}
        </Text>
        <Text selectable size="display" weight="700" tone="primaryDeep" style={styles.letters}>
          {code ?? '------'}
        </Text>
        {invite && (
          <Text size="note" tone="sub">
            {`${t('今日已邀')} ${invite.todayInvited}/${invite.todayMax}  ·  ${tpl(t, '累计邀请 {n} 人', { n: invite.totalInvited })}`}
          </Text>
        )}
      </View>
      <Button
        kind="quiet"
        icon="copy-outline"
        label={t('复制邀请文案')}
        disabled={!code}
        onPress={copyInvite}
      />
      <Button icon="share-social-outline" label={t('立即邀请')} disabled={!code} onPress={share} />
      <Text size="note" tone="sub" style={styles.centred}>
        {t('亲友填写邀请码完成注册后，奖励将自动到账')}
      </Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
  code: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: GOLD_LINE,
  },
  letters: { letterSpacing: 3 },
});
