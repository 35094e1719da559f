import { withoutAccents } from './asTyped';
import type { WordName } from './chineseWords';
import type { MeasureName } from './readings';
import { plainAbroad, saidAbroad } from './signsAbroad';

/** Sugar is also cooked with: of its amounts a unit follows. */
const IS_MEASURED = '(?=\\D{0,12}?(?:\\d+[.,]\\d|\\d\\d\\d?)(?!\\d| ?(?:г|g|k|к|м?л|ml|%|ก|غ|ст|cu)))';
/** Of water and rooms people tell it too. */
const OF_BODY =
  '(?!\\D{0,24}(?:eau|bain|wasser|bad|zimmer|agua|bañ|banh|вод|ванн|комнат|ماء|غرف|น้ำ|ห้อง|nước|phòng|air\\b|물|방))';

/** Sauces and frying are called like fevers. */
const OF_FEVER = '(?=[^\\d\\p{L}]\\D{0,12}(?:3[5-9]|4[0-3])(?!\\d| ?[gгm]))';

/** How the measures are called in the languages that write neither Chinese nor English. */
const NAMES: readonly (readonly [MeasureName, string])[] = [
  [
    '心率',
    'pouls|puls[eo]?|pulsaciones|herzfrequenz|frecuencia cardíaca|frequência cardíaca|fréquence cardiaque|batimentos|пульс|чсс|(?:ال)?نبض|맥박|심박수?|심장박동|ชีพจร|อัตราการเต้นของหัวใจ|nhịp tim|(?<!ich |mal )mạch|nadi|denyut|detak jantung|polso|nabız|hartslag|tętno',
  ],
  [
    '血氧',
    'saturación|saturação|saturation|sauerstoff\\p{L}*|sättigung|oxígeno|oxigênio|oxigénio|oxygène|сатураци\\p{L}*|кислород|(?:ال)?[أا]كسجين|(?:ال)?[أا]وكسجين|산소 ?(?:포화도)?|(?:ค่า)?ออกซิเจน|oxy(?= ?\\d)|saturasi|saturazione|saturatie|saturacja',
  ],
  [
    '血压',
    'tension|tensión|presión|pressão|pression|blutdruck|давление|(?:ال)?ضغط|혈압|ความดัน|huyết áp|tensi|tekanan darah|pressione|tansiyon|bloeddruk|ciśnienie',
  ],
  [
    '血糖',
    `glycémie|glucemia|glicemia|glucosa|glicose|blutzucker|unterzucker|혈당|đường huyết|gula darah|глюкоза|kan şekeri|bloedsuiker|cukier|(?:zucker|azúcar|açúcar|сахар|(?:ال)?سكر|น้ำตาล|gula)${IS_MEASURED}`,
  ],
  [
    '体温',
    `(?:température|temperatur[ae]?|температура|(?:ال)?حرار\\p{L}*|체온|อุณหภูมิ|nhiệt độ|suhu)${OF_BODY}|(?:fièvre|fieber|fiebre|febre|жар|حمى|열이|ไข้|sốt|demam|febbre|ateş|koorts|gorączka)${OF_FEVER}`,
  ],
];

/** "Between 30 and 45" measures nothing. */
const BETWEEN =
  /(?:entre|zwischen|unter|parmi|среди|между|antara|بين|giua|ระหว่าง)(?: \p{L}{1,3})? \d+(?: ?\p{L}{1,3} ?\d+)?|\d+ ?[~～] ?\d+/gu;

let made: readonly (readonly [MeasureName, RegExp])[] | undefined;

const UNWELL: readonly WordName[] = ['dizzy', 'sweat', 'short', 'sick', 'sleepy', 'confused', 'weak', 'pain'];

/** What is told of measured values and of how somebody feels, in the words that `readings` knows. */
export function measuredAbroad(text: string): string {
  if (!/\d\d|\d[.,]\d/.test(text)) return '';
  made ??= NAMES.map(([name, words]) => [name, new RegExp(`(?<!\\p{L})(?:${withoutAccents(words)})`, 'gu')]);
  const plain = plainAbroad(text);
  const named = made.reduce((said, [name, words]) => said.replace(words, name), plain);
  if (named === plain) return '';
  const said = saidAbroad(text);
  const tells = (names: readonly WordName[]) =>
    said.some(({ clauses, hears }) => clauses.some((clause) => names.some((name) => hears(name, clause))));
  const values = named
    .replace(BETWEEN, '')
    .replace(/(\d),(\d)/g, '$1.$2')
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
