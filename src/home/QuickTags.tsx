import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text, useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { trackFeature } from '@/core/telemetry/analytics';
import { useResponsive } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { TaijiGlyph } from '@/persona/PersonaButton';

import { QUICK_FEATURE_TAGS, type QuickFeatureTag } from './quickTags';

export function QuickTags({ profile }: { profile: string }) {
  const { palette, isDark, t } = useSettings();
  const typeSize = useTypeSize();
  const { gutter } = useResponsive();
  const router = useSafeRouter();

  const handleQuickTag = ({ id, text, route, params }: QuickFeatureTag) => {
    trackFeature(`quick:${id}`, text);
    if (route) router.push(route, params);
    else router.push('/chat', { quickFeature: String(id), profile });
  };

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={[styles.tags, { paddingHorizontal: gutter + 16 }]}
    >
      {QUICK_FEATURE_TAGS.map((tag) => (
        <Touch key={tag.id} onPress={() => handleQuickTag(tag)} style={styles.surface}>
          <View
            style={[
              styles.tag,
              { backgroundColor: hexToRgba(palette.card, isDark ? 0.6 : 0.62) },
              { borderColor: isDark ? palette.border : '#FFFFFF' },
            ]}
          >
            {tag.glyph ? (
              <TaijiGlyph size={typeSize(16)} color={palette.text} bg={palette.card} />
            ) : (
              <Icon name={tag.icon} size={16} />
            )}
            <Text size={13}>{t(tag.text)}</Text>
          </View>
        </Touch>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  tags: { gap: 8 },
  surface: { minHeight: 48, justifyContent: 'center' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 34,
    paddingHorizontal: 13,
    borderRadius: 17,
    borderWidth: 1,
  },
});
