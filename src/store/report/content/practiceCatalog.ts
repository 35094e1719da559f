import type { PracticeMetric, WellnessLayerTitle } from '../model/reportDoc';

/** The six task types, in the order of the plan. */
export const PRACTICE_ORDER: readonly WellnessLayerTitle[] = [
  '饮食搭配',
  '生活起居',
  '情志修养',
  '武术导引',
  '外治调理',
  '呼吸吐纳',
];

export interface PracticeCategory {
  taskType: string;
  subType: string;
  microType: string;
  /** The task view that draws it. */
  viz: string;
  /** What a check-in records. */
  metric: PracticeMetric | '';
}

type MicroType = [name: string, viz: string, metric: PracticeMetric];

/** The order is that of the catalogue lines. Every name is a key: also the one without its closing bracket. */
const TREE: Record<WellnessLayerTitle, Record<string, MicroType[]>> = {
  饮食搭配: {
    主餐: [
      ['主食替换', 'swapList', 'intake'],
      ['午餐', 'mealCard', 'intake'],
      ['早餐', 'mealCard', 'intake'],
      ['晚餐', 'mealCard', 'intake'],
    ],
    加餐: [
      ['上午加餐', 'mealCard', 'intake'],
      ['下午加餐', 'mealCard', 'intake'],
    ],
    吃法与忌口: [
      ['忌口清单', 'avoidChips', 'mood'],
      ['替换清单', 'swapList', 'mood'],
      ['进食节律', 'orderFlow', 'duration'],
    ],
    饮品汤羹: [
      ['代茶饮', 'cupGauge', 'volume'],
      ['汤羹', 'cupGauge', 'volume'],
      ['药膳炖品', 'mealCard', 'intake'],
    ],
  },
  生活起居: {
    作息: [
      ['入睡起床', 'sleepBar', 'sleep'],
      ['午休', 'sleepBar', 'sleep'],
      ['睡前仪式', 'sleepBar', 'sleep'],
    ],
    出行与节律: [
      ['差旅适配', 'travelKit', 'sleep'],
      ['节气起居', 'seasonTimeline', 'sleep'],
      ['通勤微运动', 'stepProgress', 'distance'],
    ],
    居室布置: [
      ['动线收纳', 'declutterBar', 'mood'],
      ['工作位', 'deskLayout', 'mood'],
      ['床位朝向', 'roomLayout', 'mood'],
      ['绿植香氛', 'plantCard', 'mood'],
      ['通风', 'airGauge', 'duration'],
      ['采光色温', 'lightCurve', 'duration'],
    ],
    睡眠环境: [
      ['光环境', 'lightCurve', 'sleep'],
      ['声环境', 'envGauge', 'sleep'],
      ['寝具', 'envGauge', 'sleep'],
      ['温湿度', 'envGauge', 'sleep'],
    ],
    衣着穿搭: [
      ['主色搭配', 'colorRatio', 'mood'],
      ['场景着装', 'sceneCard', 'mood'],
      ['护关键部位', 'bodyMap', 'mood'],
      ['材质', 'materialTags', 'mood'],
    ],
  },
  情志修养: {
    旅行与在地: [
      ['人文微旅行', 'placeCard', 'duration'],
      ['山林', 'placeCard', 'duration'],
      ['水边', 'placeCard', 'duration'],
      ['温泉疗愈', 'placeCard', 'duration'],
    ],
    舞蹈: [
      ['传统舞（古典舞/太极舞）', 'motionTimeline', 'duration'],
      ['即兴舞动（DMT', 'motionTimeline', 'duration'],
      ['双人/团体社交舞', 'motionTimeline', 'duration'],
      ['民间舞（秧歌/锅庄/采茶）', 'motionTimeline', 'duration'],
    ],
    艺术: [
      ['书画', 'artCard', 'duration'],
      ['手作', 'artCard', 'duration'],
      ['摄影影像', 'artCard', 'duration'],
      ['茶道花道', 'artCard', 'duration'],
    ],
    芳香: [
      ['佩香香囊', 'aromaCard', 'duration'],
      ['扩香', 'aromaCard', 'duration'],
      ['香道品香', 'aromaCard', 'duration'],
    ],
    静心: [
      ['书写', 'journalCard', 'mood'],
      ['社交疗愈', 'socialCalendar', 'mood'],
      ['观想', 'moodBeforeAfter', 'duration'],
      ['身体扫描', 'bodyScanMap', 'duration'],
    ],
    音乐: [
      ['主动奏唱', 'toneRadar', 'duration'],
      ['五音聆听', 'toneRadar', 'duration'],
      ['节奏律动', 'toneRadar', 'duration'],
    ],
  },
  武术导引: {
    传统功法: [
      ['五禽戏', 'moveDeck', 'sets'],
      ['八段锦', 'moveDeck', 'sets'],
      ['太极拳', 'moveDeck', 'duration'],
      ['易筋经', 'moveDeck', 'sets'],
    ],
    器械辅助: [
      ['太极尺/球', 'moveDeck', 'sets'],
      ['弹力带', 'setProgress', 'sets'],
      ['沙袋/木桩', 'moveDeck', 'sets'],
    ],
    桩功: [
      ['三体式', 'stanceTimer', 'duration'],
      ['浑圆桩', 'stanceTimer', 'duration'],
      ['靠墙静蹲', 'setProgress', 'sets'],
    ],
    经络拉伸: [
      ['八段锦式拉伸', 'meridianStretch', 'sets'],
      ['办公微导引', 'microGuide', 'duration'],
      ['十二经拉伸', 'meridianStretch', 'duration'],
    ],
  },
  外治调理: {
    刮痧拔罐: [
      ['刮痧', 'shaMap', 'duration'],
      ['拔罐', 'shaMap', 'duration'],
    ],
    按摩推拿: [
      ['他人推拿', 'bodyMap', 'duration'],
      ['自我按摩', 'bodyMap', 'duration'],
      ['足底反射', 'footMap', 'duration'],
    ],
    敷贴药浴: [
      ['全身药浴', 'bathTimer', 'duration'],
      ['局部湿敷', 'compressTimer', 'duration'],
      ['穴位敷贴', 'patchTimer', 'duration'],
    ],
    经络穴位: [
      ['刮板点按', 'acupointMap', 'duration'],
      ['按揉', 'acupointMap', 'duration'],
      ['点穴指针', 'acupointMap', 'duration'],
    ],
    艾灸: [
      ['温和灸', 'moxaTimer', 'duration'],
      ['随身灸', 'moxaTimer', 'duration'],
      ['隔姜灸', 'moxaTimer', 'sets'],
    ],
    足浴泡脚: [
      ['温热水', 'bathTimer', 'duration'],
      ['药浴', 'bathTimer', 'duration'],
      ['足浴+按摩', 'bathTimer', 'duration'],
    ],
  },
  呼吸吐纳: {
    六字诀: [
      ['六字全练', 'sixCharGrid', 'sets'],
      ['单字诀', 'sixCharGrid', 'sets'],
    ],
    场景化: [
      ['会前', 'breathWave', 'sets'],
      ['午后', 'breathWave', 'sets'],
      ['情绪激动', 'breathWave', 'sets'],
      ['晨起', 'breathWave', 'sets'],
      ['睡前', 'breathWave', 'duration'],
    ],
    数息随息: [
      ['数息', 'breathWave', 'duration'],
      ['随息', 'breathWave', 'duration'],
    ],
    腹式呼吸: [
      ['屏息变式(4-7-8)', 'breathWave', 'duration'],
      ['逆腹式', 'breathWave', 'duration'],
      ['顺腹式', 'breathWave', 'duration'],
    ],
    节气调息: [['四季/节气方', 'seasonTimeline', 'duration']],
  },
};

export const PRACTICE_CATALOG: readonly PracticeCategory[] = PRACTICE_ORDER.flatMap((taskType) =>
  Object.entries(TREE[taskType]).flatMap(([subType, microTypes]) =>
    microTypes.map(([microType, viz, metric]) => ({ taskType, subType, microType, viz, metric })),
  ),
);
