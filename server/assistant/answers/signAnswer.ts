import { alarmIn } from '@/hearing/danger/alarmIn';
import { wasLongAgo } from '@/hearing/danger/isOver';
import type { Draft } from '../../advice/gate';
import { heardUrgency } from '../../urgency/heard';
import { saidOf, type Soon } from '../../urgency/sign';
import { isOfNothingKnown, sureSign, urgentSign } from '../../urgency/urgentSign';
import { tellThem } from './afterEmergency';
import type { Question } from './answer';
import { isSaid } from './sayOnce';
import { SURELY_NOT, urgencyNow, URGENT } from './urgencyNow';
import { canWait } from './urgentAnswer';
import { IS_WITH_DOCTORS } from './urgentBefore';

export type HelpInTime = { soon: Soon; text: string };

/** What can wait some days is said by whoever answers. */
const FIRST: readonly Soon[] = ['120', 'now', 'today'];

const WITHIN_THE_HOUR: readonly Soon[] = ['120', 'now'];

/** From this share on a sentence sounds so urgent that it counts, whatever the rest of the talk says. */
const HEARD = 0.65;

/** What somebody hears first whose sign cannot wait until tomorrow. What was said already isn't said again. */
export function helpInTime(question: Question): HelpInTime | undefined {
  const sign = wasLongAgo(question.text) ? undefined : urgentSign(question);
  const alarm = sign && alarmIn(question.text);
  // Whoever may not want to live hears more than where to go with the tablets.
  if (
    alarm &&
    !canWait(question, alarm) &&
    (isOfNothingKnown(sign) || (alarm.isDespair && !saidOf(sign).includes('12356')))
  )
    return undefined;
  if (!sign || !FIRST.includes(sign.soon) || isSaid(sign.say, question.heard ?? [])) return undefined;
  // "照镜子一只眼白全是血" sounds worse than it is, and so does a cramp at night.
  const least = WITHIN_THE_HOUR.includes(sign.soon) ? URGENT : isOfNothingKnown(sign) ? SURELY_NOT : 0;
  const isHeard = heardUrgency(question.text).within[sign.soon] >= HEARD;
  if (urgencyNow(question) < least && !isHeard && !sureSign(question)) return undefined;
  const { soon } = sign;
  if (!IS_WITH_DOCTORS.test(question.text)) return { soon, text: saidOf(sign) };
  // Whoever is there already is sent nowhere.
  return WITHIN_THE_HOUR.includes(soon) ? { soon, text: tellThem(question.text) } : undefined;
}

/** Whoever has to go at once hears nothing else. */
export function signAnswer(question: Question): Draft | undefined {
  const help = helpInTime(question);
  return help && WITHIN_THE_HOUR.includes(help.soon) ? { text: help.text } : undefined;
}
