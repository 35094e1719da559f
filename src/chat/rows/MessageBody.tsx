import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { WHITE } from '@/core/theme/tokens';

import { AnswerContent } from '../answer/AnswerContent';
import { useChatViewState } from '../chatView';
import { isUnbegun } from '../conversation/answering';
import type { ChatMessage } from '../conversation/chatMessage';
import { useIsGrowing } from '../conversation/useConversation';

import { FileMessageContent } from './FileMessageContent';
import { MarkableText } from './MarkableText';
import { PhotoBody } from './PhotoBody';
import { Thinking } from './Thinking';
import { VoiceMessageContent } from './VoiceMessageContent';

/** What a message says, in the way of its kind. */
export function MessageBody({ message }: { message: ChatMessage }) {
  const { t } = useSettings();
  const textSize = useChatViewState((view) => view.textSize);
  const isSelecting = useChatViewState(({ selectingId }) => selectingId === message.id);
  const isGrowing = useIsGrowing(message.id);
  const { role, msgType, content } = message;

  if (role === 'user') {
    if (msgType === 'voice' && message.audioUrl)
      return <VoiceMessageContent message={message} textSize={textSize} />;
    if (msgType === 'image') return <PhotoBody message={message} />;
    if (msgType === 'file') return <FileMessageContent message={message} />;
    return (
      <Text size={textSize} style={styles.said}>
        {t(content)}
      </Text>
    );
  }
  if (isUnbegun(message)) return <Thinking doing={message.doing} />;
  if (isSelecting) return <MarkableText content={content} textSize={textSize} />;
  return <AnswerContent message={message} isStreaming={isGrowing} />;
}

const styles = StyleSheet.create({ said: { color: WHITE } });
