import type { Writing } from '@/core/emergency/asTyped';

/** What a plan can be about, besides the body as a whole. */
export type WishMatter = 'sleep' | 'food' | 'mood' | 'movement';

/**
 * How a language asks for a plan. All are patterns in small letters, and each begins a word; endings may follow.
 * They are looked for between two marks of a sentence: `^` is where such a part begins. All languages are heard at once:
 * a word that means something else in another needs its neighbours, as "dort" and "gut" do.
 */
export type WishWords = {
  writing: Writing;
  /** Somebody is to make or change something. With these a number of days is enough. */
  makes: string;
  /** Somebody would like to have something. */
  wants: string;
  plan: string;
  /** Asks about plans, or wants one away. */
  wonders: string;
  /** What has plans that are not for one's health. */
  elsewhere: string;
  /** Behind a number. */
  units: readonly [day: string, week: string, month: string];
  /** Lengths in words, by their days. */
  lengths: Readonly<Record<3 | 5 | 7 | 10 | 14 | 21 | 30 | 60 | 90, string>>;
  matters: Readonly<Record<WishMatter, string>>;
  /** Less or more than before. */
  gentler: string;
  harder: string;
};

/** Chinese has its own rule in `detectPlanIntent`. */
export const WISH_WORDS = {
  en: {
    writing: 'spaced',
    makes:
      '(make|create|generate|build|design|draw up|write|prepare|put together|set up|work out|come up with|give|get me|arrange|organi[sz]e|adjust|adapt|change)\\b|(?<=^|please |you |me )plan (me|my|an?|our|the|\\d)',
    wants:
      "(like|want|need|love)( to have| to get)? (an?|some|another|the)\\b|(can|could|may) (i|we) (have|get) |help\\b|i'm looking for",
    plan: '(?<!(i|we|they) )plans?\\b|program(me)?\\b|schedule\\b|routine\\b(?! (check|blood|test|exam))|timetable|regimen|free time',
    wonders:
      '^(what|why|which|who|are|does|did|do (i|we|you))\\b|how (do|can|to|should|would|does)\\b|(my|the) plan (is|was|says)\\b|(explain|understand|cancel|delete|remove|stop|end|show|see|open)( me)?( my| the| this| a)? plan',
    elsewhere:
      'travel|trips?\\b|holiday|vacation|itinerary|flight|business|marketing|budget|financ|saving|retire|pension|insurance|phone|mobile|wedding|party|lesson|exams?\\b|study|school|floor|city|seating|escape|evacuat|project|career|tv\\b|computer|software|birthday',
    units: ['day(?!s? (ago|before))', 'week(?!s? ago)', 'month(?!s? ago)'],
    lengths: {
      3: 'three[ -]days?',
      5: 'five[ -]days?',
      7: '(a|one)[ -]week|seven[ -]days?',
      10: 'ten[ -]days?',
      14: 'two[ -]weeks?|fortnight',
      21: 'three[ -]weeks?',
      30: '(a|one)[ -]month',
      60: 'two[ -]months?',
      90: 'three[ -]months?',
    },
    matters: {
      sleep: 'sleep|slept|asleep|insomni|bedtime|awake',
      food: 'digest|indigest|stomach|tummy|belly|bowels?\\b|my gut|gut health|bloat|constipat|diet|eating|eat (better|well|health|less|more)|nutrition|meals?\\b|food',
      mood: 'stress|mood|anxi|worr(y|ied)|calm|relax|emotion|nervous|depress|burn ?out|feelings?\\b|mental',
      movement:
        'exercis|(get|be|stay|keep|feel) fit\\b|fitness|fitter|work ?outs?\\b|training|stretch|yoga|walking|running|jogging|muscle|strength|stronger|sports?\\b|move more|(?<!five )movement',
    },
    gentler:
      '(?<!too )(gentl|eas(y|ier)|light)|less\\b|fewer|slower|simpler|too (hard|much|many|difficult|tiring|heavy|long)',
    harder: 'harder|more\\b|tougher|stronger|too (easy|light|little|gentle|short)|not enough|intens',
  },
  de: {
    writing: 'german',
    makes:
      'mach(e|en|st|t)?( sie| du| ihr| bitte| mal| doch)* (mir|uns|daraus|eine?n?\\b|meine?n?\\b)|machen\\b|erstell|generier|gib |geben sie|schreib|entw[ie]rf|zusammenstell|stell[^ ]* (mir|uns)|vorbereit|pass(e|en sie)? |anpass|änder|organisier|plan(e|en sie)? (mir|uns|bitte|meine?|eine?|die|den)|planen\\b',
    wants:
      '(will|möchte|möchten|hätte|hätten|brauche?n?|wünsche?|suche|wollen|bräuchte)( (ich|wir|mir|uns|gerne?|bitte))* (eine?n?\\b|noch)|hilf|helfen|bitte eine?n?\\b',
    plan: '(?<!(ich|wir) )[^ ]*pl(an|äne|ans)\\b|[^ ]*programm\\b|[^ ]*routine\\b|tagesablauf|freie[^ ]* zeit|freizeit',
    wonders:
      '^(was|warum|wieso|wann|wo|wozu|welche[^ ]*|ist|sind|gibt)\\b|mein plan (ist|war)\\b|wie (mach|erstell|kann ich|geht|funktion)|(lösch|beend|stopp|zeig|erklär|versteh)[^ ]*( mir| sie| bitte)*( den| meinen| einen)? [^ ]*plan|[^ ]*plan (löschen|beenden|stoppen|zeigen|erklären|verstehen)',
    elsewhere:
      '[^ ]*(reise|urlaub|geschäft|business|sparpl|sparen|finanz|rente|versicher|hochzeit|stundenpl|baupl|flucht|stadt|lernpl|prüfung|projekt|marketing|handy|telefon|fahrpl|spielpl|umzug|party|geburtstag|fernseh|computer)',
    units: ['tag|tägig', 'woche|wöchig', 'monat'],
    lengths: {
      3: 'drei[ -]?(tag|tägig)',
      5: 'fünf[ -]?(tag|tägig)',
      7: 'eine?[ -]woche|sieben[ -]?(tag|tägig)',
      10: 'zehn[ -]?(tag|tägig)',
      14: 'zwei[ -]?(woche|wöchig)|vierzehn[ -]?(tag|tägig)',
      21: 'drei[ -]?(woche|wöchig)',
      30: 'einen?[ -]monat',
      60: 'zwei[ -]?monat',
      90: 'drei[ -]?monat',
    },
    matters: {
      sleep: '[^ ]*schl[aä]f|nachtruhe|[^ ]*durchschl',
      food: '[^ ]*(verdau|magen|darm|bauch|ernähr|diät|verstopf|blähung|sodbrenn|mahlzeit)|(gesund|gesünder|besser) essen|essgewohn',
      mood: '[^ ]*stress|stimmung|laune|angst|ängst|gelassen|entspann|nervös|grübel|traurig|innere ruhe|sorgen|gefühl|seelisch|psych',
      movement:
        '[^ ]*(sport|beweg|training|trainier|fitness|gymnast|übungen)|fit (werden|bleiben|sein)|(wieder|richtig|mich) fit\\b|fitter|laufen|joggen|yoga|muskel|ausdauer|dehn|spazier',
    },
    gentler:
      '(?<!zu )(sanft|leicht|einfach)|zu (viel|schwer|anstrengend|hart|schwierig|lang)|weniger|langsamer|schonend|ruhiger',
    harder: 'schwerer|härter|mehr\\b|intensiv|anspruchsvoll|stärker|zu (leicht|einfach|wenig|kurz|sanft)',
  },
  fr: {
    writing: 'spaced',
    makes:
      'fai(s|tes|re)\\b|prépar|crée|créer|génér|élabor|établi|conçoi|concevoir|propos|donne|compos|organis|planifi|adapt|ajust|modifi',
    wants:
      "(veux|voudrais|voudrions|aimerais|souhaite|souhaiterais|besoin|faut|faudrait)( avoir| bien)* (d')?(une?|des?)\\b|aide",
    plan: 'plans?\\b|programme|routine|planning|emploi du temps|temps libre',
    wonders:
      "^(qu'|que |quoi|quels? (est|sont)|pourquoi|quand |est-ce que (le|mon|ce)|c'est quoi)|mon plan (est|était)\\b|comment (faire|créer|établir|préparer|fonctionne|on )|(supprim|arrêt|expliqu|montr|compren|annul)[^ ]*( le| mon| ce| un)? plan",
    elsewhere:
      'voyage|vacances|séjour|itinéraire|affaires|business|financ|budget|épargne|retraite|mariage|de cours|révision|examen|métro|ville\\b|évacuation|marketing|forfait|téléphone|télé\\b|projet|carrière|anniversaire|ordinateur',
    units: ['jour', 'semaine', 'mois'],
    lengths: {
      3: 'trois jours',
      5: 'cinq jours',
      7: 'une semaine|sept jours',
      10: 'dix jours',
      14: 'deux semaines|quinze jours|quinzaine',
      21: 'trois semaines',
      30: 'un mois',
      60: 'deux mois',
      90: 'trois mois',
    },
    matters: {
      sleep: 'sommeil|dorm|dors\\b|endorm|insomni|nuits?\\b|me coucher',
      food: 'digér|digest|estomac|ventre|intestin|ballonn|constip|transit|aliment|nutrition|repas\\b|manger (mieux|sain|plus|équilibr)|mieux manger|régime',
      mood: 'stress|humeur|anxi|angoiss|émotion|détend|détente|relax|sérén|nerv|calme|triste|soucis|burn-?out|mental',
      movement:
        "sport|exercice|bouger|activité physique|gymnast|muscl|en forme|la forme|fitness|entraîn|m'entraîn|courir|marche|yoga|étirement|souplesse|mouvement",
    },
    gentler:
      '(?<!trop )(doux|douce|facile|simpl|léger|légèr)|moins|trop (dur|difficil|intens|lourd|fatigant|de |long)|allég|ralent',
    harder:
      'plus (de |dur|diffic|intens|fort|exigeant|long)|trop (facile|simpl|léger|peu|doux|court)|davantage|renforc|pas assez',
  },
  es: {
    writing: 'spaced',
    makes:
      'haz|haga|hacer|haces\\b|crea|genera|prepar|diseñ|elabor|organiza|planifi[cq]|planea|dame|deme|propon|arma(me)?\\b|ajust|adapt|cambi|modific',
    wants: '(quiero|quisiera|necesito|me gustaría|busco)( tener)? (una?|otro|otra)\\b|ayud',
    plan: 'plan(es)?\\b|programa|rutina|horario|calendario|tiempo libre',
    wonders:
      '^¿?(qué (es|son|significa|hace|dice)|por qué|cuándo|cuál|es (el|un|mi))|mi plan (es|era)\\b|cómo (hago|hacer|puedo hacer|se |funciona)|(borr|elimin|cancel|explic|muestr|muéstr|entend|quit)[^ ]*( el| mi| un| este)? plan',
    elsewhere:
      'viaj|vacaciones|negocio|financ|ahorro|presupuesto|jubilaci|boda|de estudio|estudiar|exámen|examen|de clase|marketing|móvil|teléfono|ciudad|evacuaci|proyecto|itinerario|cumplean|tele\\b|televis|ordenador',
    units: ['día', 'semana', 'mes'],
    lengths: {
      3: 'tres días',
      5: 'cinco días',
      7: 'una semana|siete días|semanal',
      10: 'diez días',
      14: 'dos semanas|quince días|quincena',
      21: 'tres semanas',
      30: 'un mes|mensual',
      60: 'dos meses',
      90: 'tres meses',
    },
    matters: {
      sleep: 'duerm|dorm|sueño|insomn|descansar (mejor|bien)',
      food: 'digesti|digerir|estómago|barriga|tripa|intestin|estreñ|aliment|dieta|comer (mejor|sano|bien)|comidas?\\b|nutrici|hinchaz|gases',
      mood: 'estrés|ansiedad|ansios|ánimo|humor\\b|calma|nervios|relaj|triste|emocion|preocupa|agobi',
      movement:
        'ejercicio|deporte|moverme|movimiento|entren|en forma|gimnas|yoga|caminar|correr|estira|múscul|fuerza',
    },
    gentler:
      '(?<!demasiado |muy |muito )(suave|fácil|ligero|sencill|tranquil)|menos|(demasiado|muy) (difícil|duro|intens|pesad|cansad|largo)|despacio|demasiad[oa]s?$',
    harder:
      'más (difícil|intens|fuerte|exigente|duro|largo|ejercicio|cosas)|(demasiado|muy) (fácil|suave|ligero|poco|corto)|no basta|aument',
  },
  pt: {
    writing: 'spaced',
    makes:
      'faça|fazer|faz(?! (\\d|uma? (semana|mês)|dois|duas|três|tempo))|crie|cria|criar|gera|gere|gerar|prepar|elabor|organiz|plane[ij]?[ae]|dá-me|dê-me|me dê|monte|monta|propon|ajust|adapt|mude|muda|alter',
    wants: '(quero|queria|gostaria|preciso|procuro)( de)?( ter)? (uma?|outro|outra)\\b|ajud',
    plan: 'planos?\\b|programa|rotina|horário|cronograma|tempo livre',
    wonders:
      '^(o que|que (é|significa)|por ?que|porquê|quando|qual|é (o|um))|meu plano (é|era)\\b|como (faço|fazer|posso fazer|se |funciona)|(apag|elimin|cancel|expli|mostr|entend|remov)[^ ]*( o| meu| um| este)* plano',
    elsewhere:
      'viagem|viagens|viajar|férias|negócio|financ|poupança|orçamento|reforma\\b|aposentadoria|casamento|de estudo|estudar|exame|prova|de aula|marketing|telemóvel|celular|telefone|cidade|evacuação|projeto|carreira|roteiro|aniversário|computador',
    units: ['dia', 'semana', 'mês|meses'],
    lengths: {
      3: 'três dias',
      5: 'cinco dias',
      7: 'uma semana|sete dias|semanal',
      10: 'dez dias',
      14: 'duas semanas|quinze dias|quinzena',
      21: 'três semanas',
      30: 'um mês|mensal',
      60: 'dois meses',
      90: 'três meses',
    },
    matters: {
      sleep: 'sono\\b|dorm|durm|insón|insôn',
      food: 'digest|digerir|estômago|barriga|intestin|prisão de ventre|aliment|dieta|comer (melhor|bem|saud)|refeiç|nutriç|inchaço|azia',
      mood: 'stress|estress|humor\\b|ansie|ansios|emoç|emocion|calma|nervos|relax|triste|preocupaç',
      movement:
        'exercíci|desporto|esporte|mexer|movimento\\b|treino|treinar|em forma|ginást|ioga|caminha|correr|alonga|múscul|força',
    },
    gentler:
      '(?<!demasiado |muy |muito )(leve|suave|fácil|simples|calmo)|menos|(demasiado|muito) (difíc|pesad|intens|cansativ|puxad|longo)|devagar|demais',
    harder:
      'mais (difíc|intens|forte|exigente|puxad|longo|exercíci|coisas)|(demasiado|muito) (fácil|leve|suave|pouco|curto)|não chega|aument',
  },
  ru: {
    writing: 'spaced',
    makes:
      'состав|сдела(й|ть|ешь|ете|ем)|созда|сгенерир|подготов|разработ|напиш|дай|придума|распиш|распланир|спланир|запланир|организу|измен|скорректир|подстро|поменя|адаптир',
    wants: 'хочу|хотел|хотелось|нужен|нужна|нужно|помог|помож',
    plan: 'план(?!ет|шет|к)|программ|расписани|график|режим|распоряд|свободн[^ ]* время',
    wonders:
      '^(что|почему|зачем|когда|какой|какая|где|есть ли)(?!\\p{L})|как (сделать|составить|мне|создать|работает)|(удал|отмен|покаж|объясн|останов|убер|убрать)[^ ]*( [^ ]+)? план',
    elsewhere:
      'поездк|путешеств|отпуск|бизнес|финанс|бюджет|свадьб|урок|экзамен|уч[её]б|маркетинг|тариф|телефон|город|эвакуац|проект|карьер|ремонт|маршрут|телевиз|компьютер',
    units: ['д(ень|ня|ней|нев)|сут', 'недел', 'месяц'],
    lengths: {
      3: 'три дня|тр[её]хднев',
      5: 'пять дней|пятиднев',
      7: 'неделю|недельн|семь дней',
      10: 'десять дней',
      14: 'две недели|двухнедел',
      21: 'три недели|тр[её]хнедел',
      30: 'месяц(?!а|ев)',
      60: 'два месяца|двухмесяч',
      90: 'три месяца|тр[её]хмесяч',
    },
    matters: {
      sleep: 'сон|сна(?!\\p{L})|сну(?!\\p{L})|спать|сплю|спит|высып|засып|засн|бессонн|усн',
      food: 'пищевар|желуд|живот|кишечн|питани|питать|диет|запор|изжог|вздут|еда(?!\\p{L})|еды(?!\\p{L})|жкт',
      mood: 'стресс|настроен|тревог|тревож|эмоци|нерв|успоко|спокойств|расслаб|груст|депресс|пережива|выгора',
      movement:
        'спорт|упражнен|зарядк|трениров|физкульт|физическ|двигат|(?<!пять )движен|бег(?!\\p{L})|бегать|йог|растяжк|фитнес|мышц|ходьб',
    },
    gentler:
      '(?<!слишком )(легк|прост|мягк)|л[её]гче|полегче|проще|попроще|мягче|помягче|меньше|поменьше|щадящ|слишком (сложн|тяж|трудн|много|интенсивн|долг)|тяжело|трудно|медленн|спокойнее',
    harder:
      'сложнее|посложнее|тяжелее|труднее|больше|побольше|интенсивн|усил|слишком (л[её]гк|прост|мало|коротк)|мало|ж[её]стче',
  },
  ar: {
    writing: 'arabic',
    makes:
      'اعمل( لي| لنا|ي لي)|اصنع|أنشئ|أعد|جهز|حضر لي|ضع لي|ضع|صمم|اكتب|أعطني|أعطيني|رتب|نظم|خطط لي|عدل|غير خط|سو لي|سوي لي|إعداد|إنشاء|عمل خط',
    wants: 'أريد|أحتاج|أود|أرغب|ساعد|بدي|عايز|أبغى|ممكن',
    plan: 'خطة|خطت|خطط|برنامج|برامج|جدول|روتين|وقت فراغ',
    wonders:
      '^(ما (هي|هو|معنى|فائدة)|ماذا|لماذا|متى|أين|هل (هذه|الخطة|خطتي))(?!\\p{L})|كيف (أعمل|أضع|أنشئ|أصنع|أعد|تعمل)|(احذف|ألغ|أوقف|اشرح|أرني|حذف|إلغاء|إيقاف)[^ ]*( لي)?( هذه)? خط',
    elsewhere:
      'سفر|رحلة|رحلت|إجازة|عطلة|أعمال|تجاري|مالي|ميزانية|ادخار|تقاعد|زفاف|زواج|دراس|امتحان|تسويق|هاتف|جوال|مدينة|إخلاء|مشروع|حاسوب|كمبيوتر|تلفز',
    units: ['يوم|أيام', 'أسبوع|أسابيع', 'شهر|أشهر|شهور'],
    lengths: {
      3: 'ثلاثة أيام|ثلاث أيام',
      5: 'خمسة أيام|خمس أيام',
      7: 'أسبوع(?!ي?ن|ان)|سبعة أيام|سبع أيام',
      10: 'عشرة أيام|عشر أيام',
      14: 'أسبوعين|أسبوعان',
      21: 'ثلاثة أسابيع|ثلاث أسابيع',
      30: 'شهر(?!ين|ان)',
      60: 'شهرين|شهران',
      90: 'ثلاثة أشهر|ثلاث أشهر|ثلاثة شهور',
    },
    matters: {
      sleep: 'نوم|نومي|أنام|نام|أرق(?!\\p{L})|سهر|أستيقظ',
      food: 'هضم|هضمي|معدة|معدت|بطن|أمعاء|قولون|تغذية|غذاء|غذائي|أكل صحي|طعام|إمساك|انتفاخ|حمية|رجيم|وجبات',
      mood: 'توتر|ضغوط|مزاج|قلق|نفسيت|(ضغط|صحة|حالة) نفسي|اكتئاب|حزن|أعصاب|عصبي|استرخاء|هدوء|مشاعر',
      movement: 'رياضة|رياضي|تمارين|تمرين|حركة|مشي|لياقة|يوغا|يوجا|جري|عضلات|تدريب',
    },
    gentler: 'أخف|أسهل|ألطف|أهدأ|أقل|خفف|أبسط|أكثر (هدوء|لطف|سهول)|صعب|متعب|مرهق|كثيرة? علي',
    harder: 'أصعب|أقوى|أكثر|أشد|زد|زيد|سهل|غير كاف|لا يكفي|مكثف',
  },
  ja: {
    writing: 'together',
    makes:
      '作って|作成|つくって|作れ|作り(たい|ましょう)|生成|立てて|たてて|組んで|考えて|提案して|用意して|調整して|変えて|変更して|計画して',
    wants: 'ください|下さい|ちょうだい|お願い|欲しい|ほしい|教えて|たい',
    plan: 'プラン(?!タ|ク)|計画|メニュー|プログラム|スケジュール|予定表|日程|ルーティン|空き時間',
    wonders:
      'とは|って(何|なに)|(何|なん)です|なぜ|どうやって|作り方|立て方|(プラン|計画)を?(削除|消|取り消|解除|中止|やめ|止め|見せ|説明)',
    elsewhere:
      '旅行|旅程|休暇|事業|ビジネス|経営|資金|貯金|貯蓄|保険|老後|結婚|勉強|学習|試験|授業|マーケティング|携帯|スマホ|料金|都市|避難|プロジェクト|引っ?越|テレビ|パソコン|誕生日',
    units: ['日(?!前|目|頃|ごろ|曜|から|付)', '週(?!前|目|間前)', '[かヶカケ]月(?!前)'],
    lengths: {
      3: '三日',
      5: '五日',
      7: '一週間|七日',
      10: '十日',
      14: '二週間',
      21: '三週間',
      30: '一[かヶカケ]月|ひと月',
      60: '二[かヶカケ]月',
      90: '三[かヶカケ]月',
    },
    matters: {
      sleep: '眠|睡|寝(?!室)|ねむ|ねれ',
      food: '胃|腸|消化|食事|食生活|食習慣|食べ過ぎ|お腹|おなか|便秘|栄養|ダイエット|もたれ',
      mood: 'ストレス|気分|気持ち|いらいら|イライラ|不安|心[のをがも配]|こころ|メンタル|落ち込|リラックス|緊張|感情|憂鬱|うつ',
      movement:
        '運動|体操|筋トレ|筋力|ストレッチ|ヨガ|トレーニング|ウォーキング|散歩|ジョギング|体力|フィットネス|[体身]を動か|太極拳',
    },
    gentler:
      '優し|やさし|軽(く|め|い)|楽に|ゆる|減らし|少な(め|く)|簡単に|きつ(い|すぎ)|つらい|辛い|大変|無理|ゆっくり|控えめ|難し(い|すぎ)|多すぎ',
    harder: '強(く|め)|ハード|増や|多め|もっと|きつく|難しく|物足り|レベルを上|簡単すぎ|軽すぎ',
  },
  ko: {
    writing: 'spaced',
    makes:
      '만들|만드|짜 ?(줘|주|봐)|세워|생성|작성|설계해|제안해|추천해|준비해|조정|바꿔|변경해|[가-힣]*계획해|구성해',
    wants: '주세요|줘|부탁|필요|원해|원합|받고 싶|도와',
    plan: '[가-힣]*(계획|플랜|프로그램|일정|루틴|스케줄|시간표|식단)|(빈|여유|자유) ?시간',
    wonders:
      '[가-힣]*(계획|플랜)(이란| ?(이|은) ?(뭐|무엇))|왜 |어떻게 (만들|세우|짜)|[가-힣]*(계획|플랜|일정)(을|를)? ?(삭제|취소|지워|보여|설명|중단|그만)',
    elsewhere:
      '여행|휴가|사업|비즈니스|마케팅|재무|예산|저축|연금|노후|보험|결혼|공부|학습|시험|수업|휴대폰|요금|도시|대피|프로젝트|컴퓨터|생일|tv',
    units: ['일(?! ?전|째|부터)', '주(?!년| ?전|째)', '(개월|달)(?! ?전)'],
    lengths: {
      3: '사흘|삼일',
      5: '닷새|오일',
      7: '일주일|한 ?주',
      10: '열흘|십일',
      14: '두 ?주|이주일|보름',
      21: '(세|삼) ?주',
      30: '한 ?달',
      60: '(두|이) ?(달|개월)',
      90: '(세|석|삼) ?(달|개월)',
    },
    matters: {
      sleep: '[가-힣]*수면|잠(?!깐|시)|숙면|꿀잠|불면|(잘|못) ?자',
      food: '[가-힣]*(소화|다이어트)|위장|위가|장 ?건강|배가|속이|식단|식사|식습관|변비|더부룩|음식|영양',
      mood: '스트레스|기분|감정|마음|불안|우울|긴장|짜증|걱정|정서|멘탈|편안',
      movement: '[가-힣]*운동|체조|스트레칭|요가|근력|근육|체력|걷기|산책|달리기|헬스|피트니스|몸을 움직',
    },
    gentler:
      '(?<!너무 )(쉽|쉬운|쉬워|가볍|가벼|부드|편하|간단)|줄여|줄이|적게|덜(?= )|천천히|너무 (힘|어려|어렵|많|빡|길)|힘들|무리|약하게',
    harder: '강하게|세게|어렵게|더(?= )|늘려|늘리|많이|강도|빡세|부족|너무 (쉽|쉬|적|가벼|가볍|짧)',
  },
  th: {
    writing: 'together',
    makes: 'ทำ(แผน|ตาราง|โปรแกรม|ให้)|สร้าง|จัด(?!การ)|ออกแบบ|วางแผน|เขียน|เตรียม|เสนอ|ปรับ|เปลี่ยน',
    wants: 'ขอ(?!ง)|อยากได้|อยากมี|ต้องการ|ช่วย',
    plan: 'แผน(?!ก|ที่($| |กรุง|เมือง|ประเทศ|โลก|ทาง))|ตาราง|โปรแกรม|กำหนดการ|กิจวัตร|เวลาว่าง',
    wonders: 'คืออะไร|หมายถึง|หมายความ|ทำไม|(วิธี|ยังไง|อย่างไร)(ทำ|วาง|สร้าง|จัด)|(ลบ|ยกเลิก|หยุด|ดู|แสดง|อธิบาย)แผน',
    elsewhere:
      'เที่ยว|เดินทาง|ธุรกิจ|การตลาด|การเงิน|งบ|ออมเงิน|เกษียณ|ประกัน|แต่งงาน|เรียน|สอบ(?!ถาม)|โทรศัพท์|มือถือ|อพยพ|โครงการ|คอมพิวเตอร์|ทีวี|วันเกิด',
    units: ['วัน(?!ก่อน|ที่|แล้ว)', 'สัปดาห์|อาทิตย์', 'เดือน'],
    lengths: {
      3: 'สามวัน',
      5: 'ห้าวัน',
      7: '(หนึ่ง)(สัปดาห์|อาทิตย์)|(สัปดาห์|อาทิตย์)เดียว|เจ็ดวัน',
      10: 'สิบวัน',
      14: 'สอง(สัปดาห์|อาทิตย์)',
      21: 'สาม(สัปดาห์|อาทิตย์)',
      30: 'หนึ่งเดือน|เดือนเดียว',
      60: 'สองเดือน',
      90: 'สามเดือน',
    },
    matters: {
      sleep: 'นอน|หลับ',
      food: 'ย่อย|กระเพาะ|ท้อง(?!ถิ่น|ฟ้า|ทะเล)|ลำไส้|อาหาร|โภชนาการ|ขับถ่าย|มื้อ|ไดเอท',
      mood: 'เครียด|อารมณ์|กังวล|จิตใจ|สบายใจ|ใจเย็น|เศร้า|ผ่อนคลาย|หงุดหงิด|ความสงบ',
      movement: 'ออกกำลัง|ขยับ|โยคะ|ยืดเหยียด|เดินเร็ว|วิ่ง|ฟิต|กล้ามเนื้อ|แข็งแรง|กีฬา|เคลื่อนไหว',
    },
    gentler: '(เบา|ง่าย|น้อย)(?!ไป|เกิน)|อ่อนโยน|นุ่มนวล|ลด|ช้าลง|(หนัก|ยาก|เหนื่อย|มาก|เยอะ|นาน)(ไป|เกิน)',
    harder: '(หนัก|ยาก|มาก)(ขึ้น|กว่า)|เข้มข้น|เพิ่ม|ท้าทาย|(ง่าย|เบา|น้อย)(ไป|เกิน)',
  },
  vi: {
    writing: 'vietnamese',
    makes:
      'lập|tạo|soạn|làm (cho|giúp|một|hộ)|thiết kế|xây dựng|lên (cho|kế|một|lịch)|viết|đưa ra|sắp xếp|xếp|điều chỉnh|chỉnh|thay đổi|đổi|cho (tôi|mình|em)',
    wants: 'muốn|cần|giúp|xin',
    plan: 'kế hoạch|lịch trình|chương trình|thời gian biểu|lộ trình|thực đơn|lịch (tập|ăn|ngủ|sinh hoạt)|thời gian rảnh',
    wonders:
      'là gì|tại sao|vì sao|(cách|làm sao để|làm thế nào để) (lập|làm|tạo)|(xóa|xoá|hủy|huỷ|dừng|xem|giải thích)( cái| bản)? kế hoạch',
    elsewhere:
      'du lịch|chuyến đi|nghỉ mát|kinh doanh|tài chính|tiết kiệm|ngân sách|nghỉ hưu|bảo hiểm|đám cưới|học tập|học bài|học tiếng|ôn thi|marketing|điện thoại|thành phố|sơ tán|dự án|máy tính|sinh nhật',
    units: ['ngày(?! (trước|nay))', 'tuần(?! (trước|nay))', 'tháng(?! (trước|nay))'],
    lengths: {
      3: 'ba ngày',
      5: 'năm ngày',
      7: 'một tuần|bảy ngày',
      10: 'mười ngày',
      14: 'hai tuần',
      21: 'ba tuần',
      30: 'một tháng',
      60: 'hai tháng',
      90: 'ba tháng',
    },
    matters: {
      sleep: 'ngủ|mất ngủ|giấc',
      food: 'tiêu hóa|tiêu hoá|dạ dày|bao tử|bụng|đường ruột|ăn uống|dinh dưỡng|táo bón|chế độ ăn|bữa ăn|đầy hơi',
      mood: 'căng thẳng|tâm trạng|lo âu|lo lắng|cảm xúc|buồn bã|thư giãn|tinh thần|áp lực',
      movement: 'vận động|tập luyện|thể dục|thể thao|chạy bộ|đi bộ|cơ bắp|giãn cơ|thể lực|rèn luyện',
    },
    gentler: 'nhẹ|(dễ|ít|đơn giản) (hơn|thôi|lại)|giảm|chậm (lại|hơn)|quá (khó|nặng|nhiều|mệt|sức|dài)|bớt',
    harder: '(nặng|khó|nhiều|mạnh) (hơn|lên)|tăng|quá (dễ|nhẹ|ít|ngắn)|thêm (nữa|bài|một)',
  },
  id: {
    writing: 'spaced',
    makes:
      'buat|bikin|susun|siapkan|rancang|atur|jadwalkan|rencanakan|sesuaikan|ubah|ganti|berikan|beri saya',
    wants: 'ingin|mau\\b|butuh|perlu|minta|bantu|tolong|pengen',
    plan: 'rencana\\b|program|jadwal\\b|rutinitas|waktu luang',
    wonders:
      '^(apa|mengapa|kenapa|kapan|siapa)\\b|(apa itu|cara (membuat|menyusun|bikin))|(hapus|batalkan|hentikan|lihat|jelaskan|tampilkan|tunjukkan)( saya)? (rencana|program|jadwal)',
    elsewhere:
      'liburan|perjalanan|wisata|jalan-jalan|bisnis|usaha|keuangan|tabungan|anggaran|pensiun|asuransi|pernikahan|belajar|ujian|pelajaran|pemasaran|ponsel|kota\\b|evakuasi|proyek|komputer|ulang tahun',
    units: ['hari(?! (lalu|yang))', 'minggu(?! (lalu|yang))', 'bulan(?! (lalu|yang))'],
    lengths: {
      3: 'tiga hari',
      5: 'lima hari',
      7: 'seminggu|satu minggu|tujuh hari',
      10: 'sepuluh hari',
      14: 'dua minggu',
      21: 'tiga minggu',
      30: 'sebulan|satu bulan',
      60: 'dua bulan',
      90: 'tiga bulan',
    },
    matters: {
      sleep: 'tidur|insomnia|begadang',
      food: 'pencernaan|perut|lambung|usus|pola makan|makan(an)? (sehat|lebih)|gizi|nutrisi|sembelit|maag|kembung',
      mood: 'stres\\b|suasana hati|cemas|kecemasan|emosi\\b|tenang|santai|rileks|sedih|gelisah',
      movement: 'olahraga|gerakan|bergerak|latihan|senam|jalan kaki|kebugaran|bugar|otot|peregangan|fisik',
    },
    gentler:
      '(?<!terlalu )(ringan|mudah|lembut|gampang|santai|sederhana)|kurangi|lebih sedikit|pelan|terlalu (berat|sulit|banyak|susah|melelahkan|lama)',
    harder:
      'lebih (berat|banyak|sulit|kuat|intens)|tambah|tingkatkan|terlalu (ringan|mudah|sedikit|gampang)|kurang (berat|menantang)',
  },
} as const satisfies Readonly<Record<string, WishWords>>;
