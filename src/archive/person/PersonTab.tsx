/*
 * Builds the tab on body, mind and daily life from two reads: the section with its measured data,
 * and the three talents, of which it uses the person's. Data that has once arrived stays on screen
 * when a read fails, with a bar above it offering a retry; a full error page appears when there is
 * none. The tab unpacks the section and hands each card its part with the matching module score.
 * Some cards are drawn for the user's own archive alone, and the others lose their links where a
 * door gives no handler.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { bodyRecordsOf, LATEST_BODY } from '@/body/weight/bodyRecordsApi';
import type { VitalCard } from '@/checkup/metricTrust';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isMale } from '@/core/profiles/gender';
import { useUnits } from '@/core/preferences/useUnits';
import { useResource } from '@/core/requests/useResource';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { T } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { CardFoot, DoorCard, Figures, MayOpen } from '../look/cardParts';
import { ColumnBar } from '../look/ColumnBar';
import { ScoreBadge, type ModuleScore } from '../look/ScoreBadge';
import { ThreeTalentScoreCard, type ThreeTalentScores } from '../look/ThreeTalentScoreCard';
import { archiveFailureTextKey } from '../sections/archiveFailure';
import { Loading, SectionError } from '../sections/SectionBlocks';
import { hasAll, TAB_SECTIONS, THREE_TALENT } from '../sections/useSection';
import { useArchiveOwner, useOwnDoor, useOwnerSection } from '../sections/whose';

import { HeartBondCard } from './HeartBondCard';
import { InquiryCard, type InquirySummary } from './InquiryCard';
import { CalorieCard, ExerciseCard, HeartMomentsCard, MenstrualCard } from './ownCards';
import { VitalsBlock } from './VitalsBlock';
import { statusColorOf } from './vitalTiles';

/**
 * The names under which the service files its scores; they differ from the section's own fields,
 * as wwq does from wangWenWenQie.
 */
type Score = 'emotions' | 'wwq' | 'inquiry' | 'vitals' | 'meridian';

/**
 * The key serves three ends: React's key, the test id and the parameter that tells the detail page
 * what to open. An empty status leaves out the dot, and an empty sub or trend drops out of the
 * last line together with its separator.
 */
type Examination = {
  key: string;
  icon: IconName;
  title: string;
  value: string;
  sub: string;
  status: string;
  trend: string;
};

/** How somebody is now in mind and body, as the service has it. */
export type RealtimeSection = {
  emotions: {
    /** Null for whoever was never examined. */
    index: number | null;
    state: string;
    /** Against yesterday, in percent. */
    trend: number;
    /**
     * The value is a percentage. ColumnBar holds the column between 0 and 100, but the number
     * below is printed as it came, so 120 would show a full column over 120%.
     */
    items: readonly { name: string; value: number }[];
  };
  wangWenWenQie: readonly Examination[];
  inquiry: InquirySummary;
  vitalCards: readonly VitalCard[];
  /**
   * A score can be missing for any part, and that card then stands without a badge.
   */
  moduleScores: Partial<Record<Score, ModuleScore>>;
  /**
   * Null means no count and is shown as two dashes, whereas 0 is a count and is shown as 0.
   */
  meridianSummary: Record<'high' | 'normal' | 'low', number | null>;
};

/**
 * The fields that PersonTab takes apart without a fallback. A field added to that unpacking
 * belongs here as well, or a partial answer could reach a card as undefined.
 */
const REQUIRED = [
  'emotions',
  'wangWenWenQie',
  'inquiry',
  'vitalCards',
  'moduleScores',
  'meridianSummary',
] as const;

/**
 * The refreshKey is handed to the section's read but not to that of the talents. The anchor goes
 * through to VitalsBlock.
 */
type PersonTabProps = {
  refreshKey?: number;
  gender?: string;
  vitalsAnchorRef?: ComponentProps<typeof View>['ref'];
};

