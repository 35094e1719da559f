import { POINTS_ARE_NOT_FOR } from '@/hearing/expecting/noPoints';
import type { FiveElement } from '@/almanac/fiveElements';
import { isFit, type Unfit } from '@/hearing/unfit/unfitFor';
import type {
  WellnessAdviceCategory,
  WellnessAdviceData,
  WellnessAdviceItem,
} from '@/devices/advice/adviceRecords';
import type { Say } from '../../core/speaker';

/** What goes with each element, for those who did not grow up with the five elements. */
const ELEMENTS: Record<
  FiveElement,
  {
    organs: string;
    overview: string;
    mood: string;
    relations: string;
    dish: { name: string; materials: string; how: string };
    point: { name: string; where: string };
    move: string;
    sound: { name: string; how: string };
  }
> = {
  木: {
    organs: '关联肝与胆',
    overview: '这与肝胆有关，肝胆属木，管的是通畅：胃口、睡眠和脾气都跟着它走。',
    mood: '生气和憋着的话，最先让两胁和头的两侧发紧。',
    relations: '水生木：肾养好了，肝就有依靠。金克木：肺累了，肝就发僵。',
    dish: {
      name: '玫瑰陈皮茶',
      materials: '干玫瑰花 6 克，陈皮 5 克',
      how: '陈皮加水 800 毫升煮 15 分钟，放玫瑰花，焖 5 分钟',
    },
    point: { name: '按压太冲', where: '找到穴位：脚背上，第一、二趾骨相接的地方' },
    move: '八段锦：左右开弓',
    sound: { name: '养生吐音“嘘”', how: '慢慢呼气，发“嘘”音' },
  },
  火: {
    organs: '关联心与小肠',
    overview: '这与心和小肠有关，它们属火，管的是推动血行、安住心神。',
    mood: '太兴奋，心神就散；一个安静的晚上能把它收回来。',
    relations: '木生火：肝舒畅了，心就轻松。水克火：睡够了，心火就不旺。',
    dish: {
      name: '莲子百合粥',
      materials: '莲子 20 克，百合 15 克，大米 60 克',
      how: '莲子先泡，再一起加水 1 升煮 40 分钟',
    },
    point: { name: '按压神门', where: '找到穴位：手腕横纹上，小指那一侧' },
    move: '八段锦：摇头摆尾',
    sound: { name: '养生吐音“呵”', how: '慢慢呼气，发“呵”音' },
  },
  土: {
    organs: '关联脾与胃',
    overview: '这与脾胃有关，脾胃属土，管的是把食物变成力气。',
    mood: '思虑让胃打结：想透一遍，然后安心吃饭。',
    relations: '火生土：暖和能帮助消化。木克土：带着气吃饭，胃里就沉。',
    dish: {
      name: '山药小米稠粥',
      materials: '山药 80 克，小米 60 克',
      how: '加水 1 升，煮 30 分钟到浓稠',
    },
    point: { name: '按压足三里', where: '找到穴位：外膝眼下四指，胫骨外侧一指' },
    move: '八段锦：单举手臂',
    sound: { name: '养生吐音“呼”', how: '慢慢呼气，发“呼”音' },
  },
  金: {
    organs: '关联肺与大肠',
    overview: '这与肺和大肠有关，它们属金，管的是呼吸、护住皮肤和放下。',
    mood: '悲伤让呼吸变短；一口长长的呼气，两样都松开。',
    relations: '土生金：吃好一餐，气息就有了托底。火克金：熬夜让肺发干。',
    dish: {
      name: '雪梨银耳羹',
      materials: '雪梨 1 个，银耳 10 克',
      how: '银耳泡发，煮 1 小时，最后 20 分钟放梨',
    },
    point: { name: '按压太渊', where: '找到穴位：手腕横纹上，拇指下方' },
    move: '八段锦：双手托天',
    sound: { name: '养生吐音“呬”', how: '慢慢呼气，发“呬”音' },
  },
  水: {
    organs: '关联肾与膀胱',
    overview: '这与肾和膀胱有关，它们属水，存着你赖以生活的东西：骨骼、听力和睡眠的深度。',
    mood: '恐惧把力气往下拉；温暖和规律的日子能把它带回来。',
    relations: '金生水：深呼吸能到肾。土克水：油腻的饭菜压着它。',
    dish: {
      name: '核桃黑豆稠粥',
      materials: '核桃 20 克，黑豆 30 克，大米 50 克',
      how: '黑豆泡一夜，再一起煮 50 分钟',
    },
    point: { name: '按压太溪', where: '找到穴位：内踝与跟腱之间' },
    move: '八段锦：两手攀足',
    sound: { name: '养生吐音“吹”', how: '慢慢呼气，发“吹”音' },
  },
};

type Practice = {
  name: string;
  effect: string;
  brief: string;
  time: string;
  minutes: number;
  how: readonly string[];
  materials?: string;
  taboo: string;
};

type Known = (typeof ELEMENTS)[FiveElement];
type Category = { category: WellnessAdviceCategory['category']; name: string; practices: Practice[] };

function practicesOf(element: FiveElement, { foods, strains }: Unfit): Category[] {
  const ruled = [...foods, ...strains];
  // The element's own, else the first of another one that this person can have.
  const fitting = (wordsOf: (one: Known) => string): Known =>
    [ELEMENTS[element], ...Object.values(ELEMENTS)].find((one) => isFit(wordsOf(one), ruled)) ??
    ELEMENTS[element];
  const { dish } = fitting((one) => `${one.dish.name}；${one.dish.materials}`);
  const { move } = fitting((one) => one.move);
  const { point, sound } = ELEMENTS[element];
  return allPractices({ dish, move, point, sound }).map(({ practices, ...category }) => {
    const fine = practices.filter(({ name, how, materials = '' }) =>
      isFit([name, ...how, materials].join('；'), ruled),
    );
    return { ...category, practices: fine.length ? fine : [SEATED] };
  });
}

