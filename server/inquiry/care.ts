/*
 * Holds the wording and base numbers of a report for each constitution, and the sentences for the
 * complaint a customer names first. The analysis looks up the leading type in CARE for nearly all
 * its texts, and the second type only for its minor syndrome and reason. usualCause reads the same
 * table and chooses between the sentence for grown-ups and the one for children. COMPLAINTS is
 * keyed by the exact text of an answer, so a changed choice in the inquiry needs the same change
 * here.
 */
import type { FiveElement } from '@/almanac/fiveElements';
import type { NineType } from '@/almanac/nineTypes';
import type { InquiryAcupoint } from '@/store/customers/archive/visit';

/**
 * The texts of one constitution, written to be joined with others without further editing: the
 * analysis puts them into sentences, adds to them and shifts the numbers. Its fields are readonly
 * because one table serves all reports.
 */
export interface Care {
  /** As the leading syndrome, and as one that accompanies another. */
  main: string;
  /**
   * Also serves as the chief complaint when no answer names one, so it has to make sense without a
   * leading syndrome beside it.
   */
  minor: string;
  /** What goes on in the body, in one line. */
  reason: string;
  /** What in most people's days leads to it; of the balanced, what keeps them so. */
  state: string;
  /** In a child's days, where those are others. */
  childState?: string;
  /**
   * Selects the family from which the analysis picks one of the 25 types. For 平和质 the analysis
   * takes the strongest element of the birth chart instead, or 土 without a chart, and does not
   * read this field.
   */
  element: FiveElement;
  /** Essence, qi, spirit; yin and yang. */
  ratings: readonly [jing: number, qi: number, shen: number];
  /**
   * Both numbers get the same shift of -4 to 4, so their distance holds and the state text has to
   * fit that distance: 63 and 36 may turn into 59 and 32, still 27 apart and still 偏阴.
   */
  yinYang: readonly [yin: number, yang: number, state: string, advice: string];
  /**
   * Has to end with a full stop, since weight advice and warnings to see a doctor are appended
   * with nothing in between.
   */
  advice: string;
  /**
   * A tip about weight, where there is one, is placed ahead of these.
   */
  suggestions: readonly string[];
  acupoint: readonly InquiryAcupoint[];
  /**
   * The same tip about weight comes at the end of this list.
   */
  living: readonly string[];
  /**
   * Foods to prefer; the list after it holds those to leave out, and both go into the report's
   * diet with the recipes.
   */
  yi: readonly string[];
  ji: readonly string[];
  recipes: readonly string[];
  exercise: readonly string[];
  avoid: readonly string[];
}

/**
 * The default speaks of each side, so it suits points that lie on both sides of the body. A point
 * on the midline, such as 关元 or 百会, needs a duration of its own, or the report would tell of sides
 * that it does not have.
 */
const point = (name: string, effect: string, duration = '每侧 2 分钟'): InquiryAcupoint => ({
  name,
  effect,
  duration,
});

/**
 * The Record type makes the compiler ask for an entry for each constitution. The ratings are
 * starting values: a qi of 50 with two grounds becomes 50 + 9 - 8 = 51 and ends between 47 and 55,
 * which reads as low. The balanced get no such correction, only the shift, so ratings of at least
 * 79 keep them at 75 or more, where the notes say 充足.
 */
