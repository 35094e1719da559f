import { spawn } from 'node:child_process';
import path from 'node:path';

const root = path.dirname(import.meta.dirname);

/** Runs one of the project's tools. What it has written is told when it fails. */
export function tool(command: string, args: string[], env: Record<string, string> = {}): Promise<void> {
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

/** Does one part of a proof and says how it went. Gives whether all is well. */
export async function step(name: string, work: () => Promise<unknown>): Promise<boolean> {
  const startedAt = Date.now();
  try {
    await work();
    console.log(`✓ ${name} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
    return true;
  } catch (error) {
    console.log(`✗ ${name}\n${error instanceof Error ? error.message : error}`);
    return false;
  }
}

/** The compiler that checks types. The older one beside it, which has the same command, serves the lint and the transpiler. */
export const checkTypes = (...options: string[]) =>
  tool('../typescript-native/bin/tsc', ['--noEmit', ...options]);
