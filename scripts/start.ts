import { heedSettings } from '../server/start/settings';
import { startAsTold } from '../server/start/startAsTold';
import { buildApp } from './buildApp';
import { tellHowToSignIn } from './howToSignIn';
import { variantAsked } from './variantAsked';

const variant = variantAsked();
heedSettings();

console.log('Building the app. The first time that takes some minutes …');
const { url } = await startAsTold(await buildApp(variant));

console.log(`\n  ${url}\n`);
tellHowToSignIn(variant);
