/*
 * Finds in a text a word of forgetting or doubt near a word for medicine, with one pattern joined
 * from phrases of many languages. The phrases go through `withoutAccents` and the text through
 * `bare`, so both must leave letters in the same form or nothing matches.
 */
import { bare, withoutAccents } from './asTyped';

/** How people tell that a medicine was left out, or that they can't say, in every language but Chinese. */
const TOLD = [
  "(?:forgot|forgotten|missed|skipped|remember|not sure|unsure|don't know|did i)\\b(?! to remind).{0,40}\\b(?:pills?|tablets?|medicines?|medication|meds|insulin|dose)\\b",
  '(?:tablette|pille|medikament|medizin|insulin|tropfen)\\p{L}*.{0,40}(?:vergessen|ausgelassen|schon genommen)|(?:vergessen|weiß nicht|nicht sicher).{0,40}(?:tablette|pille|medikament|medizin|insulin)',
  '(?:oublié|sais plus|souviens).{0,40}(?:comprimé|pilule|médicament|cachet|insuline)',
  '(?:olvid|no recuerdo|no sé si|me salté).{0,40}(?:pastilla|medicamento|medicina|medicación|insulina|píldora)',
  '(?:esqueci|não me lembro|não sei se|falhei).{0,40}(?:comprimido|medicamento|remédio|medicação|insulina|pílula)',
  '(?:забыл|не помню|пропустил).{0,40}(?:таблетк|лекарств|инсулин)',
  '(?:نسيت|لا أتذكر|لا أذكر|فاتتني).{0,40}(?:دوا|حبة|حبوب|إنسولين|انسولين)',
  '(?:薬|錠剤|インスリン).{0,15}(?:忘れ|覚えて|飲んだか)',
  '(?:(?<!예)약(?![속국간해])|인슐린).{0,15}(?:깜빡|잊|까먹|먹었는지|먹었나|맞았는지)',
  '(?:ลืม|จำไม่ได้|ไม่แน่ใจ).{0,20}(?:ยา|อินซูลิน)',
  '(?:quên|không nhớ).{0,30}(?:thuốc|insulin)',
  '(?:lupa|tidak ingat).{0,30}(?:obat|pil|insulin)',
];

/**
 * `\p{L}` needs the `u`. Without `g`, `test` keeps no position between calls.
 */
const MISSED = new RegExp(withoutAccents(TOLD.join('|')), 'u');

/**
 * "forgot my pill" is found: " my " fits within the 40 characters allowed between the two words.
 */
export const tellsOfMissedDose = (text: string): boolean => MISSED.test(bare(text));
