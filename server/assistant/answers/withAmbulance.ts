import { sendsBy, withoutSlower } from '../../urgency/soonSaid';
import { urgentSign } from '../../urgency/urgentSign';
import type { Question } from './answer';
import { CALL } from './untilHelp/untilHelp';

/** "脸煞白，站起来就晕倒" is more than a bellyache for the emergency room. */
export const withAmbulance = (aid: string, question: Question): string =>
  !sendsBy(aid, '120') && urgentSign(question)?.soon === '120'
    ? `${CALL}。${withoutSlower(aid, '120')}`
    : aid;
