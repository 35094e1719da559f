import type { Draft } from '../../advice/gate';
import { asks, replyTo, replyToSign } from '../topics/askedFor';
import { findTopic } from '../topics/findTopic';
import type { Answerer, Question } from './answer';
import { readingsAnswer } from './readingsAnswer';

/** "90/55算低吗" is answered by what the value means. */
const ASKS_OF_IT = /\d[^，。]{0,6}(?:高|低|正常|要紧|严重|好)[吗么不呢？?高低正常]*$/;

const FIRST_THIS = '别的先等一等，把这个数弄清楚再说。';

/**
 * What was asked beside a value: by the matter that the question names, or else by that of the value. What somebody may
 * do is written for those whose value can wait.
 */
function replyBeside({ text, person }: Question, value: string, canWait: boolean) {
  for (const about of [text, value]) {
    const found = findTopic(about, person.group);
    const reply = found && replyTo(text, found);
    if (reply && (canWait || reply.to !== 'do')) return { text: reply.text, about: found.topic.words };
  }
  return undefined;
}

const LASTS = /一直|老是|总是?|天天|每天都?|经常|这几天|好几天|连着|都是?/;

/** Who has measured it for days need not measure again: "心跳一直100多". */
function lastingAnswer({ text, person }: Question, reading: Draft): Draft {
  const [first, ...rest] = reading.text.split('\n\n');
  const [judged] = first.split('，');
  const found =
    LASTS.test(text) &&
    !reading.isForAll &&
    !/正常/.test(judged) &&
    findTopic(first.split(' ')[0], person.group);
  const sign = found && replyToSign(text, found.topic);
  return sign ? { ...reading, text: [`${judged}。${sign.text}`, ...rest].join('\n\n') } : reading;
}

/** A measured value first, then what was asked beside it: "血压150，咖啡要戒吗". An emergency was answered before. */
export const valueAnswer: Answerer = (question) => {
  const reading = readingsAnswer(question);
  if (!reading || question.file) return reading;
  if (!asks(question.text)) return lastingAnswer(question, reading);
  const [first, table, note, ...rest] = reading.text.split('\n\n');
  const reply = ASKS_OF_IT.test(question.text)
    ? undefined
    : replyBeside(question, first.split(' ')[0], !reading.isForAll);
  // One value says all in its sentence.
  const isOne = table.split('\n').length <= 3;
  return {
    first,
    text: [reply?.text ?? (reading.isForAll ? FIRST_THIS : note), ...(isOne ? [] : [table]), ...rest].join(
      '\n\n',
    ),
    about: reply?.about,
    isReply: true,
  };
};
