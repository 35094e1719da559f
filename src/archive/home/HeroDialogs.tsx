import { ScrollView, StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import type { MemberOverview, ZiwuPeriod } from '@/core/profiles/lifeRecords';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { T } from '@/core/theme/tokens';
import { useServerText } from '@/home/life/stateText';
import { TreasureRows } from '@/home/life/TreasureRows';

import { ratedTitleOf } from './temperament';
import { trendMarkOf } from './trendMark';

type HeroDialogProps = { open: boolean; record: MemberOverview; onClose: () => void };

/** Whose state it is, and of which type they are. */
function useSubtitle({ name, constitution, ...rest }: MemberOverview): string {
  const { t } = useSettings();
  const type = ratedTitleOf({ constitution, ...rest }) && t(constitution?.fullName ?? '');
  return [name, type].filter(Boolean).join(' · ');
}

function DialogHead({ title, subtitle }: { title: string; subtitle: string }) {
  return (
    <View>
      <Text role="heading" size={18} weight="700" style={styles.centred}>
        {title}
      </Text>
      {!!subtitle && (
        <Text size={13} tone="sub" style={styles.centred}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

export function ZiwuDialog({ open, record, onClose }: HeroDialogProps) {
  const { t } = useSettings();
  return (
    <Dialog open={open} label={t('子午流注 · 十二时辰趋势')} onClose={onClose}>
      <DialogHead title={t('子午流注 · 十二时辰趋势')} subtitle={useSubtitle(record)} />
      <ScrollView style={styles.hours} contentContainerStyle={styles.hourList}>
        {record.ziwu?.map((period) => (
          <Hour key={period.name} {...period} />
        ))}
      </ScrollView>
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

function Hour({ name, organ, time, energy, current, desc }: ZiwuPeriod) {
  const { palette, t } = useSettings();
  const serverText = useServerText();
  const tone = current ? 'primary' : 'text';
  return (
    <View style={[styles.hour, { backgroundColor: current ? palette.primaryLight : 'transparent' }]}>
      <View style={styles.hourHead}>
        <Text size={15} weight="700" tone={tone}>
          {t(name)}
        </Text>
        <Text size={12} tone="sub" style={styles.fill}>
          {`${t(organ)} · ${time}`}
        </Text>
        <Text size={15} weight="700" tone={tone}>
          {Math.round(energy)}
        </Text>
      </View>
      <FillBar percent={energy} color={current ? T.gold : '#B8AEE8'} track={palette.border} height={5} />
      <Text size={12} tone="sub">
        {serverText(desc)}
      </Text>
    </View>
  );
}

export function ArchiveStateDialog({ open, record, onClose }: HeroDialogProps) {
  const { palette, t } = useSettings();
  const serverText = useServerText();
  const { value, level = '', trend } = record.lifeIndex ?? {};
  const mark = trendMarkOf(trend);
  return (
    <Dialog open={open} label={t('当前状态')} onClose={onClose}>
      <DialogHead title={t('当前状态')} subtitle={useSubtitle(record)} />
      <View style={[styles.index, { backgroundColor: palette.primaryLight }]}>
        <Text size={44} weight="300" tone="primaryDeep" style={styles.value}>
          {value ?? '--'}
        </Text>
        <View>
          <Text size={13} tone="sub">
            {t('生命指数')}
          </Text>
          <View style={styles.level}>
            <Icon name={mark.icon} size={18} color={mark.color} />
            <Text size={16} weight="600" tone="primaryDeep">
              {t(level)}
            </Text>
          </View>
        </View>
      </View>
      <TreasureRows treasures={record.jingQiShen} />
      <View style={[styles.line, { backgroundColor: palette.border }]} />
      <ScrollView style={styles.details}>
        <Text size={13} weight="600" tone="sub">
          {t('状态详述')}
        </Text>
        <Text size={15} style={styles.reading}>
          {serverText(record.stateText ?? '')}
        </Text>
      </ScrollView>
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  fill: { flex: 1 },
  hours: { maxHeight: 420, flexGrow: 0, flexShrink: 1 },
  hourList: { gap: 2 },
  hour: { gap: 5, paddingVertical: 9, paddingHorizontal: 10, borderRadius: 14 },
  hourHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  index: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 10,
    borderRadius: 22,
  },
  value: { lineHeight: 56 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { height: StyleSheet.hairlineWidth },
  details: { maxHeight: 300, flexGrow: 0, flexShrink: 1 },
  reading: { lineHeight: 25, marginTop: 4 },
});
