import type { CustomTask } from './customTasks';
import { timeIn } from './timeIn';

type Found = Omit<CustomTask, 'source' | 'isFromTalk'>;

const MOST = 12;

/** By the heading above an item and by its own words; the first that fits. */
const TYPES: readonly (readonly [words: RegExp, taskType: string, effectLabel: string])[] = [
  [/呼吸|吐纳|六字诀|调息|吸.呼/, '呼吸导引', '安神'],
  [/穴|按揉|艾灸|推拿|刮痧|经络|按[\u4e00-\u9fff]{2}$/, '穴位按揉', '通络'],
  [/茶|泡水|煮水|代茶/, '养生茶饮', '调和'],
  [/饮食|早餐|晚饭|粥|汤|吃|菜|饭|水果/, '饮食调理', '健脾'],
  [/导引|运动|八段锦|快走|散步|拉伸|伸展|跑|抬腿|踮脚|站桩|太极/, '运动节律', '行气'],
  [/音乐|听一?[首段]/, '音乐疗法', '宁心'],
  [/起居|睡|床|泡脚|作息|情志|心/, '起居作息', '养神'],
];

const DOABLE = /每|次|分钟|睡前|饭后|晨起|早晚|坚持|喝|吃|按|走|做|泡|练|写|睡|起床/;
const FORBIDS = /^(忌|不|别|少一点|停)/;

/** What a text advises that can be done every day: the items of its lists, with the heading they stand under. */
export function extractTasks(text: string): Found[] {
  const tasks: Found[] = [];
  let heading = '';
  for (const line of text.split('\n')) {
    const title = /^(?:#{2,4}|[一二三四五六][、.])?\s*【?([^【】\s][^【】]{1,11})】?[:：]?$/.exec(
      line.trim(),
    )?.[1];
    const item = /^\s*(?:[-*•·]|\d{1,2}[.、)])(.+)$/.exec(line)?.[1].replaceAll('**', '').trim();
    if (item && !isAside(heading)) tasks.push(...taskOf(item, heading));
    else if (title) heading = title;
  }
  return tasks
    .filter(({ taskName }, index) => tasks.findIndex((one) => one.taskName === taskName) === index)
    .slice(0, MOST);
}

/** When to see a doctor, what is known and what to avoid are no tasks. */
const isAside = (heading: string) => /医生|就医|忌口|禁忌|注意事项|参考/.test(heading);

function taskOf(item: string, heading: string): Found[] {
  const [, name, how = ''] = /^([^：:，。；]{2,16})(?:[：:，](.+))?$/s.exec(item) ?? [
    undefined,
    item.slice(0, 16),
    item,
  ];
  if (FORBIDS.test(name) || !DOABLE.test(item)) return [];
  const [, taskType, effectLabel] = TYPES.find(([words]) => words.test(name)) ??
    TYPES.find(([words]) => words.test(heading)) ?? [, '起居作息', '调理'];
  return [
    {
      taskName: name,
      taskBrief: how || name,
      taskType,
      practiceTime: timeIn(item) ?? '',
      effectLabel,
      steps: stepsOf(how),
      materials: '',
      principle: '',
      taboo: '',
    },
  ];
}

/** A single step would only repeat the brief. */
function stepsOf(how: string): string[] {
  const steps = how
    .split(/[；。]/)
    .map((step) => step.trim())
    .filter(Boolean);
  return steps.length > 1 ? steps : [];
}
