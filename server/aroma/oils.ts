import type { FiveElement } from '@/almanac/fiveElements';
import type { AromaNote, AromaOil } from '@/aroma/aromaRecords';
import { dropsIn, MOST_SHARE_ON_SKIN } from '@/aroma/blending';

/** The organ that a scent enters, and what its kind of qi does there. */
export const QI: Record<FiveElement, { zangfu: string; qiType: string; meaning: string }> = {
  木: { zangfu: '肝', qiType: '升', meaning: '气机郁着不肯走。要的是向上、向外的清扬之气，让肝舒一口气。' },
  火: { zangfu: '心', qiType: '温', meaning: '心神浮着落不下来。要的是温而不燥的花香，把心暖住、安住。' },
  土: { zangfu: '脾', qiType: '和', meaning: '中焦转得慢，湿气留着。要的是甘甜辛暖之气，把脾胃叫醒。' },
  金: { zangfu: '肺', qiType: '清', meaning: '呼吸浅，肺气不宣。要的是清凉透达之气，把气道一路打开。' },
  水: { zangfu: '肾', qiType: '沉', meaning: '根基不足，精神收不回来。要的是沉厚的木香，引气往下归藏。' },
};

type Warning = 'sun' | 'pregnancy' | 'skin';
export const WARNINGS: Record<Warning, string> = {
  sun: '含光敏成分，涂抹后 12 小时内避免日晒',
  pregnancy: '孕期与哺乳期不宜使用',
  skin: '对敏感肌肤有刺激，先在手腕内侧试一滴',
};

type Row = Omit<AromaOil, 'id' | 'note' | 'element' | 'zangfu' | 'qiType' | 'mostDrops'> & {
  warning?: Warning;
};
type Shelf = Record<FiveElement, Record<AromaNote, Record<string, Row>>>;

const oil = (
  name: string,
  latin: string,
  scentType: string,
  scent: string,
  effects: string[],
  fit: string[],
  warning?: Warning,
): Row => ({ name, latin, scentType, scent, effects, fit, ...(warning && { warning }) });

