/** What a customer practises whose chart is weakest in this element. */
export interface ElementRegimen {
  /** The healing sound for the element's organ. */
  sixWord: { word: string; py: string; organ: string; mouth: string; video: string };
  exercise: readonly { code: string; name: string; points: readonly string[]; dose: string }[];
  /** Location, technique, time and cautions; `code` is the standard meridian point code. */
  points: readonly { code: string; name: string; method: string }[];
  emotion: { trigger: string; principle: string; practice: readonly string[] };
  /** The double-hour in which the element's meridian is in charge. */
  living: { clock: string; rule: string; tip: string };
  /** The day's amounts, each without a closing mark. */
  dietRatio: { staple: string; protein: string; veg: string; fruit: string; note: string };
  dish: { name: string; ingredients: string; steps: readonly string[] };
}
