import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { Appearance } from 'react-native';

import { RemoteConfigProvider } from '@/core/config/RemoteConfigProvider';
import { AlertHost } from '@/core/dialogs/AlertHost';
import { ToastLayer } from '@/core/dialogs/ToastLayer';
import { AudioPlayerProvider } from '@/core/player/AudioPlayerProvider';
import { SettingsProvider, useSettings } from '@/core/preferences/SettingsProvider';
import { WuxingThemeProvider } from '@/core/preferences/WuxingThemeProvider';
import { ResourceProvider } from '@/core/requests/queryClient';
import { PhoneRoot } from '@/core/screen/frame/PhoneRoot';
import { WebOnlyColorSchemeUpdater, WebOnlyPrettyScrollbar } from '@/core/screen/frame/WebOnly';
import { AuthProvider } from '@/core/session/AuthProvider';

/** What every screen reads its context from. The order is fixed by who reads whom. */
export function Provider({ children }: { children: ReactNode }) {
  return (
    <WebOnlyColorSchemeUpdater>
      <WebOnlyPrettyScrollbar>
        <AuthProvider>
          <SettingsProvider>
            <WuxingThemeProvider>
              <RemoteConfigProvider>
                <ThemeSyncer>
                  <PhoneRoot>
                    <ResourceProvider>
                      <AudioPlayerProvider>{children}</AudioPlayerProvider>
                      <AlertHost />
                      <ToastLayer />
                    </ResourceProvider>
                  </PhoneRoot>
                </ThemeSyncer>
              </RemoteConfigProvider>
            </WuxingThemeProvider>
          </SettingsProvider>
        </AuthProvider>
      </WebOnlyPrettyScrollbar>
    </WebOnlyColorSchemeUpdater>
  );
}

/** System parts such as pickers and the keyboard follow the app's theme, not the device's. */
function ThemeSyncer({ children }: { children: ReactNode }) {
  const { prefs, resolvedTheme } = useSettings();
  const followsDevice = prefs.theme === 'system';
  useEffect(() => {
    // A fixed scheme would hide the device's own changes from us.
    if (followsDevice) Appearance.setColorScheme?.('unspecified');
    else Appearance.setColorScheme?.(resolvedTheme === 'dark' ? 'dark' : 'light');
  }, [followsDevice, resolvedTheme]);
  return children;
}
