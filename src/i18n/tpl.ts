import { fitParticles } from './particles';

/** Translates a text and then fills its "{name}" placeholders; one without a value stays as written. */
export function tpl(
  t: (text: string) => string,
  text: string,
  values: Readonly<Record<string, string | number>>,
): string {
  const filled = t(text).replace(/\{(\w+)\}/g, (placeholder: string, name: string) =>
    Object.hasOwn(values, name) ? String(values[name]) : placeholder,
  );
  return fitParticles(filled);
}
