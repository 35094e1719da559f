/*
 * Shows the weakest element as a headline and, where energies are known, a bar for each of the
 * five. An empty `wuxingEnergy` switches the whole card to its other wording, which speaks of the
 * season, and leaves out badge and bars. All figures come from the set passed in, and the bars are
 * scaled against the highest of them.
 */
import { StyleSheet, View } from 'react-native';

import { ELEMENTS } from '@/almanac/fiveElements';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { tpl } from '@/i18n/tpl';

import type { HealingPrescriptionSet } from './healingRecords';

/** How the five elements stand today, and which of them music shall help. */
export function ElementEnergyCard({ set }: { set: HealingPrescriptionSet }) {
  const { t } = useSettings();
  const { weakestWuxing, dominantWuxing, wuxingEnergy } = set;
  const tint = useElementTint()(weakestWuxing);
  // `weakestWuxing` is still named and still gives the tint when this is false; just the claim
  // that it is weak is dropped.
  const isKnown = Object.keys(wuxingEnergy).length > 0;
  return (
    <Pane>
      {isKnown && <TintedBadge>{t('澄岚引擎 · 量化辨证')}</TintedBadge>}
      <View style={styles.words}>
        <Text size="title" weight="700">
          <Text size="title" weight="700" color={tint.strong}>
            {tpl(t, '{el}行', { el: t(weakestWuxing) })}
          </Text>
          {isKnown ? t('偏弱 · 宜补其音') : t('时令当养')}
        </Text>
        <Text size="detail" tone="sub">
          {isKnown
            ? tpl(t, '主导 {dom}行 · 最弱 {weak}行，五音取其「同气相求」以平为期', {
                dom: t(dominantWuxing),
                weak: t(weakestWuxing),
              })
            : t('还没有你的健康记录，先按时令选曲')}
        </Text>
      </View>
      {isKnown && <EnergyBar energy={wuxingEnergy} />}
    </Pane>
  );
}

/**
 * In percent of the track: 8% of 84 is about 6.7, so an element at 0 still shows a stub of its
 * colour.
 */
const LOWEST = 8;

function EnergyBar({ energy }: { energy: HealingPrescriptionSet['wuxingEnergy'] }) {
  const { t, palette } = useSettings();
  const tintOf = useElementTint();
  // The 1 keeps the division below from being by zero when each energy is 0 or missing. With 50 as
  // the highest, an energy of 20 fills 40% of its track and 50 fills it all.
  const most = Math.max(1, ...ELEMENTS.map((element) => energy[element] ?? 0));
  return (
    <View style={styles.bars}>
      {ELEMENTS.map((element) => {
        // The height uses the rounded value but `most` is not rounded, so a highest energy of 49.6
        // gives 50 / 49.6, a little over 100%. The hidden overflow of the track cuts that off.
        const value = Math.round(energy[element] ?? 0);
        const { strong } = tintOf(element);
        return (
          <View key={element} accessible aria-label={`${t(element)} ${value}`} style={styles.column}>
            <Text size="note" weight="600" tone="sub">
              {value}
            </Text>
            <View style={[styles.track, { backgroundColor: palette.primaryLight }]}>
              <View
                style={[
                  styles.bar,
                  { height: `${Math.max(LOWEST, (value / most) * 100)}%`, backgroundColor: strong },
                ]}
              />
            </View>
            <Text size="detail" weight="700" color={strong}>
              {t(element)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * `flex-end` in the track makes the bars stand on its lower edge and grow upwards.
 */
const styles = StyleSheet.create({
  words: { gap: 4 },
  bars: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  track: { width: 18, height: 84, borderRadius: 9, justifyContent: 'flex-end', overflow: 'hidden' },
  bar: { width: '100%', borderRadius: 9 },
});
