import { asTyped, typedWords, type Writing } from './asTyped';

type Row = {
  writing: Writing;
  /** What is said of a child that is on its way. */
  expects: string;
  /** Wishes, fears, questions, denials and memories of it. */
  notYet: string;
  isOver: string;
};

const ROWS: readonly Row[] = [
  {
    writing: 'german',
    expects:
      'schwanger|bin (in der|ende der|anfang der)? ?\\d+\\.? (ssw|woche\\b)|(erwart|bekomm)[^ ]*( (im [^ ]+|bald|unser[^ ]*|ein[^ ]*|mein[^ ]*|erstes|zweites|drittes))* (kind\\b|baby|zwillinge)|\\d+\\.? ?ssw|in anderen umständen|werdende mutter|(baby|kind) kommt (im|ende|anfang|mitte|bald)|(entbindungs|geburts)termin',
    notYet:
      '(nicht|nie|ob ich|ob sie|möchte|will|wollen|wünsch|versuch|hoff|angst|könnte|vielleicht|als ich|war|früher)[^ ]*( [^ ]+){0,3} schwanger[^ ]*|schwanger (zu )?werden|(keine|letzte[^ ]*|erste[^ ]*|nach|geplante) schwangerschaft|schwangerschafts?(test|abbruch|diabetes|streifen|verhüt)',
    isOver: 'entbunden|nach der (geburt|entbindung)|fehlgeburt|baby ist da|wochenbett',
  },
  {
    writing: 'spaced',
    expects:
      "enceinte(?!s| (acoust|connect|bluetooth|de la|du|des|sacr))|(j'attends|attend|attendons) (un|une|mon|notre|des|son) ?([^ ]+ )?(bebe|enfant|jumeaux|heureux)|femme enceinte|ma grossesse|grossesse|semaines? d'amenorrhee|j'accouche (en|dans|fin|début|bientôt)|date prévue d'accouchement",
    notYet:
      "(pas|plus|si je|suis-je|tomber|tombee?|être|etre|peut-être|jamais|quand j'etais|j'etais)( [^ ]+){0,2} enceinte|(test|projet|désir|après (ma|une|la)|dernière|première|sans|interruption|éviter une) (de |volontaire de )?grossesse",
    isOver: "accouché|après (l'accouchement|la naissance)|fausse couche|bébé est né",
  },
  {
    writing: 'spaced',
    expects:
      'embarazada|embarazo|estoy de \\d+ (semanas|meses)|(espero|esperando|esperamos) (un|una|mi|nuestro|gemelos|a mi) ?([^ ]+ )?(bebe|hijo|hija|nino|nina)?|encinta|gestante|doy a luz en|salgo de cuentas|voy a dar a luz|fecha (probable )?de parto',
    notYet:
      '(no|si|quedar[^ ]*|estar|ojalá|quizás?|nunca|cuando estaba|estuve|estaba)( [^ ]+){0,2} embarazada|(test|prueba|primer|último|anterior|después del?|evitar el|sin|buscando( el| un)?|planear un) (de )?embarazo',
    isOver: 'di a luz|después del parto|posparto|aborto|ya nació|ha nacido',
  },
  {
    writing: 'spaced',
    expects:
      'grávidas?\\b|gravidez|estou de \\d+ (semanas|meses)|gestante|(à|a) espera de (um |uma )?(bebé|bebê|filh|gémeos|gêmeos)|(esperando|espero|esperamos) (um|uma) (bebé|bebê|filh)|(bebé|bebê) (nasce|vai nascer) (em|no|na)|data (prevista|provável) do parto',
    notYet:
      '(não|se|ficar|estar|talvez|nunca|quando estava|estive|estava)( [^ ]+){0,2} grávida|(teste|primeira|última|após a|depois da|evitar a|sem|planear uma|planejar uma) (de )?gravidez',
    isOver: 'dei à luz|depois do parto|pós-?parto|aborto|já nasceu',
  },
  {
    writing: 'spaced',
    expects:
      'hamil|(sedang|lagi) mengandung|mengandung (anak|bayi|\\d+ (bulan|minggu))|bumil|kehamilan|ibu hamil|nanti (lahiran|melahirkan)|(lahiran|melahirkan) (nanti|bulan depan)|hpl\\b',
    notYet:
      '(tidak|tak|gak|nggak|belum|bukan|ingin|mau|pengen|pengin|cepat|program|promil|apakah|kalau|takut|rencana|merencanakan|waktu|dulu|saat dulu|tes|pernah)( [^ ]+){0,2} (hamil|kehamilan)|test ?pack',
    isOver: 'sudah (melahirkan|lahiran)|(baru|habis|setelah|pasca) (melahirkan|lahiran)|keguguran',
  },
  {
    writing: 'vietnamese',
    expects:
      'mang thai|có thai|có bầu|mang bầu|bầu (bí|\\d+ (tuần|tháng)|tháng)|bà bầu|mẹ bầu|thai kỳ|thai \\d+ tuần|có em bé trong bụng|(sắp|dự) sinh|tháng \\p{L}+ (em|tôi|mình|vợ( tôi)?) (sẽ )?sinh',
    notYet:
      '(không|chưa|muốn|mong|sợ|chuẩn bị|định|dễ|khó|liệu|nếu|để|kế hoạch|hồi|trước đây|từng)( \\p{L}+){0,2} (mang thai|có thai|có bầu|mang bầu)|(que )?thử thai|tránh thai',
    isOver: '(mới|đã|vừa) sinh( con| em bé| xong)?|sau (khi )?sinh|sảy thai',
  },
  {
    writing: 'spaced',
    expects:
      'беременн(?!ость.{0,3}не)|(жду|ждем|ожидаю) (ребенк|малыш|двойн|дочк|сын)|в положении(?! (сидя|лежа|стоя))|будущая мама|рожаю (в|через)|скоро рожать|рожать (в|через)',
    notYet:
      '(не|ли|хочу|хотим|планиру[^ ]*|могу|боюсь|после|прошл[^ ]*|перв[^ ]*|была|во время прошлой|тест на|подготов[^ ]* к|если|нет)( [^ ]+){0,2} (беремен[^ ]*|забеременеть)|забеременеть|беременн[^ ]* ли|беременности нет',
    isOver: '(уже|недавно|только что) родила|после родов|выкидыш',
  },
  {
    writing: 'arabic',
    expects:
      '(?<!زيتا? .{0,2})حامل(?! (ال)?(فيروس|بطاقة|مرض|جين))|حبلى|حملي|(شهر|أسبوع)( [^ ]+){0,2} من الحمل|أنتظر (مولود|طفل|بيبي)|(فترة|أثناء) الحمل|^حمل$|في الشهر [^ ]+ من الحمل|ولادتي (في|بعد|الشهر)|موعد ولادتي',
    notYet:
      '(لست|ليست|لا|لم|هل|أريد|أن أصبح|أصبح|أتمنى|أخطط|ربما|عندما كنت|كنت|مو|مش|قد أكون|إذا كنت|غير)( [^ ]+){0,2} (حامل|حاملا|حبلى)|(اختبار|تحليل|منع|بعد) (ال)?حمل',
    isOver: 'بعد الولادة|ولدت|أنجبت|إجهاض|أجهضت',
  },
  {
    writing: 'together',
    expects:
      'ตั้งครรภ์|ตั้งท้อง|คนท้อง|กำลังท้อง|ท้อง(อยู่|ได้ ?\\d|แก่|อ่อน|แรก| ?\\d+ ?(เดือน|สัปดาห์|วีค))|มีครรภ์|หญิงครรภ์|อุ้มท้อง|(ฉัน|ดิฉัน|หนู|เมีย|ภรรยา)ท้อง(?!เสีย|ผูก|อืด|ร่วง|เฟ้อ|ไม่|ว่าง)|จะคลอด|กำหนดคลอด|ใกล้คลอด',
    notYet:
      '(ไม่ได้|ไม่|ยังไม่|อยาก|วางแผน|เตรียม(ตัว)?|กลัว|ถ้า|ตอน|เคย|จะ|พร้อม|ก่อน|หลัง|โอกาส)(กำลัง|จะ|มี)?(ตั้งครรภ์|ตั้งท้อง|ท้อง)(อยู่|ได้)?|(ตรวจ|ที่ตรวจ)(การ)?(ตั้ง)?ครรภ์|คุมกำเนิด|ท้องหรือ(เปล่า|ไม่)',
    isOver: 'คลอดแล้ว|หลังคลอด|เพิ่งคลอด|พึ่งคลอด|แท้ง',
  },
  {
    writing: 'spaced',
    expects:
      '임신|임산부|임부(?=[ 입예이]|$)|산모(?!가 된)|만삭|뱃속 ?(의 )?아(기|이)|태아|태동|입덧|출산 ?예정|출산을 ?앞',
    notYet:
      '임신(을|이|은|도)? ?(준비|계획|시도|하고 ?싶|했으면|아니|아닙|하지 ?않|안 ?(했|됐|돼)|했을 ?때|했나|인가|일까|인지|가능|테스트|확인|전|을? ?원|이? ?잘|이? ?(걱정|무서))[^ ]*|(첫|지난|예전) ?임신|피임',
    isOver: '출산 ?(했|후|한)|산후|낳았|유산(했|했어|됐|을 했)',
  },
];

