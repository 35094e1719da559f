/*
 * Draws one prescription: its scene, tone and length at the top, the reason in the middle, and the
 * best time beside the listen button. It holds no state; the parent says whether the music is
 * being made and acts on the press. The element of the scene gives the colour to tile, tone line
 * and button alike.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { tpl } from '@/i18n/tpl';

import type { HealingPrescription } from './healingRecords';
import { sceneIcon } from './sceneIcons';
import { SmallButton } from './SmallButton';

type PrescriptionCardProps = {
  /**
   * Has the scene within it, whose key picks the icon here and is what the page compares to find
   * the busy card.
   */
  prescription: HealingPrescription;
  /** Counted from 1. */
  place: number;
  /**
   * Speaks of this card alone: its button shows the spinner and takes no press, while the other
   * prescriptions are not held by it.
   */
  isMaking: boolean;
  onListen: () => void;
};

/**
 * `place` is printed as it comes, so the first prescription reads P1 and the third P3.
 */
export function PrescriptionCard({ prescription, place, isMaking, onListen }: PrescriptionCardProps) {
  const { t } = useSettings();
  const { scene, tone, suggestedMinutes, reason, bestTime } = prescription;
  const tint = useElementTint()(scene.element);
  return (
    <Pane>
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: tint.light }]}>
          <Icon name={sceneIcon(scene.key)} size={24} color={tint.strong} />
        </View>
        <View style={styles.words}>
          <Text weight="700">{scene.label}</Text>
          <Text size="detail" weight="600" color={tint.strong}>
            {tpl(t, '{note}音入{organ}', { note: t(tone.note), organ: t(tone.organ) })}
          </Text>
          <Text size="note" tone="sub">
            {tpl(t, '{beat} · 建议 {min} 分钟', { beat: t(scene.beat.label), min: suggestedMinutes })}
          </Text>
        </View>
        <Text size="detail" weight="700" tone="sub">
          {`P${place}`}
        </Text>
      </View>
      <Text size="body" tone="sub">
        {reason}
      </Text>
      <View style={styles.foot}>
        <Icon name="time-outline" size={15} tone="sub" />
        <Text size="note" tone="sub" style={styles.words}>
          {bestTime}
        </Text>
        <SmallButton label={t('聆听')} icon="play" color={tint.strong} busy={isMaking} onPress={onListen} />
      </View>
    </Pane>
  );
}

/**
 * `words` takes the free width in both rows, which sends the place to the end of the head and the
 * button to the end of the foot.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  tile: { width: 52, height: 52, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
