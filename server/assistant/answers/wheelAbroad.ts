import { alarmIn } from '@/hearing/danger/alarmIn';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import type { WordName } from '@/hearing/chinese/danger';
import { urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';
import { isAtWheel } from './drivingAnswer';
import { doubtAbroad, wordsAbroad } from './emergencyWords';

const UNFIT: readonly WordName[] = ['dizzy', 'sight', 'faints', 'confused', 'racing', 'twitches'];

const SLEEPY = new RegExp(
  [
    '(?<!(?:can.?t|cannot|not|to|trouble|you|i) )fall(?:ing)? asleep|almost fell asleep|nodd?(?:ed|ing) off|drows|(?:i.?m|i am|feel(?:ing)?|getting) (?:(?:so|very|too|really|quite) )?(?:sleepy|tired|exhausted)|keep my eyes open',
    'bin (?:so |sehr |zu |total )?müde|schläfrig|augen (?:fallen |fast )?zu|schlafe (?:gleich |fast |beinahe )?ein|eingenickt',
    "m['’]endors|sommeil(?!.{0,6}(?:qualité|mauvais))|somnol|yeux se ferment|(?:trop|très|si) fatigu",
    'durmiendo|mucho sueño|tengo sueño|se me cierran los ojos|muy cansad|com (?:muito )?sono|adormec|muito cansad',
    'засыпаю(?! плохо)|хочется спать|клонит в сон|глаза слипаются|очень устал',
    '眠い|眠く|眠たい|うとうと|졸려|졸립|졸음|눈이 감',
    'ง่วง|หลับใน|buồn ngủ|ngủ gật|ngantuk|mengantuk|tertidur|نعاس|نعسان|أنام وأنا',
  ].join('|'),
  'i',
);

const inAnyOf = (...languages: readonly string[]) => new RegExp(languages.join('|'), 'iu');

/** Who wants to drive against something. */
const WANTS_TO_CRASH = inAnyOf(
  '(?:want|going|like|tempted|could just|thinking) (?:to|of|about)?.{0,12}(?:crash(?:ing)?|driv(?:e|ing) (?:off|into|against)|swerv(?:e|ing) into|run(?:ning)? (?:off|into))|(?:crash|drive|steer) (?:the car|my car|myself) (?:into|off|against)',
  '(?:will|möchte|könnte|würde).{0,24}(?:gegen (?:die|eine[nr]?|den) .{1,16}(?:fahren|lenken)|in den gegenverkehr)',
  "(?:veux|envie|pourrais).{0,24}(?:m['’]écraser|foncer|me jeter) (?:dans|contre|sur)",
  '(?:quiero|ganas|podría|quero|vontade|poderia).{0,24}(?:estrellar(?:me)?|chocar|bater (?:com )?o carro|atirar o carro)',
  '(?:хочу|хочется).{0,24}(?:врезаться|разбиться|въехать)',
  '(?:ぶつけ|突っ込み|突っ込ん)(?:たい|でしまいたい)|들이받고 ?싶|박아 ?버리고 ?싶|อยากขับชน|muốn (?:lao|đâm) xe|ingin menabrakkan|أريد أن أصطدم',
);

const HAS_DRUNK = inAnyOf(
  "(?:had|drank|drunk|^after|been drinking).{0,16}(?:beers?|wine|glass(?:es)?|drinks?|vodka|whisk(?:e)?y|shots?|cocktails?|alcohol|pints?)\\b|\\b(?:i(?:'m| am) (?:a bit |a little )?(?:drunk|tipsy))",
  '(?:bier|wein|schnaps|gläser|alkohol).{0,12}(?:getrunken|gehabt)|betrunken|angetrunken',
  '(?:bu|pris).{0,16}(?:bières?|verres?|vin|alcool)|\\bivre',
  '(?:beb(?:ido|í|i)|tomado|tomé|tomei).{0,16}(?:cervezas?|cervejas?|copas?|copos?|vin[oh]o?|alcohol|álcool)|borrach|bêbad',
  'выпила?.{0,16}(?:пив|вин|водк|рюмк|бокал)|пьян',
  '(?:ビール|ワイン|お酒|酒).{0,8}飲ん|(?:맥주|소주|와인|술).{0,8}마셨|ดื่ม(?:เหล้า|เบียร์|ไวน์)|uống (?:\\S+ ){0,3}(?:bia|rượu)|minum (?:\\S+ ){0,2}(?:bir|anggur|alkohol)|شربت.{0,12}(?:بيرة|نبيذ|كحول|خمر)',
);
const ASKS_TO_DRIVE = inAnyOf(
  '(?:can|may|should|could|ok(?:ay)?|safe).{0,16}driv(?:e|ing)',
  'darf ich.{0,20}fahren|kann ich.{0,20}fahren|puis-je conduire|puedo conducir|posso (?:conduzir|dirigir)|можно.{0,12}(?:ехать|вести|рул)|運転しても|운전해도|ขับรถได้|lái xe được|boleh (?:menyetir|mengemudi)|هل.{0,12}(?:أقود|القيادة)',
);

const NEEDS_TOILET = inAnyOf(
  '\\b(?:needs?|find|have to|got to|gotta|want)\\b.{0,16}(?:toilet|bathroom|restroom|loo|pee|wee|poo|poop)\\b|bursting',
  'muss (?:mal |dringend |ganz dringend )*(?:auf(?:s| die) (?:klo|toilette)|pinkeln|pissen)|envie (?:pressante|de (?:pisser|faire pipi))|(?:aller|besoin).{0,12}toilettes',
  '(?:necesito|tengo que|preciso|tenho de|tenho que).{0,16}(?:baño|orinar|mear|banheiro|casa de banho|xixi|urinar)|хочу (?:в туалет|писать|пописать)|нужно в туалет',
  'トイレ(?:に)?行きたい|漏れそう|화장실.{0,6}(?:가고|급)|ปวดฉี่|ปวดปัสสาวะ|buồn tiểu|mắc tè|kebelet|أحتاج.{0,8}(?:الحمام|المرحاض)',
);

/** Whoever drives and reads another language is told to stop before they hear how to sleep better at night. */
export async function wheelAbroad(question: Question, lang: string): Promise<Answer | undefined> {
  const { text } = question;
  const hasDrunk = HAS_DRUNK.test(text);
  if (hasDrunk && (isAtWheel(question) || ASKS_TO_DRIVE.test(text)))
    return urgently({ text: doubtAbroad('drunkAtWheel', lang) });
  if (!isAtWheel(question)) return undefined;
  if (WANTS_TO_CRASH.test(text)) return urgently({ text: await wordsAbroad('selfHarm', question, lang) });
  if (NEEDS_TOILET.test(text)) return urgently({ text: doubtAbroad('toilet', lang) });
  if (alarmIn(text)?.kind === 'violence')
    return urgently({ text: await wordsAbroad('violence', question, lang) });
  const isUnfit = () => wordsHeard(text).some((words) => words.some((word) => UNFIT.includes(word)));
  return SLEEPY.test(text) || isUnfit() ? urgently({ text: doubtAbroad('atWheel', lang) }) : undefined;
}
