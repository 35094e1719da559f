import { isRtlLanguage } from './languages';

export function applyLayoutDirection(tag: string): boolean {
  const page = document.documentElement;
  // Browsers choose the shapes of Chinese characters and the reading voice by it.
  page.lang = tag;
  // Korean breaks its lines between words, as the browser breaks Chinese between any two characters.
  page.style.wordBreak = tag === 'ko-KR' ? 'keep-all' : '';
  const direction = isRtlLanguage(tag) ? 'rtl' : 'ltr';
  if ((page.dir || 'ltr') === direction) return false;
  page.dir = direction;
  return true;
}
