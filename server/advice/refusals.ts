import type { Unfit } from '@/hearing/unfit/unfitFor';
import { advisedIn, medicineRefused, type WhyNot } from './notForThem';
import type { Rule, Watches } from './rulesFor';
import { mattersNamedIn, mayHave, type Verdict } from './may/mayHave';
import { bansIn } from './speaksFor';
import type { Refused } from './thingsAsked';

const called = (grounds: readonly string[]) => grounds.map((ground) => `「${ground}」`).join('');

/** Of these a little is too much. */
const NOT_AT_ALL = /酒|没熟|^忌|过敏$/;

/**
 * What is written of just that, with its reason or the amount that does no harm. Of several grounds only a refusal counts:
 * what one of them allows, the others may not.
 */
function explained(question: string, grounds: readonly string[]): string | undefined {
  const verdicts = grounds.map((ground) => verdictBy(ground, question));
  const [verdict] = verdicts;
  const isKnown = verdicts.every((one) => one && (grounds.length === 1 || !one.isAllowed));
  return isKnown && verdict ? `照${called(grounds)}这一条，${verdict.text}` : undefined;
}

/** A cold allows peanuts, but not to whoever is allergic to them. */
function verdictBy(ground: string, question: string): Verdict | undefined {
  const verdict = mayHave(question, { aside: ground });
  const own = mattersNamedIn(ground).map(({ minding }) => minding);
  const deciding = mattersNamedIn(verdict?.by.join('；') ?? '');
  return deciding.every(({ minding }) => own.includes(minding)) ? verdict : undefined;
}

/** Some hours between the two are enough. */
const isApart = ({ kind, isForAsking }: Rule): boolean => kind === 'food' && !!isForAsking;

const IS_EXAMINATION = /造影|CT|核磁|磁共振|MRI|[胃肠]镜/i;

/** For one reason. */
function refusedFor(refused: readonly Refused[], question: string): string {
  const [{ ban }] = refused;
  const things = [...new Set(refused.map(({ thing }) => thing))];
  // Nobody drops what may find a graver illness.
  if (things.every((thing) => IS_EXAMINATION.test(thing)))
    return `照「${ban.ground}」这一条，${things.join('、')}以前，今天就打电话告诉开单的医生：${ban.why}。别自己取消，换不换、怎么准备由他定；急诊里要做，当场先说。`;
  // "药能用牛奶送吗"
  if (isApart(ban) && /[送吞]/.test(question))
    return `别用${things.join('、').replace(/^[吃喝用]/, '')}送「${ban.ground}」，用白水：${ban.why}。`;
  return isApart(ban)
    ? `可以${things.join('、')}，别和「${ban.ground}」同时：${ban.why}。`
    : `照「${ban.ground}」这一条，先不要${things.join('，也不要')}：${ban.why}。`;
}

/** What somebody asked for and must not have. */
export function refusalOf(refused: readonly Refused[], question = ''): string {
  const graves = refused.filter(({ ban }) => ban.why);
  if (graves.length) {
    const never = graves.filter(({ ban }) => !isApart(ban));
    const byReason = Map.groupBy(never.length ? never : graves, ({ ban }) => `「${ban.ground}」${ban.why}`);
    return [...byReason.values()]
      .slice(0, 2)
      .map((one) => refusedFor(one, question))
      .join('');
  }
  if (!refused.length) return '';
  const grounds = [...new Set(refused.flatMap((one) => one.grounds))].slice(0, 3);
  const known = explained(question, grounds);
  // "奶可以喝" says nothing of the bananas in it.
  if (known && refused.every(({ pattern }) => new RegExp(pattern).test(known))) return known;
  const things = refused.map(({ thing }) => thing).join('，也不要');
  const isFinal = refused.every(({ ban }) => NOT_AT_ALL.test(ban.what) || NOT_AT_ALL.test(ban.ground));
  if (refused.some(({ ban }) => ban.kind === 'medicine')) {
    return `照${called(grounds)}这一条，先不要${things}。买药、看病时，先说一声你对什么过敏。`;
  }
  const isOnWater = refused.some(({ ban }) => ban.what === '大量喝水');
  if (isOnWater) return `照${called(grounds)}这一条，先不要${things}。一天喝多少水，听给你看病的医生。`;
  const isAllergic = grounds.every((ground) => IS_ALLERGY.test(ground));
  const more = isAllergic ? TRACES : isFinal ? '' : '实在想，先问过给你看病的医生，他知道你的检查和用药。';
  return `照${called(grounds)}这一条，先不要${things}。${more}`;
}
const IS_ALLERGY = /过敏$|^忌/;
const TRACES = '一点点也不行：煮过它的汤、蘸过它的酱都算，挑出来也还有。';

/** What nobody has compared is never answered as for the healthy. */
export const cannotCompare = ({ names, whom }: Watches): string =>
  `这个我没法替你对上${called(names.slice(0, 3))}，先问${whom}。`;

type Against = { bans: readonly Rule[]; whyNot: WhyNot };

/** What of the parts is against them, by its common name or as it stands there. */
const againstAny = (parts: readonly string[], bans: readonly Rule[]): Rule[] =>
  parts.flatMap((part) =>
    bansIn(part, bans).map((ban) => ({ ...ban, what: ban.what || wordOf(part, ban.patterns) })),
  );

const wordOf = (part: string, patterns: readonly string[]): string =>
  new RegExp(patterns.join('|')).exec(part)?.[0] ?? '';

const groundsOf = (bans: readonly Rule[]) =>
  called([...new Set(bans.map(({ ground }) => ground))].slice(0, 3));

/**
 * What stood in the first words and is not for this person. Where nothing is left of those, `asked` may have an answer that
 * is written for just what they have.
 */
export function leftOut(
  lost: readonly string[],
  { bans, whyNot, asked }: Against & { asked?: string },
): string[] {
  const refused = advisedIn(lost.join(''), whyNot);
  const against = againstAny(lost, bans).filter(
    ({ what }) => !refused.length || !medicineRefused(what, whyNot),
  );
  const known =
    asked && against.length && !refused.length
      ? explained(asked, [...new Set(against.map(({ ground }) => ground))])
      : undefined;
  if (known) return [known];
  const named = (isKind: (ban: Rule) => boolean) =>
    [...new Set(against.filter(isKind).map(({ what }) => what))].slice(0, 3).join('、');
  const [eaten, done] = [named(({ kind }) => kind !== 'strain'), named(({ kind }) => kind === 'strain')];
  const parts = [eaten && `${eaten}先不碰`, done && `${done}先不做`].filter(Boolean);
  return [
    ...new Set(refused.map(({ why }) => why)),
    ...(parts.length ? [`照${groundsOf(against)}这一条，${parts.join('，')}。`] : []),
  ];
}

/** Below an answer that has become shorter. */
export function thinnedOut(lost: readonly string[], bans: readonly Rule[]): string {
  const against = againstAny(lost, bans);
  return against.length
    ? `照${groundsOf(against)}对过了，不合适的没有写进来。要一份排好的，说“帮我制定 3 天的计划”。`
    : '';
}

/** Illnesses, medicines and allergies that no rule knows. */
export function notCompared({ unknown, unchecked }: Unfit): string {
  const names = [...unknown, ...unchecked];
  return names.length
    ? `${called(names.slice(0, 4))}${names.length > 4 ? '等几样' : ''}我不认得，上面的话没有照它对过。要吃什么、练什么，先问给你看病的医生。`
    : '';
}
