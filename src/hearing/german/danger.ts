/*
 * Supplies the German vocabulary by which a message is heard as an emergency, from illness, injury
 * and poisoning to suicide, violence and birth. The word table holds small cues: who is affected,
 * which part of the body, what is felt, what was taken and how bad it is. Many cues, such as
 * "tief", "offen" or "viele", say nothing alarming alone and gain meaning only beside others,
 * while entries such as strokeName or noBreath name a danger outright. Counter-cues for mild,
 * habitual, joking and everyday talk sit in the same table. Names of measured values and phrases
 * for a danger that has passed are kept apart, and one exported object joins the three.
 */
import type { DangerHeard, DangerWords, MeasureWords } from '../danger/dangerWords';

/**
 * German compounds decide where edges go: "schmerz" is left open so that it hits "bauchschmerzen",
 * while hand\b must not hit "handy". Lookaheads drop harmless readings: "schwarz vor augen" is
 * refused by black and caught by sight, faints and dizzy. In handfuls, "20 tabletten" matches but
 * "20 mg" does not, as a unit after the number means a dose. In tooMuch, "3 mal täglich" is
 * refused as a schedule. Racing takes a pulse from 140 to 299. The character … has no special
 * meaning in a regular expression, so keep it exactly as written between two fragments.
 */
