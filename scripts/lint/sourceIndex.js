const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const ROOT = path.resolve(module.path, '../..');
const SRC = path.join(ROOT, 'src');
const EXPORT = /^export (?:async )?(?:const|let|function\*?|class|type|interface|enum) (\w+)/gm;
const IMPORT = /^(?:import|export)\b(?:[^;]*?\bfrom)? '([^']+)';|\bimport\('([^']+)'\)/gm;

let index;
let builtAt = 0;

const SERVER = path.join(ROOT, 'server');

/** The room of src/ or server/ in which a file lies. */
function folderOf(file) {
  if (file.startsWith(SRC + path.sep)) return path.relative(SRC, file).split(path.sep)[0];
  return path.relative(ROOT, file).split(path.sep).slice(0, 2).join('/');
}

/** Which file exports what, and who imports whom, file by file and folder by folder. An editor lints for hours: it is made anew now and then. */
function sourceIndex() {
  if (Date.now() - builtAt > 10_000) {
    index = build();
    builtAt = Date.now();
  }
  return index;
}

function build() {
  const files = [SRC, SERVER].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file))
      .filter((file) => !file.includes('.test.'))
      .map((file) => path.join(folder, file)),
  );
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
  const folderImports = new Map();
  for (const file of files) {
    const code = readFileSync(file, 'utf8');
    // The service has names of its own: the editor offers them to no screen.
    const exported = file.startsWith(SRC) ? [...code.matchAll(EXPORT)] : [];
    for (const [, name] of exported) exporters.set(name, [...(exporters.get(name) ?? []), file]);
    const named = [...code.matchAll(IMPORT)]
      .map(([, name, late]) => fileNamed(name ?? late, file))
      .filter(Boolean);
    imports.set(file, named);
    const folder = folderOf(file);
    folderImports.set(folder, new Set([...(folderImports.get(folder) ?? []), ...named.map(folderOf)]));
  }
  return { exporters, imports, folderImports, fileNamed };
}

module.exports = { sourceIndex, folderOf, ROOT, SRC };
