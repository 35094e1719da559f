import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { roleLabel, type StoreMembership } from '../myStores';

type StoreCardProps = {
  store: StoreMembership;
  /** A code that has just been made for this store. */
  inviteCode?: string;
  onScan: () => void;
  onInvite: () => unknown;
  /** Its owner wants to see who and what has access. */
  onAccess: () => void;
};

export function StoreCard({ store, inviteCode, onScan, onInvite, onAccess }: StoreCardProps) {
  const { palette, t } = useSettings();
  const { store_name: name, role, viroza_count = 0, pulse_count = 0 } = store;
  const devices = tpl(t, '镜子 {mirrors} · 脉诊仪 {pulses}', {
    mirrors: viroza_count,
    pulses: pulse_count,
  });
  const canInvite = role === 'owner' || role === 'manager';
  return (
    <Pane>
      <View style={styles.row}>
        <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
          <Icon name="storefront-outline" size={22} tone="primaryDeep" />
        </View>
        <View style={styles.fill}>
          <Text size="heading" weight="700">
            {name}
          </Text>
          <Text size="detail" tone="sub">
            {`${t(roleLabel(role))} · ${devices}`}
          </Text>
        </View>
      </View>
      <View style={styles.actions}>
        <View style={styles.action}>
          <Button
            icon="scan-outline"
            label={t(canInvite ? '扫码绑定镜子' : '扫码登录镜子')}
            onPress={onScan}
          />
        </View>
        {canInvite && (
          <View style={styles.action}>
            <Button kind="quiet" label={t('邀请店员')} onPress={onInvite} />
          </View>
        )}
        {role === 'owner' && (
          <View style={styles.action}>
            <Button kind="quiet" label={t('成员与设备')} onPress={onAccess} />
          </View>
        )}
      </View>
      {inviteCode && (
        <View style={[styles.invite, { backgroundColor: palette.primaryLight }]}>
          <Text size="detail" tone="sub">
            {t('店员邀请码（24 小时有效，仅可用一次）')}
          </Text>
          <Text selectable size="display" weight="700" tone="primaryDeep" style={styles.code}>
            {inviteCode}
          </Text>
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('让店员在「我的门店 → 加入门店」里输入这串码')}
          </Text>
        </View>
      )}
    </Pane>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  seal: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  action: { flexGrow: 1 },
  invite: { alignItems: 'center', gap: 4, padding: 16, borderRadius: 16 },
  code: { letterSpacing: 4 },
  centred: { textAlign: 'center' },
});
