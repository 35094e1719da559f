import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Breath } from '@/core/screen/Breath';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Notice } from '@/core/screen/Notice';
import { OutOfSight } from '@/core/screen/Overlay';
import { Screen } from '@/core/screen/Screen';
import { PageHeader } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { useAuth } from '@/core/session/AuthProvider';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tg } from '@/i18n/translate';

import { chooseUnlockMode, passArchiveLock, readUnlockMode, useArchiveLock } from './archiveLockStore';
import { forgetGesture } from './gesturePassword';
import { UnlockCheck } from './UnlockCheck';

/** Stands before every screen of the archive. Once passed, all are open until the app leaves the screen. */
export function ArchiveLock({ children }: { children: ReactNode }) {
  const { t } = useSettings();
  const { mode, isPassed } = useArchiveLock();
  const [hasFailed, setFailed] = useState(false);
  const isUnread = mode === undefined;
  useEffect(() => {
    if (isUnread && !hasFailed) readUnlockMode().catch(() => setFailed(true));
  }, [isUnread, hasFailed]);

  const isOpen = mode === 'none' || (!!mode && isPassed);
  /** Whoever is back from another app, or from the camera, goes on with what they were writing. */
  const [isKept, setIsKept] = useState(isOpen);
  if (isKept !== isOpen && (isOpen || !mode)) setIsKept(isOpen);

  return (
    <>
      {isKept && (
        <OutOfSight value={!isOpen}>
          <View style={isOpen ? styles.open : styles.hidden}>{children}</View>
        </OutOfSight>
      )}
      {!isOpen && (
        <Screen>
          <PageHeader title={t('健康档案')} />
          {mode ? (
            <Locked mode={mode} />
          ) : hasFailed ? (
            <Notice icon="lock-closed-outline" title={t('无法读取本机的解锁设置')}>
              <Button kind="quiet" icon="refresh" label={t('重试')} onPress={() => setFailed(false)} />
            </Notice>
          ) : (
            <Breath />
          )}
        </Screen>
      )}
    </>
  );
}

function Locked({ mode }: { mode: 'fingerprint' | 'gesture' }) {
  const { palette, t } = useSettings();
  const { user, signOut } = useAuth();
  /** Whoever signs in again has shown who they are. */
  const startAnew = async () => {
    const lost = user?.id ?? '';
    await signOut();
    await forgetGesture(lost);
    await chooseUnlockMode('none');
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
      <Text size={18} weight="700">
        {t('档案已锁定')}
      </Text>
      <UnlockCheck mode={mode} onPassed={passArchiveLock} />
      <TextLink label={t('无法解锁？')} onPress={askToStartAnew} />
    </View>
  );
}

const styles = StyleSheet.create({
  open: { flex: 1 },
  hidden: { display: 'none' },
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
