import type { RichBlock } from '@/chat/conversation/chatMessage';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import { foodsNamedAbroad } from '@/hearing/unfit/toldAbroad';
import { isFit, type Ban, type Unfit } from '@/hearing/unfit/unfitFor';
import { precautionsFor, type Matter } from '@/hearing/unfit/untold';
import { because } from '../core/reasons';
import { unfitOf, type Person } from '../person/person';
import { asNoted } from './asNoted';
import type { Draft } from './draft';
import { DOCTOR, leaveOut } from './leaveOut';
import { medicinesNamed } from '../medicines/medicinesNamed';
import { beforeOthers } from './beforeOthers';
import { advisedIn, ifTaken, whyNotFor, type WhyNot } from './notForThem';
import { leftOut, notCompared, refusalOf, thinnedOut } from './refusals';
import { rulesFor, type Rule } from './rulesFor';
import { mayHaveNone, NOTHING_RULED, rulingOn } from './ruling';
import { sendsForHelp } from './sendsForHelp';
import { bansIn, bansInWritten } from './speaksFor';
import { refusedIn } from './thingsAsked';

declare const HAS_PASSED: unique symbol;

/** Something that was held against what its reader cannot have and should not do. Only the gate makes it. */
export type Advised<Thing> = Thing & { readonly [HAS_PASSED]: true };

export type { Draft };

/**
 * The first paragraph stands by itself: it is all that is said on the phone. Every text ends with a mark that ends
 * a sentence, or the app takes it for cut off.
 */
export type Answer = {
  text: Advised<string>;
  blocks?: readonly Advised<RichBlock>[];
  /** What goes before it is for a mere doubt: whoever only hears it is told the answer too. */
  isDoubtful?: true;
  /**
   * A language model may answer in its place, between these words of ours. What a rule has decided stands whole before
   * them, and the model only goes on.
   */
  open?: { after?: Advised<string>; before?: Advised<string>; isDecided?: true };
};

/** Nobody has asked for the medicines that a text names. */
const ADVISED = { isAskedFor: false };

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

/** Known without being told. */
const OF_AGE = ['是孩子', '不到一岁', '上了年纪'];

/**
 * For whatever is chosen for somebody: goods, scents, practices, music. `words` is what they have just said. Where they
 * were asked for their health and left something open, only what is for everybody passes.
 */
export function gateFor(
  person: Person,
  words: readonly string[] = [],
  { untold = [] }: { untold?: readonly Matter[] } = {},
): Gate {
  const { unfit, bans } = rulesFor(person, words, untold);
  const against = bans.filter(({ isForAsking }) => !isForAsking);
  const precautions = Object.values(precautionsFor(untold)).flat();
  const whyNot = whyNotFor(words.join('；'), person, ADVISED);
  const allows = (said: string) =>
    !bansIn(said, against).length && !advisedIn(said, whyNot).length && isFit(said, precautions);
  const mayHold = (ground: string) =>
    unfit.grounds.includes(ground) || (untold.length > 0 && !OF_AGE.includes(ground));
  return {
    unfit,
    allows,
    fitting: (things, wordsOf, notFor = () => []) =>
      things.filter((thing) => allows(wordsOf(thing)) && !notFor(thing).some(mayHold)).map(pass),
  };
}

/** Emergencies stay whole: whom to call and what to do until help comes is written for the worst case. */
export const urgently = ({ text }: Draft): Answer => ({ text: pass(text) });

/** What was written for just what somebody has stays whole, and opens where that stands. */
export function forTheirOwn({ text, isOpen, isRefusal }: Draft, person: Person): Answer {
  const noted = asNoted(text, person);
  const call = callIn(text);
  return {
    text: pass(noted.text),
    ...(noted.opens.length && { blocks: noted.opens.map(pass) }),
    ...(isOpen && {
      open: isRefusal
        ? { after: pass(noted.text), isDecided: true }
        : { ...(call && { before: pass(call) }) },
    }),
  };
}

/** Puts what was written for just what somebody has in place of how an answer for everybody begins. */
export function beginningWith(first: Draft, { open, ...answer }: Answer, person: Person): Answer {
  const own = forTheirOwn(first, person);
  // Whoever must not, or has to see a doctor, reads nothing that others may do instead.
  if (first.isRefusal || callIn(first.text)) return own;
  const [, ...more] = answer.text.split('\n\n');
  const blocks = [...(answer.blocks ?? []), ...(own.blocks ?? [])];
  return {
    ...answer,
    text: pass([own.text, ...more].join('\n\n')),
    ...(blocks.length && { blocks }),
    ...(own.open && { open: { ...(open?.before && { before: open.before }), ...own.open } }),
  };
}

