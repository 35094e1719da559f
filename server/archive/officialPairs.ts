import { CONSTITUTIONS_25, type Constitution25 } from '@/almanac/constitutions25';
import { CONTROLS, ELEMENTS, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import { labelled, sentenceOf } from '@/i18n/joined';
import { inChinese } from '../core/speaker';

export type Form = '君' | '岳' | '风' | '雷' | '渊';

export type TypeInPair = { code: string; name: string; reason: string };

/** What a form is good at, where it chafes, and who goes with it: no form is the best, or the hardest, for two. */
const FORMS: Record<Form, { gift: string; edge: string; best: Form; buddy: Form; worst: Form }> = {
  君: { gift: '拿得定主意', edge: '凡事要做主', best: '岳', buddy: '风', worst: '雷' },
  岳: { gift: '沉得住气', edge: '半天不表态', best: '风', buddy: '君', worst: '渊' },
  风: { gift: '转得开身', edge: '说变就变', best: '君', buddy: '雷', worst: '岳' },
  雷: { gift: '说做就做', edge: '话说得冲', best: '渊', buddy: '岳', worst: '君' },
  渊: { gift: '看得到底', edge: '心事不说', best: '雷', buddy: '渊', worst: '风' },
};

/** Two elements together, whichever comes first. */
const IMAGES: Record<string, string> = {
  木木: '两棵树挨着长，风来时互相挡一挡',
  火火: '两盏灯照着同一间屋，亮堂，也容易燥',
  土土: '两块田连成一片，踏实，也容易不挪窝',
  金金: '两把好刀放在一处，各要有各的鞘',
  水水: '两条河汇在一起，深，也容易往下沉',
  木火: '柴添进火里，暖的是两个人',
  火土: '火烧过的地最肥，热心落到了实处',
  土金: '金子藏在土里，被慢慢认了出来',
  金水: '石上凝出清泉，冷静里生出智慧',
  水木: '水到了树根，不声不响就绿了',
  木土: '树根往土里扎，扎稳了是依靠，扎急了是消耗',
  土水: '堤守着水，守得住，也容易闷',
  水火: '一壶水坐在火上，暖得快，也溅得人疼',
  火金: '火炼着金，成器以前都有些疼',
  金木: '刀修着树，修得好是剪枝，修过了是伤',
};

export const imageOf = (a: FiveElement, b: FiveElement) => IMAGES[a + b] ?? IMAGES[b + a];

export const codeOf = ({ fullName }: Pick<Constitution25, 'fullName'>) => fullName.slice(0, 2);

/** Of the five kinds of yin and yang in people, the one of a type. */
const YIN_YANG: Record<FiveElement, string> = {
  木: '少阳',
  火: '太阳',
  土: '阴阳和平',
  金: '少阴',
  水: '太阴',
};
export const yinyangOf = ({ element }: Pick<Constitution25, 'element'>) => YIN_YANG[element];

const formOf = (type: Constitution25) => codeOf(type)[1] as Form;

export const typeOfCode = (code: string) => CONSTITUTIONS_25.find((type) => codeOf(type) === code);

const traitsOf =
  (trait: 'gift' | 'edge') =>
  (one: Constitution25, other: Constitution25, say = inChinese): string => {
    const [a, b] = [one, other].map((type) => FORMS[formOf(type)][trait]);
    return a === b ? say('两个人都{a}', { a }) : say('一个{a}，一个{b}', { a, b });
  };

export const giftsOf = traitsOf('gift');
export const edgesOf = traitsOf('edge');

const before = (cycle: Readonly<Record<FiveElement, FiveElement>>, element: FiveElement) =>
  ELEMENTS.find((one) => cycle[one] === element)!;

/**
 * Who goes with a type, the same wherever it is told: best whoever nourishes it, as a companion whom it nourishes,
 * and hardest whoever restrains it.
 */
export function officialPairsOf(
  type: Constitution25,
  say = inChinese,
): Record<'best' | 'buddy' | 'worst', TypeInPair> {
  const { element } = type;
  const { best, buddy, worst } = FORMS[formOf(type)];
  const pair = (code: string, words: typeof giftsOf): TypeInPair => {
    const other = typeOfCode(code)!;
    const reason = labelled(say, say(imageOf(element, other.element)), words(type, other, say));
    return { code, name: other.name, reason: sentenceOf(say, reason) };
  };
  return {
    best: pair(before(GENERATES, element) + best, giftsOf),
    buddy: pair(GENERATES[element] + buddy, giftsOf),
    worst: pair(before(CONTROLS, element) + worst, edgesOf),
  };
}