const SHELF: Shelf = {
  木: {
    top: {
      bergamot: oil(
        '佛手柑',
        'Citrus bergamia',
        '柑橘调',
        '清甜微苦，像刚剥开的青皮',
        ['疏肝解郁', '缓和紧绷', '提振心情'],
        ['压力大', '胸口发闷'],
        'sun',
      ),
      grapefruit: oil(
        '葡萄柚',
        'Citrus paradisi',
        '柑橘调',
        '明亮多汁，带一点清苦',
        ['清爽醒神', '疏解油腻', '轻盈身心'],
        ['情绪性进食', '困倦'],
        'sun',
      ),
    },
    middle: {
      chamomile: oil(
        '罗马洋甘菊',
        'Chamaemelum nobile',
        '花草调',
        '苹果般的甜，混着干草香',
        ['柔肝缓急', '安抚烦躁', '舒缓肌肤'],
        ['易怒', '经前不适'],
      ),
      'clary-sage': oil(
        '快乐鼠尾草',
        'Salvia sclarea',
        '草本调',
        '温厚草香，尾韵像淡茶',
        ['舒展情绪', '放松肩颈', '平衡周期'],
        ['肩颈僵硬', '经期不适'],
        'pregnancy',
      ),
    },
    base: {
      cedarwood: oil(
        '雪松',
        'Cedrus atlantica',
        '木质调',
        '干燥木香，像旧书柜',
        ['稳住情绪', '宽胸理气', '净化头皮'],
        ['心浮气躁', '压力型脱发'],
        'pregnancy',
      ),
    },
  },
  火: {
    top: {
      petitgrain: oil(
        '苦橙叶',
        'Citrus aurantium',
        '柑橘调',
        '青叶微苦，带一丝花香',
        ['宁心定神', '缓解紧张', '平稳呼吸'],
        ['临场紧张', '心慌'],
      ),
    },
    middle: {
      lavender: oil(
        '薰衣草',
        'Lavandula angustifolia',
        '花草调',
        '干净柔和，像晒过的床单',
        ['安神助眠', '舒缓紧张', '修护肌肤'],
        ['入睡困难', '日晒之后'],
      ),
      rose: oil(
        '玫瑰',
        'Rosa damascena',
        '花香调',
        '浓而不腻，有蜜的甜',
        ['养心悦志', '化解悲忧', '润泽肌肤'],
        ['情绪低落', '干燥暗沉'],
      ),
      ylang: oil(
        '依兰',
        'Cananga odorata',
        '花香调',
        '浓郁甜美，一点便够',
        ['放慢心跳', '松开戒备', '增添自信'],
        ['心跳偏快', '焦急'],
        'skin',
      ),
    },
    base: {
      jasmine: oil(
        '茉莉',
        'Jasminum grandiflorum',
        '花香调',
        '夜里开的甜香，深而暖',
        ['温暖心神', '舒展胸怀', '振作情绪'],
        ['倦怠', '缺少信心'],
        'pregnancy',
      ),
    },
  },
  土: {
    top: {
      'sweet-orange': oil(
        '甜橙',
        'Citrus sinensis',
        '柑橘调',
        '熟橙的甜，人人都爱',
        ['和胃开胃', '愉悦心情', '缓解思虑'],
        ['没有胃口', '思虑多'],
      ),
      lemongrass: oil(
        '柠檬香茅',
        'Cymbopogon flexuosus',
        '草本调',
        '鲜亮柠檬香，带青草气',
        ['醒脾化湿', '提神驱倦', '清新空气'],
        ['身体困重', '湿热天气'],
        'skin',
      ),
    },
    middle: {
      ginger: oil(
        '生姜',
        'Zingiber officinale',
        '辛香调',
        '辛暖微辣，像一碗姜茶',
        ['温中散寒', '缓解腹胀', '温暖手脚'],
        ['脾胃虚寒', '晕车'],
        'skin',
      ),
      cardamom: oil(
        '小豆蔻',
        'Elettaria cardamomum',
        '辛香调',
        '清凉里裹着暖甜',
        ['行气消滞', '舒缓肠胃', '唤醒食欲'],
        ['饭后腹胀', '久坐'],
      ),
    },
    base: {
      patchouli: oil(
        '广藿香',
        'Pogostemon cablin',
        '大地调',
        '雨后泥土，越陈越醇',
        ['化湿和中', '踏实安稳', '平衡油脂'],
        ['湿气重', '心里没底'],
      ),
    },
  },
  金: {
    top: {
      eucalyptus: oil(
        '尤加利',
        'Eucalyptus radiata',
        '清凉调',
        '清凉透亮，一路通到鼻根',
        ['宣肺通窍', '清新呼吸', '醒脑'],
        ['鼻塞', '空气浑浊'],
      ),
      peppermint: oil(
        '薄荷',
        'Mentha piperita',
        '清凉调',
        '冰凉利落，瞬间清醒',
        ['清利头目', '提神醒脑', '舒缓闷胀'],
        ['午后犯困', '头昏'],
        'pregnancy',
      ),
    },
    middle: {
      'tea-tree': oil(
        '茶树',
        'Melaleuca alternifolia',
        '药草调',
        '干净的药草气',
        ['净化空气', '护卫肺气', '清洁肌肤'],
        ['换季易感', '油痘肌'],
        'skin',
      ),
      pine: oil(
        '欧洲赤松',
        'Pinus sylvestris',
        '木质调',
        '松针与冷空气的味道',
        ['宽胸深息', '驱散疲惫', '清朗思绪'],
        ['呼吸浅', '久居室内'],
      ),
    },
    base: {
      frankincense: oil(
        '乳香',
        'Boswellia carterii',
        '树脂调',
        '清冽树脂香，尾韵微甜',
        ['放慢呼吸', '收敛心神', '紧致肌肤'],
        ['静坐冥想', '悲伤'],
      ),
    },
  },
  水: {
    top: {
      juniper: oil(
        '杜松浆果',
        'Juniperus communis',
        '木质调',
        '松林里的清冽果香',
        ['利水轻身', '清除疲滞', '坚定意志'],
        ['下肢发胀', '倦怠'],
        'pregnancy',
      ),
    },
    middle: {
      geranium: oil(
        '天竺葵',
        'Pelargonium graveolens',
        '花草调',
        '玫瑰与薄荷之间的清甜',
        ['平衡情绪', '滋养内分泌', '调理肌肤'],
        ['情绪起伏', '经前不适'],
      ),
      cypress: oil(
        '丝柏',
        'Cupressus sempervirens',
        '木质调',
        '笔直清瘦的木香',
        ['收敛固摄', '轻盈双腿', '安定转变'],
        ['多汗', '久站'],
        'pregnancy',
      ),
    },
    base: {
      sandalwood: oil(
        '檀香',
        'Santalum album',
        '木质调',
        '奶润木香，静而绵长',
        ['沉心静气', '固守精气', '润养肌肤'],
        ['思绪停不下来', '静坐'],
      ),
      vetiver: oil(
        '岩兰草',
        'Vetiveria zizanioides',
        '大地调',
        '草根与湿土，厚重沉稳',
        ['引气下行', '安稳睡眠', '踏实落地'],
        ['头重脚轻', '夜里清醒'],
      ),
    },
  },
};

export type Oil = AromaOil & { warning?: Warning; mostDrops: number };

/** What may touch the skin of an oil, in percent, where that is less than of others; 0 for those that are only smelled. */
const MOST_SHARE: Readonly<Record<string, number | undefined>> = {
  lemongrass: 0.7,
  ylang: 0.8,
  jasmine: 0.7,
  rose: 0.6,
  sandalwood: 2,
  eucalyptus: 0,
  peppermint: 0,
  pine: 0,
};
export const mostShareOf = (id: string): number => MOST_SHARE[id] ?? MOST_SHARE_ON_SKIN;

