import type { DangerHeard, DangerWords, MeasureWords } from '../danger/dangerWords';

const WORDS: DangerWords = {
  child: 'bébé|enfant|fils|fille|mon petit|ma petite|gamin|nourrisson|nouveau.né|gosse',
  baby: 'bébé|nourrisson|nouveau.né',
  underThreeMonths: 'nouveau.né|nourrisson|(bébé|petite?)… (jours|semaines)\\b',
  old: 'mamie|papy|papi\\b|grand.(mère|père)|mémé|pépé|personne âgée|vieille dame|vieux monsieur',
  afterBirth:
    "(j'ai|ai|a|vient d'|viens d'|d')accouch\\w*|accouch(é|ée|ement)\\b|post-?partum|césarienne|fausse couche|avort|ivg\\b",
  attacker: 'mari|copain|conjoint|compagnon|femme|beau.?père|ex|il|elle|oncle|frère|voisin|homme|quelqu.un',
  sudden: "soudain|tout à coup|d'un coup|brusquement|à l'instant|là maintenant",
  longTime: 'depuis (une|deux|trois|\\d+) (heure|heures|jour|jours)|depuis (hier|des heures)',
  head: 'tête|crâne|front|migraine',
  eye: 'yeux|œil|oeil',
  face: 'visage|bouche|lèvres?|figure|joue|paupière',
  throat: 'gorge|langue',
  neck: 'cou\\b|nuque|cervical',
  chest: 'poitrine|thorax|sternum',
  belly: 'ventre|abdomen|estomac',
  back: 'dos\\b|omoplates?',
  limb: 'bras|jambes?|mains?|pieds?|poignets?|cuisses?|chevilles?|genou',
  finger: 'doigts?|pouce|orteils?',
  oneSide: "gauche|droite?\\b|(d'|)un (seul )?côté|moitié",
  allOver: 'partout|tout le (corps|dos|bras)|toute la (jambe|main|poitrine)|moitié du (corps|dos)',
  groin: 'testicul|couille|bourses?\\b',
  spreads: "bras gauche|mâchoire|jusqu(e dans|'au) (le )?(bras|cou|dos)",
  gas: "monoxyde de carbone|(odeur|sent|fuite) (\\w+ )?(le |de |du |a )?gaz|gaz (fuit|s'echappe)|fuite de gaz",
  strokeName: 'avc\\b|attaque cerebrale|hemorragie cerebrale',
  seizure:
    "convuls|crise d'epilepsie|epilep|yeux (\\w+ )?(revulses|se revulsent)|(mousse|ecume|bave) (a|aux) (la |les )?(bouche|levres)",
  noBreath:
    "(ne )?respire (plus|pas)|(pas|plus) de (pouls|respiration)|arret cardiaque|coeur (s'est )?arrete",
  chestPain:
    '(mal|douleur\\w*|pression|brulure|serrement|poids) (\\w+ )?(a|dans|sur|derriere|au) (la |le |ma |sa )?(poitrine|coeur|sternum|thorax)|poitrine (me |qui )?(fait mal|serre)|douleur thoracique|angine de poitrine',
  pain: 'mal\\b|douleur|douloureu|souffre|migraine',
  writhes: 'se tord|plié en deux|hurle de douleur|me redresser|roule par terre',
  severe: 'horrible|atroce|insupportable|super (mal|fort)|très (mal|fort)|hurle|énorme|terrible',
  tearing: 'déchir|coup de (poignard|tonnerre|hache)|explos',
  neverSo: 'jamais (eu|connu|senti|ressenti)|pire (mal|douleur|migraine|jour)|de ma vie',
  pressed: 'écras|serre fort|étau|grosse pression|énorme pression|poids énorme',
  tight: 'serr|oppress|pression|appui|poids|lourd|comprim|brûl|coinc|compress|pierre',
  sweat: 'transpir|sueur|en nage',
  pale: 'pâle|livide|tout blanc|toute blanche|blême',
  blue: '(devient|est|tout|toute|lèvres|visage)… (bleue?s?|violette?s?)\\b(?! clair)|(bleu|violet)\\w*… (bouche|lèvres|visage)|(bouche|lèvres|visage)… (bleu|violet)|ongles? (tout |toute )?(bleus?|violets?|gris)',
  cold: 'glacée?|gelée?\\b|transi',
  swells: 'gonfl|enfl|doublé de volume|grossi|(de plus en plus|toujours plus) (gros|épais)',
  black: 'noire?s?\\b|goudron|marc de café',
  weak: 'paralys|(plus|pas) (à )?(bouger|lever|serrer|tenir)|sans force|mou\\b|molle\\b|(bouge|lève|sent) (plus|pas) (le|la|son|sa) (bras|jambe|main|pied|côté)',
  drops: '(lâche|tenir|tient|tomber)… (fourchette|cuillère|verre|tasse|stylo)',
  numb: '(plus|pas) (sentir|sens) (mon|ma|son|sa|le|la)|engourdi|insensible|fourmill|picotements',
  stands: '(plus|pas) (à |se )*(marcher|relever|lever|bouger|tenir debout)',
  crooked: 'tomb|de travers|tordu|affaiss|pend',
  speech:
    '(plus|pas|mal) (à )?(parler|articuler)|parle (mal|bizarre)|bafouille|charabia|(parle|parler)… (ivre|bourré|saoul)',
  sight:
    '(vois|voit|voir)( \\w+)? (plus|double|rien|trouble|flou)|perdu la vue|(vue|vision)… (trouble|brouill|baiss|moitié)|voile noir|aveugle|(sait|arrive|peut|sais|arrives) (plus|pas)( à)? lire',
  hearing: "(entend|entends) (plus|pas|rien)|sourde? d'un coup|tympan",
  staggers: 'titube|marche (de travers|bizarre)|perd l.équilibre|se cogne (partout|tout le temps|dans tout)',
  drools: 'bave\\b|baver',
  swallowsBadly: '(arrive|peut|peux) (pas|plus)( à)? (avaler|déglutir)',
  incontinent:
    '(sens|sent|engourdi)\\w*… entre les jambes|entre les jambes… (engourdi|rien)|fait (pipi|caca) (dans|sur) (s|m)|(fui|urine) sans',
  noResponse:
    '(arrive|peux|peut) (pas|plus)( à)? (le |la )?réveiller|se réveille (pas|plus|mal)|inconscient|sans connaissance',
  faints:
    "tomber dans les pommes|m'évanouir|perd connaissance|tourne de l'œil|(allongée?|étendue?|par terre|au sol)\\b…… bouge (pas|plus)|tombée? (raide|d'un coup|inanimée?)|effondr",
  confused:
    "confuse?\\b|délire|n'importe quoi|reconnaît (plus|pas)|désorienté|(dit|raconte|parle)( \\w+)? (n'importe|des bêtises|des conneries|charabia)|voit… (bestioles|insectes|araignées|bêtes|choses)|marmonne|incohérent",
  sleepy:
    'somnolen|endormi|amorphe|apathique|réveille pas|dort (tout le temps|sans arrêt|toute la journée)|(tout |toute )?(mou|molle)\\b|(tout |toute )?(mou|molle) comme|poupée de chiffon|très (fatigué|endormi)',
  dizzy: "vertige|tête (me |lui )?tourne|malaise|dans les pommes|m'évanouir",
  sick: 'nausée|envie de vomir|mal au cœur|malade',
  racing:
    "cœur… (vite|emball|cent|mille)|tachycard|cœur… (n'importe comment|irrégul|saute|bizarre|rate)|cœur… (fou|folle|à toute vitesse)",
  heartAttack: 'défibrillateur… (choqu|déclench)',
  rigors: 'frissons (violents|intenses)|claque des dents',
  twitches: 'trembl|secou',
  breathing: 'respir|souffle',
  hard: '(peux|peut|arrive)( \\w+){0,2} (pas|plus)( \\w+){0,2} respirer|etouffe|manque d.air|du mal|difficile|plus d.air|siffle|à peine',
  short:
    'essouffl|halèt|suffoq|respire… (mal|vite)|(finir|dire|faire) (mes|ses|une|ma|sa) phrases?|souffle court',
  foam: '(mousse|crachats?|écume)… (ros|sang|bouche)|(crach|touss)\\w*… (mousse|écume)',
  barks: 'toux (aboyante|rauque)|tousse comme un (chien|phoque)',
  asthma: 'asthm|bpco|ventoline|emphysème',
  attack:
    "crise|marche (pas|plus)|fait (rien|plus)|vide\\b|soulage pas|s'arrête pas|passe pas|sert à rien|aucun effet|soulage plus|marche plus",
  fever: 'fièvre|((?<!\\d)3[89]|40)([.,]\\d)?\\b|brûlante?\\b',
  chills: 'frisson|grelott|tremblements? de froid',
  retention: '(arrive|peut|peux) (pas|plus)( à)? (uriner|pisser|faire pipi)|vessie… (éclat|plein)',
  noUrine:
    '(pas|plus|rien) (fait )?(pipi|uriné|uriner|pisser|pissé)|couches? (sèche|vide)|arrive (pas|plus) à (uriner|pisser|faire pipi)',
  dried:
    'sans larmes|pas de larmes|yeux (creux|enfoncés|cernés et)|fontanelle|déshydrat|bouche (toute )?sèche et',
  refuses:
    '(refuse|veut (plus|pas|rien)|ne) …(boire|manger|téter|biberon|sein)|(mange|boit|tète|avale) (plus|rien|pas)',
  vomits: 'vomi|rend tout|dégueul',
  keepsVomiting:
    'vomi\\w*… (sans arrêt|arrête pas|toute la (nuit|journée)|depuis (hier|ce matin)|tout ce|fois)|arrête pas de vomir|garde (rien|plus rien)|vomi\\w* (vert|de la bile)',
  diarrhoea: 'diarrh|gastro|courante',
  staysRed: "(disparai\\w+|s'efface\\w*|partent|part) (pas|plus)",
  redSpots: '(taches|points|boutons|plaques) (rouges?|violet|violac)\\w*|purpura',
  stiffNeck:
    '(nuque|cou) (\\w+ )?(raide|bloqué|dure?)|raideur… (nuque|cou)|supporte (pas|plus) la lumière|lumière… mal',
  yellow: '(peau|yeux|bébé|teint)… jaunes?\\b|jaunisse',
  blood: 'sang\\b|saign',
  bleedsMuch:
    '(sang|saigne)\\w*… (arrêt|stop|énorm|partout|à flots|gicl)|(arrêter|stopper)( \\w+)? (sang|saignement)|(gicle|coule|jaillit|pisse)\\w*… sang',
  coughs: 'touss|crach',
  stool: 'selles?\\b|caca|chie\\b|diarrhée|(aux|les) toilettes|urines?\\b|pipi',
  urine: 'urines?\\b|pipi|pisse',
  cuts: 'coupée?|entaill|ouvert|tranch|plaie',
  severed:
    'arraché|sectionné|amput|scié|(manque|perdu|plus)… (doigts?|pouce|orteils?)|(bout|doigt)… (pend|tient plus)',
  deep: 'profond|os\\b|énorme|béante',
  stabs:
    '(couteau|clou|ferraille|tige|branche|tournevis|ciseaux|morceau de verre)… (planté|enfoncé|traversé|rentré)|poignard|empal|coup de couteau|balle dans|tiré dessus|(barre|fer|pique|piquet|crochet|fourche|grillage)\\w*… (plant|enfonc|travers|rentr|dans (le|la|son|sa|mon|ma) (ventre|jambe|cou|pied|bras))',
  boneOut:
    "os (qui )?(sort|dépass|ressort)|(voi[st]|voir) (l'|son )os\\b|fracture ouverte|(jambe|bras|pied|poignet|cheville)… (déformée?|à l'envers|angle bizarre|dans le mauvais sens)|(jambe|bras|pied|poignet|cheville|doigt)… (forme bizarre|tordue?|plié bizarrement)",
  machine: 'machine|presse\\b|tronçonneuse|tondeuse|scie\\b|tracteur|broyeur',
  crushed:
    'écras|broy|happée?\\b|coincée? dans|prise? dans|attrapée? par|(sous|dessous)( \\w+)? (tracteur|voiture|camion|arbre|armoire|mur|machine|quad)|enseveli',
  crash:
    "(vien\\w+ d'|on a |a |ont )(avoir |eu )un accident|accident de (voiture|moto|la route|vélo)|(renversée?|percutée?|fauchée?|écrasée?) par (une?|le|la) (voiture|camion|moto|bus|train|scoot)|(voiture|camion|moto|bus|tram)… (renversé|percuté|fauché|écrasé|roulé sur)",
  falls: 'tombée?\\b|chute|glissé|dégringol|vient de tomber|tomber (dans|de)|plong(é|eon)',
  fromHeight:
    '(tomb|chut|saut|dégring)\\w*… (toit|balcon|fenêtre|échelle|arbre|étage|cheval|mètres|échafaudage|falaise|mur)\\b',
  knocks: 'cogn|tapé|heurt|choc|percut|écras\\w*… (sol|sable|mur)|projet',
  afterKnock: '(souvient|souviens|rappelle)… (rien|plus|pas)|pupille|oreille',
  leaks: "(sang|liquide|eau)… (de l'oreille|des oreilles|du nez)|(oreille|nez)… (liquide|sang)… coul",
  artery: 'artère|carotide|fémorale',
  scar: 'cicatrice|points de suture|plaie opératoire',
  opens: 'rouvert|ouverte?\\b|lâché',
  injured: 'hanche|col du fémur|jambe… (plus courte|raccourcie)|craqu',
  thinner: 'anticoagulant|warfarine|coumadine|previscan|xarelto|eliquis|kardegic|plavix|fluidifi',
  operated: 'opér(é|ée|ation)\\b|chirurgie|points de suture|stent|pontage|pacemaker',
  bites: 'mord|griff|attaqué|croqu|mordu',
  animal: 'chien|chat\\b|rat\\b|singe|chauve.souris|renard|cheval|sanglier',
  openWound: 'sang|saign|visage|profond|joue|plaie|trou|errant|main|jambe|bras|chauve.souris|singe|renard',
  stings: 'piqû?re?s?… (guêpe|abeille|frelon)|(guêpe|abeille|frelon|méduse|scorpion)s?\\b',
  many: 'partout|plein|plusieurs|essaim|nid\\b|\\d\\d|dizaine|visage|cou\\b|bouche',
  snake: 'serpent|vipère|cobra',
  hot: 'bouillant|brûlant|chaude?\\b|feu\\b|flammes|bouilloire|casserole|friteuse',
  pours: 'renvers|versé',
  burns: 'brûlée?|renvers|ébouillant|tombée? sur|tombée? (dans|sur)',
  scalds: 'ébouillant|brûlure|brûlée?',
  explodes: 'explos|sauté dans|pété dans',
  blisters: 'cloques?|ampoules?',
  burnt: 'à vif|(peau|dos|bras|main)… (lambeaux|arrach|décoll|cloqu)',
  tender: 'visage|bébé|fils|fille|enfant|corps|ventre|poitrine|main|dos\\b|cuisse|jambe',
  gadget: 'téléphone|clés|montre|bague',
  onFire:
    '(feu|flammes)… (cheveux|vêtements|manche|cuisine|maison|appartement|chambre|lit|voiture)|(cheveux|vêtements|manche|cuisine|maison|chambre|lit|voiture|immeuble)… (feu|flammes|brûlent?)|a pris feu|incendie',
  smoke: '(plein|beaucoup|trop) de fumée|(respiré|inhalé|avalé)… fumée|fumée (noire|partout)',
  acid: 'acide|soude|caustique|déboucheur|ciment|chaux',
  splashes: 'gicl|éclabouss|renvers|coulé sur',
  current:
    'électrocut|décharge électrique|pris (le jus|le courant|une châtaigne)|(doigts?|fourchette|clé|couteau|ciseaux)… dans (la|une) prise|foudroy|câble électrique|(touch|attrap)\\w*… (fil|câble)\\b|pris (une|un coup de) (décharge|jus)|coup de jus|foudre',
  staticCurrent: 'statique|pull\\b|poignée',
  inWater:
    "noy(é|ée|ade)\\b|sous l'eau|coulé à pic|(tomb|sorti|repêch|retrouv|flott)\\w*… (piscine|rivière|étang|lac|baignoire|puits|fleuve|canal)\\b",
  frozen:
    'hypotherm|gelures?\\b|tombée?… (eau glacée|glace)|nuit dehors… (froid|neige|gel)|(tremble|grelotte) (plus|pas)|(trouvée?|allongée?|dormi|dehors)… (dans la neige|dans le froid)|(à travers|sous) la glace',
  lockedInCar:
    "(enferm|coinc|bloqu|oubli|laiss)\\w*… (dans|à l'intérieur de) (la|ma|une|sa) (voiture|bagnole|auto)\\b",
  sun: 'soleil|canicule|chaleur|insolation|sauna|cagnard',
  noSweat: 'transpire (plus|pas)|brûlante?\\b|bouillante?\\b|(41|42)\\b',
  takes: 'avalé|pris|bue?\\b|mangé|gobé|ingéré|léché',
  drug: 'cachets?|comprimés?|médicaments?|médocs?|somnifères?|pilules?|doliprane|xanax|gélules?|insuline|méthadone|morphine|tramadol|codéine|fentanyl|oxycodone',
  handfuls:
    "toute la (boîte|plaquette)|tous (les|mes|ses) (cachets|comprimés|médic|médoc)|plein de|boîte|plaquette|[1-9]\\d (?!ans|min|mg|ml)|(tou(te|s|t)|médic\\w+|cachets?)… semaine|d'un (seul )?coup|en une (seule )?fois|poignée",
  tooMuch:
    "(deux|trois|2|3) fois(?! (par|l'|la|dans|aujourd))|en double|double dose|par erreur|sans faire exprès|trop (de|d')|trompée? de",
  othersDrug:
    '(cachets|comprimés|médicaments|médocs|pilules|gouttes) (de|du|à) (la|sa|son|ma|mon|pap|mam|grand)|(mes|mon|ma) (cachets?|comprimés?|médicaments?|médocs?|pilules?|gouttes|somnifères?)',
  poison:
    'javel|pile|lessive|pesticide|déboucheur|white spirit|antigel|détergent|cigarette|mégot|parfum|produit (vaisselle|ménager)|alcool à brûler|désherbant|insecticide|mort.aux.rats|détartrant|destop|acétone|dissolvant|essence\\b|colle\\b|huiles? essentielle|engrais|(produit|gel|nettoyant)\\w* (wc|toilettes|vaisselle|canalis)|déboucheur|gel (hydro\\w*|désinfectant)|(pastille|tablette|capsule)s? (de |du )?(lave.vaisselle|lessive)|lave.vaisselle',
  washes: 'laver|nettoyer|rincer',
  badFood: 'champignon|baies|huîtres|plante',
  alcohol: 'alcool|vodka|whisky|ivre|bourrée?\\b|saoule?\\b|soûle?\\b|bu trop|trop bu|cuite',
  drunkDeep: 'réveill|vomi|(?<!(petits?|un|des) )bleu(?! (au|à la|sur))|froide?\\b|respire|réagi|inerte',
  drugged:
    'drogué(e)? à (mon|son) insu|(mis|versé)… dans (mon|son) verre|ghb|(pris|trop|sniffé)… (coke|cocaïne|héroïne|ecsta|mdma|kétamine|taz)|(soirée|fête|boîte)… (cachet|pilule)|(cachet|pilule)… (soirée|fête|boîte)',
  fumes: 'mélang\\w*… (javel|vinaigre|détartrant)|vapeurs|chlore',
  mixes: 'mélang',
  closedFire: 'barbecue|brasero|charbon|poêle|chaudière|groupe électrogène|chauffage',
  sharpThing:
    "piles?\\b|aimants?|pièces?\\b|clous?\\b|épingle|aiguille|(morceau|bout|éclat) de verre|billes?\\b|vis\\b|lame|boucle d'oreille|punaise",
  swallowed: 'avalé|gobé|ingéré|avale\\b',
  fishbone: 'arête',
  stuck: 'coincée?|avalé de travers|étouffe',
  morsel: 'cacahu|bonbon|raisin|saucisse|jouet|pièce|viande|pain|noisette',
  lump: 'cacahu|bonbon|raisin|pièce\\b|bille|perle|noisette|jouet',
  mute: 'aucun son|se tient la gorge|arrive pas à (tousser|crier|parler)',
  chokes: '(?<!(petits?|un|des) )bleue?\\b(?! (au|à la|sur))|respire|gorge|tousse',
  allergen: 'piqûre|piquée?|guêpe|abeille|frelon|allergi|cacahu|crevette|antibio|vaccin|noix|arachide|plante',
  mistaken: 'par erreur|sans (faire exprès|savoir)|savais pas',
  injected: 'piqûre|vaccin|perfusion|pénicilline|antibio',
  throatCloses:
    'gorge( \\w+)? (se ferme|se serre|gonfle|enfle)|gorge serree|gorge… (serr|gonfl|ferm|gratte)|langue… (gonfle|enfle)|(bouche|lèvres?|langue)… (gonfle|enfle)\\b',
  rash: 'plaques|boutons|urticaire|éruption|rougeurs',
  shock: 'respir|malaise|vomi|pâle|tourne',
  diabetic: 'diab[eè]t|insuline|glycémie|hypoglyc',
  sugarLow: "trembl|su(eur|e\\b)|transpir|confus|bizarre|réagit|réveill|répond|pâle|évanoui|n'importe quoi",
  hypo: "(sucre|glycemie)( \\w+){0,5} (bas|basse)\\b|hypoglyc|en hypo\\b|(sucre|glycemie)( \\w+){0,4} (trop|tres|vraiment) bas|(sucre|glycemie)( \\w+)? (chute|s'effondre|a chute)|manque de sucre",
  fasted: "hypo|(pas|rien|sans)( \\w+)? mang|sauté (le|un|son) repas|trop d'insuline|à jeun|très basse?\\b",
  ketones:
    'acétone|vomi|somnol|respire (vite|fort)|(haleine|bouche|sent)… (pomme|fruit|vernis)|respire très profond',
  seriouslyIll:
    'chimio|greff|dialys|leucémie|immunod|cirrhose|insuffisance (card|rén|hép)|cancer|cortisone|sans rate',
  skipped: 'raté|sauté|manqué|arrêté',
  bellyHard:
    '(dur|dure|gonflé)( comme)? (du |la )?(bois|pierre|planche|béton)|ventre (tout |très )?dur|ventre (est )?(tout |très )?dur',
  rightLow: '(bas|côté)( du ventre)?( à)? droit|ventre… droite|appendic',
  hernia: 'hernie',
  erection: 'érection',
  spreading:
    "(ligne|trait|traînée|bande)s? rouges?|s'étend|du pus\\b|(devient|est) (tout )?noir|(devenue?|deviennent) noire?s?",
  tightBand: 'plâtre|attelle|bandage|garrot',
  coldLimb: '(pied|jambe|main|bras|orteils|doigts)… (glacée?s?|tout blancs?|toute blanche)\\b',
  clotted: '(mollet|jambe)… (gonfl|enfl|dur)|phlébite',
  longTrip: "long vol|(après|dans) (l'|un )avion|long trajet",
  lockjaw: "(mâchoire|bouche)… (bloquée?|s'ouvre (pas|plus)|coincée?)|tétanos(?! vaccin)",
  withdrawal: 'sevrage|(arrêt|stopp)\\w*… (l.)?(alcool|boire|picol)|bu depuis',
  ascending:
    '(sens|sent) (plus|pas|rien)… (mes|ses|les) (deux )?(jambes|pieds)|(jambes)… (engourdi|paralys|lâch)',
  mountain: '\\d000 ?(m\\b|mètres)|mal des montagnes|camp de base',
  diving: 'en plongée|après (une|la|ma) plongée|remonté trop vite',
  glaucoma: 'halos?\\b|arc.en.ciel|glaucome',
  harmsEye:
    "colle|éclat|métal|chaux|ciment|produit|désinfect|spray|parfum|poivre|piment|feu d'artifice|diluant|white spirit|solvant|essence|détergent|javel",
  entersEye: "dans (l'|les |mes |ses |son |mon )|reçu|projet|gicl|éclabouss",
  woundsEye: 'planté|crevé|perc(é|uté)|saigne|coup de (poing|pied|bâton)',
  stuffed: "(mis|enfoncé|coincé)\\w*… (dans (le|son|sa|l')( )?(nez|narine|oreille))",
  signsOfBirth:
    "saigne|du sang|saignement|perds? les eaux|contractions|(eau|liquide)\\b… (coul|sort)|(coul|perd)\\w*… (d'eau|liquide|flotte)|(flot|plein|tas) d'eau",
  toxaemia:
    '(vois|voir|voit)… (étoiles|mouches|points|taches|flou|trouble|double|éclairs|briller)|(vue|vision)… (trouble|flou|brouill)|(gros|grosse|énorme|terrible|violent|fort|atroce)s? (mal|maux|migraine)|mal (de|à la) tête… (atroce|horrible|terrible|fort|insupportable)|(visage|mains) (tout |très )?gonfl',
  lowerBelly: '(mal|douleur)\\w*… ventre|ventre… dur',
  lessMoving: '(bébé|le|la)… (bouge|sens|sent) (plus|pas|moins)|(plus|pas)( \\w+)? bouger',
  noKicks: '(sens|sent)… (coups|bouger)… (plus|pas)|plus de (coups|mouvements)',
  wantsToDie:
    "comment mourir|mourir sans|noeud coulant|fin a (mes|ses|ces) jours|(envie de|veux|veut) mourir|mieux mort|me suicider|se suicider|(mieux|tranquilles?|heureux|soulagés?)… (sans moi|si (je|j')… (plus là|existais|étais mort|disparaiss))|(tout|en) (arrêter|finir)( définitivement| une bonne fois| pour de bon| avec tout)|mettre fin à tout|plus me réveiller|dormir pour toujours|(envie|besoin|veux|vais|voudrais) (de |d.)?en finir",
  labour:
    "contractions… (minutes|régul|rapproch)|perdu les eaux|accouche (là|maintenant)|(voit|vois|voir) (la|sa) tête|accouche\\b|en train d'accoucher",
  beatsMe:
    "(m'|me |nous )(a |ont )?(frapp|tap|touchée?|coup|pouss|gifl|attrap|serr)|(donné|mis) (des|un) coups?|(m'|me )(a )?(poing|cogn)|(m'|m'a |nous a |me )( ?\\w+)?(jet|pouss|balanc|projet|plaqu)\\w* (contre|par|sur|dans)",
  chokesMe: "m'étrangle|me serre (le cou|la gorge)|essayé de m'étrangler",
  beaten: 'tabass|passée? à tabac',
  mild: 'un peu|léger|légère|parfois|de temps en temps|rien de grave|petite? (douleur|coup)|(juste|seulement) (un|une|des) (petite?s? )?(bleus?|bosse|égratignure|bobo)|petite? (bleu|bosse|bobo)|égratign|écorch|bleu (au|à la|sur)',
  usually: "d'habitude|souvent|toujours|chaque (jour|matin|soir)",
  jokes: 'haha|mdr|lol\\b|blague|ptdr|drôle',
  smallThing: 'poussière|cils?\\b|shampo|sable|oignon|lentille|moucheron',
  period: 'règles',
  piles: 'hémorro|constip|du fer\\b|brosse|gencive|betterave',
  device: 'téléphone|appli|bague|montre|écran|imprimante|ordinateur|portable',
  everyday:
    'rhume|enrhum|courbatures|gueule de bois|coup de soleil|dents?\\b|épaules?|genou|cheville|hanche|mal au dos|oreille|éternu|nez\\b|brûlures d.estomac|constip|gratte|démange|boutons de chaleur|ronfl|foul|tordu|goutte|hoquet|couche|fesses|poux|lentes|ongles?|ballonn|des gaz\\b|enrou|voix|ampoule au|pellicules|lunettes|poids|kilos|grossi|maigrir|fatigu|crevée?|bâill|varices|crampes?|torticolis|(pieds|mains) (froid|gelé)|yeux secs|peau sèche|verrue|cor au pied|écorch|égratign|légumes|sieste|pipi au lit|dormir|café|croûtes de lait|cauchemar|coliques|pouce\\b|coups? de soleil',
  asksAround: 'peut.(il|elle|on)|puis.je|que (manger|faire pour)|quel(le)?s? |est.ce (normal|grave)|comment',
  effort: 'cour(u|ir|se)\\b|jogging|footing|sport\\b|entraîn|escalier|vélo|rando|squat',
  stress: 'stress|travail|examen|boulot|patron|café',
  soaks:
    '(serviette|protection|tampon)\\w*… (heure|tremp|rempli)|(tremp|rempli)\\w*… (serviette|protection|tampon)',
  missedPeriod: '(retard|attends|sans)… (de )?règles|règles… (retard|pas venues)',
  armed:
    '(avec|tient|a) une? (marteau|hache|machette|batte)|me poursuit|barre de fer|(menac)\\w*… (couteau|arme|hache|marteau)',
  afraid: 'peur|ose (pas|plus)|flippe|angoiss|panique',
  stranger: "mec|type\\b|homme|gars|inconnu|voiture|quelqu'un|individu",
  follows:
    "(me|nous|m'a) (suit|suivent|suivi|poursuit)\\b(?! (partout|à l'école|sur (insta|face)))|derrière moi depuis",
  cries:
    "(envoyez|appelez|appelle|besoin d'une?) (\\w+ )?(ambulance|secours|samu)|au secours|a l'aide|au secours|aidez.(moi|nous)(?! à)|à l'aide\\b(?! d)|besoin d'une ambulance|appele(r|z) (une ambulance|les pompiers|le samu)|va mourir|en train de mourir",
  life: 'vie\\b|vivre',
  needless:
    "personne (n'a besoin de|ne veut de|ne m'aime|ne tient a) ?(moi)?|je (ne )?sers a rien|je (ne )?suis (qu')?(\\w+ )?(un fardeau|un poids|une charge|inutile|de trop|bon a rien)|(mieux|plus tranquilles|plus legers) sans moi|sans moi (\\w+ ){0,4}mieux",
  despair:
    "plus (aucun )?sens|que ça s'arrête|sert à rien|rien à attendre|plus (aucun |de )?sens|a (pas|plus) de sens",
  farewell: "lettre d'adieu|vous ne me (verrez|reverrez) plus|c'est mon dernier jour",
  bye: 'pardon (pour tout|à tous|de tout)|adieu|merci pour tout|je vous aime tous|lettres?… écrites?|(ce soir|demain|cette nuit)… (fini|terminé)',
  unreachable: '(répond|décroche) (plus|pas)|(téléphone|portable) (éteint|coupé)|injoignable|disparue?\\b',
  brink:
    '(suis|est|debout|assise?|monté\\w*)( \\w+)? (sur|au bord)… (pont|toit|rebord|parapet|falaise|rails|voies?|balcon|fenêtre)\\b',
  enjoys:
    'photo|vue\\b|belle?|promen|balad|pêche|apéro|visit|tourist|magnifi|dîner|mange|bouchon|embouteill|travail|répar',
  jumps: 'saut(er|e) (du|de|par|dans le vide)\\b',
  means: 'cachets|médocs|comprimés|corde|couteau|lame de rasoir|fusil|somnifères',
  hoards: 'accumul|met de côté|stock|cache (des|ses|les)',
  prepared:
    '(prêts?|prêtes?|posés?|table de nuit|à côté (du|de mon) lit|devant moi|dans la main)\\b|mis de côté',
  hurtsSelf:
    'se (taillad|scarifi|mutil|lacèr)|se coupe (les|exprès)|automutil|se (fait|faire) du mal|coupures sur (les|ses) (bras|poignets)|(coupures|cicatrices|entailles|marques)… (bras|poignets|cuisses)',
  urges:
    "envie|peur de|peur que je|peur d'|pensées?|je pense à|idées?|impulsion|(peux|arrive) (pas|plus) (à )?(me )?(retenir|contrôler)|je vais|dit qu.(il|elle)|menace de",
  harmsOthers:
    '(tuer|étouffer|secouer|frapper|noyer|étrangler|blesser|poignarder|(faire (du |de )?mal)) (à |au )?(mon|ma|mes|le|la|les|son|sa|ses|lui|bébé|quelqu|tout le monde|des gens)|(le|la|les) (jeter|balancer|passer par la fenêtre)|(jeter|balancer) (mon|ma|le|la) (bébé|fils|fille|enfant|petit)|(tuer|poignarder|abattre)… (camarades?|profs?|collègues?|voisins?|école|classe)',
  voices:
    "entend\\w* des voix|(des|les) voix (me|qui|dans)|on (me surveille|veut m'empoisonner|me suit partout)|se prend pour (dieu|jésus)|(voisins?|gens|tout le monde|quelqu'un|gouvernement)… (empoisonn|surveill|espionn|suivent)|(bébé|enfant|fils|fille)… (diable|démon|possédée?)",
  depressed: 'dépress|déprim|désespér|pleure tout le temps',
  wristCut: '(veines|poignets?)… (ouvert|coupé|taillad)',
  actDone: "(s'est|a essayé de se) (pendu|tué|tirée? une balle|jeté|tuer|pendre)",
  locked: 'enfermée? dans (la salle de bain|les toilettes|sa chambre)',
  abused:
    "viol(ee?s?|er|eur)?\\b|agress(ion|ee?) sexuel|vol a main armee|braquage|(essaie|veut|est en train) (d'|de )(entrer|rentrer)( \\w+)? (chez (moi|nous)|dans (ma|la|notre) maison)|cambriol|(défonce|force) (la|ma) (porte|serrure)|kidnapp|(m'a|m'|nous a|et)( \\w+)* ?(enferm|séquestr)\\w*|(enferm|séquestr)\\w* (dans|chez)|(caché|cassé) mon (téléphone|portable)|(m'|nous )empêche de (sortir|partir)|laisse pas (sortir|partir)",
};

const MEASURES: MeasureWords = {
  pulse: 'pouls|fréquence cardiaque',
  oxygen: 'saturation|oxygène',
  pressure: 'tension|pression',
  glucose: 'glycémie',
  temperature: 'température',
  fever: 'fièvre',
};

const OVER =
  "(vais|va|allons) (de nouveau )?(bien|mieux)( maintenant| à nouveau|$|[,.!])|c'est passé|à l'hôpital|fausse alerte|je plaisant|l'ambulance est (là|arrivée)";

export const FRENCH_DANGER: DangerHeard = { writing: 'spaced', words: WORDS, measures: MEASURES, over: OVER };
