import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';

import { serifStyle } from '../poster/serif';

type TemperamentNavBarProps = { fontsLoaded: boolean; onMore?: () => void };

export function TemperamentNavBar({ fontsLoaded, onMore }: TemperamentNavBarProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.bar}>
      <IconButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />
      <Text role="heading" size={18} style={[styles.title, serifStyle(fontsLoaded, '700')]}>
        {t('五行气质')}
      </Text>
      {onMore ? (
        <IconButton icon="ellipsis-vertical" label={t('更多功能')} onPress={onMore} />
      ) : (
        <View style={styles.counterweight} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  title: { flex: 1, textAlign: 'center', letterSpacing: 2 },
  counterweight: { width: 34 },
});
