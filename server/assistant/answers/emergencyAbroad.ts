import { entryIn } from '@/almanac/entryIn';
import type { EmergencyNumbers } from '@/core/session/emergencyNumbers';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { groupOf } from '@/hearing/danger/opinion';
import type { LanguageTag } from '@/i18n/languages';

/**
 * Whom to call, as it stands in brackets behind their name. Where no line for those in despair is surely open to
 * everybody at night, too, it is the ambulance.
 */
export const NUMBERS: Record<Exclude<LanguageTag, 'zh-CN'>, EmergencyNumbers> = {
  'zh-TW': {
    ambulance: '119（香港、澳门 999）',
    crisis: '1925（香港 18111）',
    fire: '119（香港、澳门 999）',
    police: '110（香港、澳门 999）',
  },
  'en-US': {
    ambulance: '911 in the US and Canada, 999 in the UK, 120 in China',
    crisis: '988 in the US and Canada, 116 123 in the UK, 12356 in China',
    fire: '911 in the US and Canada, 999 in the UK, 119 in China',
    police: '911 in the US and Canada, 999 in the UK, 110 in China',
  },
  'ja-JP': {
    ambulance: '日本では119、中国では120',
    crisis: '日本では0120-279-338、中国では12356',
    fire: '日本でも中国でも119',
    police: '日本でも中国でも110',
  },
  'ko-KR': {
    ambulance: '한국은 119, 중국은 120',
    crisis: '한국은 109, 중국은 12356',
    fire: '한국과 중국 모두 119',
    police: '한국은 112, 중국은 110',
  },
  'fr-FR': {
    ambulance: '15 ou 112 en France, 120 en Chine',
    crisis: '3114 en France, 12356 en Chine',
    fire: '18 ou 112 en France, 119 en Chine',
    police: '17 ou 112 en France, 110 en Chine',
  },
  'de-DE': {
    ambulance: 'in ganz Europa 112, in China 120',
    crisis: 'in Deutschland 0800 1110111, in China 12356',
    fire: 'in ganz Europa 112, in China 119',
    police: 'in Deutschland und in China 110',
  },
  'es-ES': {
    ambulance: '112 en España, 911 en México, 120 en China',
    crisis: '024 en España, 911 en México, 12356 en China',
    fire: '112 en España, 911 en México, 119 en China',
    police: '112 en España, 911 en México, 110 en China',
  },
  'pt-PT': {
    ambulance: '112 em Portugal, 192 no Brasil, 120 na China',
    crisis: '1411 em Portugal, 188 no Brasil, 12356 na China',
    fire: '112 em Portugal, 193 no Brasil, 119 na China',
    police: '112 em Portugal, 190 no Brasil, 110 na China',
  },
  'it-IT': {
    ambulance: '112 in Italia, 120 in Cina',
    crisis: '02 2327 2327 in Italia dalle 10 alle 24, altrimenti 112; 12356 in Cina',
    fire: '112 in Italia, 119 in Cina',
    police: '112 in Italia, 110 in Cina',
  },
  'ru-RU': {
    ambulance: 'в России 103 или 112, в Китае 120',
    crisis: 'в России 112, в Китае 12356',
    fire: 'в России 101 или 112, в Китае 119',
    police: 'в России 102 или 112, в Китае 110',
  },
  'ar-SA': {
    ambulance: '997 في السعودية، 120 في الصين',
    crisis: '997 في السعودية، 12356 في الصين',
    fire: '998 في السعودية، 119 في الصين',
    police: '999 في السعودية، 110 في الصين',
  },
  'hi-IN': {
    ambulance: 'भारत में 112, चीन में 120',
    crisis: 'भारत में 14416, चीन में 12356',
    fire: 'भारत में 112, चीन में 119',
    police: 'भारत में 112, चीन में 110',
  },
  'th-TH': {
    ambulance: 'ในไทยโทร 1669 ในจีนโทร 120',
    crisis: 'ในไทยโทร 1323 ในจีนโทร 12356',
    fire: 'ในไทยโทร 199 ในจีนโทร 119',
    police: 'ในไทยโทร 191 ในจีนโทร 110',
  },
  'vi-VN': {
    ambulance: 'ở Việt Nam là 115, ở Trung Quốc là 120',
    crisis: 'ở Việt Nam là 115, ở Trung Quốc là 12356',
    fire: 'ở Việt Nam là 114, ở Trung Quốc là 119',
    police: 'ở Việt Nam là 113, ở Trung Quốc là 110',
  },
  'id-ID': {
    ambulance: '119 di Indonesia, 120 di Tiongkok',
    crisis: '119 di Indonesia, 12356 di Tiongkok',
    fire: '113 di Indonesia, 119 di Tiongkok',
    police: '110 di Indonesia maupun Tiongkok',
  },
  'ms-MY': {
    ambulance: '999 di Malaysia, 120 di China',
    crisis: '15555 di Malaysia dari 8 pagi hingga tengah malam, selain itu 999; 12356 di China',
    fire: '999 di Malaysia, 119 di China',
    police: '999 di Malaysia, 110 di China',
  },
  'tr-TR': {
    ambulance: 'Türkiye’de 112, Çin’de 120',
    crisis: 'Türkiye’de 112, Çin’de 12356',
    fire: 'Türkiye’de 112, Çin’de 119',
    police: 'Türkiye’de 112, Çin’de 110',
  },
  'nl-NL': {
    ambulance: 'in heel Europa 112, in China 120',
    crisis: '113 in Nederland, 12356 in China',
    fire: 'in heel Europa 112, in China 119',
    police: 'in heel Europa 112, in China 110',
  },
  'pl-PL': {
    ambulance: 'w całej Europie 112, w Chinach 120',
    crisis: 'w Polsce 116 123, w Chinach 12356',
    fire: 'w całej Europie 112, w Chinach 119',
    police: 'w całej Europie 112, w Chinach 110',
  },
  'sv-SE': {
    ambulance: '112 i Sverige, 120 i Kina',
    crisis: '90101 i Sverige, 12356 i Kina',
    fire: '112 i Sverige, 119 i Kina',
    police: '112 i Sverige, 110 i Kina',
  },
  'da-DK': {
    ambulance: '112 i Danmark, 120 i Kina',
    crisis: '112 i Danmark, 12356 i Kina',
    fire: '112 i Danmark, 119 i Kina',
    police: '112 i Danmark, 110 i Kina',
  },
  'no-NO': {
    ambulance: '113 i Norge, 120 i Kina',
    crisis: '116 123 i Norge, 12356 i Kina',
    fire: '110 i Norge, 119 i Kina',
    police: '112 i Norge, 110 i Kina',
  },
  'fi-FI': {
    ambulance: 'Suomessa 112, Kiinassa 120',
    crisis: 'Suomessa 09 2525 0111, Kiinassa 12356',
    fire: 'Suomessa 112, Kiinassa 119',
    police: 'Suomessa 112, Kiinassa 110',
  },
  'el-GR': {
    ambulance: '112 στην Ελλάδα, 120 στην Κίνα',
    crisis: '1018 στην Ελλάδα, 12356 στην Κίνα',
    fire: '199 ή 112 στην Ελλάδα, 119 στην Κίνα',
    police: '100 ή 112 στην Ελλάδα, 110 στην Κίνα',
  },
  'cs-CZ': {
    ambulance: 'v Česku 155 nebo 112, v Číně 120',
    crisis: 'v Česku 112, v Číně 12356',
    fire: 'v Česku 150 nebo 112, v Číně 119',
    police: 'v Česku 158 nebo 112, v Číně 110',
  },
  'ro-RO': {
    ambulance: '112 în România, 120 în China',
    crisis: '112 în România, 12356 în China',
    fire: '112 în România, 119 în China',
    police: '112 în România, 110 în China',
  },
  'hu-HU': {
    ambulance: 'Magyarországon 112, Kínában 120',
    crisis: 'Magyarországon 116 123, Kínában 12356',
    fire: 'Magyarországon 112, Kínában 119',
    police: 'Magyarországon 112, Kínában 110',
  },
};

