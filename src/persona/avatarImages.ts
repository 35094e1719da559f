import type { AvatarKey } from './avatarNames';

export type AvatarImages = Record<'image3d' | 'card' | 'portrait', number>;

/** The bundler finds a picture only by its whole name. */
export const AVATAR_IMAGES: Record<AvatarKey, AvatarImages> = {
  tuJun: {
    image3d: require('../../assets/avatars3d/tuJun.webp'),
    card: require('../../assets/avatarcards/tuJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/tuJun.webp'),
  },
  tuYue: {
    image3d: require('../../assets/avatars3d/tuYue.webp'),
    card: require('../../assets/avatarcards/tuYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/tuYue.webp'),
  },
  tuYuan: {
    image3d: require('../../assets/avatars3d/tuYuan.webp'),
    card: require('../../assets/avatarcards/tuYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/tuYuan.webp'),
  },
  tuLei: {
    image3d: require('../../assets/avatars3d/tuLei.webp'),
    card: require('../../assets/avatarcards/tuLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/tuLei.webp'),
  },
  tuFeng: {
    image3d: require('../../assets/avatars3d/tuFeng.webp'),
    card: require('../../assets/avatarcards/tuFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/tuFeng.webp'),
  },
  muJun: {
    image3d: require('../../assets/avatars3d/muJun.webp'),
    card: require('../../assets/avatarcards/muJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/muJun.webp'),
  },
  muYue: {
    image3d: require('../../assets/avatars3d/muYue.webp'),
    card: require('../../assets/avatarcards/muYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/muYue.webp'),
  },
  muYuan: {
    image3d: require('../../assets/avatars3d/muYuan.webp'),
    card: require('../../assets/avatarcards/muYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/muYuan.webp'),
  },
  muLei: {
    image3d: require('../../assets/avatars3d/muLei.webp'),
    card: require('../../assets/avatarcards/muLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/muLei.webp'),
  },
  muFeng: {
    image3d: require('../../assets/avatars3d/muFeng.webp'),
    card: require('../../assets/avatarcards/muFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/muFeng.webp'),
  },
  shuiJun: {
    image3d: require('../../assets/avatars3d/shuiJun.webp'),
    card: require('../../assets/avatarcards/shuiJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/shuiJun.webp'),
  },
  shuiYue: {
    image3d: require('../../assets/avatars3d/shuiYue.webp'),
    card: require('../../assets/avatarcards/shuiYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/shuiYue.webp'),
  },
  shuiYuan: {
    image3d: require('../../assets/avatars3d/shuiYuan.webp'),
    card: require('../../assets/avatarcards/shuiYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/shuiYuan.webp'),
  },
  shuiLei: {
    image3d: require('../../assets/avatars3d/shuiLei.webp'),
    card: require('../../assets/avatarcards/shuiLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/shuiLei.webp'),
  },
  shuiFeng: {
    image3d: require('../../assets/avatars3d/shuiFeng.webp'),
    card: require('../../assets/avatarcards/shuiFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/shuiFeng.webp'),
  },
  huoJun: {
    image3d: require('../../assets/avatars3d/huoJun.webp'),
    card: require('../../assets/avatarcards/huoJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/huoJun.webp'),
  },
  huoYue: {
    image3d: require('../../assets/avatars3d/huoYue.webp'),
    card: require('../../assets/avatarcards/huoYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/huoYue.webp'),
  },
  huoYuan: {
    image3d: require('../../assets/avatars3d/huoYuan.webp'),
    card: require('../../assets/avatarcards/huoYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/huoYuan.webp'),
  },
  huoLei: {
    image3d: require('../../assets/avatars3d/huoLei.webp'),
    card: require('../../assets/avatarcards/huoLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/huoLei.webp'),
  },
  huoFeng: {
    image3d: require('../../assets/avatars3d/huoFeng.webp'),
    card: require('../../assets/avatarcards/huoFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/huoFeng.webp'),
  },
  jinJun: {
    image3d: require('../../assets/avatars3d/jinJun.webp'),
    card: require('../../assets/avatarcards/jinJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/jinJun.webp'),
  },
  jinYue: {
    image3d: require('../../assets/avatars3d/jinYue.webp'),
    card: require('../../assets/avatarcards/jinYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/jinYue.webp'),
  },
  jinYuan: {
    image3d: require('../../assets/avatars3d/jinYuan.webp'),
    card: require('../../assets/avatarcards/jinYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/jinYuan.webp'),
  },
  jinLei: {
    image3d: require('../../assets/avatars3d/jinLei.webp'),
    card: require('../../assets/avatarcards/jinLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/jinLei.webp'),
  },
  jinFeng: {
    image3d: require('../../assets/avatars3d/jinFeng.webp'),
    card: require('../../assets/avatarcards/jinFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/jinFeng.webp'),
  },
};

