import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

import editions from './editions.json';

const variant = (process.env.EXPO_PUBLIC_VARIANT || 'viroza') as keyof typeof editions;
const edition = editions[variant];
if (!edition) throw new Error(`${variant} is no edition: use ${Object.keys(editions).join(', ')}`);

/** Why the app asks, as the phone tells it. */
const HEARS = '用语音提问、通话，或录音做闻诊。';
const SEES_PHOTOS = '从相册选取照片提问或存入档案。';

/** Apps that ours sends people to: a phone tells only of those that are named here whether it has them. */
const OUTSIDE_APPS = [
  'taobao',
  'openapp.jdmobile',
  'pinduoduo',
  'orpheus',
  'qqmusic',
  'snssdk1128',
  'xhsdiscover',
  'bilibili',
];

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
  ios: {
    bundleIdentifier: edition.androidPackage,
    infoPlist: { LSApplicationQueriesSchemes: OUTSIDE_APPS },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/brand/favicon.png' },
  plugins: [
    ['expo-splash-screen', { backgroundColor: '#0C081D', image: './assets/brand/logo.png', imageWidth: 160 }],
    'expo-secure-store',
    [
      'expo-camera',
      { cameraPermission: '拍摄面、舌、手等照片，由 AI 辨识并记入档案。', microphonePermission: HEARS },
    ],
    ['expo-audio', { microphonePermission: HEARS }],
    [
      'expo-notifications',
      { icon: './assets/brand/notice.png', color: '#7853FD', enableRemoteNotifications: false },
    ],
    ['expo-local-authentication', { faceIDPermission: '用指纹或面容解锁生命档案。' }],
    ['expo-location', { locationWhenInUsePermission: '按所在地显示天气与节令建议。' }],
    ['expo-image-picker', { photosPermission: SEES_PHOTOS, cameraPermission: '拍照提问或更换头像。' }],
    [
      'expo-media-library',
      { photosPermission: SEES_PHOTOS, savePhotosPermission: '把海报与报告图片存入相册。' },
    ],
    [
      'expo-router',
      { root: './src/routes', sitemap: false, asyncRoutes: { web: true, default: 'development' } },
    ],
  ],
  // Without it everything that two lazy screens share would load at every start.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default withAndroidManifest(config, (result) => {
  const view = { action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }] };
  const intent = OUTSIDE_APPS.map((scheme) => ({ ...view, data: [{ $: { 'android:scheme': scheme } }] }));
  result.modResults.manifest.queries.push({ intent });
  return result;
});
