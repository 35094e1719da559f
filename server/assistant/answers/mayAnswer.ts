import { isTold } from '../../topics/asks';
import { isSure, type RowMeant } from '../../topics/meaning/nearestRow';
import { illIn, isDenied, isSaidOfThem, takenIn } from '../../topics/meaning/saidByWhom';
import { sendsBy } from '../../urgency/soonSaid';
import type { Question } from './answer';
import { SURELY_NOT, urgencyNow } from './urgencyNow';

/** What they have and take; "吃了更难受" is also said of what was only advised. */
export function toldIn({ text, earlier, heard = [], person }: Question): Set<string> {
  const said = [text, ...earlier.map((one) => one.text), person.health ?? ''];
  return new Set([...said.flatMap(illIn), ...[...said, ...heard].flatMap(takenIn)]);
}

const SENDS_AT_ONCE = /^[^。]*(?:现在|马上|立刻)就?(?:去|打)/;

/** Which texts may answer somebody of whom just that is known, and who is in so much danger. */
export function mayAnswer(question: Question): (row: RowMeant) => boolean {
  const { text } = question;
  const known = toldIn(question);
  const urgency = urgencyNow(question);
  // "嗓子不紧，喘气正常" names the danger that it denies, and "今天能洗头不" asks nothing of waters that have broken.
  const isCalmFor = (row: RowMeant) =>
    urgency < SURELY_NOT &&
    ((isTold(text) && SENDS_AT_ONCE.test(row.text)) ||
      ((!isSure(row) || isDenied(row, text)) && sendsBy(row.text, 'now')));
  return (row) => isSaidOfThem(row, text, known) && !isCalmFor(row);
}
