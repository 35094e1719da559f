export type SupportedLanguage = {
  tag: string;
  /** The language's name in itself. It is shown untranslated. */
  nativeName: string;
  englishName: string;
};

/** In the order of the language menu. */
export const SUPPORTED_LANGUAGES = [
  { tag: 'zh-CN', nativeName: '简体中文', englishName: 'Simplified Chinese' },
  { tag: 'zh-TW', nativeName: '繁體中文', englishName: 'Traditional Chinese' },
  { tag: 'en-US', nativeName: 'English', englishName: 'English' },
  { tag: 'ja-JP', nativeName: '日本語', englishName: 'Japanese' },
  { tag: 'ko-KR', nativeName: '한국어', englishName: 'Korean' },
  { tag: 'fr-FR', nativeName: 'Français', englishName: 'French' },
  { tag: 'de-DE', nativeName: 'Deutsch', englishName: 'German' },
  { tag: 'es-ES', nativeName: 'Español', englishName: 'Spanish' },
  { tag: 'pt-PT', nativeName: 'Português', englishName: 'Portuguese' },
  { tag: 'it-IT', nativeName: 'Italiano', englishName: 'Italian' },
  { tag: 'ru-RU', nativeName: 'Русский', englishName: 'Russian' },
  { tag: 'ar-SA', nativeName: 'العربية', englishName: 'Arabic' },
  { tag: 'hi-IN', nativeName: 'हिन्दी', englishName: 'Hindi' },
  { tag: 'th-TH', nativeName: 'ไทย', englishName: 'Thai' },
  { tag: 'vi-VN', nativeName: 'Tiếng Việt', englishName: 'Vietnamese' },
  { tag: 'id-ID', nativeName: 'Bahasa Indonesia', englishName: 'Indonesian' },
  { tag: 'ms-MY', nativeName: 'Bahasa Melayu', englishName: 'Malay' },
  { tag: 'tr-TR', nativeName: 'Türkçe', englishName: 'Turkish' },
  { tag: 'nl-NL', nativeName: 'Nederlands', englishName: 'Dutch' },
  { tag: 'pl-PL', nativeName: 'Polski', englishName: 'Polish' },
  { tag: 'sv-SE', nativeName: 'Svenska', englishName: 'Swedish' },
  { tag: 'da-DK', nativeName: 'Dansk', englishName: 'Danish' },
  { tag: 'no-NO', nativeName: 'Norsk', englishName: 'Norwegian' },
  { tag: 'fi-FI', nativeName: 'Suomi', englishName: 'Finnish' },
  { tag: 'el-GR', nativeName: 'Ελληνικά', englishName: 'Greek' },
  { tag: 'cs-CZ', nativeName: 'Čeština', englishName: 'Czech' },
  { tag: 'ro-RO', nativeName: 'Română', englishName: 'Romanian' },
  { tag: 'hu-HU', nativeName: 'Magyar', englishName: 'Hungarian' },
] as const satisfies readonly SupportedLanguage[];

export type LanguageTag = (typeof SUPPORTED_LANGUAGES)[number]['tag'];

/** Everything that the app and the service say stands in these; the others have the heart of it, and English around. */
export const WHOLE_LANGUAGES = [
  'ja-JP',
  'ko-KR',
  'fr-FR',
  'de-DE',
  'es-ES',
  'pt-PT',
  'ru-RU',
  'ar-SA',
  'th-TH',
  'vi-VN',
  'id-ID',
] as const satisfies readonly LanguageTag[];
export type WholeLanguage = (typeof WHOLE_LANGUAGES)[number];

/** Whether a sentence made of several texts comes out in one language. */
export const saysAll = (tag: string): boolean =>
  ['zh-CN', 'zh-TW', 'en-US', ...WHOLE_LANGUAGES].includes(tag);

/** Any well-formed tag, also of a language that we lack: it travels in a header and chooses tables. */
export const isLanguageTag = (value: unknown): value is string =>
  typeof value === 'string' && /^[a-z]{2,3}(-[a-z0-9]+)*$/i.test(value);

/** The language in which the texts are written where they are used. */
export const isSourceLanguage = (tag: string): boolean => !tag || tag === 'zh-CN' || tag === 'zh';

export const RTL_LANGUAGES: readonly string[] = ['ar-SA'];

export const isRtlLanguage = (tag: string): boolean => RTL_LANGUAGES.includes(tag);

/** Phones name Norwegian by the form in which it is written, and older ones Indonesian by a former code. */
const OTHER_NAMES: Readonly<Record<string, string>> = { nb: 'no', nn: 'no', in: 'id' };

/** The language in which someone with this device locale is addressed: English when we lack their own. */
export function resolveSystemLanguage(locale: string): LanguageTag {
  if (/^zh[-_]?(tw|hk|mo|hant)/i.test(locale)) return 'zh-TW';
  const [name] = locale.toLowerCase().split(/[-_]/);
  const base = Object.hasOwn(OTHER_NAMES, name) ? OTHER_NAMES[name] : name;
  return SUPPORTED_LANGUAGES.find(({ tag }) => tag.startsWith(`${base}-`))?.tag ?? 'en-US';
}

/** For `Intl`: common years and digits from 0 to 9, also where a language has others by default. */
export const COMMON_FIGURES = { calendar: 'gregory', numberingSystem: 'latn' } as const;

export function langEnName(tag: string): string {
  return SUPPORTED_LANGUAGES.find((language) => language.tag === tag)?.englishName ?? 'English';
}
