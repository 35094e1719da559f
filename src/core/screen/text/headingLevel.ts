import type { TextProps } from 'react-native';

type Place = Pick<TextProps, 'role'> & { 'aria-level'?: number };

/** Below the screen's title, unless it says where it stands. */
export const headingLevel = ({ role, 'aria-level': level = 2 }: Place): Place =>
  role === 'heading' ? { role, 'aria-level': level } : {};
