import { StyleSheet } from 'react-native';

import type { Palette } from '@/core/theme/palettes';
import type { TypeSize } from '@/core/theme/type';

import { Text } from './Text';
import { Touch } from './Touch';

type TextLinkProps = { label: string; size?: TypeSize; tone?: keyof Palette; onPress: () => void };

/** A link as high as its lines; a finger has more room than the eye sees. */
export function TextLink({ label, size = 'body', tone = 'primaryDeep', onPress }: TextLinkProps) {
  return (
    <Touch role="link" onPress={onPress} style={styles.link}>
      <Text size={size} weight="600" tone={tone} style={styles.words}>
        {label}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  link: {
    minWidth: 44,
    maxWidth: '100%',
    minHeight: 44,
    paddingVertical: 12,
    marginVertical: -12,
    justifyContent: 'center',
    alignItems: 'center',
  },
  words: { textAlign: 'center' },
});
