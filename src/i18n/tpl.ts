import { fitOne, fitParticles } from './particles';

/** Gives a source text in the reader's language. */
export type Translate = (text: string) => string;

/** Translates a text and then fills its "{name}" placeholders; one without a value stays as written. */
export function tpl(t: Translate, text: string, values: Readonly<Record<string, string | number>>): string {
  const filled = t(text).replace(/\{(\w+)\}/g, (placeholder: string, name: string) =>
    Object.hasOwn(values, name) ? String(values[name]) : placeholder,
  );
  return fitOne(fitParticles(filled));
}
