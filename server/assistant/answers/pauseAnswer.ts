import { pauseIn, pauseOf } from '../../cultivation/pausePlan';
import type { Answerer } from './answer';

/** "计划先停三天": it rests already, and whoever asked hears until when. */
export const pauseAnswer: Answerer = ({ text, own, now }) => {
  if (!pauseIn(text)) return undefined;
  const pause = own && pauseOf(own, now);
  if (!pause) return { text: '现在没有在走的计划，不用停。想开始的时候，说一声就排。', isForAll: true };
  const { title, until, day } = pause;
  const [month, date] = until.split('-').slice(1).map(Number);
  return {
    text: `好，「${title}」先停一停，${month} 月 ${date} 日接着走第 ${day} 天，做过的都留着。`,
    isForAll: true,
  };
};
