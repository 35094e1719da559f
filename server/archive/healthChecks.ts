import type { OwnRecords } from '../core/records';
import type { ReportFacts } from '../reports/reportFacts';

/** A report of a clinic or a store, sent by it or entered by the user. */
export type HealthCheck = Pick<ReportFacts, 'untold' | 'constitution' | 'typeKey' | 'practices'> & {
  title: string;
  /** Of whom it is, as a store wrote it. */
  name?: string;
  /** Whether the user has said that it is somebody else's; reports from before that was kept do not tell. */
  isOfOther?: boolean;
  summary: string;
  source: string;
  details?: string;
  /** What the customer told the mirror of illnesses, allergies and the like. */
  health?: string;
  /** The file with the whole report, where there is one. */
  page?: string;
};

export const healthChecksOf = (own: OwnRecords) => own.many<HealthCheck>('health-reports');
