import { startServer } from '../start/startServer';

const server = await startServer({ dataDir: process.env.DATA_DIR! });
await server.close();
