import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import type { PersonaOption } from '../personaSlots';

type FigureGridProps = {
  figures: readonly PersonaOption[];
  /** The key of the one in use. */
  current: string;
  isUnlocked: (key: string) => boolean;
  /** Whose figure it is, beside the user's own. */
  friendOf: (key: string) => string | undefined;
  onChoose: (figure: PersonaOption) => void;
};

/** All figures, three in a row; the ones still to be won are only a shadow. */
export function FigureGrid({ figures, current, isUnlocked, friendOf, onChoose }: FigureGridProps) {
  const { t } = useSettings();
  return (
    <View role="radiogroup" aria-label={t('数字人')} style={styles.grid}>
      {figures.map((figure) => (
        <View key={figure.key} style={styles.cell}>
          <FigureCard
            figure={figure}
            isUnlocked={isUnlocked(figure.key)}
            isCurrent={figure.key === current}
            friend={friendOf(figure.key)}
            onPress={() => onChoose(figure)}
          />
        </View>
      ))}
    </View>
  );
}

type FigureCardProps = {
  figure: PersonaOption;
  isUnlocked: boolean;
  isCurrent: boolean;
  friend?: string;
  onPress: () => void;
};

function FigureCard({ figure: { label, source }, isUnlocked, isCurrent, friend, onPress }: FigureCardProps) {
  const { t, palette } = useSettings();
  return (
    <Touch
      // Its name is a secret to the eye alone.
      aria-label={isUnlocked ? undefined : `${t('待解锁')} ${label}`}
      role="radio"
      aria-checked={isCurrent}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: isCurrent ? palette.primary : palette.border },
      ]}
    >
      <View style={[styles.picture, { backgroundColor: palette.primaryLight }]}>
        <PictureView
          source={source}
          contentFit="contain"
          tintColor={isUnlocked ? undefined : palette.primary}
          style={[StyleSheet.absoluteFill, !isUnlocked && styles.shadow]}
        />
        {!isUnlocked && (
          <View style={[styles.lock, { backgroundColor: palette.card }]}>
            <Icon name="lock-closed" size={13} tone="primaryDeep" />
          </View>
        )}
        {isCurrent && (
          <View style={[styles.mark, { backgroundColor: palette.card }]}>
            <Icon name="checkmark-circle" size={22} tone="primary" />
          </View>
        )}
      </View>
      <Text size="detail" weight="600" tone={isUnlocked ? 'text' : 'sub'} style={styles.centred}>
        {isUnlocked ? label : t('待解锁')}
      </Text>
      {isUnlocked && friend && (
        <Text size="note" tone="sub" numberOfLines={1} style={styles.centred}>
          {`${t('好友')} · ${friend}`}
        </Text>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -5 },
  cell: { width: `${100 / 3}%`, padding: 5 },
  card: { flexGrow: 1, gap: 4, padding: 6, paddingBottom: 10, borderWidth: 1.5, borderRadius: 18 },
  picture: { aspectRatio: 0.8, marginBottom: 2, borderRadius: 13, overflow: 'hidden' },
  shadow: { opacity: 0.28 },
  lock: {
    position: 'absolute',
    bottom: 6,
    end: 6,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { position: 'absolute', top: 5, end: 5, borderRadius: 12 },
  centred: { textAlign: 'center' },
});
