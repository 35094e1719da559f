import { gateFor, type Draft } from '../../advice/gate';
import { asks } from '../../topics/asks';
import { findTopic } from '../../topics/findTopic';
import type { Topic } from '../../topics/topic';
import type { Question } from './answer';
import type { Matter } from './matterOfTalk';
import { piecesOf } from './saidOfTopic';
import { isSaid } from './sayOnce';

export const nextPiece = ({ heard = [], person, text }: Question, topic: Topic): string | undefined => {
  const { allows } = gateFor(person, [text]);
  return [...piecesOf(topic), topic.doctor, ...namesOf(topic)].find(
    (one) => one && allows(one) && !isSaid(one, heard),
  );
};

/** What was told already is named again, to choose one thing of it. */
const namesOf = ({ care = {} }: Topic): string[] =>
  Object.values(care)
    .flat()
    .map((piece, place) => AGAIN[place % AGAIN.length].replace('…', piece.split('：')[0]));
const AGAIN = [
  '前面说的「…」，先只做这一件，连着三天。',
  '这会儿最值得做的，是「…」，今天就能开始。',
  '再加一件「…」就够，别的先放一放。',
  '「…」也试两天，记一笔是轻了还是重了。',
];

/** "那咋办", but "可是吃饱了又胖回去咋办" asks of just that, and "我还有高血压" tells. */
const GOES_ON =
  /^.{0,5}(?:怎么[办弄]|咋[办整弄])|怎么(?:练|做|减|调)[^，。]{0,3}$|^(?:那|嗯|好|，)*(?:还有|别的|继续|然后|详细|具体|多说|接着)[^，。]{0,5}$/;
/** Whoever is low wants to be heard before they are advised. */
const LISTENING = [
  '我听着，你接着说。这样的时候，换谁都会难受。',
  '不用现在就想好怎么办。先喝口水，走两步，今晚睡过一觉再定，也来得及。',
  '你已经撑了很久了。把这些话也说给一个信得过的人听，有人陪着，会轻一点。',
  '难受不用藏着。夜里过不去的时候，12356 多数地方夜里也有人接。',
];
const END = [
  '这件事我知道的都说了。把这几天的样子记下来：什么时候重、做了什么会轻，去看医生时给他看，比我再说十句都管用。',
  '再往下，就要有人当面看一看了。不知道挂哪一科，先挂全科，或问分诊台。',
  '这件事先到这里吧。还有别的不舒服，也可以接着说。',
];

/** What nobody has written of the app, its makers know. */
const ASK_SERVICE: Draft = {
  text: '这一处我不清楚，不乱指路。问「联系客服」最快，不急的话写在「意见反馈」里，有人会看。',
  blocks: [
    { type: 'action', action: 'open', label: '联系客服', screen: '/settings-service' },
    { type: 'action', action: 'open', label: '意见反馈', screen: '/feedback' },
  ],
};

/** Whoever asks for the same place once more is led there once more. */
const wayAgain = (text: string, topic: Topic): Draft | undefined =>
  findTopic(text)?.topic === topic
    ? {
        text: again(topic.says),
        blocks: topic.opens?.map((way) => ({ type: 'action' as const, action: 'open' as const, ...way })),
      }
    : undefined;

/** Whoever wants to hear more of the matter is told the next thing of it; who is low is listened to. */
export function nextStep(question: Question, matter: Matter): Draft | undefined {
  const { topic, area, shelf, group } = matter.found;
  const { text, heard = [] } = question;
  if (shelf === 'ownApp') return wayAgain(text, topic) ?? ASK_SERVICE;
  const isHeard = (one?: string) => !one || isSaid(one, heard);
  if (GOES_ON.test(text)) {
    const doing = topic.replies?.do;
    const next = isHeard(doing) ? nextPiece(question, topic) : doing;
    return { text: next ?? END.find((one) => !isHeard(one)) ?? END.at(-1)!, isForSign: false };
  }
  const listening =
    area === 'mood' && !group && !asks(text) ? LISTENING.find((one) => !isHeard(one)) : undefined;
  return listening ? { text: listening } : undefined;
}

/** In short, but "挂眼科。" says too little by itself. */
export const again = (text: string) => `还是那句：${/^[^。]{8,}。|[^]+/.exec(text)![0]}`;
