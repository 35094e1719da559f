import { entryIn } from '@/almanac/entryIn';

import { isZhLang } from './languageGroups';

type Words = Record<string, string | undefined>;

/** The word for a unit, by language; where there is none the short international form stays. */
const UNIT_WORDS: Record<string, Words | undefined> = {
  bpm: {
    'zh-CN': '次/分',
    'ja-JP': '回/分',
    'ko-KR': '회/분',
    'de-DE': 'Schläge/min',
    'es-ES': 'lpm',
    'ru-RU': 'уд/мин',
    'vi-VN': 'lần/phút',
    'th-TH': 'ครั้ง/นาที',
    'id-ID': 'kali/menit',
  },
  '/min': {
    'zh-CN': '次/分',
    'ja-JP': '回/分',
    'ko-KR': '회/분',
    'ru-RU': '/мин',
    'vi-VN': '/phút',
    'th-TH': '/นาที',
    'id-ID': '/menit',
  },
  mmHg: { 'zh-CN': '毫米汞柱', 'ru-RU': 'мм рт. ст.', 'th-TH': 'มม.ปรอท' },
  ms: {
    'zh-CN': '毫秒',
    'ja-JP': 'ミリ秒',
    'ko-KR': '밀리초',
    'ru-RU': 'мс',
    'vi-VN': 'mili giây',
    'th-TH': 'มิลลิวินาที',
    'id-ID': 'milidetik',
  },
  min: {
    'zh-CN': '分钟',
    'ja-JP': '分',
    'ko-KR': '분',
    'de-DE': 'Min.',
    'ru-RU': 'мин',
    'vi-VN': 'phút',
    'th-TH': 'นาที',
    'id-ID': 'menit',
  },
  h: {
    'zh-CN': '小时',
    'ja-JP': '時間',
    'ko-KR': '시간',
    'de-DE': 'Std.',
    'ru-RU': 'ч',
    'vi-VN': 'giờ',
    'th-TH': 'ชม.',
    'id-ID': 'jam',
  },
  s: {
    'ja-JP': '秒',
    'ko-KR': '초',
    'ru-RU': 'с',
    'ar-SA': 'ث',
    'vi-VN': 'giây',
    'th-TH': 'วินาที',
    'id-ID': 'dtk',
  },
  g: { 'ru-RU': 'г', 'ar-SA': 'غ' },
  Hz: { 'ru-RU': 'Гц' },
  KB: { 'ru-RU': 'КБ' },
  MB: { 'ru-RU': 'МБ' },
  HRV: { 'zh-CN': '心率变异性', 'ja-JP': '心拍変動', 'ko-KR': '심박변이도' },
  BMI: { 'zh-CN': '身体指数' },
  '°C': { 'zh-CN': '℃' },
  cm: { 'zh-CN': '厘米' },
  kg: { 'zh-CN': '公斤' },
};

const wordFor = (unit: string, language: string) => entryIn(entryIn(UNIT_WORDS, unit), language) ?? unit;

const UNITS = /°C|\b(?:mmHg|bpm|HRV|BMI|min|ms|cm|kg)\b/g;
/** A number or a range of hours: "7.5h", "7-9 h". */
const HOURS = /((?<![\d.])\d(?:[\d.]*\d)?(?:\s*[-–~]\s*\d(?:[\d.]*\d)?)?)\s*h\b/g;

/** A text with its units in the reader's words. */
export function localizeUnits<T extends string | null | undefined>(text: T, language: string): T {
  if (!text) return text;
  return text
    .replace(UNITS, (unit) => wordFor(unit, language))
    .replace(HOURS, (_, hours: string) => `${hours} ${wordFor('h', language)}`) as T;
}

/** A unit by itself. */
export function localizeUnit(unit: unknown, language: string): string {
  if (typeof unit !== 'string') return '';
  const word = wordFor(unit.trim(), language);
  return word === unit.trim() ? unit : word;
}

/** Where a Chinese text keeps the short form, every other reader has the word of their own language. */
export const unitIn = (unit: string, language: string): string =>
  isZhLang(language) ? unit : localizeUnit(unit, language);

/** A number with its unit inside a text: "152bpm", "152 уд/мин", "92%". */
export const withUnit = (value: string | number, unit: string, language: string): string =>
  isZhLang(language) || !/^\p{L}/u.test(unit) ? `${value}${unit}` : `${value} ${unitIn(unit, language)}`;

/** The size of a file, such as "2.0KB"; empty when nobody knows it. */
export function sizeInUnits(bytes = 0, language: string): string {
  if (!(bytes > 0)) return '';
  if (bytes < 1024) return withUnit(bytes, 'B', language);
  return bytes < 1024 ** 2
    ? withUnit((bytes / 1024).toFixed(1), 'KB', language)
    : withUnit((bytes / 1024 ** 2).toFixed(1), 'MB', language);
}