export const CATS = '家里有猫就别扩香，精油会让猫中毒';

const EXPECTS = ['怀孕', '哺乳或坐月子'];
const BREATH = '肺病或哮喘';

/** Who leaves an oil alone, be it on the skin or in the air. */
const NOT_FOR: Readonly<Record<string, readonly string[] | undefined>> = {
  bergamot: ['红斑狼疮或怕晒的病'],
  grapefruit: ['红斑狼疮或怕晒的病'],
  'clary-sage': ['癫痫', '和雌激素有关的病', '是孩子'],
  cedarwood: ['癫痫', '是孩子'],
  lemongrass: ['是孩子'],
  eucalyptus: ['癫痫', BREATH, '是孩子', ...EXPECTS],
  peppermint: ['癫痫', BREATH, '是孩子', '心脏病'],
  'tea-tree': ['是孩子'],
  pine: [BREATH, '是孩子'],
  juniper: ['肾病', '是孩子'],
  cypress: ['和雌激素有关的病', '是孩子'],
  jasmine: ['是孩子'],
  ylang: ['血压低', '是孩子'],
  patchouli: ['服抗凝或抗血小板的药', '容易出血'],
};

export const notForOf = ({ id, warning }: Oil): readonly string[] => [
  ...(NOT_FOR[id] ?? []),
  ...(warning === 'pregnancy' ? EXPECTS : []),
];

export const OILS: readonly Oil[] = Object.entries(SHELF).flatMap(([element, notes]) =>
  Object.entries(notes).flatMap(([note, rows]) =>
    Object.entries(rows).map(([id, row]) => {
      const { zangfu, qiType } = QI[element as FiveElement];
      return {
        id,
        ...row,
        note: note as AromaNote,
        element: element as FiveElement,
        zangfu,
        qiType,
        mostDrops: dropsIn(mostShareOf(id)),
      };
    }),
  ),
);

export const oilNamed = (id: string): Oil | undefined => OILS.find((one) => one.id === id);

export const BASE_OILS = [
  { id: 'sweet-almond', label: '甜杏仁油 10ml', desc: '温和滋润，好推开，大多数人都适合' },
  { id: 'jojoba', label: '荷荷巴油 10ml', desc: '近于皮脂，清爽不闷，适合脸与头皮' },
  { id: 'coconut', label: '分馏椰子油 10ml', desc: '无色无味，最能让精油做主角' },
  { id: 'grapeseed', label: '葡萄籽油 10ml', desc: '轻薄易吸收，夏天和油性肌肤首选' },
  { id: 'camellia', label: '山茶花油 10ml', desc: '润而不腻，秋冬干燥时用' },
  { id: 'rosehip', label: '玫瑰果油 10ml', desc: '修护细纹与印痕，宜夜里使用' },
];

export const AROMA_SCENES = [
  {
    key: 'sleep',
    label: '睡前安神',
    desc: '灯调暗，手机放远',
    recommend: ['lavender', 'sandalwood', 'petitgrain'],
  },
  {
    key: 'work',
    label: '伏案提神',
    desc: '午后犯困、思路发黏时',
    recommend: ['peppermint', 'grapefruit', 'pine'],
  },
  {
    key: 'sit',
    label: '静坐冥想',
    desc: '先闻三息，再闭上眼睛',
    recommend: ['frankincense', 'sandalwood', 'bergamot'],
  },
  {
    key: 'bath',
    label: '沐浴放松',
    desc: '睡前一小时泡个热水澡',
    recommend: ['geranium', 'sweet-orange', 'cedarwood'],
  },
  {
    key: 'guests',
    label: '待客雅聚',
    desc: '茶桌边一缕不抢话的香',
    recommend: ['bergamot', 'jasmine', 'cedarwood'],
  },
  {
    key: 'road',
    label: '通勤旅途',
    desc: '车厢里护住一口清气',
    recommend: ['eucalyptus', 'sweet-orange', 'ginger'],
  },
];

export const AROMA_SYMPTOMS: Record<FiveElement, readonly string[]> = {
  木: ['胸闷叹气', '烦躁易怒', '肩颈僵硬', '经前胀痛', '偏侧头痛'],
  火: ['入睡困难', '心慌不安', '多梦易醒', '情绪低落', '临场紧张'],
  土: ['胃口不佳', '饭后腹胀', '身体困重', '思虑过度', '手脚不温'],
  金: ['鼻塞不通', '咽喉干痒', '呼吸浅短', '换季易感', '午后昏沉'],
  水: ['腰膝酸软', '怕冷畏寒', '精神难收', '下肢浮肿', '记性变差'],
};
