import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { ImageViewerModal } from '@/core/images/ImageViewerModal';
import { VARIANT } from '@/core/config/variant';
import { isWebAddress } from '@/core/navigation/addresses';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { useResource } from '@/core/requests/useResource';
import { KeyboardAvoidingView } from '@/core/screen/frame/keyboard';
import { Loaded } from '@/core/screen/Loaded';
import { useEvery } from '@/core/screen/presence/useEvery';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';
import { Screen } from '@/core/screen/Screen';
import { TextLink } from '@/core/screen/TextLink';
import { WHITE } from '@/core/theme/tokens';

import type { ZodererAuthor } from '../feed/feedRecords';
import { memberProfileOf, retryFailed } from '../feed/feedResources';
import { FeedLook, FeedText } from '../look/FeedLook';
import { MenuSheet } from '../look/MenuSheet';
import { NameDisc } from '../look/NameDisc';
import { useQcStyles } from '../look/feedColors';
import { TO_VIOLET } from '../look/qc';
import { ONE_TEXT, type DmMessage } from '../messages/dmRecords';
import { isSimulatedProfile, NO_PERSON } from '../messages/simulatedPeers';
import { useSilencing } from '../people/useSilencing';

import { ChatTop } from './ChatTop';
import { clearChat, dmChatWith, type DmChat } from './dmChat';
import { DmComposer } from './DmComposer';
import { DmList } from './DmList';
import { MessageActions } from './MessageActions';
import { strangerRule } from './strangerRule';
import { useCallRecords } from './useCallRecords';
import { useMessagesSaid } from './useMessagesSaid';
import { useSending } from './useSending';

const LOOK_EVERY_MS = 5000;

/** A conversation between the user and one other member. */
export function ZodererChatScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { peerId = '', peerName: givenName } = useSafeSearchParams<'/zoderer-chat'>();
  const chat = useResource(dmChatWith(peerId), { enabled: !!peerId });
  const { data: peer } = useResource(memberProfileOf(peerId), { enabled: !!peerId });
  const sending = useSending(peerId);
  useCallRecords(peerId, sending.send);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [held, setHeld] = useState<DmMessage>();
  const [picture, setPicture] = useState<string>();

  const isSeen = useIsSeen();
  useEvery(LOOK_EVERY_MS, () => void chat.reload().then(retryFailed), !!peerId && isSeen);

  const peerName = peer?.nickname || givenName || t('澄岚同修');
  const messages = chat.data?.messages ?? [];
  useMessagesSaid(chat.data && shownOf(chat.data), peerId, peerName);
  const { tie, isSilenced, isGone, item: silencing } = useSilencing({ id: peerId, name: peerName });
  const { mayCall, isLimited, onlyMessage } = strangerRule(messages, peerId, tie);
  const refuses = (what: 'words' | 'media') => {
    const isOne = what === 'words' ? !!onlyMessage : isLimited;
    if (isOne) showAlert(t('提示'), t(ONE_TEXT));
    if (tie === 'barred') showAlert(t('提示'), t('孩子的账号只和家人互相联系'));
    return isOne || tie === 'barred';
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

  // On a store's mirror nobody signs in: what one customer wrote would stand there for the next.
  const said = (
    <Loaded
      resource={chat}
      isEmpty={(loaded) => shownOf(loaded).length === 0}
      empty={<FirstWords peer={peer} peerName={peerName} isRelative={tie === 'relative'} />}
    >
      {(loaded) => (
        <DmList
          messages={shownOf(loaded)}
          peerId={peerId}
          peerName={peerName}
          onlyMessage={onlyMessage}
          onImagePress={setPicture}
          onFilePress={openFile}
          onLongPress={setHeld}
        />
      )}
    </Loaded>
  );
  return (
    <FeedLook>
      <Screen scrollable safeAreaEdges={['top', 'left', 'right']}>
        <ChatTop
          peerId={peerId}
          peerName={peerName}
          avatarUrl={peer?.avatarUrl}
          tie={isGone ? undefined : tie}
          // Who is no person does not answer a call.
          mayCall={mayCall && !isSilenced && !isGone && !isSimulatedProfile(peerId)}
          onMore={() => setIsMenuOpen(true)}
        />
        {isSimulatedProfile(peerId) && (
          <View style={styles.line}>
            <FeedText look="nickname" style={styles.centred}>
              {t(NO_PERSON)}
            </FeedText>
          </View>
        )}
        {isGone && (
          <View style={styles.line}>
            <FeedText look="actionText">{t('对方已注销，收不到新消息')}</FeedText>
          </View>
        )}
        {isSilenced && (
          <View style={styles.line}>
            <FeedText look="actionText">{t('你已不再接收 TA 的消息')}</FeedText>
            <TextLink label={t('恢复接收')} onPress={silencing.run} />
          </View>
        )}
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          {VARIANT === 'viroza' || isGone ? (
            said
          ) : (
            <DmComposer peerName={peerName} sending={sending} isLimited={isLimited} refuses={refuses}>
              {said}
            </DmComposer>
          )}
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
          // On a store's mirror nobody signs in.
          ...(VARIANT === 'viroza' ? [] : [silencing]),
        ]}
      />
      <MessageActions message={held} onClose={() => setHeld(undefined)} />
      <ImageViewerModal visible={!!picture} uri={picture} onClose={() => setPicture(undefined)} />
    </FeedLook>
  );
}

/** What waits is no part of what was cleared. */
const shownOf = ({ messages, clearedAt }: DmChat) =>
  messages.filter(({ delivery, createdAt }) => delivery || createdAt > clearedAt);

/** Stands where nothing has been said yet. */
type FirstWordsProps = { peer?: ZodererAuthor | null; peerName: string; isRelative: boolean };

function FirstWords({ peer, peerName, isRelative }: FirstWordsProps) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  return (
    <View style={styles.first}>
      <View style={[qcStyles.card, styles.firstCard]}>
        {peer?.avatarUrl ? (
          <UserAvatar uri={peer.avatarUrl} name={peerName} size={64} />
        ) : (
          <LinearGradient colors={TO_VIOLET} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.disc}>
            <NameDisc name={peerName} isPeer size={64} tint={WHITE} style={styles.clear} />
          </LinearGradient>
        )}
        <FeedText look="headerTitle">{peerName}</FeedText>
        <FeedText look="actionText">
          {peer?.constitution ? `${t('五行气质')} · ${t(peer.constitution)}` : t('同气相求，养生共修')}
        </FeedText>
        {!isRelative && (
          <FeedText look="disclaimer">
            {t('为保障用户沟通安全，未互关的陌生人违规消息可能会被处理，请遵守法律法规和社区规范')}
          </FeedText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  centred: { flexShrink: 1, textAlign: 'center' },
  first: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  disc: { borderRadius: 32 },
  clear: { backgroundColor: 'transparent' },
  firstCard: { alignItems: 'center', gap: 8, maxWidth: 340, padding: 24 },
});
