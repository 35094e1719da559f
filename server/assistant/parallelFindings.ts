import { emergencyIn } from '@/core/emergency/emergencyIn';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { ANSWERS_IN_ENGLISH } from '../english/answers';
import { answerFor, spokenPart } from './answerFor';
import { toSimplified } from './characters';
import { personAsked } from './person';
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

type Task = { own: OwnRecords; question: string; photos: number; lang?: string };

/** A question asked while an answer is being given: each part of the advice in a line, and the heart of it. */
export async function parallelFindings({ own, question, photos, lang }: Task) {
  const started = Date.now();
  const { say, readsChinese } = speakerOf({ header: () => lang }, ANSWERS_IN_ENGLISH);
  if (mishapIn(question)) refuse(503, '演练：后台分析失败');
  const text = toSimplified(withoutRehearsal(question));
  const topic = emergencyIn(text) ? undefined : findTopic(text, personAsked(own, '本人', text).group)?.topic;
  const agents = AGENTS.flatMap(([kind, name]) => {
    const advice = readsChinese && topic?.care?.[kind];
    return advice ? [{ name, content: advice[0] }] : [];
  });
  const summary = spokenPart(await answerFor(own, { text, lang }));
  await wait(PACE.thinkMs * 4);
  return {
    summary: photos ? [summary, say(PHOTOS_UNSEEN, { photos })].join(readsChinese ? '' : ' ') : summary,
    agents: agents.slice(0, 3),
    elapsedMs: Date.now() - started,
  };
}
