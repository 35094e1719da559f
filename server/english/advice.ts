import type { OwnEnglish } from '../languages/ownTexts';

/** What does somebody good, for those who did not grow up with the five elements. */
export const ADVICE_IN_ENGLISH: OwnEnglish = {
  根本原因: 'What is behind it',
  不调整会怎样: 'If nothing changes',
  它从哪里来: 'Where it comes from',
  以后留意什么: 'What to watch for',
  六条调养的路: 'Six ways to look after it',
  什么时候该看医生: 'When to see a doctor',
  '连着两周往坏的方向走，或身上真的不舒服，就带着这一页去看医生。胸口疼、喘不上气、说话不清，马上叫救护车。':
    'If it gets worse for two weeks, or you feel unwell, take this page to a doctor. For chest pain, trouble breathing or slurred speech, call an ambulance at once.',
  情绪与感受: 'Feelings',
  什么会牵动它: 'What sets it off',
  五行的关系: 'The Five Elements',
  '什么养它，什么管它': 'What feeds and what restrains it',
  怎么做: 'How',
  需要准备: 'You need',

  关联肝与胆: 'The liver and gallbladder',
  '这与肝胆有关，肝胆属木，管的是通畅：胃口、睡眠和脾气都跟着它走。':
    'This goes with the liver and gallbladder, which belong to Wood. Their work is to keep things flowing: appetite, sleep and temper all follow.',
  '生气和憋着的话，最先让两胁和头的两侧发紧。':
    'Anger and things left unsaid tighten the flanks and the side of the head first.',
  '水生木：肾养好了，肝就有依靠。金克木：肺累了，肝就发僵。':
    'Water feeds Wood: rested kidneys carry the liver. Metal restrains it: tired lungs make it stiff.',
  玫瑰陈皮茶: 'Rose and Tangerine Peel Tea',
  '干玫瑰花 6 克，陈皮 5 克': 'dried rose buds 6 g, tangerine peel 5 g',
  '陈皮加水 800 毫升煮 15 分钟，放玫瑰花，焖 5 分钟':
    'Simmer the peel in 800 ml of water for 15 minutes, add the roses, cover for 5',
  按压太冲: 'Press Taichong (LR3)',
  '找到穴位：脚背上，第一、二趾骨相接的地方':
    'Find the point on the back of the foot, where the first two toe bones meet',
  '八段锦：左右开弓': 'Baduanjin: Drawing the Bow',
  '养生吐音“嘘”': 'The Healing Sound “Xu”',
  '慢慢呼气，发“嘘”音': 'Breathe out slowly on “Xu”',

  关联心与小肠: 'The heart and small intestine',
  '这与心和小肠有关，它们属火，管的是推动血行、安住心神。':
    'This goes with the heart and small intestine, which belong to Fire. Their work is to move the blood and house the mind.',
  '太兴奋，心神就散；一个安静的晚上能把它收回来。':
    'Too much excitement scatters the mind; a quiet evening gathers it again.',
  '木生火：肝舒畅了，心就轻松。水克火：睡够了，心火就不旺。':
    'Wood feeds Fire: an easy liver lightens the heart. Water restrains it: enough sleep keeps it cool.',
  莲子百合粥: 'Lotus Seed and Lily Congee',
  '莲子 20 克，百合 15 克，大米 60 克': 'lotus seeds 20 g, lily bulb 15 g, rice 60 g',
  '莲子先泡，再一起加水 1 升煮 40 分钟':
    'Soak the seeds, then simmer everything in a liter of water for 40 minutes',
  按压神门: 'Press Shenmen (HT7)',
  '找到穴位：手腕横纹上，小指那一侧': 'Find the point at the wrist crease, on the side of the little finger',
  '八段锦：摇头摆尾': 'Baduanjin: Shaking the Head and Tail',
  '养生吐音“呵”': 'The Healing Sound “Ke”',
  '慢慢呼气，发“呵”音': 'Breathe out slowly on “Ke”',

  关联脾与胃: 'The spleen and stomach',
  '这与脾胃有关，脾胃属土，管的是把食物变成力气。':
    'This goes with the spleen and stomach, which belong to Earth. Their work is to turn food into strength.',
  '思虑让胃打结：想透一遍，然后安心吃饭。':
    'Worry knots the stomach: think it through once, then eat in peace.',
  '火生土：暖和能帮助消化。木克土：带着气吃饭，胃里就沉。':
    'Fire feeds Earth: warmth helps digestion. Wood restrains it: an angry meal sits heavily.',
  山药小米稠粥: 'Yam and Millet Congee',
  '山药 80 克，小米 60 克': 'Chinese yam 80 g, millet 60 g',
  '加水 1 升，煮 30 分钟到浓稠': 'Simmer in a liter of water for 30 minutes until thick',
  按压足三里: 'Press Zusanli (ST36)',
  '找到穴位：外膝眼下四指，胫骨外侧一指':
    'Find the point four fingers below the outer dimple of the knee, one finger beside the shin',
  '八段锦：单举手臂': 'Baduanjin: Raising One Arm',
  '养生吐音“呼”': 'The Healing Sound “Hu”',
  '慢慢呼气，发“呼”音': 'Breathe out slowly on “Hu”',

  关联肺与大肠: 'The lungs and large intestine',
  '这与肺和大肠有关，它们属金，管的是呼吸、护住皮肤和放下。':
    'This goes with the lungs and large intestine, which belong to Metal. Their work is to breathe, guard the skin and let go.',
  '悲伤让呼吸变短；一口长长的呼气，两样都松开。':
    'Grief shortens the breath; a long breath out loosens both.',
  '土生金：吃好一餐，气息就有了托底。火克金：熬夜让肺发干。':
    'Earth feeds Metal: a good meal carries the breath. Fire restrains it: late nights dry the lungs.',
  雪梨银耳羹: 'Pear and White Fungus Soup',
  '雪梨 1 个，银耳 10 克': 'one pear, white fungus 10 g',
  '银耳泡发，煮 1 小时，最后 20 分钟放梨':
    'Soak the fungus, simmer for an hour, add the pear for the last 20 minutes',
  按压太渊: 'Press Taiyuan (LU9)',
  '找到穴位：手腕横纹上，拇指下方': 'Find the point at the wrist crease, below the thumb',
  '八段锦：双手托天': 'Baduanjin: Holding Up the Sky',
  '养生吐音“呬”': 'The Healing Sound “Si”',
  '慢慢呼气，发“呬”音': 'Breathe out slowly on “Si”',

  关联肾与膀胱: 'The kidneys and bladder',
  '这与肾和膀胱有关，它们属水，存着你赖以生活的东西：骨骼、听力和睡眠的深度。':
    'This goes with the kidneys and bladder, which belong to Water. Their work is to store what you live on: bones, hearing and depth of sleep.',
  '恐惧把力气往下拉；温暖和规律的日子能把它带回来。':
    'Fear draws strength downward; warmth and a steady routine bring it back.',
  '金生水：深呼吸能到肾。土克水：油腻的饭菜压着它。':
    'Metal feeds Water: deep breaths reach the kidneys. Earth restrains it: heavy food weighs on it.',
  核桃黑豆稠粥: 'Walnut and Black Soybean Congee',
  '核桃 20 克，黑豆 30 克，大米 50 克': 'walnuts 20 g, black soybeans 30 g, rice 50 g',
  '黑豆泡一夜，再一起煮 50 分钟': 'Soak the beans overnight, then simmer everything for 50 minutes',
  按压太溪: 'Press Taixi (KI3)',
  '找到穴位：内踝与跟腱之间': 'Find the point between the inner ankle and the heel tendon',
  '八段锦：两手攀足': 'Baduanjin: Hands to the Feet',
  '养生吐音“吹”': 'The Healing Sound “Chui”',
  '慢慢呼气，发“吹”音': 'Breathe out slowly on “Chui”',

  坐着松一松: 'Loosen Up, Seated',
  轻松: 'Ease',
  '肩膀和手，一天两次': 'Shoulders and hands, twice a day',
  '坐稳，背靠椅子': 'Sit well, your back against the chair',
  两肩向后转十圈: 'Roll your shoulders back ten times',
  '双手张开、握拢十次': 'Open and close your hands ten times',
  '疼的一侧不动；头晕就停下。': 'Leave a sore side alone, and stop if you feel dizzy.',

  饮食: 'Food',
  滋养: 'Nourishing',
  '温热，小份，每周三次': 'Warm, in small portions, three times a week',
  趁温热吃喝: 'Drink or eat it warm',
  '怀孕或正在服用抗凝药的人，先问医生。会过敏的食材不要放。':
    'Ask a doctor first during pregnancy or while taking blood thinners. Leave out what you are allergic to.',
  均衡的一盘: 'A Balanced Plate',
  助消化: 'Digestion',
  '先吃菜，最后吃饭，没全饱就停': 'Vegetables first, rice last, and stop a little before you are full',
  每餐: 'Every meal',
  半盘蔬菜: 'Half the plate vegetables',
  四分之一蛋白质: 'A quarter protein',
  四分之一主食: 'A quarter grains',
  '医生定过饮食的，以医生的为准。': 'A diet that your doctor has set comes first.',

  日常节律: 'Daily Rhythm',
  固定的睡眠时间: 'Fixed Hours of Sleep',
  休息: 'Rest',
  '23 点前睡着，每天同一时间起床': 'Asleep before 11 PM, up at the same time every day',
  九点半把灯调暗: 'Dim the lights at half past nine',
  手机放到够不着的地方: 'Put the phone out of reach',
  周末也在同一时间起床: 'Get up at the same time on weekends, too',
  '睡不好超过两周，请去看医生。': 'If you sleep badly for more than two weeks, see a doctor.',

  情绪: 'Emotions',
  写下三行: 'Three Written Lines',
  '每天十分钟，留给压在心上的事': 'Ten minutes a day for what weighs on you',
  写发生了什么: 'Write what happened',
  写当时的感受: 'Write what you felt',
  合上本子: 'Close the notebook',
  '情绪低落超过两周，或想到伤害自己，今天就告诉别人并寻求帮助。':
    'If you feel low for more than two weeks or think of harming yourself, tell someone and get help today.',

  呼吸: 'Breathing',
  平衡: 'Balance',
  '六次长呼气，几乎听不见': 'Six long breaths out, hardly audible',
  '站着，膝盖放松': 'Stand with soft knees',
  用鼻子吸气: 'Breathe in through the nose',
  重复六次: 'Repeat six times',
  '头晕就停下。怀孕时不要憋气。': 'Stop if you feel dizzy. Do not hold your breath during pregnancy.',

  穴位按压: 'Acupressure',
  疏通: 'Flow',
  每侧两分钟: 'Two minutes on each side',
  '画小圈按揉，到舒服的酸胀为止': 'Press in small circles until it feels pleasantly sore',
  '皮肤破损、发热时不按；怀孕时穴位先放下':
    'Not on broken skin or with a fever; leave all points alone while you’re pregnant.',
  温水泡脚: 'Warm Foot Bath',
  温暖: 'Warmth',
  '睡前用 40 度的水泡 12 分钟': 'Twelve minutes at 40 °C before bed',
  水没过脚踝: 'Fill the basin to above the ankles',
  后背暖了就停: 'Stop when your back feels warm',
  把脚擦干: 'Dry your feet well',
  '一个盆，温水': 'a basin, warm water',
  '有糖尿病、静脉曲张或皮肤破损的人不要泡。': 'Not if you have diabetes, varicose veins or broken skin.',

  活动: 'Movement',
  力量: 'Strength',
  每天慢慢做八次: 'Eight slow repetitions a day',
  两脚与肩同宽站好: 'Stand with feet as wide as your shoulders',
  动作和呼吸一样慢: 'Move as slowly as you breathe',
  喘不过气就歇一歇: 'Rest when you are out of breath',
  '发热、头晕或关节疼时不做。': 'Not if you have a fever, feel dizzy or have a sore joint.',
};
