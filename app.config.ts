import type { ExpoConfig } from 'expo/config';
import editions from './editions.json';

const variant = (process.env.EXPO_PUBLIC_VARIANT || 'viroza') as keyof typeof editions;
const edition = editions[variant];
if (!edition) throw new Error(`${variant} is no edition: use ${Object.keys(editions).join(', ')}`);

const config: ExpoConfig = {
  name: '澄岚',
  slug: 'chenglan',
  scheme: 'chenglan',
  version: edition.versionName,
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  android: { package: edition.androidPackage, versionCode: edition.versionCode },
  ios: { bundleIdentifier: edition.androidPackage },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-router',
      { root: './src/routes', sitemap: false, asyncRoutes: { web: true, default: 'development' } },
    ],
  ],
  // Without it everything that two lazy screens share would load at every start.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default config;
