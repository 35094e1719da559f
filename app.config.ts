import path from 'node:path';

import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

import editions from './editions.json';
import { pureModule } from './scripts/lint/pureModule';

// An older Node, with which some start the tools, reads no TypeScript by itself.
const own = (file: string) => pureModule(path.join(__dirname, 'src', file));
const { SUPPORTED_LANGUAGES } = own('i18n/languages.ts') as typeof import('./src/i18n/languages');
const { traditionalText } = own('i18n/traditionalText.ts') as typeof import('./src/i18n/traditionalText');
const { PHONE_EN } = own(
  'i18n/dictionaries/en/phone.ts',
) as typeof import('./src/i18n/dictionaries/en/phone');
const { LINKED_PAGES } = own('start/linkedPages.ts') as typeof import('./src/start/linkedPages');

const variant = (process.env.EXPO_PUBLIC_VARIANT || 'viroza') as keyof typeof editions;
const edition = editions[variant];
if (!edition) throw new Error(`${variant} is no edition: use ${Object.keys(editions).join(', ')}`);

// The step with which a phone's build takes the app in. Without a host it would look for the service on the phone.
if (process.argv.includes('export:embed') && !process.env.EXPO_PUBLIC_API_HOST)
  throw new Error('Name the service that this build talks to: EXPO_PUBLIC_API_HOST=https://…');

/** Why the app asks, as the phone tells it. */
const REASONS = {
  NSCameraUsageDescription: '拍摄面、舌、手等照片，由 AI 辨识并记入档案。',
  NSMicrophoneUsageDescription: '用语音提问、通话，或录音做闻诊。',
  NSPhotoLibraryUsageDescription: '从相册选取照片提问或存入档案。',
  NSPhotoLibraryAddUsageDescription: '把海报与报告图片存入相册。',
  NSLocationWhenInUseUsageDescription: '按所在地显示天气与节令建议，并记录运动的路程。',
  NSFaceIDUsageDescription: '用指纹或面容解锁生命档案。',
};

/** A phone names some languages by their script. */
const PHONE_TAGS: Record<string, string> = { 'zh-CN': 'zh-Hans', 'zh-TW': 'zh-Hant', 'no-NO': 'nb' };
const phoneTag = (tag: string) => PHONE_TAGS[tag] ?? tag.split('-')[0];

/** In each language that has them; English stands in for the others. */
const locales = Object.fromEntries(
  SUPPORTED_LANGUAGES.filter(({ tag }) => tag !== 'zh-CN').map(({ tag }) => {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- one of them for each language
    const table = tag === 'en-US' ? PHONE_EN : require(`./src/i18n/dictionaries/${tag}.json`);
    const say = (text: string) => (tag === 'zh-TW' ? traditionalText(text) : (table[text] ?? PHONE_EN[text]));
    return [
      phoneTag(tag),
      { ios: Object.fromEntries(Object.entries(REASONS).map(([key, text]) => [key, say(text)])) },
    ];
  }),
);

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

const OWN_USE = ['AppFunctionality'];
/** What the service keeps of its users, by Apple's names, and what for: as the app's own list of it says. */
const COLLECTED: Record<string, readonly string[]> = {
  Name: OWN_USE,
  EmailAddress: OWN_USE,
  PhoneNumber: OWN_USE,
  PhysicalAddress: OWN_USE,
  OtherUserContactInfo: OWN_USE,
  Health: ['AppFunctionality', 'ProductPersonalization'],
  Fitness: ['AppFunctionality', 'ProductPersonalization'],
  SensitiveInfo: ['AppFunctionality', 'ProductPersonalization'],
  PreciseLocation: OWN_USE,
  CoarseLocation: OWN_USE,
  EmailsOrTextMessages: OWN_USE,
  PhotosorVideos: OWN_USE,
  AudioData: OWN_USE,
  CustomerSupport: OWN_USE,
  OtherUserContent: ['AppFunctionality', 'ProductPersonalization'],
  UserID: ['AppFunctionality', 'Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics'],
  PurchaseHistory: OWN_USE,
  ProductInteraction: ['Analytics', 'ProductPersonalization'],
  CrashData: OWN_USE,
};

/** A store takes no app that brings updates by itself, or may read all photos. */
const isForStore = process.env.EXPO_PUBLIC_FOR_STORE === '1';
/** For the newest photos, which stand beside the system's own album. */
const PHOTO_PERMISSIONS = ['READ_EXTERNAL_STORAGE', 'READ_MEDIA_IMAGES', 'READ_MEDIA_VISUAL_USER_SELECTED'];

