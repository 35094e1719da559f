import type { UiDictionary } from '../uiDictionary';

/** What each element means for body, mind, seasons and care. */
export const ELEMENTS_EN: UiDictionary = {
  // Wood
  '肝主疏泄，胆主决断，气机舒展时吃得下、睡得着。':
    'The liver keeps things flowing and the gallbladder decides: when Qi moves freely you eat and sleep well.',
  '足厥阴肝经与足少阳胆经当家，循行所过的胁肋与头侧最先报信。':
    'The liver and gallbladder meridians rule: the flanks and the side of the head, where they run, report first.',
  '肝血足不足看眼睛和指甲，干涩、起棱多半是用眼和熬夜欠下的。':
    'Eyes and nails show whether there is enough liver blood: dryness and ridges mostly come from screens and late nights.',
  '心思细、想得远，习惯把别人的事也放进自己的日程。':
    'You think carefully and far ahead, and make room for other people’s matters too.',
  '外表温和，主意很定，不爱争辩，却很少真的改变想法。':
    'Gentle outside and firm inside: you seldom argue, and seldom change your mind.',
  '最怕憋着，话没说出口，气就留在胸口，久则多思少眠。':
    'Holding back is worst: what is not said stays in the chest, and in time you brood and sleep little.',
  '胁肋发胀、爱叹气，心情一紧胃口就差': 'full flanks, much sighing; tension takes the appetite',
  '躺下后念头不停，凌晨一到三点易醒': 'thoughts go on in bed; you wake between one and three',
  '一侧跳痛，劳累、生气或经期前后更明显':
    'throbbing on one side, worse with strain, anger or around the period',
  '女性多见，周期忽前忽后，经前胸胀易怒':
    'mostly in women: the cycle shifts, with full breasts and a short temper before it',
  '多半没有感觉，常在体检时发现，宜定期复查':
    'mostly without any sign, found in a checkup: have it checked regularly',
  '生发之气与你同调，晨起散步、舒展筋骨，一年的精神从这里养起。':
    'The rising Qi is your own: walk and stretch in the morning, and build up strength for the whole year.',
  '木得夏火而舒，多出门见朋友，微微出汗就好，不必大汗。':
    'Wood opens in the fire of summer: go out and see friends. A light sweat is enough.',
  '湿气重、胃口钝，少吃甜腻，晚饭后走一走。':
    'Much dampness and little appetite: few sweet and rich things, and a walk after dinner.',
  '金气肃降，易悲易郁，早些睡，多晒太阳，别让嗓子和心情一起干着。':
    'The Qi of Metal sinks, and sadness comes easily: sleep early, seek the sun, and let neither throat nor mood run dry.',
  '寒气收引，肩颈先紧，护好头颈手脚，费神的大事留到开春。':
    'Cold tightens neck and shoulders first: keep head, neck, hands and feet warm, and leave big matters for spring.',
  '能春夏不能秋冬 —— 木喜生发，遇秋气肃杀、冬寒收引，气机便受束缚':
    'At ease in spring and summer, not in autumn and winter: Wood likes to grow, and the chill of autumn and the cold of winter bind it',
  '立秋起每天比平时早睡半小时，午后晒背二十分钟，替冬天存一份暖。':
    'From the start of autumn sleep half an hour earlier and let the sun warm your back for twenty minutes after noon: some warmth for winter.',

  // Fire
  '心主血脉又藏神，血行畅快时面色红润、反应敏捷。':
    'The heart moves the blood and houses the spirit: when blood flows well, the face is rosy and the mind quick.',
  '手少阴心经与手太阳小肠经当家，手臂内侧与舌尖最先报信。':
    'The heart and small intestine meridians rule: the inner arm and the tip of the tongue report first.',
  '汗为心之液，出汗太多、口干舌红，是心火耗去津液的信号。':
    'Sweat is the fluid of the heart: much sweat, a dry mouth and a red tongue say that heart fire uses up fluids.',
  '热情来得快，见人先笑，走到哪里都能把场子暖起来。':
    'Quick to warm up and to smile, you bring warmth into any room.',
  '看事敏锐，说做就做，慢半拍的人和事最考验耐心。':
    'You see sharply and act at once; whatever is slow tries your patience.',
  '情绪起落都写在脸上，火退之后常常第一个后悔。':
    'Your face shows every feeling, and once the fire is down you are often the first to be sorry.',
  '夜里心跳得清楚，兴奋或生气之后更难睡':
    'you feel your heart at night; excitement or anger makes sleep harder',
  '头胀面红、脾气急，宜固定时间测量并记下':
    'a full head, a red face, a quick temper: measure at a fixed hour and write it down',
  '熬夜、吃辣后舌尖或口腔起疮，反复不断':
    'sores on the tongue or in the mouth after late nights or spicy food, again and again',
  '额头与两颊泛红起痘，少睡时加重': 'red spots on forehead and cheeks, worse with little sleep',
  '有家族史者留意胸闷、肢麻，突然发作立即就医':
    'with a family history watch for a tight chest or numb limbs; if it comes suddenly, get medical help at once',
  '木来生火，兴致渐高，事情别一次排满，给自己留些余地。':
    'Wood feeds Fire and your spirits rise: don’t fill every hour, leave yourself some room.',
  '正是你的季节，精神足、想法多，午间小憩二十分钟就不会过头。':
    'Your own season, full of energy and ideas: a nap of twenty minutes at noon keeps it from being too much.',
  '又热又湿，心烦易困，清淡饮食，少喝冰饮。':
    'Hot and damp, restless and sleepy: eat lightly and have few iced drinks.',
  '燥气伤津，热情容易落空，多喝温水，给生活留几件期待的事。':
    'Dry air uses up fluids, and enthusiasm may find no aim: drink warm water, and have a few things to look forward to.',
  '寒水克火，手脚先凉，早晚保暖，有心血管旧疾者避开清晨严寒。':
    'Cold Water restrains Fire: hands and feet cool first. Keep warm in the morning and evening; with a heart or vessel disease stay out of the early cold.',
  '能春夏不能秋冬 —— 火性炎上，得阳气则明，遇秋燥冬寒则神气易散':
    'At ease in spring and summer, not in autumn and winter: Fire rises and shines with Yang, while dry autumns and cold winters scatter the spirit',
  '入秋后用温热的早餐开始一天，晚上九点半起调暗灯光，让心火有处安放。':
    'In autumn begin the day with a warm breakfast and dim the lights from half past nine, so that the fire of the heart can rest.',

  // Earth
  '脾主运化，胃主受纳，吃得香、化得开，四肢就有力气。':
    'The stomach takes in and the spleen transforms: when food tastes good and is well digested, arms and legs are strong.',
  '足太阴脾经与足阳明胃经当家，口唇与肌肉最先报信。':
    'The spleen and stomach meridians rule: lips and muscles report first.',
  '湿气最爱找你，身子发沉、舌边有齿痕，就是它在敲门。':
    'Dampness likes you best: a heavy body and tooth marks on the tongue are its knock at the door.',
  '稳当可靠，答应的事放在心上，是大家遇事先想到的人。':
    'Steady and reliable, you keep what you promise: people think of you first when they need somebody.',
  '包容心强，宁可自己多担一点，也不愿场面难看。':
    'You make allowances, and rather carry more yourself than have a scene.',
  '想得多、放不下，一件小事能在心里翻来覆去好几天。':
    'You think a lot and find it hard to let go: a small thing can stay on your mind for days.',
  '身体困重、舌胖有齿痕，阴雨天更明显':
    'a heavy body and a swollen tongue with tooth marks, worse on rainy days',
  '吃多一点就胀，大便不成形或黏腻': 'bloated after eating a little more; stools loose or sticky',
  '腰腹容易长肉，节食无力、一停就回弹':
    'weight settles around the waist; dieting makes you weak, and it comes back afterward',
  '饭后犯困、喉中有痰，睡多也不觉轻松':
    'sleepy after meals, phlegm in the throat, no lighter after long sleep',
  '多在体检时发现，宜按医嘱定期复查':
    'mostly found in a checkup: have it checked regularly as your doctor says',
  '木旺克土，胃口易受情绪牵连，少吃酸、早点睡，慢慢加衣减衣。':
    'Strong Wood restrains Earth, and moods touch the appetite: little sour food, early sleep, and change clothes little by little.',
  '火能生土，胃口尚可，只是别贪冰饮和瓜果。':
    'Fire feeds Earth and the appetite is fair: only don’t have too many iced drinks and melons.',
  '土气当令，正好健脾，饮食清淡温热，居处保持干爽。':
    'The season of Earth is right for the spleen: light, warm food and a dry home.',
  '天高气爽，湿气退去，适合规律运动，把体重稳一稳。':
    'Clear skies and less dampness: a good time for regular exercise and a steady weight.',
  '进补先看脾胃，汤水小碗慢喝，饭后仍要走一走。':
    'Rich food only as digestion allows: soup in small bowls, slowly, and still a walk after meals.',
  '能秋冬不能春夏 —— 土喜燥恶湿，春木来克、夏湿来困，秋冬干爽则运化有力':
    'At ease in autumn and winter, not in spring and summer: Earth likes it dry. Spring’s Wood restrains it and summer’s dampness weighs it down; dry autumns and winters help it work',
  '春天把晚饭提前一小时，雨季用炒米或陈皮煮水，脾胃轻了，人就轻了。':
    'In spring have dinner an hour earlier, in the rainy season tea of roasted rice or tangerine peel: with a light stomach you feel light.',

  // Metal
  '肺主气、司呼吸，又管皮肤的开合，气足时声音清亮、少得感冒。':
    'The lung rules Qi, breath and skin: with enough Qi the voice is clear and colds are rare.',
  '手太阴肺经与手阳明大肠经当家，鼻咽与皮肤最先报信。':
    'The lung and large intestine meridians rule: nose, throat and skin report first.',
  '津液偏少，天一干就咽痒、肤燥、大便硬，润比补更要紧。':
    'Few fluids: dry days bring an itchy throat, dry skin and hard stools. Moistening matters more than strengthening.',
  '讲原则、重分寸，说话简洁，做事有自己的一把尺。':
    'Principles and measure: you speak briefly and have a ruler of your own.',
  '对自己要求高，细节上的瑕疵会一直惦记。':
    'You ask much of yourself, and a flaw in a detail stays on your mind.',
  '不轻易示弱，难过时先走开，把自己收拾好再回来。':
    'You don’t show weakness: when sad you leave, and come back when you are yourself again.',
  '遇冷风、灰尘就咳或打喷嚏，换季更多':
    'cold wind or dust makes you cough or sneeze, more so as seasons change',
  '起屑发痒，洗热水澡之后更明显': 'flaky and itchy, more so after a hot bath',
  '晨起鼻塞、咽干，常要清嗓子':
    'a blocked nose and dry throat in the morning, with much clearing of the throat',
  '大便干结，喝水少、久坐时加重': 'hard stools, worse when you drink little or sit for long',
  '入秋提不起劲，超过两周宜找专业人士谈谈':
    'no drive when autumn comes; if it lasts over two weeks, talk to a professional',
  '花粉与风一起来，出门戴口罩，回家先洗脸清鼻。':
    'Pollen comes with the wind: wear a mask outdoors, and wash face and nose when you are back.',
  '火来克金，汗多伤津，少待空调房，多喝温水。':
    'Fire restrains Metal and sweat uses up fluids: little air conditioning, much warm water.',
  '湿润养肺，却防痰湿，清淡饮食，少吃甜。':
    'Moist air is good for the lung, but mind phlegm and dampness: light food and few sweets.',
  '金气当令，头脑最清明，早睡早起，多吃梨与百合。':
    'The season of Metal, with the clearest head: early to bed, early to rise, pears and lily bulbs.',
  '气藏于内，守住颈背的暖，室内别太干。':
    'Qi withdraws inside: keep neck and back warm, and the air at home not too dry.',
  '能秋冬不能春夏 —— 金性清肃，得凉爽则气清，逢春风夏火则易受灼伤':
    'At ease in autumn and winter, not in spring and summer: Metal is cool and clear, and the winds of spring and fires of summer scorch it',
  '春夏出门带一条薄巾护颈，室内湿度保持在五成上下，肺舒服了心也静。':
    'In spring and summer take a thin scarf along and keep the air at home about half humid: an easy lung calms the heart.',

  // Water
  '肾藏精、主骨，精气足时腰腿有力、记性好。':
    'The kidney stores essence and rules the bones: with plenty of it back and legs are strong and memory is good.',
  '足少阴肾经与足太阳膀胱经当家，腰背与耳朵最先报信。':
    'The kidney and bladder meridians rule: back and ears report first.',
  '阳气偏弱，手脚先凉、夜尿偏多，是该添暖、早睡的提醒。':
    'Little Yang: cold hands and feet and nightly trips to the toilet remind you to keep warm and sleep early.',
  '沉得住气，话不多，开口时往往已经想好三步。':
    'Calm and of few words: when you speak, you have mostly thought three steps ahead.',
  '观察细、记性长，别人忘记的小事你都收着。':
    'You observe closely and remember long: you keep the small things that others forget.',
  '担心的事习惯自己扛，越安静的时候，心里越忙。':
    'You carry your worries alone, and the quieter it is, the busier your mind.',
  '久坐久站后发酸，休息与保暖能缓解': 'aches after long sitting or standing; rest and warmth ease it',
  '手脚冰凉，喜欢热饮，冬天更明显': 'cold hands and feet and a liking for hot drinks, more so in winter',
  '夜尿多、晨起眼睑浮肿，持续出现宜查肾功能':
    'nightly urination and puffy lids in the morning; if it goes on, have your kidney function tested',
  '劳累后耳中鸣响、丢三落四，突然耳聋立即就医':
    'ringing ears and forgetfulness after strain; with sudden deafness get medical help at once',
  '一有动静就醒，醒后思前想后': 'the smallest sound wakes you, and then you lie thinking',
  '冬藏的精气慢慢升起，别急着减衣，先从散步开始。':
    'What winter stored rises slowly: keep your warm clothes a while, and begin with walks.',
  '暑热耗津，又易贪凉，少吃冰、少熬夜，腰腹别对着冷风。':
    'Heat uses up fluids and tempts you to cool down: little ice, few late nights, and no cold air on back and belly.',
  '土来克水，身子易肿易沉，口味淡一些，睡前少喝水。':
    'Earth restrains Water, and the body swells and feels heavy: less salt, and little to drink before bed.',
  '金能生水，正是补养的时候，早睡，多吃黑色与润的食物。':
    'Metal feeds Water: the time to build up. Sleep early, and eat dark and moist foods.',
  '水气当令，宜静宜藏，晚起一点，泡脚暖腰，把力气存下来。':
    'The season of Water, for quiet and storing: rise a little later, warm feet and back, and save your strength.',
  '能秋冬不能春夏 —— 水性趋藏，得收敛则精气充足，遇春升夏散则易耗损':
    'At ease in autumn and winter, not in spring and summer: Water likes to store. Gathering keeps essence full; the rising of spring and spreading of summer use it up',
  '夏天也给腰腹留一层薄衣，晚上十点半前躺下，肾气不怕用，只怕熬。':
    'Keep a thin layer on back and belly even in summer and lie down before half past ten: the kidney can stand work, but no late nights.',

  // Care by element: food, daily life, feelings, warmth and points, breath, movement, meridians
  饮食调养: 'Food',
  运动功法: 'Exercises',
  情志调养: 'Feelings',
  起居调摄: 'Daily life',
  情志调节: 'Feelings',
  外治理疗: 'Heat and massage',
  '多吃绿叶菜与微酸之味，如芹菜、菠菜、山楂，少酒少辛辣，别带着气吃饭。':
    'Green leaves and slightly sour things such as celery, spinach and hawthorn; little alcohol and spice, and no meals in anger.',
  '春气通于肝，宜夜卧早起、散步舒展；平日子时前入睡，让肝血归藏。':
    'Spring belongs to the liver: rise early, walk and stretch. Otherwise sleep before eleven, so that the liver can store the blood.',
  '怒伤肝，气上来先停三息再开口；郁闷时出门走一走，别独自闷着。':
    'Anger harms the liver: wait three breaths before you speak. When you feel low go out for a walk, and don’t sit alone with it.',
  '按太冲、期门各一分钟，再以热毛巾敷两胁十分钟，胸胁胀闷可缓。':
    'Press Taichong and Qimen for a minute each, then lay a warm towel on your flanks for ten minutes: it eases a full chest.',
  '练“嘘”字诀六遍，缓呼时两眼微睁，意想胸胁之气随声舒开。':
    'The healing sound “Xu”, six times: breathe out slowly with open eyes, and let chest and flanks loosen with the sound.',
  '宜左右开弓、侧身伸展与林间快走，以筋骨松开、微微出汗为度。':
    'Drawing the bow, stretching the sides and brisk walks among trees, until you are loose and sweat a little.',
  '常按太冲、行间，每穴两分钟，以酸胀为度，晚饭后或睡前做。':
    'Press Taichong and Xingjian often, two minutes each until they ache pleasantly, after dinner or before bed.',
  '适当吃苦瓜、莲子、红豆，少辛辣煎炸与烈酒浓茶，口渴时小口喝温水。':
    'Some bitter melon, lotus seeds and adzuki beans; little spicy or fried food, strong alcohol and strong tea. When thirsty, sip warm water.',
  '夏气通于心，宜夜卧早起、午时小憩二十分钟，大汗之后不吹冷风。':
    'Summer belongs to the heart: rise early, nap for twenty minutes at noon, and keep out of cold air after sweating.',
  '过喜伤心，热闹过后留半小时安静；着急时放慢语速，火气自会下行。':
    'Too much excitement harms the heart: after a party keep half an hour quiet. When you are in a hurry speak more slowly, and the fire goes down.',
  '按内关、神门各一分钟，睡前温水泡脚十分钟，引心火下行，助人入眠。':
    'Press Neiguan and Shenmen for a minute each and soak your feet in warm water for ten minutes before bed: it draws heat down and helps you sleep.',
  '练“呵”字诀六遍，呼气时舌放平、肩放松，意想胸中热气缓缓散出。':
    'The healing sound “He”, six times: tongue flat and shoulders loose as you breathe out, and let the heat in your chest slowly leave.',
  '宜太极、慢骑与摇头摆尾一式，避开正午烈日，以能从容说话为度。':
    'Tai chi, easy cycling and Shaking Head and Tail. Avoid the noon sun, and keep a pace at which you can talk.',
  '按揉内关、少府，每穴两分钟，午间或睡前做；常常心慌请先就医。':
    'Press Neiguan and Shaofu, two minutes each, at noon or before bed. If your heart often races, see a doctor first.',
  '多吃小米、山药、南瓜等甘平之物，少生冷甜腻，三餐定时，只吃七分饱。':
    'Mild, sweet foods such as millet, Chinese yam and pumpkin; little that is raw, cold, sweet or rich. Regular meals, and stop before you are full.',
  '长夏湿重，宜居处干爽、衣被勤晒，辰时吃好早饭，饭后不久坐。':
    'Late summer is damp: keep your home dry and air clothes and bedding. A good breakfast between seven and nine, and no long sitting after meals.',
  '思虑伤脾，想不出答案就先放下，做点手上的活，让心思有处落脚。':
    'Brooding harms the spleen: when no answer comes, put it down and do something with your hands.',
  '艾灸足三里、中脘各十分钟，注意防烫；再以掌心摩腹，腹胀可缓。':
    'Moxibustion on Zusanli and Zhongwan for ten minutes each, taking care not to burn yourself; then circle your belly with the palm: it eases bloating.',
  '练“呼”字诀六遍，口唇撮圆，呼气时小腹内收，意想中焦渐渐温暖。':
    'The healing sound “Hu”, six times: round lips, the belly drawn in as you breathe out, and let your middle grow warm.',
  '宜单手上举、饭后散步与慢跑，少量多次；四肢常动，脾气自然健运。':
    'Raising One Arm, walks after meals and jogging, little but often: when arms and legs move, the spleen works well.',
  '按揉足三里、公孙，每穴三分钟，巳时脾经当令，此时按最相宜。':
    'Press Zusanli and Gongsun, three minutes each, best between nine and eleven, the hour of the spleen.',
  '多吃梨、百合、银耳、白萝卜，少辛辣烧烤，温水分次喝足，以润肺燥。':
    'Pears, lily bulbs, white fungus and white radish; little spicy or grilled food. Enough warm water in small portions moistens the lung.',
  '秋气通于肺，宜早卧早起，室内保持湿润，颈背莫受风寒。':
    'Autumn belongs to the lung: early to bed and early to rise, moist air at home, and no cold wind on neck and back.',
  '悲忧伤肺，难过时允许自己哭一场，再到开阔处深呼吸，与老友常联络。':
    'Grief harms the lung: let yourself cry when you are sad, then breathe deeply in an open place, and keep in touch with old friends.',
  '按迎香、列缺各一分钟，再用温热毛巾敷鼻五分钟，鼻塞咽干可缓。':
    'Press Yingxiang and Lieque for a minute each, then lay a warm towel on your nose for five minutes: it eases a blocked nose and a dry throat.',
  '练“呬”字诀六遍，两肩下沉，呼气细长，意想肺中浊气随声而出。':
    'The healing sound “Si”, six times: shoulders low and a long, thin breath out, and let stale air leave with the sound.',
  '宜扩胸、慢跑与太极，选空气清爽的早晚，秋冬练到身暖即止，不求大汗。':
    'Opening the chest, jogging and tai chi in the clear air of morning or evening. In autumn and winter stop when you are warm; no need to sweat much.',
  '按揉太渊、尺泽，每穴两分钟，晨起后做；咳喘不止请及时就医。':
    'Press Taiyuan and Chize, two minutes each, in the morning. If coughing or wheezing does not stop, see a doctor promptly.',
  '多吃黑豆、黑芝麻、核桃等黑色食物，咸味宜淡，少冰饮，冬天喝温热羹汤。':
    'Dark foods such as black soybeans, black sesame and walnuts; little salt, few iced drinks, and warm soups in winter.',
  '冬气通于肾，宜早卧晚起、等太阳出来，护好腰腹与双脚，不熬夜耗精。':
    'Winter belongs to the kidney: early to bed, and up when the sun is. Keep back, belly and feet warm, and don’t spend essence on late nights.',
  '恐伤肾，心里没底时先做能做的一小步，再找人商量，胆气便慢慢回来。':
    'Fear harms the kidney: when unsure, take the one small step you can, then talk it over, and courage comes back.',
  '艾灸关元、命门各十分钟，睡前热水泡脚，腰膝酸冷可缓；孕期不灸。':
    'Moxibustion on Guanyuan and Mingmen for ten minutes each, and a hot foot bath before bed: it eases a cold, aching back and knees. No moxibustion during pregnancy.',
  '练“吹”字诀六遍，呼气时小腹微收，意想一股暖意缓缓回到腰间。':
    'The healing sound “Chui”, six times: the belly slightly drawn in as you breathe out, and let warmth return to your back.',
  '宜两手攀足、踮脚与温水游泳，动作从容，练后擦汗保暖，不宜过劳。':
    'Hands to the Feet, rising on the toes and swimming in warm water, all without haste. Dry off and keep warm afterward, and don’t overdo it.',
  '按揉涌泉、太溪，每穴三分钟，酉时或泡脚后做，以足心发热为度。':
    'Press Yongquan and Taixi, three minutes each, between five and seven or after a foot bath, until your soles are warm.',
};
