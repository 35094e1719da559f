/*
 * Scores a text against short lists of everyday words, one list per language, and gives back the
 * languages with the highest score. Certain letters add to a score, while some others end the
 * search before a word is counted. The best score is then weighed against the figure that
 * mostSmallWords gives for the same text, which decides whether the languages are named at all and
 * whether the answer is sure. The word sets are built on the first call and kept in the module for
 * later ones.
 */
import type { LanguageTag } from '@/i18n/languages';

import { bare } from '../asTyped';
import { mostSmallWords } from '../likeliestOf';

import type { OTHER_WORDS } from './danger';

/**
 * A key has to be in OTHER_WORDS and be a LanguageTag as well. SMALL_WORDS is a full Record over
 * this type, so a language that newly meets both does not compile here until it has a word list.
 */
type OtherLanguage = keyof typeof OTHER_WORDS & LanguageTag;

/** By these, and by letters that only they have, languages with the heart of the app are told from those with all of it. */
const SMALL_WORDS: Readonly<Record<OtherLanguage, string>> = {
  'it-IT':
    "figlia figlio mamma papà marito moglie nonna nonno bambino oggi sto dormire non riesco riesce voglio respiro respirare bocca ho ha il lo la gli le di che non mi si è e un una mio mia sono con per da al alla nel cosa quando ma fa male mal dolore po' stamattina ieri anche più devo fratello sorella sempre senza alle dalla sul sulla dopo troppo può posso sta stanno ogni se così questo questa notte sera nostro due tre anni stasera faccio tutto basta adesso ora ci noi vicino",
  'hi-IN': '',
  'ms-MY':
    'tak nak awak emak abang macam kenapa mahu dah saya sakit dengan bila patut sahaja petang isteri doktor ubat hospital sangat lepas',
  'tr-TR':
    'oğlum eşim anneannem çocuğum annemin kocam ben bir ve var yok çok ne benim annem babam oğlum kızım için da de mi mı nasıl ağrıyor ağrısı bugün dünden beri gece kadar kaç olur olmalı her gün sonra önce ama daha sürekli hep akşam sabah yaşında iki üç kardeşim anne baba şey neden bana onun',
  'nl-NL':
    "dochter zoon man vrouw oma opa kind mama papa mezelf slaap slecht krijgt hangt moeder vader doet ik heb heeft een het de mijn is en niet van in op met wat hoe kan zijn haar sinds naar wil te ook ben pijn hij zij me mij 's hoeveel moet moeten drinken eten per dag nog altijd steeds geen maar mag kunnen last na voor bij uit onze jaar twee drie elke nacht avond goed erg zo alle genomen mn zich gaat komt ons wij buurman buurvrouw",
  'pl-PL':
    'matka ojciec mąż babcia dziadek mojej dziecko mam ma mnie mój moja mojego mojej i w na nie się co jak od jest boli ból z do po syn córka mama tata już ile powinien powinno mogę może są był była dla przez przed bez bardzo ciągle zawsze tylko nic wieczorem nocy rano lat dwa trzy brat siostra swoje ale czy pić jeść',
  'sv-SE':
    'dotter son man barn mormor farmor köket hemma luktar hur hjälper mamma pappa jag har ont i en ett min mitt mina är och inte det att på till av vad kan sedan med som han hon mig sig vill när igår mycket många ska måste kunna får varit efter hela tiden något ingen bara också väldigt dagen natten kväll från vid utan under bror syster år två tre alla tagit svarar blir ofta oss vi grannen din',
  'da-DK':
    'datter søn mand barn bedstemor hvordan hjælper min kan ikke jeg har ondt i en et min mit mine er og ikke det at på til af hvad kan siden med som han hun mig sig vil når går hvor meget mange skal må kunne får været efter hele tiden noget ingen kun også dagen natten aften fra ved uden under bror søster år to tre alle taget svarer bliver far mor os vi naboen kone din',
  'no-NO':
    'datteren sønnen mannen barnet livet mitt bestemor bestefar hvordan hjelper moren faren mamma pappa jeg har vondt i en et min mitt mine er og ikke det å på til av hva kan siden med som han hun meg seg vil når går hvor mye mange skal må kunne får vært etter hele tiden noe ingen bare også veldig dagen natta natten kveld fra ved uten under sønn datter bror søster år to tre alle tatt svarer blir oss vi dere naboen kona din',
  'fi-FI':
    'tyttäreni poikani äitini isäni mieheni lapseni mummo nukun huonosti söisin en jaksa haluan minulla on ja ei en minun mitä miten äiti äidillä isä isällä poika tytär tyttärelläni pojallani kipeä särkee sattuu olen voi eilen kun paljonko kuinka pitää pitäisi saa voiko koko ajan aina jälkeen ennen ilman kanssa mutta myös yöllä illalla aamulla vuotta kaksi kolme veljeni siskoni hän hänellä mikä miksi',
  'el-GR': '',
  'cs-CZ':
    'matka otec manžel babička děda chci mámě mám má mě můj moje a v na ne se co jak od je bolí bolest s do po syn dcera máma táta už mi kolik musím může mohu mohl jsou byl byla pro před bez velmi pořád vždy jen nic večer ráno noci let dva tři bratr sestra ale jestli pít jíst při',
  'ro-RO':
    'tatăl soțul bunica copil copilul mamei vreau pot am are mă un o și în la nu să ce cum de este mea meu mama tata doare durere cu pe din ieri când fiul fiica cât trebuie poate sunt a fost pentru după înainte fără foarte mereu doar nimic seara dimineața noaptea ani doi trei fratele sora dar dacă bea mânca',
  'hu-HU':
    'nagymama gyerek akarok tudok kapok férjem baba egy a az és nem van egy fáj nekem mit hogy hogyan meg is ha anyám apám fiam lányom tegnap óta vagyok éjjel mert mennyi mennyit kell lehet vagy volt után előtt nélkül nagyon mindig csak semmi este reggel éjszaka éves két három testvérem de enni inni mindenki',
};

