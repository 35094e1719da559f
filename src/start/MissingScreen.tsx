import { useRouter, type ErrorBoundaryProps } from 'expo-router';
import { useRouteNode } from 'expo-router/build/Route';
import { useEffect, useState } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { queryClient } from '@/core/requests/queryClient';
import { Button } from '@/core/screen/Button';
import { latePart } from '@/core/screen/frame/latePart';
import { PageNotice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

/** Takes the place of a screen that failed: its code did not arrive, or what the service sent cannot be shown. */
export const MissingScreen = (props: ErrorBoundaryProps) =>
  props.error.name === 'AsyncRequireError' ? <LateScreen /> : <UnshownScreen {...props} />;

function UnshownScreen({ error, retry }: ErrorBoundaryProps) {
  const { t } = useSettings();
  useEffect(() => console.error(error), [error]);
  const loadAnew = async () => {
    // What was loaded last would fail again.
    queryClient.removeQueries();
    await retry();
  };
  return (
    <Screen>
      <PageHeader title="" />
      <PageNotice icon="cloud-offline-outline" title={t('加载失败')} text={t('请稍后重试')}>
        <Button kind="quiet" icon="refresh" label={t('重试')} onPress={loadAnew} />
      </PageNotice>
    </Screen>
  );
}

function LateScreen() {
  const router = useRouter();
  const route = useRouteNode()!;
  // The router itself remembers the failure for as long as the page lives.
  const [Screen] = useState(() => latePart(async () => (await route.loadRoute()).default!));
  const leave = () => (router.canGoBack() ? router.back() : router.replace('/'));
  return <Screen onClose={leave} />;
}
