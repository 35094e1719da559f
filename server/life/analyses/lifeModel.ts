/*
 * Assembles the layered life model of a person at one moment. The state of the three parts gives
 * the index, while the module scores are gathered into three talents, which are then shared out
 * over the parts. The weights and formulas are derived from the functions and tables that do the
 * scoring, so the explanation follows the calculation. Details of birth are added to the `tian`
 * talent when the hour is known.
 */
import type {
  InnateDetails,
  LifeModel,
  LifePart,
  Talent,
  TalentPart,
} from '@/analyses/model/lifeModelRecords';
import { balanceOfTreasures } from '@/home/life/treasures';
import { weightedLife } from '@/store/report/model/metrics';
import type { Say } from '../../core/speaker';
import { bornTypeOf } from '../../archive/bornType';
import type { Person } from '../../archive/family';
import { latestInquiry } from '../../archive/inquiries';
import { describeLifeState, type LifeState } from '../../archive/lifeState';
import { lifeScores } from '../../archive/scores/lifeScores';
import { moduleScores, talentScores, talentsInLife, TALENTS_OF_PART, type ModuleKey } from '../moduleScores';
import { parseBirthText } from '@/almanac/birthText';
import { calcBazi, type BaziChart } from '@/almanac/baziChart';
import { BRANCHES, STEMS } from '@/almanac/pillars';
import { ELEMENT_TEXTS } from '../../archive/temperaments/elements';

/**
 * This order is also the order of the terms in the `lvi` formula.
 */
const PARTS: readonly LifePart[] = ['jing', 'qi', 'shen'];
const PART_NAMES: Record<LifePart, string> = { jing: '精', qi: '气', shen: '神' };
const TALENT_NAMES: Record<Talent, string> = { tian: '天', di: '地', ren: '人' };
const FULL = 100;

/** The model's names for the modules of the archive. */
const SUB_SCORES: Record<Talent, Record<string, ModuleKey>> = {
  tian: {
    astronomy: 'astronomy',
    wuyun_liuqi: 'wuyun',
    jieqi: 'jieqi',
    climate: 'weather',
    mingli: 'bazi',
    genetic: 'genetic',
    family_history: 'familyHistory',
  },
  di: { location: 'region', terrain: 'terrain', water_soil: 'water', habitation: 'dwelling', diet: 'diet' },
  ren: { emotion: 'emotions', four_exams: 'wwq', vital_signs: 'vitals', meridian: 'meridian' },
};

/**
 * Must stay sorted from the highest bound down, because the first bound reached decides the grade.
 */
const GRADES = [
  { from: 85, grade: 'A' },
  { from: 70, grade: 'B' },
  { from: 55, grade: 'C' },
  { from: 40, grade: 'D' },
  { from: 0, grade: 'E' },
];
/**
 * A score of 72 misses 85 and reaches 70, so it is a B. The fallback serves what reaches no bound
 * at all, such as a negative number or NaN, and gives E.
 */
const gradeOf = (score: number) => GRADES.find(({ from }) => score >= from)?.grade ?? 'E';

/** What a talent's lowest part asks for. */
const CONCLUSIONS: Record<Talent, readonly [steady: string, low: string]> = {
  tian: ['时令与先天都在帮你，顺着节气作息就好。', '时令对你有些约束，这段时间少熬夜，多留余地。'],
  di: ['水土与居处养得住你，保持现在的饮食。', '水土或居处对你有些约束，先从通风、饮水和口味改起。'],
  ren: ['身心的节奏是稳的，继续按时吃、按时睡。', '身心有些疲倦，先把睡眠补回来，再谈运动。'],
};
/**
 * A talent at exactly 75 still gets the steady conclusion; below that it gets the low one.
 */
const STEADY = 75;

/** The life index, layer by layer; null for whoever was never examined. */
export function lifeModel(person: Person, now: Date, say: Say): LifeModel | null {
  const state = lifeScores(person.own).at(now);
  if (!state) return null;
  // The next three steps build on each other: module scores make the talents, and the talents
  // together with the state make the breakdown of each part.
  const modules = moduleScores(person, now);
  const talents = talentScores(modules);
  const shares = talentsInLife(state, talents);
  const { value, level } = describeLifeState(state, now).lifeIndex;

  // Turns one talent into its section. The grade and the conclusion have separate limits, so a B
  // can carry either sentence: 72 reads as low, 78 as steady.
  const talent = (key: Talent): TalentPart => {
    const score = talents[key];
    // Carries the scores over under the names the model uses, so that `modules.wuyun` arrives as
    // `wuyun_liuqi` and `modules.weather` as `climate`.
    const subScores = Object.entries(SUB_SCORES[key]).map(([name, module]) => [name, modules[module]]);
    return {
      score,
      grade: gradeOf(score),
      sub_scores: Object.fromEntries(subScores),
      conclusion: say(CONCLUSIONS[key][score >= STEADY ? 0 : 1]),
    };
  };
  return {
    current: { ...state, value, level: say(level) },
    life_index: {
      life_index: value,
      grade: gradeOf(value),
      grade_label: level,
      component_scores: state,
      weights: WEIGHTS,
    },
    jing_qi_shen: {
      ...state,
      jing_breakdown: shares.jing,
      qi_breakdown: shares.qi,
      shen_breakdown: shares.shen,
      balance_analysis: balanceOf(state, say),
    },
    formulas: {
      jing: formulaOf('jing', say),
      qi: formulaOf('qi', say),
      shen: formulaOf('shen', say),
      lvi: `LVI = ${PARTS.map((part) => `${say(PART_NAMES[part])}×${percent(WEIGHTS[part])}`).join(' + ')}`,
    },
    tian: { ...talent('tian'), details: innateOf(person, say) },
    di: talent('di'),
    ren: talent('ren'),
    classics: say('《黄帝内经·素问》《灵枢·阴阳二十五人》'),
  };
}

