import { startServer, type RunningServer } from './startServer';

/** Starts the service as the environment tells: port, host, folders. */
export async function startAsTold(webDir = process.env.WEB_DIR): Promise<RunningServer> {
  const { env } = process;
  const port = Number(env.PORT || 8080);
  try {
    return await startServer({
      port,
      host: env.HOST,
      dataDir: env.DATA_DIR ?? '.data',
      webDir,
      publicUrl: env.PUBLIC_URL,
    });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken. Free it, or name another one: PORT=${port + 10} npm start`);
    process.exit(1);
  }
}
