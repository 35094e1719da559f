/** What a genetic report tells, in the order of its form. */
export const GENETIC_FIELDS = [
  'sampleId',
  'testDate',
  'geneType',
  'riskScore',
  'traits',
  'risks',
  'metabolism',
] as const;

export type GeneticTexts = Record<(typeof GENETIC_FIELDS)[number], string>;
