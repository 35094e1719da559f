/*
 * Draws a sideways row of preset pieces, each card with a button that asks the parent to make
 * music from that preset. Nothing is fetched or made here: the recommendation and the state of
 * making come in as props, and a press goes back out through `onMake`. The state is narrowed on
 * its way down, so a card learns just whether it is the one being made and whether it has to wait.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { SideRow } from '@/core/screen/lists/SideRow';
import { ElementBadge, TintedBadge } from '@/core/screen/marks/elementParts';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { REACH } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';

import type { HealingPreset, HealingRecommendation } from './healingRecords';
import { SmallButton } from './SmallButton';
import type { MusicMaking } from './useMusicMaking';

type ClassicPiecesProps = {
  recommendation: HealingRecommendation;
  /**
   * `preset` is compared with the preset ids to find the busy card, while `studio` is read just as
   * busy or not.
   */
  making: MusicMaking['making'];
  onMake: (preset: HealingPreset) => void;
};

/** Famous pieces that suit the day, each with the music that can be made in its spirit. */
export function ClassicPieces({ recommendation, making, onMake }: ClassicPiecesProps) {
  const { t } = useSettings();
  const { reason, profile, tracks } = recommendation;
  // A recommendation that comes without a profile counts as 0, and at 0 the words about feedback
  // are left out. With a count of 3 they are added with n = 3.
  const learned = profile?.feedbackCount ?? 0;
  return (
    <View style={page.section}>
      <View style={styles.line}>
        <Text role="heading" size="heading" weight="700">
          {t('名方精选')}
        </Text>
        {!!reason && <TintedBadge>{reason}</TintedBadge>}
      </View>
      <Text size="detail" tone="sub">
        {t('传世名曲方解 × AI 现场合成，一曲一方')}
        {learned > 0 && tpl(t, ' · 已学习您 {n} 条疗效反馈', { n: learned })}
      </Text>
      <SideRow padding={18} contentContainerStyle={styles.row}>
        {tracks.map((preset) => (
          <PresetCard
            key={preset.presetId}
            preset={preset}
            isMaking={making.preset === preset.presetId}
            isHeld={!!making.preset || !!making.studio}
            onMake={() => onMake(preset)}
          />
        ))}
      </SideRow>
    </View>
  );
}

/**
 * `isMaking` is true for one preset id, `isHeld` for the whole row at once: while a preset or the
 * studio is busy, no card can be pressed.
 */
type PresetCardProps = { preset: HealingPreset; isMaking: boolean; isHeld: boolean; onMake: () => void };

function PresetCard({ preset, isMaking, isHeld, onMake }: PresetCardProps) {
  const { t, palette } = useSettings();
  // The hook gives back a function from element to tint, and that function is called at once with
  // the element of this preset.
  const { strong } = useElementTint()(preset.element);
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: palette.border, borderTopColor: strong },
      ]}
    >
      <View style={styles.line}>
        <Text weight="700" numberOfLines={1} style={styles.title}>
          {preset.title}
        </Text>
        <ElementBadge element={preset.element} />
      </View>
      <Text size="note" tone="sub">
        {tpl(t, '{artist} · 原谱约 {tempo} 拍', { artist: t(preset.artistLabel), tempo: preset.tempo })}
      </Text>
      <Text size="detail" numberOfLines={3} style={styles.story}>
        {preset.story}
      </Text>
      <View style={styles.tags}>
        {preset.reason && (
          <TintedBadge element={preset.element} isSolid>
            {preset.reason}
          </TintedBadge>
        )}
        {preset.emotionTags.slice(0, 2).map((tag) => (
          <TintedBadge key={tag}>{tag}</TintedBadge>
        ))}
      </View>
      <SmallButton
        label={t('按方合成')}
        icon="sparkles"
        color={strong}
        busy={isMaking}
        disabled={isHeld}
        onPress={onMake}
      />
    </View>
  );
}

/**
 * `story` grows into spare height, which pushes the tags and the button to the foot of a card that
 * is taller than its text. The top border is 3 wide against 1 elsewhere, so that the element's
 * colour shows as a band.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, flexWrap: 'wrap' },
  title: { flexShrink: 1 },
  // The row runs to the edges of the page.
  row: { gap: 12 },
  card: {
    width: 250 * REACH,
    gap: 8,
    padding: 16,
    borderRadius: 18,
    borderWidth: 1,
    borderTopWidth: 3,
  },
  story: { flexGrow: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
