import type { Draft } from './draft';
import { aroundForIll, knownFor, signBeside, writtenForIll } from './knownFor';
import { foodsWanted } from './may/mayHave';
import { mishapsIn } from './mishaps';
import { medicineRefused, type Caution, type WhyNot } from './notForThem';
import { refusalOf } from './refusals';
import { rulesFor, type Rules } from './rulesFor';
import { speaksFor } from './speaksFor';
import { refusedIn, type Refused } from './thingsAsked';

/** What the gate itself says to a question, and what of a draft gives way to that. */
type Ruling = {
  /** Said before the draft, or in its place: what they must not have, how they may, what their complaint means. */
  says: string;
  /** Said behind the opening of the draft. */
  last: string;
  hasRefused: boolean;
  medicine?: Caution['medicine'];
  isKnown: boolean;
  /** All of the draft gives way. */
  isAnswered: boolean;
  /** Only the reply does with which it begins. */
  isReplied: boolean;
  /** What the draft says of doctors is about something else then. */
  isOther: boolean;
};

export const NOTHING_RULED: Ruling = {
  ...{ says: '', last: '', hasRefused: false, isKnown: false },
  ...{ isAnswered: false, isReplied: false, isOther: false },
};

export function rulingOn(
  text: string,
  draft: Draft,
  { rules, whyNot, itself }: { rules: Rules; whyNot: WhyNot; itself: readonly string[] },
): Ruling {
  const [said] = draft.text.split('\n\n');
  const { medicine, why } = medicineRefused(text, whyNot) ?? {};
  const written = draft.isCommon ? [] : writtenForIll(text, rules, draft.isVerdict);
  const ofIllness = written.length ? rules.ill.flatMap((one) => one.grounds) : [];
  const against = refusedAsked(text, rules)
    .filter(({ thing }) => !medicine || !medicineRefused(thing, whyNot))
    .filter(({ ban, grounds }) => ban.kind !== 'strain' || !grounds.every((one) => ofIllness.includes(one)));
  const refused = against.every((one) => isAnsweredBy(said, one, { itself, isVerdict: draft.isVerdict }))
    ? []
    : against;
  const isAboutThing = refused.some(({ pattern }) => new RegExp(pattern).test(draft.about ?? ''));
  const isRefused = refused.length > 0 || !!medicine;
  // A reply that is written for just those needs no comparing with what they have.
  const compared = draft.isReply ? [...itself, ...rulesFor({}, [draft.about ?? '']).watched.names] : [];
  const names = rules.watched.names.filter((name) => !compared.includes(name));
  const watching = { ...rules, watched: { ...rules.watched, names } };
  const known = knownFor(text, watching, {
    isAsked: !against.length && !medicine && !draft.isCommon,
    written,
  });
  const isKnown = known.length > 0;
  // "能爬山吗" is found near sore knees, and complains of nothing.
  const helps = (draft.isCommon || draft.isComplaint) && COMPLAINS.test(text);
  const beside = draft.isCommon ? undefined : signBeside(text, rules);
  const isHelped = !draft.isCommon && !beside && !isKnown && !refused.length && COMPLAINS.test(text);
  const { first, last } = isHelped ? aroundForIll(text, rules) : { first: '', last: '' };
  return {
    says: [why, refusalOf(refused, text), ...alsoAsked(text, refused, rules), ...known, first]
      .filter(Boolean)
      .join(''),
    last: beside ?? last,
    hasRefused: refused.length > 0,
    medicine,
    isKnown,
    isAnswered: isAboutThing || (isKnown && !draft.isCommon) || (isRefused && !helps),
    isReplied: isRefused && !!draft.isReply,
    isOther: (isKnown || refused.some(({ ban }) => ban.why)) && !helps,
  };
}

/** "蔓越莓和柚子能吃吗": what they may have of it. */
const alsoAsked = (text: string, refused: readonly Refused[], { allowed }: Rules): string[] =>
  refused.length
    ? foodsWanted(text)
        .filter((food) => !refused.some(({ thing }) => thing.includes(food)))
        .flatMap((food) => allowed.find(([words]) => words.test(food))?.[1] ?? [])
    : [];

const COMPLAINS =
  /[疼痛痒肿晕吐胀闷咳烧麻酸抖喘烫伤咬蜇卡破夹]|流血|睡不|失眠|出血|便秘|拉[肚稀]|腹泻|恶心|难受|没力|乏力|不舒服|感冒|炎/;

const MUST_NOT = /^忌|过敏/;
/** Of this a trace is too much, in whatever dish. */
export const mayHaveNone = (ground: string): boolean => MUST_NOT.test(ground) || ground.includes('蚕豆');

/**
 * What they ask for and must not have. Of milk that stood out overnight it is not asked whether milk suits them, but star
 * fruit harms weak kidneys whatever became of it.
 */
export const refusedAsked = (text: string, { bans }: Rules): Refused[] =>
  refusedIn(
    text,
    mishapsIn(text).length
      ? bans.filter(({ ground, kind, why }) => !!why || kind === 'medicine' || mayHaveNone(ground))
      : bans,
  );
const CANNOT = /不耐|蚕豆病/;

/** "可以天天吃。过敏的先别吃" is no answer to whoever is. */
const ALLOWS_FIRST = /^[^。，；]{0,10}(?:可以|能[吃喝]|照[常吃喝]|随便)/;

/** "红酒也养不了生" forbids nothing. */
const REFUSES = /不(?:[能可要宜该行给吃喝碰沾用做练买放加去再]|适合|建议)|别|忌|先停/;

/** Whether a draft begins with the refusal itself, or is written for just those and says that they may. */
function isAnsweredBy(
  said: string,
  { ban, pattern, grounds }: Refused,
  { itself, isVerdict }: { itself: readonly string[]; isVerdict?: boolean },
): boolean {
  if (ban.why) return false;
  const clauses = said.split(/[，：；。！]/);
  const isRefused = () => clauses.some((clause) => new RegExp(pattern).test(clause) && REFUSES.test(clause));
  // "蛋过敏就多吃肉" forbids no cake.
  if (grounds.some((ground) => MUST_NOT.test(ground)))
    return !isVerdict && isRefused() && !ALLOWS_FIRST.test(said);
  const isForThem = grounds.every((ground) => itself.includes(ground));
  // "茶可以喝" says nothing of the liquorice in it.
  if (isVerdict && isForThem && new RegExp(pattern).test(said)) return true;
  const sentences = said.match(/[^。！]+[。！]?/g) ?? [];
  if (sentences.some((sentence) => speaksFor(sentence, [pattern]))) return isForThem;
  // "先停几天" is written for a complaint: whoever cannot have it at all is told that first.
  if (!isForThem && (isVerdict || grounds.some((ground) => CANNOT.test(ground)))) return false;
  return isRefused();
}
