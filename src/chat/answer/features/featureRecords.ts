/** What the service tells about the user's temperament, day and birth. Any part of it may be missing. */

type Texts = readonly string[];
/** The service gives some facts as a text and others as a list. */
export type TextOrTexts = string | Texts | null;

export type Energy = { element: string; value: number; color?: string };

export type Verse = { verse?: string; verseSource?: string; motto?: string };

type Partner = { code?: string; name?: string };

export type PersonaHealth = Partial<Record<'food' | 'time' | 'exercise' | 'warning', TextOrTexts>>;

export type TemperamentPersona = Verse & {
  code?: string;
  name?: string;
  title?: string;
  radar?: readonly { label: string; value: number }[];
  health?: PersonaHealth;
  careers?: { high?: TextOrTexts; low?: TextOrTexts };
  love?: { taboos?: TextOrTexts; sweet?: TextOrTexts };
  match?: { best?: Partner; worst?: Partner };
  celebrities?: Texts;
  lucky?: Partial<Record<'color' | 'numbers' | 'direction' | 'material' | 'plant', TextOrTexts>>;
  aphorism?: string;
};

export type ConstitutionResult = {
  /** Nothing is known of the user yet. */
  needInquiry?: boolean;
  constitution: Partial<
    Record<
      | 'color'
      | 'element'
      | 'elegantName'
      | 'fullName'
      | 'form'
      | 'visual'
      | 'trait'
      | 'tendency'
      | 'season'
      | 'nourish',
      string
    >
  >;
  persona?: TemperamentPersona;
};

/** The facts that are known, in one line. */
export const factsOf = (...facts: (string | undefined)[]): string => facts.filter(Boolean).join(' · ');

/** In one text, whatever form it came in. */
export const toStr = (value: TextOrTexts | undefined, separator = '、'): string =>
  Array.isArray(value) ? value.join(separator) : String(value || '');
