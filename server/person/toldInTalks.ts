import { isExpecting } from '@/hearing/expecting/isExpecting';
import { inSimplified } from '@/hearing/chinese/inSimplified';
import { isJapanese } from '@/hearing/japanese/isJapanese';
import { remembered } from '@/hearing/remembered';
import { toldAbroad } from '@/hearing/unfit/toldAbroad';
import { unfitFor } from '@/hearing/unfit/unfitFor';
import { familyOf } from '../archive/family';
import { conversationsOf, messagesOf, readMessages, type Message } from '../assistant/talk/conversations';
import { letOthersIn } from '../core/fairTurns';
import { inPortions, type Kept, type OwnRecords } from '../core/records';
import { relationsFor } from './familyNames';
import { stillHolds } from './stillHolds';
import { clausesOf, whoIsNamed, type Clause, type Meant } from './whoIsMeant';
import { withoutEnded } from './withoutEnded';
import { withoutFears } from './withoutFears';

/** "我对虾过敏", "奶奶在吃华法林". */
const TELLS =
  /有|得了|得过|过敏|怀孕|怀了|生了|流产|哺乳|喂奶|患|确诊|查出|做了|做过|换了|装了|在?吃着?|在?服|打着?|不吃|停了|不能吃|忌口|吃素/;
const ASKS = /[吗么呢？?]|怎么|什么|哪|多少|[能可想]|推荐|如果|要是|会不会|是不是/;

/** A few megabytes, however long the texts are that somebody sends. */
const REMEMBERED = { mostSigns: 2_000_000 };

const isChinese = (text: string) => /\p{Script=Han}/u.test(text) && !isJapanese(text);

/** What a Chinese text tells of somebody, and of whom, as far as it may hold for long; questions tell nothing. */
export const toldIn = remembered(
  (text): readonly Clause[] =>
    isChinese(text)
      ? clausesOf(inSimplified(text)).filter(
          (clause) => TELLS.test(withoutFears(clause.text)) && !ASKS.test(clause.text),
        )
      : [],
  REMEMBERED,
);

const SENTENCE = /[^.!?。！？؟\n]+[.!?。！？؟\n]*/g;
const ASKS_ABROAD = /[?？؟]|か[。\s]*$/;

/** The same in any other language, where nobody knows of whom it is told. */
export const toldAbroadIn = remembered(
  (text): readonly string[] =>
    (isChinese(text) ? [] : (text.match(SENTENCE) ?? [])).filter(
      (sentence) =>
        !ASKS_ABROAD.test(sentence) &&
        (isExpecting(sentence) || Object.values(toldAbroad(sentence)).some((told) => told.length > 0)),
    ),
  REMEMBERED,
);

/** Something told, with where and when: whoever deletes the message takes it back. */
type Told = Clause & { at: string; talk: string; message: string };

/** Nobody has so much the matter with them. */
const MOST_TOLD = 500;
const HEARD_AT_ONCE = 2;

/** What was told until now; `until` is the time of the last message that was gone through. */
type ToldUntilNow = { until: number; told: readonly Told[] };

/** Nursing, or the loss of a child, ends what was told of a pregnancy. */
const ENDS_SOMETHING = /生了|生完|生下|流产|引产|产后|月子/;

const isOfWeight = ({ text }: Clause) => {
  const { bans, unchecked, unknown } = unfitFor({ words: [text] });
  return bans.length + unchecked.length + unknown.length > 0 || ENDS_SOMETHING.test(text);
};

/** The talks in which something was said since then. */
function talksSince(own: OwnRecords, until: number): string[] {
  const talks: string[] = [];
  for (const { id, updated_at } of conversationsOf(own).each({ sortedBy: 'updated_at' })) {
    if (Date.parse(updated_at) <= until) break;
    talks.push(id);
  }
  return talks;
}

type Said = Kept<Message> & { talk: string };

