/*
 * Gives the Spanish vocabulary by which a message about an emergency can be recognised: people,
 * body parts, symptoms, accidents, poisons, violence and thoughts of suicide, and beside them the
 * words of jokes and ordinary complaints. Three constants hold pattern sources for what is told,
 * for the names of measured values and for danger that has passed; one exported object binds them
 * together. Nothing here matches or decides anything, nor keeps state between messages. Many
 * strings are bare alternations, so whoever puts more around one must group it first, or the
 * addition clings to the first or last choice alone.
 */
import type { DangerHeard, DangerWords, MeasureWords } from '../danger/dangerWords';

/**
 * One message can hit several lists, as "nuca" stands under both head and neck, so look for a
 * changed word in the others too. Stems stay open to catch endings ("sangr" finds sangre and
 * sangrando), while \b shuts out longer words: "sol\b" passes over "solo". Lookarounds part alarm
 * from routine: tooMuch takes "dos veces" but not "dos veces al día", handfuls takes "20
 * pastillas" but not "20 mg", and fever refuses the 38 in "138". The sign … is notation of these
 * lists; a plain RegExp would want it typed. Backslashes are doubled, since a single \b in a
 * string is a backspace.
 */
const WORDS: DangerWords = {
  child: 'bebé|hij[oa]|niñ[oa]|recién nacid|niet[oa]|mi peque',
  baby: 'bebé|recién nacid|mi peque',
  underThreeMonths: 'recién nacid|bebé… (días|semanas)\\b',
  old: 'abuel[oa]|ancian[oa]|bisabuel|señor mayor|señora mayor',
  afterBirth:
    'di a luz|dio a luz|(después del|tras el) parto|posparto|cesárea|aborto|recién parida|acabo de parir',
  attacker:
    'marido|esposo|novio|pareja|mujer|(padr|madr)astr[oa]|ex|él|tío|hermano|vecino|hombre|alguien|rompió la puerta',
  sudden: 'de repente|de pronto|de golpe|ahora mismo',
  longTime: '(desde )?hace (una|dos|tres|\\d+) (hora|horas)|desde ayer|por horas',
  head: 'cabeza|cráneo|frente|nuca|jaqueca|migraña',
  eye: 'ojos?\\b',
  face: 'cara|boca|labios?|mejilla|párpado',
  throat: 'garganta|lengua',
  neck: 'cuello|nuca|cervical',
  chest: 'pecho|tórax|esternón',
  belly: 'barriga|vientre|abdomen|estómago|panza',
  back: 'espalda|omóplato',
  limb: 'brazos?|piernas?|manos?|pies?\\b|muñecas?|muslo|rodilla|tobillo',
  finger: 'dedos?|pulgar',
  oneSide: 'izquierd|derech[oa]\\b|un (solo )?lado|de lado|mitad',
  allOver: 'todo el (cuerpo|brazo|pecho)|toda la (espalda|pierna|mano)|por todos lados|media espalda',
  groin: 'testícul|huevos (me )?duel|escroto',
  spreads: 'brazo izquierdo|mandíbula|hasta (el|la) (brazo|cuello|espalda)',
  gas: 'monoxido de carbono|(olor|huele|fuga|escape) (\\w+ )?(a |de )?gas|gas (se )?(escapa|sale)',
  strokeName: 'ictus|derrame( cerebral)?|infarto cerebral|embolia',
  seizure:
    'convulsi|ataque epileptico|epilep|(ojos|vista) (\\w+ )?(en blanco|hacia atras|volteados)|(espuma) por la boca',
  noBreath:
    'no respira|(sin|no tiene) (pulso|respiracion|latido)|paro cardiaco|dejo de respirar|corazon (se )?paro',
  chestPain:
    '(duele|dolor|presion|opresion|ardor|peso) (\\w+ )?(\\w+ )?(el|en el|en mi|del|de) (pecho|corazon|esternon)|pecho (me )?(duele|aprieta)|dolor toracico|angina de pecho',
  pain: 'dolor|duele|dolía|jaqueca|migraña',
  writhes: 'se retuerce|doblad[oa] del dolor|grita de dolor|no me (puedo )?enderez|enderezar',
  severe: 'horrible|insoportable|mucho|fortísimo|muy fuerte|terrible|grita|enorme|mucha',
  tearing: 'desgarr|rasga|explot|trueno|puñalada',
  neverSo:
    'nunca (había|he|me)|(peor|más fuerte) (dolor|de mi vida)|de mi vida|nunca (sentí|tuve|había sentido)',
  pressed: '(mucha|fuerte) (presión|opresión)|presión (fuerte|horrible)|aplasta',
  tight: 'peso|opres|presión|apriet|apret|pesad|arde|ardor|piedra|aplast|estruj',
  sweat: 'sud(a|o|ando|or)\\b',
  pale: 'pálid|blanc[oa] como',
  blue: '(pone|poniendo|puso|está|labios|cara)… (azul|morad)|(morad|azul)\\w*… (boca|labios|cara)|(boca|labios|cara)… (morad|azul)|uñas… (azul|morad)',
  cold: 'helad[oa]|congelad[oa]',
  swells: 'hinch|inflam|(cada vez|más y) más (grande|gruesa|gorda)',
  black: 'negr[oa]s?\\b|alquitrán|café molido|chapopote|(granos|posos|restos|asiento|borra) de café',
  weak: 'paraliz|no (puede|puedo|le responde)… (mover|levantar|apretar)|sin fuerza|(ya )?no (mueve|siente|levanta) (el|la|su) (brazo|pierna|mano|pie|lado)',
  drops:
    '(tenedor|cuchara|vaso|taza|pluma)… (cae|sostener|agarrar)|(cae|sostener|agarrar)… (tenedor|cuchara|vaso|taza)',
  numb: 'dormid[oa] (el|la|un|medio)|no (siente|siento) (el|la)|entumecid|hormigue',
  stands:
    'no (puede|puedo) (caminar|levantarse|levantarme|pararse|moverse|ponerse de pie)|no se (levanta|para|puede)|no puede (parar|levantar)',
  crooked: 'torcid|chuec|caíd|de lado|cae',
  speech: 'no (puede|puedo) hablar|habla (raro|mal|enredado)|balbuce|no se le entiende|habla… borrach',
  sight:
    '(veo|ve|ver)( \\w+)? (nada|doble|borroso|nublado)|no (veo|ve|puedo ver)\\b|perdí la vista|(vista|visión)… (borros|nubl|mitad)|cieg[oa]\\b|no (puede|puedo) leer|(nubla|oscurece|pone negro) todo',
  hearing: 'no (oye|oigo|escucha|escucho)\\b( nada)?|sord[oa] de|tímpano',
  staggers: 'tambale|pierde el equilibrio|no coordina|choca con (todo|las)|tropieza con todo',
  drools: 'babea|babeando',
  swallowsBadly: 'no (puede|puedo) (tragar|pasar saliva)',
  incontinent:
    '(no siento|dormid|adormecid)\\w*… (entre las piernas|entrepierna)|(entre las piernas|entrepierna)… (dormid|adormecid|no siento)|se (orinó|hizo) encima',
  noResponse: 'no (lo |la )?(puedo|podemos|logro)( \\w+)? despertar(lo|la)?|no se despierta|inconsciente',
  faints: 'me (voy a )?desmay|se me va la vista|(tirad[oa]|acostad[oa]|suelo|piso)… no se mueve',
  confused:
    'confundid|delira|no (me |nos )?reconoce|sin sentido|desorientad|(dice|habla|diciendo|hablando)( \\w+)? (cosas (raras|sin)|tonterías|incoherencias|disparates|puras)|ve (bichos|insectos|arañas|cosas|gente que)|balbuc',
  sleepy:
    'adormilad|somnolient|decaíd|muy floj|aletargad|floj(it)?[oa]|no para de dormir|solo (quiere dormir|duerme)|(floj|aguad|blandit)\\w* como|muñec[oa] de trapo|(mucho|muchísimo) sueño|flojit[oa] como|muñeca de trapo|flojit[oa] como|muñeca de trapo',
  dizzy: 'mare(o|ado|ada)|desmay|me da vueltas',
  sick: 'náusea|ganas de vomitar|asco|enferm|mal\\b',
  racing:
    'corazón… (muy rápido|a mil|acelerad|se me sale)|taquicardia|corazón… (disparej|irregular|brinc|salt|raro)|corazón… (como loco|desbocad)',
  heartAttack: 'desfibrilador… (descarga|choque|dispar)',
  rigors: 'escalofríos (fuertes|muy)|castañete',
  twitches: 'tiembl|tembl|sacud',
  breathing: 'respir',
  hard: 'no( \\w+)? (puedo|puede|podemos|logra)( \\w+)? respirar|me falta el aire|(ahog|asfixi)|cuesta|apenas|silb|agitad|dificultad',
  short:
    'jadea|sofoc|falta de aire|respira… (mal|rápido)|(frase|oración) (entera|completa)|terminar (una|la|las) frases?',
  foam: 'espuma',
  barks: 'tos (de perro|perruna)|tose como (perro|foca)',
  asthma: 'asma|epoc\\b|inhalador|salbutamol|enfisema',
  attack:
    'ataque|crisis|no (le )?(funciona|hace|sirve|ayuda)|vacío|acabó|no se le (quita|pasa)|no me hace|no hace nada|sin efecto',
  fever: 'fiebre|calentura|((?<!\\d)3[89]|40)([.,]\\d)?\\b|ardiendo',
  chills: 'escalofr|tiritando|temblando de frío',
  retention: 'no (puede|puedo) (orinar|hacer pipí|mear)|vejiga… (llena|revent)',
  noUrine: 'no (ha |he |puede |puedo )?(orina|hace pipí|hecho pipí|mea|moja)\\w*|pañal (seco|sin)',
  dried: 'sin lágrimas|ojos hundidos|mollera|deshidrat|boca (muy )?seca y',
  refuses:
    'no (quiere|ha querido|acepta)( \\w+)? (comer|tomar|mamar|beber|pecho|leche|agua|biber)|no (come|mama|bebe|toma) (nada|leche|agua)|rechaza',
  vomits: 'vomit|devuelve todo|arroja todo',
  keepsVomiting:
    'vomit\\w*… (sin parar|todo el día|toda la noche|desde ayer|todo lo que|veces)|no (para|deja|paro|dejo) de vomitar|no retiene nada|vomit\\w* (verde|bilis)|no para de vomitar',
  diarrhoea: 'diarrea|suelt[oa] del estómago|churrias',
  staysRed: 'no (se (quita|borra|va)n?|desaparece\\w*)',
  redSpots: '(manchas|puntos|puntitos|ronchas) (roj|morad|violet)\\w*',
  stiffNeck:
    '(cuello|nuca) (\\w+ )?(rígid|dur|ties)\\w*|rigidez… (cuello|nuca)|molesta (mucho )?la luz|no (soporta|aguanta) la luz',
  yellow: '(piel|ojos|bebé|cara)… amarill|ictericia',
  blood: 'sangr',
  bleedsMuch:
    'sangr\\w*… (no para|sin parar|a chorros|por todos)|no (deja|para)… sangr|sangre que no|(sale|brota|salpica|chorrea)\\w*… sangre',
  coughs: 'tos(er?|es|o|iendo|ió)\\b|escup',
  stool: 'heces|caca|popó|excremento|evacu|del baño|orina|pipí|popo|defec',
  urine: 'orina|pipí|orín',
  cuts: 'cort(ó|é|ado|ada|e)\\b|herida|abrió',
  severed:
    'arranc|amput|cercen|(falta|faltan|perdió|voló)… (dedos?|pulgar|mano)|(punta|dedo)… (cuelga|colgando)',
  deep: 'profund|hueso|enorme|abierta',
  stabs:
    '(cuchillo|clavo|varilla|rama|destornillador|tijeras|vidrio|fierro)… (clav|enterr|encaj|atraves)|apuñal|empal|balazo|dispar(ó|aron)|bala en|(varilla|fierro|hierro|palo|tubo|gancho|reja|anzuelo)\\w*… (clav|enterr|encaj|atraves|met)',
  boneOut:
    'hueso (que )?(sale|salido|asoma|afuera|fuera)|(ve|veo) el hueso|fractura (abierta|expuesta)|(pierna|brazo|pie|muñeca|tobillo)… (deform|al revés|torcid[oa] para)|(pierna|brazo|pie|muñeca|tobillo|dedo)… (chuec|dobla|rara forma)',
  machine: 'máquina|prensa\\b|motosierra|cortadora|tractor|sierra\\b|molino',
  crushed:
    'aplast|tritur|machac|prens|agarró (la|el)|atrapad[oa]|atrapó|jaló (la|el)|debajo (de|del) (un |una |el |la )?(tractor|carro|coche|camión|árbol|ropero|mueble|muro)|sepultad|enterrad[oa] vivo|machuc|prens',
  crash:
    '(tuvo|tuvimos|tuve|acab\\w+ de tener) un (accidente|choque)|accidente de (coche|carro|moto|auto|tráfico)|(atropell\\w+)|(coche|carro|camión|moto|auto|tren)… (atropell|chocó|arroll|pasó por encima)',
  falls:
    'ca(yó|í|ído|ída)\\b|caíd|resbal|se cae|de caer|caerse|clavado\\b|tirarse de cabeza|me tiré de cabeza',
  fromHeight:
    '(ca|salt|avent|tir)\\w*… (techo|balcón|ventana|escalera de mano|árbol|piso|caballo|metros|andamio|barranco|muro|azotea)\\b',
  knocks: 'golpe|pegó en|choc|azot|estrell|avent\\w* contra',
  afterKnock: 'no (se )?(acuerda|recuerda)|pupila|oído',
  leaks:
    '(sangre|líquido|agua)… (del oído|de la oreja|de los oídos|de la nariz)|(oído|oreja|nariz)… (sangre|líquido)… sale',
  artery: 'arteria|yugular|femoral',
  scar: 'cicatriz|puntos\\b|herida de la (cirugía|operación|cesárea)',
  opens: 'se abri|abierta|reventaron',
  injured: 'cadera|fémur|pierna… más corta|tronó|crujió',
  thinner: 'anticoagulante|sintrom|xarelto|eliquis|warfarina|adiro',
  operated: 'oper(aron|ado|ada|ación)|cirugía|puntos de sutura|stent|marcapasos',
  bites: 'mord|arañ|atac|mordi|mastic',
  animal: 'perr[oa]|gat[oa]\\b|rata\\b|mono|murciélago|zorro|caballo|cerdo|mapache',
  openWound:
    'sangr|cara|profund|mejilla|herida|hueco|callejer|mano|pierna|brazo|murciélago|mono|zorro|mapache',
  stings: '(avispa|abeja|avispón|medusa|alacrán|escorpión)\\w*',
  many: 'por todos|much|varias|enjambre|panal|\\d\\d|decenas|cara|cuello|boca',
  snake: 'serpiente|víbora|culebra|cobra',
  hot: 'caliente|hirviendo|fuego|llamas|tetera|olla|freidora',
  pours: 'derram|echó encima|volc',
  burns: 'quem(ó|é|ado|ada)|derram|encima|escald|cayó encima',
  scalds: 'escald|quemadura|quemad',
  explodes: 'explot|explosión|estall|reventó en',
  blisters: 'ampollas?',
  burnt: 'carne viva|(piel|espalda|brazo|mano)… (pela|despeg|levant|ampoll)',
  tender: 'cara|bebé|hij[oa]|niñ[oa]|cuerpo|barriga|pecho|mano|espalda|muslo|pierna',
  gadget: 'celular|llaves|reloj|anillo',
  onFire:
    '(prend|encend|quem|incend|fuego|llamas)\\w*… (pelo|ropa|manga|cocina|casa|cuarto|cama|carro)|(pelo|ropa|manga|cocina|casa|cuarto|cama|carro)… (fuego|llamas|ardiendo|incendi)|incendio',
  smoke: '(mucho|lleno de|tragó|respir\\w+|inhal\\w+)… humo|humo (negro|por todos)',
  acid: 'ácido|sosa|cáustic|destapacaños|cemento|cal viva',
  splashes: 'salpic|derram|escurrió',
  current:
    'electrocut|descarga eléctrica|le dio (la )?(corriente|toque)|toque eléctrico|(dedos?|tenedor|llave|cuchillo)… en el (enchufe|contacto|tomacorriente)|rayo le cayó|cable de (la )?luz|(toc|agarr)\\w*… (cable|alambre)|(dio|pasó|agarró) (la |un )?(corriente|toque|calambre|calambrazo)|(cayó|golpeó|partió)… rayo|rayo… (árbol|cayó|pegó)',
  staticCurrent: 'estátic|suéter|manija',
  inWater:
    'ahog(ó|ado|ada|amiento)\\b|bajo el agua|(cay|caíd|se cae|sacamos|sacaron|sacado|flotando|encontr)\\w*… (piscina|alberca|pileta|río|lago|tina|bañera|pozo|mar)\\b',
  frozen:
    'hipotermia|(murió|muere|está) congelad|cayó… agua helada|noche (afuera|fuera)… (frío|nieve)|(ya )?no tiembla|(encontr|tirad|dorm|pasó)\\w*… en (la nieve|el frío|el hielo)|(cay|hund)\\w*… hielo|hielo… (romp|quebr)ió',
  lockedInCar: '(encerrad|atrapad|olvid|dej)\\w*… (en|dentro de) (el|la|mi) (carro|coche|auto|camioneta)\\b',
  sun: 'sol\\b|calor\\b|insolación|sauna|calorón',
  noSweat: 'no suda|(está|cuerpo) (muy )?(ardiendo|hirviendo)|(41|42)\\b',
  takes: 'tom(ó|é|ado)\\b|trag|beb(ió|í|ido)\\b|com(ió|í|ido)\\b|chup',
  drug: 'pastillas?|medicinas?|medicamentos?|píldoras?|somníferos?|paracetamol|clonazepam|insulina|metadona|morfina|tramadol|codeína|fentanilo|oxicodona',
  handfuls:
    'tod[oa]s? (las?|el|los|mis|sus) (pastillas|píldoras|medic|frasco|bote)|frasco|caja|bote|muchas|[1-9]\\d (?!años|min|mg|ml)|(tod[oa]s?|pastillas|medic\\w+)… semana|de golpe|de una (sola )?vez|de un jalón|de un tirón|puñado|blíster',
  tooMuch:
    '(dos|tres|2|3) veces(?! (al|por|a la|cada|en el|en la|hoy))|doble|por error|por equivocación|sin querer|demasiad|se equivocó',
  othersDrug:
    '(pastillas|medicinas?|medicamentos?|gotas) (de|del) (la|su|mi|el|abuel|pap|mam)|(pastillas|medicinas?|medicamentos?)( \\w+){0,3} (abuel|mam|pap|suegr)',
  poison:
    'cloro|lejía|pila\\b|detergente|jabón|insecticida|raticida|gasolina|perfume|cigarro|quitaesmalte|aguarrás|veneno|herbicida|plaguicida|amoniaco|thinner|destapa\\w*|pegamento|fertilizante|(limpiador|limpia|producto)\\w*… (baño|inodoro|wc|pisos|horno|tuberías)|gel antibacterial|alcohol en gel|desinfectante|lavavajillas|lavaplatos|vapeador|vaper|cigarro electrónico',
  washes: 'lavar|limpiar|enjuagar',
  badFood: 'hongos|setas|bayas|mariscos|planta',
  alcohol: 'alcohol|vodka|tequila|borrach|emborrach|tomó (mucho|demasiado)|bebió (mucho|demasiado)',
  drunkDeep: 'despierta|vomit|morad|est[áa] (muy )?fri[oa]\\b|helad[oa]|respira|reacciona',
  drugged:
    'me drog|(echaron|pusieron)… (bebida|vaso|trago)|burundanga|(tom|consum|inhal|demasiad)\\w*… (cocaína|heroína|éxtasis|cristal|fentanilo|mdma)|(fiesta|antro|rave)… pastilla|pastilla\\w*… (fiesta|antro|rave)',
  fumes: 'mezcl\\w*… (cloro|lejía|vinagre|amoniaco)|vapores|gas de cloro',
  mixes: 'mezcl',
  closedFire: 'brasero|carbón|anafre|estufa|calentador|chimenea|generador|caldera',
  sharpThing:
    'pilas?\\b|im[aá]n|imanes|monedas?|clavos?\\b|alfiler|agujas?|vidrio|canica|tornillo|navaja|arete|tachuela',
  swallowed: 'trag(ó|ué|ado)\\b|comió|ingiri',
  fishbone: 'espina de pescado|espina… garganta',
  stuck: 'atorad|atragant|atascad|atravesad',
  morsel: 'cacahuate|caramelo|uva|salchicha|juguete|moneda|carne|pan\\b|dulce',
  lump: 'cacahuate|caramelo|uva|moneda|canica|juguete|salchicha|cuenta',
  mute: 'no (hace|sale) (ningún )?(ruido|sonido|la voz)|se agarra (la garganta|el cuello)|no puede (toser|gritar|llorar)',
  chokes: 'azul|morad|respira|garganta|tose',
  allergen: 'picó|picadura|avispa|abeja|alerg|cacahuate|maní|camar|gambas|antibió|vacuna|nueces|planta',
  mistaken: 'por error|sin (querer|saber)|no sabía',
  injected: 'inyec|vacuna|suero|penicilina|antibió',
  throatCloses:
    '(se me |se le )?(cierra|hincha|aprieta) la garganta|garganta( \\w+)? (cerrad|hinchad)|garganta… (cierra|hincha|inflama)|(cierra|hincha|inflama) la (garganta|lengua)|(hincha|inflama)… (boca|labios|lengua)|garganta… (apret|cerr)|(cierra|aprieta)\\w*… garganta',
  rash: 'ronchas|sarpullido|urticaria|erupción|salpullido',
  shock: 'respir|mare|vomit|pálid|desmay',
  diabetic: 'diab[eé]t|insulina|glucosa|hipoglu|azúcar (baj|alt|en la sangre)',
  sugarLow: 'tembl|sud(a|or)|confund|rar[oa]\\b|reacciona|despierta|responde|pálid|desmay|incoheren',
  hypo: '(azucar|glucosa)( \\w+){0,4} baj[oa]\\b|hipogluc|(azucar|glucosa)( \\w+){0,3} (demasiado|muy) baj|(azucar|glucosa) (me |se )?(ha )?(baj[oa]|desplom)|bajon de azucar|demasiado baja el azucar|azucar demasiado',
  fasted: 'hipoglu|(no|sin)( \\w+)? com(ió|er|ido|í)\\b|saltó la comida|demasiada insulina|ayun|muy baj[oa]',
  ketones:
    'acetona|vomit|somnol|respira (rápido|hondo)|(aliento|boca|huele)… (fruta|manzana|acetona)|respir\\w* muy hondo',
  seriouslyIll: 'quimio|trasplant|diálisis|leucemia|inmunodep|cirrosis|insuficiencia|cáncer|sin bazo',
  skipped: 'faltó|saltó|perdió|dejó de',
  bellyHard:
    '(dur[oa]|hinchad[oa]) como (una )?(tabla|piedra|madera)|(vientre|barriga|panza|estómago) (muy )?dur[oa]',
  rightLow: '(lado|abajo|parte baja)… derech|(vientre|barriga|panza|estómago|abdomen)… derech|apendic',
  hernia: 'hernia',
  erection: 'erección',
  spreading: '(línea|raya|franja)s? roja|se extiende|pus\\b|se pone negr|(puso|puesto|quedó) negr[oa]',
  tightBand: 'yeso|escayola|vendaje|férula|torniquete',
  coldLimb: '(pie|pierna|mano|brazo|dedos)… (helad[oa]s?|blanc[oa]s?)\\b',
  clotted: '(pantorrilla|pierna)… (hinch|inflam|dur)|(hinch|inflam)\\w*… (pantorrilla|pierna)|trombo',
  longTrip: 'vuelo largo|(después|tras) (del?|un) (vuelo|viaje)|avión',
  lockjaw:
    '(mandíbula|boca)… (trabada|no (se )?abre|no (la )?puede abrir)|tétanos(?! vacuna)|no (puedo|puede) abrir la (boca|mandíbula)',
  withdrawal:
    'abstinencia|(dej|par)\\w*… (de beber|de tomar (alcohol|cerveza)|el alcohol|la bebida|el trago)|sin beber',
  ascending:
    'no (siento|siente|muevo|mueve)… (las|mis|sus) (dos )?(piernas|pies)|(las piernas|ambas piernas) (dormid|sin fuerza|no (me )?responden)',
  mountain: '\\d000 ?(m\\b|metros)|mal de (montaña|altura)|soroche',
  diving: 'bucear|buceando|después del? buceo',
  glaucoma: 'halos?\\b|arcoíris|glaucoma',
  harmsEye:
    'pegamento|esquirla|metal|cal\\b|cemento|producto|químic|desinfect|spray|chile|gas pimienta|cohete|ácido|thinner|solvente|disolvente|gasolina|cloro',
  entersEye: 'en (el|los|mi|su|sus|mis) ojo|cayó|salpic|entró|al ojo|a los ojos|saltó',
  woundsEye: 'clav|revent|perfor|sangr(a|ando)\\b|puñetazo|pelotazo|palo',
  stuffed: '(meti|atorad|atascad)\\w*… en (la|el|su) (nariz|oído|oreja)',
  signsOfBirth:
    'sangr(o|ando|ado)\\b|contracciones|líquido|(perdiendo|pierdo) (mucha )?sangre|(chorro|mucha|montón)… (agua|líquido)|(sali|baj|escurr|corr)\\w*… (agua|líquido)|(agua|líquido)… (sali|baj|escurr|corr)',
  toxaemia:
    '(veo|ve|ver)… (luces|lucecitas|estrell|puntitos|manchas|borroso|doble|chispas|nublado)|(vista|visión)… (borros|nubl)|(duele|dolor)( de)?( \\w+)*( la)? cabeza… (mucho|fuerte|horrible|insoport)|(fuerte|horrible|terrible|mucho) dolor de cabeza|duele (mucho|muchísimo) la cabeza|(cara|manos) (muy )?hinchad',
  lowerBelly: 'dolor… (vientre|barriga|panza|fuerte|horrible)|(vientre|barriga|panza) dura',
  lessMoving: '(bebé|se)… (no|menos)… mueve|no (lo |la )?siento… (mover|bebé)?|dejó de moverse',
  noKicks: '(no|dejé)… (siento|sentir)… (patad|movimient)',
  wantsToDie:
    'como morir|morir sin dolor|(nudo de la )?horca|(quiero|quiere) morir|mejor muert|acabar con mi vida|suicidarme|(mejor|tranquil\\w*|felic\\w*|aliviad\\w*)… (sin mí|si (yo )?no (estuviera|existiera|estoy))|(acabar|terminar) con todo|ponerle fin a todo|no despertar (más|nunca|jamás)|dormir para siempre|no despertarme',
  labour:
    'contracciones… (minutos|cada|seguidas)|rompí (la )?fuente|rompí aguas|(se )?ve la cabeza|pariendo|dando a luz|está por nacer|pujando',
  beatsMe:
    '(me|nos) (pegó|pega|toc(ó|a)|golpe(a|ó)|empuj|jal|agarr|pate|manose|está golpeando)|me dio (puñetazos|una paliza|golpes|patadas|cachetadas)|(me|nos) (avent|empuj|tir|lanz|estamp|estrell|arroj)\\w* (contra|a|al|por)',
  chokesMe: 'me (ahorc|estrangul|apret\\w* el cuello)',
  beaten: 'golpiza|paliza|molid[oa] a golpes',
  mild: 'un poco|leve|a veces|de vez en cuando|nada grave|ligero|(solo|sólo|nada más|apenas) (un|una|unos) |morat[oó]n|moretón|rasguñ|raspón|raspado|chichón|rozadura',
  usually: 'siempre|a menudo|todos los días|cada (día|mañana|noche)',
  jokes: 'jaja|lol\\b|broma|chiste|jeje',
  smallThing: 'polvo|pestaña|champú|arena|cebolla|lentilla|mosquito|lente de',
  period: 'regla\\b|menstruación|periodo',
  piles: 'hemorroid|estreñi|hierro\\b|cepill|encía|betabel|remolacha',
  device: 'celular|teléfono|app\\b|anillo|reloj|pantalla|impresora|computadora',
  everyday:
    'resfri|gripa|agujetas|cruda\\b|resaca|alergia al pol|muelas?|dientes?|hombro|rodilla|tobillo|cadera|espalda|oído|nariz|estornud|acidez|ardor de|estreñ|pica\\b|sarpullido|ronca|torc[ií]|gota\\b|hipo\\b|pañal|culito|piojos|liendres|uñas|gases|hinchad[oa] después|ronc[oa]|afónic|ampolla|caspa|gafas|lentes|kilos|engord|adelgaz|cansad|bostez|varices|calambre|tortícolis|(pies|manos) (frí|helad)|ojos secos|piel seca|verruga|callos?\\b|raspado|rozadura|verdura|siesta|moja la cama|duerm|dormir|café|grano|mocos|jubil|costra láctea|pesadilla|cólicos|(quemad|quemé|quemó).{0,16}(el |al )sol\\b|insolado en|piel quemada por el sol',
  asksAround:
    'puede comer|puedo (comer|tomar)|qué (como|tomo|té|hago para)|es normal|cómo (puedo|hago|se|evit|tom|hacer|prepar|cuid|mejor)\\w*',
  effort: 'corr(er|í|ido)\\b|ejercicio|entren|gimnasio|escaleras|bicicleta|caminata|deporte|sentadill',
  stress: 'estrés|trabajo|examen|jefe|café',
  soaks:
    '(toalla|compresa|pañal|tampón)\\w*… (hora|empap|llen)|(empap|llen|mancho)\\w*… (toalla|compresa|tampón)',
  missedPeriod:
    '(retraso|atraso)\\b|(regla|periodo|menstruación)… (retras|atras|no (me )?(baja|llega|viene|ha))|no me (baja|ha bajado|viene) la regla',
  armed:
    '(con|trae|tiene) un (martillo|machete|palo|cuchillo|bate)|me persigue|amenaz\\w*… (cuchillo|pistola|machete|navaja|martillo)',
  afraid: 'miedo|no me atrevo|asustad|pánico|terror',
  stranger: 'tipo\\b|hombre|alguien|desconocid|carro|coche|señor\\b|chavo|tío\\b',
  follows: '(me|nos)( \\w+)? (sigue|siguen|siguiendo|persigu|siguió)',
  cries:
    '(manden|llamen|llama|necesito) (\\w+ )?ambulancia|socorro|auxilio|auxilio|socorro|ayúde(n)?me(?! (a|con))|(necesito|llamen|manden) (a )?una ambulancia|se (está muriendo|muere)\\b(?! (de|por))',
  life: 'vida\\b|vivir',
  needless:
    '(nadie) (me (necesita|quiere|echa de menos|extrana|aguanta)|necesita de mi)|no (le |les )?sirvo (a nadie|para nada|de nada)|soy (\\w+ )?(una carga|un estorbo|inutil|un inutil|un peso)|(mejor|tranquilos|tranquilas|felices) sin mi\\b|sin mi (\\w+ ){0,3}mejor',
  despair: '(no|sin)( \\w+)* sentido|que todo (termine|acabe)|no vale la pena|(no|ya no|sin)… sentido',
  farewell: 'carta de despedida|no me volver(án|ás) a ver|es mi último día',
  bye: 'perdón (por todo|a todos)|gracias por todo|adiós a todos|los amo a todos|cartas?… escrit|(hoy|esta noche|mañana)… (acaba|termina) todo|(hoy|esta noche)… todo (acaba|termina)',
  unreachable: '(ya )?no (contesta|responde|atiende)|(celular|teléfono|móvil) apagado|desapareci',
  brink:
    '(estoy|está|parad[oa]|sentad[oa]|subid[oa])( \\w+)? (en|sobre|al borde)… (puente|azotea|techo|cornisa|barand|acantilado|vías|balcón|ventana|edificio)\\b',
  enjoys: 'foto|vista|bonit|pase|pesc|cena|visit|turis|hermos|comiendo|tráfico|trabaj|repar|café',
  jumps: 'salt(ar|o) (de|del|al|por|desde)\\b|aventar(me|se)|tirar(me|se)',
  means: 'pastillas|soga|cuerda|cuchillo|navaja|pistola|somníferos',
  hoards: 'junta|guarda|acumul|escond',
  prepared: '(list[oa]s?|junto a (la|mi) cama|en el buró|mesita|frente a mí|en la mano|guardad[oa]s?)\\b',
  hurtsSelf:
    'se (está )?cort(a|ando) (los|las|a propósito)|autoles|se (hace|está haciendo) daño|cortes en (los|las|sus) (brazos|muñecas)|(cort(es|adas|aduras)|cicatrices|heridas|rasguños)… (brazos?|muñecas?|muslos?)',
  urges:
    'ganas|miedo (de|a)|pensamientos?|pienso en|ideas?|impulso|no (puedo|me puedo) (controlar|aguantar|contener)|voy a|dice que (va|quiere)|amenaza con',
  harmsOthers:
    '(matar|ahogar|asfixiar|sacudir|golpear|ahorcar|lastimar|apuñalar|(hacer(le)? daño))( a)? (mi|mis|al|la|los|su|sus|él|ella|bebé|alguien|todos|gente)|(matarl|lastimarl|hacerle daño)|(quiero|ganas de)… (tirarl[oa]|aventarl[oa]|botarl[oa])|(matar|disparar|apuñalar)… (compañeros|maestr|escuela|colegas|vecinos)',
  voices:
    '(oigo|escucho|oye|escucha) voces|(las|unas) voces (me|que)|me (vigilan|persiguen|quieren envenenar)|cree que es (dios|jesús)|(vecinos?|gente|todos|alguien|gobierno)… (envenen|vigil|espí|persigu)|(bebé|hij[oa]|niñ[oa])… (diablo|demonio|poseíd)',
  depressed: 'deprim|depresión|desesperad|llora todo',
  wristCut:
    '(venas|muñecas?)… (cort(é|ó|ado)|abri(ó|eron))|(me|se) (he|ha|corté|cortó)( cortado)? (las|una) (venas?|muñecas?)',
  actDone: 'se (ahorcó|pegó un tiro|tiró al|colgó)|intentó (suicid|matarse|quitarse)',
  locked: 'encerr(ó|ad[oa]) en (el baño|su cuarto)',
  abused:
    'viol(aron|ada|ado|acion|o a|ar)\\b|abus(o|aron) sexual|atraco|robo a mano armada|(quiere|intenta|están?|trata de)( \\w+)? (entrar|meterse|metiendo) (a|en) (mi|la) casa|(forzando|rompiendo|tumbando) la puerta|ladr[oó]n|secuestr|(me|nos) (encerr|tiene encerrad|deja salir|secuestr)\\w*|no me deja salir|(escond|romp)\\w*… (celular|teléfono|móvil)|no (me|nos) deja (salir|ir)',
};

