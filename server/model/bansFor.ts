import { rulesFor, type Rule } from '../advice/rulesFor';
import { refusedIn } from '../advice/thingsAsked';
import { isRefusal, saidEveryday } from '../everyday/saidEveryday';
import type { Question } from '../assistant/answers/answer';

/** Of these nothing at all, whoever allows it. */
const NO_TRACE = /过敏|^忌/;

/** A model that was told of all bans is trusted with the milder ones: "喝点粥" helps whoever has a fever and high sugar. */
export const isGrave = ({ ground, kind, mayKill }: Rule): boolean =>
  !!mayKill || kind === 'medicine' || NO_TRACE.test(ground) || CAN_HARM.test(ground);
const CAN_HARM = /怀孕|哺乳|孩子|一岁|半岁|肾病|升血钾|抗凝|抗排异|蚕豆/;

/**
 * What whom it is about must not have or do. Where what is written for just their illness allows what they ask for, "一小时后
 * 可以喝咖啡", no rule for all who have it forbids that.
 */
export function bansFor({ text, person }: Question): readonly Rule[] {
  const bans = rulesFor(person, [person.tells ?? text]).bans.filter(({ isForAsking }) => !isForAsking);
  const said = saidEveryday(text, person);
  if (!said || isRefusal(said.text)) return bans;
  const allowed = refusedIn(
    text,
    bans.filter(({ ground }) => !NO_TRACE.test(ground)),
  ).map(({ ban }) => ban);
  return bans.filter((ban) => !allowed.includes(ban));
}
