import type { WholeLanguage } from '@/i18n/languages';

import { inSimplified } from '../chinese/inSimplified';

/** How people say that it has passed, that help is there, or that it was never so. */
const OVER: Readonly<Record<'zh-CN' | 'en-US' | WholeLanguage, string>> = {
  'zh-CN':
    '没事了|好(多|些|点|转)?了|缓过来|不(疼|痛|晕|喘|吐|抽)了|退烧了|醒(过来)?了|(在|到了?|送[去到]?了?)医院|(医生|120|救护车|急救)[^，。]{0,5}(来了|到了|说|看过|接走)|误会|开玩笑|打错|说着玩|只是(问问|好奇)',
  'en-US':
    "(better|fine|ok|okay|all right|alright|good|well)( again)? now|(i am|i'm|he is|he's|she is|she's|we are|we're) (fine|ok|okay|all right|better|well) again|feel(s|ing)? (much |a lot )?better|false alarm|(at|in) the hospital|ambulance (is here|came|has come)|just kidding",
  'ja-JP':
    'もう大丈夫|[治収おさ]ま[っり]|落ち着[いき]|良くなり|よくなり|病院に(い|着|来)|救急車が(来|着)|冗談',
  'ko-KR': '이제 ?괜찮|괜찮아졌|나아졌|좋아졌|병원에 ?(왔|도착|있)|구급차가 ?(왔|도착)|농담',
  'fr-FR':
    "(vais|va|allons) (de nouveau )?(bien|mieux)( maintenant| à nouveau|$|[,.!])|c'est passé|à l'hôpital|fausse alerte|je plaisant|l'ambulance est (là|arrivée)",
  'de-DE':
    'geht (es )?(mir|ihm|ihr|uns)?( jetzt)? ?(wieder|schon) (gut|besser)|(wieder|alles) (gut|ok|okay|in ordnung)|fehlalarm|im krankenhaus|krankenwagen ist da|nur (ein )?(spaß|scherz)',
  'es-ES':
    'ya (estoy|está|estamos) (bien|mejor)|(estoy|está) (bien|mejor) (ahora|otra vez|de nuevo)|ya (se me |se le )?pasó|falsa alarma|en el hospital|llegó la ambulancia|era (una )?broma',
  'pt-PT':
    'já (estou|está|estamos) (bem|melhor)|(estou|está) (bem|melhor) (agora|outra vez|de novo)|já passou|falso alarme|no hospital|ambulância chegou|brincadeira',
  'ru-RU':
    '(уже|теперь|снова) (все )?(хорошо|лучше|нормально|в порядке)|(стало|мне) (уже )?(легче|лучше)|прошло|отпустило|в больнице|скорая (приехала|здесь)|ложная тревога|пошутил',
  'ar-SA':
    '(أنا|انا|هو|هي|صرت|أصبحت|الآن) (بخير|أحسن|أفضل|كويس)|تحسن|زال الألم|في المستشفى|وصل(ت)? (الإسعاف|سيارة)|أمزح',
  'th-TH': 'ดีขึ้นแล้ว|หายแล้ว|ไม่เป็นไรแล้ว|โอเคแล้ว|อยู่(ที่)?โรงพยาบาล|ถึงโรงพยาบาล|รถพยาบาลมา|ล้อเล่น',
  'vi-VN':
    '(đã |thấy )?(đỡ|khỏe|ổn|khỏi)( hơn| lại)? rồi|hết (đau|khó thở|chóng mặt) rồi|(ở|đến|tới) bệnh viện|xe cấp cứu (đến|tới)|nói đùa|báo động nhầm',
  'id-ID':
    '(sudah|udah) (baikan|membaik|baik|sembuh|enakan|tidak apa|gak apa|ga apa)|di rumah sakit|ambulans(nya)? (datang|sampai|sudah)|bercanda|salah pencet',
};

const IS_OVER = new RegExp(Object.values(OVER).join('|'), 'i');

/** Whether somebody says that there is no danger any more. */
export const isOver = (text: string): boolean => IS_OVER.test(inSimplified(text.normalize('NFC')));
