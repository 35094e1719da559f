import { useChatView, useChatViewState } from '@/chat/chatView';
import type { ChatMessage } from '@/chat/conversation/chatMessage';
import { useIsForDanger } from '@/chat/conversation/inDanger';
import { sendWords } from '@/chat/conversation/sending';
import { useConversation } from '@/chat/conversation/useConversation';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { CallForHelp } from '@/core/screen/CallForHelp';
import { useTypeSize } from '@/core/screen/Text';

import { InquiryQuestionBubble } from '../interview/InquiryQuestionBubble';
import { InquiryReportCard } from '../interview/InquiryReportCard';

import { QuickFeatureCard } from './features/QuickFeatureCard';
import { PlanRunBubble } from './plan/PlanRunBubble';
import { RichAIContent } from './RichAIContent';

type AnswerContentProps = { message: ChatMessage; /** More of it is coming. */ isStreaming?: boolean };

/** What the assistant says in a message: words with their pictures and cards, or one card instead of words. */
export function AnswerContent({ message, isStreaming }: AnswerContentProps) {
  const { msgType, content, blocks, generatingBlocks, quickFeatureId, planRun, inquiryReport } = message;
  const conversation = useConversation();
  const view = useChatView();
  const textSize = useChatViewState((view) => view.textSize);
  const typeSize = useTypeSize();
  const router = useSafeRouter();
  const isForDanger = useIsForDanger(message.id);

  if (quickFeatureId) return <QuickFeatureCard featureId={quickFeatureId} />;
  if (msgType === 'inquiry-question') return <InquiryQuestionBubble message={message} textSize={textSize} />;
  if (inquiryReport) return <InquiryReportCard report={inquiryReport} reportId={message.inquiryReportId} />;
  if (planRun) return <PlanRunBubble run={planRun} />;
  if (isForDanger)
    return (
      <>
        {/* Above the words: what comes after them would move as they grow. Further on "若喘不上气，打 120" is for others. */}
        <CallForHelp text={content.split('\n\n')[0]} />
        <RichAIContent content={content} isStreaming={isStreaming} fontSize={typeSize(textSize)} />
      </>
    );
  return (
    <RichAIContent
      content={content}
      blocks={blocks}
      isStreaming={isStreaming}
      generating={generatingBlocks}
      fontSize={typeSize(textSize)}
      onFurtherAnalysis={router.to('/ai-inquiry')}
      onOpen={router.push}
      onAsk={(text) => sendWords(conversation, { text })}
      onAddToPlan={(text) => view.open({ kind: 'plan', text })}
    />
  );
}
