/*
 * Lays out a task's detailed instructions from a loosely typed detail record whose fields vary
 * with the kind of practice. Known fields have a fixed place and a fitting form, such as a
 * numbered list, chips or a timeline, and fields without one are listed at the end. Values are
 * read through helpers that turn unknown data into texts, lists or records before they reach a
 * component. Most of the small components render nothing when they are given nothing, so the body
 * can name them one after another with few conditions.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { fieldsOf, recordsOf } from '@/core/requests/replyFields';
import { Text } from '@/core/screen/Text';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { CultivationTask } from '../cultivationTask';
import { TaskViz } from '../visuals/TaskViz';

import { detailLabelOf, fieldLines, fmt, str } from './detailText';

/**
 * A constant has the literal type 'danger', which lets Row accept this one tone and no other.
 */
const DANGER = 'danger';

/** Records whose fields are listed as they come. */
const SPACES = zh([
  ['envParams', '环境参数'],
  ['outfitSpec', '穿搭'],
  ['spaceSpec', '居室'],
  ['musicSpec', '音乐'],
  ['danceSpec', '舞蹈'],
  ['aromaSpec', '芳香'],
  ['placeSpec', '地点'],
  ['artSpec', '艺术'],
  ['mindSpec', '静心'],
] as const);
/**
 * The order here is the order on screen, as it is for SPACES. These records are shown whole,
 * without the filter of inWords.
 */
const TREATMENTS = zh([
  ['massageSpec', '按摩推拿'],
  ['footbathSpec', '足浴泡脚'],
  ['moxaSpec', '艾灸'],
  ['cuppingSpec', '刮痧拔罐'],
  ['compressSpec', '敷贴药浴'],
] as const);

/** What has a place of its own below. A meal's hour stands on the card already. */
const TYPED_DETAIL_KEYS: readonly string[] = [
  ...[...SPACES, ...TREATMENTS].map(([key]) => key),
  ...['menuName', 'recipe', 'ratio', 'cooking', 'mealSlot', 'schedule', 'targetSleep'],
  ...['acuSpec', 'formSpec', 'breathSpec', 'breathHint', 'basis'],
];

/** Colours by their codes and the element that asks for them: the drawing of an outfit shows both. */
const DRAWN = ['auto', 'favorable'];
/**
 * Copies the record without the drawn keys and leaves the task itself untouched: { top: 'linen',
 * auto: 'x' } becomes { top: 'linen' }.
 */
const inWords = (record: unknown) =>
  Object.fromEntries(Object.entries(fieldsOf(record)).filter(([key]) => !DRAWN.includes(key)));

/**
 * Anything but an array gives an empty list, which the list components then skip. Passing String
 * where other calls pass t keeps the words as they were written. Entries that format to an empty
 * text are dropped.
 */
const textsIn = (value: unknown): string[] =>
  Array.isArray(value) ? value.map((item) => fmt(item, String)).filter(Boolean) : [];

type TaskDetailBodyProps = { task: CultivationTask };

