// Everything that has to hold before a change lands. What can run side by side does.
import { readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { buildApp } from './buildApp';
import { learnTexts } from './learnTexts';
import { checkTypes, step, tool } from './proofSteps';

const unitReport = path.join(tmpdir(), `unit-${process.pid}.json`);
const journeyReport = path.join(tmpdir(), `journeys-${process.pid}.json`);

// Types, tests and bundles read what the app has learned.
await step('texts', learnTexts);
const early = await Promise.all([
  step('types', () => checkTypes()),
  step('lint', () => tool('eslint', ['.', '--max-warnings', '0'])),
  step('format', () => tool('prettier', ['--check', '--log-level', 'warn', '.'])),
  // The bundler works alone for much of its time: the tests use what it leaves of the machine.
  step('unit tests', () => tool('jest', ['--json', `--outputFile=${unitReport}`, '--maxWorkers=50%'])),
  // One after another: they share the bundler's cache, and each uses every core.
  step('bundles', async () => {
    for (const variant of ['viroza', 'standard', 'auto'] as const) await buildApp(variant);
    // People install the phone app; the mirror and the car show the same code in a browser.
    for (const platform of ['android', 'ios'] as const) await buildApp('standard', platform);
  }),
]);
// By themselves, because they go at a person's pace and notice a busy machine.
const late = await step('journeys', () =>
  tool('playwright', ['test', '--reporter=line,json'], { PLAYWRIGHT_JSON_OUTPUT_NAME: journeyReport }),
);

const unit = readReport<{
  numPassedTests: number;
  numFailedTests: number;
  /** Files that broke before their first test. */
  numRuntimeErrorTestSuites: number;
}>(unitReport);
const journeys = readReport<{ stats: { expected: number; flaky: number; unexpected: number } }>(
  journeyReport,
);
const passed = (unit?.numPassedTests ?? 0) + (journeys ? journeys.stats.expected + journeys.stats.flaky : 0);
const failed =
  (unit?.numFailedTests ?? 0) + (unit?.numRuntimeErrorTestSuites ?? 0) + (journeys?.stats.unexpected ?? 0);
console.log(`${passed} passed, ${failed} failed`);
process.exit([...early, late].includes(false) ? 1 : 0);

function readReport<T>(file: string): T | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as T;
  } catch {
    // The tool ended before it could report; its step has said so.
    return undefined;
  }
}