/** Puts what was written for just what somebody has behind how an answer for everybody begins. */
export function withSecond(second: Draft, { text, ...answer }: Answer, person: Person): Answer {
  const [first, ...more] = text.split('\n\n');
  return { ...answer, text: pass([first, forTheirOwn(second, person).text, ...more].join('\n\n')) };
}

/** Of which medicine they speak was only guessed by the talk: whoever understands them may say otherwise. */
export const undecided = ({ open, ...answer }: Answer): Answer => ({
  ...answer,
  ...(open && { open: { ...(open.before && { before: open.before }) } }),
});

/** What to do about a measured value. Where it cannot wait it stays whole: sugar also saves whoever must not eat it. */
export function adviceOnReading(
  { item, advice }: { item: { urgent?: string }; advice: readonly string[] },
  { fitting }: Gate,
): Advised<string>[] {
  if (!item.urgent) return fitting(advice, String);
  const [first, ...more] = advice;
  return [pass(first), ...fitting(more, String)];
}

/** Said where others listen, who have heard what was `said`. */
export const discreetly = (answer: Answer, known: Parameters<typeof beforeOthers>[1]): Answer => ({
  ...answer,
  text: pass(beforeOthers(answer.text, known)),
});

/** Puts words of ours before an answer; they are also said where somebody else goes on. */
export const withFirst = (first: string, answer: Answer): Answer => ({
  ...answer,
  text: pass(first + answer.text),
  ...(answer.open?.after && { open: { ...answer.open, after: pass(first + answer.open.after) } }),
});

/** Puts words of ours behind an answer, with nothing to buy or to play beside them. */
export const withLast = (last: string, { blocks: _, ...answer }: Answer): Answer => ({
  ...answer,
  text: pass(`${answer.text}\n\n${last}`),
  ...(answer.open && {
    open: { ...answer.open, before: pass([answer.open.before, last].filter(Boolean).join('\n\n')) },
  }),
});

/** Of what a text says of doctors, when to call for help. */
export function callIn(text: string): string {
  const clauses = text.match(/(?<![^。；\n])[^。；\n]+[。；]/g) ?? [];
  return clauses.find(sendsForHelp)?.replace(/；$/, '。') ?? '';
}

/**
 * What is said of an answer where it is heard and not read: its first paragraph, and whom to call and when, where only a
 * later one tells it.
 */
export function spokenPart({ text, isDoubtful }: Answer): Advised<string> {
  const paragraphs = text.split('\n\n');
  const length = isDoubtful ? 2 : 1;
  const first = paragraphs.slice(0, length).join('\n');
  const call = sendsForHelp(first) ? '' : callIn(paragraphs.slice(length).join('\n'));
  const spoken = stripMarkdown([first, call].filter(Boolean).join('\n'));
  return pass(
    spoken
      .replace(/(?<!\s)\s*\n+\s*/g, (_, at: number) => (/[\x21-\x7e]/.test(spoken[at - 1]) ? ' ' : ''))
      .replace(/[^。！？]+/g, withOneColon),
  );
}

/** No ear follows a list within a list. */
function withOneColon(sentence: string): string {
  const [first, ...more] = sentence.split('：');
  return more.length ? `${first}：${more.join('，')}` : first;
}

/** What an answer asks of its reader, as far as it may harm somebody. */
export type Asks = readonly Ban['kind'][];

/**
 * In other languages the foods of an answer are not known: one line says for whom it may be different, and why. It
 * stands behind, and first where the question itself tells of that.
 */
export function answerAbroadThrough(
  { text, person }: Asked,
  { text: said, blocks, isOpen, warning }: Draft,
  {
    asks = [],
    forEverybody,
    itself = [],
    reminder,
  }: {
    asks?: Asks;
    /** Says so by the names of what somebody has told; none where all of them are nobody's business. */
    forEverybody?: (grounds: readonly string[]) => string | undefined;
    itself?: readonly string[];
    reminder?: string;
  },
): Answer {
  const unfit = unfitOf(person, [text]);
  const against = groundsAgainst(unfit, asks).filter((ground) => !itself.includes(ground));
  const note = against.length ? forEverybody?.(against) : undefined;
  const isAskedOf = groundsAgainst(unfitOf({}, [text]), asks).some((ground) => against.includes(ground));
  return {
    text: pass([reminder, isAskedOf && note, said, !isAskedOf && note].filter(Boolean).join('\n\n')),
    ...(blocks && {
      blocks: blocks.filter((block) => !bansIn(wordsOfBlock(block), unfit.bans).length).map(pass),
    }),
    ...(isOpen && { open: openBetween(reminder, warning) }),
  };
}

