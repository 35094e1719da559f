import type { BuildVariant } from '@/core/config/variant';

import { startAsTold } from '../server/start/startAsTold';
import { buildApp } from './buildApp';
import { tellHowToSignIn } from './howToSignIn';

const variant = (process.env.VARIANT || 'viroza') as BuildVariant;

console.log('Building the app …');
const { url } = await startAsTold(await buildApp(variant));

console.log(`\n  ${url}\n`);
tellHowToSignIn(variant);
