import { careOf, EMO_SPEC, metricsOf, type Emotion } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { NO_EMOTION_SCORES } from '../../wording/inspection';
import { barList } from '../charts/bars';
import { chartCard } from '../charts/cards';
import { CH, darken, lighten } from '../charts/colors';
import { icon, iconBadge, type ReportIconName } from '../charts/icons';
import { radar } from '../charts/radar';
import { semiGauge, type GaugeLevel } from '../charts/semiGauge';
import { body, note } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import { areFeelingsJudged } from './basis';
import { besideFigure } from './layout';
import { scoreLevelOf } from './lifeScores';

const EMO_LEVELS: readonly GaugeLevel[] = [
  { label: '平抑', from: 0, to: 29 },
  { label: '平和', from: 30, to: 44 },
  { label: '略偏', from: 45, to: 64 },
  { label: '偏盛', from: 65, to: 79 },
  { label: '亢盛', from: 80, to: 100 },
];
const RAISED = 45;
const GUARD = 65;

const EMO_ICONS: Record<Emotion, { emotion: ReportIconName; organ: ReportIconName }> = {
  怒: { emotion: 'anger', organ: 'liver' },
  喜: { emotion: 'joy', organ: 'heart' },
  思: { emotion: 'thought', organ: 'spleen' },
  忧: { emotion: 'worry', organ: 'lung' },
  恐: { emotion: 'fear', organ: 'kidney' },
};

interface Feeling {
  key: Emotion;
  organ: string;
  color: string;
  /** Missing where nothing tells how strong it is. */
  score?: Score;
}

interface Score {
  value: number;
  level: string;
}

type Scored = Feeling & { score: Score };

const FEELINGS = (Object.keys(EMO_SPEC) as Emotion[]).map((key): Feeling => ({
  key,
  organ: EMO_SPEC[key].organ,
  color: CH.wuzhi[key],
}));

export function emotions(doc: ReportDoc): Insert {
  const detailOf = (feeling: Feeling, i: number) => emotionDetail(doc, feeling, i);
  if (!areFeelingsJudged(doc))
    return [body(NO_EMOTION_SCORES), sevenEmoCard(FEELINGS), FEELINGS.map(detailOf)];
  const { emo } = metricsOf(doc);
  const scored = FEELINGS.map((feeling): Scored => ({
    ...feeling,
    score: { value: emo[feeling.key], level: scoreLevelOf(EMO_LEVELS, emo[feeling.key]) },
  }));
  const [first, second] = [...scored].sort((a, b) => b.score.value - a.score.value);
  return [
    emotionBlock(scored, first, second),
    sevenEmoCard(scored),
    scored.map(detailOf),
    note(
      '五志分档：30 以下平抑 · 30–44 平和 · 45–64 略偏 · 65–79 偏盛 · 80 以上亢盛。分档只为读图方便，情绪本身没有好坏；判读依据是证型与体质，不是情绪量表。',
    ),
    emotionTail(doc, scored, first, second),
  ];
}

const isRaised = ({ score }: Scored) => score.value >= RAISED;

const scoreTag = (className: string, { score, color }: Pick<Feeling, 'score' | 'color'>, joint = ' · ') =>
  score &&
  markup`<span class="${className}" style="color:${color};border-color:${lighten(color, 0.55)};background:${lighten(color, 0.92)}">${score.level}${joint}${score.value}</span>`;

const emotionBlock = (scored: readonly Scored[], first: Scored, second: Scored): Markup => {
  const text = markup`
    <div class="ch-side-txt">
      ${lead(first)}
      <p class="emo-p">${ranking(scored, first, second)}</p>
      <p class="emo-p">
        读图：越靠外代表这一情志对当下的影响越明显；<span class="emo-k2" style="color:${CH.teal}">绿色环带</span>是平和区间（30–44），
        <span class="emo-k2" style="color:${CH.red}">红色虚环</span>是偏盛警戒线（65），越线就要当期干预。
      </p>
      <div class="emo-legend">${scored.map(
        ({ key, organ, color }) => markup`<span><i style="background:${color}"></i>${key} · ${organ}</span>`,
      )}</div>
    </div>`;
  const chart = radar({
    axes: scored.map(({ key, organ, score, color }) => ({
      label: `${key}·${organ}`,
      value: score.value,
      color,
    })),
    size: 250,
    band: [30, 44],
    guard: GUARD,
  });
  return markup`
    <div class="emo-wrap">
      ${chartCard('五志倾向雷达', besideFigure(chart, 250, text), {
        icon: 'target',
        note: '五志由证型与体质按「五脏配五志」推得，属健康状态参考，不是情绪量表。',
      })}
      ${chartCard(
        '五志色带对比',
        barList({
          items: scored.map(({ key, organ, score, color }) => ({
            label: `${key}·${organ}`,
            color,
            ...score,
          })),
          zones: [RAISED, GUARD],
        }),
        { icon: 'chart', color: CH.teal, note: '虚线为两个分档线：45 起「略偏」，65 起「偏盛」。' },
      )}
    </div>`;
};

const lead = (first: Scored): Markup =>
  isRaised(first)
    ? markup`
        <div class="emo-lead">
          <b style="color:${first.color}">${first.key}</b> 最明显${scoreTag('emo-tag', first)}
        </div>`
    : markup`<div class="emo-lead"><b>五志平和</b></div>`;

