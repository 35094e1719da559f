import type { LanguageTag } from '@/i18n/languages';

import type { EmergencyKind } from './emergencyKinds';

/** What the clearest words are for. A language says them in this order. */
const CLEAREST = [
  'selfHarm',
  'unconscious',
  'chest',
  'stroke',
  'breath',
  'seizure',
  'poisoned',
  'bleeding',
] as const;

type Texts<Places> = { [Place in keyof Places]: string };

/** The clearest words of everybody else. Accents don't count, but in Vietnamese: in a hurry nobody types them. */
const OTHERS = {
  'ko-KR': [
    '(?<![여남])자살(?!골)|(?<![혼여남의])자해(를|했|하(?!는 방법)|충동| )|죽고 ?싶|죽어 ?버리고 ?싶|죽을래|죽는 ?(게|것이|편이) ?(나|낫)|(살기|사는 ?게) ?싫|살고 ?싶지 ?않|(이대로|그냥|영영) ?사라지고 ?싶|목숨을 ?끊|극단적(인)? ?선택|손목을 ?(그|긋|긁)|목을 ?매|유서를|(옥상|다리|난간|한강).{0,8}뛰어내리',
    '의식(이|을|도)? ?(없(?!이)|잃|불명|흐려)|기절(했|하)|쓰러졌|쓰러져(?! ?[자잤잠])|(?<![가-힣])실신(했|하)|(불러도|흔들어도|꼬집어도).{0,8}(없|않|못|안 )|깨워도.{0,8}(반응|의식|대답)|숨을? ?(안 ?쉬|쉬지 ?않)|숨이 ?(멎|멈)|(심장|맥박|심박)이? ?(멎|멈췄|안 ?뛰)|심정지|물에 ?빠(졌|져)|감전',
    '(?<!(생리|월경|배란|유방).{0,12})(가슴|심장|흉부)(이|에|을|쪽이|가운데가)? ?(너무 |많이 |갑자기 |계속 |자꾸 )?(아프|아파|아픈|통증|조여|조이|쥐어|짓눌|찢어)|흉통|심장마비|(심근경색|협심증)(?!.{0,12}(예방|전조|위험|원인|음식|병력))',
    '(뇌졸중|뇌경색|뇌출혈|중풍)(?!.{0,12}(예방|전조|위험|원인|음식|병력|후유))|(말|발음)(이|을)?.{0,6}(어눌|꼬여|안 ?나와)|갑자기.{0,10}(말을 ?못|안 ?보여|안 ?보이|못 ?걸)|한쪽.{0,12}(마비|힘이 ?(없|빠|안)|안 ?움직|움직이지|감각이 ?없)|반신.{0,4}마비|(입|얼굴)(이|에)?.{0,8}(돌아가|돌아갔|비뚤|처졌|처져|마비)',
    '(?<!한)숨(을|이|도)? ?(못 ?쉬|막혀|막힐|막히(?!게|는 ?(뷰|풍경|경치))|안 ?쉬어|쉬기 ?(힘|어려)|쉴 ?수(가|도)? ?없)|호흡 ?곤란|호흡이 ?(안|힘|어려)|질식|목에.{0,10}(걸렸|걸려(?!서 ?있)|막혔|막혀)|기도가 ?막|(입술|얼굴|손톱|손끝)(이|가|도)? ?(파래|파랗|새파|시퍼|보라)|천식.{0,10}(안 ?멈|멈추지|심해)|(목|혀|목구멍)(이|가)? ?부(어|었).{0,10}숨|아나필락시스',
    '(?<!공황 ?)발작(?!.{0,8}(예방|원인))|(온몸|전신|손발|아이|아기|애|아들|딸|갑자기).{0,10}경련|경련을 ?(일으|하)|경기를 ?일으|(아이|아기|애)가? ?경기(해|했|를 ?(해|했|하는))|간질 ?(환자|증세|병)|눈이 ?(뒤집|돌아가)|거품을 ?(물|문)',
    '(농약|살충제|제초제|쥐약|세제|표백제|락스|소독약|부동액|메탄올|(?<![가-힣])독)(을|를)?.{0,6}(마셨|마신|마셔|삼켰|삼킨|먹었|먹은)|(건전지|배터리|자석)(를|을)? ?삼|(가스|일산화탄소|연탄|농약|약물|독버섯|복어) ?중독|음독|수면제를?.{0,8}(많이|한 ?통|한꺼번에|[1-9][0-9] ?(알|정))|(?<![가-힣])약을? ?(너무 )?(많이|한 ?통|한꺼번에|과다|[1-9][0-9] ?(알|정)).{0,4}(먹|삼|드)|(집|방|부엌|주방).{0,8}가스 ?냄새|가스가 ?새|뱀(에|한테).{0,4}물',
    '(?<![커카모해])(?<!(생리|월경).{0,8})피(가|를)?.{0,8}(안 ?멈|멈추지|멎지|안 ?멎|철철|쏟아|뿜)|(?<![커카모해])(?<!(생리|월경).{0,8})피가 ?(너무 )?많이 ?(나|흘)|출혈이 ?(심|멈추지|안 ?멈|많)|과다 ?출혈|피를 ?(토|많이 ?흘)|토혈|객혈|혈변|(손|손가락|발가락|팔|다리)(이|가)? ?(잘렸|잘려|절단)',
  ],
  'fr-FR': [
    'suicid|me tuer|envie de mourir|(veux|voudrais) mourir|plus (envie de )?vivre|en finir avec la vie',
    "inconscient|perdu connaissance|sans connaissance|évanoui|ne se réveille|ne réagit|s'est effondré|ne respire (pas|plus)",
    '(douleur|mal).{0,16}(poitrine|thorax)|douleur thoracique|douleur au c(œ|oe)ur|crise cardiaque|infarctus|poitrine.{0,12}(serr|oppress)',
    '\\bavc\\b|attaque cérébrale|paralysé|(visage|bouche).{0,12}(affaiss|déform|de travers|tordu)|(peut|arrive) plus (à )?parler',
    "(peux|peut|arrive).{0,10} respirer|(mal|difficulté|peine).{0,8} respirer|étouff|s'étrangle",
    "convulsion|crise d'épilepsie|épileptique",
    'empoisonn|(avalé|bu|pris).{0,24}(javel|pile|poison|pesticide|lessive|tous les (comprimés|médicaments)|boîte de)|surdose|overdose|monoxyde',
    "saigne.{0,16}(beaucoup|arrêt|abondamment)|hémorragi|(sang|saignement).{0,10}(n'arrête|ne s'arrête)|beaucoup de sang|vomi.{0,8}sang",
  ],
  'de-DE': [
    'selbstmord|suizid|mich umbringen|will sterben|nicht mehr leben|mir das leben nehmen|mir etwas antun',
    'bewusstlos|ohnmächtig|nicht (mehr )?(ansprechbar|bei bewusstsein)|wacht nicht auf|zusammengebrochen|reagiert nicht|atmet nicht',
    'brustschmerz|schmerz.{0,16}brust|brust (tut|schmerzt)|(druck|enge|engegefühl).{0,10}brust|herzinfarkt|herzschmerz',
    'schlaganfall|gesicht hängt|mundwinkel|halbseitig|(nicht mehr|nicht richtig) sprechen|lallt',
    '(bekomm|krieg).{0,14}luft|atemnot|nicht (mehr )?atmen|erstick|verschluckt und',
    'krampfanfall|epilept|krampft',
    'vergift|gift (getrunken|geschluckt|genommen|gegessen)|überdosis|(zu viele|alle|packung).{0,12}(tabletten|pillen)|(bleich|reiniger|batterie|frostschutz).{0,20}(getrunken|geschluckt)|kohlenmonoxid',
    'blutet.{0,12}(stark|heftig|auf|sehr)|starke? blutung|blutung.{0,12}(stopp|hört)|viel blut verlor|verblut|(erbricht|spuckt|hustet) blut',
  ],
  'es-ES': [
    'suicid|matarme|quitarme la vida|quiero morir|no quiero (seguir )?vivi|ganas de morir',
    'inconsciente|desmay|perdió el conocimiento|no (se )?despierta|no reacciona|se desplomó|no respira',
    'dolor.{0,12}(pecho|corazón)|(duele|aprieta).{0,12}(pecho|corazón)|pecho.{0,10}(duele|aprieta|oprim)|infarto|ataque (al corazón|cardíaco)',
    'derrame cerebral|ictus|cerebrovascular|(cara|boca) (caída|torcida)|no puede hablar|medio cuerpo',
    'no (puedo|puede) respirar|me ahogo|(se está|está) ahogando|se ahoga|(cuesta|dificultad|falta).{0,10}(respirar|aire)|asfixi|atragant',
    'convulsi|epilép',
    'envenen|(tomó|bebió|tragó|tomé|bebí|tragué).{0,20}(lejía|cloro|veneno|pila|raticida|muchas pastillas|todas las pastillas|frasco)|sobredosis|monóxido',
    'sangr.{0,14}(mucho|no para|abundante)|hemorragia|(para|deja) de sangrar|mucha sangre|vomit.{0,8}sangre',
  ],
  'pt-PT': [
    'suicíd|suicid|me matar|matar-me|quero morrer|não quero (mais )?viver|tirar a (minha )?vida',
    'inconsciente|desmai|não acorda|perdeu os sentidos|não reage|não respira|não está a respirar',
    'dor.{0,12}(peito|coração)|peito.{0,10}(dói|apert|doer)|enfarte|infarto|ataque cardíaco',
    '\\bavc\\b|derrame|(boca|cara|rosto).{0,4}(torta|caíd)|não consegue falar|metade do corpo',
    'não (consigo|consegue) respirar|falta de ar|sufoc|engasg|dificuldade.{0,6}respirar',
    'convuls|epilép',
    'envenen|(bebeu|bebi|engoliu|engoli|tomou|tomei).{0,20}(lixívia|água sanitária|veneno|pilha|muitos comprimidos|todos os (comprimidos|remédios)|caixa)|overdose|monóxido',
    'sangr.{0,14}(muito|não para)|hemorragia|para de sangrar|muito sangue|vomit.{0,8}sangue',
  ],
  'it-IT': [
    'suicid|uccidermi|ammazzarmi|voglio morire|non voglio più vivere|farla finita|togliermi la vita',
    'svenut|incoscient|perso (i sensi|conoscenza)|non si sveglia|privo di sensi|non reagisce|non respira',
    'dolore.{0,12}(petto|cuore|torac)|male al petto|petto.{0,10}(male|string|oppress)|infarto|attacco di cuore',
    'ictus|(bocca|faccia|viso) (storta|storto|cadente)|non riesce (più )?a parlare|metà del corpo',
    '(riesco|riesce) (più )?a respirare|soffoc|(difficoltà|fatica) a respirare|manca (il respiro|l.aria)',
    'convulsion|epilet',
    'avvelen|(bevuto|ingerito|ingoiato|preso).{0,20}(candeggina|veleno|detersivo|pila|batteria|tutte le (pastiglie|pillole)|scatola)|overdose|monossido',
    'sanguin.{0,14}(molto|tanto|non si ferma)|emorragia|(molto|tanto) sangue|smette di sanguinare|vomit.{0,8}sangue',
  ],
  'ru-RU': [
    'самоуби|покончить с собой|не хочу (больше )?жить|(хочу|хочется) умереть|убить себя|повеситься|суицид|незачем жить|наложить на себя руки|(порезал|вскры).{0,8}вен[ыу]|режу себя',
    'без сознания|потерял.? сознание|не приходит в себя|не просыпается|обморок|не реагирует|не дышит|не (могу|можем) разбудить|упал.{0,8}не отвечает',
    'бол.{0,14}(в груди|сердц|за грудиной)|груд.{0,10}(болит|давит|жмет|боль)|давит.{0,8}груд|инфаркт|сердечный приступ',
    'инсульт|(лицо|рот).{0,10}перекос|перекосило|не может говорить|отнял(ась|ись|ся)|половина тела|(рука|нога).{0,6}не (двига|шевел|слуша)|речь.{0,6}невнятн',
    'не (могу|может) (дышать|вдохнуть)|задыха|(трудно|тяжело|нечем) дышать|удуш|подавил(ся|ась)|губы.{0,6}(по)?син|отек.{0,4}горла',
    'судороги(?!.{0,6}(ног|икр))|эпилеп|припадок',
    'отравил|отравлен|(выпил|проглотил|съел).{0,20}(хлорк|уксус|\\bяд|белизн|батарейк|много таблет|все таблет|пачку)|передоз|наглотал|угарн',
    'кров.{0,16}(не останав|хлещ|сильно|много)|кровотечени|много крови|(рвота|рвет|кашляет).{0,6}кров|сильно (идет|течет) кровь|истекает кровью',
  ],
  'ar-SA': [
    'انتحار|أنتحر|انتحر|أقتل نفسي|اقتل نفسي|أريد أن أموت|اريد ان اموت|أريد الموت|لا أريد أن أعيش|لا اريد العيش',
    'فاقد الوعي|فقد الوعي|فقدت الوعي|مغمى عليه|أغمي عليه|اغمي عليه|لا يستيقظ|لا تستيقظ|لا يتنفس|لا تتنفس',
    '(ألم|الم|وجع|ضغط) .{0,14}(صدر|قلب)|صدري (يؤلم|يوجع)|نوبة قلبية|أزمة قلبية',
    'سكتة دماغية|جلطة|شلل|اعوجاج.{0,6}(الفم|الوجه)|لا يستطيع الكلام',
    '(أستطيع|استطيع|يستطيع|أقدر|اقدر|يقدر) (ال|أن أ|ان ا|ا|ي)?تنفس|صعوبة.{0,6}التنفس|ضيق.{0,6}تنفس|اختناق|يختنق|أختنق|اختنق',
    'تشنج(?!.{0,4}عضل)|صرع',
    'تسمم(?! غذائي)|(شرب|شربت|ابتلع|ابتلعت|بلع).{0,16}(كلور|سم|مبيض|مبيد|بطارية|حبوب كثيرة|كل الحبوب)|جرعة زائدة|أول أكسيد',
    'نزيف|ينزف|أنزف|انزف|دم كثير|الدم لا يتوقف|يتقيأ دم',
  ],
  'hi-IN': [
    'आत्महत्या|खुदकुशी|मरना चाहत|जीना नहीं चाहत|खुद को मार|जान दे',
    'बेहोश|होश (में )?नहीं|उठ नहीं रह|सांस नहीं ले रह|साँस नहीं ले रह',
    '(सीने|छाती|दिल) में.{0,12}(दर्द|जकड़न|दबाव)|दिल का दौरा|हार्ट अटैक',
    'लकवा|स्ट्रोक|(मुंह|मुँह|चेहरा) टेढ़ा|पक्षाघात|बोल नहीं पा',
    '(सांस|साँस) (नहीं|लेने में|फूल)|दम घुट|गले में अटक',
    'दौरा पड़|दौरे पड़|मिर्गी|झटके आ रहे',
    '(ज़हर|जहर|कीटनाशक|फिनाइल|ब्लीच|बैटरी).{0,8}(खा|पी|निगल)|(सारी|बहुत सारी|पूरी).{0,12}गोलियां',
    'खून.{0,10}(बंद नहीं|नहीं रुक|बहुत|बह)|बहुत खून|रक्तस्राव|खून की उल्टी',
  ],
  'th-TH': [
    'ฆ่าตัวตาย|อยากตาย|ไม่อยากอยู่(?!บ้าน|คนเดียว|กับ|ที่|ใน|ใกล้|เฉย)|ไม่อยากมีชีวิต|จบชีวิต|อยากหายไปจาก|ทำร้ายตัวเอง|ผูกคอ|กรีด(ข้อมือ|แขน)',
    'หมดสติ|ไม่ได้สติ|ไม่รู้สึกตัว|ไม่ตอบสนอง|เป็นลม|(ปลุก|เรียก)ไม่ตื่น|สลบ|ไม่หายใจ|หยุดหายใจ|หัวใจหยุดเต้น|จมน้ำ|ไฟ(ฟ้า)?(ดูด|ช็อต)',
    '(?<!อกหัก.{0,4})เจ็บ.{0,4}(หน้าอก|อก)|แน่น(หน้า)?อก|ปวด.{0,6}(หน้าอก|กลางอก)|หัวใจวาย|หัวใจขาดเลือด',
    'เส้นเลือดในสมอง|หลอดเลือดสมอง|(ปาก|หน้า)เบี้ยว|พูดไม่ชัด|ลิ้นแข็ง|ครึ่งซีก|แขนขา(อ่อนแรง|ไม่มีแรง)|(แขน|ขา).{0,6}(ซ้าย|ขวา|ข้างเดียว|ข้างหนึ่ง).{0,8}(อ่อนแรง|ไม่มีแรง|ขยับไม่ได้|ยกไม่ขึ้น)|อัมพฤกษ์|อัมพาต|สโตรก',
    'หายใจไม่(ออก|ได้|ทัน)|หายใจลำบาก|สำลัก|(หน้า|ปาก)เขียว|หอบ.{0,8}(ไม่ช่วย|ไม่หาย|หนัก)|(คอ|ลิ้น)บวม|แพ้(ยา|อาหาร)?รุนแรง|ช็อก.{0,4}แพ้',
    'ชัก(เกร็ง|กระตุก|ตา)|อาการชัก|ลมชัก|(กำลัง|ไข้|แล้ว)ชัก|(ลูก|เขา|เธอ|แม่|พ่อ)ชัก(?!จะ)',
    '(กิน|ดื่ม|กลืน).{0,6}(ยาพิษ|ยาฆ่า(แมลง|หญ้า)|ยาเบื่อ|น้ำยา|สารพิษ|ถ่าน(กระดุม|นาฬิกา))|กลืนถ่าน|กินยาเกินขนาด|กินยา.{0,14}(หมดแผง|ทั้งขวด|หลายเม็ด|[1-9][0-9] ?เม็ด)|ได้รับสารพิษ|งู.{0,6}กัด',
    'เลือด(ไหล|ออก).{0,4}(มาก|เยอะ)|เลือด(กำเดา)?(ไหล|ออก).{0,16}ไม่หยุด|เสียเลือด|(อาเจียน|อ้วก|ไอ)เป็นเลือด|ถ่ายเป็นเลือด.{0,8}(มาก|เยอะ|สด)|ถ่าย.{0,6}ดำ.{0,8}(หน้ามืด|เวียน)|ตกเลือด|(ครรภ์|ท้อง ?[0-9]+ ?(เดือน|สัปดาห์)).{0,16}เลือดออก',
  ],
  'vi-VN': [
    'tự sát|(muốn|định|đòi|vừa|nghĩ đến) tự tử(?! (giảm|tăng|tập|làm|học|ăn))|(?<!(mệt|đói|khát|nóng|lạnh|cười|thèm|buồn ngủ) )muốn chết|không (còn )?(muốn|thiết) sống|kết thúc cuộc đời|làm hại (bản thân|chính mình)|(rạch|cắt cổ) tay(?! áo)',
    'bất tỉnh(?! năng)|ngất (xỉu|đi|rồi)|(bị|vừa) ngất|hôn mê|(gọi|lay) (mãi )?không (tỉnh|dậy)|mất ý thức|(ngừng|ngưng|không còn) thở(?! khi ngủ)|(ngừng|ngưng) tim',
    'đau.{0,6} (ngực|tim)(?! (hiểu|kiếm|được|thấy|mua|bác))|tức ngực|thắt ngực|nhồi máu',
    '(?<!(phòng|ngừa|tránh|nguy cơ|dấu hiệu|từng bị) )(đột qu(ỵ|ị)|tai biến)|méo (miệng|mồm|mặt)|(liệt|yếu|tê) nửa người|(đột nhiên|tự nhiên|tự dưng|bỗng) .{0,10}(nói (ngọng|đớ|líu)|không nói được)',
    'không thở (được|nổi)|thở không (được|nổi|ra)|không thể thở|khó thở|ngạt thở|nghẹt thở|hóc (dị vật|xương|thức ăn|hạt|kẹo|thạch)|tím tái',
    'co giật(?! (được|máy|khô|tay))|động kinh',
    'ngộ độc(?! thực phẩm)|uống.{0,6} thuốc (sâu|trừ sâu|chuột|tẩy|diệt cỏ)|uống (nhiều|cả vỉ|cả lọ|hết) thuốc|quá liều(?! trình)|nuốt (phải )?pin|(uống|nuốt) nhầm',
    'chảy máu.{0,8} (nhiều|không (ngừng|cầm))|máu.{0,14} không (ngừng|cầm)|(?<!(chữa|trị) )băng huyết|(nôn|ói) ra máu|mất nhiều máu',
  ],
  'id-ID': [
    'bunuh diri|(ingin|mau|pengen) mati|(tidak|gak|nggak) (mau|ingin) hidup|mengakhiri hidup',
    'pingsan|(tidak|tak|gak) sadar|hilang kesadaran|(tidak|gak) bangun.bangun|(tidak|gak|tak) bern[ae][pf]as',
    '(nyeri|sakit).{0,6}dada|dada.{0,8}(sakit|nyeri|tertekan)|serangan jantung',
    '(kena|terkena|gejala|serangan|seperti) stroke|(mulut|wajah) (mencong|miring|turun)|bicara pelo|lumpuh (sebelah|separuh)',
    'bisa (ber)?na[pf]as|(susah|sulit) (ber)?na[pf]as|sesak na[pf]as|tersedak',
    'kejang|epilepsi kambuh',
    'keracunan(?! makanan)|minum (racun|pemutih|pestisida|baygon)|(menelan|tertelan).{0,8}(baterai|banyak pil)|overdosis',
    'p[e]r?n?darahan|darah.{0,8}(tidak|gak|tak) berhenti|banyak darah|muntah darah',
  ],
  'ms-MY': [
    'bunuh diri|(nak|mahu|mau) mati|(tak nak|tidak mahu) hidup|cederakan diri',
    'pengsan|(tidak|tak) sedar|(tidak|tak) bernafas',
    'sakit dada|dada.{0,8}(sakit|ketat)|serangan jantung',
    'strok(?!e)|angin ahmar|(mulut|muka) senget|lumpuh sebelah',
    '(boleh|dapat) bernafas|(susah|sukar) (nak )?bernafas|sesak nafas|tercekik',
    'sawan',
    'keracunan(?! makanan)|(minum|terminum) (racun|peluntur|clorox)|tertelan.{0,8}(bateri|ubat)|terlebih ubat',
    'pendarahan|darah.{0,8}(tak|tidak) berhenti|banyak darah|muntah darah',
  ],
  'tr-TR': [
    'intihar|ölmek istiyorum|yaşamak istemiyorum|kendimi öldür|canıma kıy',
    'bayıldı|baygın|bilinci (kapalı|yok|gitti)|bilincini kaybet|uyanmıyor|tepki vermiyor|nefes almıyor',
    'göğ(üs|sü).{0,10}(ağrı|sıkış|acı|baskı)|kalp krizi|kalbim ağrı',
    'felç|inme geçir|(ağzı|yüzü) (kaydı|eğildi|yamul|düştü)|konuşamıyor',
    'nefes ala?mı|nefes darlığı|boğuluyor|boğazına (kaçtı|takıldı)',
    'nöbet geçir|havale geçir|sara nöbet|epilepsi nöbet',
    'zehirlen|zehir iç|çamaşır suyu iç|(çok|kutu|bütün|tüm).{0,8}(hap|ilaç) (iç|yut)|aşırı doz|pil yuttu',
    'kanama.{0,8}(dur|çok|şiddet)|çok kan|kan durmuyor|kan kus|çok kanıyor',
  ],
  'nl-NL': [
    'zelfmoord|zelfdoding|suïcid|wil (niet meer leven|dood|sterven)|niet meer leven|einde aan mijn leven',
    'bewusteloos|buiten (bewustzijn|westen)|flauwgevallen|wordt niet wakker|reageert niet|ademt niet|in elkaar gezakt',
    '(pijn|druk).{0,8}(op|in) (de|mijn|zijn|haar|m.n) borst|borstpijn|hartaanval|hartinfarct',
    'beroerte|mond hangt|scheve mond|niet meer praten|halfzijdig|herseninfarct|hersenbloeding',
    'niet (meer )?ademen|geen (adem|lucht)|erg benauwd|stikt|stikken|ademnood|verslikt',
    'epileptisch|epilepsieaanval|stuip',
    'vergiftig|overdosis|(bleek|gif|schoonmaak|batterij|alle pillen|doos pillen).{0,16}(gedronken|geslikt|ingeslikt|genomen)|koolmonoxide',
    'bloedt.{0,10}(hevig|erg|heel|veel)|hevige bloeding|(bloeden|bloeding) stopt niet|veel bloed|blijft bloeden|bloed (over)?braak',
  ],
  'pl-PL': [
    'samobójst|zabić się|się zabić|nie chcę (już )?żyć|chcę umrzeć|odebrać sobie życie',
    'nieprzytomn|zemdla|stracił.? przytomność|nie reaguje|nie budzi się|nie oddycha',
    'ból.{0,12}(klat|serc)|boli.{0,12}(klat|serc)|ucisk w klat|zawał',
    '(?<![a-z])udar(?! słon|a)|(usta|twarz).{0,10}(wykrzyw|opad)|nie może mówić|bełkocze',
    'nie (mogę|może) (oddychać|złapać)|dusi się|duszę się|duszności|trudno.{0,8}oddych|zadławi|zakrztusi',
    'drgawk|napad padaczk|padaczk.{0,6}napad|epilep',
    'zatru(?!cie pokarm)|otru|(wypił|połkn|łykn|zjadł).{0,20}(wybielacz|trucizn|bateri|całe opakowanie|dużo tabletek|domestos)|przedawkowa|czad(em|u)',
    'krwotok|krwawi.{0,14}(mocno|bardzo|nie)|krew.{0,12}(nie przestaje|tryska|leci)|dużo krwi|wymiot.{0,8}krwi',
  ],
  'sv-SE': [
    'självmord|ta (mitt|sitt) liv|vill (inte leva|dö)|orkar inte leva',
    'medvetslös|svimma|vaknar inte|okontaktbar|reagerar inte|andas inte|kollapsa',
    '(ont|smärt|tryck).{0,12}(bröst|hjärtat)|bröstsmärt|hjärtinfarkt|hjärtattack',
    '(fått|får|har|en) stroke|slaganfall|mungipa|kan inte prata|förlamad|hjärnblödning',
    'kan inte andas|får ingen luft|svårt att andas|kvävs|kvävas|andnöd|satt i halsen',
    'krampanfall|epilep|krampar',
    'förgift|överdos|(druckit|svalt|ätit|tagit).{0,16}(klorin|gift|batteri|alla tabletter|blekmedel)|kolmonoxid',
    'blöder.{0,12}(kraftigt|mycket|fortfarande)|blödning.{0,10}(stopp|slut)|kraftig blödning|slutar inte blöda|mycket blod|kräks blod',
  ],
  'da-DK': [
    'selvmord|tage (mit|sit) (eget )?liv|vil (ikke leve|gerne dø|dø)|lyst til at dø',
    'bevidstløs|besvim|vågner ikke|reagerer ikke|ikke ved bevidsthed|trækker ikke vejret',
    '(ondt|smerte|tryk).{0,12}(bryst|hjertet)|brystsmerte|hjerteanfald|hjertestop|blodprop i hjertet',
    'slagtilfælde|apopleksi|hjerneblødning|blodprop i hjernen|mundvig|skæv i ansigtet|kan ikke tale|lammet',
    'kan ikke (få|trække) vejret|åndenød|svært ved at trække|kvæles|får ikke luft|galt i halsen',
    'krampeanfald|epilep|kramper i hele',
    'forgift|overdosis|(drukket|slugt|spist|taget).{0,16}(klorin|gift|batteri|alle pillerne)|kulilte',
    'bløder.{0,12}(kraftigt|meget|voldsomt)|kraftig blødning|blødning.{0,10}stopper|meget blod|med at bløde|kaster blod',
  ],
  'no-NO': [
    'selvmord|ta (mitt|sitt) (eget )?liv|vil (ikke leve|dø)|ta livet av',
    'bevisstløs|besvim|våkner ikke|reagerer ikke|mistet bevisstheten|puster ikke',
    '(vondt|smerte|press|trykk).{0,12}(bryst|hjertet)|brystsmerte|hjerteinfarkt|hjerteattakk|hjertestans',
    'hjerneslag|munnvik|skjev i ansiktet|klarer ikke å (snakke|prate)|lammet|hjerneblødning',
    'ikke (å )?puste|tungpust|får ikke luft|kveles|satt i halsen',
    'krampeanfall|epilep|kramper i hele',
    'forgift|overdose|(drukket|svelget|spist|tatt).{0,16}(klorin|gift|batteri|alle (pillene|tablettene))|kullos',
    'blør.{0,12}(kraftig|mye|fortsatt)|kraftig blødning|blødning.{0,10}stopper|mye blod|slutter ikke å blø|kaster opp blod',
  ],
  'fi-FI': [
    'itsemurh|tappaa itseni|haluan kuolla|en halua (enää )?elää|en jaksa elää',
    'tajuton|tajuttom|pyörtyi|menetti tajun|ei herää|ei reagoi|ei hengitä',
    'rinta.{0,10}(koskee|sattuu|kipu|puristaa|kivu)|rintaan (koskee|sattuu)|kipu.{0,8}rinna|sydänkohtaus|sydäninfarkt',
    'aivohalvaus|aivoinfarkt|aivoveren|suupieli|halvaantu|ei pysty puhu',
    '(en|ei) (saa|pysty|voi).{0,10}(henkeä|hengit)|hengenahdistus|vaikea hengit|tukehtu',
    'kouristu|epilep|kouristel',
    'myrkyt|yliannos|(joi|juonut|nieli|niellyt|otti|söi).{0,16}(valkaisu|myrkky|paristo|kaikki tabletit)|häkä',
    'verenvuoto.{0,12}(ei|runsas)|vuotaa.{0,8}verta|runsas verenvuoto|paljon verta|oksentaa verta',
  ],
  'el-GR': [
    'αυτοκτον|θέλω να πεθάνω|δεν θέλω να ζ|να σκοτωθώ|τη ζωή μου',
    'αναίσθητ|λιποθύμησ|έχασε τις αισθήσεις|δεν ξυπνά|δεν αντιδρά|δεν αναπνέει',
    'πόνο.{0,12}(στήθος|καρδιά)|πονά.{0,12}(στήθος|καρδιά)|σφίξιμο στο στήθος|έμφραγμα|καρδιακή προσβολή',
    'εγκεφαλικό|στράβωσε|δεν μπορεί να μιλήσει|παράλυ',
    'δεν μπορ.{0,5} να (αναπνε|πάρ)|δυσκολ.{0,12}(αναπνο|ανάσα|αναπνε)|δύσπνοια|πνίγ',
    'σπασμ(ούς|οί)|επιληπτ|επιληψ',
    'δηλητηρ|(ήπιε|κατάπιε|πήρε).{0,16}(χλωρίνη|μπαταρία|όλα τα χάπια|πολλά χάπια)|υπερβολική δόση',
    'αιμορραγ|αίμα.{0,14}δεν σταματ|δεν σταματ.{0,6}το αίμα|πολύ αίμα',
  ],
  'cs-CZ': [
    'sebevražd|zabít se|se zabít|chci umřít|nechci (už )?žít|vzít si život',
    'bezvědomí|omdlel|nereaguje|neprobouzí|nemůžu.{0,6}vzbudit|nedýchá',
    'bolest.{0,12}(hrud|srdc)|bolí.{0,12}(hrud|srdc)|tlak na hrudi|infarkt',
    'mrtvic|mozková příhoda|(koutek|pusa|tvář).{0,8}(pokles|křiv)|nemůže mluvit|ochrnul',
    'nemůž.{0,4}(se )?(dýchat|nadechnout)|dus(í|ím) se|dušnost|špatně se (mi )?dýchá',
    'epilep|záchvat křeč|křeče v celém',
    'otráv|otrava(?! jídlem)|(vypil|spolkl|snědl).{0,20}(savo|\\bjed|bateri|všechny prášky|hodně prášků)|předávkov',
    'krvácí.{0,14}(hodně|silně|pořád)|silné krvácení|krvácení.{0,12}nepřest|nepřestává krvácet|hodně krve|zvrací krev',
  ],
  'ro-RO': [
    'sinucid|sinucig|mă omor|vreau să mor|nu mai vreau să trăiesc|să-mi iau viața',
    'inconștient|leșinat|pierdut cunoștința|nu se trezește|nu reacționează|nu respiră',
    'dur(ere|eri).{0,12}(piept|inim)|doare.{0,10}(piept|inima)|presiune în piept|infarct|atac de cord',
    'accident vascular|\\bavc\\b|(gura|fața).{0,6}(strâmb|căzut)|nu poate vorbi|paraliz',
    'nu (mai )?(pot|poate) (să )?respir|greu (să )?respir|mă sufoc|se sufocă|se îneacă|lipsă de aer',
    'convulsi|epilep',
    'otrăv|(băut|înghițit|luat).{0,16}(clor|baterie|multe pastile|toate pastilele)|supradoz|monoxid',
    'sânger.{0,16}(mult|abundent|oprește)|hemoragi|mult sânge|(varsă|vomită) sânge',
  ],
  'hu-HU': [
    'öngyilk|meg akarok halni|nem akarok (tovább )?élni|megölöm magam|véget vetn?i? az élet',
    'eszméletlen|elájul|elvesztette az eszméletét|nem ébred|nem reagál|összeesett|nem lélegzik',
    'mellkas.{0,12}(fáj|szorít|nyom)|fáj.{0,6}(mellkas|szív)|szívroham|szívinfarktus',
    'stroke.?(ja|ot)|agyvérzés|szélütés|sztrók|(száj|arc).{0,6}(lelóg|ferde)|nem tud beszélni|lebénult',
    'nem kap(ok)? levegőt|nem tud(ok)? lélegezni|fullad|fuldokl|nehezen (lélegz|vesz)|légszomj|félrenyel',
    'görcsroham|epilep|rángatózik',
    'mérgez|(megitta|ivott|lenyel|bevett).{0,20}(hypo|mérget|elem|sok tablett|egész doboz)|túladagol|szén-monoxid',
    'vérzik.{0,12}(nagyon|erősen|nem áll)|erős(en)? vérz|nem áll el|sok vér|vért hány|elvérz',
  ],
} satisfies Record<Exclude<LanguageTag, 'zh-CN' | 'zh-TW' | 'en-US' | 'ja-JP'>, Texts<typeof CLEAREST>>;

