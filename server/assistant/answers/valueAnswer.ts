import { replyTo, replyToSign } from '../../topics/askedFor';
import { monthsOf } from '../../person/ageTold';
import { asks } from '../../topics/asks';
import { findTopic } from '../../topics/findTopic';
import { rowTold } from '../../topics/meaning/nearestRow';
import type { Answerer, Question } from './answer';
import { draftOf, inAWord, limitsBeside, readingsIn, type Readings } from './readingsAnswer';

/** "90/55算低吗" is answered by what the value means. */
const ASKS_OF_IT = /\d[^，。]{0,6}(?:高|低|正常|要紧|严重|好)[吗么不呢？?高低正常]*$/;

const isFever = ({ name }: Readings['worst']): boolean => name === '体温';
const FIRST_THIS = '别的先等一等，把这个数弄清楚再说。';

/**
 * What was asked beside a value: by the matter that the question names, or else by that of the value. What somebody may
 * do is written for those whose value can wait.
 */
function replyBeside({ text, person }: Question, { worst }: Readings) {
  // "空腹血糖6.5要吃药吗" asks of a high one.
  const how = inAWord(worst);
  const inWords = text.replace(/\d+(?:\.\d+)?(?:[/／]\d+)?/, how);
  for (const about of [inWords, worst.name + how]) {
    const found = findTopic(about, person.group);
    const reply = found && replyTo(text, found);
    if (reply && (!worst.isPressing || reply.to !== 'do'))
      return { text: reply.text, about: found.topic.words };
  }
  return undefined;
}

const LASTS = /一直|老是|总是?|天天|每天都?|经常|这几天|好几天|连着|都是?/;

/** Who has measured it for days need not measure again: "心跳一直100多". */
function signToldOf({ text, person }: Question, { worst }: Readings): string | undefined {
  const found =
    LASTS.test(text) && !worst.isPressing && worst.is !== '正常' && findTopic(worst.name, person.group);
  return found ? replyToSign(text, found.topic)?.text : undefined;
}

/** In signs: "体温38度5" tells nothing else. */
const BRIEF = 8;

/** "39度2，喂了美林一个小时还不退" tells more than a fever, and "孩子发烧39度怎么办" asks what helps against it. */
function toldBeside(question: Question, { worst, isOne }: Readings): string | undefined {
  const { text, person } = question;
  // What a pressure means only its numbers tell.
  const isOfFever = isOne && isFever(worst) && !worst.isPressing && worst.is !== '正常';
  const found = isOfFever ? findTopic(text, person.group) : undefined;
  if (!found) return undefined;
  // Whoever has an illness, is expecting or a baby has limits of their own.
  const isWellElse = !person.health && person.group !== 'expecting' && !(monthsOf(question)! < 12);
  const isWarm = found.topic.words.includes('发烧') && !/低$/.test(worst.is);
  const told = asks(text) || text.length <= BRIEF ? undefined : rowTold([text], found.topic)?.text;
  return told ?? (isWellElse && isWarm ? found.topic.says : undefined);
}

/** "晚上130" and "现在又是145/90" */
export const MERE_FIGURE =
  /^(?:那|我|他|她|今|昨|天|早上?|中午|下午|晚上?|夜里|睡前|饭前|饭后|现在|刚才?|又|再|量|测|了|是|有|到|就|还|的|，)*\d+(?:\.\d+)?(?:[/／]\d+)?了?[。]?$/;

/** "体检尿酸高" and then "520" */
const MEASURED = /尿酸|血糖|血压|血氧|心率|甘油三酯|胆固醇|糖化血红蛋白|血红蛋白|肌酐|转氨酶/;

/** A mere figure is of what was measured before. */
function measuredAgain(question: Question) {
  if (!MERE_FIGURE.test(question.text)) return undefined;
  for (const { text, person } of question.earlier) {
    const before = readingsIn({ text, person });
    // When it was measured is told anew.
    const name = before?.worst.name.replace(/^(?:空腹|餐后)/, '');
    const spokenOf = name ?? MEASURED.exec(text)?.[0];
    if (spokenOf) return readingsIn({ text: spokenOf + question.text, person });
  }
  return undefined;
}

/** A measured value first, then what was asked beside it: "血压150，咖啡要戒吗". An emergency was answered before. */
export const valueAnswer: Answerer = (question) => {
  const readings = readingsIn(question) ?? measuredAgain(question);
  if (!readings) return undefined;
  if (question.file) return draftOf(readings);
  const { worst, judged, says, table, isOne, note } = readings;
  if (!asks(question.text)) {
    const sign = signToldOf(question, readings) ?? toldBeside(question, readings);
    return draftOf(sign ? { ...readings, says: `${judged}。${sign}` } : readings);
  }
  const reply = ASKS_OF_IT.test(question.text) ? undefined : replyBeside(question, readings);
  const fever = reply ? undefined : toldBeside(question, readings);
  if (fever) return { text: `${judged}。${fever}`, isReply: true };
  return {
    first: says,
    text: [
      reply?.text ?? (worst.isPressing ? (isFever(worst) ? '' : FIRST_THIS) : note),
      // One value says all in its sentence.
      ...(isOne ? [] : [table]),
      ...limitsBeside(readings),
    ]
      .filter(Boolean)
      .join('\n\n'),
    about: reply?.about,
    isReply: true,
  };
};