/** For whom an answer that asks this may be wrong; of an illness without a rule nobody knows. */
const groundsAgainst = ({ grounds, bans, unknown, unchecked }: Unfit, asks: Asks): string[] =>
  asks.length
    ? [
        ...grounds.filter(
          (ground) =>
            // A medicine touches every illness, and no food that somebody cannot have.
            (asks.includes('medicine') && !ground.startsWith('忌')) ||
            bans.some((ban) => ban.ground === ground && asks.includes(ban.kind)),
        ),
        ...unknown,
        ...unchecked,
      ]
    : [];

const firstOf = (text: string, paragraphs: number): string =>
  text.split('\n\n').slice(0, paragraphs).join('\n\n');

const openBetween = (reminder?: string, warning?: string): Answer['open'] => ({
  ...(reminder && { after: pass(reminder) }),
  ...(warning && { before: pass(warning) }),
});

type Asked = { text: string; person: Person };

/** "随饭吃一片布洛芬": a child needs less. */
const FOR_GROWN_UPS =
  /^(?!.*(?:体重|公斤|儿童))(?=.*(?:洛芬|对乙酰氨基酚|止[疼痛]药|氯雷他定|西替利嗪|拉唑|碳酸镁|氨溴索))(?=.*(?:[一半两]片|半克|毫克|天布洛芬|一天[一两]))/s;
const isTooMuchFor =
  ({ grounds }: Unfit) =>
  (part: string): boolean =>
    grounds.includes('是孩子') && FOR_GROWN_UPS.test(part);
const BY_WEIGHT = '孩子用药要按体重算，先问儿科医生或药师。';

const INJURY = '骨折或扭伤';

