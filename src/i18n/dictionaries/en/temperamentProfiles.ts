import type { UiDictionary } from '../uiDictionary';

/** The type that was written out in full. */
export const TEMPERAMENT_PROFILES_EN: UiDictionary = {
  '根据体质选择适宜食物，避免损伤脏腑': 'Choose foods that suit your constitution and spare the organs',
  '顺应四时规律，调整作息节奏': 'Live with the four seasons, and keep regular hours',
  '调节情绪，保持心态平和': 'Steady your feelings and keep an even mind',
  通过特定呼吸法调节气机: 'Move Qi by certain ways of breathing',
  '导引功法与拳术套路结合，形神兼养': 'Guided stretches together with martial forms, for body and spirit',
  按摩特定穴位疏通经络: 'Massage certain points to open the meridians',
  '木君·灵均君子': 'Wood Lord · The Sage',
  '仁德·生发·柔韧': 'Kindness · growth · suppleness',
  '后皇嘉树，橘徕服兮。\n受命不迁，生南国兮。\n深固难徙，更壹志兮。\n绿叶素荣，纷其可喜兮。':
    '“Fairest of trees on earth, the orange came to serve.\nIt keeps its charge, and grows in the south alone.\nDeep-rooted, hard to move, and of one mind.\nGreen leaves, white flowers, lovely in their plenty.”',
  '屈原《九章·橘颂》': 'Qu Yuan, “In Praise of the Orange Tree”',
  苍松抱月: 'A Pine Holding the Moon',
  '松根咬定山石，枝间托着一轮明月：站得稳，也照得亮身边的人。':
    'Roots grip the rock and branches hold a bright moon: you stand firm, and light up those beside you.',
  '肤色青白而细，不易出油，换季时两颊容易发干。':
    'Pale, fine skin with little oil; the cheeks dry easily as seasons change.',
  '身形修长，肩背舒展，坐久了也不肯塌腰。':
    'Tall, with open shoulders; you don’t slump even after long sitting.',
  '面长额宽，眉目清秀，神情温和而专注。':
    'A long face with a wide forehead, fine features and a gentle, attentive look.',
  '手指细长，骨节分明，指甲起棱时多半是又熬了夜。':
    'Long fingers with clear joints; ridged nails mostly mean another late night.',
  '情绪细腻，喜怒不轻易出口，心事常留到夜里再想。':
    'You feel finely and don’t speak of joy or anger easily; what is on your mind waits for the night.',
  '先想明白再动手，一旦动手便不肯半途而废。':
    'You think first and then act, and once you act you don’t stop halfway.',
  '朋友不多而交情长久，肯为人出主意，不爱凑热闹。':
    'Few friends, and for long; you are glad to advise, and don’t care for crowds.',
  '肝胆之气偏盛，脾胃偏弱，心情一紧先影响胃口。':
    'Strong Qi of liver and gallbladder and a weaker stomach: tension takes your appetite first.',
  '气行快而血易亏，劳神之后眼干、指甲薄，睡足便能补回。':
    'Qi moves fast and blood runs short: after mental strain come dry eyes and thin nails, and enough sleep makes up for it.',
  '足厥阴肝经、足少阳胆经': 'Liver meridian and Gallbladder meridian',
  '能春夏不能秋冬，天气回暖时精神最好':
    'At ease in spring and summer, not in autumn and winter; best when the weather warms up',
  '喜欢有树有风的地方，不爱久待密闭的房间。':
    'You like places with trees and wind, and not closed rooms for long.',
  '秋燥与冬寒最易引动旧疾，入春则防花粉':
    'Dry autumns and cold winters wake old complaints most; in spring beware of pollen',
  '肝郁气滞、偏头痛、乳腺增生': 'liver Qi stagnation, migraine, breast hyperplasia',
  '长期压着情绪、少动晚睡时，胁胀、头痛与失眠会一起找上门。':
    'When feelings are held down for long, with little exercise and late nights, tight sides, headaches and sleeplessness come together.',
  '子时前入睡，每周出三次微汗，心里有话当天说完。':
    'Asleep before eleven, a light sweat three times a week, and what is on your mind said the same day.',
  '你是人群里那棵自带荫凉的树：朋友来乘凉，同事来倾诉，连楼下的猫都爱在你脚边打盹。只是树也会累——别人都走了，你还在琢磨刚才那句话是不是说重了。':
    'You are the tree in the crowd that brings its own shade: friends come to cool off, colleagues to pour out their hearts, and even the cat downstairs naps at your feet. But trees get tired too: when all have left, you still wonder whether you put it too harshly.',
  '#自带荫凉': '#bringsownshade',
  '#想得很远': '#thinksfarahead',
  '#温柔而坚定': '#gentleandfirm',
  '#深夜复盘': '#latenightreview',
  '#春天满电': '#fullofspring',
  教师: 'teacher',
  心理咨询师: 'counselor',
  设计师: 'designer',
  研究员: 'researcher',
  公益工作者: 'charity worker',
  高压销售: 'high-pressure sales',
  催收: 'debt collection',
  夜班值守: 'night duty',
  短线交易: 'day trading',
  '慢热而长情，用陪伴和记得小事来表达喜欢。':
    'Slow to warm up and long to stay; you show love by being there and by remembering small things.',
  '嘴上说没事，心里已经写完一篇长文': 'Says it is nothing, with a whole essay already written inside',
  '总替对方着想，忘记说自己要什么': 'Always thinks of the other, and forgets to say what you want',
  记得你随口提过的愿望: 'Remembers a wish that you mentioned in passing',
  吵架之后先递来一杯热茶: 'After a quarrel, a cup of hot tea comes first',
  '看重意义多过数字，钱来得稳，花在书和朋友身上最痛快。':
    'Meaning counts more than numbers; money comes steadily, and you like it best spent on books and friends.',
  '先存后花，每月固定留出一份；替人担保之前，睡一夜再决定。':
    'Save first, then spend, with a fixed part each month; sleep a night before you vouch for somebody.',
  '压力来时先沉默、再失眠，最后才让人看出来。':
    'Under pressure first silence, then sleeplessness, and only then does anybody notice.',
  '把担心的事写成清单，只做第一件，做完就去有树的地方走二十分钟。':
    'Write down what worries you, do only the first thing, then walk for twenty minutes among trees.',
  '把“我再想想”改成“我先试一小步”。': 'Turn “let me think again” into “let me try a small step”.',
  '学会说不：枝条剪去几根，主干才长得高。': 'Learn to say no: with a few branches cut the trunk grows tall.',
  '心情不好时先动身体，再动脑子。': 'In a bad mood move your body first, then your head.',
  '土厚而能养木，他的安稳接得住你的思虑。': 'Deep earth nourishes wood: their calm can hold your worries.',
  '木遇烈火易耗，他一路向前，你会跟得很累。':
    'Wood burns up near a great fire: they rush ahead, and following tires you.',
  屈原: 'Qu Yuan',
  杜甫: 'Du Fu',
  范仲淹: 'Fan Zhongyan',
  苏轼: 'Su Shi',
  芹菜: 'Celery',
  山楂: 'Hawthorn',
  烈酒: 'Strong alcohol',
  辛辣烧烤: 'Spicy grilled food',
  油炸甜食: 'Fried sweets',
  '玫瑰花3克、陈皮3克，沸水焖10分钟，午后温饮；孕期不饮':
    '3 g each of rose buds and tangerine peel, 10 minutes in boiling water, warm in the afternoon; not during pregnancy',
  '卯时（5-7点）': 'Mao hour (5:00-7:00)',
  '亥时（21-23点）': 'Hai hour (21:00-23:00)',
  起身先伸展两胁再洗漱: 'Stretch both sides before you wash',
  '每用眼一小时，望远处三分钟': 'After each hour of using your eyes look into the distance for three minutes',
  '晚饭后散步二十分钟，不带着心事上床': 'Walk for twenty minutes after dinner, and don’t take worries to bed',
  '以疏为养，有话当日说完': 'Let it flow: say what there is to say the same day',
  每晚写三行心情: 'Three lines about your mood each evening',
  生气时先慢呼三口气: 'When angry, breathe out slowly three times first',
  每周见一位能说真话的朋友: 'Once a week see a friend who tells you the truth',
  一个月去一次山林: 'Once a month go to the woods',
  '嘘字诀（六字诀之一）': 'The sound Xu (one of the six healing sounds)',
  '两脚与肩同宽站定，舌抵上颚，鼻吸一口气到小腹':
    'Stand with feet as wide as your shoulders, tongue against the palate, and breathe in through the nose down to the belly',
  '呼气时嘴角后引，缓缓念“嘘”，两眼随之睁开':
    'Breathing out, draw back the corners of your mouth, slowly say “Xu”, and open your eyes with it',
  '意想胸胁之气从两侧松开，顺着腿内侧落下':
    'Let the Qi of chest and flanks loosen on both sides and sink along the inner legs',
  '一呼一吸为一遍，连做六遍，不求声响': 'One breath in and out is one time: do six, without caring for sound',
  瑜伽侧伸展: 'Yoga side stretches',
  林间快走: 'Brisk walks among trees',
  五禽戏鹿式: 'The deer of the Five Animals',
  带着怒气的对抗比赛: 'Competing in anger',
  深夜高强度训练: 'Hard training late at night',
  大汗后吹风: 'Wind after heavy sweating',
  足厥阴肝经: 'Liver meridian (foot)',
  太冲穴: 'Taichong',
  '足背第一、二跖骨之间的凹陷处': 'In the hollow between the first two bones of the foot, on its back',
  '疏肝理气，缓解头胀易怒': 'Moves liver Qi and eases a full head and a short temper',
  期门穴: 'Qimen',
  乳头直下第六肋间隙: 'Straight below the nipple, in the sixth space between the ribs',
  '宽胸行气，缓解胁肋胀满': 'Opens the chest and eases tight sides',
  '内踝尖上四横指，胫骨后缘': 'Four fingers above the inner ankle, behind the shin',
  '养血调经；怀孕时穴位先放下': 'Nourishes blood and steadies the cycle; not to be pressed during pregnancy',
  苍青: 'Dark green',
  '竹、玉': 'Bamboo, jade',
  '松、竹、兰': 'Pine, bamboo, orchid',
  '心宽一寸，木长一尺；今日的气，不留到明日。':
    'An inch of ease in the heart is a foot of growth for wood; don’t keep today’s anger for tomorrow.',
  '《黄帝内经·灵枢·阴阳二十五人》：“木形之人，比于上角，似于苍帝。”雅称取自屈原《离骚》：“字余曰灵均。”':
    'Huángdì Nèijīng · Língshū · Yīnyáng Èrshíwǔ Rén: “People of Wood are like the upper note jue and the green emperor.” The name is from Qu Yuan’s “Li Sao”: “and called me Lingjun.”',
};
