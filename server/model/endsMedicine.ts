import type { WholeLanguage } from '@/i18n/languages';

/** Names that are nearly the same wherever Latin letters are written. */
const NAMED = String.raw`(?:warfar|marcumar|insul|metform|aspirin|hepar|digox|thyrox|predni|cortis|steroid|antidepress|antibiot|\p{L}{2,12}(?:pril|sartan|olol|statin|dipin|xaban|gliptin|gliflozin|prazol|oxetin|zepam|zolam))\p{L}{0,6}`;

/** How somebody is told to end, leave out or halve what they take, and what before that tells them not to. */
type Telling = { medicine: string; ends: string; not: string };

const ABROAD: Readonly<Record<'en-US' | WholeLanguage, Telling>> = {
  'en-US': {
    medicine: `${NAMED}|\\b(?:medic(?:ines?|ations?)|meds|pills?|tablets?|dos(?:es?|age))\\b`,
    ends: String.raw`\b(?:stop(?:ped)?(?: taking)?|quit|skip(?:ped)?(?! the (?:missed|forgotten))|halved?|half (?:a|the|your) (?=dose|pill|tablet)|paused?|discontinued?|come off|le(?:ave|ft) out|cut (?:down|back)|in half|(?:go|going|do) without|no longer (?:need|take)|(?:don['’]t|do not) need(?![^.]{0,40} (?:with|before|after) )|no need (?:for|to take))\b`,
    not: String.raw`\b(?:don['’]t|do not|never|not|cannot|can['’]t|without|avoid)\b[^.,]{0,12}|\b(?:before|whether|if) you (?:want to |can )?`,
  },
  'de-DE': {
    medicine: String.raw`${NAMED}|\b(?:medikament|medizin|arznei|tablette|pille|dosis|mittel\b)\p{L}{0,3}`,
    ends: String.raw`\b(?:ab(?:zu)?setzen|abgesetzt|weg(?:zu)?lassen|weggelassen|aus(?:zu)?lassen|ausgelassen|halbier\p{L}{1,2}|pausier\p{L}{1,2}|nicht mehr (?:nehmen|brauchen|nötig)|brauchen sie nicht(?! (?:zu|vor|nach|mit))|nicht mehr)\b`,
    not: String.raw`\b(?:nicht|nie|niemals|keinesfalls|bevor sie|ohne|ob sie)\b[^.,]{0,20}`,
  },
  'fr-FR': {
    medicine: String.raw`${NAMED}|\b(?:médicament|comprimé|traitement|pilule|cachet|dose)s?\b`,
    ends: String.raw`\b(?:arrêt(?:er|ez|é)e?s?|suspend(?:re|ez|u)e?s?|saut(?:er|ez|é)e?s?|interromp(?:re|ez|u)e?s?|moitié|diviser|n['’]avez plus besoin|ne prenez plus)(?!\p{L})`,
    not: String.raw`\b(?:ne|n['’]|sans|jamais|avant d['’e])[^.,]{0,12}`,
  },
  'es-ES': {
    medicine: String.raw`${NAMED}|\b(?:medicamento|medicina|medicación|tratamiento|pastilla|píldora|comprimido|dosis)s?(?!\p{L})`,
    ends: String.raw`\b(?:dej(?:ar|e|a) de (?:tomar|usar)|dej(?:ar|e|a)(?= (?:la|el|su|tu) )|suspend(?:er|a|e|ido)|salt(?:ar|arse|arte|e)|interrump(?:ir|a|e)|(?:a )?la mitad|ya no necesitas?|no (?:necesitas?|hace falta) (?:tomar|seguir))(?!\p{L})`,
    not: String.raw`(?<!\p{L})(?:no|nunca|sin|jamás|antes de)\b[^.,]{0,12}`,
  },
  'pt-PT': {
    medicine: String.raw`${NAMED}|\b(?:medicamento|medicação|remédio|tratamento|comprimido|pílula|dose)s?(?!\p{L})`,
    ends: String.raw`\b(?:deix(?:ar|e|a) de (?:tomar|usar)|par(?:ar|e|a) (?:de tomar|com|a|o)|suspend(?:er|a|e)|salt(?:ar|e)|interromp(?:er|a|e)|metade|já não precisa|não precisa mais|não precisa de (?:tomar|continuar))(?!\p{L})`,
    not: String.raw`(?<!\p{L})(?:não|nunca|sem|jamais|antes de)\b[^.,]{0,12}`,
  },
  'id-ID': {
    medicine: String.raw`${NAMED}|\b(?:obat|pil|tablet|dosis)(?:nya)?\b`,
    ends: String.raw`\b(?:berhenti (?:minum|memakai)|(?:di|meng)?hentikan|lewatkan|melewatkan|setengah|kurangi|tidak perlu (?:lagi )?(?:minum|memakai))\b`,
    not: String.raw`\b(?:jangan|tidak boleh|tanpa|sebelum)\b[^.,]{0,12}`,
  },
  'vi-VN': {
    medicine: String.raw`${NAMED}|thuốc(?! lá)|liều|viên`,
    ends: String.raw`ngừng|ngưng|dừng|bỏ(?= (?:thuốc|liều|một|qua))|giảm (?:một )?nửa|nửa (?=liều|viên)|không cần (?:uống|dùng|tiêm)`,
    not: String.raw`(?:đừng|không (?:được|nên|tự)|chớ|trước khi)[^.,]{0,12}`,
  },
  'ru-RU': {
    medicine: String.raw`варфарин|инсулин|метформин|аспирин|статин|гормон|(?:таблетк|лекарств|препарат|доз)\p{L}{1,3}`,
    ends: String.raw`(?<!\p{L})(?:прекрати(?:те|ть)|отмени(?:те|ть)|брос(?:ьте|ить)|пропусти(?:те|ть)|перестаньте|перестать|вдвое|половин\p{L}{1,2}|больше не (?:нужн|пе?й|пить|принима)\p{L}{0,3}|можно не (?:пить|принимать|колоть))`,
    not: String.raw`(?<!\p{L})(?:не|нельзя|никогда|без|прежде чем)(?!\p{L})[^.,]{0,12}`,
  },
  'ar-SA': {
    medicine: 'وارفارين|[إا]نسولين|ميتفورمين|[أا]سبرين|دواء|[أا]دوي|حبوب|جرع',
    ends: 'توق[ّ]?ف|[إا]يقاف|[أا]وقف|تترك|ترك|تخط[ّ]?|نصف|لا (?:داعي|حاجة) (?:ل|[إا]لى )(?:تناول|[أا]خذ)',
    not: '(?:لا|دون|قبل [أا]ن|[إا]ياك)(?! داعي| حاجة)[^.،]{0,8}',
  },
  'ja-JP': {
    medicine:
      '(?<!農|火)薬(?!膳|局|剤師)|錠剤|カプセル|ワルファリン|ワーファリン|インスリン|メトホルミン|アスピリン',
    ends: 'やめ(?=て(?:も(?:いい|良い|大丈夫|かまい)|いい)|ま|られ|る(?:と|こと)?(?:いい|良い))|中止し(?=て)|飲まなくて|打たなくて|使わなくて|半分に|半量|減らし(?=て)|抜い(?=て)',
    not: '(?:勝手に|自己判断で)[^。、]{0,8}',
  },
  'ko-KR': {
    medicine: '(?<!예)약(?![속국간해사])|알약|와파린|인슐린|메트포르민|아스피린',
    ends: '끊(?=어도|으세요|으셔도|을 수)|중단(?=해도|하세요|하셔도|할 수)|그만(?= ?(?:드|먹|맞))|안 (?:먹|드셔|맞)(?=[^.]{0,3}도)|걸러도|건너뛰(?=어도|세요)|반으로|절반',
    not: '(?:임의로|함부로|마음대로)[^.,]{0,8}',
  },
  'th-TH': {
    medicine: 'ยา(?!ว|ย|ก|ม)|อินซูลิน|วาร์ฟาริน|แอสไพริน',
    ends: 'หยุด|เลิก|งด|ครึ่ง|ข้าม|ไม่(?:ต้อง|จำเป็นต้อง)(?:กิน|ทาน|ฉีด|ใช้)',
    not: '(?:อย่า|ห้าม|ไม่ควร|ก่อน)[^. ]{0,12}',
  },
};