/** How a practice is done, in all that its makers wrote down. */
export function TaskDetailBody({ task }: TaskDetailBodyProps) {
  const { t } = useSettings();
  const { practiceTime, durationMin, intensity, adaptNote } = task;
  const detail = task.detail ?? {};
  // Runs from the broad type to the narrow one. A missing level is left out without a gap, so a
  // task with only type and micro type shows two names.
  const trail = [task.taskType, task.subType, task.microType].filter((name) => !!name) as string[];
  // Each fact is there only if its field is truthy. A duration of 20 and an intensity of 3 give
  // '20 分钟' and '强度 3/5', while a duration of 0 gives no tag.
  const facts = [
    practiceTime && inReadersClock(t(practiceTime)),
    durationMin && tpl(t, '{count} 分钟', { count: durationMin }),
    intensity && tpl(t, '强度 {intensity}/5', { intensity }),
  ].filter((fact) => !!fact) as string[];
  // Catches every detail key that has no place of its own, so a new field from the server shows up
  // without a change here. A key that gets its own row must also be added to TYPED_DETAIL_KEYS, or
  // it appears twice.
  const others = Object.keys(detail).filter((key) => !TYPED_DETAIL_KEYS.includes(key));
  // Form and Breathing are guarded here because they draw their heading in any case. Row, Chips,
  // Numbered, Timeline, Points and KV check for themselves.
  return (
    <View style={styles.body}>
      {trail.length > 0 && <Trail names={trail} />}
      {facts.length > 0 && <Tags items={facts} />}
      {!!adaptNote && (
        <Panel>
          <Block label={t('个性化适配')}>
            <Text size="detail">{t(adaptNote)}</Text>
          </Block>
        </Panel>
      )}
      {!!task.viz?.type && (
        <Panel>
          <TaskViz viz={task.viz} detail={detail} />
        </Panel>
      )}
      <Row label={t('菜单')} value={t(str(detail.menuName))} />
      <Row label={t('配比')} value={t(str(detail.ratio))} />
      <Chips label={t('食材')} items={textsIn(detail.recipe)} />
      <Numbered label={t('做法')} items={textsIn(detail.cooking)} />
      <Timeline entries={recordsOf(detail.schedule)} />
      <Row label={t('目标作息')} value={inReadersClock(t(str(detail.targetSleep)))} />
      {SPACES.map(([key, label]) => (
        <KV key={key} label={t(label)} record={inWords(detail[key])} />
      ))}
      {!!detail.formSpec && <Form spec={fieldsOf(detail.formSpec)} />}
      <Points spec={fieldsOf(detail.acuSpec)} />
      {TREATMENTS.map(([key, label]) => (
        <KV key={key} label={t(label)} record={detail[key]} />
      ))}
      {!!detail.breathSpec && <Breathing spec={fieldsOf(detail.breathSpec)} />}
      <Row label={t('呼吸配合')} value={t(str(detail.breathHint))} />
      <Numbered label={t('操作步骤')} items={textsIn(task.steps)} />
      <Row label={t('所需物料')} value={str(task.materials)} />
      <Row label={t('中医要旨')} value={str(task.principle)} />
      <Row label={t('禁忌提醒')} value={str(task.taboo)} tone={DANGER} />
      <Row label={t('适合依据')} value={t(fmt(detail.basis, t))} />
      {others.map((key) => (
        <Row key={key} label={t(detailLabelOf(key))} value={t(fmt(detail[key], t))} />
      ))}
    </View>
  );
}

/**
 * The last name is the most specific and stands out in weight and tone. The arrow is put before
 * each name but the first, so three names get two arrows. One type is shown under a different
 * name, which is swapped in before translation.
 */
function Trail({ names }: { names: readonly string[] }) {
  const { t } = useSettings();
  return (
    <View style={styles.line}>
      {names.map((name, index) => (
        <Text
          key={index}
          size="note"
          weight={index === names.length - 1 ? '700' : '400'}
          tone={index === names.length - 1 ? 'primaryDeep' : 'sub'}
        >
          {`${index ? '› ' : ''}${t(name === '武术导引' ? '武术运动' : name)}`}
        </Text>
      ))}
    </View>
  );
}

/** A movement with its form, its moves and how often. */
function Form({ spec }: { spec: Record<string, unknown> }) {
  const { t } = useSettings();
  const { form, rounds, duration, space } = spec;
  const moves = textsIn(spec.moves);
  // Parts that are missing become empty and are filtered out before joining, so no stray dots
  // remain: rounds '3' and duration '10' without a space give '3 · 10 分钟'. The minutes are added
  // only when there is a duration.
  const amount = [str(rounds), str(duration) && tpl(t, '{count} 分钟', { count: str(duration) }), str(space)];
  return (
    <Block label={[t('功法'), str(form) && t(str(form))].filter(Boolean).join(' · ')}>
      <Chips label={t('招式')} items={moves} />
      <Row label={t('组数')} value={amount.filter(Boolean).join(' · ')} />
    </Block>
  );
}

/**
 * The points decide whether the block appears, so rounds without any point are not shown.
 */
function Points({ spec }: { spec: Record<string, unknown> }) {
  const { t } = useSettings();
  const points = recordsOf(spec.points);
  if (!points.length) return null;
  return (
    <Block label={t('穴位')}>
      {points.map(({ name, location, technique, duration }, index) => (
        <View key={index}>
          <Text size="detail" weight="600">
            {t(str(name))}
          </Text>
          <Text size="note" tone="sub">
            {[location, technique, duration]
              .map((part) => t(str(part)))
              .filter(Boolean)
              .join(' · ')}
          </Text>
        </View>
      ))}
      {!!str(spec.rounds) && <Text size="note" tone="sub">{`${t('组数')} ${str(spec.rounds)}`}</Text>}
    </Block>
  );
}