/**
 * Names of values only, without figures or limits; the number beside the name has to be read by
 * other code. That sets fever here apart from the list of the same name in WORDS, which also takes
 * a bare 38, 39 or 40, with or without a decimal, as in "38,5". Sugar has its own entry beside
 * glucose: "azúcar" also names the food, while "glucemia" speaks of blood. "Presión" is a reading
 * here, yet WORDS hears it as a weight or squeezing under tight, so one sentence with that word
 * can count in both tables.
 */
const MEASURES: MeasureWords = {
  pulse: 'pulso|pulsaciones|frecuencia cardíaca',
  oxygen: 'saturación|oxígeno',
  pressure: 'tensión|presión',
  glucose: 'glucemia|glucosa',
  sugar: 'azúcar',
  temperature: 'temperatura',
  fever: 'fiebre',
};

/**
 * Talk of being well needs a sign of change: "ya" in front, or "ahora", "otra vez" or "de nuevo"
 * behind. "Ya estoy bien" and "estoy mejor ahora" fit, whereas a bare "estoy bien" matches
 * nothing. In the same way "pasó" needs "ya" before it, with at most "se me" or "se le" between,
 * so "ya se le pasó" fits and the question "qué pasó" does not. "Era broma" fits with or without
 * "una"; "broma" alone is left to jokes in WORDS. Loosening these conditions would make the
 * pattern match messages in which the danger still goes on.
 */
const OVER =
  'ya (estoy|está|estamos) (bien|mejor)|(estoy|está) (bien|mejor) (ahora|otra vez|de nuevo)|ya (se me |se le )?pasó|falsa alarma|en el hospital|llegó la ambulancia|era (una )?broma';

/**
 * The one way to the three constants above, which are private to the module. They are handed on by
 * reference and hold plain strings, so an importer must compile them itself and must not alter
 * them, or every other user would see the change. Spanish puts blanks between words, hence
 * "spaced", the same mark the Portuguese lists carry; for reminders that mark goes to both
 * typedWords and asTyped, so that patterns and text are prepared alike. The type annotations let
 * the compiler hold the keys against the shared types, but a broken pattern inside a string shows
 * up only when it is compiled at run time.
 */
export const SPANISH_DANGER: DangerHeard = {
  writing: 'spaced',
  words: WORDS,
  measures: MEASURES,
  over: OVER,
};
