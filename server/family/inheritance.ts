import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { fieldsOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { constitutionLabel } from '../archive/constitution';
import { SPOUSE_RELATION, type Person } from '../archive/family';
import { toldBy } from '../archive/told';

const STRENGTHS: Record<FiveElement, string> = {
  木: '生发有力',
  火: '热情明快',
  土: '稳重能容',
  金: '利落果断',
  水: '沉静内敛',
};

/** What a family does well to mind when an element is short in most of them. */
const SHORTAGES: Record<FiveElement, string> = {
  木: '一家人木气都不算多，久坐容易提不起劲，每天一起出门走一走最见效。',
  火: '一家人火气都不算多，手脚容易凉，早晨晒晒太阳、晚上泡泡脚都合适。',
  土: '一家人土气都不算多，脾胃容易累，三餐定时、少吃生冷对谁都好。',
  金: '一家人金气都不算多，换季时咽喉和皮肤先受影响，多喝温水、按时开窗。',
  水: '一家人水气都不算多，熬夜后恢复得慢，约好一个全家熄灯的时间。',
};

/** What the members of a family have in common, and what may pass from one to another. */
export function inheritanceOf(people: readonly Person[]) {
  const shows = (item: string) => people.filter(({ hides }) => !hides?.includes(item));
  const charts = shows('wuxing').flatMap(({ name, birthTime = '' }) => {
    const birth = parseBirthText(birthTime);
    return birth?.hasTime ? [{ name, elements: sharesOf(calcBazi(new Date(birth.iso)).elements) }] : [];
  });
  return {
    wuxingMatrix: charts.map(({ name, elements }) => {
      const peak = strongestOf(elements);
      return { name, values: ELEMENTS.map((element) => elements[element]), peak, peakLabel: STRENGTHS[peak] };
    }),
    summary: charts.length
      ? SHORTAGES[shortestIn(charts.map(({ elements }) => elements))]
      : '补全家人的出生时间后，就能看到一家人的五行强弱。',
    constitutionDist: constitutionsAmong(shows('constitution')),
    historyLinks: linksBetween(people),
  };
}

type Shares = Record<FiveElement, number>;

function sharesOf(counts: Shares): Shares {
  const all = Object.values(counts).reduce((sum, count) => sum + count, 0);
  const shares = ELEMENTS.map((element) => [element, Math.round((counts[element] / all) * 100)]);
  return Object.fromEntries(shares);
}

const strongestOf = (shares: Shares) => [...ELEMENTS].sort((a, b) => shares[b] - shares[a])[0];

function shortestIn(all: readonly Shares[]): FiveElement {
  const sum = (element: FiveElement) => all.reduce((total, shares) => total + shares[element], 0);
  return [...ELEMENTS].sort((a, b) => sum(a) - sum(b))[0];
}

function constitutionsAmong(people: readonly Person[]) {
  const counts = new Map<string, number>();
  for (const { birthTime = '', own } of people) {
    const label = constitutionLabel(own, birthTime);
    if (label) counts.set(label, (counts.get(label) ?? 0) + 1);
  }
  return [...counts].map(([name, count]) => ({ name, count })).sort((a, b) => b.count - a.count);
}

const CHILD = /儿子|女儿/;
const MOST_LINKS = 6;

const CARE: readonly (readonly [disease: RegExp, advice: string])[] = [
  [/高血压|冠心|心力|脑卒中|中风|血管/, '宜每周量一次血压'],
  [/糖尿|血糖/, '宜每年查一次空腹血糖'],
  [/血脂|脂肪肝|痛风|尿酸/, '宜每年查一次血脂和尿酸'],
  [/癌|瘤/, '宜早些与医生商量筛查'],
  [/骨质/, '宜多晒太阳、吃够钙'],
  [/哮喘|肺|鼻炎|过敏/, '宜在换季时护好口鼻'],
  [/肾/, '宜少盐，每年查一次尿常规'],
  [/精神|抑郁|焦虑/, '宜睡足，有心事早些说出来'],
];

/** Illnesses that run in the blood: from the elder to whoever comes after them. */
function linksBetween(people: readonly Person[]) {
  const own = people.find(({ isSelf }) => isSelf);
  const children = people.filter(({ relation }) => CHILD.test(relation)).map(({ relation }) => relation);
  const told = fieldsOf(own && toldBy(own.own, 'family').read());
  const heard = told.hasFamilyDisease
    ? recordsOf(told.customFamilyDiseases).map((one) => ({
        from: textOf(one.relation),
        disease: textOf(one.name).trim(),
        to: ['本人'],
      }))
    : [];
  const kept = people.flatMap(({ relation, isSelf, own: records }) => {
    if (CHILD.test(relation)) return [];
    const to = isSelf || SPOUSE_RELATION.test(relation) ? children : ['本人'];
    return diseasesIn(toldBy(records, 'past').read()).map((disease) => ({ from: relation, disease, to }));
  });
  const links = [...kept, ...heard]
    .filter(({ from, disease }) => from && disease)
    .flatMap(({ from, disease, to }) =>
      to.map((heir) => ({ from, disease, to: heir, advice: careFor(disease) })),
    );
  return [...new Map(links.map((link) => [`${link.from} ${link.disease} ${link.to}`, link])).values()].slice(
    0,
    MOST_LINKS,
  );
}

function diseasesIn(past: unknown): string[] {
  const { hasDisease, diseaseList, customDiseases } = fieldsOf(past);
  if (!hasDisease) return [];
  return [...textsOf(diseaseList), ...recordsOf(customDiseases).map(({ name }) => textOf(name).trim())];
}

const careFor = (disease: string) => CARE.find(([signs]) => signs.test(disease))?.[1] ?? '体检时宜告诉医生';
