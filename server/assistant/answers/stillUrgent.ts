import { sendsForHelp } from '../../advice/sendsForHelp';
import { asks } from '../../topics/asks';
import { findTopic } from '../../topics/findTopic';
import type { Asked, Question } from './answer';
import { isShort } from './matterOfTalk';
import { asHeard, isSaid } from './sayOnce';
import { smallTalkIn } from './smallTalkAnswer';
import { UNTIL_HELP } from './untilHelp/allDangers';
import { GO, tellsOf } from './untilHelp/untilHelp';
import { SURELY, urgencyNow, URGENT } from './urgencyNow';
import { IS_WITH_DOCTORS, isCalmBy, isNoMore, SENDS_NOW, WAS_SEEN, type Urgent } from './urgentBefore';
import { REPLIES, saidThen, wasSaidThen, type SaidThen } from './whatIsSaidThen';

/** From this share on somebody has turned to another matter. */
const MEANT = 0.7;
const TURNS = /^(?:对了|另外|换个|顺便|问个别的|再问个|还有(?:个|件)(?:事|问题))/;
/** In sentences: so long whatever is told in a few words belongs to what was urgent. */
const NEXT = 2;

/** Whether somebody has turned to something else. */
export function isElsewhere({ text, person }: Asked, { since }: Pick<Urgent, 'since'>): boolean {
  if (TURNS.test(text) || smallTalkIn(text)) return true;
  const found = findTopic(text, person.group);
  const isNamed = !!found?.isComplaint && found.share >= MEANT && text.includes(found.word);
  return isNamed && (asks(text) || since.length > (isShort(text) ? NEXT : 0));
}

/** Whether nothing that was told since has changed it. */
export function isOpen(question: Question, urgent: Urgent): boolean {
  const { text } = question;
  const { danger, eases, go, hasEased, isDoubt, isLookedAfter } = urgent;
  const isSeen = isLookedAfter || IS_WITH_DOCTORS.test(text) || WAS_SEEN.test(text);
  if (isSeen || isNoMore(text) || eases(text)) return false;
  const urgency = urgencyNow(question);
  // What twists and lets go twists again, and an exam tomorrow changes nothing of it.
  if (urgency >= SURELY || urgent.isCertain) return true;
  return (
    !isDoubt &&
    !hasEased &&
    !isElsewhere(question, urgent) &&
    !isCalmBy([question, ...question.earlier], danger) &&
    // Whoever was sent there at once by a mere sign may have told since that it is none.
    (go !== GO || urgency >= URGENT)
  );
}

/** Without what the last answer said: no sentence stands in two that follow each other. */
const withoutLast = (text: string, last: string): string =>
  text.replace(/(?<![^。！？])[^。！？]+[。！？]/g, (sentence) =>
    last.includes(asHeard(sentence)) ? '' : sentence,
  );

/** The first that was not said yet, or at least not just now. */
function unsaid(texts: readonly string[], heard: readonly string[]): string | undefined {
  const last = heard.at(-1) ?? '';
  const fresh = texts.filter((one) => !last.includes(asHeard(/^[^。！？]*./.exec(one)![0])));
  return fresh.find((one) => !isSaid(one, heard)) ?? fresh[0];
}

/** These speak of going there, and of nothing else. */
const OF_GOING: readonly SaidThen[] = [
  ...(['wait', 'needed', 'travel', 'alone', 'refuse', 'shy'] as const),
  ...(['far', 'comes', 'bring', 'cost', 'leaves'] as const),
];
/** "是不是胃病" and "有高血压" name another complaint, "能喂美林吗" a medicine, and all speak of this one. */
const OF_THIS: readonly SaidThen[] = [
  ...OF_GOING,
  'medicine',
  'eat',
  'lie',
  'home',
  'guess',
  'known',
  'afraid',
];
/** Nobody is held to what has passed by telling more of it. */
const MERELY_TOLD: readonly SaidThen[] = ['fact', 'since', 'age', 'known', 'others'];
/** "平时也打呼噜": what somebody always has was a false alarm. */
const AS_ALWAYS = /平时也|一直(?:都|就)?这样|老毛病|经常|每次|叫得醒/;

function isOfIt(question: Question, urgent: Urgent, what: SaidThen): boolean {
  const { danger, isDoubt, hasEased, since } = urgent;
  if (isDoubt && [question, ...since].some(({ text }) => AS_ALWAYS.test(text))) return false;
  // Where no danger has a name, the matter itself knows best what is told of it.
  // And whoever only has to be vaccinated today asks about that.
  if (danger === 'other' || danger === 'bite')
    return what === 'leaves' || (!since.length && OF_GOING.includes(what) && what !== 'needed');
  if (hasEased && MERELY_TOLD.includes(what)) return false;
  if (what === 'fact' && (danger === 'violence' || (isDoubt && since.length > NEXT))) return false;
  return OF_THIS.includes(what) || !isElsewhere(question, urgent);
}

/**
 * A talk that was urgent stays so until it is over: what is asked in it is answered, and what is told belongs to it. An
 * alarm has heard another `isSign` of danger.
 */
export function stillUrgent(
  question: Question,
  urgent: Urgent,
  { isSign }: { isSign: boolean },
): string | undefined {
  const { text, heard = [] } = question;
  if (urgent.isLookedAfter || IS_WITH_DOCTORS.test(text) || WAS_SEEN.test(text)) return undefined;
  const row = { ...UNTIL_HELP[urgent.danger], go: urgent.go };
  const own = row.own?.filter(([sign]) => tellsOf(sign, text)).map(([, reply]) => reply) ?? [];
  const said = saidThen(text);
  const what = isSign && said === 'fact' ? 'sign' : said;
  if (!own.length && !(what && isOfIt(question, urgent, what))) return undefined;
  const because = unsaid(row.why, heard) ?? '';
  if (urgent.danger === 'other' && what === 'leaves') return `好。${row.go}。`;
  const isOnlyHeard = row.isHeardOut && !(what && what in row);
  const general = what && !isOnlyHeard ? REPLIES[what](row, because) : [];
  const reply = withoutLast(unsaid([...own, ...general], heard) ?? because, heard.at(-1) ?? '');
  return reply + reminderAfter(reply, row.go, heard.at(-1));
}

/** What to do is said once more where the reply doesn't, but not each time. */
function reminderAfter(reply: string, go: string, last = ''): string {
  if (reply && (sendsForHelp(reply) || SENDS_NOW.test(reply))) return '';
  if (!last.includes(`${go}。`)) return `${go}。`;
  return wasSaidThen(last) ? '' : `${go}，别的路上再说。`;
}
