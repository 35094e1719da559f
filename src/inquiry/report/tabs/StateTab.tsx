import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { TREASURE_FILLS } from '@/home/life/lifeOverview';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../../look/GlassCard';
import { ScoreBar } from '../../look/ScoreBar';
import { SourceHead } from '../../look/SourceHead';
import type { InquiryReport } from '../inquiryReport';

import { ReportLines } from './ReportLines';

const PARTS = zh([
  { key: 'jing', name: '精', about: '物质储备', color: TREASURE_FILLS.jing },
  { key: 'qi', name: '气', about: '能量功能', color: TREASURE_FILLS.qi },
  { key: 'shen', name: '神', about: '精神调控', color: TREASURE_FILLS.shen },
] as const);

/** Essence, energy and spirit, and how they balance. */
export function StateTab({ report }: { report: InquiryReport }) {
  const { t } = useSettings();
  const { lifeIndex, level, balance } = report;
  return (
    <>
      <GlassCard>
        <Text weight="700">
          {`${tpl(t, '生命指数：{idx}分', { idx: lifeIndex })} ｜ ${t('评级：')}${t(level)}`}
        </Text>
        <ScoreBar percent={lifeIndex} color={PAINT.amethyst} height={10} />
      </GlassCard>
      <View style={styles.parts}>
        {PARTS.map(({ key, name, about, color }) => (
          <GlassCard key={key} style={styles.part}>
            <Text size="body" weight="700" color={color}>
              {t(name)}
            </Text>
            <Text size="display" weight="700">
              {report[key].score}
            </Text>
            <ScoreBar percent={report[key].score} color={color} />
            <Text size="note" tone="sub" style={styles.centred}>
              {t(about)}
            </Text>
          </GlassCard>
        ))}
      </View>
      <GlassCard>
        <SourceHead title="精气神平衡分析" />
        <Text size="body">{`${tpl(t, '平衡度：{n}分', { n: balance.score })} ｜ ${t(balance.note)}`}</Text>
        <ReportLines
          texts={PARTS.map(({ key, name }) => tpl(t, '{k}指数：{v}', { k: t(name), v: t(report[key].note) }))}
        />
      </GlassCard>
    </>
  );
}

const styles = StyleSheet.create({
  parts: { flexDirection: 'row', gap: 10 },
  part: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 10 },
  centred: { textAlign: 'center' },
});
