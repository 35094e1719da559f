import { useSettings } from '@/core/preferences/SettingsProvider';

import { Text } from '../Text';

type SealWordProps = { word: string; size: number; room: number; color: string };

const LETTER = /[\p{L}\p{N} -]/gu;
const lengthOf = (text: string) => text.match(LETTER)?.length || 1;

const LINE_HEIGHT = 1.5;

/**
 * The word in a seal: one character in Chinese, in other languages as small as it must be for its place, and below each
 * other where its parts are larger so.
 */
export function SealWord({ word, size, room, color }: SealWordProps) {
  const { t, fontScale } = useSettings();
  const shown = t(word);
  const letterWidth = /\p{Script=Han}/u.test(shown) ? 1 : 0.6;
  const parts = shown.replaceAll('-', '- ').split(' ');
  const inOneLine = room / (lengthOf(shown) * letterWidth);
  const inLines = Math.min(
    room / (Math.max(...parts.map(lengthOf)) * letterWidth),
    room / (parts.length * LINE_HEIGHT),
  );
  const isSplit = inOneLine < size * fontScale && inLines > inOneLine;
  return (
    <Text
      size={Math.min(size, (isSplit ? inLines : inOneLine) / fontScale)}
      weight="700"
      numberOfLines={isSplit ? parts.length : 1}
      style={{ color, textAlign: 'center' }}
    >
      {isSplit ? parts.join('\n') : shown}
    </Text>
  );
}
