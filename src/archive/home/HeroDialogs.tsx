import { ScrollView, StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import type { MemberOverview, ZiwuPeriod } from '@/core/profiles/lifeRecords';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { T } from '@/core/theme/tokens';
import { StateHead } from '@/home/life/StateHead';
import { StateDialog } from '@/home/life/StateDialog';
import { useServerText } from '@/home/life/stateText';

import { ratedTitleOf } from './temperament';
import { trendMarkOf } from './trendMark';

type HeroDialogProps = { open: boolean; record: MemberOverview; onClose: () => void };

/** Whose state it is, and of which type they are. */
function useSubtitle({ name, constitution, ...rest }: MemberOverview): string {
  const { t } = useSettings();
  const type = ratedTitleOf({ constitution, ...rest }) && t(constitution?.fullName ?? '');
  return [name, type].filter(Boolean).join(' · ');
}

export function ZiwuDialog({ open, record, onClose }: HeroDialogProps) {
  const { t } = useSettings();
  return (
    <Dialog open={open} label={t('子午流注 · 十二时辰趋势')} onClose={onClose}>
      <StateHead title={t('子午流注 · 十二时辰趋势')} subtitle={useSubtitle(record)} />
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
        <Text weight="700" tone={tone}>
          {t(name)}
        </Text>
        <Text size="note" tone="sub" style={styles.fill}>
          {`${t(organ)} · ${time}`}
        </Text>
        <Text weight="700" tone={tone}>
          {Math.round(energy)}
        </Text>
      </View>
      <FillBar percent={energy} color={current ? T.gold : PAINT.hyacinth} track={palette.border} height={5} />
      <Text size="note" tone="sub">
        {serverText(desc)}
      </Text>
    </View>
  );
}

export function ArchiveStateDialog({ open, record, onClose }: HeroDialogProps) {
  const { t } = useSettings();
  const serverText = useServerText();
  const mark = trendMarkOf(record.lifeIndex?.trend);
  return (
    <StateDialog
      open={open}
      subtitle={useSubtitle(record)}
      state={record}
      trend={<Icon name={mark.icon} size={18} color={mark.color} />}
      textTitle={t('状态详述')}
      text={serverText(record.stateText ?? '')}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hours: { maxHeight: 420, flexGrow: 0, flexShrink: 1 },
  hourList: { gap: 2 },
  hour: { gap: 5, paddingVertical: 9, paddingHorizontal: 10, borderRadius: 14 },
  hourHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
