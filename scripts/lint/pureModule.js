const { readFileSync, statSync } = require('node:fs');
const path = require('node:path');
const ts = require('typescript');

const loaded = new Map();

/** What a file exports that needs neither React nor a device. It is read again once it has changed. */
function pureModule(file) {
  const { mtimeMs } = statSync(file);
  const known = loaded.get(file);
  if (known?.mtimeMs === mtimeMs) return known.exports;
  const exports = {};
  loaded.set(file, { mtimeMs, exports });
  const { outputText } = ts.transpileModule(readFileSync(file, 'utf8'), {
    compilerOptions: { module: ts.ModuleKind.CommonJS, target: ts.ScriptTarget.ES2023 },
  });
  const requireNear = (name) => pureModule(path.join(path.dirname(file), `${name}.ts`));
  new Function('exports', 'require', outputText)(exports, requireNear);
  return exports;
}

module.exports = { pureModule };
