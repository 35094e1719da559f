import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { isZhLang } from '@/i18n/languageGroups';
import { COMMON_FIGURES } from '@/i18n/languages';

import type { LifeIndexReport } from './lifeIndexReport';
import { axisOf, barHeight, hoursOfNow, peakOf, seriesOf, type TrendPeriod } from './lifeIndexRules';

type TrendChartProps = {
  report: LifeIndexReport;
  period: TrendPeriod;
  onHour: (index: number) => void;
};

/** As wide as a finger. */
const HOUR_W = 44;
const HOURS_BEFORE = 3;

/** Every fifth day of a month is named, and the last. */
const isNamed = (index: number, count: number, period: TrendPeriod) =>
  period !== '月' || index % 5 === 4 || index === count - 1;

/** Twelve months beside each other have room for a letter; in Chinese a month is short anyway. */
const monthLetter = (month: string, language: string) =>
  isZhLang(language)
    ? month
    : new Date(2000, parseInt(month, 10) - 1).toLocaleDateString(language, {
        ...COMMON_FIGURES,
        month: 'narrow',
      });

/** How the index went over a day, a week, a month or a year. */
export function TrendChart({ report, period, onHour }: TrendChartProps) {
  const { t, palette, resolvedLanguage } = useSettings();
  const scroller = useRef<ScrollViewInstance>(null);
  /** With the hours before it in sight. */
  const showNow = () =>
    scroller.current?.scrollTo({ x: (report.currentShichenIndex - HOURS_BEFORE) * HOUR_W, animated: false });
  const series = seriesOf(report, period, t);
  const scores = series.map(({ score }) => score);
  const [least, greatest] = [Math.min(...scores), Math.max(...scores)];
  const isToday = period === '今日';
  const axis = axisOf(scores);
  const heightOf = (score: number) => barHeight(score, axis[2], axis[0]);
  return (
    <Plaque>
      <View style={[styles.chart, LEFT_TO_RIGHT]}>
        <View aria-hidden style={styles.axis}>
          {series.length > 0 &&
            axis.map((figure) => (
              <Text
                key={figure}
                size="mark"
                tone="sub"
                style={[styles.figure, { bottom: NAME_H + heightOf(figure) - FIGURE_H / 2 }]}
              >
                {figure}
              </Text>
            ))}
        </View>
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={period === '月'}
          onContentSizeChange={isToday ? showNow : undefined}
          style={styles.scroller}
        >
          <View
            role={isToday ? undefined : 'img'}
            aria-label={
              isToday
                ? undefined
                : tpl(t, '共{n}个记录，最高{greatest}分，最低{least}分，最近{last}分', {
                    n: series.length,
                    greatest,
                    least,
                    last: scores.at(-1) ?? '--',
                  })
            }
            style={[styles.plot, { borderBottomColor: palette.border }]}
          >
            {series.map(({ label, score }, index) => {
              const isNow = isToday && index === report.currentShichenIndex;
              const slot = (
                <>
                  <View
                    style={[
                      styles.bar,
                      {
                        height: heightOf(score),
                        backgroundColor: isNow ? palette.primary : hexToRgba(palette.primary, 0.36),
                      },
                      isNow && styles.now,
                    ]}
                  />
                  <Text
                    size="mark"
                    numberOfLines={1}
                    weight={isNow ? '700' : '400'}
                    tone={isNow ? 'primaryDeep' : 'sub'}
                    style={[styles.name, period === '月' && styles.ahead]}
                  >
                    {isNamed(index, series.length, period) &&
                      (period === '年' ? monthLetter(label, resolvedLanguage) : t(label))}
                  </Text>
                </>
              );
              return isToday ? (
                <Touch
                  key={index}
                  aria-label={tpl(t, '{name}，{score}分，查看详情', {
                    name: t(report.shichen[index].name),
                    score,
                  })}
                  onPress={() => onHour(index)}
                  style={[styles.slot, styles.hour]}
                >
                  {slot}
                </Touch>
              ) : (
                <View key={index} aria-hidden style={[styles.slot, period !== '月' && styles.wide]}>
                  {slot}
                </View>
              );
            })}
          </View>
        </ScrollView>
      </View>
      {isToday && <KeyHours report={report} />}
    </Plaque>
  );
}

function KeyHours({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const { current } = hoursOfNow(report);
  const peak = peakOf(report.shichen);
  return (
    <View style={styles.points}>
      <Text size="detail" weight="600">
        {t('时辰关键节点：')}
      </Text>
      <Text size="detail" tone="sub">
        {`· ${tpl(t, '{name}（{time}）：今日指数峰值 {score}，{meridian}当令', {
          ...peak,
          name: t(peak.name),
          meridian: t(peak.meridian),
        })}`}
      </Text>
      <Text size="detail" tone="sub">
        {`· ${tpl(t, '{name}（{time}）：当前 {score} 分，{desc}', {
          ...current,
          name: t(current.name),
          desc: t(current.desc),
        })}`}
      </Text>
      <Text size="detail" tone="sub">
        {t('· 子时（23:00-01:00）：胆经当令，宜入睡养胆气')}
      </Text>
    </View>
  );
}

const NAME_H = 20;
const FIGURE_H = 12;

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: 8 },
  axis: { width: 22 },
  figure: { position: 'absolute', end: 0, lineHeight: FIGURE_H },
  scroller: { flex: 1 },
  plot: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minWidth: '100%',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  slot: { minWidth: 24, height: 152, alignItems: 'center', justifyContent: 'flex-end' },
  // A finger needs more than the bar: the day goes on sideways.
  hour: { minWidth: HOUR_W },
  wide: { minWidth: 34 },
  bar: { width: 8, borderRadius: 4 },
  now: { width: 10, borderRadius: 5 },
  name: { height: NAME_H, lineHeight: NAME_H, paddingHorizontal: 2, textAlign: 'center' },
  // Wider than its slot: its neighbours have none.
  ahead: { width: 40, marginHorizontal: -8 },
  points: { gap: 4 },
});
