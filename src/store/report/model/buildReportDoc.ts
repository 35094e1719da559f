import { ageAt, spokenAge } from '@/almanac/age';
import { twoDigits } from '@/almanac/clock';
import { isFit } from '@/hearing/unfit/unfitFor';
import { bmiOf } from '@/store/customers/archive/customer';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import type { BaziChart } from '@/almanac/baziChart';
import { currentTerm } from '@/almanac/solarTerms';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { NO_PLAN_NOTE, NOTICE, PARTIAL_PLAN_NOTE } from '../content/paragraphs';
import { PROFILES } from '../content/profiles/profiles';
import { REFS } from '../content/references';
import { caredFor } from './caredFor';
import { isChild, isSmallChild, traitsOfCustomer } from './ageOfLife';
import { advisedChild, childPlan, FOR_ADULTS, notedOfChild } from './childPlan';
import { completeInquiry } from './completeInquiry';
import { dietOf, fittingAdvice, fittingProfile } from './dietFit';
import { buildEvidence } from './evidence';
import { buildEcg, buildRhythms } from './heartGauges';
import { buildConstitutionInsight } from './insight';
import { executionOf, lifestyleOf } from './lifestyle';
import { placeEffects } from './placeRules';
import { pressingReadings } from './pressingReadings';
import type {
  ReportAnalysis,
  ReportBazi,
  ReportDoc,
  ReportDocInput,
  ReportMeta,
  ReportSigns,
  ReportVital,
  ReportYinYang,
} from './reportDoc';
import { burdenOf, diseaseProbs, diseaseRisks, symptomProbs } from './risks';
import { generalRows, inspectionOf, pulseOf } from './signRows';
import { assessSleep } from './sleep';
import { analysisOf, overviewOf, symptomOf } from './stateTexts';
import { underCare } from './underCare';
import { unfitOf, weighed } from './unfitOf';
import { buildWellness6 } from './wellnessPlan';

type Inquiry = StoreInquiryReport | null;

/** One visit as the complete content of its printed report. Whatever is missing has its stated fallback. */
export function buildReportDoc(input: ReportDocInput, now = new Date()): ReportDoc {
  const { customer, bazi, captured, geo = null, sky = null, shots = [] } = input;
  const pulse = input.pulse ?? null;
  const ring = input.ring ?? null;
  const isSmall = isSmallChild({ age: ageAt(customer.birth, now) });
  const found = input.llm && !isSmall ? completeInquiry(input.llm) : null;

  const baziKnown = !isSmall && bazi.dayMaster !== '—' && bazi.constitution !== '未提供';
  const profile = baziKnown ? PROFILES[bazi.weakest] : null;
  const unfit = unfitOf(customer, found, now);
  const isExpecting = unfit.grounds.includes('怀孕');
  const meta = { ...metaOf(customer, new Date(input.report.at || now), now), isExpecting };
  const isAdult = !isChild(meta);
  const excluded = [...unfit.foods, ...unfit.strains, ...(isAdult ? [] : FOR_ADULTS)];
  // Without a verdict it tells no more than what somebody cannot have.
  const inquiry = found?.syndromeMain ? fittingAdvice(found, { ...unfit, strains: excluded }) : null;
  // Nobody who is expecting is too heavy, nor who may be.
  const isWeighed = isAdult && !isExpecting && !unfit.untold.includes('怀孕或哺乳');
  const bmi = isWeighed ? bmiOf(customer) : null;
  const hasData =
    inquiry !== null ||
    Object.values(captured).some(Boolean) ||
    pulse !== null ||
    ring !== null ||
    bmi !== null;

  const special = assessSleep(ring);
  const insight = buildConstitutionInsight({ customer, bazi, llm: inquiry, strains: unfit.strains, isAdult });

  const { element, cared, leaning, isFound } = caredFor(profile, inquiry);
  // Her checks have days of their own: no date of birth tells her that one can wait.
  const grounds = profile &&
    isAdult &&
    !isExpecting &&
    hasData && {
      profile,
      gender: meta.gender,
      age: meta.age,
      told: unfit.grounds,
      burden: burdenOf(meta.age, bmi, ring, special.score),
      hasInquiry: inquiry !== null,
      measured: bmi !== null || ring !== null,
    };
  const diseases = grounds ? diseaseRisks(grounds) : [];

  const analysis = analysisOf(profile, inquiry);
  const diet = dietOf({ inquiry, profile: cared, advice: placeAdvice(geo, analysis), unfit });
  const fitting = cared && fittingProfile(cared, diet);

  const symptom = symptomOf(customer, profile, inquiry);
  const face = inspectionOf(inquiry?.faceSigns ?? [], (captured.face && profile?.face) || []);
  const tongue = inspectionOf(inquiry?.tongueSigns ?? [], (captured.tongue && profile?.tongue) || []);
  const hand = inspectionOf(inquiry?.handSigns ?? [], []);
  const [ecg, rhythms] = [
    buildEcg(ring, pulse, traitsOfCustomer(meta, unfit.grounds)),
    buildRhythms(pulse, { isAdult }),
  ];
  const signs: ReportSigns = {
    faceCaptured: captured.face,
    tongueCaptured: captured.tongue,
    face: face.rows,
    tongue: tongue.rows,
    hand: hand.rows,
    handCaptured: hand.rows.length > 0,
    faceSource: face.source,
    tongueSource: tongue.source,
    handSource: hand.source,
    pulse: pulseOf(pulse),
    ecg: isAdult ? ecg : ecg.map(notedOfChild),
    rhythms: isAdult ? rhythms : rhythms.map(notedOfChild),
    general: generalRows(customer, { bmi, isWeighed, age: meta.age }),
    symptom,
    diseases,
  };

  const mayLoseWeight = isFit('减重', unfit.strains);
  const symptoms = hasData
    ? symptomProbs({
        sleep: special.score,
        ring,
        llm: inquiry,
        bmi: mayLoseWeight ? bmi : null,
        age: meta.age,
      })
    : [];
  const plan = buildWellness6({
    element: element ?? bazi.weakest,
    profile: fitting,
    leaning,
    diet,
    strains: unfit.strains,
    llm: inquiry?.wellness ?? null,
    context: {
      xiYong: isFound ? undefined : customer.innate?.xiYong,
      term: currentTerm(now).name,
      vital: { hr: pulse?.rate ?? ring?.hr },
    },
  });

  return {
    elements5: bazi.elements,
    geo,
    sky,
    bazi: baziKnown ? pillarsOf(bazi) : null,
    meta,
    element: bazi.weakest,
    baziKnown,
    told: found?.health ?? '',
    underCare: underCare(customer, found, now),
    untold: unfit.untold,
    answered: found?.meta.answeredCount,
    pressing: pressingReadings({ ring, pulse, bmi: weighed(customer, now) }, meta, unfit.grounds),
    vital: vitalOf(inquiry),
    yinYang: yinYangOf(inquiry),
    planNote: baziKnown ? '' : inquiry ? PARTIAL_PLAN_NOTE : NO_PLAN_NOTE,
    overview: overviewOf(symptom.chief, profile, inquiry, diseases),
    special,
    signs,
    analysis,
    constitutionInsight: insight,
    shots,
    probSymptoms: isAdult ? symptoms : symptoms.map((one) => ({ ...one, watch: advisedChild(one.watch) })),
    probDiseases: grounds ? diseaseProbs(grounds) : [],
    wellness6: isAdult ? plan : childPlan(plan),
    evidence: buildEvidence({
      baziKnown,
      chartFromArchive: isArchiveChart(customer, bazi),
      shots,
      hasPulse: pulse !== null,
      hasRing: [ring?.hr, ring?.hrv, ring?.spo2, ring?.temp].some((value) => value != null),
      hasLlm: inquiry !== null,
      hasNine: insight.nine.confidence !== '低',
    }),
    execution: executionOf(isAdult ? fitting : null, unfit.strains),
    lifestyle: lifestyleOf(fitting, inquiry, unfit.strains),
    excluded,
    notice: NOTICE,
    refs: REFS,
  };
}

