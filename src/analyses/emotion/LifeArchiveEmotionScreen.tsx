/*
 * Loads the emotion archive of the chosen day and decides what stands in its place while there is
 * none. Only the date shapes the request: a new anchor gives a new resource, while the range
 * merely picks a trend out of the archive already there. The result of useHeldDay stands between
 * resource and cards, so that cards can stay, dimmed, while another day is on its way.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { ArchiveTimeNav } from '@/core/chart/ArchiveTimeNav';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { MeasureFooter } from '@/core/chart/MeasureFooter';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { takesLogin } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { HeaderLine, PageHeader } from '@/core/screen/PageHeader';
import { useShownDate } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';

import { NeverExamined } from '../NeverExamined';
import { useHeldDay } from '../useHeldDay';
import { EmotionCards } from './EmotionCards';
import { emotionsOn } from './emotionApi';

/** How the five emotions share a day, and what brings them into balance. */
export function LifeArchiveEmotionScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [range, setRange] = useState<ArchiveRange>('day');
  const [anchor, setAnchor] = useShownDate();
  const date = fmtDate(anchor);
  const emotions = useResource(emotionsOn(date));
  // What is shown has three cases: an archive, null for a day without one, and undefined while
  // there is no answer to show.
  const { shown, isPassing, last } = useHeldDay(emotions);

  // The order of the tests matters. An archive to show wins over an error; null is compared
  // strictly, so that a day still loading is not taken for an empty one; and the login case comes
  // before the general error, which would otherwise catch it and offer a retry.
  return (
    <Screen scrollable>
      <PageHeader title={t('七情五志')} />
      <HeaderLine>{t('五志应五脏 · 情志调和则脏气安和')}</HeaderLine>
      {last !== undefined && (
        <ArchiveTimeNav range={range} onRangeChange={setRange} date={anchor} onDateChange={setAnchor} />
      )}
      {shown ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
          <View aria-busy={isPassing} style={[styles.content, isPassing && styles.passing]}>
            <EmotionCards archive={shown} range={range} anchor={anchor} />
          </View>
        </ScrollView>
      ) : shown === null ? (
        <NeverExamined day={anchor} />
      ) : takesLogin(emotions.error) ? (
        <SignInFirst />
      ) : emotions.error ? (
        <Notice icon="cloud-offline-outline" title={t('加载失败，请稍后重试')}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={emotions.reload} />
        </Notice>
      ) : (
        <Breath />
      )}
      <MeasureFooter
        testID="emotion-measure-btn"
        onPress={router.to('/vital-measure', { metric: 'emotion' })}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  // A question that is asked here would tell of another day.
  passing: { opacity: 0.5, pointerEvents: 'none' },
});
