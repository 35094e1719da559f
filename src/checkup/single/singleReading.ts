import { callServer, ServerError } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { plainNumber } from '@/core/form/plainNumber';
import { amountsIn, toMmol, type BloodUnit } from '@/core/vitals/bloodUnits';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { CHECKUPS } from '../checkupApi';
import type { VitalReportItem } from '../report/checkupReport';
import type { ManualField } from './measureMetrics';

/** What was read, by whom: values under their names, and where they are from. */
export type Observed = Record<string, number | string>;

/** The readings of another instrument, by their fields. */
export type Typed = Readonly<Record<string, string>>;

export type SingleVitalResult = { item: VitalReportItem; advice?: readonly string[]; measuredAt: string };

/** The service has nothing real to go by. */
export class NoRealSource extends Error {
  override name = 'NoRealSource';
}

const hasValue = ({ source, ...values }: Observed) =>
  Object.values(values).some((value) => Number(value) > 0);

export async function sendReading(
  metric: string,
  { durationSec, observed }: { durationSec: number; observed: Observed },
): Promise<SingleVitalResult> {
  const body = { metric, durationSec, ...(hasValue(observed) && { observed }) };
  const reply = await callServer<SingleVitalResult>('/vital-checkups/single', { body, once: true }).catch(
    (error) => {
      const isSourceless =
        error instanceof ServerError && error.status === 400 && error.reason === 'NO_REAL_SOURCE';
      throw isSourceless ? new NoRealSource() : error;
    },
  );
  if (!reply?.item) throw new ServerError(200, { reason: zh('测量失败') });
  void markStale(CHECKUPS);
  return reply;
}

/** The typed readings as the archive keeps them, or what is wrong with them in words for the user. */
export function readManual(
  fields: readonly ManualField[],
  typed: Typed,
  unit: BloodUnit = 'mmol/L',
): { values: Record<string, number> } | { fault: string } {
  const values: Record<string, number> = {};
  for (const { key, label, optional } of fields) {
    const text = plainNumber(typed[key] ?? '').trim();
    if (!text && optional) continue;
    const value = Number.parseFloat(text);
    if (!Number.isFinite(value) || value <= 0) {
      return { fault: tpl(tg, '请输入有效的{label}读数', { label: tg(label) }) };
    }
    values[key] = toMmol(key, value, unit);
  }
  return Object.keys(values).length ? { values } : { fault: tg(zh('请至少填写一项读数')) };
}

/** What somebody has read off an instrument, and in which unit. */
export type MeterReading = { fields: readonly ManualField[]; typed: Typed; unit: BloodUnit };

/** A refusal that names limits. Of several values it is not known which one they are for. */
export const limitsOnMeter = (refusal: string, { fields, unit }: MeterReading): string =>
  fields.length === 1 ? amountsIn(unit, refusal, fields[0].key) : refusal;

/** What the service tells in mmol/L, as the instrument has shown it. */
export function asOnMeter(
  { item, ...result }: SingleVitalResult,
  { fields, typed, unit }: MeterReading,
): SingleVitalResult {
  if (unit === 'mmol/L' || item.unit !== 'mmol/L') return { item, ...result };
  const [first, ...others] = fields.flatMap(({ key }) => plainNumber(typed[key] ?? '').trim() || []);
  return {
    ...result,
    item: {
      ...item,
      value: first,
      unit,
      ref: item.ref && amountsIn(unit, item.ref, fields[0].key),
      // It names the others in the order of their fields.
      desc: item.desc?.replace(/(?<![\d.])[\d.]+(\s*)mmol\/L/g, (said, gap) => {
        const value = others.shift();
        return value ? `${value}${gap}${unit}` : said;
      }),
    },
  };
}
