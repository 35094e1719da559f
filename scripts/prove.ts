// Everything that has to hold before a change lands. What can run side by side does.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { buildApp } from './buildApp';

const root = path.dirname(import.meta.dirname);
const unitReport = path.join(tmpdir(), `unit-${process.pid}.json`);
const journeyReport = path.join(tmpdir(), `journeys-${process.pid}.json`);

let hasFailed = false;

async function step(name: string, work: () => Promise<unknown>) {
  const startedAt = Date.now();
  try {
    await work();
    console.log(`✓ ${name} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
  } catch (error) {
    hasFailed = true;
    console.log(`✗ ${name}\n${error instanceof Error ? error.message : error}`);
  }
}

function tool(command: string, args: string[], env: Record<string, string> = {}): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn(path.join(root, 'node_modules/.bin', command), args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve() : reject(new Error(output))));
  });
}

await Promise.all([
  step('types', () => tool('tsc', ['--noEmit'])),
  step('lint', () => tool('eslint', ['.', '--max-warnings', '0'])),
  step('format', () => tool('prettier', ['--check', '--log-level', 'warn', '.'])),
  // One after another: they share the bundler's cache, and each uses every core.
  step('bundles', async () => {
    for (const variant of ['viroza', 'standard', 'auto'] as const) await buildApp(variant);
    for (const platform of ['android', 'ios'] as const) await buildApp('viroza', platform);
  }),
]);
await step('unit tests', () => tool('jest', ['--json', `--outputFile=${unitReport}`]));
await step('journeys', () =>
  tool('playwright', ['test', '--reporter=line,json'], { PLAYWRIGHT_JSON_OUTPUT_NAME: journeyReport }),
);

const unit = readReport<{ numPassedTests: number; numFailedTests: number }>(unitReport);
const journeys = readReport<{ stats: { expected: number; flaky: number; unexpected: number } }>(
  journeyReport,
);
const passed = (unit?.numPassedTests ?? 0) + (journeys ? journeys.stats.expected + journeys.stats.flaky : 0);
const failed = (unit?.numFailedTests ?? 0) + (journeys?.stats.unexpected ?? 0);
console.log(`${passed} passed, ${failed} failed`);
process.exit(hasFailed ? 1 : 0);

function readReport<T>(file: string): T | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as T;
  } catch {
    // The tool ended before it could report; its step has said so.
    return undefined;
  }
}
