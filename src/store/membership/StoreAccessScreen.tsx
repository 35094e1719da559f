import { ScrollView, StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrites } from '@/core/requests/useWrites';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { MY_STORES, roleLabel } from './myStores';
import { dismissMember, releaseDevice, storeAccessOf, type StoreAccess } from './storeAccess';

/** Who and what can open a store's customers: its owner ends that here, also from afar. */
export function StoreAccessScreen() {
  const { t } = useSettings();
  const { storeId = '' } = useSafeSearchParams<'/store-access'>();
  const source = storeAccessOf(storeId);
  const access = useResource(source);
  const ending = useWrites({
    stale: [source, MY_STORES],
    onFailure: (reason) => showAlert(t('操作失败'), t(reason)),
  });

  const askToDismiss = ({ user_id: userId, name }: StoreAccess['members'][number]) =>
    showAlert(
      tpl(t, '把{name}移出门店？', { name: name || t('这位店员') }),
      t('TA 马上看不到本店的客户。TA 扫码登录过的镜子会退出登录，需要由你或店员重新扫码。'),
      [
        { text: t('取消'), style: 'cancel' },
        {
          text: t('移出门店'),
          style: 'destructive',
          onPress: () => void ending.run(userId, () => dismissMember({ storeId, userId })),
        },
      ],
    );
  const askToRelease = ({ id: bindingId }: StoreAccess['devices'][number]) =>
    showAlert(t('解绑这台设备？'), t('它马上打不开本店的客户。要再用，请店主或店长重新扫码绑定。'), [
      { text: t('取消'), style: 'cancel' },
      {
        text: t('解绑'),
        style: 'destructive',
        onPress: () => void ending.run(bindingId, () => releaseDevice({ storeId, bindingId })),
      },
    ]);

  return (
    <Screen>
      <PageHeader title={t('成员与设备')} />
      <ScrollView contentContainerStyle={page.column}>
        <Loaded resource={access}>
          {({ members, devices }) => (
            <>
              <Pane>
                <Text role="heading" size="heading" weight="700">
                  {t('门店成员')}
                </Text>
                {members.map((member) => (
                  <Row
                    key={member.user_id}
                    name={member.name || t('澄岚同修')}
                    detail={[
                      t(roleLabel(member.role)),
                      member.phone_end && tpl(t, '尾号 {digits}', { digits: member.phone_end }),
                      dayOf(member.joined_at),
                    ]}
                  >
                    {!member.is_self && (
                      <Button
                        kind="danger"
                        label={t('移出门店')}
                        busy={ending.busyKeys.has(member.user_id)}
                        onPress={() => askToDismiss(member)}
                      />
                    )}
                  </Row>
                ))}
              </Pane>
              <Pane>
                <Text role="heading" size="heading" weight="700">
                  {t('已绑定的设备')}
                </Text>
                {devices.length === 0 && (
                  <Text size="detail" tone="sub">
                    {t('还没有绑定镜子')}
                  </Text>
                )}
                {devices.map((device) => (
                  <Row
                    key={device.id}
                    name={t(device.device_type === 'viroza' ? '镜子' : '脉诊仪')}
                    detail={[device.device_id.slice(0, 12), dayOf(device.bound_at)]}
                    more={device.logins.map(({ name, at }) =>
                      [name, tpl(t, '登录时间：{v}', { v: dayOf(at) })].filter(Boolean).join(' · '),
                    )}
                  >
                    <Button
                      kind="danger"
                      label={t('解绑')}
                      busy={ending.busyKeys.has(device.id)}
                      onPress={() => askToRelease(device)}
                    />
                  </Row>
                ))}
                <Text size="detail" tone="sub">
                  {t('编号也写在镜子的「门店设置 → 本机镜子」里。镜子丢了、卖了，就在这里解绑。')}
                </Text>
              </Pane>
            </>
          )}
        </Loaded>
      </ScrollView>
    </Screen>
  );
}

const dayOf = (time: string) => fmtDate(new Date(time));

type RowProps = { name: string; detail: string[]; more?: string[]; children: React.ReactNode };

const Row = ({ name, detail, more = [], children }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.words}>
      <Text weight="600">{name}</Text>
      <Text size="detail" tone="sub">
        {[detail.filter(Boolean).join(' · '), ...more].join('\n')}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  words: { flex: 1 },
});
