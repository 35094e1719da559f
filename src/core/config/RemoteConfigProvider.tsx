import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Animated, AppState, ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import { PAINT } from '../theme/paints';
import { WHITE, BRAND } from '../theme/tokens';
import {
  flagIn,
  loadRemoteConfig,
  remoteFlag,
  remoteValue,
  valueIn,
  type RemoteConfig,
} from './remoteConfig';

export type RemoteConfigValue = {
  config: RemoteConfig;
  /** Before that nobody knows how a switch stands. */
  hasCome: boolean;
  flag: (key: string, fallback?: boolean) => boolean;
  value: (key: string, fallback?: string) => string;
  refresh: () => Promise<void>;
};

const RemoteConfigContext = createContext<RemoteConfigValue>({
  config: {},
  hasCome: false,
  flag: (_key, fallback = false) => fallback,
  value: (_key, fallback = '') => fallback,
  refresh: async () => {},
});

export const useRemoteConfig = () => use(RemoteConfigContext);

export function RemoteConfigProvider({ children }: { children: ReactNode }) {
  const [config, setConfig] = useState<RemoteConfig>({});
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  const refresh = async () => setConfig(await loadRemoteConfig());

  useEffect(() => {
    void loadRemoteConfig().then((loaded) => {
      setConfig(loaded);
      setIsNoticeOpen(remoteFlag('MAINTENANCE_MODE'));
    });
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'active') void loadRemoteConfig().then(setConfig);
    });
    return () => changes.remove();
  }, []);

  const value: RemoteConfigValue = {
    config,
    hasCome: Object.keys(config).length > 0,
    flag: (key, fallback) => flagIn(config, key, fallback),
    value: (key, fallback) => valueIn(config, key, fallback),
    refresh,
  };
  return (
    <RemoteConfigContext value={value}>
      {children}
      <MaintenanceNotice open={isNoticeOpen} onClose={() => setIsNoticeOpen(false)} />
    </RemoteConfigContext>
  );
}

const NOTICE = zh('澄岚正在进行系统维护，部分功能暂时不可用，请稍后再试。');

function MaintenanceNotice({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  const title = t('系统维护中');
  return (
    <Overlay open={open} label={title} onClose={onClose}>
      {(presence) => (
        <Animated.View style={[styles.frame, { opacity: presence }]}>
          <View style={styles.card}>
            <Text role="heading" size="heading" weight="700" style={styles.title}>
              {title}
            </Text>
            <ScrollView style={styles.body}>
              <Text size="body" style={styles.text}>
                {t(remoteValue('MAINTENANCE_NOTICE', NOTICE))}
              </Text>
            </ScrollView>
            <Touch onPress={onClose} style={styles.button}>
              <Text size="body" weight="600" style={styles.label}>
                {t('我知道了')}
              </Text>
            </Touch>
          </View>
        </Animated.View>
      )}
    </Overlay>
  );
}

// Fixed colours: the notice looks the same in every theme.
const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, pointerEvents: 'box-none' },
  card: {
    width: '100%',
    maxWidth: 420 * REACH,
    padding: 20 * REACH,
    borderRadius: 16,
    backgroundColor: PAINT.onyx,
  },
  title: { marginBottom: 10, color: WHITE },
  body: { flexGrow: 0, maxHeight: 220 },
  text: { color: PAINT.pewter },
  button: {
    alignSelf: 'flex-end',
    minHeight: 44 * REACH,
    marginTop: 16,
    paddingHorizontal: 18 * REACH,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: BRAND,
  },
  label: { color: WHITE },
});
