import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { canOpenSettings, openSettings, tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';
import { Screen } from '@/core/screen/Screen';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import {
  PERMISSION_ITEMS,
  PERMISSION_KINDS,
  queryPermission,
  requestPermission,
  type PermissionKind,
  type PermissionState,
} from './permissionItems';

type States = Partial<Record<PermissionKind, PermissionState>>;

const TONES = { granted: 'safe', denied: 'danger', undetermined: 'warning' } as const;

/** One system after the other: some show nothing when they are asked at once. */
async function queryAll(): Promise<States> {
  const states: States = {};
  for (const kind of PERMISSION_KINDS) states[kind] = await queryPermission(kind);
  return states;
}

/** What the system lets the app do, and the ways to change that. */
export function SettingsPermissionsScreen() {
  const { palette, t } = useSettings();
  const [states, setStates] = useState<States>();
  const [asking, setAsking] = useState<PermissionKind>();
  const isSeen = useIsSeen();
  useEffect(() => {
    if (isSeen) void queryAll().then(setStates);
  }, [isSeen]);

  const handleRequest = async (kind: PermissionKind) => {
    const { label } = PERMISSION_ITEMS[kind];
    if (!states?.[kind]?.canAsk) {
      const title = canOpenSettings ? t('需要系统设置') : t('授权未完成');
      return tellToAllow(
        title,
        tpl(t, '「{label}」权限已被系统拒绝，请在系统设置中手动开启', { label: t(label) }),
      );
    }
    setAsking(kind);
    const { status, canAsk } = await requestPermission(kind);
    setAsking(undefined);
    setStates(await queryAll());
    if (status !== 'granted' && !canAsk) {
      tellToAllow(
        t('授权未完成'),
        tpl(t, '「{label}」权限未开启，可稍后前往系统设置开启', { label: t(label) }),
      );
    }
  };

  return (
    <Screen>
      <PageHeader title={t('权限管理')} />
      <View style={styles.page}>
        <View style={[styles.tip, { backgroundColor: palette.primaryLight }]}>
          <Icon name="information-circle-outline" size={18} tone="primaryDeep" />
          <Text size="detail" tone="sub" style={styles.words}>
            {t(
              '澄岚仅在功能需要时申请对应权限。点击「授权」即可发起系统授权弹窗；被拒绝过的权限需在系统设置中开启。',
            )}
          </Text>
        </View>
      </View>
      <Group title={t('系统权限')}>
        {states ? (
          PERMISSION_KINDS.map((kind) => (
            <PermissionRow
              key={kind}
              kind={kind}
              state={states[kind]}
              isAsking={asking === kind}
              onAsk={() => void handleRequest(kind)}
            />
          ))
        ) : (
          <ActivityIndicator style={styles.waiting} />
        )}
      </Group>
      {canOpenSettings && (
        <View style={styles.page}>
          <Button
            kind="quiet"
            icon="settings-outline"
            label={t('前往系统设置管理权限')}
            onPress={openSettings}
          />
        </View>
      )}
      <Group title={t('说明')}>
        <Text size="detail" tone="sub" style={styles.notes}>
          {NOTES.map(t).join('\n')}
        </Text>
      </Group>
    </Screen>
  );
}

const NOTES = zh([
  '· 拒绝某项权限不会影响其他功能的使用，仅对应能力不可用。',
  '· 通知权限用于修炼打卡提醒与档案更新通知，建议开启。',
  '· 相册采用系统级选择器时，应用只能访问你主动选择的图片。',
  '· 位置用于天气和地理分析。只有户外运动时会跟随位置计算路程，安卓手机锁屏后也继续，直到你结束运动。',
]);

type PermissionRowProps = {
  kind: PermissionKind;
  state?: PermissionState;
  isAsking: boolean;
  onAsk: () => void;
};

function PermissionRow({ kind, state, isAsking, onAsk }: PermissionRowProps) {
  const { palette, t } = useSettings();
  const words = useRoomForWords();
  const { icon, label, usage } = PERMISSION_ITEMS[kind];
  const { status } = state ?? { status: 'undetermined' as const };
  const color = palette[TONES[status]];
  const isDenied = status === 'denied';
  return (
    <View
      style={[
        styles.row,
        { borderColor: palette.border },
        kind !== PERMISSION_KINDS.at(-1) && { borderBottomWidth: StyleSheet.hairlineWidth },
      ]}
    >
      <View style={[styles.tile, { backgroundColor: hexToRgba(color, 0.14) }]}>
        <Icon name={icon} size={18} color={color} />
      </View>
      <View style={[styles.words, words]}>
        <Text weight="600">{t(label)}</Text>
        <Text size="note" tone="sub">
          {t(usage)}
        </Text>
      </View>
      {status === 'granted' ? (
        <View style={[styles.badge, { backgroundColor: hexToRgba(color, 0.14) }]}>
          <Text size="note" weight="600" tone="safe">
            {t('已授权')}
          </Text>
        </View>
      ) : (
        <Touch
          disabled={isAsking}
          aria-busy={isAsking}
          onPress={onAsk}
          style={[
            styles.ask,
            { backgroundColor: isDenied ? hexToRgba(palette.danger, 0.12) : palette.primaryLight },
          ]}
        >
          {isAsking ? (
            <ActivityIndicator size="small" />
          ) : (
            <Text size="detail" weight="700" tone={isDenied ? 'danger' : 'primaryDeep'}>
              {isDenied ? t('去开启') : t('授权')}
            </Text>
          )}
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    marginTop: 14,
  },
  tip: { flexDirection: 'row', gap: 10, padding: 14, borderRadius: 16 },
  words: { flex: 1, gap: 2 },
  waiting: { paddingVertical: 40 },
  notes: { padding: 16 },
  row: { ...WORDS_ROW, gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  tile: { width: 36, height: 36, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  badge: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 12 },
  ask: {
    minWidth: 68,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
  },
});
