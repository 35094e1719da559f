import editions from '../../../editions.json';

/** "viroza" is the store's smart mirror, "standard" the phone app, "auto" the car. */
export type BuildVariant = keyof typeof editions;

/** The edition this build is. The bundler writes the value in, so nothing can change it at run time. */
export const VARIANT = (process.env.EXPO_PUBLIC_VARIANT || 'viroza') as BuildVariant;

export const VARIANT_VERSION_CODE: number = editions[VARIANT].versionCode;
export const VARIANT_VERSION_NAME: string = editions[VARIANT].versionName;

/** The console offers voice replies and its voice entry. */
export const VOICE_UI_ENABLED: boolean = process.env.EXPO_PUBLIC_VOICE_UI === '1';
/** The console offers the ring and the pulse device. */
export const DEVICE_UI_ENABLED: boolean = process.env.EXPO_PUBLIC_DEVICE_UI === '1';
/** This build is one for a store of apps, which brings updates by itself. */
export const IS_FOR_STORE: boolean = process.env.EXPO_PUBLIC_FOR_STORE === '1';
/** The mirror edition's update channel. */
export const VIROZA_CHANNEL: 'formal' | 'beta' =
  process.env.EXPO_PUBLIC_VIROZA_CHANNEL === 'beta' ? 'beta' : 'formal';

export const APP_VERSION_CODE: number = editions.standard.versionCode;
export const APP_VERSION_NAME: string = editions.standard.versionName;

/** The version that the app shows and that updates are compared with. */
export const EFFECTIVE_VERSION_CODE = VARIANT_VERSION_CODE;
export const EFFECTIVE_VERSION_NAME = VARIANT_VERSION_NAME;
