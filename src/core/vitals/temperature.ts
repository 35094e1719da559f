export type TempUnit = 'C' | 'F';

/** Degrees Celsius in the reader's unit; Fahrenheit to one decimal. */
export const convTemp = (celsius: number, unit: TempUnit): number =>
  unit === 'F' ? Math.round(((celsius * 9) / 5 + 32) * 10) / 10 : celsius;

/** What was typed in either unit, as the archive keeps it: no body has 60 °C. */
export const inCelsius = (typed: number): number =>
  typed > 60 ? Math.round(((typed - 32) / 1.8) * 100) / 100 : typed;

/** A difference begins at no other zero. */
const convChange = (degrees: number, unit: TempUnit): number =>
  Math.round((unit === 'F' ? (degrees * 9) / 5 : degrees) * 10) / 10;

/** Nobody's body is so cold: it is how far two temperatures lie apart. */
const COLDEST = 20;

const DEGREES = /(?<![\d.,])(\d+(?:[.,]\d+)?)(?:(\s*[–-]\s*)(\d+(?:[.,]\d+)?))?(\s*)(?:°C|℃)/g;

/** The body's temperatures in a text, such as "36.0-37.2 °C", in the reader's unit. */
export const degreesIn = (unit: TempUnit, text: string): string =>
  unit === 'C'
    ? text
    : text.replace(DEGREES, (_, low: string, dash = '', high = '', gap: string) => {
        const [from, to] = [low, high].map((figure) => {
          const degrees = Number(figure.replace(',', '.'));
          return figure && (degrees < COLDEST ? convChange : convTemp)(degrees, unit);
        });
        return `${from}${dash}${to}${gap}°${unit}`;
      });

/** Where clocks go by these zones, thermometers show Fahrenheit. */
const IN_FAHRENHEIT =
  /^(?:US\/.+|Pacific\/Honolulu|America\/(?:New_York|Detroit|Chicago|Menominee|Denver|Boise|Phoenix|Los_Angeles|Anchorage|Juneau|Sitka|Metlakatla|Yakutat|Nome|Adak|Puerto_Rico|Indianapolis|Louisville|(?:Indiana|Kentucky|North_Dakota)\/.+))$/;

export const tempUnitIn = (timeZone: string): TempUnit => (IN_FAHRENHEIT.test(timeZone) ? 'F' : 'C');
