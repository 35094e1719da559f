/*
 * Sums up a day above its tasks: almanac advice, tags for the solar term and festivals, and a line
 * for the state of the plan. Every part appears only when the day has something for it, and the
 * running, paused and finished plan are each checked on their own. All plan lines lead to the same
 * `onPlan`. Nothing is fetched or kept here.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { parseDate } from '@/almanac/calendarDays';
import { dayInFigures } from '@/i18n/dayInFigures';
import { isZhLang } from '@/i18n/languageGroups';
import { tpl } from '@/i18n/tpl';

import { lunarTermLabel } from '../calendar/dayLabels';
import type { CultivationDay } from '../cultivationDay';

/**
 * Counts the tags for festivals only; the term has its own tag beside them.
 */
const MOST_FESTIVALS = 2;

type DayOverviewProps = { day: CultivationDay; showHuangli: boolean; onPlan: () => void };

/** What kind of day it is: what the almanac says, its term, how far the plan has come. */
export function DayOverview({
  day: { lunar, planMeta, planOver, planPause },
  showHuangli,
  onPlan,
}: DayOverviewProps) {
  const { palette, t, resolvedLanguage } = useSettings();
  // Names pass through here for the current language. An empty label means no tag, so the term is
  // tested before drawing and the festivals are filtered.
  const labelOf = (name: string) => lunarTermLabel(name, resolvedLanguage, t);
  const term = labelOf(lunar.jieqi);
  // Empty labels go before the cut. If the second of four names has no label, the first and third
  // are shown; cutting first would leave just one.
  const festivals = lunar.festivals.map(labelOf).filter(Boolean).slice(0, MOST_FESTIVALS);
  // Needs the setting, a Chinese language and at least one entry in either list. One filled list
  // is enough to bring up both words.
  const hasAlmanac = showHuangli && isZhLang(resolvedLanguage) && lunar.yi.length + lunar.ji.length > 0;
  return (
    <View style={styles.overview}>
      {hasAlmanac && (
        <View style={styles.almanac}>
          <Advice word={t('宜')} tone="success" list={lunar.yi} />
          <Advice word={t('忌')} tone="danger" list={lunar.ji} />
        </View>
      )}
      {(!!term || festivals.length > 0) && (
        <View style={styles.tags}>
          {!!term && <Tag text={term} color={palette.primaryDeep} />}
          {festivals.map((name) => (
            <Tag key={name} text={name} color={palette.danger} />
          ))}
        </View>
      )}
      {planMeta && (
        <PlanLine
          title={`${t('养生计划')} · ${tpl(t, '第 {day} / {total} 天', { day: planMeta.day, total: planMeta.totalDays })}`}
          text={t(planMeta.theme || planMeta.title)}
          onPress={onPlan}
        />
      )}
      {planPause && (
        <PlanLine
          title={tpl(t, '「{title}」在歇着', planPause)}
          text={tpl(t, '{date} 接着走第 {day} 天', {
            date: dayInFigures(parseDate(planPause.until)),
            day: planPause.day,
          })}
          onPress={onPlan}
        />
      )}
      {planOver && (
        <PlanLine
          title={tpl(t, '「{title}」走完了，{total} 件做了 {done} 件', planOver)}
          text={t('接着排一份，从这次的强度往上走')}
          onPress={onPlan}
        />
      )}
    </View>
  );
}

/**
 * A line about the plan, pressable over its whole width. The title may wrap, but the text is cut
 * after one line, so a long theme cannot push the tasks down. For a running plan that text is the
 * theme, or the title where the theme is empty.
 */
function PlanLine({ title, text, onPress }: { title: string; text: string; onPress: () => void }) {
  const { palette } = useSettings();
  return (
    <Touch
      onPress={onPress}
      style={[styles.plan, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <Icon name="sparkles" size={18} tone="primary" />
      <View style={styles.words}>
        <Text size="detail" weight="700">
          {title}
        </Text>
        <Text size="note" tone="sub" numberOfLines={1}>
          {text}
        </Text>
      </View>
      <Icon name="chevron-forward" size={16} tone="dim" />
    </Touch>
  );
}

type AdviceProps = { word: string; tone: 'success' | 'danger'; list: readonly string[] };

/**
 * The coloured word is nested in the outer `Text`, so word and entries run on as one line and are
 * cut at its end together. Each entry is translated by itself before joining.
 */
function Advice({ word, tone, list }: AdviceProps) {
  const { t } = useSettings();
  return (
    <Text size="note" tone="sub" numberOfLines={1}>
      <Text size="note" weight="700" tone={tone}>
        {word}
      </Text>
      {` ${list.map((entry) => t(entry)).join(' · ')}`}
    </Text>
  );
}

/**
 * `color` serves twice: in full for the words and at 12% for the ground behind them. It must be a
 * form that `hexToRgba` can read, which is why callers pass a palette colour and not the name of a
 * tone.
 */
const Tag = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.tag, { backgroundColor: hexToRgba(color, 0.12) }]}>
    <Text size="note" weight="600" color={color}>
      {text}
    </Text>
  </View>
);

/**
 * `words` takes the width that the two icons leave, which keeps the chevron at the far end and
 * gives the one-line text an edge to be cut at.
 */
const styles = StyleSheet.create({
  overview: { gap: 8 },
  // Where both find no room in one line, each has its own.
  almanac: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  tags: { flexDirection: 'row', gap: 8 },
  tag: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10 },
  plan: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
  },
  words: { flex: 1 },
});
