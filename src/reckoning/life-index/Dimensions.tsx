import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { TREASURES, type Treasure } from '@/home/life/treasures';
import { tpl } from '@/i18n/tpl';
import { Meter } from '@/reckoning/look/Meter';

import { TREASURE_COLORS } from './lifeIndexPalette';
import type { LifeIndexReport } from './lifeIndexReport';
import { gradeOf, hoursOfNow, TREASURE_NAMES } from './lifeIndexRules';

/** What stands behind each of the three, one at a time. */
export function Dimensions({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const [open, setOpen] = useState<Treasure | undefined>('jing');
  const { current } = hoursOfNow(report);
  return TREASURES.map((key) => {
    const isOpen = key === open;
    const name = t(TREASURE_NAMES[key]);
    return (
      <Plaque key={key} style={styles.panel}>
        <Touch aria-expanded={isOpen} onPress={() => setOpen(isOpen ? undefined : key)} style={styles.head}>
          <Icon name={isOpen ? 'caret-down' : 'caret-forward'} size={13} tone="primaryDeep" />
          <Text weight="600" style={styles.grow}>
            {tpl(t, '{name}指数 · {score}分（{grade}）', {
              name,
              score: report[key],
              grade: t(gradeOf(report[key])),
            })}
          </Text>
          <Text size="detail" tone="primaryDeep">
            {t('[查看全部]')}
          </Text>
        </Touch>
        {isOpen && (
          <View style={styles.body}>
            {report.dimensions[key].map(({ label, score }) => (
              <View key={label} style={styles.row}>
                <Text size="detail" style={styles.label}>
                  {t(label)}
                </Text>
                <Meter value={score} color={TREASURE_COLORS[key]} />
                <Text size="detail" tone="sub" style={styles.score}>
                  {tpl(t, '{score}分', { score })}
                </Text>
              </View>
            ))}
            <Text size="detail" tone="sub" style={styles.slanted}>
              {tpl(t, '时辰影响：{name}{meridian}当令，{desc}', {
                name: t(current.name),
                meridian: t(current.meridian),
                desc: t(current.desc),
              })}
            </Text>
          </View>
        )}
      </Plaque>
    );
  });
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 4 },
  head: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  body: { gap: 10, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { width: 84 },
  score: { minWidth: 44, textAlign: 'right' },
  slanted: { fontStyle: 'italic' },
});
