import type { UiDictionary } from '../uiDictionary';

/** How each of the twenty-five types looks, what its body is prone to (in two halves), and its mind. */
export const CONSTITUTIONS_EN: UiDictionary = {
  // 木君
  '身形修长、肩背舒展，面色青白，眉目清秀；说话温和有条理，举止从容。':
    'Tall, with open shoulders and a pale, fine face; speaks gently and in order, moves without haste.',
  '肝气易郁，用脑一多便胁肋发胀、夜里多梦':
    'Liver Qi is easily held back: much thinking brings full flanks and dreams at night',
  '入春花粉一起，鼻眼发痒也比旁人来得早。':
    'In spring, pollen makes nose and eyes itch sooner than other people’s.',
  '心怀众人，凡事想在前头；压力大时不说出口，反复推敲、彻夜难眠，叹气变多。':
    'You have everybody at heart and think ahead; under pressure you say nothing, turn it over all night, and sigh more.',
  // 木岳
  '骨架匀称、步子沉稳，肤色偏淡，目光柔和；声音不高，坐下来便让人觉得安心。':
    'Well proportioned, with a steady step and a soft look; a low voice; people feel at ease beside them.',
  '气力不算足，赶路或久站后容易疲倦': 'Not much strength: long walks or standing soon tire you',
  '饮食一乱就胃口差、大便时稀，阴雨天更显困重。':
    'Irregular meals take your appetite and loosen your stools, and rainy days feel heavy.',
  '不争不抢，宁可自己退一步；日照变短的季节兴致低落，有心事时习惯独自走开。':
    'You don’t compete and rather step back; when days grow short your spirits sink, and with a worry you walk off alone.',
  // 木风
  '身段柔软、手脚轻快，脸形偏长，表情生动；语调起伏有致，坐着也爱换个姿势。':
    'Supple and light of foot, a long and lively face; a melodious voice; never sits in one way for long.',
  '气机随心情起落，紧张时肩颈先硬、胸口发闷':
    'Qi follows your mood: tension stiffens the neck and closes the chest',
  '伸展一阵、出点微汗，就松快许多。': 'Some stretching and a light sweat, and you feel loose again.',
  '随和好相处，乐意迁就别人；一到要自己拿主意就左右为难，越临近决定越睡不踏实。':
    'Easy to get along with and glad to give way; having to decide yourself tears you both ways, and the nearer it comes the worse you sleep.',
  // 木雷
  '肩宽背直、筋肉结实，面色青中透红，眼神锐利；声音洪亮，走路带风。':
    'Broad-shouldered and strong, with a sharp eye; a ringing voice and a step like the wind.',
  '肝阳容易上冲，熬夜或赶工后一侧头痛、口苦眼干':
    'Liver Yang rises easily: late nights or a rush bring a headache on one side, a bitter mouth and dry eyes',
  '连轴转久了，感冒和口疮便接着来。': 'After long stretches of work colds and mouth sores follow.',
  '见难题就想上前，敢担责任；受阻时语速变快、容易顶撞，停下来反而坐立不安。':
    'A problem makes you step forward, and you take responsibility; when held up you talk faster and snap, and stopping makes you restless.',
  // 木渊
  '身板挺直、筋骨分明，面色偏青，眉头常微蹙；话少而字字分明，不爱随声附和。':
    'Upright, with clear lines and a slight frown; few words, each of them clear; never just agrees.',
  '肝气偏旺，肾水不足以涵养，着急时头胀目赤、耳中作响':
    'Strong liver Qi and too little kidney water to hold it: haste brings a full head, red eyes and ringing ears',
  '睡得晚，次日眼睛格外干涩。': 'After a late night your eyes are especially dry.',
  '认准的道理不肯让步，看重信用；觉得不公时怒气来得猛，事后又独自懊悔。':
    'You don’t give way on what you know is right, and you keep your word; unfairness makes you furious, and afterward you are sorry, alone.',
  // 火君
  '面色红润、额头光亮，肩背厚实，手脚偏小；说话快而真切，眼里有光。':
    'Rosy, with a bright forehead, a strong back and small hands; speaks quickly and sincerely, with light in the eyes.',
  '心火容易上浮，忙起来心跳快、夜里难收神':
    'Heart fire rises easily: when busy your heart beats fast, and at night the mind does not settle',
  '情绪激动后脸红头胀，血压宜常量一量。':
    'Excitement makes face and head hot: measure your blood pressure often.',
  '待人赤诚，看事一眼到底；急着把事办成，旁人慢半拍便上火，火退了又心疼对方。':
    'Sincere, and you see to the bottom of things at once; in a hurry to get things done you flare up at slower people, and then feel for them.',
  // 火岳
  '脸形上窄下丰、气色明亮，笑容大方；衣着讲究，声音清朗，走到哪里都引人注目。':
    'A bright face that widens below, and a generous smile; dresses well, speaks clearly, is noticed everywhere.',
  '火气多现在面上与口中，吃辣或少睡便起口疮、舌尖痛':
    'Your fire shows in face and mouth: spicy food or little sleep bring mouth sores and a sore tongue',
  '换季时两颊泛红，皮肤怕刺激。': 'As seasons change your cheeks redden, and your skin dislikes irritation.',
  '热心开朗，喜欢照亮别人；得不到回应时情绪起伏大，人前照常说笑，独处才觉得累。':
    'Warm and cheerful, you like to light others up; without an answer your mood swings, and after joking in company you feel tired alone.',
  // 火风
  '身形偏瘦、动作灵巧，面色时红时白，眼神流转；说话跳跃，手势比言语还快。':
    'Slender and nimble, now flushed, now pale; talks in leaps, with hands faster than words.',
  '神气浮动不易内守，入睡慢、稍有响动就醒':
    'Your spirit does not settle easily: you fall asleep slowly and wake at any sound',
  '白天靠零食提神，胃里常觉得发空灼热。':
    'By day snacks keep you going, and your stomach often feels empty and hot.',
  '感觉敏锐，善于察言观色；心里没底时反复求证、主意多变，越想放松越绷得紧。':
    'Sensitive and quick to read people; when unsure you ask again and again and change your mind, and the more you try to relax the tenser you get.',
  // 火雷
  '胸背厚实、脖颈粗壮，面色赤红，动作干脆；嗓门大，笑声与火气都来得快。':
    'A strong chest and neck, a red face, firm movements; loud, and quick to laugh as to flare up.',
  '怕热多汗，较起劲来血压容易忽高忽低':
    'You mind the heat and sweat much, and in a contest your blood pressure may jump up and down',
  '硬撑过后常见口干尿黄、肌肉酸痛，几天缓不过来。':
    'After pushing through, a dry mouth, dark urine and sore muscles stay for days.',
  '凡事要争先，越有对手越来劲；输了或被拖慢时急躁冲动，不肯承认自己已经很累。':
    'You want to be first, and rivals spur you on; losing or being slowed makes you impatient, and you don’t admit how tired you are.',
  // 火渊
  '面容和润、眉眼带笑，体态微丰，动作不紧不慢；声音暖而圆，让人愿意亲近。':
    'A kind, smiling face and a soft figure; a warm, round voice that draws people near.',
  '心血脾气略有不足，操劳之后心慌、健忘、食欲淡':
    'Heart blood and spleen Qi are a little short: after hard work come palpitations, forgetfulness and little appetite',
  '小毛病常被一笑带过，容易拖久。': 'Small complaints are laughed away and tend to drag on.',
  '凡事往好处想，能宽慰身边的人；真正难过时反而说得轻巧，习惯用忙碌和玩笑盖过去。':
    'You see the good side and comfort those around you; when truly sad you make light of it, and hide it behind work and jokes.',
  // 土君
  '面圆头大、肩背丰厚，肤色偏黄，腿脚稳健；说话慢而有分量，坐得住、听得进。':
    'A round face, full shoulders and steady legs; speaks slowly and with weight; sits and listens.',
  '运化偏慢，吃快吃多便腹胀嗳气、身体发沉':
    'Digestion is slow: eating fast or much brings bloating, belching and a heavy body',
  '心里装事时胃口先退，人会悄悄瘦下来。':
    'With something on your mind the appetite goes first, and you quietly lose weight.',
  '肯担待、能容人，把大家的事当自己的事；难处不向外说，只是反复盘算、夜里惦记。':
    'You carry much and forgive much, and make everybody’s affairs your own; your own troubles stay untold, and keep you up at night.',
  // 土岳
  '体态匀称柔和，面色淡黄细润，五官舒展；语声轻缓，待人接物很有分寸。':
    'Even and soft of build, with an open face; a light voice and a fine sense of measure.',
  '脾气不足、湿气易留，午后困倦、舌边有齿痕':
    'Little spleen Qi and dampness that stays: sleepy after noon, tooth marks on the tongue',
  '心情不好时偏爱甜软食物，吃完更觉得沉。':
    'In a bad mood you like sweet, soft food, and feel heavier for it.',
  '善于调和，怕场面难看；意见相左时先顺着别人，委屈积多了，便借吃东西安慰自己。':
    'A good mediator who dislikes scenes; when opinions differ you follow the other first, and once enough has piled up you comfort yourself with food.',
  // 土风
  '身材敦实、腰腹偏圆，面色润泽，神情喜气；谈吐端正里带着风趣，走路不急。':
    'Sturdy, with a full waist and a happy glow; proper words with some fun in them, an easy walk.',
  '坐得多、动得少，湿气便聚在腰腹，下肢容易发胀':
    'Much sitting and little moving gather dampness around the waist, and your legs swell easily',
  '饭后一坐就困，大便常黏而不爽。':
    'You are sleepy as soon as you sit after a meal, and stools are often sticky.',
  '知足常乐，踏实做好手边的事；压力来了先开玩笑缓和，却把运动和体检一拖再拖。':
    'Content, and solid in what is at hand; pressure you meet with a joke, while exercise and checkups are put off again and again.',
  // 土雷
  '身形圆活、转身灵便，面带笑意，目光周到；话说得圆融，照顾得到在场每个人。':
    'Round and agile, smiling, with an eye for everyone; smooth words that leave nobody out.',
  '应酬与思虑并重，中焦之气容易滞住，脘腹胀、嗳气多':
    'Dinners and worries together make the Qi of your middle stand still: a full belly and much belching',
  '连着几场聚会后，嗓子与精神一起发虚。': 'After a row of gatherings voice and energy both run low.',
  '懂人情、会转圜，能在各方之间找到出路；散场后反复回想每句话，独处才真正喘口气。':
    'You know people and find a way out for every side; when all have left you go over each sentence, and only alone do you breathe out.',
  // 土渊
  '骨粗肉厚、腰背宽实，肤色黄褐，面相沉静；话不多，手上有力，站着像扎了根。':
    'Strong-boned, with a solid back and a calm face; few words, strong hands, stands as if rooted.',
  '耐劳而不知歇，重活久坐都压在腰上，晨起发僵':
    'You bear much and forget to rest: heavy work and long sitting load your back, stiff in the morning',
  '累过头时食量下降，感冒也好得慢。': 'When overtired you eat less, and colds take longer to heal.',
  '能扛事、不求人，答应的事一定做完；疲惫时更加沉默，把别人的关心也当成负担推开。':
    'You carry weight, ask nobody, and finish what you promise; when tired you grow quieter still, and push even concern away as a burden.',
  // 金君
  '面方额平、肤色白净，骨架轻而挺拔；吐字清晰，衣着整洁，举手投足有章法。':
    'A square face, fair skin, a light and upright frame; clear speech, neat dress, measured movements.',
  '肺气偏燥，秋冬鼻咽干痒、皮肤起屑':
    'Lung Qi tends to dryness: in autumn and winter nose and throat itch and the skin flakes',
  '喝水少时大便干结，晨起喷嚏也比旁人多。':
    'With little water stools are hard, and you sneeze more than others in the morning.',
  '是非分明、决断利落；规矩被打乱时最易动气，不发火却会冷下脸，对自己要求更严。':
    'Right and wrong are clear to you, and you decide at once; broken rules anger you most, and rather than shout you turn cold and ask more of yourself.',
  // 金岳
  '身形清瘦端正，肤白而细，眉目疏朗；声音清淡，喜素色衣着，站立时自有距离。':
    'Slim and straight, with fine fair skin; a cool voice, plain colors, and some distance.',
  '津液不算充足，咽喉与双手常觉干，换季容易干咳':
    'Few fluids: throat and hands are often dry, and a dry cough comes with the change of seasons',
  '久处空调房，皮肤紧绷得格外明显。': 'Long hours in air conditioning make your skin feel very tight.',
  '爱清静、重品格，朋友少而真；受伤时把门关上，久不与人说话，心情便一点点沉下去。':
    'You like quiet and character, with few but true friends; when hurt you close the door, and long silence slowly pulls you down.',
  // 金风
  '身材清健、步履轻快，面白而少油光，神情疏淡；说话不绕弯，行李总收得很简单。':
    'Fit and light of step, fair, with a distant look; says things straight and packs little.',
  '常在路上，饮水与睡眠不定，唇干鼻燥最先出现':
    'Always on the way, with irregular water and sleep: dry lips and nose come first',
  '受风后易干咳，皮肤经不住日晒风吹。':
    'Wind brings a dry cough, and your skin does not stand sun and weather well.',
  '不受拘束，拿得起也放得下；遇到牵绊便想抽身，热闹散尽时，偶尔觉得心里无处可落。':
    'Free, able to take up and to let go; ties make you want to leave, and when the party is over you sometimes find no place for your heart.',
  // 金雷
  '五官轮廓分明、肤色偏白，目光专注；坐姿前倾，语句精确，手边物品摆得齐整。':
    'Clear features, fair skin and an intent eye; leans forward, speaks exactly, keeps things in line.',
  '长时间盯看细处，眼干颈僵、后头发紧':
    'Long looks at small things: dry eyes, a stiff neck, a tight back of the head',
  '呼吸浅而少，咽中发燥，躺下后脑子还在核对。':
    'Shallow breath dries the throat, and in bed your mind still checks the list.',
  '一眼看出差错，做事经得起检验；怕出纰漏时反复检查，放不过自己，也难放过别人。':
    'You see a mistake at a glance, and your work stands any test; for fear of errors you check again and again, and let neither yourself nor others off.',
  // 金渊
  '骨骼坚实、面部线条硬朗，肤色白中带青；声音低沉，不怒自威，坐姿端正少动。':
    'Solid bones and firm lines, pale; a low voice with natural weight; sits straight and still.',
  '胸口常绷着，呼吸不够深，咽干、大便偏硬':
    'Your chest is often tight and the breath not deep: a dry throat and hard stools',
  '把火气压下去的时候，血压往往悄悄升上来。':
    'While you press your anger down, your blood pressure often quietly rises.',
  '自律克制，临事不乱；心里翻腾也不露声色，久了话更少、觉更浅，难得真正松一口气。':
    'Disciplined and calm in a crisis; whatever storms inside does not show, and in time you say less, sleep lighter and seldom truly relax.',
  // 水君
  '肤色偏深、眼眶微陷，头大而肩不宽；说话前先停一停，神情沉着，不轻易表态。':
    'Dark of skin, deep-set eyes, a large head; pauses before speaking, and is slow to take sides.',
  '用脑伤精，头发渐稀、眼圈发暗，腰膝不耐久坐':
    'Thinking uses up essence: thinner hair, dark rings under the eyes, a back that does not like long sitting',
  '夜里越安静越清醒，凌晨才有睡意。':
    'The quieter the night the more awake you are, and sleep comes toward morning.',
  '看得远、算得细，落子之前想好三步；局面不明时独自推演，外表平静而内里不停。':
    'You see far and reckon closely, three moves ahead; when things are unclear you work them out alone, calm outside and busy inside.',
  // 水岳
  '体态圆润含蓄，肤色微暗而有光泽，眼神安静；语声低柔，越相处越觉得耐看。':
    'Softly rounded, with a quiet eye; a low, gentle voice; the longer one knows them, the finer.',
  '精血宜养不宜耗，劳神之后皮肤发干、腰酸乏力':
    'Your essence and blood want care, not spending: mental strain brings dry skin and an aching back',
  '手脚偏凉，入冬以后尤其明显。': 'Hands and feet are cool, most of all from the start of winter.',
  '才华藏得深，等人来懂；总觉得自己还不够好，心里来回拉扯，外人却只看到安静。':
    'Your gifts lie deep and wait to be understood; you never feel good enough and are torn inside, while others see only quiet.',
  // 水风
  '身形偏瘦、手足纤长，肤色冷白或微青，目光清澈；声音轻而凉，动作安静利落。':
    'Slim, with long hands and a clear gaze; a light, cool voice; quiet and quick in all they do.',
  '阳气偏弱，四肢和小腹常凉，吃冷饮便腹中不适':
    'Yang is rather weak: limbs and lower belly are often cold, and cold drinks upset your stomach',
  '受寒后小便清长，平日很少出汗。': 'After getting cold you pass much clear urine, and you seldom sweat.',
  '爱干净、讲边界，只留少数信任的人；外界一嘈杂就想退开，反复清洗整理才觉得安稳。':
    'You like things clean and clear, and keep only a few you trust; noise makes you withdraw, and only washing and tidying again and again feels safe.',
  // 水雷
  '体形中等偏丰，面色略暗而平静，眼皮微垂；语速慢，久坐不动，神情如水面无波。':
    'Of middling, full build, calm, with lowered lids; slow speech, long sitting, a face like still water.',
  '身体的节奏慢，晨起发懵、起身快了会头晕':
    'Your body keeps a slow beat: dazed in the morning, dizzy when you get up fast',
  '天冷时畏寒浮肿，活动开了才慢慢有精神。':
    'In the cold you shiver and swell, and liven up only once you move.',
  '善于旁观，能照见别人的情绪；事情逼近时反而停住不动，旁人着急，自己也难启动。':
    'A good observer who mirrors others’ moods; when things press you stand still, others hurry, and you find it hard to start yourself.',
  // 水渊
  '骨架沉实、肤色偏深，耳大而目光内收；平日少言，一旦开口声音低厚、很有分量。':
    'Heavy-boned and dark, with large ears and an inward look; mostly silent; the voice, when it comes, is low and full.',
  '肾气易亏，劳累或熬夜后耳中鸣响、腰背发空':
    'Kidney Qi is easily short: strain or late nights bring ringing ears and an empty feeling in the back',
  '冬天精神收敛，需要比旁人更多的睡眠。':
    'In winter your spirit withdraws, and you need more sleep than others.',
  '心里有大海，面上只见平静；难过从不声张，忍到极处才像闷雷一声，过后更加沉默。':
    'An ocean in your heart, and only calm in your face; you never speak of grief, until it comes like one dull thunder, and then you are quieter still.',
};
