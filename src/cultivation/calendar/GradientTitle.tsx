import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { FadingLetters } from '@/core/screen/text/FadingLetters';

const LIGHT = { from: '#7853FD', to: '#2D1B69' };
const DARK = { from: '#B7A5FF', to: '#F1EDFE' };

/** A short title whose letters go from one colour into another. */
export function GradientTitle({ text }: { text: string }) {
  const { isDark } = useSettings();
  return (
    <Text role="heading" aria-label={text} size="title" weight="800">
      <FadingLetters text={text} {...(isDark ? DARK : LIGHT)} steady={0.3} />
    </Text>
  );
}