/**
 * One such letter anywhere gives an empty, unsure answer, as the đ in "được" does. Only small
 * letters stand here, so the text must be lowercased first.
 */
const OF_WHOLE_LANGUAGES = /[\u1ea0-\u1ef9đơưßñ¿¡ãõœ]/;
/**
 * These letters speak for a language without settling it: Danish and Norwegian have the same set,
 * and å counts for Swedish too, so words must part the three. A language without an entry, such as
 * Italian, gains nothing from letters.
 */
const OWN_LETTERS: Readonly<Partial<Record<OtherLanguage, RegExp>>> = {
  'hi-IN': /\p{Script=Devanagari}/u,
  'el-GR': /\p{Script=Greek}/u,
  'tr-TR': /[ğış]/,
  'pl-PL': /[łąęśźż]/,
  'sv-SE': /å/,
  'da-DK': /[åøæ]/,
  'no-NO': /[åøæ]/,
  'cs-CZ': /[řěůčšž]/,
  'ro-RO': /[șțşţ]/,
  'hu-HU': /[őű]/,
};

/** As much as so many small words. One may be of another language. */
const LETTERS_COUNT = 2;
/**
 * The lowest score that can be sure. Two small words reach it, and so does an own letter by
 * itself, since LETTERS_COUNT is 2.
 */
const LEAST = 2;

let small: readonly (readonly [OtherLanguage, ReadonlySet<string>])[] | undefined;

/** Which of them a text is written in, and whether it is surely none of those that have the whole app. */
export function otherLanguagesOf(text: string): { languages: readonly OtherLanguage[]; isSure: boolean } {
  // The lists go through the same bare as the text, so that both sides are spelled alike when
  // compared. A word listed twice, as oğlum is, still counts once for each time it is said,
  // because the set holds it once.
  small ??= Object.entries(SMALL_WORDS).map(([language, words]) => [
    language as OtherLanguage,
    new Set(bare(words).split(' ')),
  ]);
  // The letter tests run on this form, not on the bare one, which serves for comparing words. NFC
  // joins a letter and a separate accent into the single character that the patterns look for.
  const typed = text.toLowerCase().normalize('NFC');
  if (OF_WHOLE_LANGUAGES.test(typed)) return { languages: [], isSure: false };
  // Apostrophes stay in the words because the lists hold entries such as po' and 's. A text with
  // neither letters nor apostrophes gives null, hence the empty list.
  const said = bare(text).match(/[\p{L}']+/gu) ?? [];
  const found = small.map(([language, words]) => {
    // Given once, however many such letters there are. "på" scores 1 for the word and 2 for its å,
    // so 3 in Swedish, Danish and Norwegian alike.
    const own = OWN_LETTERS[language]?.test(typed) ? LETTERS_COUNT : 0;
    return [language, said.filter((word) => words.has(word)).length + own] as const;
  });
  const most = Math.max(...found.map(([, count]) => count));
  const whole = mostSmallWords(text);
  // On a tie with whole the languages are still named, but isSure is false. "jeg har vondt" scores
  // 3 in Norwegian and 2 in Danish, so Norwegian alone is named if whole is at most 3, and it is
  // sure if whole is at most 2. When nothing counts and whole is 0 as well, all languages tie at 0
  // and come back unsure, so the list means little without isSure.
  return {
    languages: most < whole ? [] : found.filter(([, count]) => count === most).map(([language]) => language),
    isSure: most >= LEAST && most > whole,
  };
}
