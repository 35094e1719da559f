import type { FiveElement } from '@/almanac/fiveElements';
import type { IconName } from '@/core/screen/Icon';

export const HEALTH_DIMENSIONS = {
  diet: {
    name: '饮食搭配',
    icon: 'restaurant-outline',
    desc: '根据体质选择适宜食物，避免损伤脏腑',
  },
  lifestyle: { name: '生活起居', icon: 'time-outline', desc: '顺应四时规律，调整作息节奏' },
  emotional: { name: '情志调养', icon: 'heart-outline', desc: '调节情绪，保持心态平和' },
  breathing: { name: '呼吸吐纳', icon: 'leaf-outline', desc: '通过特定呼吸法调节气机' },
  exercise: {
    name: '武术导引',
    icon: 'fitness-outline',
    desc: '导引功法与拳术套路结合，形神兼养',
  },
  meridian: { name: '经络穴位', icon: 'pulse-outline', desc: '按摩特定穴位疏通经络' },
} as const satisfies Record<string, { name: string; icon: IconName; desc: string }>;

type Texts = readonly string[];
type Match = { name: string; reason: string };

/** All that is told of a temperament type. */
export interface TemperamentProfile {
  id: string;
  element: FiveElement;
  subtype: string;
  fullName: string;
  englishName: string;
  color: string;
  season: string;
  core: string;
  poem: string;
  poemAuthor: string;
  totem: string;
  totemDesc: string;
  /** From 0 to 100. */
  radar: Record<'body' | 'social' | 'stability' | 'action' | 'insight' | 'creativity', number>;
  identification: {
    appearance: Record<'skin' | 'body' | 'face' | 'hands', string>;
    personality: Record<'emotion' | 'behavior' | 'interpersonal', string>;
    /** The main meridian comes first. */
    physiology: Record<'organs' | 'qiBlood' | 'meridians', string>;
    seasonal: Record<'adaptation' | 'preference' | 'sensitivity', string>;
    /** The tendency lists conditions, with "、" between them. */
    diseases: Record<'tendency' | 'risk' | 'prevention', string>;
  };
  description: { summary: string; tags: Texts; oneLiner: string };
  career: { highFit: Texts; lowFit: Texts };
  emotion: { style: string; redFlags: Texts; sweetSpots: Texts };
  wealth: { style: string; advice: string };
  stress: { pattern: string; coping: string };
  growth: Texts;
  pairing: { best: Match; worst: Match };
  celebrities: Texts;
  health: {
    diet: { suitable: Texts; avoid: Texts; tea: string };
    lifestyle: { wakeTime: string; sleepTime: string; tips: Texts };
    emotional: { method: string; practices: Texts };
    breathing: { technique: string; instructions: Texts };
    exercise: { recommended: Texts; avoid: Texts };
    meridian: { main: string; acupoints: readonly { name: string; location: string; effect: string }[] };
  };
  warnings: Texts;
  lucky: Record<'color' | 'numbers' | 'direction' | 'material' | 'plant', string>;
  motto: string;
  source: string;
}