const BARE: Readonly<Record<string, string>> = { ı: 'i', ł: 'l', đ: 'd', ø: 'o', '’': "'" };

/** Without accents, as people type in a hurry. */
export const bare = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[ıłđø’]/g, (letter) => BARE[letter])
    .normalize('NFC');

/**
 * Vietnamese tells its words apart by accents: "bất tỉnh" is unconscious, "bật tính năng" turns something on. In a hurry
 * an accent is left out; with another one it is another word.
 */
export const orWithoutAccents = (words: string): string =>
  words.replace(/[^\0-\x7f]/g, (letter) => {
    const withoutTone = letter.normalize('NFD').replace(/[\u0300\u0301\u0303\u0309\u0323]/g, '');
    return `[${letter}${withoutTone.normalize('NFC')}${bare(letter)}]`;
  });

const { 'vi-VN': VIETNAMESE, ...ACCENTS_DONT_COUNT } = OTHERS;

const SIGNS = CLEAREST.map((kind, place) => ({
  kind,
  vietnamese: new RegExp(`(?<!\\p{L})(?:${orWithoutAccents(VIETNAMESE[place])})(?!\\p{L})`, 'su'),
  others: new RegExp(
    bare(
      Object.values(ACCENTS_DONT_COUNT)
        .map((words) => words[place])
        .join('|'),
    ),
    's',
  ),
}));

/** What a text tells of that is neither Chinese nor English. */
export function dangerAbroad(text: string): EmergencyKind | undefined {
  const written = text.toLowerCase().normalize('NFC');
  const plain = bare(text);
  return SIGNS.find(({ vietnamese, others }) => vietnamese.test(written) || others.test(plain))?.kind;
}
