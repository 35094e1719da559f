import type { ReportMeta } from './reportDoc';

const GROWN_UP = 18;

/** Weight bands, linked diseases, scraping and herbal pastes are those of adults. An unknown age counts as one. */
export const isChild = ({ age }: Pick<ReportMeta, 'age'>): boolean => (age ?? GROWN_UP) < GROWN_UP;

/** Of them a mirror says nothing but that a children's doctor has to see them. */
export const isSmallChild = ({ age }: Pick<ReportMeta, 'age'>): boolean => age !== undefined && age < 6;

/** By whose limits a customer's readings are judged. `grounds`: what they have. */
export const traitsOfCustomer = (
  { age, gender }: Pick<ReportMeta, 'age' | 'gender'>,
  grounds: readonly string[],
): readonly string[] => [...grounds, gender, ...(isSmallChild({ age }) ? ['不到六岁'] : [])];

/** Whoever reads better in larger type. */
export const isOlder = ({ age = 0 }: Pick<ReportMeta, 'age'>): boolean => age >= 60;

type Cycle = Pick<ReportMeta, 'gender' | 'age' | 'isExpecting'>;

/** Whether advice about the cycle concerns somebody, as far as is known. */
export const hasPeriods = ({ gender, age, isExpecting }: Cycle): boolean =>
  gender !== '男' && !isExpecting && (age === undefined || (age >= 12 && age <= 55));

/** Whom a store asks whether they are expecting or nursing. Children stand before a mirror with their parents. */
export const mayExpect = (person: Cycle): boolean => hasPeriods(person) && !isChild(person);
