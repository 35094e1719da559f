// Metro with fast refresh beside the backend, which restarts when its files change.
//   npm run dev               in this machine's browser
//   npm run dev -- --phone    also for a phone in the same network
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import path from 'node:path';

import { freePort } from './freePort';
import { learnTexts } from './learnTexts';
import { tellHowToSignIn } from './howToSignIn';
import { variantAsked } from './variantAsked';

const root = path.dirname(import.meta.dirname);
const variant = variantAsked();
const port = String(process.env.PORT || (await freePort(8080)));

const isForPhone = process.argv.includes('--phone');
/** Where others in the network find this machine. */
const ownAddress = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
const host = (isForPhone && ownAddress()) || '127.0.0.1';

const start = (command: string, args: string[], env: Record<string, string>) =>
  spawn(path.join(root, 'node_modules/.bin', command), args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });

await learnTexts();
tellHowToSignIn(variant);
const processes = [
  start('node', ['--watch', '--import', './server/register.mjs', 'server/main.ts'], {
    PORT: port,
    ...(isForPhone && { HOST: '0.0.0.0' }),
  }),
  start('expo', ['start', isForPhone ? '--lan' : '--web'], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_VARIANT: variant,
    EXPO_PUBLIC_API_HOST: process.env.EXPO_PUBLIC_API_HOST || `http://${host}:${port}`,
  }),
];
const stop = () => processes.forEach((child) => child.kill());
for (const child of processes) child.on('exit', stop);
process.once('SIGTERM', stop);
