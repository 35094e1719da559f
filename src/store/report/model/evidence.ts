import { API } from '@/core/config/deployment';
import type { BodyPart, ReportShot } from '@/store/customers/archive/visit';
import type { EvidenceGroup } from './reportDoc';

export interface EvidenceFlags {
  baziKnown: boolean;
  /** The chart is the authorised archive's, which corrects the birth time to true solar time. */
  chartFromArchive: boolean;
  shots: readonly Pick<ReportShot, 'part' | 'signs'>[];
  hasPulse: boolean;
  hasRing: boolean;
  hasLlm: boolean;
  hasNine: boolean;
}

interface Source {
  text: string;
  note: string;
  /** Cited only when the report used this method. */
  needs?: keyof EvidenceFlags;
}

const CLASSICS: readonly Source[] = [
  { text: '《黄帝内经·素问·上古天真论》', note: '养生总纲：食饮有节、起居有常、不妄作劳' },
  { text: '《黄帝内经·素问·四气调神大论》', note: '四时起居与情志调摄的依据' },
  { text: '《黄帝内经·灵枢·阴阳二十五人》', note: '二十五人分类与五行形神差异', needs: 'baziKnown' },
  { text: '《黄帝内经·灵枢·通天》', note: '阴阳五态的性格与体质差异', needs: 'baziKnown' },
  { text: '《黄帝内经·灵枢·本神》', note: '情志与脏腑的关系' },
  { text: '汉·张仲景《金匮要略》', note: '脏腑经络辨证与治未病的思路' },
  { text: '金·李东垣《脾胃论》', note: '脾胃与气血生化' },
  { text: '元·朱丹溪《丹溪心法》', note: '六郁与情志致病' },
  { text: '明·张景岳《景岳全书》', note: '阴阳互根与虚损调养', needs: 'baziKnown' },
  { text: '明·李时珍《本草纲目》', note: '药食同源食材的性味与归经' },
  { text: '明·高濂《遵生八笺》', note: '起居、导引与四时调摄' },
  { text: '清·曹庭栋《老老恒言》', note: '日常起居与睡眠调养' },
];

const MODERN: readonly Source[] = [
  {
    text: '中华中医药学会《中医体质分类与判定》（ZYYXH/T 157—2009）',
    note: '九种体质分类的行业标准',
    needs: 'hasNine',
  },
  { text: '王琦《中医体质学》', note: '九种体质的分类依据与判定维度' },
  { text: '国家体育总局健身气功管理中心《健身气功·八段锦》', note: '导引招式与动作要领' },
  { text: '国家体育总局健身气功管理中心《健身气功·五禽戏》', note: '导引招式与动作要领' },
  { text: '国家体育总局健身气功管理中心《健身气功·六字诀》', note: '六字诀口型与呼吸要领' },
];

const THIS_VISIT: readonly Source[] = [
  { text: '本次脉诊仪三部九候读数', note: '脉率、脉形、脉位、脉律', needs: 'hasPulse' },
  { text: '本次戒指连续体征', note: '心率、HRV、血氧、体温', needs: 'hasRing' },
  { text: '门店 AI 探询三轮问答与综合辨证', note: '证型、兼证、调养建议', needs: 'hasLlm' },
];

/** Those in which something was recognised, such as "面象 3 张、舌象 2 张、手象 4 张". */
function photosRead(shots: EvidenceFlags['shots']): string {
  const names: Record<BodyPart, string> = { face: '面象', tongue: '舌象', hand: '手象' };
  return (Object.keys(names) as BodyPart[])
    .map((part) => ({
      part,
      count: shots.filter((shot) => shot.part === part && shot.signs.length > 0).length,
    }))
    .filter(({ count }) => count > 0)
    .map(({ part, count }) => `${names[part]} ${count} 张`)
    .join('、');
}

const ARCHIVE_CHART = {
  text: '出生时刻八字排盘（含真太阳时校正）',
  note: '日主强弱、喜用忌神、五行能量',
};
const LOCAL_CHART = { text: '出生时刻八字排盘', note: '四柱干支、日主、五行分布' };

/** What the report rests on. It never cites a method that this visit did not use. */
export function buildEvidence(flags: EvidenceFlags): EvidenceGroup[] {
  const used = (sources: readonly Source[]) =>
    sources.filter(({ needs }) => !needs || flags[needs]).map(({ text, note }) => ({ text, note }));
  const chart = flags.chartFromArchive ? ARCHIVE_CHART : LOCAL_CHART;
  const photos = { text: '本次望诊实拍影像与逐张识别结果', note: photosRead(flags.shots) };
  const visit = [...(photos.note ? [photos] : []), ...used(THIS_VISIT), ...(flags.baziKnown ? [chart] : [])];
  return [
    { group: '古籍经方', items: used(CLASSICS) },
    { group: '现代标准与研究', items: used(MODERN) },
    ...(visit.length > 0 ? [{ group: '本次判读依据', items: visit }] : []),
  ];
}

const TCM_ASSETS = `${API}/assets/tcm`;

export const acupointImage = (code: string) => `${TCM_ASSETS}/img/acupoint/acu_${code.toLowerCase()}.webp`;
export const exerciseImage = (code: string) => `${TCM_ASSETS}/img/exercise/${code}.webp`;
export const exerciseVideo = (code: string) => `${TCM_ASSETS}/vid/exercise_dubbed/${code}.mp4`;
