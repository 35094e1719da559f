import { useSettings } from '@/core/preferences/SettingsProvider';

import { Text } from '../Text';

type SealWordProps = { word: string; size: number; room: number; color: string };

const LETTER = /[\p{L}\p{N} ]/gu;

/** The word in a seal: one character in Chinese, in other languages as small as it must be for its place. */
export function SealWord({ word, size, room, color }: SealWordProps) {
  const { t, fontScale } = useSettings();
  const shown = t(word);
  const letterWidth = /\p{Script=Han}/u.test(shown) ? 1 : 0.6;
  const fitting = room / ((shown.match(LETTER)?.length || 1) * letterWidth * fontScale);
  return (
    <Text size={Math.min(size, fitting)} weight="700" numberOfLines={1} style={{ color }}>
      {shown}
    </Text>
  );
}
