import { zh } from '@/i18n/zh';

import type { CustomHistoryEntry, MedicationEntry, PastHistory } from './healthHistory';

type FieldOf<Value> = {
  [Field in keyof PastHistory]: PastHistory[Field] extends Value ? Field : never;
}[keyof PastHistory];

/** A part of the past that is ticked off a list, or written beside it. */
export type PastPart = {
  title: string;
  has: FieldOf<boolean | undefined>;
  heading: string;
  addLabel: string;
  options: readonly string[];
  picks: FieldOf<string[]>;
  entries: FieldOf<CustomHistoryEntry[]>;
  /** The title of the {n}th entry. */
  entryTitle: string;
  nameLabel: string;
  dateLabel: string;
  /** Nobody remembers the date of everything. */
  isDateOptional?: boolean;
};

export const ALLERGIES: PastPart = zh({
  title: '过敏史',
  has: 'hasAllergy',
  heading: '过敏源',
  addLabel: '新增其他过敏源',
  options: [
    '青霉素',
    '磺胺类',
    '链霉素',
    '头孢类',
    '鸡蛋',
    '牛奶',
    '海鲜',
    '花粉',
    '尘螨',
    '粉尘',
    '洗洁剂',
    '化妆品',
    '酒精',
  ],
  picks: 'allergySources',
  entries: 'customAllergies',
  entryTitle: '过敏源{n}',
  nameLabel: '过敏源',
  dateLabel: '发现时间',
});

export const COMMON_DISEASES: PastPart = zh({
  title: '疾病史',
  has: 'hasDisease',
  heading: '常见疾病',
  addLabel: '新增其他疾病',
  options: [
    '高血压',
    '脑卒中',
    '冠心病',
    '糖尿病',
    '脂肪肝',
    '慢性肺病',
    '哮喘',
    '骨质疏松',
    '血脂异常',
    '恶性肿瘤',
    '尿酸升高',
  ],
  picks: 'diseaseList',
  entries: 'customDiseases',
  entryTitle: '既往疾病{n}',
  nameLabel: '疾病名称',
  dateLabel: '确诊时间',
});

export const SURGERIES: PastPart = zh({
  title: '手术史',
  has: 'hasSurgery',
  heading: '常见手术',
  addLabel: '新增其他手术',
  options: [
    '阑尾切除术',
    '胆囊切除术',
    '疝修补术',
    '甲状腺手术',
    '乳腺手术',
    '关节置换术',
    '心脏手术',
    '眼科手术',
  ],
  picks: 'surgeryList',
  entries: 'customSurgeries',
  entryTitle: '手术{n}',
  nameLabel: '手术名称',
  dateLabel: '手术日期',
});

export const INFANCY: PastPart = zh({
  title: '婴幼儿史',
  has: 'hasInfancy',
  heading: '婴幼儿期情况',
  addLabel: '新增其他情况',
  options: ['早产', '低出生体重', '新生儿黄疸', '难产/剖宫产', '先天性疾病', '高热惊厥史', '按时预防接种'],
  picks: 'infancyList',
  entries: 'customInfancies',
  entryTitle: '其他情况{n}',
  nameLabel: '情况名称',
  dateLabel: '发生时间（选填）',
  isDateOptional: true,
});

export const NO_MEDICINE: MedicationEntry = {
  name: '',
  frequency: '',
  dosage: '',
  startDate: '',
  endDate: '',
};
