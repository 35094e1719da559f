import Svg, { Path, Rect } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';

/** The one sign that the icon font lacks. */
export function KeyboardGlyph() {
  const { palette } = useSettings();
  const line = { stroke: palette.text, strokeWidth: 1.5, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Rect x={2.75} y={5.75} width={18.5} height={12.5} rx={3} {...line} />
      <Path
        d="M6.5 9.5h.01M10.2 9.5h.01M13.9 9.5h.01M17.5 9.5h.01M6.5 12.2h.01M17.5 12.2h.01M9 15h6"
        {...line}
      />
    </Svg>
  );
}
