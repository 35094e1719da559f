/*
 * Recognises a short question about one's own blood pressure, blood sugar, heart rate or sleep,
 * and tells which of them is meant and whether it is about yesterday or several days. Each
 * language has a table of words, which is turned into a few regular expressions on the first
 * question and kept for later ones. A text is cleaned, then tried language by language; the first
 * that finds a measurement, a sign of whose it is, and no foreign word gives the answer.
 */
import type { WholeLanguage } from '@/i18n/languages';

import { bare, withoutAccents } from './asTyped';

type OwnMetric = 'bloodPressure' | 'bloodSugar' | 'heartRate' | 'sleep';

/** How people ask what their own archive has measured. Their question is made of these words and of no others. */
type OwnDayWords = Record<OwnMetric, string> & {
  /** Whose it is; a day tells that too. */
  own: string;
  /**
   * The night just past belongs here too, so "last night" sets isYesterday.
   */
  yesterday: string;
  /**
   * These words make a question one's own and are allowed in it, but no flag reports them: a
   * question about today comes back with isYesterday and isOfDays both false, unless other words
   * set them.
   */
  today: string;
  days: string;
  /** What stands between them. */
  asks: string;
  /** Words are written without blanks, or with others behind them. */
  isTogether?: true;
};

/**
 * Each string is regular expression source, with | between the alternatives, so special characters
 * keep their meaning and groups need their brackets. A word added to asks only widens what a
 * question may contain; a word added to own, yesterday, today or days also counts as a sign of
 * whose it is.
 */
