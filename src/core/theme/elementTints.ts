import { isElement, type FiveElement } from '@/almanac/fiveElements';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { hexToRgba, inkOf } from './skins';

/** A strong colour for words and edges, a light one to lie below them, and a ground with what can be read on it. */
export type Tint = { strong: string; light: string; ground: string; ink: string };

export const ELEMENT_TINTS: Record<FiveElement, Pick<Tint, 'strong' | 'light'>> = {
  木: { strong: '#3D9A50', light: '#E9F5EB' },
  火: { strong: '#E05545', light: '#FCEBE8' },
  土: { strong: '#D9A441', light: '#FBF3E2' },
  金: { strong: '#B08D57', light: '#F6F0E4' },
  水: { strong: '#4A6FA5', light: '#EAF0F9' },
};
const PLAIN = { strong: '#7853FD', light: '#EFE9FF' };

/** The same colours by night: readable on dark ground, and no bright patches. */
const BY_NIGHT: Record<FiveElement, string> = {
  木: '#7CCB8C',
  火: '#F59185',
  土: '#E8C47A',
  金: '#D6B988',
  水: '#92B4E3',
};

/** The colours of an element; what is none has the app's own. */
export function useElementTint(): (element: string | undefined) => Tint {
  const { isDark } = useSettings();
  return (element) => {
    if (!isDark) {
      const tint = isElement(element) ? ELEMENT_TINTS[element] : PLAIN;
      return { ...tint, ground: inkOf(tint.strong), ink: '#FFFFFF' };
    }
    const strong = isElement(element) ? BY_NIGHT[element] : '#B7A5FF';
    return { strong, light: hexToRgba(strong, 0.15), ground: strong, ink: '#1B1722' };
  };
}
