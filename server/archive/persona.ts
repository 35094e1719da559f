import { digitalAvatarTitle } from '@/persona/avatarNames';
import type { Constitution25 } from '@/almanac/constitutions25';
import type { FiveElement } from '@/almanac/fiveElements';
import { codeOf, officialPairsOf, type Form } from './officialPairs';

type ElementText = {
  color: string;
  season: string;
  /** From the old book of the twenty-five kinds of people. */
  verse: string;
  aphorism: string;
  food: readonly string[];
  exercise: string;
  time: string;
  careers: { high: readonly string[]; low: readonly string[] };
  lucky: { color: string; numbers: string; direction: string; material: string; plant: string };
  /** 本体力, 社交能, 稳定度, 行动力, 洞察度, 创造力. */
  radar: readonly number[];
};

const ELEMENTS: Record<FiveElement, ElementText> = {
  木: {
    color: '#4E9F6E',
    season: '春',
    verse: '木形之人，好有才，劳心，少力，多忧劳于事。能春夏不能秋冬。',
    aphorism: '树不急着开花，它先往下长。',
    food: ['菠菜', '豆芽', '枸杞', '柑橘'],
    exercise: '每天伸展两胁，到有树的地方走 20 分钟',
    time: '十一点前睡，让肝血归藏；清晨开窗看一会儿绿',
    careers: { high: ['教育', '设计', '策划', '公益'], low: ['长期重复的流水作业', '只讲输赢的竞价'] },
    lucky: { color: '青绿', numbers: '3、8', direction: '东', material: '木与棉麻', plant: '文竹' },
    radar: [68, 72, 60, 74, 80, 86],
  },
  火: {
    color: '#D9644A',
    season: '夏',
    verse: '火形之人，有气轻财，少信多虑，见事明，好颜，急心。能春夏不能秋冬。',
    aphorism: '灯要亮得久，就别把芯子挑得太高。',
    food: ['莲子', '小麦', '苦瓜', '百合'],
    exercise: '傍晚快走或跳舞 30 分钟，出微汗就停',
    time: '午间闭目 20 分钟，晚上早一点把灯调暗',
    careers: { high: ['传播', '表演', '销售', '急救'], low: ['久坐无人的夜班', '反复核对的细账'] },
    lucky: { color: '朱红', numbers: '2、7', direction: '南', material: '陶与丝绸', plant: '石榴' },
    radar: [72, 88, 52, 86, 66, 78],
  },
  土: {
    color: '#C79A4B',
    season: '长夏',
    verse: '土形之人，安心，好利人，不喜权势，善附人也。能秋冬不能春夏。',
    aphorism: '厚的东西都不急，急的东西都不厚。',
    food: ['小米', '山药', '南瓜', '红枣'],
    exercise: '饭后慢走 15 分钟，每天做一遍调理脾胃的单举',
    time: '七点到九点吃一顿热早餐，晚饭放在七点前',
    careers: { high: ['护理', '餐饮', '行政', '社区'], low: ['天天出差的岗位', '一夜定胜负的买卖'] },
    lucky: { color: '米黄', numbers: '5、10', direction: '中', material: '陶土与粗布', plant: '茉莉' },
    radar: [78, 74, 88, 60, 64, 58],
  },
  金: {
    color: '#8E98A8',
    season: '秋',
    verse: '金形之人，身清廉，急心静悍，善为吏。能秋冬不能春夏。',
    aphorism: '刀快不在用力，在收得住。',
    food: ['梨', '银耳', '白萝卜', '杏仁'],
    exercise: '清晨深呼吸 10 次，每周两次游泳或扩胸',
    time: '九点后少说话，十点半上床，秋天更要早',
    careers: { high: ['法务', '工程', '审计', '外科'], low: ['边界不清的协调', '长期应酬的岗位'] },
    lucky: { color: '月白', numbers: '4、9', direction: '西', material: '银与羊毛', plant: '桂花' },
    radar: [74, 54, 82, 78, 84, 62],
  },
  水: {
    color: '#4A78B5',
    season: '冬',
    verse: '水形之人，面不平，大头，动形，发行摇身。能秋冬不能春夏。',
    aphorism: '深的水不出声，却什么都绕得过去。',
    food: ['黑豆', '核桃', '海带', '黑芝麻'],
    exercise: '踮脚 30 次，一天三组，天冷在屋里做',
    time: '冬天等太阳出来再出门，傍晚以后不赶事',
    careers: { high: ['研究', '写作', '咨询', '航运'], low: ['高声喊话的现场', '时时被盯着的岗位'] },
    lucky: { color: '玄蓝', numbers: '1、6', direction: '北', material: '玻璃与羊绒', plant: '水仙' },
    radar: [66, 58, 70, 62, 90, 80],
  },
};

