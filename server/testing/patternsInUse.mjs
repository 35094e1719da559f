// Writes into a file, as JSON, every pattern that the service builds while it starts and answers, and those that stand in what it loads.
//   node --import ./server/register.mjs server/testing/patternsInUse.mjs FILE
import { parse } from '@typescript-eslint/parser';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { fileURLToPath } from 'node:url';

const found = new Map();
const note = ({ source, flags }, whereIs) => {
  const id = `/${source}/${flags}`;
  if (found.has(id)) return;
  const at = whereIs();
  if (at) found.set(id, { source, flags, at });
};

/** Most files are tables, and reading them as code takes long. */
const MAY_HOLD_ONE = /[(=,:[!&|?{;>\n] *\/[^/* ]/;
const ownFile = /\/(?:server|src)\/[^:]+\.ts(?::\d+)?/;
globalThis.RegExp = new Proxy(RegExp, {
  construct(Built, given, target) {
    const pattern = Reflect.construct(Built, given, target);
    note(pattern, () => new Error().stack.match(ownFile)?.[0]);
    return pattern;
  },
});

registerHooks({
  load(url, context, next) {
    const text = url.startsWith('file:') && ownFile.test(url) ? readFileSync(fileURLToPath(url), 'utf8') : '';
    if (MAY_HOLD_ONE.test(text)) {
      const { tokens } = parse(text, { tokens: true, loc: true });
      for (const { type, regex, loc } of tokens)
        if (type === 'RegularExpression')
          note(
            { source: regex.pattern, flags: regex.flags },
            () => `${url.match(ownFile)[0]}:${loc.start.line}`,
          );
    }
    return next(url, context);
  },
});

const server = new URL('../', import.meta.url);
const NO_PART =
  /\.test\.ts$|^(?:main|core\/threadStart|assistant\/learning\/learnAll)\.ts$|^(?:testing|household)\//;
for (const file of globSync('**/*.ts', { cwd: fileURLToPath(server) }))
  if (!NO_PART.test(file)) await import(new URL(file, server));

// Some are built when they are first needed.
const { answerWithQuestion } = await import('../assistant/answerFor.ts');
const { forgottenRecords } = await import('../core/records.ts');
for (const text of ['我在吃华法林，对花生过敏，能吃花生酱吗', '睡不着怎么办', 'Can I take ibuprofen?'])
  await answerWithQuestion({ own: forgottenRecords() }, { text, lang: 'zh-CN' });

writeFileSync(process.argv[2], JSON.stringify([...found.values()]));
process.exit();