function Breathing({ spec: { pattern, rate, duration, posture } }: { spec: Record<string, unknown> }) {
  const { t } = useSettings();
  // Keeps this fixed order whatever the order in the record. Missing parts are filtered out when
  // the line is joined.
  const parts = [pattern, rate, duration, posture].map((part) => t(str(part)));
  return (
    <Block label={t('呼吸法')}>
      <Text size="detail">{parts.filter(Boolean).join(' · ')}</Text>
    </Block>
  );
}

/**
 * Entries keep the order in which they came and are not sorted by time. Each time is put into the
 * reader's clock format, while the action is translated.
 */
function Timeline({ entries }: { entries: readonly Record<string, unknown>[] }) {
  const { t } = useSettings();
  if (!entries.length) return null;
  return (
    <Block label={t('作息安排')}>
      {entries.map(({ time, action }, index) => (
        <View key={index} style={styles.field}>
          <Text size="detail" weight="600" tone="primaryDeep" style={styles.time}>
            {inReadersClock(str(time))}
          </Text>
          <Text size="detail" style={styles.grow}>
            {t(str(action))}
          </Text>
        </View>
      ))}
    </Block>
  );
}

/**
 * The shared frame of a label above its content. It does not check for emptiness, so that is up to
 * whoever uses it.
 */
const Block = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text size="note" weight="700" tone="sub">
      {label}
    </Text>
    {children}
  </View>
);

export function Panel({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.panel, { backgroundColor: palette.primaryLight, borderColor: palette.border }]}>
      {children}
    </View>
  );
}

/**
 * An empty value removes the label as well, which lets the body pass in fields without asking
 * first whether they exist.
 */
function Row({ label, value, tone }: { label: string; value: string; tone?: typeof DANGER }) {
  if (!value) return null;
  return (
    <Block label={label}>
      <Text size="detail" tone={tone}>
        {value}
      </Text>
    </Block>
  );
}

function KV({ label, record }: { label: string; record: unknown }) {
  const { t } = useSettings();
  // The lines are counted after formatting, so a record that yields no readable field leaves no
  // heading behind.
  const lines = fieldLines(record, t);
  if (!lines.length) return null;
  return (
    <Block label={label}>
      {lines.map(([name, value], index) => (
        <View key={index} style={styles.field}>
          <Text size="detail" tone="sub" style={styles.name}>
            {name}
          </Text>
          <Text size="detail" style={styles.grow}>
            {t(value)}
          </Text>
        </View>
      ))}
    </Block>
  );
}

/**
 * Items beyond this are left off without a sign: of 15 ingredients the first 12 are shown.
 */
const MOST_CHIPS = 12;

const Chips = ({ label, items }: { label: string; items: readonly string[] }) =>
  items.length > 0 && (
    <Block label={label}>
      <Tags items={items.slice(0, MOST_CHIPS)} />
    </Block>
  );

/**
 * Draws its row even for an empty list, so both callers check the length first.
 */
function Tags({ items }: { items: readonly string[] }) {
  const { palette } = useSettings();
  return (
    <View style={styles.line}>
      {items.map((item, index) => (
        <View key={index} style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
          <Text size="note">{item}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Numbers follow the position in the list received. The lists in this body have already lost their
 * blank entries in textsIn, so ['wash', '', 'boil'] is counted 1 and 2 without a gap.
 */
export function Numbered({ label, items }: { label: string; items: readonly string[] }) {
  const { palette } = useSettings();
  if (!items.length) return null;
  return (
    <Block label={label}>
      {items.map((item, index) => (
        <View key={index} style={styles.field}>
          <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
            <Text size="mark" weight="700" tone="primaryDeep">
              {index + 1}
            </Text>
          </View>
          <Text size="detail" style={styles.grow}>
            {item}
          </Text>
        </View>
      ))}
    </Block>
  );
}

/**
 * The fixed widths of name and time line up the values beside them in a column, and grow lets long
 * values wrap within the room that is left.
 */
const styles = StyleSheet.create({
  body: { gap: 14 },
  block: { gap: 5 },
  panel: { padding: 12, borderRadius: 14, borderWidth: StyleSheet.hairlineWidth },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { paddingHorizontal: 9, paddingVertical: 3, borderRadius: 10 },
  field: { flexDirection: 'row', gap: 8 },
  name: { width: 72 },
  time: { width: 52 },
  grow: { flex: 1 },
  badge: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
