/** The colours of someone's clothes, from light to shade. */
export interface Cloth {
  pale: string;
  light: string;
  mid: string;
  deep: string;
  shade: string;
  /** Seen inside the sleeves. */
  lining: string;
  sash: string;
}

export const CLOTHS = {
  earth: {
    pale: '#FFFCF1',
    light: '#FBE8BC',
    mid: '#E8BF6A',
    deep: '#B9822F',
    shade: '#6B4319',
    lining: '#4F3018',
    sash: '#4E6B4C',
  },
  wood: {
    pale: '#F6FDF6',
    light: '#CDEEDB',
    mid: '#7CCBA6',
    deep: '#2B8F70',
    shade: '#12533F',
    lining: '#0D3F3A',
    sash: '#8A6A34',
  },
  water: {
    pale: '#F3F9FF',
    light: '#C6DDFC',
    mid: '#6F9DEC',
    deep: '#2F58C0',
    shade: '#142667',
    lining: '#0E184A',
    sash: '#1E3C93',
  },
  fire: {
    pale: '#FFF8F1',
    light: '#FFDCC8',
    mid: '#F7967A',
    deep: '#D84C3B',
    shade: '#8A2131',
    lining: '#5E1733',
    sash: '#8A2440',
  },
  metal: {
    pale: '#FFFFFF',
    light: '#F1F3FA',
    mid: '#CFD6E8',
    deep: '#929DBD',
    shade: '#4A5378',
    lining: '#2C3156',
    sash: '#B08A45',
  },
  spirit: {
    pale: '#FCFAFF',
    light: '#DDD2FF',
    mid: '#A78FF8',
    deep: '#6F52DE',
    shade: '#35208A',
    lining: '#251566',
    sash: '#5A3FD0',
  },
} satisfies Record<string, Cloth>;

export type Element = Exclude<keyof typeof CLOTHS, 'spirit'>;

export const GOLD = { light: '#FFF0C4', mid: '#E8C877', deep: '#B98C3E' };
export const INK = '#33223F';
