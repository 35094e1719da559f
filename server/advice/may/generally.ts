/** What is said of a food to whoever has nothing that minds it, by the first of its traits that stands here. */
export const GENERALLY: Readonly<Record<string, string>> = {
  酒: '能不喝就不喝。要喝，一天别过一罐啤酒；吃着药、怀孕、要开车，一口也别碰',
  生: '最好煮透再吃，生的可能带虫和细菌；怀孕的人、老人和孩子别吃生的',
  甜饮: '可以喝，一周一次就好，糖很多',
  炸: '可以吃，一周一次、一小份，配一盘青菜',
  腌: '可以吃，一周一两次、一次几口，那天别的菜少放盐',
  咸: '可以吃，少一点，那天别的菜清淡些',
  内脏: '可以吃，一个月两三次、一次几片',
  黏: '可以吃，一次小半碗，切小块慢慢嚼；幼儿和容易呛的老人别吃',
  甜: '可以吃，一次一小块，糖多，别天天吃',
  油: '可以吃，一周一两次、一次几块',
  辣: '可以吃，肚子不难受就行',
  饮: '可以喝，平常的量就好',
};
export const FOOD = '可以吃，平常的量就好';
