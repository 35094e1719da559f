const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const SRC = path.resolve(module.path, '../../src');
const EXPORT = /^export (?:async )?(?:const|let|function\*?|class|type|interface|enum) (\w+)/gm;
const IMPORT = /^(?:import|export)\b(?:[^;]*?\bfrom)? '([^']+)';/gm;

let index;
let builtAt = 0;

/** Which file exports what, and who imports whom. An editor lints for hours: it is made anew now and then. */
function sourceIndex() {
  if (Date.now() - builtAt > 10_000) {
    index = build();
    builtAt = Date.now();
  }
  return index;
}

function build() {
  const files = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .filter((file) => !file.includes('.test.'))
    .map((file) => path.join(SRC, file));
  const known = new Set(files);
  /** The own file that an import names; none for a package. */
  const fileNamed = (name, from) => {
    if (!/^(@|\.{1,2})\//.test(name)) return undefined;
    const place = name.startsWith('@/')
      ? path.join(SRC, name.slice(2))
      : path.resolve(path.dirname(from), name);
    return [`${place}.ts`, `${place}.tsx`].find((file) => known.has(file));
  };

  const exporters = new Map();
  const imports = new Map();
  for (const file of files) {
    const code = readFileSync(file, 'utf8');
    for (const [, name] of code.matchAll(EXPORT)) exporters.set(name, [...(exporters.get(name) ?? []), file]);
    const named = [...code.matchAll(IMPORT)].map(([, name]) => fileNamed(name, file));
    imports.set(file, named.filter(Boolean));
  }
  return { exporters, imports, fileNamed };
}

module.exports = { sourceIndex, SRC };