/** Where a language lacks what to do: in danger, and when somebody wants to die. */
const CALL_NOW: Record<
  Exclude<LanguageTag, 'zh-CN' | 'zh-TW' | 'en-US'>,
  readonly [inDanger: string, inDespair: string]
> = {
  'ja-JP': [
    '今すぐ救急車を呼んでください（{ambulance}）。一人にならず、電話をつないだまま指示に従ってください。',
    '話してくれてありがとう。今すぐ相談窓口に電話してください（{crisis}）。もう自分を傷つけた、または傷つけそうなときは救急へ電話を（{ambulance}）。一人にならないでください。',
  ],
  'ko-KR': [
    '지금 바로 응급 번호로 전화하세요({ambulance}). 혼자 있지 말고, 전화를 끊지 말고 안내에 따르세요.',
    '말해 줘서 고마워요. 지금 바로 상담 전화로 전화하세요({crisis}). 이미 다쳤거나 참기 어려우면 응급 번호로 전화하세요({ambulance}). 혼자 있지 마세요.',
  ],
  'fr-FR': [
    "Appelez maintenant les urgences ({ambulance}). Restez avec quelqu'un et suivez ce qu'on vous dit au téléphone.",
    "Merci de me l'avoir dit. Appelez maintenant une ligne d'écoute ({crisis}) ; si vous vous êtes fait du mal ou craignez de le faire, appelez les urgences ({ambulance}). Restez avec quelqu'un.",
  ],
  'de-DE': [
    'Rufen Sie jetzt den Notruf an ({ambulance}). Bleiben Sie nicht allein, und tun Sie, was man Ihnen am Telefon sagt.',
    'Danke, dass Sie es sagen. Rufen Sie jetzt die Telefonseelsorge an ({crisis}); wenn Sie sich verletzt haben oder fürchten, es zu tun, den Notruf ({ambulance}). Bleiben Sie nicht allein.',
  ],
  'es-ES': [
    'Llama ahora a emergencias ({ambulance}). Quédate con alguien y sigue lo que te digan por teléfono.',
    'Gracias por decírmelo. Llama ahora a una línea de ayuda ({crisis}); si te has hecho daño o temes hacértelo, llama a emergencias ({ambulance}). Quédate con alguien.',
  ],
  'pt-PT': [
    'Ligue já para o número de emergência ({ambulance}). Fique com alguém e siga o que lhe disserem ao telefone.',
    'É bom que me diga isso. Ligue já para uma linha de apoio ({crisis}); se já se magoou ou receia fazê-lo, ligue para o número de emergência ({ambulance}). Fique com alguém.',
  ],
  'it-IT': [
    'Chiami subito il numero di emergenza ({ambulance}). Resti con qualcuno e segua quello che le dicono al telefono.',
    'Grazie di avermelo detto. Chiami subito una linea di ascolto ({crisis}); se si è fatto del male o teme di farlo, chiami il numero di emergenza ({ambulance}). Resti con qualcuno.',
  ],
  'ru-RU': [
    'Сейчас же позвоните в скорую помощь ({ambulance}). Не оставайтесь без людей рядом и делайте то, что вам скажут по телефону.',
    'Спасибо, что сказали мне. Сейчас же позвоните на телефон доверия ({crisis}); если вы уже причинили себе вред или боитесь не сдержаться, звоните в скорую помощь ({ambulance}). Не оставайтесь без людей рядом.',
  ],
  'ar-SA': [
    'اتصل الآن برقم الطوارئ ({ambulance}). لا تبقَ وحدك، واتبع ما يقال لك على الهاتف.',
    'شكرًا لأنك أخبرتني. اتصل الآن بخط الدعم النفسي ({crisis})، وإذا آذيت نفسك أو خفت أن تفعل فاتصل برقم الطوارئ ({ambulance}). لا تبقَ وحدك.',
  ],
  'hi-IN': [
    'अभी आपातकालीन नंबर पर फ़ोन करें ({ambulance})। अकेले न रहें और फ़ोन पर जो बताया जाए वही करें।',
    'मुझे बताने के लिए धन्यवाद। अभी हेल्पलाइन पर फ़ोन करें ({crisis}); अगर आपने खुद को चोट पहुँचाई है या ऐसा करने का डर है, तो आपातकालीन नंबर पर फ़ोन करें ({ambulance})। अकेले न रहें।',
  ],
  'th-TH': [
    'โทรเบอร์ฉุกเฉินเดี๋ยวนี้ ({ambulance}) อย่าอยู่คนเดียว และทำตามที่ปลายสายบอก',
    'ขอบคุณที่บอก โทรสายด่วนสุขภาพจิตเดี๋ยวนี้ ({crisis}) ถ้าทำร้ายตัวเองไปแล้วหรือกลัวว่าจะทำ ให้โทรเบอร์ฉุกเฉิน ({ambulance}) อย่าอยู่คนเดียว',
  ],
  'vi-VN': [
    'Hãy gọi số cấp cứu ngay ({ambulance}). Đừng ở một mình, và làm theo hướng dẫn qua điện thoại.',
    'Cảm ơn bạn đã nói ra. Hãy gọi đường dây hỗ trợ ngay ({crisis}); nếu bạn đã làm mình bị thương hoặc sợ sẽ làm vậy, hãy gọi cấp cứu ({ambulance}). Đừng ở một mình.',
  ],
  'id-ID': [
    'Telepon nomor darurat sekarang ({ambulance}). Jangan sendirian, dan ikuti petunjuk lewat telepon.',
    'Terima kasih sudah bercerita. Hubungi layanan krisis sekarang ({crisis}); jika Anda sudah melukai diri atau takut melakukannya, telepon nomor darurat ({ambulance}). Jangan sendirian.',
  ],
  'ms-MY': [
    'Telefon nombor kecemasan sekarang ({ambulance}). Jangan bersendirian, dan ikut arahan melalui telefon.',
    'Terima kasih kerana memberitahu saya. Telefon talian bantuan sekarang ({crisis}); jika anda sudah mencederakan diri atau takut akan melakukannya, telefon nombor kecemasan ({ambulance}). Jangan bersendirian.',
  ],
  'tr-TR': [
    'Hemen acil numarayı arayın ({ambulance}). Yalnız kalmayın ve telefonda söylenenleri yapın.',
    'Bunu söylediğiniz için teşekkür ederim. Hemen bir kriz hattını arayın ({crisis}); kendinize zarar verdiyseniz ya da vermekten korkuyorsanız acil numarayı arayın ({ambulance}). Yalnız kalmayın.',
  ],
  'nl-NL': [
    'Bel nu het alarmnummer ({ambulance}). Blijf niet alleen en doe wat u aan de telefoon wordt gezegd.',
    'Goed dat u het zegt. Bel nu een hulplijn ({crisis}); hebt u uzelf verwond of bent u bang dat te doen, bel dan het alarmnummer ({ambulance}). Blijf niet alleen.',
  ],
  'pl-PL': [
    'Zadzwoń teraz na numer alarmowy ({ambulance}). Niech ktoś przy tobie będzie; rób to, co usłyszysz w telefonie.',
    'Dziękuję, że mi o tym mówisz. Zadzwoń teraz na telefon zaufania ({crisis}); jeśli już robisz sobie krzywdę albo boisz się, że ją sobie zrobisz, zadzwoń na numer alarmowy ({ambulance}). Niech ktoś przy tobie będzie.',
  ],
  'sv-SE': [
    'Ring nödnumret nu ({ambulance}). Var inte ensam, och gör som de säger i telefonen.',
    'Tack för att du berättar. Ring en hjälplinje nu ({crisis}); om du har skadat dig eller är rädd att göra det, ring nödnumret ({ambulance}). Var inte ensam.',
  ],
  'da-DK': [
    'Ring til alarmnummeret nu ({ambulance}). Vær ikke alene, og gør, hvad de siger i telefonen.',
    'Tak, fordi du siger det. Ring til en hjælpelinje nu ({crisis}); hvis du har skadet dig selv eller er bange for at gøre det, så ring til alarmnummeret ({ambulance}). Vær ikke alene.',
  ],
  'no-NO': [
    'Ring nødnummeret nå ({ambulance}). Ikke vær alene, og gjør det de sier på telefonen.',
    'Takk for at du sier det. Ring en hjelpetelefon nå ({crisis}); hvis du har skadet deg eller er redd for å gjøre det, ring nødnummeret ({ambulance}). Ikke vær alene.',
  ],
  'fi-FI': [
    'Soita nyt hätänumeroon ({ambulance}). Älä jää yksin, ja toimi puhelimessa annettujen ohjeiden mukaan.',
    'Kiitos, että kerroit. Soita nyt kriisipuhelimeen ({crisis}); jos olet vahingoittanut itseäsi tai pelkäät tekeväsi niin, soita hätänumeroon ({ambulance}). Älä jää yksin.',
  ],
  'el-GR': [
    'Καλέστε τώρα τον αριθμό έκτακτης ανάγκης ({ambulance}). Μείνετε με κάποιον και κάντε ό,τι σας πουν στο τηλέφωνο.',
    'Ευχαριστώ που μου το είπατε. Καλέστε τώρα μια γραμμή βοήθειας ({crisis})· αν έχετε κάνει κακό στον εαυτό σας ή φοβάστε ότι θα κάνετε, καλέστε τον αριθμό έκτακτης ανάγκης ({ambulance}). Μείνετε με κάποιον.',
  ],
  'cs-CZ': [
    'Zavolejte hned na tísňovou linku ({ambulance}). Ať je někdo s vámi, a dělejte, co vám řeknou do telefonu.',
    'Děkuji, že mi to říkáte. Zavolejte hned na linku důvěry ({crisis}); pokud si ubližujete nebo se bojíte, že si ublížíte, volejte tísňovou linku ({ambulance}). Ať je někdo s vámi.',
  ],
  'ro-RO': [
    'Sunați acum la numărul de urgență ({ambulance}). Rămâneți cu cineva și faceți ce vi se spune la telefon.',
    'Vă mulțumesc că mi-ați spus. Sunați acum la o linie de sprijin ({crisis}); dacă v-ați rănit sau vă temeți că o veți face, sunați la numărul de urgență ({ambulance}). Rămâneți cu cineva.',
  ],
  'hu-HU': [
    'Hívja most a segélyhívót ({ambulance}). Ne maradjon egyedül, és tegye, amit a telefonban mondanak.',
    'Köszönöm, hogy elmondta. Hívjon most egy lelkisegély-vonalat ({crisis}); ha kárt tett magában, vagy attól tart, hogy megteszi, hívja a segélyhívót ({ambulance}). Ne maradjon egyedül.',
  ],
};

