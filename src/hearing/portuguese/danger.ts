/*
 * Supplies Portuguese vocabulary for recognising emergencies: each entry is the source text of a
 * regular expression, keyed by the sign, cause or circumstance it stands for. Nothing is matched
 * or compiled here; three constants are gathered into one exported object, so control passes
 * through this module only as data. European and Brazilian forms sit side by side in the same
 * alternations, as in 'telemóvel|celular', so a speaker of either is heard. Many entries are
 * halves of a finding, such as a body part or an intensity, and mean little until combined with
 * another. A malformed pattern still type-checks and fails only when a RegExp is built from it.
 */
import type { DangerHeard, DangerWords, MeasureWords } from '../danger/dangerWords';

/**
 * Entries have bare top-level bars, so wrap one in a group before joining it to anything.
 * Backslashes are doubled because '\\b' must reach the expression as \b; a single one would be a
 * backspace. Stems such as 'convuls' stay open to catch several endings, while \b closes short
 * words. Since \b and \w know only ASCII letters by default, one beside an accented letter depends
 * on accents being folded first. The '…' is an ordinary character to a regular expression, so it
 * spans a gap only if expanded beforehand. Lookaheads drop harmless readings: '2 vezes' matches
 * tooMuch, '2 vezes ao dia' does not.
 */
