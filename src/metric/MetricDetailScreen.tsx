import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fmtDate } from '@/almanac/calendarDays';
import { stepDate } from '@/core/chart/archivePeriod';
import { ArchiveTimeNav } from '@/core/chart/ArchiveTimeNav';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { KeyboardAwareScrollView } from '@/core/screen/frame/keyboard';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { useShownDate, useToday } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { zh } from '@/i18n/zh';

import { metricCardResource } from './metricApi';
import type { MetricRange } from './metricCard';
import { MetricContent } from './MetricContent';
import { MetricFooter } from './MetricFooter';
import { nowIndexOf } from './metricPeriods';
import { useFreshMetric, useNextCard } from './useFreshMetric';

/** One vital sign or index of a person, by the day, week, month or year. */
export function MetricDetailScreen() {
  const { key = '', memberId } = useSafeSearchParams<'/life-archive-metric'>();
  const { t } = useSettings();
  const router = useSafeRouter();
  const [range, setRange] = useState<MetricRange>('day');
  const [date, setDate] = useShownDate();
  const day = fmtDate(date);
  const card = useResource(metricCardResource({ key, day, memberId }), { enabled: !!key });
  useFreshMetric({ key, day, isOwn: !memberId });
  useNextCard({ key, day: fmtDate(stepDate(date, range, -1)), memberId }, !!card.data);
  const isToday = day === useToday();
  const { bottom } = useSafeAreaInsets();
  // Sleep needs nothing but sleep, and a relative measures on a phone of their own.
  const hasFooter = !memberId && key !== 'sleep';
  const { title = zh('指标详情'), memberName } = card.data ?? {};

  return (
    <Screen scrollable>
      <PageHeader
        title={memberName ? `${memberName} · ${t(title)}` : t(title)}
        right={
          key === 'lifeIndex' && !memberId ? (
            <IconButton
              icon="cube-outline"
              label={t('量化模型')}
              onPress={router.to('/life-archive-model')}
            />
          ) : undefined
        }
      />
      {key ? (
        <>
          <ArchiveTimeNav range={range} onRangeChange={setRange} date={date} onDateChange={setDate} />
          <Loaded resource={card}>
            {(shown) => (
              <>
                <KeyboardAwareScrollView
                  keyboardShouldPersistTaps="handled"
                  keyboardDismissMode="interactive"
                  showsVerticalScrollIndicator={false}
                  contentContainerStyle={[page.column, !hasFooter && { paddingBottom: bottom + 28 }]}
                >
                  <MetricContent
                    metric={key}
                    memberId={memberId}
                    card={shown}
                    range={range}
                    day={day}
                    isToday={isToday}
                    nowIndex={isToday ? nowIndexOf(range, new Date()) : undefined}
                  />
                </KeyboardAwareScrollView>
                {hasFooter && <MetricFooter metric={key} />}
              </>
            )}
          </Loaded>
        </>
      ) : (
        <Notice icon="leaf-outline" title={t('没有这项指标')} />
      )}
    </Screen>
  );
}
