import { Link } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';

export function NotFoundScreen() {
  const { t, palette, fs } = useSettings();
  return (
    <View style={[styles.page, { backgroundColor: palette.bg }]}>
      <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={{ color: palette.text, fontSize: fs(18) }}>
        {t('页面不存在')}
      </Text>
      <Link dismissTo href="/" style={[styles.link, { color: palette.primary, fontSize: fs(16) }]}>
        {t('返回首页')}
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  link: { padding: 14, fontWeight: '600' },
});