export const TEMPERAMENT_PROFILES: readonly TemperamentProfile[] = [
  {
    id: 'wood-junzi',
    element: '木',
    subtype: '木君',
    fullName: '木君·灵均君子',
    englishName: 'The Sage',
    color: '#5F8D7E',
    season: '春',
    core: '仁德·生发·柔韧',
    poem: '后皇嘉树，橘徕服兮。\n受命不迁，生南国兮。\n深固难徙，更壹志兮。\n绿叶素荣，纷其可喜兮。',
    poemAuthor: '屈原《九章·橘颂》',
    totem: '苍松抱月',
    totemDesc: '松根咬定山石，枝间托着一轮明月：站得稳，也照得亮身边的人。',
    radar: { body: 95, social: 45, stability: 55, action: 60, insight: 85, creativity: 90 },
    identification: {
      appearance: {
        skin: '肤色青白而细，不易出油，换季时两颊容易发干。',
        body: '身形修长，肩背舒展，坐久了也不肯塌腰。',
        face: '面长额宽，眉目清秀，神情温和而专注。',
        hands: '手指细长，骨节分明，指甲起棱时多半是又熬了夜。',
      },
      personality: {
        emotion: '情绪细腻，喜怒不轻易出口，心事常留到夜里再想。',
        behavior: '先想明白再动手，一旦动手便不肯半途而废。',
        interpersonal: '朋友不多而交情长久，肯为人出主意，不爱凑热闹。',
      },
      physiology: {
        organs: '肝胆之气偏盛，脾胃偏弱，心情一紧先影响胃口。',
        qiBlood: '气行快而血易亏，劳神之后眼干、指甲薄，睡足便能补回。',
        meridians: '足厥阴肝经、足少阳胆经',
      },
      seasonal: {
        adaptation: '能春夏不能秋冬，天气回暖时精神最好',
        preference: '喜欢有树有风的地方，不爱久待密闭的房间。',
        sensitivity: '秋燥与冬寒最易引动旧疾，入春则防花粉',
      },
      diseases: {
        tendency: '肝郁气滞、偏头痛、乳腺增生',
        risk: '长期压着情绪、少动晚睡时，胁胀、头痛与失眠会一起找上门。',
        prevention: '子时前入睡，每周出三次微汗，心里有话当天说完。',
      },
    },
    description: {
      summary:
        '你是人群里那棵自带荫凉的树：朋友来乘凉，同事来倾诉，连楼下的猫都爱在你脚边打盹。只是树也会累——别人都走了，你还在琢磨刚才那句话是不是说重了。',
      tags: ['#自带荫凉', '#想得很远', '#温柔而坚定', '#深夜复盘', '#春天满电'],
      oneLiner: '根扎得深，所以风来时可以弯腰。',
    },
    career: {
      highFit: ['教师', '心理咨询师', '编辑', '设计师', '研究员', '公益工作者'],
      lowFit: ['高压销售', '催收', '夜班值守', '短线交易'],
    },
    emotion: {
      style: '慢热而长情，用陪伴和记得小事来表达喜欢。',
      redFlags: ['嘴上说没事，心里已经写完一篇长文', '总替对方着想，忘记说自己要什么'],
      sweetSpots: ['记得你随口提过的愿望', '吵架之后先递来一杯热茶'],
    },
    wealth: {
      style: '看重意义多过数字，钱来得稳，花在书和朋友身上最痛快。',
      advice: '先存后花，每月固定留出一份；替人担保之前，睡一夜再决定。',
    },
    stress: {
      pattern: '压力来时先沉默、再失眠，最后才让人看出来。',
      coping: '把担心的事写成清单，只做第一件，做完就去有树的地方走二十分钟。',
    },
    growth: [
      '把“我再想想”改成“我先试一小步”。',
      '学会说不：枝条剪去几根，主干才长得高。',
      '心情不好时先动身体，再动脑子。',
    ],
    pairing: {
      best: { name: '土岳·嘉禾', reason: '土厚而能养木，他的安稳接得住你的思虑。' },
      worst: { name: '火雷·赤羽', reason: '木遇烈火易耗，他一路向前，你会跟得很累。' },
    },
    celebrities: ['屈原', '杜甫', '范仲淹', '苏轼'],
    health: {
      diet: {
        suitable: ['菠菜', '芹菜', '枸杞', '山楂', '黑芝麻', '小米'],
        avoid: ['烈酒', '辛辣烧烤', '油炸甜食'],
        tea: '玫瑰花3克、陈皮3克，沸水焖10分钟，午后温饮；孕期不饮',
      },
      lifestyle: {
        wakeTime: '卯时（5-7点）',
        sleepTime: '亥时（21-23点）',
        tips: ['起身先伸展两胁再洗漱', '每用眼一小时，望远处三分钟', '晚饭后散步二十分钟，不带着心事上床'],
      },
      emotional: {
        method: '以疏为养，有话当日说完',
        practices: ['每晚写三行心情', '生气时先慢呼三口气', '每周见一位能说真话的朋友', '一个月去一次山林'],
      },
      breathing: {
        technique: '嘘字诀（六字诀之一）',
        instructions: [
          '两脚与肩同宽站定，舌抵上颚，鼻吸一口气到小腹',
          '呼气时嘴角后引，缓缓念“嘘”，两眼随之睁开',
          '意想胸胁之气从两侧松开，顺着腿内侧落下',
          '一呼一吸为一遍，连做六遍，不求声响',
        ],
      },
      exercise: {
        recommended: ['八段锦', '太极拳', '瑜伽侧伸展', '林间快走', '五禽戏鹿式'],
        avoid: ['带着怒气的对抗比赛', '深夜高强度训练', '大汗后吹风'],
      },
      meridian: {
        main: '足厥阴肝经',
        acupoints: [
          { name: '太冲穴', location: '足背第一、二跖骨之间的凹陷处', effect: '疏肝理气，缓解头胀易怒' },
          { name: '期门穴', location: '乳头直下第六肋间隙', effect: '宽胸行气，缓解胁肋胀满' },
          { name: '三阴交', location: '内踝尖上四横指，胫骨后缘', effect: '养血调经；怀孕时穴位先放下' },
        ],
      },
    },
    warnings: ['肝郁气滞', '失眠多梦', '春季过敏', '偏头痛'],
    lucky: { color: '苍青', numbers: '3、8', direction: '东', material: '竹、玉', plant: '松、竹、兰' },
    motto: '心宽一寸，木长一尺；今日的气，不留到明日。',
    source:
      '《黄帝内经·灵枢·阴阳二十五人》：“木形之人，比于上角，似于苍帝。”雅称取自屈原《离骚》：“字余曰灵均。”',
  },
];