const placeAdvice = (geo: ReportDoc['geo'], { pattern, constitution }: ReportAnalysis): string[] =>
  geo
    ? placeEffects({ geo, pattern: pattern.name, constitution: constitution.name }).map(
        ({ response }) => response,
      )
    : [];

/** 16 digits: the local time to the second, then the last four of the milliseconds. */
export function reportNo(at: number): string {
  const time = new Date(at);
  const parts = [
    time.getFullYear() % 100,
    time.getMonth() + 1,
    time.getDate(),
    time.getHours(),
    time.getMinutes(),
    time.getSeconds(),
  ];
  return parts.map(twoDigits).join('') + String(Math.abs(at) % 10000).padStart(4, '0');
}

function metaOf(customer: VirozaCustomer, at: Date, now: Date): ReportMeta {
  return {
    no: reportNo(at.getTime()),
    name: customer.name || '未命名客户',
    gender: customer.gender.trim(),
    age: ageAt(customer.birth, now),
    spokenAge: spokenAge(customer.birth, now),
    date: `${at.getFullYear()}年${at.getMonth() + 1}月${at.getDate()}日`,
  };
}

const pillarsOf = ({
  pillars,
  dayMaster,
  dayMasterElement,
  dominant,
  weakest,
  term,
}: BaziChart): ReportBazi => ({
  year: pillars.year.label,
  month: pillars.month.label,
  day: pillars.day.label,
  hour: pillars.hour.label,
  dayMaster,
  dayMasterElement,
  dominant,
  weakest,
  term,
});

function isArchiveChart({ innate }: VirozaCustomer, { pillars }: BaziChart): boolean {
  const shown = [pillars.year, pillars.month, pillars.day, pillars.hour];
  return (
    Boolean(innate?.available) && shown.every(({ label }, i) => innate?.pillars[i]?.ganZhi.trim() === label)
  );
}

function vitalOf(inquiry: Inquiry): ReportVital | null {
  const jing = inquiry?.jing.score ?? null;
  if (!inquiry || jing === null) return null;
  const { qi, shen, lifeIndex } = inquiry;
  return { jing, qi: qi.score ?? 0, shen: shen.score ?? 0, life: lifeIndex || null };
}

function yinYangOf(inquiry: Inquiry): ReportYinYang | null {
  const yinYang = inquiry?.yinYang;
  return yinYang ? { ...yinYang, yin: yinYang.yin ?? 0, yang: yinYang.yang ?? 0 } : null;
}
