import { urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';

/** All that somebody says who has not caught what was said. */
export const TO_REPEAT = new RegExp(
  `^(?:${[
    '(?:你|请|麻烦|能不能|可以|那)*(?:(?:再|重新?)(?:说|讲|念|来|重复|播)(?:一[遍次下]|一回)?|重复一[遍下]|刚才?你?[说讲](?:了|的是?)?(?:什么|啥|到哪(?:儿|里)?了?)|你?[说讲](?:了)?(?:什么|啥)|没听[清见到]楚?(?:[，,]?再说一[遍次])?)[了吧吗呢啊]*',
    '(?:please |can you |could you |sorry,? )*(?:say (?:that|it) again|repeat(?: that| it)?|what did you say|pardon(?: me)?|come again|once more|i (?:didn.?t|did not) (?:hear|catch|get) (?:that|you|it))(?:,? please)?',
    '(?:wie bitte|(?:sag|sagen sie|kannst du|können sie)?(?: das| es)?(?: bitte)? ?noch ?(?:ein)?mal(?: sagen| wiederholen)?|wiederhol\\w*(?: sie)?(?: das)?)(?:,? bitte)?',
    '(?:répète[zr]?(?:-moi)?(?: ça)?|redi(?:s|tes)(?:-le)?|encore une fois|tu peux répéter|qu.as-tu dit)(?:,? s.il (?:te|vous) plaît)?',
    '(?:rep[ií]te(?:lo|melo)?|repita|otra vez|qué has dicho|qué dijiste|puedes repetir(?:lo)?|repete|outra vez|de novo|pode repetir|o que disseste)(?:,? por favor)?',
    '(?:повтори(?:те)?|ещ[её] раз|скажи(?:те)? ещ[её] раз|что ты сказала?)(?:,? пожалуйста)?',
    '(?:もう(?:一度|一回)(?:言って|お願い(?:します)?)?(?:ください)?|何て言った[のか]?|聞こえなかった|다시 (?:한번 )?말해 ?(?:줘|주세요)?|한번 더|뭐라고(?:요)?)',
    '(?:พูดอีก(?:ครั้ง|ที)|อีกครั้ง|nói lại(?: đi)?|nhắc lại(?: đi)?|ulangi(?: lagi)?|sekali lagi|أعد(?: من فضلك)?|كرر(?:ها)?|مرة أخرى|ماذا قلت)(?:ครับ|ค่ะ)?',
  ].join('|')})[\\s。.？！?!؟]*$`,
  'i',
);

/** Whoever only hears cannot read it once more. */
export function saidAgain({ text, heard = [], isCall }: Question): Answer | undefined {
  const last = heard.at(-1);
  return isCall && last && TO_REPEAT.test(text.trim()) ? urgently({ text: last }) : undefined;
}