/** For those who should do none of the others. */
const SEATED: Practice = {
  name: '坐着松一松',
  effect: '轻松',
  brief: '肩膀和手，一天两次',
  time: '10:00',
  minutes: 5,
  how: ['坐稳，背靠椅子', '两肩向后转十圈', '双手张开、握拢十次'],
  taboo: '疼的一侧不动；头晕就停下。',
};

const allPractices = ({
  dish,
  move,
  point,
  sound,
}: Pick<Known, 'dish' | 'move' | 'point' | 'sound'>): Category[] => [
  {
    category: 'diet',
    name: '饮食',
    practices: [
      {
        name: dish.name,
        effect: '滋养',
        brief: '温热，小份，每周三次',
        time: '07:30',
        minutes: 30,
        how: [dish.how, '趁温热吃喝'],
        materials: dish.materials,
        taboo: '怀孕或正在服用抗凝药的人，先问医生。会过敏的食材不要放。',
      },
      {
        name: '均衡的一盘',
        effect: '助消化',
        brief: '先吃菜，最后吃饭，没全饱就停',
        time: '每餐',
        minutes: 20,
        how: ['半盘蔬菜', '四分之一蛋白质', '四分之一主食'],
        taboo: '医生定过饮食的，以医生的为准。',
      },
    ],
  },
  {
    category: 'lifestyle',
    name: '日常节律',
    practices: [
      {
        name: '固定的睡眠时间',
        effect: '休息',
        brief: '23 点前睡着，每天同一时间起床',
        time: '21:30',
        minutes: 30,
        how: ['九点半把灯调暗', '手机放到够不着的地方', '周末也在同一时间起床'],
        taboo: '睡不好超过两周，请去看医生。',
      },
    ],
  },
  {
    category: 'emotion',
    name: '情绪',
    practices: [
      {
        name: '写下三行',
        effect: '轻松',
        brief: '每天十分钟，留给压在心上的事',
        time: '18:00',
        minutes: 10,
        how: ['写发生了什么', '写当时的感受', '合上本子'],
        taboo: '情绪低落超过两周，或想到伤害自己，今天就告诉别人并寻求帮助。',
      },
    ],
  },
  {
    category: 'breath',
    name: '呼吸',
    practices: [
      {
        name: sound.name,
        effect: '平衡',
        brief: '六次长呼气，几乎听不见',
        time: '07:00',
        minutes: 8,
        how: ['站着，膝盖放松', '用鼻子吸气', sound.how, '重复六次'],
        taboo: '头晕就停下。怀孕时不要憋气。',
      },
    ],
  },
  {
    category: 'meridian',
    name: '穴位按压',
    practices: [
      {
        name: point.name,
        effect: '疏通',
        brief: '每侧两分钟',
        time: '10:00',
        minutes: 5,
        how: [point.where, '画小圈按揉，到舒服的酸胀为止'],
        taboo: POINTS_ARE_NOT_FOR,
      },
      {
        name: '温水泡脚',
        effect: '温暖',
        brief: '睡前用 40 度的水泡 12 分钟',
        time: '21:00',
        minutes: 15,
        how: ['水没过脚踝', '后背暖了就停', '把脚擦干'],
        materials: '一个盆，温水',
        taboo: '有糖尿病、静脉曲张或皮肤破损的人不要泡。',
      },
    ],
  },
  {
    category: 'exercise',
    name: '活动',
    practices: [
      {
        name: move,
        effect: '力量',
        brief: '每天慢慢做八次',
        time: '06:30',
        minutes: 5,
        how: ['两脚与肩同宽站好', '动作和呼吸一样慢', '喘不过气就歇一歇'],
        taboo: '发热、头晕或关节疼时不做。',
      },
    ],
  },
];

/** What does somebody good, in the few words that need no schooling in the five elements. */
export function adviceAbroad(
  element: FiveElement,
  { isFull, unfit, say }: { isFull: boolean; unfit: Unfit; say: Say },
): WellnessAdviceData {
  const { organs, overview, mood, relations } = ELEMENTS[element];
  const item = (categoryName: string, practice: Practice): WellnessAdviceItem => {
    const how = practice.how.map((step) => say(step));
    const materials = practice.materials ? say(practice.materials) : '';
    return {
      name: say(practice.name),
      taskType: categoryName,
      effectLabel: say(practice.effect),
      brief: say(practice.brief),
      practiceTime: say(practice.time),
      related: say(organs),
      taboo: say(practice.taboo),
      sections: isFull
        ? []
        : [
            { label: say('怎么做'), value: how.join('\n') },
            ...(materials ? [{ label: say('需要准备'), value: materials }] : []),
          ],
      ...(isFull && { steps: how, materials, durationMin: practice.minutes }),
    };
  };
  return {
    tcmAnalysis: {
      overview: say(overview),
      aspects: [
        { title: say('情绪与感受'), summary: say('什么会牵动它'), detail: say(mood) },
        { title: say('五行的关系'), summary: say('什么养它，什么管它'), detail: say(relations) },
      ],
    },
    categories: practicesOf(element, unfit).map(({ category, name, practices }) => {
      const categoryName = say(name);
      return { category, categoryName, items: practices.map((practice) => item(categoryName, practice)) };
    }),
  };
}
