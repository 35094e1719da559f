import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useConsultChoice } from '@/core/profiles/useConsultChoice';
import { KeyboardAvoidingView } from '@/core/screen/frame/keyboard';
import { IconButton } from '@/core/screen/IconButton';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { useAuth } from '@/core/session/AuthProvider';
import { VoicePulseOverlay } from '@/core/voice/VoicePulseOverlay';

import { useLeftCall } from './call/leftCall';
import { ChatLayers } from './ChatLayers';
import { readChatSettings, useChatSettings } from './chatSettings';
import { ChatViewProvider, createChatView, useChatView, useChatViewState } from './chatView';
import { ChatComposer } from './composer/ChatComposer';
import { ParallelTaskPanel } from './composer/ParallelTaskPanel';
import { QuickTagRow } from './composer/QuickTagRow';
import { createConversation } from './conversation/conversation';
import { openConversationOf, showConversation } from './conversation/openConversations';
import { ConversationProvider, useConversation } from './conversation/useConversation';
import { FloatingCall } from './FloatingCall';
import { useInterview } from './interview/useInterview';
import { MessageList } from './list/MessageList';
import { OpeningFace } from './opening/OpeningFace';
import { useHandOver } from './opening/useHandOver';
import { useOwnAddress } from './opening/useOwnAddress';
import { useStoredMessages } from './opening/useStoredMessages';
import { useTasksAloud } from './opening/useTasksAloud';
import { useAnswersSaid } from './voice/useAnswersSaid';
import { toggleAutoRead, useAutoRead } from './voice/useAutoRead';

/** A conversation with the assistant: a new one, or the one that the route names. */
export function ChatScreen() {
  const params = useSafeSearchParams<'/chat'>();
  const [conversation] = useState(
    () =>
      openConversationOf(params.conversationId) ??
      createConversation({ id: params.conversationId, profile: params.profile }),
  );
  const [view] = useState(createChatView);
  useEffect(() => showConversation(conversation), [conversation]);
  return (
    <ConversationProvider value={conversation}>
      <ChatViewProvider value={view}>
        <ChatPage params={params} />
      </ChatViewProvider>
    </ConversationProvider>
  );
}

function ChatPage({ params }: { params: Partial<ChatRouteParams> }) {
  const { t } = useSettings();
  const conversation = useConversation();
  const view = useChatView();
  const consult = useConsultChoice(params.profile);
  const token = useAuth().session?.access_token;
  const recording = useChatViewState((state) => state.recording);
  const isCallLeft = useLeftCall(({ call }) => !!call);
  // An effect of the layout: whoever asks something in the effects below is known by then.
  const { profile } = consult;
  useLayoutEffect(() => conversation.setState({ asker: { token, profile } }), [conversation, token, profile]);
  useEffect(() => void readChatSettings(), []);
  const readAgain = useStoredMessages(conversation, params);
  useOwnAddress(conversation, params);
  useHandOver(conversation, view, params);
  useTasksAloud(conversation, params);
  useInterview(conversation, params);
  useAutoRead();
  useAnswersSaid();

  return (
    <Screen scrollable safeAreaEdges={['top']}>
      <PageHeader title={t('澄岚')} right={<HeaderButtons />} />
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <View style={styles.fill}>
          <MessageList />
          <OpeningFace onRetry={readAgain} />
        </View>
        <ParallelTaskPanel />
        <QuickTagRow />
        <ChatComposer consult={consult} handedPhotos={params.attachPendingImages} />
      </KeyboardAvoidingView>
      {isCallLeft && <FloatingCall />}
      {recording !== 'idle' && <VoicePulseOverlay hold={recording} />}
      <ChatLayers consult={consult} />
    </Screen>
  );
}

function HeaderButtons() {
  const { t } = useSettings();
  const view = useChatView();
  const autoRead = useChatSettings((settings) => settings.autoRead);
  return (
    <View style={styles.buttons}>
      <IconButton
        icon={autoRead ? 'volume-high' : 'volume-mute-outline'}
        label={t(autoRead ? '关闭自动朗读' : '开启自动朗读')}
        onPress={toggleAutoRead}
      />
      <IconButton
        icon="ellipsis-horizontal"
        label={t('对话操作')}
        onPress={() => view.open({ kind: 'conversation-menu' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 10 },
});
