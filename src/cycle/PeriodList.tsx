/*
 * Lists recorded periods and lets the reader start or end one today, correct one, delete one or
 * add one by hand. The records and the writing callbacks come in as props; the component itself
 * keeps no more than view state: which list is shown, which draft is open and which row waits for
 * a second delete press. Edit and add both fill the same draft, which opens the editor in place of
 * the add button. Saving and deleting wait for the callback's answer before that state is cleared,
 * so a refused change stays on screen to be tried again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { todayStr } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';

import type { PeriodDates } from './cycleApi';
import { CycleEditor, type MenstrualCycleDraft } from './CycleEditor';
import { Hint, cycleStyles as parts } from './cycleParts';
import type { MenstrualCycle } from './cycleRecords';

type PeriodListProps = {
  /**
   * The full list feeds the "show all" view and also decides whether a period can be ended today.
   */
  cycles: readonly MenstrualCycle[];
  /** Those of the days that the page shows, with the name of these. */
  shownCycles: readonly MenstrualCycle[];
  /**
   * Stands in the heading until the reader switches to the full list.
   */
  rangeLabel: string;
  busy: boolean;
  onStart: () => void;
  onEnd: () => void;
  /** Resolves to whether it is kept. */
  onSave: (id: string | null, dates: PeriodDates) => Promise<boolean>;
  /**
   * Resolves to whether it is gone; on false the row keeps asking for confirmation.
   */
  onDelete: (id: string) => Promise<boolean>;
};

/** Her periods, to be begun, ended, corrected and taken back. */
export function PeriodList({ cycles, shownCycles, rangeLabel, busy, ...does }: PeriodListProps) {
  const { palette, t, fs } = useSettings();
  const [showsAll, setShowsAll] = useState(false);
  // Undefined while the editor is closed. An id of null marks a new period, a string the period
  // being corrected. The id is also the editor's key, so choosing another row mounts a fresh
  // editor instead of keeping what was typed for the former one.
  const [draft, setDraft] = useState<MenstrualCycleDraft>();
  // Holds one id, so asking to delete a second row takes the question back from the first.
  const [isDeleting, setIsDeleting] = useState<string>();
  // Neither list is sorted here; the rows follow the order in which the props give them.
  const listed = showsAll ? cycles : shownCycles;
  /** Large letters put them below each other. */
  const action = { flexGrow: 1, flexBasis: fs(116) };

  // The editor hands over dates alone; the id comes from the open draft, where null passes through
  // to say that the period is new. On false the draft stays open, so the typed dates are not lost.
  const saveCycle = async (dates: PeriodDates) => {
    if (draft && (await does.onSave(draft.id, dates))) setDraft(undefined);
  };
  /** The first press asks, the second deletes; a third comes too late. */
  const removeCycle = async (id: string) => {
    // With nothing asked yet, pressing delete on "7" stores "7"; pressing it again calls
    // onDelete("7"). While busy the second press does nothing, and a failed deletion leaves the id
    // in place, so one more press tries again.
    if (isDeleting !== id) setIsDeleting(id);
    else if (!busy && (await does.onDelete(id))) setIsDeleting(undefined);
  };
  // The end button searches the full list, so a running period outside the shown days still
  // enables it; a missing, null or empty end date counts as running.
  return (
    <Group
      title={tpl(t, '{title}（{label}）', {
        title: t('经期记录'),
        label: showsAll ? t('全部') : rangeLabel,
      })}
    >
      <View style={parts.content}>
        <View style={styles.actions}>
          <View style={action}>
            <Button label={t('今天来了')} busy={busy} onPress={does.onStart} />
          </View>
          <View style={action}>
            <Button
              kind="quiet"
              label={t('今天结束')}
              busy={busy}
              disabled={!cycles.some(({ endDate }) => !endDate)}
              onPress={does.onEnd}
            />
          </View>
        </View>
        <View style={styles.link}>
          <TextLink
            size="detail"
            label={showsAll ? t('按时段查看') : t('查看全部')}
            onPress={() => setShowsAll(!showsAll)}
          />
        </View>
        {listed.map((cycle) => (
          <View key={cycle.id} style={[styles.period, { borderColor: palette.border }]}>
            <View style={styles.line}>
              <Text weight="600" style={parts.half}>
                {`${cycle.startDate} ${t('至')} ${cycle.endDate || t('进行中')}`}
              </Text>
              <TextLink
                size="detail"
                label={t('编辑')}
                onPress={() =>
                  setDraft({ id: cycle.id, startDate: cycle.startDate, endDate: cycle.endDate ?? '' })
                }
              />
              <TextLink
                size="detail"
                tone="danger"
                label={isDeleting === cycle.id ? t('确认删除') : t('删除')}
                onPress={() => void removeCycle(cycle.id)}
              />
            </View>
            <Hint text={factsOf(cycle, t)} />
          </View>
        ))}
        {!listed.length && <Hint text={showsAll ? t('暂无经期记录') : t('该时段暂无经期记录')} />}
        {draft ? (
          <CycleEditor
            key={draft.id}
            draft={draft}
            busy={busy}
            onCancel={() => setDraft(undefined)}
            onSave={(dates) => void saveCycle(dates)}
          />
        ) : (
          <Button
            kind="quiet"
            icon="add"
            label={t('手动添加经期')}
            onPress={() => setDraft({ id: null, startDate: todayStr(), endDate: '' })}
          />
        )}
      </View>
    </Group>
  );
}

/**
 * Joins the known lengths in one line. With periodLength 5, cycleLength null and a prediction of
 * 2026-03-29 it gives "行经 5 天 · 周期 -- · 下次预计 2026-03-29" before translation.
 */
function factsOf({ periodLength, cycleLength, predictedNext }: MenstrualCycle, t: (text: string) => string) {
  // Zero is treated like null and undefined: no length is known, so dashes stand for it.
  const days = (length: number | null | undefined) => (length ? tpl(t, '{n} 天', { n: length }) : '--');
  const facts = [`${t('行经')} ${days(periodLength)}`, `${t('周期')} ${days(cycleLength)}`];
  // Without a prediction this part is left out altogether, whereas an unknown length keeps its
  // place.
  if (predictedNext) facts.push(`${t('下次预计')} ${predictedNext}`);
  return facts.join(' · ');
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  link: { alignItems: 'flex-end' },
  period: { gap: 4, paddingBottom: 12, borderBottomWidth: StyleSheet.hairlineWidth },
  line: { flexDirection: 'row', alignItems: 'center', gap: 14 },
});
