/** Meters and laboratories count sugar and fat in the blood by one of these; the archive keeps the first. */
export const BLOOD_UNITS = ['mmol/L', 'mg/dL'] as const;
export type BloodUnit = (typeof BLOOD_UNITS)[number];

/** How many mg/dL one mmol/L is, by what is counted: under the names of fields, reports and the archive. */
const MILLIGRAMS: ReadonlyMap<string, number> = new Map([
  ['bloodSugar', 18.016],
  ['blood_glucose', 18.016],
  ['bloodLipid', 38.67],
  ['tc', 38.67],
  ['hdl', 38.67],
  ['ldl', 38.67],
  ['tg', 88.57],
]);

/** Elsewhere in the world people count in mmol/L. */
const IN_MILLIGRAMS =
  /^(?:Asia\/(?:Tokyo|Seoul|Taipei|Bangkok|Jakarta|Pontianak|Makassar|Jayapura|Manila|Kolkata|Calcutta|Karachi|Riyadh|Dubai|Jerusalem|Tel_Aviv|Beirut|Amman|Baghdad|Tehran)|Europe\/(?:Berlin|Busingen|Vienna|Paris|Madrid|Lisbon|Rome|Vatican|San_Marino|Brussels|Luxembourg|Athens|Warsaw|Bucharest|Istanbul)|Atlantic\/(?:Canary|Madeira|Azores)|Africa\/(?:Cairo|Ceuta|Algiers|Tunis|Casablanca)|Pacific\/Honolulu|US\/.+|Japan|ROK|ROC|Turkey|Egypt|Israel|Poland|Portugal|Iran)$/;
const IN_CANADA =
  /^America\/(?:Toronto|Montreal|Vancouver|Edmonton|Calgary|Winnipeg|Regina|Swift_Current|Halifax|Moncton|Glace_Bay|Goose_Bay|St_Johns|Thunder_Bay|Nipigon|Rainy_River|Atikokan|Whitehorse|Dawson|Dawson_Creek|Fort_Nelson|Creston|Yellowknife|Inuvik|Iqaluit|Rankin_Inlet|Resolute|Cambridge_Bay|Pangnirtung|Blanc-Sablon)$/;

/** What the meters show where a clock goes by this zone. */
export const bloodUnitIn = (timeZone: string): BloodUnit =>
  IN_MILLIGRAMS.test(timeZone) || (timeZone.startsWith('America/') && !IN_CANADA.test(timeZone))
    ? 'mg/dL'
    : 'mmol/L';

export const hasBloodUnit = (what: string): boolean => MILLIGRAMS.has(what);

/** What a meter shows, as the archive keeps it. Two decimals lead back to the same figure. */
export function toMmol(what: string, value: number, unit: BloodUnit): number {
  const milligrams = MILLIGRAMS.get(what);
  return milligrams && unit === 'mg/dL' ? Math.round((value / milligrams) * 100) / 100 : value;
}

/** A value or a limit of the archive as the reader's meter shows it. */
export function fromMmol(what: string, value: number, unit: BloodUnit): number {
  const milligrams = MILLIGRAMS.get(what);
  return milligrams && unit === 'mg/dL' ? Math.round(value * milligrams) : value;
}

const AMOUNTS = /([<>≤≥]\s?)?(?<![\d.,])(\d+(?:[.,]\d+)?)(?:(\s*[–-]\s*)(\d+(?:[.,]\d+)?))?(\s*)mmol\/L/g;

/** Limits are round figures in either unit: 5.2 mmol/L are 200 mg/dL, not 201. */
const limitIn = (value: number): number => {
  const round = Math.round(value / 10) * 10;
  return Math.abs(value - round) <= 1 ? round : value;
};

/** A text such as "3.9–6.1 mmol/L" in the reader's unit. What else is counted in mmol/L stays. */
export const amountsIn = (unit: BloodUnit, text: string, what: string): string =>
  hasBloodUnit(what) && unit !== 'mmol/L'
    ? text.replace(AMOUNTS, (_, sign = '', low: string, dash = '', high = '', gap: string) => {
        const isLimit = !!sign || !!dash;
        const shown = (figure: string) => {
          const value = fromMmol(what, Number(figure.replace(',', '.')), unit);
          return isLimit ? limitIn(value) : value;
        };
        return `${sign}${shown(low)}${dash}${high && shown(high)}${gap}${unit}`;
      })
    : text;
