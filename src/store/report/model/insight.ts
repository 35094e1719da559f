import type { VirozaCustomer } from '@/store/customers/archive/customer';
import type { BaziChart } from '@/almanac/baziChart';
import { CONTROLS, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { constitution25, INNATE_KEY_BY_ELEMENT } from '@/almanac/constitutions25';
import { completeInquiry } from './completeInquiry';
import { fittingPart } from './dietFit';
import { judgeNineConstitution } from './nineConstitution';
import type {
  ConstitutionInsight,
  ConstitutionPair,
  ConstitutionRelation,
  InnateImpact,
  NineConstitutionJudgement,
} from './reportDoc';

const IMPACT_BY_ELEMENT: Readonly<Record<FiveElement, { noun: string; organ: string; emotion: string }>> = {
  木: { noun: '春林', organ: '肝胆、筋目', emotion: '郁怒' },
  火: { noun: '火焰', organ: '心与小肠、血脉', emotion: '亢奋与失眠' },
  土: { noun: '大地', organ: '脾胃、肌肉', emotion: '思虑' },
  金: { noun: '精金', organ: '肺与大肠、皮毛', emotion: '悲忧' },
  水: { noun: '深海', organ: '肾与膀胱、骨髓', emotion: '恐惧与闭藏' },
};

interface InsightInput {
  customer: Pick<VirozaCustomer, 'birth' | 'birthTimeKnown' | 'innate'>;
  bazi: BaziChart;
  llm?: StoreInquiryReport | null;
  /** Patterns of what the customer should not do. */
  strains: readonly string[];
  /** What a type tends to, and what does it good, is told of adults. */
  isAdult: boolean;
}

/** Sets the innate type beside the current one. Without a birth time nothing is read from the chart. */
export function buildConstitutionInsight({
  customer,
  bazi,
  llm,
  strains,
  isAdult,
}: InsightInput): ConstitutionInsight {
  const told = llm && completeInquiry(llm);
  // Who has answered nothing is not called balanced.
  const inquiry = told?.syndromeMain ? told : null;
  const archive = customer.innate;
  const birthTimeKnown =
    Boolean(customer.birth) && customer.birthTimeKnown !== false && bazi.dayMaster !== '—';

  const nine = judgeNineConstitution({
    ...(inquiry && {
      modelName: inquiry.constitution,
      chief: inquiry.chief,
      syndromeMain: inquiry.syndromeMain,
      syndromeMinor: inquiry.syndromeMinor,
      signs: [...inquiry.faceSigns, ...inquiry.tongueSigns, ...inquiry.handSigns],
      yinYang: inquiry.yinYang,
      qi: inquiry.qi.score,
      jing: inquiry.jing.score,
      shen: inquiry.shen.score,
    }),
    // A birth chart adds to what was found, and finds nothing by itself.
    baziDominant: inquiry && birthTimeKnown ? bazi.dominant : undefined,
  });

  const inquiryKey = inquiry?.constitution25Key.trim();
  const archiveKey = archive?.current?.key;
  const typeOf = (key?: string | null) => {
    const type = constitution25(key);
    return type && { ...type, nourish: fittingPart(type.nourish, strains) };
  };
  const current = typeOf(inquiryKey || archiveKey);
  const innate = typeOf(
    archive?.innate?.key || (birthTimeKnown ? INNATE_KEY_BY_ELEMENT[bazi.dominant] : null),
  );
  const related = relation(current?.element, innate?.element);
  const pair: ConstitutionPair = {
    innate,
    current,
    currentSource: inquiryKey ? 'inquiry' : archiveKey ? 'app' : '',
    relation: related.relation,
    relationText: related.text,
  };

  // Before anybody has looked at them, nothing is found of a customer.
  const found = inquiry ? [nineLine(nine, pair)] : [];
  const impact = archive?.available
    ? archiveImpact(archive, pair, found)
    : birthTimeKnown
      ? localImpact(bazi, { pair, found, isAdult })
      : NO_CHART;
  return { pair, nine, impact };
}

/** How the current type's element stands to the innate type's. */
export function relation(
  current?: FiveElement,
  innate?: FiveElement,
): { relation: ConstitutionRelation; text: string } {
  if (!current || !innate)
    return {
      relation: 'unknown',
      text: current
        ? '本次没有出生时刻，暂不作先天-后天对照；九种体质见下节。'
        : '本次未取得后天二十五人判定，暂不作先天-后天对照；九种体质见下节。',
    };
  if (current === innate)
    return {
      relation: 'same',
      text: `同气相应：当前${current}与先天${innate}同属一行，先天底色容易被当下状态放大。`,
    };
  if (GENERATES[current] === innate)
    return {
      relation: 'current_generates_innate',
      text: `当前在滋养先天：${current}生${innate}，当下状态既在补充底子，也在消耗底子。`,
    };
  if (GENERATES[innate] === current)
    return {
      relation: 'innate_generates_current',
      text: `先天在供养当前：${innate}生${current}，底子在托着当下，注意别透支。`,
    };
  if (CONTROLS[current] === innate)
    return {
      relation: 'current_controls_innate',
      text: `当前在制约先天：${current}克${innate}，当下的作息与情绪正在压住先天优势。`,
    };
  if (CONTROLS[innate] === current)
    return {
      relation: 'innate_controls_current',
      text: `先天在约束当前：${innate}克${current}，底子对当下形成约束，宜顺着喜用疏导。`,
    };
  return {
    relation: 'neutral',
    text: `当前${current}与先天${innate}无明显生克，按各自强弱分别调养。`,
  };
}

const nineLine = (nine: NineConstitutionJudgement, pair: ConstitutionPair) =>
  `本次九种体质辅助判定为${nine.primary}（${nine.confidence}把握）；${pair.relationText}`;

function archiveImpact(
  archive: NonNullable<VirozaCustomer['innate']>,
  pair: ConstitutionPair,
  found: readonly string[],
): InnateImpact {
  const { innate } = pair;
  const composed = [
    ...(innate
      ? [`先天以${archive.dominant}行为主，取阴阳二十五人「${innate.fullName}」上格：${innate.trait}。`]
      : []),
    `命盘结构：日主${archive.dayMaster}（${archive.dayElement}）${archive.strength}；` +
      `喜${archive.xiYong.join('、') || '未取定'}，忌${archive.ji.join('、') || '未取定'}。`,
  ];
  return {
    baziKnown: true,
    source: 'archive',
    birthTimeUsed: archive.birthTimeUsed,
    pillars: archive.pillars.map(({ label, ganZhi }) => ({ label, ganZhi })),
    dayMaster: archive.dayMaster,
    dayElement: archive.dayElement,
    strength: archive.strength,
    xiYong: archive.xiYong,
    ji: archive.ji,
    dominant: archive.dominant,
    bullets: [...(archive.impact.length > 0 ? archive.impact : composed), ...found],
    advice: archive.advice,
    note: archive.note || '八字排盘依据出生时刻；先天推演属传统文化解读，非科学结论。',
  };
}

function localImpact(
  bazi: BaziChart,
  { pair, found, isAdult }: { pair: ConstitutionPair; found: readonly string[]; isAdult: boolean },
): InnateImpact {
  const { innate } = pair;
  const { year, month, day, hour } = bazi.pillars;
  const { noun, organ, emotion } = IMPACT_BY_ELEMENT[bazi.dominant];
  return {
    baziKnown: true,
    source: 'local',
    birthTimeUsed: `${year.label}年${month.label}月${day.label}日${hour.label}时`,
    pillars: [
      { label: '年柱', ganZhi: year.label },
      { label: '月柱', ganZhi: month.label },
      { label: '日柱', ganZhi: day.label },
      { label: '时柱', ganZhi: hour.label },
    ],
    dayMaster: bazi.dayMaster,
    dayElement: bazi.dayMasterElement,
    strength: '',
    xiYong: [],
    ji: [],
    dominant: bazi.dominant,
    bullets: [
      ...(innate
        ? [
            `先天以${bazi.dominant}行为主，取阴阳二十五人「${innate.fullName}」上格` +
              (isAdult ? `：${innate.trait}；常见偏向为${innate.tendency}。` : '。'),
          ]
        : []),
      `四柱：${year.label}年 ${month.label}月 ${day.label}日 ${hour.label}时；` +
        `日主${bazi.dayMaster}（${bazi.dayMasterElement}），五行最旺${bazi.dominant}、最弱${bazi.weakest}。`,
      ...found,
      `影响落点：先看${organ}，情绪上留意${emotion}；先天${noun}之象，宜养不宜耗。`,
    ],
    advice: [
      ...(innate && isAdult ? [`先天调养方向：${innate.nourish}。`] : []),
      '四柱由本机按出生时刻排出，不含喜用神与强弱判定。',
      '以上为传统文化与生活方式参考，不构成医学诊断；身体不适请就医。',
    ],
    note: '先天推演属传统文化解读，非科学结论；命盘以 APP 档案为准。',
  };
}

const NO_CHART: InnateImpact = {
  baziKnown: false,
  source: 'local',
  birthTimeUsed: '',
  pillars: [],
  dayMaster: '',
  dayElement: '',
  strength: '',
  xiYong: [],
  ji: [],
  dominant: '',
  bullets: ['出生时刻未提供，先天体质与当前影响不作推演。'],
  advice: ['请店员补全出生时刻，或在澄岚 APP 补全后授权给门店。'],
  note: '缺少出生时刻时，时柱只是暂按午时列出，不据此推演先天体质。',
};
