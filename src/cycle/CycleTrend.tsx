import { StyleSheet, View } from 'react-native';

import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { isReading, type ArchiveRange } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { inReadersFigures } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { CycleFact, Hint, cycleStyles as parts } from './cycleParts';
import { BASAL_TEMP } from './cycleRecords';
import type { MenstrualTrendView } from './trendView';

export const MENSTRUAL_RANGE_LABELS: Record<ArchiveRange, string> = zh({
  day: '日 · 当日',
  week: '周 · 7天',
  month: '月 · 近30天',
  year: '年 · 12个月',
});

/** What was noted in the chosen period. */
export function CycleTrend({ view, range }: { view: MenstrualTrendView; range: ArchiveRange }) {
  const { t } = useSettings();
  const units = useReadersUnits();
  const { avgTemp, avgPain, labels, series, chartTitle } = view;
  const hasPoint = series.some(({ values }) => values.some(isReading));
  return (
    <Group
      title={tpl(t, '{title}（{label}）', {
        title: t('数据趋势分析'),
        label: t(MENSTRUAL_RANGE_LABELS[range]),
      })}
    >
      <View style={parts.content}>
        <CycleFact label={t('每日记录')} value={tpl(t, '{n} 条', { n: view.recordCount })} />
        <CycleFact label={t('体温记录')} value={tpl(t, '{n} 天', { n: view.tempCount })} />
        <CycleFact
          label={t('平均体温')}
          value={avgTemp === undefined ? '--' : `${inReadersFigures(avgTemp)} ${units.unit('℃', BASAL_TEMP)}`}
        />
        <CycleFact
          label={t('平均痛经评分')}
          value={avgPain === undefined ? '--' : tpl(t, '{n} 分', { n: avgPain })}
        />
        <CycleFact label={t('时段内周期')} value={tpl(t, '{n} 次', { n: view.windowCycles.length })} />
        {hasPoint && (
          <>
            <Text size="detail" weight="700" style={styles.title}>
              {chartTitle}
            </Text>
            <ArchiveLineChart labels={labels} series={series} showDots interactive />
            <Hint text={t('按住图表拖动可查看各时间点数值；折线只连接真实记录，未记录日期不补点、不插值')} />
          </>
        )}
        {!series.length && (
          <View style={styles.empty}>
            <Icon name="analytics-outline" size={28} tone="dim" />
            <Text size="body" weight="600" style={styles.centred}>
              {t('该时段暂无真实记录数据')}
            </Text>
            <Text size="note" tone="sub" style={styles.centred}>
              {t('切换上方日 / 周 / 月 / 年，或点击日历日期录入经量、痛经与基础体温')}
            </Text>
          </View>
        )}
      </View>
    </Group>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 6 },
  empty: { alignItems: 'center', gap: 6, paddingVertical: 14 },
  centred: { textAlign: 'center' },
});
