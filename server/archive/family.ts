import type { LifeState } from './lifeState';

/** The id under which the user's own entry stands among the family. */
export const SELF = 'self';

export type FamilyMember = {
  name: string;
  relation: string;
  gender?: '男' | '女';
  birthTime?: string;
  birthPlace?: string;
  currentPlace?: string;
  calendar?: '公历' | '农历';
  state?: LifeState;
};
