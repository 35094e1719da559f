import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { accentFillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import type { AppForm } from './appForms';

type AppFormCardProps = { form: AppForm; isCurrent: boolean; onPress: () => void };

/** One form of the app with what it offers; the whole card is its button. */
export function AppFormCard({ form, isCurrent, onPress }: AppFormCardProps) {
  const { t, palette } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  const { icon, title, sub, points } = form;
  return (
    <Touch
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: palette.border },
        isCurrent && [styles.current, { borderColor: palette.primary }],
      ]}
    >
      <View style={styles.head}>
        <View style={[styles.emblem, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={24} tone="primaryDeep" />
        </View>
        <View style={styles.words}>
          <Text size="heading" weight="700">
            {t(title)}
            {isCurrent && (
              <Text size="note" weight="600" tone="primaryDeep">
                {`\u3000${t('使用中')}`}
              </Text>
            )}
          </Text>
          <Text size="detail" tone="sub">
            {t(sub)}
          </Text>
        </View>
      </View>
      <View style={[styles.points, { borderColor: palette.border }]}>
        {points.map((point) => (
          <View key={point} style={styles.point}>
            <Text size="detail" weight="700" tone="primaryDeep">
              ✓
            </Text>
            <Text size="detail" style={styles.words}>
              {t(point)}
            </Text>
          </View>
        ))}
      </View>
      <View style={[styles.action, { backgroundColor: isCurrent ? palette.primaryLight : accent }]}>
        <Text weight="600" tone="primaryDeep" style={[styles.centred, !isCurrent && styles.onAccent]}>
          {isCurrent ? t('继续使用') : tpl(t, '切换到{name}', { name: t(title) })}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: 18, borderRadius: 22, borderWidth: 1 },
  current: { borderWidth: 2, padding: 17 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  emblem: { width: 52, height: 52, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  points: { gap: 6, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
  point: { flexDirection: 'row', gap: 8 },
  action: {
    minHeight: 46,
    paddingVertical: 6,
    paddingHorizontal: 18,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  onAccent: { color: WHITE },
});
