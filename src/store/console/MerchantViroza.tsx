import { StatusBar } from 'expo-status-bar';
import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openCustomerList } from '@/store/customers/archive/customerList';

import { Backdrop } from './frame/Backdrop';
import { IdleScreen } from './frame/IdleScreen';
import { useStayAwake } from './frame/stayAwake';
import { useSky } from './frame/useSky';
import { MK } from './kit/consolePalette';
import { createGuidance, type Guidance } from './speech/guidance';
import { useRenewal } from './store-account/useRenewal';

// The mirror is seen long before it is touched.
const loadConsole = async () => ({ default: (await import('./frame/Console')).Console });
const Console = lazy(loadConsole);

/** The store's mirror: it waits until it is touched, then staff work with it until they send it back to rest. */
export function MerchantViroza() {
  /** The mirror is awake as long as it has something to say. */
  const [guidance, setGuidance] = useState<Guidance | null>(null);
  const sky = useSky();
  useStayAwake();
  useRenewal();
  useEffect(() => {
    void openCustomerList();
    // It is asked for again when the mirror is touched.
    loadConsole().catch(() => {});
  }, []);
  useEffect(() => guidance?.end, [guidance]);

  const wake = (line = '魔镜已醒。请选择今日调理的客户档案。') => {
    const awakened = createGuidance();
    awakened.say(line);
    setGuidance(awakened);
  };

  return (
    <View style={styles.mirror}>
      <StatusBar style="light" />
      <Backdrop />
      {guidance ? (
        <Suspense fallback={null}>
          <Console guidance={guidance} onRest={() => setGuidance(null)} />
        </Suspense>
      ) : (
        <IdleScreen sky={sky} onWake={wake} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ mirror: { flex: 1, backgroundColor: MK.ink } });
