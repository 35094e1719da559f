import type { FiveElement } from '@/almanac/fiveElements';
import type { NineType } from '@/almanac/nineTypes';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import type { ElementProfile } from '../content/profiles/elementProfile';
import { PROFILES } from '../content/profiles/profiles';

/** Whose care does a constitution good. Whoever is in balance eats for the middle, whatever their birth chart lacks. */
const ELEMENT_TO_CARE_FOR: ReadonlyMap<string, FiveElement> = new Map(
  Object.entries({
    平和质: '土',
    气虚质: '金',
    阳虚质: '水',
    阴虚质: '金',
    痰湿质: '土',
    湿热质: '土',
    血瘀质: '木',
    气郁质: '木',
    特禀质: '金',
  } satisfies Record<NineType, FiveElement>),
);

/** What the plan looks after, and how that is named: what was found, else what the birth chart is weak in. */
export function caredFor(
  born: ElementProfile | null,
  inquiry: StoreInquiryReport | null,
): { element?: FiveElement; cared: ElementProfile | null; leaning: string | null; isFound: boolean } {
  const found = inquiry?.constitution ?? '';
  const element = ELEMENT_TO_CARE_FOR.get(found);
  if (born && element) return { element, cared: PROFILES[element], leaning: found, isFound: true };
  return {
    // What was found is looked after without a birth chart too.
    element: element ?? born?.element,
    cared: born,
    leaning: born && (found ? `先天${born.element}弱` : born.constitution),
    isFound: false,
  };
}
