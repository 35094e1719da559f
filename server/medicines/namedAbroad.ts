import { bare, withoutAccents } from '@/hearing/asTyped';

/**
 * How those who read no Chinese call medicines, foods and herbs, by a name that the rows know: the beginning of the word in
 * Latin letters, which most languages share, then in the others. Brands stand with what is in them.
 */
const CALLED: Readonly<Record<string, string>> = {
  // Heart and blood
  华法林:
    'warfarin|coumadin|marcumar|phenprocoum|fenprocoum|sintrom|acenocoum|варфарин|وارفارين|ワルファリン|ワーファリン|와파린|쿠마딘|วาร์ฟาริน',
  利伐沙班:
    'rivaroxaban|xarelto|ривароксабан|ксарелто|ريفاروكسابان|زاريلتو|リバーロキサバン|イグザレルト|리바록사반|자렐토|ไรวาโรซาแบน',
  阿哌沙班:
    'apixaban|eliquis|апиксабан|эликвис|أبيكسابان|アピキサバン|エリキュース|아픽사반|엘리퀴스|อะพิซาแบน',
  达比加群酯:
    'dabigatran|pradaxa|дабигатран|прадакса|دابيغاتران|ダビガトラン|プラザキサ|다비가트란|프라닥사|ดาบิกาแทรน',
  抗凝药:
    'blood thinner|blutverdunn|anticoagul|antikoagul|антикоагул|مميع|سيولة|血液をサラサラ|抗凝固薬|항응고|ยาละลายลิ่มเลือด|thuoc chong dong|pengencer darah',
  氯吡格雷:
    'clopidogrel|klopidogrel|plavix|клопидогрел|плавикс|كلوبيدوغريل|بلافيكس|クロピドグレル|プラビックス|클로피도그렐|플라빅스|โคลพิโดเกรล',
  阿司匹林: 'aspirin|acetylsalicyl|ass 100|аспирин|أسبرين|اسبرين|アスピリン|아스피린|แอสไพริน',
  氨氯地平: 'amlodipin|norvasc|амлодипин|أملوديبين|アムロジピン|암로디핀|แอมโลดิปีน',
  硝苯地平: 'nifedipin|adalat|нифедипин|نيفيديبين|ニフェジピン|니페디핀|ไนเฟดิปีน',
  缬沙坦: 'valsartan|валсартан|فالسارتان|バルサルタン|발사르탄|วาลซาร์แทน',
  氯沙坦: 'losartan|лозартан|لوسارتان|ロサルタン|로사르탄|โลซาร์แทน',
  依那普利:
    'enalapril|ramipril|lisinopril|perindopril|эналаприл|рамиприл|лизиноприл|периндоприл|إنالابريل|ليزينوبريل|راميبريل|エナラプリル|에날라프릴|อีนาลาพริล',
  美托洛尔: 'metoprolol|метопролол|ميتوبرولول|メトプロロール|메토프롤롤|เมโทโพรลอล',
  比索洛尔: 'bisoprolol|бисопролол|بيسوبرولول|ビソプロロール|비소프롤롤|บิโซโพรลอล',
  普萘洛尔: 'propranolol|пропранолол|بروبرانولول|プロプラノロール|프로프라놀롤|โพรพราโนลอล',
  氢氯噻嗪:
    'hydrochlorothiazid|hidroclorotiazid|гидрохлоротиазид|هيدروكلوروثيازيد|ヒドロクロロチアジド|히드로클로로티아지드',
  呋塞米: 'furosemid|lasix|фуросемид|فوروسيميد|لازيكس|フロセミド|푸로세미드|ฟูโรซีไมด์',
  螺内酯:
    'spironolacton|espironolacton|спиронолактон|سبيرونولاكتون|スピロノラクトン|스피로놀락톤|สไปโรโนแลคโตน',
  降压药:
    'blood pressure (?:pill|tablet|med|drug)|blutdruck(?:tablet|medik|mittel|senker)|medicaments? (?:pour|contre) la tension|comprimes? (?:pour|contre) la tension|(?:pastillas?|medicamentos?|medicacion) (?:de|para) la tension|remedio (?:da|de|para) pressao|comprimidos? (?:da|para a) tensao|таблетк\\p{L}* от давления|лекарств\\p{L}* от давления|حبوب الضغط|دواء الضغط|ادويه الضغط|血圧の薬|降圧薬|혈압약|ยาความดัน|thuoc huyet ap|obat darah tinggi|obat tensi',
  硝酸甘油:
    'nitroglycerin|nitroglicerin|nitro ?spray|isoss?orbid|нитроглицерин|نيتروجليسرين|نيتروغليسرين|ニトログリセリン|ニトロ|니트로글리세린|ไนโตรกลีเซอรีน',
  地高辛: 'digoxin|digitoxin|дигоксин|ديجوكسين|ジゴキシン|디곡신|ดิจอกซิน',
  胺碘酮: 'amiodaron|амиодарон|أميودارون|アミオダロン|아미오다론|อะมิโอดาโรน',
  阿托伐他汀:
    'atorvastatin|lipitor|аторвастатин|أتورفاستاتين|ليبيتور|アトルバスタチン|리피토|아토르바스타틴|อะทอร์วาสแตติน',
  辛伐他汀: 'simvastatin|симвастатин|سيمفاستاتين|シンバスタチン|심바스타틴|ซิมวาสแตติน',
  瑞舒伐他汀:
    'rosuvastatin|crestor|розувастатин|روسوفاستاتين|ロスバスタチン|クレストール|로수바스타틴|โรซูวาสแตติน',
  他汀: 'statin|estatina|статин|ستاتين|スタチン|스타틴|สแตติน',
  // Sugar and glands
  二甲双胍: 'metformin|glucophage|метформин|ميتفورمين|جلوكوفاج|メトホルミン|메트포르민|메트포민|เมทฟอร์มิน',
  格列美脲:
    'glimepirid|glibenclamid|gliclazid|глимепирид|глибенкламид|гликлазид|غليميبيريد|グリメピリド|글리메피리드|ไกลเมพิไรด์',
  胰岛素: 'insulin|инсулин|انسولين|إنسولين|インスリン|인슐린|อินซูลิน',
  左甲状腺素:
    'levothyrox|l-?thyroxin|levotirox|euthyrox|synthroid|thyroid (?:pill|tablet|med)|schilddrusen(?:tablet|hormon|medik)|левотироксин|эутирокс|ليفوثيروكسين|レボチロキシン|チラーヂン|레보티록신|씬지로이드|เลโวไทรอกซิน',
  泼尼松:
    'predniso|cortison|kortison|преднизолон|كورتيزون|بريدنيزون|プレドニゾロン|ステロイド薬|프레드니솔론|스테로이드|เพรดนิโซโลน',
  // Pain and colds
  布洛芬:
    'ibuprofen|ibuprofeno|ibu\\b|advil|nurofen|motrin|ибупрофен|нурофен|ibuprofene|إيبوبروفين|ايبوبروفين|بروفين|イブプロフェン|이부프로펜|부루펜|ไอบูโพรเฟน',
  洛索洛芬钠:
    'naproxen|naprosyn|aleve|loxoprofen|напроксен|نابروكسين|ロキソニン|ロキソプロフェン|나프록센|록소프로펜|นาพรอกเซน',
  双氯芬酸:
    'diclofenac|diklofenak|voltaren|диклофенак|вольтарен|ديكلوفيناك|فولتارين|ジクロフェナク|ボルタレン|디클로페낙|ไดโคลฟีแนค',
  对乙酰氨基酚:
    'paracetamol|acetaminophen|acetaminofen|tylenol|panadol|doliprane|efferalgan|парацетамол|панадол|باراسيتامول|بنادول|بندول|アセトアミノフェン|カロナール|타이레놀|아세트아미노펜|พาราเซตามอล|พารา(?=\\P{L}|$|กับ|ได้|แล้ว)',
  止痛药:
    'pain ?killer|schmerzmittel|schmerztablet|antidouleur|analgesi|обезболив\\p{L}*|مسكن|痛み止め|鎮痛剤|진통제|ยาแก้ปวด|thuoc giam dau|obat (?:pereda )?nyeri|pereda nyeri',
  感冒药:
    'cold (?:medicine|remed|tablet|pill)|erkaltungsmittel|grippemittel|medicament contre le rhume|antigripal|лекарств\\p{L}* от простуды|دواء (?:الزكام|البرد)|風邪薬|감기약|ยาแก้หวัด|thuoc cam|obat (?:flu|pilek)',
  曲马多: 'tramadol|трамадол|ترامادول|トラマドール|트라마돌|ทรามาดอล',
  可待因: 'codein|kodein|кодеин|كودايين|コデイン|코데인|โคเดอีน',
  吗啡: 'morphin|morfin|oxycodon|oxicodon|морфин|оксикодон|مورفين|モルヒネ|オキシコドン|모르핀|มอร์ฟีน',
  右美沙芬: 'dextromethorphan|dextrometorfan|декстрометорфан|デキストロメトルファン|덱스트로메토르판',
  伪麻黄碱:
    'pseudoephedrin|pseudoefedrin|sudafed|псевдоэфедрин|سودوإيفيدرين|プソイドエフェドリン|슈도에페드린|ซูโดอีเฟดรีน',
  氯雷他定: 'loratadin|claritin|лоратадин|لوراتادين|ロラタジン|クラリチン|로라타딘|ลอราทาดีน',
  西替利嗪: 'cetirizin|zyrtec|цетиризин|зиртек|سيتريزين|セチリジン|세티리진|지르텍|เซทิริซีน',
  苯海拉明:
    'diphenhydramin|difenhidramin|benadryl|дифенгидрамин|димедрол|ديفينهيدرامين|ジフェンヒドラミン|디펜히드라민',
  秋水仙碱: 'colchicin|kolchicin|colquicin|колхицин|كولشيسين|コルヒチン|콜히친|โคลชิซีน',
  别嘌醇: 'allopurinol|alopurinol|аллопуринол|ألوبيورينول|アロプリノール|알로푸리놀|อัลโลพูรินอล',
  // Infections
  阿莫西林:
    'amoxicil|amoksisil|augmentin|penicil|амоксициллин|пенициллин|аугментин|أموكسيسيلين|بنسلين|أوجمنتين|アモキシシリン|ペニシリン|아목시실린|페니실린|อะม็อกซีซิลลิน',
  头孢: 'cephal|cefal|cefurox|cefix|cefdinir|ceftriax|cefpodox|цеф(?:алексин|уроксим|иксим|триаксон)|سيفالوسبورين|سيفيكسيم|セフ(?:ェム|カペン|ジニル)|세팔로|세파|เซฟา',
  阿奇霉素:
    'azithromyc|azitromic|clarithromyc|claritromic|erythromyc|eritromic|азитромицин|кларитромицин|эритромицин|أزيثروميسين|كلاريثروميسين|アジスロマイシン|クラリスロマイシン|아지트로마이신|클래리트로마이신|อะซิโธรมัยซิน',
  左氧氟沙星:
    'ciprofloxacin|levofloxacin|moxifloxacin|ципрофлоксацин|левофлоксацин|سيبروفلوكساسين|ليفوفلوكساسين|シプロフロキサシン|レボフロキサシン|시프로플록사신|레보플록사신|ไซโปรฟลอกซาซิน',
  甲硝唑:
    'metronidazol|flagyl|метронидазол|трихопол|ميترونيدازول|فلاجيل|メトロニダゾール|메트로니다졸|เมโทรนิดาโซล',
  多西环素:
    'doxycyclin|doxiciclin|minocyclin|tetracyclin|tetraciclin|доксициклин|тетрациклин|دوكسيسيكلين|ドキシサイクリン|ミノサイクリン|독시사이클린|ด็อกซีไซคลิน',
  抗生素:
    'antibioti|antibiotik|антибиотик|مضاد حيوي|مضادات حيويه|المضاد الحيوي|抗生物質|抗生剤|항생제|ยาปฏิชีวนะ|ยาฆ่าเชื้อ|khang sinh',
  氟康唑: 'fluconazol|flukonazol|флуконазол|فلوكونازول|フルコナゾール|플루코나졸|ฟลูโคนาโซล',
  // Stomach
  奥美拉唑:
    'omeprazol|esomeprazol|pantoprazol|lansoprazol|nexium|омепразол|пантопразол|أوميبرازول|オメプラゾール|ランソプラゾール|오메프라졸|โอเมพราโซล',
  胃药: 'antacid|antiacid|antiazid|gaviscon|maalox|антацид|маалокс|гевискон|مضاد للحموضه|制酸剤|胃薬|제산제|위장약|ยาลดกรด|antasida|thuoc da day',
  洛哌丁胺: 'loperamid|imodium|лоперамид|имодиум|لوبيراميد|ロペラミド|로페라미드|โลเพอราไมด์',
  // Nerves, sleep and mood
  地西泮:
    'diazepam|valium|lorazepam|clonazepam|alprazolam|xanax|benzodiaz|диазепам|лоразепам|алпразолам|ксанакс|ديازيبام|زاناكس|فاليوم|ジアゼパム|アルプラゾラム|디아제팜|자낙스|ไดอะซีแพม',
  唑吡坦: 'zolpidem|zopiclon|ambien|stilnox|золпидем|зопиклон|زولبيديم|ゾルピデム|マイスリー|졸피뎀|โซลพิเดม',
  安眠药:
    'sleeping (?:pill|tablet)|schlaf(?:tablet|mittel)|somnifere|somnifero|pastillas? para dormir|(?:remedio|comprimido)s? para dormir|снотворн\\p{L}*|حبوب (?:ال)?نوم|منوم|睡眠薬|수면제|ยานอนหลับ|thuoc ngu|obat tidur',
  褪黑素: 'melatonin|мелатонин|ميلاتونين|メラトニン|멜라토닌|เมลาโทนิน',
  舍曲林: 'sertralin|zoloft|сертралин|золофт|سيرترالين|セルトラリン|설트랄린|졸로푸트|เซอร์ทราลีน',
  艾司西酞普兰:
    'escitalopram|citalopram|lexapro|cipralex|эсциталопрам|циталопрам|إسيتالوبرام|سيبرالكس|エスシタロプラム|レクサプロ|에스시탈로프람|เอสซิตาโลแพรม',
  氟西汀:
    'fluoxetin|prozac|paroxetin|флуоксетин|прозак|пароксетин|فلوكستين|بروزاك|フルオキセチン|パロキセチン|플루옥세틴|프로작|ฟลูออกซิทีน',
  文拉法辛:
    'venlafaxin|duloxetin|венлафаксин|дулоксетин|فينلافاكسين|دولوكستين|ベンラファキシン|デュロキセチン|벤라팍신|둘록세틴',
  抗抑郁药:
    'antidepress|антидепрессант|مضاد (?:ل|ال)?اكتئاب|مضاد للاكتئاب|抗うつ薬|항우울제|ยาต้านเศร้า|thuoc tram cam|antidepresan',
  碳酸锂: 'lithium|litio|литий|ليثيوم|リチウム|리튬|ลิเทียม',
  卡马西平: 'carbamazepin|karbamazepin|карбамазепин|كاربامازيبين|カルバマゼピン|카르바마제핀|คาร์บามาซีปีน',
  普瑞巴林:
    'pregabalin|gabapentin|lyrica|прегабалин|габапентин|ليريكا|بريجابالين|プレガバリン|リリカ|프레가발린|가바펜틴|พรีกาบาลิน',
  舒马普坦: 'sumatriptan|triptan|суматриптан|سوماتريبتان|スマトリプタン|수마트립탄|ซูมาทริปแทน',
  圣约翰草:
    "st\\.? ?john'?s? ?wort|johanniskraut|millepertuis|hierba de san juan|hiperico|erva de sao joao|зверобо\\p{L}*|سانت جون|سانت جونز|セント・?ジョーンズ・?ワート|西洋オトギリソウ|세인트 ?존스 ?워트|เซนต์จอห์น|co st\\.? john|hypericum",
  // Women, men and defences
  短效避孕药:
    '(?:birth control|contraceptive)(?: pills?)?|the pill\\b|(?:anti ?baby ?)?pille\\b|pilule(?: contraceptive)?|anticonceptiv|anticoncepcional|pastilla anticonceptiva|pilula|противозачаточн\\p{L}*|حبوب منع الحمل|ピル(?=\\P{L}|$|と|を|は|に)|経口避妊薬|피임약|ยาคุม|thuoc tranh thai|pil kb',
  西地那非:
    'sildenafil|viagra|силденафил|виагр\\p{L}*|سيلدينافيل|فياجرا|فياغرا|シルデナフィル|バイアグラ|실데나필|비아그라|ซิลเดนาฟิล|ไวอากร้า',
  他达拉非:
    'tadalafil|cialis|тадалафил|сиалис|تادالافيل|سياليس|タダラフィル|シアリス|타다라필|시알리스|ทาดาลาฟิล',
  甲氨蝶呤: 'methotrexat|metotrexat|метотрексат|ميثوتريكسات|メトトレキサート|메토트렉세이트|เมโธเทรกเซท',
  他克莫司: 'tacrolimus|takrolimus|такролимус|تاكروليموس|タクロリムス|타크로리무스|ทาโครลิมัส',
  环孢素: 'ciclosporin|cyclosporin|циклоспорин|سيكلوسبورين|シクロスポリン|사이클로스포린|ไซโคลสปอริน',
  他莫昔芬: 'tamoxifen|tamoxifeno|тамоксифен|تاموكسيفين|タモキシフェン|타목시펜|ทาม็อกซิเฟน',
  // Vitamins and minerals
  钙片: 'calcium|calcio\\b|kalzium|кальци\\p{L}*|كالسيوم|カルシウム|칼슘|แคลเซียม|canxi|kalsium',
  铁剂: '(?:iron|ferrous)\\b(?! (?:a|my|the|shirts?))|eisen(?:tablet|praparat|kapsel)?\\b|comprimes de fer|hierro\\b|suplemento de ferro|sulfato ferroso|железо\\b|препарат\\p{L}* железа|حبوب الحديد|الحديد|鉄剤|철분|ธาตุเหล็ก|vien sat|zat besi',
  维生素E: 'vitamine? e\\b|vitamina e\\b|витамин е\\b|فيتامين (?:e|ه)|ビタミンe|비타민 ?e|วิตามินอี',
  鱼油: 'fish oil|omega.?3|fischol|huile de poisson|aceite de pescado|oleo de peixe|рыбий жир|زيت السمك|フィッシュオイル|魚油|오메가 ?3|น้ำมันปลา|dau ca|minyak ikan',
  // Herbs
  枸杞: 'goji|wolfberr|годжи|جوجي|غوجي|クコ|ゴジベリー|구기자|เก๋ากี้|โกจิ|ky tu|cau ky',
  银杏叶提取物: 'gingko|ginkgo|гинкго|الجنكو|جنكة|جنكو|イチョウ葉|은행잎|แปะก๊วย|bach qua',
  当归: 'dong quai|dang gui|angelica sinensis|angelika\\b|дягиль|当帰|당귀|ตังกุย|duong quy',
  丹参: 'danshen|dan shen|salvia miltiorrhiza|даньшэнь|丹参|단삼|ตานเซิน|dan sam',
  人参: 'ginseng|женьшен\\p{L}*|جنسنج|جينسنغ|高麗人参|朝鮮人参|인삼|홍삼|โสม(?!ม)|nhan sam',
  甘草: 'licorice|liquorice|lakritz|sussholz|reglisse|regaliz|alcacuz|солодк\\p{L}*|عرق السوس|甘草|감초|ชะเอม|cam thao|akar manis',
  黑升麻: 'black cohosh|traubensilberkerze|cimicifuga|actee a grappes|клопогон',
  // Foods and drinks
  酒: 'alcohol\\b|alkohol\\b|alcool|wine\\b|beer\\b|vodka|whisky|wein\\b|bier\\b|vin\\b|biere\\b|vino\\b|cerveza|vinho|cerveja|alcol\\b|алкогол\\p{L}*|вино\\b|вином\\b|пиво\\b|пивом\\b|водк\\p{L}*|كحول|خمر|بيره|نبيذ|お酒|アルコール|ビール|ワイン|술(?=\\P{L}|$|을|이|과|은|도|마)|맥주|소주|와인|แอลกอฮอล์|เหล้า|เบียร์|ไวน์|ruou|bia\\b|bir\\b|anggur merah',
  西柚: 'grapefruit|grapefrucht|pampelmuse|pamplemousse|pomelo|toranja|toronja|грейпфрут\\p{L}*|جريب ?فروت|غريب ?فروت|グレープフルーツ|자몽|เกรปฟรุต|ส้มโอ|buoi|jeruk bali',
  牛奶: 'milk\\b|milch\\b|(?:du |le |avec )lait\\b|leche\\b|leite\\b|молоко\\b|молоком\\b|حليب|牛乳|우유|นม(?=\\P{L}|$|ได้|แล้ว)|sua\\b(?! chua)|susu\\b',
  咖啡: 'coffee|kaffee|(?:du |le )?cafe\\b|кофе\\b|قهوه|コーヒー|커피|กาแฟ|ca phe|kopi\\b',
  绿叶菜:
    'spinach|kale\\b|spinat|grunkohl|epinard|espinaca|espinafre|шпинат\\p{L}*|سبانخ|ほうれん草|시금치|ผักโขม|rau (?:bina|chan vit)|bayam',
  纳豆: 'natto|натто|納豆|낫토|นัตโตะ',
  奶酪: 'cheese|kase\\b|fromage|queso|queijo|сыр\\b|сыром\\b|جبن|チーズ|치즈|ชีส|pho mai|keju',
  低钠盐: 'salt substitute|salzersatz|sel de remplacement|sustituto de la sal|заменител\\p{L}* соли|減塩しお',
  蔓越莓: 'cranberr|arandano rojo|клюкв\\p{L}*|كرانبيري|توت بري|クランベリー|크랜베리|แครนเบอร์รี่',
  红曲: 'red yeast rice|rotschimmelreis|levure de riz rouge|levadura roja',
};