export const CARE: Record<NineType, Care> = {
  平和质: {
    main: '气血平和',
    minor: '气血大体平和',
    reason: '气血充足，脏腑各司其职',
    state: '没有听到明显的不适，起居饮食有规律就能守住。',
    element: '土',
    ratings: [84, 85, 83],
    yinYang: [68, 69, '平衡', '顺着四季起居，冷热都不过头。'],
    advice: '底子不错，以守为主：按时吃饭睡觉，每周动三次，换季时早一步增减衣服。',
    suggestions: ['每周三次快走，每次 30 分钟', '换季前后各量一次体重和血压'],
    acupoint: [
      point('足三里', '健脾和胃，日常保养'),
      point('关元', '固护元气', '掌心焐 3 分钟'),
      point('百会', '提神醒脑', '轻按 1 分钟'),
    ],
    living: ['固定起床时间，周末相差不超过一小时', '每坐一小时，起身走三分钟', '睡前一小时调暗灯光'],
    yi: ['五谷杂粮', '时令蔬菜', '鱼', '豆腐', '山药'],
    ji: ['暴饮暴食', '长期节食', '睡前加餐'],
    recipes: ['山药小米粥（早餐）', '清蒸鲈鱼配时蔬（每周 2 次）'],
    exercise: ['八段锦整套，每日 1 遍', '快走 30 分钟，能说话、唱不了歌的速度'],
    avoid: ['忌连续熬夜', '忌久坐不动'],
  },
  气虚质: {
    main: '脾肺气虚证',
    minor: '脾气虚弱',
    reason: '脾肺之气不足，推动无力',
    state: '用力的时候多，歇息和好好吃饭的时候少，气来不及补回来。',
    element: '土',
    ratings: [66, 50, 64],
    yinYang: [60, 52, '阳略弱', '少耗多养，说话和做事都留三分力。'],
    advice: '以健脾益气为主，三餐定时吃热的，午间小睡二十分钟，运动从散步开始，四周后再看气力。',
    suggestions: ['早餐一定吃，并且有一样主食和一样蛋白', '把最费神的事放在上午'],
    acupoint: [
      point('足三里', '健脾益气'),
      point('气海', '补益元气', '掌心焐 3 分钟'),
      point('太渊', '补肺气', '每侧 1 分钟'),
    ],
    living: ['午间平躺 20 分钟', '出汗后先擦干再吹风', '晚上十点半前关灯'],
    yi: ['山药', '黄芪', '小米', '鸡肉', '红枣'],
    ji: ['生萝卜', '浓茶', '冰饮', '过量的苦瓜'],
    recipes: ['黄芪山药鸡汤（每周 1 次）', '小米南瓜粥（早餐）'],
    exercise: ['八段锦 · 调理脾胃须单举，每日 8 次', '饭后慢走 15 分钟，微微发热即止'],
    avoid: ['忌大汗淋漓的运动', '忌边吃饭边工作'],
  },
  阳虚质: {
    main: '脾肾阳虚证',
    minor: '阳气偏弱',
    reason: '脾肾阳气不足，温煦乏力',
    state: '晚睡、久坐和凉的饮食一直在消耗阳气，四末最先觉得凉。',
    element: '水',
    ratings: [54, 60, 65],
    yinYang: [63, 36, '偏阴', '多晒太阳，腰腹和脚踝先保暖。'],
    advice: '以温养脾肾为主，先停冷饮，每晚泡脚，上午晒二十分钟太阳，四周后再看手脚的温度。',
    suggestions: ['晚上温水泡脚 12 分钟，水过脚踝', '出门多带一件能护住腰的衣服'],
    acupoint: [
      point('太溪', '温补肾气'),
      point('关元', '温阳固本', '掌心焐 3 分钟'),
      point('涌泉', '引火归元，帮助入睡', '每侧 1 分钟'),
    ],
    living: ['上午到窗边或户外晒 20 分钟', '空调房里盖住腰腹和脚踝', '晚上十点半前躺下'],
    yi: ['羊肉', '核桃', '生姜', '韭菜', '桂圆'],
    ji: ['冰淇淋', '西瓜', '苦瓜', '生鱼片'],
    recipes: ['当归生姜羊肉汤（每周 1 次）', '核桃黑豆粥（早餐）'],
    exercise: ['八段锦 · 两手攀足固肾腰，每日 6 次', '上午快走 20 分钟，微微出汗即止'],
    avoid: ['忌睡前喝冷饮', '忌出汗后立刻吹空调'],
  },
  阴虚质: {
    main: '肝肾阴虚证',
    minor: '阴液不足',
    reason: '肝肾阴液亏耗，虚火内扰',
    state: '熬夜和屏幕前的时间太长，阴液夜里补不回来，心也静不下来。',
    childState: '睡得晚、睡前玩得太兴奋，阴液夜里补不回来，心也静不下来。',
    element: '火',
    ratings: [55, 66, 56],
    yinYang: [36, 62, '偏阳', '早睡比什么都滋阴，下午以后少说少动。'],
    advice: '以滋养肝肾为主，把入睡提前到十点半，少吃辛辣烧烤，四周后再看口干和睡眠。',
    suggestions: ['睡前一小时放下手机', '下午三点以后不喝咖啡和浓茶'],
    acupoint: [
      point('三阴交', '滋养肝肾'),
      point('太溪', '滋阴降火'),
      point('神门', '宁心安神', '每侧 1 分钟'),
    ],
    living: ['十点半前关灯', '室内湿度保持在一半上下', '中午闭目静坐 10 分钟'],
    yi: ['百合', '银耳', '鸭肉', '枸杞', '黑芝麻'],
    ji: ['辣椒', '羊肉火锅', '烧烤', '浓咖啡'],
    recipes: ['百合银耳羹（下午）', '枸杞黑芝麻粥（早餐）'],
    exercise: ['六字诀 · 吹字功，每晚 6 次', '傍晚慢走或游泳 20 分钟，不出大汗'],
    avoid: ['忌熬夜', '忌桑拿和高温瑜伽'],
  },
  痰湿质: {
    main: '脾虚湿困证',
    minor: '痰湿内停',
    reason: '脾运不健，水湿停而为痰',
    state: '坐得多、吃得甜而油，水湿走不掉，身子就沉。',
    element: '土',
    ratings: [68, 56, 62],
    yinYang: [62, 50, '阴略盛', '让身体每天微微出一次汗。'],
    advice: '以健脾化湿为主，每天快走到微微出汗，四周后再看身重和腰围。',
    suggestions: ['晚饭七分饱，少甜少油', '晚饭提前到七点前', '甜饮料换成陈皮水'],
    acupoint: [
      point('丰隆', '化痰祛湿'),
      point('阴陵泉', '健脾利湿'),
      point('中脘', '和胃助运', '顺时针揉 3 分钟'),
    ],
    living: ['饭后站立或走动 15 分钟', '雨天开除湿，不睡潮的床单', '每周称一次体重'],
    yi: ['薏米', '赤小豆', '冬瓜', '陈皮', '白萝卜'],
    ji: ['奶茶', '肥肉', '糯米糕点', '啤酒'],
    recipes: ['陈皮薏米水（上午）', '冬瓜赤小豆汤（每周 2 次）'],
    exercise: ['八段锦 · 左右开弓似射雕，每日 8 次', '快走 40 分钟，每周五天'],
    avoid: ['忌饭后就坐下或躺下', '忌夜宵'],
  },
  湿热质: {
    main: '脾胃湿热证',
    minor: '湿热内蕴',
    reason: '湿与热相裹，蕴在中焦',
    state: '辛辣、酒和晚睡给湿热添柴，脸上和口里先有反应。',
    childState: '油炸、甜食和晚睡给湿热添柴，脸上和口里先有反应。',
    element: '火',
    ratings: [67, 64, 58],
    yinYang: [50, 66, '偏阳', '清淡几天，身体很快会告诉你对了。'],
    advice: '以清热利湿为主，先停酒、辣和油炸两周，多喝温水，保持排便顺畅，再看口苦和皮肤。',
    suggestions: ['两周不喝酒、不吃油炸', '每天排便固定在早上'],
    acupoint: [point('曲池', '清热'), point('阴陵泉', '利湿'), point('内庭', '清胃火', '每侧 1 分钟')],
    living: ['衣服选透气的棉麻', '十一点前睡', '浴后擦干再穿衣'],
    yi: ['绿豆', '苦瓜', '冬瓜', '芹菜', '莲子'],
    ji: ['白酒', '火锅', '油炸食品', '荔枝'],
    recipes: ['绿豆百合汤（下午）', '芹菜炒豆干（每周 3 次）'],
    exercise: ['八段锦 · 摇头摆尾去心火，每日 8 次', '游泳或骑车 30 分钟，每周三次'],
    avoid: ['忌酒后熬夜', '忌挤压痤疮'],
  },
  血瘀质: {
    main: '气滞血瘀证',
    minor: '血行不畅',
    reason: '气血走得慢，脉络不够通畅',
    state: '久坐、受凉和闷在心里的事，都让血走得更慢。',
    childState: '动得少、受了凉，都让血走得更慢。',
    element: '木',
    ratings: [64, 60, 62],
    yinYang: [56, 50, '阳略弱', '动起来、暖起来，气血就跟上来。'],
    advice: '以行气活血为主，每小时起身一次，肩颈和腰部热敷，四周后再看面色；总在一处的疼先去看医生。',
    suggestions: ['肩颈热敷 15 分钟，每天一次', '每年查一次血脂和血压'],
    acupoint: [
      point('血海', '活血养血'),
      point('太冲', '疏肝行气'),
      point('膈俞', '活血通络', '热敷 5 分钟'),
    ],
    living: ['每坐 50 分钟起身伸展', '天凉护住肩颈', '睡前用温水洗手洗脚'],
    yi: ['山楂', '黑木耳', '玫瑰花', '洋葱', '醋'],
    ji: ['冰饮', '肥肉', '过咸的腌菜', '过量饮酒'],
    recipes: ['山楂玫瑰茶（上午）', '黑木耳炒洋葱（每周 2 次）'],
    exercise: ['八段锦 · 五劳七伤往后瞧，每日 8 次', '甩手与扩胸各 3 分钟，每日三次'],
    avoid: ['忌久坐不动', '忌受寒后立刻剧烈运动'],
  },
  气郁质: {
    main: '肝郁气滞证',
    minor: '肝气不舒',
    reason: '肝气不舒，气机郁在胸胁',
    state: '心里装的事多，说出来的少，气就停在胸口和两胁。',
    element: '木',
    ratings: [68, 62, 48],
    yinYang: [58, 54, '大致平衡', '每天留一段不被打扰的时间给自己。'],
    advice: '以疏肝理气为主，每天到户外走走，把心事写下来或说出来，四周后再看心情和睡眠；胸闷要先去看医生。',
    suggestions: ['每天写三行字，记下今天的心情', '每周和朋友见一次面'],
    acupoint: [
      point('太冲', '疏肝解郁'),
      point('内关', '宽胸安神', '每侧 1 分钟'),
      point('膻中', '理气', '由上向下推 2 分钟'),
    ],
    living: ['早晨拉开窗帘，伸展两胁', '睡前不处理工作消息', '房间里添一盆绿植'],
    yi: ['玫瑰花', '佛手', '柑橘', '金针菜', '小麦'],
    ji: ['浓咖啡', '烈酒', '过量的酸食'],
    recipes: ['玫瑰佛手茶（下午）', '金针菜瘦肉汤（每周 2 次）'],
    exercise: ['六字诀 · 嘘字功，每日 6 次', '结伴快走或跳舞 30 分钟'],
    avoid: ['忌带着气吃饭', '忌一个人闷着'],
  },
  特禀质: {
    main: '肺卫不固证',
    minor: '卫气偏弱',
    reason: '肺卫之气不固，遇外物容易反应',
    state: '换季、灰尘和睡眠不足叠在一起，鼻子和皮肤先有反应。',
    element: '金',
    ratings: [64, 56, 66],
    yinYang: [60, 54, '阳略弱', '先避开诱因，再慢慢把卫气养起来。'],
    advice: '以益气固表为主，记下诱因并避开，换季前两周早睡，反应重时请及时就医。',
    suggestions: ['被褥每周热水洗一次', '花粉多的日子戴口罩出门'],
    acupoint: [
      point('迎香', '通鼻窍', '每侧 1 分钟'),
      point('足三里', '益气固表'),
      point('肺俞', '补肺气', '热敷 5 分钟'),
    ],
    living: ['回家先洗脸、换外衣', '空调滤网每月清洗', '床上不放毛绒玩具'],
    yi: ['黄芪', '山药', '百合', '糙米', '南瓜'],
    ji: ['已知会过敏的食物', '生冷海鲜', '酒'],
    recipes: ['山药百合粥（早餐）', '南瓜糙米饭（午餐）'],
    exercise: ['八段锦 · 双手托天理三焦，每日 8 次', '室内慢跑或瑜伽 25 分钟'],
    avoid: ['忌自行停用医生开的药', '忌在花粉高峰时晨跑'],
  },
};

