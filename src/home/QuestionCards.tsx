import { Linking, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { screenNamed } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { trackFeature } from '@/core/telemetry/analytics';
import { hexToRgba } from '@/core/theme/skins';

import type { QuickQuestion } from './questionList';

const SHOWN = 3;
/** In large type a third would stand half behind the composer. */
const SHOWN_LARGE = 2;

type QuestionCardsProps = { questions: readonly QuickQuestion[]; profile: string };

/** Ready-made questions, one tap away from their answer. */
export function QuestionCards({ questions, profile }: QuestionCardsProps) {
  const { palette, t, isLargeType } = useSettings();
  const router = useSafeRouter();

  const ask = ({ text, route }: QuickQuestion) => {
    trackFeature('quick-question', '首页快捷提问');
    if (!route) router.push('/chat', { question: text, profile });
    // Without a browser the question simply stays where it is.
    else if (route.startsWith('https://')) Linking.openURL(route).catch(() => {});
    else router.push(screenNamed(route));
  };

  return (
    <View style={styles.cards}>
      {questions.slice(0, isLargeType ? SHOWN_LARGE : SHOWN).map((question) => (
        <Touch
          key={question.id}
          onPress={() => ask(question)}
          style={[styles.card, { backgroundColor: hexToRgba(palette.card, 0.5) }]}
        >
          <Text weight="600" tone="primary">
            #
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {t(question.text)}
          </Text>
          <Icon name="arrow-forward" size={16} tone="dim" />
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    paddingHorizontal: 18,
    paddingVertical: 8,
    borderRadius: 23,
  },
  text: { flex: 1 },
});
