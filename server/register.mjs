// Lets Node run the backend and the pure files of src/ as the bundler reads them: "@/" is src/,
// and a file is named without its ending.
import { existsSync } from 'node:fs';
import { enableCompileCache, registerHooks } from 'node:module';
import { setFlagsFromString } from 'node:v8';

// A pattern that turns back too often is read again by an engine that never does, so that no sentence stops the service. It takes
// neither a look ahead nor letters of either case: the lint and a test look after those.
setFlagsFromString('--enable-experimental-regexp-engine-on-excessive-backtracks');

// Half of a start would go into reading the same files again.
enableCompileCache();

const source = new URL('../src/', import.meta.url);

const ownFile = (specifier, parent) => {
  if (specifier.startsWith('@/')) return new URL(specifier.slice(2), source);
  if (/^\.{1,2}\//.test(specifier) && !parent?.includes('/node_modules/')) return new URL(specifier, parent);
};

registerHooks({
  resolve(specifier, context, next) {
    const file = ownFile(specifier, context.parentURL);
    const typed = file && existsSync(new URL(`${file}.ts`));
    const found = next(typed ? `${file}.ts` : (file?.href ?? specifier), context);
    if (found.url.endsWith('.ts')) return { ...found, format: 'module-typescript' };
    if (found.url.endsWith('.json')) return { ...found, format: 'json', importAttributes: { type: 'json' } };
    return found;
  },
});
