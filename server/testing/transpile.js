const ts = require('typescript');

const compilerOptions = {
  module: ts.ModuleKind.CommonJS,
  target: ts.ScriptTarget.ES2024,
  esModuleInterop: true,
  allowJs: true,
  inlineSourceMap: true,
};

module.exports = {
  process: (source, fileName) => ({
    code: ts
      .transpileModule(source, { compilerOptions, fileName })
      .outputText.replaceAll('import.meta.dirname', '__dirname'),
  }),
};
