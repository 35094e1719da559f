import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Linking, StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { activityFromDeepLink } from './activityLinks';
import { PageFrame } from './PageFrame';
import { isAllowedWebUrl, isOpenableWebUrl } from './webAddresses';

/** This screen is gone by then. */
const AFTER_CLOSING_MS = 260;

/** A page of ours within the app; all others open in the browser. */
export function WebScreen() {
  const { url = '' } = useSafeSearchParams<'/web'>();
  if (!isAllowedWebUrl(url.trim())) return <WebPage />;
  return (
    // Pages of ours are light, whatever the app wears.
    <PaletteScope light={{}}>
      <WebPage />
    </PaletteScope>
  );
}

function WebPage() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const params = useSafeSearchParams<'/web'>();
  const address = (params.url ?? '').trim();
  const title = params.title?.trim() || t('活动报名');
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const isShownHere = isAllowedWebUrl(address);
  const isElsewhere = !isShownHere && isOpenableWebUrl(address);

  const handOver = useEffectEvent(() => {
    // Without a browser there is nothing more to be done.
    Linking.openURL(address).catch(() => {});
    router.back();
  });
  useEffect(() => {
    if (isElsewhere) handOver();
  }, [isElsewhere]);

  const followAppLink = (link: string) => {
    const activity = activityFromDeepLink(link);
    router.back();
    if (!activity) return;
    const { activityId, params: further } = activity;
    setTimeout(() => router.push('/activity', { ...further, activityId }), AFTER_CLOSING_MS);
  };

  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={title} />
      {!isShownHere && !isElsewhere && (
        <Notice
          icon="shield-outline"
          title={t('该链接无法在应用内打开')}
          text={t('仅支持 http / https 网页地址')}
        />
      )}
      {isShownHere && state === 'failed' && (
        <Notice icon="cloud-offline-outline" title={t('页面加载失败')} text={t('请检查网络后重试')}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={() => setState('loading')} />
        </Notice>
      )}
      {isShownHere && state !== 'failed' && (
        <View style={styles.page}>
          <PageFrame
            address={address}
            title={title}
            onAppLink={followAppLink}
            onLoading={(isLoading) =>
              // A page that failed also ends its load.
              setState((now) => (now === 'failed' ? now : isLoading ? 'loading' : 'shown'))
            }
            onFail={() => setState('failed')}
          />
          {state === 'loading' && (
            <View style={styles.veil}>
              <ActivityIndicator size="large" />
            </View>
          )}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.7),
    pointerEvents: 'none',
  },
});
