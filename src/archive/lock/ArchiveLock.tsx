import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { latePart } from '@/core/screen/frame/latePart';
import { LayersSeen } from '@/core/screen/layers/Overlay';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

import { isArchiveOpen, readUnlockMode, useArchiveLock } from './archiveLockStore';

const LockedArchive = latePart(async () => (await import('./LockedArchive')).LockedArchive);

/** Stands before every screen of the archive. Once passed, all are open until the app leaves the screen. */
export function ArchiveLock({ children }: { children: ReactNode }) {
  const { t } = useSettings();
  const lock = useArchiveLock();
  const { mode } = lock;
  const [hasFailed, setFailed] = useState(false);
  const isUnread = mode === undefined;
  useEffect(() => {
    if (isUnread && !hasFailed) readUnlockMode().catch(() => setFailed(true));
  }, [isUnread, hasFailed]);

  const isOpen = isArchiveOpen(lock);
  /** Whoever is back from another app, or from the camera, goes on with what they were writing. */
  const [isKept, setIsKept] = useState(isOpen);
  if (isKept !== isOpen && (isOpen || !mode)) setIsKept(isOpen);

  return (
    <>
      {isKept && (
        <LayersSeen when={isOpen}>
          <View style={isOpen ? styles.open : styles.hidden}>{children}</View>
        </LayersSeen>
      )}
      {!isOpen && (
        <Screen>
          <PageHeader title={t('健康档案')} />
          {mode && mode !== 'none' ? (
            <LockedArchive mode={mode} />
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

const styles = StyleSheet.create({ open: { flex: 1 }, hidden: { display: 'none' } });
