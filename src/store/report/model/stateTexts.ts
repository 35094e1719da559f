import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { writtenTags } from '@/store/customers/archive/toldHealth';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { CHIEF_COMPLAINTS } from '../content/chiefComplaints';
import type { ChiefComplaint } from '../content/chiefComplaints';
import { ANALYSIS_INTRO, REPORT_ADVICE, REPORT_INTRO } from '../content/paragraphs';
import type { ElementProfile } from '../content/profiles/elementProfile';
import type { DiseaseRisk, ReportAnalysis, ReportOverview, ReportSymptom } from './reportDoc';

type Profile = ElementProfile | null;
type Inquiry = StoreInquiryReport | null;

/** The complaint that the customer's tags name. */
export const matchChief = (tags: readonly string[]): ChiefComplaint | undefined =>
  tags
    .map((tag) => CHIEF_COMPLAINTS.find(({ keywords }) => keywords.some((keyword) => tag.includes(keyword))))
    .find(Boolean);

export function symptomOf(customer: VirozaCustomer, profile: Profile, inquiry: Inquiry): ReportSymptom {
  const told = inquiry?.chief;
  const expected = profile?.chief;
  // An explanation must be that of the complaint beside it.
  const known = told ? matchChief([told]) : (matchChief(writtenTags(customer)) ?? expected);
  const isExpected = known !== undefined && known === expected;
  return {
    source: isExpected ? '推导' : told || known ? '实测' : '未采集',
    chief: told || known?.name || '',
    explain: inquiry?.intro || known?.explain || '',
    pathogenesis: inquiry ? syndromeTextOf(inquiry) : isExpected ? expected!.pathogenesis : '',
  };
}

/** The inquiry's reasoning behind its syndrome. */
export function syndromeTextOf(inquiry: StoreInquiryReport): string {
  const strands = inquiry.syndromeDetails
    .filter(({ title }) => title)
    .map(({ title, evidence, dataBasis }) => {
      const grounds = [...evidence, ...dataBasis].join('；');
      return grounds ? `${title}（${grounds}）` : title;
    });
  const state = inquiry.threeTalent.ren || inquiry.advice;
  return [strands.join(' '), state].filter(Boolean).join('\u3000') || inquiry.intro || inquiry.syndromeMain;
}

function patternOf({ syndromeMain, syndromeMinor }: StoreInquiryReport): string {
  const accompanied = syndromeMinor && syndromeMinor !== '无明显兼证';
  return accompanied ? `${syndromeMain} · 兼${syndromeMinor}` : syndromeMain;
}

export function overviewOf(
  chief: string,
  profile: Profile,
  inquiry: Inquiry,
  diseases: DiseaseRisk[],
): ReportOverview {
  const named = diseases.map(({ name }) => name).join('、');
  return {
    chief,
    pattern: inquiry ? patternOf(inquiry) : (profile?.pattern ?? ''),
    constitution: inquiry?.constitution || profile?.constitution || '',
    intro: inquiry?.intro || (named && `${REPORT_INTRO}${named}。`),
    advice: inquiry?.advice || REPORT_ADVICE,
    risks: diseases.map(({ name, level }) => ({ name, level })),
  };
}

export function analysisOf(profile: Profile, inquiry: Inquiry): ReportAnalysis {
  const name = inquiry?.constitution || profile?.constitution || '';
  const notes = inquiry?.constitution
    ? [inquiry.threeTalent.tian, inquiry.jing.note, inquiry.qi.note, inquiry.shen.note]
    : [];
  // The profile may describe another constitution than the one that the inquiry found.
  const described = name === profile?.constitution ? profile.constitutionText : '';
  const constitution = { name, text: notes.filter(Boolean).join('\u3000') || described };
  const pattern = inquiry
    ? { name: inquiry.syndromeMain, text: syndromeTextOf(inquiry) }
    : { name: profile?.pattern ?? '', text: profile?.patternText ?? '' };
  const linked = inquiry?.threeTalent.link || inquiry?.threeTalent.ren || ANALYSIS_INTRO;
  return {
    source: inquiry ? '实测' : profile ? '推导' : '未采集',
    intro: name || pattern.name ? linked : '',
    constitution,
    pattern,
  };
}
