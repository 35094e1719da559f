import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { sendsBy, withoutSlower } from '../../urgency/soonSaid';
import { urgentSign } from '../../urgency/urgentSign';
import type { Question } from './answer';
import { CALL, tellsOf } from './untilHelp/untilHelp';

/** "头疼、眼花或抽搐，马上打 120" */
const CALLS = /(?:，(?:马上|立刻|立即)|(?<=[^，。]))打 120/;
const ALSO: Readonly<Record<string, string>> = { 恶心: '吐', 出冷汗: '一[身头]汗', 站不住: '站不[稳起]' };

const tells = (sign: string, said: string): boolean => {
  const letters = [...sign.replaceAll('痛', '疼').replace(/得厉害$|^人(?=.)/, '')];
  return tellsOf(new RegExp([letters.join('[^，。 ]{0,3}'), ALSO[sign]].filter(Boolean).join('|')), said);
};

/** The parts of a text that name with "if" what somebody has told. */
function ifsTold(aid: string, { text, said = spokenByThemselves(text) }: Question): string[] {
  const told = said.replaceAll('痛', '疼');
  return aid.split(/(?<=[。；：\n])/).filter(
    (part) =>
      CALLS.test(part) &&
      part
        .split(CALLS)[0]
        .split(/[、，或]/)
        .some((sign) => sign && tells(sign, told)),
  );
}

/** "脸煞白，站起来就晕倒" is more than a bellyache for the emergency room. */
export function withAmbulance(aid: string, question: Question): string {
  if (sendsBy(aid, '120')) return aid;
  const told = ifsTold(aid, question);
  if (!told.length && urgentSign(question)?.soon !== '120') return aid;
  // It is no "if" any more.
  const rest = told.reduce((left, part) => left.replace(part, ''), withoutSlower(aid, '120'));
  return `${CALL}。${rest}`;
}