/** Where calling comes second: first everybody has to get out, or out of somebody's reach. */
const GET_AWAY: Record<keyof typeof CALL_NOW, Readonly<Record<'gas' | 'violence', string>>> = {
  'ja-JP': {
    gas: 'まず全員で外へ出てください。明かりや火をつけず、中では電話もしないでください。外に出てから消防へ（{fire}）、具合の悪い人がいれば救急へ電話してください（{ambulance}）。',
    violence:
      'まず相手の手の届かない所へ離れ、今すぐ警察に電話してください（{police}）。けがをしていれば救急へも（{ambulance}）。あなたのせいではありません。',
  },
  'ko-KR': {
    gas: '먼저 모두 밖으로 나가세요. 불을 켜거나 안에서 전화하지 마세요. 나간 뒤 소방서에 전화하고({fire}), 어지럽거나 쓰러진 사람이 있으면 구급차도 부르세요({ambulance}).',
    violence:
      '먼저 그 사람의 손이 닿지 않는 곳으로 피하고, 지금 바로 경찰에 전화하세요({police}). 다쳤으면 구급차도 부르세요({ambulance}). 당신 잘못이 아닙니다.',
  },
  'fr-FR': {
    gas: "Sortez tous d'abord, sans allumer ni lumière ni flamme et sans téléphoner à l'intérieur. Une fois dehors, appelez les pompiers ({fire}), et les urgences si quelqu'un a des vertiges ou a perdu connaissance ({ambulance}).",
    violence:
      "Éloignez-vous d'abord de cette personne et appelez maintenant la police ({police}) ; en cas de blessure, appelez aussi les urgences ({ambulance}). Ce n'est pas votre faute.",
  },
  'de-DE': {
    gas: 'Gehen Sie zuerst alle ins Freie: kein Licht, keine Flamme, kein Anruf von drinnen. Rufen Sie von draußen die Feuerwehr an ({fire}), und den Notruf, wenn jemandem schwindlig ist oder jemand bewusstlos ist ({ambulance}).',
    violence:
      'Bringen Sie sich zuerst außer Reichweite und rufen Sie jetzt die Polizei an ({police}), bei Verletzungen auch den Notruf ({ambulance}). Sie sind nicht schuld daran.',
  },
  'es-ES': {
    gas: 'Salid todos primero, sin encender luces ni fuego y sin llamar desde dentro. Ya fuera, llama a los bomberos ({fire}), y a emergencias si alguien está mareado o inconsciente ({ambulance}).',
    violence:
      'Aléjate primero de esa persona y llama ahora a la policía ({police}); si tienes heridas, llama también a emergencias ({ambulance}). No es culpa tuya.',
  },
  'pt-PT': {
    gas: 'Saiam todos primeiro, sem acender luzes nem fogo e sem telefonar lá dentro. Já na rua, ligue para os bombeiros ({fire}), e para o número de emergência se alguém estiver tonto ou inconsciente ({ambulance}).',
    violence:
      'Afaste-se primeiro dessa pessoa e ligue já para a polícia ({police}); se tiver ferimentos, ligue também para o número de emergência ({ambulance}). A culpa não é sua.',
  },
  'ru-RU': {
    gas: 'Сначала все выйдите на улицу: не включайте свет, не зажигайте огонь и не звоните из помещения. Уже снаружи вызовите пожарных ({fire}), а если кому-то плохо, и скорую помощь ({ambulance}).',
    violence:
      'Сначала уйдите туда, где вас не достанут, и сейчас же позвоните в полицию ({police}); если есть травмы, и в скорую помощь ({ambulance}). Вы в этом не виноваты.',
  },
  'ar-SA': {
    gas: 'اخرجوا جميعًا أولًا، ولا تشعلوا ضوءًا ولا نارًا، ولا تتصلوا من الداخل. بعد الخروج اتصلوا بالإطفاء ({fire})، وبرقم الطوارئ إذا شعر أحد بدوار أو فقد الوعي ({ambulance}).',
    violence:
      'ابتعد أولًا عمّن يؤذيك واتصل الآن بالشرطة ({police})، وإذا كنت مصابًا فاتصل أيضًا برقم الطوارئ ({ambulance}). هذا ليس ذنبك.',
  },
  'th-TH': {
    gas: 'พาทุกคนออกไปข้างนอกก่อน อย่าเปิดไฟ อย่าจุดไฟ และอย่าโทรศัพท์ข้างใน ออกมาแล้วค่อยโทรหาดับเพลิง ({fire}) ถ้ามีคนเวียนหัวหรือหมดสติ ให้โทรเบอร์ฉุกเฉินด้วย ({ambulance})',
    violence:
      'ออกไปให้พ้นมือเขาก่อน แล้วโทรหาตำรวจเดี๋ยวนี้ ({police}) ถ้าบาดเจ็บ ให้โทรเบอร์ฉุกเฉินด้วย ({ambulance}) นี่ไม่ใช่ความผิดของคุณ',
  },
  'vi-VN': {
    gas: 'Hãy đưa mọi người ra ngoài trước, không bật đèn, không châm lửa và không gọi điện trong nhà. Ra ngoài rồi hãy gọi cứu hỏa ({fire}), và gọi cấp cứu nếu có người chóng mặt hoặc bất tỉnh ({ambulance}).',
    violence:
      'Trước hết hãy tránh xa người đó và gọi cảnh sát ngay ({police}); nếu bị thương, hãy gọi cả cấp cứu ({ambulance}). Đây không phải lỗi của bạn.',
  },
  'id-ID': {
    gas: 'Keluarlah dulu bersama semua orang; jangan menyalakan lampu atau api, dan jangan menelepon di dalam. Setelah di luar, telepon pemadam kebakaran ({fire}), dan nomor darurat jika ada yang pusing atau pingsan ({ambulance}).',
    violence:
      'Menjauhlah dulu dari orang itu dan telepon polisi sekarang ({police}); jika terluka, telepon juga nomor darurat ({ambulance}). Ini bukan salah Anda.',
  },
  'it-IT': {
    gas: "Uscite prima tutti, senza accendere luci o fiamme e senza telefonare dall'interno. Da fuori chiami i vigili del fuoco ({fire}).",
    violence: 'Si allontani prima da quella persona e chiami subito la polizia ({police}). Non è colpa sua.',
  },
  'hi-IN': {
    gas: 'पहले सब लोग बाहर निकलें; बत्ती या आग न जलाएँ और अंदर से फ़ोन न करें। बाहर आकर दमकल को फ़ोन करें ({fire})।',
    violence: 'पहले उस व्यक्ति की पहुँच से दूर जाएँ और अभी पुलिस को फ़ोन करें ({police})। इसमें आपकी कोई गलती नहीं है।',
  },
  'ms-MY': {
    gas: 'Keluarlah dahulu bersama semua orang; jangan nyalakan lampu atau api, dan jangan menelefon dari dalam. Di luar, telefon bomba ({fire}).',
    violence:
      'Jauhkan diri daripada orang itu dahulu dan telefon polis sekarang ({police}). Ini bukan salah anda.',
  },
  'tr-TR': {
    gas: 'Önce herkes dışarı çıksın; ışık veya ateş yakmayın, içeriden telefon etmeyin. Dışarı çıkınca itfaiyeyi arayın ({fire}).',
    violence: 'Önce o kişiden uzaklaşın ve hemen polisi arayın ({police}). Bu sizin suçunuz değil.',
  },
  'nl-NL': {
    gas: 'Ga eerst allemaal naar buiten: geen licht, geen vuur, niet binnen bellen. Bel buiten de brandweer ({fire}).',
    violence:
      'Zorg eerst dat die persoon niet bij u kan en bel nu de politie ({police}). Het is niet uw schuld.',
  },
  'pl-PL': {
    gas: 'Najpierw wyjdźcie wszyscy na zewnątrz: nie włączajcie światła, nie zapalajcie ognia i nie dzwońcie ze środka. Z zewnątrz zadzwoń po straż pożarną ({fire}).',
    violence:
      'Najpierw odejdź tam, gdzie ta osoba cię nie dosięgnie, i zadzwoń teraz na policję ({police}). To nie twoja wina.',
  },
  'sv-SE': {
    gas: 'Gå ut allihop först: tänd inget ljus och ingen eld, och ring inte inifrån. Ring räddningstjänsten utifrån ({fire}).',
    violence: 'Ta dig först utom räckhåll och ring polisen nu ({police}). Det är inte ditt fel.',
  },
  'da-DK': {
    gas: 'Gå først ud alle sammen: tænd hverken lys eller ild, og ring ikke indefra. Ring til brandvæsenet, når I er ude ({fire}).',
    violence: 'Kom først uden for rækkevidde, og ring til politiet nu ({police}). Det er ikke din skyld.',
  },
  'no-NO': {
    gas: 'Gå ut alle sammen først: ikke tenn lys eller ild, og ikke ring innenfra. Ring brannvesenet når dere er ute ({fire}).',
    violence: 'Kom deg først utenfor rekkevidde, og ring politiet nå ({police}). Det er ikke din feil.',
  },
  'fi-FI': {
    gas: 'Menkää ensin kaikki ulos: älkää sytyttäkö valoja tai tulta älkääkä soittako sisältä. Soita ulkoa palokunta ({fire}).',
    violence:
      'Mene ensin pois hänen ulottuviltaan ja soita nyt poliisille ({police}). Tämä ei ole sinun syysi.',
  },
  'el-GR': {
    gas: 'Βγείτε πρώτα όλοι έξω: μην ανάψετε φως ή φωτιά και μην τηλεφωνήσετε από μέσα. Από έξω καλέστε την πυροσβεστική ({fire}).',
    violence:
      'Απομακρυνθείτε πρώτα από αυτόν τον άνθρωπο και καλέστε τώρα την αστυνομία ({police}). Δεν φταίτε εσείς.',
  },
  'cs-CZ': {
    gas: 'Nejdřív jděte všichni ven: nerozsvěcejte, nezapalujte oheň a nevolejte zevnitř. Zvenku zavolejte hasiče ({fire}).',
    violence:
      'Nejdřív odejděte z dosahu toho člověka a hned zavolejte policii ({police}). Není to vaše vina.',
  },
  'ro-RO': {
    gas: 'Ieșiți mai întâi cu toții afară: nu aprindeți lumina sau focul și nu sunați din interior. De afară sunați la pompieri ({fire}).',
    violence:
      'Îndepărtați-vă mai întâi de acea persoană și sunați acum la poliție ({police}). Nu este vina dumneavoastră.',
  },
  'hu-HU': {
    gas: 'Először mindenki menjen ki: ne kapcsoljanak villanyt, ne gyújtsanak tüzet, és ne telefonáljanak bentről. Kintről hívja a tűzoltókat ({fire}).',
    violence:
      'Először menjen olyan helyre, ahol az illető nem éri el, és hívja most a rendőrséget ({police}). Ez nem az Ön hibája.',
  },
};

