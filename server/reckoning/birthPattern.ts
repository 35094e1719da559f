import type { BaziChart } from '@/almanac/baziChart';
import { CONTROLS, ELEMENTS, FIVE_ELEMENTS, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import { BRANCHES, pillarOf, STEMS } from '@/almanac/pillars';

/** How a stem stands to the day master: the names for one of its own polarity and for one of the other. */
const TEN_GODS: readonly (readonly [alike: string, other: string])[] = [
  ['比肩', '劫财'],
  ['食神', '伤官'],
  ['偏财', '正财'],
  ['七杀', '正官'],
  ['偏印', '正印'],
];

const STEM_ELEMENT = (stem: string) => pillarOf(STEMS.indexOf(stem)).stemElement;
const isYang = (stem: string) => STEMS.indexOf(stem) % 2 === 0;

export function tenGodOf(dayMaster: string, stem: string): string {
  const [own, other] = [dayMaster, stem].map((one) => ELEMENTS.indexOf(STEM_ELEMENT(one)));
  const names = TEN_GODS[(other - own + ELEMENTS.length) % ELEMENTS.length];
  return names[isYang(dayMaster) === isYang(stem) ? 0 : 1];
}

/** The stem that a branch holds above all, from 子 on. */
const MAIN_STEMS = '癸己甲乙戊丙丁己庚辛戊壬';

function patternName(dayMaster: string, monthBranch: string): string {
  const god = tenGodOf(dayMaster, MAIN_STEMS[BRANCHES.indexOf(monthBranch)]);
  switch (god) {
    case '正财':
    case '偏财':
      return '财格';
    case '正印':
    case '偏印':
      return '印绶格';
    case '比肩':
      return '建禄格';
    case '劫财':
      return isYang(dayMaster) ? '阳刃格' : '月劫格';
    default:
      return `${god}格`;
  }
}

const STRENGTHS = [
  { from: 0.7, name: '极旺' },
  { from: 0.5, name: '偏旺' },
  { from: 0.25, name: '偏弱' },
  { from: 0, name: '极弱' },
];

/** Cold or warm, damp or dry, from the 子 month on. */
const CLIMATES = [
  ['偏寒', '偏湿'],
  ['偏寒', '偏湿'],
  ['偏寒', '适中'],
  ['中和', '适中'],
  ['中和', '偏湿'],
  ['偏热', '适中'],
  ['偏热', '偏燥'],
  ['偏热', '偏燥'],
  ['中和', '偏燥'],
  ['中和', '偏燥'],
  ['中和', '偏燥'],
  ['偏寒', '偏湿'],
];
/** What a month of one kind is short of. */
const REMEDY: Readonly<Record<string, FiveElement>> = { 偏寒: '火', 偏热: '水' };

const SOURCES = {
  扶抑: '《子平真诠评注》论用神 / 论用神配气候得失 / 论相神紧要 / 论十干得时不旺失时不弱',
  调候: '《穷通宝鉴》四时五行宜忌（《子平真诠评注》节录）',
};

/** The pattern of a birth chart, and which elements do its day master good. */
export function patternOf({ dayMaster, dayMasterElement: own, elements, pillars }: BaziChart) {
  const mother = ELEMENTS.find((element) => GENERATES[element] === own)!;
  const ruler = ELEMENTS.find((element) => CONTROLS[element] === own)!;
  const all = Object.values(elements).reduce((sum, count) => sum + count, 0);
  const support = (elements[own] + elements[mother]) / all;
  const isStrong = support >= 0.5;
  const strength = STRENGTHS.find(({ from }) => support >= from)!.name;

  const month = pillars.month.branch;
  const [assessment, dryWet] = CLIMATES[BRANCHES.indexOf(month)];
  const remedy = REMEDY[assessment];
  const method = remedy ? '调候' : '扶抑';
  // A strong one is eased by what it feeds and what it rules, a weak one carried by its mother and its like.
  const [good, bad] = isStrong
    ? [
        [GENERATES[own], CONTROLS[own]],
        [own, mother],
      ]
    : [
        [mother, own],
        [ruler, CONTROLS[own]],
      ];
  const xiYongShen = [...new Set([...(remedy ? [remedy] : []), ...good])].slice(0, 2);
  const jiShen = bad.filter((element) => !xiYongShen.includes(element));
  const geJu = patternName(dayMaster, month);
  const directionsOf = (list: readonly FiveElement[]) =>
    list.map((element) => FIVE_ELEMENTS[element].direction).filter((direction) => direction !== '中');
  const season = remedy
    ? `时令${assessment}，先取${remedy}调和寒暖`
    : `寒暖适中，以${isStrong ? '泄耗' : '生扶'}为主`;
  return {
    wangShuai: isStrong ? '身强' : '身弱',
    patternParts: { geJu, strength, method, xiYongShen, jiShen },
    climate: { assessment, dryWet },
    luckyDirections: directionsOf(xiYongShen),
    avoidDirections: directionsOf(jiShen),
    xiYongSources: remedy ? [SOURCES.调候, SOURCES.扶抑] : [SOURCES.扶抑],
    xiYongReason: `日主${dayMaster}${own}生于${month}月，得助${Math.round(support * 100)}%，为${strength}；${season}，故喜${xiYongShen.join('、')}，忌${jiShen.join('、')}。`,
  };
}
