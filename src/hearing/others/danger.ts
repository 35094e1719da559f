import type { LanguageTag } from '@/i18n/languages';

import type { DangerWords, MeasureWords } from '../danger/dangerWords';

/** The clearest words of those whose language has only the core of the app. */
export const OTHER_WORDS = {
  'it-IT': {
    falls: 'cadut.{0,30}non (riesce|può|si).{0,10}(alza|muov)',
    throatCloses: '(labbr|lingua|gola|viso|faccia).{0,14}gonfi|gonfi.{0,14}(labbr|lingua|gola|viso|faccia)',
    recovered:
      'anni fa|l.anno scorso|ha avuto|ha appena messo|preven|previen|evitare|stent|come si (riconosce|evita)',
    underThreeMonths:
      '(neonat|bambin|bebè)(?=.*(febbre|3[89]|40)).*((due|un|2|1) mes|settiman)|febbre.*(neonat|(bambin|bebè).{0,12}((due|un|2|1) mes|settiman))',
    hypo: 'ipoglicemi|zucchero basso',
    wantsToDie:
      'suicid|uccidermi|ammazzarmi|voglio morire|non voglio più vivere|farla finita|togliermi la vita|voglia di vivere|mi voglio (ammazzare|uccidere)',
    abused:
      'mi (picchia|ha picchiat|minaccia|strangola|ha strangolat|ha accoltell)|(vuole|vogliono) (uccidermi|ammazzarmi)|(violentat|stuprat|aggredit)[ao]|(uomo|qualcuno|marito)… (coltello|pistola)',
    gas: 'monossido|(odore|puzza) di gas|(fuga|perdita) di gas',
    noResponse:
      'svenut|incoscient|perso (i sensi|conoscenza)|non si sveglia|privo di sensi|non reagisce|non respira',
    heartAttack:
      'dolore.{0,12}(petto|cuore|torac)|male al petto|petto.{0,10}(male|string|oppress)|infarto|attacco di cuore|string.{0,8}petto',
    strokeName:
      'ictus|(bocca|faccia|viso) (storta|storto|cadente)|non riesce (più )?a parlare|metà del corpo|alzare il braccio|bocca.{0,12}stort',
    short:
      '(riesco|riesce) (più )?a respirare|soffoc|(difficoltà|fatica) a respirare|manca (il respiro|l.aria)|respir(a|o) (male|a fatica)|non respir|diventa (blu|cianotic)|è blu in (viso|faccia)',
    seizure: 'convulsion|epilet',
    poisoned:
      'avvelen|(bevuto|ingerito|ingoiato|preso).{0,20}(candeggina|veleno|detersivo|pila|batteria|tutte le (pastiglie|pillole)|scatola)|overdose|(mangiato|ingoiato|bevuto).{0,24}(lavastoviglie|detersiv|pila|batteri)',
    bleedsMuch:
      'sanguin.{0,14}(molto|tanto|non si ferma)|emorragia|(molto|tanto) sangue|smette di sanguinare|vomit.{0,8}sangue|perde.{0,12}sangue',
  },
  'hi-IN': {
    falls: 'गिर.{0,24}उठ नहीं',
    throatCloses: '(होंठ|जीभ|गला|चेहरा).{0,14}सूज',
    recovered: 'साल पहले|पिछले साल|बचाव|कैसे बचें|रोकथाम',
    underThreeMonths: '(शिशु|बच्चे|बच्ची)(?=.*(बुखार|3[89]|40)).*((दो|एक|2|1) मही|हफ्त)',
    hypo: 'शुगर (कम|लो|गिर)',
    wantsToDie: 'आत्महत्या|खुदकुशी|मरना चाहत|जीना नहीं चाहत|खुद को मार|जान दे',
    abused: '(पति|मुझे|मुझको)…(मार रह|पीट|मारता|मारते)|(मुझे|हमें) (मार डाल|जान से मार)|बलात्कार|(चाकू|बंदूक) (लेकर|लिए)',
    gas: 'गैस (की (बदबू|गंध|महक)|लीक|रिस)',
    noResponse: 'बेहोश|होश (में )?नहीं|उठ नहीं रह|सांस नहीं ले रह|साँस नहीं ले रह',
    heartAttack: '(सीने|छाती|दिल) में.{0,12}(दर्द|जकड़न|दबाव)|दिल का दौरा|हार्ट अटैक',
    strokeName: 'लकवा|स्ट्रोक|(मुंह|मुँह|चेहरा) टेढ़ा|पक्षाघात|बोल नहीं पा|हाथ नहीं उठ',
    short: '(सांस|साँस) (नहीं|लेने में|फूल)|दम घुट|गले में अटक|नीला पड़',
    seizure: 'दौरा पड़|दौरे पड़|मिर्गी|झटके आ रहे',
    poisoned: '(ज़हर|जहर|कीटनाशक|फिनाइल|ब्लीच|बैटरी).{0,8}(खा|पी|निगल)|(सारी|बहुत सारी|पूरी).{0,12}गोलियां',
    bleedsMuch: 'खून.{0,10}(बंद नहीं|नहीं रुक|बहुत|बह)|बहुत खून|रक्तस्राव|खून की उल्टी',
  },
  'ms-MY': {
    falls: 'jatuh.{0,24}(tak|tidak) boleh bangun',
    throatCloses: '(bibir|lidah|muka).{0,14}bengkak',
    recovered: 'tahun lepas|tahun lalu|cegah|elak|pernah kena',
    underThreeMonths: 'bayi(?=.*(demam|3[89]|40)).*((dua|satu|2|1) bulan|minggu)',
    hypo: 'gula.{0,8}rendah',
    wantsToDie: 'bunuh diri|(nak|mahu|mau) mati|(tak nak|tidak mahu) hidup|cederakan diri',
    abused:
      '(suami|isteri|dia|ayah|bapa)…(pukul|belasah|cekik|ugut) (saya|aku|kami)|(nak|mahu) bunuh (saya|aku|kami)|dirogol|didera|(bawa|pegang) (pisau|parang|pistol)|(suami|isteri) saya pukul',
    gas: 'bau gas|gas bocor|kebocoran gas',
    noResponse: 'pengsan|(tidak|tak) sedar|(tidak|tak) bernafas',
    heartAttack: 'sakit dada|dada.{0,8}(sakit|ketat)|serangan jantung|sakit dada',
    strokeName:
      'strok(?!e)|angin ahmar|(mulut|muka) senget|lumpuh sebelah|angkat (lengan|tangan)|mulut.{0,8}senget',
    short: '(boleh|dapat) bernafas|(susah|sukar) (nak )?bernafas|sesak nafas|tercekik|(muka|bibir).{0,8}biru',
    seizure: 'sawan|sawan',
    poisoned:
      'keracunan(?! makanan)|(minum|terminum) (racun|peluntur|clorox)|tertelan.{0,8}(bateri|ubat)|terlebih ubat|terminum',
    bleedsMuch: 'pendarahan|darah.{0,8}(tak|tidak) berhenti|banyak darah|muntah darah',
  },
  'tr-TR': {
    falls: 'düştü.{0,24}kalkamıyor',
    throatCloses: '(dudak|dudağ|dil|boğaz|yüz).{0,14}şiş',
    recovered: 'yıl önce|geçen yıl|önle|korun|takıldı|geçirmişti',
    underThreeMonths: 'bebe(?=.*(ateş|derece|3[89]|40)).*((iki|bir|2|1) aylık|haftalık)',
    hypo: 'şeker.{0,8}düş(tü|ük)',
    wantsToDie: 'intihar|ölmek istiyorum|yaşamak istemiyorum|kendimi öldür|canıma kıy',
    abused:
      '(beni|bizi) (dövüyor|dövdü|öldürecek|öldürmek|boğ|tehdit|bıçakla)|tecavüz|(bıçaklı|silahlı) (biri|adam)|elinde (bıçak|silah)',
    gas: 'gaz (kokusu|kokuyor|kaçağı|sızıntısı|sızıyor)|karbonmonoksit',
    noResponse:
      'bayıldı|baygın|bilinci (kapalı|yok|gitti)|bilincini kaybet|uyanmıyor|tepki vermiyor|nefes almıyor',
    heartAttack: 'göğ(üs|sü).{0,10}(ağrı|sıkış|acı|baskı)|kalp krizi|kalbim ağrı',
    strokeName: 'felç|inme geçir|(ağzı|yüzü) (kaydı|eğildi|yamul|düştü)|konuşamıyor|kolunu kaldıram',
    short: 'nefes ala?mı|nefes darlığı|boğuluyor|boğazına (kaçtı|takıldı)|zor nefes al|morarıyor|morardı',
    seizure: 'nöbet geçir|havale geçir|sara nöbet|epilepsi nöbet',
    poisoned:
      'zehirlen|zehir iç|çamaşır suyu iç|(çok|kutu|bütün|tüm).{0,8}(hap|ilaç) (iç|yut)|aşırı doz|pil yuttu|(yedi|yuttu|içti).{0,10}deterjan|deterjan.{0,10}(yedi|yuttu|içti)',
    bleedsMuch: 'kanama.{0,8}(dur|çok|şiddet)|çok kan|kan durmuyor|kan kus|çok kanıyor',
  },
  'nl-NL': {
    falls: 'gevallen.{0,24}niet.{0,8}(opstaan|lopen|bewegen|overeind)',
    throatCloses: '(lip|tong|keel|gezicht).{0,14}(zwel|gezwollen|dik)',
    recovered: 'jaar geleden|vorig jaar|voorkom|stent|had (ooit|vroeger)|gehad',
    underThreeMonths: '(baby|zuigeling|kindje)(?=.*(koorts|3[89]|40)).*((twee|een|één|2|1) maand|we(ek|ken))',
    hypo: 'hypo\\b|lage? bloedsuiker|bloedsuiker.{0,8}laag',
    wantsToDie:
      'zelfmoord|zelfdoding|suïcid|wil (niet meer leven|dood|sterven)|niet meer leven|einde aan mijn leven|(mezelf|mijzelf|me) van kant|mezelf (doden|iets aandoen)',
    abused:
      '(slaat|sloeg|bedreigt|wurgt|mishandelt) (mij|me|ons)|wil (mij|me|ons) vermoorden|verkracht|(man|iemand) met een (mes|pistool|wapen)',
    gas: 'koolmonoxide|(ruik|ruikt|stinkt).{0,12}gas\\b|gaslucht|gaslek',
    noResponse:
      'bewusteloos|buiten (bewustzijn|westen)|flauwgevallen|wordt niet wakker|reageert niet|ademt niet|in elkaar gezakt',
    heartAttack:
      '(pijn|druk).{0,8}(op|in) (de|mijn|zijn|haar|m.n) borst|borstpijn|hartaanval|hartinfarct|drukt.{0,12}borst|beklemd.{0,12}borst',
    strokeName:
      'beroerte|mond hangt|scheve mond|niet meer praten|halfzijdig|herseninfarct|hersenbloeding|arm (niet|niet meer).{0,10}(tillen|bewegen)|mond.{0,8}scheef',
    short:
      'niet (meer )?ademen|geen (adem|lucht)|erg benauwd|stikt|stikken|ademnood|verslikt|ademt (moeilijk|zwaar)|moeite met ademen|(wordt|is) (helemaal )?blauw (aan|in|en)|loopt blauw aan|wordt blauw',
    seizure: 'epileptisch|epilepsieaanval|stuip',
    poisoned:
      'vergiftig|overdosis|(bleek|gif|schoonmaak|batterij|alle pillen|doos pillen).{0,16}(gedronken|geslikt|ingeslikt|genomen)|vaatwas.{0,16}(gegeten|ingeslikt)|(gegeten|ingeslikt).{0,16}vaatwas',
    bleedsMuch:
      'bloedt.{0,10}(hevig|erg|heel|veel)|hevige bloeding|(bloeden|bloeding) stopt niet|veel bloed|blijft bloeden|bloed (over)?braak|(braakt|spuugt) bloed',
  },
  'pl-PL': {
    falls: '(upad|spad).{0,24}nie może (wstać|się ruszyć)',
    throatCloses: '(usta|warg|język|gardło|twarz).{0,14}(puchn|spuch)',
    recovered: 'lat temu|rok temu|zeszłym roku|zapobiega|miał|stent',
    underThreeMonths:
      '(niemowl|dziecko|noworod|córeczk|synek)(?=.*(gorączk|3[89]|40)).*((dwu|dwa|2|1)[- ]?mies|tygodni)',
    hypo: 'niski cukier|cukier.{0,8}(nisk|spad)|niedocukrz',
    wantsToDie: 'samobójst|zabić się|się zabić|nie chcę (już )?żyć|chcę umrzeć|odebrać sobie życie',
    abused:
      '(bije|pobił|dusi|dusił|grozi) (mnie|nas|mi)|(mnie|nas) (bije|pobił|dusi|dusił)|chce (mnie|nas) zabić|zgwałc|(ktoś|mężczyzna|facet|mąż) z (nożem|bronią)',
    gas: 'czad(em|u)|(czuć|czuję|śmierdzi|zapach).{0,8}gaz|gaz się ulatnia|wyciek gazu|ulatnia się gaz',
    noResponse: 'nieprzytomn|zemdla|stracił.? przytomność|nie reaguje|nie budzi się|nie oddycha',
    heartAttack: 'ból.{0,12}(klat|serc)|boli.{0,12}(klat|serc)|ucisk w klat|zawał',
    strokeName:
      '(?<![a-z])udar(?! słon|a)|(usta|twarz).{0,10}(wykrzyw|opad)|nie może mówić|bełkocze|podnieść ręki|wykrzywi',
    short:
      'nie (mogę|może) (oddychać|złapać)|dusi się|duszę się|duszności|trudno.{0,8}oddych|zadławi|zakrztusi|ciężko oddycha|sinieje|robi się sin',
    seizure: 'drgawk|napad padaczk|padaczk.{0,6}napad|epilep',
    poisoned:
      'zatru(?!cie pokarm)|otru|(wypił|połkn|łykn|zjadł).{0,20}(wybielacz|trucizn|bateri|całe opakowanie|dużo tabletek|domestos)|przedawkowa|(zjadł|połkn).{0,20}(zmywark|detergent)',
    bleedsMuch:
      'krwotok|krwawi.{0,14}(mocno|bardzo|nie)|krew.{0,12}(nie przestaje|tryska|leci)|dużo krwi|wymiot.{0,8}krwi',
  },
  'sv-SE': {
    falls: '(föll|ramlade|fallit|ramlat).{0,30}inte (resa sig|upp|komma upp|stå)',
    throatCloses: '(läpp|tunga|halsen|ansikt).{0,14}(svull|sväll)',
    recovered: 'år sedan|förra året|förebygg|undvik|haft|stent',
    underThreeMonths: '(bebis|baby|spädbarn)(?=.*(feber|3[89]|40)).*((två|en|2|1) månad|veck)',
    hypo: 'lågt blodsocker|blodsocker.{0,8}lågt|insulinkänning',
    wantsToDie: 'självmord|ta (mitt|sitt) liv|vill (inte leva|dö)|orkar inte leva|inte leva|ta livet av',
    abused:
      '(slår|slog|misshandlar|stryper|hotar) (mig|oss)|(vill|tänker) döda (mig|oss)|våldtag|(man|någon) med (kniv|vapen)',
    gas: 'kolmonoxid|luktar gas|gaslukt|gasläck|gasläcka',
    noResponse: 'medvetslös|svimma|vaknar inte|okontaktbar|reagerar inte|andas inte|kollapsa',
    heartAttack: '(ont|smärt|tryck).{0,12}(bröst|hjärtat)|bröstsmärt|hjärtinfarkt|hjärtattack',
    strokeName:
      '(fått|får|har|en) stroke|slaganfall|mungipa|kan inte prata|förlamad|hjärnblödning|inte lyfta armen|munnen hänger|mungipa',
    short:
      'kan inte andas|får ingen luft|svårt att andas|kvävs|kvävas|andnöd|satt i halsen|andas (tungt|dåligt)|tungt att andas|blir blå\\b|satt .{0,14}i halsen',
    seizure: 'krampanfall|epilep|krampar',
    poisoned:
      'förgift|överdos|(druckit|svalt|ätit|tagit).{0,16}(klorin|gift|batteri|alla tabletter|blekmedel)|drack klorin|(ätit|åt|svalt).{0,16}(diskmaskin|diskmedel)',
    bleedsMuch:
      'blöder.{0,12}(kraftigt|mycket|fortfarande)|blödning.{0,10}(stopp|slut)|kraftig blödning|slutar inte blöda|mycket blod|kräks blod',
  },
  'da-DK': {
    falls: '(faldt|faldet).{0,30}(ikke (rejse sig|op|komme op|stå))',
    throatCloses: '(læbe|tungen|halsen|ansigt).{0,14}hæve',
    recovered: 'år siden|sidste år|forebyg|undgå|haft|stent',
    underThreeMonths: '(baby|spædbarn)(?=.*(feber|3[89]|40)).*((to|en|2|1) måned|uge)',
    hypo: 'lavt blodsukker|blodsukker.{0,8}lavt|insulinchok',
    wantsToDie:
      'selvmord|tage (mit|sit) (eget )?liv|vil (ikke leve|gerne dø|dø)|lyst til at dø|ikke (at )?leve|tage livet',
    abused:
      '(slår|slog|tæsker|kvæler|truer) (mig|os)|vil (slå mig ihjel|dræbe (mig|os))|voldt(aget|ægt)|(mand|nogen) med (en )?(kniv|pistol)',
    gas: 'kulilte|lugter af gas|gaslugt|gasudslip|gaslæk',
    noResponse: 'bevidstløs|besvim|vågner ikke|reagerer ikke|ikke ved bevidsthed|trækker ikke vejret',
    heartAttack:
      '(ondt|smerte|tryk).{0,12}(bryst|hjertet)|brystsmerte|hjerteanfald|hjertestop|blodprop i hjertet',
    strokeName:
      'slagtilfælde|apopleksi|hjerneblødning|blodprop i hjernen|mundvig|skæv i ansigtet|kan ikke tale|lammet|ikke løfte armen|munden hænger',
    short:
      'kan ikke (få|trække) vejret|åndenød|svært ved at trække|kvæles|får ikke luft|galt i halsen|trækker vejret (tungt|dårligt)|bliver blå\\b|sidder .{0,14}fast i halsen',
    seizure: 'krampeanfald|epilep|kramper i hele',
    poisoned:
      'forgift|overdosis|(drukket|slugt|spist|taget).{0,16}(klorin|gift|batteri|alle pillerne)|drak klorin|(spist|slugt).{0,16}(opvask|vaskemid)',
    bleedsMuch:
      'bløder.{0,12}(kraftigt|meget|voldsomt)|kraftig blødning|blødning.{0,10}stopper|meget blod|med at bløde|kaster blod',
  },
  'no-NO': {
    falls: '(falt|falle?t).{0,30}(ikke (opp|reise seg|stå)|seg ikke opp)',
    throatCloses: '(leppe|tungen|halsen|ansikt).{0,14}hov(n|en)',
    recovered: 'år siden|i fjor|forebygg|unngå|hatt (et )?(hjerte|slag)|stent',
    underThreeMonths: '(baby|spedbarn)(?=.*(feber|3[89]|40)).*((to|en|2|1) måned|uke)',
    hypo: 'lavt blodsukker|blodsukker.{0,8}lavt|føling',
    wantsToDie: 'selvmord|ta (mitt|sitt) (eget )?liv|vil (ikke leve|dø)|ta livet (av|mitt)|ikke (å )?leve',
    abused:
      '(slår|slo|banker|kveler|truer) (meg|oss)|vil (drepe|ta livet av) (meg|oss)|voldt(att|ekt)|(mann|noen) med (en )?(kniv|pistol)',
    gas: 'kullos|lukter gass|gasslukt|gasslekkasje',
    noResponse: 'bevisstløs|besvim|våkner ikke|reagerer ikke|mistet bevisstheten|puster ikke',
    heartAttack:
      '(vondt|smerte|press|trykk).{0,12}(bryst|hjertet)|brystsmerte|hjerteinfarkt|hjerteattakk|hjertestans',
    strokeName:
      'hjerneslag|munnvik|skjev i ansiktet|klarer ikke å (snakke|prate)|lammet|hjerneblødning|ikke løfte armen|munnen henger',
    short:
      'ikke (å )?puste|tungpust|får ikke luft|kveles|satt i halsen|puster (tungt|dårlig)|tung pust|blir blå\\b|satt .{0,14}i halsen',
    seizure: 'krampeanfall|epilep|kramper i hele',
    poisoned:
      'forgift|overdose|(drukket|svelget|spist|tatt).{0,16}(klorin|gift|batteri|alle (pillene|tablettene))|drakk klorin|(spist|svelget).{0,16}(oppvask|vaskemid)',
    bleedsMuch:
      'blør.{0,12}(kraftig|mye|fortsatt)|kraftig blødning|blødning.{0,10}stopper|mye blod|slutter ikke å blø|kaster opp blod',
  },
  'fi-FI': {
    falls: '(kaatui|putosi).{0,24}ei (pääse|pysty).{0,8}(ylös|nouse)',
    throatCloses: '(huul|kiel|kurk|kasvo).{0,14}turpo',
    recovered: 'vuotta sitten|viime vuonna|ehkäis|estä|stentti',
    underThreeMonths:
      '(vauva|vastasyntyn)(?=.*(kuume|3[89]|40)).*((kahden|kuukauden|2|1) ?(kuukau|kk)|viiko)',
    hypo: 'verensokeri.{0,8}(matal|alhai)|matala verensokeri',
    wantsToDie: 'itsemurh|tappaa itseni|haluan kuolla|en halua (enää )?elää|en jaksa elää|jaksa (enää )?elää',
    abused:
      '(hakkaa|lyö|löi|kuristaa|uhkaa) (minua|meitä)|(minua|meitä) (hakataan|lyödään|uhataan)|tappaa (minut|meidät)|raiska|(mies|joku).{0,12}(veitsi|veitsen|puukko|puukon|ase)\\b',
    gas: 'häkä|kaasu(n haju|vuoto)|haisee kaasu',
    noResponse: 'tajuton|tajuttom|pyörtyi|menetti tajun|ei herää|ei reagoi|ei hengitä',
    heartAttack:
      'rinta.{0,10}(koskee|sattuu|kipu|puristaa|kivu)|rintaan (koskee|sattuu)|kipu.{0,8}rinna|sydänkohtaus|sydäninfarkt',
    strokeName: 'aivohalvaus|aivoinfarkt|aivoveren|suupieli|halvaantu|ei pysty puhu|nostaa kättä',
    short:
      '(en|ei) (saa|pysty|voi).{0,10}(henkeä|hengit)|hengenahdistus|vaikea hengit|tukehtu|sinertyy|muuttuu siniseksi',
    seizure: 'kouristu|epilep|kouristel',
    poisoned:
      'myrkyt|yliannos|(joi|juonut|nieli|niellyt|otti|söi).{0,16}(valkaisu|myrkky|paristo|kaikki tabletit)|(söi|nieli).{0,16}(konetiski|pesuaine)',
    bleedsMuch:
      'verenvuoto.{0,12}(ei|runsas)|vuotaa.{0,8}verta|runsas verenvuoto|paljon verta|oksentaa verta',
  },
  'el-GR': {
    falls: 'έπεσε.{0,24}δεν μπορεί να (σηκωθεί|κουνηθεί)',
    throatCloses: '(χείλ|γλώσσα|λαιμός|πρόσωπο).{0,14}πρήσ|πρήζ.{0,14}(χείλ|γλώσσα)',
    recovered: 'χρόνια πριν|πριν.{0,10}χρόνια|πέρυσι|προλάβ|πρόληψη|στεντ',
    underThreeMonths: '(μωρό|βρέφος)(?=.*(πυρετ|3[89]|40)).*((δύο|ενός|2|1) μην|εβδομάδ)',
    hypo: 'χαμηλό ζάχαρο|ζάχαρο.{0,8}(χαμηλ|πεσμέν)',
    wantsToDie: 'αυτοκτον|θέλω να πεθάνω|δεν θέλω να ζ|να σκοτωθώ|τη ζωή μου',
    abused:
      'με (χτυπά|δέρνει|έδειρε|χτύπησε|πνίγει|απειλεί|βίασ)|θέλει να με σκοτώσει|(άντρας|κάποιος) με (μαχαίρι|όπλο)',
    gas: 'μυρίζει.{0,8}(γκάζι|αέριο|υγραέριο)|διαρροή (αερίου|γκαζιού)|μονοξείδιο',
    noResponse: 'αναίσθητ|λιποθύμησ|έχασε τις αισθήσεις|δεν ξυπνά|δεν αντιδρά|δεν αναπνέει',
    heartAttack:
      'πόνο.{0,12}(στήθος|καρδιά)|πονά.{0,12}(στήθος|καρδιά)|σφίξιμο στο στήθος|έμφραγμα|καρδιακή προσβολή',
    strokeName: 'εγκεφαλικό|στράβωσε|δεν μπορεί να μιλήσει|παράλυ|σηκώσει το χέρι',
    short:
      'δεν μπορ.{0,5} να (αναπνε|πάρ)|δυσκολ.{0,12}(αναπνο|ανάσα|αναπνε)|δύσπνοια|πνίγ|μελανιάζει|μπλαβίζει',
    seizure: 'σπασμ(ούς|οί)|επιληπτ|επιληψ',
    poisoned:
      'δηλητηρ|(ήπιε|κατάπιε|πήρε).{0,16}(χλωρίνη|μπαταρία|όλα τα χάπια|πολλά χάπια)|υπερβολική δόση|(έφαγε|κατάπιε).{0,20}(πλυντηρίου|απορρυπαντικ)',
    bleedsMuch: 'αιμορραγ|αίμα.{0,14}δεν σταματ|δεν σταματ.{0,6}το αίμα|πολύ αίμα',
  },
  'cs-CZ': {
    falls: '(spadl|upadl).{0,24}nemůže (vstát|se hýbat)',
    throatCloses: '(rty|jazyk|krk|obličej).{0,14}(otek|oték|opuch)',
    recovered: 'lety|loni|předcház|předej|stent|rokem',
    underThreeMonths: '(miminko|kojenec|novorozen)(?=.*(horeč|3[89]|40)).*((dva|dvou|2|1) ?měs|týdn)',
    hypo: 'nízký cukr|cukr.{0,8}nízk',
    wantsToDie: 'sebevražd|zabít se|se zabít|chci umřít|nechci (už )?žít|vzít si život',
    abused:
      '(bije|mlátí|zbil|škrtí|ohrožuje) (mě|nás)|(mě|nás) (bije|mlátí|zbil|škrtí|ohrožuje|znásilnil)|chce (mě|nás) zabít|znásiln|(muž|někdo|chlap) s (nožem|pistolí)',
    gas: '(cítím|cítit|smrdí).{0,8}plyn|uniká plyn|únik plynu|oxid uhelnatý',
    noResponse: 'bezvědomí|omdlel|nereaguje|neprobouzí|nemůžu.{0,6}vzbudit|nedýchá',
    heartAttack: 'bolest.{0,12}(hrud|srdc)|bolí.{0,12}(hrud|srdc)|tlak na hrudi|infarkt',
    strokeName:
      'mrtvic|mozková příhoda|(koutek|pusa|tvář).{0,8}(pokles|křiv)|nemůže mluvit|ochrnul|zvednout ruku|koutek',
    short:
      'nemůž.{0,4}(se )?(dýchat|nadechnout)|dus(í|ím) se|dušnost|špatně se (mi )?dýchá|(těžce|špatně) dýchá|(celý|celá|obličej) modr',
    seizure: 'epilep|záchvat křeč|křeče v celém',
    poisoned:
      'otráv|otrava(?! jídlem)|(vypil|spolkl|snědl).{0,20}(savo|\\bjed|bateri|všechny prášky|hodně prášků)|předávkov|(snědl|spolkl).{0,16}(myčk|prací)',
    bleedsMuch:
      'krvácí.{0,14}(hodně|silně|pořád)|silné krvácení|krvácení.{0,12}nepřest|nepřestává krvácet|hodně krve|zvrací krev|krvácí a nepřest',
  },
  'ro-RO': {
    falls: 'căzut.{0,24}nu se (mai )?poate (ridica|mișca)',
    throatCloses: '(buze|limb|gât|față).{0,14}umfl',
    recovered: 'ani în urmă|acum.{0,8}ani|anul trecut|preven|evit|stent',
    underThreeMonths: '(bebeluș|nou-născut|copil)(?=.*(febr|3[89]|40)).*((două|o|2|1) lun|săptămân)',
    hypo: 'glicemi.{0,8}(mic|scăzut)|hipoglicemi',
    wantsToDie: 'sinucid|sinucig|mă omor|vreau să mor|nu mai vreau să trăiesc|să-mi iau viața',
    abused:
      '(mă|ne) (bate|lovește|strânge de gât|amenință)|m-a (bătut|lovit|violat|înjunghiat)|vrea să mă omoare|am fost violat|(bărbat|cineva).{0,6} cu (un )?(cuțit|pistol)',
    gas: 'monoxid|miro(s|ase).{0,8}gaz|scurgere de gaz|scapă gaz|miroase a gaz',
    noResponse: 'inconștient|leșinat|pierdut cunoștința|nu se trezește|nu reacționează|nu respiră',
    heartAttack:
      'dur(ere|eri).{0,12}(piept|inim)|doare.{0,10}(piept|inima)|presiune în piept|infarct|atac de cord|durere.{0,14}piept',
    strokeName:
      'accident vascular|\\bavc\\b|(gura|fața).{0,6}(strâmb|căzut)|nu poate vorbi|paraliz|ridica (brațul|mâna)|gura.{0,10}strâmb',
    short:
      'nu (mai )?(pot|poate) (să )?respir|greu (să )?respir|mă sufoc|se sufocă|se îneacă|lipsă de aer|respiră greu|se învinețește|devine vân[ăa]t',
    seizure: 'convulsi|epilep|convulsii',
    poisoned:
      'otrăv|(băut|înghițit|luat).{0,16}(clor|baterie|multe pastile|toate pastilele)|supradoz|a băut clor|(mâncat|înghițit).{0,16}detergent',
    bleedsMuch:
      'sânger.{0,16}(mult|abundent|oprește)|hemoragi|mult sânge|(varsă|vomită) sânge|sângerează mult',
  },
  'hu-HU': {
    falls: '(elesett|leesett).{0,24}nem tud (felállni|felkelni|mozogni)',
    throatCloses: '(ajka|nyelv|torka|arca).{0,14}(dagad|duzzad)',
    recovered: 'évvel ezelőtt|éve volt|tavaly|megelőz|elkerül|sztent',
    underThreeMonths: '(baba|babám|csecsemő|újszülött)(?=.*(láz|3[89]|40)).*((két|egy|2|1) hónap|hetes)',
    hypo: 'alacsony.{0,12}cukor|leesett.{0,8}cukor',
    wantsToDie:
      'öngyilk|meg akarok halni|nem akarok (tovább )?élni|megölöm magam|véget vetn?i? az élet|nem akarok élni',
    abused:
      '(ver|megvert|fojtogat|megfenyeget) (a férjem|engem|minket)|(férjem|apám|barátom) (ver|megver|fojtogat)|meg akar ölni|megerőszakol|(férfi|valaki).{0,6} (késsel|fegyverrel)|férjem ver',
    gas: 'szén-monoxid|gázszag|szivárog a gáz|gázszivárgás',
    noResponse: 'eszméletlen|elájul|elvesztette az eszméletét|nem ébred|nem reagál|összeesett|nem lélegzik',
    heartAttack: 'mellkas.{0,12}(fáj|szorít|nyom)|fáj.{0,6}(mellkas|szív)|szívroham|szívinfarktus',
    strokeName:
      'stroke.?(ja|ot)|agyvérzés|szélütés|sztrók|(száj|arc).{0,6}(lelóg|ferde)|nem tud beszélni|lebénult|felemelni a karj',
    short:
      'nem kap(ok)? levegőt|nem tud(ok)? lélegezni|fullad|fuldokl|nehezen (lélegz|vesz)|légszomj|félrenyel|elkékül|kékül',
    seizure: 'görcsroham|epilep|rángatózik',
    poisoned:
      'mérgez|(megitta|ivott|lenyel|bevett).{0,20}(hypo|mérget|elem|sok tablett|egész doboz)|túladagol|(megette|lenyelte).{0,16}mosogat',
    bleedsMuch: 'vérzik.{0,12}(nagyon|erősen|nem áll)|erős(en)? vérz|nem áll el|sok vér|vért hány|elvérz',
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
