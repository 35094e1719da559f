import { labelled, passage, sentenceOf } from '@/i18n/joined';
import type { Constitution25 } from '@/almanac/constitutions25';
import { CONTROLS, GENERATES } from '@/almanac/fiveElements';
import { codeOf, edgesOf, giftsOf, imageOf, officialPairsOf } from '../archive/officialPairs';
import { elementColor, personaOf } from './persona';
import { inChinese, type Say } from '../core/speaker';

/** Its words have {a} and {b} for the elements of the two. */
type Relation = { score: number; words: string; advice: readonly string[] };

/** How one type stands to another. The app knows each by its name. */
const RELATIONS = {
  天赐良缘: {
    score: 95,
    words: '两个人的长处正好接得上，不用费力就合拍。',
    advice: ['好相处也要常说谢谢，别把顺当当成应该', '每个月留一天，只做两个人都喜欢的事'],
  },
  最佳拍档: {
    score: 89,
    words: '一起做事最顺手，越忙越见默契。',
    advice: ['把想法先说出来，再分头去做', '事情做完了，记得一起停下来吃顿饭'],
  },
  雷区预警: {
    score: 46,
    words: '吸引来得快，磕碰也来得快，先懂对方再靠近。',
    advice: ['着急的话晚一小时再说', '把“你总是”换成“我希望”'],
  },
  滋养之缘: {
    score: 83,
    words: '{b}生{a}，对方像水土一样托着你，你只要好好长。',
    advice: ['被照顾的时候，把感受说给对方听', '也留一件事，由你来照顾对方'],
  },
  付出之缘: {
    score: 77,
    words: '{a}生{b}，你给得多一些，看着对方好，自己也高兴。',
    advice: ['帮忙之前先问一句“需要吗”', '给自己留一晚，不为任何人忙'],
  },
  同气相求: {
    score: 80,
    words: '同属{a}，一个眼神就懂，也容易在同一处卡住。',
    advice: ['两个人都犹豫的事，去问第三个人', '每周试一件谁都没做过的小事'],
  },
  主导之相: {
    score: 66,
    words: '{a}克{b}，你说得多、定得快，对方容易跟着走。',
    advice: ['先听完，再给意见', '小事轮流拿主意'],
  },
  磨砺之相: {
    score: 61,
    words: '{b}克{a}，对方常指出你没看见的地方，听得进就是成长。',
    advice: ['先分清对事还是对人，再回话', '约定一个“先停一停”的暗号'],
  },
  镜中之我: {
    score: 74,
    words: '同一种人，像照镜子：喜欢的、受不了的，都在对面看见。',
    advice: ['对方让你着急的地方，先看看自己有没有', '分工要分得清楚，别抢同一件事'],
  },
} satisfies Record<string, Relation>;

type RelationName = keyof typeof RELATIONS;

const officialRelation = (a: Constitution25, b: Constitution25): RelationName | undefined => {
  const { best, buddy, worst } = officialPairsOf(a);
  const code = codeOf(b);
  if (best.code === code) return '天赐良缘';
  if (buddy.code === code) return '最佳拍档';
  return worst.code === code ? '雷区预警' : undefined;
};

/** Whom one names as the best the other may name as a companion: the warmer word counts. */
function officialBetween(a: Constitution25, b: Constitution25): RelationName | undefined {
  const named = [officialRelation(a, b), officialRelation(b, a)];
  return (['天赐良缘', '最佳拍档', '雷区预警'] as const).find((relation) => named.includes(relation));
}

function elementRelation(a: Constitution25, b: Constitution25): RelationName {
  if (a.key === b.key) return '镜中之我';
  if (a.element === b.element) return '同气相求';
  if (GENERATES[b.element] === a.element) return '滋养之缘';
  if (GENERATES[a.element] === b.element) return '付出之缘';
  return CONTROLS[a.element] === b.element ? '主导之相' : '磨砺之相';
}

type Verdict = '同频' | '互补' | '错拍';