/** What commonly leads to a constitution: nobody was asked how they live. */
export function usualCause(type: NineType, { ofChild }: { ofChild: boolean }): string {
  // Where an entry has no childState, the default takes its state, so a child with 气虚质 gets the
  // common sentence, while one with 湿热质 reads of fried food and sweets in place of alcohol.
  const { state, childState = state } = CARE[type];
  const cause = ofChild ? childState : state;
  // The state of the balanced tells how to stay well, so calling it a common cause would make no
  // sense. For the others the opening words mark it as what is usual, not as something this
  // customer said.
  return type === '平和质' ? cause : `常见的原因是：${cause}`;
}

/** What the customer named first, as a report's complaint and in a sentence. */
export const COMPLAINTS: Record<string, readonly [chief: string, told: string]> = {
  睡眠不好: ['睡眠不好', '最想先把觉睡好'],
  手脚凉: ['手脚凉、怕冷', '最想让手脚暖起来'],
  肠胃不舒服: ['肠胃不舒服', '最想先调好肠胃'],
  容易疲乏: ['容易疲乏', '最想把精神养回来'],
  肩颈发紧: ['肩颈发紧', '最想先松开肩颈'],
  '压力大、烦躁': ['压力大、容易烦躁', '最想让心里松快些'],
  皮肤或鼻子过敏: ['皮肤或鼻子过敏', '最想少些过敏的反应'],
  日常保养: ['日常保养', '身体没有特别的不适，想做日常保养'],
};
