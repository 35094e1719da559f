import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ELEMENTS } from '@/almanac/fiveElements';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TintedBadge, TintedChip } from '@/core/screen/marks/elementParts';
import { SealWord } from '@/core/screen/marks/SealWord';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { inkOf } from '@/core/theme/skins';
import { apart } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { AROMA_NOTE_LABELS } from './aromaNotes';
import type { AromaOil } from './aromaRecords';
import { OilCaution } from './OilCaution';

const ALL = '全部';
const AROMA_ELEMENT_FILTERS = [ALL, ...ELEMENTS];
const MOST_EFFECTS = 3;

/** What each oil is, by its element. */
export function OilCatalogue({ oils }: { oils: readonly AromaOil[] }) {
  const { t } = useSettings();
  const [filter, setFilter] = useState(ALL);
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('五行精油图鉴')}
      </Text>
      <View role="radiogroup" aria-label={t('五行精油图鉴')} style={styles.chips}>
        {AROMA_ELEMENT_FILTERS.map((element) => (
          <TintedChip
            key={element}
            label={element === ALL ? t('全部') : tpl(t, '{el}行', { el: t(element) })}
            element={element}
            isChosen={element === filter}
            onPress={() => setFilter(element)}
          />
        ))}
      </View>
      {oils
        .filter(({ element }) => filter === ALL || element === filter)
        .map((oil) => (
          <OilCard key={oil.id} oil={oil} />
        ))}
    </View>
  );
}

function OilCard({ oil }: { oil: AromaOil }) {
  const { t, palette, isDark } = useSettings();
  const { name, latin, element, note, scent, qiType, zangfu, scentType, effects, fit, caution } = oil;
  const tint = useElementTint()(element);
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.head}>
        <View style={[styles.seal, { backgroundColor: tint.light }]}>
          <SealWord word={element} size={15} room={30} color={inkOf(tint.strong, isDark)} />
        </View>
        <View style={styles.words}>
          <Text weight="600">{name}</Text>
          <Text size="note" tone="sub" style={styles.latin}>
            {latin}
          </Text>
        </View>
        <Text size="note" tone="sub">
          {t(AROMA_NOTE_LABELS[note])}
        </Text>
      </View>
      <Text size="detail">{tpl(t, '香韵：{v}', { v: t(scent) })}</Text>
      <Text size="note" tone="sub">
        {[
          qiType && tpl(t, '{v}气', { v: t(qiType) }),
          zangfu && tpl(t, '{v}经', { v: t(zangfu) }),
          scentType && t(scentType),
        ]
          .filter(Boolean)
          .join(' · ')}
      </Text>
      <View style={styles.tags}>
        {effects.slice(0, MOST_EFFECTS).map((effect) => (
          <TintedBadge key={effect} element={element}>
            {t(effect)}
          </TintedBadge>
        ))}
      </View>
      {fit.length > 0 && (
        <Text size="note" tone="sub">
          {tpl(t, '宜：{v}', { v: apart(t, fit.map(t)) })}
        </Text>
      )}
      {caution && <OilCaution>{caution}</OilCaution>}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  card: { gap: 6, padding: 14, borderRadius: 18, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  seal: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  latin: { fontStyle: 'italic' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
