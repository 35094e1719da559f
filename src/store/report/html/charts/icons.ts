import { markup, type Markup } from '../markup';
import { CH, lighten } from './colors';

const HEART =
  'M12 20.2S4.2 15.6 4.2 9.8A4.1 4.1 0 0 1 12 7.6a4.1 4.1 0 0 1 7.8 2.2C19.8 15.6 12 20.2 12 20.2Z';
const WARNING = 'M12 4 2.8 19.5H21.2ZM12 10V14.2M12 16.9V17';
const CURLS = 'M3 9.5H14a2.8 2.8 0 1 0-2.8-2.8M3 14.5H17.2a2.8 2.8 0 1 1-2.8 2.8';

/** One stroke drawing each, in a field of 24 × 24. */
const ICONS = {
  liver:
    'M3.5 10C8 4.5 16 4.5 21 7M3.5 10c-1 6 2.5 9.5 6.5 8.5 3-.8 3-3.5 5.5-4.5 3.5-1.2 5.5-3.5 5.5-7M12.5 6c.5 3-.5 5.5-3 7.5',
  heart: HEART,
  spleen: 'M7.5 5.5C13 2.5 19 7 18.5 13c-.4 5-5 8-8.5 6M7.5 5.5C4.5 7.5 5 10.5 7.5 12s3.5 4.5 2.5 7',
  lung: 'M12 3V10.5M12 10.5 9.5 13M12 10.5 14.5 13M9.5 8C5.5 8 3 13.5 3 18c0 3 6.5 2 6.5-1.5ZM14.5 8c4 0 6.5 5.5 6.5 10 0 3-6.5 2-6.5-1.5Z',
  kidney:
    'M8.5 5C5 4 3 7.5 3 12s2 8 5 7c2.5-.8 2-3.3 1-4.5s-1-3.8.3-5.2S10.5 5.6 8.5 5ZM15.5 5C19 4 21 7.5 21 12s-2 8-5 7c-2.5-.8-2-3.3-1-4.5s1-3.8-.3-5.2S13.5 5.6 15.5 5Z',
  anger: 'M6.5 4 11 8 6.5 12M13 4 17.5 8 13 12M3.5 16.5H20.5M8 20.5H16',
  joy: 'M12 3.5 14.6 8.8 20.5 9.7 16.2 13.8 17.2 19.7 12 16.9 6.8 19.7 7.8 13.8 3.5 9.7 9.4 8.8Z',
  thought: 'M8.5 20.5V17.2A7.3 7.3 0 1 1 15.5 17.2V20.5M12 7.8V13.2M9.3 10.5H14.7',
  worry:
    'M3 10.5C6.5 5.5 12 5.5 15.5 10.5M3 18C6.5 13 12 13 15.5 18M18 14.2a1.7 1.7 0 1 0 3.4 0 1.7 1.7 0 1 0-3.4 0',
  fear: WARNING,
  diet: 'M2.8 12H21.2M5.5 12a6.5 5.5 0 0 1 13 0M12 6.5V4.8M4.2 12c.3 5 3.5 8 7.8 8s7.5-3 7.8-8',
  living: 'M3.2 11.5 12 4 20.8 11.5M5.5 9.8V20H18.5V9.8M10 20V14.5H14V20',
  emotion: HEART,
  exercise:
    'M9 12H15M5.8 8H7.2A1.8 1.8 0 0 1 9 9.8V14.2A1.8 1.8 0 0 1 7.2 16H5.8A1.8 1.8 0 0 1 4 14.2V9.8A1.8 1.8 0 0 1 5.8 8ZM16.8 8H18.2A1.8 1.8 0 0 1 20 9.8V14.2A1.8 1.8 0 0 1 18.2 16H16.8A1.8 1.8 0 0 1 15 14.2V9.8A1.8 1.8 0 0 1 16.8 8ZM12 5V7.5M12 16.5V19',
  external: 'M12 3C15.5 7.2 17 9.4 17 11.8a5 5 0 0 1-10 0C7 9.4 8.5 7.2 12 3ZM4 20.5H20',
  breath: CURLS,
  clock: 'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 1 0 0-17M12 7.5V12L15.2 14',
  calendar:
    'M5.5 5.5H18.5A1.5 1.5 0 0 1 20 7V18.5A1.5 1.5 0 0 1 18.5 20H5.5A1.5 1.5 0 0 1 4 18.5V7A1.5 1.5 0 0 1 5.5 5.5ZM4 10.2H20M8.5 3.5V7M15.5 3.5V7',
  alert: WARNING,
  check: 'M5 12.5 9.7 17 19 7.5',
  leaf: 'M4 20C9.5 14 12 11.5 15.5 9M6.5 17.5C4 10 9.5 4.5 20 4.5 20.5 15 14.5 20 6.5 17.5Z',
  drop: 'M12 3.5C16.2 8.5 18 11.1 18 14a6 6 0 0 1-12 0C6 11.1 7.8 8.5 12 3.5Z',
  sun: 'M12 8a4 4 0 1 0 0 8 4 4 0 1 0 0-8M12 2.5V4.8M12 19.2V21.5M2.5 12H4.8M19.2 12H21.5M5.3 5.3 6.9 6.9M17.1 17.1 18.7 18.7M18.7 5.3 17.1 6.9M6.9 17.1 5.3 18.7',
  wind: CURLS,
  mountain:
    'M2.5 20 8.8 9.5 15 20M12.6 15.8 15.8 11 21.5 20H2.5M17 2.8 17.8 5 20 5.8 17.8 6.6 17 8.8 16.2 6.6 14 5.8 16.2 5Z',
  body: 'M12 3a2.3 2.3 0 1 0 0 4.6 2.3 2.3 0 1 0 0-4.6M12 7.6V14.5M5.5 10.5H18.5M12 14.5 8 21M12 14.5 16 21',
  eye: 'M2.5 12C5 7.5 8.3 5.5 12 5.5S19 7.5 21.5 12C19 16.5 15.7 18.5 12 18.5S5 16.5 2.5 12ZM12 9a3 3 0 1 0 0 6 3 3 0 1 0 0-6',
  pulse: 'M2.5 12.5H7L9.5 5.5 14 18.5 16.5 12.5H21.5',
  book: 'M19 16.8V3.5H6.5A2 2 0 0 0 4.5 5.5V18.6M19 16.8H6.4a1.85 1.85 0 0 0 0 3.7H19Z',
  target:
    'M12 3a9 9 0 1 0 0 18 9 9 0 1 0 0-18M12 7a5 5 0 1 0 0 10 5 5 0 1 0 0-10M12 11a1 1 0 1 0 0 2 1 1 0 1 0 0-2',
  shield: 'M12 3 19.5 5.8V11.5C19.5 16.1 16.5 19.3 12 21 7.5 19.3 4.5 16.1 4.5 11.5V5.8Z',
  spark: 'M12 3C12.8 9 15 11.2 21 12 15 12.8 12.8 15 12 21 11.2 15 9 12.8 3 12 9 11.2 11.2 9 12 3Z',
  chart: 'M4.5 20V13.5M9.5 20V8M14.5 20V11M19.5 20V4',
} as const satisfies Record<string, string>;

export type ReportIconName = keyof typeof ICONS;

export const icon = (name: ReportIconName, size = 14, color: string = CH.brand, width = 1.7): Markup =>
  markup`<svg viewBox="0 0 24 24" width="${size}" height="${size}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${ICONS[name]}"/></svg>`;

export const iconBadge = (name: ReportIconName, color: string = CH.brand, size = 22): Markup =>
  markup`<span class="ch-ib" style="width:${size}px;height:${size}px;border-color:${lighten(color, 0.62)};background:${lighten(color, 0.9)}">${icon(name, Math.round(0.62 * size), color)}</span>`;
