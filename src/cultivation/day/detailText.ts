import { entryIn } from '@/almanac/entryIn';
import { labelled } from '@/i18n/joined';
import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

/** What the fields of a practice are called; a key that is not here names itself. */
const DETAIL_FIELD_LABELS: Readonly<Record<string, string>> = zh({
  name: '名称',
  location: '定位',
  technique: '手法',
  duration: '时长',
  rounds: '组数',
  pattern: '呼吸节奏',
  rate: '频次',
  posture: '姿势',
  moves: '招式',
  form: '功法',
  space: '场地',
  mainColor: '主色',
  subColor: '辅色',
  accentColor: '点缀色',
  material: '材质',
  coverage: '覆盖',
  bed: '床位',
  vent: '通风',
  light: '采光',
  plant: '绿植',
  desk: '工作位',
  time: '时间',
  action: '内容',
  pieces: '曲目',
  mode: '调式',
  volume: '音量',
  style: '舞种',
  bpm: '节拍',
  partner: '同伴',
  method: '方法',
  focus: '专注',
  water: '水温',
  temperature: '水温',
  area: '部位',
  notes: '备注',
});

export const detailLabelOf = (key: string): string => entryIn(DETAIL_FIELD_LABELS, key) ?? key;

/** A single value as text; a list or a record has none. */
export const str = (value: unknown): string =>
  ['string', 'number', 'boolean'].includes(typeof value) ? String(value) : '';

/** Any value as one line: the items of a list, the labelled fields of a record. */
export function fmt(value: unknown, t: Translate): string {
  if (value === null || value === undefined) return '';
  if (typeof value !== 'object') return String(value);
  const parts = Array.isArray(value)
    ? value.map((item) => fmt(item, t))
    : fieldLines(value, t).map(([label, text]) => labelled(t, label, text));
  return parts.filter(Boolean).join(t('；'));
}

/** The fields of a record that say something, each with its label. */
export const fieldLines = (record: unknown, t: Translate): [label: string, text: string][] =>
  Object.entries((record ?? {}) as Record<string, unknown>)
    .map(([key, value]): [string, string] => [t(detailLabelOf(key)), fmt(value, t)])
    .filter(([, text]) => text);
