import { passage } from '@/i18n/joined';
import { type BaziPillar } from '@/almanac/pillars';
import { sayOfTypes } from '../archive/temperaments/sayOfTypes';
import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { buildWuyunModel } from '@/almanac/movementsAndQi';
import { bornTypeOf } from '../archive/bornType';
import { currentType } from '../archive/constitution';
import { classicOf, elementColor, personaFor } from '../reckoning/persona';
import type { Profile } from '../archive/profile';
import { signedIn } from '../archive/signedIn';
import { gateFor } from '../advice/gate';
import { personOf } from '../person/person';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { birthWords } from '../reckoning/birthWords';
import { compareTypes } from '../reckoning/birthComparison';
import { patternOf, tenGodOf } from '../reckoning/birthPattern';
import { luckCyclesOf, sunTimeNote, yearInForce } from '../reckoning/luckCycles';

const YANG_STEMS = '甲丙戊庚壬';
const PILLARS = { year: '年柱', month: '月柱', day: '日柱', hour: '时柱' } as const;

/** What somebody with little of an element finds hard. */
const WEAKNESSES: Record<FiveElement, readonly string[]> = {
  木: ['开头慢', '容易紧绷'],
  火: ['热情来得慢', '怕冷'],
  土: ['不易安定', '三餐不准'],
  金: ['不善拒绝', '边界不清'],
  水: ['续航不足', '睡得浅'],
};

export default {
  /** What the birth chart says, and how the user of today stands to it. */
  'GET /profile'(call) {
    const own = signedIn(call, '请先登录后查看天生气质');
    const { birth_time = '', birth_region = '', gender = '' } = own.one<Profile>('profile').read() ?? {};
    const birth = parseBirthText(birth_time);
    if (!birth?.hasTime) return refuse(400, '请先在个人资料里补全出生日期和时辰');

    const born = new Date(birth.iso);
    const chart = calcBazi(born);
    const { dayMaster, dayMasterElement, dominant, weakest, pillars } = chart;
    const { wangShuai, ...reading } = patternOf(chart);
    const { xiYongShen, jiShen } = reading.patternParts;
    const total = Object.values(chart.elements).reduce((sum, count) => sum + count, 0);
    const energy = ELEMENTS.map((element) => ({
      element,
      value: Math.round((chart.elements[element] / total) * 100),
      color: elementColor(element),
    }));
    const innate = bornTypeOf(born, { hasHour: true }).type;
    const persona = personaFor(innate, { gate: gateFor(personOf(own)) });
    const current = currentType(own);
    const say = sayOfTypes(call);

    const pillar = (key: keyof typeof PILLARS) => {
      const { label, stem, branch, stemElement, branchElement }: BaziPillar = pillars[key];
      return {
        label: PILLARS[key],
        ganZhi: label,
        gan: stem,
        zhi: branch,
        wuxing: stemElement + branchElement,
        shishen: key === 'day' ? '日主' : tenGodOf(dayMaster, stem),
        colors: [elementColor(stemElement), elementColor(branchElement)],
      };
    };
    return {
      bazi: {
        pillars: [pillar('year'), pillar('month'), pillar('day'), pillar('hour')],
        ...reading,
        ...birthWords(chart, say),
        ...(/[男女]/.test(gender) && { dayun: luckCyclesOf(born, { isMale: gender === '男', say }) }),
        liunian: yearInForce(new Date()),
        trueSolarNote: sunTimeNote(born, birth_region, say),
      },
      riZhu: {
        stem: dayMaster,
        wuxing: dayMasterElement,
        yinYang: YANG_STEMS.includes(dayMaster) ? '阳' : '阴',
        wangShuai,
        xiYongShen,
        jiShen,
      },
      dominantWuxing: dominant,
      innateConstitution: persona,
      innateWuxingEnergy: energy,
      innateFeatures: {
        advantages: innate.trait.split('、'),
        weaknesses: WEAKNESSES[weakest],
        healthTendency: innate.tendency.split('、'),
      },
      ...(current && { comparison: compareTypes(innate, energy, current) }),
      wisdom: passage(say, [say(persona.aphorism), say('命盘只说底子，日子怎么过，还在自己手里。')]),
      classicFull: classicOf(innate.element, say),
      wuyunYear: say('{year}年 · {movement}', {
        year: pillars.year.label,
        movement: buildWuyunModel(pillars.year.label).suiYunText,
      }),
      shareText: '我在澄岚看到了自己的先天命格，你也来看看？',
    };
  },
} satisfies Area;
