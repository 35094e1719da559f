import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { Resource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { FindingCard } from '../findings/FindingCard';
import type { PulseDailySlot } from '../pulse/pulseApi';
import { pulseIn } from '../pulse/pulseRecord';
import { useLocalizedText } from './localizedText';

type PulseSlotsCardProps = { slots: Resource<readonly PulseDailySlot[]>; onToday: () => void };

/** The pulse of a day in its three parts. */
export function PulseSlotsCard({ slots, onToday }: PulseSlotsCardProps) {
  const { t } = useSettings();
  return (
    <FindingCard
      icon="time-outline"
      title={t('今日脉象 · 早 / 中 / 晚')}
      extra={<TextLink size="detail" label={t('回到今天')} onPress={onToday} />}
    >
      <Text size="note" tone="sub">
        {t(
          '每个时段只保留一次记录：该时段内已有测量则直接采用最近一条；没有测量但戒指有实测体征（心率/HRV）时，按戒指数据自动补采一次；戒指没有数据的时段保持未采集，不凭空生成。',
        )}
      </Text>
      {slots.isLoading && (
        <Text size="detail" tone="sub">
          {t('正在读取今日时段记录…')}
        </Text>
      )}
      {!slots.isLoading && (
        <Loaded resource={slots}>
          {(all) => (
            <>
              {all.map((slot) => (
                <SlotRow key={slot.key} slot={slot} />
              ))}
              {all.every(({ collected }) => collected) && (
                <Text size="detail" weight="600" tone="primaryDeep">
                  {t('今天早/中/晚三段都已记录，明日重新开始。')}
                </Text>
              )}
            </>
          )}
        </Loaded>
      )}
    </FindingCard>
  );
}

const SLOT_NAMES = zh({ morning: '早间', noon: '午间', evening: '晚间' });

function SlotRow({ slot }: { slot: PulseDailySlot }) {
  const { palette } = useSettings();
  const { t, isChinese } = useLocalizedText();
  const { key, label, window, collected, source, count, note } = slot;
  const record = collected ? slot.record : undefined;
  const measured = source === 'ring' ? t('戒指自动采集') : t('手动测量') + (count > 1 ? ` ×${count}` : '');
  return (
    <View
      style={[
        styles.row,
        { borderColor: palette.border },
        collected && { backgroundColor: palette.primaryLight, borderColor: 'transparent' },
      ]}
    >
      <View
        style={[
          styles.badge,
          { backgroundColor: collected ? fillOf(palette.primary) : palette.primaryLight },
        ]}
      >
        <Text size="detail" weight="700" tone="sub" style={collected && styles.white}>
          {isChinese ? label : t(entryIn(SLOT_NAMES, key) ?? SLOT_NAMES.evening)}
        </Text>
      </View>
      <View style={styles.fill}>
        <Text size="body" weight="600" numberOfLines={1}>
          {record ? `${pulseIn(t, record.primaryPulse)} · ${t(record.syndrome)}` : t('未采集')}
        </Text>
        <Text size="note" tone="sub">
          {`${window} · ${collected ? measured : t(note)}`}
        </Text>
      </View>
      <Text size={record ? 'heading' : 'note'} weight="700" tone={record ? 'primaryDeep' : 'dim'}>
        {record ? record.healthScore : t('待采集')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 16, borderWidth: 1 },
  badge: {
    minWidth: 36,
    minHeight: 36,
    paddingHorizontal: 8,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { color: WHITE },
  fill: { flex: 1 },
});
