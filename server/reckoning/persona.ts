import { apart, labelled, listed, passage, said, sentenceOf } from '@/i18n/joined';
import type { Constitution25 } from '@/almanac/constitutions25';
import type { FiveElement } from '@/almanac/fiveElements';
import { AVATAR_NAMES } from '@/persona/avatarNames';
import { codeOf, giftsOf, officialPairsOf, typeOfCode, yinyangOf, type Form } from '../archive/officialPairs';
import { ELEMENT_TEXTS } from '../archive/temperaments/elements';
import { FORM_TEXTS } from '../archive/temperaments/forms';
import type { Gate } from '../advice/gate';
import { inChinese, type Say } from '../core/speaker';
import { TYPE_TEXTS } from '../archive/temperaments/types';

const OLD_CHAPTER = '《灵枢·阴阳二十五人》';

/** What the radar of a type tells of, and which elements weigh in it. */
export const RADAR_DIMS = [
  { label: '本体力', meaning: '身体底子厚不厚，累了之后多久能缓过来。', weight: '土五成 · 水三成 · 金两成' },
  { label: '社交能', meaning: '与人往来时，是越聊越有精神，还是越聊越想回家。', weight: '火六成 · 木四成' },
  { label: '稳定度', meaning: '事情忽然变了，心神和作息守不守得住。', weight: '土六成 · 金四成' },
  { label: '行动力', meaning: '从想到到做到，中间隔着多远。', weight: '火五成 · 木三成 · 金两成' },
  { label: '洞察度', meaning: '看人看事，看得到第几层。', weight: '水六成 · 金四成' },
  { label: '创造力', meaning: '能不能从旧东西里长出新东西。', weight: '木六成 · 水四成' },
] as const;

/** A few types go by another title than the figure that stands for them. */
export const namesOf = (type: Constitution25) => AVATAR_NAMES.find(({ code }) => code === codeOf(type))!;

/** A type as people like to read it: what its element, its form and it alone bring along. */
export function personaOf(type: Constitution25, say = inChinese) {
  const { key, code, form, title, tone } = namesOf(type);
  const element = ELEMENT_TEXTS[type.element];
  const formed = FORM_TEXTS[form];
  const own = TYPE_TEXTS[code];
  const [verse, verseSource] = own.verse;
  const told = (texts: readonly string[]) => texts.map((text) => say(text));
  return {
    code,
    key,
    name: type.name,
    title,
    fullName: type.fullName,
    englishName: own.english,
    element: type.element,
    form,
    yinyang: yinyangOf(type),
    deruDazName: tone,
    stateWord: own.stateWord,
    oneLiner: say(own.oneLiner),
    totem: say(own.totem),
    verse,
    verseSource,
    persona: say(own.portrait),
    source: say(own.origin),
    radar: RADAR_DIMS.map(({ label }, index) => ({
      label,
      value: element.radar[index] + formed.shift[index],
    })),
    tags: type.trait.split('、').map((trait) => say(trait)),
    stress: {
      type: say(element.stress.type),
      desc: passage(say, [say(element.stress.desc), say(formed.stress)]),
    },
    growth: told([...formed.growth, element.growth]),
    motto: say(formed.motto),
    careers: {
      high: told([...element.careers.high, ...formed.careers]),
      low: told(element.careers.low),
    },
    love: {
      mode: sentenceOf(say, say(element.love), say(formed.love)),
      taboos: told(formed.taboos),
      sweet: apart(say, told(formed.sweet), '；'),
    },
    wealth: {
      type: say(formed.wealth.type),
      desc: sentenceOf(say, say(element.wealth), say(formed.wealth.desc)),
    },
    match: officialPairsOf(type, say),
    lucky: {
      color: say(element.lucky.color),
      numbers: element.lucky.numbers.split('、').join(say('、')),
      direction: say(element.lucky.direction),
      material: say(element.lucky.material),
      plant: say(element.lucky.plant),
    },
    aphorism: say(element.aphorism),
  };
}

/** The same for whose type it is, with what does them good, as far as they can have it. */
export function personaFor(type: Constitution25, { gate, say = inChinese }: { gate: Gate; say?: Say }) {
  const { food, exercise, time } = ELEMENT_TEXTS[type.element];
  const others = Object.values(ELEMENT_TEXTS).map((element) => element.exercise);
  const foods = gate.fitting(food, String).map((one) => say(one));
  const [move] = gate.fitting([exercise, ...others], String);
  const [hours] = gate.fitting([time], String);
  return {
    ...personaOf(type, say),
    health: {
      food: apart(say, foods),
      exercise: move ? say(move) : '',
      time: hours ? say(hours) : '',
      warning: say(type.tendency),
    },
  };
}

/** With whom a type does well: at work its companion, in a contest whoever of its own element strikes first. */
export function partnersOf(type: Constitution25, say = inChinese) {
  const { buddy } = officialPairsOf(type);
  const told = (code: string) => {
    const other = typeOfCode(code)!;
    return say('{who}，{gifts}', { who: `${code}·${other.name}`, gifts: giftsOf(type, other, say) });
  };
  const rival: Form = namesOf(type).form === '雷' ? '风' : '雷';
  return { career: told(buddy.code), competition: told(type.element + rival) };
}

const FULL = 100;
/** What a type is most inclined to stands first. */
const WEIGHTS = [5, 4, 3, 2, 1];

/** What a type is inclined to, in shares of a hundred. */
export function risksOf({ tendency }: Constitution25) {
  const names = tendency.split('、');
  const weights = WEIGHTS.slice(0, names.length);
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  return names.map((name, index) => ({ name, percent: Math.round((FULL * weights[index]) / all) }));
}

/** A type as a constitution, the way the archive names it. */
export function constitutionFields(type: Constitution25, say = inChinese) {
  const { colors, season, tone } = ELEMENT_TEXTS[type.element];
  const { key, element, name, fullName, look, trait, tendency, nourish } = type;
  const { code, form, tone: oldName } = namesOf(type);
  return {
    key,
    code,
    color: colors.main,
    element,
    tone,
    form,
    elegantName: name,
    fullName,
    oldName,
    visual: say(look),
    trait: listed(say, trait.split('、')),
    tendency: say(tendency),
    season,
    nourish: say(nourish),
  };
}

/** What a page about a type shows of its element. */
export function elementMeta(element: FiveElement, say = inChinese) {
  const { colors, classic, physique } = ELEMENT_TEXTS[element];
  const formRoles = Object.fromEntries(
    Object.entries(FORM_TEXTS).map(([form, { role }]) => [form, { role: say(role) }]),
  );
  const rows = physique.map(({ label, value }) => ({ label: say(label), value: say(value) }));
  return { colors, formRoles, physique: { classic: say(classic), rows } };
}

export const classicOf = (element: FiveElement, say = inChinese) =>
  labelled(say, say(OLD_CHAPTER), said(say, say(ELEMENT_TEXTS[element].classic)));
export const foodsOf = (element: FiveElement) => ELEMENT_TEXTS[element].food;
export const elementColor = (element: FiveElement) => ELEMENT_TEXTS[element].colors.main;
