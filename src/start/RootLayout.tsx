// The crash reporter comes first: its handlers must stand before anything else is loaded.
import '@/core/telemetry/crashReporter';
import '@/core/language/requestTagging';

import { Stack, useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { LogBox, StyleSheet, View } from 'react-native';

import { ArchiveLock } from '@/archive/lock/ArchiveLock';
import { VARIANT } from '@/core/config/variant';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { backgroundPart } from '@/core/screen/frame/latePart';
import { LayersSeen } from '@/core/screen/layers/Overlay';
import { SplashVideoGate } from '@/core/splash/SplashVideoGate';

import { AnalyticsBridge } from './AnalyticsBridge';
import { Arrival } from './Arrival';
import { AuthGate, SessionNotices } from './AuthGate';
import { ChildGate } from './ChildGate';
import { ErrorBoundary } from './ErrorBoundary';
import { isBehindLock } from './behindLock';
import { MissingScreen } from './MissingScreen';
import { Provider } from './Provider';
import { stackOptionsOf } from './stackOptions';
import { StartupPrefetch } from './StartupPrefetch';
import { useCrashBookkeeping } from './useCrashBookkeeping';

// They may come after the first picture.
const BackgroundParts = backgroundPart(async () => (await import('./BackgroundParts')).BackgroundParts);

LogBox.ignoreLogs(['AIRMap', 'Unable to activate keep awake']);

export const unstable_settings = {
  /** The screen that lies beneath whatever a link opens. */
  anchor: VARIANT === 'standard' ? '(tabs)' : 'variant-home',
  screenErrorBoundary: MissingScreen,
};

export function RootLayout() {
  useCrashBookkeeping();
  return (
    <Provider>
      <ErrorBoundary>
        <ThemeBackdrop>
          <AnalyticsBridge />
          <SessionNotices />
          <Screens />
        </ThemeBackdrop>
        {VARIANT !== 'viroza' && <StartupPrefetch />}
        <BackgroundParts />
        <SplashVideoGate />
      </ErrorBoundary>
    </Provider>
  );
}

function Screens() {
  const { palette } = useSettings();
  const contentStyle = { backgroundColor: palette.bg };
  return (
    <Stack
      screenOptions={({ route }) => ({ ...stackOptionsOf(route.name), contentStyle })}
      screenLayout={({ route, children }) => (
        <Arrival isFrame={route.name === '(tabs)'}>
          <AuthGate routeName={route.name}>
            <ChildGate routeName={route.name}>
              <InFront>{isBehindLock(route.name) ? <ArchiveLock>{children}</ArchiveLock> : children}</InFront>
            </ChildGate>
          </AuthGate>
        </Arrival>
      )}
    />
  );
}

const InFront = ({ children }: { children: ReactNode }) => (
  <LayersSeen when={useIsFocused()}>{children}</LayersSeen>
);

function ThemeBackdrop({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  return <View style={[styles.fill, { backgroundColor: palette.bg }]}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
