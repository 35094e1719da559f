import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';

type HomeTopBarProps = { hasNews: boolean; onSidebar: () => void; onMenu: () => void };

export function HomeTopBar({ hasNews, onSidebar, onMenu }: HomeTopBarProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.bar}>
      <View>
        <IconButton
          icon="menu-outline"
          label={t(hasNews ? '侧边栏，有新消息' : '侧边栏')}
          onPress={onSidebar}
        />
        {hasNews && <View style={[styles.dot, { backgroundColor: palette.danger }]} />}
      </View>
      <IconButton icon="add" label={t('更多')} onPress={onMenu} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  dot: {
    position: 'absolute',
    top: 4,
    end: 2,
    width: 8,
    height: 8,
    borderRadius: 4,
    pointerEvents: 'none',
  },
});
