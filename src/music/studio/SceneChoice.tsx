import { useRef, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ScrollViewInstance } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { SideRow } from '@/core/screen/lists/SideRow';
import { TintedBadge, TintedChip } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { tpl } from '@/i18n/tpl';

import type { HealingCatalog, HealingScene } from '../healingRecords';
import { sceneIcon } from '../sceneIcons';

import { scenesIn } from './studioChoices';

type SceneChoiceProps = { catalog: HealingCatalog; chosen: string; onChoose: (key: string) => void };

/** The solar terms and festivals, in the order of the year. */
export function SeasonChoice({ catalog, chosen, onChoose }: SceneChoiceProps) {
  const { t } = useSettings();
  const seasons = scenesIn('solar-term', catalog.scenes);
  const scene = seasons.find(({ key }) => key === chosen);
  const isNow = (key: string) => key === catalog.currentSolarTerm || key === catalog.currentFestival;
  // The year is long: what is chosen first comes into sight by itself.
  const row = useRef<ScrollViewInstance>(null);
  const [firstChosen] = useState(chosen);
  const bringIntoSight = ({ nativeEvent }: LayoutChangeEvent) =>
    row.current?.scrollTo({ x: Math.max(0, nativeEvent.layout.x - BEFORE), animated: false });
  return (
    <>
      <SideRow
        ref={row}
        role="radiogroup"
        aria-label={t('节日音乐')}
        padding={18}
        contentContainerStyle={styles.row}
      >
        {seasons.map(({ key, label, element }) => (
          <View key={key} onLayout={key === firstChosen ? bringIntoSight : undefined}>
            <TintedChip
              label={label}
              element={element}
              isChosen={key === chosen}
              onPress={() => onChoose(key)}
            >
              {isNow(key) && (
                <TintedBadge element={element} isSolid>
                  {t('今')}
                </TintedBadge>
              )}
            </TintedChip>
          </View>
        ))}
      </SideRow>
      {scene && <SeasonDetail scene={scene} />}
    </>
  );
}

function SeasonDetail({ scene: { label, element, tone, beat, description } }: { scene: HealingScene }) {
  const { t } = useSettings();
  const tint = useElementTint()(element);
  const sound = tone
    ? `${tpl(t, '{note}音入{organ}', { note: t(tone.note), organ: t(tone.organ) })} · ${beat.label}`
    : beat.label;
  return (
    <View style={[styles.detail, { backgroundColor: tint.light }]}>
      <Icon name="sunny-outline" size={20} color={tint.strong} />
      <View style={styles.words}>
        <Text size="body" weight="700" color={tint.strong}>
          {label}
        </Text>
        <Text size="note" color={tint.strong}>
          {sound}
        </Text>
        {!!description && <Text size="detail">{description}</Text>}
      </View>
    </View>
  );
}

type SceneGridProps = SceneChoiceProps & { mode: 'element' | 'wellness' };

export function SceneGrid({ catalog, mode, chosen, onChoose }: SceneGridProps) {
  const { t } = useSettings();
  const description = catalog.scenes.find(({ key }) => key === chosen)?.description;
  return (
    <>
      <View role="radiogroup" aria-label={t('场景')} style={styles.grid}>
        {scenesIn(mode, catalog.scenes).map(({ key, label, element, tone, beat }) => (
          <View key={key} style={styles.cell}>
            <TintedChip
              icon={sceneIcon(key)}
              label={label}
              note={tone ? tpl(t, '{note}音 · {beat}', { note: t(tone.note), beat: beat.label }) : beat.label}
              element={element}
              isChosen={key === chosen}
              onPress={() => onChoose(key)}
            />
          </View>
        ))}
      </View>
      {!!description && (
        <Text size="detail" tone="sub">
          {description}
        </Text>
      )}
    </>
  );
}

/** What of the row stays in sight before it. */
const BEFORE = 90;

const styles = StyleSheet.create({
  row: { gap: 8 },
  detail: { flexDirection: 'row', gap: 10, padding: 14, borderRadius: 16 },
  words: { flex: 1, gap: 2 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  cell: { width: '48.5%' },
});