/**
 * Expects a share between 0 and 1 and shows it in whole percent, so 0.35 becomes 35%. As each
 * share is rounded alone, the figures in a formula need not add up to exactly 100.
 */
const percent = (share: number) => `${Math.round(share * FULL)}%`;

/** What each part counts in the index, asked of the index itself. */
const WEIGHTS = Object.fromEntries(
  PARTS.map((part) => {
    // Sets one part to 100 and the others to 0, so that a weighted sum returns that part's weight
    // times 100. If `weightedLife` gave 40 here, the weight would be 0.4. This holds only while
    // the index is a plain weighted sum without a constant.
    const alone = { jing: 0, qi: 0, shen: 0, [part]: FULL };
    return [part, weightedLife(alone) / FULL];
  }),
) as Record<LifePart, number>;

/**
 * Reads the talent weights from `TALENTS_OF_PART`, so a change to that table shows up in the text
 * without an edit here.
 */
const formulaOf = (part: LifePart, say: Say) =>
  say('{shares} × 各自得分', {
    shares: Object.entries(TALENTS_OF_PART[part])
      .map(([talent, weight]) => `${say(TALENT_NAMES[talent as Talent])} ${percent(weight)}`)
      .join(' · '),
  });

const CARE: Record<LifePart, string> = {
  jing: '早睡一小时，少熬夜，饮食添一点黑豆和核桃。',
  qi: '三餐吃热的，饭后慢走，别一口气做完所有事。',
  shen: '午间闭目一刻，睡前放下手机，让心安静下来。',
};

function balanceOf(state: LifeState, say: Say) {
  // `weakest` counts only when the parts are not even; otherwise neither its name nor its care is
  // shown.
  const { score, weakest, isEven } = balanceOfTreasures(state);
  return {
    type: isEven ? '三者相当' : `${PART_NAMES[weakest]}偏低`,
    balance_score: score,
    suggestion: say(isEven ? '三项相差不大，步子一致，守住现在的作息。' : CARE[weakest]),
  };
}

/** Nothing, where the hour of birth is not known. */
function innateOf(person: Person, say: Say): InnateDetails {
  const birth = parseBirthText(person.birthTime ?? '');
  // Without an hour there is no fourth pillar to rely on, so the whole record stays empty rather
  // than partly guessed.
  if (!birth?.hasTime) return {};
  const moment = new Date(birth.iso);
  const chart = calcBazi(moment);
  const { year, month, day, hour } = chart.pillars;
  // Without an inquiry the list is empty, which leaves the constitution scores empty and the
  // dominant one undefined. The dominant one is simply the first entry, so it depends on the order
  // of the report.
  const tendencies = latestInquiry(person.own)?.report.nineConstitutions ?? [];
  // The total turns counts into percentages: 2 out of 8 gives 25.
  const all = Object.values(chart.elements).reduce((sum, count) => sum + count, 0);
  return {
    genetic: {
      status: '已分析',
      constitution_scores: Object.fromEntries(tendencies.map(({ name, percent: share }) => [name, share])),
      dominant_constitution: tendencies.at(0)?.name,
    },
    bazi: { year: year.label, month: month.label, day: day.label, hour: hour.label },
    wuxing_energy: Object.fromEntries(
      Object.entries(chart.elements).map(([element, count]) => [element, (count / all) * FULL]),
    ),
    dominant_wuxing: chart.dominant,
    yinyang_ratio: yinYangOf(chart),
    yinyang25: typeOf(moment, chart, say),
  };
}

function yinYangOf({ pillars }: BaziChart) {
  // Takes the stem and the branch of each pillar as positions in their cycles, because yin and
  // yang alternate along both: even positions, counted from 0, are yang.
  const places = Object.values(pillars).flatMap(({ stem, branch }) => [
    STEMS.indexOf(stem),
    BRANCHES.indexOf(branch),
  ]);
  const yang = Math.round((places.filter((place) => place % 2 === 0).length / places.length) * FULL);
  // Yin is taken as the remainder, not rounded on its own, so the pair adds up to 100. With 5 yang
  // places out of 8, yang is 63 and yin 37; rounding both would give 63 and 38.
  return { yang, yin: FULL - yang };
}

function typeOf(moment: Date, { elements, dominant }: BaziChart, say: Say): InnateDetails['yinyang25'] {
  // `hasHour` can be fixed to true because `innateOf` has already returned for births without an
  // hour.
  const { type } = bornTypeOf(moment, { hasHour: true });
  const { tone, physique } = ELEMENT_TEXTS[type.element];
  // The highest count among the elements other than the dominant one; the empty array removes the
  // dominant one from the list.
  const next = Math.max(
    ...Object.entries(elements).flatMap(([element, count]) => (element === dominant ? [] : count)),
  );
  // With counts of 4 and 2 the confidence is 4 / 6, about 0.67; a tie gives 0.5, the lowest value
  // while `dominant` really has the highest count. The first `physique` entry serves as the colour
  // and the next three as the physical traits.
  return {
    display_name: say(type.fullName),
    type: say(`${type.element}形之人`),
    // The further the strongest element is ahead of the next, the surer the type.
    confidence: elements[dominant] / (elements[dominant] + next),
    description: {
      physical: physique.slice(1, 4).map(({ value }) => say(value)),
      color: say(physique[0].value),
      sound: say(tone),
    },
  };
}
