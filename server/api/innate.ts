import { type BaziChart, calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { constitution25, INNATE_KEY_BY_ELEMENT } from '@/almanac/constitutions25';
import { ELEMENTS } from '@/almanac/fiveElements';
import { currentType } from '../archive/constitution';
import { elementColor, personaOf } from '../archive/persona';
import { signedIn } from '../archive/signedIn';
import type { Area } from '../core/area';
import type { Profile } from '../archive/profile';
import { refuse } from '../core/refuse';

const YANG_STEMS = '甲丙戊庚壬';

export default {
  /** What the birth chart says, and how the user of today stands to it. */
  'GET /profile'(call) {
    const own = signedIn(call, '请先登录后查看天生气质');
    const birth = parseBirthText(own.one<Profile>('profile').read()?.birth_time ?? '');
    if (!birth?.hasTime) return refuse(400, '请先在个人资料里补全出生日期和时辰');
    const chart = calcBazi(new Date(birth.iso));
    const total = Object.values(chart.elements).reduce((sum, count) => sum + count, 0);
    const innate = constitution25(INNATE_KEY_BY_ELEMENT[chart.dominant])!;
    const persona = personaOf(innate);
    const current = currentType(own);
    return {
      innateConstitution: { ...persona, element: innate.element },
      bazi: {
        dayAnalysis: `日主${chart.dayMaster}${chart.dayMasterElement}，${strengthOf(chart)}`,
        pattern: chart.constitutionNote,
      },
      riZhu: {
        stem: chart.dayMaster,
        wuxing: chart.dayMasterElement,
        yinYang: YANG_STEMS.includes(chart.dayMaster) ? '阳' : '阴',
        wangShuai: strengthOf(chart),
      },
      dominantWuxing: chart.dominant,
      innateWuxingEnergy: ELEMENTS.map((element) => ({
        element,
        value: Math.round((chart.elements[element] / total) * 100),
        color: elementColor(element),
      })),
      innateFeatures: { advantages: innate.trait.split('、') },
      ...(current && { comparison: compare(innate, current) }),
      wisdom: `${persona.aphorism}命盘只说底子，日子怎么过，还在自己手里。`,
    };
  },
} satisfies Area;

/** How much of the chart is the day master's own element. */
const strengthOf = ({ elements, dayMasterElement }: BaziChart) =>
  elements[dayMasterElement] >= 3 ? '身强' : '身弱';

type Type = NonNullable<ReturnType<typeof currentType>>;

function compare(innate: Type, current: Type) {
  const apart = Math.abs(ELEMENTS.indexOf(innate.element) - ELEMENTS.indexOf(current.element));
  // On a circle of five nothing is further away than two.
  const steps = Math.min(apart, ELEMENTS.length - apart);
  const [matchScore, matchLevel, interpretation] = (
    [
      [92, '很合', '现在的你和天生的底子是一路的，照着自己的节奏过就好。'],
      [74, '相生', `这些年的日子把你往${current.element}上带了一点，两边是相生的，不用改，留意别太累。`],
      [
        56,
        '有距离',
        `底子是${innate.element}，现在过成了${current.element}的样子，多半是环境要求的。给自己留一点从前喜欢的事。`,
      ],
    ] as const
  )[steps];
  const { name, element } = current;
  return {
    currentConstitution: { name, title: current.fullName, element },
    matchScore,
    matchLevel,
    interpretation,
  };
}
