import { textOf } from '@/core/requests/replyFields';
import { zh } from '@/i18n/zh';

type VisitField = {
  field: 'visitDate' | 'hospital' | 'department' | 'diagnosis' | 'advice' | 'cost';
  label: string;
  placeholder: string;
  maxLength: number;
  /** What is said where it is missing. */
  missing?: string;
  isLong?: boolean;
};

/** What can be written down of a visit to a doctor, in the order in which it is asked for. */
export const VISIT_FIELDS: readonly VisitField[] = zh([
  {
    field: 'visitDate',
    label: '就诊日期',
    placeholder: '如 2025-01-15',
    maxLength: 10,
    missing: '请填写就诊日期（如 2025-01-15）',
  },
  {
    field: 'hospital',
    label: '就诊医院',
    placeholder: '如：协和中医医院',
    maxLength: 40,
    missing: '请填写就诊医院',
  },
  { field: 'department', label: '科室', placeholder: '如：脾胃科', maxLength: 30 },
  { field: 'diagnosis', label: '诊断结果', placeholder: '选填', maxLength: 300, isLong: true },
  { field: 'advice', label: '医嘱', placeholder: '选填', maxLength: 300, isLong: true },
  { field: 'cost', label: '费用', placeholder: '如：256元（选填）', maxLength: 20 },
]);

export type VisitTexts = Record<VisitField['field'], string>;

/** Every field as a text without blanks around it. */
export const visitTexts = (fields: Record<string, unknown>): VisitTexts =>
  Object.fromEntries(VISIT_FIELDS.map(({ field }) => [field, textOf(fields[field]).trim()])) as VisitTexts;

/** Why a visit cannot be kept like this. */
export const wrongVisit = (texts: VisitTexts): string | undefined =>
  VISIT_FIELDS.find(({ field, missing }) => missing && !texts[field])?.missing;
