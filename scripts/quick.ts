// What the day needs: types, and lint and unit tests of what has changed since the last commit.
//   npm run quick                    or, of one folder alone:   npm run quick -- server/points
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';

import { checkTypes, step, tool } from './proofSteps';

const folders = process.argv.slice(2);
const git = (...args: string[]) => execFileSync('git', [...args, '--', ...folders], { encoding: 'utf8' });

const changed = [git('diff', '--name-only', 'HEAD'), git('ls-files', '--others', '--exclude-standard')]
  .join('')
  .split('\n')
  .filter((file) => file && existsSync(file));
const scripts = changed.filter((file) => /\.(ts|tsx|js|mjs)$/.test(file));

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
  scripts.length &&
    step('unit tests', () => tool('jest', ['--findRelatedTests', '--passWithNoTests', ...scripts])),
]);
process.exit(results.includes(false) ? 1 : 0);
