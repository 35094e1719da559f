import type { BuildVariant } from '@/core/config/variant';

import { SAMPLE_USER } from '../server/sampleUser';
import { startServer } from '../server/startServer';
import { buildApp } from './buildApp';

const { env } = process;
const variant = (env.VARIANT || 'viroza') as BuildVariant;

console.log('Building the app …');
const webDir = await buildApp(variant);
const { url } = await startServer({
  webDir,
  port: Number(env.PORT ?? 8080),
  host: env.HOST,
  dataDir: env.DATA_DIR ?? '.data',
  publicUrl: env.PUBLIC_URL,
});

console.log(`\n  ${url}\n`);
if (variant !== 'viroza') {
  const { phone, email, password } = SAMPLE_USER;
  console.log(`  Sign in with ${phone} (the code appears here) or with ${email} and ${password}.\n`);
}
