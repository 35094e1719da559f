import { cpSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createClient } from '@supabase/supabase-js';
import { AUTH_PUBLIC_KEY } from '@/core/config/deployment';
import { startServer, type ServerOptions } from '../start/startServer';

type Message = { to: string; code?: string; link?: string };

function newDataDir(): string {
  const folder = mkdtempSync(join(tmpdir(), 'chenglan-'));
  cpSync(process.env.FILLED_DATA!, folder, { recursive: true });
  return folder;
}

/** A server with a data folder of its own, asked over the network as the app asks it. */
export async function startTestServer(options: Partial<ServerOptions> = {}) {
  const dataDir = options.dataDir ?? newDataDir();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { url, close } = await startServer({ ...options, dataDir });

  const client = () =>
    createClient(url, AUTH_PUBLIC_KEY, { auth: { autoRefreshToken: false, persistSession: false } });

  /** What SMS and mail would have carried last. */
  function lastMessage(to: string): Message | undefined {
    const lines = readFileSync(join(dataDir, 'outbox.log'), 'utf8').trim().split('\n');
    return lines.map((line) => JSON.parse(line) as Message).findLast((message) => message.to === to);
  }

  return {
    url,
    dataDir,
    close,
    async remove() {
      await close();
      rmSync(dataDir, { recursive: true });
    },

    client,
    lastMessage,

    /** The access token of a user who signs in by code, with an account made for them where they have none. */
    async signIn(phone: string): Promise<string> {
      const { auth } = client();
      await auth.signInWithOtp({ phone });
      const { data } = await auth.verifyOtp({ phone, token: lastMessage(phone)!.code!, type: 'sms' });
      return data.session!.access_token;
    },

    async call(path: string, { token, ...init }: RequestInit & { token?: string } = {}) {
      const headers = { ...init.headers, ...(token && { 'x-session': token }) };
      const response = await fetch(`${url}/api/v1${path}`, { ...init, headers });
      return { status: response.status, reply: await response.json() };
    },
  };
}
