import { SMELL_ORGANS, type SmellSymptom, type SmellType } from '@/inquiry/listening/examinationWords';
import type { SmellMeasureRequest } from '@/inquiry/listening/wenDiagnosisApi';
import { AFTER_LONG, gradeOf, leading, ORGAN_CARE, type FiveOrgan, type Reading } from './wenRules';

type Odour = { syndrome: string; classic: string; advice: readonly string[] };

const ODOURS: Record<SmellType, Odour> = {
  臊: {
    syndrome: '肝胆湿热',
    classic: '臊入肝，多因湿热郁在肝胆',
    advice: ['少喝酒，少吃羊肉和煎炸', '冬瓜薏米煮水，一天一碗'],
  },
  焦: {
    syndrome: '心火上炎',
    classic: '焦入心，多因心火偏亢、熬夜上火',
    advice: ['下午两点后不喝浓茶和咖啡', '十一点前放下手机'],
  },
  香: {
    syndrome: '脾胃湿热',
    classic: '香甜入脾，多因吃得厚腻，脾胃生热',
    advice: [
      '甜食和夜宵先停一周',
      '呼气有烂苹果味，或口渴、尿多、消瘦，今天就测血糖；有糖尿病，或又吐又喘、没精神，现在就去急诊',
    ],
  },
  腥: {
    syndrome: '痰热蕴肺',
    classic: '腥入肺，多因肺里有痰、有热',
    advice: ['梨和白萝卜同煮，连汤吃', '远离二手烟，清晨开窗'],
  },
  腐: {
    syndrome: '食积化腐',
    classic: '腐入肾，下焦不清，饮食积滞也会带出腐气',
    advice: ['晚饭吃七分饱，餐后走 15 分钟', '早晚刷牙并清洁舌面，半年洗一次牙'],
  },
};

/** Where an accompanying sign points besides the odour itself. */
const SYMPTOM_ORGANS: Record<SmellSymptom, FiveOrgan> = {
  口气酸腐: '脾',
  口气臭秽: '脾',
  口气腥臭: '肺',
  汗出腥膻: '肝',
  汗出腐臭: '肾',
  痰浊腥臭: '肺',
  痰浊清稀: '肺',
  二便臭秽: '脾',
  经血臭秽: '肝',
  带下腥臭: '肾',
  带下腐臭: '肾',
};

const ONSETS = {
  新发: '新起不久，多属实证，容易调回来',
  持续: '一直都在，虚实夹杂，要调一段时间',
  间歇: '时有时无，多与当天的饮食和睡眠有关',
  久病: '日子已久，正气偏虚，先扶正再清理',
} as const;

/** Nothing is smelled here: this goes by what somebody says that they smell. */
export function readSmell({ smellType, intensity, source, onset, symptoms }: SmellMeasureRequest): Reading {
  const odour = ODOURS[smellType];
  const { organ, scores } = leading([
    { [SMELL_ORGANS[smellType]]: 0.25 + intensity / 2 },
    ...symptoms.map((symptom) => ({ [SYMPTOM_ORGANS[symptom]]: 0.06 })),
  ]);
  const isCold = smellType === '腥' && symptoms.includes('痰浊清稀');
  const healthScore = Math.max(
    45,
    Math.round(92 - intensity * 22 - symptoms.length * 3 - (onset === '新发' || onset === '间歇' ? 0 : 5)),
  );
  return {
    type: 'smell',
    dominantZangfu: organ,
    syndrome: isCold ? '寒饮伏肺' : onset === '久病' ? `${odour.syndrome}，兼正虚` : odour.syndrome,
    healthScore,
    healthLevel: gradeOf(healthScore),
    confidence: Math.min(0.75, 0.5 + symptoms.length * 0.05),
    zangfuScores: scores,
    feature: { smellType, source, onset, intensity },
    evidence: [
      odour.classic,
      `${source}带${smellType}气，${intensity >= 0.8 ? '浓烈刺鼻' : intensity >= 0.5 ? '可清楚闻到' : '若有若无'}`,
      ONSETS[onset],
      ...(symptoms.length ? [`同时有${symptoms.join('、')}`] : []),
    ],
    recommendations: [...odour.advice, ORGAN_CARE[organ].care[0], AFTER_LONG.smell],
  };
}
