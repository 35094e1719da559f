import { learnAhead } from '../assistant/topics/learnAhead';
import { startServer, type RunningServer } from './startServer';

/** Starts the service as the environment tells: port, host, folders. */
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
    });
    // What goes wrong in a socket, or once a request was answered, concerns nobody else.
    process.on('uncaughtException', (failure) => console.error(failure));
    void learnAhead();
    return server;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken. Free it, or name another one: PORT=${port + 10} npm start`);
    process.exit(1);
  }
}
