import type { ReportRow } from '../model/reportDoc';

/** A table as every form of the report shows it. */
export interface ReportTable {
  head?: readonly string[];
  rows: readonly ReportRow[];
  /** Relative to each other. */
  widths?: readonly number[];
}
