import type { UntilHelp } from './untilHelp';

export const ELECTRIC: UntilHelp = {
  why: ['电会让心跳乱掉，有时几个小时后才显出来，要做心电图。', '皮上一小点，里面可能伤得深。'],
  meanwhile: '先断电再碰人。醒着就坐下别走动；没有呼吸就按压胸口正中。',
  eat: '先别吃喝。',
  hope: '做过心电图、看上几个小时没事，就能回家。',
  eased: '看着没事也要今天去医院做心电图，电伤到心脏，几个小时后才显出来。心慌、胸闷或晕，马上打 120。',
};
