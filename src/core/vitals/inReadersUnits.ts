import type { Translate } from '@/i18n/tpl';

import { amountsIn, fromMmol, hasBloodUnit, toMmol, type BloodUnit } from './bloodUnits';
import { convTemp, degreesIn, inCelsius, type TempUnit } from './temperature';

/** In which somebody's own instruments show what they measure. */
export type ReadersUnits = { blood: BloodUnit; temperature: TempUnit };

export type Reader = ReadersUnits & {
  /** By its whole words a text is found in their language. */
  t: Translate;
};

const TEMPERATURES = ['temperature', 'body_temperature', 'basalTemp'];
const isHeat = (what: string) => TEMPERATURES.includes(what);
const isMeasured = (what: unknown): what is string =>
  typeof what === 'string' && (isHeat(what) || hasBloodUnit(what));

/** A value of the archive as the reader's instrument shows it. `what` is its name in the archive or in a report. */
export const figureIn = (units: ReadersUnits, what: string, value: number): number =>
  isHeat(what) ? convTemp(value, units.temperature) : fromMmol(what, value, units.blood);

/** What somebody has read off their instrument, as the archive keeps it. */
export const keptFigure = (units: ReadersUnits, what: string, value: number): number =>
  isHeat(what) ? inCelsius(value) : toMmol(what, value, units.blood);

/** A unit without an amount, also one in a label, as the reader's instrument shows it. */
export function unitAsRead(units: ReadersUnits, what: string, text: string): string {
  if (isHeat(what)) return units.temperature === 'F' ? text.replace(/°C|℃/, '°F') : text;
  return hasBloodUnit(what) ? text.replace('mmol/L', units.blood) : text;
}

/**
 * What the service tells of measured values, in the reader's units: every amount in its texts, and each value that has
 * its unit beside it. A part that names what it is of by its `key` goes by that. Numbers alone are `figureIn`'s.
 */
export function inReadersUnits<T>({ t, ...units }: Reader, told: T, what = ''): T {
  const shown = (value: unknown, of: string): unknown => {
    if (typeof value === 'string') {
      const inUnit = (text: string) =>
        isHeat(of) ? degreesIn(units.temperature, text) : amountsIn(units.blood, text, of);
      return inUnit(value) === value ? value : inUnit(t(value));
    }
    if (Array.isArray(value)) return value.map((one) => shown(one, of));
    if (!value || typeof value !== 'object') return value;
    const own = 'key' in value && isMeasured(value.key) ? value.key : of;
    const parts = Object.entries(value).map(([name, part]) => [name, shown(part, own)]);
    return { ...Object.fromEntries(parts), ...(isMeasured(own) && measuredIn(value, own)) };
  };
  const measuredIn = (pair: { value?: unknown; unit?: unknown }, of: string) => {
    const unit = typeof pair.unit === 'string' ? unitAsRead(units, of, pair.unit) : pair.unit;
    if (unit === pair.unit) return undefined;
    const figure = Number.parseFloat(String(pair.value));
    if (Number.isNaN(figure)) return { unit };
    const value = figureIn(units, of, figure);
    return { unit, value: typeof pair.value === 'string' ? `${value}` : value };
  };
  const isAsKept = units.blood === 'mmol/L' && units.temperature === 'C';
  return isAsKept ? told : (shown(told, what) as T);
}
