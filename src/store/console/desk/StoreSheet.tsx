import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { REACH } from '@/core/theme/responsive';
import { refreshStoreLink, STORE_LINK } from '@/store/account/storeLink';
import { useStoreSession } from '@/store/account/storeLogin';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';
import { Waiting } from '@/store/kit/Waiting';

import { SignIn } from './SignIn';
import { EMPTY_FORM } from './smsForm';
import { StoreSettings } from './StoreSettings';
import { useDesk } from './useDesk';
import { useTicket } from './useTicket';

type StoreSheetProps = { visible: boolean; onClose: () => void };

/** Links the mirror to its store. */
export function StoreSheet({ visible, onClose }: StoreSheetProps) {
  const session = useStoreSession();
  const desk = useDesk();
  const { data, error } = useResource(
    openResource(STORE_LINK, async () => {
      const { notice, ...found } = await refreshStoreLink();
      if (notice) desk.warn(notice);
      return found;
    }),
    { enabled: visible },
  );
  const ticket = useTicket({ onStart: desk.hush });
  const [form, setForm] = useState(EMPTY_FORM);

  const close = () => {
    ticket.drop();
    desk.hush();
    onClose();
  };
  const isOfThisStore = data?.storeId === session?.account.id;
  /** Undefined until it has been read for the store that is logged in. */
  const link = isOfThisStore ? data : undefined;
  const mirror = link?.devices.find(
    ({ deviceType, deviceId, status }) =>
      deviceType === 'viroza' && deviceId === link.deviceId && status === 'active',
  );
  const binding = link && (mirror ? '本机已绑定' : '本机未绑定');
  const titles = session
    ? {
        title: '门店设置',
        subtitle: [session.account.storeName || '门店', binding].filter(Boolean).join(' · '),
      }
    : { title: '商家登录', subtitle: '手机号验证码登录，或门店运营人员用澄岚 APP 扫码授权登录' };
  const isKnown = session ? link || error : session === null;
  return (
    <ConsoleSheet visible={visible} {...titles} onClose={close}>
      {isKnown ? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {session ? (
            <StoreSettings
              session={session}
              devices={link?.devices}
              mirror={mirror}
              desk={desk}
              ticket={ticket}
            />
          ) : (
            <SignIn
              form={form}
              onForm={(change) => setForm((current) => ({ ...current, ...change }))}
              desk={desk}
              ticket={ticket}
            />
          )}
        </ScrollView>
      ) : (
        <Waiting text="正在读取门店信息…" />
      )}
    </ConsoleSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14 * REACH, paddingHorizontal: 22 * REACH, paddingBottom: 30 * REACH },
});
