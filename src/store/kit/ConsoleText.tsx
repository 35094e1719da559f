import { Announced } from '@/core/screen/Announced';
import { Text, type TextProps } from '@/core/screen/Text';

import { MK } from './consolePalette';

export type ConsoleTextProps = Omit<TextProps, 'tone'> & { tone?: keyof typeof MK };

/** A text in the console's own colours. */
export const ConsoleText = ({ tone = 'text', style, ...rest }: ConsoleTextProps) => (
  <Text {...rest} style={[{ color: MK[tone] }, style]} />
);

/** One that tells of something that has just happened. */
export const ConsoleNews = ({ tone = 'text', style, ...rest }: ConsoleTextProps & { isUrgent?: boolean }) => (
  <Announced {...rest} style={[{ color: MK[tone] }, style]} />
);
