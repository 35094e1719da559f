import type { OwnEnglish } from '../languages/ownTexts';

/** The tasks that the double-hours give to every day. */
export const PRACTICES_IN_ENGLISH: OwnEnglish = {
  为什么是现在: 'Why now',
  '晨起 6:30': 'On getting up, 6:30',
  '出门前 7:30': 'Before you go out, 7:30',
  '饭后 12:40': 'After lunch, 12:40',
  '工间 15:30': 'During a break, 15:30',
  '睡前 21:40': 'At bedtime, 21:40',

  陈皮温水: 'Warm tangerine peel water',
  '陈皮 2 克泡 300 毫升温水，小口喝完': '2 g of dried tangerine peel in 300 ml of warm water, in small sips',
  '夜里肺经刚交班，大肠经接手，一杯温的正好把肠子叫醒':
    'The lungs have just handed over to the large intestine: a warm cup wakes the bowels',
  '喝完坐五分钟马桶，不急不催，让身体记住这个时间':
    'Then sit on the toilet for five minutes without straining, so that the body learns the hour',
  桂圆红枣茶: 'Longan and red date tea',
  '桂圆 3 颗、红枣 2 颗，热水闷 10 分钟': '3 longans and 2 red dates, 10 minutes in hot water',
  '肺经歇下，大肠经当令，肚子先暖起来，传送才有力气':
    'It is the hour of the large intestine: a warm belly has the strength to work',
  '口干、长痘的日子换成白开水': 'If your mouth is dry or you break out, have plain water instead',
  淡竹温水: 'Warm water with bamboo leaf',
  '白开水 300 毫升，加两片鲜薄荷或一小撮淡竹叶':
    '300 ml of boiled water with two fresh mint leaves or a pinch of bamboo leaf',
  '肺经歇下，大肠经当令，水到了，浊气才有路可走':
    'It is the hour of the large intestine: water opens the way for what has to leave',
  '水温到手腕不烫就好，别空腹喝冰的': 'Comfortably warm, and nothing iced on an empty stomach',

  上薄下厚: 'Light above, warm below',
  '上身减一件，裤子和袜子晚两周再换薄':
    'One layer less on top; keep the warm pants and socks for two more weeks',
  '胃经从脸走到脚，腿脚暖了，早饭也更容易化开':
    'The stomach meridian runs from the face to the feet: warm legs help with breakfast',
  绿色和米色都衬这个季节的气色: 'Green and beige suit this season',
  棉麻透气: 'Cotton and linen',
  '穿浅色棉麻，包里放一件薄外套对付空调':
    'Light colors in cotton or linen, and a thin jacket for air conditioning',
  '辰时阳气升得快，衣服透气，汗才出得匀':
    'The day heats up fast now: clothes that breathe let you sweat evenly',
  后颈和肚脐别对着冷风: 'Keep cold air off your neck and belly',
  围巾先上: 'A scarf first',
  '出门围一条薄围巾，进屋就摘': 'A thin scarf outdoors, off again inside',
  '早晚温差大，先护住脖子，胃口和嗓子都安稳':
    'Mornings and evenings are cold: a warm neck keeps throat and appetite steady',
  '浅灰、米白和燕麦色都很耐看': 'Light gray, cream and oat look good',
  护住腰腹: 'Keep your middle warm',
  '贴身加一件背心，帽子和手套带上': 'A vest next to the skin, and take hat and gloves',
  '胃喜暖，腰腹不凉，早饭才化得动': 'The stomach likes warmth: breakfast needs a warm belly',
  '外套选深色，里面配一点暖红，人显精神': 'A dark coat with a touch of warm red looks awake',

  吸四呼六: 'In for four, out for six',
  '坐稳，吸气数 4，呼气数 6，做 10 次': 'Sit well, breathe in for 4 and out for 6, ten times',
  '心经当令，呼气拉长，心跳会自己慢下来': 'It is the hour of the heart: a long breath out slows its beat',
  '做完闭目歇 15 分钟，别超过半小时':
    'Then rest for 15 minutes with your eyes closed, half an hour at the most',
  听息小憩: 'Rest with your breath',
  '闭上眼，只听自己的呼吸，10 分钟': 'Close your eyes and only listen to your breath, 10 minutes',
  '心经当令，心静一静，下午的精神就有了底':
    'It is the hour of the heart: a quiet moment carries the afternoon',
  '走神很正常，轻轻回到下一次呼吸就好': 'When your thoughts wander, gently come back to the next breath',
  呵字诀: 'The sound “he”',
  '站着轻轻吐“呵”，6 次为一组': 'Stand and softly breathe out “he”, six times',
  '六字诀里“呵”对应心，吐出去的是一上午的燥':
    'Of the six sounds this one belongs to the heart: it lets the morning’s heat go',
  '声音自己听得见就够，不用大声': 'Just loud enough for you to hear',

  肩背拉伸: 'Shoulder stretch',
  '双手背后扣住，挺胸停 10 秒，做 3 次':
    'Clasp your hands behind your back, open the chest for 10 seconds, 3 times',
  '膀胱经走在背上，背一松，人就不沉了': 'The bladder meridian runs down the back: a loose back feels light',
  '顺便喝两百毫升水，正是补水的时候': 'Drink 200 ml of water with it: this is the time',
  前屈拉伸: 'Forward bend',
  '扶着椅背慢慢弯腰，停 15 秒，做 3 次': 'Hold a chair and bend slowly, stay for 15 seconds, 3 times',
  '从后腰到小腿都是膀胱经，拉开它比揉肩更解乏':
    'From the lower back to the calves runs the bladder meridian: stretching it refreshes',
  '膝盖微弯就好，不追求碰到脚尖': 'Keep your knees slightly bent; you don’t need to reach your toes',
  侧弯拉伸: 'Side bend',
  '一手举过头向另一侧弯，左右各 8 次': 'One arm over your head, bend to the other side, 8 times each',
  '胆经走在身体两侧，拉一拉，心里的闷也散些':
    'The gallbladder meridian runs along the sides: stretching it eases the mood',
  '做完看一会儿远处，眼睛也歇歇': 'Then look into the distance and rest your eyes',

  静坐听乐: 'Sit and listen',
  '坐稳，放一段慢的音乐，只听其中一样乐器，5 分钟':
    'Sit well, play something slow and follow one instrument, 5 minutes',
  '这个时辰不必多做，静下来，气血自己会走':
    'There is nothing to do now: in the quiet the body looks after itself',
  '想到别的事也没关系，听见音乐就回来': 'Thoughts may come; the music brings you back',

  按揉神门: 'Press Shenmen (HT7)',
  '腕横纹小指一侧的凹陷，每侧按 1 分钟':
    'In the hollow of the wrist crease below the little finger, 1 minute on each side',
  '三焦经当令，神门一按，心先收工': 'The day is closing: this point lets the heart rest first',
  '放一段慢的音乐，音量比翻书声大一点就够；子时胆经当令前睡着最好':
    'Play something slow, hardly louder than turning a page; best asleep before 11 PM',
  搓热涌泉: 'Rub Yongquan (KI1) warm',
  '脚底前三分之一的凹陷，每侧搓 100 下':
    'The hollow in the front third of the sole, 100 strokes on each side',
  '脚热了，浮在上头的热才肯往下走': 'Warm feet draw the heat down from the head',
  '配一段轻音乐，搓完穿上袜子，接着就是子时胆经当令，该睡了':
    'With some quiet music; then socks on, and to bed before 11 PM',
  按揉太冲: 'Press Taichong (LR3)',
  '脚背一二趾骨之间，每侧按 2 分钟':
    'On the back of the foot between the first two toe bones, 2 minutes on each side',
  '把白天的急气放一放，肝经在后半夜才好干活':
    'Let go of the day’s haste, so that the liver can work in the night',
  '配着慢音乐呼气，按到不那么疼就停，子时胆经当令前合眼':
    'Breathe out to slow music, stop when it hurts less, and close your eyes before 11 PM',
};