const WORDS: DangerWords = {
  child: 'bebé|bebê|filh[oa]|criança|menin[oa]|recém.nascid|net[oa]\\b',
  baby: 'bebé|bebê|recém.nascid',
  underThreeMonths: 'recém.nascid|(bebé|bebê)… (dias|semanas)\\b',
  old: 'avó|avô|vovó|vovô|idos[oa]|bisav',
  afterBirth:
    'dei à luz|deu à luz|(depois|após) (d?o )?parto|pós.parto|cesárea|cesariana|aborto|acabei de (parir|ter o bebé|ter bebê)',
  attacker:
    'marido|esposo|namorado|companheiro|mulher|(padr|madr)ast[ro]|padrasto|ex|ele|ela|tio|irmão|vizinho|homem|alguém',
  sudden: 'de repente|de súbito|do nada|agora mesmo',
  longTime: '(faz|há) (uma|duas|três|\\d+) (hora|horas)|desde ontem|há horas',
  head: 'cabeça|crânio|testa|nuca|enxaqueca',
  eye: 'olhos?\\b',
  face: 'cara|rosto|boca|lábios?|bochecha|pálpebra',
  throat: 'garganta|língua',
  neck: 'pescoço|nuca|cervical',
  chest: 'peito|tórax',
  belly: 'barriga|ventre|abdómen|abdômen|estômago',
  back: 'costas|omoplata|escápula',
  limb: 'braços?|pernas?|mãos?|pés?\\b|pulsos?|coxa|joelho|tornozelo',
  finger: 'dedos?|polegar',
  oneSide: 'esquerd|direit[oa]\\b|um (só )?lado|de lado|metade',
  allOver:
    '(o )?corpo (todo|inteiro)|todo o corpo|toda a (perna|mão|barriga)|costas (todas|inteiras)|metade das costas',
  groin: 'testícul|saco escrotal|escroto|bolas doem',
  spreads: 'braço esquerdo|mandíbula|queixo|até (o|ao|as|às) (braço|pescoço|costas)',
  gas: 'monoxido de carbono|(cheiro|cheira|fuga|vazamento) (\\w+ )?(a |de )?gas|gas (a )?(escapar|vazar|sair)',
  strokeName: 'avc\\b|derrame( cerebral)?|trombose cerebral',
  seizure: 'convuls|ataque epiletico|epilep|olhos (\\w+ )?(viraram|revirados|virados)|espuma (na|pela) boca',
  noBreath:
    'nao (esta a respirar|respira)|(sem|nao tem) (pulso|respiracao|batimento)|paragem cardiaca|parada cardiaca|deixou de respirar|parou de respirar',
  chestPain:
    '(doi|dor|dores|pressao|aperto|ardor|peso) ?(-me)? ?(\\w+ )?(o|no|em|do|de|meu) (peito|coracao|esterno)|peito (me )?(doi|aperta)|dor toracica|angina de peito',
  pain: 'dor(es)?\\b|dói\\b|doer|doendo|enxaqueca',
  writhes: 'se contorc|contorcer|dobrad[oa] de dor|grita(ndo)? de dor|ficar ret[oa]|endireitar',
  severe: 'horrível|insuportável|muito forte|muita|fortíssim|terrível|grita|enorme',
  tearing: 'rasg|explod|trovão|facada|lacer|rasgando|rasga',
  neverSo: 'nunca (tive|senti|havia)|pior (dor|da minha vida)|da minha vida',
  pressed: '(muita|forte) pressão|(pressão|aperto) (forte|horrível)|esmaga',
  tight: 'aperto|peso|press|pesad|queim|apert|pedra|esmag|opress',
  sweat: 'su(ar|ando|or|ores)\\b',
  pale: 'pálid|branc[oa] como',
  blue: '(ficar|ficando|ficou|está|lábios|cara)… (azul|azuis|rox)|(rox|azul)\\w*… (boca|lábios|rosto|cara)|(boca|lábios|rosto)… (rox|azul)|unhas… (azu|rox)',
  cold: 'gelad[oa]|congelad[oa]',
  swells: 'inch(ad|ou|ar|aram|ando)|(cada vez|mais e) (mais )?(maior|grossa|inchada)',
  black: 'pret[oa]s?\\b|negr[oa]s?\\b|alcatrão|borra de café|(borra|pó) de café|piche',
  weak: 'paralis|não (consegue|consigo)… (mexer|mover|levantar|apertar)|sem força|(já )?não (mexe|move|sente|levanta)( mais)? (o|a) (braço|perna|mão|pé|lado)',
  drops: '(segur|agarr|deix|cai)\\w*… (garfo|colher|copo|caneta)',
  numb: 'dormente|não (sente|sinto) (o|a)\\b|não (sente|sinto) (os|as)\\b|formig',
  stands: 'não (consegue|consigo) (andar|levantar|mexer.se|pôr.se de pé)',
  crooked: 'tort|caíd|de lado|descaíd|ca(iu|indo)\\b',
  speech:
    'não (consegue|consigo) falar|fala(r|ndo)? (mal|enrolado|estranho|arrastado)|não se percebe|fala… (bêbad|embriagad)',
  sight:
    '(vejo|vendo|vê|ver)( \\w+)? (nada|dobrado|a dobrar|embaçado|turvo)|não (vejo|vê|enxerg|consigo ver)\\w*|perdi a (vista|visão)|(vista|visão)… (embaç|turv|metade)|ceg[oa]\\b|não (consegue|consigo) ler|escurece (tudo|a vista)',
  hearing: 'não (ouve|ouço|escuta|tá ouvindo|está a ouvir)\\b|surd[oa] de|tímpano',
  staggers: 'cambale|perde o equilíbrio|desequilibr|bate em tudo|esbarra em tudo',
  drools: 'bab(ando|a-se)\\b|a babar',
  swallowsBadly: 'não (consegue|consigo) (engolir|passar saliva)',
  incontinent:
    'não sinto… (entre as pernas|virilha)|(dormente|dormência)… entre as pernas|fez (xixi|cocô|chichi) (nas calças|na roupa)',
  noResponse: 'em coma\\b|não (consigo|conseguimos|consegue) acordar|não acorda\\b|inconsciente',
  faints: 'vou desmaiar|a desmaiar|desmaiando|(deitad[oa]|caíd[oa]|no chão)…… não se mexe',
  confused:
    'confus|delira|não (me |nos )?reconhece|sem sentido|desorientad|coisa com coisa|nada com nada|coisas sem nexo|sem nexo|coisas estranhas|(fal|diz)\\w*( \\w+)? (besteira|bobagem|coisas? (sem|estranh|com)|disparates|nada com nada)|vê (bichos|insetos|aranhas|coisas)|enrolando a (fala|língua)|delir',
  sleepy:
    'sonolent|prostrad|molinh|apátic|só (quer dormir|dorme)|não para de dormir|(mol|moli)\\w* (que nem|como|feito)|bonec[oa] de pano|muito sono|(bebé|bebê|filh\\w+)… molinh[oa]',
  dizzy: 'tontur|tont[oa]\\b|vou desmaiar|à roda|rodando',
  sick: 'náusea|enjoo|enjoad|vontade de vomitar|passando mal|maldispost',
  racing:
    'coração… (disparad|a mil|muito acelerad|muito rápido)|taquicardia|coração… (descompass|irregular|pulando|estranho|disparad)|coração… (doido|louco|disparou)',
  heartAttack: 'desfibrilador… (choque|dispar)',
  rigors: 'calafrios (fortes|intensos)|batendo os dentes|bater os dentes',
  twitches: 'trem(e|endo|ia)\\b|tremor|sacud',
  breathing: 'respir|fôlego',
  hard: 'nao( \\w+)? (consigo|consegue|posso|pode)( \\w+)? respirar|falta-me o ar|asfixi|custa|mal consegue|chia|ofegante|dificuldade',
  short:
    'ofegante|sufoc|falta de ar|respira… (mal|rápido)|(terminar|acabar|falar|completar) (uma|a|as) frases?|falta de ar|sem fôlego',
  foam: 'espuma|espumando',
  barks: 'tosse (de cachorro|de cão|ladrante)|tosse como (cachorro|foca)',
  asthma: 'asma|dpoc\\b|bombinha|inalador|enfisema|bomba (da|de|para)? ?asma',
  attack:
    'ataque|crise|não (funciona|faz|adianta|resolve|ajuda)|vazi[ao]|acabou|não passa|não (tá |está )?(adiant|faz|funcion|resolv|ajud)\\w*',
  fever: 'febre|((?<!\\d)3[89]|40)([.,]\\d)?\\b|a arder|ardendo',
  chills: 'calafrio|arrepios|tremendo de frio|a tremer de frio',
  retention: 'não (consegue|consigo) (urinar|fazer xixi|fazer chichi|mijar)|bexiga… (cheia|estour)',
  noUrine:
    'não (faz|fez|está a fazer|consegue|consigo)( fazer)? (xixi|chichi|urinar|urina|mijar)|não urin\\w+|fralda seca|não (fez|fiz|faz) (xixi|chichi|urina)',
  dried: 'sem lágrimas|olhos fundos|moleira|desidrat|boca (muito )?seca e',
  refuses:
    'não (quer|aceita|quis)( \\w+)? (comer|mamar|beber|peito|leite|água|biber)|não (come|mama|bebe) (nada|leite|água)|recusa',
  vomits: 'vomit|deita tudo fora',
  keepsVomiting:
    'vomit\\w*… (sem parar|o dia todo|a noite toda|desde ontem|tudo o que|vezes)|não para de vomitar|não segura nada|vomit\\w* (verde|bílis|bile)',
  diarrhoea: 'diarr[eé]ia|caganeira|intestino solto',
  staysRed: 'não (somem?|desaparece\\w*|sa(i|em))\\b',
  redSpots: '(manchas|pontos|pontinhos|pintas) (vermelh|rox)\\w*',
  stiffNeck:
    '(pescoço|nuca) (\\w+ )?(rígid|dur|travad)\\w*|rigidez… (pescoço|nuca)|não (suporta|aguenta) (a )?luz|luz incomoda',
  yellow: '(pele|olhos|bebé|bebê|rosto)… amarel|icterícia',
  blood: 'sangu?[er]',
  bleedsMuch:
    'sang\\w*… (não para|sem parar|a jorrar|por todo)|não (para|deixa)… sang|(esguich|jorr|espirr)\\w*… sangue|sangue… (esguich|jorr)',
  coughs: 'tos(se|sir|sindo|siu)|cusp',
  stool: 'fezes|coc[oó]\\b|evacu|casa de banho|no banheiro|urina|xixi',
  urine: 'urina|xixi|chichi',
  cuts: 'cort(ou|ei|ado|ada)\\b|ferida|abriu',
  severed:
    'arranc|amput|decep|(serr|cort|arranc|decep)\\w*… (fora)\\b|(sem|faltam?|perdeu|arranc\\w+)( \\w+)? dedos?|(ponta|dedo)… (pendurad|pendur)',
  deep: 'fund|osso|enorme|aberta',
  stabs:
    '(faca|prego|vergalhão|ferro|galho|chave de fendas|tesoura|vidro)… (espet|crav|enfi|atravess|enterr)|esfaque|facada|empal|baleado|tiro (na|no|em)|levou um tiro|(vergalhão|ferro|barra|pau|cano|gancho|grade|anzol)\\w*… (enfi|crav|espet|atravess)',
  boneOut:
    'osso (que )?(sai|saiu|saindo|para fora|pra fora|à mostra|aparecendo)|(vê|vejo|dá para ver) o osso|fratura exposta|(perna|braço|pé|pulso|tornozelo)… (deform|ao contrário|virad[oa] para|torto)|(perna|braço|pé|pulso|tornozelo|dedo)… (tort|entort|dobrad)',
  machine: 'máquina|prensa\\b|motosserra|trator|serra\\b|moedor',
  crushed:
    'esmag|tritur|prensad|entalou a|prendeu (a|o)|pres[oa] na|puxou (a|o)|(debaixo|embaixo|por baixo) (de|do|da) (um |uma )?(trator|carro|caminhão|camião|árvore|armário|muro)|soterrad',
  crash:
    '(teve|tivemos|tive|acab\\w+ de (ter|sofrer)|sofreu) um acidente|acidente de (carro|moto|viação|trânsito)|atropel|(carro|camião|caminhão|moto|ônibus|autocarro|comboio)… (atropel|bateu em|passou por cima)',
  falls: 'ca(iu|í|ído|ída)\\b|escorreg|tombo|de cair|mergulh(ei|ou)\\b',
  fromHeight:
    '(ca|salt|pul|atir)\\w*… (telhado|varanda|sacada|janela|escadote|árvore|andar|cavalo|metros|andaime|penhasco|muro|laje)\\b',
  knocks: 'bateu com|bati com|bateu a|pancada|choc|(jogou|atirou|bateu)… (chão|areia|parede|pedra)',
  afterKnock: 'não (se )?lembra|pupila|ouvido',
  leaks:
    '(sangue|líquido|água)… (do ouvido|da orelha|dos ouvidos|do nariz)|(ouvido|orelha|nariz)… (saindo|a sair) (sangue|líquido)',
  artery: 'artéria|jugular|femoral',
  scar: 'cicatriz|pontos\\b|ferida da (cirurgia|operação|cesárea)',
  opens: 'abri(u|ram)|abert[oa]s?\\b|rebent',
  injured: 'quadril|anca|fêmur|perna… mais curta|estalou',
  thinner: 'anticoagulante|varfarina|xarelto|eliquis|marevan',
  operated: 'oper(ou|ei|ado|ada|ação)\\b|cirurgia|pontos da|stent|marca.?passo|ponte de safena',
  bites: 'mord|arranh|atac|pic(ou|ada)\\b|morde|mordi|mastig',
  animal: 'c[ãa]o\\b|cachorr[oa]|gat[oa]\\b|rat[oa]\\b|macaco|morcego|raposa|cavalo|porco',
  openWound:
    'sangu?[er]|cara|rosto|fund|bochecha|ferida|buraco|vadio|rua\\b|mão|perna|braço|morcego|macaco|raposa',
  stings: '(vespa|abelha|marimbondo|água.viva|alforreca|escorpião)\\w*',
  many: 'por todo|muit|vári|enxame|colmeia|\\d\\d|dezenas|cara|rosto|pescoço|boca',
  snake: 'cobra|serpente|víbora|jararaca|cascavel',
  hot: 'quente|a ferver|fervendo|fogo|chamas|chaleira|panela|fritadeira',
  pours: 'entorn|derram|virou',
  burns: 'queim(ou|ei|ado|ada)|entorn|derram|em cima|escaldou|caiu em cima',
  scalds: 'escald|queimadura|queimad',
  explodes: 'explod|explosão|estour|rebent',
  blisters: 'bolhas?',
  burnt: 'carne viva|(pele|costas|braço|mão)… (solt|descasc|sain|bolha)',
  tender: 'cara|rosto|beb[ée]\\b|filh[oa]|criança|corpo|barriga|peito|mão|costas|coxa|perna',
  gadget: 'celular|telemóvel|chaves|relógio|anel',
  onFire:
    '(fogo|chamas|incendi|queim)\\w*… (cabelo|roupa|manga|cozinha|casa|quarto|cama|carro)|(cabelo|roupa|manga|cozinha|casa|quarto|cama|carro)… (fogo|chamas|ardendo|a arder)|incêndio',
  smoke: '(muita|cheio de|engoliu|respir\\w+|inal\\w+)… (fumaça|fumo)|(fumaça|fumo) (preta|por todo)',
  acid: 'ácido|soda cáustica|cáustic|desentupidor|cimento|cal viva',
  splashes: 'espirr|salpic|derram|escorreu',
  current:
    'eletrocut|choque elétrico|levou (um )?choque|(dedos?|garfo|chave|faca)… na tomada|raio (caiu|atingiu)|fio (de alta|elétrico|desencapado)|(encost|toc|peg|mex)\\w*… (fio|cabo)\\b|(levou|tomou|apanhou|levei|tomei) (um )?choque(?! (com|quando))|(caiu|bateu)… raio|raio… (árvore|caiu)',
  staticCurrent: 'estátic|blusa|maçaneta',
  inWater:
    "afog(ou|ado|ada|amento)\\b|debaixo d'?e? ?água|(caiu|caí|caíd|tiramos|tiraram|tirad|boiando|encontr)\\w*… (piscina|rio|lago|banheira|(no|do) poço|mar|represa|tanque)\\b",
  frozen:
    'hipotermia|(morreu|está) congelad|caiu… água gelada|noite (fora|lá fora|na rua)… (frio|neve)|não (treme|está a tremer|tá tremendo) mais|já não treme|(ach|encontr|caíd|dorm|passou)\\w*… (na neve|no frio|no gelo)|(caiu|caí|afund)\\w*… gelo|gelo… (quebr|part)(ou|iu)',
  lockedInCar: '(tranc|pres|fech|esquec|deix)\\w*… (no|dentro do) carro\\b',
  sun: 'sol\\b|calor\\b|insolação|sauna',
  noSweat:
    'não (sua|está suando|transpira)|(está|tá|ta|corpo) (muito )?(ardendo|queimando|a arder|a ferver)|(41|42)\\b',
  takes: 'tom(ou|ei)\\b|engoli|beb(eu|i)\\b|com(eu|i)\\b|lamb',
  drug: 'comprimidos?|remédios?|medicamentos?|soníferos?|paracetamol|calmantes?|rivotril|insulina|metadona|morfina|tramadol|codeína|fentanil|oxicodona',
  handfuls:
    'tod[oa]s? (os|as|meus) (comprimidos|remédios|medic)|caixa|frasco|cartela|muitos|[1-9]\\d (?!anos|min|mg|ml)|(tod[oa]s?|remédios|comprimidos)… semana|de uma (só )?vez|duma vez|tudo junto|punhado|mão cheia',
  tooMuch:
    '(duas|três|2|3) vezes(?! (ao|por|a|à|no|na|hoje))|dobro|em dobro|por engano|sem querer|demais|demasiad|trocou os',
  othersDrug:
    '(comprimidos?|remédios?|medicamentos?|gotas) (da|do) (avó|avô|mãe|pai|sua|seu|minha|meu)|(comprimidos?|remédios?|medicamentos?)( \\w+){0,3} (avó|avô|mãe|pai|sogr)|(meus?|minhas?) (comprimidos?|remédios?|medicamentos?|calmantes?)',
  poison:
    'lixívia|água sanitária|pilha|detergente|sabão|inseticida|veneno|gasolina|perfume|cigarro|acetona|soda cáustica|herbicida|agrotóxico|chumbinho|raticida|desentup\\w*|thinner|fertilizante|pesticida|produtos? de limpeza|limpa.?(vidro|forno|chão)|(desinfet|desentup)\\w*|álcool (em )?gel|desinfetante|lava.?louça|detergente|vape|cigarro eletrónico|cigarro eletrônico',
  washes: 'lavar|limpar|enxaguar',
  badFood: 'cogumelos?|bagas|marisco|planta',
  alcohol: 'álcool|vodka|cachaça|bêbad|bebeu (muito|demais|demasiado)|embriagad',
  drunkDeep:
    'acorda|vomit|rox(?!inh|o n[ao] (canela|perna|braço|joelho))|est[áa] (muito )?fri[oa]\\b|gelad[oa]|respira|reage',
  drugged:
    'me drog|drogaram|(puseram|colocaram|botaram)… (bebida|copo)|boa noite cinderela|(tom|us|cheir|demasiad)\\w*… (cocaína|heroína|ecstasy|crack|mdma|bala)\\b|(festa|balada|rave)… (comprimido|bala)|(tomou|comprimido)… (bala|comprimido) (na|numa) (festa|balada|rave)',
  fumes: 'mistur\\w*… (cloro|lixívia|água sanitária|vinagre|amoníaco)|vapores|gás cloro',
  mixes: 'mistur',
  closedFire: 'braseiro|carvão|churrasqueira|esquentador|lareira|gerador|aquecedor|caldeira',
  sharpThing:
    'pilhas?\\b|bateria\\b|[ií]m[ãa]|moedas?|pregos?\\b|alfinete|agulhas?|vidro|berlinde|parafuso|lâmina|brinco|tachinha',
  swallowed: 'engol(iu|i)\\b|comeu|ingeriu',
  fishbone: 'espinha (de peixe|na garganta)',
  stuck: 'engasg|pres[oa]|entalad',
  morsel: 'amendoim|rebuçado|bala|uva|salsicha|brinquedo|moeda|carne|pão',
  lump: 'amendoim|bala\\b|rebuçado|uva|moeda|brinquedo|salsicha|bolinha',
  mute: 'não (faz|sai) (som|barulho|voz)|agarra(ndo)? a garganta|não consegue (tossir|gritar|chorar)',
  chokes: 'azul|rox(?!inh|o n[ao] (canela|perna|braço|joelho))|respira|garganta|tosse',
  allergen: 'picou|picada|vespa|abelha|al[ée]rg|amendoim|camarão|antibió|vacina|nozes|planta',
  mistaken: 'por engano|sem (querer|saber)|não sabia',
  injected: 'inje(ção|tar|tou)|vacina|soro\\b|penicilina|antibió',
  throatCloses:
    'garganta( \\w+){0,3} (fechar|inchar|apertar|inchada|fechada)|garganta… (fech|inch)|(boca|lábios|língua)… (a inchar|inchou|inchando)|garganta… (apert|fech|inch)|(fech|apert|inch)\\w*… garganta',
  rash: 'urticária|manchas vermelhas|brotoeja|erupção|vergões',
  shock: 'respir|tont|vomit|pálid|desmai',
  diabetic: 'diab[eé]t|insulina|glicose|glicemia|hipogli|açúcar (baix|alt|no sangue)',
  sugarLow: 'trem|su(or|ando|a\\b)|confus|estranh|reage|acorda|responde|pálid|desmai',
  hypo: '(acucar|glicemia)( \\w+){0,4} baix[oa]\\b|hipoglic|(acucar|glicemia|glicose)( \\w+){0,3} (baix\\w+ demais|demasiado baix|muito baix)|(acucar|glicemia) (caiu|desceu)|baixa de acucar|quebra de acucar',
  fasted:
    'hipogli|(não|sem)( \\w+)? com(eu|er|ido|i)\\b|pulou a refeição|demasiada insulina|insulina demais|jejum|muito baix[oa]',
  ketones:
    'acetona|cetona|vomit|sonolent|respira(ndo)? (rápido|fundo)|(hálito|boca|cheir\\w*)… (fruta|maçã|acetona)|respir\\w* (muito )?fundo',
  seriouslyIll:
    'quimio|transplant|diálise|hemodiálise|leucemia|imunod|cirrose|insuficiência|cancro|câncer|sem baço',
  skipped: 'faltou|pulou|perdeu|parou de',
  bellyHard:
    '(dur[oa]|inchad[oa]) (que nem|como|feito) (uma )?(tábua|pedra|madeira)|barriga (muito |toda )?dura|barriga… dura',
  rightLow: '(lado|parte)… direit|(barriga|ventre|abdômen|abdómen)… direit|apendic',
  hernia: 'hérnia',
  erection: 'ereção',
  spreading: '(linha|risco|faixa)s? vermelh|se espalh|pus\\b|ficando pret|(ficou|ficaram|ficando) pret[oa]s?',
  tightBand: 'gesso|tala\\b|ligadura|atadura|garrote',
  coldLimb: '(pé|perna|mão|braço|dedos)… (gelad[oa]s?|branc[oa]s?)\\b',
  clotted: '(panturrilha|barriga da perna|gémeo|perna)… (inch|dur)|trombo',
  longTrip: 'voo longo|(depois|após) (do|de um) (voo|viagem)|avião',
  lockjaw:
    '(maxilar|mandíbula|boca)… (travad|não abre)|tétano(?! vacina)|não (consigo|consegue) abrir a boca',
  withdrawal:
    'abstinência|(par|deix)\\w*… (de beber|a bebida|o álcool|de tomar (álcool|cachaça|cerveja))|sem beber',
  ascending:
    'não (sinto|sente|mexo|mexe)… (as|minhas|suas) (duas )?(pernas|pés)|(as|minhas) pernas (dormentes|sem força|não respondem)',
  mountain: '\\d000 ?(m\\b|metros)|mal da (montanha|altitude)',
  diving: 'mergulhar com|depois (do|de um) mergulho|mergulho com garrafa',
  glaucoma: 'halos?\\b|arco.íris|glaucoma',
  harmsEye:
    'cola\\b|limalha|metal|cal\\b|cimento|produto|químic|desinfet|spray|pimenta|fogos|ácido|thinner|solvente|aguarrás|gasolina|cloro',
  entersEye: 'n[oa]s? (meu|minha|seu|meus|seus )? ?olho|caiu|espirr|salpic|entrou|respingou',
  woundsEye: 'espet|fur(ou|ado)|perfur|sangr(a|ando)\\b|soco|bolada|pau\\b',
  stuffed: '(enfi|met|pres)\\w*… (no|dentro do) (nariz|ouvido)',
  signsOfBirth:
    'sangr(o|ar|ando|amento)\\b|contrações|líquido|(perder|perdendo|perco) (muito )?sangue|(monte|muita|jato|jorro)… (água|líquido)|(desc|sai|saiu|escorr|vaz)\\w*… (água|líquido)|(água|líquido)… (desc|saindo|escorr|vaz)',
  toxaemia:
    '(vejo|vendo|vê|ver)… (luzes|estrel|pontinhos|pontos|manchas|embaçad|dobrad|turvo|brilh)|(vista|visão)… (embaç|turv|desfoc)|(forte|horrível|terrível|muita) dor de cabeça|dor de cabeça… (forte|horrível|insuport|terrível)|(cara|rosto|mãos) (muito )?inchad',
  lowerBelly: 'dor(es)?… (barriga|ventre|forte|horríve)|barriga dura',
  lessMoving: '(bebé|bebê|se)… (não|menos)… mexe|não (o |a )?sinto… (mexer|bebé|bebê)|deixou de mexer',
  noKicks: 'não (sinto|senti)… (chut|mexer|pontap)',
  wantsToDie:
    'como morrer|morrer sem dor|(no da )?forca\\b|(quero|quer) morrer|melhor morto|acabar com a (minha )?vida|suicidar|(melhor|tranquil\\w*|feliz\\w*|aliviad\\w*)… (sem mim|se eu não (existi|estiv)\\w*)|(acabar|terminar) com tudo|pôr fim a tudo|não acordar (mais|nunca)|dormir para sempre',
  labour:
    'contrações… (minutos|minuto|cada|seguidas)|rebentaram as águas|bolsa (rompeu|estourou)|(ver|vejo|vê)(-se)? a cabeça|parindo|a parir|dando à luz|está a nascer|tá nascendo',
  beatsMe:
    '(tocou|apalpou|empurrou|agarrou|pontapeou|deu)-?(me|nos)|(me|nos) (tocou|apalpou|empurrou|agarrou|chutou|está batendo|tá batendo)|(me|nos) (jog|empurr|atir|lanç)\\w* (na|no|contra|para|pra)|(jog|empurr|atir)\\w*-me',
  chokesMe: 'me (enforc|estrangul)|apert\\w* (o )?(meu )?pescoço',
  beaten: 'surra|espancad',
  mild: 'um pouco|leve|às vezes|de vez em quando|nada de grave|ligeir|(só|apenas) (um|uma) |roxinho|roxo n[ao] (canela|perna|braço|joelho)|arranh|ralou|ralad|nódoa negra',
  usually: 'sempre|muitas vezes|todos os dias|cada (dia|manhã|noite)',
  jokes: 'kkk|haha|rsrs|lol\\b|piada|brincadeira',
  smallThing: 'poeira|pó\\b|pestana|cílio|champô|shampoo|areia|cebola|lente de|mosquito',
  period: 'menstruação|período\\b',
  piles: 'hemorroid|prisão de ventre|ferro\\b|escov|gengiva|beterraba',
  device: 'celular|telemóvel|app\\b|anel|relógio|tela\\b|impressora|computador',
  everyday:
    'resfriad|constipa|gripe|ressaca|rinite|dentes?\\b|ombro|joelho|tornozelo|anca|quadril|costas|ouvidos?|nariz|espirr|azia|prisão de ventre|comichão|coceira|brotoeja|assadura|resson|ronca|torci|gota\\b|soluço|fralda|piolho|lêndea|unhas?|gases|estufad|inchad[oa] depois|rouc|bolha no|caspa|óculos|quilos|engord|emagre|perder peso|cansad|exaust|bocej|varizes|cãibra|torcicolo|(pés|mãos) (fri|gelad)|olhos secos|pele seca|verruga|calo\\b|ralou|arranh|legumes|verdura|soneca|xixi na cama|dorm|café|espinha|gripad|intestino preso|catarro|crosta láctea|pesadelo|(queimei|queimad|queimou).{0,20}sol\\b|escaldão',
  asksAround:
    'pode comer|posso (comer|tomar)|que (chá|como)|é normal|como (posso|faço|se|evit|tom|fazer|prepar|cuid|melhor)\\w*',
  effort: 'corr(er|i|ida)\\b|exercício|trein|academia|ginásio|escada|bicicleta|caminhada|agachamento',
  stress: 'stress|estresse|trabalho|prova|chefe|café',
  soaks:
    '(absorvente|penso|fralda|toalha)\\w*… (hora|enche|ensop)|(ench|ensop|encharc)\\w*… (absorvente|penso|toalha)',
  missedPeriod:
    '(menstruação|regra|período)… (atras|não (veio|desceu|vem))|(atraso|atrasad[oa])… (menstrua|período|regra)',
  armed:
    'com um (martelo|machado|pau|taco|facão)|(anda|corre) atrás de mim|ameaç\\w*… (faca|arma|pistola|martelo|facão)',
  afraid: 'medo|não (me atrevo|tenho coragem)|assustad|pânico',
  stranger: 'cara\\b (me|tá|está)|um cara|homem|alguém|desconhecid|carro|tipo\\b|gajo|sujeito',
  follows: '(me|nos) (segu|persegu)\\w*|(a seguir|persegu\\w+|seguindo)(-me| me| atrás)|(atrás de mim)',
  cries:
    '(mandem|chamem|chama|preciso de) (\\w+ )?ambulancia|socorro|socorro|me ajud(e|em)\\b(?! (a|com))|ajudem-me|(preciso|chamem|mandem)( de)? uma ambulância|(está|tá|ta) (morrendo|a morrer)\\b(?! (de|por))',
  life: 'vida\\b|viver',
  needless:
    'ninguem (precisa de mim|me quer|gosta de mim|sente a minha falta|me ama)|nao sirvo (para|a) (nada|ninguem)|sou (\\w+ )?(um peso|um fardo|um estorvo|inutil)|(melhor|descansados|felizes|tranquilos) sem mim|sem mim (\\w+ ){0,3}melhor',
  despair:
    '(não|já não) faz sentido|sem sentido|que isto acabe|que tudo acabe|(não|nem|sem)… sentido|perdeu o sentido',
  farewell: 'carta de despedida|não me vão ver mais|é o meu último dia|meu último dia',
  bye: 'desculpa (por tudo|a todos)|obrigad[oa] por tudo|adeus a todos|amo vocês|cartas?… escrit|(hoje|esta noite|amanhã)… (acaba|termina)',
  unreachable: 'não (atende|responde)( mais)?|(celular|telemóvel|telefone) desligado|sumiu|desapareceu',
  brink:
    '(estou|tô|to|está|tá|ta|em pé|sentad[oa]|subi)( \\w+)? (na|no|em cima|à beira|n[ao] beirada?)… (ponte|telhado|terraço|parapeito|penhasco|trilhos|linha do|varanda|sacada|janela|prédio|viaduto)\\b',
  enjoys: 'foto|vista|bonit|passe|pesc|jantar|visit|turis|lind|comendo|trânsito|trabalh|consert|café',
  jumps: '(pular|saltar) (d[aeo]|pel[ao])\\b|me jogar',
  means: 'comprimidos|remédios|corda|faca|lâmina|arma|pistola',
  hoards: 'junt|guard|acumul|escond',
  prepared: '(pront[oa]s?|(do lado|ao lado) da cama|na mesinha|na minha frente|na mão|guardad[oa]s?)\\b',
  hurtsSelf:
    '(se cortando|cortando-se|se corta|corta-se)(?! (no|na|com|sempre|ao))|autoles|automutil|se machuca(ndo)? de propósito|cortes nos (braços|pulsos)|(cortes|cicatrizes|marcas)… (braços?|pulsos?|coxas?)',
  urges:
    'vontade|medo de|pensamentos?|penso em|ideias?|impulso|não (consigo|me) (me )?(controlar|segurar|conter)|vou\\b|diz que (vai|quer)|ameaça',
  harmsOthers:
    '(matar|afogar|sufocar|sacudir|bater|enforcar|machucar|magoar|esfaquear|(fazer mal))( n?[ao])? ?(meu|minha|meus|o|a|os|seu|sua|ele|ela|bebé|bebê|alguém|todos|pessoas)\\b|(quero|vontade de)… (jogar|atirar|deitar) (el[ea]|o bebé|o bebê|meu|minha)|(matar|esfaquear|atirar)… (colegas|professor|escola|vizinhos|turma)',
  voices:
    '(ouço|oiço|ouve|escuto|ouvindo|escutando) vozes|(as|umas) vozes (me|que)|me (vigiam|perseguem|querem envenenar)|acha que é (deus|jesus)|(vizinhos?|gente|todos|alguém|governo)… (veneno|envenen|vigi|espion|persegu)|(bebé|bebê|filh[oa])… (diabo|demónio|demônio|possuíd)',
  depressed: 'deprimid|depressão|desesperad|chora o dia',
  wristCut: '(veias|pulsos?)… (cort(ei|ou|ado)|abri(u|ram))',
  actDone: 'se (enforcou|matou)|enforcou-se|tentou (se matar|matar-se|suicid)',
  locked: 'tranc(ou|ad[oa]) no (banheiro|quarto)|fechou-se na casa de banho',
  abused:
    'viol(aram|ada|ado|acao)\\b|estupr|abus(o|aram) sexual|assalto a mao armada|(tentando|quer|a tentar) (entrar|invadir)( \\w+)? casa|(arrombando|forçando) a porta|ladrão|assaltante|sequestr|me seguindo|(me|nos) (tranc|prend|fech)\\w*|(tranc|fech)\\w*-me|não me deixa sair|tentando (entrar|invadir)|a tentar (entrar|arrombar)|(escond|quebr)\\w*… (meu celular|meu telemóvel|meu telefone)|não (me|nos) deixa (sair|ir)',
};

