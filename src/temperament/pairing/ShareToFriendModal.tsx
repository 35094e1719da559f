import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { DM_CONVERSATIONS } from '@/social/feed/feedResources';
import { useMyIdentity } from '@/social/feed/useMyIdentity';
import { isDmSent, sendDmMessage } from '@/social/messages/directMessages';
import { ONE_TEXT } from '@/social/messages/dmRecords';
import { InAppShareButton } from '@/social/sharing/InAppShareRow';

type ShareToFriendModalProps = { open: boolean; message: string; onClose: () => void };

/** Hands what was found on to the community, or to somebody with whom the user has written. */
export function ShareToFriendModal({ open, message, onClose }: ShareToFriendModalProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('分享给好友')} onClose={onClose}>
      <Text size="detail" tone="sub" numberOfLines={3}>
        {message}
      </Text>
      <InAppShareButton channel="zoderer" message={message} dark onDone={onClose} />
      <Conversations message={message} onClose={onClose} />
      <Button kind="quiet" label={t('取消')} onPress={onClose} />
    </Sheet>
  );
}

function Conversations({ message, onClose }: Omit<ShareToFriendModalProps, 'open'>) {
  const { t, palette } = useSettings();
  const me = useMyIdentity();
  const conversations = useResource(DM_CONVERSATIONS);
  const [sendingTo, setSendingTo] = useState<string>();

  const send = async (receiverId: string) => {
    setSendingTo(receiverId);
    const sent = await sendDmMessage({ receiverId, content: message, msgType: 'text' }, me).catch(() => null);
    setSendingTo(undefined);
    if (!sent || sent.delivery === 'refused')
      return showAlert(t('发送失败'), t(sent ? ONE_TEXT : '请稍后重试'));
    onClose();
    if (isDmSent(sent)) showAlert(t('已发送'), t('配对结论已分享给同修'));
    else showAlert(t('网络异常'), t('消息留在本机，联网后自动发出'));
  };

  return (
    <Loaded
      resource={conversations}
      empty={
        <Text size="detail" tone="sub">
          {t('还没有会话。先在同修主页点「发私信」开启对话，即可把配对结论分享给好友')}
        </Text>
      }
    >
      {(list) =>
        list.map(({ peer }) => (
          <Touch
            key={peer.id}
            disabled={!!sendingTo}
            onPress={() => void send(peer.id)}
            style={[styles.row, { borderColor: palette.border }]}
          >
            <UserAvatar uri={peer.avatarUrl} name={peer.nickname || t('同')} size={40} />
            <Text weight="600" numberOfLines={1} style={styles.name}>
              {peer.nickname}
            </Text>
            {sendingTo === peer.id && <ActivityIndicator />}
          </Touch>
        ))
      }
    </Loaded>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
});
