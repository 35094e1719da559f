import type { UiDictionary } from '../uiDictionary';

/** Verses of the types and words of the classics. The first line of a verse takes a comma where both stand on one. */
export const VERSES_EN: UiDictionary = {
  '「{text}」': '“{text}”',
  '「{text}。」': '“{text}.”',

  '受命不迁\n生南国兮': 'Told to stay, it never moves\nand grows in the land of the south',
  '擅扶光于东沼\n嗣若英于西冥':
    'It takes up the sun’s light from the eastern pool\nand its last bloom in the dark of the west',
  '葛之覃兮，施于中谷\n维叶萋萋': 'How the creeper spreads through the valley\nits leaves so thick and green',
  '青阳开动\n根荄以遂': 'Green spring begins to stir\nand every root takes hold',
  '凌风知劲节\n负雪见贞心': 'Wind shows how firm its joints are\nsnow how true its heart',
  '日出东方隈\n似从地底来': 'The sun comes up at the eastern bend\nas if from under the earth',
  '秋兰被长坂\n朱华冒绿池': 'Autumn orchids cover the long slope\nred lotus bursts out of the green pond',
  '五月榴花照眼明\n枝间时见子初成':
    'In May the pomegranate flowers dazzle\nand between the twigs the first fruit shows',
  '钟鼓之音\n上震于天': 'The sound of bells and drums\nshakes the sky above',
  '挫其锐，解其纷\n和其光，同其尘':
    'It blunts what is sharp and unties what is tangled\nsoftens its light and is one with the dust',
  '坤厚载物\n德合无疆': 'The earth is thick and carries all things\nand its kindness has no end',
  '实发实秀，实坚实好\n实颖实栗': 'It sprouts, it blooms, it grows firm and fine\nand bends under its grain',
  '坎坎鼓我\n蹲蹲舞我': 'Boom, boom, we beat the drum\nstep by step we dance',
  '何如鸱夷子\n散发棹扁舟': 'Why not be like the old merchant\nhis hair undone, rowing a little boat',
  '蒲苇纫如丝\n磐石无转移': 'Reeds are as tough as silk\nand the rock does not move',
  '白圭之玷\n尚可磨也': 'A flaw in white jade\ncan still be ground away',
  '怀瑾握瑜兮\n穷不知所示': 'Jade at my breast, jade in my hand\nand nobody to show it to',
  '援琴鸣弦发清商\n短歌微吟不能长':
    'I touch the strings, and a clear sad note rises\na short song, hummed low, that cannot last',
  '半亩方塘一鉴开\n天光云影共徘徊':
    'A small square pond lies open like a mirror\nlight and clouds stroll across it together',
  '其容清明\n天高日晶': 'Its face is clear and bright\nthe sky high, the sun like crystal',
  '微妙玄通\n深不可识': 'Subtle, dark and reaching everywhere\ntoo deep to be known',
  '玉在山而草木润\n渊生珠而崖不枯':
    'Jade in the hill keeps its trees green\na pearl in the deep keeps the banks from drying',
  '我心素已闲\n清川澹如此': 'My heart has long been at rest\nand the clear stream is as calm',
  '八月湖水平\n涵虚混太清':
    'In the eighth month the lake is full to the brim\nand holds the sky until both are one',
  '春江潮水连海平\n海上明月共潮生':
    'In spring the river’s tide lies level with the sea\nand a bright moon is born with it',

  '屈原《九章·橘颂》': 'Qu Yuan, “In Praise of the Orange Tree”',
  '谢庄《月赋》': 'Xie Zhuang, “The Moon”',
  '《诗经·周南·葛覃》': 'The Book of Songs, “The Creeper”',
  '《汉书·礼乐志·郊祀歌》': 'The Book of Han, “Hymns”',
  '范云《咏寒松》': 'Fan Yun, “The Pine in Winter”',
  '李白《日出入行》': 'Li Bai, “The Sun Rises and Sets”',
  '曹植《公宴》': 'Cao Zhi, “The Feast”',
  '韩愈《题张十一旅舍三咏·榴花》': 'Han Yu, “Pomegranate Flowers”',
  '《孔子家语·致思》': 'The Sayings of the House of Confucius',
  '《老子》第四章': 'Laozi, chapter 4',
  '《周易·坤·彖传》': 'The Book of Changes, “The Earth”',
  '《诗经·大雅·生民》': 'The Book of Songs, “The Birth of the People”',
  '《诗经·小雅·伐木》': 'The Book of Songs, “Cutting Trees”',
  '李白《古风》其十八': 'Li Bai, “Old Airs”, 18',
  '《古诗为焦仲卿妻作》': 'A ballad of the Han',
  '《诗经·大雅·抑》': 'The Book of Songs, “Dignity”',
  '屈原《九章·怀沙》': 'Qu Yuan, “Embracing the Sand”',
  '曹丕《燕歌行》': 'Cao Pi, “Song of Yan”',
  '朱熹《观书有感》': 'Zhu Xi, “Thoughts on Reading”',
  '欧阳修《秋声赋》': 'Ouyang Xiu, “The Sound of Autumn”',
  '《老子》第十五章': 'Laozi, chapter 15',
  '《荀子·劝学》': 'Xunzi, “On Learning”',
  '王维《青溪》': 'Wang Wei, “The Green Stream”',
  '孟浩然《望洞庭湖赠张丞相》': 'Meng Haoran, “Lake Dongting”',
  '张若虚《春江花月夜》': 'Zhang Ruoxu, “Moonlit River in Spring”',

  '《素问·气交变大论》：“东方生风，风生木，其德敷和，其化生荣。”':
    'Sùwèn: “The east brings wind, and wind brings Wood. It spreads harmony and makes things flourish.”',
  '《素问·气交变大论》：“南方生热，热生火，其德彰显，其化蕃茂。”':
    'Sùwèn: “The south brings heat, and heat brings Fire. It makes things bright and abundant.”',
  '《素问·气交变大论》：“中央生湿，湿生土，其德溽蒸，其化丰备。”':
    'Sùwèn: “The center brings moisture, and moisture brings Earth. It is warm and damp and makes things full.”',
  '《素问·气交变大论》：“西方生燥，燥生金，其德清洁，其化紧敛。”':
    'Sùwèn: “The west brings dryness, and dryness brings Metal. It is clean and draws things together.”',
  '《素问·气交变大论》：“北方生寒，寒生水，其德凄沧，其化清谧。”':
    'Sùwèn: “The north brings cold, and cold brings Water. It is chill and makes things clear and still.”',
  '"营在脉中，卫在脉外，营周不休，五十而复大会，阴阳相贯，如环无端。"':
    '“Nourishing qi runs inside the vessels, guarding qi outside. They go round without rest and meet again after fifty rounds, Yin and Yang linked like a ring without end.”',
};
