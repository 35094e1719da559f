import { VARIANT } from '@/core/config/variant';
import { inUnits, listed } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import {
  deviating,
  itemsOf,
  readingsBehind,
  type VitalCheckupReport,
  type VitalReportItem,
} from './checkupReport';

export const CHECKUP_DISCLAIMER = zh('* 本报告结果由设备实时体征数据汇总分析得出，不用于医学诊断和治疗 *');

/** What stands out, by the readings that it comes from; else how much the report tells. */
export function headlineOf(report: VitalCheckupReport, t: Translate): string {
  const { totalCount, abnormalCount } = report.summary;
  if (totalCount === 0) return t('本次没有测到数据，戴好戒指后再测一次');
  if (abnormalCount === 0) return tpl(t, '报告共 {n} 项，都在范围内', { n: totalCount });
  const behind = readingsBehind(itemsOf(report));
  const n = behind.reduce((sum, { estimates }) => sum + estimates, 0);
  const unlike = behind.filter(({ reading }) => reading.level !== 'normal');
  const told = unlike.length ? unlike : behind;
  const names = listed(
    t,
    told.map(({ reading: { name, level, levelText } }) =>
      level === 'normal' ? t(name) : tpl(t, '{name}{level}', { name: t(name), level: t(levelText) }),
    ),
  );
  if (!unlike.length) return tpl(t, '由{names}推算的 {n} 项需要留意', { names, n });
  if (!n || behind.length > 1) return names;
  return unlike.every(({ reading: { levelText } }) => /[高快]/.test(levelText))
    ? tpl(t, '{names}，由它推算的 {n} 项随之偏高', { names, n })
    : tpl(t, '{names}，由它推算的 {n} 项随之偏离', { names, n });
}

/** Whoever gets no air has the least time. */
const LEAST_TIME = ['spo2', 'resp_rate', 'heart_rate', 'blood_pressure', 'blood_glucose'];
const placeOf = ({ key }: VitalReportItem) => LEAST_TIME.indexOf(key) + 1 || LEAST_TIME.length + 1;

const shownIn = ({ sections = [] }: VitalCheckupReport) =>
  itemsOf({ sections: sections.filter(({ key }) => key !== 'blood') });

/** The values that cannot wait, each with what to do. */
export const urgentIn = (report: VitalCheckupReport) =>
  shownIn(report)
    .filter((item): item is VitalReportItem & { urgent: string } => !!item.urgent)
    .sort((a, b) => placeOf(a) - placeOf(b));

/** The report for somebody who cannot look: danger first, with what to do, then what stands out, each with its value. */
export function spokenReport(report: VitalCheckupReport, t: Translate): string {
  const valueOf = ({ name, value, unit }: VitalReportItem) => `${t(name)} ${inUnits(t, value, unit)}`;
  const urgent = urgentIn(report);
  const notable = deviating(shownIn(report))
    .filter(({ urgent }) => !urgent)
    .map((item) => `${valueOf(item)}${t('，')}${t(item.levelText)}`);
  return [
    ...(urgent.length && VARIANT === 'auto' ? [t('先靠边停车，打开双闪。')] : []),
    ...urgent.map((item) => `${valueOf(item)}${t('。')}${t(item.urgent)}${t('。')}`),
    headlineOf(report, t),
    ...notable,
    t(CHECKUP_DISCLAIMER).replaceAll('*', '').trim(),
  ].join('\n');
}