/** Body, mind and daily life. */
export function PersonTab({ refreshKey = 0, gender, vitalsAnchorRef }: PersonTabProps) {
  const { t } = useSettings();
  const { isSelf } = useArchiveOwner();
  const section = useOwnerSection<RealtimeSection>(TAB_SECTIONS.person, { refreshKey });
  const talents = useOwnerSection<ThreeTalentScores>(THREE_TALENT);
  // One bar or page speaks for both reads; when both fail, the kind given is that of the section.
  const failureKind = section.failureKind ?? talents.failureKind;
  // Reloads just the read that failed, so a failure of the talents does not fetch the whole
  // section again.
  const retry = () => {
    if (section.error) section.reload();
    if (talents.error) talents.reload();
  };

  const { data } = section;
  // Stands before the test for loading, since otherwise a failed read without data would look as
  // if it were still on its way.
  if (!data && failureKind) return <SectionError kind={failureKind} onRetry={retry} />;
  // An answer that lacks a required field counts as not yet arrived, so the cards below may rely
  // on those fields.
  if (!data || !hasAll(data, REQUIRED)) return <Loading />;

  const { emotions, wangWenWenQie, inquiry, vitalCards, moduleScores, meridianSummary } = data;
  // Optional to the end: while the talents are loading, have failed or contain no ren, the card is
  // left out and the rest of the tab still appears.
  const person = talents.data?.ren;
  return (
    <>
      {failureKind ? (
        <StatusBar text={archiveFailureTextKey(failureKind)} action={t('重试')} onPress={retry} />
      ) : (
        section.stale && <StatusBar text={zh('正在更新档案')} action={t('刷新')} onPress={section.reload} />
      )}
      {person && <ThreeTalentScoreCard type="人" {...person} />}
      <BodyCard />
      {isSelf && (
        <>
          <CalorieCard />
          <ExerciseCard />
          <HeartMomentsCard />
          <HeartBondCard />
        </>
      )}
      <EmotionsCard {...emotions} score={moduleScores.emotions} />
      <ExaminationsCard items={wangWenWenQie} score={moduleScores.wwq} />
      <InquiryCard {...inquiry} score={moduleScores.inquiry} />
      <VitalsBlock
        cards={vitalCards}
        gender={gender}
        score={moduleScores.vitals}
        anchorRef={vitalsAnchorRef}
      />
      {isSelf && !isMale(gender) && <MenstrualCard />}
      <MeridianCard {...meridianSummary} score={moduleScores.meridian} />
    </>
  );
}

/**
 * The text arrives untranslated and goes through t in the bar, while the action has already been
 * translated by the caller.
 */
type StatusBarProps = { text: string; action: string; onPress: () => void };

function StatusBar({ text, action, onPress }: StatusBarProps) {
  const { palette, t } = useSettings();
  return (
    <View style={[styles.status, { backgroundColor: palette.primaryLight }]}>
      <Text size="detail" tone="sub" style={styles.fill}>
        {t(text)}
      </Text>
      <TextLink size="detail" label={action} onPress={onPress} />
    </View>
  );
}

/**
 * Gives undefined for a missing score, which React draws as nothing.
 */
const badge = (score: ModuleScore | undefined) => score && <ScoreBadge {...score} />;

function BodyCard() {
  const { t } = useSettings();
  const { u, uu } = useUnits();
  const { isSelf, name } = useArchiveOwner();
  const door = useOwnDoor();
  // Both hooks are called on every render, as React demands, and the enabled flags let at most one
  // of them read. Somebody else's records also need a name, so without one neither read runs.
  const own = useResource(LATEST_BODY, { enabled: isSelf });
  const theirs = useResource(bodyRecordsOf({ range: 'year', date: new Date(), memberName: name }), {
    enabled: !isSelf && !!name,
  });
  // One's own read yields a single record and the other one a list, of which the first entry is
  // taken. An empty list gives undefined and so three pairs of dashes.
  const record = isSelf ? own.data : theirs.data?.[0];
  // Until they have come nobody knows that there are none.
  const isEmpty = !record && (isSelf ? own : theirs).data !== undefined;
  // The empty object lets the unpacking work without a record. The figures test for truth, so a 0
  // is shown as dashes just like a missing value.
  const { height, weight, bmi } = record ?? {};
  return (
    <DoorCard icon="body-outline" title={t('身材管理')} onOpen={door('/body-manage')}>
      <Figures
        items={[
          { label: t('身高'), value: height ? `${height} ${uu('cm')}` : '--' },
          { label: t('体重'), value: weight ? `${weight} ${uu('kg')}` : '--' },
          { label: u('BMI'), value: bmi ? String(bmi) : '--' },
        ]}
      />
      <CardFoot text={isEmpty ? t('暂无记录，点击去记录身体数据') : t('查看身材数据与记录')} />
    </DoorCard>
  );
}

type Scored = { score: ModuleScore | undefined };