/** What it means for two people to be alike in something, or not, and what helps whoever has little of it. */
const AXES: Record<string, Record<Verdict, string> & { help: string }> = {
  本体力: {
    同频: '体力相当，走多远都能一起回来',
    互补: '一个有后劲，一个会省力',
    错拍: '一个还想走，一个已经累了',
    help: '先睡够，再谈计划',
  },
  社交能: {
    同频: '热闹或安静，两个人想到一处',
    互补: '一个会开场，一个会收尾',
    错拍: '一个盼着聚会，一个只想回家',
    help: '提前说好几点离开',
  },
  稳定度: {
    同频: '情绪起落差不多，不必互相猜',
    互补: '一个晃的时候，另一个站得住',
    错拍: '一个求稳，一个求变',
    help: '每天留一件不变的小事',
  },
  行动力: {
    同频: '说走就走，或都不着急',
    互补: '一个起头，一个坚持',
    错拍: '一个已经出门，一个还在想',
    help: '把第一步缩到五分钟',
  },
  洞察度: {
    同频: '话说一半，对方就明白',
    互补: '一个看全局，一个看眼前',
    错拍: '一个想得深，一个觉得想多了',
    help: '不确定时直接问，别猜',
  },
  创造力: {
    同频: '点子碰点子，越聊越多',
    互补: '一个出主意，一个让它落地',
    错拍: '一个要新鲜，一个要熟悉',
    help: '每周换一条路回家',
  },
};

const ALIKE = 8;
const NEAR = 20;
/** Who has less than this of something is told what helps. */
const WEAK = 60;

function compareRadars(a: Constitution25, b: Constitution25, say: Say) {
  const other = personaOf(b).radar;
  return personaOf(a).radar.map(({ label, value }, index) => {
    const beside = other[index].value;
    const apart = Math.abs(value - beside);
    const verdict: Verdict = apart <= ALIKE ? '同频' : apart <= NEAR ? '互补' : '错拍';
    const axis = AXES[label];
    return {
      label,
      verdict,
      a: value,
      b: beside,
      note: say(axis[verdict]),
      ...(Math.min(value, beside) < WEAK && { weakerNote: say(axis.help) }),
    };
  });
}

const side = (type: Constitution25) => ({
  code: codeOf(type),
  name: type.name,
  colorHex: elementColor(type.element),
});

function meetingOf(a: Constitution25, b: Constitution25, say: Say) {
  const official = officialBetween(a, b);
  const relation = official ?? elementRelation(a, b);
  const { score, words, advice }: Relation = RELATIONS[relation];
  const { taboos, sweet } = personaOf(b, say).love;
  const dimensions = compareRadars(a, b, say);
  const apart = dimensions.reduce((sum, one) => sum + Math.abs(one.a - one.b), 0) / dimensions.length;
  const traits = (relation === '雷区预警' ? edgesOf : giftsOf)(a, b, say);
  const tip = { code: codeOf(b), sweet: sweet.split('；')[0], taboo: taboos[0] };
  return {
    relation,
    isOfficial: !!official,
    // People who are alike, or not, by more than others of their relation.
    score: score + Math.max(-3, Math.min(3, Math.round((12 - apart) / 3))),
    picture: passage(say, [sentenceOf(say, say(imageOf(a.element, b.element))), sentenceOf(say, traits)]),
    words: say(words, { a: a.element, b: b.element }),
    advice: [...advice.map((text) => say(text)), say('对{code}：甜在「{sweet}」，雷在「{taboo}」', tip)],
    dimensions,
  };
}

/** What two types are to each other. */
export function comparePair(a: Constitution25, b: Constitution25, say = inChinese) {
  const { isOfficial: official, picture, words, ...meeting } = meetingOf(a, b, say);
  return {
    ...meeting,
    level: say(meeting.relation),
    official,
    a: side(a),
    b: side(b),
    desc: passage(say, [picture, words]),
  };
}

const SCORES: Record<Verdict, number> = { 同频: 92, 互补: 82, 错拍: 64 };

/** The same for two people who meet over a link. */
export function matchOf(a: Constitution25, b: Constitution25, say: Say) {
  const { score, relation, picture, words, advice, dimensions } = meetingOf(a, b, say);
  return {
    score,
    level: say(relation),
    relation: words,
    summary: picture,
    advice,
    dimensions: dimensions.map(({ label, verdict, a: one, b: other, note }) => ({
      key: label,
      label: say(label),
      score: SCORES[verdict] - Math.round(Math.abs(one - other) / 3),
      desc: labelled(say, say(verdict), note),
    })),
  };
}
