/** A time of day such as "06:40" on a day such as "2026-03-09", as a moment; undefined for what is no time. */
export const wakeMoment = (day: string, time: string): string | undefined =>
  /^([01]\d|2[0-3]):[0-5]\d$/.test(time) ? new Date(`${day}T${time}:00`).toISOString() : undefined;
