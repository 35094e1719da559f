/** At least two digits, such as "07", of the whole number. */
export const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');

/** Minutes as hours and minutes, or seconds as minutes and seconds: 425 are "07:05". */
export const asClock = (count: number): string => `${twoDigits(count / 60)}:${twoDigits(count % 60)}`;

/** The same without a zero in front, as one reads a length: 425 are "7:05". */
export const asLength = (count: number): string => `${Math.floor(count / 60)}:${twoDigits(count % 60)}`;

/** A full hour of the day, such as "07:00". The hour after 23 is 0. */
export const fullHour = (hour: number): string => asClock((hour % 24) * 60);

/** Seconds as hours, minutes and seconds: "01:02:05". */
export const fmtHMS = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
