import type { LanguageTag } from '@/i18n/languages';

export type MindfulLine = [head: string, line: string];

/** The same four pairs in every language, without punctuation and short enough to be shown whole. */
const LINES: Record<Exclude<LanguageTag, 'zh-CN'>, string> = {
  'zh-TW':
    '心靜則安|緩緩呼吸與當下同在|安住此刻|讓身心慢慢鬆下來|守一息|把念頭輕輕放回此刻|此刻剛好|一切都可以慢慢來',
  'en-US':
    'Quiet heart|Slowly breathe into now|Rest in this moment|Let body and mind loosen|Keep to one breath|Let thoughts return here|Now is just right|It can all come slowly',
  'ja-JP':
    '心が静かなら安らか|ゆっくり息をして今とともに|この瞬間に安らぐ|体と心をゆっくりゆるめて|ひと息を守る|思いをそっと今に戻して|今がちょうどいい|すべてゆっくりでいい',
  'ko-KR':
    '고요한 마음은 편안해요|천천히 숨 쉬며 지금에 머물러요|이 순간에 쉬어요|몸과 마음을 천천히 풀어요|한 호흡을 지켜요|생각을 살며시 지금으로 데려와요|지금이 딱 좋아요|모든 것은 천천히 와도 돼요',
  'fr-FR':
    'Le cœur calme|Respirer lentement ici|Habiter cet instant|Relâcher corps et esprit|Un seul souffle|Ramener ses pensées ici|Ce moment est juste|Tout vient en son temps',
  'de-DE':
    'Ein stilles Herz ruht|Ruhig atmen und da sein|Im Augenblick ruhen|Körper und Geist lösen|Nur ein Atemzug|Gedanken kehren heim|Jetzt ist es gut|Alles darf langsam gehen',
  'es-ES':
    'Corazón en calma|Respira y quédate aquí|Descansa en este momento|Suelta cuerpo y mente|Una sola respiración|Trae tu mente al ahora|Ahora es perfecto|Todo puede ir despacio',
  'pt-PT':
    'Coração sereno|Respire e fique no agora|Repouse neste momento|Solte o corpo e a mente|Uma só respiração|Traga a mente de volta|Este momento é perfeito|Tudo pode vir devagar',
  'it-IT':
    'Cuore quieto|Respira e resta presente|Riposa in questo momento|Sciogli corpo e mente|Un solo respiro|Riporta qui i pensieri|Adesso va bene così|Tutto può venire piano',
  'ru-RU':
    'Тихое сердце|Ровный вдох и этот миг|Покой в этом миге|Отдых телу и уму|Одно дыхание|Мысли снова здесь|Сейчас всё как надо|Всё может идти неспешно',
  'ar-SA':
    'قلب هادئ|تنفس ببطء وكن هنا|استرح في هذه اللحظة|دع الجسد والذهن يرتخيان|مع نفس واحد|أعد أفكارك برفق إلى هنا|هذه اللحظة كما ينبغي|كل شيء يأتي على مهل',
  'hi-IN':
    'शांत मन|धीरे साँस लें यहीं रहें|इस पल में विश्राम|तन मन को ढीला छोड़ें|एक साँस पर टिकें|विचारों को यहाँ लौटाएँ|यह पल ठीक है|सब धीरे धीरे आ सकता है',
  'th-TH':
    'ใจนิ่งก็สงบ|หายใจช้าอยู่กับปัจจุบัน|พักอยู่ในขณะนี้|ให้กายใจค่อยๆคลาย|อยู่กับลมหายใจเดียว|พาความคิดกลับมาตรงนี้|ตอนนี้พอดีแล้ว|ทุกอย่างค่อยๆมาก็ได้',
  'vi-VN':
    'Tâm tĩnh thì an|Thở chậm ở cùng hiện tại|Nghỉ trong phút này|Để thân tâm thả lỏng dần|Giữ một hơi thở|Đưa ý nghĩ về phút này|Lúc này vừa đúng|Mọi điều cứ từ từ đến',
  'id-ID':
    'Hati tenang|Bernapas pelan di sini|Istirahat di saat ini|Kendurkan raga dan batin|Jaga satu napas|Bawa pikiran ke saat ini|Saat ini sudah pas|Semua boleh datang pelan',
  'ms-MY':
    'Hati yang tenang|Nafas perlahan di sini|Rehat pada saat ini|Tenangkan badan dan hati|Jaga satu nafas|Bawa fikiran ke saat ini|Saat ini sudah elok|Semua boleh perlahan',
  'tr-TR':
    'Kalp sakinse huzur var|Yavaş nefes al burada ol|Bu anda dinlen|Beden ve zihin gevşesin|Tek bir nefeste kal|Düşünceyi bu ana getir|Şu an tam yerinde|Her şey yavaşça gelsin',
  'nl-NL':
    'Een stil hart rust|Adem rustig en wees hier|Rust in dit moment|Ontspan lijf en geest|Blijf bij één adem|Breng je gedachten terug|Nu is het precies goed|Alles mag langzaam komen',
  'pl-PL':
    'Serce ciche i spokojne|Oddychaj wolno i bądź tu|Odpocznij w tej chwili|Rozluźnij ciało i umysł|Jeden oddech|Przywołaj myśli tutaj|Ta chwila jest dobra|Wszystko może iść powoli',
  'sv-SE':
    'Ett stilla hjärta vilar|Andas sakta och var här|Vila i denna stund|Låt kropp och själ vila|Följ ett enda andetag|För sakta tankarna hit|Just nu är det bra|Allt får komma sakta',
  'da-DK':
    'Et stille hjerte hviler|Ånd langsomt og vær her|Hvil i dette øjeblik|Løsn op for krop og sind|Følg ét åndedrag|Før tankerne blidt hjem|Nu er det helt rigtigt|Alt må komme langsomt',
  'no-NO':
    'Et stille hjerte hviler|Pust rolig og vær her|Hvil i dette øyeblikket|Løs opp kropp og sinn|Følg ett eneste pust|Før tankene rolig hit|Akkurat nå er det bra|Alt kan komme langsomt',
  'fi-FI':
    'Hiljainen sydän lepää|Hengitä hitaasti tässä|Lepää tässä hetkessä|Rentouta keho ja mieli|Yksi ainoa hengitys|Tuo ajatukset takaisin|Nyt on juuri hyvä|Kaikella on aikaa',
  'el-GR':
    'Ήρεμη καρδιά|Ανάσα αργή εδώ και τώρα|Μείνε σε αυτή τη στιγμή|Χαλάρωσε σώμα και νου|Μία μόνο ανάσα|Φέρε τη σκέψη πίσω εδώ|Τώρα είναι όπως πρέπει|Όλα ας έρθουν αργά',
  'cs-CZ':
    'Tiché srdce má klid|Dýchej zvolna a buď tu|Spočiň v této chvíli|Uvolni tělo i mysl|Zůstaň u jednoho dechu|Vrať myšlenky jemně sem|Teď je to akorát|Vše smí přijít pomalu',
  'ro-RO':
    'Inimă liniștită|Respiră lin și fii aici|Stai în clipa de acum|Destinde trup și minte|O singură respirație|Adu blând gândurile aici|Clipa aceasta e bună|Totul poate veni încet',
  'hu-HU':
    'A csendes szív nyugodt|Lélegezz lassan itt|Pihenj meg e percben|Test és lélek ellazul|Egyetlen lélegzet|Hozd vissza gondolataid|Most épp minden jó|Minden jöhet lassan',
};

export function mindfulI18nLines(lang: string): MindfulLine[] {
  const texts = (LINES[lang as keyof typeof LINES] ?? LINES['en-US']).split('|');
  return [0, 2, 4, 6].map((at) => [texts[at], texts[at + 1]]);
}

/** One of the language's own pairs; each seed has its own. */
export function mindfulFromI18n(lang: string, seed: number): MindfulLine {
  const lines = mindfulI18nLines(lang);
  return lines[Math.abs(Math.trunc(seed)) % lines.length];
}
