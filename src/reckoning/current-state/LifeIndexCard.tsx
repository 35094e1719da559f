import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { INQUIRY_NEEDS } from '@/core/guide/inquiryNeeds';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Plaque } from '@/core/screen/Plaque';
import { Text, useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';
import { TREASURES, type Treasure } from '@/home/life/treasures';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { CurrentState } from './currentStateApi';
import { ShichenChart } from './ShichenChart';

const SPANS = zh([
  { key: 'today', name: '今日' },
  { key: 'week', name: '周' },
  { key: 'month', name: '月' },
] as const);
type Span = (typeof SPANS)[number]['key'];

const BARS: Record<Treasure, { label: string; color: string }> = zh({
  jing: { label: '精力', color: PAINT.spring },
  qi: { label: '气血', color: PAINT.tomato },
  shen: { label: '心神', color: BRAND },
});

type LifeIndexCardProps = { state: CurrentState; /** What the card has room for. */ width: number };

/** The day's score, its way through the double-hours, and the three that make it. */
export function LifeIndexCard({ state, width }: LifeIndexCardProps) {
  const { t } = useSettings();
  const typeSize = useTypeSize();
  const [span, setSpan] = useState<Span>('today');
  const { indexValue, currentIndex, currentPeriod, overview, report } = state;
  const values = overview?.jingQiShen;
  const hours = report?.shichen ?? [];
  const current = hours.length > 1 ? currentPeriod : undefined;
  const scores = hours.length > 1 ? hours.map(({ score }) => score) : [indexValue ?? 0, indexValue ?? 0];

  const explain = () =>
    showAlert(
      t('生命指数'),
      t('综合先天体质、精气神三维、时辰节律与时空环境推演的今日整体生命状态评分（0-100）。'),
    );

  return (
    <Plaque>
      <View style={styles.head}>
        <Text role="heading" size="heading" weight="700">
          {t('生命指数')}
        </Text>
        <IconButton icon="information-circle-outline" label={t('生命指数是什么')} onPress={explain} />
        <View role="tablist" style={styles.spans}>
          {SPANS.map(({ key, name }) => (
            <Touch
              key={key}
              role="tab"
              aria-selected={key === span}
              onPress={() => setSpan(key)}
              style={styles.span}
            >
              <Text
                size="detail"
                weight={key === span ? '700' : '400'}
                tone={key === span ? 'primaryDeep' : 'sub'}
                style={key === span && styles.underlined}
              >
                {t(name)}
              </Text>
            </Touch>
          ))}
        </View>
      </View>
      {span !== 'today' && (
        <Text size="note" tone="sub">
          {t('周 / 月维度汇总即将上线，当前展示今日数据')}
        </Text>
      )}
      <View style={styles.columns}>
        <View>
          <Text size="figure" weight="300" style={[styles.index, { lineHeight: typeSize(60) }]}>
            {indexValue ?? '--'}
          </Text>
          <ShichenChart
            scores={scores}
            highlight={currentIndex}
            width={Math.round(width * 0.54)}
            label={
              current
                ? tpl(t, '十二时辰指数：现在{name}{score}分，最高{greatest}分，最低{least}分', {
                    name: t(current.name),
                    score: current.score,
                    greatest: Math.max(...scores),
                    least: Math.min(...scores),
                  })
                : t('暂无时辰数据')
            }
          />
          {current && (
            <Text size="note" tone="sub">
              {t(current.name)}
            </Text>
          )}
        </View>
        {values ? (
          <JqsBars
            items={TREASURES.map((key) => ({
              label: values[key]?.label || BARS[key].label,
              color: values[key]?.color || BARS[key].color,
              value: values[key]?.value,
            }))}
          />
        ) : (
          <Text size="detail" tone="sub" style={styles.missing}>
            {t('完成一次 AI 探询后展示三维数据')}
          </Text>
        )}
      </View>
      {!values && (
        <Text size="note" tone="sub">
          {t(INQUIRY_NEEDS)}
        </Text>
      )}
    </Plaque>
  );
}

type JqsBarItem = { label: string; value: number | undefined; color: string };

const TRACK = 66;

function JqsBars({ items }: { items: readonly JqsBarItem[] }) {
  const { t, palette } = useSettings();
  return (
    <View style={styles.bars}>
      {items.map(({ label, value, color }) => (
        <View key={label} accessible aria-label={`${t(label)} ${value ?? '--'}`} style={styles.bar}>
          <View style={[styles.track, { backgroundColor: palette.primaryLight }]}>
            <View
              style={[
                styles.fill,
                {
                  height: value === undefined ? 0 : Math.max(8, (TRACK * Math.min(100, value)) / 100),
                  backgroundColor: color,
                },
              ]}
            />
          </View>
          <Text weight="700">{value ?? '--'}</Text>
          <Text size="note" tone="sub">
            {t(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  spans: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  span: { minWidth: 44, minHeight: 44, marginVertical: -8, alignItems: 'center', justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  columns: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 8 },
  index: { letterSpacing: -1 },
  missing: { flex: 1, textAlign: 'right', alignSelf: 'center' },
  bars: { flexDirection: 'row', gap: 10, marginStart: 'auto' },
  bar: { minWidth: 34, alignItems: 'center' },
  track: {
    width: 9,
    height: TRACK,
    marginBottom: 6,
    borderRadius: 5,
    overflow: 'hidden',
    justifyContent: 'flex-end',
  },
  fill: { width: 9, borderRadius: 5 },
});
