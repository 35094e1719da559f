import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';
import { check } from 'recheck';

type Pattern = { source: string; flags: string; /** Where it is written or built. */ at: string };

const FOLDER = path.join(__dirname, '../node_modules/.cache');
const IN_USE = path.join(FOLDER, 'patternsInUse.json');
/** Those that were looked at, here or by somebody else: all together take ten minutes on a busy machine. */
const LOOKED_AT = path.join(__dirname, 'testing/patternsLookedAt.txt');
const idOf = ({ source, flags }: Pattern) =>
  createHash('sha1').update(`/${source}/${flags}`).digest('base64url');

/** With one part that repeats without end a pattern can be slow, but not for ever: the lint sees to those. */
const mayRunAway = ({ source }: Pattern) =>
  (
    source
      .replace(/\\./g, 'x')
      .replace(/\[[^\]]*\]/g, 'x')
      .match(/[*+]|\{\d+,\}/g) ?? []
  ).length > 1;

const AT_ONCE = 6;
/** So much somebody may write, and so long the others can wait for it. */
const LONGEST = 20_000;
const MOST_MS = 4000;

/** The text that keeps a pattern busy for too long; undefined where none is found within some seconds. */
async function attackOn({ source, flags }: Pattern): Promise<string | undefined> {
  const result = await check(source, flags, { timeout: 1000 });
  if (result.status !== 'vulnerable') return undefined;
  const { pattern, string } = result.attack;
  const longer = LONGEST / string.length;
  const counts = /\.repeat\((\d+)\)/g;
  const text = vm.runInNewContext(
    pattern.replace(counts, (_, count) => `.repeat(${Math.max(1, Math.floor(Number(count) * longer))})`),
  );
  const start = process.cpuUsage();
  try {
    vm.runInNewContext('new RegExp(source, flags).test(text)', { source, flags, text }, { timeout: 20_000 });
  } catch {
    return pattern;
  }
  return process.cpuUsage(start).user / 1000 > MOST_MS ? pattern : undefined;
}

test('no text as long as is taken keeps the service from everybody else', async () => {
  const collector = path.join(__dirname, 'testing/patternsInUse.mjs');
  const register = path.join(__dirname, 'register.mjs');
  mkdirSync(FOLDER, { recursive: true });
  execFileSync('node', ['--import', register, collector, IN_USE], { stdio: 'ignore' });
  const patterns: Pattern[] = JSON.parse(readFileSync(IN_USE, 'utf8'));
  expect(patterns.length).toBeGreaterThan(1000);

  const known = new Set(readFileSync(LOOKED_AT, 'utf8').split('\n'));
  const suspects = patterns.filter(mayRunAway);
  const left = suspects.filter((pattern) => !known.has(idOf(pattern)));
  const bad: string[] = [];
  const lookAtNext = async () => {
    for (let next = left.pop(); next; next = left.pop()) {
      const attack = await attackOn(next);
      if (attack) bad.push(`${next.at} /${next.source.slice(0, 60)}…/ by ${attack}`);
      else known.add(idOf(next));
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, lookAtNext));
  const inUse = suspects.map(idOf).filter((id) => known.has(id));
  writeFileSync(LOOKED_AT, [...new Set(inUse)].sort().join('\n') + '\n');
  expect(bad).toEqual([]);
}, 600_000);
