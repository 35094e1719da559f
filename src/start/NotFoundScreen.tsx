import { Link } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Text } from '@/core/screen/Text';

export function NotFoundScreen() {
  const { t, palette } = useSettings();
  const title = useScreenTitle(t('页面不存在'));
  return (
    <View style={[styles.page, { backgroundColor: palette.bg }]}>
      <Text {...title} size="heading">
        {t('页面不存在')}
      </Text>
      <Link dismissTo href="/" asChild>
        <Text size="heading" weight="600" tone="primary" style={styles.link}>
          {t('返回首页')}
        </Text>
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  link: { padding: 14 },
});
