/*
 * Draws the four cards of a day from one calorie summary: what remains, what the body spends, the
 * nutrients and the list of intakes. The cards do no loading and keep no state; taps on the goal
 * and on deleting go back to the screen through callbacks. Figures that can't be known yet are
 * shown as dashes, and there are two separate reasons for that: a missing ceiling and an
 * incomplete profile. Bar, Figure and known are shared by the cards so that they treat these cases
 * alike.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { T } from '@/core/theme/tokens';
import { inReadersFigures } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';
import { unitIn } from '@/i18n/units';
import { Meter } from '@/reckoning/look/Meter';

import { TitledCard } from '../TitledCard';
import {
  gramsFor,
  NUTRIENTS,
  percentOf,
  type CalorieSummary,
  type ListedIntake,
  type NutrientKey,
} from './calories';

/**
 * The percentage may lie above 100 when more was eaten than planned; it is passed to the meter as
 * it is.
 */
const Bar = ({ percent, color }: { percent: number; color: string }) => (
  <View style={styles.bar}>
    <Meter value={percent} color={color} />
  </View>
);

/** What is not known yet is no nought. */
const known = (value: number, isKnown: boolean): number | string => (isKnown ? value : '--');

/**
 * Takes text as well as numbers because known may give dashes. The unit sits inside the same text
 * as the value, so both share a line, and it is left out when none is given.
 */
const Figure = ({ label, value, unit }: { label: string; value: number | string; unit?: string }) => (
  <View style={styles.figure}>
    <Text size="note" tone="sub">
      {label}
    </Text>
    <Text size="heading" weight="700">
      {value}
      {!!unit && (
        <Text size="note" tone="sub">
          {` ${unit}`}
        </Text>
      )}
    </Text>
  </View>
);

/** What is still open of the day. */
export function RemainingCard({ summary, onGoal }: { summary: CalorieSummary; onGoal: () => void }) {
  const { palette, t } = useSettings();
  const { remaining, intakeKcal, burned, targetKcal, profileReady } = summary;
  // A ceiling of 0 means that there is none. The remaining figure and the ceiling then both read
  // '--', since a 0 would look as if the day's share had been used up.
  const hasCeiling = targetKcal > 0;
  // Compares what was eaten with the ceiling, not with what was burned. The bar changes to the
  // warning colour above 100 and not at 100 itself, so a day that meets its ceiling exactly keeps
  // the normal colour.
  const percent = percentOf(intakeKcal, targetKcal);
  // Eaten calories are shown as a number in any case, as they come from the records; the burned
  // ones need the profile.
  return (
    <TitledCard>
      <View style={styles.headline}>
        <Text size="figure" weight="700">
          {known(remaining, hasCeiling)}
        </Text>
        <Text size="detail" tone="sub">
          {t('剩余缺口（千卡）')}
        </Text>
      </View>
      <View style={styles.line}>
        <Text size="detail" tone="sub" style={styles.words}>
          {tpl(t, '热量摄入上限进度 {p}%', { p: percent })}
        </Text>
        <TextLink
          size="detail"
          label={tpl(t, '上限 {v} 千卡', { v: known(targetKcal, hasCeiling) })}
          onPress={onGoal}
        />
      </View>
      <Bar percent={percent} color={percent > 100 ? palette.warning : palette.primary} />
      <View style={styles.columns}>
        <Figure label={t('摄入')} value={intakeKcal} unit={t('千卡')} />
        <Figure label={t('消耗')} value={known(burned, profileReady)} unit={t('千卡')} />
      </View>
    </TitledCard>
  );
}

/** What the body takes, and by what rule that is told. */
export function EnergyCard({ summary }: { summary: CalorieSummary }) {
  // Sport is the one figure here that doesn't pass through known: it is shown even when the
  // profile is incomplete, while the other two become dashes.
  const { t } = useSettings();
  const { profileReady, bmr, activityKcal, exerciseKcal, gender, age, activityLevel } = summary;
  // Height and weight may be missing from the summary. The 0 gives the rounding below a number to
  // work on in that case.
  const { heightCm = 0, weightKg = 0 } = summary;
  // The note names the formula and the values it was fed with, so the reader can check them: 165
  // and 56 appear as 165cm and 56.0kg. An empty gender is written as not filled in. With an
  // incomplete profile the note says instead what is still needed.
  return (
    <TitledCard title={t('代谢明细')}>
      <View style={styles.columns}>
        <Figure label={t('基础代谢')} value={known(bmr, profileReady)} />
        <Figure label={t('日常活动')} value={known(activityKcal, profileReady)} />
        <Figure label={t('运动消耗')} value={exerciseKcal} />
      </View>
      <Text size="note" tone="sub">
        {profileReady
          ? tpl(t, 'Mifflin-St Jeor 公式 · {g} · {a}岁 · {h}cm · {w}kg · 活动系数 {f}', {
              g: t(gender || '未填'),
              a: age,
              h: Math.round(heightCm),
              w: weightKg.toFixed(1),
              f: inReadersFigures(activityLevel),
            })
          : t('基础代谢需要身高、体重与性别，补齐后自动计算')}
      </Text>
    </TitledCard>
  );
}