/** No heading, no list, and nothing that is said of the day. */
const IS_TEXT = /^[^#[|《\-](?!下是)/;

/** Leaves out of an answer what its reader cannot have; what they asked for and must not have is said first. */
export function answerThrough(
  { text, person }: Asked,
  draft: Draft,
  { reminder }: { reminder?: string } = {},
): Answer {
  const { tells = text, lately = [] } = person;
  const rules = rulesFor({ ...person, lately: [] }, [tells]);
  const { unfit } = rules;
  // What is written of just this medicine names others, too, and what nobody must have is named to be left alone.
  const whyNot =
    draft.isRefusal && (draft.about || draft.isForAll)
      ? () => undefined
      : whyNotFor(tells, person, { ...ADVISED, writtenFor: draft.about });
  // What helps against a pain is written for whoever has just hurt themselves.
  const isHurt = draft.isComplaint && unfitOf({}, [tells]).grounds.includes(INJURY);
  const itself = [...(draft.about ? unfitOf({}, [draft.about]).grounds : []), ...(isHurt ? [INJURY] : [])];
  const bans = rules.bans.filter(
    ({ ground, kind, isForAsking }) =>
      !draft.isRefusal &&
      (!draft.isPlain || mayHaveNone(ground)) &&
      !isForAsking &&
      !itself.includes(ground) &&
      (!draft.isForAll || kind === 'medicine' || ground.startsWith('忌')),
  );
  const isTooMuch = isTooMuchFor(unfit);
  const { opening, rest, doctor } = leaveOut(
    draft.text,
    (part) => !bansInWritten(part, bans).length && !advisedIn(part, whyNot).length && !isTooMuch(part),
  );
  const ruling =
    draft.isRefusal || draft.isPlain ? NOTHING_RULED : rulingOn(text, draft, { rules, whyNot, itself });
  const { medicine, isAnswered, isReplied } = ruling;
  because('fact', () => {
    const lost = [...opening.lost, ...rest.lost].flatMap((part) =>
      bansInWritten(part, bans).map(({ ground }) => `${ground} leaves out “${part.slice(0, 20)}…”`),
    );
    const ruled = ruling.says && `${unfit.grounds.join('、')} rules on what was asked`;
    return [ruled, ...new Set(lost)].filter(Boolean).join('\n');
  });
  // What is not for their body is left out without a word, as long as anything is left.
  const hasLeft = !!opening.text || (!!draft.isReply && IS_TEXT.test(rest.text));
  const eaten = bans.filter(({ kind }) => kind !== 'strain');
  const paragraphs = [
    reminder,
    [
      draft.first,
      isAnswered || !opening.text ? '' : draft.guess,
      ruling.says,
      ...(isAnswered || isReplied ? [] : [opening.text]),
      ...(isAnswered || isReplied || medicine
        ? []
        : leftOut(opening.lost, {
            bans: hasLeft ? eaten : bans,
            whyNot,
            asked: opening.text ? undefined : text,
          })),
      ...(!isAnswered && opening.lost.some(isTooMuch) ? [BY_WEIGHT] : []),
      ruling.last,
    ]
      .filter(Boolean)
      .join(''),
    ...(isAnswered ? [] : [rest.text, ruling.hasRefused ? '' : thinnedOut(rest.lost, bans)]),
    draft.about && !ruling.isKnown && notCompared(unfit),
    medicine ? `${doctor || DOCTOR}\n${ifTaken(medicine)}` : ruling.isOther ? '' : doctor,
  ];
  const blocks = reminder
    ? undefined
    : draft.blocks
        ?.filter((block) => !isAnswered && !bansIn(wordsOfBlock(block), unfit.bans).length)
        .map(pass);
  const isDecided = !!ruling.says || !!draft.isRefusal;
  const warning = draft.warning ?? (draft.isComplaint ? doctor : '');
  // Of what is left out for the words of others, when not to wait stays.
  const call = sendsForHelp(warning) ? '' : callIn(rest.text);
  // First what was asked: what was told some weeks ago may have passed.
  const stillAgainst = draft.isRefusal || ruling.hasRefused ? '' : refusedWhile(text, lately);
  const noted = asNoted(
    paragraphs
      .filter(Boolean)
      .toSpliced(reminder ? 2 : 1, 0, ...(stillAgainst ? [stillAgainst] : []))
      .join('\n\n'),
    person,
  );
  const shown = [...(blocks ?? []), ...(reminder ? [] : noted.opens.map(pass))];
  return {
    text: pass(noted.text),
    ...((blocks ?? shown.length > 0) && { blocks: shown }),
    ...(draft.isOpen &&
      !draft.isCommon && {
        open: {
          ...openBetween(
            isDecided ? firstOf(noted.text, reminder ? 2 : 1) : reminder,
            [call, warning].filter(Boolean).join('\n\n'),
          ),
          ...(isDecided && { isDecided }),
        },
      }),
  };
}

/** "要是「大便稀」还没好，先不要吃西瓜。" */
function refusedWhile(text: string, lately: readonly string[]): string {
  if (!lately.length) return '';
  const refused = refusedIn(text, rulesFor({ lately }).bans);
  return refusalOf(refused, text).replace(/^照((?:「[^」]+」)+)这一条/, '要是$1还没好');
}

/**
 * For an answer that comes sentence by sentence, written by somebody who only was told what its reader has, and `ours`:
 * what is written for them. What that advises is no danger to them but by an allergy.
 */
export function sentencesThrough(
  { text, person }: Asked,
  { bans, ours }: { bans: readonly Rule[]; ours: readonly string[] },
) {
  const { tells = text } = person;
  const { unfit } = rulesFor(person, [tells]);
  // What it warns of is still a danger.
  const advised = new Set(
    ours.flatMap((one) => advisedIn(one, ({ called }) => called)).map(({ medicine }) => medicine.row),
  );
  const asked = new Set(medicinesNamed(text).map(({ row }) => row));
  const judged = whyNotFor(tells, person, ADVISED);
  const whyNot: WhyNot = (medicine) => {
    const why = judged(medicine);
    return why && (!advised.has(medicine.row) || why.includes('过敏')) ? why : undefined;
  };
  /** In other languages the foods are known by their names. */
  const inChinese = (sentence: string) => {
    const foods = foodsNamedAbroad(sentence);
    return foods.length ? `${sentence}。吃${foods.join('、')}。` : sentence;
  };
  return {
    unfit,
    /** Undefined where its reader cannot have or should not do what it says. */
    fitting(sentence: string): Advised<string> | undefined {
      const said = inChinese(sentence);
      const isUnfit =
        bansIn(said, bans).length || advisedIn(said, whyNot).length || isTooMuchFor(unfit)(said);
      return isUnfit ? undefined : pass(sentence);
    },
    /** What was in those that are not, where somebody has asked for it or told of the ground just now. */
    tellOf(lost: readonly string[]): string {
      const told = unfitOf({}, [text]).grounds;
      const isAskedOf = (ban: Rule) => told.includes(ban.ground) || refusedIn(text, [ban]).length > 0;
      return leftOut(lost.map(inChinese), {
        bans: bans.filter(isAskedOf),
        whyNot: (medicine) => (asked.has(medicine.row) ? whyNot(medicine) : undefined),
      }).join('');
    },
  };
}

function wordsOfBlock(block: RichBlock): string {
  if (block.type === 'acupoint') return '按穴';
  if (block.type === 'video') return block.title ?? '';
  if (block.type === 'image') return block.caption ?? '';
  return block.type === 'product' ? (block.name ?? '') : '';
}
