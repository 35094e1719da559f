import { useSettings } from '@/core/preferences/SettingsProvider';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Text } from '@/core/screen/Text';
import { FadingLetters } from '@/core/screen/text/FadingLetters';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';

const LIGHT = { from: BRAND, to: PAINT.plum };
const DARK = { from: PAINT.crocus, to: PAINT.lilacWhite };

/** A short title whose letters go from one colour into another. */
export function GradientTitle({ text }: { text: string }) {
  const { isDark } = useSettings();
  const title = useScreenTitle(text);
  return (
    <Text {...title} aria-label={text} size="title" weight="800">
      <FadingLetters text={text} {...(isDark ? DARK : LIGHT)} steady={0.3} />
    </Text>
  );
}