/**
 * Typed by the nutrient keys, so a nutrient added there must be given a colour here before the
 * code compiles.
 */
const COLORS: Record<NutrientKey, string> = { protein: T.fire, fat: T.earth, carb: T.water };

/**
 * Sets the grams eaten of each nutrient against a share of the ceiling, in the order in which
 * NUTRIENTS lists them.
 */
export function NutrientCard({ summary }: { summary: CalorieSummary }) {
  // The language is needed for the unit of weight, which unitIn looks up by it and not through t.
  const { t, resolvedLanguage } = useSettings();
  return (
    <TitledCard title={t('三大营养素')}>
      {(Object.keys(NUTRIENTS) as NutrientKey[]).map((key) => {
        // The target in grams is worked out from the calorie ceiling, so it moves when the goal
        // changes. If it comes to 0 it is shown as dashes: with nothing eaten the line reads 0 /
        // -- and then the unit.
        const target = gramsFor(key, summary.targetKcal);
        return (
          <View key={key} style={styles.nutrient}>
            <View style={styles.line}>
              <Text size="body">{t(NUTRIENTS[key].name)}</Text>
              <Text
                size="detail"
                tone="sub"
              >{`${summary[key]} / ${known(target, target > 0)} ${unitIn('g', resolvedLanguage)}`}</Text>
            </View>
            <Bar percent={percentOf(summary[key], target)} color={COLORS[key]} />
          </View>
        );
      })}
    </TitledCard>
  );
}

/**
 * The whole item is handed back on removal, as the screen needs its id to delete it and its name
 * for the question it asks.
 */
type IntakeCardProps = { items: readonly ListedIntake[]; onRemove: (item: ListedIntake) => void };

/**
 * Lists the intakes in the order given, each with its meal as a badge and not grouped under it.
 * The heading counts them, and an empty day shows a sentence in place of rows.
 */
export function IntakeCard({ items, onRemove }: IntakeCardProps) {
  // The label of the delete button includes the item's name, so that a screen reader can tell the
  // buttons of different rows apart.
  const { palette, t } = useSettings();
  return (
    <TitledCard title={t('摄入记录')} aside={`${items.length} ${t('条')}`}>
      {items.length === 0 && (
        <Text size="body" tone="sub" style={styles.none}>
          {t('这一天还没有摄入记录')}
        </Text>
      )}
      {items.map((item) => (
        <View key={item.id} style={styles.intake}>
          <View style={styles.words}>
            <View style={styles.meal}>
              <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
                <Text size="note" weight="600" tone="primaryDeep">
                  {t(item.meal)}
                </Text>
              </View>
              <Text size="body" weight="600" style={styles.name}>
                {item.name}
              </Text>
            </View>
            <Text size="note" tone="sub">
              {tpl(t, '蛋白 {p}g · 脂肪 {f}g · 碳水 {c}g', { p: item.protein, f: item.fat, c: item.carb })}
            </Text>
          </View>
          <Text weight="700">{item.kcal}</Text>
          <IconButton
            icon="trash-outline"
            label={`${t('删除')} ${item.name}`}
            onPress={() => onRemove(item)}
          />
        </View>
      ))}
    </TitledCard>
  );
}

/**
 * In a row of intakes, words takes the free width and keeps calories and button at the end. The
 * name may shrink, so a long one breaks into lines within the row and doesn't push them out.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  headline: { alignItems: 'center' },
  bar: { flexDirection: 'row' },
  columns: { flexDirection: 'row', gap: 12 },
  figure: { flex: 1, gap: 2 },
  nutrient: { gap: 6 },
  intake: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52 },
  badge: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: 12 },
  words: { flex: 1, gap: 2 },
  meal: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  name: { flexShrink: 1 },
  none: { paddingVertical: 12, textAlign: 'center' },
});
