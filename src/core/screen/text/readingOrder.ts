import { Children, type ReactNode } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { inkOf } from '@/core/theme/skins';
import { inReadersForm } from '@/i18n/dayInFigures';
import { isZhLang } from '@/i18n/languageGroups';

import { LEFT_TO_RIGHT } from './leftToRight';
import { useIsRtl } from './readingDirection';

const FROM_RIGHT_TO_LEFT = '\u200F';
const [OPEN_RUN, END_RUN] = ['\u2066', '\u2069'];
/** `Intl` writes them between the figures of a date, whose run they would tear apart. */
const MARKS_WITHIN = /[\u200E\u200F]/g;

/**
 * Figures with their signs and units, and words in Latin letters: up to an Arabic letter, a mark between parts or a
 * figure behind a temperature.
 */
const RUN =
  /[#+\-−±×<>≤≥≈~°\p{Sc}]?[\d\p{Script=Latin}](?:(?:(?!(?<=°)\s\d)(?:[.:](?!\s)|(?<=\p{Script=Latin})[.:;!?]\s(?=\p{Script=Latin})|[^.:;،؛؟!?()[\]«»“”"·•|←\n\p{Script=Arabic}]))*(?:[%°℃²³\p{Script=Latin}\p{M}]|\d(?:\+(?!\p{L}))?))?/gu;

const lettersOf = (script: RegExp, text: string) => text.match(script)?.length ?? 0;

/** What is written in another language reads in its own direction, also with an Arabic word in it. */
export const readsFromLeft = (text: string): boolean =>
  3 * lettersOf(/\p{Script=Arabic}/gu, text) < lettersOf(/\p{Script=Latin}/gu, text);

/**
 * Within Arabic the signs between and beside figures would change sides: "100–60", "1-", "%50". Marks that
 * nobody sees keep each such run as it is written, and the line in its direction when it begins with one.
 */
export function inReadingOrder(text: string): string {
  if (!/[\d\p{Script=Latin}]/u.test(text) || readsFromLeft(text)) return text;
  return `${/\p{Script=Arabic}/u.test(text) ? FROM_RIGHT_TO_LEFT : ''}${text.replace(MARKS_WITHIN, '').replace(RUN, `${OPEN_RUN}$&${END_RUN}`)}`;
}

const NARROW_BLANK = '\u202F';

/** French has a blank before these marks and inside its quotation marks, at which no line breaks. */
export const withMarksHeld = (text: string): string => text.replace(/(?<=«) | (?=[:;!?»%])/g, NARROW_BLANK);

const WIDE_SIGNS: Record<string, string> = { '——': '—', '｜': '|', '　': ' ', '﹡': '*', '℃': '°C' };

/** Signs that are as wide as Chinese characters, or stand as close; what is written in these keeps them. */
export const withNarrowSigns = (text: string): string =>
  /\p{Script=Han}/u.test(text)
    ? text
    : text
        .replace(/——|[｜　﹡℃]/g, (sign) => WIDE_SIGNS[sign])
        .replace(/(?<=\d)°C/g, ' °C')
        .replace(/(?<=\p{L})·(?=\p{L})/gu, ' · ');

const prepared = (prepare: (text: string) => string) => (children: ReactNode) => {
  const pieces: ReactNode[] = [];
  for (const piece of Children.toArray(children)) {
    const before = pieces.at(-1);
    const isWritten = typeof piece === 'string' || typeof piece === 'number';
    if (isWritten && typeof before === 'string') pieces[pieces.length - 1] = `${before}${piece}`;
    else pieces.push(isWritten ? `${piece}` : piece);
  }
  return pieces.map((piece) => (typeof piece === 'string' ? prepare(piece) : piece));
};

const abroad = (text: string) => inReadersForm(withNarrowSigns(text));
const inOrder = prepared((text) => inReadingOrder(abroad(text)));
const inFrench = prepared((text) => withMarksHeld(abroad(text)));
const narrow = prepared(abroad);
const inJapanese = prepared(inReadersForm);
const asWritten = (children: ReactNode) => children;

/** Prepares what a text holds for readers of any script but the Chinese. */
export function useReadingOrder() {
  const { resolvedLanguage } = useSettings();
  if (useIsRtl()) return inOrder;
  if (resolvedLanguage === 'fr-FR') return inFrench;
  if (resolvedLanguage === 'ja-JP') return inJapanese;
  return isZhLang(resolvedLanguage) ? asWritten : narrow;
}

/** For the row of a figure and its unit: what is no Arabic word stands at the figure's right, as in one text. */
export const unitSide = (unit: string) => !/\p{Script=Arabic}/u.test(unit) && LEFT_TO_RIGHT;

/** For what a field says while it is empty: a browser takes that to be written from left to right. */
export function useHint() {
  const { palette, isDark } = useSettings();
  const isRtl = useIsRtl();
  return (hint: string | undefined) => ({
    placeholder: isRtl && hint ? `${FROM_RIGHT_TO_LEFT}${inReadingOrder(hint)}${FROM_RIGHT_TO_LEFT}` : hint,
    placeholderTextColor: inkOf(palette.dim, isDark),
  });
}
