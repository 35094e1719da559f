import { fmtDate } from '@/almanac/calendarDays';
import { isWebAddress } from '@/core/navigation/addresses';
import { momentInFigures } from '@/i18n/dayInFigures';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { timeOfDay } from '@/i18n/timeOfDay';
import { withUnit } from '@/i18n/units';

/** When something was said, above a message. */
export function fmtDmTime(ms: number): string {
  const moment = new Date(ms);
  const isToday = fmtDate(moment) === fmtDate(new Date());
  return isToday ? timeOfDay(moment) : momentInFigures(moment);
}

const KB = 1024;
const MB = KB * KB;

/** The size of a file such as "2KB". */
export function fmtFileSize(bytes: number): string {
  const language = getRuntimeLanguage();
  if (bytes < KB) return withUnit(bytes, 'B', language);
  return bytes < MB
    ? withUnit(Math.round(bytes / KB), 'KB', language)
    : withUnit((bytes / MB).toFixed(1), 'MB', language);
}

export const isSvgDataUri = (text?: string | null): boolean => !!text?.startsWith('data:image/svg+xml');

/** A picture in a message is somebody else's text: it is one from the web or one that was drawn for a prompt. */
export function pictureIn(mediaUrl: string | null): string | undefined {
  if (!mediaUrl) return undefined;
  if (isSvgDataUri(mediaUrl)) return drawingIn(mediaUrl);
  return isWebAddress(mediaUrl) ? mediaUrl : undefined;
}

/** Android reads a drawing in base64 alone. */
function drawingIn(uri: string): string | undefined {
  try {
    const svg = decodeURIComponent(uri.slice(uri.indexOf(',') + 1));
    const bytes = encodeURIComponent(svg).replace(/%(..)/g, (_, byte) =>
      String.fromCharCode(parseInt(byte, 16)),
    );
    return `data:image/svg+xml;base64,${btoa(bytes)}`;
  } catch {
    // It was cut or never a drawing: its frame stays empty.
    return undefined;
  }
}
