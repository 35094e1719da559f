// What the day needs: types, and lint and unit tests of what has changed since the last commit.
//   npm run quick                    or, of one folder alone:   npm run quick -- server/points
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';

import { learnTexts } from './learnTexts';
import { checkTypes, step, tool } from './proofSteps';

const folders = process.argv.slice(2);
const git = (...args: string[]) => execFileSync('git', [...args, '--', ...folders], { encoding: 'utf8' });

const changed = [git('diff', '--name-only', 'HEAD'), git('ls-files', '--others', '--exclude-standard')]
  .join('')
  .split('\n')
  .filter((file) => file && existsSync(file));
/** All screens need these tables, and none is tested by their rows: they have tests of their own. */
const isTableOfTexts = (file: string) =>
  /^(src\/i18n\/dictionaries\/(en\/|[^/]+\.json|[a-z]{2}[A-Z]{2}\.ts)|server\/(english\/|languages\/.+\.json))/.test(
    file,
  );
const TESTS_OF_TEXTS = ['src/i18n/dictionaries/dictionaries.test.ts', 'server/languages/languages.test.ts'];

const scripts = changed.filter((file) => /\.(ts|tsx|js|mjs)$/.test(file));
const tested = [
  ...scripts.filter((file) => !isTableOfTexts(file)),
  ...(changed.some(isTableOfTexts) ? TESTS_OF_TEXTS : []),
];

/** Translations come last. */
const BUT_TRANSLATIONS = '--testNamePattern=^(?!a whole language says everything)';

await learnTexts();
const results = await Promise.all([
  step('types', () =>
    checkTypes('--incremental', '--tsBuildInfoFile', 'node_modules/.cache/types.tsbuildinfo'),
  ),
  // Its slowest rule waits for `npm test`.
  scripts.length &&
    step('lint', () =>
      tool('eslint', ['--max-warnings', '0', '--rule', 'react-hooks/static-components: off', ...scripts]),
    ),
  changed.length && step('format', () => tool('prettier', ['--check', '--ignore-unknown', ...changed])),
  tested.length &&
    step('unit tests', () =>
      tool('jest', ['--findRelatedTests', '--passWithNoTests', BUT_TRANSLATIONS, ...tested]),
    ),
]);
process.exit(results.includes(false) ? 1 : 0);
