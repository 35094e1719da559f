import { Text } from 'react-native';

import { blendHex } from '@/core/theme/skins';

/** Signs that are written on a letter stay with it. */
const LETTERS = /\P{M}\p{M}*/gu;

type FadingLettersProps = {
  text: string;
  from: string;
  to: string;
  /** This share of the text keeps the first colour. */
  steady: number;
};

/** Letters that go from one colour into another. They stand inside one text: Arabic letters join only there. */
export function FadingLetters({ text, from, to, steady }: FadingLettersProps) {
  const letters = text.match(LETTERS) ?? [];
  return letters.map((letter, index) => {
    const place = index / (letters.length - 1 || 1);
    const color = blendHex(from, to, Math.max(0, (place - steady) / (1 - steady)));
    return (
      <Text key={index} style={{ color }}>
        {letter}
      </Text>
    );
  });
}