const WORDS: DangerWords = {
  child: 'baby|kind\\b|kinder|sohn|tochter|mein kleiner|meine kleine|säugling|neugeboren|enkel|\\w+jähriger?',
  baby: 'baby|säugling|neugeboren',
  underThreeMonths: 'neugeboren|säugling|baby… (tage|wochen)\\b',
  old: 'oma\\b|opa\\b|omi\\b|opi\\b|großmutter|großvater|großeltern|urgroß|senior|alte (mann|frau|dame|herr)',
  afterBirth:
    'entbunden|(nach der|seit der) (geburt|entbindung)|wochenbett|kaiserschnitt|fehlgeburt|abtreibung',
  attacker: 'mann|freund|partner|frau|stiefvater|stiefmutter|ex|er|sie|onkel|bruder|nachbar|jemand|einer',
  sudden: 'plötzlich|auf einmal|gerade|jetzt',
  longTime:
    'seit (einer|zwei|drei|\\d+) (stunde|stunden|tag|tagen)|seit (gestern|stunden|heute nacht)|stundenlang',
  head: 'kopf\\b|schädel|hinterkopf|stirn|kopf(schmerz|weh)|migräne',
  eye: 'augen?\\b',
  face: 'gesicht|mund\\b|mundwinkel|lippen?|wange|papas mund',
  throat: 'hals\\b|zunge|rachen|kehle',
  neck: 'nacken|genick|halswirbel',
  chest: 'brust\\b|brustkorb|brustbein',
  belly: 'bauch|unterleib|magen',
  back: 'rücken|schulterbl|(zwischen|unter) den schulterbl',
  limb: 'arme?\\b|beine?\\b|hand\\b|hände|fuß|handgelenk|oberschenkel|knie',
  finger: 'finger|daumen|zeh',
  oneSide: 'link|recht(e|er|en|es)\\b|eine seite|einseitig|hälfte',
  allOver: 'am ganzen (körper|rücken|bein|arm)|überall|großflächig|ganze[rns]? (körper|rücken|arm|bein|hand)',
  groin: 'hoden|\\beier\\b… weh',
  spreads: 'linke[rnm]? arm|kiefer|bis in den (arm|hals|rücken)',
  gas: 'kohlenmonoxid|co-melder|tritt (\\w+ )?gas|gas (\\w+ )?(aus|strömt)|gasgeruch|riecht (\\w+ )?nach gas|gas(leck| tritt aus| riech| strömt)|nach gas\\b|gasaustritt|gasalarm',
  strokeName: 'schlaganfall|hirnblutung|hirninfarkt',
  seizure: 'krampfanfall|krampft|epilep|anfall\\b|zuckt am ganzen|augen (sind )?verdreht|schaum vor dem mund',
  noBreath:
    'atmet nicht|kein(en)? (puls|herzschlag|atem)|hört auf zu atmen|atmung (setzt|ist weg)|herzstillstand|atemstillstand',
  chestPain:
    'brustschmerz|brust tut|brustkorb (schmerz|tut)|(schmerz\\w*|druck|stechen|enge|brennen|ziehen) (\\w+ )?(in|auf|hinter|an) (der |dem |meiner |meinem |seiner |ihrer )?(brust|herz)|herz (tut weh|schmerzt|sticht)|herzschmerz|angina pectoris',
  pain: 'schmerz|tut… weh|wehtut|tut weh|\\w+(schmerz|weh)|migräne',
  writhes: 'krümmt sich|wälzt sich|schreit vor schmerz|nicht gerade stehen|windet sich',
  severe: 'schrecklich|furchtbar|unerträglich|extrem|sehr stark|wahnsinnig|schreit|riesig|heftig|stark',
  tearing: 'zerreiß|zerrissen|explodier|donnerschlag|messerstich|platz|reißend',
  neverSo:
    '(noch )?nie (so|gehabt)|schlimmsten? (kopfschmerz|schmerz|meines)|meines lebens|so (schlimm|stark|weh) (noch )?nie|wie noch nie',
  pressed: '(starker?|starken|enormer?|riesiger?) druck|einschnür|zusammengeschnürt',
  tight: 'eng|druck|drück|schwer|zugeschnürt|beklemm|brenn|spann|stein',
  sweat: '(kalt)?schwitz|(kalt)?schweiß',
  pale: 'blass|bleich|kreidebleich|aschfahl|ganz weiß',
  blue: '(läuft|wird|ist|ganz|lippen|gesicht)… blau\\b|blau… (um den mund|lippen|gesicht)|(mund|lippen|gesicht)… blau|blaue (nägel|lippen|finger)|(nägel|fingernägel)… blau',
  cold: 'eiskalt|kalt und nass|unterkühlt',
  swells: 'schwillt|geschwollen|schwell|ganz dick|(immer|ganz) (dicker|größer)',
  black: 'schwarz\\w*\\b(?! vor)|teer|kaffeesatz',
  weak: 'gelähmt|nicht( mehr)? (bewegen|heben|halten)|kraftlos|schlaff|keine kraft|bewegt (den|die|das|seinen|ihren|seine|ihre) \\w*( \\w+)? nicht',
  drops: '(gabel|löffel|tasse|glas|stift)\\w*… (aus der hand|fallen|nicht halten)|lässt alles fallen',
  numb: 'taub\\b|kein gefühl|spürt? (nichts|\\w+ nicht)|kribbel',
  stands: 'nicht( mehr)? (aufstehen|laufen|gehen|auftreten|hoch)|kommt nicht hoch',
  crooked: 'häng|schief|verzogen|runter',
  speech:
    'kann( \\w+)? (nicht mehr|nicht richtig) (sprechen|reden)|undeutlich|lallt|verwaschen|wirres|(redet|spricht)… betrunken',
  staggers:
    'torkel|schwank|stolper|gleichgewicht|(rempelt|stößt|läuft)… (überall|dauernd|ständig) (an|gegen)',
  drools: 'sabbert|speichel läuft',
  swallowsBadly: 'kann( \\w+)? nicht (mehr )?schlucken|schlucken… (geht nicht|unmöglich)',
  incontinent:
    '(zwischen den beinen|im schritt|am po)… (taub|kein gefühl|nichts)|taub… (zwischen den beinen|im schritt)|eingenässt|in die hose gemacht',
  noResponse:
    '(wird|ist) (nicht|kaum)( \\w+)? wach|nicht wach (zu )?(kriegen|bekommen)|bewusstlos|reagiert nicht',
  sight:
    'schwarz vor augen|sieht nichts|doppelt|seh(e|en)?\\b… (nichts|nix)( mehr)?|auge\\w*… nichts mehr|blind\\b|nicht( mehr)? lesen',
  hearing: 'hör(t|e)( \\w+){0,3} (nichts|nix|schlecht)( mehr)?\\b|taub auf (dem|einem|den)|trommelfell',
  faints:
    'ohnmächtig|umgekippt|kipp(e|t) (gleich )?um|schwarz vor augen|liegt… (bewegt sich nicht|regungslos)|umgefallen|zusammengesackt|zusammengeklappt',
  confused:
    'verwirrt|wirr|erkennt (mich|uns|niemand)|fantasiert|(redet|spricht|erzählt|sagt|labert)… (unsinn|quatsch|zeug|blödsinn)|sieht… (käfer|insekten|spinnen|männchen|tiere an)|nuschelt|lallt',
  sleepy:
    'schläfrig|schlapp|apathisch|kaum wach|schläft nur( noch)?(?! mit)|schläft die ganze zeit|(schlaff|schlapp|weich) wie|total müde|kaum wach',
  dizzy: 'schwindl|schwindel|schwarz vor augen|kipp(e|t) (gleich )?um|\\w*schwindel|alles dreht sich',
  sick: 'übel\\b|übelkeit|schlecht\\b|krank',
  racing:
    'herz rast|puls… (1[4-9]\\d|2\\d\\d)|herz… (stolpert|rast|spinnt)|herz… (durcheinander|unregelmäßig|wie verrückt|wild)',
  heartAttack: 'herz… (stolpert|setzt aus)|defi\\w*… (ge)?(schock|ausgelöst|gefeuert)',
  rigors: 'schüttelfrost',
  twitches: 'zitter|zuckt|bebt',
  breathing: 'atm|atem|schwer luft|kaum luft',
  hard: '(kann|konnte|kannst)( \\w+){0,3} nicht( \\w+)? atmen|(krieg|bekomm)\\w*( \\w+){0,3} keine luft|erstick|schwer|kaum|röchel|pfeift|ringt',
  short:
    'atemlos|keucht|japst|kurzatmig|atmet… (schwer|schnell)|(keinen|kaum) (ganzen )?satz|krieg\\w*… (schlecht|kaum|keine) luft',
  foam: '(rosa|blutig\\w*|rosafarben\\w*) (schaum|schleim|auswurf)|schaum… (husten|mund)',
  barks: 'bellend|hustet wie ein (hund|seehund)|bellt beim husten',
  asthma: 'asthma|copd|inhalator|lungenemphysem|(das |mein )?(asthma)?spray\\b',
  attack:
    'anfall|(hilft|wirkt|bringt) (nicht|nichts)|leer\\b|hört nicht auf|geht nicht weg|nützt nicht|bringt nix|hilft nix',
  fever: 'fieber|((?<!\\d)3[89]|40)([.,]\\d)?\\b|glüht',
  chills: 'schüttelfrost|zittert vor kälte|fröstel',
  retention: 'kann( \\w+)? nicht (mehr )?(pinkeln|wasser lassen|aufs klo)|blase… (voll|platzt)',
  noUrine:
    '(nicht|kaum|nichts)( mehr)? (gepinkelt|gepieselt|pinkeln|pipi|uriniert|wasser lassen)|windel\\w* (trocken|bleibt)|trockene windel|kann nicht pinkeln|keine nasse windel|nicht gepinkelt|nicht auf klo',
  dried: 'keine tränen|ohne tränen|eingefallen|eingesunken|fontanelle|ausgetrocknet|dehydr',
  refuses: '(trinkt|isst|nimmt|will)( \\w+){0,2} (nicht|nichts|kaum)( mehr)?( trinken| essen)?|verweigert',
  vomits: 'erbr[ie]ch|übergeb|übergibt|kotz|spuckt',
  keepsVomiting:
    '(erbr[ie]ch|kotz|spuckt|übergibt)\\w*… (ständig|dauernd|ununterbrochen|seit gestern|den ganzen|die ganze|alles|grün|mal)|behält nichts|hört nicht auf zu (kotzen|erbrechen|spucken)',
  diarrhoea: 'durchfall|dünnpfiff',
  staysRed: '(verschwinden|gehen|verblassen) nicht|nicht weg(drück|zudrück)',
  redSpots: '(rote|lila|violette|dunkle) (flecken|punkte|pünktchen)|einblutung',
  stiffNeck:
    '(nacken|hals) (\\w+ )?steif|steife[rn]? (nacken|hals)|nackensteif|licht tut weh|erträgt kein licht|lichtempfindlich',
  yellow: '(haut|augen|baby|gesicht)… gelb\\b|gelbsucht',
  blood: 'blut\\b|blute[tn]?\\b|blutung|\\w*blut(en|et|ung)?\\b',
  bleedsMuch:
    '(blut|bluten|blutet|blutung)\\b… (hört nicht|stopp|überall|spritz|strömt|läuft)|(spritzt|strömt|läuft|schießt)… blut',
  coughs: 'hust|spuckt',
  stool: 'stuhl(gang)?\\b|kacke|kot\\b|stuhl|auf (der )?toilette|\\w*durchfall|urin|pipi',
  urine: 'urin\\b|pipi|pinkel',
  cuts: 'geschnitten|schnitt|wunde|aufgeschlitzt',
  severed:
    'abge(trennt|schnitten|rissen|sägt|hackt)|(finger|daumen|zeh\\w*)( \\w+)? (weg|fehl(t|en)|ist ab|sind ab)\\b|(kuppe|fingerspitze|finger)… (hängt|baumelt)',
  deep: 'tief|knochen|riesig|klafft|klaffend',
  stabs:
    '(messer|nagel|stange|ast|schraubenzieher|schere|glasscherbe|scherbe)… (steckt|gerammt|gestochen|gebohrt)|niedergestochen|messerstich|aufgespießt|angeschossen|schusswunde|\\w*(stange|pfahl|rohr|haken|gabel|zaun)\\w*… (steckt|gerammt|gebohrt|im (bauch|bein|hals|arm|fuß))|(steckt|ragt|steckt noch)( \\w+)? (im|in der|aus dem|in seinem|in ihrem) (bauch|brust|bein|hals|arm|fuß|kopf|auge)|(steckt|ragt|steckt noch)( \\w+)? (im|in der|aus dem|in seinem|in ihrem) (bauch|brust|bein|hals|arm|fuß|kopf|auge)',
  boneOut:
    'knochen (schaut|guckt|ragt|steht|kommt)( \\w+)?|(sieht|sehe) den knochen|offener bruch|(bein|arm|fuß|handgelenk|knöchel)… (verdreht|verformt|steht (schief|komisch)|falsche richtung)|(bein|arm|fuß|handgelenk|knöchel|finger)… (komisch|seltsam|unnatürlich) (verbogen|gebogen|abgeknickt|krumm)',
  machine: 'maschine|presse\\b|kettensäge|kreissäge|rasenmäher|traktor|häcksler',
  crushed:
    '(ein)?gequetscht|zerquetscht|überrollt|eingeklemmt|zermalmt|in (die|der|eine) \\w*(maschine|presse|säge) (gekommen|geraten|gezogen)|unter(m| dem| einem| der)? ?(traktor|auto|lkw|baum|maschine|regal|schrank|mauer)|begraben',
  crash:
    '(hatten?|hatte|gerade)( \\w+)? (einen )?(auto|motorrad|fahrrad)?unfall|(auto|motorrad|verkehrs)unfall|(angefahren|überfahren)|vom (auto|lkw|bus|zug) (erfasst|getroffen)',
  falls: 'gestürzt|gefallen|hingefallen|runtergefallen|ausgerutscht|sturz',
  fromHeight:
    '(vom|aus dem|von der|von einem|von einer|\\d\\.|dritten|zweiten)… (dach|balkon|fenster|leiter|baum|stock\\w*|pferd|meter\\w*|gerüst|klippe|mauer)\\b… (gefallen|gestürzt|runter|gesprungen)|(fiel|stürzte|sprang)… (dach|balkon|fenster|leiter|baum|gerüst)',
  knocks: 'gestoßen|angeschlagen|geknallt|aufgeschlagen|geschleudert|geprallt|gegen… (geknallt|gekracht)',
  afterKnock: 'weiß nicht(s)? mehr|erinner\\w*… (nicht|nichts)|pupille|ohr\\b',
  leaks:
    '(aus|aus dem|aus der) (ohr|nase)… (blut|flüssigkeit|wasser)|(blut|flüssigkeit|wasser)… aus (dem ohr|der nase|den ohren)',
  artery: 'arterie|schlagader',
  scar: 'naht|op-?wunde|operationswunde|narbe',
  opens: 'aufgegangen|aufgeplatzt|aufgerissen|offen',
  injured: 'hüfte|oberschenkelhals|bein… kürzer|halswirbel|nacken… (tut weh|schmerz)|knack',
  thinner: 'blutverdünn|marcumar|warfarin|phenprocoumon|xarelto|eliquis|gerinnungshemm',
  operated: 'operiert|operation|\\w*op\\b|genäht|stent|bypass|herzschrittmacher',
  bites: 'gebissen|biss\\b|gekratzt|angegriffen|zerbissen|beißt',
  animal: 'hund|katze|ratte|affe|fledermaus|fuchs|pferd|wildschwein|\\w+hund\\b',
  openWound: 'blut|gesicht|tief|wange|wunde|loch|streunend|hand|bein|arm|fledermaus|affe|fuchs|waschbär',
  stings: '(wespen?|bienen?|hornissen?|quallen?|skorpion)\\b|gestochen',
  many: 'überall|viele|mehrere|mehrfach|schwarm|nest|\\d\\d|dutzend|gesicht|hals|mund',
  snake: 'schlange|kreuzotter|viper|kobra',
  hot: 'heiß|kochend|siedend|feuer|flammen|wasserkocher|kochtopf|fritteuse|teekanne',
  pours: 'geschüttet|gekippt|verschüttet',
  burns:
    'verbrannt|verbrüht|geschüttet|gekippt|(herd|ofen|grill|feuer|kohle|topf)\\w* gefallen|heiß\\w* (\\w+ )(auf|über) (die|den|das|mein|sein|ihr)\\w*',
  scalds: 'verbrüht|verbrannt|verbrennung',
  explodes: 'explodier|explosion|losgegangen|hochgegangen|verpufft',
  blisters: 'blasen\\b',
  burnt: '(haut|rücken|arm|hand)… (offen|löst sich|roh\\b|weg\\b)|hautfetzen|verkohlt',
  tender: 'gesicht|baby|kind|sohn|tochter|körper|bauch|brust|hand|rücken|genital|oberschenkel|beine',
  gadget: 'handy|schlüssel|uhr\\b|ring\\b',
  onFire:
    '(haare|kleidung|ärmel|jacke|wohnung|küche|haus|bett|pfanne|auto|er|sie)… (brennt|brennen|feuer gefangen|in flammen|angezündet|in brand)|es brennt (bei|in)|steht in flammen',
  smoke: '(viel|dichter|schwarzer|voller) rauch|rauch (eingeatmet|im)|qualm',
  acid: 'säure|lauge|ätzend|rohrreiniger|zement|kalk\\b|batteriesäure',
  splashes: 'spritz|gekippt|geschüttet|gelaufen|ausgelaufen',
  current:
    'stromschlag|(einen?|nen) (strom)?schlag (gekriegt|bekommen)|(finger|gabel|schlüssel|messer)… in (die|der) steckdose|vom blitz|stromleitung|an den strom|(einen|eine) (gewischt|gewatscht) (bekommen|gekriegt)|(kabel|draht|leitung)… (angefasst|berührt)|(angefasst|berührt)… (kabel|draht|leitung)|blitz… (getroffen|eingeschlagen|neben uns)',
  staticCurrent: 'statisch|pulli|türklinke|autotür',
  inWater:
    'ertrink|ertrunken|unter wasser|untergegangen|(pool|teich|see|fluss|badewanne|wasser|becken|bach)… (gezogen|gefallen|gefunden|getrieben|geholt)',
  frozen:
    'unterkühl|erfrier|erfroren|ins eis (ein)?gebrochen|ins eiswasser|nacht draußen|zittert nicht mehr|(lag|liegt|gefunden|saß|draußen)… (im|in der) (schnee|kälte|frost)|im eis eingebrochen|(durch|ins|unters) (das )?eis',
  lockedInCar:
    'im( \\w+)? auto (ein)?(geschlossen|gesperrt|eingeschlossen)|(sitzt|schläft|vergessen|gelassen|zurückgelassen)… im (heißen )?auto\\b|im (heißen )?auto (vergessen|gelassen)',
  sun: 'sonne\\b|hitze|hitzschlag|sonnenstich|sauna',
  noSweat: 'schwitzt (nicht|nimmer)|glüh|ganz heiß|(41|42)\\b',
  takes: 'geschluckt|genommen|getrunken|gegessen|verschluckt|gelutscht',
  drug: '\\w*tabletten?|pillen?|medikamente?|schlafmittel|tropfen|paracetamol|ibuprofen|\\w+tabletten|insulin|methadon|morphium|morphin|tramadol|tilidin|fentanyl|oxycodon|\\w*mittel… (genommen|geschluckt)',
  handfuls:
    'alle (tabletten|pillen|meine)|ganze|packung|schachtel|viel zu viele|[1-9]\\d (?!jahr|min|mg|ml|uhr)|ganze woche|auf einmal|auf einen schlag|handvoll|alle auf',
  tooMuch:
    '(zwei|drei|2|3) ?mal(?! (täglich|am|pro|die|im|in der))|doppelt|aus versehen|versehentlich|zu viel|verwechselt|falsche',
  othersDrug:
    '(tabletten|pillen|medikamente?|tropfen) (von|vom|der|des|seiner|ihrer) ?(oma|opa|mama|papa|groß|mutter|vater|mir)?|(omas|opas|mamas|papas|meine) \\w*(tabletten|pillen|medikamente|tropfen)',
  poison:
    '\\w*reiniger|bleiche|batterie|knopfzelle|waschmittel|spülmittel|frostschutz|zigarette|lampenöl|parfüm|rattengift|nagellack|benzin|\\w*gift\\b|unkraut\\w*|insekten\\w*|dünger|aceton|spiritus|terpentin|entkalker|\\w*reiniger|chlor\\b|\\w*desinfektions\\w*|handgel|spülmaschinen\\w*|putzmittel|\\w*tab\\b|bleichmittel',
  washes: 'waschen|abwaschen|putzen|reinigen',
  badFood: 'pilze?\\b|beeren|muscheln|pflanze',
  alcohol: 'alkohol|wodka|schnaps|betrunken|besoffen|zu viel getrunken',
  drunkDeep: 'wach|kotz|erbr[ie]ch|blau\\b|eiskalt|ganz kalt|atmet|reagiert',
  drugged:
    'k\\.?o\\.?.tropfen|unter drogen gesetzt|(in (mein|ihr) (glas|getränk))|(zu viel|überdosis|genommen|gezogen)… (koks|kokain|heroin|ecstasy|mdma|ketamin|speed)|(koks|kokain|heroin|ecstasy|mdma|ketamin|speed)… (genommen|gezogen|gespritzt)|(was|etwas) ins? (glas|getränk|mein)|(party|disco|club)… (pille|tablette|was genommen)|(pille|tablette)… (party|disco|club)',
  fumes: '(reiniger|chlor|essig)… (gemischt|vermischt)|dämpfe|chlorgas',
  mixes: 'misch|gemischt|vermischt|zusammengekippt|zusammengeschüttet',
  closedFire: 'grill|holzkohle|kamin|ofen\\b|heizung|therme|generator|heizpilz',
  sharpThing:
    '\\w*batterie|knopfzelle|magnet|münze|nagel\\b|nadel|scherbe|\\w*glas\\b|murmel|schraube|klinge|ohrring|reißzweck',
  swallowed: 'verschluckt|geschluckt|gegessen|schluckt|runtergeschluckt',
  fishbone: 'gräte',
  stuck: 'verschluckt|steckt|im hals|stecken',
  morsel: 'nuss|erdnuss|bonbon|traube|wurst|spielzeug|münze|fleisch|brot|murmel',
  lump: 'nuss|bonbon|traube|münze|murmel|spielzeug|perle',
  mute: 'kein(en)? ton|greift sich an den hals|kann nicht (husten|schreien|sprechen)',
  chokes: 'blau\\b|luft\\b|hustet|atmet|würgt',
  allergen:
    'wespe|biene|hornisse|gestochen|allerg|erdnuss|nüsse|garnelen|antibio|spritze|impfung|stich\\b|\\w*pflanze',
  mistaken: 'versehentlich|aus versehen|nicht gewusst',
  injected: 'spritze|impfung|infusion|kontrastmittel|penicillin|antibiotik',
  throatCloses:
    'hals( \\w+)? (schwillt|geht zu|zugeschwollen|wird eng|schnürt)|(hals|zunge)… (schwillt|zu\\b|eng)|(mund|lippen?)… schwill|(hals|kehle)… (eng|zugeschnürt|schwillt)|kloß im hals und',
  rash: 'ausschlag|quaddeln|nesselsucht|pusteln|juckt überall',
  shock: 'luft\\b|atm|schwindl|erbr[ie]ch|blass',
  diabetic: 'diabet|insulin|blutzucker|unterzucker|zuckerkrank|(mein|sein|ihr) zucker\\b',
  sugarLow: 'zitter|schwitz|schweiß|verwirrt|komisch|reagiert|aufwach|wach|antwort|blass|umgekippt|wirr',
  hypo: '(blut)?zucker(wert)?( \\w+){0,4} (niedrig|tief)\\b|unterzucker|unterzucker|hypoglyk|zucker\\w* (ist |war |viel )*(zu|sehr|ganz|extrem) (niedrig|tief)|zucker\\w* (ist )?(abgesackt|gefallen|im keller)|niedriger (blut)?zucker',
  fasted:
    'unterzucker|(nichts|nicht)( \\w+)? gegessen|mahlzeit ausgelassen|zu viel insulin|nüchtern|sehr niedrig|zu niedrig',
  ketones:
    'aceton|keton|erbr[ie]ch|kotz|schläfrig|atmet (tief|schnell)|(atem|mund|riecht)… (obst|apfel|äpfel|frucht|nagellack)|brechen',
  seriouslyIll:
    'chemo|transplant|dialyse|leukämie|immun|leberzirrhose|herzschwäche|herzinsuff|krebs|kortison|ohne milz|dialyse',
  skipped: 'verpasst|ausgelassen|abgesetzt|ausgefallen',
  bellyHard: 'bretthart|(bauch)… (steinhart|hart wie|ganz hart)|bauch… (hart|prall)',
  rightLow: '(unten|unterbauch|seite)… rechts?|rechts unten|rechte[rn]? (unter)?bauch|blinddarm',
  hernia: 'leistenbruch|nabelbruch|bruch (ist|kommt) raus',
  erection: 'erektion|dauerständer',
  spreading:
    'rote[rnm]? (strich|linie|streifen)|breitet sich aus|eiter|wird schwarz|läuft… (rot|dunkel) an|schwarz geworden|schwarz verfärbt',
  tightBand: 'gips\\b|schiene\\b|verband|stauschlauch',
  coldLimb: '(fuß|bein|hand|arm|zehen|finger)… (eiskalt|kreideweiß|ganz weiß)',
  clotted: 'wade… (dick|geschwollen|schwillt|hart)|(dicke|geschwollene) wade|thrombose',
  longTrip: 'langstrecke|(nach|im) (dem |langen )?flug|flugreise|lange autofahrt',
  lockjaw:
    '(kiefer|mund)… (nicht auf|geht nicht|klemmt|gesperrt)|kiefersperre|wundstarrkrampf|mund… (geht )?nicht auf',
  withdrawal:
    'entzug|(trinkt|getrunken|alkohol|schnaps)… (nicht mehr|nichts mehr|aufgehört|abgesetzt)|aufgehört zu (trinken|saufen)',
  ascending:
    '(spür|fühl)\\w*… beine… (nicht|nichts)|(kein gefühl|taub)… (beiden beinen|in den beinen)|beide beine… (taub|gelähmt|schwach)',
  mountain: '\\d000 ?(m\\b|meter)|höhenkrank|gipfel|basislager',
  diving: 'beim tauchen|vom tauchen|tauchgang|aufgetaucht',
  glaucoma: 'regenbogen|ringe um (lichter|lampen)|lichthöfe|glaukom',
  harmsEye:
    'kleber|splitter|metall|kalk|zement|mittel|säure|spray|pfeffer|chili|böller|rakete|putz|verdünner|lösungsmittel|terpentin|benzin|reiniger',
  entersEye: 'in(s|\\w* (die|das|mein|sein|ihr)\\w*)? auge|gespritzt|geraten|bekommen|gekriegt',
  woundsEye: 'gestochen|steckt|blutet|faust|ball\\b|stock\\b',
  stuffed: '(in|in die) (nase|ohr|nasenloch)… (gesteckt|geschoben)|(gesteckt|steckt)… (nase|ohr|nasenloch)',
  signsOfBirth:
    'blute\\b|blutet\\b|wehen alle|fruchtwasser läuft|verliere? blut|schwall|(wasser|flüssigkeit)… (läuft|gelaufen|kam|kommt|raus|abgegangen)|(läuft|lief|kam|kommt)… (wasser|flüssigkeit)',
  toxaemia:
    '(seh|sieht|sehe)\\w*… (sterne|flimmern|blitze|punkte|flecken|verschwommen|doppelt|unscharf)|augenflimmern|flimmern vor|(starke|schlimme|heftige|schreckliche|wahnsinnige) kopfschmerzen|kopfschmerzen… (schlimm|heftig|unerträglich)|(gesicht|hände) (ganz |stark )?geschwollen',
  lowerBelly: '(starke|schlimme|heftige)… \\w*schmerzen|bauch… hart',
  lessMoving: '(baby|kind|es)… (bewegt|spür|merk)\\w*… (nicht|kaum|weniger)|spür\\w*… (baby|kind)… nicht',
  noKicks: '(spür|merk|fühl)\\w*… (kein|keine) (tritte|bewegung\\w*)|(baby|kind)… tritt nicht',
  wantsToDie:
    'wie stirbt man|schnell(er)? sterben|schmerzlos sterben|(besser|lieber)( \\w+){0,4} tot\\b|galgen|schlinge knüpf|(will|möchte|wollte) sterben|leben beenden|umbringen|ohne mich (wär|hätt|geht|ging)\\w*… (besser|leichter|einfacher)|besser dran ohne mich|(alles|allem|dem ganzen)… (ein ende|beenden|ende setzen)|nicht mehr aufwachen|einfach weg sein|für immer schlafen|(mach|mache)( \\w+){0,2} schluss mit (allem|dem leben|mir)|schluss mit (dem|meinem) leben',
  labour:
    'wehen… (minuten|regelmäßig|stark)|fruchtblase|presswehen|(sieht|sehe|seh)… (kopf|köpfchen)|kopf… (schon da|draußen|rausguckt)|bekommt das kind|presst',
  beatsMe:
    '(mich|uns)( \\w+)? (geschlagen|angefasst|begrapscht|getreten|gepackt|geschubst)|(schlägt|tritt|packt|schubst) (mich|uns)|mir (ins|in den|auf)… (geschlagen|getreten|gehauen)|(mich|uns) (gegen|an|auf) (die|den|das) \\w+ (geworfen|gestoßen|geschleudert|gedrückt)',
  chokesMe: 'würgt mich|gewürgt|an den hals gegangen|am hals gepackt',
  beaten: 'verprügelt|zusammengeschlagen',
  mild: 'ein bisschen|etwas|leicht|manchmal|ab und zu|nichts schlimmes|kleine[rs]? (wunde|verbrennung|blase|stelle|schnitt|beule)|(nur|bloß) (ein |eine |einen )?(\\w+ )?(fleck|kratzer|schramme|beule|blauer fleck|schürfwunde)|blaue[rn]? flecke?n?\\b|schramme|schürf|kratzer',
  usually: 'immer|oft|jeden (tag|morgen|abend)|meistens',
  jokes: 'haha|lol\\b|witz|spaß|lustig',
  smallThing: 'staub|wimper|shampoo|sand\\b|zwiebel|linse|mücke|fliege',
  period: 'periode|regel\\b|tage\\b',
  piles: 'hämorr|verstopf|eisentab|zähneputz|zahnfleisch|rote bete|rote beete',
  device: 'handy|app\\b|ring\\b|uhr\\b|bildschirm|drucker|laptop|computer|auto springt',
  everyday:
    'erkält|schnupf|heuschnupfen|muskelkater|kater\\b|sonnenbrand|zahn|zähne|schulter|knie|knöchel|hüfte|rücken|ohren|nies|sodbrennen|verstopf|juck|verspann|umgeknickt|hitze(ausschlag|pickel)|schnarch|gicht|schluckauf|wund(er|e|en)? (po|hintern)|wund am po|windel|läuse|nissen|nägel|blähung|aufgebläht|völlegefühl|heiser|hühnerauge|warze|blase an|schuppen|brille|zugenommen|abgenommen|abnehmen|zunehm|rauche|müde|schlapp|gähn|krampfadern|wadenkrampf|hexenschuss|kalte (füße|hände)|trockene (augen|haut|hände)|pickel|aufgeschürft|eingewachsen|kaffee|gemüse|schlafen|einschlaf|milchschorf|albtr|kolik|daumen|gesonnt|blaue[rn]? fleck',
  asksAround:
    'darf (ich|er|sie|man)|was (hilft|kann ich essen|soll)|welche[rs]?|normal|wie (?!(ein|der|die|das|verrückt|betrunken|noch nie|gelähmt|tot|teer)\\w*\\b)',
  effort: 'lauf\\w*|jogg|sport|training|trainier|treppe|gerannt|kniebeuge|radfahr|wander',
  stress: 'stress|arbeit|prüfung|nervös|chef|kaffee',
  soaks: '(binde|einlage|tampon|handtuch)\\w*… (voll|durch|getränkt|stunde)',
  missedPeriod: '(periode|regel|tage)… (überfällig|ausgeblieben|verspätet|zu spät|ausgefallen)',
  armed:
    'mit (einem|dem|nem) (hammer|messer|beil|schläger|stock)|verfolgt mich|(bedroht|droht)… (messer|waffe|beil|hammer)|(messer|waffe)… bedroht',
  afraid: 'angst|trau (mich|mir)|fürchte|panik',
  stranger: '(ein )?(typ|mann|kerl|fremde|auto|unbekannte)\\w*\\b|jemand',
  follows:
    '(läuft|geht|fährt|folgt|verfolgt|schleicht)( \\w+)? (mir|mich|uns)\\b(?! (auf|in den|mit))|hinter mir her',
  cries:
    '(schick|ruf|brauch)\\w*( \\w+){0,3} (krankenwagen|notarzt|rettung)|hilfe!|zu hilfe|zu hilfe|(brauche|ruft|rufen sie|schickt)( \\w+)? (krankenwagen|notarzt|rettungswagen|hilfe schnell)|hilfe!|^hilfe\\b(?! (bei|beim|mit|zu))|(er|sie|mann|frau|mutter|vater) stirbt\\b(?! vor)',
  life: 'leben\\b',
  needless:
    '(keiner|niemand) (\\w+ )?(braucht|will|vermisst|liebt|mag) mich|(braucht|will|vermisst) mich (keiner|niemand|doch keiner)|ich bin (\\w+ ){0,3}(nutzlos|wertlos|eine last|zur last|überflüssig|unnütz)|(ohne mich) (\\w+ ){0,4}(besser|leichter|ruhe)|besser (dran )?ohne mich',
  despair:
    'keinen sinn|sinnlos|dass es aufhört|wertlos|keinen sinn mehr|(nichts|leben)… (mehr )?sinn\\b|sinnlos',
  farewell: 'abschiedsbrief|ihr werdet mich nicht mehr|das war.s mit mir|mein letzter tag',
  bye: 'tut (ihr|ihm|mir) (alles )?leid|verzeiht mir|danke für alles|leb(t)? wohl|ich liebe euch alle|briefe… geschrieben|testament… geschrieben|(heute|morgen)( \\w+)? (ist|hat)( \\w+)* (vorbei|ein ende)',
  unreachable: '(handy|telefon) (ist )?aus\\b|geht nicht (mehr )?ran|nicht (mehr )?erreichbar|verschwunden',
  brink:
    '(steh|sitz|stehe|sitze|steht|sitzt|bin|ist)( \\w+){0,2} (auf|am|an)… (brücke|dach|geländer|klippe|gleis\\w*|balkon|fensterbrett|fenstersims|hochhaus|abgrund)\\b',
  enjoys:
    'foto|aussicht|schön|spazier|angel|abendessen|besichtig|tourist|ess\\w* |stau|arbeit|repar|kaffee|grill|sonnenuntergang',
  jumps: 'spring|runterspringen',
  means: 'tabletten|pillen|strick|seil|messer|rasierklinge|pistole|schlafmittel',
  hoards: 'sammelt|gehortet|hortet|versteckt',
  prepared:
    '(liegt|liegen|liegen schon|bereit|bereitgelegt)… (bereit|neben|bett|nachttisch|tisch|vor mir)|in der hand|gesammelt|besorgt',
  hurtsSelf:
    '(ritzt|schneidet|verletzt|verbrennt) sich( \\w+)? ?(die arme|selbst|absichtlich|alles|wieder|ständig|$)|(ritzt|verletzt) sich\\b|selbstverletz|schnitte an den (armen|handgelenken)|(schnitt|narben|ritz|kratzer von)\\w*… (arm|handgelenk|oberschenkel)',
  urges:
    'angst,? dass|angst|drang|gedanken|ich (will|möchte|könnte|muss)|nicht (mehr )?(beherrschen|kontrollieren|zurückhalten)|impuls|immer daran|sagt,? (er|sie|dass)|will\\b|droht',
  harmsOthers:
    '(meine[mnr]?|de[mnr]|mein|das|ihr|ihm|ihn|sie|jemand\\w*|allen)( \\w+)? ?(baby|kind|kinder|kindern|sohn|tochter|mann|frau|mutter|familie|leuten?)?( was| etwas)? (umbring|antu|ersticken|schütteln|erwürgen|wehtun|weh tun|verletzen|töten|ertränken|abstechen)|(baby|kind|es|ihn|sie)( \\w+)? (wegwerfen|aus dem fenster werfen|loswerden|runterwerfen)|(mitschüler|lehrer|klasse|kollegen|nachbarn|alle|leute)( \\w+)? (um\\b|umbring|abstech|erschieß|töt)\\w*|bringt (seine|ihre|die|alle|den|meine) \\w+ um',
  voices:
    '(hör|höre|hört) stimmen|stimmen (sagen|befehlen|im kopf|die)|(überwachen|verfolgen|vergiften) mich|hält sich für (gott|jesus)|(nachbar|leute|alle|jemand|regierung)\\w*… (vergift|überwach|verfolg|abhör|beobacht)|(baby|kind|sohn|tochter)… (teufel|dämon|besessen|böse geister)',
  depressed: 'depress|verzweifelt|hoffnungslos|heult nur',
  wristCut: '(puls|handgelenk|ader)\\w*… (aufgeschnitten|aufgeschlitzt|geschnitten)',
  actDone: '(sich|hat sich)… (erhängt|erschossen|vor den zug)|versucht,? sich (umzubringen|das leben)',
  locked: '(eingeschlossen|einge?sperrt|abgeschlossen) im bad|sich (im|in)… (eingeschlossen|eingesperrt)',
  abused:
    'vergewaltig|sexuell (belästigt|missbraucht|genötigt)|missbrauch|bewaffneter überfall|überfallen|bricht( \\w+){0,4} ein\\b|einbrecher|(will|versucht)( \\w+)? (einzubrechen|einbrechen)|tritt (die|meine) tür ein|entführ|verfolgt mich|(mich|uns)( \\w+){0,3} (eingesperrt|eingeschlossen)|sperrt (mich|uns) ein|(versucht|will)… (in|ins) (mein|unser)\\w*( \\w+)? (haus|wohnung)( \\w+)? ?(zu )?(kommen|rein)|(mein )?(handy|telefon)… (versteckt|kaputt gemacht|zerstört)|(lässt|lassen) (mich|uns) nicht (raus|gehen|weg)',
};

