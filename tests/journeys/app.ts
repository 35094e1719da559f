import { spawn, type ChildProcess } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { test as base, type BrowserContextOptions } from '@playwright/test';

import type { BuildVariant } from '@/core/config/variant';

import { SAMPLE_USER } from '../../server/sampleUser';

const root = path.resolve(__dirname, '../..');

/** One edition of the app on a backend and data of its own. */
export class RunningApp {
  url = '';
  private process?: ChildProcess;
  private port = '0';
  private readonly dataDir = mkdtempSync(path.join(tmpdir(), 'journey-'));

  private readonly variant: BuildVariant;

  constructor(variant: BuildVariant) {
    this.variant = variant;
    cpSync(process.env.FILLED_DATA!, this.dataDir, { recursive: true });
  }

  async start(): Promise<void> {
    const child = spawn(
      path.join(root, 'node_modules/.bin/node'),
      ['--import', './server/register.mjs', 'server/main.ts'],
      {
        cwd: root,
        env: {
          ...process.env,
          PORT: this.port,
          DATA_DIR: this.dataDir,
          WEB_DIR: path.join(root, 'dist', `${this.variant}-web`),
        },
        stdio: ['ignore', 'pipe', 'inherit'],
      },
    );
    this.process = child;
    this.url = await new Promise((resolve, reject) => {
      child.stdout.on('data', (data) => {
        const url = /http:\/\/\S+/.exec(String(data))?.[0];
        if (url) resolve(url);
      });
      child.on('exit', (code) => reject(new Error(`the backend ended with ${code}`)));
    });
    // A restarted backend must be found where the open page knows it.
    this.port = new URL(this.url).port;
  }

  async stop(): Promise<void> {
    const child = this.process;
    if (!child || child.exitCode !== null) return;
    const ended = new Promise((resolve) => child.on('exit', resolve));
    child.kill();
    await ended;
  }

  /** What a browser holds once the sample user has signed in there. */
  async signedIn(): Promise<BrowserContextOptions['storageState']> {
    const { email, password } = SAMPLE_USER;
    const body = JSON.stringify({ email, password });
    const reply = await fetch(`${this.url}/auth/v1/token?grant_type=password`, { method: 'POST', body });
    const session = { name: 'sb-127-auth-token', value: await reply.text() };
    return { cookies: [], origins: [{ origin: this.url, localStorage: [session] }] };
  }

  /** The newest message that the backend would have sent to this phone number or address. */
  lastMessageTo(recipient: string): string {
    const lines = readFileSync(path.join(this.dataDir, 'outbox.log'), 'utf8').trim().split('\n');
    const messages = lines.map((line) => JSON.parse(line) as { to: string; text: string });
    const found = messages.findLast((message) => message.to === recipient);
    if (!found) throw new Error(`nothing was sent to ${recipient}`);
    return found.text;
  }

  async remove(): Promise<void> {
    await this.stop();
    rmSync(this.dataDir, { recursive: true, force: true });
  }
}

/**
 * `app` starts the edition that a file or a group names with `test.use({ variant })`. Its page belongs to the sample
 * user; with `test.use({ isGuest: true })` nobody has signed in.
 */
export const test = base.extend<{ variant: BuildVariant; isGuest: boolean; app: RunningApp }>({
  variant: ['standard', { option: true }],
  isGuest: [false, { option: true }],
  app: async ({ variant, browser }, provide) => {
    const app = new RunningApp(variant);
    await app.start();
    await provide(app);
    // Other people's phones would go on asking for it beside the tests to come.
    for (const context of browser.contexts()) await context.close();
    await app.remove();
  },
  baseURL: async ({ app }, provide) => provide(app.url),
  storageState: async ({ app, variant, isGuest }, provide) =>
    provide(isGuest || variant === 'viroza' ? undefined : await app.signedIn()),
});

export { expect } from '@playwright/test';
