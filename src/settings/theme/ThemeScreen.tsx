import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWuxingTheme } from '@/core/preferences/WuxingThemeProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { THEME_OPTIONS } from '@/core/theme/palettes';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { WUXING_ORDER, WUXING_SKINS } from '@/core/theme/skins';

import { OptionChips } from '../parts/OptionChips';
import { SkinCard } from './SkinCard';

/** The colours of the whole app. */
export function SettingsThemeScreen() {
  const { prefs, t, updatePref } = useSettings();
  const { key: current, setSkin } = useWuxingTheme();
  return (
    <Screen>
      <PageHeader title={t('主题皮肤')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text size="note" tone="sub" style={styles.line}>
          {t('主题皮肤全局生效：皮肤决定主色与页面底色，深浅外观决定亮色或暗色，所有页面同步更换')}
        </Text>
        <Group title={t('深浅外观')}>
          <View style={styles.block}>
            <OptionChips
              label={t('深浅外观')}
              options={THEME_OPTIONS}
              value={prefs.theme}
              onChange={(theme) => updatePref('theme', theme)}
            />
            <Text size="note" tone="sub">
              {t('跟随系统：设备亮色用紫气东来，设备暗色用玄黑')}
            </Text>
          </View>
        </Group>
        <Text role="heading" size="note" weight="600" tone="sub" style={[styles.line, styles.caption]}>
          {t('五行主题皮肤')}
        </Text>
        <View role="radiogroup" aria-label={t('五行主题皮肤')} style={styles.skins}>
          {WUXING_ORDER.map((key) => (
            <SkinCard
              key={key}
              skin={WUXING_SKINS[key]}
              chosen={key === current}
              onPress={() => setSkin(key)}
            />
          ))}
        </View>
        <Text size="note" tone="sub" style={styles.line}>
          {t('皮肤只改变配色，不改变数据与功能；字号与长辈模式独立生效')}
        </Text>
      </ScrollView>
    </Screen>
  );
}

const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  line: { ...column, paddingHorizontal: 20 },
  block: { padding: 14, gap: 4 },
  caption: { marginTop: 22, marginBottom: 8, letterSpacing: 0.5 },
  skins: {
    ...column,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 14,
    paddingHorizontal: 16,
    marginBottom: 14,
  },
});
