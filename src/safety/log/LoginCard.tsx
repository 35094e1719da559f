import { StyleSheet, View } from 'react-native';

import { deviceNameIn } from '@/core/devices/deviceRecords';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { SafetyCard, StateBadge } from '../parts/SafetyCard';
import { wallClock } from '../safetyRequests';
import type { LogKind } from './logKind';

export type LoginLogEntry = {
  id: string;
  device?: string;
  is_trusted?: boolean;
  time?: string;
  created_at?: string;
  location?: string;
  ip?: string;
  /** "abnormal_time" for an hour at which people sleep. */
  flag?: string;
  /** "reported" once the user has said that it was somebody else. */
  status?: string;
};

const KINDS = zh({
  current: { text: '本机', tone: 'safe', icon: 'checkmark' },
  known: { text: '已知设备', tone: 'primary', icon: 'checkmark' },
  unknown: { text: '陌生设备', tone: 'danger', icon: 'warning-outline' },
} as const) satisfies Record<LogKind, object>;

type LoginCardProps = { entry: LoginLogEntry; kind: LogKind; onReport: () => Promise<void> };

export function LoginCard({ entry, kind, onReport }: LoginCardProps) {
  const { t } = useSettings();
  const { device, time, created_at, location, ip, flag, status } = entry;
  const isReported = status === 'reported';
  const { text, tone, icon } = KINDS[kind];
  return (
    <SafetyCard icon="phone-portrait-outline" title={device ? deviceNameIn(t, device) : t('未知设备')}>
      <View style={styles.badges}>
        <StateBadge tone={tone} icon={icon} text={t(text)} />
        {flag === 'abnormal_time' && <StateBadge tone="warning" icon="moon-outline" text={t('异常时段')} />}
      </View>
      <Text size="detail" tone="sub">
        {[wallClock(time ?? created_at), location, ip].filter(Boolean).join(' · ')}
      </Text>
      {isReported ? (
        <View style={styles.reported}>
          <Icon name="checkmark-done" size={17} tone="safe" />
          <Text size="detail" tone="sub" style={styles.words}>
            {t('已举报并强制退出该设备')}
          </Text>
        </View>
      ) : (
        kind === 'unknown' && (
          <Button kind="danger" icon="alert-circle-outline" label={t('这不是我')} onPress={onReport} />
        )
      )}
    </SafetyCard>
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  reported: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
