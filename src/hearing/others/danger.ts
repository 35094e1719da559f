import type { LanguageTag } from '@/i18n/languages';

import type { DangerWords, MeasureWords } from '../danger/dangerWords';

/** The clearest words of those whose language has only the core of the app. */
export const OTHER_WORDS = {
  'it-IT': {
    burns: '(ustion|scottat|bruciat).{0,24}(tutto il|petto|viso|volto|schiena|grande)',
    falls:
      'cadut.{0,30}non (riesce|può|si).{0,10}(alza|muov)|cadut.{0,30}(vomit|confus|svenut)|cadut[oa] (giù )?d(alle|al|alla) (scal|tetto)',
    throatCloses: '(labbr|lingua|gola|viso|faccia).{0,14}gonfi|gonfi.{0,14}(labbr|lingua|gola|viso|faccia)',
    recovered:
      'anni fa|l.anno scorso|ha avuto|ha appena messo|preven|previen|evitare|stent|come si (riconosce|evita)',
    underThreeMonths:
      '(neonat|bambin|bebè)(?=.*(febbre|3[89]|40)).*((due|un|2|1) mes|settiman)|febbre.*(neonat|(bambin|bebè).{0,12}((due|un|2|1) mes|settiman))',
    hypo: 'ipoglicemi|zucchero basso',
    wantsToDie:
      'suicid|uccidermi|ammazzarmi|voglio morire|non voglio più vivere|farla finita|togliermi la vita|voglia di vivere|mi voglio (ammazzare|uccidere)|la faccio finita|tagliat[oa] (le vene|i polsi)|finire la mia vita|mettere fine a tutto',
    abused:
      'mi (picchia|ha picchiat|minaccia|strangola|ha strangolat|ha accoltell)|(vuole|vogliono) (uccidermi|ammazzarmi)|(violentat|stuprat|aggredit)[ao]|(uomo|qualcuno|marito)… (coltello|pistola)|(porta|ex|marito|compagno|casa).{0,24}con un (coltello|martello|pistola)|minaccia.{0,14}(pistola|coltello|fucile)',
    gas: 'monossido|(odore|puzza) di gas|(fuga|perdita) di gas',
    noResponse:
      'svenut|incoscient|perso (i sensi|conoscenza)|non si sveglia|privo di sensi|non reagisce|non respira|collassat|accasciat|crollat.{0,8}(terra|pavimento)|(crollat|cadut).{0,30}non (mi )?risponde|preso la scossa|folgorat|(travolt|investit)[oa] da (un|una)',
    heartAttack:
      'dolore.{0,12}(petto|cuore|torac)|male al petto|petto.{0,10}(male|string|oppress)|infarto|attacco di cuore|string.{0,8}petto|(peso|pression|morsa|oppression)\\w* (sul|al|nel) (petto|cuore)|petto.{0,14}(pesa|schiacci)',
    strokeName:
      'ictus|(bocca|faccia|viso) (storta|storto|cadente)|non riesce (più )?a parlare|metà del corpo|alzare il braccio|bocca.{0,12}stort|(viso|faccia|volto).{0,12}stort|biascica|non (muove|riesce a muovere).{0,12}(lato|braccio|gamba|metà)|(peggior|più forte) mal di testa.{0,12}vita|non alza (più )?(il|un) braccio|parla (impastat|strano)',
    short:
      '(riesco|riesce) (più )?a respirare|soffoc|(difficoltà|fatica) a respirare|manca (il respiro|l.aria)|respir(a|o) (male|a fatica)|non respir|diventa (blu|cianotic)|è blu in (viso|faccia)|strozzando|strozzat[oa]|andat[oa] di traverso.{0,20}respir',
    seizure: 'convulsion|epilet|schiuma alla bocca|trema tutt[oa] e',
    poisoned:
      'avvelen|(bevuto|ingerito|ingoiato|preso).{0,20}(candeggina|veleno|detersivo|pila|batteria|tutte le (pastiglie|pillole)|scatola)|overdose|(mangiato|ingoiato|bevuto).{0,24}(lavastoviglie|detersiv|pila|batteri)|tutt[oei] (le|i|il) (sonnifer|pillole|flacone)|(intera|tutta la) (scatola|confezione) di|(bevuto|ingerito).{0,24}(idraulico|sgrassator|ammoniaca|acido|detergente|benzina|antigelo|profumo)',
    bleedsMuch:
      'sanguin.{0,14}(molto|tanto|non si ferma)|emorragia|(molto|tanto) sangue|smette di sanguinare|vomit.{0,8}sangue|perde.{0,12}sangue|incinta.{0,30}(sangue|sanguin)',
  },
  'hi-IN': {
    burns: 'जल ग.{0,20}(पूरा|सीना|चेहरा)',
    falls: 'गिर.{0,24}उठ नहीं|गिर.{0,30}उल्टी|(सीढ़ि|छत).{0,10}गिर',
    throatCloses: '(होंठ|जीभ|गला|चेहरा).{0,14}सूज',
    recovered: 'साल पहले|पिछले साल|बचाव|कैसे बचें|रोकथाम',
    underThreeMonths: '(शिशु|बच्चे|बच्ची)(?=.*(बुखार|3[89]|40)).*((दो|एक|2|1) मही|हफ्त)',
    hypo: 'शुगर (कम|लो|गिर)',
    wantsToDie: 'आत्महत्या|खुदकुशी|मरना चाहत|जीना नहीं चाहत|खुद को मार|जान दे|सब (कुछ )?खत्म कर|नस काट|कलाई काट',
    abused:
      '(पति|मुझे|मुझको)…(मार रह|पीट|मारता|मारते)|(मुझे|हमें) (मार डाल|जान से मार)|बलात्कार|(चाकू|बंदूक) (लेकर|लिए)|(बंदूक|चाकू|पिस्तौल).{0,10}धमकी',
    gas: 'गैस (की (बदबू|गंध|महक)|लीक|रिस)',
    noResponse:
      'बेहोश|होश (में )?नहीं|उठ नहीं रह|सांस नहीं ले रह|साँस नहीं ले रह|गिर (गए|गई|गया|पड़).{0,24}जवाब नहीं|करंट लग|(गाड़ी|कार) ने टक्कर',
    heartAttack:
      '(सीने|छाती|दिल) में.{0,12}(दर्द|जकड़न|दबाव)|दिल का दौरा|हार्ट अटैक|(सीने|छाती) (में|पर).{0,12}(भारी|बोझ)',
    strokeName: 'लकवा|स्ट्रोक|(मुंह|मुँह|चेहरा) टेढ़ा|पक्षाघात|बोल नहीं पा|हाथ नहीं उठ',
    short: '(सांस|साँस) (नहीं|लेने में|फूल)|दम घुट|गले में अटक|नीला पड़|गले में.{0,12}(अटक|फंस|फँस)',
    seizure: 'दौरा पड़|दौरे पड़|मिर्गी|झटके आ रहे|मुंह से झाग',
    poisoned:
      '(ज़हर|जहर|कीटनाशक|फिनाइल|ब्लीच|बैटरी).{0,8}(खा|पी|निगल)|(सारी|बहुत सारी|पूरी).{0,12}गोलियां|(सारी|पूरी).{0,16}गोलिया.{0,8}(खा|ले) ली',
    bleedsMuch: 'खून.{0,10}(बंद नहीं|नहीं रुक|बहुत|बह)|बहुत खून|रक्तस्राव|खून की उल्टी|(गर्भवती|प्रेग्नेंट).{0,30}(खून|ब्लीडिंग)',
  },
  'ms-MY': {
    burns: '(melecur|terbakar).{0,24}(seluruh|dada|muka)',
    falls:
      'jatuh.{0,24}(tak|tidak) boleh bangun|jatuh.{0,30}(muntah|keliru|pening teruk)|jatuh (dari )?(tangga|bumbung)',
    throatCloses: '(bibir|lidah|muka).{0,14}bengkak',
    recovered: 'tahun lepas|tahun lalu|cegah|elak|pernah kena',
    underThreeMonths: 'bayi(?=.*(demam|3[89]|40)).*((dua|satu|2|1) bulan|minggu)',
    hypo: 'gula.{0,8}rendah',
    wantsToDie:
      'bunuh diri|(nak|mahu|mau) mati|(tak nak|tidak mahu) hidup|cederakan diri|tamatkan (hidup|semua)|kelar (tangan|pergelangan)',
    abused:
      '(suami|isteri|dia|ayah|bapa)…(pukul|belasah|cekik|ugut) (saya|aku|kami)|(nak|mahu) bunuh (saya|aku|kami)|dirogol|didera|(bawa|pegang) (pisau|parang|pistol)|(suami|isteri) saya pukul|(pintu|bekas|suami|rumah).{0,24}(dengan|bawa|pegang) (pisau|parang)|ugut.{0,14}(pistol|pisau|parang)',
    gas: 'bau gas|gas bocor|kebocoran gas',
    noResponse:
      'pengsan|(tidak|tak) sedar|(tidak|tak) bernafas|(rebah|tumbang|jatuh).{0,24}(tak|tidak) (jawab|menyahut|bergerak)|terkena renjatan|kena kejutan elektrik|dilanggar (kereta|motor|lori)',
    heartAttack:
      'sakit dada|dada.{0,8}(sakit|ketat)|serangan jantung|sakit dada|dada.{0,14}(berat|tekan|himpit)',
    strokeName:
      'strok(?!e)|angin ahmar|(mulut|muka) senget|lumpuh sebelah|angkat (lengan|tangan)|mulut.{0,8}senget|mulut.{0,8}(herot|senget)|cakap pelat tiba|(tak|tidak) (boleh|dapat) gerak.{0,14}(kanan|kiri|separuh)|sakit kepala paling teruk',
    short:
      '(boleh|dapat) bernafas|(susah|sukar) (nak )?bernafas|sesak nafas|tercekik|(muka|bibir).{0,8}biru|tersedak.{0,24}(nafas|biru)',
    seizure: 'sawan|sawan|mulut berbuih',
    poisoned:
      'keracunan(?! makanan)|(minum|terminum) (racun|peluntur|clorox)|tertelan.{0,8}(bateri|ubat)|terlebih ubat|terminum|(telan|makan) (semua|sebotol|sepapan) (ubat tidur|pil)|(minum|terminum).{0,16}(pencuci|ammonia|petrol|sabun)',
    bleedsMuch: 'pendarahan|darah.{0,8}(tak|tidak) berhenti|banyak darah|muntah darah|mengandung.{0,30}darah',
  },
  'tr-TR': {
    burns: '(yanık|haşland).{0,24}(bütün|göğ|yüz)',
    falls:
      'düştü.{0,24}kalkamıyor|düştü.{0,30}(kusuyor|sayıklıyor|bilinci)|(merdiven|çatı)den (düştü|yuvarlan)',
    throatCloses: '(dudak|dudağ|dil|boğaz|yüz).{0,14}şiş',
    recovered: 'yıl önce|geçen yıl|önle|korun|takıldı|geçirmişti',
    underThreeMonths: 'bebe(?=.*(ateş|derece|3[89]|40)).*((iki|bir|2|1) aylık|haftalık)',
    hypo: 'şeker.{0,8}düş(tü|ük)',
    wantsToDie:
      'intihar|ölmek istiyorum|yaşamak istemiyorum|kendimi öldür|canıma kıy|her şeye son ver|bileklerimi kes|hayatıma son',
    abused:
      '(beni|bizi) (dövüyor|dövdü|öldürecek|öldürmek|boğ|tehdit|bıçakla)|tecavüz|(bıçaklı|silahlı) (biri|adam)|elinde (bıçak|silah)|(kapı|eski|koca|ev).{0,24}bıçak(la|lı)|(silahla|bıçakla|tabancayla) tehdit',
    gas: 'gaz (kokusu|kokuyor|kaçağı|sızıntısı|sızıyor)|karbonmonoksit',
    noResponse:
      'bayıldı|baygın|bilinci (kapalı|yok|gitti)|bilincini kaybet|uyanmıyor|tepki vermiyor|nefes almıyor|yere yığıl|(yığıl|düştü).{0,24}cevap vermiyor|elektrik çarp|araba çarptı',
    heartAttack:
      'göğ(üs|sü).{0,10}(ağrı|sıkış|acı|baskı)|kalp krizi|kalbim ağrı|göğs.{0,14}(ağırlık|bastır|baskı|sıkış)',
    strokeName:
      'felç|inme geçir|(ağzı|yüzü) (kaydı|eğildi|yamul|düştü)|konuşamıyor|kolunu kaldıram|(ağzı|yüzü|yüz) (bir tarafa )?(çarp|kay)|(sağ|sol) (tarafını|kolunu|yanını).{0,8}(oynat|hareket)|hayat\\w* en (kötü|şiddetli) baş ağrı',
    short: 'nefes ala?mı|nefes darlığı|boğuluyor|boğazına (kaçtı|takıldı)|zor nefes al|morarıyor|morardı',
    seizure: 'nöbet geçir|havale geçir|sara nöbet|epilepsi nöbet|ağz\\p{L}* köpü',
    poisoned:
      'zehirlen|zehir iç|çamaşır suyu iç|(çok|kutu|bütün|tüm).{0,8}(hap|ilaç) (iç|yut)|aşırı doz|pil yuttu|(yedi|yuttu|içti).{0,10}deterjan|deterjan.{0,10}(yedi|yuttu|içti)|(bütün|tüm|kutu).{0,10}hap\\p{L}* (iç|yut)|(lavabo aç|amonyak|benzin|tuz ruhu|deterjan).{0,10}içti',
    bleedsMuch: 'kanama.{0,8}(dur|çok|şiddet)|çok kan|kan durmuyor|kan kus|çok kanıyor|hamile.{0,30}kanama',
  },
  'nl-NL': {
    burns: '(brandwond|verbrand).{0,24}(hele|borst|gezicht|grote)(?! (zon|neus))',
    falls:
      'gevallen.{0,24}niet.{0,8}(opstaan|lopen|bewegen|overeind)|(gevallen|viel).{0,30}(braakt|verward|moet overgeven)|(gevallen|viel|gevallen is) van (de|het) (trap|ladder|dak)|van (de|het) (trap|ladder|dak) (is )?gevallen',
    throatCloses: '(lip|tong|keel|gezicht).{0,14}(zwel|gezwollen|dik)',
    recovered: 'jaar geleden|vorig jaar|voorkom|stent|had (ooit|vroeger)|gehad',
    underThreeMonths: '(baby|zuigeling|kindje)(?=.*(koorts|3[89]|40)).*((twee|een|één|2|1) maand|we(ek|ken))',
    hypo: 'hypo\\b|lage? bloedsuiker|bloedsuiker.{0,8}laag',
    wantsToDie:
      'zelfmoord|zelfdoding|suïcid|wil (niet meer leven|dood|sterven)|niet meer leven|einde aan mijn leven|(mezelf|mijzelf|me) van kant|mezelf (doden|iets aandoen)|(een )?eind(e)? aan (maken|alles|me|mijn)|maak(t|te)? (\\w+ )?er (een )?eind|polsen (door)?gesneden',
    abused:
      '(slaat|sloeg|bedreigt|wurgt|mishandelt) (mij|me|ons)|wil (mij|me|ons) vermoorden|verkracht|(man|iemand) met een (mes|pistool|wapen)|(deur|ex|man|vriend|huis).{0,24}met (een )?(mes|hamer|pistool)|met een mes voor|bedreigt.{0,14}(pistool|mes|wapen)',
    gas: 'koolmonoxide|(ruik|ruikt|stinkt).{0,12}gas\\b|gaslucht|gaslek',
    noResponse:
      'bewusteloos|buiten (bewustzijn|westen)|flauwgevallen|wordt niet wakker|reageert niet|ademt niet|in elkaar gezakt|ingestort|(gevallen|gezakt).{0,30}(antwoordt|beweegt) niet|geëlektrocuteerd|(schok|stroom).{0,24}(grond|vloer)|(aangereden|overreden)',
    heartAttack:
      '(pijn|druk).{0,8}(op|in) (de|mijn|zijn|haar|m.n) borst|borstpijn|hartaanval|hartinfarct|drukt.{0,12}borst|beklemd.{0,12}borst|(beklemming|gewicht|steken|drukt).{0,8}(op|in) (mijn|m.n|de|zijn|haar) borst',
    strokeName:
      'beroerte|mond hangt|scheve mond|niet meer praten|halfzijdig|herseninfarct|hersenbloeding|arm (niet|niet meer).{0,10}(tillen|bewegen)|mond.{0,8}scheef|gezicht.{0,12}scheef|scheef gezicht|wartaal|dubbele tong|(kant|zijde|helft|been) niet.{0,8}bewegen|(ergste|zwaarste) hoofdpijn|(haar|zijn|de) arm niet (meer )?(optillen|omhoog)',
    short:
      'niet (meer )?ademen|geen (adem|lucht)|erg benauwd|stikt|stikken|ademnood|verslikt|ademt (moeilijk|zwaar)|moeite met ademen|(wordt|is) (helemaal )?blauw (aan|in|en)|loopt blauw aan|wordt blauw',
    seizure:
      'epileptisch|epilepsieaanval|stuip|aanval.{0,16}stopt niet|schuim op|schudt over (zijn|haar) hele',
    poisoned:
      'vergiftig|overdosis|(bleek|gif|schoonmaak|batterij|alle pillen|doos pillen).{0,16}(gedronken|geslikt|ingeslikt|genomen)|vaatwas.{0,16}(gegeten|ingeslikt)|(gegeten|ingeslikt).{0,16}vaatwas|alle \\w*(pillen|tabletten).{0,10}(genomen|geslikt|ingenomen)|(ontstopper|ammoniak|bleekmiddel|afwasmiddel|benzine|antivries|parfum).{0,12}(gedronken|ingeslikt|binnen)|(dronk|drinkt).{0,20}(ontstopper|bleek|ammoniak)|(hele|heel) (doos|doosje|pot|potje|strip|fles)\\w* .{0,20}(geslikt|genomen|opgedronken)',
    bleedsMuch:
      'bloedt.{0,10}(hevig|erg|heel|veel)|hevige bloeding|(bloeden|bloeding) stopt niet|veel bloed|blijft bloeden|bloed (over)?braak|(braakt|spuugt) bloed|zwanger.{0,30}bloed',
  },
  'pl-PL': {
    burns: '(oparzeni|poparzon).{0,24}(cał|klat|twarz)',
    falls:
      '(upad|spad).{0,24}nie może (wstać|się ruszyć)|(upad|spad).{0,30}(wymiotuje|zdezorientowan|majaczy)|(upad|spad)\\w* (ze schod|z drabin|z dach)',
    throatCloses: '(usta|warg|język|gardło|twarz).{0,14}(puchn|spuch)',
    recovered: 'lat temu|rok temu|zeszłym roku|zapobiega|miał|stent',
    underThreeMonths:
      '(niemowl|dziecko|noworod|córeczk|synek)(?=.*(gorączk|3[89]|40)).*((dwu|dwa|2|1)[- ]?mies|tygodni)',
    hypo: 'niski cukier|cukier.{0,8}(nisk|spad)|niedocukrz',
    wantsToDie:
      'samobójst|zabić się|się zabić|nie chcę (już )?żyć|chcę umrzeć|odebrać sobie życie|skończ(yć|ę) (z tym|ze sobą|ze wszystkim)|podci(ąłem|ęłam) (sobie )?żyły|żyły podci',
    abused:
      '(bije|pobił|dusi|dusił|grozi) (mnie|nas|mi)|(mnie|nas) (bije|pobił|dusi|dusił)|chce (mnie|nas) zabić|zgwałc|(ktoś|mężczyzna|facet|mąż) z (nożem|bronią)|(drzwi|były|mąż|dom).{0,24}z (nożem|młotkiem|bronią)|(grozi|celuje).{0,14}(pistolet|noż|broni)',
    gas: 'czad(em|u)|(czuć|czuję|śmierdzi|zapach).{0,8}gaz|gaz się ulatnia|wyciek gazu|ulatnia się gaz',
    noResponse:
      'nieprzytomn|zemdla|stracił.? przytomność|nie reaguje|nie budzi się|nie oddycha|zasłabł|osunął|(upadł|przewrócił).{0,24}nie (odpowiada|rusza)|poraził.{0,10}prąd|potrącił',
    heartAttack:
      'ból.{0,12}(klat|serc)|boli.{0,12}(klat|serc)|ucisk w klat|zawał|(ściska|gniecie|ucisk|piecze).{0,14}(klat|piersi|serc)',
    strokeName:
      '(?<![a-z])udar(?! słon|a)|(usta|twarz).{0,10}(wykrzyw|opad)|nie może mówić|bełkocze|podnieść ręki|wykrzywi|(krzyw|wykrzywion)\\w* (twarz|usta|buzi)|nie (może|rusza).{0,10}(praw|lew)\\w* (stron|ręk|nog)|najgorsz\\w* ból głowy',
    short:
      'nie (mogę|może) (oddychać|złapać)|dusi się|duszę się|duszności|trudno.{0,8}oddych|zadławi|zakrztusi|ciężko oddycha|sinieje|robi się sin',
    seizure: 'drgawk|napad padaczk|padaczk.{0,6}napad|epilep|pian[aę] z ust',
    poisoned:
      'zatru(?!cie pokarm)|otru|(wypił|połkn|łykn|zjadł).{0,20}(wybielacz|trucizn|bateri|całe opakowanie|dużo tabletek|domestos)|przedawkowa|(zjadł|połkn).{0,20}(zmywark|detergent)|(wzięł|łykn|połkn|zażył)\\w* wszystkie \\w*(tabletki|proszki|pigułki)|wszystkie tabletki nasenne|(wypił|napił).{0,20}(kret|udrażniacz|amoniak|benzyn|płyn do)|całe (pudełko|opakowanie)|całą (paczkę|butelkę) (tabletek|leków)',
    bleedsMuch:
      'krwotok|krwawi.{0,14}(mocno|bardzo|nie)|krew.{0,12}(nie przestaje|tryska|leci)|dużo krwi|wymiot.{0,8}krwi|w ciąży.{0,30}krwaw',
  },
  'sv-SE': {
    burns: '(brännskad|skållat).{0,24}(hela|bröstet|ansiktet)',
    falls:
      '(föll|ramlade|fallit|ramlat).{0,30}inte (resa sig|upp|komma upp|stå)|(föll|ramlade|fallit|ramlat).{0,30}(kräks|förvirrad|spyr)|(föll|ramlade|fallit|ramlat) (ner|ned)? ?(för|från) (trapp|steg|tak)',
    throatCloses: '(läpp|tunga|halsen|ansikt).{0,14}(svull|sväll)',
    recovered: 'år sedan|förra året|förebygg|undvik|haft|stent',
    underThreeMonths: '(bebis|baby|spädbarn)(?=.*(feber|3[89]|40)).*((två|en|2|1) månad|veck)',
    hypo: 'lågt blodsocker|blodsocker.{0,8}lågt|insulinkänning',
    wantsToDie:
      'självmord|ta (mitt|sitt) liv|vill (inte leva|dö)|orkar inte leva|inte leva|ta livet av|(göra )?slut på (allt|livet)|(skurit|skar) (mig )?(i |upp )?(hand|puls|åder)|avsluta (mitt )?livet',
    abused:
      '(slår|slog|misshandlar|stryper|hotar) (mig|oss)|(vill|tänker) döda (mig|oss)|våldtag|(man|någon) med (kniv|vapen)|(dörren|exet|ex|mannen|huset).{0,24}med (en )?(kniv|hammare|pistol)|hotar.{0,14}(pistol|kniv|gevär|vapen)',
    gas: 'kolmonoxid|luktar gas|gaslukt|gasläck|gasläcka',
    noResponse:
      'medvetslös|svimma|vaknar inte|okontaktbar|reagerar inte|andas inte|kollapsa|(föll|fallit|segnade) (\\w+ )?(ihop|omkull)|(föll|ramlade).{0,24}svarar inte|(fick|fått) (en )?(ström|stöt).{0,20}(golv|mark|vakn)|påkörd|överkörd',
    heartAttack:
      '(ont|smärt|tryck).{0,12}(bröst|hjärtat)|bröstsmärt|hjärtinfarkt|hjärtattack|(trycker|klämmer|spänner).{0,12}bröst',
    strokeName:
      '(fått|får|har|en) stroke|slaganfall|mungipa|kan inte prata|förlamad|hjärnblödning|inte lyfta armen|munnen hänger|mungipa|(ansiktet|munnen).{0,12}sne[dt]|sned i ansiktet|sluddrar|inte röra (höger|vänster|ena|halva)|(värsta|kraftigaste) huvudvärk',
    short:
      'kan inte andas|får ingen luft|svårt att andas|kvävs|kvävas|andnöd|satt i halsen|andas (tungt|dåligt)|tungt att andas|blir blå\\b|satt .{0,14}i halsen',
    seizure: 'krampanfall|epilep|krampar|kramper.{0,20}(slutar|upphör)|fradga|skum runt munnen|skakar i hela',
    poisoned:
      'förgift|överdos|(druckit|svalt|ätit|tagit).{0,16}(klorin|gift|batteri|alla tabletter|blekmedel)|drack klorin|(ätit|åt|svalt).{0,16}(diskmaskin|diskmedel)|(tog|tagit|svalt|ätit) alla \\w*(tabletter|piller)|(drack|druckit).{0,16}(propplös|rengöring|ammoniak|bensin|glykol|parfym|blekmedel)|(hel|hela) (ask|asken|burk|burken|karta)\\w* (med )?\\w*(tablett|alvedon|piller|sömn)',
    bleedsMuch:
      'blöder.{0,12}(kraftigt|mycket|fortfarande)|blödning.{0,10}(stopp|slut)|kraftig blödning|slutar inte blöda|mycket blod|kräks blod|gravid.{0,30}blöder',
  },
  'da-DK': {
    burns: '(forbrænding|skoldet).{0,24}(hele|brystet|ansigtet)',
    falls:
      '(faldt|faldet).{0,30}(ikke (rejse sig|op|komme op|stå))|(faldt|faldet).{0,30}(kaster op|forvirret|brækker sig)|(faldt|faldet) ned ad (en )?(trapp|stige)|ned fra (taget|stigen)',
    throatCloses: '(læbe|tungen|halsen|ansigt).{0,14}hæve',
    recovered: 'år siden|sidste år|forebyg|undgå|haft|stent',
    underThreeMonths: '(baby|spædbarn)(?=.*(feber|3[89]|40)).*((to|en|2|1) måned|uge)',
    hypo: 'lavt blodsukker|blodsukker.{0,8}lavt|insulinchok',
    wantsToDie:
      'selvmord|tage (mit|sit) (eget )?liv|vil (ikke leve|gerne dø|dø)|lyst til at dø|ikke (at )?leve|tage livet|(gør|gøre) (en )?ende på|slut på det hele|(skåret|skar) (mig )?(i |over )?(hånd|puls|åre)|(ende|afslutte) (mit )?livet',
    abused:
      '(slår|slog|tæsker|kvæler|truer) (mig|os)|vil (slå mig ihjel|dræbe (mig|os))|voldt(aget|ægt)|(mand|nogen) med (en )?(kniv|pistol)|(døren|ekskæreste|eks|manden|huset).{0,24}med (en )?(kniv|hammer|pistol)|truer.{0,14}(pistol|kniv|gevær|våben)',
    gas: 'kulilte|lugter af gas|gaslugt|gasudslip|gaslæk',
    noResponse:
      'bevidstløs|besvim|vågner ikke|reagerer ikke|ikke ved bevidsthed|trækker ikke vejret|kollaps|(faldt|faldet|styrtet) (\\w+ )?(om|sammen)\\b|(faldt|faldet).{0,24}svarer ikke|(fik|fået) stød.{0,20}(gulv|jord|vågn)|påkørt|kørt over',
    heartAttack:
      '(ondt|smerte|tryk).{0,12}(bryst|hjertet)|brystsmerte|hjerteanfald|hjertestop|blodprop i hjertet|(strammer|klemmer|snører|trykker).{0,12}bryst',
    strokeName:
      'slagtilfælde|apopleksi|hjerneblødning|blodprop i hjernen|mundvig|skæv i ansigtet|kan ikke tale|lammet|ikke løfte armen|munden hænger|(ansigtet|munden).{0,12}skæv|snøvler|ikke (bevæge|røre) (højre|venstre|den ene|halvdelen)|(værste|kraftigste) hovedpine',
    short:
      'kan ikke (få|trække) vejret|åndenød|svært ved at trække|kvæles|får ikke luft|galt i halsen|trækker vejret (tungt|dårligt)|bliver blå\\b|sidder .{0,14}fast i halsen',
    seizure:
      'krampeanfald|epilep|kramper i hele|kramper.{0,20}(stopper|holder op) ikke|kramper og det stopper|fråde|skum om munden|ryster over hele',
    poisoned:
      'forgift|overdosis|(drukket|slugt|spist|taget).{0,16}(klorin|gift|batteri|alle pillerne)|drak klorin|(spist|slugt).{0,16}(opvask|vaskemid)|(tog|taget|slugt) alle \\w*(pillerne|tabletterne|piller)|(drak|drukket).{0,16}(afløb|rens|salmiak|benzin|frostvæske|parfume|blegemiddel)|(hel|hele) (æske|pakke|glas)\\w* (med )?\\w*(pille|panodil|tablet|sove)',
    bleedsMuch:
      'bløder.{0,12}(kraftigt|meget|voldsomt)|kraftig blødning|blødning.{0,10}stopper|meget blod|med at bløde|kaster blod|gravid.{0,30}bløder',
  },
  'no-NO': {
    burns: '(brannskade|forbrent|skåldet).{0,24}(hele|brystet|ansiktet)',
    falls:
      '(falt|falle?t).{0,30}(ikke (opp|reise seg|stå)|seg ikke opp)|(falt|ramlet).{0,30}(kaster opp|forvirret|spyr)|(falt|ramlet|datt) ned (en |fra )?(trapp|stige|tak)',
    throatCloses: '(leppe|tungen|halsen|ansikt).{0,14}hov(n|en)',
    recovered: 'år siden|i fjor|forebygg|unngå|hatt (et )?(hjerte|slag)|stent',
    underThreeMonths: '(baby|spedbarn)(?=.*(feber|3[89]|40)).*((to|en|2|1) måned|uke)',
    hypo: 'lavt blodsukker|blodsukker.{0,8}lavt|føling',
    wantsToDie:
      'selvmord|ta (mitt|sitt) (eget )?liv|vil (ikke leve|dø)|ta livet (av|mitt)|ikke (å )?leve|slutt på (alt|livet)|(kuttet|skåret) (meg )?(i |over )?(hånd|puls|åre)|(ende|avslutte) livet',
    abused:
      '(slår|slo|banker|kveler|truer) (meg|oss)|vil (drepe|ta livet av) (meg|oss)|voldt(att|ekt)|(mann|noen) med (en )?(kniv|pistol)|(døra|døren|eksen|mannen|huset).{0,24}med (en )?(kniv|hammer|pistol)|truer.{0,14}(pistol|kniv|gevær|våpen)',
    gas: 'kullos|lukter gass|gasslukt|gasslekkasje',
    noResponse:
      'bevisstløs|besvim|våkner ikke|reagerer ikke|mistet bevisstheten|puster ikke|kollaps|(falt|datt|segnet) (\\w+ )?(om|sammen)\\b|(falt|datt).{0,24}svarer ikke|(fikk|fått) (strøm|støt).{0,20}(gulv|bakke|våkn)|påkjørt',
    heartAttack:
      '(vondt|smerte|press|trykk).{0,12}(bryst|hjertet)|brystsmerte|hjerteinfarkt|hjerteattakk|hjertestans|(strammer|klemmer|snører).{0,12}bryst',
    strokeName:
      'hjerneslag|munnvik|skjev i ansiktet|klarer ikke å (snakke|prate)|lammet|hjerneblødning|ikke løfte armen|munnen henger|(ansiktet|munnen).{0,12}skje[vi]|snøvler|ikke (å )?(bevege|røre) (høyre|venstre|den ene|halve)|(verste|kraftigste) hodepine',
    short:
      'ikke (å )?puste|tungpust|får ikke luft|kveles|satt i halsen|puster (tungt|dårlig)|tung pust|blir blå\\b|satt .{0,14}i halsen|puster? ikke',
    seizure:
      'krampeanfall|epilep|kramper i hele|kramper.{0,20}(stopper|slutter|gir seg) ikke|kramper og det stopper|fråde|skum (rundt|om) munnen|rister i hele',
    poisoned:
      'forgift|overdose|(drukket|svelget|spist|tatt).{0,16}(klorin|gift|batteri|alle (pillene|tablettene))|drakk klorin|(spist|svelget).{0,16}(oppvask|vaskemid)|(tok|tatt|svelget) alle \\w*(pillene|tablettene)|(drakk|drukket).{0,16}(avløps|rens|såpe|salmiakk|bensin|frostvæske|parfyme|blekemiddel)|(hel|hele) (eske|esken|boks|boksen|pakke|pakken|flaske|flasken|brett)\\w* (med )?\\w*(paracet|pille|tablett|sove|ibux)',
    bleedsMuch:
      'blør.{0,12}(kraftig|mye|fortsatt)|kraftig blødning|blødning.{0,10}stopper|mye blod|slutter ikke å blø|kaster opp blod|gravid.{0,30}blør',
  },
  'fi-FI': {
    burns: 'palovam.{0,24}(koko|rinta|kasvo)',
    falls:
      '(kaatui|putosi).{0,24}ei (pääse|pysty).{0,8}(ylös|nouse)|(kaatui|putosi).{0,30}(oksentaa|sekava)|(kaatui|putosi) (portai|katolta|tikkai)',
    throatCloses: '(huul|kiel|kurk|kasvo).{0,14}turpo',
    recovered: 'vuotta sitten|viime vuonna|ehkäis|estä|stentti',
    underThreeMonths:
      '(vauva|vastasyntyn)(?=.*(kuume|3[89]|40)).*((kahden|kuukauden|2|1) ?(kuukau|kk)|viiko)',
    hypo: 'verensokeri.{0,8}(matal|alhai)|matala verensokeri',
    wantsToDie:
      'itsemurh|tappaa itseni|haluan kuolla|en halua (enää )?elää|en jaksa elää|jaksa (enää )?elää|lopetan (kaiken|elämäni)|viilsin ranteeni|ranteet auki',
    abused:
      '(hakkaa|lyö|löi|kuristaa|uhkaa) (minua|meitä)|(minua|meitä) (hakataan|lyödään|uhataan)|tappaa (minut|meidät)|raiska|(mies|joku).{0,12}(veitsi|veitsen|puukko|puukon|ase)\\b|(ovella|oven|exä|mies).{0,24}(veitsen|puukon|aseen) kanssa|uhkaa.{0,14}(aseella|puukolla|pistoolilla)',
    gas: 'häkä|kaasu(n haju|vuoto)|haisee kaasu',
    noResponse:
      'tajuton|tajuttom|pyörtyi|menetti tajun|ei herää|ei reagoi|ei hengitä|lyyhisty|romahti|(kaatui|putosi).{0,24}ei vastaa|sai sähköiskun|jäi auton alle',
    heartAttack:
      'rinta.{0,10}(koskee|sattuu|kipu|puristaa|kivu)|rintaan (koskee|sattuu)|kipu.{0,8}rinna|sydänkohtaus|sydäninfarkt|rin(taa|nassa|nan).{0,14}(painaa|ahdistaa|puristaa|paine)',
    strokeName:
      'aivohalvaus|aivoinfarkt|aivoveren|suupieli|halvaantu|ei pysty puhu|nostaa kättä|suu.{0,8}vino|puhe.{0,8}(puuro|sammal)|(oikea|vasen|toinen) puoli ei liiku|ei liikuta (oikeaa|vasenta)|(elämänsä|elämäni) pahin päänsärky',
    short:
      '(en|ei) (saa|pysty|voi).{0,10}(henkeä|hengit)|hengenahdistus|vaikea hengit|tukehtu|sinertyy|muuttuu siniseksi|(juuttu|jumissa|meni).{0,12}kurkkuun',
    seizure: 'kouristu|epilep|kouristel|vaahto(a)? suusta|suu vaahtoaa',
    poisoned:
      'myrkyt|yliannos|(joi|juonut|nieli|niellyt|otti|söi).{0,16}(valkaisu|myrkky|paristo|kaikki tabletit)|(söi|nieli).{0,16}(konetiski|pesuaine)|kaikki (\\p{L}+ )?\\p{L}*(tabletit|pillerit|unilääkkeet)|(joi|juonut).{0,16}(viemärinavaaja|ammoniakki|bensa|pesuaine)',
    bleedsMuch:
      'verenvuoto.{0,12}(ei|runsas)|vuotaa.{0,8}verta|runsas verenvuoto|paljon verta|oksentaa verta|raskaana.{0,30}(vuota|verta)',
  },
  'el-GR': {
    burns: '(έγκαυμ|κάηκε).{0,24}(όλο|στήθος|πρόσωπο)',
    falls:
      'έπεσε.{0,24}δεν μπορεί να (σηκωθεί|κουνηθεί)|έπεσε.{0,30}(κάνει εμετό|μπερδεμέν|ζαλισμέν)|έπεσε από (τις |τη |την )?(σκάλ|στέγη|ταράτσα)',
    throatCloses: '(χείλ|γλώσσα|λαιμός|πρόσωπο).{0,14}πρήσ|πρήζ.{0,14}(χείλ|γλώσσα)',
    recovered: 'χρόνια πριν|πριν.{0,10}χρόνια|πέρυσι|προλάβ|πρόληψη|στεντ',
    underThreeMonths: '(μωρό|βρέφος)(?=.*(πυρετ|3[89]|40)).*((δύο|ενός|2|1) μην|εβδομάδ)',
    hypo: 'χαμηλό ζάχαρο|ζάχαρο.{0,8}(χαμηλ|πεσμέν)',
    wantsToDie:
      'αυτοκτον|θέλω να πεθάνω|δεν θέλω να ζ|να σκοτωθώ|τη ζωή μου|τα τελειώνω όλα|έκοψα τις φλέβες',
    abused:
      'με (χτυπά|δέρνει|έδειρε|χτύπησε|πνίγει|απειλεί|βίασ)|θέλει να με σκοτώσει|(άντρας|κάποιος) με (μαχαίρι|όπλο)|(πόρτα|πρώην|άντρας|σπίτι).{0,24}με (ένα )?(μαχαίρι|σφυρί|όπλο)|απειλεί.{0,14}(όπλο|μαχαίρι|πιστόλι)',
    gas: 'μυρίζει.{0,8}(γκάζι|αέριο|υγραέριο)|διαρροή (αερίου|γκαζιού)|μονοξείδιο',
    noResponse:
      'αναίσθητ|λιποθύμησ|έχασε τις αισθήσεις|δεν ξυπνά|δεν αντιδρά|δεν αναπνέει|σωριάστ|κατέρρευσ|έπεσε.{0,24}δεν απαντ|ηλεκτροπληξία|χτύπησε (το )?(αυτοκίνητο|αμάξι)|παρέσυρε',
    heartAttack:
      'πόνο.{0,12}(στήθος|καρδιά)|πονά.{0,12}(στήθος|καρδιά)|σφίξιμο στο στήθος|έμφραγμα|καρδιακή προσβολή|(βάρος|πίεση|πλάκωμα|σφίγγει).{0,14}στήθος',
    strokeName:
      'εγκεφαλικό|στράβωσε|δεν μπορεί να μιλήσει|παράλυ|σηκώσει το χέρι|στραβ.{0,8}(στόμα|πρόσωπο)|(στόμα|πρόσωπο).{0,12}στραβ|δεν (μπορεί να )?κουν(ήσει|άει) (τη )?(δεξι|αριστερ)|χειρότερο πονοκέφαλο',
    short:
      'δεν μπορ.{0,5} να (αναπνε|πάρ)|δυσκολ.{0,12}(αναπνο|ανάσα|αναπνε)|δύσπνοια|πνίγ|μελανιάζει|μπλαβίζει',
    seizure: 'σπασμ(ούς|οί)|επιληπτ|επιληψ|αφρ(ίζει|ούς)',
    poisoned:
      'δηλητηρ|(ήπιε|κατάπιε|πήρε).{0,16}(χλωρίνη|μπαταρία|όλα τα χάπια|πολλά χάπια)|υπερβολική δόση|(έφαγε|κατάπιε).{0,20}(πλυντηρίου|απορρυπαντικ)|(πήρα|ήπια|κατάπια) όλα τα (\\p{L}+ )?(χάπια|υπνωτικά)|(ήπιε).{0,16}(αποφρακτικό|αμμωνία|βενζίνη|απορρυπαντικό)|ολόκληρο κουτί',
    bleedsMuch: 'αιμορραγ|αίμα.{0,14}δεν σταματ|δεν σταματ.{0,6}το αίμα|πολύ αίμα|έγκυος.{0,30}αιμορρ',
  },
  'cs-CZ': {
    burns: '(popálen|opařen).{0,24}(cel|hrud|obličej)',
    falls:
      '(spadl|upadl).{0,24}nemůže (vstát|se hýbat)|(spadl|upadl).{0,30}(zvrací|zmaten)|(spadl|upadl)\\w* (ze schodů|ze střechy|ze žebříku)',
    throatCloses: '(rty|jazyk|krk|obličej).{0,14}(otek|oték|opuch)',
    recovered: 'lety|loni|předcház|předej|stent|rokem',
    underThreeMonths: '(miminko|kojenec|novorozen)(?=.*(horeč|3[89]|40)).*((dva|dvou|2|1) ?měs|týdn)',
    hypo: 'nízký cukr|cukr.{0,8}nízk',
    wantsToDie:
      'sebevražd|zabít se|se zabít|chci umřít|nechci (už )?žít|vzít si život|(skončím|skoncuj|skoncov).{0,6}(se vším|se životem|to)|podřezal.{0,8}(žíly|zápěstí)',
    abused:
      '(bije|mlátí|zbil|škrtí|ohrožuje) (mě|nás)|(mě|nás) (bije|mlátí|zbil|škrtí|ohrožuje|znásilnil)|chce (mě|nás) zabít|znásiln|(muž|někdo|chlap) s (nožem|pistolí)|(dveř|bývalý|muž|dům).{0,24}s (nožem|kladivem|pistolí)|(vyhrožuje|ohrožuje).{0,14}(pistol|nož|zbran)',
    gas: '(cítím|cítit|smrdí).{0,8}plyn|uniká plyn|únik plynu|oxid uhelnatý',
    noResponse:
      'bezvědomí|omdlel|nereaguje|neprobouzí|nemůžu.{0,6}vzbudit|nedýchá|zkolabov|(spadl|upadl).{0,24}neodpovídá|zasáhl.{0,8}proud|(srazil|přejel)\\w* (ho |ji |ho to )?auto|auto srazilo',
    heartAttack:
      'bolest.{0,12}(hrud|srdc)|bolí.{0,12}(hrud|srdc)|tlak na hrudi|infarkt|(svírá|tlačí|tlak).{0,14}(hrud|prsou|srdc)',
    strokeName:
      'mrtvic|mozková příhoda|(koutek|pusa|tvář).{0,8}(pokles|křiv)|nemůže mluvit|ochrnul|zvednout ruku|koutek|křiv(á|ou) (pusa|pusu|ústa|tvář)|(pusa|ústa).{0,8}křiv|nehýbe (pravou|levou)|nemůže hýbat (pravou|levou)|nejhorší bolest hlavy',
    short:
      'nemůž.{0,4}(se )?(dýchat|nadechnout)|dus(í|ím) se|dušnost|špatně se (mi )?dýchá|(těžce|špatně) dýchá|(celý|celá|obličej) modr|(zaskočil|uvízl).{0,16}(krku|dýchá)',
    seizure: 'epilep|záchvat křeč|křeče v celém|pěn[au] (u|z) úst',
    poisoned:
      'otráv|otrava(?! jídlem)|(vypil|spolkl|snědl).{0,20}(savo|\\bjed|bateri|všechny prášky|hodně prášků)|předávkov|(snědl|spolkl).{0,16}(myčk|prací)|(vzal|spolkl|snědl)\\p{L}* (jsem )?všechny (prášky|tablety|pilulky)|(vypil|napil).{0,20}(krtek|čistič|čpavek|benzín|saponát)|cel(ou|é) (krabičku|balení|plato)',
    bleedsMuch:
      'krvácí.{0,14}(hodně|silně|pořád)|silné krvácení|krvácení.{0,12}nepřest|nepřestává krvácet|hodně krve|zvrací krev|krvácí a nepřest|těhotn.{0,30}krvác',
  },
  'ro-RO': {
    burns: '(arsur|opărit).{0,24}(tot|piept|față)',
    falls:
      'căzut.{0,24}nu se (mai )?poate (ridica|mișca)|căzut.{0,30}(vomită|varsă|confuz)|căzut\\w* (pe|de pe) (scări|scară|acoperiș)',
    throatCloses: '(buze|limb|gât|față).{0,14}umfl',
    recovered: 'ani în urmă|acum.{0,8}ani|anul trecut|preven|evit|stent',
    underThreeMonths: '(bebeluș|nou-născut|copil)(?=.*(febr|3[89]|40)).*((două|o|2|1) lun|săptămân)',
    hypo: 'glicemi.{0,8}(mic|scăzut)|hipoglicemi',
    wantsToDie:
      'sinucid|sinucig|mă omor|vreau să mor|nu mai vreau să trăiesc|să-mi iau viața|termin cu (tot|toate|viața)|tăiat (venele|încheietur)',
    abused:
      '(mă|ne) (bate|lovește|strânge de gât|amenință)|m-a (bătut|lovit|violat|înjunghiat)|vrea să mă omoare|am fost violat|(bărbat|cineva).{0,6} cu (un )?(cuțit|pistol)|(ușă|fostul|soțul|casă).{0,24}cu (un )?(cuțit|ciocan|pistol)|amenință.{0,14}(pistol|cuțit|arm)',
    gas: 'monoxid|miro(s|ase).{0,8}gaz|scurgere de gaz|scapă gaz|miroase a gaz',
    noResponse:
      'inconștient|leșinat|pierdut cunoștința|nu se trezește|nu reacționează|nu respiră|prăbușit|căzut.{0,24}nu (mai )?răspunde|electrocutat|(lovit|călcat) de (o )?mașin',
    heartAttack:
      'dur(ere|eri).{0,12}(piept|inim)|doare.{0,10}(piept|inima)|presiune în piept|infarct|atac de cord|durere.{0,14}piept|(apăsare|apasă|strânge|greutate).{0,14}piept',
    strokeName:
      'accident vascular|\\bavc\\b|(gura|fața).{0,6}(strâmb|căzut)|nu poate vorbi|paraliz|ridica (brațul|mâna)|gura.{0,10}strâmb|(gură|față) strâmb|nu (își )?(poate )?(mișca|mișcă) (partea|mâna|piciorul)|cea mai (rea|puternică) durere de cap',
    short:
      'nu (mai )?(pot|poate) (să )?respir|greu (să )?respir|mă sufoc|se sufocă|se îneacă|lipsă de aer|respiră greu|se învinețește|devine vân[ăa]t',
    seizure: 'convulsi|epilep|convulsii|spume? la gură',
    poisoned:
      'otrăv|(băut|înghițit|luat).{0,16}(clor|baterie|multe pastile|toate pastilele)|supradoz|a băut clor|(mâncat|înghițit).{0,16}detergent|(luat|înghițit) toate (\\p{L}+ )?(pastilele|somniferele|pilulele)|(băut|înghițit).{0,16}(desfund|amoniac|benzină|antigel|înălbitor)|o cutie întreagă|toată cutia',
    bleedsMuch:
      'sânger.{0,16}(mult|abundent|oprește)|hemoragi|mult sânge|(varsă|vomită) sânge|sângerează mult|însărcinat.{0,30}sânger',
  },
  'hu-HU': {
    burns: '(égés|leforráz).{0,24}(egész|mellkas|arc)',
    falls:
      '(elesett|leesett).{0,24}nem tud (felállni|felkelni|mozogni)|(elesett|leesett).{0,30}(hány|zavart)|leesett a (lépcső|tető|létr)',
    throatCloses: '(ajka|nyelv|torka|arca).{0,14}(dagad|duzzad)',
    recovered: 'évvel ezelőtt|éve volt|tavaly|megelőz|elkerül|sztent',
    underThreeMonths: '(baba|babám|csecsemő|újszülött)(?=.*(láz|3[89]|40)).*((két|egy|2|1) hónap|hetes)',
    hypo: 'alacsony.{0,12}cukor|leesett.{0,8}cukor',
    wantsToDie:
      'öngyilk|meg akarok halni|nem akarok (tovább )?élni|megölöm magam|véget vetn?i? az élet|nem akarok élni|véget vetek|felvágtam az er',
    abused:
      '(ver|megvert|fojtogat|megfenyeget) (a férjem|engem|minket)|(férjem|apám|barátom) (ver|megver|fojtogat)|meg akar ölni|megerőszakol|(férfi|valaki).{0,6} (késsel|fegyverrel)|férjem ver|(ajtó|exem|férjem|ház).{0,24}(késsel|kalapáccsal|fegyverrel)|fenyeget.{0,14}(pisztoly|kés|fegyver)|(pisztollyal|késsel|fegyverrel) fenyeget',
    gas: 'szén-monoxid|gázszag|szivárog a gáz|gázszivárgás',
    noResponse:
      'eszméletlen|elájul|elvesztette az eszméletét|nem ébred|nem reagál|összeesett|nem lélegzik|összerogy|(elesett|összeesett).{0,24}nem válaszol|(megrázta|áramütés)|elütött',
    heartAttack:
      'mellkas.{0,12}(fáj|szorít|nyom)|fáj.{0,6}(mellkas|szív)|szívroham|szívinfarktus|(nyomás|szorítás|szorít|nyom).{0,14}mellkas',
    strokeName:
      'stroke.?(ja|ot)|agyvérzés|szélütés|sztrók|(száj|arc).{0,6}(lelóg|ferde)|nem tud beszélni|lebénult|felemelni a karj|(szája|arca).{0,12}(ferd|félre)|nem tudja mozgatni (a )?(jobb|bal)|élete legrosszabb fejfájás',
    short:
      'nem kap(ok)? levegőt|nem tud(ok)? lélegezni|fullad|fuldokl|nehezen (lélegz|vesz)|légszomj|félrenyel|elkékül|kékül',
    seizure: 'görcsroham|epilep|rángatózik|habzik a száj',
    poisoned:
      'mérgez|(megitta|ivott|lenyel|bevett).{0,20}(hypo|mérget|elem|sok tablett|egész doboz)|túladagol|(megette|lenyelte).{0,16}mosogat|bevett\\p{L}* (az összes|az egész)|az összes altató|(megitta|ivott).{0,20}(lefolyó|ammóni|benzin|mosószer)|egy egész doboz',
    bleedsMuch:
      'vérzik.{0,12}(nagyon|erősen|nem áll)|erős(en)? vérz|nem áll el|sok vér|vért hány|elvérz|terhes.{0,30}vérz',
  },
} satisfies Partial<Record<LanguageTag, DangerWords>>;

/** How measured values are called in all of them. */
export const OTHER_MEASURES: MeasureWords = {
  pulse: 'polso|nabız|hartslag|tętno',
  oxygen: 'saturazione|saturatie|saturacja',
  pressure: 'pressione|tansiyon|bloeddruk|ciśnienie',
  glucose: 'kan şekeri|bloedsuiker|cukier',
  temperature: 'temperatur',
  fever: 'febbre|ateş|koorts|gorączka',
};
