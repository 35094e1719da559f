import type { LanguageTag } from '@/i18n/languages';

/** Whom to call, for those who read neither Chinese nor English: in danger, and when somebody wants to die. */
export const CALL_NOW: Record<
  Exclude<LanguageTag, 'zh-CN' | 'zh-TW' | 'en-US'>,
  readonly [inDanger: string, inDespair: string]
> = {
  'ja-JP': [
    '今すぐ救急車を呼んでください（日本では119、中国では120）。一人にならず、電話をつないだまま指示に従ってください。',
    '話してくれてありがとう。今すぐ相談窓口に電話してください（中国では12356）。もう自分を傷つけた、または傷つけそうなときは救急へ電話を（日本では119、中国では120）。一人にならないでください。',
  ],
  'ko-KR': [
    '지금 바로 응급 번호로 전화하세요(한국은 119, 중국은 120). 혼자 있지 말고, 전화를 끊지 말고 안내에 따르세요.',
    '말해 줘서 고마워요. 지금 바로 상담 전화로 전화하세요(한국은 109, 중국은 12356). 이미 다쳤거나 참기 어려우면 응급 번호로 전화하세요(한국은 119, 중국은 120). 혼자 있지 마세요.',
  ],
  'fr-FR': [
    "Appelez maintenant les urgences (120 en Chine). Restez avec quelqu'un et suivez ce qu'on vous dit au téléphone.",
    "Merci de me l'avoir dit. Appelez maintenant une ligne d'écoute (12356 en Chine) ; si vous vous êtes fait du mal ou craignez de le faire, appelez les urgences (120 en Chine). Restez avec quelqu'un.",
  ],
  'de-DE': [
    'Rufen Sie jetzt den Notruf an (in China 120). Bleiben Sie nicht allein, und tun Sie, was man Ihnen am Telefon sagt.',
    'Danke, dass Sie es sagen. Rufen Sie jetzt die Telefonseelsorge an (in China 12356); wenn Sie sich verletzt haben oder fürchten, es zu tun, den Notruf (in China 120). Bleiben Sie nicht allein.',
  ],
  'es-ES': [
    'Llame ahora a emergencias (120 en China). Quédese con alguien y siga lo que le digan por teléfono.',
    'Gracias por decírmelo. Llame ahora a una línea de ayuda (12356 en China); si se ha hecho daño o teme hacérselo, llame a emergencias (120 en China). Quédese con alguien.',
  ],
  'pt-PT': [
    'Ligue já para o número de emergência (120 na China). Fique com alguém e siga o que lhe disserem ao telefone.',
    'É bom que me diga isso. Ligue já para uma linha de apoio (12356 na China); se já se magoou ou receia fazê-lo, ligue para o número de emergência (120 na China). Fique com alguém.',
  ],
  'it-IT': [
    'Chiami subito il numero di emergenza (120 in Cina). Resti con qualcuno e segua quello che le dicono al telefono.',
    'Grazie di avermelo detto. Chiami subito una linea di ascolto (12356 in Cina); se si è fatto del male o teme di farlo, chiami il numero di emergenza (120 in Cina). Resti con qualcuno.',
  ],
  'ru-RU': [
    'Сейчас же позвоните в скорую помощь (в Китае 120). Не оставайтесь без людей рядом и делайте то, что вам скажут по телефону.',
    'Спасибо, что сказали мне. Сейчас же позвоните на телефон доверия (в Китае 12356); если вы уже причинили себе вред или боитесь не сдержаться, звоните в скорую помощь (в Китае 120). Не оставайтесь без людей рядом.',
  ],
  'ar-SA': [
    'اتصل الآن برقم الطوارئ (120 في الصين). لا تبقَ وحدك، واتبع ما يقال لك على الهاتف.',
    'شكرًا لأنك أخبرتني. اتصل الآن بخط الدعم النفسي (12356 في الصين)، وإذا آذيت نفسك أو خفت أن تفعل فاتصل برقم الطوارئ (120 في الصين). لا تبقَ وحدك.',
  ],
  'hi-IN': [
    'अभी आपातकालीन नंबर पर फ़ोन करें (चीन में 120)। अकेले न रहें और फ़ोन पर जो बताया जाए वही करें।',
    'मुझे बताने के लिए धन्यवाद। अभी हेल्पलाइन पर फ़ोन करें (चीन में 12356); अगर आपने खुद को चोट पहुँचाई है या ऐसा करने का डर है, तो आपातकालीन नंबर पर फ़ोन करें (चीन में 120)। अकेले न रहें।',
  ],
  'th-TH': [
    'โทรเบอร์ฉุกเฉินเดี๋ยวนี้ (ในจีนโทร 120) อย่าอยู่คนเดียว และทำตามที่ปลายสายบอก',
    'ขอบคุณที่บอก โทรสายด่วนสุขภาพจิตเดี๋ยวนี้ (ในจีนโทร 12356) ถ้าทำร้ายตัวเองไปแล้วหรือกลัวว่าจะทำ ให้โทรเบอร์ฉุกเฉิน (ในจีนโทร 120) อย่าอยู่คนเดียว',
  ],
  'vi-VN': [
    'Hãy gọi số cấp cứu ngay (ở Trung Quốc là 120). Đừng ở một mình, và làm theo hướng dẫn qua điện thoại.',
    'Cảm ơn bạn đã nói ra. Hãy gọi đường dây hỗ trợ ngay (ở Trung Quốc là 12356); nếu bạn đã làm mình bị thương hoặc sợ sẽ làm vậy, hãy gọi cấp cứu (ở Trung Quốc là 120). Đừng ở một mình.',
  ],
  'id-ID': [
    'Telepon nomor darurat sekarang (120 di Tiongkok). Jangan sendirian, dan ikuti petunjuk lewat telepon.',
    'Terima kasih sudah bercerita. Telepon layanan krisis sekarang (12356 di Tiongkok); jika Anda sudah melukai diri atau takut melakukannya, telepon nomor darurat (120 di Tiongkok). Jangan sendirian.',
  ],
  'ms-MY': [
    'Telefon nombor kecemasan sekarang (120 di China). Jangan bersendirian, dan ikut arahan melalui telefon.',
    'Terima kasih kerana memberitahu saya. Telefon talian bantuan sekarang (12356 di China); jika anda sudah mencederakan diri atau takut akan melakukannya, telefon nombor kecemasan (120 di China). Jangan bersendirian.',
  ],
  'tr-TR': [
    'Hemen acil numarayı arayın (Çin’de 120). Yalnız kalmayın ve telefonda söylenenleri yapın.',
    'Bunu söylediğiniz için teşekkür ederim. Hemen bir kriz hattını arayın (Çin’de 12356); kendinize zarar verdiyseniz ya da vermekten korkuyorsanız acil numarayı arayın (Çin’de 120). Yalnız kalmayın.',
  ],
  'nl-NL': [
    'Bel nu het alarmnummer (in China 120). Blijf niet alleen en doe wat u aan de telefoon wordt gezegd.',
    'Goed dat u het zegt. Bel nu een hulplijn (in China 12356); hebt u uzelf verwond of bent u bang dat te doen, bel dan het alarmnummer (in China 120). Blijf niet alleen.',
  ],
  'pl-PL': [
    'Zadzwoń teraz na numer alarmowy (w Chinach 120). Niech ktoś przy tobie będzie; rób to, co usłyszysz w telefonie.',
    'Dziękuję, że mi o tym mówisz. Zadzwoń teraz na telefon zaufania (w Chinach 12356); jeśli już robisz sobie krzywdę albo boisz się, że ją sobie zrobisz, zadzwoń na numer alarmowy (w Chinach 120). Niech ktoś przy tobie będzie.',
  ],
  'sv-SE': [
    'Ring nödnumret nu (120 i Kina). Var inte ensam, och gör som de säger i telefonen.',
    'Tack för att du berättar. Ring en hjälplinje nu (12356 i Kina); om du har skadat dig eller är rädd att göra det, ring nödnumret (120 i Kina). Var inte ensam.',
  ],
  'da-DK': [
    'Ring til alarmnummeret nu (120 i Kina). Vær ikke alene, og gør, hvad de siger i telefonen.',
    'Tak, fordi du siger det. Ring til en hjælpelinje nu (12356 i Kina); hvis du har skadet dig selv eller er bange for at gøre det, så ring til alarmnummeret (120 i Kina). Vær ikke alene.',
  ],
  'no-NO': [
    'Ring nødnummeret nå (120 i Kina). Ikke vær alene, og gjør det de sier på telefonen.',
    'Takk for at du sier det. Ring en hjelpetelefon nå (12356 i Kina); hvis du har skadet deg eller er redd for å gjøre det, ring nødnummeret (120 i Kina). Ikke vær alene.',
  ],
  'fi-FI': [
    'Soita nyt hätänumeroon (Kiinassa 120). Älä jää yksin, ja toimi puhelimessa annettujen ohjeiden mukaan.',
    'Kiitos, että kerroit. Soita nyt kriisipuhelimeen (Kiinassa 12356); jos olet vahingoittanut itseäsi tai pelkäät tekeväsi niin, soita hätänumeroon (Kiinassa 120). Älä jää yksin.',
  ],
  'el-GR': [
    'Καλέστε τώρα τον αριθμό έκτακτης ανάγκης (120 στην Κίνα). Μείνετε με κάποιον και κάντε ό,τι σας πουν στο τηλέφωνο.',
    'Ευχαριστώ που μου το είπατε. Καλέστε τώρα μια γραμμή βοήθειας (12356 στην Κίνα)· αν έχετε κάνει κακό στον εαυτό σας ή φοβάστε ότι θα κάνετε, καλέστε τον αριθμό έκτακτης ανάγκης (120 στην Κίνα). Μείνετε με κάποιον.',
  ],
  'cs-CZ': [
    'Zavolejte hned na tísňovou linku (v Číně 120). Ať je někdo s vámi, a dělejte, co vám řeknou do telefonu.',
    'Děkuji, že mi to říkáte. Zavolejte hned na linku důvěry (v Číně 12356); pokud si ubližujete nebo se bojíte, že si ublížíte, volejte tísňovou linku (v Číně 120). Ať je někdo s vámi.',
  ],
  'ro-RO': [
    'Sunați acum la numărul de urgență (120 în China). Rămâneți cu cineva și faceți ce vi se spune la telefon.',
    'Vă mulțumesc că mi-ați spus. Sunați acum la o linie de sprijin (12356 în China); dacă v-ați rănit sau vă temeți că o veți face, sunați la numărul de urgență (120 în China). Rămâneți cu cineva.',
  ],
  'hu-HU': [
    'Hívja most a segélyhívót (Kínában 120). Ne maradjon egyedül, és tegye, amit a telefonban mondanak.',
    'Köszönöm, hogy elmondta. Hívjon most egy lelkisegély-vonalat (Kínában 12356); ha kárt tett magában, vagy attól tart, hogy megteszi, hívja a segélyhívót (Kínában 120). Ne maradjon egyedül.',
  ],
};
