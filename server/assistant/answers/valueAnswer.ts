import { replyTo } from '../topics/askedFor';
import { findTopic } from '../topics/findTopic';
import type { Answerer } from './answer';
import { readingsAnswer } from './readingsAnswer';

/** A measured value first; where it can wait, then what was asked beside it: "血压150，咖啡要戒吗". */
export const valueAnswer: Answerer = (question) => {
  const reading = readingsAnswer(question);
  if (!reading || reading.isForAll || question.file) return reading;
  const found = findTopic(question.text, question.person.group);
  const reply = found && replyTo(question.text, found);
  if (!reply) return reading;
  const [value, ...rest] = reading.text.split('\n\n');
  return { ...reading, text: [value + reply.text, ...rest].join('\n\n'), about: found.topic.words };
};
