import type { FiveElement } from '@/store/customers/reckoning/reckoning';
import type { NineType } from '../model/reportDoc';

/**
 * Keywords with their weights. The order of the types breaks every tie; of a type's keywords, the first
 * that a sign names is the one that counts.
 */
export const NINE_KEYWORDS: Readonly<Record<NineType, Readonly<Record<string, number>>>> = {
  平和质: { 面色红润: 2, 精力充沛: 2, 睡眠良好: 2, 二便正常: 1, 舌淡红: 1, 苔薄白: 1, 脉和缓: 1 },
  气虚质: {
    乏力: 3,
    疲乏: 3,
    气短: 3,
    懒言: 2,
    自汗: 2,
    易感冒: 2,
    舌淡: 2,
    齿痕: 3,
    脉弱: 2,
    面色萎黄: 2,
    头晕: 1,
    语声低: 2,
  },
  阳虚质: {
    畏寒: 3,
    怕冷: 3,
    手足不温: 3,
    喜热饮: 2,
    便溏: 2,
    小便清长: 2,
    舌淡胖: 2,
    苔白滑: 2,
    精神不振: 1,
    腰膝冷: 2,
  },
  阴虚质: {
    手足心热: 3,
    盗汗: 3,
    口干: 2,
    咽干: 2,
    舌红: 2,
    少苔: 3,
    脉细数: 2,
    失眠: 1,
    便秘: 2,
    五心烦热: 3,
  },
  痰湿质: {
    苔白腻: 3,
    苔厚腻: 3,
    痰多: 2,
    胸闷: 2,
    头重: 2,
    身重: 2,
    形体肥胖: 2,
    大便黏: 2,
    面垢: 1,
    嗜睡: 1,
  },
  湿热质: {
    苔黄腻: 3,
    口苦: 2,
    口黏: 2,
    面垢油光: 2,
    小便黄: 2,
    痤疮: 2,
    大便黏臭: 2,
    舌红: 1,
    带下黄: 2,
    阴囊潮湿: 2,
  },
  血瘀质: {
    舌暗: 3,
    瘀点: 3,
    瘀斑: 3,
    舌下络脉: 3,
    刺痛: 2,
    面色晦暗: 2,
    唇暗: 2,
    肌肤甲错: 2,
    痛有定处: 2,
  },
  气郁质: {
    情绪低落: 2,
    抑郁: 2,
    胸胁胀: 2,
    善太息: 3,
    脉弦: 2,
    咽中异物: 2,
    烦躁: 1,
    失眠多梦: 1,
    嗳气: 2,
  },
  特禀质: {
    过敏: 3,
    鼻痒: 2,
    喷嚏: 2,
    荨麻疹: 2,
    哮喘: 2,
    皮肤瘙痒: 2,
    花粉: 2,
    尘螨: 2,
    药物过敏: 3,
  },
};

export const NINE_TYPES = Object.keys(NINE_KEYWORDS) as NineType[];

/** What the birth chart's strongest element adds to. */
export const NINE_TYPE_BY_ELEMENT: Readonly<Record<FiveElement, NineType>> = {
  木: '气郁质',
  火: '阴虚质',
  土: '痰湿质',
  金: '特禀质',
  水: '阳虚质',
};
