import { StyleSheet, View } from 'react-native';

import { toggled } from '@/core/form/Choices';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { AI_BAR_BASES, AI_BAR_BASIS_KEYS, AI_BAR_SUGGESTIONS, type AiBarBasis } from './requestText';
import { SendButton } from './SendButton';

type AiCardProps = {
  visible: boolean;
  words: string;
  onWords: (words: string) => void;
  bases: readonly AiBarBasis[];
  onBases: (bases: readonly AiBarBasis[]) => void;
  onClose: () => void;
  onSubmit: (words: string) => void;
};

/** Where a request is written, with what it rests on and three that are ready. */
export function AiCard({ visible, words, onWords, bases, onBases, onClose, onSubmit }: AiCardProps) {
  const { palette, t } = useSettings();
  return (
    <Sheet isHeld open={visible} title={t('AI 养生计划')} icon="sparkles" onClose={onClose}>
      <TextBox
        autoFocus
        value={words}
        placeholder={`${t('告诉我你的状态，帮你调整今日计划')}…`}
        returnKeyType="send"
        onChangeText={onWords}
        onSubmitEditing={() => onSubmit(words)}
        right={<SendButton onPress={() => onSubmit(words)} />}
      />
      <Text size="detail" weight="600" tone="sub">
        {t('定制依据（可多选）')}
      </Text>
      <View role="group" aria-label={t('定制依据（可多选）')}>
        {AI_BAR_BASIS_KEYS.map((key) => (
          <Touch
            key={key}
            role="checkbox"
            aria-checked={bases.includes(key)}
            onPress={() => onBases(toggled(bases, key))}
            style={styles.basis}
          >
            <Icon
              name={bases.includes(key) ? 'checkmark-circle' : 'ellipse-outline'}
              tone={bases.includes(key) ? 'primary' : 'dim'}
            />
            <Text size="body">{t(AI_BAR_BASES[key].label)}</Text>
          </Touch>
        ))}
      </View>
      <View style={styles.suggestions}>
        {AI_BAR_SUGGESTIONS.map((suggestion) => (
          <Touch
            key={suggestion}
            onPress={() => onSubmit(t(suggestion))}
            style={[styles.suggestion, { backgroundColor: palette.primaryLight }]}
          >
            <Text size="body" tone="primaryDeep">
              {t(suggestion)}
            </Text>
          </Touch>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  basis: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  suggestions: { gap: 8, alignItems: 'flex-start' },
  suggestion: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 22 },
});
