/** All that somebody says who ends a call, in the languages in which the app is heard. */
const GOODBYE = new RegExp(
  `^(?:${[
    '(?:好的?|行|嗯|那|谢谢你?|多谢|先|就|我|可以|没别的了?|没事了?|[，,\\s])*(?:再见|拜拜|回头[见聊]|下次聊|先这样|挂了?吧?|挂断(?:电话|通话)?|挂电话|结束通话|不聊了|晚安)[，,]?(?:澄岚)?[了啦吧哦啊]*',
    '(?:ok(?:ay)?|thanks|thank you|that.s all|[,.\\s])*(?:good ?bye|bye(?:[ -]?bye)?|hang up|end (?:the )?call|see you(?: later)?|good ?night)(?: now)?',
    '(?:danke|ok|[,.\\s])*(?:tschüss?|auf wieder(?:hören|sehen)|leg(?: bitte)? auf|auflegen|gute nacht)',
    '(?:merci|ok|[,.\\s])*(?:au revoir|raccrochez?|bonne nuit|à bientôt)',
    '(?:gracias|obrigad[oa]|ok|[,.\\s])*(?:adiós|hasta luego|cuelga|buenas noches|adeus|tchau|até logo|desliga|boa noite)',
    '(?:спасибо|ладно|[,.\\s])*(?:до свидания|пока|повесь трубку|спокойной ночи)',
    '(?:ありがとう|[、。\\s])*(?:さようなら|さよなら|バイバイ|じゃあ(?:ね|また)|(?:電話を)?切って(?:ください)?|おやすみ(?:なさい)?)',
    '(?:안녕히 ?(?:계세요|가세요)|끊어 ?(?:줘|주세요)?|끊을게요?|잘 자요?)',
    '(?:ลาก่อน|บ๊ายบาย|วางสาย|ราตรีสวัสดิ์)(?:ครับ|ค่ะ|นะ)*',
    '(?:tạm biệt|cúp máy|chúc ngủ ngon|sampai jumpa|dadah?|tutup telepon|selamat tinggal|selamat malam)',
    '(?:شكر[ًا]*|[،\\s])*(?:مع السلامة|إلى اللقاء|وداع[ًا]*|أنه المكالمة|تصبح على خير)',
  ].join('|')})[\\s。.！!~～]*$`,
  'i',
);

export const saysGoodbye = (text: string): boolean => GOODBYE.test(text.trim());
