/*
 * The text cards of the evolution screen: the insight with its next focus, two lists of findings,
 * and an explanation of how the picture comes about. Each card gets its part of the profile as
 * props and wraps it in a Plaque; the two lists share FindingLines and differ in colour and frame.
 * None of them loads anything, so a later insight appears when the parent renders them with a new
 * profile.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE } from '@/core/theme/tokens';
import { COMMON_FIGURES } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { EvolutionProfile } from './evolutionProfile';

/** The picture in a few sentences, and what comes next. */
export function InsightCard({ profile }: { profile: EvolutionProfile }) {
  const { t, palette } = useSettings();
  // A profile without an insight yields undefined for both, which the lines below treat like empty
  // text.
  const { summary, nextFocus } = profile.insight ?? {};
  // An existing summary wins over the pending flag, so during a renewal the old words stay and no
  // spinner shows. Without a summary the flag chooses between the waiting text and the invitation
  // to go on using the app.
  const isPending = !summary && !!profile.insightPending;
  return (
    <Plaque title={t('深度认知')} icon="bulb-outline">
      <View style={styles.line}>
        {isPending && <ActivityIndicator size="small" color={palette.primaryDeep} />}
        <Text tone={summary ? 'text' : 'sub'} style={styles.words}>
          {summary ||
            (isPending
              ? t('澄岚正在提炼对你的深度认知，稍候片刻...')
              : t('继续深入使用，澄岚将提炼出只属于你的深度认知。'))}
        </Text>
      </View>
      {!!nextFocus && (
        <View style={[styles.focus, { backgroundColor: palette.primaryLight }]}>
          <Icon name="compass-outline" size={18} tone="primaryDeep" />
          <Text size="body" weight="600" style={styles.words}>
            {nextFocus}
          </Text>
        </View>
      )}
    </Plaque>
  );
}

/**
 * Titles serve as React keys in FindingLines, so they must differ within one list.
 */
type Findings = readonly { title: string; detail: string }[];

/**
 * The screen renders this only for a list with entries; an empty one would leave a title with
 * nothing below it.
 */
export function PatternsCard({ patterns }: { patterns: Findings }) {
  const { t } = useSettings();
  return (
    <Plaque title={t('澄岚发现的规律')} icon="git-network-outline">
      <FindingLines findings={patterns} color={PAINT.lilac} />
    </Plaque>
  );
}

/** What the user has never said. */
export function BeyondCard({ beyond }: { beyond: Findings }) {
  const { t } = useSettings();
  // 88 is appended as opacity, 136 of 255 or about 53 percent, so GOLD_LINE has to remain a
  // six-digit hex colour.
  return (
    <Plaque title={t('比你更懂你')} icon="infinite" edge={`${GOLD_LINE}88`} style={styles.bright}>
      <FindingLines findings={beyond} color={GOLD_LINE} />
    </Plaque>
  );
}

/**
 * Returns the rows without a wrapper, so each becomes a direct child of the Plaque around them.
 */
const FindingLines = ({ findings, color }: { findings: Findings; color: string }) =>
  findings.map(({ title, detail }) => (
    <View key={title} style={styles.finding}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <View style={styles.words}>
        <Text weight="700">{title}</Text>
        <Text size="body" tone="sub">
          {detail}
        </Text>
      </View>
    </View>
  ));

/**
 * Built once when the module loads, before any language is known to a component. The texts are
 * therefore kept in Chinese and go through t at each render. The icon is the key, so no two
 * entries may share one.
 */
const EXPLANATION: readonly { icon: IconName; text: string }[] = [
  { icon: 'radio-outline', text: zh('感知：每次对话、探询、望诊、养生实践，都化作一枚感知信号') },
  { icon: 'git-merge-outline', text: zh('演化：信号经衰减加权算法融入多维画像，近期的你权重更高') },
  {
    icon: 'bulb-outline',
    text: zh('顿悟：画像积累到临界点，澄岚提炼深度认知，发现你自己都未察觉的规律'),
  },
  { icon: 'heart-outline', text: zh('回馈：此后每一次回答、每一份方案，都因更懂你而更加贴合') },
];

/** How the picture comes about. */
export function ExplanationCard({ firstSeenAt }: { firstSeenAt?: string }) {
  // The language is needed besides t because the date is formatted by toLocaleDateString, not
  // looked up as a text. Without firstSeenAt the line is left out, so no invalid date can come
  // from a missing value.
  const { t, resolvedLanguage } = useSettings();
  return (
    <Plaque title={t('澄岚如何进化')} icon="help-circle-outline">
      {EXPLANATION.map(({ icon, text }) => (
        <View key={icon} style={styles.finding}>
          <Icon name={icon} size={17} tone="primaryDeep" />
          <Text size="body" tone="sub" style={styles.words}>
            {t(text)}
          </Text>
        </View>
      ))}
      {firstSeenAt && (
        <Text size="detail" tone="sub">
          {tpl(t, '澄岚与你相识于 {date}', {
            date: new Date(firstSeenAt).toLocaleDateString(resolvedLanguage, COMMON_FIGURES),
          })}
        </Text>
      )}
    </Plaque>
  );
}

/**
 * words takes the width that the icon or dot leaves, so long text wraps beside it. The dot has no
 * line height of its own, and its top margin of 8 lowers it towards the middle of the title's
 * first line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
  focus: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 14 },
  bright: { backgroundColor: PAINT.twilight },
  finding: { flexDirection: 'row', gap: 10 },
  dot: { width: 7, height: 7, borderRadius: 4, marginTop: 8 },
});
