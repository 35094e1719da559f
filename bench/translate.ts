// How fast a text is searched for terms, against replacing the glossary's terms in it one after another.
//   node --import ./server/register.mjs bench/translate.ts
import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { GLOSSARY } from '@/i18n/glossary/glossary';
import { pinyinize, termTranslit } from '@/i18n/termForms';

const TERMS = [...GLOSSARY].sort((a, b) => b.zh.length - a.zh.length).filter(({ zh }) => zh.length > 1);
const replaceInTurn = (text: string, tag: string) =>
  TERMS.reduce(
    (rest, { zh }) => (rest.includes(zh) ? rest.replaceAll(zh, termTranslit(zh, tag)) : rest),
    text,
  );

function microsecondsPerText(write: typeof pinyinize, texts: readonly string[]): number {
  const runs = Array.from({ length: 50 }, () => {
    const start = performance.now();
    for (const text of texts) write(text, 'fr-FR');
    return performance.now() - start;
  });
  return (Math.min(...runs) / texts.length) * 1000;
}

for (const [name, texts] of [
  ['translated', Object.values(EN_DICT)],
  ['left in Chinese', Object.keys(EN_DICT)],
] as const) {
  const ours = microsecondsPerText(pinyinize, texts);
  const ratio = microsecondsPerText(replaceInTurn, texts) / ours;
  console.log(`${name}: ${ours.toFixed(2)} µs a text, ${ratio.toFixed(1)} times as fast`);
}