/**
 * The name of an item is its key, so names within one answer have to differ.
 */
function EmotionsCard({ index, state, trend, items, score }: RealtimeSection['emotions'] & Scored) {
  const { palette, t } = useSettings();
  const door = useOwnDoor();
  // The arrow carries the sign and the number is made absolute: -5 becomes ↓5%, 5 becomes ↑5%, and
  // 0 has a word of its own.
  const change = trend === 0 ? t('持平') : `${trend < 0 ? '↓' : '↑'}${Math.abs(trend)}%`;
  const told = [`${t('情绪指数')} ${index ?? '--'}`, t(state)];
  // Without an index there is nothing to compare with yesterday, so the change is left out and the
  // line ends with the state.
  if (index !== null) told.push(`${t('较昨日')} ${change}`);
  return (
    <DoorCard
      icon="happy-outline"
      title={t('七情五志')}
      extra={badge(score)}
      onOpen={door('/life-archive-emotion')}
    >
      <Text size="body">{told.join(' · ')}</Text>
      <View style={styles.columns}>
        {items.map(({ name, value }) => (
          <View key={name} style={styles.column}>
            <Text size="detail" weight="600">
              {t(name)}
            </Text>
            <ColumnBar value={value} color={palette.primary} />
            <Text size="note" tone="sub">
              {`${value}%`}
            </Text>
          </View>
        ))}
      </View>
      <CardFoot text={t('查看五志与五脏分析')} />
    </DoorCard>
  );
}

/**
 * The card itself has no onOpen; its tiles lead on one by one, and where the door gives no handler
 * they are plain Views of the same look.
 */
function ExaminationsCard({ items, score }: { items: readonly Examination[] } & Scored) {
  const { palette, t } = useSettings();
  const { u } = useUnits();
  const door = useOwnDoor();
  return (
    <DoorCard icon="search-outline" title={t('望闻问切')} extra={badge(score)}>
      <View style={styles.grid}>
        {items.map(({ key, icon, title, value, sub, status, trend }) => (
          <MayOpen
            key={key}
            testID={`wwq-${key}`}
            onPress={door('/life-archive-wwq', { key })}
            style={[styles.tile, { backgroundColor: palette.primaryLight }]}
          >
            <View style={styles.tileHead}>
              <Icon name={icon} size={16} tone="primary" />
              <Text size="detail" weight="600" style={styles.fill}>
                {t(title)}
              </Text>
              {!!status && <View style={[styles.dot, { backgroundColor: statusColorOf(status) }]} />}
            </View>
            <Text weight="700">{u(t(value))}</Text>
            <Text size="note" tone="sub">
              {[t(sub), u(t(trend))].filter(Boolean).join(' · ')}
            </Text>
          </MayOpen>
        ))}
      </View>
    </DoorCard>
  );
}

/**
 * The colours follow the meaning of the counts and not their size, so a 0 under high is still
 * drawn in the danger colour. The labels are the keys.
 */
function MeridianCard({ high, normal, low, score }: RealtimeSection['meridianSummary'] & Scored) {
  const { t } = useSettings();
  const door = useOwnDoor();
  const counts = [
    { count: high, label: t('条偏高'), color: T.danger },
    { count: normal, label: t('条正常'), color: T.success },
    { count: low, label: t('条偏低'), color: T.warning },
  ];
  return (
    <DoorCard
      icon="flash-outline"
      title={t('经络穴位')}
      extra={badge(score)}
      onOpen={door('/life-archive-meridian')}
    >
      <View style={styles.columns}>
        {counts.map(({ count, label, color }) => (
          <View key={label} style={styles.column}>
            <Text size="title" weight="600" color={color}>
              {count ?? '--'}
            </Text>
            <Text size="note" tone="sub">
              {label}
            </Text>
          </View>
        ))}
      </View>
      <CardFoot text={t('点击查看十二经络能量详情')} />
    </DoorCard>
  );
}

/**
 * A tile asks for 46 percent, so two fit in a row and a third, at 138 percent, wraps. Tiles grow
 * to fill the row, and the limit of 50 percent keeps a single last one from stretching across it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 14,
  },
  columns: { flexDirection: 'row', justifyContent: 'space-around' },
  column: { alignItems: 'center', gap: 5 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { flexGrow: 1, flexBasis: '46%', maxWidth: '50%', gap: 3, padding: 12, borderRadius: 16 },
  tileHead: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
