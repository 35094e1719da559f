import { isIP } from 'node:net';
import { learnAhead } from '../assistant/topics/learnAhead';
import { IncompleteData } from '../core/database';
import { startServer, type RunningServer } from './startServer';

/** Starts the service as the environment tells: port, host, folders. It ends in order at a signal. */
export async function startAsTold(webDir = process.env.WEB_DIR): Promise<RunningServer> {
  const { env } = process;
  const port = Number(env.PORT || 8080);
  try {
    const server = await startServer({
      port,
      host: env.HOST,
      dataDir: env.DATA_DIR ?? '.data',
      webDir,
      publicUrl: env.PUBLIC_URL,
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
    if (error instanceof IncompleteData) console.error(error.message);
    else if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE')
      console.error(`Port ${port} is taken. Free it, or name another one: PORT=${port + 10} npm start`);
    else throw error;
    process.exit(1);
  }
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