const WORDS: Readonly<Record<WholeLanguage | 'en-US', OwnDayWords>> = {
  'en-US': {
    bloodPressure: 'blood pressure|bp',
    bloodSugar: 'blood sugar|glucose',
    heartRate: 'heart rate|pulse',
    sleep: 'sleep|slept',
    own: 'my|i',
    yesterday: 'yesterday|last night',
    today: 'today|now|this morning|tonight',
    days: 'this week|last week|lately|recently|these days',
    asks: "how|what|how's|what's|is|was|were|has|been|did|the|like|normal|ok|okay|good|high|too|fine|reading|level|much|long|well|average|better|worse|higher|lower|than|before",
  },
  'de-DE': {
    bloodPressure: 'blutdruck(?:werte?)?',
    bloodSugar: 'blutzucker(?:werte?)?',
    heartRate: 'puls|herzfrequenz',
    sleep: 'schlaf|geschlafen',
    own: 'meine?|ich',
    yesterday: 'gestern|letzte nacht|heute nacht',
    today: 'heute|jetzt|gerade|heute morgen',
    days: 'diese woche|zuletzt|in letzter zeit|die letzten tage',
    asks: 'wie|was|ist|war|sind|waren|der|die|hoch|zu|normal|ok|gut|in ordnung|habe?|lange|viel|denn|so',
  },
  'fr-FR': {
    bloodPressure: 'tension(?: artérielle)?|pression artérielle',
    bloodSugar: 'glycémie',
    heartRate: 'pouls|fréquence cardiaque',
    sleep: 'dormi|sommeil',
    own: "ma|mon|j'ai|ai-je",
    yesterday: 'hier(?: soir)?|cette nuit|la nuit dernière',
    today: "aujourd'hui|ce matin|maintenant",
    days: 'cette semaine|ces derniers jours|dernièrement',
    asks: "comment|quel(?:le)?|combien|d'heures|est|est-elle|était|la|le|normale?|élevée?|trop|haute?|bonne?|bien",
  },
  'es-ES': {
    bloodPressure: '(?:tensión|presión)(?: arterial)?',
    bloodSugar: 'glucosa|glucemia|azúcar',
    heartRate: 'pulso|frecuencia cardíaca',
    sleep: 'dormí|dormido|sueño',
    own: 'mi|he|tengo',
    yesterday: 'ayer|anoche',
    today: 'hoy|ahora|esta mañana',
    days: 'esta semana|últimamente|estos días',
    asks: 'cómo|cuál|qué|tal|cuánto|cuántas|horas|está|estaba|estuvo|es|era|fue|la|el|normal|alta|muy|bien',
  },
  'pt-PT': {
    bloodPressure: '(?:tensão|pressão)(?: arterial)?',
    bloodSugar: 'glicemia|glicose|açúcar',
    heartRate: 'pulso|batimentos|frequência cardíaca',
    sleep: 'dormi|sono',
    own: 'minha|meu|eu',
    yesterday: 'ontem(?: à noite)?|esta noite',
    today: 'hoje|agora|esta manhã',
    days: 'esta semana|ultimamente|estes dias',
    asks: 'como|qual|quanto|quantas|horas|está|estava|esteve|é|era|foi|a|o|normal|alta|muito|bem',
  },
  'ru-RU': {
    bloodPressure: 'давление',
    bloodSugar: 'сахар|глюкоза',
    heartRate: 'пульс',
    sleep: 'спала?|сон',
    own: 'у меня|мо[её]|мой|я',
    yesterday: 'вчера|этой ночью|прошлой ночью|ночью',
    today: 'сегодня|сейчас|утром',
    days: 'на этой неделе|в последнее время|последние дни',
    asks: 'как|какое|какой|был|было|нормальн(?:ое|ый)|в норме|высок(?:ое|ий)|хорошо|сколько|часов|ли',
  },
  'ar-SA': {
    bloodPressure: 'ضغطي|ضغط (?:الدم|دمي)|الضغط',
    bloodSugar: 'سكري|سكر الدم|السكر',
    heartRate: 'نبضي|النبض',
    sleep: 'نمت|نومي',
    own: 'عندي|لدي',
    yesterday: 'أمس|البارحة|الليلة الماضية',
    today: 'اليوم|الآن|هذا الصباح',
    days: 'هذا الأسبوع|مؤخرا|هذه الأيام',
    asks: 'كيف|كم|ما|هو|كان|هل|طبيعي|مرتفع|جيد|جيدا|ساعة',
  },
  'ja-JP': {
    bloodPressure: '血圧',
    bloodSugar: '血糖値?',
    heartRate: '心拍数?|脈拍?',
    sleep: '眠れ|寝|睡眠',
    own: '私|僕|自分',
    yesterday: '昨日|昨夜|昨晩|ゆうべ',
    today: '今日|今朝|今',
    days: '今週|最近|ここ数日',
    asks: 'の|は|が|って|どう|いくつ|だった|でした|です|か|高い|高かった|正常|大丈夫|どれくらい|何時間|よく|ました|た|て|い',
    isTogether: true,
  },
  'ko-KR': {
    bloodPressure: '혈압',
    bloodSugar: '혈당',
    heartRate: '맥박|심박수?',
    sleep: '수면|잠|잤',
    own: '내|제|나',
    yesterday: '어제|어젯밤|간밤',
    today: '오늘|지금|아침',
    days: '이번 ?주|요즘|최근',
    asks: '은|는|이|가|의|에|을|어때|어땠|얼마|나|였|정상|인가|높|았|아|어|요|야|잘|어떻게|몇|시간|괜찮|니|지',
    isTogether: true,
  },
  'th-TH': {
    bloodPressure: 'ความดัน(?:โลหิต)?',
    bloodSugar: 'น้ำตาล(?:ในเลือด)?',
    heartRate: 'ชีพจร',
    sleep: 'นอน(?:หลับ)?',
    own: 'ฉัน|ผม|ดิฉัน',
    yesterday: 'เมื่อวาน(?:นี้)?|เมื่อคืน(?:นี้)?',
    today: 'วันนี้|ตอนนี้|เมื่อเช้า(?:นี้)?',
    days: 'สัปดาห์นี้|อาทิตย์นี้|ช่วงนี้',
    asks: 'ของ|เป็น|อย่างไร|ยังไง|เท่าไหร่|เท่าไร|ปกติ|ไหม|มั้ย|สูง|ดี|บ้าง|กี่|ชั่วโมง|ค่า|หรือเปล่า|คะ|ครับ',
    isTogether: true,
  },
  'vi-VN': {
    bloodPressure: 'huyết áp',
    bloodSugar: 'đường huyết',
    heartRate: 'nhịp tim',
    sleep: 'ngủ|giấc ngủ',
    own: 'của tôi|tôi|em',
    yesterday: 'hôm qua|đêm qua|tối qua',
    today: 'hôm nay|bây giờ|sáng nay',
    days: 'tuần này|gần đây|dạo này',
    asks: 'là|bao nhiêu|thế nào|ra sao|có|bình thường|không|cao|tốt|được|mấy tiếng',
  },
  'id-ID': {
    bloodPressure: '(?:tekanan darah|tensi)(?:ku)?',
    bloodSugar: 'gula darah(?:ku)?',
    heartRate: '(?:detak jantung|denyut|nadi)(?:ku)?',
    sleep: 'tidur(?:ku)?',
    own: 'saya|aku',
    yesterday: 'kemarin|tadi malam|semalam',
    today: 'hari ini|sekarang|tadi pagi',
    days: 'minggu ini|akhir-akhir ini|belakangan ini',
    asks: 'bagaimana|berapa|apakah|normal|tinggi|baik|jam|lama|nyenyak',
  },
};

