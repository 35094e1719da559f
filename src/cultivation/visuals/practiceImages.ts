/** The bundler finds a picture only by its whole name. */
const POINT_IMAGES: Readonly<Record<string, number>> = {
  太冲: require('../../../assets/practice/point_lr3.webp'),
  三阴交: require('../../../assets/practice/point_sp6.webp'),
  太溪: require('../../../assets/practice/point_ki3.webp'),
  涌泉: require('../../../assets/practice/point_ki1.webp'),
  足三里: require('../../../assets/practice/point_st36.webp'),
  丰隆: require('../../../assets/practice/point_st40.webp'),
  血海: require('../../../assets/practice/point_sp10.webp'),
  百会: require('../../../assets/practice/point_gv20.webp'),
  四神聪: require('../../../assets/practice/point_ex-hn1.webp'),
  印堂: require('../../../assets/practice/point_ex-hn3.webp'),
  太阳: require('../../../assets/practice/point_ex-hn5.webp'),
  睛明: require('../../../assets/practice/point_bl1.webp'),
  迎香: require('../../../assets/practice/point_li20.webp'),
  风池: require('../../../assets/practice/point_gb20.webp'),
  肩井: require('../../../assets/practice/point_gb21.webp'),
  内关: require('../../../assets/practice/point_pc6.webp'),
  神门: require('../../../assets/practice/point_ht7.webp'),
  少府: require('../../../assets/practice/point_ht8.webp'),
  列缺: require('../../../assets/practice/point_lu7.webp'),
  太渊: require('../../../assets/practice/point_lu9.webp'),
  曲池: require('../../../assets/practice/point_li11.webp'),
  合谷: require('../../../assets/practice/point_li4.webp'),
  膻中: require('../../../assets/practice/point_cv17.webp'),
  中脘: require('../../../assets/practice/point_cv12.webp'),
  气海: require('../../../assets/practice/point_cv6.webp'),
  关元: require('../../../assets/practice/point_cv4.webp'),
  肺俞: require('../../../assets/practice/point_bl13.webp'),
  脾俞: require('../../../assets/practice/point_bl20.webp'),
  肾俞: require('../../../assets/practice/point_bl23.webp'),
};

const MOVE_IMAGES: Readonly<Record<string, number>> = {
  两手托天理三焦: require('../../../assets/practice/ex_baduanjin_01.webp'),
  左右开弓似射雕: require('../../../assets/practice/ex_baduanjin_02.webp'),
  调理脾胃须单举: require('../../../assets/practice/ex_baduanjin_03.webp'),
  摇头摆尾去心火: require('../../../assets/practice/ex_baduanjin_05.webp'),
  两手攀足固肾腰: require('../../../assets/practice/ex_baduanjin_06.webp'),
  起势: require('../../../assets/practice/ex_taijiquan_01.webp'),
};

/** Somebody about to begin: for movements that were not drawn. */
export const STANDING_IMAGE: number = require('../../../assets/practice/ex_taijiquan_01.webp');

export const BREATHING_IMAGE: number = require('../../../assets/practice/ex_liuzijue_01.webp');

/** A plan may say "按揉神门" or "神门穴". */
const imageNamed = (images: Readonly<Record<string, number>>, words: string): number | undefined =>
  images[Object.keys(images).find((name) => words.includes(name)) ?? ''];

/** Where a point lies on the body; none for those that were not drawn. */
export const pointImageOf = (name: string) => imageNamed(POINT_IMAGES, name);

/** Somebody in the midst of a movement. */
export const moveImageOf = (name: string) => imageNamed(MOVE_IMAGES, name);
