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
  icon: './assets/brand/icon.png',
  backgroundColor: '#0C081D',
  android: {
    package: edition.androidPackage,
    versionCode: edition.versionCode,
    permissions: ['REQUEST_INSTALL_PACKAGES'],
    adaptiveIcon: {
      foregroundImage: './assets/brand/adaptive-foreground.png',
      backgroundImage: './assets/brand/adaptive-background.png',
      monochromeImage: './assets/brand/adaptive-monochrome.png',
    },
  },
  ios: { bundleIdentifier: edition.androidPackage },
  web: { bundler: 'metro', output: 'single', favicon: './assets/brand/favicon.png' },
  plugins: [
    'expo-secure-store',
    [
      'expo-router',
      { root: './src/routes', sitemap: false, asyncRoutes: { web: true, default: 'development' } },
    ],
  ],
  // Without it everything that two lazy screens share would load at every start.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default config;
