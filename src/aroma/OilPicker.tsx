import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { TintedChip } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { AROMA_NOTE_HINTS, AROMA_NOTE_LABELS, dropsOf, NOTES } from './aromaNotes';
import type { AromaOil } from './aromaRecords';
import {
  chosenOils,
  holdsTooMuch,
  MOST_ON_SKIN,
  steppedPick,
  dilutionOf,
  dilutionWords,
  totalOf,
  type OilPicks,
} from './blending';
import { OilCaution } from './OilCaution';

type OilPickerProps = {
  oils: readonly AromaOil[];
  picks: OilPicks;
  onToggle: (id: string) => void;
  onPicks: (picks: OilPicks) => void;
};

/** All oils by their notes, and how many drops of each chosen one. */
export function OilPicker({ oils, picks, onToggle, onPicks }: OilPickerProps) {
  const { t, palette } = useSettings();
  const chosen = chosenOils(picks, oils);
  const total = totalOf(picks);
  const isForAir = total <= MOST_ON_SKIN && holdsTooMuch(picks, oils);
  return (
    <>
      {NOTES.map((note) => (
        <View key={note} role="group" aria-label={t(AROMA_NOTE_LABELS[note])} style={styles.note}>
          <Text size="detail" weight="600">
            {t(AROMA_NOTE_LABELS[note])}
            <Text size="note" weight="400" tone="sub">{`  ${t(AROMA_NOTE_HINTS[note])}`}</Text>
          </Text>
          <View style={styles.chips}>
            {oils
              .filter((oil) => oil.note === note)
              .map(({ id, name, element, scent }) => (
                <TintedChip
                  key={id}
                  several
                  label={name}
                  note={`${tpl(t, '{el}行', { el: t(element) })} · ${scent.split('，')[0]}`}
                  element={element}
                  isChosen={id in picks}
                  onPress={() => onToggle(id)}
                />
              ))}
          </View>
        </View>
      ))}
      {chosen.length > 0 && (
        <View style={[styles.box, { borderColor: palette.border }]}>
          {chosen.map(({ id, name, note, caution }) => (
            <View key={id} style={styles.chosen}>
              <View style={styles.row}>
                <Text size="body" weight="600" style={styles.name}>
                  {t(name)}
                  <Text size="note" weight="400" tone="sub">{`  ${t(AROMA_NOTE_LABELS[note])}`}</Text>
                </Text>
                <IconButton
                  icon="remove-circle-outline"
                  label={tpl(t, '{name}减一滴', { name: t(name) })}
                  onPress={() => onPicks(steppedPick(picks, id, -1))}
                />
                <Text size="body" weight="600" style={styles.drops}>
                  {dropsOf(t, picks[id])}
                </Text>
                <IconButton
                  icon="add-circle-outline"
                  label={tpl(t, '{name}加一滴', { name: t(name) })}
                  onPress={() => onPicks(steppedPick(picks, id, 1))}
                />
              </View>
              {caution && <OilCaution>{caution}</OilCaution>}
            </View>
          ))}
          <View style={styles.row}>
            <Text size="detail" tone="sub" style={styles.name}>
              {tpl(t, '共 {n} 滴 · 浓度约 {pct}%', { n: total, pct: dilutionOf(total) })}
            </Text>
            <Text size="detail" weight="600" tone={total > MOST_ON_SKIN || isForAir ? 'danger' : 'safe'}>
              {isForAir ? t('只宜扩香，不要涂抹') : t(dilutionWords(total))}
            </Text>
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  note: { gap: 6 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  box: { gap: 10, padding: 14, borderRadius: 16, borderWidth: 1 },
  chosen: { gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  name: { flex: 1 },
  drops: { minWidth: 44, textAlign: 'center' },
});
