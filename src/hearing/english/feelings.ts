import type { FeelingWords } from '../danger/feelingWords';

export const ENGLISH_FEELINGS: FeelingWords = {
  unwell: 'dizz|faint|sweat|sick|vomit|head|pain|hurt|weak|blur|breath|confus|cold|pale',
  exerted: 'running|workout|treadmill|jog|bike|exercis|a run|the gym',
};
