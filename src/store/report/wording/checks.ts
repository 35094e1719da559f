import type { EcgIndex, ReportPulse, ReportRow, RhythmRisk } from '../model/reportDoc';
import type { ReportTable } from './reportTable';

const WRIST_POSITIONS = ['寸部', '关部', '尺部'];

export const wristRows = (values: readonly string[]) =>
  WRIST_POSITIONS.map((position, i) => ({ position, value: values[i] || '—' }));

export const pulseLine = ({ rate, shape, depth, rhythm }: ReportPulse) =>
  `脉率 ${rate === null ? '—' : `${rate} 次/分`}　脉象 ${shape}　按 ${depth}　脉律 ${rhythm}`;

export const HEART_NOTE = '本内容不是医疗检查，不能用于医疗行为，数据仅供参考。';
export const GENERAL_NOTE = '本内容依据用户提供信息展现，仅供参考。';

const CHECK_HEAD = ['检测项', '检测值', '指标判断'];
const widths = [2.2, 1.4, 1.4];

export const heartTable = (indices: readonly EcgIndex[]): ReportTable => ({
  head: CHECK_HEAD,
  rows: indices.map(({ label, value, judgment, tone }) => ({
    cells: [label, value.toFixed(1), judgment],
    tones: { 2: tone },
  })),
  widths,
});

export const rhythmTable = (risks: readonly RhythmRisk[]): ReportTable => ({
  head: ['风险类型', '数值', '等级'],
  rows: risks.map(({ label, level }) => ({ cells: [label, '—', level] })),
  widths,
});

export const generalTable = (rows: readonly ReportRow[]): ReportTable => ({ head: CHECK_HEAD, rows, widths });
