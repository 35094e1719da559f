import { showAlert } from '@/core/dialogs/showAlert';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { upsertCustomer } from '@/store/customers/archive/customerArchive';
import { updateCustomerList } from '@/store/customers/archive/customerList';
import { tagsAfter } from '@/store/customers/archive/toldHealth';
import {
  MOST_REPORTS,
  type ReportShot,
  type StoreInquiryReport,
  type VisionFinding,
  type VisitReport,
} from '@/store/customers/archive/visit';

import { TO_CHILDRENS_DOCTOR, WHY_CHILDRENS_DOCTOR } from '@/store/report/wording/smallChild';

import type { RingVitals } from './inquiryApi';

const MOST_SHOTS = 9;

/** What is kept of a finished session. */
export function reportFromInquiry(
  inquiry: StoreInquiryReport,
  { at, ring }: { at: number; ring: RingVitals | null },
): VisitReport {
  const { syndromeMain, syndromeMinor, intro, advice, suggestions } = inquiry;
  const accompanied = syndromeMinor && syndromeMinor !== '无明显兼证' ? `，兼${syndromeMinor}` : '';
  return {
    id: String(at),
    at,
    title: '四诊合参',
    conclusion: syndromeMain ? `${syndromeMain}${accompanied}。${intro}` : intro,
    pattern: syndromeMain,
    suggestion: advice || suggestions[0] || '',
    captured: {
      tongue: inquiry.tongueSigns.length > 0,
      face: inquiry.faceSigns.length > 0,
      hand: inquiry.handSigns.length > 0,
    },
    listened: false,
    asked: inquiry.meta.answeredCount,
    cut: cutOf(ring),
    inquiry,
    shots: inquiry.findings.filter(isShown).slice(0, MOST_SHOTS).map(shotOf),
  };
}

/** Of a small child nothing is asked and nothing advised. */
export const visitOfSmallChild = (at: number): VisitReport => ({
  id: String(at),
  at,
  title: TO_CHILDRENS_DOCTOR,
  conclusion: WHY_CHILDRENS_DOCTOR,
  pattern: '',
  suggestion: '',
  captured: { tongue: false, face: false, hand: false },
  listened: false,
  asked: 0,
  cut: cutOf(null),
  shots: [],
});

function cutOf(ring: RingVitals | null): string {
  if (ring?.hr) return `HR ${ring.hr}bpm`;
  return ring?.spo2 ? `SpO2 ${ring.spo2}%` : '未采集';
}

const isShown = ({ imageUrl, valid, captured, quality }: VisionFinding) =>
  imageUrl && (valid || (captured && quality !== 'poor'));

const shotOf = ({ slot, label, part, imageUrl, imageKey, signs, captured }: VisionFinding): ReportShot => ({
  slot,
  label,
  part,
  src: imageUrl!,
  ...(imageKey && { key: imageKey }),
  signs,
  captured: captured === true,
});

/**
 * Files a visit with its customer, or puts it in the place of its earlier self. Who was removed stays so. Tells
 * whether the device could keep it.
 */
export const keepVisit = (customerId: string, visit: VisitReport): Promise<boolean> =>
  updateCustomerList((latest) => {
    const customer = latest.find(
      ({ id, alsoFiledAs }) => id === customerId || alsoFiledAs?.includes(customerId),
    );
    if (!customer) return latest;
    const isKnown = customer.reports.some(({ id }) => id === visit.id);
    const change = isKnown
      ? { reports: customer.reports.map((old) => (old.id === visit.id ? visit : old)) }
      : {
          reports: [visit, ...customer.reports].slice(0, MOST_REPORTS),
          lastVisitAt: visit.at,
          ...toldAt(visit, customer),
        };
    return upsertCustomer(latest, { ...customer, ...change });
  });

/** The store's other mirrors hear of it as soon as there is a line. */
function toldAt({ inquiry, at }: VisitReport, customer: VirozaCustomer): Partial<VirozaCustomer> {
  const tags = inquiry ? tagsAfter(customer, inquiry, at) : customer.tags;
  return tags.join() === customer.tags.join() ? {} : { tags, isUnsent: true };
}

/** The report is still on the screen: it can leave the mirror in other ways. */
export const tellUnkept = () =>
  showAlert('报告没能存到本机', '本机的存储空间可能满了。请先导出 PDF 或让客户扫码带走，再清理空间。');
