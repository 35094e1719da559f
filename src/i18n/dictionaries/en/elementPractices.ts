import type { UiDictionary } from '../uiDictionary';

/** What each element's type can do for itself on a day: name, how, why, when, and what it does. */
export const ELEMENT_PRACTICES_EN: UiDictionary = {
  玫瑰陈皮茶: 'Rose and tangerine peel tea',
  '玫瑰5朵陈皮3克，沸水焖10分钟': '5 roses and 3 g of tangerine peel, 10 minutes in boiling water',
  '木形人肝气易郁，玫瑰行气、陈皮和中，气顺则胸胁不胀，饭也吃得香；孕期不饮。':
    'Liver Qi of the Wood type is easily held back. Rose moves it, tangerine peel settles the stomach: the chest loosens and food tastes good. Not during pregnancy.',
  疏肝: 'eases the liver',
  枸杞菊花饮: 'Goji and chrysanthemum tea',
  '枸杞10粒菊花5朵，代茶温饮': '10 goji berries and 5 chrysanthemums, sipped warm like tea',
  '木形人用眼多、耗肝血，枸杞养血、菊花清肝，看屏幕久了眼睛干涩时最相宜。':
    'Heavy use of the eyes drains the Wood type’s liver blood. Goji nourishes it, chrysanthemum cools: best when eyes are dry from the screen.',
  明目: 'clears the eyes',
  清炒时令绿蔬: 'Stir-fried greens in season',
  '每餐一捧绿叶菜，少油快炒': 'A handful of green leaves with each meal, fried quickly with little oil',
  '青色入肝，木形人多吃芹菜、菠菜一类绿叶，助肝气舒展；炒得清淡，脾胃也不受累。':
    'Green goes to the liver. Celery, spinach and the like help the Wood type’s liver Qi unfold, and cooked lightly they don’t burden the stomach.',
  养肝: 'nourishes the liver',
  子时前入睡: 'Asleep before eleven',
  '22:30上床，23点前睡着': 'In bed by 10:30 PM, asleep by 11',
  '子时胆经、丑时肝经当令，木形人此时睡熟，肝血才能归藏，次日眼睛清亮、脾气平和。':
    'From eleven to three the gallbladder and liver meridians rule. Only in deep sleep can the Wood type’s liver store the blood: clear eyes and an even temper the next day.',
  养血: 'nourishes the blood',
  晨起舒展: 'Morning stretch',
  '醒后双手上举，伸展10次': 'On waking raise both arms and stretch, 10 times',
  '木喜条达，木形人睡过一夜筋易发紧，起身先把两胁和肩背拉开，气机一早就顺畅。':
    'Wood likes to stretch. After a night the Wood type’s tendons are tight: open sides and shoulders first, and Qi flows from the morning on.',
  舒筋: 'loosens tendons',
  远眺养目: 'Look into the distance',
  每小时望远处3分钟: '3 minutes of looking far, every hour',
  '肝开窍于目，木形人久视最伤肝血；隔一阵望一望远处的绿树，眼睛与心思一起歇下。':
    'The liver opens into the eyes, and long staring strains the Wood type most. Now and then look at green trees far away, and rest eyes and thoughts together.',
  随时: 'Any time',
  养目: 'rests the eyes',
  左右开弓: 'Drawing the bow',
  '八段锦第二式，左右各8次': 'The second form of Baduanjin, 8 times on each side',
  '开胸展臂正好牵动两胁的肝胆经，木形人练上几分钟，胸口的闷气便随呼吸散开。':
    'Opening chest and arms stretches the liver and gallbladder meridians at the sides. After a few minutes the Wood type’s stuffy chest clears with the breath.',
  理气: 'moves Qi',
  林间慢走: 'A slow walk among trees',
  '树多处步行30分钟，微汗即止': '30 minutes where there are many trees, until you sweat a little',
  '肝主筋，木形人宜在绿意里活动，匀步慢走让筋脉得养；走到微汗就停，别赶成绩。':
    'The liver rules the tendons, and the Wood type does well among green: an even, slow walk nourishes them. Stop at a light sweat, and don’t chase results.',
  养筋: 'nourishes tendons',
  嘘字呼气: 'The sound Xu',
  '缓呼“嘘”字6次，放松胸胁': 'Breathe out “Xu” slowly 6 times, and loosen chest and sides',
  '六字诀以嘘字应肝，木形人生闷气时慢慢嘘出，胸胁松开，火气就不往头上走。':
    'Of the six healing sounds Xu belongs to the liver. When the Wood type is sulking, a slow Xu loosens the sides, and the heat does not rise to the head.',
  郁闷时: 'When you feel low',
  疏郁: 'lifts gloom',
  写下心事: 'Write it down',
  '写满一页纸，写完就合上': 'Fill a page, then close the notebook',
  '木形人凡事放在心里反复想，写出来等于替肝气开一扇窗，合上本子就不再追究。':
    'The Wood type turns everything over in the heart. Writing opens a window for liver Qi; once the notebook is closed, let it rest.',
  解郁: 'lifts the mood',
  莲子百合羹: 'Lotus seed and lily soup',
  '莲子百合各20克，小火煮软': '20 g each of lotus seeds and lily bulb, simmered until soft',
  '火形人心火易浮，莲子安神、百合清心，晚饭后喝小半碗，夜里更容易收住心神。':
    'The Fire type’s heart fire rises easily. Lotus seed calms and lily clears: half a small bowl after dinner, and the mind settles more easily at night.',
  养心: 'nourishes the heart',
  苦瓜小炒: 'Stir-fried bitter melon',
  '苦瓜半根焯水，少油快炒': 'Half a bitter melon, blanched and fried quickly with little oil',
  '苦味入心，火形人口舌生疮、心烦时吃几口苦瓜，能把上冲的火气往下引；胃寒者少吃。':
    'Bitter goes to the heart. With mouth sores or a restless heart, a few bites lead the Fire type’s rising heat down. Only a little if your stomach is easily chilled.',
  清火: 'clears fire',
  乌梅麦冬饮: 'Plum and ophiopogon drink',
  '乌梅3颗麦冬10克，煮水温饮': '3 smoked plums and 10 g of ophiopogon root, boiled, drunk warm',
  '火形人多汗伤津，乌梅敛汗、麦冬滋阴，午后慢慢喝上一杯，口干与心烦都会缓下来。':
    'Heavy sweating drains the Fire type’s fluids. Smoked plum holds sweat back, ophiopogon nourishes Yin: a cup in the afternoon eases a dry mouth and a restless heart.',
  生津: 'restores fluids',
  午时小憩: 'A nap at noon',
  饭后静坐或平躺20分钟: 'Sit quietly or lie down for 20 minutes after lunch',
  '午时心经当令，火形人一上午用神太过，闭目二十分钟，心火下行，下午便不急不躁。':
    'Noon is the hour of the heart meridian, and by then the Fire type has used up much spirit. Twenty minutes with closed eyes bring the fire down, and the afternoon is calm.',
  养神: 'rests the spirit',
  睡前离屏: 'Screens off before bed',
  '21:30后放下手机，调暗灯': 'Phone away at 9:30 PM, lights dimmed',
  '火形人神气外浮，亮光与消息最能撩动心火；睡前一小时让眼睛歇着，入睡就不费劲。':
    'The Fire type’s spirit floats, and light and messages stir it most. Rest your eyes for the last hour, and falling asleep takes no effort.',
  安神: 'calms',
  摇头摆尾: 'Shaking head and tail',
  '八段锦第五式，左右各6次': 'The fifth form of Baduanjin, 6 times on each side',
  '此式专去心火，火形人俯身摇摆时气血下行，头面的燥热随之松开；头晕时动作放小。':
    'This form clears heart fire. As the Fire type bends and sways, Qi and blood sink and the heat in the face lets go. Make smaller movements if you feel dizzy.',
  降火: 'brings fire down',
  晚风慢骑: 'An easy evening ride',
  '平路骑行20分钟，能说话为度': '20 minutes on level roads, slowly enough to talk',
  '火形人一比赛就上头，慢慢骑反而养心；心跳平稳、微微出汗，血脉自然通畅。':
    'A race goes to the Fire type’s head; a slow ride is good for the heart. With a steady pulse and a light sweat the blood flows by itself.',
  通脉: 'opens vessels',
  呵字呼气: 'The sound He',
  '缓呼“呵”字6次，舌头放平': 'Breathe out “He” slowly 6 times, with a flat tongue',
  '六字诀以呵字应心，火形人着急上火时轻轻呵出，心里的热气散去，话也慢下来。':
    'Of the six healing sounds He belongs to the heart. When the Fire type is in a rush, a soft He lets the heat out, and speech slows down.',
  着急时: 'When in a rush',
  宁心: 'calms the heart',
  三息再答: 'Three breaths before you answer',
  '开口之前，先呼吸三次': 'Breathe three times before you speak',
  '火形人心直口快，喜怒都来得急；先喘三口气再回答，心神守得住，也少说后悔的话。':
    'The Fire type speaks straight, and joy and anger come fast. Three breaths first keep the mind in place, and save you words you would regret.',
  缓急: 'slows haste',
  山药小米粥: 'Chinese yam and millet congee',
  '山药100克小米50克，熬至开花': '100 g of Chinese yam and 50 g of millet, boiled until soft',
  '土形人以脾胃为根本，山药补气、小米和胃，辰时热热地喝一碗，一天都有底气。':
    'Spleen and stomach are the Earth type’s root: Chinese yam gives Qi and millet settles the stomach. A warm bowl between seven and nine carries the whole day.',
  健脾: 'strengthens the spleen',
  陈皮薏米水: 'Tangerine peel and Job’s tears water',
  '炒薏米20克陈皮3克，煮20分钟':
    '20 g of roasted Job’s tears and 3 g of tangerine peel, boiled for 20 minutes',
  '土形人湿气易留，炒薏米利湿、陈皮理气，身子发沉时喝一杯会轻快些；孕期不用。':
    'Dampness stays with the Earth type. Roasted Job’s tears drain it and tangerine peel moves Qi: a cup lightens a heavy body. Not during pregnancy.',
  祛湿: 'clears dampness',
  七分饱: 'Stop before you are full',
  '每餐少盛一勺，每口嚼20下': 'A spoon less with each meal, and chew each bite 20 times',
  '土形人胃口好而运化慢，留三分余地给脾气周转，饭后不困不胀，腰腹也跟着轻。':
    'The Earth type eats well and digests slowly. Leave some room to work in: no sleepiness and no bloating after meals, and a lighter waist.',
  三餐时: 'At meals',
  和胃: 'settles the stomach',
  饭后百步: 'A walk after meals',
  '饭后歇10分钟，再慢走15分钟': 'Rest for 10 minutes after the meal, then walk slowly for 15',
  '脾主四肢，土形人一坐就懒，饭后慢慢走几圈，水谷化得开，湿气不往腰上堆。':
    'The spleen rules the limbs, and sitting makes the Earth type lazy. A few slow rounds after a meal digest it, and dampness does not gather at the waist.',
  助运: 'helps digestion',
  三餐定时: 'Meals at fixed hours',
  三餐钟点前后不差半小时: 'Meal times within half an hour of each other every day',
  '土性守信，土形人的脾胃最认钟点；辰时吃早饭、酉时收晚饭，运化就不会乱。':
    'Earth keeps its word, and the Earth type’s stomach knows the clock. Breakfast between seven and nine and dinner by seven keep digestion in order.',
  每日: 'Every day',
  养胃: 'nourishes the stomach',
  单手上举: 'Raising one arm',
  '八段锦第三式，左右各8次': 'The third form of Baduanjin, 8 times on each side',
  '一手上托、一手下按，正好牵动脾胃两经，土形人练完肚腹松快，胀气随之下行。':
    'One hand pushes up, one down, and stretches the spleen and stomach meridians. Afterward the Earth type’s belly is loose, and bloating goes down.',
  调中: 'settles the middle',
  顺时摩腹: 'Circles on the belly',
  掌心绕脐顺时针揉36圈: '36 clockwise circles around the navel with your palm',
  '腹为脾胃之乡，土形人早晚揉一揉，中焦得暖，大便也规律；刚吃饱和孕期不揉。':
    'The belly is the home of spleen and stomach. Rubbed in the morning and evening it grows warm, and the bowels are regular. Not right after a meal, nor during pregnancy.',
  通腑: 'moves the bowels',
  哼歌散思: 'Hum your thoughts away',
  '哼一首老歌，哼满5分钟': 'Hum an old song for 5 minutes',
  '思则气结，土形人想多了就吃不下；哼歌时气息一长一短，结住的心思自己松开。':
    'Brooding knots Qi, and an Earth type who thinks too much can’t eat. Humming makes the breath long and short, and the knot loosens by itself.',
  解思: 'loosens thoughts',
  只定一事: 'One thing only',
  写下今天最要紧的一件事: 'Write down the one thing that matters most today',
  '土形人爱替大家操心，件件放在心上最伤脾；先认定一件，其余明天再想，胃口就回来。':
    'The Earth type cares for everybody, and carrying it all harms the spleen most. Settle on one thing and leave the rest for tomorrow, and the appetite returns.',
  早饭后: 'After breakfast',
  定思: 'settles thoughts',
  银耳雪梨羹: 'White fungus and pear soup',
  '银耳半朵雪梨1个，炖40分钟': 'Half a white fungus and 1 pear, simmered for 40 minutes',
  '金形人肺喜润恶燥，银耳滋阴、雪梨生津，秋冬喝一小碗，咽干和干咳都会减轻。':
    'The Metal type’s lungs like moisture and dislike dryness. White fungus nourishes Yin and pear gives fluids: a small bowl in autumn and winter eases a dry throat and cough.',
  润肺: 'moistens the lungs',
  百合杏仁粥: 'Lily and apricot kernel congee',
  '百合20克甜杏仁10克，同米煮': '20 g of lily bulb and 10 g of sweet apricot kernels, boiled with rice',
  '白色入肺，百合养阴、甜杏仁润肠，金形人换季时早上喝一碗，嗓子和大便都不干。':
    'White goes to the lungs. Lily nourishes Yin and sweet apricot kernel moistens the bowels: a bowl in the morning as seasons change keeps the Metal type’s throat and stools from drying.',
  润燥: 'eases dryness',
  晨起温水: 'Warm water in the morning',
  '起身喝200毫升温水，小口咽': '200 ml of warm water on getting up, in small sips',
  '卯时大肠经当令，金形人津液偏少，先润一润肠道，肺气也好往下降，排便更顺。':
    'From five to seven the large intestine meridian rules. The Metal type has few fluids: moisten the bowels first, lung Qi sinks well, and bowel movements come easier.',
  通便: 'eases the bowels',
  护颈避风: 'Keep wind off your neck',
  '出门系薄围巾，冷风不对颈吹': 'A thin scarf outdoors, and no cold wind on the neck',
  '肺主皮毛，金形人怕风怕燥，颈后受凉最先打喷嚏；护住这一处，一季少感冒几回。':
    'The lungs rule the skin, and the Metal type fears wind and dryness: a cold neck brings the first sneeze. Protect it, and you catch fewer colds in a season.',
  出门时: 'When you go out',
  固表: 'strengthens defenses',
  卧室加湿: 'A humid bedroom',
  '湿度保持在50%上下': 'Keep humidity at about 50%',
  '金形人住处太干，鼻咽和皮肤先受罪；睡前放一盆水或开加湿器，肺得润则呼吸顺。':
    'In a dry home the Metal type’s nose, throat and skin suffer first. A bowl of water or a humidifier before bed moistens the lungs, and breath flows.',
  养阴: 'nourishes Yin',
  扩胸深息: 'Open the chest',
  '展臂吸气，合臂呼气，共12次': 'Arms wide breathing in, together breathing out, 12 times',
  '肺司呼吸，金形人平时气息浅，胸廓打开后一口气吸得深，胸中的闷与悲也松动。':
    'The lungs rule the breath, and the Metal type’s is shallow. With an open chest it goes deep, and tightness and sadness loosen too.',
  宣肺: 'opens the lungs',
  轻拍肺经: 'Pat the lung meridian',
  '沿手臂内侧拍到拇指，5分钟': 'Pat along the inner arm down to the thumb for 5 minutes',
  '手太阴肺经从胸走手，金形人轻拍到微热，肺气得以宣通，鼻塞胸闷时尤其受用。':
    'The lung meridian runs from chest to hand. Patted until warm it lets the Metal type’s lung Qi flow: good for a blocked nose or a tight chest.',
  起床后: 'After getting up',
  通经: 'opens the meridian',
  呬字呼气: 'The sound Si',
  '缓呼“呬”字6次，两肩下沉': 'Breathe out “Si” slowly 6 times, with low shoulders',
  '六字诀以呬字应肺，金形人心里发空时缓缓呬出，肺气肃降，悲意也随气下行。':
    'Of the six healing sounds Si belongs to the lungs. When the Metal type feels empty, a slow Si lets lung Qi sink, and sadness goes down with it.',
  解忧: 'eases worry',
  约见老友: 'Meet an old friend',
  每周见面或通话一次: 'Meet or call once a week',
  '悲忧伤肺，金形人爱独处却不宜久独；和懂自己的人说说话，肺气一开，眉头也开。':
    'Grief harms the lungs. The Metal type likes to be alone, but not for long: a talk with somebody who understands opens lungs and brows.',
  周末: 'On the weekend',
  舒怀: 'lightens the heart',
  黑豆核桃糊: 'Black soybean and walnut cream',
  '黑豆30克核桃2个，煮熟打糊': '30 g of black soybeans and 2 walnuts, boiled and blended',
  '黑色入肾，黑豆补肾、核桃温润，水形人腰膝发酸时早上喝一碗，下肢渐渐有力。':
    'Black goes to the kidneys. Black soybeans strengthen them and walnuts warm: with an aching back and knees a bowl in the morning slowly gives the Water type’s legs strength.',
  补肾: 'strengthens the kidneys',
  羊肉萝卜汤: 'Lamb and radish soup',
  '羊肉100克萝卜半根，慢炖': '100 g of lamb and half a white radish, stewed slowly',
  '水形人阳气偏弱、手脚易凉，冬天一碗羊肉汤温肾散寒；正在上火或发烧时不喝。':
    'The Water type has little Yang and cold hands and feet. In winter a bowl of lamb soup warms the kidneys and drives out cold. Skip it with a fever or signs of internal heat.',
  冬日午餐: 'A winter lunch',
  温阳: 'warms Yang',
  桑葚枸杞茶: 'Mulberry and goji tea',
  '桑葚10克枸杞10粒，焖15分钟': '10 g of mulberries and 10 goji berries, steeped for 15 minutes',
  '肾藏精，水形人用脑多、睡得晚，桑葚与枸杞滋养精血，头发和眼睛都能沾光。':
    'The kidneys store essence. The Water type thinks much and sleeps late: mulberries and goji nourish essence and blood, and hair and eyes gain too.',
  填精: 'fills essence',
  热水泡脚: 'A hot foot bath',
  '40度热水没过脚踝，泡15分钟': 'Water at 40 °C (104 °F) over the ankles, 15 minutes',
  '足底是肾经起处，水形人睡前泡到后背微热，寒气从脚下散去；有糖尿病、静脉曲张或皮肤破损的人不要泡。':
    'The kidney meridian begins at the sole: soaked before bed until the back is warm, a Water type lets the cold out through the feet. Not for those with diabetes, varicose veins or broken skin.',
  暖肾: 'warms the kidneys',
  亥时上床: 'In bed by half past ten',
  '21点收心，22:30前躺下': 'Wind down at 9 PM, in bed by 10:30',
  '冬与夜都属水，水形人熬夜最伤肾精；亥时把灯调暗、把事放下，精气才藏得住。':
    'Winter and night both belong to Water, and late nights drain the Water type’s kidney essence most. Dim the lights and put things down, and essence is stored.',
  藏精: 'stores essence',
  两手攀足: 'Hands to the feet',
  '八段锦第六式，缓做6次': 'The sixth form of Baduanjin, 6 times, slowly',
  '俯身攀足牵动腰背与肾府，水形人练得慢、呼吸匀，腰里渐渐发热；腰痛发作时停练。':
    'Bending to the feet moves the back, where the kidneys live. Done slowly with an even breath it warms the Water type’s back. Stop while your back hurts.',
  强腰: 'strengthens the back',
  背后七颠: 'Rising on the toes',
  '踮脚再轻轻落下，7次为一组': 'Up on your toes and gently down, in sets of 7',
  '足跟连着肾经与膀胱经，水形人一起一落之间腿脚气血活动，久坐的寒意就散开。':
    'The heels lead to the kidney and bladder meridians. As the Water type rises and lands, blood moves in the legs, and the cold of long sitting goes.',
  固肾: 'steadies the kidneys',
  吹字呼气: 'The sound Chui',
  '缓呼“吹”字6次，小腹微收': 'Breathe out “Chui” slowly 6 times, the belly slightly drawn in',
  '六字诀以吹字应肾，水形人心慌害怕时缓缓吹出，气沉小腹，心里便觉得有根。':
    'Of the six healing sounds Chui belongs to the kidneys. When the Water type is anxious, a slow Chui lets Qi sink into the belly, and gives a feeling of roots.',
  心慌时: 'When anxious',
  定志: 'steadies the will',
  说出担忧: 'Say what worries you',
  把担心的事讲给一个人听: 'Tell one person what you worry about',
  '恐则气下，水形人怕什么都闷着，越闷越沉；说给信得过的人听，肾气有依，胆气也足。':
    'Fear makes Qi sink. The Water type keeps every fear inside, and it grows heavier. Told to somebody you trust, the kidneys find support and courage returns.',
  安志: 'steadies the mind',
};
