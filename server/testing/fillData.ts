import { learnTexts } from '../../scripts/learnTexts';
import { startServer } from '../start/startServer';

await learnTexts();
const server = await startServer({ dataDir: process.env.DATA_DIR! });
await server.close();
