import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { useAuth } from '@/core/session/AuthProvider';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tg } from '@/i18n/translate';

import { forgetUnlockMode, passArchiveLock } from './archiveLockStore';
import { forgetGesture } from './gesturePassword';
import { UnlockCheck } from './UnlockCheck';

/** Asks for the finger or the figure, and knows a way for those who have neither. */
export function LockedArchive({ mode }: { mode: 'fingerprint' | 'gesture' }) {
  const { palette, t } = useSettings();
  const { user, signOut } = useAuth();
  const router = useSafeRouter();
  /** Whoever signs in again has shown who they are. */
  const startAnew = async () => {
    const lost = user?.id ?? '';
    // In one breath with the sign-out, which puts the choice aside: from there it would come back with its owner.
    const forgotten = forgetUnlockMode();
    await signOut();
    await Promise.all([forgotten, forgetGesture(lost)]);
  };
  const askToStartAnew = () =>
    showAlert(tg('重新登录以解除锁定'), tg('退出后需用账号重新登录，档案解锁方式将恢复为「无需验证」。'), [
      { text: tg('取消'), style: 'cancel' },
      { text: tg('退出并重新登录'), style: 'destructive', onPress: startAnew },
    ]);
  return (
    <View style={styles.locked}>
      <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
        <Icon name="lock-closed-outline" size={28} tone="primaryDeep" />
      </View>
      <Text size="heading" weight="700">
        {t('档案已锁定')}
      </Text>
      <UnlockCheck mode={mode} onPassed={passArchiveLock} />
      <TextLink label={t('无法解锁？')} onPress={askToStartAnew} />
      <TextLink label={t('急救卡')} onPress={router.to('/life-archive-emergency-card')} />
    </View>
  );
}

const styles = StyleSheet.create({
  locked: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 40 },
  seal: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
