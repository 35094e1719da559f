import type { UntilHelp } from './untilHelp';

export const COLD: UntilHelp = {
  why: ['冻透的人心脏很脆，搬动都要轻。', '不抖了不是暖了，是更重了。'],
  meanwhile: '换掉湿衣服，裹干毯子，人贴着人捂着；别搓手脚，别用热水泡。',
  eat: '清醒就喝温的甜水，酒不行；迷糊就别喂。',
  hope: '慢慢暖过来，多半能好。',
  eased: '暖过来了也要今天去医院，冻伤和心脏的事过后才显出来。',
};
