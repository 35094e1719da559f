/*
 * Shows the calories of one day and lets the reader change the day, add or delete an intake and
 * set the goal. The shown day, as text, picks the summary to load, and the cards are drawn from
 * that summary alone. Two sheets, for the intake and for the goal, share one state, so at most one
 * of them is open. Guests see a notice in place of the cards, and nothing is loaded for them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { useShownDate, useToday } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { dayInWords } from '@/i18n/dayInWords';
import { tpl } from '@/i18n/tpl';

import type { ListedIntake } from './calories';
import { calorieSummaryOf, deleteIntake } from './caloriesApi';
import { EnergyCard, IntakeCard, NutrientCard, RemainingCard } from './DayCards';
import { GoalSheet } from './GoalSheet';
import { IntakeSheet } from './IntakeSheet';

/** What a day brought and took: eaten by meal, spent at rest, in the day's doings and in sport. */
export function CalorieScreen() {
  const { t } = useSettings();
  const { isAuthenticated, isLoading } = useAuth();
  const [shown, show] = useShownDate();
  // The day as text, used for the resource, the day row and the intake sheet; show takes a Date,
  // so the row's answer is parsed back before it is passed on.
  const date = fmtDate(shown);
  // Null means that both sheets are closed.
  const [sheet, setSheet] = useState<'intake' | 'goal' | null>(null);
  // What is being typed at midnight was eaten on the day before.
  const [eatenOn, setEatenOn] = useState(date);
  // Asks for nothing until the reader is signed in. A change of date leads to the summary of
  // another day.
  const summary = useResource(calorieSummaryOf(date), { enabled: isAuthenticated });
  // Waits until the session is known, so that a signed-in reader doesn't see the guest's notice
  // for a moment at the start.
  const isGuest = !isLoading && !isAuthenticated;
  const close = () => setSheet(null);
  // Copies the day when the sheet opens. If the shown day moves on while the sheet is open, the
  // intake still goes to the day it was opened for.
  const openIntake = () => {
    setEatenOn(date);
    setSheet('intake');
  };

  // Asks first, naming the item, and deletes only on the second choice.
  const remove = (item: ListedIntake) => {
    // The catch keeps a failure from becoming an unhandled rejection, as the caller doesn't wait
    // for the promise. A refusal by the server brings no alert from here; other failures, such as
    // a lost connection, do.
    const erase = () =>
      deleteIntake(item.id).catch((error) => {
        // What the service refuses to delete stands in the list again.
        if (!isRefused(error)) showAlert(t('提示'), t('删除失败，请稍后重试'));
      });
    showAlert(t('删除记录'), tpl(t, '确定删除「{n}」这条摄入记录？', { n: item.name }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void erase() },
    ]);
  };
  // The button for adding an intake appears once there is a summary, so it is missing for guests
  // and during the first load. The goal sheet is mounted from the start and has to accept a
  // summary that is still undefined.
  return (
    <Screen>
      <PageHeader
        title={t('每日热量')}
        right={<IconButton icon="options-outline" label={t('热量目标')} onPress={() => setSheet('goal')} />}
      />
      <DayRow date={date} onChange={(day) => show(parseDate(day))} />
      <ScrollView contentContainerStyle={styles.page}>
        {isGuest ? (
          <Notice icon="flame-outline" title={t('登录后可记录每日热量')} />
        ) : (
          <Loaded resource={summary}>
            {(day) => (
              <>
                {!day.profileReady && <ProfileNotice />}
                <RemainingCard summary={day} onGoal={() => setSheet('goal')} />
                <EnergyCard summary={day} />
                <NutrientCard summary={day} />
                <IntakeCard items={day.items} onRemove={remove} />
              </>
            )}
          </Loaded>
        )}
      </ScrollView>
      {summary.data && (
        <FootBar>
          <FootShare>
            <Button icon="add" label={t('记录摄入')} onPress={openIntake} />
          </FootShare>
        </FootBar>
      )}
      <IntakeSheet open={sheet === 'intake'} date={eatenOn} onClose={close} />
      <GoalSheet open={sheet === 'goal'} summary={summary.data} onClose={close} />
    </Screen>
  );
}

/** A day as people call it. */
function dateLabel(date: string, today: string, t: (text: string) => string): string {
  // Both days are compared as text, so they must be written in the same form. Today and yesterday
  // get their own words; any other day, a later one included, is written out.
  if (date === today) return t('今天');
  if (date === addDays(today, -1)) return t('昨天');
  return dayInWords(t, parseDate(date));
}

/**
 * Steps one day back or forward and reports the new day as text; the screen holds the day itself.
 */
function DayRow({ date, onChange }: { date: string; onChange: (date: string) => void }) {
  const { t } = useSettings();
  const today = useToday();
  // This compares text, which works because the written days sort in the order of time. For today
  // it is false, so the reader can't step into the future.
  const isPast = date < today;
  // The forward button is made invisible and not removed: it keeps its room, so the label doesn't
  // shift when today is reached. Opacity alone would leave it open to presses, hence it is
  // disabled as well.
  return (
    <View style={styles.day}>
      <IconButton icon="chevron-back" label={t('前一天')} onPress={() => onChange(addDays(date, -1))} />
      <Announced isStanding weight="600" style={styles.label}>
        {dateLabel(date, today, t)}
      </Announced>
      <View style={!isPast && styles.hidden}>
        <IconButton
          icon="chevron-forward"
          label={t('后一天')}
          disabled={!isPast}
          onPress={() => onChange(addDays(date, 1))}
        />
      </View>
    </View>
  );
}

/** Leads to where height and weight are entered. */
function ProfileNotice() {
  // Shown by the screen while the summary says that the profile is not ready, in which case the
  // cards below show dashes for the figures that depend on it.
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  return (
    <Touch
      onPress={router.to('/body-manage')}
      style={[styles.notice, { backgroundColor: palette.primaryLight }]}
    >
      <Icon name="information-circle-outline" tone="primaryDeep" />
      <Text size="detail" tone="primaryDeep" style={styles.words}>
        {t('完善身高与体重后，才能计算你的基础代谢与每日消耗')}
      </Text>
      <Icon name="chevron-forward" size={15} tone="primaryDeep" />
    </Touch>
  );
}

/**
 * Keeps the content at a readable width in the middle of a wide screen. The const assertion holds
 * 'center' as a literal type, which the style types ask for.
 */
const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

/**
 * The page may grow to the full height, so a short content such as the guest's notice still has
 * the whole area to lie in.
 */
const styles = StyleSheet.create({
  day: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingBottom: 10,
  },
  label: { minWidth: 96, textAlign: 'center' },
  hidden: { opacity: 0 },
  page: { ...column, flexGrow: 1, gap: 14, paddingHorizontal: 16 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, borderRadius: 18 },
  words: { flex: 1 },
});
