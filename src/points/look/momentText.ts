import { momentInFull, momentInList } from '@/i18n/dayInFigures';

/** A moment as this device's calendar and clock tell it: "2026-03-09 07:05"; a short one leaves out the year. */
export const momentText = (
  moment: string | number,
  { isShort = false }: { isShort?: boolean } = {},
): string => (isShort ? momentInList(moment) : momentInFull(moment));
