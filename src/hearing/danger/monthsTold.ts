import { withoutAccents } from '../asTyped';

/** How ages are told: the numbers from one on, and what is counted. They are told apart by themselves. */
const AGES: readonly { numbers: string; months: string; years: string }[] = [
  {
    numbers: '一 [二两] 三 四 五 六 七 八 九 十',
    months: '(?:个|か|ヶ|カ|ヵ|ケ)半?月',
    years: '岁|周岁|歳|歲|才',
  },
  {
    numbers: 'one two three four five six seven eight nine ten eleven twelve',
    months: 'months?(?!\\p{L})',
    years: 'years?(?!\\p{L})|yo(?!\\p{L})',
  },
  {
    numbers: 'eine?n? zwei drei vier fünf sechs sieben acht neun zehn elf zwölf',
    months: 'monat',
    years: 'jahr|jähr',
  },
  {
    numbers: 'une? deux trois quatre cinq six sept huit neuf dix onze douze',
    months: 'mois',
    years: 'ans?(?!\\p{L})',
  },
  {
    numbers: 'una? dos tres cuatro cinco seis siete ocho nueve diez once doce',
    months: 'mes(?:es)?(?!\\p{L})|mesecit',
    years: 'años?|añit',
  },
  {
    numbers: 'uma? (?:dois|duas) três quatro cinco seis sete oito nove dez onze doze',
    months: 'mês|meses|mesinh',
    years: 'anos?(?!\\p{L})|aninh',
  },
  {
    numbers:
      'од(?:ин|ного) дв(?:а|е|ух) тр(?:и|ёх) четыр(?:е|ёх) пят(?:ь|и) шест(?:ь|и) сем(?:ь|и) вос(?:емь|ьми) девят(?:ь|и) десят(?:ь|и)',
    months: 'месяц|месяч|мес(?!\\p{L})',
    years: 'год|лет',
  },
  {
    numbers:
      'واحد اثن\\p{L}+ ثلاث\\p{L}? أربع\\p{L}? خمس\\p{L}? ست\\p{L}? سبع\\p{L}? ثمان\\p{L}* تسع\\p{L}? عشر\\p{L}?',
    months: 'أشهر|شهور|شهر',
    years: 'سنوات|سنين|سنة|أعوام|عام',
  },
  { numbers: '한 두 [세석] [네넉] 다섯 여섯 일곱 여덟 아홉 열', months: '개월|달', years: '살|세(?!\\p{L})' },
  { numbers: 'หนึ่ง สอง สาม สี่ ห้า หก เจ็ด แปด เก้า สิบ', months: 'เดือน', years: 'ขวบ|ปี' },
  { numbers: 'một hai ba bốn năm sáu bảy tám chín mười', months: 'tháng', years: 'tuổi' },
  {
    numbers: 'satu dua tiga empat lima enam tujuh delapan sembilan sepuluh',
    months: 'bulan|bln',
    years: 'tahun|thn|th(?!\\p{L})',
  },
];

type Age = readonly [told: RegExp, numbers: readonly RegExp[], timesMonths: number];

let ages: readonly Age[] | undefined;

const agesHeard = (): readonly Age[] =>
  (ages ??= AGES.flatMap(({ numbers, months, years }) => {
    const words = withoutAccents(numbers).split(' ');
    const told = (unit: string) =>
      new RegExp(
        `(?<![\\d.,])(\\d{1,2}|${[...words].reverse().join('|')})[\\s-]?(?:${withoutAccents(unit)})`,
        'u',
      );
    const each = words.map((word) => new RegExp(`^(?:${word})$`, 'u'));
    return [[told(years), each, 12] as const, [told(months), each, 1] as const];
  }));

/** Arabic has a form of its own for two of a thing. */
const inPairs = (text: string) => text.replace(/شهر(?:ين|ان)/g, '2 شهر').replace(/سنت(?:ين|ان)/g, '2 سنه');

/** How old a child is, in months, in whatever language a sentence tells it. */
export function monthsTold(text: string): number | undefined {
  const said = inPairs(withoutAccents(text.toLowerCase()));
  for (const [told, numbers, times] of agesHeard()) {
    const number = told.exec(said)?.[1];
    if (number) return times * (Number(number) || numbers.findIndex((one) => one.test(number)) + 1);
  }
  return undefined;
}
