import { hasPeriods, isChild } from '../../model/ageOfLife';
import type { ReportDoc, ReportMeta, Wellness6Item, Wellness6Layer } from '../../model/reportDoc';
import { HEAD_SPA_CAUTION, HERBAL_CAUTION, herbalRows } from '../../wording/closing';
import { body, small } from '../elements';
import { markup, type Insert } from '../markup';
import { dataTable, kvTable } from '../tables';
import { CHILD_SCHEDULE } from '../../wording/practices';
import { areFeelingsJudged, planChapter } from './basis';
import { LAYER_PLAN, minutesOf } from './layerPlan';
import type { HtmlPart } from './parts';
import { childNotice } from './wellnessPlan';

export function executionHtml(doc: ReportDoc, part: HtmlPart): Insert {
  const { wellness6: layers, execution } = doc;
  const practices = layers.flatMap((layer) => layer.items.map((item) => ({ layer, item })));
  const headSpa = () => [kvTable(execution.headSpa), small(HEAD_SPA_CAUTION)];
  const herbal = () => [kvTable(herbalRows(execution)), small(HERBAL_CAUTION)];
  return [
    part('康养执行方案', () => isChild(doc.meta) && childNotice(CHILD_SCHEDULE)),
    part('本周期执行总纲', () => outlineText(layers, planChapter(doc))),
    part('一日执行时刻表', () => timetable(practices)),
    part('每周节奏与四周推进', () => weeklyRhythm(layers, areFeelingsJudged(doc))),
    part('暂停与调整规则', () => pauseRules(doc.meta).map((rule) => markup`<p class="li">· ${rule}</p>`)),
    part('每日打卡清单', () => checkList(practices)),
    // Named differently where they stand without a plan.
    part('传统外治 · 到店执行（头疗）', headSpa),
    part('头疗', headSpa),
    part('药食同源 · 日常食疗', herbal),
    part('药食同源方案', herbal),
  ];
}

interface Practice {
  layer: Wellness6Layer;
  item: Wellness6Item;
}

function outlineText(layers: readonly Wellness6Layer[], chapter: string): Insert {
  const count = layers.reduce((sum, { items }) => sum + items.length, 0);
  const minutes = layers.reduce((sum, layer) => sum + minutesOf(layer), 0);
  const [first, second] = [...layers].sort((a, b) => minutesOf(b) - minutesOf(a));
  return body([
    `本章把${chapter}的 ${count} 项方案排成能直接照做的一周。总时长约 `,
    markup`<b>${minutes} 分钟/轮</b>`,
    `，归在 ${layers.length} 个层面里；`,
    markup`<b>${first.title}</b>`,
    second && ['与', markup`<b>${second.title}</b>`],
    '最花时间，是本周期的主抓项 —— 时间不够时先保这两类，其余做减法。',
  ]);
}

/** Minutes since midnight of the clock time in a text such as "辰时 07:30", or null. */
function clockTimeOf(text: string): number | null {
  const time = /(\d{1,2})[:：](\d{2})/.exec(text);
  return time && Number(time[1]) * 60 + Number(time[2]);
}

const minutesText = ({ durationMin }: Wellness6Item) => (durationMin ? `${durationMin}′` : '—');

function timetable(practices: readonly Practice[]): Insert {
  const timed = practices
    .flatMap((practice) => {
      const time = clockTimeOf(practice.item.practiceTime);
      return time === null ? [] : [{ ...practice, time }];
    })
    .sort((a, b) => a.time - b.time);
  const untimed = practices.filter(({ item }) => clockTimeOf(item.practiceTime) === null);
  const row = (when: string, { layer, item }: Practice) => ({
    cells: [when, `${layer.title} · ${item.name}`, minutesText(item)],
  });
  return dataTable(
    ['时段', '执行项', '时长'],
    [
      ...timed.map((practice) => row(practice.item.practiceTime, practice)),
      ...untimed.map((practice) => row('随时', practice)),
    ],
    [0.9, 3.1, 0.8],
  );
}

const weeklyRhythm = (layers: readonly Wellness6Layer[], scored: boolean): Insert => [
  dataTable(
    ['层面', '频次', '一周节奏', '单轮时长'],
    layers.map((layer) => {
      const { frequency, daysPerWeek, timesPerDay } = LAYER_PLAN[layer.title];
      const rhythm = `${daysPerWeek} 天/周${timesPerDay > 1 ? ` · 每天 ${timesPerDay} 次` : ''}`;
      return { cells: [layer.title, frequency, rhythm, `${minutesOf(layer)} 分钟`] };
    }),
    [1, 1.3, 1.5, 0.9],
  ),
  body([
    '推进：第 1 周按 ',
    markup`<b>50% 量</b>`,
    `适应（次数减半、时长减半），第 2–3 周全量执行，第 4 周${scored ? '对照本报告「精气神 / 五志」' : '到店'}复评一次，明显改善的层面维持，没动的层面换首选项目再试四周。`,
  ]),
];

const pauseRules = (meta: ReportMeta): string[] => [
  '感冒发烧、腹泻当天：暂停导引、外治、药膳和膏方，吃清淡的。',
  ...(hasPeriods(meta) ? ['女性经期量多：暂停或减半腹部外治、高强度导引。'] : []),
  `${isChild(meta) || meta.isExpecting ? '熬夜' : '熬夜或醉酒'}次日：只保留呼吸吐纳与起居项，其余顺延一天，不补做。`,
  `${isChild(meta) ? '出门' : '出差'} / 节日打乱：优先保「一日执行时刻表」里带时段的三项，其余归并到周末。`,
];

const checkList = (practices: readonly Practice[]): Insert => markup`
  <div class="check-list">${practices.map(
    ({ item }) => markup`
      <label class="chk">
        <i></i><span>${item.name}</span>
        <em>${item.practiceTime || '随时'}${item.durationMin > 0 && ` · ${item.durationMin}′`}</em>
      </label>`,
  )}</div>`;
