import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { said } from '@/i18n/joined';

import { TypeChips } from './ResultPanel';
import type { TemperamentResult } from './temperamentApi';

/** Who the type is in a line, and what the user's own numbers are. */
export function IdentityCard({ result }: { result: TemperamentResult }) {
  const { t, palette } = useSettings();
  const { persona, tags, lifeIndex, confidence, constitution, source, routing } = result;
  const isReckoned = source !== 'specified' && routing?.engine === 'chenglan-quant';
  const rows = [
    { label: t('生命指数'), value: lifeIndex, aside: isReckoned && <EngineBadge /> },
    { label: t('气质置信度'), value: confidence === undefined ? undefined : `${confidence}%` },
    { label: t('先天体质'), value: constitution && t(constitution) },
  ];
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Text size="heading" weight="600" style={styles.persona}>
        {said(t, persona)}
      </Text>
      <TypeChips texts={tags} isCentred />
      <View>
        {rows.map(
          ({ label, value, aside }) =>
            // Another's type has no numbers of the user's.
            value !== undefined && (
              <View key={label} style={[styles.row, { borderTopColor: palette.border }]}>
                <Text size="body" tone="sub">
                  {label}
                </Text>
                {aside}
                <Text weight="700" style={styles.value}>
                  {value}
                </Text>
              </View>
            ),
        )}
      </View>
    </View>
  );
}

function EngineBadge() {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
      <Icon name="sparkles" size={11} tone="primaryDeep" />
      <Text size="mark" tone="primaryDeep">
        {t('澄岚引擎·量化')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: -30, gap: 14, padding: 20, paddingBottom: 8, borderRadius: 24, borderWidth: 1 },
  persona: { textAlign: 'center', fontStyle: 'italic' },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  value: { flexGrow: 1, textAlign: 'right' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 10,
  },
});
