import { NINE_TYPES } from '@/almanac/nineTypes';
import { answerThrough, type Answer } from '../../advice/gate';
import { CARE } from '../../inquiry/care';
import { adviceText, listOf } from './adviceText';
import type { Question } from './answer';

const HANDED_OVER = /^[^\n]{2,24}请帮我解读[：:]\n/;

/** A store's report is handed over with its findings and what its reader has told: nobody typed it, and none of it asks. */
export function reportAnswer({ text, person }: Question): Answer | undefined {
  const type = HANDED_OVER.test(text) ? NINE_TYPES.find((one) => text.includes(one)) : undefined;
  if (!type) return undefined;
  const [, summary, ...lines] = text.split('\n');
  const told = (label: string) =>
    lines.find((line) => line.startsWith(`${label}：`))?.slice(label.length + 1) ?? '';
  const { reason, state, advice, living, exercise, suggestions, yi, recipes, acupoint } = CARE[type];
  const [complaint, health] = [told('主诉'), told('本人说过')];
  const findings = summary.slice(summary.indexOf(type));
  const heeded = [
    complaint && `你最想调理的：${complaint}，每周记一次轻了还是重了`,
    health && `你说过的：${health.replaceAll('；', '、')}，吃药、进补和做新的运动前，先问给你看病的医生`,
    `身体的底子：${state}`,
  ].filter((line) => !!line);
  return answerThrough(
    { text: '门店康养报告', person: { ...person, tells: health } },
    {
      text: adviceText({
        opening: `这份报告的结论是${findings}：${reason}。${told('报告建议') || advice}`,
        more: [
          `## 需要重点关注\n${listOf(heeded)}`,
          `## 接下来三个月\n${listOf([
            `第一个月：${living[0]}`,
            `第二个月：加上${exercise[0]}`,
            `第三个月：${suggestions[0]}，月底再测一次体质，和这份比一比`,
          ])}`,
        ],
        care: {
          diet: [`多选：${yi.join('、')}`, ...recipes],
          lifestyle: living,
          exercise,
          acupoint: acupoint.map(({ name, effect, duration }) => `按${name}：${effect}，${duration}`),
        },
        doctor: '两个月没有好转，或者体重、胃口、睡眠突然变了，带着这份报告去看医生。它是参考，不是诊断。',
      }),
    },
  );
}
