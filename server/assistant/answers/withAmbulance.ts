import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { sendsBy, withoutSlower } from '../../urgency/soonSaid';
import { urgentSign } from '../../urgency/urgentSign';
import type { Question } from './answer';
import { CALL, tellsOf } from './untilHelp/untilHelp';

/** "头疼、眼花或抽搐，马上打 120" */
const CALLS = /，(?:马上|立刻|立即)打 120/;
const ALSO: Readonly<Record<string, string>> = { 恶心: '吐', 出冷汗: '一[身头]汗', 站不住: '站不[稳起]' };

/** Whether somebody has told of a sign that a text names with "if". */
function tellsOfSign(aid: string, { text, said = spokenByThemselves(text) }: Question): boolean {
  const told = said.replaceAll('痛', '疼');
  return aid
    .split(/[。；：\n]/)
    .flatMap((part) => (CALLS.test(part) ? part.split(CALLS)[0].split(/[、，或]/) : []))
    .some((sign) => {
      const letters = [...sign.replace(/痛/g, '疼').replace(/得厉害$|^人(?=.)/, '')];
      return tellsOf(new RegExp([letters.join('[^，。 ]{0,3}'), ALSO[sign]].filter(Boolean).join('|')), told);
    });
}

/** "脸煞白，站起来就晕倒" is more than a bellyache for the emergency room. */
export const withAmbulance = (aid: string, question: Question): string =>
  !sendsBy(aid, '120') && (urgentSign(question)?.soon === '120' || tellsOfSign(aid, question))
    ? `${CALL}。${withoutSlower(aid, '120')}`
    : aid;
