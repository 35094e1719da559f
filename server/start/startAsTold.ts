import { isIP } from 'node:net';
import { learnAhead } from '../assistant/learning/learnAhead';
import { FolderInUse, HalfCopy, IncompleteData } from '../core/database';
import { heedSettings } from './settings';
import { startServer, type RunningServer, type ServerOptions } from './startServer';

/** Starts the service as the environment tells: port, host, folders. It ends in order at a signal. */
export async function startAsTold({
  webDir = process.env.WEB_DIR,
  mirror,
}: Pick<ServerOptions, 'webDir' | 'mirror'> = {}): Promise<RunningServer> {
  heedSettings();
  // Health data: who else works on this machine must not read what we write.
  process.umask(0o077);
  const { env } = process;
  const port = Number(env.PORT || 8080);
  try {
    const server = await startServer({
      port,
      host: env.HOST || undefined,
      dataDir: env.DATA_DIR || '.data',
      webDir,
      mirror,
      publicUrl: env.PUBLIC_URL || undefined,
      hasSamples: hasSamples(),
    });
    // What goes wrong in a socket, or once a request was answered, concerns nobody else.
    process.on('uncaughtException', (failure) => console.error(failure));
    for (const signal of ['SIGTERM', 'SIGINT'] as const)
      process.once(signal, () => void server.close().finally(() => process.exit()));
    if (!hasSamples() && !env.MESSAGES_URL)
      console.log('Codes and links appear here alone, until MESSAGES_URL names who sends them.');
    void learnAhead();
    return server;
  } catch (error) {
    const told = reasonOf(error as NodeJS.ErrnoException, port);
    if (!told) throw error;
    console.error(told);
    process.exit(1);
  }
}

const DISK_FULL = 13;

/** For whoever starts it; undefined for what has to be looked into. */
function reasonOf(error: NodeJS.ErrnoException & { errcode?: number }, port: number): string | undefined {
  if ([IncompleteData, HalfCopy, FolderInUse].some((known) => error instanceof known)) return error.message;
  if (error.code === 'EADDRINUSE')
    return `Port ${port} is taken. Free it, or name another one: PORT=${port + 10} npm start`;
  if (error.code === 'EACCES' && error.syscall === 'listen')
    return `Port ${port} is not open to this user. Name one above 1023, and let the proxy take ${port}.`;
  if (error.errcode === DISK_FULL || error.code === 'ENOSPC')
    return 'The disk is full: nothing could be kept. Make room, then start again.';
  if (error.code === 'EADDRNOTAVAIL')
    return `HOST is ${process.env.HOST}, which is no address of this machine.`;
  return undefined;
}

/**
 * Whether the sample household lives here. Everybody can read its password: at an address that others reach it would be an
 * open door, unless somebody wants to show the app.
 */
export function hasSamples({ SAMPLES, PUBLIC_URL }: Partial<NodeJS.ProcessEnv> = process.env): boolean {
  if (SAMPLES) return SAMPLES === '1';
  const { hostname } = new URL(PUBLIC_URL || 'http://localhost');
  return (
    hostname === 'localhost' || hostname === '[::1]' || (isIP(hostname) === 4 && hostname.startsWith('127.'))
  );
}