/**
 * These name the quantity being reported and hold no numbers or limits. A reading such as '38,5 de
 * febre' matches fever here through 'febre', whereas the fever entry in WORDS also accepts the
 * figure: 38 is taken, then ',5' as the optional decimal. There '138' is refused because the
 * lookbehind forbids a digit before 38, and '385' because no word boundary follows the 8. A match
 * here does not prove a measurement: 'pulso' is also a wrist under limb in WORDS, and 'açúcar' may
 * be food. Glucose and sugar are separate keys, so clinical and household words stay
 * distinguishable.
 */
const MEASURES: MeasureWords = {
  pulse: 'pulso|batimentos|frequência cardíaca',
  oxygen: 'saturação|oxigênio|oxigénio',
  pressure: 'pressão',
  glucose: 'glicemia|glicose',
  sugar: 'açúcar',
  temperature: 'temperatura',
  fever: 'febre',
};

/**
 * Phrases saying the trouble has passed or help has been reached. A bare 'estou bem' does not
 * match: it needs 'já' directly before it or 'agora', 'outra vez' or 'de novo' directly after, so
 * 'já estou bem' and 'estou melhor agora' count while 'não estou bem' does not. Keep that
 * condition when adding forms, or a plain denial of being well could read as recovery. 'No
 * hospital' and 'ambulância chegou' count without any word about feeling better. 'Brincadeira'
 * also appears under jokes in WORDS, so one word can match both.
 */
const OVER =
  'já (estou|está|estamos) (bem|melhor)|(estou|está) (bem|melhor) (agora|outra vez|de novo)|já passou|falso alarme|no hospital|ambulância chegou|brincadeira';

/**
 * The 'spaced' setting fits how the patterns are written: multi-word entries contain literal
 * spaces and many rely on \b, so they need text with gaps between words. The type annotation
 * checks the key names and value types at compile time, but not the patterns' syntax or meaning.
 * The object holds references to WORDS and MEASURES rather than copies, and neither is frozen, so
 * a change made through this export would be seen by every importer.
 */
export const PORTUGUESE_DANGER: DangerHeard = {
  writing: 'spaced',
  words: WORDS,
  measures: MEASURES,
  over: OVER,
};
