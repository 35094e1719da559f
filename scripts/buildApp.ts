import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';

import type { BuildVariant } from '../src/core/config/variant';

import { joinFirstScripts } from './firstScripts';
import { learnTexts } from './learnTexts';

const root = path.dirname(import.meta.dirname);
const INPUTS = [
  'src',
  'assets',
  'public',
  'app.config.ts',
  'editions.json',
  'package-lock.json',
  'tsconfig.json',
];

export type Platform = 'web' | 'android' | 'ios';

/** Bundles one edition into `dist/` unless what is there came from the same files, and gives the folder. */
export async function buildApp(variant: BuildVariant, platform: Platform = 'web'): Promise<string> {
  const { folder, coming, isThere } = await prepareApp(variant, platform);
  if (isThere) return folder;
  for (const old of [stampOf(folder), folder]) rmSync(old, { recursive: true, force: true });
  renameSync(coming, folder);
  renameSync(stampOf(coming), stampOf(folder));
  return folder;
}

const stampOf = (folder: string) => `${folder}.inputs`;

/** Bundles it beside the one that a service may still give to people. The next start takes it. */
export async function prepareApp(variant: BuildVariant, platform: Platform = 'web') {
  await learnTexts();
  const folder = path.join(root, 'dist', `${variant}-${platform}`);
  const coming = `${folder}-coming`;
  const inputs = fingerprint();
  const isBuilt = (place: string) =>
    existsSync(place) && existsSync(stampOf(place)) && readFileSync(stampOf(place), 'utf8') === inputs;
  const isThere = isBuilt(folder);
  if (!isThere && !isBuilt(coming)) {
    for (const old of [stampOf(coming), coming]) rmSync(old, { recursive: true, force: true });
    await exportProject(root, coming, platform, { EXPO_PUBLIC_VARIANT: variant });
    writeFileSync(stampOf(coming), inputs);
  }
  return { folder, coming, isThere };
}

function fingerprint(): string {
  const hash = createHash('sha256');
  const add = (file: string) => {
    const info = statSync(file);
    if (info.isDirectory()) for (const name of readdirSync(file).sort()) add(path.join(file, name));
    else hash.update(`${path.relative(root, file)} ${info.size} ${info.mtimeMs}\n`);
  };
  for (const input of INPUTS) add(path.join(root, input));
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`);
  }
  return hash.digest('hex');
}

/** Bundles the Expo project of a folder. */
export async function exportProject(
  project: string,
  folder: string,
  platform: Platform,
  env: Record<string, string> = {},
): Promise<void> {
  await runExport(project, folder, platform, env);
  if (platform !== 'web') return;
  if (env.EXPO_PUBLIC_VARIANT) joinFirstScripts(folder, env.EXPO_PUBLIC_VARIANT as BuildVariant);
  await compressScripts(folder);
}

/** Each compressed file lies beside its original, where the server looks for it. */
async function compressScripts(folder: string) {
  const compress = promisify(brotliCompress);
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(js|css)$/.test(file))
    .map((file) => path.join(folder, file));
  await Promise.all(
    scripts.map(async (file) => {
      const small = await compress(readFileSync(file), { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
      writeFileSync(`${file}.br`, small);
    }),
  );
}

function runExport(
  project: string,
  folder: string,
  platform: Platform,
  env: Record<string, string>,
): Promise<void> {
  return new Promise((resolve, reject) => {
    const args = ['export', '-p', platform, '--output-dir', folder, project];
    const child = spawn(path.join(root, 'node_modules/.bin/expo'), args, {
      cwd: root,
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const output: Buffer[] = [];
    child.stdout.on('data', (data: Buffer) => output.push(data));
    child.stderr.on('data', (data: Buffer) => output.push(data));
    child.on('error', reject);
    child.on('close', (code) =>
      code === 0 ? resolve() : reject(new Error(`expo ${args.join(' ')} failed\n${Buffer.concat(output)}`)),
    );
  });
}
