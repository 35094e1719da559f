import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useResource, type Resource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { FirstRows } from '@/core/screen/frame/Further';
import { zh } from '@/i18n/zh';

import { DeviceNote } from '../devices/DeviceCards';
import { askFirst } from '../parts/askFirst';
import { SafetyPage } from '../parts/SafetyPage';
import {
  actOnSafety,
  LOGIN_DEVICES,
  SAFETY,
  safetyList,
  wallClock,
  type LoginDevice,
} from '../safetyRequests';
import { LoginCard, type LoginLogEntry } from './LoginCard';
import { logKind } from './logKind';

type OperationLogEntry = { id: string; action: string; detail?: string; created_at?: string };

export const LOGINS = safetyList<LoginLogEntry>('login-logs');
export const OPERATIONS = safetyList<OperationLogEntry>('operation-logs');

const TABS = zh([
  { key: 'login', label: '登录记录' },
  { key: 'operation', label: '操作日志' },
] as const);

/** So many fit one below the other. */
const SCREENFUL = 10;

export function SafetyLogScreen() {
  const { t } = useSettings();
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('login');
  // Both tabs load at once, so that neither has to when it is opened.
  const logins = useResource(LOGINS);
  const devices = useResource(LOGIN_DEVICES);
  const operations = useResource(OPERATIONS);
  return (
    <SafetyPage title={zh('登录与操作记录')}>
      <Segments
        label={t('登录与操作记录')}
        options={TABS}
        nameOf={({ label }) => t(label)}
        isChosen={({ key }) => key === tab}
        onChoose={({ key }) => setTab(key)}
      />
      <Text size="detail" tone="sub">
        {tab === 'login' ? t('最近 7 天登录记录') : t('账号安全相关操作记录')}
      </Text>
      {tab === 'login' ? (
        <Logins logins={logins} devices={devices} />
      ) : (
        <Operations operations={operations} />
      )}
    </SafetyPage>
  );
}

type LoginsProps = { logins: Resource<LoginLogEntry[]>; devices: Resource<LoginDevice[]> };

function Logins({ logins, devices }: LoginsProps) {
  const { t } = useSettings();

  const report = ({ id }: LoginLogEntry) =>
    askFirst({
      title: t('确认这不是您的登录？'),
      text: t('将立即强制该设备退出登录，并建议您尽快修改密码'),
      agree: t('这不是我'),
      failure: zh('操作失败'),
      async run() {
        const message = await actOnSafety(`login-logs/${encodeURIComponent(id)}/report`);
        await markStale(SAFETY);
        showAlert(t('已处理'), t(message || '已强制该设备退出登录'));
      },
    });

  return (
    // Whose a login is can only be said once the devices are known.
    <Loaded resource={devices} isEmpty={() => false}>
      {(known) => (
        <Loaded resource={logins} empty={<DeviceNote text={t('暂无登录记录')} />}>
          {(entries) => (
            <FirstRows count={SCREENFUL}>
              {entries.map((entry) => (
                <LoginCard
                  key={entry.id}
                  entry={entry}
                  kind={logKind(entry, known)}
                  onReport={() => report(entry)}
                />
              ))}
            </FirstRows>
          )}
        </Loaded>
      )}
    </Loaded>
  );
}

function Operations({ operations }: { operations: Resource<OperationLogEntry[]> }) {
  const { palette, t } = useSettings();
  return (
    <Loaded resource={operations} empty={<DeviceNote text={t('暂无操作日志')} />}>
      {(entries) => (
        <FirstRows count={SCREENFUL}>
          {entries.map(({ id, action, detail, created_at: time }) => (
            <View
              key={id}
              style={[styles.operation, { backgroundColor: palette.card, borderColor: palette.border }]}
            >
              <View style={[styles.dot, { backgroundColor: palette.primary }]} />
              <View style={styles.words}>
                <Text size="body" weight="700">
                  {t(action)}
                </Text>
                {!!detail && (
                  <Text size="detail" tone="sub">
                    {t(detail)}
                  </Text>
                )}
              </View>
              <Text size="note" tone="sub">
                {wallClock(time)}
              </Text>
            </View>
          ))}
        </FirstRows>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  operation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  dot: { width: 7, height: 7, borderRadius: 4 },
  words: { flex: 1 },
});
