import { useSettings } from '@/core/preferences/SettingsProvider';
import { saysAll, type LanguageTag } from '@/i18n/languages';
import type { Translate } from '@/i18n/tpl';
import { translate } from '@/i18n/translate';

/** What the server's sentence about a person's double-hour says. */
export type StateTextParts = { name: string; organ: string; state: string; advice: string };

const TEMPLATES: Record<Exclude<LanguageTag, 'zh-CN'>, string> = {
  'zh-TW': '{name}{organ}當令，{state}。{advice}',
  'en-US': 'The {organ} is at its peak during {name}. {state} {advice}',
  'ja-JP': '{name}は{organ}が巡る時間帯。{state}{advice}',
  'ko-KR': '{name}에는 {organ} 기운이 왕성해요. {state} {advice}',
  'fr-FR': '{organ} ({name}). {state} {advice}',
  'de-DE': '{organ} ({name}). {state} {advice}',
  'es-ES': '{organ} ({name}). {state} {advice}',
  'pt-PT': '{organ} ({name}). {state} {advice}',
  'it-IT': 'Il meridiano {organ} è attivo durante {name}. {state} {advice}',
  'ru-RU': '{organ} активен в период {name}. {state} {advice}',
  'ar-SA': '{organ} في ذروته خلال {name}. {state} {advice}',
  'hi-IN': '{name} के दौरान {organ} सक्रिय है। {state} {advice}',
  'th-TH': '{name}: {organ}นำ {state} {advice}',
  'vi-VN': '{organ} ({name}). {state} {advice}',
  'id-ID': '{organ} ({name}). {state} {advice}',
  'ms-MY': 'Meridian {organ} aktif semasa {name}. {state} {advice}',
  'tr-TR': '{organ} meridyeni {name} sırasında etkindir. {state} {advice}',
  'nl-NL': 'De {organ}-meridiaan is actief tijdens {name}. {state} {advice}',
  'pl-PL': 'Teraz aktywne: {organ} ({name}). {state} {advice}',
  'sv-SE': 'Meridianen {organ} är aktiv under {name}. {state} {advice}',
  'da-DK': 'Meridianen {organ} er aktiv i løbet af {name}. {state} {advice}',
  'no-NO': 'Meridianen {organ} er aktiv i løpet av {name}. {state} {advice}',
  'fi-FI': 'Merkki {organ} on aktiivinen {name} aikana. {state} {advice}',
  'el-GR': 'Ο μεσημβρινός {organ} είναι ενεργός κατά τη διάρκεια {name}. {state} {advice}',
  'cs-CZ': 'Meridián {organ} je aktivní během {name}. {state} {advice}',
  'ro-RO': 'Activ acum: {organ} ({name}). {state} {advice}',
  'hu-HU': 'Most aktív: {organ} ({name}). {state} {advice}',
};

/** Says the server's sentence in another language. What is built otherwise stays as it came. */
export function localizeStateText(text: string, language: string, t: Translate): string {
  const template = TEMPLATES[language as keyof typeof TEMPLATES];
  const parts = template && parseStateText(text);
  if (!parts) return text;
  // A sentence that would be half English is English as a whole.
  if (!saysAll(language)) return localizeStateText(text, 'en-US', (part) => translate(part, 'en-US'));
  return template.replace(/\{(\w+)\}/g, (_, part: keyof StateTextParts) => t(parts[part]));
}

export function useServerText() {
  const { resolvedLanguage, t } = useSettings();
  return (text: string) => localizeStateText(text, resolvedLanguage, t);
}

const RULES = '当令，';

/** Takes "午时心经当令，心火偏旺。宜静心少言" apart. The advice may also stand behind "，📝". */
export function parseStateText(text: string): StateTextParts | undefined {
  const body = text.replace(/^😊\s*/u, '');
  const [start] = body.split(RULES, 1);
  const front = splitFront(start);
  const rest = body.slice(start.length + RULES.length);
  const parts = /^(.*)，📝(.*)$/su.exec(rest) ?? /^([^。]*)。(.*)$/su.exec(rest);
  return front && parts ? { ...front, state: parts[1], advice: parts[2].trimStart() } : undefined;
}

export function splitFront(front: string): Pick<StateTextParts, 'name' | 'organ'> | undefined {
  const parts = /^(.+?)(胆经|肝经|肺经|大肠经|胃经|脾经|心经|小肠经|膀胱经|肾经|心包经|三焦经)$/su.exec(
    front,
  );
  return parts ? { name: parts[1], organ: parts[2] } : undefined;
}
