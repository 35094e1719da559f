import { QIZHI_ELEMENT_DETAIL } from '@/almanac/elementDetail';
import {
  CONTROLS,
  ELEMENT_ORGAN,
  ELEMENTS,
  FIVE_ELEMENTS,
  GENERATES,
  type FiveElement,
} from '@/almanac/fiveElements';
import { currentTerm } from '@/almanac/solarTerms';
import type { Unfit } from '@/hearing/unfit/unfitFor';
import type { TcmAspect, WellnessAdviceCategory, WellnessAdviceItem } from '@/devices/advice/adviceRecords';
import { PROFILES } from '@/store/report/content/profiles/profiles';
import { ELEMENT_REGIMENS } from '@/store/report/content/regimens/elementRegimens';
import type { Wellness6Item, WellnessLayerKey } from '@/store/report/model/reportDoc';
import { dietWithout, fittingProfile } from '@/store/report/model/dietFit';
import { buildWellness6 } from '@/store/report/model/wellnessPlan';

type Person = {
  /** Their own element, as far as it is known. */
  element?: FiveElement;
  unfit: Unfit;
};

type Asked = {
  /** The element of what the advice is about. */
  element: FiveElement;
  person: Person;
  day: Date;
  /** With all that a practice has, instead of what a card shows. */
  isFull: boolean;
};

const CATEGORY_OF: Record<WellnessLayerKey, WellnessAdviceCategory['category']> = {
  diet: 'diet',
  living: 'lifestyle',
  emotion: 'emotion',
  breath: 'breath',
  external: 'meridian',
  exercise: 'exercise',
};
const ORDER = Object.keys(CATEGORY_OF);

/** How a subject of the archive hangs together with the person, and what does it good, in six parts. */
export function adviceFor({ element, person, day, isFull }: Asked) {
  const diet = dietWithout(person.unfit);
  const layers = buildWellness6({
    element,
    profile: fittingProfile(PROFILES[element], diet),
    leaning: `${element}形`,
    llm: null,
    diet,
    strains: person.unfit.strains,
    context: { term: currentTerm(day).name },
  });
  return {
    tcmAnalysis: { overview: overviewOf(element), aspects: aspectsOf(element, person.element, day) },
    categories: layers
      .sort((one, other) => ORDER.indexOf(one.key) - ORDER.indexOf(other.key))
      .map(({ key, title, items }) => ({
        category: CATEGORY_OF[key],
        categoryName: title,
        items: items.map((item) => (isFull ? fullItem : cardItem)(item, title, element)),
      })),
  };
}

const overviewOf = (element: FiveElement) =>
  `这一项与${ELEMENT_ORGAN[element].split(' · ')[0]}相连，五行属${element}。${QIZHI_ELEMENT_DETAIL[element].physiology[0]}`;

function aspectsOf(element: FiveElement, own: FiveElement | undefined, day: Date): TcmAspect[] {
  const { physiology, psychology, seasonalTip, seasons } = QIZHI_ELEMENT_DETAIL[element];
  const { principle, trigger } = ELEMENT_REGIMENS[element].emotion;
  const mother = ELEMENTS.find((one) => GENERATES[one] === element)!;
  const master = ELEMENTS.find((one) => CONTROLS[one] === element)!;
  const organ = (one: FiveElement) => FIVE_ELEMENTS[one].organ;
  const season = seasons.find(({ key }) => key === seasonOf(day))!;
  return [
    { title: '脏腑与经络', summary: physiology[1], detail: physiology.slice(1).join('') },
    {
      title: '情志的牵动',
      summary: `最易被${trigger}牵动`,
      detail: `${principle}${psychology[2]}`,
    },
    {
      title: '五行的生克',
      summary: `${mother}生${element}，${master}克${element}`,
      detail:
        `${mother}生${element}：${organ(mother)}养得足，${organ(element)}才有依靠。` +
        `${master}克${element}：${organ(master)}过强或过劳时，${organ(element)}最先受拘束，所以两头都要照看。`,
    },
    {
      title: '当下的时令',
      summary: `${currentTerm(day).name}，${season.key}季${season.level}养`,
      detail: `${season.text}${seasonalTip}`,
    },
    ...(own ? [{ title: '与你的体质', ...meeting(own, element) }] : []),
  ];
}

/** What a person's own element means for another one. */
function meeting(own: FiveElement, element: FiveElement): Omit<TcmAspect, 'title'> {
  const summary = `你是${own}形之人，这一项属${element}`;
  if (own === element) return { summary, detail: '本就是你的主场：好的时候格外好，累了也最先在这里看出来。' };
  if (GENERATES[own] === element) {
    return { summary, detail: `${own}生${element}，你天生会养它，只是别给得太多，把自己掏空。` };
  }
  if (GENERATES[element] === own) {
    return { summary, detail: `${element}生${own}，它好，你的底气就足，值得放在最前面照看。` };
  }
  return CONTROLS[own] === element
    ? { summary, detail: `${own}克${element}，你用力过头时它先吃亏，留三分余地。` }
    : { summary, detail: `${element}克${own}，它一偏盛你就觉得累，先让它平下来。` };
}

/** The seasons of the five elements: summer's last weeks are one of their own. */
function seasonOf(day: Date): '春' | '夏' | '长夏' | '秋' | '冬' {
  const month = day.getMonth() + 1;
  if (month === 8) return '长夏';
  return (['冬', '春', '夏', '秋'] as const)[Math.floor((month % 12) / 3)];
}

const HAS_NONE = /^无需/;

function common(item: Wellness6Item, taskType: string, element: FiveElement): WellnessAdviceItem {
  const { name, effectLabel, adaptNote, practiceTime, taboo } = item;
  return {
    name,
    taskType,
    effectLabel,
    brief: adaptNote.slice(adaptNote.indexOf('→') + 1).trim(),
    practiceTime,
    related: `${ELEMENT_ORGAN[element]}，五行属${element}`,
    taboo,
    sections: [],
  };
}

function cardItem(item: Wellness6Item, taskType: string, element: FiveElement): WellnessAdviceItem {
  const { steps, materials, principle } = item;
  return {
    ...common(item, taskType, element),
    sections: [
      { label: '做法', value: steps.map((step, index) => `${index + 1}. ${step}`).join('\n') },
      ...(HAS_NONE.test(materials) ? [] : [{ label: '材料', value: materials }]),
      { label: '原理', value: principle },
    ],
  };
}

function fullItem(item: Wellness6Item, taskType: string, element: FiveElement) {
  const { subType, microType, durationMin, intensity, steps, materials, principle, adaptNote, detail } = item;
  return {
    ...common(item, taskType, element),
    subType,
    microType,
    durationMin,
    intensity,
    steps,
    materials,
    principle,
    adaptNote,
    detail: Object.fromEntries(detail.map(({ label, value }) => [label, value])),
  };
}
