import { SHELVES } from './allTopics';
import { askedAbout } from './askedAbout';
import { patternOf } from './commonThings';
import { rowNamed, saidIn } from './saidNext';
import { nameOf } from './topic';

/** They mean the same wherever they stand: "吐" does in 呕吐, but "冰" is none of 冰箱. */
const SAME_EVERYWHERE = /[癌瘤瘦胖哭吐喘咳痰痒疼痛胀肿脓疤晕吵骂漏挤抠揉捏烫摔呛咽嚼吞噎憋醋辣臭]/;

/** They stand in many questions, and say what each is about. */
const SAYS_ITS_MATTER = /怀孕|孕妇|备孕|月经|癌|眼睛|咳|腰|胃|牙|痒|睡觉|吃什么|吃啥|吃药|多久|^孩子\(\?=/;

/** Of all taught questions: a longer name that stands in more than these says nothing, and a single sign sooner. */
const TOO_WIDE = 1 / 100;
const WIDE_FOR_A_SIGN = 1 / 500;

const isPlain = (key: string) => /^[\u4e00-\u9fff]+$/.test(key);
/** Whatever stands around it, it is heard. */
const isHeardAnywhere = (key: string) => !/[\^$]|\(\?[!<=]/.test(key);

/** Whoever says `key` has said `earlier`. */
const isHiddenBy = (key: string, earlier: string): boolean =>
  key === earlier || (isPlain(key) && isHeardAnywhere(earlier) && patternOf(earlier).test(key));

/** The names of a row; a blank between brackets parts none. */
const keysOf = (words: string): string[] => words.split(/ (?![^[\]]*\])/);

const ROWS = SHELVES.flatMap(({ name, topics }) =>
  topics.flatMap((topic) =>
    (['things', 'signs'] as const).map((column) => ({
      at: `${name}, ${nameOf(topic)}`,
      rows: Object.keys(topic[column] ?? {})
        // Whoever only names a thing hears its row where no sign says more: that hides nothing.
        .filter((words) => column === 'things' || !topic.things?.[words])
        .map((words) => ({ words, keys: keysOf(words) })),
    })),
  ),
);

const hiddenIn = (rows: (typeof ROWS)[number]['rows']) => {
  const earlier: string[] = [];
  return rows.flatMap(({ words, keys }) => {
    const isHidden = keys.every((key) => earlier.some((one) => isHiddenBy(key, one)));
    earlier.push(...keys);
    return isHidden ? [words] : [];
  });
};

/** In signs. Whoever says more tells of their day and kin besides. */
const BRIEF = 12;
const QUESTIONS = SHELVES.flatMap(({ name }) =>
  askedAbout(name).flatMap(({ questions }) => questions.filter(({ length }) => length <= BRIEF)),
);
/** By their words, not their places: one more question must not change all that are tried. */
const SOME = QUESTIONS.filter(
  (question) => [...question].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % 50 === 0,
);
const widths = new Map<string, number>();

/** In which part of all questions it stands; tried on some first, since most stand in hardly any. */
function widthOf(key: string): number {
  const isSaid = isPlain(key)
    ? (text: string) => text.includes(key)
    : (text: string) => patternOf(key).test(text);
  const shareOf = (all: readonly string[]) => all.filter(isSaid).length / all.length;
  const isWorthCounting = () => key.length === 1 || shareOf(SOME) > TOO_WIDE / 2;
  if (!widths.has(key)) widths.set(key, isWorthCounting() ? shareOf(QUESTIONS) : 0);
  return widths.get(key)!;
}

const isBareSign = (key: string) => isPlain(key) && key.length === 1 && !SAME_EVERYWHERE.test(key);

/** A line for each name of a row that has a fault. */
const faults = (): string[] => [
  ...new Set(
    ROWS.flatMap(({ at, rows }) => {
      const keys = [...new Set(rows.flatMap((row) => row.keys))].filter((key) => !SAYS_ITS_MATTER.test(key));
      const found = {
        'an earlier row hides': hiddenIn(rows),
        'stands in other words': keys.filter((key) => isBareSign(key) && widthOf(key) > WIDE_FOR_A_SIGN),
        'says nothing': keys.filter((key) => !isBareSign(key) && widthOf(key) > TOO_WIDE),
      };
      return Object.entries(found).flatMap(([fault, names]) =>
        names.map((name) => `${at}, ${fault}: ${name}`),
      );
    }),
  ),
];

test('each row can speak, and none speaks up at a word that says nothing of it', () =>
  expect(faults()).toEqual([]));

test('what people say next stands below a topic and a row that are there', () => {
  const lost = SHELVES.flatMap(({ name, topics }) =>
    saidIn(name).flatMap(({ name: named, questions, sorted }) => {
      const topic = topics.find((one) => nameOf(one) === named);
      const rows = [...new Set(sorted.map(([row]) => row))].filter((row) => !topic || !rowNamed(row, topic));
      // A line above the first row is below none.
      return [...rows, ...questions.slice(0, questions.length - sorted.length)].map(
        (one) => `${name}, ${named}: ${one}`,
      );
    }),
  );
  expect(lost).toEqual([]);
});
