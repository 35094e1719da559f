import { heedSettings } from '../server/start/settings';
import { startAsTold } from '../server/start/startAsTold';
import { buildApp } from './buildApp';
import { tellHowToSignIn } from './howToSignIn';
import { variantAsked } from './variantAsked';

const variant = variantAsked();
heedSettings();

console.log('Building the app. The first time that takes some minutes …');
const webDir = await buildApp(variant);
const mirrorUrl = process.env.MIRROR_URL;
const mirror = mirrorUrl ? { url: mirrorUrl, webDir: await buildApp('viroza') } : undefined;
const { url } = await startAsTold({ webDir, mirror });

const reached = [url, process.env.PUBLIC_URL, mirrorUrl].filter(Boolean);
console.log(`\n  ${[...new Set(reached)].join('\n  ')}\n`);
tellHowToSignIn(variant);
