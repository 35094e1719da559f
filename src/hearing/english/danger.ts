/*
 * Supplies the English side of a danger vocabulary as regular expression source text, keyed by the
 * word names shared with the Chinese side. Two small helpers build the wordings for being unable
 * to do something and for not doing it, allowing up to four words before the verb, so "can't
 * really hear" is caught like "can't hear". The table calls them while it is being built, so they
 * must stay declared above it. Nothing is compiled or matched here. Entries are lower case with
 * bare alternatives at the top level, so a caller must handle letter case and group an entry
 * before joining it to other text.
 */
import type { WordName } from '../chinese/danger';

/** "can't walk", "is unable to get up", "barely speaks". */
const unable = (verbs: string) =>
  `(can'?t|cannot|can not|could ?n'?t|unable to|(not|\\w+n't|never) (been )?able to|struggl\\w* to|barely|hardly|no longer|not) (\\w+ ){0,4}(${verbs})`;
/** "she isn't waking up" */
const not = (verbs: string) =>
  `(not|\\w+n't|(can|wo|is|does|did|has|have|was)nt|never|stopped|stops) (\\w+ ){0,4}(${verbs})`;

/** The same vocabularies in English, each word from its beginning. Who lacks one here says it with the others. */
export const ENGLISH_WORDS: Partial<Record<WordName, string>> = {
  child:
    'bab(y|ies)|newborn|infant|toddler|child|kids?\\b|sons?\\b|daughter|grandson|grandkid|little (one|boy|girl)|boy|girl(?!friend)|([1-9]|1[0-2])[ -]?(years?|yrs?|yo)\\b|niece|nephew',
  baby: 'baby|newborn|infant|(weeks?|months?)[ -]old',
  underThreeMonths:
    'newborn|(?<!\\d)([1-9]|1[0-2])[ -]?(weeks?|wks?)[ -]?old|[12][ -]?months?[ -]?old|(\\d+|few) days?[ -]old|(one|two|three|four|five|six|seven|eight|nine|ten)[ -]weeks?[ -]old|(one|two)[ -]months?[ -]old',
  old: 'grand(ma|pa|mother|father|dad)|gran\\b|nan\\b|nana|elderly|old (man|woman|lady)|[6-9]\\d[ -]?(years?|yo)',
  afterBirth:
    'had (a|the|her|our|my) baby|delivered|had (the|her|our|my) baby|after (giving birth|birth|delivery|the birth)|gave birth|postpartum|c-section|just had a baby|miscarr|abortion',
  attacker:
    'husband|boyfriend|wife|girlfriend|partner|ex\\b|he\\b|she\\b|man\\b|guy|someone|somebody|stepdad|stepfather|uncle|brother|they',
  sudden: 'sudden|just\\b|out of nowhere|all at once|right now|woke up|today|now\\b',
  longTime:
    'for (a|the) (whole|full|entire) (day|night)|for (almost |over )?(a|one) day|whole (day|night)|for (over |about |almost )?(an hour|half an hour|hours|\\d+)|for (a|one|two|three|\\d+) days?|all day|since (yesterday|last night|this morning|monday|\\d)|\\d+ (minutes|mins|hours|hrs|days)|for (hours|days)|(an|half an|one|two|three) hours?|all (night|day)|since yesterday',
  head: 'head(?! of|phone|line|s? up)|skull|forehead|temple',
  eye: 'eyes?\\b|eyeball',
  face: 'forehead|chin\\b|eyebrow|face|mouth|lips?\\b|cheek|ears?\\b|nose',
  throat: 'airway|throat|tongue|windpipe|swallow',
  tongue: 'tongue|lips?\\b',
  neck: 'neck(?!lace)',
  chest: 'left breast|breastbone|ribs|chest|heart(?!burn|break|rate| rate)|sternum',
  belly: 'stomach|belly|abdom\\w+|tummy|guts?\\b',
  back: 'back (pain|hurts)|lower back|upper back|spine|shoulder blades|my back',
  limb: 'palm|heel|elbow|chin|forearm|arms?\\b|legs?\\b|hands?\\b|foot|feet|wrists?|ankles?|knees?|calf|thigh|shoulder|limbs?\\b|hip',
  finger: 'fingers?|thumb|toes?\\b',
  oneSide: 'left|right(?! now)|one (side|arm|leg|eye)|half',
  allOver: 'all over|whole body|everywhere|entire',
  groin: 'scrot\\w+|testes|ball sack|testic\\w+|balls\\b|scrotum|penis|groin',
  spreads: 'left arm|down (my|his|her) arm|jaw|shoulder|between (my|his|her) shoulder',
  chestPain:
    'chest (pain|hurts|is hurting|aches|is killing)|(pain|hurts|ache|pressure|tightness|squeezing) (\\w+ )?(in|on|across|behind) (my |his |her |the )?(\\w+ )?(chest|breastbone|heart)\\b|heart (hurts|pain)|angina',
  pain: 'burning pain|stabbing|agony|crushing|squeezing|burst|kills me|kill me|pain|hurt|\\w*aches?|aching|sore|killing (me|him|her)|pounding|throbbing|cramp',
  severe:
    "lot of pain|in agony|at all|very painful|really hurts|so much|like hell|very much|really bad|severe|unbearable|excruciating|terribl|horribl|so bad|very bad|worst|extreme|agony|intense|awful|screaming|can'?t stand|crying|really painful|badly",
  tearing: 'like thunder|explod(e|es|ed|ing)\\b|tearing|ripping|thunderclap|explod|split',
  neverSo: 'like never before|never felt|worst|never had|of my life',
  pressed: '(clutch|hold|grabb)\\w* (his|her|my) chest|elephant|crush|brick|weight on|squeez|vise|heavy',
  tight:
    'holding (his|her|my)|grabbing|tight|pressure|squeez|crush|heavy|heaviness|elephant|clutch|burning|uncomfortable|weird|funny|flutter|(rock|stone|brick) on',
  numb:
    "lost (all )?(feeling|sensation)|can't feel (my|his|her)|numb|tingl|no feeling|pins and needles|" +
    unable('feel'),
  dizzy:
    'unsteady|about to (faint|collapse|fall)|dizz|lightheaded|light-headed|faint|pass(ing)? out|black(ing)? out|woozy|vertigo|spinning|going black',
  sick: 'nause|sick|queasy|headaches?|unwell',
  writhes:
    "can't stand (the pain|it)|crying in pain|doubled over|rolling on the floor|screaming in pain|writh|curled up|" +
    unable('stand up straight|stand straight'),
  sweat: 'sweat|clammy',
  pale: '(looks?|is|turned|went) (very |so |really )?(white|gray|grey|yellowish)|no color|pale|white as|gr[ae]y|ashen|ghost',
  blue: '(leg|foot|hand|arm|toe)s?( is| are| looks?)? (\\w+ )?(blue|purple)|(turn\\w*|going|gone|went|lips?|face|fingers?|fingertips|toes|nails|skin|baby is|he|she)(.s)?( is| are| look\\w*)? (\\w+ )?(blue|purple)(?! eyes)|blue lips\\b',
  cold: 'feels? (\\w+ )?cold|ice cold|stone cold|cold and|cold skin|freezing',
  swells:
    'lump|huge|twice the size|swell|swollen|puff|bloat|bulging|closing|(getting|gets|keeps getting) (bigger|larger|thicker)',
  black: 'black|tarry|tar\\b|coffee ground',
  weak: `(doesn't|won't|don't|stopped) (work|move)\\w*|can't (lift|raise|move|feel)|(hand|arm|leg|foot|side) (\\w+ )?(doesn't|does not|won't|isn't|not|stopped) (work|mov)\\w*|no strength|went limp|gave out|giving out|dead weight|useless|weak|limp\\b|floppy|paraly|collaps|${unable('move|lift|raise|hold|grip|use|grab|bend|feel')}`,
  stands: `${unable('walk|stand|get up|move|sit up|put weight|get out')}|stuck on the floor`,
  drops: 'drop(s|ped|ping)? (everything|things|stuff)|drop(s|ped|ping) (things|\\w+ (cup|fork|spoon|glass))',
  crooked:
    'looks? (strange|weird|funny|off)|(has )?dropped|on one side|pulling to|droop|crooked|sagging|lopsided|uneven|frozen',
  speech: `speech is|(her|his|my) speech (is|was|got|sounds)|can't find (the |her |his |my )?words|words (are|come out)|words (are|come|came|don't)|speech (is|was|has|got|sounds?|problems?)|strange speech|sounds drunk|not talking right|talks? (funny|weird|strange)|slur|garbl|gibberish|${unable('talk|speak|find words|say|get words')}|talking funny|mumbl|makes no sense`,
  sight: `sees? double|can't look at|(eyesight|vision|eyes?) (\\w+ )?(went|got|is|are|suddenly)? ?(blurr\\w+|dark|dim|gone)|see double|went (dark|black|blind)|everything (is|went) (black|dark|blurry)|lost (vision|sight)|see (well|anything|out of)|${unable('see')}|blind|double vision|seeing double|vision|curtain|lost (my |his |her )?sight`,
  hearing: `${unable('hear')}|deaf`,
  staggers:
    "(walks?|walking) (like|funny|crooked|into)|lost his balance|lost her balance|balance and|(keep|lost|lose) (my|his|her) balance|can't balance|stagger|off balance|lost (\\w+ )?balance|veer|room is spinning|wobbl",
  drools: 'drool',
  swallowsBadly: `${unable('swallow')}|painful to swallow`,
  incontinent:
    "can't feel (my|his|her) (groin|crotch|genitals|butt)|control (my|his|her) (pee|bladder|bowels?|poop)|(peed|soiled|pooped) (him|her|my)self|numb between|wet (him|her|my)self|lost control of (my|his|her) (bladder|bowel)|" +
    unable('control my (bladder|bowel)|hold my (pee|urine)'),
  noResponse: `(won't|can't|doesn't|isn't|not) (\\w+ )?(wake|waking|respond|responding|react|answer)\\w*|(won't|can't|not) open (his|her) eyes|knocked out|out cold|unconscious|(still )?not awake|isn't awake|lifeless|no response|non-?responsive|won't open (his|her) eyes|can't (be )?w[ao]k\\w+|unresponsive|passed out|(in|into|em|en|le) (a )?(deep )?coma|${not('w[ao]k\\w+|respond\\w*|react\\w*|answer\\w*|moving|move\\b')}|hard to wake`,
  noBreath: `(no|not|\\w+n't|without|lost) (\\w+ ){0,3}(pulse|heartbeat)|(no|not|n't|without|lost|find|feel) (\\w+ ){0,3}(pulse|heartbeat)|(not|isn't|aren't|isnt|wasn't|stopped|stops|no longer) (\\w+ ){0,2}breathing|(doesn't|does not|won't) breathe|no pulse|cardiac arrest|heart stopped|cpr|no heartbeat|stone dead|dying\\b`,
  faints:
    '(faint|collaps|pass|black)(ed|ing|es)? out|fainted|fainting|slumped|went limp|dropped down|found (him|her|them|my \\w+) (\\w+ )?(unconscious|on the|lying)|on the (\\w+ )?floor|went down (hard|and)|(dropped|fell|hit) (to )?the (floor|ground)|on the (floor|ground)|faint(ed|s)\\b|collaps|blacked out|keeled over|lying on the (floor|ground|sidewalk|street|road|pavement)|passed out|on the floor and|black(s|ed)? out|black out',
  confused:
    "pupil is (bigger|larger|huge)|acting (drunk|strange|weird|odd|funny)|nonsense|(not|\\w+n't) (\\w+ )?making (any |much )?sense|pupil|same question|repeating (him|her)self|doesn't remember|can't remember|no idea where|confus|disorient|delirious|hallucinat|not making (any )?sense|talking nonsense|(doesn'?t|does not|didn'?t|not) (know|recogni[sz]e) (where|who|what|me|us|his|her)|seeing things|acting (strange|weird)|out of it",
  sleepy:
    "keeps? (nodding|dozing) off|doesn't want to play|barely moves|sleeping all|sleeps all|sleep all|can't stay awake|barely awake|very tired|sleepy|drowsy|lethargic|floppy|limp\\b|listless|keeps (falling asleep|sleeping)|wants to sleep|exhausted|sluggish",
  breathing: 'breath|air\\b|inhal|exhal|lungs|ribs',
  hard: `(sink|suck|draw|pull|cav)\\w* in|breath\\w* (\\w+ )?(sounds?|is|seems?|looks?|gets?) (\\w+ )?(strange|weird|funny|wrong|noisy|off|bad|heavy)|breathing (is )?getting worse|(pull|cav)\\w* in|fight\\w* (for|to) breathe?|can't (inhale|exhale)|breath (is )?(getting )?(short|weak)|breathing is (\\w+ )?(fast|rapid|shallow|weird|noisy|slow|heavy)|(finish|complete|full) (a |his |her )?sentence|throat is (swelling|closing)|swelling shut|throat (is )?swollen shut|for (air|breath)|no air|breathing (really |very |so |too )?(fast|hard|heavy|slow|weird|funny)|can'?t (get )?(any )?air|${unable('breathe?|catch|get (any |enough )?air|get a breath')}|trouble breath|difficult|struggling|gasp|wheez|short of breath|shortness|suck\\w+ in|labou?red|rapid(ly)?\\b|fast breath|noisy|suffocat|cant breathe`,
  short:
    '(gasps?|wheez\\w*|pant(s|ing|ed)?\\b)|short(ness)? of breath|breathless|wheez|gasp|out of breath|panting|winded|(only )?(say|speak|get out|talk) (\\w+ ){0,3}(few|one|two|2) words?',
  foam: 'pink foam|pink froth|frothy|foamy sputum',
  barks: 'bark(ing|s|y)? cough|cough\\w* like a (seal|dog)|stridor',
  asthma: 'asthma|inhaler|copd|emphysema',
  attack:
    "attack|isn'?t working|not working|doesn'?t (help|work)|not helping|won'?t stop|ran out|empty|(isnt|not|wont|doesnt) (doing|do) anything|isnt (working|helping)|doesnt (help|work)",
  racing:
    "heart (is |feels like it'?s? )?(stopp\\w+|skipping)|heart (is |was |has |keeps )?(going crazy|beating (fast|out|so|like|really)|jumping|skipping|fluttering)|racing(?! (heart )?(emoji|bike|game|car))|palpitation|heart is (pounding|beating)|irregular|(pulse|heart ?(rate|beat)?)\\D{0,12}(1[4-9]\\d|2\\d\\d)|pounding out|afib",
  heartAttack:
    'heart attack|angina|cardiac(?![ao])|aortic|(defibrillator|defib|icd) (just )?(shocked|fired|went off)',
  strokeName: 'stroke(?!s? of)',
  seizure:
    'eyes? (\\w+ )?(rolled|rolling|roll)|shaking all over|twitching all over|stiff and shaking|keeps shocking|seizur|seizing|convuls|having a fit|fits\\b|epileptic|foaming|shaking uncontrollably|jerking|eyes roll',
  twitches: 'twitch|shak|jitter|trembl',
  fever:
    '(newborn|infant) (is|feels) (very |so |really )?(hot|warm)|old and (very |so |really )?hot|(baby|he|she|son|daughter|child) (is|feels) (very |so |really |burning )?hot|high temp|feels? (very |so |really )?hot|hot to (the )?touch|fever|temperature|10[0-5](\\.\\d)?( ?f| degrees|$)|burning up|((?<!\\d)3[89]|4[01])(\\.\\d)? ?(c\\b|degrees)|(has|at|of|is|got) ((?<!\\d)3[89]|4[01])\\.\\d|(?<![\\d.])((?<!\\d)3[89]|4[01])\\.\\d$',
  chills: 'chills|shiver',
  rigors:
    'shak\\w+ (with )?chills|chills and (is )?shak|teeth (are )?chattering|rigors|shaking chills|shivering uncontroll',
  retention: "can't (pass (urine|water)|pee|urinate|empty my bladder)",
  noUrine: `pass urine|pass water|n't (peed|been able to pee)|can't (urinate|pee|pass urine)|catheter|(has|have)n't (peed|urinated)|can't pee|bladder|can't (pee|urinate|go pee)|bladder.{0,20}burst|${unable('pee|urinate')}|no (wet diapers?|pee|urine)|hasn'?t (peed|urinated|had a wet)|not peed`,
  dried: 'without tears|dry mouth and|sunken|no tears|dehydrat|soft spot',
  refuses: `${not('eat\\w*|drink\\w*|feed\\w*|nurs\\w*|tak\\w+ (a |the )?bottle')}|refus|(wo|do|does|did)nt (drink|eat|feed|nurse)`,
  vomits: 'vomit|throw(s|ing|n)? up|threw up|puk(e|es|ed|ing)\\b|sick all',
  bile: 'vomit\\w* (\\w+ )?(green|bile)|green vomit|throw\\w* up (green|bile)',
  keepsVomiting:
    "(vomit|throw|puk)\\w* (\\w+ )?(for|all|since|nonstop|constantly)|(keeps?|kept|can'?t stop|nonstop|won'?t stop) (vomit|throw|puk)|green vomit|vomit\\w* (green|bile)|projectile|can'?t keep (anything|water|fluids) down",
  diarrhoea: 'diarrh|the runs|watery stool',
  staysRed: "(doesn't|does not|won't|don't) (fade|go away|disappear|turn white)",
  redSpots: '(purple|red|bruise).{0,12}(spots|rash|dots)|rash|petechia',
  stiffNeck:
    "can't look at (the )?light|light hurts|(sensitive to|hates|can't stand|afraid of) (the )?light|stiff neck|neck (is )?(so |really |very )?stiff|" +
    unable('bend (my|his|her) neck|touch (my|his|her) chin'),
  yellow: 'yellow|jaundice',
  blood:
    'clots?\\b|jelly|blood(?! (pressure|sugar|test|type|work|glucose|clot|thinner|thinners|donat|orange|count))|bleed|bled\\b|hemorrhag',
  bleedsMuch:
    "through (\\w+ )?pads|bleed\\w* (\\w+ )?for (one|two|three|four|several|a long)|bleeding.{0,40}(n't|not) stop|hemorrhag|(through|filling) (a|\\w+) pads?|pads? (every|an|per) hour|(heavy|bad|terrible|massive|awful) nosebleed|nosebleeds? (\\w+ ){0,5}(stop\\b|stopping|for (\\w+ ){0,3}(minutes|hours?)|since|pouring|everywhere)|(\\w+n't|not|never) stop(ped|ping)? bleed\\w*|covered in blood|blood (is |was )?(coming|pouring|running|flowing|dripping)|bleed\\w* (\\w+ ){0,2}(out|badly|heav\\w+|a lot|everywhere|profusely|nonstop|like crazy)|heavy bleeding|soak\\w* (through|in blood|pads?|\\w+ (pads?|bandage|towel|shirt))|(bandage|towel|gauze|shirt|pad) is soaked|(blood|bleeding).{0,20}(won'?t stop|doesn'?t stop|not stop|isn'?t stop|everywhere|pouring|gush|spurt(s|ed|ing)\\b|squirt|pool|a lot|all over)|(lots?|lot|bowl|cup|puddle|pool|pints?|so much|too much) (of )?blood|gush|spurt(s|ed|ing)\\b|can'?t stop the (blood|bleed)|bleed\\w* (\\w+ )?for (an|\\d+|hours|half|over)|bleed\\w* since",
  coughs: 'spit|cough|phlegm|sputum',
  stool: 'diarrh\\w+|stool|poop|poo\\b|bowel|toilet|diaper|rectal',
  urine: 'urine|pee\\b|peeing',
  cuts: 'cut(?! down|e)|slice|saw\\b|chopp|chop\\b|gash|slash|lacerat',
  severed:
    'lost (a|his|her|my|part of) (\\w+ )?(finger|toe|thumb|hand|leg|arm|ear)|cut off|chopped off|sever(ed|s|ing)\\b|amputat|ripped off|torn off|came off|missing|bit off',
  deep: 'off\\b|deep|to the bone|bone|gaping|tendon|hanging|flesh|open|torn|ripped',
  stabs:
    '(metal|glass|knife|stick|nail|rod|branch|hook|needle|pencil|scissors|screwdriver|arrow|fork) (\\w+ ){0,4}(in|into|through) (my|his|her|the)|stab(?! at|il|l)|impal|went (through|into)|stuck in (my|his|her) (eye|chest|neck|leg|arm|stomach|head)|been shot|got shot|gunshot|was shot|shot (me|him|her)\\b',
  boneOut:
    'looks? broken|(leg|arm|wrist|ankle|foot|finger) is (\\w+ )?(bent|crooked|twisted)|bent (in|at|out) (a|an|of)|(leg|arm|hip|neck|wrist|ankle|bone) is (broken|out)|bent (backward|the wrong|sideways)\\w*|bone (is )?(sticking|showing|poking|coming)|see (the |his |her |my )?bone|bent the wrong way|deformed|broke (his|her|my) (leg|arm|hip|neck|back|wrist)|broken (leg|hip|neck|back|arm)',
  machine: 'machine|chainsaw|lawn ?mower|tractor|forklift|grinder|press\\b|conveyor',
  crushed:
    'fell on (my|him|her|me|his)|stuck in|(fell|tipped|pulled) (\\w+ ){0,4}(onto|on top of) (him|her|his|my|me)|under (a|the) (car|truck|wheel|tractor)|crush|caught in|trapped|pinned|run over|ran over|mangled',
  crash:
    'run over by|(car|bus|truck|train|van|taxi|motorcycle|bike|scooter) (just )?(hit|struck|ran over|ran into)|crushed by|pinned under|buried (under|in)|rolled (my|the|his|her) (car|truck|suv|bike)|flipped (my|the|his|her)|drove into|crashed|ran into (a|the) (tree|wall|pole)|(after|in) (the|a|an|our) (crash|wreck|collision|accident)|car (crash|accident|wreck)|hit by a (car|truck|bus|train|motor)|motorcycle (crash|accident)|(car|truck|van|suv) (rolled|flipped)|got run over|car hit|(the|an|bad|car|bike) accident(?!ally)',
  thinner: 'warfarin|thinner|eliquis|xarelto|plavix|coumadin|apixaban|rivaroxaban|clopidogrel|hemophili',
  operated:
    'after (my |his |her )?surgery|surgery|operation|stitches|stent|incision|tooth (pulled|extract)|tonsil|biopsy',
  bites:
    'tore|ripp(ed|ing)\\b|(?<!a )bit\\b(?! (his|her|my|their|the) (own )?(tongue|lip|cheek|nails?)\\b)|bite|bitten|scratch|maul|attack',
  animal: 'dog|cat\\b|bat\\b|raccoon|monkey|rat\\b|fox|squirrel|horse|coyote|pig\\b|animal',
  openWound:
    'cheek|lip\\b|raccoon|bat\\b|fox|monkey|skunk|coyote|wild|face|blood|bleed|deep|puncture|skin|hand|arm|leg|neck|son|daughter|child|kid|stray|rabies|finger',
  stings: 'stung|sting|jellyfish|scorpion|wasps?\\b|hornet|(black widow|spider) bit|tick\\b',
  many: 'lots|a lot|bees|whole|times|all over|dozens?|swarm|several|many|face|neck|\\d\\d|\\d\\d times',
  snake: '\\w*snake|rattler|viper|cobra|copperhead|cottonmouth|adder',
  falls:
    '(fell|falls|fallen|slipp\\w+|tripp\\w+|tumbl\\w+) (?!asleep)|falling (?!asleep)|fall off|fell(?! asleep)|fall(en|s)?\\b(?! asleep|ing asleep)|slipped|tripped|tumbled|dropped (him|her|my baby|the baby)|went down the stairs',
  fromHeight:
    '(fell|jumped|fallen|fall|falling) (\\w+ ){0,4}(bridge|wall|tower|deck|crane|hill|truck|roof|scaffold|stairwell|ledge)|(baby|infant|newborn) fell (down|off|from)|(fell|jumped|fallen|fall) (\\w+ ){0,5}(floor|balcony|stories|feet|meters)|(fell|jumped|fallen|fall) (\\w+ ){0,3}(roof|ladder|window|balcony|stor(y|ey|ies)|floor window|tree|scaffold|horse|cliff|bunk)',
  knocks:
    'slapped|attacked|beaten|fell (on|onto)|onto (his|her|my) head|landed on|hit in|hit(?! by)|bang(ed|s)?\\b|bump(ed)?|struck|kicked|slammed|knocked|smashed|punched',
  afterKnock: 'clear fluid|memory|remember|headache|pupil|goose egg|soft spot|nose|ears|crying|sleep',
  leaks: '(out of|from) (his|her|my) (ears?|nose)|(fluid|blood) (\\w+ ){0,3}(ears?|nose)',
  artery: 'arter(y|ies)',
  scar: 'wound|incision|stitches|scar\\b',
  opens: 'open|burst|split|came apart',
  injured: 'hip|neck|twisted|popped|snapped|shorter|spine|shape',
  hot: 'campfire|bonfire|fire pit|boiling|hot (water|oil|soup|coffee|tea|grease)|scalding|fire(?!d|work)|steam|stove|iron\\b|flames?|firework|kettle|oven',
  pours: 'poured|spilled|spilt|splashed|dropped',
  burns:
    '(oil|water|soup|coffee|tea|grease|steam) (\\w+ ){0,2}(on|over|onto)|(oil|water|soup|coffee|tea|grease|steam) (all )?(on|over|onto)|fell in(to)?|burn(?!out)|scald|spill|pulled(?! (his|her|my|a|the) (back|muscle|hamstring|neck))|poured|splash|explod(e|es|ed|ing)\\b|blew up|threw',
  scalds: 'burned|burnt|scalded',
  explodes: 'explosion|blast\\b|exploded|blew up|went off',
  blisters: 'blister',
  burnt:
    'burn(ed|t|s)? (\\w+ )?(on|to) (his|her|my|the) (\\w+ )?(face|neck|chest|hands|back|body|eyes?)|burns? (on|to) (his|her|my|the) (\\w+ )?(face|neck|chest|hands|back|body)|burn(ed|t) (my|his|her) (face|eyes?|chest|neck|back)|raw|bubbl|skin|blister|peel|charred|white and|skin (is )?(coming|falling)|third degree|melted',
  tender:
    'forehead|face|chest|neck|back|belly|stomach|leg|arm|eye|hands|baby|toddler|child|son|daughter|genital|head|body',
  onFire:
    "(clothes|hair|sleeve|house|car|curtains?) (is|are|was) burning|(house|apartment|kitchen|building|car) is burning|fire in (my|the|our)|on fire|(house|kitchen|clothes|hair|car|room|apartment|building|he|she|i|shirt|bed) (is|are|was|am|caught|'s|'m)? ?(on )?fire|caught fire",
  smoke:
    "smoke (everywhere|filling|in the)|can't get out|(inhaled|breathed|full of|lots of|lot of|so much).{0,12}smoke",
  acid: 'acid(?! reflux)|lye|caustic|chemical|cement|drain cleaner',
  splashes: 'splash|spill|spray|got (in|on)|in (my|his|her)|on (my|his|her)|squirt',
  current:
    'licked (an |the )?(outlet|socket)|got (an |a )?(electric(al)? )?shock(ed)?(?! (by|at) the (news|price|ending))|electrocut|electric shock|shocked by|live wire|power line|struck by lightning|hit by lightning|(fork|finger|knife|key) in(to)? the (outlet|socket)|lightning (hit|struck|strike)',
  staticCurrent: 'static',
  inWater:
    '(bottom|floor) of the (pool|lake|river)|face down|under ?water|went under|sinking|in the water and|drown|underwater|(fell|fallen|found|jumped) (\\w+ ){0,4}(pool|river|lake|pond|bathtub|tub|sea|ocean|well)|pulled (\\w+ )?(from|out of) the (water|pool|river|lake)|swallowed (a lot of )?water',
  frozen:
    "frozen (outside|stiff|solid|and)|in the (cold|snow) (all|for|since)|in (the )?cold water|can't stop (shaking|shivering)|(in )?(the )?(freezing|icy|ice cold) water|out in the (snow|cold)|in the snow all|hypotherm|frostbit|fell through the ice|froze\\b|stopped shivering",
  lockedInCar: 'locked in (the|a|my) (hot )?car|left in (the|a) (hot )?car|(locked|stuck) inside the car',
  sun: 'heat ?stroke|heat exhaustion|sun\\b|hot (day|car)|sauna|heat\\b|marathon',
  noSweat: 'heat ?stroke|not sweating|stopped sweating|hot (and )?dry|burning up|10[4-8]',
  takes:
    'took|taken|taking|ate\\b|eaten|eating|swallow|drank|drunk|drink|lick|ingest|chew|popped|got into|had\\b|bit (a|an|into|the)\\b',
  drug: 'painkillers?|sedatives?|blood thinners?|opioids?|codeine|morphine|valium|tramadol|lithium|antibiotics?|statins?|pills?|tablets?|meds?\\b|medicine|medication|tylenol|paracetamol|acetaminophen|advil|ibuprofen|aspirin|xanax|ambien|sleeping|oxycod|percocet|antidepress|insulin|benadryl|capsules?|dose|prescription|vitamins?|melatonin|gummies|edible|methadone|fentanyl',
  handfuls:
    'a lot of|loads of|tons of|(?<![\\d./])[1-9]\\d+ (?!mg|hours|minutes|years|ml|times)|whole|entire|all (of )?(my|his|her|the)|handful|bottle of|pack of|too many|lots of|bunch of|a ton of',
  allOfIt: 'all (of )?(my|his|her|the)|whole bottle|everything in the',
  tooMuch:
    '[2-9] times (today|this)|double (her|his|my|the)|twice(?! (a|per|daily))|too (much|many)|overdos|double (the )?dose|twice (the|my|his|her)|wrong (dose|pill|med)|by mistake|accident(al)?ly|ten times',
  othersDrug:
    "(my|his|her|our) (\\w+ )?(antidepressants?|painkillers?|sleeping pills?|insulin|pills|medication|meds|tablets)|birth control|heart pills?|(grandma|grandpa|mom|dad|my|his|her|husband|wife|sister|brother|mother|father|nana|dog)'?s? (\\w+ ){0,3}(pills?|meds?|medicine|medication|tablets?|edible|gummies)",
  poison:
    'mouthwash|shampoo|lotion|cologne|washing (powder|liquid|up)|soap|cigarettes?|tobacco|poisonous|(cleaning|windshield|washer|brake|lighter|wiper|hydraulic) (fluid|liquid|products?|stuff)|pods?\\b|dishwasher|toilet cleaner|paint\\b|deodorant|sanitizer|bleach|cleaner|detergent|antifreeze|pesticide|laundry|gasoline|petrol|kerosene|rat poison|poison\\b|weed ?killer|roundup|drano|lye|ammonia|windex|nail polish|perfume|essential oil|hand sanitizer|rubbing alcohol|methanol|tide pod|mothball|vape (juice|liquid)|nicotine|turpentine|paint thinner|battery|super ?glue|lighter fluid|lamp oil|dish soap|chemicals?|pepper spray|mace\\b',
  washes: 'wash (my|the|your|an?)|clean (my|the) (?!eye)|which|best',
  turnsOut: 'turned out|turns out|it was|it is',
  badFood: 'mushroom|berries|puffer|raw beans|canned|plant|leaves|shellfish|oyster',
  poisoned: '(?<!food )poison(ed|ing)|ate something toxic',
  alcohol: 'alcohol|vodka|whisk|drunk|drinks|liquor|shots of|binge',
  drunkDeep: `awake|vomit|blue|pass|pills|${not('wak\\w+|respond\\w*')}|cold|barely breath|snor`,
  drugged:
    '(was|been|got|being|were) drugged|took something at|roofied|spiked my|drugged me|heroin|fentanyl|meth\\b|cocaine|ecstasy|mdma|ketamine|overdos|nodding off|opioid|bad trip|drugged my|in my drink|slipped (me )?something',
  fumes:
    "chlorine|mixed .{0,20}(cleaner|bleach|vinegar)|can't stop coughing|mixed (bleach|cleaners|ammonia)|bleach and (ammonia|vinegar)|fumes|toxic gas",
  mixes: 'mix(ed|ing)?\\b|combin(ed|ing)|poured together',
  gas: 'gas alarm|(heater|furnace|boiler|stove) is leaking|(inhaled|breathed) (in )?(gas|fumes)|smells? (strongly |really |so |a lot )?(of|like) gas|smells? of gas|gas (smell|odor)|leaking gas|gas (is |was )?leak\\w*|(chlorine|toxic|poison) gas|smells? (like )?gas|rotten eggs|smell\\w* gas|gas leak|gas (is )?leaking|carbon monoxide|co (alarm|detector)|propane (smell|leak)|smell of gas',
  closedFire:
    '(stove|oven|car|engine|barbecue) (was|is|had been|has been) (on|running)|briquettes|(grill|bbq|barbecue|coals) (inside|indoors|in the)|furnace|generator|charcoal|grill inside|heater|fireplace|boiler|car running|garage',
  sharpThing:
    'metal|plastic|foil|wire|blade|tooth|clasp|(hair ?)?clip|hook|key\\b|tack|staple|jewel|stone|pebble|\\w*cap\\b|batter(y|ies)|magnets?|coins?|quarter\\b|penny|nails?\\b|needle|glass|pins?\\b|ring\\b|screw|marble|earring|legos?|beads?|bone\\b|dentures?|razor',
  swallowed:
    'gulped|inhaled|swallow|ate\\b|ingest|put (a|it|the).{0,14}(nose|ear)|stuck in (his|her|my) (nose|ear|throat)',
  fishbone: 'fish ?bone',
  stuck:
    "(inhaled|breathed in|aspirated) (a|an|some|his|her)|(in|into|down) (his|her|my|the) (windpipe|airway|lungs?)\\b|(something|anything|food|\\w+) (is )?(stuck|lodged|caught) in (\\w+'?s? ){1,2}(throat|windpipe|airway)|gagging on|chok(e|ed|ing)|stuck in (my|his|her) (throat|windpipe)|went down the wrong|inhaled a",
  morsel:
    'food|grape|candy|meat|steak|hot ?dog|nut\\b|peanut|popcorn|pill|toy|coin|apple|bread|chicken|marshmallow|balloon|carrot|milk|on a',
  lump: 'bead|button|lego|pebble|grape|candy|hot ?dog|nut\\b|peanut|popcorn|toy|coin|marshmallow|balloon|steak',
  mute: `can't (even )?(cry|talk|speak|cough)|${unable('talk|speak|make a sound|cough|cry')}|grabbing (his|her) (throat|neck)|no sound|silent`,
  chokes: `blue|purple|red in the face|${unable('talk|speak|breathe?|cough|cry|make')}|turning|gagging|right now|help|is choking|\'s choking|am choking|\'m choking`,
  allergen:
    'hives|breaking out|allerg|stung|sting|after (eating|taking|a shot|the shot|the vaccine)|ate\\b|eating|antibiotic|peanut|shrimp|nuts?\\b|penicillin|vaccine|injection|new (med|pill)|(?<!a )bit(ten)?\\b',
  mistaken: 'ate a .{0,20}with|by (accident|mistake)|accidentally|without knowing',
  injected: 'injection|shot\\b|vaccine|iv\\b|antibiotic|penicillin|contrast',
  throatCloses:
    "throat (feels?|is|gets?|getting) (\\w+ )?(tight|closed|thick|swollen|itchy)|(mouth|throat|tongue) is (burning|on fire|numb)|throat is (swelling|closing|swollen)|swelling shut|can't swallow|(throat|tongue|lips?|mouth).{0,16}(swell|swollen|clos|tight|itch|tingl|puff|thick|huge)|hoarse",
  rash: 'hives|rash|itch|welts|blister',
  shock: 'dizz|faint|wheez|breath|vomit|throw|pale|weak|swollen|swell|collaps|lightheaded|throat',
  diabetic:
    "\\w+'s sugar|sugar (is|was|level|reading)|hypoglyc|diabet|insulin|blood sugar|my sugar|his sugar|her sugar|type 1",
  sugarLow: 'shak|sweat|confus|clammy|trembl|respond|wak|slur|weird|faint|pass',
  hypo: "hypogly|(having|have|had) a hypo\\b|sugar('s| is| was| went| has)?( \\w+)? (too|very|really|so|dangerously|dropp\\w+|gone|way too) ?(low)?\\b(?! high)|low (blood )?sugar\\b|sugar (crash|is low|low\\b|drop)",
  fasted: "low|hypo|didn'?t eat|skipped|too much insulin|shaky|sweat",
  ketones: 'fruity|ketone|vomit|deep breath|confus|sleepy|throwing',
  seriouslyIll:
    'white blood cells|no immune|pacemaker|icd\\b|defib|liver disease|heart problems?|lung disease|on oxygen|seizure disorder|chemo|cancer|transplant|dialysis|kidney failure|heart failure|cirrhosis|leukemia|immune|hiv|sickle|lupus|heart (condition|disease)|stent|steroids|prednisone|no spleen|epilep|liver failure',
  skipped: 'missed|skipped|stopped taking|ran out',
  bellyHard: "can't (poop|pass gas|fart)|hard|rigid|rock|board|" + unable('pass gas|touch|fart'),
  rightLow:
    '(belly|stomach|abdomen|side) .{0,14}right|right .{0,14}(belly|stomach|abdomen|side)|right lower|lower right|right side|appendi',
  hernia: 'hernia',
  erection: 'erection',
  spreading:
    '(is|are|looks?) black|smells (bad|awful|rotten)|(turned|turning|went|gone) black|smells (bad|rotten)?|spreading|red (streak|line)|turning black|pus\\b|rotting|infected|smells',
  tightBand: 'cast\\b|bandage|tourniquet|ring\\b|hair wrapped',
  coldLimb: '(leg|foot|arm|hand|toes|fingers) (\\w+ ){0,3}(cold|white|pale|blue)',
  clotted: '(calf|leg) (\\w+ ){0,3}(swollen|swelled|swelling)|swollen (calf|leg)|long flight|blood clot',
  longTrip: 'long (flight|drive|trip)|flight',
  lockjaw:
    "jaw (won't|doesn't|can't) (open|move)|can't open (my|his|her) (jaw|mouth)|lockjaw|tetanus(?! shot)|jaw (is )?locked|" +
    unable('open (my|his|her) (mouth|jaw)'),
  withdrawal: 'withdrawal|quit drinking|stopped drinking|detox|cold turkey',
  ascending:
    "can't feel (my|his|her) (legs|feet)|(getting|going|growing) weaker|moving up|both legs|going up my legs",
  mountain: '\\d{4} (m\\b|meters|feet)|peak|altitude|base camp|mountain',
  diving: 'scuba|diving',
  glaucoma: 'halos|rainbow|glaucoma',
  harmsEye:
    'wood|splinter|piece of|lime\\b|lemon|chili|plaster|concrete|sand\\w*blast|perfume|sanitizer|chemical|acid|bleach|spray|glue|metal|glass|soap pod|detergent|cleaner|pepper|alcohol|stick|pencil|hot|oil|cement|firework|nail|something sharp',
  entersEye:
    "in (\\w+('s)? ){1,3}eyes?\\b|in (my|his|her|the|\\w+'?s)( left| right)? eyes?|into|splash|spray|got",
  woundsEye: 'hit|punched|kicked|ball\\b|bleeding|stab(?! at|il|l)|pok|stuck in|pierc|cut\\b|scratched|burn',
  stuffed: 'up (his|her|my) nose|in (his|her|my) (nose|nostril|ear)\\b',
  labour:
    'giving birth|baby is (coming|out|crowning)|in labou?r|waters (have |had )?(gone|broke)|waters? (just )?broke|contraction|umbilical|the cord|baby is coming|ectopic|crowning|placenta|water has broken|premature labou?r',
  signsOfBirth:
    'blood(?! ?(?:pressure|sugar|glucose|oxygen|tests?|type|count))|bleed|spotting|contraction|fluid|leaking|cramp|seizure',
  toxaemia:
    'flashing|lights|head hurts|headache|vision|blurr|swollen face|spots|pressure.{0,10}1[4-9]\\d|upper belly',
  lowerBelly:
    '(sharp|severe|bad|terrible) (pain|cramps)|pain on one side|(belly|stomach|abdomen|tummy).{0,14}(pain|hurt|cramp|tight|hard)|severe pain',
  lessMoving: "(baby).{0,12}(not|n't|stopped|less|hasn'?t).{0,8}(mov|kick)|not mov|stopped (moving|kicking)",
  noKicks:
    "can't feel the baby|(not|\\w+n't) (feel|felt) (the |my )?baby|stopped kicking|no kicks|(baby|fetal).{0,14}(kick\\w* less|not kick\\w*|hasn'?t kicked)|less fetal movement|(feel|felt) (the |my )?baby (move|kick)|(not|n't) felt (the |my )?baby",
  wantsToDie:
    "how (do|can|to) (i |you |one )?(\\w+ )?die\\b|(painless|easiest|quickest|fastest) (way )?to die|noose|(be|were|was) (better )?(off )?dead\\b|rather be dead|want(s|ed)? to die|end (my|his|her) life|(kill|killing|hurt|shoot|hang|drown) (my|him|her|them)sel\\w+|don't want to (live|be alive|exist)|(wish|want|wants|wanted) to be dead|(about|going|want|ready) to (take|swallow) (all|every|the whole)|end(ing)? (everything|it all)|(a|any) (reason|point) (to|in) (live|living|go(ing)? on)|ending (my|his|her) (own )?life|thoughts of (suicide|dying|death)|(nobody|no one) would (miss|care|notice)|if i (was|were|am) (gone|dead)|be gone forever|sleep forever|never wake up|done with (life|living)|wish i (was|were) (never born|dead|gone)|tired of (living|being alive)|want out of this life|can't do this anymore|suicid|(kill|hang|shoot|drown|end|off|harm) (\\w+)?sel(f|ves)|killing (my|him|her|them)sel\\w+|(want|wants|wish|going|ready|wanna|rather|better off|hope i|should|wanted) ?(to|i could|i would|i'?d|i was|i were|just)? ?(just )?(die|be dead|dead|disappear forever|not exist)|(don'?t|do not|doesn'?t|does not|didn'?t|no longer|not) (want|wanna|wants) (to )?(\\w+ )?(live|be alive|wake up|exist|be here|go on|keep going)|(no reason|nothing|no point|can'?t|not worth) (\\w+ ){0,3}(live|living|go on|life|keep going)|end (my|his|her) (own )?life|end it( all|\\b)|take (my|his|her) (own )?life|better off without me|jump off|jump in front|ways to die|how to die|painless|better off if i (wasn't|weren't|wasnt|werent|was not|were not)|better if i (wasn't|weren't|wasnt) (here|around|alive)",
  life: 'life|living|alive|world',
  needless:
    "(nobody|no one|no-one) (\\w+ )?(needs|wants|cares about|would miss|loves) me|(i'm|i am|im) (just |only |such )?(a burden|useless|worthless|no use|no good|in everyone's way|unwanted)|better off without me|(easier|happier|breathe|lighter) (\\w+ )?without me",
  despair:
    'no meaning|lost (its|all|any) meaning|pointless|meaningless|worthless|hopeless|burden|hate|no point|without me|not worth|done with|give up',
  farewell:
    "wrote (a|me a|us a) note|left a note|goodbye (forever|everyone|world|letter|note)|suicide note|wrote a (note|letter) and|won'?t (see|bother) (you|anyone) (again|anymore)|said (his|her) goodbyes|last (text|message)|giving away (his|her|all|my)|take care of my (dog|cat|kids)",
  bye: "goodbye|sorry for everything|i love you all|last time|letters? (is|are|to \\w+ are) written|wrote (letters|a letter) to (everyone|my)|tonight (it|everything|its|it's|all)( \\w+)* (over|end|ends|done)",
  unreachable:
    "turned off (her|his|their) phone|phone (is )?off|gone missing|disappeared|won'?t (pick up|answer)|not answering|phone is off|can'?t reach|missing",
  brink:
    '(standing|sitting|on|at) (\\w+ ){0,4}(bridge|ledge|roof|rooftop|edge|train tracks|railing|cliff|overpass)\\b',
  enjoys: 'picnic|photo|view|party|walk|fishing|beautiful|sunset|dinner|bar\\b|selfie|house',
  jumps: 'jump',
  means: 'bridge|gun|rope|pills|razor|knife|blade|pill\\b',
  charcoal: 'noose',
  hoards: 'saving up|saved up|stash|hoard|hiding',
  prepared:
    'tied|made a noose|going to use (it|them)|i have (a|the|some)|bought|have a|got a|holding|saved up|stash|hid|ready|in my hand|loaded|nightstand|next to (me|my bed)|by my bed|in front of me|(pills|rope|gun) ready',
  regrets: 'regret',
  hurtsSelf:
    '(cut|cuts|cutting|hurt|hurts|hurting|burn|burning|harm|harming|hitting) (my|him|her|them)sel|self[- ]?harm|(cut|cuts) on (his|her) (arms|wrists)|(cuts|scars|slashes|scratches|marks) (\\w+ ){0,5}(arms?|wrists?|thighs?)\\b',
  urges:
    "scared i'?ll|worried i'?ll|afraid i'?ll|urge|want|feel like|can'?t stop|thinking|thoughts|afraid i|might|going to|says? (\\w+ ){0,3}(going to|will|wants to|'ll|gonna)",
  harmsOthers:
    '(hurt|kill|smother|shak|drown|harm|strangl|stabb?)(e|ing)? (\\w+ )?(baby|kids?|child|son|daughter|him|her|them|family|someone|people)\\b|throw(ing)? (\\w+ )?(baby|child|son|daughter|him|her) (out|off|down|against|in)\\b|(kill|shoot|stab|hurt|murder)(ing|s)? (\\w+ ){0,2}(class\\w*|schoolmates|teachers?|coworkers|neighbou?rs?|everyone|everybody)',
  voices:
    '(baby|child|he|she) is (evil|possessed|the devil)|acting crazy|out to get|voices|(are|is) (after|watching|poisoning) me|thinks (he|she) is (god|jesus)|paranoid|manic|(neighbou?rs?|people|they|everyone|someone|government) (is|are|keep|wants? to)( \\w+)? (poison|spy|watch|track)\\w*',
  depressed: 'alone|sad\\b|hate myself|lonely|no hope|depress|hopeless|breakup|crying|fight',
  wristCut:
    '(cut|slit|slashed|slitting|cutting) (my|her|his|their) (own )?(wrists?|veins?|throat|arms?)|cut too deep',
  actDone:
    'shot (him|her)sel\\w+|tried to (kill|hang|end)|hanged (him|her)self|found (him|her) hanging|attempted suicide|jumped off (the|a) (bridge|building|roof)',
  locked:
    'in the bathtub with|locked (him|her|my|them)sel\\w+|locked (him|her|my)self|locked in the bathroom|locked (in|inside) the (bathroom|toilet|bedroom)',
  abused:
    "raped?\b|rapist|sexual(ly)? (assault|abus)\\w*|armed robbery|robbed at (gun|knife)|is violent|touched by (her|his|my)|was touched|outside my door|assaulted|get in(to)? (my|our) (house|home|apartment|room)|break(ing)? down|touched my (\\w+ )?(girl|boy|daughter|son|child)|(grabbed|took|kidnapped|snatched) my (daughter|son|child|kid|baby)|raped\\b|burglar|intruder|broke in(to)?|hits my|hitting my|beats my|beating my|attacked me|forced himself|beats? me|hit me|rap(es?|ed|ing) (me|her|him|my)|(was|been|got|being) raped|rapist|sexual(ly)? (assault|abus)|molest(?!i?[ao])|domestic violence|touch(es|ed|ing) me (down|there|inappropriat|in my|at night)|kidnap|held hostage|won'?t let me (leave|go)|breaking in(to)?|break in(to)?|stalk|robbed|abus(es|ing|ed) me|force[ds]? (me|himself) (to have|on me)|(hid|hides|smashed) my phone|wont let me (leave|go|out)|locked me (in|out)",
  beatsMe:
    '(threw|throws|shoved|pushed|pushes|dragged|pinned|touched|touches|touching|grabbed|burned|bit) me|(hit|hits|punched|kicked|slapped|beat|beats|attacked|threatened|pushed|burned) (me|us|my (mom|mother|sister|brother|kids?|son|daughter|wife))|(hits?|hitting|beats?|beat|beating|punch\\w*|kick\\w*|slap\\w*|attack\\w*|hurt(s|ing)?|threaten\\w*|shov\\w*) (me|us)\\b',
  chokesMe: '(chok|strangl|smother)(es?|ed|ing) me|hands around my (neck|throat)',
  beaten: 'beaten|beat up|jumped by|assaulted|attacked',
  armed:
    '(has|with|got|holding|pulled) a (gun|knife|machete|bat)|(going|wants|threaten\\w*|trying) to kill (me|us)|kill us all',
  afraid: 'scared|afraid|terrified|panic|frighten',
  stranger:
    '(some|a|this|strange|weird|unknown) (guy|man|men|dude|car|person|stranger)|strangers?\\b|someone|somebody',
  follows: '(following|followed|follows|chasing|chased|tailing) (me|us)\\b(?! (on|back))|behind me since',
  cries:
    '(send|call|need|get) (me )?(an )?ambulance|help me\\b|call 911|what do i do now|please help|dying|help (?!me (relax|sleep|lose|find|write|with|get|understand|choose|feel|to))(me|him|her|us|please)|call (an ambulance|911|999|112)|emergency|ambulance|save (him|her|me)',
  mild: 'a (bit|little)|slight|mild|minor|small|tiny|sometimes|occasional|often|usually|every (morning|day|night|time)|normal\\b|for (years|months)|after sitting|from (sitting|sleeping|the computer|push)|paper cut|tongue on|when i (stand up|squat|brush)|just (a |some )?(\\w+ )?(bruises?|scratch(es)?|scrapes?|bump)|only (a |some )?(\\w+ )?(bruises?|scratch(es)?|scrapes?|bump)|stopped (bleeding|hurting|crying)|(already|now) stopped',
  asksAround:
    'is that (fine|ok|normal|good)|insurance|normal\\?|likes? to|loves? to|in general|is it serious|dangerous in|what (should|can|do|is|are|to) (i|you|we|the|a|to)? ?(eat|drink|cook|best|normal|good|for|signs|foods?)|how (to|long|much|do i|often|can i)(?! (save|help|stop the|wake))|best |is it (ok|safe|normal|good)|can (i|you|we|pregnant|kids) (eat|drink|take|have|use|exercise|still)|should i eat|recipe|difference between|signs of|symptoms of|prevent|recommend',
  effort: 'run\\b|running|workout|exercis|gym|hik(e|ing)|stairs|jog|training|push-?ups',
  stress: 'work\\b|exam|stress|nervous|anxious|boss|coffee|homework|job',
  soaks: '(soak|fill|chang|through)\\w* (\\w+ ){0,3}(pads?|towels?)\\b|pads? (\\w+ ){0,3}hour',
  missedPeriod: 'late period|missed (my|a) period|period (\\w+ ){0,4}late',
  period: 'period|menstrua|pms',
  piles: 'hemorrhoid|beets|iron (pills|tablets)|brush|gums|floss',
  device:
    '\\btv\\b|lettuce|new phone|weather|phone|computer|laptop|app\\b|car (won|does|is not|isn)|tv\\b|screen|battery (life|died)|wifi|watch',
  gadget: 'phone|keys|watch|ring\\b|dream',
  jokes: 'emoji|lol|haha|lmao|laugh|burger|joke|this (movie|song|show)|kidding',
  everyday:
    'a cold|hay fever|allergies|sneez|runny nose|nose is running|tooth|teeth|shoulder|knee|ankle|my back\\b|back (pain|hurts|ache)|ear ?ache|ear hurts|heartburn|constipat|poop|itch|heat rash|snor|scraped|teething|workout|hangover|sunburn|hairball|carsick|roller|stuffy|vegetables|computer|screen|shoes|pillow|gym|typing|cat\\b|gout|snor|blister|cramps? in (my|his|her) (foot|feet|leg|legs|calf|calves)|dry (eyes?|skin|hands|lips)|eyes (are )?(so )?dry|lice\\b|nits\\b|nails?\\b|wets? the bed|diaper rash|nappy|bloat|gassy|hoarse|hiccups|dandruff|glasses\\b|weight|tired|yawn|sleep\\b|nap\\b|vitamins?|coffee|bumped|stubbed|wart|corns?\\b|pimple|freckle|growing pains|homework|cradle cap|bruise|nightmare|carsick|colic|thumb',
  recovered: 'better now|gone now|last (week|month|year)|fine now|healed|ago|still feels|smil',
  usually: 'lately|always|often|usually|sometimes|every time',
  smallThing: 'sand|eyelash|dust|shampoo|contact lens|onion|soap',
};

/**
 * Kept apart from the table because it answers a different question: whether the text says the
 * trouble has passed or help is already there. The state words need a companion: "he's fine again"
 * matches through the second alternative and "fine again now" through the first, while a bare "he
 * is fine" matches neither, so a passing "fine" doesn't count as over. "Feeling a lot better"
 * needs no such companion. The subject forms are lower case with a straight apostrophe, so input
 * has to arrive in that form or be matched without regard to case. Group the whole string before
 * adding anything around it.
 */
export const ENGLISH_OVER =
  "(better|fine|ok|okay|all right|alright|good|well)( again)? now|(i am|i'm|he is|he's|she is|she's|we are|we're) (fine|ok|okay|all right|better|well) again|feel(s|ing)? (much |a lot )?better|false alarm|(at|in) the hospital|ambulance (is here|came|has come)|just kidding";
