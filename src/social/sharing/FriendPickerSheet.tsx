import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';

import { getMyProfileId } from '../feed/feedClient';
import type { ZodererAuthor, ZodererIdentity } from '../feed/feedRecords';
import { fetchFollowList } from '../feed/people';
import { fetchDmConversations } from '../messages/conversations';
import { isDmSent, sendDmMessage } from '../messages/directMessages';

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
      <Text size={13} tone="sub" numberOfLines={3}>
        {picker.message}
      </Text>
      <Friends {...picker} />
    </Sheet>
  );
}

/** Those who follow each other, then those with whom the user has written. */
async function loadFriends(): Promise<ZodererAuthor[]> {
  const me = await getMyProfileId();
  const [mutual, conversations] = await Promise.all([
    me ? fetchFollowList(me, 'mutual') : [],
    fetchDmConversations(),
  ]);
  const friends = new Map<string, ZodererAuthor>();
  for (const person of [...mutual, ...conversations.map(({ peer }) => peer)]) {
    if (person.id) friends.set(person.id, person);
  }
  return [...friends.values()];
}

type Sending = 'sending' | 'sent' | 'waiting';

function Friends({ message, onClose, onSent }: Omit<FriendPickerSheetProps, 'visible'>) {
  const { t } = useSettings();
  const { user } = useAuth();
  const router = useSafeRouter();
  const [friends, setFriends] = useState<ZodererAuthor[]>();
  const [states, setStates] = useState<Record<string, Sending | undefined>>({});
  const isSending = Object.values(states).includes('sending');

  useEffect(() => {
    let isWanted = true;
    void loadFriends().then((found) => isWanted && setFriends(found));
    return () => {
      isWanted = false;
    };
  }, []);

  const send = async (friend: ZodererAuthor) => {
    const show = (state: Sending) => setStates((all) => ({ ...all, [friend.id]: state }));
    show('sending');
    const { nickname, constitution } = user?.user_metadata ?? {};
    const me: ZodererIdentity = { id: user?.id ?? 'me', nickname: nickname || t('澄岚道友'), constitution };
    const sent = await sendDmMessage({ receiverId: friend.id, content: message, msgType: 'text' }, me);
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

  if (!friends) {
    return (
      <View style={styles.state}>
        <ActivityIndicator />
        <Text role="status" size={13} tone="sub">
          {t('正在读取同修名录…')}
        </Text>
      </View>
    );
  }
  if (friends.length === 0) {
    const meetOthers = () => {
      onClose();
      router.push('/zoderer');
    };
    return (
      <View style={styles.state}>
        <Icon name="people-outline" size={40} tone="dim" />
        <Text tone="sub">{t('还没有互关的同修')}</Text>
        <Button kind="quiet" label={t('去气场找同气相求的人')} onPress={meetOthers} />
      </View>
    );
  }
  return (
    <View>
      {friends.map((friend) => (
        <FriendRow
          key={friend.id}
          friend={friend}
          state={states[friend.id]}
          disabled={isSending || !!states[friend.id]}
          onPress={() => send(friend)}
        />
      ))}
    </View>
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
          <Text size={12} tone="sub" numberOfLines={1}>
            {friend.constitution}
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
    <Text size={13} tone="sub">
      {words}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 12, paddingVertical: 28 },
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