const SPACED = '[\\p{Script=Latin}\\p{Script=Cyrillic}]';
/** Words of these letters are found where they begin, others everywhere. */
const BEGIN = `(?:(?<!${SPACED})|(?!${SPACED}))`;
/** Those who write by it show the whole word: "Blutverdünnern". */
const ENDING = '[\\p{Script=Latin}\\p{Script=Arabic}]*';

const NAMES = Object.entries(CALLED).map(
  ([name, words]) => [name, new RegExp(`${BEGIN}(?:${withoutAccents(words)})${ENDING}`, 'u')] as const,
);

/** A thing that may or may not go with others, by the name that the rows know, and as somebody has typed it. */
export type NamedAbroad = { name: string; called: string };

/** The medicines, foods and herbs of which a text speaks that is not in Chinese, in its order. */
export function thingsAbroad(text: string): NamedAbroad[] {
  const typed = bare(text);
  const found = NAMES.flatMap(([name, words]) => {
    const [called] = words.exec(typed) ?? [];
    return called ? [{ name, called, at: typed.indexOf(called) }] : [];
  });
  // "Atorvastatin" is also a statin, and a name within another is none of its own.
  const own = found.filter(
    (one) =>
      !found.some(
        (other) =>
          other !== one && other.called.length > one.called.length && other.called.includes(one.called),
      ),
  );
  return own
    .sort((one, other) => one.at - other.at)
    .map(({ name, called, at }) => ({
      name,
      called: typed.length === text.length ? text.slice(at, at + called.length) : called,
    }));
}
