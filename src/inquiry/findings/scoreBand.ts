/** How good a score is, the best first. */
export type ScoreBand = 'excellent' | 'good' | 'fair' | 'poor';

export const scoreBand = (score: number): ScoreBand =>
  score >= 85 ? 'excellent' : score >= 70 ? 'good' : score >= 55 ? 'fair' : 'poor';
