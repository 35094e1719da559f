import { callIn } from '../advice/gate';
import type { Topic } from './topic';

const TELLS_WHEN = /今天|当天|马上|这周|这两天|尽[快早]|急诊|[打拨] ?1\d\d|就该?去|可以等/;
const sentencesIn = (text: string): string[] => text.match(/(?<![^。！？])[^。！？]+[。！？]/g) ?? [text];

/** "要去医院吗" wants to know when, and only then where. */
function whenFirst(text: string): string {
  const sentences = sentencesIn(text);
  return [
    ...sentences.filter((one) => TELLS_WHEN.test(one)),
    ...sentences.filter((one) => !TELLS_WHEN.test(one)),
  ].join('');
}

/** What becomes of it, and from when on it cannot wait, for whoever asks whether it is grave. */
function howGrave(text: string, { doctor, replies = {} }: Topic): string {
  // "会不会变严重" is told "多半不会", and "要紧吗" is "多半不要紧".
  const said = text.replace(/^([^，。]{0,6})不(?:会|容易)(?=。)/, '$1不要紧');
  const when = sentencesIn(replies.doctor ?? doctor ?? '').filter((one) => TELLS_WHEN.test(one));
  return TELLS_WHEN.test(said) ? said : said + when.join('');
}

/** When the matter itself says not to wait. */
export const callOf = ({ doctor, replies = {}, next = {} }: Topic): string | undefined =>
  [replies.doctor, next.watch, next.worse, doctor].map((text) => text && callIn(text)).find(Boolean);

/** "要去医院吗" */
const WHETHER_TO_GO =
  /(?:要|用|该|得|需要)(?:不要|不用|不该)?(?:马上|现在|赶紧)?(?:去|看)[^，。]{0,4}(?:医|看)|要紧|严重|危险/;
const WHETHER_GRAVE = /要紧|严重|危险|[有没]\S?\S?事/;

/** What a matter says to whoever asks whether to go, or whether it is grave, in the order in which they want to know. */
export function saidInOrder(text: string, question: string, topic: Topic): string {
  if (text === topic.replies?.doctor && WHETHER_TO_GO.test(question)) return whenFirst(text);
  return text === topic.next?.worse && WHETHER_GRAVE.test(question) ? howGrave(text, topic) : text;
}
