import type { InnateProfile } from '@/store/customers/archive/phoneArchive';
import { calcBazi, type BaziChart } from '@/almanac/baziChart';
import { isElement, type FiveElement } from '@/almanac/fiveElements';
import { pillarFromGanZhi, type BaziPillar } from '@/almanac/pillars';

/** The constitution of a customer whom nobody has judged yet. */
export const UNJUDGED = '待辨证';

const NO_PILLAR: BaziPillar = { stem: '—', branch: '', label: '—', stemElement: '土', branchElement: '木' };

/** Stands for the chart of a customer whose birth is not known: nothing is reckoned from a guess. */
export function blankBazi({ isTimeKnown }: { isTimeKnown: boolean }): BaziChart {
  return {
    pillars: { year: NO_PILLAR, month: NO_PILLAR, day: NO_PILLAR, hour: NO_PILLAR },
    dayMaster: '—',
    dayMasterElement: '土',
    elements: { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 },
    dominant: '土',
    weakest: '土',
    constitution: '未提供',
    constitutionNote: isTimeKnown
      ? 'APP 档案未提供出生时刻，本次不排八字。'
      : 'APP 档案只提供了出生日期，缺出生时刻，本次不排八字。',
    advice: '请在澄岚 APP 档案中补充准确出生时刻后重新授权，或在门店手动建档。',
    term: '—',
    shichenBranch: '—',
  };
}

/** The chart of a birth whose date alone is known. */
export function provisionalBazi(birth: Date): BaziChart {
  const noon = new Date(birth.getFullYear(), birth.getMonth(), birth.getDate(), 12);
  return {
    ...calcBazi(noon),
    constitutionNote:
      '出生时刻未提供：年/月/日三柱按出生日期真实排盘，时柱暂按午时（12:00）计，仅供参考；请店员补上准确出生时刻（或在澄岚 APP 补充并重新授权），时柱才准。',
  };
}

type Archived = { innate?: InnateProfile | null; constitution: string };

/** The chart of the customer's authorised archive; what that leaves open comes from `reckoned`. */
export function baziFromArchive(customer: Archived, reckoned: BaziChart): BaziChart | null {
  const archive = customer.innate;
  if (!archive?.available) return null;
  const [year, month, day, hour] = archive.pillars.map(({ ganZhi }) => pillarFromGanZhi(ganZhi));
  if (!year || !month || !day || !hour) return null;

  const elementOr = (text: string, other: FiveElement) => (isElement(text) ? text : other);
  const isBlank = reckoned.dayMaster === '—';
  const isJudged = customer.constitution && customer.constitution !== UNJUDGED;
  return {
    pillars: { year, month, day, hour },
    dayMaster: archive.dayMaster || reckoned.dayMaster,
    dayMasterElement: elementOr(archive.dayElement, reckoned.dayMasterElement),
    elements: elementsFromArchive(archive.energy) ?? reckoned.elements,
    dominant: elementOr(archive.dominant, reckoned.dominant),
    weakest: elementOr(archive.weakest, reckoned.weakest),
    constitution: isJudged ? customer.constitution : reckoned.constitution,
    constitutionNote: '四柱取自已授权的澄岚 APP 档案（含出生地经度的真太阳时校正），镜面不再重算。',
    advice: isBlank ? '命盘直接取其授权档案，镜面不重算；调养按报告六大层面执行。' : reckoned.advice,
    term: reckoned.term,
    shichenBranch: hour.branch,
  };
}

/** Two values say nothing about a balance of five. */
function elementsFromArchive(energy: { element: string; value: number }[]): BaziChart['elements'] | null {
  const known = energy.filter(({ element, value }) => isElement(element) && Number.isFinite(value));
  if (known.length < 3) return null;
  const values = known.map(({ element, value }) => [element, value]);
  return { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0, ...Object.fromEntries(values) };
}
