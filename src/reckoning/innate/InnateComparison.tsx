import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text, useTypeSize } from '@/core/screen/Text';
import type { Palette } from '@/core/theme/palettes';
import { hexToRgba } from '@/core/theme/skins';
import { listed } from '@/i18n/joined';
import { isZhLang } from '@/i18n/languageGroups';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { EnergyBar } from '@/reckoning/look/EnergyBar';
import { AddButton, GOLD, PlanButton, type Plan } from '@/reckoning/look/PlanButton';

import type { InnateBirthChart } from './innateChart';
import { MatchLine } from './InnateSummary';
import {} from './innateWords';

type InnateComparisonProps = {
  reading: InnateBirthChart;
  comparison: NonNullable<InnateBirthChart['comparison']>;
  plan: Plan;
  onShare: () => unknown;
};

/** What the user was born as beside what they are now. */
export function InnateComparison({ reading, comparison, plan, onShare }: InnateComparisonProps) {
  const { t, palette, resolvedLanguage } = useSettings();
  const labelWidth = useTypeSize()(isZhLang(resolvedLanguage) ? 38 : 74);
  const { innateConstitution, innateWuxingEnergy, dominantWuxing } = reading;
  const { currentConstitution, currentEnergy, detail, energySimilarity } = comparison;
  const nowOf = (element: string) => currentEnergy.find((one) => one.element === element)?.value ?? 0;
  return (
    <>
      <Plaque edge={hexToRgba(GOLD, 0.4)}>
        <Text weight="600" tone="primaryDeep">
          {tpl(t, '先天体质：{wx} · {title}', {
            wx: t(detail.wuxing.innate),
            title: t(innateConstitution.title),
          })}
        </Text>
        <Text weight="600" tone="safe">
          {tpl(t, '当下气质：{wx} · {title}', {
            wx: t(detail.wuxing.current),
            title: t(currentConstitution.title),
          })}
        </Text>
        <MatchLine comparison={comparison} />
      </Plaque>

      <Plaque title={t('五行能量对比')} icon="bar-chart-outline">
        <View style={styles.legend}>
          <Key color={palette.primaryDeep} name={t('先天')} />
          <Key color={palette.safe} name={t('当下')} />
        </View>
        {innateWuxingEnergy.map(({ element, value }, index) => (
          <View key={element} style={styles.pair}>
            <EnergyBar
              label={tpl(t, '{el}·先', { el: t(element) })}
              labelWidth={labelWidth}
              value={value}
              color={palette.primaryDeep}
              delay={100 * index}
            />
            <EnergyBar
              label={tpl(t, '{el}·今', { el: t(element) })}
              labelWidth={labelWidth}
              value={nowOf(element)}
              color={palette.safe}
              delay={100 * index + 60}
            />
          </View>
        ))}
        <Text size="detail" tone="sub">
          {tpl(t, '能量相似度 {sim}% ｜ 先天{wx1}旺 · 当下{wx2}显，您正在转化能量', {
            sim: energySimilarity,
            wx1: t(dominantWuxing),
            wx2: t(currentConstitution.element),
          })}
        </Text>
      </Plaque>

      <DimensionTable reading={reading} comparison={comparison} />

      <Plaque title={t('命理师解读')} icon="chatbubble-ellipses-outline">
        <Text>{t(comparison.interpretation)}</Text>
      </Plaque>

      <View style={styles.actions}>
        <AddButton
          kind="primary"
          testID="innate-add-plan-btn"
          plan={plan}
          label={t('加入养生计划')}
          added={t('已加入·查看')}
        />
        <PlanButton icon="share-social" label={t('分享对比卡')} onPress={onShare} />
      </View>
    </>
  );
}

const Key = ({ color, name }: { color: string; name: string }) => (
  <View style={styles.key}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text size="note" tone="sub">
      {name}
    </Text>
  </View>
);

type DimensionTableProps = Pick<InnateComparisonProps, 'reading' | 'comparison'>;

function DimensionTable({ reading: { riZhu }, comparison }: DimensionTableProps) {
  const { t, palette } = useSettings();
  const { detail, currentConstitution } = comparison;
  const rows = [
    { name: t('五行体质'), ...detail.wuxing },
    { name: t('日主'), innate: t(riZhu.stem) + t(riZhu.wuxing), current: '——', change: 'stable' },
    {
      name: t('喜用神'),
      innate: listed(t, riZhu.xiYongShen),
      current: currentConstitution.element,
      change: 'transforming',
    },
    { name: t('核心优势'), ...detail.strength },
    { name: t('薄弱环节'), ...detail.weakness },
  ];
  return (
    <Plaque title={t('各维度对比')} icon="grid-outline">
      <View>
        <View style={styles.row}>
          {[t('维度'), t('先天'), t('当下'), t('变化')].map((name, column) => (
            <Text key={name} size="note" tone="sub" style={COLUMNS[column]}>
              {name}
            </Text>
          ))}
        </View>
        {rows.map(({ name, innate, current, change }) => (
          <View key={name} style={[styles.row, styles.ruled, { borderTopColor: palette.border }]}>
            <Text size="detail" weight="600" tone="primaryDeep" style={COLUMNS[0]}>
              {name}
            </Text>
            <Text size="detail" style={COLUMNS[1]}>
              {t(innate)}
            </Text>
            <Text size="detail" style={COLUMNS[2]}>
              {t(current)}
            </Text>
            <View style={COLUMNS[3]}>
              <ChangeIcon change={change} />
            </View>
          </View>
        ))}
      </View>
    </Plaque>
  );
}

const CHANGES: Readonly<Record<string, { icon: IconName; tone: keyof Palette; name: string }>> = zh({
  stable: { icon: 'remove-circle-outline', tone: 'dim', name: '未变' },
  evolving: { icon: 'sparkles', tone: 'warning', name: '生长中' },
  shifting: { icon: 'warning-outline', tone: 'warning', name: '偏移' },
});
const TRANSFORMING = zh({ icon: 'sync', tone: 'safe', name: '转化中' } as const);

function ChangeIcon({ change }: { change: string }) {
  const { t } = useSettings();
  const { icon, tone, name } = entryIn(CHANGES, change) ?? TRANSFORMING;
  return (
    <View role="img" aria-label={t(name)}>
      <Icon name={icon} size={17} tone={tone} />
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: 16 },
  key: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  pair: { gap: 3, paddingBottom: 4 },
  actions: { flexDirection: 'row', gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40, paddingVertical: 6 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  name: { flex: 1.2 },
  cell: { flex: 1 },
  change: { width: 48, alignItems: 'center', textAlign: 'center' },
});

const COLUMNS = [styles.name, styles.cell, styles.cell, styles.change];