const toldOf = (own: OwnRecords) => own.one<ToldUntilNow>('told-in-talks');

/** What was said since the last time, the oldest first. */
function saidSince(own: OwnRecords): Said[] {
  const until = toldOf(own).read()?.until ?? 0;
  return talksSince(own, until)
    .flatMap((talk) =>
      messagesOf(own, talk)
        .list({ with: { role: 'user' }, since: until + 1 })
        .map((message) => ({ ...message, talk })),
    )
    .sort((one, other) => one.created_at.localeCompare(other.created_at));
}

/** In messages: who was spoken of before these is meant no more. */
const SPOKEN_OF = 20;

const saidBefore = (own: OwnRecords, { talk, at }: { talk: string; at: string }): string[] =>
  readMessages(own, talk, { before: Date.parse(at), limit: SPOKEN_OF }).flatMap(({ role, content }) =>
    role === 'user' && isChinese(content) ? inSimplified(content) : [],
  );

/** Keeps what messages tell of somebody's health, and gives back all that was told until then. */
function hear(own: OwnRecords, messages: readonly Said[]): readonly Told[] {
  const record = toldOf(own);
  const { until, told } = record.read() ?? { until: 0, told: [] };
  if (!messages.length) return told;
  const byRelation = relationsFor(familyOf(own).list({ oldestFirst: true }));
  const added = messages.flatMap(({ id: message, talk, content, created_at: at }) => {
    const clauses = toldIn(byRelation(content)).filter(isOfWeight);
    // "我妈在透析", and then "糖尿病也有十年了"
    const spokenOf = clauses.some(({ isOpen }) => isOpen)
      ? saidBefore(own, { talk, at }).reduce<Meant | undefined>(
          (last, text) => whoIsNamed(byRelation(text), last),
          undefined,
        )
      : undefined;
    return clauses.map(({ isOpen, text, ...named }): Told => {
      const { self, others } = (isOpen && spokenOf) || named;
      return { text, self, others, at, talk, message };
    });
  });
  // What a talk says a hundred times counts once, the last time.
  const now = new Date();
  const all = new Map(
    [...told, ...added]
      .filter(({ text, at }) => stillHolds(text, { at, now }))
      .map((one) => [JSON.stringify([one.talk, one.self, one.others, one.text]), one]),
  );
  const latest = [...all.values()].slice(-MOST_TOLD);
  record.write({
    until: Math.max(until, ...messages.map(({ created_at }) => Date.parse(created_at))),
    told: latest,
  });
  return latest;
}

/** For those who write much at once: others are let in while it is gone through. */
export async function hearTalks(own: OwnRecords): Promise<void> {
  if (own.isGuest) return;
  for (const some of inPortions(saidSince(own), HEARD_AT_ONCE)) {
    await letOthersIn();
    hear(own, some);
  }
}

/** So long some of a medicine may still be in the body. */
const LEAVES_MS = 14 * 86_400_000;

/**
 * What somebody has told in their talks, however long ago, the latest first, as far as it may still be so. In other
 * languages than Chinese the talk itself asks whether it belongs into the archive.
 */
export function toldInTalks(own: OwnRecords, now: Date): Clause[] {
  // All guests of a mirror share one list of talks: what one of them said is not another's.
  if (own.isGuest) return [];
  const told = hear(own, saidSince(own))
    .filter(({ text, at }) => stillHolds(text, { at, now }))
    .filter(({ talk, message }) => messagesOf(own, talk).find(message))
    .sort((one, other) => other.at.localeCompare(one.at))
    .map((one) => ({
      ...one,
      whose: JSON.stringify([one.self, one.others]),
      isOld: now.getTime() - Date.parse(one.at) > LEAVES_MS,
    }));
  const clauses = new Map(
    withoutEnded(told).map(({ self, others, text }) => [
      JSON.stringify([self, others, text]),
      { self, others, text },
    ]),
  );
  return [...clauses.values()];
}
