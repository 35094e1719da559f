import { startServer } from './startServer';

const { env } = process;

const server = await startServer({
  port: Number(env.PORT ?? 8080),
  host: env.HOST,
  dataDir: env.DATA_DIR ?? '.data',
  webDir: env.WEB_DIR,
  publicUrl: env.PUBLIC_URL,
});
console.log(`澄岚本机服务已就绪：${server.url}`);

for (const signal of ['SIGTERM', 'SIGINT'] as const) process.once(signal, () => server.close());
