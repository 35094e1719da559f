import { ASKED_OF_COURSE } from './askedOfCourse';
import { ASKED_OF_DAYS } from './askedOfDays';
import { ASKED_OF_TREATMENT } from './askedOfTreatment';
import { BETWEEN_PEOPLE } from './betweenPeople';
import { ENDS_AND_ASIDES } from './endsAndAsides';
import { HOW_IT_IS } from './howItIs';
import { HOW_THEY_FEEL } from './howTheyFeel';
import { HOW_THEY_LIVE } from './howTheyLive';
import type { Remarks } from './remark';
import { WHAT_WAS_DONE } from './whatWasDone';

/** By the names of their files in `taught/`. */
export const GROUPS: Readonly<Record<string, Remarks>> = {
  howItIs: HOW_IT_IS,
  howTheyLive: HOW_THEY_LIVE,
  howTheyFeel: HOW_THEY_FEEL,
  whatWasDone: WHAT_WAS_DONE,
  endsAndAsides: ENDS_AND_ASIDES,
  askedOfCourse: ASKED_OF_COURSE,
  askedOfDays: ASKED_OF_DAYS,
  askedOfTreatment: ASKED_OF_TREATMENT,
  betweenPeople: BETWEEN_PEOPLE,
};