const JAPANESE: Row = {
  writing: 'together',
  expects:
    '妊娠|妊婦|身重|お腹に(赤ちゃん|子)|おなかに赤ちゃん|つわり|臨月|マタニティ|胎動|プレママ|安定期に入|出産(予定|を控え)',
  notYet:
    '妊娠(は|も)?(して(い)?(ませ|な)|した(い|ら|く|かも|とき|時|の?かな)|し(ません|ない|なく|にく|やす)|を?(希望|望|考|計画)|できな|活|検査|前|では(な|あ)|じゃな|中(では|じゃ)(な|あ)|の可能性|線|(して|す)る?かも)[^。、]{0,4}|(前回の?|最初の|初めての|昔の?)妊娠',
  isOver: '出産(しま|した|後)|産後|産みました|生まれました|流産',
};

type Heard = { writing: Writing; expects: RegExp; notYet: RegExp; isOver: RegExp };

const heardIn = ({ writing, expects, notYet, isOver }: Row): Heard => ({
  writing,
  expects: typedWords(expects, writing),
  notYet: typedWords(notYet, writing, 'g'),
  isOver: typedWords(isOver, writing),
});

let others: readonly Heard[] | undefined;
let japanese: Heard | undefined;

function answerOf(text: string, { writing, expects, notYet, isOver }: Heard): boolean | undefined {
  const typed = asTyped(text, writing);
  if (expects.test(typed.replace(notYet, ''))) return true;
  return isOver.test(typed) ? false : undefined;
}

/** What a text says that is neither Chinese nor English; nothing when it speaks of something else. */
export const expectsAbroad = (text: string): boolean | undefined => {
  const answers = (others ??= ROWS.map(heardIn)).map((row) => answerOf(text, row));
  return answers.find((answer) => answer) ?? answers.find((answer) => answer === false);
};

export const expectsInJapanese = (text: string): boolean | undefined =>
  answerOf(text, (japanese ??= heardIn(JAPANESE)));