type FormText = {
  motto: string;
  taboos: readonly string[];
  sweet: readonly string[];
  /** What the form adds to the element's radar. */
  shift: readonly number[];
};

const FORMS: Record<Form, FormText> = {
  君: {
    motto: '先把自己站稳，再去托住别人',
    taboos: ['当众驳他的面子', '答应了又反悔'],
    sweet: ['认真听他把话说完', '一起定一个长久的计划'],
    shift: [6, 4, 4, 0, 2, 0],
  },
  岳: {
    motto: '慢一点，稳一点，到得更远',
    taboos: ['逼着立刻表态', '忽冷忽热'],
    sweet: ['固定的晚饭', '不说话也自在的散步'],
    shift: [4, -4, 8, -4, 2, 0],
  },
  风: {
    motto: '能转弯的地方，都是路',
    taboos: ['事事要他报备', '一成不变的周末'],
    sweet: ['临时起意的小旅行', '新开的小店'],
    shift: [-4, 8, -6, 4, 0, 6],
  },
  雷: {
    motto: '力气用在点上，声音就不必大',
    taboos: ['翻旧账', '拖着不给答复'],
    sweet: ['一起完成一件难事', '直接说“你真行”'],
    shift: [4, 0, -4, 8, -2, 2],
  },
  渊: {
    motto: '看得深的人，更要记得浮上来透气',
    taboos: ['追问他不想说的', '拿他的心事开玩笑'],
    sweet: ['安静地陪着', '记得他说过的小事'],
    shift: [0, -6, 2, -2, 8, 4],
  },
};

const RADAR = ['本体力', '社交能', '稳定度', '行动力', '洞察度', '创造力'];

/** A type as people like to read it: what its element and its form bring along. */
export function personaOf(type: Constitution25) {
  const code = codeOf(type);
  const element = ELEMENTS[type.element];
  const form = FORMS[code[1] as Form];
  const { food, exercise, time, careers, lucky, verse, aphorism } = element;
  return {
    code,
    key: type.key,
    name: type.name,
    title: digitalAvatarTitle(code),
    fullName: type.fullName,
    verse,
    verseSource: '《灵枢·阴阳二十五人》',
    motto: form.motto,
    oneLiner: type.mind.split('；')[0],
    radar: RADAR.map((label, index) => ({ label, value: element.radar[index] + form.shift[index] })),
    health: { food, exercise: [exercise], time: [time], warning: [`留意${type.tendency}`] },
    careers,
    love: { taboos: form.taboos, sweet: form.sweet },
    match: officialPairsOf(type),
    lucky,
    aphorism,
  };
}

/** A type as a constitution, the way the archive names it. */
export function constitutionFields(type: Constitution25) {
  const { color, season } = ELEMENTS[type.element];
  const { key, element, name, fullName, look, trait, tendency, nourish } = type;
  return {
    key,
    code: codeOf(type),
    color,
    element,
    form: fullName[1],
    elegantName: name,
    fullName,
    visual: look,
    trait,
    tendency,
    season,
    nourish,
  };
}

export const elementColor = (element: FiveElement) => ELEMENTS[element].color;
