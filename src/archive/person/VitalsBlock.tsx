import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VitalCard } from '@/checkup/metricTrust';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { T } from '@/core/theme/tokens';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { tpl } from '@/i18n/tpl';
import { useVitalAlert } from '@/ring/alerts/vitalAlerts';
import { TELLS_NOBODY_ELSE } from '@/ring/alerts/whoIsTold';

import { ArchiveCard, ArchiveSectionTitle } from '../look/ArchiveCard';
import { ScoreBadge, type ModuleScore } from '../look/ScoreBadge';
import { useArchiveOwner } from '../sections/whose';

import { useVitalUnit } from './useVitalUnit';
import { useVitalVisibility } from './useVitalVisibility';
import { VitalPickerModal } from './VitalPickerModal';
import { offeredSlots } from './vitalSlots';
import {
  asksForEntry,
  FALLBACK_VITAL_TILES,
  statusColorOf,
  vitalTilesOf,
  type VitalTile,
} from './vitalTiles';

type VitalsBlockProps = {
  cards: readonly VitalCard[];
  gender: string | undefined;
  score: ModuleScore | undefined;
  anchorRef?: ComponentProps<typeof View>['ref'];
};

/** The vital signs, each with its latest value. */
export function VitalsBlock({ cards, gender, score, anchorRef }: VitalsBlockProps) {
  const { t } = useSettings();
  const { isSelf } = useArchiveOwner();
  const { visibleKeys, save } = useVitalVisibility();
  const [isPicking, setPicking] = useState(false);
  const tiles = useReadersUnits().asRead(vitalTilesOf(cards, gender, visibleKeys));
  return (
    <ArchiveCard ref={anchorRef}>
      <ArchiveSectionTitle
        icon="fitness-outline"
        title={tpl(t, '实时体征监测（{n}项）', { n: tiles.length })}
        extra={
          <>
            <TextLink size="detail" label={t('管理')} onPress={() => setPicking(true)} />
            {score && <ScoreBadge {...score} />}
          </>
        }
      />
      <View style={styles.content}>
        {isSelf && <CheckupEntry />}
        {isSelf && <AlertEntry />}
        <View style={styles.grid}>
          {(tiles.length ? tiles : FALLBACK_VITAL_TILES).map((tile) => (
            <Tile key={tile.key} tile={tile} isFallback={!tiles.length} />
          ))}
        </View>
        <Text size="mark" tone="sub" style={styles.centred}>
          {t('数据来自您的智能设备，仅供养生参考，不构成医疗诊断')}
        </Text>
      </View>
      <VitalPickerModal
        visible={isPicking}
        cards={offeredSlots(gender)}
        selected={visibleKeys}
        onClose={() => setPicking(false)}
        onSave={save}
      />
    </ArchiveCard>
  );
}

type EntryProps = {
  icon: IconName;
  color: string;
  title: string;
  text: string;
  action: string;
  onPress: () => void;
};

function Entry({ icon, color, title, text, action, onPress }: EntryProps) {
  const { palette } = useSettings();
  const words = useRoomForWords();
  return (
    <Touch onPress={onPress} style={[styles.entry, { backgroundColor: palette.primaryLight }]}>
      <Icon name={icon} size={22} color={color} />
      <View style={words}>
        <Text size="body" weight="700">
          {title}
        </Text>
        <Text size="note" tone="sub">
          {text}
        </Text>
      </View>
      <View style={[styles.action, { backgroundColor: palette.card }]}>
        <Text size="note" weight="700" tone="primaryDeep">
          {action}
        </Text>
      </View>
    </Touch>
  );
}

function CheckupEntry() {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Entry
      icon="pulse"
      color={T.gold}
      title={t('一键微体检')}
      text={t('佩戴已连接设备 · 2分钟获取体征汇总报告')}
      action={t('去测量')}
      onPress={router.to('/vital-checkup')}
    />
  );
}

function AlertEntry() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { enabled, unreadCount, isFamilyTold } = useVitalAlert();
  const text = !enabled
    ? t('已关闭')
    : unreadCount
      ? tpl(t, '{n} 条未读预警', { n: unreadCount })
      : t(isFamilyTold ? '体征异常提醒并通知家人' : TELLS_NOBODY_ELSE);
  return (
    <Entry
      icon="notifications"
      color={unreadCount ? T.danger : T.warning}
      title={t('健康预警')}
      text={text}
      action={enabled ? t('去设置') : t('去开启')}
      onPress={router.to('/vital-alert')}
    />
  );
}

function Tile({ tile, isFallback }: { tile: VitalTile; isFallback: boolean }) {
  const { palette, t } = useSettings();
  const { u } = useUnits();
  const unitText = useVitalUnit();
  const router = useSafeRouter();
  const { isSelf, memberId } = useArchiveOwner();
  const { key, icon, name, value, unit, status, statusText, trend, isPlaceholder } = tile;

  const open = () => {
    if (isSelf && !isFallback && asksForEntry(tile)) router.push('/vital-measure', { metric: key });
    else router.push('/life-archive-metric', { key, ...(!isSelf && { memberId }) });
  };
  const look = isPlaceholder
    ? ({ borderStyle: 'dashed', borderColor: palette.border } as const)
    : { borderColor: 'transparent', backgroundColor: palette.primaryLight };
  return (
    <Touch testID={`vital-${key}`} onPress={open} style={[styles.tile, look]}>
      <View style={styles.tileHead}>
        <Icon name={icon} size={16} tone={isFallback ? 'dim' : 'primary'} />
        <Text size="detail" weight="600" style={styles.fill}>
          {u(t(name))}
        </Text>
        <View
          style={[styles.dot, { backgroundColor: isPlaceholder ? T.textMuted : statusColorOf(status) }]}
        />
      </View>
      <Text size="heading" weight="700" tone={isPlaceholder ? 'dim' : 'text'}>
        {t(value)}
        {!!unit && <Text size="note" tone="sub">{` ${unitText(unit)}`}</Text>}
      </Text>
      <Text size="note" tone="sub">
        {[t(statusText), u(t(trend))].filter(Boolean).join(' · ')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centred: { textAlign: 'center' },
  content: { gap: 10 },
  entry: {
    ...WORDS_ROW,
    minHeight: 60,
    columnGap: 12,
    rowGap: 6,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  action: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: {
    flexGrow: 1,
    flexBasis: '46%',
    maxWidth: '50%',
    minHeight: 96,
    gap: 2,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
  },
  tileHead: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