/**
 * The order matters when a text names two measurements: the first one found here is the answer, so
 * blood pressure goes before heart rate.
 */
const METRICS: readonly OwnMetric[] = ['bloodPressure', 'bloodSugar', 'heartRate', 'sleep'];
/**
 * Counted on the cleaned text: 80 characters still pass, 81 do not.
 */
const LONGEST = 80;
/** Some words are made of others, and with more of them there would be no end of ways to read a text. */
const MOST_WORDS = 14;

/**
 * Turns the words of one language into its matchers. None of them has the g flag, so they keep no
 * position between calls and can be used again for the next text.
 */
function listener(words: OwnDayWords) {
  // isTogether is taken out because all the remaining values are joined into the pattern for the
  // whole text, where it would otherwise become the word "true".
  const { isTogether, ...all } = words;
  // Keeps a word from matching the start of a longer one, such as "i" in "is". Letters and digits
  // are named by \p classes because \b knows only ASCII word characters and would fail for
  // Cyrillic or Arabic. Languages written without blanks get no borders, or a word directly
  // followed by another would never be found.
  const end = isTogether ? '' : '(?![\\p{L}\\p{N}])';
  const begin = isTogether ? '' : '(?<![\\p{L}\\p{N}])';
  // The inner group makes both borders hold for every alternative, not just for the first and the
  // last. The patterns lose their accents here because they are compared with a text that has been
  // through bare.
  const wordOf = (...patterns: string[]) =>
    new RegExp(`${begin}(?:${withoutAccents(patterns.join('|'))})${end}`, 'u');
  // The first pattern must use up the entire text with 1 to 14 table entries, each followed by any
  // blanks and marks. An entry of several words counts as one: "what was my blood pressure
  // yesterday?" takes five. The endings added to isOwn are tried for every language, but they let
  // no new word into the question, since the whole pattern does not contain them.
  return {
    whole: new RegExp(
      `^(?:(?:${withoutAccents(Object.values(all).join('|'))})${end}[\\s,.?!¿؟]*){1,${MOST_WORDS}}$`,
      'u',
    ),
    // In Arabic, Indonesian and Spanish a word of its own or its ending says whose it is.
    isOwn: wordOf(
      words.own,
      words.yesterday,
      words.today,
      words.days,
      'ضغطي|دمي|سكري|نبضي|نمت|نومي|\\p{L}+ku|dormí|спала?',
    ),
    yesterday: wordOf(words.yesterday),
    days: wordOf(words.days),
    metrics: METRICS.map((metric) => [metric, wordOf(words[metric])] as const),
  };
}

/**
 * Stays undefined until a text short enough to be examined arrives; after that the same matchers
 * serve every call.
 */
let listeners: readonly ReturnType<typeof listener>[] | undefined;

/** "What was my blood pressure yesterday?", in any language but Chinese; nothing more may be asked with it. */
export function ownDayAsked(
  spoken: string,
): { metric: OwnMetric; isYesterday: boolean; isOfDays: boolean } | undefined {
  // Opening marks and blanks have to go because the whole pattern starts with a word and takes
  // marks only after one; "¿cómo" would otherwise fail at its first character.
  const text = bare(spoken.normalize('NFKC'))
    .replace(/^[\s¿¡]+/, '')
    .replaceAll('？', '?')
    .trim();
  if (text.length > LONGEST) return undefined;
  listeners ??= Object.values(WORDS).map(listener);
  // Languages are tried in the order of WORDS and the first match ends the search. Which language
  // it was is not told, so words shared by two of them, like "pulso" in Spanish and Portuguese, do
  // no harm when they mean the same measurement.
  for (const { whole, isOwn, yesterday, days, metrics } of listeners) {
    const metric = metrics.find(([, words]) => words.test(text))?.[0];
    // A measurement alone is not enough: "is blood pressure normal" has no word for whose it is
    // and is refused, while "blood pressure today" passes because of the day.
    if (metric && isOwn.test(text) && whole.test(text)) {
      // "how did i sleep last night" gives sleep with isYesterday true and isOfDays false. The
      // flags are tested separately, so a text with words of both kinds sets both.
      return { metric, isYesterday: yesterday.test(text), isOfDays: days.test(text) };
    }
  }
  // One word outside the table is enough to end here: "why was my blood pressure high yesterday"
  // fails because of "why".
  return undefined;
}
