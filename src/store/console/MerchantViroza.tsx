import { useFocusEffect } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { showToast } from '@/core/dialogs/toast';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { SpokenTitle } from '@/core/screen/SpokenTitle';
import { forgetGuest } from '@/core/session/forgetGuest';
import { noteRest } from '@/store/account/staffPresence';
import { useStoreSession } from '@/store/account/storeLogin';
import { useRenewal } from '@/store/account/useRenewal';
import { openCustomerList, tendCustomerList } from '@/store/customers/archive/customerList';
import { closeWithdrawnGrants } from '@/store/customers/archive/withdrawnGrants';
import { repeatRemovals, syncWithCloud } from '@/store/customers/cloud/customerCloud';
import { MK } from '@/store/kit/consolePalette';

import { Backdrop } from './frame/Backdrop';
import type { ConsoleProps } from './frame/Console';
import { IdleScreen } from './frame/IdleScreen';
import { repeatPhotoRemovals } from './session/photoRemoval';
import { useSky } from './frame/useSky';
import { dropLeftFiles } from './leftFiles';

// The mirror is seen long before it is touched.
const loadConsole = async () => (await import('./frame/Console')).Console;

const TEND_MS = 60_000;

const tellUnread = () =>
  showAlert('客户档案没能读出来', '原来的档案仍留在本机，不会被覆盖。可以照常接待，也可以先同步云端档案。');

/** The store's mirror: it waits until it is touched, then staff work with it until they send it back to rest. */
export function MerchantViroza() {
  /** Null while the mirror rests. */
  const [awake, setAwake] = useState<{ Console: ComponentType<ConsoleProps>; greeting: string } | null>(null);
  const sky = useSky();
  useStayAwake();
  useRenewal();
  // Whoever comes back to it from another screen has left.
  useFocusEffect(useCallback(() => void forgetGuest(), []));
  useEffect(() => {
    void openCustomerList().then((isRead) => isRead || tellUnread());
    // It is asked for again when the mirror is touched.
    loadConsole().catch(() => {});
  }, []);
  const storeId = useStoreSession()?.account.id;
  useEffect(() => {
    const tend = () => {
      void tendCustomerList()
        .then(closeWithdrawnGrants)
        .then(repeatRemovals)
        .then(repeatPhotoRemovals)
        .then(syncWithCloud);
      dropLeftFiles();
    };
    tend();
    const timer = setInterval(tend, TEND_MS);
    return () => clearInterval(timer);
  }, [storeId]);

  const rest = () => {
    noteRest();
    setAwake(null);
  };
  const wake = (greeting = '魔镜已醒。请选择今日调理的客户档案。') => {
    // What could not be read before may be there now.
    void openCustomerList();
    loadConsole().then(
      (Console) => setAwake({ Console, greeting }),
      () => showToast({ kind: 'error', title: '魔镜没能醒来，请检查网络后再轻触一次' }),
    );
  };

  return (
    <View style={styles.mirror}>
      <StatusBar style="light" />
      <SpokenTitle>澄岚</SpokenTitle>
      <Backdrop />
      {awake ? (
        <awake.Console greeting={awake.greeting} onRest={rest} />
      ) : (
        <IdleScreen sky={sky} onWake={wake} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ mirror: { flex: 1, overflow: 'hidden', backgroundColor: MK.ink } });
