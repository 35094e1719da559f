import { getBMILabel } from '@/body/weight/bodyRecord';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { withFirst, type Answer } from '../../advice/gate';
import { languageOf, speakerOf } from '../../core/speaker';
import { findTopic } from '../../topics/findTopic';
import type { Answerer, Question } from './answer';
import { answerAbroad } from './answerAbroad';
import { answerWith } from './topicAnswer';
import { againstLosingWeight } from './weightAnswer';

const LATEST = /【最新指标】体重 ([\d.]+)kg(?:，BMI ([\d.]+))?/;
const RECORD = /(\d{4}-\d\d-\d\d) ([\d.]+)kg/g;

/** The figures that the page of the weight hands over; undefined for whatever somebody has typed. */
function figuresIn({ text, said }: Question) {
  const [, weight, bmi] = (said === undefined ? undefined : LATEST.exec(text)) ?? [];
  if (!weight) return undefined;
  const recent = [...(/【近期记录】(.+)/.exec(text)?.[1] ?? '').matchAll(RECORD)];
  const [, since = '', before = weight] = recent.at(-1) ?? [];
  const more = Math.round((Number(weight) - Number(before)) * 10) / 10;
  // A child's is read from the curve of its age: the page leaves the verdict out.
  const isGrownUp = /BMI [\d.]+（/.test(text);
  return { weight, bmi: Number(bmi) || 0, since, before, more, isGrownUp };
}

const IS_EMPTY = /「身材管理」[^]*还没有体重记录/;
const BEGIN =
  '还没有体重记录，先称四周再看：每周同一个早上，上完厕所、没吃东西，穿得一样轻，记进「身材管理」。看的是四周的走向，不是哪一天的数。';
const AS_IT_IS = '这个数正好，守住就行：三餐照常吃，每天走半小时，每周同一个早上称一次。';
const OF_A_CHILD =
  '孩子的体重要照同龄的生长曲线看，单看一个数说明不了。带着这几次记录去儿保科，平时喝水不喝甜饮料，每天在外面动一小时。';

/** Reads what the page has handed over, and says what to do with such a weight. */
export const weightPageAnswer: Answerer = async (question) => {
  const figures = figuresIn(question);
  if (!figures)
    return question.said !== undefined && IS_EMPTY.test(question.text) ? { text: BEGIN } : undefined;
  const { weight, bmi, since, more, isGrownUp } = figures;
  const is = isGrownUp ? `，BMI ${bmi}，${getBMILabel(bmi).text}` : '';
  const change = more ? `比 ${since} ${more > 0 ? '重' : '轻'}了 ${Math.abs(more)} 公斤。` : '';
  const first = `最近一次是 ${weight} 公斤${is}。${change}`;
  if (!isGrownUp) return { first, text: question.person.group === 'child' ? OF_A_CHILD : AS_IT_IS };
  const wish = bmi >= 24 ? '减肥' : bmi < 18.5 ? '太瘦' : undefined;
  const against = wish === '减肥' ? againstLosingWeight(wish, question.person) : undefined;
  const found = wish && findTopic(wish);
  if (against || !found) return { first, text: against ?? AS_IT_IS };
  return { ...(await answerWith(found, [], { ...question, text: wish })), first };
};

/** The same for those who read no Chinese. */
export async function weightPageAbroad(question: Question, lang: string): Promise<Answer | undefined> {
  const figures = figuresIn(question);
  if (!figures) return undefined;
  const reader = { header: () => lang };
  await loadLanguage(languageOf(reader));
  const { say } = speakerOf(reader);
  const { weight, bmi, since, before, more, isGrownUp } = figures;
  const is = isGrownUp ? `, BMI ${bmi} (${say(getBMILabel(bmi).text)})` : '';
  const first = `${say('体重')}: ${weight} kg${is}${more ? `; ${since}: ${before} kg` : ''}.\n\n`;
  const text = bmi >= 24 ? 'How can I lose weight?' : 'What should I eat?';
  const answer = await answerAbroad({ ...question, text }, lang);
  return answer && withFirst(first, answer);
}