/** Each type as the other sex. */
export const COUNTERPART_IMAGES: Record<AvatarKey, AvatarImages> = {
  tuJun: {
    image3d: require('../../assets/avatars3d/counterparts/tuJun.webp'),
    card: require('../../assets/avatarcards/counterparts/tuJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/tuJun.webp'),
  },
  tuYue: {
    image3d: require('../../assets/avatars3d/counterparts/tuYue.webp'),
    card: require('../../assets/avatarcards/counterparts/tuYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/tuYue.webp'),
  },
  tuYuan: {
    image3d: require('../../assets/avatars3d/counterparts/tuYuan.webp'),
    card: require('../../assets/avatarcards/counterparts/tuYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/tuYuan.webp'),
  },
  tuLei: {
    image3d: require('../../assets/avatars3d/counterparts/tuLei.webp'),
    card: require('../../assets/avatarcards/counterparts/tuLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/tuLei.webp'),
  },
  tuFeng: {
    image3d: require('../../assets/avatars3d/counterparts/tuFeng.webp'),
    card: require('../../assets/avatarcards/counterparts/tuFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/tuFeng.webp'),
  },
  muJun: {
    image3d: require('../../assets/avatars3d/counterparts/muJun.webp'),
    card: require('../../assets/avatarcards/counterparts/muJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/muJun.webp'),
  },
  muYue: {
    image3d: require('../../assets/avatars3d/counterparts/muYue.webp'),
    card: require('../../assets/avatarcards/counterparts/muYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/muYue.webp'),
  },
  muYuan: {
    image3d: require('../../assets/avatars3d/counterparts/muYuan.webp'),
    card: require('../../assets/avatarcards/counterparts/muYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/muYuan.webp'),
  },
  muLei: {
    image3d: require('../../assets/avatars3d/counterparts/muLei.webp'),
    card: require('../../assets/avatarcards/counterparts/muLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/muLei.webp'),
  },
  muFeng: {
    image3d: require('../../assets/avatars3d/counterparts/muFeng.webp'),
    card: require('../../assets/avatarcards/counterparts/muFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/muFeng.webp'),
  },
  shuiJun: {
    image3d: require('../../assets/avatars3d/counterparts/shuiJun.webp'),
    card: require('../../assets/avatarcards/counterparts/shuiJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/shuiJun.webp'),
  },
  shuiYue: {
    image3d: require('../../assets/avatars3d/counterparts/shuiYue.webp'),
    card: require('../../assets/avatarcards/counterparts/shuiYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/shuiYue.webp'),
  },
  shuiYuan: {
    image3d: require('../../assets/avatars3d/counterparts/shuiYuan.webp'),
    card: require('../../assets/avatarcards/counterparts/shuiYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/shuiYuan.webp'),
  },
  shuiLei: {
    image3d: require('../../assets/avatars3d/counterparts/shuiLei.webp'),
    card: require('../../assets/avatarcards/counterparts/shuiLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/shuiLei.webp'),
  },
  shuiFeng: {
    image3d: require('../../assets/avatars3d/counterparts/shuiFeng.webp'),
    card: require('../../assets/avatarcards/counterparts/shuiFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/shuiFeng.webp'),
  },
  huoJun: {
    image3d: require('../../assets/avatars3d/counterparts/huoJun.webp'),
    card: require('../../assets/avatarcards/counterparts/huoJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/huoJun.webp'),
  },
  huoYue: {
    image3d: require('../../assets/avatars3d/counterparts/huoYue.webp'),
    card: require('../../assets/avatarcards/counterparts/huoYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/huoYue.webp'),
  },
  huoYuan: {
    image3d: require('../../assets/avatars3d/counterparts/huoYuan.webp'),
    card: require('../../assets/avatarcards/counterparts/huoYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/huoYuan.webp'),
  },
  huoLei: {
    image3d: require('../../assets/avatars3d/counterparts/huoLei.webp'),
    card: require('../../assets/avatarcards/counterparts/huoLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/huoLei.webp'),
  },
  huoFeng: {
    image3d: require('../../assets/avatars3d/counterparts/huoFeng.webp'),
    card: require('../../assets/avatarcards/counterparts/huoFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/huoFeng.webp'),
  },
  jinJun: {
    image3d: require('../../assets/avatars3d/counterparts/jinJun.webp'),
    card: require('../../assets/avatarcards/counterparts/jinJun.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/jinJun.webp'),
  },
  jinYue: {
    image3d: require('../../assets/avatars3d/counterparts/jinYue.webp'),
    card: require('../../assets/avatarcards/counterparts/jinYue.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/jinYue.webp'),
  },
  jinYuan: {
    image3d: require('../../assets/avatars3d/counterparts/jinYuan.webp'),
    card: require('../../assets/avatarcards/counterparts/jinYuan.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/jinYuan.webp'),
  },
  jinLei: {
    image3d: require('../../assets/avatars3d/counterparts/jinLei.webp'),
    card: require('../../assets/avatarcards/counterparts/jinLei.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/jinLei.webp'),
  },
  jinFeng: {
    image3d: require('../../assets/avatars3d/counterparts/jinFeng.webp'),
    card: require('../../assets/avatarcards/counterparts/jinFeng.webp'),
    portrait: require('../../assets/avatars3d/portraits/counterparts/jinFeng.webp'),
  },
};