/**
 * Names of the values a number may belong to, in lower case, so "Puls" matches only when case is
 * ignored or the text is lowered first. The open ending of oxygen takes in whole compounds such as
 * "sauerstoffsättigung", and its \p{L} needs the u flag. Glucose and sugar overlap: "zucker" also
 * occurs inside "blutzucker" and "unterzucker", so without a word edge in front the sugar entry
 * hits those as well, and which of the two is tried first matters. The groups are non-capturing,
 * so a pattern built around an entry keeps its own capture numbers.
 */
const MEASURES: MeasureWords = {
  pulse: 'puls|herzfrequenz',
  oxygen: 'sauerstoff\\p{L}*|sättigung',
  pressure: 'blutdruck',
  glucose: '(?:nüchtern)?blutzucker|unterzucker',
  sugar: '(?:nüchtern)?zucker',
  temperature: 'temperatur',
  fever: 'fieber',
};

/**
 * Phrases saying that the danger has passed, that help has arrived or that it was a joke. "Geht
 * ihr jetzt schon viel besser" matches the first alternative, whose filler words may repeat in any
 * order. "Geht es mir wieder gut" matches the second, which insists on "wieder" or "schon" before
 * "gut"; a plain "geht es mir gut" matches nothing here. Keep such a word in front of "gut" when
 * adding phrases, since a bare "gut" would also hit "nicht gut" and count a complaint as relief.
 */
const OVER =
  'geht( es)?( (mir|ihm|ihr|uns))?( (schon|wieder|jetzt|viel))* besser|geht (es )?(mir|ihm|ihr|uns)?( jetzt)? ?(wieder|schon) (gut|besser)|(wieder|alles) (gut|ok|okay|in ordnung)|fehlalarm|im krankenhaus|krankenwagen ist da|nur (ein )?(spaß|scherz)';

/**
 * The only value other modules can import from here. The constants above must stay above it,
 * because their values are read the moment this object is built, and a const read before its
 * declaration throws. The object holds references to the two tables, not copies, and nothing
 * freezes them, so a change made through it would be seen by every user of the German words. The
 * writing value is "german", where the French tables that carry this field say "spaced", so the
 * two are not interchangeable labels.
 */
export const GERMAN_DANGER: DangerHeard = { writing: 'german', words: WORDS, measures: MEASURES, over: OVER };
