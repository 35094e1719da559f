import { StyleSheet, View } from 'react-native';

import { isElement, type FiveElement } from '@/almanac/fiveElements';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { RadarChart } from './RadarChart';
import { TypeChips, Inset, ResultPanel } from './ResultPanel';
import { quotationOf, type TemperamentResult } from './temperamentApi';

/** An element's season, direction and colour. */
const ELEMENT_SEASON_LINE: Readonly<Record<FiveElement, string>> = zh({
  木: '春 · 东方 · 苍筤青',
  火: '夏 · 南方 · 朱湛赤',
  土: '长夏 · 中央 · 郁金黄',
  金: '秋 · 西方 · 缟素白',
  水: '冬 · 北方 · 玄渊黑',
});

type SectionProps = { result: TemperamentResult };

export function EnergySection({ result: { radarData } }: SectionProps) {
  const { t } = useSettings();
  return (
    <ResultPanel icon="analytics-outline" title={t('六维能量')}>
      <RadarChart data={radarData} size={280} />
      <View style={styles.legend}>
        {radarData.map(({ name, value }) => (
          <View key={name} style={styles.entry}>
            <View style={styles.dot} />
            <Text size="detail" tone="sub">{`${name}: ${value}`}</Text>
          </View>
        ))}
      </View>
    </ResultPanel>
  );
}

export function ClassificationSection({ result }: SectionProps) {
  const { t } = useSettings();
  const { element, deruDazName = '', stateWord = '', form = '', formRole = '', formDesc = '' } = result;
  const season = ELEMENT_SEASON_LINE[isElement(element) ? element : '木'];
  const cells = [
    { label: t('灵枢原名'), value: `${t(deruDazName)}${t('之人')}` },
    { label: t('五行归属'), value: `${t(element)} · ${t(season)}` },
    { label: t('阴阳五态'), value: t(result.yinyang || result.fullName) },
    { label: t('形态定位'), value: `${t(form)} · ${formRole}` },
  ];
  return (
    <ResultPanel icon="grid-outline" title={t('气质分类')}>
      <View style={styles.grid}>
        {cells.map(({ label, value }) => (
          <Inset key={label} style={styles.cell}>
            <Text size="note" tone="sub">
              {label}
            </Text>
            <Text size="body" weight="600" numberOfLines={4}>
              {value}
            </Text>
          </Inset>
        ))}
      </View>
      <Text size="body" tone="sub">
        {[
          t('《灵枢》状其态为「'),
          t(stateWord),
          t('」。同为'),
          t(element),
          t('形，君岳风雷渊五态各有落点，此型取「'),
          t(form),
          t('」之象 —— '),
          formDesc,
          t('。'),
        ].join('')}
      </Text>
    </ResultPanel>
  );
}

export function ClassicSection({ result }: SectionProps) {
  const { t } = useSettings();
  const { classicText, modernTranslation, sourceText } = result;
  return (
    <ResultPanel icon="book-outline" title={t('典籍依据')}>
      <Inset>
        <Text size="note" tone="primaryDeep">
          {t('《黄帝内经·灵枢·阴阳二十五人》')}
        </Text>
        <Text>{quotationOf(classicText)}</Text>
      </Inset>
      <Text size="body" tone="sub">
        {modernTranslation}
      </Text>
      <View style={styles.source}>
        <View style={styles.line} />
        <Text size="detail" tone="sub" style={styles.grow}>
          {sourceText || classicText}
        </Text>
      </View>
    </ResultPanel>
  );
}

export function SummarySection({ result: { persona, modernDesc, tags } }: SectionProps) {
  const { t } = useSettings();
  return (
    <ResultPanel icon="person-outline" title={t('本人集合分析总结')}>
      <Text size="heading" weight="600">
        {persona}
      </Text>
      <Text tone="sub">{modernDesc}</Text>
      <TypeChips texts={tags} />
    </ResultPanel>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 6 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: T.gold },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  cell: { flexBasis: '45%', flexGrow: 1, gap: 3, padding: 12 },
  source: { flexDirection: 'row', gap: 10 },
  line: { width: 2, borderRadius: 1, backgroundColor: hexToRgba(WHITE, 0.22) },
  grow: { flex: 1 },
});
