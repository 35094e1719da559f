import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { detectPlanIntent } from '@/cultivation/plan/planIntent';

import { askAbout, askAgain, goOn } from '../conversation/answering';
import type { ChatMessage } from '../conversation/chatMessage';
import type { ConversationState } from '../conversation/conversation';
import { isMadeHere } from '../conversation/messageIds';
import { useConversation, useConversationState } from '../conversation/useConversation';
import { nameOf, useWaitingQuestions } from '../conversation/waitingQuestions';
import { wasCutOff } from '../stream/endsTerminal';

/** Below the notice that an answer failed. Once more has been said, it is no longer asked again from here. */
export function AskAgain({ message, isLast }: { message: ChatMessage; isLast: boolean }) {
  const { t } = useSettings();
  const conversation = useConversation();
  const { unanswered } = message;
  const { isAuthenticated } = useAuth();
  const isWaiting = useWaitingQuestions(({ questions }) =>
    questions.some(({ question }) => unanswered && nameOf(question) === nameOf(unanswered)),
  );
  return (
    <View style={styles.choice}>
      {isLast && (
        <Button
          kind="quiet"
          icon="refresh"
          label={t('重试')}
          onPress={() => void askAgain(conversation, message)}
        />
      )}
      {isWaiting && (
        <Text size="note" tone="sub" style={styles.centred}>
          {t(isAuthenticated ? '恢复连接后会自动发送' : '重新登录后会自动发送')}
        </Text>
      )}
    </View>
  );
}

/** Below an answer in the middle of which the connection was lost. */
export function GoOn({ message }: { message: ChatMessage }) {
  const { t } = useSettings();
  const conversation = useConversation();
  return (
    <View style={styles.choice}>
      <Text size="note" tone="sub" style={styles.centred}>
        {t('连接中断，回答没有说完')}
      </Text>
      <Button
        kind="quiet"
        icon="play-forward-outline"
        label={t('继续回答')}
        onPress={() => void goOn(conversation, message)}
      />
    </View>
  );
}

/** Below a conversation that was stored unfinished: the app was closed before the answer, or in the middle of it. */
export function StoredUnfinished() {
  const { t } = useSettings();
  const conversation = useConversation();
  const last = useConversationState(lastOfStored);
  const before = useConversationState(({ messages }) => messages.at(-2));
  if (!last) return null;
  if (last.role === 'assistant') {
    const isCut = !last.blocks && wasCutOff(last.content) && before?.role === 'user';
    return isCut && <GoOn message={{ ...last, brokenOff: { content: before.content, own: [before.id] } }} />;
  }
  const { id, content } = last;
  const wantsPlan = detectPlanIntent(content).hit || undefined;
  return (
    <Button
      kind="quiet"
      icon="refresh"
      label={t('重试')}
      onPress={() => void askAbout(conversation, { content, own: [id], wantsPlan })}
    />
  );
}

/** What was photographed or sent as a file cannot be asked again from here: only its address came back. */
function lastOfStored(state: ConversationState): ChatMessage | undefined {
  const { messages, history, answering, isMirror, interviewer } = state;
  const last = messages.at(-1);
  const isAtRest = history === 'here' && !answering && !isMirror && !interviewer;
  const isWords = last?.msgType === 'text' || last?.msgType === 'voice';
  return isAtRest && isWords && !isMadeHere(last) ? last : undefined;
}

const styles = StyleSheet.create({ choice: { gap: 6 }, centred: { textAlign: 'center' } });
