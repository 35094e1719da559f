import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import type { ChatMessage } from '../conversation/chatMessage';
import { useConversation } from '../conversation/useConversation';

/** A question of the interview with the answers that one can choose. */
export function InquiryQuestionBubble({ message, textSize }: { message: ChatMessage; textSize: number }) {
  const { palette, t } = useSettings();
  const conversation = useConversation();
  const { content, inquiryHint, inquiryOptions = [], inquiryAnswered = false } = message;
  return (
    <View style={styles.question}>
      <Text size={textSize} weight="600">
        {content}
      </Text>
      {!!inquiryHint && (
        <Text size="detail" tone="sub">
          {inquiryHint}
        </Text>
      )}
      <View style={styles.options}>
        {inquiryOptions.map((option) => (
          <Touch
            key={option}
            disabled={inquiryAnswered}
            onPress={() => conversation.getState().interviewer?.(option)}
            style={[styles.option, { backgroundColor: palette.primaryLight, borderColor: palette.border }]}
          >
            <Text size="body" weight="600" tone="primaryDeep">
              {option}
            </Text>
          </Touch>
        ))}
      </View>
      {!inquiryAnswered && (
        <Text size="note" tone="sub">
          {t('可点选上方选项，或直接在下方输入回答')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 8 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    maxWidth: '100%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 22,
    borderWidth: 1,
  },
});
