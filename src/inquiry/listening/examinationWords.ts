import { zh } from '@/i18n/zh';

/** What listening and smelling go by. The words travel in Chinese whatever the display language. */

/** The five tones, each with the organ that it belongs to. */
export const TONE_ORGANS: Readonly<Record<string, string>> = zh({
  角: '肝',
  徵: '心',
  宫: '脾',
  商: '肺',
  羽: '肾',
});

export const ORGAN_COLORS: Readonly<Record<string, string>> = {
  肝: '#059669',
  心: '#DC2626',
  脾: '#D97706',
  肺: '#0284C7',
  肾: '#7C3AED',
  胃: '#EA580C',
  大肠: '#B45309',
};

export const EMOTIONS = zh([
  '平静',
  '急躁',
  '焦虑',
  '愤怒',
  '喜悦',
  '兴奋',
  '思虑',
  '悲伤',
  '恐惧',
  '疲惫',
] as const);
export type SpokenEmotion = (typeof EMOTIONS)[number];

/** In characters a minute. */
export const SPEAKING_RATES = zh([
  { key: 'slow', label: '偏慢', value: 100 },
  { key: 'normal', label: '正常', value: 165 },
  { key: 'fast', label: '偏快', value: 220 },
] as const);

export const NO_COUGH = zh('无');
export const COUGHS = zh(['无', '重浊', '清脆', '痰鸣', '干咳'] as const);
export type Cough = (typeof COUGHS)[number];

/** No cough is sent as an empty text. */
export const coughSent = (cough: Cough): string => (cough === NO_COUGH ? '' : cough);

export const DISCOMFORTS = zh([
  { key: 'soreThroat', label: '咽喉嘶哑' },
  { key: 'nasalCongestion', label: '鼻塞' },
  { key: 'respiratoryIssue', label: '呼吸不适' },
] as const);
export type Discomfort = (typeof DISCOMFORTS)[number]['key'];

export const SMELL_TYPE_OPTIONS = zh([
  { key: '臊', desc: '腥膻 / 氨味' },
  { key: '焦', desc: '焦糊 / 烧焦' },
  { key: '香', desc: '芬芳 / 甜香' },
  { key: '腥', desc: '鱼腥 / 生腥' },
  { key: '腐', desc: '腐败 / 酸腐' },
] as const);
export type SmellType = (typeof SMELL_TYPE_OPTIONS)[number]['key'];
export const SMELL_TYPES: readonly SmellType[] = SMELL_TYPE_OPTIONS.map(({ key }) => key);

export const SMELL_ORGANS = {
  臊: '肝',
  焦: '心',
  香: '脾',
  腥: '肺',
  腐: '肾',
} as const satisfies Record<SmellType, string>;

export const SMELL_SOURCES = zh(['口气', '汗液', '痰液', '二便', '经血', '带下'] as const);
export type SmellSource = (typeof SMELL_SOURCES)[number];

export const SMELL_INTENSITY_OPTIONS = zh([
  { label: '轻微', value: 0.3, hint: '若有若无' },
  { label: '明显', value: 0.55, hint: '可清楚闻到' },
  { label: '浓烈', value: 0.85, hint: '强烈刺鼻' },
] as const);
export type SmellIntensity = (typeof SMELL_INTENSITY_OPTIONS)[number]['value'];

export const SMELL_ONSETS = zh(['新发', '持续', '间歇', '久病'] as const);
export type SmellOnset = (typeof SMELL_ONSETS)[number];

export const SMELL_SYMPTOM_OPTIONS = zh([
  '口气酸腐',
  '口气臭秽',
  '口气腥臭',
  '汗出腥膻',
  '汗出腐臭',
  '痰浊腥臭',
  '痰浊清稀',
  '二便臭秽',
  '经血臭秽',
  '带下腥臭',
  '带下腐臭',
] as const);
export type SmellSymptom = (typeof SMELL_SYMPTOM_OPTIONS)[number];
export const MOST_SYMPTOMS = 6;

/** The status of a diagnosis that reads voice and smell together. */
export const FUSED = '闻诊融合';
