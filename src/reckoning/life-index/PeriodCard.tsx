import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { LineTabs } from '@/core/screen/press/LineTabs';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import type { LifeIndexReport } from './lifeIndexReport';
import { shortHour, TREND_PERIODS, type TrendPeriod } from './lifeIndexRules';

type PeriodCardProps = {
  report: LifeIndexReport;
  period: TrendPeriod;
  onPeriod: (period: TrendPeriod) => void;
  /** By its place in the day. */
  onHour: (index: number) => void;
};

/** The span that the page's chart tells of, and the way into each double-hour of today. */
export function PeriodCard({ report, period, onPeriod, onHour }: PeriodCardProps) {
  const { t, palette } = useSettings();
  const strip = useRef<ScrollViewInstance>(null);
  const now = report.currentShichenIndex;
  const showNow = () => strip.current?.scrollTo({ x: Math.max(0, now - 3) * HOUR_WIDTH, animated: false });
  return (
    <Plaque style={styles.card}>
      <LineTabs tabs={TREND_PERIODS} nameOf={t} isChosen={(name) => name === period} onChoose={onPeriod} />
      {period === '今日' && (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={LEFT_TO_RIGHT}
          onContentSizeChange={showNow}
          contentContainerStyle={styles.hours}
        >
          {report.shichen.map(({ name, score }, index) => {
            const isNow = index === now;
            return (
              <Touch
                key={name}
                aria-label={tpl(t, '{name}，{score}分，查看详情', { name: t(name), score })}
                aria-current={isNow}
                onPress={() => onHour(index)}
                style={[styles.hour, isNow && { backgroundColor: palette.primaryLight }]}
              >
                <Text size="detail" weight={isNow ? '700' : '500'} tone={isNow ? 'primaryDeep' : 'sub'}>
                  {shortHour(name, t)}
                </Text>
                <View
                  style={[
                    styles.tick,
                    { backgroundColor: isNow ? palette.primary : hexToRgba(palette.primary, 0.29) },
                    index < now && styles.past,
                    isNow && styles.now,
                  ]}
                />
              </Touch>
            );
          })}
        </ScrollView>
      )}
    </Plaque>
  );
}

const HOUR_WIDTH = 46;

const styles = StyleSheet.create({
  card: { paddingTop: 4, paddingHorizontal: 8 },
  hours: { paddingHorizontal: 2 },
  hour: {
    minWidth: HOUR_WIDTH,
    height: 62,
    paddingHorizontal: 6,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  past: { opacity: 0.5 },
  tick: { width: 3, height: 16, borderRadius: 2 },
  now: { height: 24 },
});
