import type { VirozaCustomer } from './customer';
import type { StoreInquiryReport } from './visit';

type Known = Pick<VirozaCustomer, 'tags' | 'reports'>;
type Told = { said: string; month: number };

/** What customers have told of their health stays among their tags, with when: "已经怀孕（2026年12月说）". */
const TOLD_TAG = /^(.+)（(\d{4})年(\d{1,2})月说）$/;
const MONTHS_OF_A_PREGNANCY = 10;

const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth();

const tagOf = ({ said, month }: Told) => `${said}（${Math.floor(month / 12)}年${(month % 12) + 1}月说）`;

/** In a visit's own words; the first ones kept them in one text. */
const toldIn = ({ told, health = '' }: StoreInquiryReport) => told ?? health.split('；').filter(Boolean);

function allTold({ tags, reports }: Known): Told[] {
  const told = tags.flatMap((tag) => {
    const [, said, year, month] = TOLD_TAG.exec(tag) ?? [];
    return said ? [{ said, month: Number(year) * 12 + Number(month) - 1 }] : [];
  });
  // It once stood with the visit alone.
  const latest = reports.find(({ inquiry }) => inquiry);
  if (told.length || !latest) return told;
  return toldIn(latest.inquiry!).map((said) => ({ said, month: monthOf(new Date(latest.at)) }));
}

/** What a customer has told of their health at earlier visits, as far as it can still be so. */
export const toldBefore = (customer: Known, now: Date): string[] =>
  allTold(customer)
    .filter(({ said, month }) => !said.includes('怀孕') || monthOf(now) - month <= MONTHS_OF_A_PREGNANCY)
    .map(({ said }) => said);

/** What staff have written in the tags, for all to see. */
export const writtenTags = ({ tags }: Known) => tags.filter((tag) => !TOLD_TAG.test(tag));

/** All that a customer's tags and earlier visits tell of what they cannot have. */
export const knownOf = (customer: Known, now: Date): string[] => [
  ...writtenTags(customer),
  ...toldBefore(customer, now),
];

/** The tags after a visit. What is still so keeps the month in which it was first told. */
export function tagsAfter(customer: Known, inquiry: StoreInquiryReport, at: number): string[] {
  const holding = new Set(toldBefore(customer, new Date(at)));
  const before = allTold(customer).filter(({ said }) => holding.has(said));
  const told = toldIn(inquiry).map(
    (said) => before.find((one) => one.said === said) ?? { said, month: monthOf(new Date(at)) },
  );
  return [...writtenTags(customer), ...told.map(tagOf)];
}
