import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { RichBlock } from '@/chat/conversation/chatMessage';
import type { ScreenPath, Screens } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { restoreLines } from '@/core/screen/text/markdownBlocks';

import { groupAdvice } from './advice/adviceGroups';
import { splitAdviceSection } from './advice/adviceSection';
import { AdviceView } from './advice/AdviceView';
import { BlockCard } from './blocks/BlockCard';
import { FurtherAnalysisButton } from './blocks/FurtherAnalysisButton';
import { placeBlocks } from './blocks/placeBlocks';
import { useRichPalette } from './richPalette';
import { AnalysisTitle } from './text/AnalysisTitle';
import { splitAtFigure, splitTitle } from './text/answerText';
import { AnswerText } from './text/AnswerText';
import { settleEnd } from './text/settleEnd';

type RichAIContentProps = {
  content: string;
  blocks?: readonly RichBlock[];
  /** More of the text is coming. */
  isStreaming?: boolean;
  /** Blocks are coming. */
  generating?: boolean;
  fontSize: number;
  onFurtherAnalysis?: () => void;
  /** Opens a place of the app that the answer speaks of. */
  onOpen?: (screen: ScreenPath, params?: Screens[ScreenPath]) => void;
  /** Says something in the user's place. */
  onAsk?: (text: string) => void;
  /** Takes the text of an advice that shall go into the calendar. */
  onAddToPlan?: (text: string) => void;
};

/** An answer of the assistant: its text, with figures, advice, cards and the ways on. */
export function RichAIContent({
  content,
  blocks: received,
  isStreaming,
  generating,
  fontSize,
  onFurtherAnalysis,
  onOpen,
  onAsk,
  onAddToPlan,
}: RichAIContentProps) {
  const { t } = useSettings();
  const colors = useRichPalette();
  const blocks = withoutGaps(received);
  const { title, body } = splitTitle(isStreaming ? settleEnd(content) : restoreLines(content));
  const { lead, rest } = splitAtFigure(body);
  const advice = splitAdviceSection(rest);
  // Half an advice would go into the calendar as half a plan.
  const isWhole = !isStreaming || !!advice?.disclaimer || !!advice?.tail;
  const groups = advice ? groupAdvice(advice.cards, blocks) : [];
  const grouped = new Set(groups.flatMap((group) => group.blocks));
  const { figures, end, actions } = placeBlocks(blocks.filter((block) => !grouped.has(block)));

  return (
    <View style={styles.answer}>
      {title && <AnalysisTitle text={title} fontSize={fontSize} />}
      <AnswerText text={lead} fontSize={fontSize} />
      {figures.map((block) => (
        <BlockCard key={block.type} block={block} />
      ))}
      {advice ? (
        <AdviceView
          advice={advice}
          groups={groups}
          fontSize={fontSize}
          onAddToPlan={isWhole ? onAddToPlan : undefined}
        />
      ) : (
        <AnswerText text={rest} fontSize={fontSize} />
      )}
      {end.map((block, index) => (
        <BlockCard key={index} block={block} />
      ))}
      {generating && (
        <View style={styles.waiting}>
          <ActivityIndicator size="small" color={colors.primary} />
          <Text size="detail" color={colors.primary}>
            {t('正在匹配配图与资源…')}
          </Text>
        </View>
      )}
      {onFurtherAnalysis &&
        actions
          .filter(({ action }) => action === 'further-analysis')
          .map((block, index) => (
            <FurtherAnalysisButton key={index} block={block} onPress={onFurtherAnalysis} />
          ))}
      {onOpen &&
        actions.flatMap(({ action, label, screen, params }) =>
          action === 'open' && label && screen
            ? [<Button key={label} kind="quiet" label={t(label)} onPress={() => onOpen(screen, params)} />]
            : [],
        )}
      {onAsk &&
        actions.flatMap(({ action, label }) =>
          action === 'ask' && label
            ? [<Button key={label} kind="quiet" label={label} onPress={() => onAsk(label)} />]
            : [],
        )}
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { gap: 12 },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
