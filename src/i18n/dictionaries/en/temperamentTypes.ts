import type { UiDictionary } from '../uiDictionary';

/** What the service says of the twenty-five types. */
export const TEMPERAMENT_TYPES_EN: UiDictionary = {
  灵均君子: 'The Sage',
  '根扎得深，所以风来时可以弯腰。': 'Deep roots can afford to bend when the wind comes.',
  '苍松抱月，站得稳，也照得亮身边的人':
    'a green pine holding the moon: it stands firm and lights those beside it',
  '屈原《离骚》：“字余曰灵均。”灵是聪慧，均是公平，说的是一个心里装着众人的才子。':
    'From Qu Yuan’s “Li Sao”: “And my second name was Lingjun.” Ling is quick of mind and jun is fair: a gifted man who carries many in his heart.',
  '肝郁气滞、失眠多梦、春季过敏': 'liver Qi stagnation, restless sleep full of dreams, spring allergies',
  '疏肝解郁，早睡晚起多晒太阳': 'ease the liver, sleep early, get up unhurried and take plenty of sun',
  '留意肝郁气滞、失眠多梦、春季过敏':
    'Watch for liver Qi stagnation, restless sleep full of dreams, spring allergies',
  扶光少年: 'The Dawn',
  '不抢着亮，天却是你慢慢照亮的。': 'You never hurry to shine, and yet the day grows light by you.',
  '晨光过岭，最先暖的是山脚下的人家': 'morning light over the ridge warms the houses at its foot first',
  '扶光是太阳从扶桑升起时的光。谢庄《月赋》：“擅扶光于东沼。”温和，不刺眼，却没有什么挡得住它。':
    'Fuguang is the light of the sun as it rises from the tree in the east. Xie Zhuang’s “Ode to the Moon” has it by the eastern pool: mild, never glaring, and nothing holds it back.',
  '气虚乏力、脾胃不和、季节性情绪低落':
    'Qi deficiency with low energy, disharmony of spleen and stomach, low spirits as the seasons turn',
  '养心安神，站桩冥想山间慢走': 'calm the heart: standing meditation and slow walks in the hills',
  '留意气虚乏力、脾胃不和、季节性情绪低落':
    'Watch for Qi deficiency with low energy, disharmony of spleen and stomach, low spirits as the seasons turn',
  葛覃隐者: 'The Vine',
  '路不直的地方，你先看见花。': 'Where the path bends, you are the first to see the flowers.',
  '青藤过谷，绕过石头，照样走到有光的地方':
    'a green vine crosses the valley, goes around the stones and still reaches the light',
  '葛是蔓生的藤，覃是伸展。《诗经》里它漫过山谷，叶子长得正好，黄鸟停在旁边的树上唱歌。':
    'Ge is a climbing vine and tan means to spread. In the “Book of Songs” it covers the valley, its leaves at their best, while orioles sing in the trees nearby.',
  '肝气郁结、肩颈僵硬、选择焦虑失眠':
    'liver Qi stagnation, a stiff neck and shoulders, sleepless before decisions',
  '理气解郁，瑜伽轻柔舞蹈': 'let Qi move: yoga and gentle dance',
  '留意肝气郁结、肩颈僵硬、选择焦虑失眠':
    'Watch for liver Qi stagnation, a stiff neck and shoulders, sleepless before decisions',
  青阳骑士: 'The Pathfinder',
  '春雷刚响，你已经在路上了。': 'The first thunder of spring, and you are already on your way.',
  '新笋破土，一夜之间高过旧年的篱笆':
    'a bamboo shoot breaks the soil and overnight is taller than last year’s fence',
  '古人称春天为青阳。《尔雅》：“春为青阳。”这时候草木的根在地下先醒过来，推着芽往上走。':
    'The ancients called spring qingyang, the green sun, as the “Erya” says. It is the time when roots wake underground and push the buds upward.',
  '肝火旺盛、偏头痛、过劳免疫力下降': 'strong liver fire, migraine, a worn immune system after too much work',
  '清肝降火，卯时运动借春生之气': 'cool the liver: exercise at dawn, with the rising strength of spring',
  '留意肝火旺盛、偏头痛、过劳免疫力下降':
    'Watch for strong liver fire, migraine, a worn immune system after too much work',
  劲节君子: 'The Upright',
  '可以慢，可以少，就是不肯歪。': 'Slowly is fine, a little is fine, only crooked will not do.',
  '雪压青竹，低一低头，雪落了又站直':
    'snow weighs on green bamboo: it bows, lets the snow fall and stands up straight',
  '劲节是竹木坚实的节。范云写寒松，说风来了才知道它的节有多硬，雪压下来才看见它的心。':
    'Jinjie are the hard joints of bamboo and pine. Fan Yun wrote that only wind shows how firm they are, and only snow shows the heart.',
  '肝气过旺、目赤头痛、情绪暴躁': 'excess liver Qi, headaches with red eyes, a short temper',
  '滋肾养肝，亥时入睡养肝血': 'nourish kidney and liver; be asleep before eleven',
  '留意肝气过旺、目赤头痛、情绪暴躁': 'Watch for excess liver Qi, headaches with red eyes, a short temper',
  丹霄君子: 'The Lantern',
  '你点灯，不是为了让人看见你。': 'You light the lamp, and not to be seen.',
  '长明灯燃在高处，过路的人都认得方向': 'a lamp that burns on high, by which all who pass know their way',
  '丹霄是朝霞映红的天空。太阳从那里出来，照着所有的人，从不挑谁。':
    'Danxiao is the sky reddened by dawn. The sun comes out of it and shines on everybody, choosing none.',
  '心悸失眠、血压偏高、暴怒伤肝':
    'palpitations and poor sleep, raised blood pressure, anger that hurts the liver',
  '清心降火，午时必须小憩养心': 'cool the heart’s fire; a nap at noon is a must',
  '留意心悸失眠、血压偏高、暴怒伤肝':
    'Watch for palpitations and poor sleep, raised blood pressure, anger that hurts the liver',
  朱华仙子: 'The Sunlight',
  '热闹是你带来的，暖也是。': 'You bring the cheer, and the warmth as well.',
  '荷开满塘，风过处，岸上的人都慢下脚步':
    'a pond full of lotus: when the breeze passes, people on the bank walk slower',
  '朱华是红色的荷花。曹植《公宴》：“朱华冒绿池。”一个“冒”字，正是你出场的样子。':
    'Zhuhua is the red lotus. Cao Zhi wrote that it “bursts out of the green pond”, which is just how you enter a room.',
  '心火旺、口腔溃疡、皮肤敏感情绪波动': 'strong heart fire, mouth ulcers, sensitive skin, moods that swing',
  '补血养颜，舞蹈瑜伽普拉提': 'nourish the blood: dance, yoga and pilates',
  '留意心火旺、口腔溃疡、皮肤敏感情绪波动':
    'Watch for strong heart fire, mouth ulcers, sensitive skin, moods that swing',
  丹若佳人: 'The Spark',
  '心里有一簇火苗，风一动就知道。': 'There is a small flame in your heart that feels every breath of wind.',
  '榴花照眼，外头一团火，里头藏着满腹的籽': 'a pomegranate flower: fire outside, and countless seeds within',
  '丹若是石榴的别名，见于唐人的《酉阳杂俎》。花开得耀眼，心思一粒一粒都在里面。':
    'Danruo is another name of the pomegranate, found in a book of the Tang. Its flowers dazzle; its thoughts lie inside, seed by seed.',
  '失眠焦虑、神经衰弱、情绪性进食': 'sleeplessness and anxiety, nervous exhaustion, eating by mood',
  '安神定志，戌时静心忌情绪激动': 'settle the mind; keep the evening quiet and without upsets',
  '留意失眠焦虑、神经衰弱、情绪性进食':
    'Watch for sleeplessness and anxiety, nervous exhaustion, eating by mood',
  赤羽剑客: 'The Vanguard',
  '先冲上去的人，替后面的人挡了风。': 'Whoever runs in front keeps the wind off those behind.',
  '赤羽如日，鼓声未落，旗已过河':
    'red banners like the sun: the drum still sounds and they are across the river',
  '赤羽是军中的红色羽旗。子路说起心中的愿望：“赤羽若日，钟鼓之音，上震于天。”':
    'Chiyu are the red-feathered banners of an army. Confucius’ pupil Zilu dreamt of them, “like the sun, with drums that shake the sky”.',
  '肝火旺盛、血压波动、过劳': 'strong liver fire, unsteady blood pressure, overwork',
  '清肝降火，搏击短跑释放精力': 'cool the liver: spend your strength in boxing or sprints',
  '留意肝火旺盛、血压波动、过劳': 'Watch for strong liver fire, unsteady blood pressure, overwork',
  和光居士: 'The Hearth',
  '不刺眼的光，照得最久。': 'The light that does not glare lasts longest.',
  '炉火微红，谁来都能坐下烤一烤手': 'embers glow in the stove, and anyone may sit down and warm their hands',
  '《老子》：“和其光，同其尘。”把锋芒收进温和里，与众人同在一处。':
    'From the “Laozi”: “It softens its light and is one with the dust.” What is sharp is put away, to be among people.',
  '心脾两虚、过度乐观忽视健康信号':
    'heart and spleen deficiency, signs of the body overlooked out of optimism',
  '养心健脾，保持心情愉悦': 'nourish heart and spleen; stay cheerful',
  '留意心脾两虚、过度乐观忽视健康信号':
    'Watch for heart and spleen deficiency, signs of the body overlooked out of optimism',
  厚载君子: 'The Guardian',
  '你不说重，只是把它接住。': 'You do not say it is heavy, you simply hold it.',
  '大地无言，种什么都肯长': 'the earth says nothing and lets everything grow',
  '《周易》：“坤厚载物，德合无疆。”厚，才载得动。':
    'From the “Book of Changes”: “The earth is thick and carries all things.” Only what is thick can carry.',
  '脾虚湿重、消化不良、思虑过度消瘦':
    'spleen deficiency with dampness, indigestion, losing weight from worry',
  '健脾养胃，辰时早餐规律饮食': 'strengthen the spleen: breakfast between seven and nine, regular meals',
  '留意脾虚湿重、消化不良、思虑过度消瘦':
    'Watch for spleen deficiency with dampness, indigestion, losing weight from worry',
  嘉禾隐者: 'The Peacemaker',
  '桌上有你，话就能好好说。': 'With you at the table people find the right words.',
  '一茎双穗，低着头，却是满田里最饱满的': 'one stalk with two ears, its head bowed, the fullest in the field',
  '嘉禾是一茎多穗的禾谷，古人看见它，就知道这是太平的好年成。':
    'Jiahe is a stalk of grain with many ears. When the ancients found one, they knew that a peaceful, plentiful year had come.',
  '脾虚、湿气重、情绪性进食': 'spleen deficiency, dampness, eating by mood',
  '健脾养心，瑜伽花艺柔和运动': 'nourish spleen and heart: yoga, flowers, gentle exercise',
  '留意脾虚、湿气重、情绪性进食': 'Watch for spleen deficiency, dampness, eating by mood',
  坎宫居士: 'The Merry Heart',
  '日子过得踏实，笑声自己会来。': 'Live with both feet on the ground, and laughter comes by itself.',
  '社鼓坎坎，收完庄稼的人在场上跳舞': 'village drums sound, and the harvesters dance on the threshing floor',
  '“坎坎”是鼓声，也是《灵枢》写这一型的两个字；宫是土的音。合在一起，是踏着鼓点过日子的人。':
    '“Kan kan” is the sound of a drum, and the two signs by which the Língshū describes this type; gong is the note of earth: someone who walks through life to a drumbeat.',
  '脾虚、湿气重、久坐肥胖': 'spleen deficiency, dampness, obesity from sitting too long',
  '健脾养胃，辰时早餐忌久坐': 'strengthen the spleen: a good breakfast, and do not sit for hours',
  '留意脾虚、湿气重、久坐肥胖': 'Watch for spleen deficiency, dampness, obesity from sitting too long',
  陶朱公: 'The Go-Between',
  '每条路上你都有熟人，也认得回家的那条。': 'You know people on every road, and also the road home.',
  '扁舟出湖，载得动千金，也放得下千金':
    'a small boat leaves the lake: it can carry a fortune, and can leave one behind',
  '陶朱公就是范蠡。他功成后泛舟而去，几次聚起千金，又分给穷朋友和远房的兄弟。':
    'Taozhu was the name of Fan Li in trade. After his triumph he sailed away, made several fortunes and shared them with poor friends and distant kin.',
  '脾虚气滞、思虑过度、社交疲劳':
    'spleen deficiency with stagnant Qi, thinking too much, worn out by company',
  '健脾理气，太极游泳圆转运动': 'strengthen the spleen: tai chi, swimming and round movements',
  '留意脾虚气滞、思虑过度、社交疲劳':
    'Watch for spleen deficiency with stagnant Qi, thinking too much, worn out by company',
  磐石君子: 'The Rock',
  '别人靠着你，你靠着自己。': 'Others lean on you, and you lean on yourself.',
  '磐石在河心，水急也好，水缓也好，它都在': 'a great rock in midstream: fast water or slow, it is there',
  '磐石是又厚又大的石头。汉乐府里说：“磐石无转移。”认定了，就不挪。':
    'Panshi is a broad, heavy rock. A ballad of the Han says: “The rock does not move.” Once sure, it stays.',
  '脾虚、腰椎劳损、过劳免疫力下降':
    'spleen deficiency, a strained lower back, a worn immune system after too much work',
  '健脾补肾，力量训练登山徒步': 'strengthen spleen and kidney: weights, climbing and hiking',
  '留意脾虚、腰椎劳损、过劳免疫力下降':
    'Watch for spleen deficiency, a strained lower back, a worn immune system after too much work',
  白圭君子: 'The Judge',
  '是就是，不是就不是，你替大家省了许多猜测。':
    'Yes is yes and no is no: you save everybody a lot of guessing.',
  '白玉为圭，方正有棱，握在手里却是温的': 'a tablet of white jade, square and edged, yet warm in the hand',
  '白圭是行礼用的白玉。《诗经》说，玉上的斑点还可以磨掉，说错的话却收不回来。':
    'Baigui is a tablet of white jade held at rites. The “Book of Songs” says that a flaw in it can be polished away, but not a word once spoken.',
  '肺燥、便秘、皮肤干燥、鼻炎': 'lung dryness, constipation, dry skin, rhinitis',
  '润肺清燥，申时运动多喝水': 'moisten the lungs: exercise in the afternoon and drink enough',
  '留意肺燥、便秘、皮肤干燥、鼻炎': 'Watch for lung dryness, constipation, dry skin, rhinitis',
  瑾瑜君子: 'The Jade',
  '朋友不多，个个都经得起时间。': 'Few friends, and every one of them has stood the test of time.',
  '美玉在匣，不必摆出来，懂的人自会来寻':
    'fine jade in its case: whoever understands will come to look for it',
  '瑾和瑜都是美玉。屈原写“怀瑾握瑜”，说的是一个人揣着干净的心走路。':
    'Jin and yu are both fine jades. Qu Yuan wrote of “jade held in the hand and at the breast”: someone who walks with a clean heart.',
  '肺燥、皮肤干燥、孤独抑郁倾向': 'lung dryness, dry skin, a tendency to loneliness and depression',
  '润肺养阴，太极冥想申时静心': 'moisten the lungs: tai chi, meditation and a quiet afternoon',
  '留意肺燥、皮肤干燥、孤独抑郁倾向':
    'Watch for lung dryness, dry skin, a tendency to loneliness and depression',
  秋散人: 'The Wanderer',
  '来时一阵清风，走时不带走什么。': 'You come like a cool breeze and take nothing along when you go.',
  '秋云过岭，来去都轻，影子落在哪儿算哪儿': 'autumn clouds cross the ridge, light in coming and going',
  '商是秋天的音。曹丕《燕歌行》：“援琴鸣弦发清商。”清清亮亮，带一点凉。':
    'Shang is the note of autumn. Cao Pi wrote: “I touch the strings and play the clear shang”: bright, and a little cool.',
  '肺燥、皮肤干燥、归属感缺失': 'lung dryness, dry skin, feeling that one belongs nowhere',
  '润肺养阴，徒步骑行户外活动': 'moisten the lungs: hiking, cycling and the open air',
  '留意肺燥、皮肤干燥、归属感缺失': 'Watch for lung dryness, dry skin, feeling that one belongs nowhere',
  鉴微御史: 'The Keen Eye',
  '错字见了你，都会自己紧张。': 'Misprints grow nervous when they see you.',
  '明镜当窗，落一粒尘也看得见': 'a bright mirror by the window, on which a single grain of dust shows',
  '鉴是镜子，微是细处。《灵枢》写这一型“监监然”，监，就是照着看。':
    'Jian is a mirror, wei the smallest thing. The Língshū calls this type “jian jian”: it looks at things as in a mirror.',
  '肺燥、用眼过度、颈椎问题、焦虑失眠': 'lung dryness, tired eyes, neck problems, anxiety and sleeplessness',
  '明目润肺，射箭围棋专注运动': 'brighten the eyes and moisten the lungs: archery, go, calm focus',
  '留意肺燥、用眼过度、颈椎问题、焦虑失眠':
    'Watch for lung dryness, tired eyes, neck problems, anxiety and sleeplessness',
  凝肃将军: 'The General',
  '你还没有开口，屋里已经安静了。': 'You have not spoken yet, and the room is already quiet.',
  '霜落剑匣，不出鞘，也没有人忘记它在':
    'frost lies on the sword case: it stays shut, and nobody forgets what is in it',
  '水汽成霜为凝，秋晨无声为肃。《灵枢》写这一型“严严然”，说的正是这份庄重。':
    'Ning is mist turned to frost, su the silence of an autumn morning. The Língshū calls this type “yan yan”: solemn, as it is.',
  '肺燥、血压波动、情绪压抑': 'lung dryness, unsteady blood pressure, feelings held down',
  '润肺清燥，击剑力量训练': 'moisten the lungs: fencing and weights',
  '留意肺燥、血压波动、情绪压抑': 'Watch for lung dryness, unsteady blood pressure, feelings held down',
  玄渊谋主: 'The Strategist',
  '别人看棋，你看棋盘外的天气。': 'Others watch the board; you watch the weather around it.',
  '深潭映星，水面不动，星斗都在里面':
    'a deep pool holds the stars: the surface is still and the whole sky is in it',
  '玄是看不透的深色，渊是停住的深水。《老子》说古时善于行道的人“微妙玄通，深不可识”。':
    'Xuan is a dark that the eye cannot pierce, yuan is deep, still water. The “Laozi” says of the masters of old that they were “subtle and deep, not to be fathomed”.',
  '肾虚、脱发、黑眼圈、过度思虑失眠':
    'kidney deficiency, thinning hair, dark rings under the eyes, sleepless from thinking',
  '补肾益精，游泳冥想酉时静思': 'strengthen the kidneys: swimming, meditation and a quiet early evening',
  '留意肾虚、脱发、黑眼圈、过度思虑失眠':
    'Watch for kidney deficiency, thinning hair, dark rings under the eyes, sleepless from thinking',
  渊珠隐者: 'The Hidden Pearl',
  '你的光不在水面，要潜下去才看得见。': 'Your light is not on the surface: one has to dive for it.',
  '珠藏深渊，岸上的草木因它常青': 'a pearl lies in the deep, and the plants on the bank stay green for it',
  '《荀子·劝学》：“渊生珠而崖不枯。”藏着珍珠的水，连岸边都不会干枯。':
    'From the “Xunzi”: “Where the deep bears pearls, the bank does not wither.” Water that hides a pearl keeps even its shores alive.',
  '肾虚、皮肤干燥、过度内耗情绪低落': 'kidney deficiency, dry skin, low spirits from wearing oneself out',
  '补肾养颜，游泳水中瑜伽': 'nourish the kidneys: swimming and yoga in the water',
  '留意肾虚、皮肤干燥、过度内耗情绪低落':
    'Watch for kidney deficiency, dry skin, low spirits from wearing oneself out',
  渊流居士: 'The Clear Stream',
  '心里有一条溪，容不下半点浑。': 'There is a brook in your heart that bears no mud.',
  '清溪出山，水底的石头一块一块都数得清':
    'a clear brook leaves the hills, and every stone at its bottom can be counted',
  '渊里的水本来不动，有了风就成了清流。王维写青溪：“我心素已闲，清川澹如此。”':
    'Deep water stands still; with wind it becomes a clear stream. Wang Wei wrote of one: “My heart has long been at rest, as calm as this clear river.”',
  '肾虚、体寒、过度洁癖社交隔离':
    'kidney deficiency, feeling cold, cleaning too much, staying away from people',
  '补肾益精，游泳冥想水中瑜伽': 'strengthen the kidneys: swimming, meditation and yoga in the water',
  '留意肾虚、体寒、过度洁癖社交隔离':
    'Watch for kidney deficiency, feeling cold, cleaning too much, staying away from people',
  涵虚仙人: 'The Still Lake',
  '事情走近你，自己就慢下来了。': 'When things come near you, they slow down by themselves.',
  '平湖如镜，天有多大，它就装下多大': 'a calm lake like a mirror: as wide as the sky is, it holds all of it',
  '湖水与天空连成一片，叫涵虚。孟浩然站在洞庭湖边，写下“涵虚混太清”。':
    'Where a lake and the sky become one, it is called hanxu. Meng Haoran stood by Lake Dongting and wrote of it.',
  '肾虚、血压偏低、代谢缓慢': 'kidney deficiency, low blood pressure, a slow metabolism',
  '补肾益精，太极冥想站桩': 'strengthen the kidneys: tai chi, meditation and standing still',
  '留意肾虚、血压偏低、代谢缓慢': 'Watch for kidney deficiency, low blood pressure, a slow metabolism',
  安澜居士: 'The Deep Sea',
  '海面越平，底下越有力量。': 'The calmer the surface, the greater the strength below.',
  '月照平海，潮在很深的地方自己起落': 'the moon on a level sea, while the tide rises and falls far below',
  '安澜是水波平静，古人用“天下安澜”说太平日子。《灵枢》写这一型，也是“安安然”。':
    'Anlan means calm waters; the ancients used it of times of peace. The Língshū calls this type “an an”, at peace, as well.',
  '肾虚、耳鸣、过度内敛抑郁倾向': 'kidney deficiency, ringing ears, a tendency to withdraw and to depression',
  '补肾益精，太极八段锦冥想': 'strengthen the kidneys: tai chi, Baduanjin and meditation',
  '留意肾虚、耳鸣、过度内敛抑郁倾向':
    'Watch for kidney deficiency, ringing ears, a tendency to withdraw and to depression',
  '木形之人，比于上角，似于苍帝。其为人，苍色，小头，长面，大肩背，直身，小手足，好有才，劳心，少力，多忧劳于事。能春夏不能秋冬，感而病生。':
    'People of Wood are like the upper note jue and the green emperor of the east. They are greenish, with a small head, a long face, broad shoulders and back, a straight body and small hands and feet. They are gifted, work with their minds, have little strength and worry much over their affairs. They do well in spring and summer, not in autumn and winter, when they fall ill.',
  '木形的人，对应五音中的角音，气度好像东方的苍帝。皮肤的颜色偏青，头小而脸长，肩背宽阔，身子挺直，手脚小巧。有才华，爱用心思，力气不算大，常为事情操劳忧虑。春夏过得舒坦，秋冬耐不住寒凉，受了感触容易生病。':
    'People of Wood answer to the note jue and carry themselves like the green lord of the east. Greenish skin, a small head and long face, wide shoulders, a straight back, small hands and feet. Gifted and thoughtful, not very strong, always caring about something. They enjoy spring and summer, feel the cold of autumn and winter and then fall ill easily.',
  '菠菜、豆芽、枸杞、柑橘': 'spinach, bean sprouts, goji berries, tangerines',
  '每天伸展两胁，到有树的地方走 20 分钟':
    'Stretch both sides of the body every day and walk for 20 minutes where there are trees',
  '十一点前睡，让肝血归藏；清晨开窗看一会儿绿':
    'Sleep before eleven, when the liver stores the blood; in the morning open the window and look at something green',
  '火形之人，比于上徵，似于赤帝。其为人，赤色，锐面，小头，好肩背髀腹，小手足，行安地，疾心，行摇，肩背肉满，有气轻财，少信多虑，见事明，好颜，急心。能春夏不能秋冬，秋冬感而病生。':
    'People of Fire are like the upper note zhi and the red emperor. They are reddish, with a pointed face and a small head, well-shaped shoulders, back and hips, small hands and feet, and a steady step though the body sways. They have spirit and care little for money; they trust little and think much, see things clearly, and are quick of heart. They do well in spring and summer, not in autumn and winter, when they fall ill.',
  '火形的人，对应五音中的徵音，气度好像南方的赤帝。皮肤的颜色偏红，头小脸尖，肩背腰腹匀称结实，手脚小巧，步子稳而身子微摇。有气魄，不看重钱财，心思多，见事明白，性子急。春夏精神好，秋冬受了感触容易生病。':
    'People of Fire answer to the note zhi and carry themselves like the red lord of the south. Reddish skin, a small head and pointed chin, a firm and well-shaped body, small hands and feet, a steady step with a slight sway. Spirited, generous, clear-sighted and quick. At their best in spring and summer; in autumn and winter they fall ill easily.',
  '莲子、小麦、苦瓜、百合': 'lotus seeds, wheat, bitter melon, lily bulb',
  '傍晚快走或跳舞 30 分钟，出微汗就停':
    'Walk briskly or dance for 30 minutes toward evening, and stop at a light sweat',
  '午间闭目 20 分钟，晚上早一点把灯调暗': 'Close your eyes for 20 minutes at noon, and dim the lights early',
  '土形之人，比于上宫，似于上古黄帝。其为人，黄色，圆面，大头，美肩背，大腹，美股胫，小手足，多肉，上下相称，行安地，举足浮，安心，好利人，不喜权势，善附人也。能秋冬不能春夏，春夏感而病生。':
    'People of Earth are like the upper note gong and the yellow emperor of old. They are yellowish, with a round face, a large head, fine shoulders and back, a large belly, good legs, small hands and feet and much flesh, above and below in proportion. They walk firmly, are at peace, like to help others, do not care for power and are good at being with people. They do well in autumn and winter, not in spring and summer, when they fall ill.',
  '土形的人，对应五音中的宫音，气度好像中央的黄帝。皮肤的颜色偏黄，头大脸圆，肩背好看，腹部丰厚，腿脚结实，全身上下相称，步子安稳。心里安定，喜欢帮助别人，不贪权势，愿意与人亲近。秋冬过得舒坦，春夏容易生病。':
    'People of Earth answer to the note gong and carry themselves like the yellow lord of the center. Yellowish skin, a large head and round face, fine shoulders, a full belly, strong legs, all in proportion, with a calm step. At peace with themselves, glad to help, not after power, good company. They enjoy autumn and winter and fall ill more easily in spring and summer.',
  '小米、山药、南瓜、红枣': 'millet, Chinese yam, pumpkin, red dates',
  '饭后慢走 15 分钟，每天做一遍调理脾胃的单举':
    'Walk slowly for 15 minutes after meals, and once a day raise one hand at a time for the stomach',
  '七点到九点吃一顿热早餐，晚饭放在七点前':
    'A warm breakfast between seven and nine, and dinner before seven',
  '金形之人，比于上商，似于白帝。其为人，方面，白色，小头，小肩背，小腹，小手足，如骨发踵外，骨轻，身清廉，急心静悍，善为吏。能秋冬不能春夏，春夏感而病生。':
    'People of Metal are like the upper note shang and the white emperor. They have a square face, white skin, a small head, small shoulders, back and belly, small hands and feet and light bones. They are honest and upright, quick of heart yet calm and firm, and make good officials. They do well in autumn and winter, not in spring and summer, when they fall ill.',
  '金形的人，对应五音中的商音，气度好像西方的白帝。皮肤的颜色白，脸方，头小，肩背和腹部都不大，骨骼轻巧，手脚利落。为人清廉，性子急而外表沉静，决断分明，适合管事。秋冬过得舒坦，春夏受了感触容易生病。':
    'People of Metal answer to the note shang and carry themselves like the white lord of the west. Fair skin, a square face, a small head, a slight build, light bones and deft hands. Honest, quick inside and calm outside, clear in their decisions, good at running things. They enjoy autumn and winter and fall ill more easily in spring and summer.',
  '梨、银耳、白萝卜、杏仁': 'pear, white fungus, radish, almonds',
  '清晨深呼吸 10 次，每周两次游泳或扩胸':
    'Ten deep breaths in the morning; swim or open the chest twice a week',
  '九点后少说话，十点半上床，秋天更要早':
    'Speak little after nine, be in bed by half past ten, in autumn even earlier',
  '水形之人，比于上羽，似于黑帝。其为人，黑色，面不平，大头，廉颐，小肩，大腹，动手足，发行摇身，下尻长，背延延然。能秋冬不能春夏，春夏感而病生。':
    'People of Water are like the upper note yu and the black emperor. They are dark, with an uneven face, a large head, lean cheeks, small shoulders and a large belly. Their hands and feet are never still, the body sways as they walk, and the back is long. They do well in autumn and winter, not in spring and summer, when they fall ill.',
  '水形的人，对应五音中的羽音，气度好像北方的黑帝。皮肤的颜色偏深，面容不平整，头大而两颊清瘦，肩窄腹大，手脚爱动，走起路来身子摇摆，腰背很长。不轻易敬畏谁，心思深沉难测。秋冬过得舒坦，春夏容易生病。':
    'People of Water answer to the note yu and carry themselves like the black lord of the north. Darker skin, an uneven face, a large head with lean cheeks, narrow shoulders, a full belly, restless hands and feet, a swaying walk and a long back. Not easily awed, deep and hard to read. They enjoy autumn and winter and fall ill more easily in spring and summer.',
  '黑豆、核桃、海带、黑芝麻': 'black soybeans, walnuts, kelp, black sesame',
  '踮脚 30 次，一天三组，天冷在屋里做':
    'Rise on your toes 30 times, three times a day; indoors when it is cold',
  '冬天等太阳出来再出门，傍晚以后不赶事': 'In winter go out once the sun is up, and do not rush after dusk',
  '主心骨 定方向的人': 'the center, who sets the course',
  '压舱石 托得住的人': 'the ballast, who holds things up',
  '信使 带来消息的人': 'the messenger, who brings the news',
  '先锋 打开局面的人': 'the vanguard, who opens the way',
  '守夜人 看得深的人': 'the night watch, who sees deep',
  本体力: 'Strength',
  '身体底子厚不厚，累了之后多久能缓过来。': 'How solid the body is, and how soon it recovers.',
  社交能: 'Company',
  '与人往来时，是越聊越有精神，还是越聊越想回家。':
    'Whether people give you energy or make you want to go home.',
  稳定度: 'Steadiness',
  '事情忽然变了，心神和作息守不守得住。': 'Whether mind and rhythm hold when things change.',
  行动力: 'Drive',
  '从想到到做到，中间隔着多远。': 'How far it is from thinking to doing.',
  洞察度: 'Insight',
  '看人看事，看得到第几层。': 'How many layers deep you see.',
  创造力: 'Creativity',
  '能不能从旧东西里长出新东西。': 'Whether new things grow from old ones.',
  // Codes, old names and bearing of the twenty-five types
  木君: 'Wood Lord',
  木岳: 'Wood Mountain',
  木风: 'Wood Wind',
  木雷: 'Wood Thunder',
  木渊: 'Wood Depths',
  火君: 'Fire Lord',
  火岳: 'Fire Mountain',
  火风: 'Fire Wind',
  火雷: 'Fire Thunder',
  火渊: 'Fire Depths',
  土君: 'Earth Lord',
  土岳: 'Earth Mountain',
  土风: 'Earth Wind',
  土雷: 'Earth Thunder',
  土渊: 'Earth Depths',
  金君: 'Metal Lord',
  金岳: 'Metal Mountain',
  金风: 'Metal Wind',
  金雷: 'Metal Thunder',
  金渊: 'Metal Depths',
  水君: 'Water Lord',
  水岳: 'Water Mountain',
  水风: 'Water Wind',
  水雷: 'Water Thunder',
  水渊: 'Water Depths',
  岳: 'Mountain',
  风: 'Wind',
  雷: 'Thunder',
  渊: 'Depths',
  灵均: 'The Sage',
  扶光: 'The Dawn',
  葛覃: 'The Vine',
  青阳: 'The Pathfinder',
  劲节: 'The Upright',
  丹霄: 'The Lantern',
  朱华: 'The Sunlight',
  丹若: 'The Spark',
  赤羽: 'The Vanguard',
  和光: 'The Hearth',
  厚载: 'The Guardian',
  嘉禾: 'The Peacemaker',
  坎宫: 'The Merry Heart',
  陶朱: 'The Go-Between',
  磐石: 'The Rock',
  白圭: 'The Judge',
  瑾瑜: 'The Jade',
  清商: 'The Wanderer',
  鉴微: 'The Keen Eye',
  凝肃: 'The General',
  玄渊: 'The Strategist',
  渊珠: 'The Hidden Pearl',
  渊流: 'The Clear Stream',
  涵虚: 'The Still Lake',
  安澜: 'The Deep Sea',
  大角: 'Greater Jue',
  左角: 'Left Jue',
  釱角: 'Bound Jue',
  判角: 'Half Jue',
  质徵: 'Plain Zhi',
  右徵: 'Right Zhi',
  质判: 'Half Zhi',
  大宫: 'Greater Gong',
  加宫: 'Added Gong',
  左宫: 'Left Gong',
  釱商: 'Bound Shang',
  右商: 'Right Shang',
  左商: 'Left Shang',
  大羽: 'Greater Yu',
  众羽: 'Many Yu',
  桎羽: 'Held Yu',
  佗佗然: 'at ease',
  遗遗然: 'yielding',
  随随然: 'compliant',
  推推然: 'driving',
  栝栝然: 'upright',
  核核然: 'solid',
  肌肌然: 'light',
  慆慆然: 'content',
  鲛鲛然: 'leaping',
  支支颐颐然: 'carefree',
  敦敦然: 'sincere',
  婉婉然: 'gentle',
  坎坎然: 'cheerful',
  枢枢然: 'nimble',
  兀兀然: 'steadfast',
  廉廉然: 'incorruptible',
  脱脱然: 'unburdened',
  监监然: 'discerning',
  严严然: 'grave',
  汗汗然: 'broad as water',
  颊颊然: 'pleased',
  纡纡然: 'winding',
  洁洁然: 'pure',
  安安然: 'calm',
  少阳木形人: 'Wood type, Lesser Yang',
  太阳火形人: 'Fire type, Greater Yang',
  阴阳和平土形人: 'Earth type, Yin and Yang in balance',
  少阴金形人: 'Metal type, Lesser Yin',
  太阴水形人: 'Water type, Greater Yin',
  '{title}（{code}）': '{title} ({code})',
  '· {name}：{text}': '· {name}: {text}',
  '{el}行 · {form}形态': '{el} · {form}',
  '查看「{name}」的气质详情': 'More about “{name}”',
  '{name} 的气质卡 · 阴阳二十五人': 'Temperament card of {name}',
  '春 · 东方 · 苍筤青': 'Spring · East · Bamboo Green',
  '夏 · 南方 · 朱湛赤': 'Summer · South · Vermilion',
  '长夏 · 中央 · 郁金黄': 'Late summer · Center · Turmeric Yellow',
  '秋 · 西方 · 缟素白': 'Autumn · West · Silk White',
  '冬 · 北方 · 玄渊黑': 'Winter · North · Deep Black',
};
