import type { LanguageTag } from '@/i18n/languages';

import type { EmergencyKind } from './emergencyKinds';

/** The dangers that are known abroad; of several the first counts. */
export const KINDS_ABROAD = [
  'poisoned',
  'harmed',
  'selfHarm',
  'violence',
  'gas',
  'choking',
  'allergy',
  'seizure',
  'unconscious',
  'birth',
  'infant',
  'head',
  'burn',
  'stroke',
  'chest',
  'bleeding',
  'breath',
] as const satisfies readonly EmergencyKind[];
export type KindAbroad = (typeof KINDS_ABROAD)[number];

/**
 * How a language tells of each danger. `…` stands for a few words between, ` & ` joins what is said in any order, and
 * ` / ` parts such ways to say it. Accents don't count, but in Vietnamese: in a hurry nobody types them.
 */
export type Signs = Record<KindAbroad, string> & {
  /** They are also asked about and remembered: near a word of `notNow` nobody has them. */
  illnesses: string;
  notNow: string;
  /** Everyday words that hold a sign of danger and mean none. */
  harmless: string;
};

/** For those who read the whole app in their language: every danger that people cry for help in. */
export const SIGNS_IN_TEN_LANGUAGES = {
  'ko-KR': {
    illnesses: '뇌졸중|뇌경색|뇌출혈|중풍|심근경색|협심증|심장마비|발작|간질|뇌전증|자살|중독|경련',
    notNow:
      '예방|전조|위험|원인|음식|병력|후유|증상(이|은) ?(뭐|무엇|어떤)|[0-9일이삼사오육칠팔구십몇] ?(년|달|개월) ?전|작년|예전|이란|환경|영화|드라마|소설|뉴스|기사|다큐|책을',
    harmless:
      '(배고파|배불러|웃겨|피곤해|졸려|추워|더워|심심해|보고 ?싶어|힘들어|바빠|귀여워|좋아|일 때문에|맛있어) ?죽|죽을 ?(먹|끓)|한숨|공황 ?발작|눈 ?밑 ?경련|(생리|월경|배란|유방)(?!.{0,8}(늦|없|안 ?해))…(피|아프|아파|통증)|(앱|링|반지|폰|화면|버튼|기기)(이|가|은|는)?…반응|화상을? ?(조심|주의)|먹고 ?싶|[0-9]+일째|[0-9]+주째',
    poisoned:
      '(농약|살충제|제초제|쥐약|세제|표백제|락스|소독약|부동액|메탄올|(?<![가-힣])독|건전지|배터리|자석|뚫어뻥|세정제|등유|식초산)(을|를)?…(마셨|마신|마셔|삼켰|삼킨|삼켜|먹었|먹은)|(일산화탄소|연탄|농약|약물|독버섯|복어) ?중독|음독|뱀(에|한테)…물 / (아이|아기|애기|애가|아들|딸|손주|손자)…(할머니|할아버지|엄마|아빠|어른|남의) ?(의 )?(혈압|당뇨|수면)?약…(삼|먹) / 열매|버섯|풀을|잎을 & 먹고|먹었 & 토해|토하|토했',
    harmed:
      '손목(을)? ?(그었|그어|긋고|긁었)|(수면제|약|진통제)(을|를)? ?(너무 |잔뜩 )?(많이|한 ?통|한 ?번에|한꺼번에|다|전부|과다|[1-9][0-9] ?(알|정))…(먹|삼|털어)(었|켰|넣)|(타이레놀|게보린|진통제|알약)…[1-9][0-9] ?(알|정|개)',
    selfHarm:
      '(?<![여남])자살(?!골)|(?<![혼여남의])자해(를|했|하(?!는 방법)|충동| )|죽고 ?싶|죽어 ?버리(고|겠|ㄹ)|죽을래|죽는 ?(게|것이|편이) ?(나|낫)|(살기|사는 ?게) ?싫|살고 ?싶지 ?않|(이대로|그냥|영영) ?사라지고 ?싶|목숨을 ?끊|극단적(인)? ?선택|손목을 ?(그|긋|긁)|목을 ?(매|맬|맸)|유서를|(옥상|다리|난간|한강)…뛰어내리|(더는|더 ?이상)? ?못 ?살겠|뛰어내릴 ?(거|래|까)|뛰어내리고 ?싶|내가 ?(죽어도|없어지면|없으면)|나 ?없어도…(될|좋)|팔을 ?긋',
    violence:
      '(남편|아내|남자 ?친구|남친|여친|전남친|아빠|아버지|엄마|오빠|형|아들|그 ?사람|누가|상사)(이|가|은|는|한테|에게)?…(때려|때렸|때리고|때린|맞았|맞고 ?있|폭행|칼을|칼로|협박)|(저|나|날|절|우리)(를|을)? ?죽이(려|겠|ㄹ)|죽여 ?버리겠|목을? ?(졸|조르)|성폭행|성폭력을|강간|가정 ?폭력을|칼(을)? ?(든|들고|들이)|칼에 ?찔|감금|납치|칼로 ?(저|나|우리|위협|찌르)|죽이겠(다|대)',
    gas: '(?<!배(에|가)? ?)가스(가|를)? ?(냄새|새(?!로)|누출|샜)|일산화탄소|연탄가스',
    choking: '목에…(걸렸|걸려(?!서 ?있)|막혔|막혀)|기도가 ?막|질식',
    allergy:
      '아나필락시스 / (벌|말벌)에 ?쏘|먹고|먹었|주사|알레르기|약을 & (얼굴|목|입술|혀|목구멍|눈)(이|도|가)? ?(퉁퉁 |갑자기 )?부(어|었|으|고|풀)|숨(이|을|쉬기)? ?(막|안|못|힘들|차)',
    seizure:
      '발작(?!…환경)|(온몸|전신|손발|아이|아기|애|아들|딸|갑자기)…경련|경련을? ?(일으|하|해)|경기를 ?일으|(아이|아기|애)가? ?경기(해|했|를 ?(해|했|하는))|간질 ?(환자|증세|병)|눈이 ?(뒤집|돌아가)|거품을 ?(물|문)',
    unconscious:
      '의식(이|을|도)? ?(없(?!이)|잃|불명|흐려)|기절(했|하)|쓰러(졌|지셨|지시|진)|쓰러져(?! ?[자잤잠])|(?<![가-힣])실신(했|하)|(불러도|흔들어도|꼬집어도)…(없|않|못|안 )|깨워도…(반응|의식|대답)|(아기|아이|애기|애|신생아|엄마|아빠)(이|가|는)?…(반응이 ?없|축 ?늘어|안 ?깨)|숨을? ?(안 ?쉬|쉬지 ?않)|숨이 ?(멎|멈)|(심장|맥박|심박)이? ?(멎|멈췄|안 ?뛰)|심정지|물에 ?빠(졌|져)|감전|(수영장|물|바다|강|호수)에 ?빠(졌|져|진)|안 ?움직여요?$',
    chest:
      '(가슴|심장|흉부)(이|에|을|쪽이|가운데가)? ?(너무 |많이 |갑자기 |계속 |자꾸 )?(아프|아파|아픈|통증|조여|조이|쥐어|짓눌|찢어)|흉통|심장마비|심근경색|협심증 / 가슴이? ?답답 & 식은땀|왼팔|턱|쓰러|토할 / 왼팔|창백|하얗 & 식은땀',
    stroke:
      '뇌졸중|뇌경색|뇌출혈|중풍|(말|발음)(이|을)?…(어눌|꼬여|안 ?나와)|갑자기…(말을 ?못|안 ?보여|안 ?보이|못 ?걸)|한쪽…(마비|힘이 ?(없|빠|안)|안 ?움직|움직이지|감각이 ?없)|반신…마비|(입|얼굴)(이|에)?…(돌아가|돌아갔|비뚤|처졌|처져|마비)|(오른|왼)(쪽)? ?(팔|다리|손)(을|이)?…(못 ?움직|안 ?움직|못 ?들|힘이 ?(없|안|빠)|마비)|(얼굴|몸)(의|이)? ?(반쪽|절반)|헛소리를|(걷지를?|걸음을) ?못',
    birth:
      '양수가? ?(터|새)|진통이 / 임신|임산부|뱃속|만삭 & (?<!코)피(가|를) ?(나|비|흘|쏟)|출혈|하혈|배가…(너무|심하게|찢어)|태동이 ?(없|안|줄)|(안|움직이지) ?(움직|않)|넘어졌',
    infant:
      '신생아|(생후|태어난)…(일|주|[123한두세] ?(달|개월))|([123]|한|두|세|백) ?(달|개월|일) ?된 & 열(이|나)|38|39|40도',
    head: '머리(를|에|부터)?…(부딪|박|다쳤|찧|맞)|넘어(졌|져|지)|떨어(졌|져) & 와파린|혈전|항응고|아스피린|피 ?묽|토(했|해|하)|멍하|졸려|자꾸 ?자',
    burn: '(끓는|뜨거운) ?(물|기름|국|커피|라면)…(데인|뒤집|쏟|데었|데였|엎)|(얼굴|온몸|전신|가슴|아기|아이|애)…화상|화상…(물집|심|넓)|몸에 ?불',
    bleeding:
      '(?<![커코카모해])피(가|를)?…(안 ?멈|멈추지|멎지|안 ?멎|철철|쏟아|뿜)|(?<![커코카모해])피가 ?(너무 )?많이 ?(나|흘)|출혈이 ?(심|멈추지|안 ?멈)|과다 ?출혈|피를 ?(토|많이 ?흘)|토혈|객혈|혈변|(손|손가락|발가락|팔|다리)(이|가)? ?(잘렸|잘려|절단)|기침…피가|칼에…찔',
    breath:
      '숨(을|이|도)? ?(못 ?쉬|막혀|막힐|막히(?!게|는 ?(뷰|풍경|경치))|안 ?쉬어|쉬기 ?(힘|어려)|쉴 ?수(가|도)? ?없|을? ?헐떡)|호흡 ?곤란|호흡이 ?(안|힘|어려)|(입술|얼굴|손톱|손끝)(이|가|도)? ?(파래|파랗|새파|시퍼|보라)|천식…(안 ?멈|멈추지|심해)',
  },
  'fr-FR': {
    illnesses:
      "avc|infarctus|crises? (cardiaques?|d'épilepsie)|attaques? \\w+|épilep\\w*|suicid\\w*|hémorragies?|convulsions?|intoxications?",
    notNow:
      "préven\\w+|éviter|reconnaître|quel(le)?s|risques?|causes?|antécédents?|il y a \\S+ (ans?|mois)|l'an dernier|c'est quoi|qu'est-ce|après (un|une|mon|son)|prudence|grossesse|films?|movies?|série (télé|sur)|romans?|livres?|reportage|documentaire|articles?|chansons?",
    harmless:
      "(meur|mort|mour|crèv|tu)\\w* (de |d')\\w+|prises? de sang|(bague|anneau|appli\\w*|téléphone|montre|écran|bouton|site|serveur)…(répond|réagit)|(langue|visage)… (gonflée?|bouffi)… ?(empreintes|humid|matin)|tapé dans l'œil|depuis \\S+ (jours?|semaines?)",
    poisoned:
      'empoisonn|surdose|overdose|(avalé|bue?|mangé|pris|ingéré|léché)… (javel|piles?\\b|poison|pesticide|lessive|détergent|déboucheur|white spirit|antigel|destop|débouch|acide|soude|mort.aux.rats|produit (ménager|vaisselle|toxique))|mordue? par (un serpent|une vipère) / (avalé|pris|mangé|bu) … ?(cachets|comprimés|médicaments|médocs|pilules|gouttes) (de|du|à) (la|sa|son|ma|mon|pap|mam|grand|père|mère) / (baies|champignons?|plante|feuilles) & vomi',
    harmed:
      '(avalé|pris|bouffé|gobé)… (toute|tous|plein|boîte|tablette|plaquette|\\d\\d)… (somnif|cachet|comprim|médic|médoc|pilule|xanax|doliprane|antidép)|(ouvert|coupé|tailladé|entaillé) (les|mes) (veines|poignets|bras)|(pris|avalé|gobé) \\d\\d (doliprane|paracétamol|ibuprof|xanax|aspirin|lexomil|gélule|dafalgan)|(ouvert|coupé|taillé|tailladé) les (veines|poignets|bras)',
    selfHarm:
      "suicid|(veux|voudrais|veut|envie d[e'])( \\w+)? ?(mourir|crever|disparaître|en finir(?! avec (ce|cette|ces|mes|les)))|(je|envie)…(me (tuer|pendre|buter|flinguer|foutre en l'air))|se (tuer|pendre)|plus (envie de )?vivre|en finir avec la vie|mettre fin à (mes|ses) jours|me faire du mal|me scarifi|sauter (du|par la) (pont|toit|fenêtre|balcon)|(peux|veux) plus (de )?(la vie|vivre|continuer à vivre)|(vais|veux) sauter$|plus envie de rien… (mourir|vivre)|(personne|on) ne me regretter|(mieux|bien) sans moi",
    violence:
      "(m'a|me|m'|nous)( encore)? ?(frapp|battu|bat\\b(?! (au|tou))|cogn|étrangl|menac|gifl|viol|poignard|agress|séquestr)|(veut|va|essaie de|menace de|essayé de) me (tuer|frapper|buter|planter|violer)|(suis fait|été) (viol|frapp|battue?|agress|poignard|séquestr)|(homme|mec|type|gars|mari|quelqu'un)… (couteau|fusil|arme|pistolet)\\b|(mari|père|copain|il) (frappe|bat|tape) (ma|mes|les|sa|son)|(nous|me) (tape|frappe|bat)\\b|(faire|fait) violer|(père|mère|mari|copain|mec|ex) (nous|me|m')( a)? ?(tape|frappe|bat)",
    gas: '(sent|sens|odeur|pue)( \\w+)? (le|de) gaz|fuite… gaz|gaz…(fuit|échapp)|monoxyde|détecteur de co\\b',
    choking:
      "(s'|m')(étouff|étrangl)|avalé de travers…(respir|bleu|touss)|(coincé|bloqué)\\w*… (gorge|trachée)",
    allergy:
      'anaphyla|(gorge|langue)… (gonfle|enfle|se ferme)\\b / guêpe|abeille|frelon|piqûre|mangé|avalé|médicament|antibio|vaccin|allergi & (gorge|langue|visage|lèvres?|figure|yeux)… (serr|gonfl|enfl|ferm|doublé)|respire (très )?mal|(plus|mal)( à)? respirer',
    seizure:
      "convuls|crises? d'épilep|épilepti|yeux (révulsés|retournés)|tremble de (partout|tout)|yeux (partent|tournent|en arrière)",
    unconscious:
      "inconscient|(perdu|sans) connaissance|évanoui|réveille (pas|plus)(?! (la nuit|souvent|tôt|tard|avant))|réagit (pas|plus)|(?<!(me|nous) )répond (pas|plus)(?! (à|au|aux)\\b)|s'est effondré|respire (pas|plus)(?! (bien|mieux))|(pas|plus) de pouls|cœur… arrêté|s'est noyé|électrocut|(bébé|fils|fille|mari|femme|père|mère|papa|maman|il|elle) (ne )?bouge (plus|pas)( du tout)?$|(tombée?|trouvée?)… (piscine|étang|rivière|eau)… (bouge|respire|répond)|coulé au fond",
    chest:
      '(douleur\\w*… |mal (à la |au |dans la ))(poitrine|thorax)|douleur thoracique|douleur… cœur|crise cardiaque|infarctus|(étau|écrase|écrasé|pression|poids)… poitrine / poitrine… (serr|oppress) & bras|transpir|sueurs?|mâchoire|malaise|très|horrible|tout à coup / (tout blanc|toute blanche|pâle|livide|malaise|bras gauche) & (transpir|sueur)',
    stroke:
      "avc\\b|attaque cérébrale|paralysée?|(visage|bouche|figure)… (affaiss|déform|de travers|tord|tomb|pend)|(peut|peux|arrive) (plus|pas) (à )?parler|(plus|pas)( à)? (bouger|lever|sentir) (le|son|mon|sa|ma|la|un) (bras|jambe|main|côté)|parle (bizarre|drôle|n'importe|de travers)|dit n'importe quoi|marche de travers|(côté|moitié)… (paralys|engourdi)",
    birth:
      "perdu les eaux|poche des eaux|j'accouche|(tête|bébé) (est en train de )?sor(t|tir)\\b / enceinte|grossesse & (je|elle) (saigne|perds? du sang)|du sang|saignements?|(sen[st]|bouge) (plus|pas)|plus… bouger|suis tombée|mal… (atroce|horrible|insupportable)",
    infant:
      '(bébé|nourrisson|nouveau.né|fils|fille)… ((\\d|1[0-2]|une|deux|trois|quatre|cinq|six|sept|huit) (jours?|semaines?)|([123]|un|deux|trois) mois)|nouveau.né & fièvre|3[89]\\b|3[89][.,]\\d|40\\b',
    head: '(tomb|chut|cogn|tap[eé])|bosse & anticoag|xarelto|eliquis|plavix|warfarin|coumadin|previscan|fluidifi / (tomb|cogn|tap|choc|coup)\\w*… tête & vomi|somnol|confuse?|bizarre|oreille',
    burn: '(renvers|tomb|vers|reçu)\\w*… (eau|huile|lait|café|thé|soupe) (bouillante?|brûlante?|très chaude?)|ébouillant|brûlé\\w*… (visage|cloques?|degré|corps|main entière)|(cheveux|vêtements|habits)… (feu|flammes)|(bébé|fils|fille|enfant|petite?)… brûlée?\\b|eau bouillante (dessus|sur)',
    bleeding:
      'saigne\\w*… (beaucoup|énormément|arrêt|abondamment|partout|trop)|hémorragi|sang… (partout|arrête|gicle|à flots)|(plein|beaucoup|flaque) de sang|(vomi|crach)\\w*… sang|(sectionné|arraché|tranché|amputé)\\w*… (doigts?|main|bras|jambe|pied)|coup de couteau|pisse le sang|couteau… (cuisse|ventre|jambe|bras|dos|poitrine)|(planté|enfoncé)… (couteau|tournevis|barre)',
    breath:
      "(peu[xt]|arrive|arrives) (plus|pas)( à| bien)* respirer|n'arrive… respirer|(mal|difficulté|peine)\\w* à respirer|respire (très )?mal|(j'|elle |il )étouffe|suffoqu|manque d'air|lèvres?… (bleu|violet)",
  },
  'de-DE': {
    illnesses:
      'schlaganf\\w*|herzinfarkt\\w*|epilep\\w*|suizid\\w*|selbstmord\\w*|vergiftung\\w*|krampfanf\\w*|herzanf\\w*',
    notNow:
      'vorbeug\\w*|beug\\w*|vermeid\\w*|verhinder\\w*|welche|erkenn\\w*|was (ist|sind)|risiko\\w*|vor \\S+ (jahr|monat)\\w*|nach (einem|dem|meinem|seinem|ihrem)|früher|letztes jahr|vorsicht|schwangerschaft|filme?|fernsehserie|serie über|roman|buch|artikel|doku\\w*|nachrichten|lied',
    harmless:
      'sterbe\\w* vor \\w+|totgelacht|todmüde|(arbeit|hitze|stress|kälte|lärm|job)…bringt mich… um|(ring|app|handy|uhr|display|knopf|gerät|seite)…(reagiert|antwortet)|seit \\S+ (tag|woche)\\w*',
    poisoned:
      '\\w*vergiftet|vergiftung|gift\\w* (getrunken|geschluckt|genommen|gegessen)|überdosis|\\w*(bleiche|reiniger|batterie|frostschutz|spülmaschinentab|waschmittel|putzmittel|rattengift|knopfzelle|domestos|spüli|lampenöl)\\w*… (getrunken|geschluckt|verschluckt|gegessen)|(schlange|kreuzotter)… gebissen / (tabletten|pillen|medikamente?) (von|vom|der|des|ihrer|seiner)… (geschluckt|gegessen|genommen) / beeren|pilze?|pflanze & (gegessen|geschluckt) & erbr[ie]ch|kotzt|übergibt',
    harmed:
      '(zu viele|alle|ganze|packung|schachtel|\\d\\d)… ?\\w*(tabletten|pillen|tropfen|schlafmittel|paracetamol|ibuprofen|tavor|aspirin)… ?(genommen|geschluckt|eingeworfen)|(pulsadern?|handgelenke?|arme?) (auf)?ge(schnitten|ritzt)|pulsadern',
    selfHarm:
      'selbstmord|suizid|bringe? mich um|ich… mich umbringen|sich( selbst)? umbringen|(will|möchte) (nur noch |einfach )?(sterben|tot sein|nicht mehr (leben|da sein|hier sein))|nicht mehr leben|das leben nehmen|etwas antun|mich ritzen|erhäng|ich mach schluss(?! (mit|für))|(springe?|spring) (jetzt|gleich|runter|vom|von der)|kann nicht mehr (weiter)?leben|(keiner|niemand) würde mich vermissen|ohne mich besser|ritze mi[rc]h?',
    violence:
      '(schlägt|schlug|prügelt|würgt|bedroht|verprügelt|tritt) (mich|uns|meine|die kinder|sie)|(mich|uns)… (geschlagen|verprügelt|gewürgt|vergewaltigt|bedroht|angegriffen|niedergestochen|eingesperrt)|(er|sie|mann|freund|ex|vater|sohn|typ)…(will|wird|droht)( \\w+)? (mich|uns) (umbringen|umzubringen|töten|abstechen|schlagen)|vergewaltigt|(mann|einer|jemand|typ|freund|ex)… (messer|waffe|pistole)\\b',
    gas: '(riecht|stinkt)… (nach|wie) gas\\b|gasgeruch|gas (strömt|tritt|leck)|(strömt|tritt) gas|gasleck|gasleitung… (undicht|kaputt)|kohlenmonoxid|co.?(melder|warner|alarm)',
    choking:
      'verschluckt… (blau|luft|hustet|atmet)|(steckt|stecken geblieben)… (hals|kehle|luftröhre)|im hals (steck|hängen)|erstick',
    allergy:
      'anaphyla|allergischer schock|(hals|zunge|kehle)… (schwillt|geschwollen|zugeschwollen)… ?(zu|an)?\\b / wespe|biene|hornisse|gestochen|gegessen|tablette|spritze|impfung|allerg & (gesicht|lippen?|augen|hals|zunge)… (schwillt|schwellen|geschwollen|dick)|schwillt|(keine|kaum|schlecht|schwer) (luft|atmen)',
    seizure:
      'krampfanf|epilept|krampft|(verdreht|verdrehte) die augen|schaum vor dem mund|zuckt… (körper|überall)|zuckt und',
    unconscious:
      'bewusstlos|ohnmächtig|umgekippt|nicht (mehr )?(ansprechbar|bei bewusstsein|wach zu)|wacht nicht (mehr )?auf|zusammengebrochen|(?<!(mir|uns) )(reagiert|antwortet) (nicht|nimmer)(?! auf)|atmet nicht(?! richtig)|kein(en)? puls|ertrunken|stromschlag|(pool|teich|see|wasser|badewanne) gefallen|(baby|sohn|tochter|kind|mann|frau|vater|mutter|oma|opa|er|und) bewegt sich nicht( mehr)?$|liegt… regungslos',
    chest:
      'brustschmerz|schmerz\\w*… brust\\b(?! und flanken)|brust (tut|schmerzt)|druck… brust\\b|herzinfarkt|herzschmerz|herzstechen / (enge?|engegefühl)… brust\\b & schwitz|schweiß|arm\\b|kiefer|übel|plötzlich|stark|schlimm / (linken?|linker) arm|blass & (kalt)?schw(eiß|itz)',
    stroke:
      'schlaganfall|gesicht… hängt|mundwinkel… (häng|runter|schief)|hängende\\w* mundwinkel|halbseitig|(nicht mehr|nicht richtig|plötzlich nicht) sprechen|lallt|redet… (wirr|komisch|unverständlich|undeutlich)|kann… (arm|bein|hand|seite)… (nicht|kaum)( mehr)? (bewegen|heben)|(gesicht|arm|bein|hand|seite)\\w*… gelähmt|spricht… (undeutlich|verwaschen|wirr)|redet… unsinn',
    birth:
      'fruchtblase|(baby|kopf) kommt (jetzt|schon|raus) / schwanger(?!schaft)|ssw|\\d\\.? monat & blut(e|et|ung|ungen)\\b|(spür|fühl|beweg|merk)\\w*… (nicht mehr|nicht|kaum|nichts)\\b|gestürzt|hingefallen|(starke|schlimme|heftige)… \\w*schmerzen',
    infant:
      '(baby|säugling|neugeboren\\w*|sohn|tochter|kleine[rs]?)… ((\\d|1[0-2]|ein|zwei|drei|vier|fünf|sechs|sieben|acht)\\w* (tage?|wochen?)|([123]|einen?|zwei|drei) monate?) & fieber|3[89]\\b|3[89][.,]\\d|40\\b',
    head: '(gestürzt|gefallen|hingefallen|sturz|gestoßen|beule) & blutverdünn|marcumar|xarelto|eliquis|warfarin|gerinnungshemm / kopf… (gefallen|gestoßen|geschlagen|geknallt)|kopfverletzung & erbr[ie]ch|übergibt|kotzt|schläfrig|verwirrt|benommen|komisch',
    burn: 'verbrüht|(kochend|heiß|siedend)\\w* (wasser|öl|fett|tee|kaffee|suppe)… (geschüttet|gekippt|über|abbekommen)|verbrannt… (gesicht|blasen|grad|körper)|(gesicht|blasen|körper)… verbrannt|(haare|kleidung|kleid)… brenn',
    bleeding:
      'blut\\w*… (stark|heftig|hört nicht|wie verrückt|ohne ende)|starke? blutung|blut\\w* (ist )?überall|überall( ist)? blut|spritzt… blut|blut spritzt|viel blut|verblut|(erbricht|spuckt|hustet|kotzt)… blut|(finger|hand|arm|bein|zeh)\\w*… (abgeschnitten|abgetrennt|abgesägt|abgerissen|gesägt)|niedergestochen',
    breath:
      '(bekomm|krieg)\\w*( \\w+)? (keine|kaum|schlecht|nicht genug|zu wenig)( \\w+)? luft|atemnot|nicht (mehr )?(richtig )?atmen|(schwer|kaum) (zu )?atmen|blaue lippen|lippen… blau|ringt nach luft|japst',
  },
  'es-ES': {
    illnesses:
      'infartos?|ictus|derrames?( cerebral\\w*)?|ataques? \\w+|epilep\\w*|suicid\\w*|hemorragias?|convulsion\\w*|envenenamiento',
    notNow:
      'preven\\w+|evitar|reconocer|cuáles|riesgos?|causas?|antecedentes|hace \\S+ (años?|mes\\w*)|el año pasado|qué es|después de(l| un| su| mi)|precaución|embarazo|películas?|serie sobre|novela|libros?|documental|noticias?|artículo|canción',
    harmless:
      '(muer|mor|mur|mat)\\w* de (la )?\\w+|(trabajo|calor|estrés|frío|jefe)( \\w+)? me… mat\\w*|(anillo|app|aplicación|teléfono|móvil|pantalla|botón|reloj)…(responde|reacciona)|me peg(a|ó) (el|la) (sol|gripe)|lengua (hinchada|grande)|(servicio|web|página)…responde|me pega( \\w+)? (el sueño|la flojera|antojo)|disponible o no responde|(desde )?hace \\S+ (días?|semanas?)',
    poisoned:
      'envenen|sobredosis|(tom|beb|trag|comi)\\w*… (lejía|cloro|veneno|pila|raticida|detergente|jabón|insecticida|anticongelante|destapacaños|sosa|ácido|thinner|aguarrás)\\b|(mordi|picad)\\w*… (serpiente|víbora|alacrán) / (tom|trag|comi)\\w*… (pastillas|medicinas?|medicamentos?|píldoras) (de|del) (la|su|mi|el|abuel|pap|mam) / (comi|trag)\\w* & (bayas|hongos|setas|planta) & vomit',
    harmed:
      '(tom|trag)(é|ó|ado)\\w*… (todas|todo|muchas|bote|frasco|caja|blíster|\\d\\d)… ?(pastillas|píldoras|somníferos|medic|ansiolíticos|paracetamol|ibuprofeno|clonazepam|aspirina)|cort(é|ó|ado) (las|los) (venas|muñecas|brazos)',
    selfHarm:
      'suicid|(voy a|quiero|quisiera|puedo) matarme|me (voy a|quiero) (matar|ahorcar|colgar)|quitar(me|se) la vida|(quier[oe]|quisiera) (morir|desaparecer|estar muert)|quiero morir|no (quier[oe]|deseo) (seguir )?(vivi\\w*|viviendo)|ganas de morir|sin ganas de vivir|hacerme daño|se (quiere|va a) matar|no puedo más con mi vida|no puedo seguir viviendo|me voy a (tirar|aventar|lanzar) (de|del|por)|nadie me (extrañar|echar)|mejor sin mí|me estoy cortando|cortarme los brazos',
    violence:
      '(me|nos) (está |están |quiere |quieren |va a |intentó |trató de |intenta |sigue )?(peg(a|an|ó|ar|aron|ando)|golpe(a|an|ó|ar|aron|ando)|ahorc(a|ó|ar|ando)|estrangul\\w*|viol(a|ó|ar|aron|ando)|apuñal\\w*|amenaz\\w*|secuestr\\w*|mat(a|ar|ando))\\b|(quier\\w*|va a|van a|intent\\w*|amenaz\\w*( con)?) (matarme|pegarme|violarme|ahorcarme)|(fui|ha sido|han) violad[ao]|(hombre|alguien|tipo|marido|ladrón|novio)… (cuchillo|pistola|arma|navaja|machete)\\b|abus(ó|aron|a) (sexualmente )?de mí|acaban? de violar|(pega|golpea) a (mi|los|mis)',
    gas: '(huele|olor)… gas\\b|(fuga|escape|pierde)( \\w+)? gas|gas… (fuga|sale|saliendo|escap)|monóxido',
    choking:
      'atragant|(atorad|atascad|atravesad)\\w*… garganta|se (está )?ahoga(ndo)?… (con|comida|caramelo)',
    allergy:
      'anafil|garganta… (hincha|inflama|cierra)|se (me|le) (cierra|hincha|inflama) la (garganta|lengua) / avispa|abeja|pic(ó|adura)|com(í|ió)\\b|medic|inyección|vacuna|alerg & (hincha|inflama)\\w*… (cara|labios?|ojos|lengua)|(cara|labios?|ojos)… (hincha|inflama)|respira\\w* mal|(puede|puedo|cuesta) respirar',
    seizure:
      'convulsi|ataques? (de epilepsia|epilépticos?)|epiléptic|ojos en blanco|espuma por la boca|tiembla todo|temblando todo|se le (van|voltean|pusieron|ponen) los ojos',
    unconscious:
      'inconsciente|desmay|perdi(ó|do) el (conocimiento|sentido)|no (se )?despierta|no reacciona|no (?!me )(responde\\b|contesta\\b)(?! (a|al|el)\\b)|se desplomó|no (está )?respira(ndo)?\\b(?! bien)|no tiene pulso|se ahogó en|electrocut|descarga eléctrica|cayó (a|en) (la|el) (alberca|piscina|pileta|río|agua)|(hij[oa]|bebé|niñ[oa]|mamá|papá|espos[oa]|abuel[oa]|él|ella) (ya )?no se mueve',
    chest:
      'dolor\\w*… (pecho|corazón)|(duele|aprieta|presiona)\\w*… (pecho|corazón)|pecho… (duele|aprieta)|infarto|ataque (al corazón|cardíaco) / (opresión|presión|oprimido)… pecho|pecho oprimido & sud|brazo|mandíbula|náuseas|fuerte|de repente / pálid|brazo izquierdo & sud',
    stroke:
      'derrame cerebral|ictus|cerebrovascular|embolia|(cara|boca)… (caíd|torcid|chueca|paraliz)|(cae|tuerce|torció) (la boca|la cara|un lado)|no puede (hablar|mover)|habla (raro|enredado|arrastrando)|medio cuerpo|(mueve|siente|levanta)… (brazo|pierna|lado) (derech|izquierd)|(cosas )?sin sentido|(lado|mitad)… (paraliz|dormid)|no puede caminar',
    birth:
      'romp(í|ió) (aguas|fuente)|(rompió|reventó) la fuente|ya (sale|viene) el bebé / embaraz & sangr(ando|o|a|ado)\\b|sangrado|(no|dejé de) (lo |la )?(siento|sentir|se mueve|noto)|me caí|dolor… (fuerte|horrible|insoportable)',
    infant:
      '(bebé|recién nacid\\w*|hij[oa]|niñ[oa])… ((\\d|1[0-2]|una?|dos|tres|cuatro|cinco|seis|siete|ocho) (días?|semanas?)|([123]|un|dos|tres) mes(es)?)|recién nacid & fiebre|3[89]\\b|3[89][.,]\\d|40\\b|calentura',
    head: '(cay|caíd|golpe|chichón|pegó) & anticoagul|sintrom|warfarin|xarelto|eliquis / golpe\\w*… cabeza|cayó de cabeza & vomit|dormid|somnolient|confundid|rar[oa]\\b|mare',
    burn: '(cay|quem|ech|derram)\\w*… (agua|aceite|café|sopa|leche) (hirviendo|caliente)|(agua|aceite) hirviendo… (encima|cara|cuerpo)|quem\\w*… (la cara|ampollas|grado|todo el cuerpo)|(ropa|pelo)… (fuego|ardiendo)|(bebé|hij[oa]|niñ[oa])… se quemó',
    bleeding:
      'sangr(a|ando|o)\\b… (mucho|no para|sin parar|abundante)|hemorragia|(para|deja) de sangrar|mucha sangre|sangre… (por tod|no para|a chorros|en todas)|(vomit|escup|tos)\\w*… sangre|(cort|arranc|amput)\\w*… (dedo|mano|brazo|pierna)… (sierra|máquina|sangre|entero)|apuñalad|clav(é|ó)… cuchillo',
    breath:
      'no (puedo|puede)( \\w+)? respirar|me (estoy )?ahog(o|ando)\\b|(se está|está) ahogando|se ahoga|(cuesta|dificultad|falta)… (respirar|el aire)|(me|le) falta (el )?aire|asfixi|labios… (morad|azul)',
  },
  'pt-PT': {
    illnesses:
      'avc|enfartes?|infartos?|derrames?|ataques? \\w+|epilep\\w*|suic[ií]d\\w*|hemorragias?|convuls\\w*|envenenamento',
    notNow:
      'preven\\w+|evitar|reconhecer|quais|riscos?|causas?|antecedentes|há \\S+ (anos?|m[eê]s\\w*)|o que é|(depois|após)( d?[eo])? (um|uma|o|a|seu|meu)|cuidado|gravidez|(no )?ano passado|filmes?|série sobre|novela|livros?|documentário|notícias?|artigo|música',
    harmless:
      '(morr|mort)\\w* de \\w+|(trabalho|calor|stress|estresse|frio|chefe)…matar?(-me| me|ndo)\\w*|(anel|app|aplicação|aplicativo|telemóvel|celular|ecrã|tela|botão|relógio)…(responde|reage)|língua… (inchada|grande)|(serviço|site)…responde|bateu-me o sono|bateu o sono|disponível ou não responde|há \\S+ (dias?|semanas?)',
    poisoned:
      'envenen|overdose|(beb|engol|tom(ou|ei)|comeu|comi)\\w*… (lixívia|água sanitária|veneno|pilha|bateria|detergente|raticida|chumbinho|desinfetante|soda cáustica)\\b|(picad|mordid)\\w*… (cobra|víbora|escorpião) / (beb|engol|tom)\\w*… (comprimidos?|remédios?|medicamentos?) (da|do|de) \\w+ / (comeu|comi|engoliu) & (bagas|cogumelos?|planta) & vomit',
    harmed:
      '(tom|engol)(ei|i|ou|iu)\\b… (todos|toda|muitos|caixa|cartela|frasco|\\d\\d)… ?(comprimidos|remédios|soníferos|calmantes|paracetam|ibuprofeno|rivotril|aspirina)|cort(ei|ou) os (pulsos|braços)',
    selfHarm:
      'suicíd|suicid|(vou|quero|vontade de) (me matar|matar-me|morrer|desaparecer|sumir)|me matar hoje|quer (morrer|matar-se|se matar)|não (quero|quer) (mais )?viver|sem vontade de viver|tirar a (minha )?vida|acabar com a (minha )?vida|fazer mal a mim|me enforcar|enforcar-me|me cortar de novo|não aguento mais viver|vou me (jogar|atirar)|vou atirar-me|ninguém (ia|iria|vai) sentir( a)? minha falta|melhor sem mim|cortar-me|me cortando',
    violence:
      '(bate|bateu|bater|espanc\\w+|estrangul\\w+|ameaç\\w+|esfaque\\w+|viol(a|ou)|agrediu)-(me|nos)|(me|nos) (bate|bateu|batendo|espanc\\w+|estrangul\\w+|enforc(ou|ando)|ameaç\\w+|esfaque\\w+|estupr\\w+|agrediu|agredindo)\\b|(quer|querem|vai|tentou|ameaçou) (me (matar|bater)|matar-me|bater-me)|(fui|foi) (viol|estupr|esfaque|espanc|agredi)|(com|puxou|tem|pegou)( uma?)? (faca|arma|pistola|revólver)\\b(?! (de|na) cozinha)|acabei de ser violada',
    gas: '(cheir\\w*)… gás\\b|(fuga|vazamento|escape) de gás|(vazando|a vazar) gás|gás… (vaza|vazando|escap)|monóxido|deitar gás|perde gás',
    choking: 'engasg|(pres|entalad)\\w* na garganta',
    allergy:
      'anafil|garganta… (inch|fech) / vespa|abelha|pic(ou|ada)|com(i|eu)\\b|remédio|medicamento|vacina|injeção|al[eé]rg & (cara|rosto|lábios?|olhos|boca)… inch|incharam|inchou|respira\\w* mal|(consegue|consigo|custa) respirar|falta de ar',
    seizure:
      'convuls|convulsões|ataques? epil|epilét|epilépt|olhos (revirados|a revirar)|espuma(ndo)? pela boca|(a tremer|tremendo) tod|olhos virados',
    unconscious:
      'inconsciente|desmai|não acorda\\b(?! (à|a|de|durante))|perdeu os sentidos|não (?!me )(reage|responde)\\b(?! (a|ao|às)\\b)|não (está a |está )?respira(r|ndo)?\\b(?! bem)|sem pulso|afogou-se|se afogou|eletrocut|choque elétrico|caiu (na|no|ao) (piscina|rio|água|lago)|(filh[oa]|bebé|bebê|mãe|pai|marido|mulher|avó|avô|ele|ela) (já )?não se (mexe|move)',
    chest:
      'dor\\b… (no|do) (peito|coração)|peito… (dói|doer|doendo)|enfarte|infarto|ataque cardíaco / (aperto|pressão|apertado)… peito|peito… apert & suar|suor|suando|braço|queixo|enjoo|forte|de repente / pálid|braço esquerdo & su(ar|ando|or)',
    stroke:
      'avc\\b|derrame|(boca|cara|rosto)… (torta?|caíd|descaíd|paralis)|não consegue (falar|mexer|mover|levantar)|fala(r|ndo)? (enrolad|arrastad|estranh)|metade do corpo|(braço|perna|lado) (direit|esquerd)\\w*… (dormente|sem força|paralis)|sem sentido|(metade|lado)… paralis|não consegue andar',
    birth:
      '(rebentaram|rompeu|romperam|estourou|rebentou)… (águas?|bolsa)|bolsa (rompeu|estourou)|bebé está a nascer|bebê (tá|está) nascendo / grávid|gravidez & sangr(ar|ando|o)\\b|sangramento|não (o |a )?(sinto|se mexe|mexe)|deixei de sentir|caí\\b|dor… (forte|horrível|insuportável)',
    infant:
      '(beb[ée]|recém.nascid\\w*|filh[oa])… ((\\d|1[0-2]|uma?|dois|duas|três|quatro|cinco|seis|sete|oito) (dias?|semanas?)|([123]|um|dois|três) m[eê]s(es)?)|recém.nascid & febre|3[89]\\b|3[89][.,]\\d|40\\b',
    head: '(cai|caiu|queda|bateu|galo)\\b & anticoagul|varfarin|xarelto|eliquis|marevan|afina o sangue / bateu… cabeça|caiu de cabeça & vomit|sonolent|confus|estranh|tont',
    burn: '(água|óleo|azeite|café|sopa|leite) (a ferver|fervendo|fervente|quente)… (cima|cara|corpo|filh|bebé\\b)|(cai|caiu|entorn|derram|queim)\\w*… (água|óleo|azeite|café|sopa) (a ferver|fervendo|fervente|quente)|queim\\w*… (a cara|o rosto|bolhas|grau|corpo todo)|(roupa|cabelo)… (fogo|arder)|(bebé|filh[oa]|criança)… (queimou-se|se queimou)',
    bleeding:
      'sangr(a|ar|ando|o)\\b… (muito|não para|sem parar)|hemorragia|para de sangrar|muito sangue|sangue… (por todo|por tod|não para|a jorrar|jorrando)|(vomit|cusp|tos)\\w*… sangue|(cort|arranc|amput|decep)\\w*… (dedo|mão|braço|perna)… (serra|máquina|sangue|fora)|esfaquead|espetou… faca|faca (na|no) (perna|barriga|peito|coxa|braço)',
    breath:
      'não (consigo|consegue|tô conseguindo|estou a conseguir)( \\w+)? respirar|(com|tenho|muita) falta de ar|falta.me o ar|sufoc(o|ar|ando)\\b|(dificuldade|custa)\\w*… respirar|lábios… (rox|azu)',
  },
  'ru-RU': {
    illnesses:
      'инсульт\\S*|инфаркт\\S*|эпилеп\\S*|самоубий\\S*|суицид\\S*|отравлени\\S*|приступ\\S*|кровотечени\\S*|судорог\\S*',
    notNow:
      'предотврат\\S*|профилакти\\S*|избежать|предупре\\S*|какие|признак\\S* (инсульта|инфаркта) (какие|что)|риск\\S*|причин\\S*|\\S+ (лет|года?|месяц\\S*) назад|(лет|года?) назад|в прошлом году|что такое|после (инсульта|инфаркта|отравления)|осторожно|беременности|фильм\\S*|сериал\\S*|роман|книг\\S*|стать\\S*|новост\\S*|песн\\S*',
    harmless:
      '(умира|умер|помира|сдох)\\S* (с|со|от) \\S+|до смерти|работа… убивает|(кольцо|приложение|телефон|экран|кнопка|часы|сайт)…(реагирует|отвечает)|судороги…(ног|икр)\\S*|болезн\\S* сердца|бьет (озноб|дрожь)|пал\\S+ ·|сердца и сосудов|при беременности|уже \\S+ (дн|недел)\\S*|\\S+ (день|неделю)( подряд)?$',
    poisoned:
      'отравил|отравлен|передоз|(выпил|проглотил|съел|глотнул|наелся|наелась)\\S*… (хлорк|уксус|яд(а|у|ом)?\\b|отбеливател|белизн|батарейк|порошк|моющ|антифриз|средств\\S* для|крот|кислот|крысин|растворител|доместос)|укусила (змея|гадюка) / (ребенок|малыш|дочк|сын|внук|внучк|дочь)\\S*… (съел|проглотил|выпил|наел)\\S*… (таблет|лекарств) / ягод|гриб|растени & (съел|наел|поел) & рвет|рвота|вырвало',
    harmed:
      '(выпил|проглотил|принял|съел|наглотал)\\S*… (пачк|много|все|горст|упаковк|\\d\\d)\\S*… ?(таблет|снотворн|лекарств|феназепам)|наглотал|(порезал|вскры|перерезал)\\S*… (вен[ыу]|запяст|руки)',
    selfHarm:
      'самоуби|суицид|поконч\\S* с собой|(не|больше не)( \\S+)? (хочу|хочет|хочется) (больше )?жить|(хочу|хочется|хочет) (умереть|сдохнуть|исчезнуть)|(убить|убью|убьет) себя|(повес|вздерн)\\S*сь|незачем жить|наложить на себя руки|режу себя|(прыгну|спрыгну) с|(не могу|больше не могу)( \\S+)? жить|(прыгну|спрыгну)|не могу больше жить|(никто|никому)… (если|когда) (я умру|меня не станет)|без меня (всем )?лучше|режу (себе|себя|руки)',
    violence:
      '(меня|нас|маму|мне)… (бьет(?! озноб)|бьют|избил|избива|ударил|душил|душит|изнасил|угрожа|пырнул|зарез|похитил)|(бьет|избил|избивает|душит|душил|изнасиловал|ударил)\\S* (меня|нас|маму|детей)|(хочет|хотят|грозится|обещает|угрожает|пытался)( \\S+)? (убить|зарезать|задушить)|изнасилова|(мужик|муж|человек|кто-то|парень|сосед)… (с ножом|с пистолетом|с ружьем|с топором)|угрожает…нож|с ножом',
    gas: '(пахнет|воняет|запах)( \\S+)? газ(ом|а)\\b|газом (пахнет|воняет)|утечк\\S* газ|газ… (утечк|идет|травит|шипит)|угарн|угорел',
    choking: 'подавил(ся|ась|ись)|поперхнул\\S*… (дыш|син)|застрял\\S*… горл',
    allergy:
      'анафилак|отек квинке|(горло|язык)… (отек|опух|распух)|отек… горла / оса|осы|пчел|шершень|ужалил|съел|поел|укол|лекарств|таблетк|аллерги & (лицо|губы|глаза|горло|язык)… (опух|отек|распух)|(трудно|тяжело|не могу|не может) дышать|задыха',
    seizure: 'судорог|эпилеп|припадок|глаза закат|пена (изо|из) рта|бьется в конвульс|трясет вс|глаза закат',
    unconscious:
      'без сознания|потерял\\S* сознание|не приходит в себя|не просыпается(?! (ночью|утром))|обморок|не реагирует|(лежит|упал|полу|плохо)… не отвечает|не дышит|не (могу|можем) (разбудить|добудиться)|(нет|без) пульса|утонул|захлебнул|удар\\S* током|(упал|свалил)\\S* в (бассейн|воду|реку|пруд|озеро)|не двигается',
    chest:
      '(боль|болит|боли)\\b… (в груди|сердц|за грудиной)|груд\\S*… (болит|давит|жмет|боль|жжет)|(давит|жмет|жжет|сжимает)… груд|инфаркт|сердечный приступ / бледн|лев\\S* рук & (в поту|холодный пот|потеет|вспотел)',
    stroke:
      'инсульт|(лицо|рот|губ)\\S*… перекос|перекосило|не может говорить|отнял(ась|ись|ся)|половина тела|(рука|нога)… не (двига|шевел|слуша|поднима)|(речь|говорит)… (невнятн|заплета|бессвязн|непонятн)|язык заплетается|(половина|сторона)… (парализ|онемел)|парализовало|несет (бред|чушь)|не может идти',
    birth:
      '(отошли|подтекают) воды|воды отошли|схватки|рожаю|головка (выш|показ) / беременна|(недел|месяц)\\S* беременности & кров(ь|и|ит|отечение|янист\\S*)\\b|(не|перестал) (шевел|чувству|двига)|упала|(сильн|резк|ужасн)\\S* боль|сильно болит',
    infant:
      '(ребен|малыш|дочк|дочер|сын|младен|груднич|новорожд)\\S*… ((\\d|1[0-2]|две|три|четыре|пять|шесть) (дн|недел)\\S*|([123]|один|два|три|полтора) месяц\\S*|месяц\\b)|новорожд & температур\\S* (3[89]|40)|3[89]\\b|3[89][.,]\\d|жар\\b',
    head: '(упал|удар|стукнул|шишк) & варфарин|ксарелто|эликвис|разжижа|антикоагул / (удар|упал|стукнул)\\S*… голов & рвет|рвота|вырвало|тошнит|сонн|засыпает|странн|путает',
    burn: '(кипят|горяч)\\S*… (обварил|обжег|облил|ошпарил|опрокинул|вылил|пролил)|(обварил|ошпарил|опрокинул|облил|вылил)\\S*… (кипят|горяч)|ожог\\S*… (лиц|волдыр|степен|все|большо)|(горит|загорелась) (одежда|на нем|на ней)|обж(ег|ёг)\\S* (горяч|кипят|чаем|кофе|супом)',
    bleeding:
      'кров\\S*… (не останав|хлещ|сильно|фонтан|везде|повсюду)|сильное кровотечение|кровотечение|много крови|(рвота|рвет|кашляет|вырвало)… кров|сильно (идет|течет) кровь|истека\\S* кровью|(отпилил|отрезал|отрубил|оторвал)\\S*… (пал|рук|ног|кист)',
    breath:
      'не (могу|может) (нормально )?(дышать|вдохнуть|вздохнуть)|задыха|(трудно|тяжело|нечем) дышать|удуш|губы… (по)?син|не хватает воздуха',
  },
  'ar-SA': {
    illnesses: 'جلطة|الجلطة|سكتة|السكتة|نوبة|النوبة|أزمة قلبية|صرع|الصرع|انتحار|تسمم|التسمم|شلل|تشنج\\S*',
    notNow:
      'أتجنب|تجنب|الوقاية|أعراض|علامات|أسباب|خطر|قبل \\S+ (سنوات|سنين|سنة|أشهر|شهور)|قبل (سنة|سنتين|شهرين)|العام الماضي|ما (هي|هو)|بعد (ال)?(جلطة|سكتة)|بحذر|السنة (الماضية|اللي (فاتت|راحت))|فيلم|مسلسل|رواية|كتاب|أخبار|مقال|أغنية',
    harmless:
      '(أموت|متت?|ميتة?|بموت|سأموت) (من|في) \\S+|(الخاتم|خاتم|التطبيق|الجوال|الهاتف|الشاشة|الساعة|الزر)…(يستجيب|تستجيب|أستجيب|يرد)|غسول الفم|لسان منتفخ|ضربني البرد|(ال)?زيت الحامل|حامل(ة)? (البطاقة|الشهادة)|من \\S+ (أيام|يوم|أسابيع|أسبوع)|من (يومين|أسبوعين)',
    poisoned:
      'جرعة زائدة|(شرب|ابتلع|بلع|أكل)\\S*… (كلور|الكلور|سم\\b|السم\\b|مبيض|المبيض|مبيد|بطارية|منظف|صابون|ديتول|أسيد|فلاش)|تسمم(?! غذائي)|(لدغ|عض)\\S*… (أفعى|ثعبان|حية|عقرب) / (طفل|ابن|بنت|ولد|حفيد)\\S*… (بلع|ابتلع|أكل|شرب)\\S*… (حبوب|دواء|أدوية) / (أكل|بلع) & نبات|فطر|توت بري & (يستفرغ|يتقيأ|تقيأ|يرجع)',
    harmed:
      '(بلع|ابتلع|أخذ|شرب|أكل)ت?… (علبة|شريط|كل|كثير|\\d\\d)… ?(حبوب|الحبوب|منوم|المنوم|مهدئ|الدواء|دواء)|(حبوب|منوم|دواء)… ((?<!ال)كاملة?|كلها)|(قطع|جرح|شق)ت?… (شرايين|معصم|عروق|يدها بال|يده بال|يدي)|\\d\\d (حبة|حبوب|قرص)',
    selfHarm:
      'انتحار|انتحر|(أقتل|بقتل|يقتل|بيقتل|تقتل|قتل) (نفسي|نفسه|نفسها)|(أريد|أبغى|أبي|ابغا|نفسي|بدي|عايز|عاوز|أتمنى|يريد|تريد) (أن )?(أموت|الموت|يموت|تموت|أختفي)|(لا|ما|مش|مو) (أريد|أبي|أبغى|بدي|عايز|عاوز|ودي)( أن)? (أعيش|العيش|الحياة)|أنهي حياتي|أؤذي نفسي|أشنق نفسي|(برمي|أرمي|بأرمي|سأرمي|بنط|راح أنط) (نفسي|من)|(ما أحد|لا أحد)… (يفتقدني|لو مت)|أحسن بدوني|(أجرح|أقطع) (نفسي|يدي)',
    violence:
      '(زوج|أب|أخ|خطيب|طليق|ابن|رجل|واحد|أحد|صاحب)\\S*… (يضرب|ضرب|خنق|يخنق|يهدد|هدد|طعن|يعتدي|اعتدى|اغتصب)(ني|نا|\\S* علي)|(يضرب|ضرب|خنق|يخنق|يهدد|اغتصب|طعن|خطف)(ني|نا|وني)|(يريد|يبي|يبغى|بده|عايز|يحاول|ناوي|راح)( أن)? (يقتلني|يذبحني|يضربني|قتلي)|يقتلني|اغتصاب|(رجال|رجل|شخص|واحد|أحد)… (سكين|سلاح|مسدس)',
    gas: '(رائحة|ريحة|أشم|نشم)( \\S+)? (ال)?غاز|تسرب\\S*… (ال)?غاز|الغاز… (يتسرب|تسرب|يهرب|مسرب)|أول أكسيد|(يسرب|تسرب|أسرب|يهرب) (ال)?غاز',
    choking: '(شرق|غص)(ت|ان)? ب(?!الريح)\\S+|(علق|عالق|واقف)\\S*… (حلق|بلعوم)',
    allergy:
      '(حساسية مفرطة|صدمة تحسسية)|(حلق|لسان)\\S* (يتورم|تورم|منتفخ|انتفخ|يسد|يقفل|متورم) / لسع|لدغ|نحلة|دبور|أكل|إبرة|دواء|حساسية & (وجه|شفاي?ف?|شفت|عيون|لسان|حلق)\\S* (تورم|يتورم|انتفخ|منتفخ|متورم|ورم)|(يتنفس|أتنفس|تتنفس) بصعوبة|صعوبة… التنفس',
    seizure: 'تشنج(?!…عضل)|يتشنج|نوبة صرع|صرع|(عيونه|عيونها|عيناه) (انقلبت|بيضاء)|رغوة… فم',
    unconscious:
      '(فاقد|فقد|فقدت|فاقدة) الوعي|(مغمى|أغمي|مغمي) علي|(لا|ما|مو|مش|لم)( \\S+)? ?(يستيقظ|تستيقظ|أستيقظ|يصحى|تصحى|أصحى|يستجيب|تستجيب|أستجيب)|(واقع|طايح|الأرض|سقط)\\S*… (ما|ولا|لا) (يرد|ترد|أرد)|(لا|ما|ما عاد|لم يعد) (يتنفس|تتنفس|أتنفس)(?! إلا)|(ما في|لا يوجد|بدون) نبض|(غرق|غرقت|غرقان)\\b|(صعق|صعقت|تكهرب|انكهرب)|(طاح|وقع|سقط) (في|ب)(ال)?(مسبح|ماء|بركة|بحر)|ما (يتحرك|تتحرك|أتحرك)',
    chest:
      '(ألم|وجع|ضغط|نغزة|حرقة) …(في |على |ب)(ال)?(صدر|قلب)|صدر(ي|ه|ها) (يؤلم|يوجع|يعور)|(يؤلمني|يوجعني|يعورني) (صدري|قلبي)|نوبة قلبية|أزمة قلبية|ذبحة|جلطة… القلب / (يد|ذراع)\\S* اليسرى|وجه\\S* (أصفر|شاحب) & يتعرق|تتعرق|عرق بارد',
    stroke:
      'سكتة دماغية|جلطة|شلل|(فم|وجه|ثم)\\S* (مال|مائل|معوج|انحرف|اعوج|ملتوي)|اعوجاج… (الفم|الوجه)|(لا|ما) (يستطيع|تستطيع|يقدر|تقدر|أقدر|أستطيع)( أن)? (الكلام|يتكلم|تتكلم|أتكلم|يحرك|تحرك|أحرك|تحريك|يرفع|ترفع|أرفع)|كلام(ه|ها) (مو|غير|مش|ثقيل)|(نصف|نص) (وجه|جسم)\\S*|مشلول|(يخربط|تخربط|أخربط)|(ما|لا) (تقدر|يقدر|يستطيع|تستطيع|أستطيع)( أن)? (تمشي|يمشي|المشي)',
    birth:
      '(نزل|انفجر)\\S* (ماء|كيس|موية|مية)( \\S+)?|(طلق|انقباضات)… (قوي|كل) / حامل|حبلى & (عندي|معي|أصابني|حدث|بسبب)? ?نزيف|أنزف|تنزف|(نزل|ينزل|نزول)( \\S+)? دم|(لا|ما) (أحس|أشعر|يتحرك)|(سقطت|طحت|وقعت)|ألم (شديد|قوي|فظيع)',
    infant:
      '(رضيع|طفل|مولود|بيبي|ابن|بنت)\\S*… (أيام|يوم|أسبوع|أسبوعين|أسابيع|شهر|شهرين|[123] (أشهر|شهور)|ثلاثة (أشهر|شهور))|مولود|حديث الولادة & 3[89]|40|حمى|سخون',
    head: '(سقط|وقع|طاح|ضرب|ارتطم|خبط) & (مميع|سيولة|وارفارين|مسيل|أسبرين|زاريلتو) / رأس & (سقط|وقع|طاح|ضرب|ارتطم|خبط) & (يتقيأ|تقيأ|يستفرغ|يرجع|نعسان|دايخ|دوخة)',
    burn: '(ماء|موية|مية|زيت|شاي|قهوة) (مغلي|مغلية|حار|حارة|ساخن|يغلي)…(على|وجه|جسم)|(انسكب|انكب|وقع)\\S*… (ماء|زيت|شاي|موية) (مغلي|حار|ساخن)|احترق\\S*… (وجه|جسم|يد|ملابس)|(حروق|حرق)… (وجه|درجة|شديد)|(طفل|ابن|بنت|رضيع)\\S* احترق',
    bleeding:
      '(ينزف|تنزف|أنزف)(?! قليل)|نزيف (حاد|شديد|قوي|لا يتوقف|ما يوقف)|دم كثير|(الدم|دمه|النزيف) (لا|ما|مو) (يتوقف|يوقف|راضي)|(يتقيأ|تتقيأ|أتقيأ|يستفرغ|يرجع|يسعل|يكح)… دم|(قطع|انقطع|بتر)\\S* (إصبع|أصبع|يد|رجل|صابع)',
    breath:
      '(لا|ما|مو|مش|لست)( \\S+)? (أستطيع|يستطيع|تستطيع|أقدر|يقدر|تقدر|قادر)( أن)? (التنفس|أتنفس|يتنفس|تتنفس|اتنفس)|صعوبة… التنفس|ضيق… (ال)?تنفس|اختناق|(يختنق|تختنق|أختنق|بختنق)|(شفايف|شفاه|شفت|وجه)\\S* (زرق|أزرق|ازرق)|(وازرق|ازرق|أزرق) وجهه',
  },
  'th-TH': {
    illnesses:
      '(โรค)?(หลอด|เส้น)เลือด(ใน)?สมอง|หัวใจวาย|หัวใจขาดเลือด|สโตรก|โรคลมชัก|ลมชัก|ฆ่าตัวตาย|อัมพฤกษ์|อัมพาต|หยุดหายใจ',
    notNow:
      'ป้องกัน|มีอะไรบ้าง|คืออะไร|ความเสี่ยง|สาเหตุ|ปีก่อน|ปีที่แล้ว|เดือนก่อน|เคย|ระมัดระวัง|ขณะหลับ|ผู้ป่วย|หนัง(?!สือเดินทาง)|ละคร|ซีรีส์|นิยาย|ข่าว|สารคดี|เพลง',
    harmless:
      'อกหัก…เจ็บ…อก|(หิว|ขำ|เหนื่อย|ง่วง|ร้อน|หนาว|เบื่อ|อาย|งานหนัก)…ตาย|ชักจะ|ลิ้นบวม…(รอยฟัน|น้ำ)|ไม่อยากอยู่(บ้าน|คนเดียว|กับ|ที่|ใน|ใกล้|เฉย)|(แหวน|แอป|โทรศัพท์|หน้าจอ|ปุ่ม)…ไม่ตอบสนอง|ใน(กระเพาะ|ท้อง)|เหมือนถูกแทง|น้ำยามนี้|มา ?[0-9]+ ?(วัน|อาทิตย์|สัปดาห์)',
    poisoned:
      '(กิน|ดื่ม|กลืน)…(ยาพิษ|ยาฆ่า(แมลง|หญ้า)|ยาเบื่อ|น้ำยา(?!บ้วน)|สารพิษ|ผงซักฟอก|ถ่าน(กระดุม|นาฬิกา))|กลืนถ่าน|ได้รับสารพิษ|งู…กัด / (ลูก|เด็ก|หลาน|น้อง)(สาว|ชาย)?(กิน|กลืน)ยา(ของ|ปู่|ย่า|ตา|ยาย|แม่|พ่อ|ความดัน|เบาหวาน) / กิน & เห็ด|ผลไม้ในสวน|ลูกไม้|ใบไม้ & อ้วก|อาเจียน',
    harmed:
      'กินยา…(หมดแผง|ทั้งแผง|หมดขวด|ทั้งขวด|หลายเม็ด|หมดเลย|[1-9][0-9] ?เม็ด)|กินยาเกินขนาด|กรีด(ข้อมือ|แขน|ตัวเอง)|กิน(พารา|ยา)…[1-9][0-9] ?เม็ด',
    selfHarm:
      'ฆ่าตัวตาย|อยากตาย|ไม่อยากอยู่|ไม่อยากมีชีวิต|จบชีวิต|อยากหายไปจาก|ทำร้ายตัวเอง|ผูกคอ|กระโดดตึก|จะ(กระ)?โดด(สะพาน|ตึก|น้ำ)|ไม่อยากมีลมหายใจ|ถ้า(ฉัน|หนู|ผม|เรา)ตาย|ไม่มี(ฉัน|หนู|ผม)…ดีกว่า',
    violence:
      '(ผัว|สามี|แฟน|พ่อ|แม่|เมีย|พี่|เขา|มัน|ลูก)…(ตบ|ตี|ทำร้าย|ซ้อม|เตะ|ต่อย|กระทืบ)(?!ลังกา|เทนนิส|แบด|กลอง|ราคา|ความ|ตัวเอง)…(ฉัน|หนู|เรา|ผม|แม่|ช่วย|อีก|ตลอด)|(โดน|ถูก)(ผัว|สามี|แฟน|พ่อ|เขา)?(ตบ|ตี|ซ้อม|ทำร้าย|แทง|ข่มขืน|ล่วงละเมิด|ลักพาตัว|ขู่ฆ่า|บีบคอ)|(จะ|ขู่|พยายาม)ฆ่า(ฉัน|หนู|ผม|เรา|แม่|กัน)|บีบคอ|ข่มขืน|(ถือ|มี|ควง|ชัก)(มีด|ปืน)…(หน้า|ใน|จะ|ขู่|บ้าน|ไล่)|(เอา|ใช้)(มีด|ปืน)…(ขู่|จ่อ|แทง|ไล่)',
    gas: '(ได้)?กลิ่น(แก๊ส|แก๊ซ|ก๊าซ)|(แก๊ส|แก๊ซ|ก๊าซ)(หุงต้ม)?รั่ว|คาร์บอนมอนอกไซด์|เตาถ่านในห้อง',
    choking: 'ติดคอ|สำลัก',
    allergy:
      '(คอ|ลิ้น|ปาก)บวม|แพ้(ยา|อาหาร)?รุนแรง(มาก|ช่วย)|ช็อก…แพ้ / ผึ้ง|ต่อต่อย|แตน|ฉีดยา|กิน|แพ้ & หน้าบวม|ตาบวม|หายใจ(ลำบาก|ไม่)',
    seizure: 'ชัก(เกร็ง|กระตุก|ตา|ไม่หยุด)|อาการชัก|ลมชัก|(กำลัง|ไข้|แล้ว)ชัก|(ลูก|เขา|เธอ|แม่|พ่อ)ชัก|ตาเหลือก',
    unconscious:
      'หมดสติ|ไม่ได้สติ|ไม่รู้สึกตัว|ไม่ตอบสนอง|เป็นลม|(ปลุก|เรียก)ไม่(ตื่น|รู้)|สลบ|ไม่หายใจ|หยุดหายใจ|หัวใจหยุดเต้น|จมน้ำ|ไฟ(ฟ้า)?(ดูด|ช็อต)|ตก(สระ|น้ำ|คลอง)|ไม่ขยับเลย',
    chest:
      'เจ็บ.{0,4}(หน้าอก|อก)|ปวด.{0,6}(หน้าอก|กลางอก)|หัวใจวาย|หัวใจขาดเลือด / แน่น(หน้า)?อก & เหงื่อ|หายใจไม่|หอบ|ร้าว|มาก|หน้ามืด|ช่วยด้วย / หน้าซีด|แขนซ้าย & เหงื่อ',
    stroke:
      '(หลอด|เส้น)เลือด(ใน)?สมอง|(ปาก|หน้า)เบี้ยว|พูดไม่ชัด|ลิ้นแข็ง|ครึ่งซีก|แขนขา(อ่อนแรง|ไม่มีแรง)|(แขน|ขา|มือ).{0,6}(ซ้าย|ขวา|ข้างเดียว|ข้างหนึ่ง).{0,8}(อ่อนแรง|ไม่มีแรง|ขยับไม่ได้|(ยก)?ไม่ขึ้น)|อัมพฤกษ์|อัมพาต|สโตรก|พูดไม่รู้เรื่อง',
    birth:
      'น้ำ(คร่ำ)?เดิน|น้ำคร่ำแตก|ตกเลือด|หัวเด็กออก / ท้อง(อยู่|ได้| ?[0-9]+|แก่|อ่อน)|ครรภ์|คนท้อง & เลือด(ไหล|ออก)|(ลูก|เด็ก)ไม่(ดิ้น|ค่อยดิ้น)|ปวดท้องมาก|ล้ม|ตกบันได',
    infant:
      '(ลูก|ทารก|เบบี้|น้อง)…([0-9]+ ?วัน|(หนึ่ง|สอง|สาม|[123]) ?เดือน|เดือนเดียว|สัปดาห์|อาทิตย์)|แรกเกิด|ทารก & ไข้|ตัวร้อน…(3[89]|40)|3[89] ?องศา',
    head: 'ล้ม|หัว(ฟาด|กระแทก|แตก|โน)|ตก(บันได|เตียง) & ละลายลิ่มเลือด|วาร์ฟาริน|ยาต้าน(การแข็ง|เกล็ด) / หัว(ฟาด|กระแทก|แตก|โขก) & อาเจียน|อ้วก|ซึม|ง่วง|งง',
    burn: '(น้ำร้อน|น้ำเดือด|น้ำมัน)(ลวก|หก|ราด|กระเด็น)…(ลูก|ตัว|หน้า|ทั้ง|พอง)|ไฟ(ลวก|ไหม้)(หน้า|ตัว|เสื้อ)|(กาแฟ|ชา|ซุป|แกง|น้ำ)ร้อน(ลวก|หก)|ร้อนลวก',
    bleeding:
      'เลือด(ไหล|ออก).{0,4}(มาก|เยอะ)|เลือด(กำเดา)?(ไหล|ออก)…ไม่หยุด|เสียเลือด|(อาเจียน|อ้วก|ไอ)เป็นเลือด|ถ่ายเป็นเลือด…(มาก|เยอะ|สด)|ถ่าย…ดำ…(หน้ามืด|เวียน)|(นิ้ว|มือ|แขน|ขา)(ขาด|เกือบขาด)|เลือดพุ่ง|มีด(ปัก|แทง)',
    breath: 'หายใจไม่(ออก|ได้|ทัน)|หายใจลำบาก|(หน้า|ปาก)เขียว|หอบ.{0,8}(มาก|ไม่ช่วย|ไม่หาย|หนัก)',
  },
  'vi-VN': {
    illnesses: 'đột qu(ỵ|ị)|tai biến|nhồi máu( cơ tim)?|động kinh|tự tử|tự sát|ngộ độc|co giật|băng huyết',
    notNow:
      'phòng( ngừa)?|ngừa|tránh|nguy cơ|dấu hiệu|nguyên nhân|là gì|\\S+ (năm|tháng) trước|năm ngoái|từng bị|sau khi bị|chữa|trị|người bị|thận trọng|phim|tiểu thuyết|sách|báo|tin tức|bài viết|bài hát',
    harmless:
      '(mệt|đói|khát|nóng|lạnh|cười|thèm|buồn ngủ) (muốn )?chết|tự tử (giảm|tăng|tập|làm|học|ăn)|(nhẫn|ứng dụng|app|điện thoại|màn hình|nút)…phản ứng|\\S+ (ngày|tuần) (nay|rồi)',
    poisoned:
      'ngộ độc(?! thực phẩm)|uống.{0,6} (thuốc (sâu|trừ sâu|chuột|tẩy|diệt cỏ)|nước (tẩy|rửa chén|rửa bồn|javel|thông cống)|axit|dầu hỏa)|quá liều(?! trình)|nuốt (phải )?pin|(uống|nuốt) nhầm|rắn (độc )?cắn / (con|cháu|bé)…(uống|nuốt|ăn) (phải )?thuốc (của|huyết áp|tiểu đường|người lớn) / ăn & nấm|quả lạ|lá lạ|lá ngón & nôn|ói',
    harmed:
      'uống (nhiều|hết|cả|quá nhiều|\\d\\d)…(vỉ|lọ|viên|thuốc)…(ngủ|thuốc|rồi)|(rạch|cắt|cứa) (cổ )?tay(?! áo)',
    selfHarm:
      'tự sát|(muốn|định|đòi|vừa|nghĩ đến|sẽ) tự tử|muốn (chết|biến mất mãi)|không (còn )?(muốn|thiết) sống|chán sống|kết thúc cuộc đời|làm hại chính mình|muốn (làm hại|làm đau) bản thân|treo cổ|nhảy (lầu|cầu)|nhảy (cầu|lầu|sông)|tôi chết (đi )?(cũng )?(chẳng|không) ai|không có (tôi|em) thì tốt hơn',
    violence:
      '(chồng|vợ|bố|ba|cha|mẹ|bạn trai|người yêu|anh ta|hắn|nó|con trai)…(đánh|đập|bóp cổ|tát|đâm|dọa giết|hành hung|đuổi chém) (tôi|em|con|mẹ|mình|chị)|bị…(đánh đập|hành hung|hiếp dâm|cưỡng hiếp|xâm hại|bắt cóc|đâm|chém|bạo hành)|(muốn|định|dọa|đòi|sẽ) giết (tôi|em|con|mẹ|mình|cả)|bóp cổ|hiếp dâm|cầm (dao|súng|búa)…(cửa|nhà|dọa|đuổi|đòi)|(bố|ba|chồng|mẹ|anh|hắn) (hay |lại |đang )?đánh (chúng|tụi|bọn|tôi|em|con)|(dí|kề|cầm) dao',
    gas: '(mùi|ngửi thấy) (khí )?(gas|ga)|(rò rỉ|rò|xì|hở) (khí )?(gas|ga)|(gas|ga) (bị )?(rò|xì|hở)|khí độc|ngạt khí|đốt than trong phòng',
    choking: 'hóc (dị vật|xương|thức ăn|hạt|kẹo|thạch)|(mắc|nghẹn)…(cổ|họng)…(thở|tím)',
    allergy:
      'sốc phản vệ|phù (lưỡi|họng|thanh quản)|sưng (họng|lưỡi) (khó thở|không thở) / ong (đốt|chích)|ăn|tiêm|uống thuốc|dị ứng & sưng (mặt|môi|mắt|họng|lưỡi|vù)|(mặt|môi|mắt|họng|lưỡi) sưng|khó thở',
    seizure: 'co giật(?! (được|máy|khô|tay))|động kinh|trợn mắt|sùi bọt mép|run toàn thân|mắt trợn( ngược)?',
    unconscious:
      'bất tỉnh(?! năng)|ngất (xỉu|đi|rồi)|(bị|vừa) ngất|hôn mê|(gọi|lay) (mãi )?không (tỉnh|dậy|trả lời)|mất ý thức|không phản ứng|lả đi|(ngừng|ngưng|không còn) thở(?! khi ngủ)|(ngừng|ngưng) tim|đuối nước|điện giật|rơi xuống (bể|hồ|ao|sông|nước)|không (cử động|nhúc nhích)',
    chest:
      'đau.{0,6} (ngực|tim)(?! (hiểu|kiếm|được|thấy|mua|bác))|thắt ngực|nhồi máu / tức ngực & mồ hôi|khó thở|không thở|lan|tay trái|dữ dội|choáng|cứu / (mặt )?tái|tay trái & vã mồ hôi|mồ hôi',
    stroke:
      'đột qu(ỵ|ị)|tai biến|méo (miệng|mồm|mặt)|(liệt|yếu|tê) nửa người|(đột nhiên|tự nhiên|tự dưng|bỗng) .{0,10}(nói (ngọng|đớ|líu)|không nói được)|không (cử động|nhấc|giơ|nâng) (được )?(tay|chân)|liệt (một|nửa) (bên|mặt)|nói (linh tinh|lảm nhảm|không rõ)|không đi được',
    birth:
      'vỡ ối|ra nước ối|băng huyết|sắp đẻ|đẻ rơi / mang thai|bầu|thai & ra (máu|huyết)|chảy máu|(không|chưa|ít) (thấy )?(con|em bé|bé|thai)? ?(đạp|máy)|đau bụng dữ dội|bị ngã',
    infant:
      '(bé|con|cháu)…(([123]|một|hai|ba) tháng( tuổi)?|tuần tuổi|\\d+ (ngày|tuần))|sơ sinh & sốt|3[89]|40 độ',
    head: '(bị )?ngã|té|đập đầu|sưng đầu & chống đông|loãng máu|warfarin|sintrom|xarelto / (đập|va|chấn thương)…đầu & nôn|ói|lơ mơ|buồn ngủ|lẫn',
    burn: 'bỏng (nước sôi|cà phê|canh|cháo|dầu|nặng|mặt|toàn thân|cả)|(nước sôi|dầu sôi|nước nóng) (đổ|dội|bắn)|quần áo (bốc|bắt) cháy',
    bleeding:
      'chảy máu.{0,8} (nhiều|không (ngừng|cầm))|máu… (không (ngừng|cầm|dừng)|khắp nơi|phun)|máu chảy nhiều|(nôn|ói|ho) ra máu|mất nhiều máu|đứt (lìa )?(ngón|tay|chân|bàn)',
    breath:
      'không thở (được|nổi)|thở không (được|nổi|ra)|không thể thở|khó thở|ngạt thở|nghẹt thở|tím tái|môi tím',
  },
  'id-ID': {
    illnesses: 'stroke|serangan jantung|epilepsi|ayan|bunuh diri|keracunan|kejang( demam)?',
    notNow:
      'mencegah|pencegahan|menghindari|gejala|tanda|risiko|penyebab|apa itu|\\S+ (tahun|bulan) (yang )?lalu|tahun lalu|dulu|setelah (kena|terkena)|penderita|riwayat|hati-hati|film|drama|novel|buku|berita|artikel|dokumenter|lagu',
    harmless:
      '(lapar|laper|haus|capek|lelah|ngantuk|malu|bosan|ngakak|ketawa|tertawa|kangen|kepanasan|kedinginan)( \\w+){0,2} (mati|mau mati)|(cincin|aplikasi|hp|ponsel|layar|tombol)…respon\\w*|tidak sadar (sudah|kalau|bahwa)|seperti ditusuk|lidah… bengkak|(sudah|udah) \\S+ (hari|minggu)',
    poisoned:
      'keracunan(?! makanan)|(minum|menelan|tertelan|nelen|makan)\\w*… (racun|pemutih|pestisida|baygon|baterai|sabun cuci|pembersih|bayclin|minyak tanah|detergen|deterjen|thinner)|overdosis|(digigit|dipatuk) ular / (anak|bayi|cucu|balita|adik)\\w*… (menelan|minum|nelen|makan|tertelan) obat (nenek|kakek|ibu|bapak|ayah|orang|darah) / makan & buah liar|jamur|beri|daun & muntah',
    harmed:
      '(minum|menelan|nelen|telan)… (semua|banyak|sebotol|satu strip|\\d\\d)( \\w+)? ?(obat|pil|butir|tablet)|(nyayat|menyayat|sayat|potong|iris)\\w* (tangan|nadi|pergelangan)|(minum|telan|nelen) \\d\\d (paracetamol|parasetamol|panadol|bodrex|butir|pil|tablet)|(nyilet|menyilet|silet)\\w* tangan',
    selfHarm:
      '(?<!(dia|suami|pacar|orang) (mau|ingin) )bunuh diri|(ingin|mau|pengen|pingin) mati|(tidak|gak|nggak|ga|ngga|tak) (mau|ingin|pengen) hidup|capek hidup|mengakhiri hidup|gantung diri|(ingin|mau) menghilang selamanya|(melukai|menyakiti) diri|(gak|tidak|ga|nggak|udah gak) (kuat|sanggup|tahan)( lagi)? hidup|(mau|akan) (lompat|loncat|terjun) dari|(kalau|kalo) (aku|saya|gue) mati|lebih baik tanpa (aku|saya)',
    violence:
      '(suami|istri|pacar|bapak|ayah|ibu|mantan|kakak|dia|anak|orang)\\w*( \\w+)? (memukul|mukul|pukul|gebuk|menampar|nampar|mencekik|nyekik|menendang|mengancam|ngancam|menusuk|memperkosa|menyiksa)\\w* (saya|aku|gue|kami|ibu|anak)|(di(pukul|gebuk|cekik|perkosa|tusuk|aniaya|siksa|culik|lecehkan|ancam))|(mau|ingin|akan|coba) (bunuh|membunuh|ngebunuh) (saya|aku|gue|kami|ibu)|kdrt|(bawa|pegang|pakai)… (pisau|golok|pistol|parang|celurit)',
    gas: '(bau|tercium|cium)\\w* gas|gas\\w*( \\w+)? bocor|(kebocoran|bocor) gas|tabung gas… (bocor|desis|mendesis)|karbon monoksida',
    choking: 'tersedak|keselek|kesedak|(nyangkut|tersangkut|nyangkut)… (tenggorokan|leher)',
    allergy:
      'anafilak|(tenggorokan|bibir)\\w*… (bengkak|menutup)|alergi (parah|berat) / (disengat|tersengat|sengat)|lebah|tawon|makan|suntik|obat|alergi & (muka|wajah|bibir|mata|lidah)\\w* (bengkak|membengkak)|(susah|sulit|sesak) (ber)?na[pf]as',
    seizure:
      'kejang|epilepsi\\w*… (kambuh|kumat)|ayan… (kambuh|kumat)|mulut\\w* berbusa|mata\\w* (terbalik|mendelik)|gemetar(an)? semua|mata\\w* ke atas',
    unconscious:
      'pingsan|(tidak|tak|gak|ga|nggak) (sadar|merespon|merespons|responsif)\\b|hilang kesadaran|(tidak|gak|ga|nggak) (bangun.bangun|bisa dibangunkan)|(lemas|lemes)… (gak|tidak|ga) bangun|(tergeletak|jatuh|lantai)… (gak|tidak|ga|nggak) (jawab|menjawab|bangun)|(tidak|gak|ga|nggak|tak) (ber)?na[pf]as|(tidak|gak) ada nadi|(?<!pun )tenggelam|(kesetrum|tersetrum)|(jatuh|kecemplung|tercebur) ke (kolam|sungai|air|sumur)|(gak|tidak|ga|nggak) gerak',
    chest:
      '(nyeri|sakit)\\w*… dada\\b|dada\\w* (\\w+ ){0,2}(sakit|nyeri)(?! dan penuh)|serangan jantung / dada\\w*… (tertekan|ditekan|sesak|berat) & keringat|lengan kiri|tangan kiri|rahang|mual|banget|mendadak / pucat|tangan kiri|lengan kiri & keringat',
    stroke:
      '(kena|terkena|serangan|seperti|kayak|kayaknya) stroke|(mulut|wajah|muka|bibir)\\w* (mencong|miring|turun|perot)|(bicara|ngomong)\\w* (pelo|cadel|gak jelas|tidak jelas)|lumpuh (sebelah|separuh)|(gak|tidak|ga|nggak) bisa (gerak|menggerak|angkat|mengangkat|ngomong|bicara)|(separuh|sebelah)… (lumpuh|mati rasa)|(ngomong|bicara)\\w* (ngaco|ngawur)|(gak|tidak|ga|nggak) bisa jalan\\b',
    birth:
      'ketuban( \\w+)? (pecah|rembes)|ketuban|(bayi|kepala)\\w* sudah keluar / hamil|kandungan & (keluar|ngeluarin|ada) darah|(ber|pen)darah|perdarahan|(tidak|gak|ga|nggak) (ber)?(gerak|terasa)|jatuh|sakit perut (hebat|banget|sekali)',
    infant:
      '(bayi|anak|adik)\\w*… (([123]|satu|dua|tiga) bulan|(\\d+|dua|tiga|empat|lima|enam) (hari|minggu))|baru lahir & demam|panas|3[89]\\b|3[89][.,]\\d|40\\b',
    head: '(jatuh|terjatuh|terpeleset|terbentur|kebentur|benjol) & pengencer darah|warfarin|xarelto|simarc / kepala\\w* (terbentur|kebentur|kepentok)|(terbentur|kebentur) kepala & muntah|ngantuk|mengantuk|linglung|bingung',
    burn: '(kesiram|tersiram|ketumpahan|kena) (air|minyak|kuah|kopi) (panas|mendidih)|luka bakar|(muka|wajah|badan|baju)\\w* (terbakar(?! matahari)|kebakar)',
    bleeding:
      '(?<!tekanan )darah\\w*… (tidak|gak|tak|ga|nggak) (mau )?(berhenti|berenti)|banyak darah|darah di mana.mana|muntah darah|batuk darah|(pen|per)darahan (hebat|banyak|parah)|(jari|tangan|kaki)\\w* (putus|terpotong|kepotong)|darah\\w* (muncrat|mengucur|ngocor)|(ketusuk|tertusuk) pisau',
    breath:
      '(tidak|gak|ga|nggak|ngga|tak|susah|sulit)( bisa)? (ber)?na[pf]as|sesak na[pf]as|bibir\\w* (mem)?biru|asma\\w*… (parah|gak mempan|tidak mempan|kambuh)',
  },
} satisfies Partial<Record<LanguageTag, Signs>>;
