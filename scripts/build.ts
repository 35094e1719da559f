// Builds what `npm start` gives to people, while the service from before goes on:  npm run build
// It takes the settings of the service.
import { heedSettings } from '../server/start/settings';
import { prepareApp } from './buildApp';
import { variantsAsked } from './variantAsked';

heedSettings();
for (const variant of variantsAsked()) await prepareApp(variant);
console.log('All is built. The next start takes it.');
