import { useSettings } from '@/core/preferences/SettingsProvider';

/** Rich answers keep their colours whatever skin the app wears; only the dark has its own. */
const RICH_PALETTE = {
  primary: '#7954FF',
  pale: '#EDE8FF',
  faint: '#F5F2FF',
  gold: '#F5A623',
  text: '#1A1A2E',
  secondary: '#6B6B6B',
  border: '#E8E2F5',
  /** A card within the answer, and one with something to choose or buy. */
  card: '#FFFFFF',
  /** What the maps are drawn on. */
  paper: '#FBF7EF',
  warm: '#FFFDF8',
  warmBorder: '#F3E9D2',
  warmTile: '#FDF3DF',
};

export type RichPalette = typeof RICH_PALETTE;

const DARK: RichPalette = {
  primary: '#B7A5FF',
  pale: '#2E2A44',
  faint: '#211F2E',
  gold: '#F0B95A',
  text: '#F2F2F7',
  secondary: '#A5A5B2',
  border: '#34323F',
  card: '#22212B',
  paper: '#26231D',
  warm: '#262219',
  warmBorder: '#453B27',
  warmTile: '#3A301C',
};

export const useRichPalette = (): RichPalette => (useSettings().isDark ? DARK : RICH_PALETTE);