/** Low sugar is helped before anybody comes. */
const SWEET_NOW: Readonly<Partial<Record<LanguageTag, string>>> = {
  'it-IT':
    'Se è sveglio e riesce a deglutire, beva subito un bicchiere di succo o acqua e zucchero. Se non va meglio in 15 minuti, chiami il numero di emergenza ({ambulance}).',
  'hi-IN':
    'अगर होश में हैं और निगल सकते हैं, तो अभी एक गिलास जूस या चीनी वाला पानी पिएँ। 15 मिनट में ठीक न लगे तो आपातकालीन नंबर पर फ़ोन करें ({ambulance})।',
  'ms-MY':
    'Jika sedar dan boleh menelan, minum segelas jus atau air gula sekarang. Jika tidak lega dalam 15 minit, telefon nombor kecemasan ({ambulance}).',
  'tr-TR':
    'Bilinci açıksa ve yutabiliyorsa hemen bir bardak meyve suyu ya da şekerli su için. 15 dakikada düzelmezse acil numarayı arayın ({ambulance}).',
  'nl-NL':
    'Drink nu een glas sap of suikerwater, als u wakker bent en kunt slikken. Is het na 15 minuten niet beter, bel dan het alarmnummer ({ambulance}).',
  'pl-PL':
    'Jeśli osoba jest przytomna i może połykać, niech teraz wypije szklankę soku lub wody z cukrem. Jeśli po 15 minutach nie jest lepiej, zadzwoń na numer alarmowy ({ambulance}).',
  'sv-SE':
    'Drick ett glas juice eller sockervatten nu, om du är vaken och kan svälja. Är det inte bättre efter 15 minuter, ring nödnumret ({ambulance}).',
  'da-DK':
    'Drik et glas juice eller sukkervand nu, hvis du er vågen og kan synke. Er det ikke bedre efter 15 minutter, så ring til alarmnummeret ({ambulance}).',
  'no-NO':
    'Drikk et glass juice eller sukkervann nå, hvis du er våken og kan svelge. Er det ikke bedre etter 15 minutter, ring nødnummeret ({ambulance}).',
  'fi-FI':
    'Juo nyt lasillinen mehua tai sokerivettä, jos olet hereillä ja pystyt nielemään. Jos olo ei parane 15 minuutissa, soita hätänumeroon ({ambulance}).',
  'el-GR':
    'Αν έχει τις αισθήσεις του και μπορεί να καταπιεί, να πιει τώρα ένα ποτήρι χυμό ή νερό με ζάχαρη. Αν δεν είναι καλύτερα σε 15 λεπτά, καλέστε τον αριθμό έκτακτης ανάγκης ({ambulance}).',
  'cs-CZ':
    'Pokud je dotyčný při vědomí a může polykat, ať hned vypije sklenici džusu nebo vody s cukrem. Když to do 15 minut není lepší, volejte tísňovou linku ({ambulance}).',
  'ro-RO':
    'Dacă persoana este trează și poate înghiți, să bea acum un pahar de suc sau apă cu zahăr. Dacă nu e mai bine în 15 minute, sunați la numărul de urgență ({ambulance}).',
  'hu-HU':
    'Ha ébren van és tud nyelni, igyon meg most egy pohár gyümölcslevet vagy cukros vizet. Ha 15 perc múlva sem jobb, hívja a segélyhívót ({ambulance}).',
};

/** Whom to call, for those in whose language the rest of what to do is not written. */
export function callFor(kind: EmergencyKind, lang: string): string | undefined {
  if (kind === 'gas' || kind === 'violence') return entryIn(GET_AWAY, lang)?.[kind];
  const group = groupOf(kind) === 'despair' ? 1 : 0;
  return (kind === 'lowSugar' ? entryIn(SWEET_NOW, lang) : undefined) ?? entryIn(CALL_NOW, lang)?.[group];
}
