import type { RichBlock } from '@/chat/conversation/chatMessage';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import type { Ban, Unfit } from '@/core/unfit/unfitFor';
import { unfitOf, type Person } from '../person/person';
import { PRODUCTS, type Product } from '../shop/catalogue';
import { DOCTOR, leaveOut } from './leaveOut';
import { advisedIn, cautionsFor, ifTaken, medicineRefused, type Caution } from './medicines';
import { speaksFor } from './speaksFor';
import { refusedIn, type Refused } from './thingsAsked';

declare const HAS_PASSED: unique symbol;

/** Something that was held against what its reader cannot have and should not do. Only the gate makes it. */
export type Advised<Thing> = Thing & { readonly [HAS_PASSED]: true };

/** What a speaker would say to anybody who asks that. */
export type Draft = {
  text: string;
  blocks?: readonly RichBlock[];
  /** What it is written about: whoever has just that is told nothing unfit by it. */
  about?: string;
  /** The same for everybody, such as first aid: only what they are allergic to and their medicines matter. */
  isForAll?: boolean;
  /** It says itself that somebody must not have what they ask for. */
  isRefusal?: boolean;
  /** It helps with a complaint: that is said also after a refusal, which otherwise stands alone. */
  isComplaint?: boolean;
};

/**
 * The first paragraph stands by itself: it is all that is said on the phone. Every text ends with a mark that ends
 * a sentence, or the app takes it for cut off.
 */
export type Answer = { text: Advised<string>; blocks?: readonly Advised<RichBlock>[] };

const pass = <Thing>(thing: Thing) => thing as Advised<Thing>;

export type Gate = {
  unfit: Unfit;
  /** Whether nothing of what the words name is against this person. */
  allows: (words: string) => boolean;
  /** Those that this person can have or do, by the words that tell what is in them, and by whom they are not for. */
  fitting: <Thing>(
    things: readonly Thing[],
    wordsOf: (thing: Thing) => string,
    notFor?: (thing: Thing) => readonly string[],
  ) => Advised<Thing>[];
};

/** For whatever is chosen for somebody: goods, scents, practices, music. `words` is what they have just said. */
export function gateFor(person: Person, words: readonly string[] = []): Gate {
  const unfit = unfitOf(person, words);
  const cautions = cautionsFor(words.join('；'), person);
  const allows = (said: string) => !banIn(said, unfit.bans) && !advisedIn(said, cautions).length;
  return {
    unfit,
    allows,
    fitting: (things, wordsOf, notFor = () => []) =>
      things
        .filter(
          (thing) =>
            allows(wordsOf(thing)) && !notFor(thing).some((ground) => unfit.grounds.includes(ground)),
        )
        .map(pass),
  };
}

const banIn = (text: string, bans: readonly Ban[]) => bans.find(({ patterns }) => speaksFor(text, patterns));

/** Emergencies stay whole: whom to call and what to do until help comes is written for the worst case. */
export const urgently = ({ text }: Draft): Answer => ({ text: pass(text) });

/** What is said of an answer where it is heard and not read. */
export const spokenPart = ({ text }: Answer): Advised<string> =>
  pass(stripMarkdown(text.split('\n\n')[0]).replaceAll('\n', ''));

/** In other languages the foods of an answer are not known: it says first that it is written for everybody. */
export function answerAbroadThrough(
  { text, person }: Asked,
  { text: said, blocks }: Draft,
  { isForEverybody, itself = [] }: { isForEverybody?: string; itself?: readonly string[] },
): Answer {
  const { grounds, bans } = unfitOf(person, [text]);
  const isUnfit = grounds.some((ground) => !itself.includes(ground));
  return {
    text: pass(isForEverybody && isUnfit ? isForEverybody + said : said),
    ...(blocks && { blocks: blocks.filter((block) => !banIn(wordsOfBlock(block), bans)).map(pass) }),
  };
}

type Asked = { text: string; person: Person };

/** Leaves out of an answer what its reader cannot have; what they asked for and must not have is said first. */
export function answerThrough(
  { text, person }: Asked,
  draft: Draft,
  { reminder }: { reminder?: string } = {},
): Answer {
  const { tells = text } = person;
  const unfit = unfitOf(person, [tells]);
  const cautions = cautionsFor(tells, person);
  const itself = draft.about ? unfitOf({}, [draft.about]).grounds : [];
  const bans = unfit.bans.filter(
    ({ ground, kind }) =>
      !draft.isRefusal &&
      !itself.includes(ground) &&
      (!draft.isForAll || kind === 'medicine' || ground.startsWith('忌')),
  );
  const { opening, rest, doctor } = leaveOut(
    draft.text,
    (part) => !banIn(part, bans) && !advisedIn(part, cautions).length,
  );
  const [said] = draft.text.split('\n\n');
  const medicine = draft.isRefusal ? undefined : medicineRefused(text, cautions);
  const against = (draft.isRefusal ? [] : refusedIn(text, unfit.bans)).filter(
    ({ thing }) => !medicine?.medicine.words.test(thing),
  );
  const refused = against.every((one) => isAnsweredBy(said, one, itself)) ? [] : against;
  const isAboutThing = refused.some(({ pattern }) => new RegExp(pattern).test(draft.about ?? ''));
  const isAnswered = isAboutThing || ((refused.length > 0 || !!medicine) && !draft.isComplaint);
  // What is not for their body is left out without a word, as long as anything is left.
  const eaten = bans.filter(({ kind }) => kind !== 'strain');
  const paragraphs = [
    reminder,
    [
      medicine?.refusal,
      refusalOf(refused),
      ...(isAnswered ? [] : [opening.text]),
      ...(opening.hasLost && !isAnswered && !medicine
        ? leftOutOf(said, { bans: opening.text ? eaten : bans, cautions })
        : []),
    ]
      .filter(Boolean)
      .join(''),
    ...(isAnswered ? [] : [rest.text, rest.hasLost && !refused.length && thinnedBy(draft.text, bans)]),
    draft.about && notComparedIn(unfit),
    medicine ? `${doctor || DOCTOR}\n${ifTaken(medicine.medicine)}` : doctor,
  ];
  const blocks = reminder
    ? undefined
    : draft.blocks?.filter((block) => !isAnswered && !banIn(wordsOfBlock(block), unfit.bans)).map(pass);
  return { text: pass(paragraphs.filter(Boolean).join('\n\n')), ...(blocks && { blocks }) };
}

