import { ELEMENTS, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import type {
  AromaBlend,
  AromaDiagnosis,
  AromaHealthContext,
  AromaNote,
  AromaOil,
} from '@/aroma/aromaRecords';
import { MOST_ON_SKIN } from '@/aroma/blending';
import { currentType } from '../archive/constitution';
import { elementEnergy } from '../archive/elementEnergy';
import { gateFor, type Gate } from '../advice/gate';
import { personOf } from '../person/person';
import { untoldTo } from '../person/untoldTo';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import type { Speaker } from '../core/speaker';
import { AROMA_SYMPTOMS, BASE_OILS, CATS, notForOf, OILS, QI, WARNINGS, type Oil } from './oils';

export type Pick = { oil: Oil; drops: number };
export type OilRating = { oilId: string; rating: number };

/** As the catalogue shows it. */
export const shownOil = ({ warning, ...oil }: Oil, { say }: Speaker): AromaOil => ({
  ...oil,
  qiType: say(oil.qiType),
  ...(warning && { caution: WARNINGS[warning] }),
});

const cautionsOf = (picks: readonly Pick[]): string[] => [
  ...new Set(picks.flatMap(({ oil: { warning } }) => (warning ? WARNINGS[warning] : []))),
  CATS,
];

/** More of an oil than the skin takes, or one that is only smelled. */
const tooMuchOf = (picks: readonly Pick[]): Oil[] =>
  picks.flatMap(({ oil, drops }) => (drops > oil.mostDrops ? oil : []));

export const isForSkin = (picks: readonly Pick[]): boolean =>
  !tooMuchOf(picks).length && picks.reduce((sum, { drops }) => sum + drops, 0) <= MOST_ON_SKIN;

function onlyInAir(picks: readonly Pick[], say: Speaker['say']): string[] {
  const names = tooMuchOf(picks).map(({ name }) => say(name));
  return names.length ? [say('含{oils}，只宜扩香，不要涂在皮肤上', { oils: names.join(say('、')) })] : [];
}

const ATTACKS = ['癫痫', '肺病或哮喘'];

/** A scent can bring on an attack: their doctor comes before any blend. */
const isForDoctors = ({ unfit }: Gate) => unfit.grounds.some((ground) => ATTACKS.includes(ground));

export function refuseForAttacks(gate: Gate) {
  if (isForDoctors(gate)) refuse(403, '有哮喘、肺病或癫痫时，香气可能引起发作。用精油之前，先问医生。');
}

/** The ranks of a classical formula, by the drops that each gives. */
const ROLES = ['君', '臣', '佐使', '佐使', '佐使', '佐使'];
/** In 10 ml, on the skin: not above 3 percent. */
const DROPS = [3, 1, 1, 1];
const NOTES: readonly AromaNote[] = ['top', 'middle', 'base'];

const motherOf = (element: FiveElement) => ELEMENTS.find((other) => GENERATES[other] === element)!;

/** Scents are held against all that is known of whoever smells them. */
export const scentGate = (own: OwnRecords, now: Date): Gate => gateFor(personOf(own, now));

/** For what the app itself puts together. */
function composingGate(own: OwnRecords, now: Date): Gate {
  const person = personOf(own, now);
  return gateFor(person, [], { untold: untoldTo(own, person.said) });
}

export const oilsFor = (gate: Gate) => gate.fitting(OILS, ({ name }) => name, notForOf);

const NUTS = ['忌坚果', '忌花生', '忌杏仁', '忌核桃', '忌榛子', '忌腰果'];

/** The base oil that was asked for, or the first one: without almonds for those who are allergic to nuts. */
export function baseOilFor(gate: Gate, asked = ''): string {
  const fitting = gate.fitting(
    BASE_OILS,
    ({ label }) => label,
    ({ label }) => (label.includes('杏仁') ? NUTS : []),
  );
  return (fitting.find(({ id }) => id === asked) ?? fitting[0] ?? BASE_OILS[1]).id;
}

/** Their skin lets too much in, or is hurt: the scent alone is for them. */
const IN_THE_AIR = ['是孩子', '怀孕', '哺乳或坐月子', '皮肤有破损'];

const untoldNote = ({ unfit }: Gate): string[] =>
  unfit.untold.length ? ['没有听你说起过敏和疾病，先只用人人都能闻的，也不涂在皮肤上'] : [];

const baseNameOf = (id: string) =>
  (BASE_OILS.find((base) => base.id === id) ?? BASE_OILS[0]).label.replace(' 10ml', '');

const TEMPERS: Record<FiveElement, { name: string; line: string }> = {
  木: { name: '春山', line: '像推开窗，山色一层层绿过来。' },
  火: { name: '暖心', line: '像灯下有人等，花香把夜晚烘暖。' },
  土: { name: '安中', line: '像灶上慢火，甜与暖从腹中散开。' },
  金: { name: '清息', line: '像雨后松林，一口气直到肺底。' },
  水: { name: '归藏', line: '像潮水退去，心跟着沉到安静处。' },
};

const NATURES: Record<AromaNote, string> = { top: '清扬', middle: '调和', base: '沉静' };

/** Names and describes what somebody has put together, or what was put together for them. */
export function blendOf(
  picks: readonly Pick[],
  {
    baseOil,
    purpose,
    reason,
    gate,
    speaker,
  }: { baseOil: string; purpose?: string; reason: string; gate: Gate; speaker: Speaker },
): AromaBlend {
  const { say } = speaker;
  const ranked = [...picks].sort((a, b) => b.drops - a.drops);
  const weight = (element: FiveElement) =>
    picks.filter(({ oil }) => oil.element === element).reduce((sum, { drops }) => sum + drops, 0);
  const element = ELEMENTS.reduce((best, one) => (weight(one) > weight(best) ? one : best));
  const [lead, second = lead] = ranked;
  const totalDrops = picks.reduce((sum, { drops }) => sum + drops, 0);
  const isStrong = totalDrops > MOST_ON_SKIN;
  const { grounds, untold } = gate.unfit;
  const isForAir =
    isStrong ||
    tooMuchOf(picks).length > 0 ||
    untold.length > 0 ||
    grounds.some((ground) => IN_THE_AIR.includes(ground));
  const known = oilsFor(gate).map(({ id }) => id);
  const unfit = picks.flatMap(({ oil }) => (known.includes(oil.id) ? [] : say(oil.name)));
  return {
    name: say('{temper}{nature}方', {
      temper: TEMPERS[element].name,
      nature: NATURES[lead.oil.note],
    }),
    element,
    oils: picks.map(({ oil, drops }) => ({
      id: oil.id,
      name: oil.name,
      role: ROLES[ranked.findIndex((one) => one.oil === oil)],
      effect: oil.effects[0],
      drops,
      note: oil.note,
    })),
    baseOil: baseNameOf(baseOil),
    totalDrops,
    reason,
    narrative: say('{line}{lead}先到，{scent}；{second}随后接住，一起把气引向{organ}。', {
      line: TEMPERS[element].line,
      lead: lead.oil.name,
      scent: lead.oil.scent,
      second: second.oil.name,
      organ: QI[element].zangfu,
    }),
    narrativeBy: 'engine',
    method: isForAir
      ? '滴入 10ml 基底油摇匀，滴三滴在扩香石上，深闻三息。'
      : purpose
        ? say('为「{purpose}」而调。滴入 10ml 基底油摇匀，取两三滴涂于手腕与耳后，掌心搓热后深闻三息。', {
            purpose,
          })
        : '滴入 10ml 基底油摇匀，取两三滴涂于手腕与耳后，掌心搓热后深闻三息；也可滴三滴在扩香石上。',
    cautions: [
      ...(unfit.length ? [say('{oils}不适合你，先别用', { oils: unfit.join(say('、')) })] : []),
      ...untoldNote(gate),
      ...(isStrong ? ['浓度高于 3%，只宜扩香，不要涂在皮肤上'] : onlyInAir(picks, say)),
      ...cautionsOf(picks),
    ],
  };
}

const likingOf = (ratings: readonly OilRating[], { id }: Oil) => {
  const given = ratings.filter(({ oilId }) => oilId === id).map(({ rating }) => rating - 3);
  return given.length ? given.reduce((sum, rating) => sum + rating, 0) / given.length : 0;
};

type Taste = { ratings?: readonly OilRating[]; day?: number; gate: Gate };

/** One oil of each note that serves an element, then one of the element that feeds it; another choice each day. */
function picksFor(element: FiveElement, { ratings = [], day = 0, gate }: Taste): Pick[] {
  const oilsOfTheirs = oilsFor(gate);
  const bestOf = (of: FiveElement, note: AromaNote): Oil | undefined => {
    const fitting = oilsOfTheirs.filter((oil) => oil.element === of && oil.note === note);
    const most = Math.max(...fitting.map((oil) => likingOf(ratings, oil)));
    const liked = fitting.filter((oil) => likingOf(ratings, oil) === most);
    return liked[day % liked.length];
  };
  const lead = bestOf(element, 'middle');
  const helper = bestOf(motherOf(element), NOTES[day % 2 === 0 ? 1 : 0]);
  const oils = [lead, bestOf(element, 'top'), bestOf(element, 'base'), helper];
  const found = oils.filter((oil) => oil !== undefined);
  // A scent of one oil is no blend.
  const others = oilsOfTheirs.filter((oil) => !found.includes(oil)).slice(0, Math.max(0, 2 - found.length));
  return [...found, ...others].map((oil, place) => ({
    oil,
    drops: Math.min(DROPS[place], oil.mostDrops || DROPS[place]),
  }));
}

/** Null for those who ask their doctor first. */
export function blendOfDay(
  own: OwnRecords,
  ratings: readonly OilRating[],
  { day, now, speaker }: { day: number; now: Date; speaker: Speaker },
): AromaBlend | null {
  const { weakest, state } = elementEnergy(own, now);
  const { zangfu, qiType } = QI[weakest];
  const gate = composingGate(own, now);
  if (isForDoctors(gate)) return null;
  return blendOf(picksFor(weakest, { ratings, day, gate }), {
    gate,
    baseOil: baseOilFor(gate),
    reason: speaker.say(
      state
        ? '今日{element}行偏弱，{organ}气待养。以{qi}气之香为主，再请相生的{mother}行香材扶一把。'
        : '依时令调配：{element}行当养，以{qi}气之香入{organ}，再请相生的{mother}行香材扶一把。',
      { element: weakest, organ: zangfu, qi: qiType, mother: motherOf(weakest) },
    ),
    speaker,
  });
}

export function healthContext(own: OwnRecords, now: Date, { say }: Speaker): AromaHealthContext | null {
  const { weakest, state } = elementEnergy(own, now);
  if (!state) return null;
  const type = currentType(own);
  const taste = { gate: composingGate(own, now) };
  const oilsOf = (element: FiveElement) => picksFor(element, taste).map(({ oil }) => oil.id);
  const [lowest, label, element] = (
    [
      ['jing', '固本养精', '水'],
      ['qi', '补气醒脾', '土'],
      ['shen', '养心安神', '火'],
    ] as const
  ).reduce((low, row) => (state[row[0]] < state[low[0]] ? row : low));
  const part = { jing: '精', qi: '气', shen: '神' }[lowest];
  return {
    constitution: type?.fullName ?? '平和气质',
    ...state,
    weakestElement: weakest,
    focuses: [
      {
        key: 'element',
        label: say('扶养{organ}气', { organ: QI[weakest].zangfu }),
        basis: say('今日{element}行最弱', { element: weakest }),
        recommend: oilsOf(weakest),
      },
      {
        key: lowest,
        label,
        basis: say('精气神中{part}为 {value}，最需补养', { part, value: state[lowest] }),
        recommend: oilsOf(element),
      },
      ...(type
        ? [
            {
              key: 'constitution',
              label: say('{element}形调体', { element: type.element }),
              basis: say('易见{tendency}', { tendency: type.tendency }),
              recommend: oilsOf(type.element),
            },
          ]
        : []),
    ],
  };
}

export function diagnoseScent(
  own: OwnRecords,
  symptoms: readonly string[],
  ratings: readonly OilRating[],
  { now, speaker }: { now: Date; speaker: Speaker },
): AromaDiagnosis {
  const { say } = speaker;
  const { energy } = elementEnergy(own, now);
  const [least, most] = [Math.min(...Object.values(energy)), Math.max(...Object.values(energy))];
  const scoreOf = (element: FiveElement) => {
    const want = most > least ? (most - energy[element]) / (most - least) : 0.5;
    const shown = symptoms.filter((symptom) => AROMA_SYMPTOMS[element].includes(symptom)).length;
    return symptoms.length ? 0.75 * (shown / symptoms.length) + 0.25 * want : want;
  };
  const dominant = ELEMENTS.reduce((best, one) => (scoreOf(one) > scoreOf(best) ? one : best));
  const { zangfu, qiType, meaning } = QI[dominant];
  const gate = composingGate(own, now);
  refuseForAttacks(gate);
  const picks = picksFor(dominant, { ratings, gate });
  const mother = motherOf(dominant);
  return {
    dominantElement: dominant,
    dominantZangfu: zangfu,
    dominantQi: say(qiType),
    qiMeaning: meaning,
    confidence: Math.min(0.96, 0.6 + 0.36 * scoreOf(dominant)),
    zangfuScores: Object.fromEntries(
      ELEMENTS.map((element) => [QI[element].zangfu, Math.round(scoreOf(element) * 100) / 100]),
    ),
    principle:
      (symptoms.length
        ? say('症见{symptoms}，', { symptoms: symptoms.map((symptom) => say(symptom)).join(say('、')) })
        : say('依体质与精气神，')) +
      say('其本在{organ}。君药直入本经，臣药相助，再以{mother}行香材为佐，虚则补其母。', {
        organ: zangfu,
        mother,
      }),
    formula: {
      formulaName: say('{temper}散', { temper: TEMPERS[dominant].name }),
      narrativeBy: 'engine',
      narrative: TEMPERS[dominant].line,
      items: picks.map(({ oil, drops }, place) => ({
        id: oil.id,
        role: ROLES[place],
        name: oil.name,
        note: oil.note,
        qiType: say(oil.qiType),
        effect: oil.effects[0],
        drops,
      })),
      description: say('{lead}为君，主{effect}；诸香相从，前中后调俱全。', {
        lead: picks[0].oil.name,
        effect: picks[0].oil.effects[0],
      }),
      structureTips: ['先滴后调，再中调，最后前调', '静置一夜，香气更圆融'],
      baseOil: baseNameOf(baseOilFor(gate)),
      totalDrops: picks.reduce((sum, { drops }) => sum + drops, 0),
      cautions: [...untoldNote(gate), ...onlyInAir(picks, say), ...cautionsOf(picks)],
    },
    recommended: oilsFor(gate)
      .filter(({ element }) => element === dominant || element === mother)
      .map((oil) => ({ oil, worth: (oil.element === dominant ? 1 : 0) + likingOf(ratings, oil) }))
      .sort((a, b) => b.worth - a.worth)
      .slice(0, 5)
      .map(({ oil }) => shownOil(oil, speaker)),
    profile: { feedbackCount: ratings.length },
  };
}