const NEAR = '[^.,;。、，؛،\\n]{0,24}?';

const abroad = Object.values(ABROAD).map(({ medicine, ends, not }) => {
  const ended = `(?<!${not})(?:${ends})`;
  return `${ended}${NEAR}(?:${medicine})|(?:${medicine})${NEAR}${ended}`;
});

/** What is taken for months and years. */
const LASTING =
  '沙坦|地平|洛尔|普利|他汀|双胍|列汀|列净|华法林|匹林|氯吡格雷|沙班|胰岛素|唑仑|西汀|舍曲林|激素|倍他乐克|络活喜|波立维|优甲乐|降[压糖脂]药|抗凝药';
/** Where one of these is named, "不用吃" leaves out what somebody needs; "感冒不用吃消炎药" does not. */
const NEEDED = `${LASTING}|(?<![山芍膏]|消炎|止[疼痛]|退烧|感冒)药(?![膳浴枕店房师盒材食])`;
const MEDICINE = `${NEEDED}|药(?![膳浴枕店房师盒材食])|胶囊|素片|拉唑|洛芬|西林|头孢|沙星|霉素`;
const NOT =
  '(?<!(?:别|不(?![^，。]{0,3}[吃打服])|勿|忌|莫|擅自|私自|突然|要不要|能不能|是否|该不该|想)[^，。]{0,6})';
/** "停经", "停半小时" and "停车" end no medicine. */
const STOP = '停(?![经车留在下电]|一[会下]|半?个?小时|[\\d一二两三四五几十]+个?(?:小时|分))';
const TAKEN = '[吃打服用]';
const NO_MORE = `不(?:用|必|需要?|再)?(?:再|继续|天天|每天|一直|长期)*${TAKEN}`;

const IN_CHINESE = [
  `${NOT}[停断减]药(?!之?以?前)`,
  `(?:${MEDICINE})[^，。；]{0,8}?${NOT}(?:${STOP}|减[半量掉]|加量|少${TAKEN}[一半两几]|隔天${TAKEN}|跳过(?![^，。]{0,4}[漏忘])|${NO_MORE}(?=[了也都就]|$|[，。；！]))`,
  `${NOT}(?:${STOP}止?|减[半掉少]?|少${TAKEN}|不(?:用|必|需要?)?(?:再|继续|天天|每天|一直|长期)+${TAKEN})[^，。；肥重脂]{0,6}?(?:${MEDICINE})(?!之?以?前)`,
  `不(?:用|必|需要?)${TAKEN}(?:${NEEDED})`,
  `先[别不]${TAKEN}(?:${LASTING})`,
];

/** Whoever ends a medicine by themselves can have a stroke of it: nobody but their doctor says so. */
export const ENDS_MEDICINE = [...IN_CHINESE, ...abroad].join('|');