/** Whose links open the app. The service names the app there, too. */
const webSite = process.env.EXPO_PUBLIC_WEB_SITE;
const site = webSite?.startsWith('https://') ? new URL(webSite).hostname : undefined;

const config: ExpoConfig = {
  name: '澄岚',
  slug: 'chenglan',
  scheme: 'chenglan',
  version: edition.versionName,
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './assets/brand/icon.png',
  backgroundColor: '#0C081D',
  locales,
  android: {
    package: edition.androidPackage,
    versionCode: edition.versionCode,
    // What people note of their health lies in the app's storage.
    allowBackup: false,
    permissions: ['SCHEDULE_EXACT_ALARM', ...(isForStore ? [] : ['REQUEST_INSTALL_PACKAGES'])],
    // Nothing lies over other apps, and nothing reads films or music.
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_AUDIO',
      ...(isForStore ? PHOTO_PERMISSIONS : []),
    ].map((name) => `android.permission.${name}`),
    intentFilters: site
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: LINKED_PAGES.map((pathPrefix) => ({ scheme: 'https', host: site, pathPrefix })),
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : undefined,
    adaptiveIcon: {
      foregroundImage: './assets/brand/adaptive-foreground.png',
      backgroundImage: './assets/brand/adaptive-background.png',
      monochromeImage: './assets/brand/adaptive-monochrome.png',
    },
  },
  ios: {
    bundleIdentifier: edition.androidPackage,
    buildNumber: String(edition.versionCode),
    // It speaks to its service by the system's own encryption alone.
    config: { usesNonExemptEncryption: false },
    associatedDomains: site ? [`applinks:${site}`] : undefined,
    // A medicine's time and a health alert are heard also while the phone keeps other notices to itself.
    entitlements: { 'com.apple.developer.usernotifications.time-sensitive': true },
    infoPlist: { CFBundleDevelopmentRegion: 'zh-Hans', LSApplicationQueriesSchemes: OUTSIDE_APPS },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: Object.entries(COLLECTED).map(([type, purposes]) => ({
        NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
        // A crash is reported without its user.
        NSPrivacyCollectedDataTypeLinked: type !== 'CrashData',
        NSPrivacyCollectedDataTypeTracking: false,
        NSPrivacyCollectedDataTypePurposes: purposes.map(
          (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
        ),
      })),
      // For what the packages do with files, storage and clocks.
      NSPrivacyAccessedAPITypes: [
        ['FileTimestamp', 'C617.1', '0A2A.1', '3B52.1'],
        ['DiskSpace', 'E174.1', '85F4.1'],
        ['SystemBootTime', '35F9.1'],
        ['UserDefaults', 'CA92.1'],
      ].map(([category, ...reasons]) => ({
        NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${category}`,
        NSPrivacyAccessedAPITypeReasons: reasons,
      })),
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/brand/favicon.png' },
  plugins: [
    ['expo-splash-screen', { backgroundColor: '#0C081D', image: './assets/brand/logo.png', imageWidth: 160 }],
    ['expo-localization', { supportedLocales: { ios: SUPPORTED_LANGUAGES.map(({ tag }) => phoneTag(tag)) } }],
    ['expo-secure-store', { configureAndroidBackup: false }],
    [
      'expo-camera',
      {
        cameraPermission: REASONS.NSCameraUsageDescription,
        microphonePermission: REASONS.NSMicrophoneUsageDescription,
      },
    ],
    ['expo-audio', { microphonePermission: REASONS.NSMicrophoneUsageDescription }],
    [
      'expo-notifications',
      { icon: './assets/brand/notice.png', color: '#7853FD', enableRemoteNotifications: false },
    ],
    ['expo-local-authentication', { faceIDPermission: REASONS.NSFaceIDUsageDescription }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: REASONS.NSLocationWhenInUseUsageDescription,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
        isAndroidForegroundServiceEnabled: true,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: REASONS.NSPhotoLibraryUsageDescription,
        cameraPermission: REASONS.NSCameraUsageDescription,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: REASONS.NSPhotoLibraryUsageDescription,
        savePhotosPermission: REASONS.NSPhotoLibraryAddUsageDescription,
        granularPermissions: isForStore ? [] : ['photo'],
      },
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
