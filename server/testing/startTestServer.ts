import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createClient } from '@supabase/supabase-js';
import { AUTH_PUBLIC_KEY } from '@/core/config/deployment';
import { startServer, type ServerOptions } from '../startServer';

type Message = { to: string; code?: string; link?: string };

/** A server with a data folder of its own, asked over the network as the app asks it. */
export async function startTestServer(options: Partial<ServerOptions> = {}) {
  const dataDir = options.dataDir ?? mkdtempSync(join(tmpdir(), 'chenglan-'));
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { url, close } = await startServer({ ...options, dataDir });

  return {
    url,
    dataDir,
    close,
    async remove() {
      await close();
      rmSync(dataDir, { recursive: true });
    },

    client: () =>
      createClient(url, AUTH_PUBLIC_KEY, { auth: { autoRefreshToken: false, persistSession: false } }),

    async call(path: string, { token, ...init }: RequestInit & { token?: string } = {}) {
      const headers = { ...(token && { 'x-session': token }) };
      const response = await fetch(`${url}/api/v1${path}`, { ...init, headers });
      return { status: response.status, reply: await response.json() };
    },

    /** What SMS and mail would have carried last. */
    lastMessage(to: string): Message | undefined {
      const lines = readFileSync(join(dataDir, 'outbox.log'), 'utf8').trim().split('\n');
      return lines.map((line) => JSON.parse(line) as Message).findLast((message) => message.to === to);
    },
  };
}
