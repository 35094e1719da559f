import { callServer, ServerError } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { plainNumber } from '@/core/form/plainNumber';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { CHECKUPS } from '../checkupApi';
import type { VitalReportItem } from '../report/checkupReport';
import type { ManualField } from './measureMetrics';

/** What was read, by whom: values under their names, and where they are from. */
export type Observed = Record<string, number | string>;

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

/** The typed readings as numbers, or what is wrong with them in words for the user. */
export function readManual(
  fields: readonly ManualField[],
  typed: Readonly<Record<string, string>>,
): { values: Record<string, number> } | { fault: string } {
  const values: Record<string, number> = {};
  for (const { key, label, optional } of fields) {
    const text = plainNumber(typed[key] ?? '').trim();
    if (!text && optional) continue;
    const value = Number.parseFloat(text);
    if (!Number.isFinite(value) || value <= 0) {
      return { fault: tpl(tg, '请输入有效的{label}读数', { label: tg(label) }) };
    }
    values[key] = value;
  }
  return Object.keys(values).length ? { values } : { fault: tg(zh('请至少填写一项读数')) };
}
