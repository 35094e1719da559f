import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { Icon } from './Icon';
import { Text } from './Text';
import { Touch } from './Touch';

type ConsultantCardProps = { title: string; text: string; question: string };

/** One tap has the assistant asked in the user's name. */
export function ConsultantCard({ title, text, question }: ConsultantCardProps) {
  const { palette } = useSettings();
  const router = useSafeRouter();
  return (
    <Touch
      onPress={router.to('/chat', { message: writtenByApp(question) })}
      style={[styles.card, { backgroundColor: palette.primaryLight }]}
    >
      <Icon name="chatbubbles-outline" size={26} tone="primaryDeep" />
      <View style={styles.words}>
        <Text weight="700">{title}</Text>
        <Text size="note" tone="sub">
          {text}
        </Text>
      </View>
      <Icon name="chevron-forward" size={18} tone="dim" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 18, borderRadius: 20 },
  words: { flex: 1, gap: 2 },
});
