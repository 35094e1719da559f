import { ELEMENTS, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import type {
  HealingDiagnosis,
  HealingPick,
  HealingPrescription,
  HealingPrescriptionSet,
  HealingRecommendation,
} from '@/music/healingRecords';
import { gateFor, type Advised, type Gate } from '../advice/gate';
import { currentType } from '../archive/constitution';
import { elementEnergy } from '../archive/elementEnergy';
import type { LifeState } from '../archive/lifeState';
import type { OwnRecords } from '../core/records';
import type { Speaker } from '../core/speaker';
import { personOf } from '../person/person';
import { CLASSICS } from './classics';
import { EMOTIONS, INSTRUMENTS, STYLES, SYMPTOMS, type InstrumentKey, type StyleKey } from './options';
import { BEATS, SCENE_OF, SCENES } from './scenes';
import { TONES, toneOf } from './tones';

/** What suits each element, and the hours of its organ. */
export const MANNERS: Record<
  FiveElement,
  { instrument: InstrumentKey; style: StyleKey; time: string; minutes: number }
> = {
  木: { instrument: 'dizi', style: 'nature', time: '清晨 7–9 点', minutes: 15 },
  火: { instrument: 'pipa', style: 'classic', time: '午间 11–13 点', minutes: 10 },
  土: { instrument: 'guzheng', style: 'zen', time: '上午 9–11 点', minutes: 15 },
  金: { instrument: 'erhu', style: 'ethereal', time: '傍晚 15–17 点', minutes: 15 },
  水: { instrument: 'guqin', style: 'zen', time: '睡前 21–23 点', minutes: 20 },
};

const CALMER = ['sleep', 'nap', 'meditate'];

/** Each scene once, and a calmer one for whoever must not be stirred: they cannot sleep, or their heart races. */
const scenesFitting = (gate: Gate, wanted: readonly string[]): Advised<string>[] =>
  wanted.reduce<Advised<string>[]>((chosen, key) => {
    const free = [key, ...CALMER].filter((one) => one === key || !wanted.includes(one));
    const fitting = gate.fitting(free, (one) => `${SCENES[one].label}；${SCENES[one].description}`);
    return [...chosen, fitting.find((one) => !chosen.includes(one)) ?? fitting[0]];
  }, []);

const musicGate = (own: OwnRecords, now: Date, told: readonly string[] = []) =>
  gateFor(personOf(own, now), told);

const motherOf = (element: FiveElement) => ELEMENTS.find((other) => GENERATES[other] === element)!;

/** What helps whichever part of life is lowest. */
const RELIEFS: Record<keyof LifeState, { scene: string; time: string; minutes: number; reason: string }> = {
  jing: {
    scene: 'moon-walk',
    time: '晚饭后半小时',
    minutes: 20,
    reason: '精气神里今天以精最弱。慢走不耗力，低音养肾，走到微微发热就好。',
  },
  qi: {
    scene: 'morning-qigong',
    time: '起床后半小时内',
    minutes: 10,
    reason: '精气神里今天以气最弱。伸展着听，让气先动起来，再开始一天的事。',
  },
  shen: {
    scene: 'nap',
    time: '午间 13 点前',
    minutes: 15,
    reason: '精气神里今天以神最弱。闭目养一刻钟，比再撑一小时更有用。',
  },
};

const lowestOf = (state: LifeState) =>
  (Object.keys(RELIEFS) as (keyof LifeState)[]).reduce((low, part) =>
    state[part] < state[low] ? part : low,
  );

export function prescribe(own: OwnRecords, now: Date, { say }: Speaker): HealingPrescriptionSet {
  const { energy, weakest, strongest, state } = elementEnergy(own, now);
  const row = (
    key: Advised<string>,
    rest: Pick<HealingPrescription, 'suggestedMinutes' | 'reason' | 'bestTime'>,
  ) => {
    const { label, element, beat } = SCENES[key];
    return {
      scene: { key, label, element, beat: { label: BEATS[beat].label } },
      tone: toneOf(element),
      ...rest,
    };
  };
  const mother = motherOf(weakest);
  const relief = RELIEFS[state ? lowestOf(state) : 'shen'];
  const [first, second, third] = scenesFitting(musicGate(own, now), [
    SCENE_OF[weakest],
    SCENE_OF[mother],
    relief.scene,
  ]);
  return {
    weakestWuxing: weakest,
    dominantWuxing: strongest,
    // Nobody is weak of whom nothing is known: the season then chooses.
    wuxingEnergy: state ? energy : {},
    prescriptions: [
      row(first, {
        suggestedMinutes: MANNERS[weakest].minutes,
        bestTime: MANNERS[weakest].time,
        reason: say(
          state
            ? '今日{element}行 {value}，五行中最弱。{note}音入{organ}，同气相求，先补不足。'
            : '依时令，{element}行当养。{note}音入{organ}，同气相求。',
          {
            element: weakest,
            value: Math.round(energy[weakest]),
            note: TONES[weakest].note,
            organ: TONES[weakest].organ,
          },
        ),
      }),
      row(second, {
        suggestedMinutes: MANNERS[mother].minutes,
        bestTime: MANNERS[mother].time,
        reason: say('虚则补其母。{mother}生{element}，用{note}音添一份后援，补得更稳。', {
          mother,
          element: weakest,
          note: TONES[mother].note,
        }),
      }),
      row(third, {
        suggestedMinutes: relief.minutes,
        bestTime: relief.time,
        reason: state ? relief.reason : '还没有精气神记录，先从一刻钟的小憩开始。',
      }),
    ],
  };
}

export function pickFor(own: OwnRecords, now: Date, { say }: Speaker): HealingPick {
  const type = currentType(own);
  const element = type?.element ?? elementEnergy(own, now).weakest;
  const { instrument, style } = MANNERS[element];
  const { note, organ, virtue } = TONES[element];
  const [sceneKey] = scenesFitting(musicGate(own, now), [SCENE_OF[element]]);
  return {
    constitution: type
      ? { name: type.fullName, source: 'inquiry', tendency: type.tendency }
      : { name: '平和气质', source: 'default', tendency: '' },
    scene: { label: SCENES[sceneKey].label },
    instrument: { label: INSTRUMENTS[instrument].label },
    style: { label: STYLES[style].label },
    pick: {
      sceneKey,
      instrument,
      style,
      principle: type
        ? say('{element}形之人以{organ}为本。{note}音{virtue}，用它养住根本，再谈调偏。', {
            element,
            organ,
            note,
            virtue,
          })
        : say('尚未辨明体质，先依今日五行取{note}音，{virtue}，人人相宜。', { note, virtue }),
    },
  };
}

/** How much each source has to say. */
const WEIGHTS = { symptoms: 0.5, emotion: 0.4, life: 0.3, elements: 0.2 };

type Complaint = { symptoms: readonly string[]; emotion?: string };

export function diagnose(
  own: OwnRecords,
  complaint: Complaint,
  now: Date,
  { say }: Speaker,
): HealingDiagnosis {
  const { symptoms } = complaint;
  const emotion = Object.hasOwn(EMOTIONS, complaint.emotion ?? '') ? complaint.emotion : undefined;
  const { energy, state } = elementEnergy(own, now);
  const [least, most] = [Math.min(...Object.values(energy)), Math.max(...Object.values(energy))];
  const want = (element: FiveElement) => (most > least ? (most - energy[element]) / (most - least) : 0.5);
  const lifeWant = (element: FiveElement) => {
    if (!state) return 0;
    const low = { jing: '水', qi: '土', shen: '火' }[lowestOf(state)];
    return element === low ? 1 : GENERATES[element] === low ? 0.4 : 0;
  };
  const total =
    (symptoms.length && WEIGHTS.symptoms) +
    (emotion ? WEIGHTS.emotion : 0) +
    (state ? WEIGHTS.life : 0) +
    WEIGHTS.elements;
  const scoreOf = (element: FiveElement): number => {
    const shown = symptoms.filter((symptom) => SYMPTOMS[element].includes(symptom)).length;
    const sum =
      WEIGHTS.symptoms * (symptoms.length ? shown / symptoms.length : 0) +
      WEIGHTS.emotion * (emotion && EMOTIONS[emotion].answer === element ? 1 : 0) +
      WEIGHTS.life * lifeWant(element) +
      WEIGHTS.elements * want(element);
    return Math.round((sum / total) * 100) / 100;
  };
  const scores = Object.fromEntries(ELEMENTS.map((element) => [element, scoreOf(element)])) as Record<
    FiveElement,
    number
  >;
  const primary = ELEMENTS.reduce((best, element) => (scores[element] > scores[best] ? element : best));
  const relatives = [motherOf(primary), GENERATES[primary]];
  const secondary = scores[relatives[1]] > scores[relatives[0]] ? relatives[1] : relatives[0];
  const { instrument, style, minutes, time } = MANNERS[primary];
  const { note, organ, degree } = TONES[primary];
  const [sceneKey] = scenesFitting(musicGate(own, now, symptoms), [SCENE_OF[primary]]);
  const ground = symptoms.length
    ? say('症见{symptoms}，', { symptoms: symptoms.map((symptom) => say(symptom)).join(say('、')) })
    : say('未诉不适，以今日精气神与五行为据，');
  return {
    primary: {
      ...toneOf(primary),
      element: primary,
      confidence: Math.min(0.97, 0.58 + scores[primary] * 0.4),
      freqHz: Math.round(432 * 2 ** (([0, 2, 4, 7, 9][degree] - 9) / 12)),
    },
    secondary: { note: TONES[secondary].note, element: secondary },
    sceneKey,
    scene: { label: SCENES[sceneKey].label },
    instrument,
    instrumentDetail: { label: INSTRUMENTS[instrument].label },
    style,
    styleDetail: { label: STYLES[style].label },
    principle:
      ground +
      (emotion ? say('情志以{emotion}为主，', { emotion }) : '') +
      say('其本在{organ}。以{note}音为君直入本脏，以{second}音为臣相生相助。', {
        organ,
        note,
        second: TONES[secondary].note,
      }),
    tempoHint: say('每分钟 {n} 拍，听时让呼气比吸气长一点，跟着句子走。', { n: SCENES[sceneKey].tempo }),
    ...(state && { jqsUsed: state }),
    recommendedMinutes: minutes,
    recommendedTime: time,
    scores: Object.fromEntries(ELEMENTS.map((element) => [TONES[element].note, scores[element]])),
  };
}

export type Felt = { element: FiveElement; rating: number };

/** Famous pieces in the order in which they help today, and in which the person has liked their like. */
export function recommend(
  own: OwnRecords,
  felt: readonly Felt[],
  { most, now, speaker: { say } }: { most: number; now: Date; speaker: Speaker },
): HealingRecommendation {
  const { weakest, state } = elementEnergy(own, now);
  const mother = motherOf(weakest);
  const likingOf = (element: FiveElement) => {
    const ratings = felt.filter((one) => one.element === element).map(({ rating }) => rating - 3);
    return ratings.length ? ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length : 0;
  };
  const worthOf = (element: FiveElement) =>
    (element === weakest ? 3 : element === mother ? 1.5 : 0) + likingOf(element);
  const reasonOf = (element: FiveElement) => {
    if (element === weakest)
      return { reason: say(state ? '补今日偏弱的{element}行' : '{element}行，时令当养', { element }) };
    if (likingOf(element) > 0) return { reason: '你说过它有益' };
    return element === mother ? { reason: say('{mother}生{element}', { mother, element: weakest }) } : {};
  };
  return {
    reason: felt.length ? '依五行与你的反馈' : '依今日五行',
    profile: { feedbackCount: felt.length },
    tracks: musicGate(own, now)
      .fitting(Object.entries(CLASSICS), ([, { tags }]) => tags.join('；'))
      .sort(([, a], [, b]) => worthOf(b.element) - worthOf(a.element))
      .slice(0, most)
      .map(([presetId, { title, element, artist, tempo, story, tags, synth }]) => ({
        presetId,
        title,
        element,
        artistLabel: artist,
        tempo,
        story,
        emotionTags: [...tags],
        ...reasonOf(element),
        wuyin: TONES[element].note,
        synth,
      })),
  };
}
