import { startAsTold } from './start/startAsTold';

const server = await startAsTold();
console.log(`The service is ready: ${server.url}`);

for (const signal of ['SIGTERM', 'SIGINT'] as const) process.once(signal, () => server.close());
