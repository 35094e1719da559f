import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../../look/GlassCard';
import { DATA_SOURCE_COLORS } from '../../look/inquiryPalette';
import type { InquiryReport } from '../inquiryReport';
import { ZoneChart } from '../ZoneChart';

import { ReportLines } from './ReportLines';
import { IconHead } from './IconHead';

const EXAMINATIONS = zh([
  {
    key: 'vision',
    icon: 'eye-outline',
    title: '望诊 · 舌面手象',
    tag: 'AI望诊',
    color: DATA_SOURCE_COLORS.vision,
    noNote: '本次未提供望诊采集说明',
    noItems: '本次未采集望诊影像（此源缺失，按中性处理）',
  },
  {
    key: 'voice',
    icon: 'mic-outline',
    title: '闻诊 · 声音',
    tag: '闻诊·声',
    color: BRAND,
    noNote: '本次未提供声音采集说明',
    noItems: '本次未采集声音（此源缺失，按中性处理）',
  },
  {
    key: 'smell',
    icon: 'flower-outline',
    title: '闻诊 · 气味（五臭）',
    tag: '闻诊·气',
    color: PAINT.candle,
    noNote: '本次未提供气味采集说明',
    noItems: '本次未采集气味（此源缺失，按中性处理）',
  },
] as const);

/** What was seen, heard and smelled. */
export function SensingTab({ report }: { report: InquiryReport }) {
  const { t } = useSettings();
  return EXAMINATIONS.map(({ key, icon, title, tag, color, noNote, noItems }) => {
    const { note, items = [] } = report.sensing?.[key] ?? {};
    return (
      <GlassCard key={key}>
        <IconHead icon={icon} title={title} tag={tag} color={color} />
        <Text size="body" tone="sub">
          {t(note || noNote)}
        </Text>
        {items.length > 0 && <ReportLines texts={items.map(t)} />}
        {!items.length && !note && (
          <Text size="detail" tone="sub">
            {t(noItems)}
          </Text>
        )}
        {key === 'vision' && (
          <View style={styles.charts}>
            <ZoneChart picture="tongueBottom" caption="舌底分区（舌下络脉）" />
            <ZoneChart picture="handBack" caption="手背分区（掌骨关节）" />
          </View>
        )}
        {key === 'smell' && (
          <Text size="note" tone="sub">
            {t('五臭出自《素问》：臊入肝、焦入心、香入脾、腥入肺、腐入肾，为闻诊辨证参考。')}
          </Text>
        )}
      </GlassCard>
    );
  });
}

const styles = StyleSheet.create({ charts: { flexDirection: 'row', gap: 12, marginTop: 4 } });
