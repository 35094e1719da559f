import { isElement } from '@/almanac/fiveElements';
import { digitalAvatarKey } from '@/persona/avatarNames';

import type { TemperamentKey } from './temperamentCodes';

/** A landscape for each type: its element gives the land, its form the sky. */
const BACKGROUNDS: Record<TemperamentKey, number> = {
  muJun: require('../../../assets/posters/muJun.jpg'),
  muYue: require('../../../assets/posters/muYue.jpg'),
  muFeng: require('../../../assets/posters/muFeng.jpg'),
  muLei: require('../../../assets/posters/muLei.jpg'),
  muYuan: require('../../../assets/posters/muYuan.jpg'),
  huoJun: require('../../../assets/posters/huoJun.jpg'),
  huoYue: require('../../../assets/posters/huoYue.jpg'),
  huoFeng: require('../../../assets/posters/huoFeng.jpg'),
  huoLei: require('../../../assets/posters/huoLei.jpg'),
  huoYuan: require('../../../assets/posters/huoYuan.jpg'),
  tuJun: require('../../../assets/posters/tuJun.jpg'),
  tuYue: require('../../../assets/posters/tuYue.jpg'),
  tuFeng: require('../../../assets/posters/tuFeng.jpg'),
  tuLei: require('../../../assets/posters/tuLei.jpg'),
  tuYuan: require('../../../assets/posters/tuYuan.jpg'),
  jinJun: require('../../../assets/posters/jinJun.jpg'),
  jinYue: require('../../../assets/posters/jinYue.jpg'),
  jinFeng: require('../../../assets/posters/jinFeng.jpg'),
  jinLei: require('../../../assets/posters/jinLei.jpg'),
  jinYuan: require('../../../assets/posters/jinYuan.jpg'),
  shuiJun: require('../../../assets/posters/shuiJun.jpg'),
  shuiYue: require('../../../assets/posters/shuiYue.jpg'),
  shuiFeng: require('../../../assets/posters/shuiFeng.jpg'),
  shuiLei: require('../../../assets/posters/shuiLei.jpg'),
  shuiYuan: require('../../../assets/posters/shuiYuan.jpg'),
};

export const POSTER_BACKGROUND_COUNT = Object.keys(BACKGROUNDS).length;

const CODE = /[木火土金水][君岳风雷渊]/;
const KEY = /^(mu|huo|tu|jin|shui)(jun|yue|feng|lei|yuan)$/i;

/** The type that a code or key names; of an element alone its sovereign, and earth's where there is none. */
export function posterBackgroundKey(code?: string | null, element?: string | null): TemperamentKey {
  const text = code?.trim() ?? '';
  const named = CODE.exec(text)?.[0] ?? KEY.exec(text)?.[0];
  const known = [element?.trim(), text[0]].find(isElement) ?? '土';
  return digitalAvatarKey(named ?? `${known}君`)!;
}

export const posterBackgroundFor = (code?: string | null, element?: string | null): number =>
  BACKGROUNDS[posterBackgroundKey(code, element)];
