/*
 * Shows one day of practice under a calendar that unfolds in three levels, and opens the menus and
 * sheets that act on that day. `useShownDay` supplies the chosen date, the month leafed to and the
 * open cards; the date picks the resource from which the task list, the menu and the clearing
 * dialog all read. Whatever lies over the screen is held in a single `layer` state, so opening one
 * sheet replaces another. Sheets report back through callbacks, which close the layer or move the
 * date.
 */
import { use, useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { parseDate, addDays } from '@/almanac/calendarDays';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ResourceOwner } from '@/core/requests/queryClient';
import { prefetch } from '@/core/requests/resource';
import { useResource, type Resource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { KeyboardAvoidingView, useIsKeyboardShown } from '@/core/screen/frame/keyboard';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { TabGround } from '@/core/screen/frame/TabGround';
import { Loaded } from '@/core/screen/Loaded';
import { Screen } from '@/core/screen/Screen';
import { useTypeSize } from '@/core/screen/Text';
import { CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';
import { monthInFigures } from '@/i18n/dayInFigures';

import { AIBottomBar } from '../bar/AIBottomBar';
import { useBarFolding } from '../bar/useBarFolding';
import { WorkStatusModal } from '../bar/WorkScheduleModals';
import { CalendarHeader } from '../calendar/CalendarHeader';
import type { CalendarLevel } from '../calendar/calendarLevel';
import { DateJumpModal } from '../calendar/DateJumpModal';
import { FOLD_H, FullMonth } from '../calendar/FullMonth';
import { MonthGrid } from '../calendar/MonthGrid';
import { PlanLegend } from '../calendar/PlanDayMark';
import { useMonths } from '../calendar/useMonths';
import { WeekStrip } from '../calendar/WeekStrip';
import { monthOf, weekDatesOf, type WeekStart } from '../calendar/weeks';
import { saveWorkSchedule } from '../cultivationApi';
import { normalizeDaily, type CultivationDay } from '../cultivationDay';
import { CONSTITUTION_NAME, CULTIVATION_SETTINGS, dayOn } from '../cultivationResources';
import {
  CULTIVATION_SETTINGS_DEFAULTS,
  type CultivationSettings,
  type WorkSchedule,
} from '../cultivationSettings';
import type { CultivationTask } from '../cultivationTask';
import { MistBackdrop } from '../MistBackdrop';
import { PlanSheet } from '../plan/sheet/PlanSheet';
import { INPUT_BAR_MODE } from '../settings/inputBarMode';
import { compareTaskByTime } from '../taskTime';

import { ClearTasks } from './ClearTasks';
import { CultivationMenu } from './CultivationMenu';
import { DayOverview } from './DayOverview';
import { MarkSheet, type MarkOccasion } from './MarkSheet';
import { RemoveTask } from './RemoveTask';
import { TaskCard } from './TaskCard';
import { useShownDay } from './useShownDay';
import { useSoughtCard } from './useSoughtCard';

/** The tab bar floats over the end of the list. */
const TAB_BAR_H = 72;
/** Title, weekdays and handle, with the gap above them. */
const HEAD_H = 8 + 56 + 22;
/**
 * Kept free below the grid when the month is unfolded above the tasks.
 */
const HANDLE_H = 28;
const LEGEND_H = 26;
const BAR_H = 52;
/**
 * Cells get no lower than this on a short window; the grid then takes more than the share reckoned
 * for it.
 */
const LOWEST_CELL = 56;

/**
 * At most one layer is open at a time. Each kind carries what its sheet needs, so a `mark` cannot
 * exist without its occasion, nor a `remove` without its task.
 */
type Layer =
  | { kind: 'menu' | 'jump' | 'schedule' | 'clear' }
  | { kind: 'plan'; instruction: string }
  | { kind: 'mark'; occasion: MarkOccasion }
  | { kind: 'remove'; task: CultivationTask };

/** A day of practice below its calendar: what is good to do, when, how, and whether it was done. */
export function CultivationScreen() {
  const { t } = useSettings();
  const { insets, height } = useResponsive();
  const shown = useShownDay();
  const { date, month, select } = shown;
  // 0 is the week strip and 1 the month grid, both above the task list; 2 is the month on the full
  // page, without list, input bar or tab ground.
  const [level, setLevel] = useState<CalendarLevel>(0);
  const [layer, setLayer] = useState<Layer>();
  const close = () => setLayer(undefined);
  const { list, followCard } = useSoughtCard(shown.sought);

  // The defaults stand until the settings arrive, and after that for keys that the answer lacks.
  const settings = { ...CULTIVATION_SETTINGS_DEFAULTS, ...useResource(CULTIVATION_SETTINGS).data };
  const day = useResource(dayOn(date));
  // The strip goes by the chosen day, the grids by the month leafed to. With a day in March chosen
  // and May leafed to, folding back to the strip makes this March again.
  const leafed = level === 0 ? monthOf(date) : month;
  const monthData = useMonths(leafed);
  // Each entry's own month is checked, so that a plan day of a neighbouring month in the map does
  // not bring up the legend.
  const hasPlan = [...monthData.values()].some(
    (one) => monthOf(one.date) === leafed && (one.planTaskCount ?? 0) > 0,
  );
  usePrefetchedNeighbours(date, settings.weekStart);

  const router = useSafeRouter();
  const mode = useResource(INPUT_BAR_MODE).data ?? 'tap';
  // `followList` belongs to the task list, which reports its offset on scrolling and calls it
  // without one on a moving touch; the rest goes to the bar.
  const { followList, ...folding } = useBarFolding(mode);
  // Callers that pass it to a press handler wrap it in a function of their own, or the press event
  // would arrive as the instruction.
  const openPlan = (instruction = '') => setLayer({ kind: 'plan', instruction });
  const ask = (message: string, asksForPlan: boolean) =>
    asksForPlan ? openPlan(message) : router.push('/chat', { message, isTyped: '1' });
  // The sheet closes only once the schedule is saved. After a failure it stays open behind the
  // alert, and the user can try again.
  const savingSchedule = useWrite(
    async (schedule: WorkSchedule) => {
      await saveWorkSchedule(schedule);
      close();
    },
    {
      stale: [['cultivation']],
      otherwise: '请检查网络后重试',
      onFailure: (reason) => showAlert(t('设置未保存'), t(reason)),
    },
  );

  // Keeps the weekday when the week turns. With weeks from Monday and a Wednesday chosen, `place`
  // is 2, and two days after the new Monday is Wednesday again.
  const turnWeek = (first: string) => {
    const place = weekDatesOf(date, settings.weekStart).indexOf(date);
    select(addDays(first, place));
  };
  // Shares half the window among six rows, the most that a month can touch. At a height of 1200
  // with a top inset of 24 that is (600 - 24 - 86 - 28) / 6 = 77; at 800 with an inset of 40 it is
  // 41, and `LOWEST_CELL` takes over.
  const headerCellH = Math.floor((height * 0.5 - insets.top - HEAD_H - HANDLE_H) / 6);
  // The hook runs on every render and only its argument depends on the plan, as the rules of hooks
  // demand. Without a plan the cells get this room.
  const legendH = useTypeSize()(hasPlan ? LEGEND_H : 0);
  // On the full page the six rows share all that the head, the fold, the legend and the tab bar
  // leave.
  const pageCellH = Math.floor(
    (height - insets.top - HEAD_H - FOLD_H - legendH - TAB_BAR_H - insets.bottom) / 6,
  );
  // Both levels draw the same grid and differ in cell height only. The 0 keeps the page height out
  // of level 1: with 41 and 90 reckoned, its cells are 56 high, and those of level 2 are 90.
  const monthGrid = (on: 1 | 2) => (
    <MonthGrid
      level={on}
      cellH={Math.max(LOWEST_CELL, headerCellH, on === 2 ? pageCellH : 0)}
      selectedDate={date}
      displayMonth={month}
      weekStart={settings.weekStart}
      showCrossMonth={settings.showCrossMonth}
      showWeekNumber={settings.showWeekNumber}
      monthData={monthData}
      onSelect={select}
      onMonthChange={shown.leafTo}
    />
  );
  const legend = hasPlan && <PlanLegend />;
  const openMenu = () => setLayer({ kind: 'menu' });

  return (
    <Screen safeAreaEdges={['left', 'right']} scrollable>
      <MistBackdrop />
      <View style={{ height: insets.top + 8 }} />
      {level === 2 ? (
        <FullMonth
          caption={monthInFigures(parseDate(`${month}-01`))}
          settings={settings}
          onMenu={openMenu}
          onFold={() => setLevel(1)}
          legend={legend}
        >
          {monthGrid(2)}
        </FullMonth>
      ) : (
        <View style={styles.column}>
          <CalendarHeader
            level={level}
            onLevel={setLevel}
            caption={monthInFigures(parseDate(level === 0 ? date : `${month}-01`))}
            onCaption={() => setLayer({ kind: 'jump' })}
            onMenu={openMenu}
            date={date}
            settings={settings}
            legend={legend}
          >
            {level === 1 ? (
              monthGrid(1)
            ) : (
              <WeekStrip
                selectedDate={date}
                weekStart={settings.weekStart}
                monthData={monthData}
                onSelect={select}
                onWeekChange={turnWeek}
              />
            )}
          </CalendarHeader>
          <ScrollView
            ref={list}
            // Another day begins at its beginning.
            key={date}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={120}
            onScroll={({ nativeEvent }) => followList(nativeEvent.contentOffset.y)}
            onTouchMove={() => followList()}
            contentContainerStyle={[styles.list, { paddingBottom: TAB_BAR_H + insets.bottom + BAR_H + 24 }]}
          >
            <DayTasks
              day={day}
              settings={settings}
              isOpen={shown.isOpen}
              onToggle={shown.toggle}
              onCardLayout={followCard}
              onPlan={() => openPlan()}
              onMark={(task) => setLayer({ kind: 'mark', occasion: { task, date } })}
              onRemove={(task) => task.dbId !== undefined && setLayer({ kind: 'remove', task })}
            />
          </ScrollView>
          <BarPlace>
            <AIBottomBar
              mode={mode}
              {...folding}
              settings={settings}
              onSubmit={ask}
              onOpenPlan={() => openPlan()}
            />
          </BarPlace>
        </View>
      )}

      {level < 2 && <TabGround />}
      <CultivationMenu
        visible={layer?.kind === 'menu'}
        day={day.data}
        onClose={close}
        onJump={() => setLayer({ kind: 'jump' })}
        onSchedule={() => setLayer({ kind: 'schedule' })}
        onClear={() => setLayer({ kind: 'clear' })}
      />
      <DateJumpModal
        visible={layer?.kind === 'jump'}
        initial={date}
        onClose={close}
        onConfirm={(next) => {
          close();
          select(next);
        }}
      />
      <WorkStatusModal
        visible={layer?.kind === 'schedule'}
        settings={settings}
        onClose={close}
        onSave={savingSchedule.run}
      />
      <PlanSheet
        visible={layer?.kind === 'plan'}
        initialInstruction={layer?.kind === 'plan' ? layer.instruction : ''}
        onClose={close}
      />
      <ClearTasks visible={layer?.kind === 'clear'} day={day.data} onClose={close} onCleared={shown.fold} />
      <RemoveTask task={layer?.kind === 'remove' ? layer.task : undefined} onClose={close} />
      <MarkSheet
        occasion={layer?.kind === 'mark' ? layer.occasion : undefined}
        onClose={close}
        // A late answer leaves the sheet of the next task open.
        onSaved={(occasion) =>
          setLayer((now) => (now?.kind === 'mark' && now.occasion === occasion ? undefined : now))
        }
      />
    </Screen>
  );
}

/** Above the tab bar, or above the keyboard while that is up. */
function BarPlace({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // The tab bar needs no room while the keyboard is up, so 10 is enough. Otherwise a bottom inset
  // of 34 gives 72 + 34 + 8 = 114.
  const isKeyboardShown = useIsKeyboardShown();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.over}>
      <View style={[styles.bar, { marginBottom: isKeyboardShown ? 10 : TAB_BAR_H + bottom + 8 }]}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}

type DayTasksProps = {
  /**
   * The resource and not its data, so that `Loaded` can deal with a day that has not come yet.
   */
  day: Resource<CultivationDay>;
  settings: CultivationSettings;
  isOpen: (task: CultivationTask) => boolean;
  onToggle: (task: CultivationTask) => void;
  /**
   * The id comes as a string, since a task's own may be a number.
   */
  onCardLayout: (id: string, event: LayoutChangeEvent) => void;
  onPlan: () => void;
  onMark: (task: CultivationTask) => void;
  /**
   * Offered on cards of `custom` tasks only; the screen also ignores the call when the task has no
   * `dbId`, by which it would be removed.
   */
  onRemove: (task: CultivationTask) => void;
};

function DayTasks({
  day,
  settings,
  isOpen,
  onToggle,
  onCardLayout,
  onPlan,
  onMark,
  onRemove,
}: DayTasksProps) {
  const { t } = useSettings();
  const constitution = useResource(CONSTITUTION_NAME).data;
  // Without an owner there is no day to show, only the request to sign in. The return has to stay
  // below the hooks above, which must run in the same order on every render.
  if (use(ResourceOwner) === null) return <SignInFirst />;
  return (
    <Loaded resource={day}>
      {(received) => {
        // The cards need the completed tasks, while the overview reads the day as received. Both
        // lists are spread into a new array before sorting, because `sort` works in place and
        // would otherwise reorder a list it does not own.
        const { tasks, customTasks, marks } = normalizeDaily(received, constitution, settings, t);
        return (
          <>
            <DayOverview day={received} showHuangli={settings.showHuangli} onPlan={onPlan} />
            {[...tasks, ...customTasks].sort(compareTaskByTime).map((task, index) => (
              <View
                // A task that the day lists twice is shown twice.
                key={`${task.id}/${index}`}
                onLayout={(event) => onCardLayout(String(task.id), event)}
              >
                <TaskCard
                  task={task}
                  expanded={isOpen(task)}
                  marks={marks}
                  onToggle={() => onToggle(task)}
                  onMark={onMark}
                  onRemove={task.custom ? () => onRemove(task) : undefined}
                />
              </View>
            ))}
          </>
        );
      }}
    </Loaded>
  );
}

/** The days to which a press on the week or a turn of it leads. */
function usePrefetchedNeighbours(date: string, weekStart: WeekStart) {
  // Part of what is prefetched and of the effect's dependencies: a change of owner fetches the
  // neighbours anew, and without one nothing is asked.
  const owner = use(ResourceOwner);
  useEffect(() => {
    if (!owner) return;
    // One day on either side is enough beyond the week, because `turnWeek` keeps the weekday. The
    // shown day is skipped, as the screen loads it itself, which leaves 6 + 2 = 8 days. Nobody
    // waits for them.
    const near = [...weekDatesOf(date, weekStart), addDays(date, 7), addDays(date, -7)];
    for (const other of near) if (other !== date) void prefetch(dayOn(other), owner);
  }, [date, weekStart, owner]);
}

/**
 * `over` covers the whole column to hold the bar at its foot. With `box-none` on it and on `bar`,
 * touches beside the bar's content still reach the cards below.
 */
const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  over: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bar: { marginHorizontal: 16, pointerEvents: 'box-none' },
  list: { flexGrow: 1, gap: 12, paddingHorizontal: 16 },
});
