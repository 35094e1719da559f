import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer, reasonOf, ServerError } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { zh } from '@/i18n/zh';

/** What the user can do when the service has nothing to tell. */
const WAYS = zh({
  login: { label: '去登录', route: '/login' },
  inquiry: { label: '开始 AI 探询', route: '/ai-inquiry' },
  profile: { label: '去补全生日', route: '/life-archive-profile' },
} satisfies Record<string, { label: string; route: ScreenPath }>);

type FeatureDataProps<T> = {
  path: string;
  /** The part of the reply without which there is nothing to show. */
  record: keyof T & string;
  /** Said to somebody who is not signed in, and to somebody whose birth is unknown. */
  signedOut: string;
  incomplete?: string;
  children: (data: T) => ReactNode;
};

/** Loads what a card tells, or says what is missing for it. */
export function FeatureData<T extends object>({
  path,
  record,
  signedOut,
  incomplete,
  children,
}: FeatureDataProps<T>) {
  const { t, resolvedLanguage } = useSettings();
  const { data, error, isLoading, reload } = useResource(
    ownResource(['quick-feature', path, resolvedLanguage], () => callServer<T>(path)),
  );
  const retry = <Button kind="quiet" icon="refresh" label={t('重试')} onPress={reload} />;

  if (isLoading) {
    return (
      <View style={styles.state}>
        <ActivityIndicator size="small" />
        <Text size="body" tone="sub">
          {t('正在加载...')}
        </Text>
      </View>
    );
  }
  const status = error instanceof ServerError ? error.status : 0;
  if (!data && status === 401) {
    return <Missing text={reasonOf(error, signedOut)} way="login" retry={retry} />;
  }
  if (!data && status === 400 && incomplete) {
    return <Missing text={reasonOf(error, incomplete)} way="profile" retry={retry} />;
  }
  if (data && 'needInquiry' in data && data.needInquiry) {
    return <Missing text="完成一次 AI 探询后，即可查看你的五行气质" way="inquiry" retry={retry} />;
  }
  if (!data?.[record]) {
    return (
      <View style={styles.missing}>
        <View style={styles.state}>
          <Icon name="alert-circle-outline" size={18} tone="danger" />
          <Text size="body">{t('加载失败')}</Text>
        </View>
        {retry}
      </View>
    );
  }
  return children(data);
}

type MissingProps = { text: string; way: keyof typeof WAYS; retry: ReactNode };

function Missing({ text, way, retry }: MissingProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { label, route } = WAYS[way];
  return (
    <View style={styles.missing}>
      <View style={styles.state}>
        <Icon name="information-circle-outline" size={18} color={PAINT.gold} />
        <Text size="body" style={styles.words}>
          {t(text)}
        </Text>
      </View>
      <Button label={t(label)} onPress={router.to(route)} />
      {retry}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  missing: { gap: 12 },
  words: { flexShrink: 1 },
});
