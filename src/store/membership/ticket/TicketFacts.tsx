import { StyleSheet, View } from 'react-native';

import { twoDigits } from '@/almanac/clock';
import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { VIROZA_PURPOSE_LABEL, type VirozaTicketInspection } from '../mirrorTickets';

const DEVICES: Record<string, string | undefined> = zh({ viroza: '澄岚澈影', pulse: '脉诊仪' });
const STATES: Record<string, string | undefined> = zh({
  pending: '待确认',
  confirmed: '已确认',
  expired: '已过期',
  used: '已使用',
});

type TicketFactsProps = { ticket: VirozaTicketInspection; storeName: string };

/** Who asks for what, to be compared with what stands on the mirror. */
export function TicketFacts({ ticket, storeName }: TicketFactsProps) {
  const { t } = useSettings();
  const { device_type: type, device_id: device, purpose, status, seconds_left: left } = ticket;
  const seconds = Math.max(0, Math.floor(left || 0));
  const remaining = {
    minutes: Math.floor(seconds / 60),
    seconds: twoDigits(seconds % 60),
  };
  const facts = {
    门店: storeName,
    设备: [type && t(entryIn(DEVICES, type) ?? type), device].filter(Boolean).join(' · '),
    用途: t(entryIn(VIROZA_PURPOSE_LABEL, purpose) ?? purpose),
    票据状态: t(entryIn(STATES, status) ?? status),
    剩余有效: tpl(t, '{minutes} 分 {seconds} 秒', remaining),
  };
  return (
    <Pane>
      {Object.entries(facts).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text size="body" tone="sub">
            {t(label)}
          </Text>
          <Text size="body" weight="600" style={styles.value}>
            {value || '--'}
          </Text>
        </View>
      ))}
    </Pane>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  value: { flex: 1, textAlign: 'right' },
});
