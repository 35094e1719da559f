import { StyleSheet, Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { Text, type TextProps } from '@/core/screen/Text';
import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';

export type InkProps = Omit<TextProps, 'tone'> & { color?: string };

/** A text in the report's own colours. */
export const Ink = ({ size = 'detail', color = P.ink, style, ...rest }: InkProps) => (
  <Text size={size} {...rest} style={[{ color }, style]} />
);

export const Body = ({ style, ...rest }: InkProps) => <Ink {...rest} style={[styles.body, style]} />;

export const Small = ({ style, ...rest }: InkProps) => (
  <Ink size="mark" color={P.sub} {...rest} style={[styles.small, style]} />
);

/** What stands out inside a text. */
export const Bold = ({ style, ...rest }: NativeTextProps) => (
  <NativeText {...rest} style={[styles.bold, style]} />
);

const styles = StyleSheet.create({
  body: { marginBottom: 8 * REACH },
  small: { marginTop: 6 * REACH },
  bold: { fontWeight: '700' },
});