/** Whether a draft begins with the refusal itself, or is written for just those and says that they may. */
function isAnsweredBy(said: string, { ban, pattern }: Refused, itself: readonly string[]): boolean {
  const sentences = said.match(/[^。！]+[。！]?/g) ?? [];
  if (sentences.some((sentence) => speaksFor(sentence, [pattern]))) return itself.includes(ban.ground);
  const [first = '', second = ''] = sentences;
  const clauses = (first + (/^不/.test(first) ? second : '')).split(/[，：；。]/);
  return clauses.some((clause) => new RegExp(pattern).test(clause) && /不(?!是)|别|忌|先停/.test(clause));
}

const called = (grounds: readonly string[]) => grounds.map((ground) => `「${ground}」`).join('');

/** Of these a little is too much. */
const NOT_AT_ALL = /酒|没熟|^忌|过敏$/;

function refusalOf(refused: readonly Refused[]): string {
  if (!refused.length) return '';
  const grounds = [...new Set(refused.flatMap((one) => one.grounds))].slice(0, 3);
  const things = refused.map(({ thing }) => thing).join('，也不要');
  const isFinal = refused.every(({ ban }) => NOT_AT_ALL.test(ban.what) || NOT_AT_ALL.test(ban.ground));
  if (refused.some(({ ban }) => ban.kind === 'medicine')) {
    return `照${called(grounds)}这一条，先不要${things}。买药、看病时，先说一声你对什么过敏。`;
  }
  const isOnWater = refused.some(({ ban }) => ban.what === '大量喝水');
  if (isOnWater) return `照${called(grounds)}这一条，先不要${things}。一天喝多少水，听给你看病的医生。`;
  return `照${called(grounds)}这一条，先不要${things}。${isFinal ? '' : '实在想，先问过给你看病的医生，他知道你的检查和用药。'}`;
}

/** What stood in the first words and is not for this person. */
function leftOutOf(said: string, { bans, cautions }: { bans: readonly Ban[]; cautions: readonly Caution[] }) {
  const lost = bans.filter(({ patterns }) => speaksFor(said, patterns));
  const by = (isKind: (ban: Ban) => boolean) =>
    [...new Set(lost.filter(isKind).map(({ what }) => what))].slice(0, 3);
  const [eaten, done] = [by(({ kind }) => kind !== 'strain'), by(({ kind }) => kind === 'strain')];
  const parts = [eaten.length && `${eaten.join('、')}先不碰`, done.length && `${done.join('、')}先不做`];
  return [
    ...advisedIn(said, cautions).map(({ medicine, why }) => `${medicine.name}你先别自己吃：${why}。`),
    lost.length
      ? `照${called([...new Set(lost.map(({ ground }) => ground))].slice(0, 3))}这一条，${parts.filter(Boolean).join('，')}。`
      : '',
  ];
}

function thinnedBy(text: string, bans: readonly Ban[]): string {
  const grounds = bans.filter(({ patterns }) => speaksFor(text, patterns)).map(({ ground }) => ground);
  return grounds.length
    ? `照${called([...new Set(grounds)].slice(0, 3))}对过了，不合适的没有写进来。要一份排好的，说“帮我制定 3 天的计划”。`
    : '';
}

function notComparedIn({ unknown, unchecked }: Unfit): string {
  const names = [...unknown, ...unchecked];
  return names.length
    ? `${called(names.slice(0, 4))}${names.length > 4 ? '等几样' : ''}我不认得，上面的话没有照它对过。要吃什么、练什么，先问给你看病的医生。`
    : '';
}

/** By what a product is made of and what it does, not by what it is called alone. */
const wordsOfProduct = ({ name, kind, ingredients }: Product): string =>
  [name, kind === 'diet' && ingredients.split('。')[0], /泡脚|热/.test(name) && '热敷']
    .filter(Boolean)
    .join('；');

const WARNS = /[^。！]*(?:请勿|不用|别用|停一停|慎用|不宜)[^。！]*/g;

/** "孕妇请勿饮用" stands on the goods themselves. */
const warnsOf = ({ usage, description, ingredients }: Product): readonly string[] =>
  unfitOf({}, `${usage}。${description}。${ingredients}`.match(WARNS) ?? []).grounds;

/** Goods that somebody can use, by what is in them and by what they warn of. */
export const sellable = (products: readonly Product[], gate: Gate): Advised<Product>[] =>
  gate.fitting(products, wordsOfProduct, warnsOf);

function wordsOfBlock(block: RichBlock): string {
  if (block.type === 'acupoint') return '按穴';
  if (block.type === 'video') return block.title ?? '';
  if (block.type === 'image') return block.caption ?? '';
  if (block.type !== 'product') return '';
  const product = PRODUCTS.find(({ name }) => name === block.name);
  return product ? wordsOfProduct(product) : (block.name ?? '');
}
