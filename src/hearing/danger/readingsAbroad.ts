import { bare, withoutAccents } from '../asTyped';
import type { WordName } from '../chinese/danger';
import { inSimplified } from '../chinese/inSimplified';
import { withDigits } from '../chinese/withDigits';
import { isJapanese } from '../japanese/isJapanese';
import { OTHER_MEASURES } from '../others/danger';

import { DANGER_IN_EACH } from './dangerInEach';
import type { MeasureWords } from './dangerWords';
import type { MeasureName } from './readings';
import { wordsHeard } from './wordsHeard';

/** Sugar is also cooked with: of its amounts a unit follows. */
const IS_MEASURED = '(?=\\D{0,12}?(?:\\d+[.,]\\d|\\d\\d\\d?)(?!\\d| ?(?:г|g|k|к|м?л|ml|%|ก|غ|ст|cu)))';
/** Of water and rooms people tell it too. */
const OF_BODY =
  '(?!\\D{0,24}(?:eau|bain|wasser|bad|zimmer|agua|bañ|banh|вод|ванн|комнат|ماء|غرف|น้ำ|ห้อง|nước|phòng|air\\b|물|방))';

/** Sauces and frying are called like fevers. */
const OF_FEVER = '(?=[^\\d\\p{L}]\\D{0,12}(?:3[5-9]|4[0-3])(?!\\d| ?[gгm]))';

/** What people call a measure, and what has to follow. */
const CALLED: readonly (readonly [MeasureName, keyof MeasureWords, follows?: string])[] = [
  ['心率', 'pulse'],
  ['血氧', 'oxygen'],
  ['血压', 'pressure'],
  ['血糖', 'glucose'],
  ['血糖', 'sugar', IS_MEASURED],
  ['体温', 'temperature', OF_BODY],
  ['体温', 'fever', OF_FEVER],
];

const CHOLESTEROL =
  '(?:al |ال)?(?:(?:ch?|k)olesterol|cholesterin|холестерин|콜레스테롤|كوليسترول|คอเลสเตอรอล)\\p{L}*';
const named = (kind: string, also: string) =>
  `(?:${kind})(?:[- ]?c(?!\\p{L}))?(?:[- ]?${CHOLESTEROL})?|${CHOLESTEROL}[- ](?:${kind})|${also} ${CHOLESTEROL}`;

/** Up to the value: people also ask how much of it is in 100 g of butter. */
const TO_ITS_VALUE =
  '[^\\d\\n]{0,24}(?=(?:[1-9]\\d\\d|[2-9]\\d|\\d\\.\\d\\d?)(?![\\d.]| ?(?:г|k|к|м?л|ml|%|g(?! ?/)|mg(?! ?/))))';

/** They are called alike everywhere. */
const FATS: readonly (readonly [MeasureName, string])[] = [
  ['高密度脂蛋白', named('hdl|лпвп', 'good')],
  ['低密度脂蛋白', named('ldl|лпнп', 'bad')],
  ['总胆固醇', CHOLESTEROL],
  ['甘油三酯', 'trigl[iy][ck]?[cz]?er[iy]d\\p{L}*|триглицерид\\p{L}*|중성지방|ไตรกลีเซอไรด์'],
];

const MEASURES_ABROAD: readonly MeasureWords[] = [
  ...Object.values(DANGER_IN_EACH).flatMap(({ measures }) => measures ?? []),
  OTHER_MEASURES,
];

function namesOfMeasures(): readonly (readonly [MeasureName, RegExp])[] {
  const called = CALLED.map(([name, key, follows = '']) => {
    const words = MEASURES_ABROAD.flatMap((measures) => measures[key] ?? []).join('|');
    return [name, words, follows] as const;
  });
  const fats = FATS.map(([name, words]) => [name, words, TO_ITS_VALUE] as const);
  return [...called, ...fats].map(([name, words, follows]) => [
    name,
    new RegExp(`(?<!\\p{L})(?:${withoutAccents(words)})${follows}`, 'gu'),
  ]);
}

/** "Between 30 and 45" measures nothing. */
const BETWEEN =
  /(?:entre|zwischen|unter|parmi|среди|между|antara|بين|giua|ระหว่าง)(?: \p{L}{1,3})? \d+(?: ?\p{L}{1,3} ?\d+)?|(?<!\d)\d+ ?[~～] ?\d+/gu;

/** What is measured before the first meal is judged by less. */
const FASTING =
  /(?:(?:en|a|em|al?|luc|saat|หลัง|i) ?)?(?<!\p{L})(?:nuchtern(?!\p{L})|ayunas|jeun|jejum|натощак|(?:ال)?صايم|(?:ال)?صيام[ىي]?|공복|อดอาหาร|doi(?!\p{L})|puasa|digiuno|nuchter(?!\p{L})|na czczo)/gu;

const IN_WORD = /nuchtern(?:blut)?zucker/;

let made: readonly (readonly [MeasureName, RegExp])[] | undefined;

const UNWELL: readonly WordName[] = ['dizzy', 'sweat', 'short', 'sick', 'sleepy', 'confused', 'weak', 'pain'];

/** What a text tells of measured values and of how somebody feels, in the words that `readings` knows. */
export function measuredIn(text: string): string {
  if (isJapanese(text)) return text.normalize('NFKC').toLowerCase();
  if (/\p{Script=Han}/u.test(text)) return withDigits(inSimplified(text));
  // A comma parts decimals here, and "120, 80" has a blank behind it.
  const plain = bare(text).replace(/(?<![\d.,])(\d\d?),(\d\d?)(?![\d.,])/g, '$1.$2');
  return /\d\d|\d[.,]\d/.test(plain) ? `${plain}\n${measuredAbroad(plain, text)}` : plain;
}

function measuredAbroad(plain: string, text: string): string {
  made ??= namesOfMeasures();
  const withoutMeal = plain.replace(FASTING, ' ');
  const named = made.reduce((said, [name, words]) => said.replace(words, name), withoutMeal);
  if (named === withoutMeal) return '';
  const heard = wordsHeard(text).flat();
  const tells = (names: readonly WordName[]) => names.some((name) => heard.includes(name));
  const values = (withoutMeal !== plain || IN_WORD.test(plain) ? named.replaceAll('血糖', '空腹血糖') : named)
    .replace(BETWEEN, '')
    // "41.2 de temperatura"
    .replace(/(?<![\d.])(\d\d\.\d)( \p{L}{1,3})? 体温/gu, '体温$1')
    .replace(/(血压\D{0,12}\d+) ?(?:por|на|x|auf|zu|sobre|sur|per|على|ต่อ|tren|에) ?(\d)/g, '$1/$2')
    // Some count the pressure in centimetres, and sugar in grams by the litre.
    .replace(/(血压\D{0,12})([12]?\d)(?:\.\d)?\/(\d\d?)(?![\d/])/g, '$1$20/$30')
    .replace(
      /(血糖\D{0,12})([01]\.\d+)/g,
      (_, name: string, grams: string) => `${name}${Number(grams) * 100}mg`,
    );
  return `${values}，${tells(UNWELL) ? '难受' : tells(['effort']) ? '跑完步' : ''}`;
}
