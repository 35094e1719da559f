import { entryIn } from '@/almanac/entryIn';
import { textOf } from '@/core/requests/replyFields';
import type { ExaminationType, WenDiagnosisResult, WenFusion } from '@/inquiry/listening/wenDiagnosisApi';
import { FUSED } from '@/inquiry/listening/examinationWords';
import type { Call } from '../core/area';
import { pageOf } from '../core/pageOf';
import type { Kept, ListOptions, OwnRecords } from '../core/records';
import { ORGAN_CARE, type FiveOrgan, type Reading } from './wenRules';

type KeptReading = Reading & { fusion: WenFusion };

const listOf = (own: OwnRecords) => own.many<KeptReading>('wen-diagnoses');

/** Findings further apart than this say nothing of one another. */
const TOGETHER_MS = 30 * 24 * 3600_000;

const ofType = (type?: string) => (type ? { with: { type } } : {});

/** The diagnoses of a kind, the newest first. */
export const wenDiagnoses = (
  own: OwnRecords,
  type?: string,
  options: ListOptions = {},
): WenDiagnosisResult[] =>
  listOf(own)
    .list({ ...options, ...ofType(type) })
    .map(shown);

export const latestWen = (own: OwnRecords, type?: string, options?: ListOptions) =>
  wenDiagnoses(own, type, { ...options, limit: 1 }).at(0);

/** Those that a request asks for. */
export function wenPage(own: OwnRecords, { type, ...query }: Call['query']) {
  const page = pageOf(listOf(own), query, ofType(type));
  return { ...page, list: page.list.map(shown) };
}

/** Keeps what an examination has found, read together with the latest one of the other kind. */
export function keepReading(own: OwnRecords, reading: Reading, at = Date.now()): WenDiagnosisResult {
  const otherType: ExaminationType = reading.type === 'voice' ? 'smell' : 'voice';
  const other = latestWen(own, otherType, { since: at - TOGETHER_MS + 1, before: at + TOGETHER_MS });
  return shown(listOf(own).put({ ...reading, fusion: fuse(reading, other) }, { at }));
}

const shown = ({ created_at, updated_at: _, ...record }: Kept<KeptReading>): WenDiagnosisResult => ({
  ...record,
  measuredAt: created_at,
});

function fuse(reading: Reading, other?: WenDiagnosisResult): WenFusion {
  if (!other) return { status: 'none', syndrome: '' };
  const [voice, smell] = reading.type === 'voice' ? [reading, other] : [other, reading];
  const isOne = voice.dominantZangfu === smell.dominantZangfu;
  const { smellType, onset } = smell.feature ?? {};
  return {
    status: FUSED,
    syndrome: isOne
      ? `声与气都落在${voice.dominantZangfu}：${smell.syndrome}`
      : `${smell.syndrome}，兼${voice.syndrome}`,
    yinYang: smell.syndrome.startsWith('寒') ? '阴偏盛' : smellType === '腥' ? '阴阳相当' : '阳偏盛',
    xuShi: entryIn({ 新发: '实证', 久病: '偏虚' }, textOf(onset)) ?? '虚实夹杂',
    recommendation: isOne
      ? `先把${voice.dominantZangfu}养好，声音和气味会一起好转`
      : `先调${smell.dominantZangfu}，再照顾${voice.dominantZangfu}：${ORGAN_CARE[voice.dominantZangfu as FiveOrgan]?.care[0] ?? '早睡一小时'}`,
  };
}
