import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { INQUIRY_NEEDS } from '@/core/guide/inquiryNeeds';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { takesLogin } from '@/core/requests/callServer';
import type { Resource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import type { IconName } from '@/core/screen/Icon';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';

import type { ConstitutionReading } from './constitutionApi';

/** What the page says while there is no type to show. */
export function ConstitutionStates({ resource }: { resource: Resource<ConstitutionReading> }) {
  const { t } = useSettings();
  return (
    <View style={styles.page}>
      <PageHeader title={t('五行气质')} />
      <State resource={resource} />
    </View>
  );
}

function State({ resource: { data, error, reload } }: { resource: Resource<ConstitutionReading> }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  if (!data && !error) {
    return <ActivityIndicator size="large" color={palette.primary} style={styles.spinner} />;
  }
  if (takesLogin(error)) return <SignInFirst title="会话已失效，请重新登录" />;
  if (data?.needInquiry) {
    return (
      <Way
        icon="sparkles-outline"
        text={t('完成一次 AI 探询后，即可查看你的五行气质')}
        needs={t(INQUIRY_NEEDS)}
        label={t('开始 AI 探询')}
        onPress={router.to('/ai-inquiry')}
      />
    );
  }
  if (data?.needProfile) {
    return (
      <Way
        icon="calendar-outline"
        text={t('补全出生信息（含出生时辰）后，即可按八字排盘查看你的先天五行人')}
        label={t('去补全出生信息')}
        onPress={router.to('/life-archive-profile')}
      />
    );
  }
  return (
    <Way
      icon="cloud-offline-outline"
      text={t('气质数据加载失败，请检查网络后重试')}
      label={t('重试')}
      onPress={reload}
    />
  );
}

type WayProps = { icon: IconName; text: string; needs?: string; label: string; onPress: () => unknown };

/** Why there is nothing, what to do about it, and the way back. */
function Way({ icon, text, needs, label, onPress }: WayProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Notice icon={icon} title={text} text={needs}>
      <Button label={label} onPress={onPress} />
      <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
    </Notice>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, spinner: { flex: 1 } });
