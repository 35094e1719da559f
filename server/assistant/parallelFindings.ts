import { alarmIn } from '@/hearing/danger/alarmIn';
import { letOthersIn } from '../core/fairTurns';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { ANSWERS_IN_ENGLISH } from '../english/answers';
import { gateFor } from '../advice/gate';
import { spokenFreely } from '../model/answerFreely';
import { answerWithQuestion } from './answerFor';
import { toSimplified } from './characters';
import { personAsked, type Asker } from '../person/person';
import { mishapIn, withoutRehearsal } from './rehearsals';
import { PACE, wait } from './talk/pace';
import { findTopic } from './topics/findTopic';
import type { CareKind } from './topics/topic';

const AGENTS: readonly (readonly [CareKind, string])[] = [
  ['diet', '饮食'],
  ['lifestyle', '起居'],
  ['emotion', '情志'],
  ['acupoint', '经络'],
  ['exercise', '导引'],
  ['breath', '呼吸'],
];

const PHOTOS_UNSEEN = '（附上的 {photos} 张照片，本机服务看不了内容。）';

type Task = { asker: Asker; question: string; photos: number; lang?: string };

/** A question asked while an answer is being given: each part of the advice in a line, and the heart of it. */
export async function parallelFindings({ asker, question, photos, lang }: Task) {
  const started = Date.now();
  const { say, readsChinese } = speakerOf({ header: () => lang }, ANSWERS_IN_ENGLISH);
  if (mishapIn(question)) refuse(503, '演练：后台分析失败');
  const text = toSimplified(withoutRehearsal(question));
  const person = personAsked(asker)('本人', text);
  await letOthersIn();
  const topic = alarmIn(text) ? undefined : findTopic(text, person.group)?.topic;
  await letOthersIn();
  const gate = gateFor(person, [text]);
  const agents = AGENTS.flatMap(([kind, name]) => {
    const [content] = readsChinese ? gate.fitting(topic?.care?.[kind] ?? [], String) : [];
    return content ? [{ name, content }] : [];
  });
  await letOthersIn();
  const summary = await spokenFreely({
    own: asker.own,
    lang,
    ...(await answerWithQuestion(asker, { text, lang })),
  });
  await wait(PACE.thinkMs * 4);
  return {
    summary: photos ? [summary, say(PHOTOS_UNSEEN, { photos })].join(readsChinese ? '' : ' ') : summary,
    agents: agents.slice(0, 3),
    elapsedMs: Date.now() - started,
  };
}
