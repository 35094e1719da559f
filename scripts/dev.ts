// Metro with fast refresh beside the backend, which restarts when its files change.
import { spawn } from 'node:child_process';
import path from 'node:path';

const root = path.dirname(import.meta.dirname);
const BACKEND_PORT = '8080';

const start = (command: string, args: string[], env: Record<string, string>) =>
  spawn(path.join(root, 'node_modules/.bin', command), args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });

const processes = [
  start('node', ['--watch', '--import', './server/register.mjs', 'server/main.ts'], { PORT: BACKEND_PORT }),
  start('expo', ['start', '--web'], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_VARIANT: process.env.VARIANT || 'viroza',
    EXPO_PUBLIC_API_HOST: `http://127.0.0.1:${BACKEND_PORT}`,
  }),
];
for (const child of processes) child.on('exit', () => processes.forEach((other) => other.kill()));
