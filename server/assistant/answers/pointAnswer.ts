import { NO_POINTS } from '@/hearing/expecting/noPoints';
import type { Speaker } from '../../core/speaker';
import { PRESSING } from '../../english/answers';
import { ACUPOINTS, acupointCard, pointsNamedIn, type PointCode } from '../../topics/acupoints';
import { findTopic } from '../../topics/findTopic';
import type { Draft } from '../../advice/gate';
import type { Answerer, Question } from './answer';

/** "按合谷能治牙疼吗" is told first what to press against that. */
function againstComplaint({ text, person }: Question, codes: readonly PointCode[]): string[] {
  // "太阳穴在哪" names no headache.
  const besides = codes.reduce((rest, code) => rest.replace(ACUPOINTS[code].name, ''), text);
  const found = findTopic(besides, person.group);
  const reply = found?.isComplaint && besides.includes(found.word) ? found.topic.replies?.point : undefined;
  return reply ? [reply] : [];
}

/** Where a point is and how it is pressed. */
export const pointAnswer: Answerer = async (question) => {
  const codes = pointsNamedIn(question.text);
  if (!codes.length) return undefined;
  const points = codes.map((code) => {
    const { name, location, method, ...point } = ACUPOINTS[code];
    const note = `；${'note' in point ? point.note : NO_POINTS}`;
    return `**${name}**：${location}${method}，按到酸胀就好${note}。`;
  });
  return {
    text: [
      ...againstComplaint(question, codes),
      ...points,
      '位置对不准也没关系，用指腹在附近慢慢找，最酸的那一点就是。皮肤破了、发着烧或刚吃饱时不按。',
    ].join('\n\n'),
    blocks: await Promise.all(
      codes.map(async (code) => ({ type: 'acupoint' as const, acupoint: await acupointCard(code) })),
    ),
  };
};

/** The same for those who read no Chinese and write "Zusanli" or "ST36"; the cards speak their language. */
export async function pointAnswerAbroad(
  { text }: Question,
  { say, told }: Speaker,
): Promise<Draft | undefined> {
  const cards = await Promise.all((Object.keys(ACUPOINTS) as PointCode[]).map(acupointCard));
  const asked = cards.filter(({ code, name, pinyin }) => {
    const spellings = [pinyin.replaceAll(' ', ' ?'), code.replace(/(?=\d)/, ' ?')].join('|');
    return text.includes(name) || new RegExp(`\\b(${spellings})\\b`, 'i').test(text);
  });
  if (!asked.length) return undefined;
  const points = asked.map(
    ({ pinyin, code, location, note }) =>
      `**${pinyin} (${code})**${say('：')}${told(`${location}${note ? `${note}。` : ''}`)}`,
  );
  return {
    text: [...points, say(PRESSING)].join('\n\n'),
    blocks: asked.map((acupoint) => ({ type: 'acupoint', acupoint })),
  };
}
