import type { VirozaCustomer } from '@/store/customers/archive/customer';
import type { ObservedSign, PulseReading } from '@/store/customers/archive/visit';
import { P } from '../content/palette';
import type { SignTriple } from '../content/profiles/elementProfile';
import type { ReportPulse, ReportRow, ReportSource } from './reportDoc';
import { weightBand, type WeightBand } from './weightBand';

/** The signs seen on the photos; of a photographed part without any, those that the profile expects. */
export function inspectionOf(
  seen: readonly ObservedSign[],
  expected: readonly SignTriple[],
): { rows: ReportRow[]; source: ReportSource } {
  if (seen.length > 0) return { rows: seen.map(({ k, f, t }) => ({ cells: [k, f, t] })), source: '实测' };
  if (expected.length > 0) return { rows: expected.map((cells) => ({ cells: [...cells] })), source: '推导' };
  return { rows: [], source: '未采集' };
}

const NO_POSITIONS = ['—', '—', '—'];

/** A wrist's 寸, 关 and 尺 from three readings, or from a text that names one to three. */
export function threePositions(three: string[] | undefined, text = ''): string[] {
  if (three?.length === 3) return three;
  const named = text
    .split(/[、,，/]/)
    .map((part) => part.trim())
    .filter(Boolean);
  if (named.length === 0) return NO_POSITIONS;
  const [first, second = first, third = second] = named;
  return [first, second, third];
}

export function pulseOf(pulse: PulseReading | null): ReportPulse {
  return {
    rate: pulse?.rate ?? null,
    shape: pulse?.shape || '—',
    depth: pulse?.depth || '—',
    rhythm: pulse?.rhythm || '—',
    left: threePositions(pulse?.leftPos, pulse?.left),
    right: threePositions(pulse?.rightPos, pulse?.right),
    source: pulse ? '实测' : '未采集',
  };
}

const BAND_TONES: Record<WeightBand, string> = {
  偏瘦: P.orange,
  正常: P.gaugeGreen,
  超重: P.orange,
  肥胖: P.red,
};

/** In cm: the rule for the standard weight is one for adults, a small child's would be below zero. */
const ADULT_HEIGHT = 140;

export function generalRows(
  { height, weight }: Pick<VirozaCustomer, 'height' | 'weight'>,
  { bmi, isWeighed, age }: { bmi: number | null; isWeighed: boolean; age?: number },
): ReportRow[] {
  const rows: ReportRow[] = [];
  if (height) rows.push({ cells: ['身高(cm)', String(height)] });
  if (weight) rows.push({ cells: ['体重(kg)', String(weight)] });
  if (bmi !== null) {
    const band = weightBand(bmi, age);
    rows.push({ cells: ['BMI', bmi.toFixed(1), band], tones: { 2: BAND_TONES[band] } });
  }
  if (isWeighed && height && height >= ADULT_HEIGHT)
    rows.push({ cells: ['标准体重(kg)', (height - 105).toFixed(1)] });
  return rows;
}
