import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { DEVICE_UI_ENABLED } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { REACH } from '@/core/theme/responsive';
import { bindDevice, unbindDevice, type StoreDeviceBinding } from '@/store/account/storeDevices';
import { reloadStoreLink } from '@/store/account/storeLink';
import { logOut } from '@/store/account/storeLogin';
import { getDeviceId, type StoreSession } from '@/store/account/storeSession';
import { clearCustomersOf } from '@/store/customers/archive/customerList';
import { syncWithCloud } from '@/store/customers/cloud/customerCloud';
import { GhostBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { SectionTitle } from '@/store/kit/SectionTitle';
import { useNow } from '@/store/kit/useNow';

import { useStaffOnly, type StaffOnly } from '../staff/useStaffOnly';
import { BackupCard } from './BackupCard';
import { DeskWord } from './DeskWord';
import { PulseDevices } from './PulseDevices';
import { sessionLine } from './sessionLine';
import { TicketCard } from './TicketCard';
import { UpdateRow } from './UpdateRow';
import type { Desk } from './useDesk';
import type { Ticket } from './useTicket';

type StoreSettingsProps = {
  session: StoreSession;
  /** What the store has registered; undefined when that could not be read. */
  devices: StoreDeviceBinding[] | undefined;
  /** This mirror's own binding. */
  mirror: StoreDeviceBinding | undefined;
  desk: Desk;
  ticket: Ticket;
};

export function StoreSettings({ session, devices, mirror, desk, ticket }: StoreSettingsProps) {
  const { storeName, phone } = session.account;
  const leave = async () => {
    ticket.drop();
    desk.hush();
    await logOut();
  };
  const { staffOnly, staffSheet } = useStaffOnly();
  return (
    <>
      {staffSheet}
      <Card>
        <View style={styles.row}>
          <View style={styles.words}>
            <ConsoleText size="heading" weight="700">
              {storeName || '门店'}
            </ConsoleText>
            <ConsoleText size="detail" tone="sub">
              {phone || '门店账号'}
            </ConsoleText>
          </View>
          <Pill tone="green" text="已登录" />
        </View>
        <View style={styles.row}>
          <SessionLine session={session} />
          <GhostBtn tone="mute" icon="log-out-outline" label="退出登录" onPress={() => staffOnly(leave)} />
        </View>
      </Card>

      <SectionTitle
        text="本机镜子"
        right={
          <ConsoleText size="note" tone="dim">
            {session.deviceId?.slice(0, 12)}
          </ConsoleText>
        }
      />
      {devices ? (
        <MirrorCard session={session} mirror={mirror} desk={desk} ticket={ticket} staffOnly={staffOnly} />
      ) : (
        <Card>
          <View style={styles.row}>
            <ConsoleNews size="body" tone="sub" style={styles.words}>
              没能读到本机的绑定状态，请检查网络后重试
            </ConsoleNews>
            <GhostBtn icon="refresh" label="重试" onPress={reloadStoreLink} />
          </View>
        </Card>
      )}
      {DEVICE_UI_ENABLED && devices && (
        <PulseDevices session={session} devices={devices} desk={desk} staffOnly={staffOnly} />
      )}

      <SectionTitle text="客户档案备份" />
      <BackupCard desk={desk} staffOnly={staffOnly} />
      <SectionTitle text="换人登录本镜" />
      <TicketCard ticket={ticket} storeName={storeName} />
      <UpdateRow />
      <DeskWord word={desk.word} />
      <ConsoleText size="note" tone="dim">
        账号只用于门店身份与设备连通；客户健康档案的授权由客户本人在澄岚 APP 内确认，门店不能代授权。
      </ConsoleText>
    </>
  );
}

const SessionLine = ({ session }: { session: StoreSession }) => (
  <ConsoleText size="detail" tone="sub" style={styles.words}>
    {sessionLine(session, useNow(1000))}
  </ConsoleText>
);

type MirrorCardProps = Omit<StoreSettingsProps, 'devices'> & { staffOnly: StaffOnly };

function MirrorCard({ session, mirror, desk, ticket, staffOnly }: MirrorCardProps) {
  const bind = () =>
    desk.attempt(async () => {
      await bindDevice(session.session, { deviceId: await getDeviceId(), deviceType: 'viroza' });
      await reloadStoreLink();
    });
  const release = (binding: StoreDeviceBinding, { clears }: { clears: boolean }) =>
    desk.attempt(async () => {
      if (clears) {
        const { ok, hint } = await syncWithCloud();
        // Whoever is nowhere else would be lost.
        if (!ok) throw new Error(`没有解绑，客户档案也都还在。${hint}`);
      }
      const { already } = await unbindDevice(session.session, binding);
      ticket.drop();
      const isCleared = !clears || (await clearCustomersOf(session.account.id));
      await logOut();
      await reloadStoreLink();
      if (!isCleared) throw new Error('已解绑，但客户档案没能从本机清除。转让前请重新绑定，再清除一次。');
      return already ? '本机此前已解绑，现已退出登录' : '已解绑本机并退出登录，如需继续使用请重新扫码绑定';
    });
  const askToRelease = (binding: StoreDeviceBinding) =>
    showAlert(
      '解绑这台镜子？',
      `解绑后「${session.account.storeName || '本店'}」不再拥有本机，本机会立即退出登录。如要恢复，请让店员用澄岚 APP 重新扫码绑定。\n\n转让或卖掉这台机器前，请一起清除本机的客户档案：门店云端的档案会保留，只存在本机的报告就找不回来了。`,
      [
        { text: '取消', style: 'cancel' },
        { text: '只解绑', onPress: () => void release(binding, { clears: false }) },
        { text: '解绑并清除', style: 'destructive', onPress: () => void release(binding, { clears: true }) },
      ],
    );

  return (
    <Card tone={mirror ? 'green' : 'plain'}>
      <View style={styles.row}>
        <View style={styles.words}>
          <ConsoleText size="heading" weight="600">
            澄岚澈影 · 商家版
          </ConsoleText>
          <ConsoleText size="detail" tone="sub">
            {mirror
              ? ['已绑定', mirror.boundAt && fmtDate(new Date(mirror.boundAt))].filter(Boolean).join(' · ')
              : '未绑定：绑定后才能给客户出示授权码'}
          </ConsoleText>
        </View>
        {mirror ? (
          <>
            <Pill tone="green" text="已绑定" />
            <GhostBtn
              tone="danger"
              label="解绑"
              disabled={desk.isBusy}
              onPress={() => staffOnly(() => askToRelease(mirror))}
            />
          </>
        ) : (
          <GhostBtn icon="link-outline" label="绑定本机" disabled={desk.isBusy} onPress={bind} />
        )}
      </View>
      {mirror && (
        <ConsoleText size="note" tone="dim">
          {
            '换门店或转让这台机器时，先在这里解绑：解绑会把本机从当前门店释放，并同时退出本机登录，也可以一起清除本机的客户档案；之后用澄岚 APP 重新扫码绑定即可。'
          }
        </ConsoleText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 * REACH },
  words: { flex: 1, gap: 2 },
});
