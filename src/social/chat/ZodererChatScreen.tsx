import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { ImageViewerModal } from '@/core/images/ImageViewerModal';
import { isWebAddress } from '@/core/navigation/addresses';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { useResource } from '@/core/requests/useResource';
import { Breath } from '@/core/screen/Breath';
import { KeyboardAvoidingView } from '@/core/screen/keyboard';
import { Screen } from '@/core/screen/Screen';
import { useListPlace } from '@/core/screen/useListPlace';
import { useResponsive } from '@/core/theme/responsive';

import type { ZodererAuthor } from '../feed/feedRecords';
import { memberProfileOf } from '../feed/feedResources';
import { useFollowing } from '../feed/useFollowing';
import { FeedLook, FeedText } from '../look/FeedLook';
import { NameDisc } from '../look/NameDisc';
import { qcStyles } from '../look/qc';
import type { DmMessage } from '../messages/dmRecords';

import { ChatTop } from './ChatTop';
import { clearChat, dmChatWith } from './dmChat';
import { DmComposer } from './DmComposer';
import { MenuSheet } from './MenuSheet';
import { MessageActions } from './MessageActions';
import { MessageBubble, OWN_FILL } from './MessageBubble';
import { strangerRule } from './strangerRule';
import { useCallRecords } from './useCallRecords';
import { useSending } from './useSending';

const LOOK_EVERY_MS = 5000;
const PAUSE_MS = 5 * 60_000;

/** A conversation between the user and one other member. */
export function ZodererChatScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { gutter } = useResponsive();
  const { peerId = '', peerName: givenName } = useSafeSearchParams<'/zoderer-chat'>();
  const chat = useResource(dmChatWith(peerId), { enabled: !!peerId });
  const { data: peer } = useResource(memberProfileOf(peerId), { enabled: !!peerId });
  const following = useFollowing(peerId);
  const sending = useSending(peerId);
  useCallRecords(peerId, sending.sendNext);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [held, setHeld] = useState<DmMessage>();
  const [picture, setPicture] = useState<string>();

  const { reload } = chat;
  useEffect(() => {
    if (!peerId) return;
    const looking = setInterval(() => void reload(), LOOK_EVERY_MS);
    return () => clearInterval(looking);
  }, [peerId, reload]);

  const peerName = peer?.nickname || givenName || t('澄岚同修');
  const { myId = '', messages = [], clearedAt = 0 } = chat.data ?? {};
  const shown = messages.filter(({ createdAt }) => createdAt > clearedAt);
  const list = useRef<FlashListRef<DmMessage>>(null);
  useListPlace(list);
  const count = shown.length;
  useEffect(() => {
    if (count === 0) return;
    // The new message has to be drawn first.
    const drawn = setTimeout(() => void list.current?.scrollToEnd({ animated: false }), 60);
    return () => clearTimeout(drawn);
  }, [count]);

  const { isLimited, onlyMessage } = strangerRule(messages, myId, following.isFollowing);
  const refuseWords = () => {
    if (onlyMessage) showAlert(t('提示'), t('回复或互相关注之前，只能发送一条文字消息'));
    return !!onlyMessage;
  };
  const openFile = ({ mediaUrl }: DmMessage) => {
    if (!mediaUrl) return;
    const fail = () => showAlert(t('提示'), t('文件链接已失效'));
    if (isWebAddress(mediaUrl)) Linking.openURL(mediaUrl).catch(fail);
    else fail();
  };
  const askToClear = () =>
    showAlert(t('清空聊天记录'), t('仅清空本机的会话展示，不影响对方的聊天记录'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('清空'), style: 'destructive', onPress: () => void clearChat(peerId, messages) },
    ]);

  return (
    <FeedLook>
      <Screen scrollable safeAreaEdges={['top', 'left', 'right']}>
        <ChatTop
          peerId={peerId}
          peerName={peerName}
          avatarUrl={peer?.avatarUrl}
          following={following}
          onMore={() => setIsMenuOpen(true)}
        />
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <DmComposer peerName={peerName} sending={sending} isLimited={isLimited} refuseWords={refuseWords}>
            {count > 0 ? (
              <FlashList
                ref={list}
                data={shown}
                keyExtractor={({ id }) => id}
                initialScrollIndex={count - 1}
                keyboardDismissMode="on-drag"
                keyboardShouldPersistTaps="handled"
                showsVerticalScrollIndicator={false}
                contentContainerStyle={{ paddingHorizontal: gutter + 14, paddingVertical: 12 }}
                extraData={[myId, onlyMessage, peerName]}
                renderItem={({ item: msg, index }) => {
                  const before: DmMessage | undefined = shown[index - 1];
                  return (
                    <MessageBubble
                      msg={msg}
                      mine={msg.senderId === myId}
                      showAvatar={before?.senderId !== msg.senderId}
                      showTimeDivider={!before || msg.createdAt - before.createdAt > PAUSE_MS}
                      strangerHint={msg === onlyMessage}
                      peerName={peerName}
                      onImagePress={setPicture}
                      onFilePress={openFile}
                      onLongPress={setHeld}
                    />
                  );
                }}
              />
            ) : chat.data ? (
              <FirstWords peer={peer} peerName={peerName} />
            ) : (
              <Breath />
            )}
          </DmComposer>
        </KeyboardAvoidingView>
      </Screen>
      <MenuSheet
        open={isMenuOpen}
        title={peerName}
        onClose={() => setIsMenuOpen(false)}
        items={[
          {
            label: t('查看主页'),
            icon: 'person-outline',
            run: () => router.push('/zoderer-user', { userId: peerId }),
          },
          { label: t('清空聊天记录'), icon: 'trash-outline', run: askToClear },
        ]}
      />
      <MessageActions message={held} onClose={() => setHeld(undefined)} />
      <ImageViewerModal visible={!!picture} uri={picture} onClose={() => setPicture(undefined)} />
    </FeedLook>
  );
}

/** Stands where nothing has been said yet. */
function FirstWords({ peer, peerName }: { peer?: ZodererAuthor | null; peerName: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.first}>
      <View style={[qcStyles.card, styles.firstCard]}>
        {peer?.avatarUrl ? (
          <UserAvatar uri={peer.avatarUrl} name={peerName} size={64} />
        ) : (
          <LinearGradient colors={OWN_FILL} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.disc}>
            <NameDisc name={peerName} isPeer size={64} tint="#FFFFFF" style={styles.clear} />
          </LinearGradient>
        )}
        <FeedText look="headerTitle">{peerName}</FeedText>
        <FeedText look="actionText">
          {peer?.constitution ? `${t('五行气质')} · ${peer.constitution}` : t('同气相求，养生共修')}
        </FeedText>
        <FeedText look="disclaimer">
          {t('为保障用户沟通安全，未互关的陌生人违规消息可能会被处理，请遵守法律法规和社区规范')}
        </FeedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  first: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  disc: { borderRadius: 32 },
  clear: { backgroundColor: 'transparent' },
  firstCard: { alignItems: 'center', gap: 8, maxWidth: 340, padding: 24 },
});
