import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';

import type { ZodererAuthor, ZodererIdentity } from '../feed/feedRecords';
import { FRIENDS } from '../feed/feedResources';
import { isDmSent, sendDmMessage } from '../messages/directMessages';
import { ONE_TEXT } from '../messages/dmRecords';

type FriendPickerSheetProps = {
  visible: boolean;
  /** The text that is sent. */
  message: string;
  onClose: () => void;
  /** It has reached one friend. */
  onSent?: () => void;
};

/** Sends a text to fellow members, one after the other. */
export function FriendPickerSheet({ visible, ...picker }: FriendPickerSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet open={visible} title={t('分享给好友')} onClose={picker.onClose}>
      <Text size="detail" tone="sub" numberOfLines={3}>
        {picker.message}
      </Text>
      <Friends {...picker} />
    </Sheet>
  );
}

type Sending = 'sending' | 'sent' | 'waiting';

function Friends({ message, onClose, onSent }: Omit<FriendPickerSheetProps, 'visible'>) {
  const { t } = useSettings();
  const { user } = useAuth();
  const router = useSafeRouter();
  const friends = useResource(FRIENDS);
  const [states, setStates] = useState<Record<string, Sending | undefined>>({});
  const isSending = Object.values(states).includes('sending');

  const send = async (friend: ZodererAuthor) => {
    const show = (state?: Sending) => setStates((all) => ({ ...all, [friend.id]: state }));
    show('sending');
    const { nickname, constitution } = user?.user_metadata ?? {};
    const me: ZodererIdentity = { id: user?.id ?? 'me', nickname: nickname || t('澄岚道友'), constitution };
    const draft = { receiverId: friend.id, content: message, msgType: 'text' } as const;
    const sent = await sendDmMessage(draft, me).catch(() => undefined);
    if (!sent || sent.delivery === 'refused') {
      show(undefined);
      showAlert(t('发送失败'), t(sent ? ONE_TEXT : '请稍后重试'));
      return;
    }
    if (!isDmSent(sent)) {
      show('waiting');
      showAlert(t('网络异常'), t('消息留在本机，联网后自动发出'));
      return;
    }
    show('sent');
    onSent?.();
    showAlert(
      t('已发送'),
      t('已分享给 {{name}}').replace('{{name}}', () => friend.nickname),
    );
  };

  const meetOthers = () => {
    onClose();
    router.push('/zoderer');
  };
  return (
    <Loaded
      resource={friends}
      waiting="正在读取同修名录…"
      empty={
        <Notice icon="people-outline" title={t('还没有互关的同修')}>
          <Button kind="quiet" label={t('去气场找同气相求的人')} onPress={meetOthers} />
        </Notice>
      }
    >
      {(list) =>
        list.map((friend) => (
          <FriendRow
            key={friend.id}
            friend={friend}
            state={states[friend.id]}
            disabled={isSending || !!states[friend.id]}
            onPress={() => void send(friend)}
          />
        ))
      }
    </Loaded>
  );
}

type FriendRowProps = { friend: ZodererAuthor; state?: Sending; disabled: boolean; onPress: () => void };

function FriendRow({ friend, state, disabled, onPress }: FriendRowProps) {
  const { t, palette } = useSettings();
  return (
    <Touch
      aria-label={tpl(t, '发送给{name}', { name: friend.nickname })}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, { borderColor: palette.border }]}
    >
      <UserAvatar uri={friend.avatarUrl} name={friend.nickname} size={40} />
      <View style={styles.who}>
        <Text weight="600" numberOfLines={1}>
          {friend.nickname}
        </Text>
        {!!friend.constitution && (
          <Text size="note" tone="sub" numberOfLines={1}>
            {t(friend.constitution)}
          </Text>
        )}
      </View>
      {state === 'sending' && <ActivityIndicator />}
      {state === 'sent' && <Mark icon="checkmark" words={t('已发送')} />}
      {state === 'waiting' && <Mark icon="time-outline" words={t('待发送')} />}
      {!state && <Icon name="paper-plane-outline" tone="primary" />}
    </Touch>
  );
}

const Mark = ({ icon, words }: { icon: 'checkmark' | 'time-outline'; words: string }) => (
  <View style={styles.mark}>
    <Icon name={icon} size={16} tone="sub" />
    <Text size="detail" tone="sub">
      {words}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  who: { flex: 1 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
