import type { WholeLanguage } from '@/i18n/languages';

/** What somebody wants to know of their state is no part of it, nor what they ask what to do. */
const CHINESE = [
  '(?:[我他她你还也那就可都先再]|现在|是不是|到底|是否){0,9}(?:能不能|可不可以|(?<![功不只才性技职智万可])能(?![量力源])|可以|可否|要不要|该不该|需不需要|用不用|应不应该|需要|适合|敢)(?![^，。]{0,3}[吃喝服用碰](?:[了过吗么嘛不呢]|$))[^，,。；;！!？?\\n]{0,12}?(?:[吗么嘛不呢吧没]+|$)',
  '[吃喝用做去洗睡抹涂擦揉敷按泡打跑走开上贴含冲][^，,。；;！!？?\\n了过着]{0,6}(?:行不行|好不好|行|好|可以|管用|有用|要紧|没事|有事)(?:[吗么嘛不]+|$)',
  '要不要紧|(?:要紧|严重|有事|没事|碍事|有危险|危险|会死)[吗么嘛不没吧]+|有没有事|怎么[办弄整搞]|[咋砸][办弄整个搞]+|点算|有什么后果|会怎么?样',
].join('|');

/** In each language: how people ask whether they may, or should, and what follows until they tell more. */
const WISHES: Readonly<Record<'en-US' | WholeLanguage, string>> = {
  'en-US':
    "\\b(?:(?:can|may|could|should|shall) (?:i|we|he|she|they|you)|(?:is|would) it (?:be )?(?:ok|okay|safe|fine|alright|all right|bad)|(?:is it |it's )?(?:ok|okay|safe) (?:to|if)|do (?:i|we) (?:need|have) to)\\b.{0,60}?(?=\\b(?:after|with|because|since|when|while|having)\\b|[.,;!?]|$)",
  'ja-JP':
    '(?<=けど|あと|後|のに|から|たら|ので|が|[たて、。\\s])[^、。？?]{1,12}?(?:(?:ても|でも|て|で)(?:いい|良い|よい|大丈夫|平気|問題ない)|(?:べき|方がいい|ほうがいい|ていい))(?:です|でしょう|ます)?[かの]*[？?]?',
  'ko-KR':
    '(?:\\S{0,20}[^\\s데고서요어음]\\s{1,3})?\\S{1,20}(?:[도면]\\s?(?:되|돼|될|괜찮|안\\s?되)|[야]\\s?(?:하|할|되|돼|될))\\S{0,20}',
  'fr-FR':
    '(?:est[- ]ce qu\\S+ ?)?(?:\\b(?:je|on|il|elle|nous) )?\\b(?:peux|peut|puis|pouvons|dois|doit|devrais|faut)\\b(?:[- ](?:je|on|il|elle|nous))?.{0,60}?(?=(?<!\\p{L})(?:après|apres|avec|parce|quand|depuis)(?!\\p{L})|[.,;!?]|$)',
  'de-DE':
    '\\b(?:darf|dürfen|kann|können|soll|sollte|sollen|muss)\\b (?:ich|man|er|sie|es|wir|das)\\b.{0,60}?(?=(?<!\\p{L})(?:nach|mit|wenn|weil|trotz|bei)(?!\\p{L})|[.,;!?]|$)',
  'es-ES':
    '(?<!\\p{L})(?:(?:le|se|lo|la|me) )?(?:puedo|puede|podemos|debo|debe|deber[ií]a|hay que|tengo que|le doy|est[aá] bien|es (?:seguro|malo|bueno))(?!\\p{L}).{0,60}?(?=(?<!\\p{L})(?:despu[eé]s|tras|con|porque|cuando)(?!\\p{L})|[.,;!?]|$)',
  'pt-PT':
    '(?<!\\p{L})(?:posso|pode|podemos|devo|deve|tenho que|tem problema|dou|[ée] (?:seguro|bom|mau))(?!\\p{L}).{0,60}?(?=(?<!\\p{L})(?:depois|ap[oó]s|com|porque|quando)(?!\\p{L})|[.,;!?]|$)',
  'ru-RU':
    '(?<!\\p{L})(?:можно|нельзя|надо|нужно|стоит|могу)(?!\\p{L}).{0,60}?(?=(?<!\\p{L})(?:после|при|если|когда|потому)(?!\\p{L})|[.,;!?]|$)',
  'ar-SA':
    '(?<!\\p{L})(?:هل|ممكن|يمكن|أقدر|اقدر|ينفع|يجوز|عادي)(?!\\p{L}).{0,60}?(?=(?<!\\p{L})(?:بعد|مع|لأن|لان|اذا|إذا)(?!\\p{L})|[.,;!?،؟]|$)',
  'th-TH':
    '(?:กิน|ดื่ม|ทาน|นอน|อาบ|ไป|ให้|ใช้|ทา|ขับ|ออก|รอ|ต้อง|ควร)[^,?]{0,24}?(?:ไหม|มั้ย|มัย|หรือเปล่า|รึเปล่า|ป่าว|หรือไม่)',
  'vi-VN':
    '(?<!\\p{L})(?:uống|ăn|ngủ|tắm|cho|đi|bôi|lái|dùng|tập|chạy|có|chờ|đợi)(?!\\p{L})[^,?]{0,40}?(?<!\\p{L})(?:không|ko|k|hông|chưa)(?!\\p{L})',
  'id-ID':
    '\\b(?:boleh|bolehkah|bisakah|apakah|perlu|perlukah|haruskah|aman)\\b.{0,60}?(?=\\b(?:setelah|habis|kalau|dengan|karena)\\b|[.,;!?]|$)',
};

const HAN = /\p{Script=Han}/u;
const KANA = /[\p{Script=Hiragana}\p{Script=Katakana}]/u;
const IN_CHINESE = new RegExp(CHINESE, 'gu');
const IN_OTHERS = new RegExp(Object.values(WISHES).join('|'), 'giu');

/**
 * What somebody tells of their state, without what they ask whether they may: "被蛇咬了能喝酒吗" tells of a snake, however much
 * the rest sounds like a question about food.
 */
export const withoutWish = (text: string): string =>
  text
    .replace(HAN.test(text) && !KANA.test(text) ? IN_CHINESE : IN_OTHERS, '，')
    .replace(/^[，\s]+|(?<![，\s])[，\s]+$/g, '');
