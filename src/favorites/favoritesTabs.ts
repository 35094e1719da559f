import type { IconName } from '@/core/screen/Icon';
import type { SUPPORTED_LANGUAGES } from '@/i18n/languages';

/** What the user has collected, in the order of the tabs. */
export const FAVORITES_TABS = ['chat', 'wuxing', 'avatar', 'certificate'] as const;
export type FavoritesTab = (typeof FAVORITES_TABS)[number];

export const TAB_ICONS = {
  chat: 'chatbubbles-outline',
  wuxing: 'planet-outline',
  avatar: 'people-outline',
  certificate: 'ribbon-outline',
} satisfies Record<FavoritesTab, IconName>;

export const initialTabOf = (tab: unknown): FavoritesTab =>
  FAVORITES_TABS.find((known) => known === tab) ?? 'chat';

/** Short enough for a quarter of a phone's width, which translations by machine are not. */
const LABELS: Record<(typeof SUPPORTED_LANGUAGES)[number]['tag'], readonly [string, string, string, string]> =
  {
    'zh-CN': ['消息对话', '五行气质', '气质图鉴', '数字证书'],
    'zh-TW': ['訊息對話', '五行氣質', '氣質圖鑑', '數位憑證'],
    'en-US': ['Chat', 'Elements', 'Avatars', 'Certificate'],
    'ja-JP': ['チャット', '五行', 'アバター', '証書'],
    'ko-KR': ['채팅', '오행', '아바타', '증서'],
    'fr-FR': ['Chat', 'Éléments', 'Avatars', 'Certificat'],
    'de-DE': ['Chat', 'Elemente', 'Avatare', 'Zertifikat'],
    'es-ES': ['Chat', 'Elementos', 'Avatares', 'Certificado'],
    'pt-PT': ['Chat', 'Elementos', 'Avatares', 'Certificado'],
    'it-IT': ['Chat', 'Elementi', 'Avatar', 'Certificato'],
    'ru-RU': ['Чат', 'Элементы', 'Аватары', 'Сертификат'],
    'ar-SA': ['المحادثات', 'العناصر', 'الأفاتار', 'الشهادة'],
    'hi-IN': ['चैट', 'तत्व', 'अवतार', 'प्रमाणपत्र'],
    'th-TH': ['แชท', 'ธาตุ', 'อวตาร', 'ใบรับรอง'],
    'vi-VN': ['Trò chuyện', 'Ngũ hành', 'Avatar', 'Chứng nhận'],
    'id-ID': ['Obrolan', 'Elemen', 'Avatar', 'Sertifikat'],
    'ms-MY': ['Sembang', 'Elemen', 'Avatar', 'Sijil'],
    'tr-TR': ['Sohbet', 'Elementler', 'Avatarlar', 'Sertifika'],
    'nl-NL': ['Chat', 'Elementen', 'Avatars', 'Certificaat'],
    'pl-PL': ['Czat', 'Żywioły', 'Awatary', 'Certyfikat'],
    'sv-SE': ['Chatt', 'Element', 'Avatarer', 'Certifikat'],
    'da-DK': ['Chat', 'Elementer', 'Avatarer', 'Certifikat'],
    'no-NO': ['Chat', 'Elementer', 'Avatarer', 'Sertifikat'],
    'fi-FI': ['Chat', 'Elementit', 'Avatarit', 'Todistus'],
    'el-GR': ['Συνομιλία', 'Στοιχεία', 'Άβαταρ', 'Πιστοποιητικό'],
    'cs-CZ': ['Chat', 'Živly', 'Avataři', 'Certifikát'],
    'ro-RO': ['Chat', 'Elemente', 'Avatare', 'Certificat'],
    'hu-HU': ['Csevegés', 'Elemek', 'Avatárok', 'Tanúsítvány'],
  };

export function shortTabLabel(language: string, key: FavoritesTab): string {
  const tag = !language || language === 'system' ? 'zh-CN' : language;
  const labels = (LABELS as Partial<Record<string, readonly string[]>>)[tag] ?? LABELS['en-US'];
  return labels[FAVORITES_TABS.indexOf(key)];
}
