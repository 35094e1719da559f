/*
 * Draws one practice as a card that is either folded to a summary or opened to its full
 * description with a check-in row. The parent decides whether the card is open and holds the day's
 * marks, from which the card works out whether the practice is done. Presses travel up through the
 * callbacks, and neither a mark nor a removal is carried out here. The only state kept inside is
 * which sections show their original text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { MarkdownText } from '@/core/screen/text/MarkdownText';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';
import { labelled } from '@/i18n/joined';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

import type { CultivationDay } from '../cultivationDay';
import type { CultivationTask, DayTask, TaskSection } from '../cultivationTask';
import { bareRangeOf, taskLineOf, taskTitleOf } from '../taskText';

import { practiceIconOf, practiceToneOf } from './practiceTones';
import { TaskDetailBody } from './TaskDetailBody';

/**
 * The marks are those of the whole day, not just of this task.
 */
type TaskCardProps = {
  task: DayTask;
  expanded: boolean;
  marks: CultivationDay['marks'];
  onToggle: () => void;
  onMark: (task: CultivationTask) => void;
  /** Only for what the user added. */
  onRemove?: () => void;
};

/** One practice of a day: what and when in three lines, and all of it once it is opened. */
export function TaskCard({ task, expanded, marks, onToggle, onMark, onRemove }: TaskCardProps) {
  const { palette, t, isDark } = useSettings();
  // One mark with this task's id is enough: with marks for tasks 4 and 7, the card of task 7 is
  // done and that of task 5 is not. The result changes the icon here and locks the button in
  // CheckIn.
  const isDone = marks.some(({ task_id: id }) => id === task.id);
  // One colour per task type, passed down so that seal, summary and tag match.
  const tone = practiceToneOf(task.taskType, isDark);
  // The card colour is made translucent so the background shows through, a little less so in the
  // dark theme.
  const look = {
    backgroundColor: hexToRgba(palette.card, isDark ? 0.82 : 0.74),
    borderColor: palette.border,
  };
  // The summary lies inside the touch area, so a press anywhere on a folded card opens it. The
  // opened content lies outside, so its own buttons and texts don't fold the card. It can be
  // folded from the head or from the link at the foot.
  return (
    <View style={[styles.card, look]}>
      <Touch aria-expanded={expanded} onPress={onToggle} style={styles.summary}>
        <View style={styles.head}>
          <View style={[styles.seal, { backgroundColor: hexToRgba(tone, 0.12) }]}>
            <Icon
              name={isDone ? 'checkmark' : practiceIconOf(task.taskType)}
              size={17}
              color={isDone ? palette.success : tone}
            />
          </View>
          <Text size="heading" weight="700" style={styles.title}>
            {taskTitleOf(task, t)}
          </Text>
          {!!task.timeRange && (
            <Text size="note" tone="sub">
              {`(${bareRangeOf(task.timeRange)})`}
            </Text>
          )}
        </View>
        {!expanded && <Summary task={task} color={tone} />}
      </Touch>
      {expanded && (
        <View style={styles.whole}>
          <Whole task={task} color={tone} />
          <CheckIn task={task} isDone={isDone} onMark={() => onMark(task)} />
          <View style={styles.foot}>
            {onRemove ? (
              <Touch onPress={onRemove} style={styles.link}>
                <Icon name="trash-outline" size={15} tone="danger" />
                <Text size="detail" tone="danger">
                  {t('移除计划')}
                </Text>
              </Touch>
            ) : (
              <View />
            )}
            <Touch onPress={onToggle} style={styles.link}>
              <Text size="detail" tone="sub">
                {t('收起详情')}
              </Text>
              <Icon name="chevron-up" size={14} tone="sub" />
            </Touch>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The colour is the tone that the card has already chosen for the task type.
 */
type PartProps = { task: DayTask; color: string };

function Summary({ task, color }: PartProps) {
  // The defaults give t a string when a field is absent. They apply to undefined only, not to
  // null.
  const { taskType = '', practiceTime = '', adaptNote = '' } = task;
  const { t } = useSettings();
  // The time line is left out when there is no time. The adaptation line stays in any case,
  // because it also carries the hint that the card can be opened.
  return (
    <View style={styles.lines}>
      <Text size="body">
        <Text size="body" weight="700" color={color}>
          {labelled(t, t(taskType), '')}
        </Text>
        {taskLineOf(task, t)}
      </Text>
      {!!practiceTime && (
        <Text size="detail" tone="sub">{`${t('知行时间：')}${inReadersClock(t(practiceTime))}`}</Text>
      )}
      <View style={styles.last}>
        <Text size="detail" tone="sub" numberOfLines={2} style={styles.note}>
          {`${t('适配说明：')}${t(adaptNote)}`}
        </Text>
        <Text size="detail" weight="600" tone="primaryDeep">
          {t('详情')}
        </Text>
        <Icon name="chevron-down" size={14} tone="primaryDeep" />
      </View>
    </View>
  );
}

/** Everything that is known about a practice. */
function Whole({ task, color }: PartProps) {
  const { palette, t } = useSettings();
  const { meridianDesc, taskType = '', sections, standard, steps, materials, principle } = task;
  // Holds the labels of the sections whose original text is open. Folding the card unmounts this
  // component, so each opening starts with them all closed.
  const [opened, setOpened] = useState<readonly string[]>([]);
  // Adds the label or takes it out, always as a new array so that React sees a change. From ['A'],
  // toggling 'B' gives ['A', 'B'], and toggling 'A' then gives ['B']. The label is the identity
  // here, so sections that share a label open and close together.
  const toggle = (label: string) =>
    setOpened(opened.includes(label) ? opened.filter((other) => other !== label) : [...opened, label]);
  // Decides whether the heading and frame for the detailed instructions appear. Any one of these
  // fields is enough. An empty steps list does not count, because its length of 0 is falsy,
  // whereas a detail object counts even without fields.
  const hasDetail = !!(
    task.subType ||
    task.microType ||
    task.detail ||
    task.viz ||
    steps?.length ||
    materials ||
    principle
  );
  // The sections come in the order of the task's own list, followed by four standard blocks in a
  // fixed order. The blocks are written without conditions because Block leaves itself out when
  // its text is empty.
  return (
    <>
      {!!meridianDesc && (
        <Text size="detail" tone="sub">
          {t(meridianDesc)}
        </Text>
      )}
      <View style={[styles.tag, { backgroundColor: hexToRgba(color, 0.12) }]}>
        <Text size="note" weight="600" color={color}>
          {t(taskType)}
        </Text>
      </View>
      <Text size="heading" weight="600">
        {taskLineOf(task, t)}
      </Text>
      {sections.map((section, index) => (
        <Section
          key={index}
          section={section}
          isOpen={opened.includes(section.label)}
          onToggle={() => toggle(section.label)}
        />
      ))}
      <Block label={t('执行时间')} text={inReadersClock(t(standard.practiceTime))} />
      <Block label={t('关联说明')} text={t(standard.related)} />
      <Block label={t('禁忌提醒')} text={t(standard.taboo)} />
      <Block label={t('延伸参考')} text={t(standard.extended)} />
      {hasDetail && (
        <View style={[styles.detail, { borderColor: palette.border }]}>
          <Text role="heading" weight="700">
            {t('六大方案详细操作')}
          </Text>
          <TaskDetailBody task={task} />
        </View>
      )}
    </>
  );
}

/**
 * Renders false for an empty text, so the label never stands alone.
 */
const Block = ({ label, text }: { label: string; text: string }) =>
  !!text && (
    <View>
      <Text size="note" weight="700" tone="sub">
        {label}
      </Text>
      <Text size="body">{text}</Text>
    </View>
  );

/**
 * The open state belongs to Whole, which keeps it for all the sections, so a section only reports
 * the press.
 */
type SectionProps = { section: TaskSection; isOpen: boolean; onToggle: () => void };

/**
 * The short value is always offered, and the longer original only where there is one. That
 * original goes to the Markdown view as it is, without passing through t.
 */
function Section({ section: { label, value, fullText }, isOpen, onToggle }: SectionProps) {
  const { t } = useSettings();
  return (
    <View>
      <Block label={t(label)} text={t(value)} />
      {!!fullText && (
        <Touch aria-expanded={isOpen} onPress={onToggle} style={styles.link}>
          <Text size="detail" weight="600" tone="primaryDeep">
            {isOpen ? t('收起原文') : t('展开原文')}
          </Text>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} tone="primaryDeep" />
        </Touch>
      )}
      {!!fullText && isOpen && <MarkdownText content={fullText} fontSize={TYPE.body} />}
    </View>
  );
}

/**
 * The done state comes from the card and is not set by the press, so the button changes only once
 * the day's marks contain this task.
 */
function CheckIn({ task, isDone, onMark }: { task: DayTask; isDone: boolean; onMark: () => void }) {
  const { palette, t } = useSettings();
  // Without an effect the row falls back to a general label and +0%. With a progress of 5 it reads
  // +5%. The label is translated before it is put into the sentence.
  const { label = '调理', progress = 0 } = task.effect ?? {};
  // Once done, the button is filled and disabled, so the same practice can't be marked again from
  // this card, and the hint below it goes away.
  return (
    <View style={[styles.checkIn, { backgroundColor: palette.primaryLight }]}>
      <View style={styles.head}>
        <Icon name={practiceIconOf(task.taskType)} size={22} tone="primaryDeep" />
        <View style={styles.title}>
          <Text size="body" weight="600" numberOfLines={1}>
            {t(task.taskName ?? '')}
          </Text>
          <Text size="note" tone="sub">
            {`${tpl(t, '{effect}进度', { effect: t(label) })}  `}
            <Text size="note" weight="700" tone="primary">{`+${progress}%`}</Text>
          </Text>
        </View>
        <Touch
          disabled={isDone}
          onPress={onMark}
          style={[
            styles.button,
            isDone
              ? { backgroundColor: palette.success }
              : { borderColor: palette.primary, borderWidth: 1.5 },
          ]}
        >
          <Text size="body" weight="700" tone="primaryDeep" style={isDone && styles.white}>
            {isDone ? t('已保存') : t('留印记')}
          </Text>
        </Touch>
      </View>
      {!isDone && (
        <Text size="note" tone="sub">
          {t('完成后留个印记，记录当下的感受')}
        </Text>
      )}
    </View>
  );
}

/**
 * The foot spreads its two children apart, which is why the card puts an empty View in place of a
 * missing remove link: the fold link would otherwise move to the start. A title takes the room
 * that is left and may shrink, so a long one wraps instead of pushing out its neighbour. Links and
 * the button are at least 44 high to stay easy to hit.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 22, borderWidth: StyleSheet.hairlineWidth },
  summary: { padding: 16, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  seal: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, minWidth: 0 },
  lines: { gap: 3 },
  last: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  note: { flex: 1, marginEnd: 8 },
  whole: { gap: 14, paddingHorizontal: 16, paddingBottom: 8 },
  tag: { alignSelf: 'flex-start', paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10 },
  detail: { gap: 12, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
  checkIn: { gap: 6, padding: 14, borderRadius: 18 },
  button: {
    minWidth: 84,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  white: { color: WHITE },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
});
