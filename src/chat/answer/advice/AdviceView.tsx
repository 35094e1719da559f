import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { cleanHeading } from '@/core/screen/text/markdownBlocks';
import { Touch } from '@/core/screen/Touch';

import { BlockCard } from '../blocks/BlockCard';
import { useRichPalette } from '../richPalette';
import { AnswerText } from '../text/AnswerText';

import { AdviceAccordion } from './AdviceAccordion';
import { adviceSummaryOf, type AdviceGroup } from './adviceGroups';
import { planTextOf, planTextOfCard, type AdviceSection } from './adviceSection';

type AdviceViewProps = {
  advice: AdviceSection;
  groups: readonly AdviceGroup[];
  fontSize: number;
  /** Takes the text of what shall go into the calendar. */
  onAddToPlan?: (text: string) => void;
};

/** What the answer advises, folded by kind. */
export function AdviceView({ advice, groups, fontSize, onAddToPlan }: AdviceViewProps) {
  const { t } = useSettings();
  const colors = useRichPalette();
  return (
    <>
      <AnswerText text={advice.head} fontSize={fontSize} />
      <AnswerText text={`${advice.heading}\n${advice.intro}`} fontSize={fontSize} />
      <View>
        {groups.map((group, index) => (
          <View key={group.key} style={index > 0 && [styles.divider, { borderColor: colors.border }]}>
            <AdviceAccordion label={group.label} icon={group.icon} summary={adviceSummaryOf(group)}>
              {group.cards.map((card, place) => (
                <View key={place} style={styles.card}>
                  {card.title !== group.label && (
                    <Text size="body" weight="700" color={colors.primary}>
                      {cleanHeading(card.title)}
                    </Text>
                  )}
                  <AnswerText text={card.body} fontSize={fontSize} />
                  {onAddToPlan && <AddButton onPress={() => onAddToPlan(planTextOfCard(card))} />}
                </View>
              ))}
              {group.blocks.map((block, place) => (
                <BlockCard key={place} block={block} />
              ))}
            </AdviceAccordion>
          </View>
        ))}
      </View>
      {onAddToPlan && (
        <Button
          icon="calendar-outline"
          label={t('一键加入计划')}
          onPress={() => onAddToPlan(planTextOf(advice))}
        />
      )}
      {!!advice.disclaimer && (
        <Text
          size="mark"
          color={colors.secondary}
          style={[styles.disclaimer, { borderColor: colors.border }]}
        >
          {advice.disclaimer}
        </Text>
      )}
      <AnswerText text={advice.tail} fontSize={fontSize} />
    </>
  );
}

function AddButton({ onPress }: { onPress: () => void }) {
  const { t } = useSettings();
  const colors = useRichPalette();
  return (
    <Touch onPress={onPress} style={styles.add}>
      <View style={[styles.addLook, { backgroundColor: colors.faint, borderColor: colors.primary }]}>
        <Icon name="add" size={14} color={colors.primary} />
        <Text size="note" weight="600" color={colors.primary}>
          {t('加入计划')}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  divider: { borderTopWidth: StyleSheet.hairlineWidth, borderStyle: 'dashed' },
  card: { gap: 8 },
  // Higher than it looks: a finger needs the room.
  add: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', marginVertical: -6 },
  addLook: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 9,
    borderWidth: 1,
  },
  disclaimer: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth },
});