/** Names only what stands out: equal scores have no first and no second. */
function ranking(scored: readonly Scored[], first: Scored, second: Scored): Insert {
  const calm = scored.filter((one) => !isRaised(one)).map(({ key }) => key);
  if (calm.length === scored.length) return `${calm.join('、')}都在平和区间，没有哪一志明显偏盛。`;
  const named = ({ key, organ }: Scored) => markup`<b>${key}（${organ}）</b>`;
  return [
    '五志里 ',
    named(first),
    isRaised(second) ? ['与 ', named(second), '排在前两位；'] : '最突出；',
    calm.length > 0 ? `其余 ${calm.join('、')} 都在平和区间。` : '五志均偏活跃，属整体情绪负荷偏高。',
  ];
}

/** The seven emotions of the classics; two share the score of a neighbour. */
const SEVEN_EMOTIONS: readonly { key: string; icon: ReportIconName; text: string; scoredAs: Emotion }[] = [
  { key: '喜', icon: 'joy', text: '喜则气缓；过亢则心神涣散、入睡难。', scoredAs: '喜' },
  { key: '怒', icon: 'anger', text: '怒则气上；肝失疏泄，头痛胁胀。', scoredAs: '怒' },
  { key: '忧', icon: 'worry', text: '忧则气消；肺气不宣，情绪低沉。', scoredAs: '忧' },
  { key: '思', icon: 'thought', text: '思则气结；脾运受困，食后腹胀。', scoredAs: '思' },
  { key: '悲', icon: 'drop', text: '悲则气消；意志消沉，易感伤落泪。', scoredAs: '忧' },
  { key: '恐', icon: 'fear', text: '恐则气下；肾气不固，惶惶不安。', scoredAs: '恐' },
  { key: '惊', icon: 'spark', text: '惊则气乱；心无所倚，易惊心悸。', scoredAs: '恐' },
];

const sevenEmoCard = (feelings: readonly Feeling[]): Markup =>
  chartCard(
    '七情辨识',
    markup`
      <div class="q7-grid">${SEVEN_EMOTIONS.map(({ key, icon: iconName, text, scoredAs }) => {
        const { organ, score, color: ownColor } = feelings.find((one) => one.key === scoredAs)!;
        const color = key === scoredAs ? ownColor : CH.brand;
        return markup`
          <div class="q7" style="border-color:${lighten(color, 0.72)}">
            <div class="q7-h" style="color:${darken(color, 0.06)}">
              ${iconBadge(iconName, color, 18)}<b>${key}</b><i>· ${organ}</i>
            </div>
            ${
              score &&
              markup`
                <div class="q7-v">
                  ${scoreTag('q7-tag', { score, color }, ' ')}
                  <em>${key === scoredAs ? '五志推演' : `附于${scoredAs}`}</em>
                </div>`
            }
            <div class="q7-d">${text}</div>
          </div>`;
      })}</div>`,
    {
      icon: 'emotion',
      note:
        feelings[0].score &&
        '评分体系是五志（五脏配五志）；「悲」附于忧、「惊」附于恐，取同一分值，不另立一套分数。',
    },
  );

function emotionDetail(doc: ReportDoc, feeling: Feeling, i: number): Markup {
  const { key, organ, color } = feeling;
  const { moods, look, impact } = EMO_SPEC[key];
  const care = careOf(key, doc);
  const chips = (texts: readonly string[]) => texts.map((text) => markup`<span class="emo-c">${text}</span>`);
  const row = (label: string, content: Insert) =>
    markup`<div class="emo-row"><span class="emo-k">${label}</span>${content}</div>`;
  return markup`
    <div class="emo-one" style="border-left-color:${color}">
      <div class="emo-h">
        <b>${iconBadge(EMO_ICONS[key].organ, color, 20)}<em>${i + 1}、${key}志 · ${organ}</em></b>
        ${scoreTag('emo-lv', feeling)}
      </div>
      <div class="emo-grid">
        <div class="emo-col">
          ${row('具体情绪', chips(moods.split('、')))}${row('常见表现', look)}${row('若不调', impact)}
        </div>
        <div class="emo-col">${row('本周期调护', markup`<span class="emo-care">${chips(care)}</span>`)}</div>
      </div>
    </div>`;
}

const emotionTail = (doc: ReportDoc, scored: readonly Scored[], first: Scored, second: Scored): Insert => [
  markup`<div class="ch2">${gauge(first)}${gauge(second)}</div>`,
  careOfThePeriod(doc, scored.filter(isRaised)),
];

const gauge = ({ key, organ, color, score: { value, level } }: Scored): Markup =>
  chartCard(
    `${key}志 · ${organ}`,
    semiGauge({
      value,
      levels: EMO_LEVELS,
      color,
      width: 196,
      levelText: level,
      caption:
        value >= GUARD
          ? '已越过警戒线，本周期需要主动干预'
          : value >= RAISED
            ? '略高于平和区间，靠作息与情绪节奏就能拉回'
            : '处于平和区间，保持即可',
    }),
    { icon: EMO_ICONS[key].emotion, color, right: `${value} / 100` },
  );

const careOfThePeriod = (doc: ReportDoc, raised: readonly Scored[]): Markup =>
  raised.length === 0
    ? note('五志均在平和区间，保持现有的作息与情绪节奏即可。')
    : markup`
        <div class="emo-tip">
          <div class="emo-tip-h">${icon('alert', 12, CH.red)}本周期重点调护：${raised.map(({ key }) => key).join('、')}</div>
          <ul>${raised.map(
            ({ key, organ, color }) =>
              markup`<li><b style="color:${color}">${key}（${organ}）</b>：${careOf(key, doc)[0]}</li>`,
          )}</ul>
        </div>`;
