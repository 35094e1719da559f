/** Chinese readers see terms in characters. No tag at all means Chinese, the language in which the app is written. */
export const isZhLang = (tag?: string | null): boolean => !tag || tag === 'zh' || tag.startsWith('zh-');

/** Their readers see terms in pinyin; readers of all other scripts see them spelled by sound. */
export const LATIN_LANG_TAGS: readonly string[] = [
  'en-US',
  'fr-FR',
  'de-DE',
  'es-ES',
  'pt-PT',
  'vi-VN',
  'id-ID',
  'it-IT',
  'ms-MY',
  'tr-TR',
  'nl-NL',
  'pl-PL',
  'sv-SE',
  'da-DK',
  'no-NO',
  'fi-FI',
  'cs-CZ',
  'ro-RO',
  'hu-HU',
];

const PINYIN_SAMPLES = ['Huángdì Nèijīng', 'Língshū', 'Mài Jīng'];

/** 《黄帝内经》, 《灵枢》 and 《脉经》 as each language writes them: the model that AI requests quote. */
export const TRANSCRIPT_SAMPLES: Readonly<Record<string, readonly string[]>> = {
  'en-US': PINYIN_SAMPLES,
  'fr-FR': PINYIN_SAMPLES,
  'de-DE': PINYIN_SAMPLES,
  'es-ES': PINYIN_SAMPLES,
  'pt-PT': PINYIN_SAMPLES,
  'vi-VN': PINYIN_SAMPLES,
  'id-ID': PINYIN_SAMPLES,
  'ja-JP': ['フアンディ ネイジン', 'リンシュー', 'マイ ジン'],
  'ko-KR': ['황디 네이징', '링수', '마이 징'],
  'ru-RU': ['Хуанди Нэйцзин', 'Линшу', 'Май Цзин'],
  'th-TH': ['หวงตี้ เน่ยจิง', 'หลิงซู', 'ม่าย จิง'],
  'ar-SA': ['هُوَانْغْدِي نَيْجِينْغ', 'لِينْغْشُو', 'مَاي جِينْغ'],
  'hi-IN': ['हुआंगदी नेइजिंग', 'लिंगशू', 'माई जिंग'],
  'el-GR': ['Χουάνγκτι Νέιτζινγκ', 'Λινγκσού', 'Μάι Τζινγκ'],
};
