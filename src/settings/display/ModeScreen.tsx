import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { AppMode } from '@/core/preferences/userPrefs';
import { useProfile } from '@/core/profiles/profileApi';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { APP_FORMS } from './appForms';
import { AppFormCard } from './AppFormCard';
import { BirthYearDialog } from './BirthYearDialog';

/** Chooses what the app is to its user. */
export function ModeSwitchScreen() {
  const { t, appMode, setAppMode } = useSettings();
  const router = useRouter();
  const title = useScreenTitle(t('版本形态'));

  const { user } = useAuth();
  const profile = useProfile().data;
  const [isAsking, setIsAsking] = useState(false);

  const choose = (mode: AppMode) => {
    // Without a birth only the form says that a child uses this account.
    if (mode === 'child' && appMode !== 'child' && user && !profile?.birth_time) return setIsAsking(true);
    start(mode);
  };
  const start = (mode: AppMode) => {
    setIsAsking(false);
    setAppMode(mode);
    if (mode === 'standard') router.back();
    // The simple forms begin anew, at their own home.
    else router.dismissTo('/');
  };

  return (
    <Screen>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <Text {...title} size="title" weight="700">
            {t('版本形态')}
          </Text>
          <Text size="detail" tone="sub">
            {t('切换后立即生效，账号与健康档案不受影响')}
          </Text>
        </View>
        {Object.entries(APP_FORMS).map(([mode, form]) => (
          <AppFormCard
            key={mode}
            form={form}
            isCurrent={mode === appMode}
            onPress={() => choose(mode as AppMode)}
          />
        ))}
        <Text size="note" tone="sub" style={styles.note}>
          {t(
            '儿童隐私保护说明：儿童版不进行个性化画像、不推荐商品、不展示社区内容；儿童产生的健康数据仅对本人与绑定的家人可见。',
          )}
        </Text>
      </ScrollView>
      <BirthYearDialog open={isAsking} onClose={() => setIsAsking(false)} onAnswered={() => start('child')} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 14,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 28,
  },
  head: { gap: 4, paddingHorizontal: 4, marginBottom: 4 },
  note: { textAlign: 'center', paddingHorizontal: 12 },
});
