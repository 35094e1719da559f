import type { OwnEnglish } from '../languages/ownTexts';
import { CARE_IN_ENGLISH } from './report';

/** What the shop says of its goods. Their categories and tags stay as they are: the app finds goods by them. */
export const SHOP_IN_ENGLISH: OwnEnglish = {
  ...CARE_IN_ENGLISH,

  真丝遮光眼罩: 'Silk sleep mask',
  '遮光不压眼，午睡和出差都用得上': 'Dark without pressing, for naps and travel',
  '均码 · 月白': 'One size · moon white',
  栖白织造: 'Qibai Weaving',
  '正反两面都是桑蚕丝，中间一层薄棉，鼻翼处多缝了一道软边，侧睡时也不漏光。绑带可调，不勒头发。\n适合午间小睡、坐飞机，或与晚睡的人同屋。':
    'Mulberry silk on both sides with thin cotton between, and a soft seam at the nose that keeps light out when you lie on your side. The strap adjusts and does not pull your hair.\nFor naps, flights, or a room shared with somebody who sleeps late.',
  '戴之前取下隐形眼镜。每周用冷水和中性洗衣液轻揉一次，阴干，不拧不晒。':
    'Take out contact lenses first. Wash gently once a week in cold water with mild detergent; dry in the shade, do not wring.',
  '面料：桑蚕丝 100%。夹层：棉。绑带：锦纶、氨纶。':
    'Fabric: 100% mulberry silk. Inside: cotton. Strap: nylon, elastane.',

  百合莲子晚安茶: 'Lily and lotus good-night tea',
  '不含咖啡因，晚饭后一小杯': 'No caffeine: a small cup after dinner',
  '6 克 × 15 包': '15 bags of 6 g',
  云麓茶事: 'Yunlu Tea',
  '百合、莲子、酸枣仁低温烘干后切碎装袋，汤色浅黄，入口微甜，没有茶叶，也就没有咖啡因。\n白天话多、夜里心静不下来的人，晚饭后泡一小杯，坐着慢慢喝完。':
    'Lily bulb, lotus seed and sour jujube seed, dried gently and cut. Pale yellow and slightly sweet; with no tea leaves there is no caffeine.\nFor those who talk all day and find no quiet at night: a small cup after dinner, slowly.',
  '一包用 200 毫升热水焖八分钟，睡前一小时喝完。夜里容易起身的人减半。':
    'Steep a bag in 200 ml of hot water for eight minutes and finish it an hour before bed. If you get up at night, take half.',
  '百合、莲子、酸枣仁、桂圆肉、甘草。对其中任何一样过敏的人请勿饮用。':
    'Lily bulb, lotus seed, sour jujube seed, longan, licorice. Do not drink it if you are allergic to any of them.',

  深桶保温泡脚桶: 'Deep insulated foot bath',
  '水位过踝，二十分钟不用续水': 'Above the ankles, warm for twenty minutes',
  '高 40 厘米 · 带盖': '40 cm high · with lid',
  木石居: 'Mushi Home',
  '双层桶壁中间是发泡保温层，42 度的水放二十分钟只降两三度。桶深过小腿肚，底下有圆点，踩着像走石子路。\n不插电，冬天夜里泡一泡脚，身上暖了再睡。':
    'Double walls with foam between: water of 42 °C loses two or three degrees in twenty minutes. Deep enough for your calves, with round studs like a pebble path.\nNo power needed: on winter nights warm your feet, then go to bed.',
  '水温 38 至 42 度，先用手试，泡十五到二十分钟，微微出汗即可。糖尿病、静脉曲张的人和孕妇请先问过医生。':
    'Water of 38 to 42 °C: test it with your hand, then soak for fifteen to twenty minutes until you sweat a little. With diabetes, varicose veins or during pregnancy ask your doctor first.',
  '桶身：食品级聚丙烯。保温层：聚氨酯发泡。底垫：硅胶。':
    'Tub: food-grade polypropylene. Insulation: polyurethane foam. Base: silicone.',

  自热艾草暖贴: 'Mugwort heat patches',
  '隔着一层衣服贴，温热六小时': 'Over a layer of clothes, warm for six hours',
  '10 片': '10 patches',
  艾里: 'Aili',
  '撕开见风就热，十分钟升到 50 度上下，能暖六个小时左右。里面掺了艾绒，靠近了有淡淡的草香。\n小肚子、后腰、膝盖，哪里凉贴哪里。':
    'They warm up in the air, reach about 50 °C in ten minutes and last about six hours. Mugwort inside gives a faint scent of herbs.\nBelly, lower back, knees: wherever you are cold.',
  '一定隔着一层衣服贴，不贴皮肤，不在睡着时用。发红、发痒就取下。皮肤知觉迟钝的人请勿使用。':
    'Always over a layer of clothes, never on the skin, never while asleep. Take it off when the skin turns red or itches. Not for people with reduced feeling in the skin.',
  '铁粉、水、活性炭、蛭石、盐、艾绒。': 'Iron powder, water, activated carbon, vermiculite, salt, mugwort.',

  炒薏米陈皮茶: 'Roasted Job’s tears and tangerine peel tea',
  '小火炒透再装袋，饭后泡一包': 'Slowly roasted: one bag after a meal',
  '5 克 × 20 包': '20 bags of 5 g',
  '薏米先小火炒到发黄，寒凉的性子去掉大半，再配三年的陈皮。闻着是米香，喝着有一点橘皮的苦。\n梅雨天身上发沉、饭后肚子胀，泡一包很顺口。':
    'Job’s tears roasted until golden, which takes most of their coolness, with three-year-old tangerine peel. It smells of rice and tastes a little bitter.\nGood on rainy days when the body feels heavy, or when you are bloated after a meal.',
  '一包用 300 毫升开水焖五分钟，饭后半小时喝，可续一次水。孕妇请勿饮用。':
    'Steep a bag in 300 ml of boiling water for five minutes and drink it half an hour after a meal; it can be refilled once. Not during pregnancy.',
  '炒薏米、陈皮、赤小豆、茯苓。': 'Roasted Job’s tears, tangerine peel, adzuki beans, poria.',

  山药小米粥料: 'Yam and millet congee mix',
  '七天七袋，早上焖一碗': 'Seven bags for seven mornings',
  '60 克 × 7 袋': '7 bags of 60 g',
  一亩谷仓: 'One-Acre Barn',
  '铁棍山药切片冻干，配当年的黄小米、红枣和芡实。头天夜里放进焖烧杯，早上起来就是一碗粥。\n没胃口的早晨，先喝几口热的。':
    'Freeze-dried yam with this year’s millet, red dates and fox nuts. Put it into a thermos cup at night, and in the morning there is congee.\nFor mornings without appetite: a few warm spoons first.',
  '一袋加 500 毫升开水，焖烧杯里放两小时，或小火煮二十五分钟。血糖偏高的人去掉红枣，少喝一些。':
    'Add 500 ml of boiling water and leave it in a thermos cup for two hours, or simmer it for twenty-five minutes. With high blood glucose take out the dates and eat less.',
  '小米、铁棍山药、芡实、红枣。': 'Millet, Chinese yam, fox nuts, red dates.',

  玫瑰陈皮茶: 'Rose and tangerine peel tea',
  整朵玫瑰配三年陈皮: 'Whole roses with three-year-old peel',
  '4 克 × 15 包': '15 bags of 4 g',
  '平阴的重瓣玫瑰，整朵烘干，泡开了花还在。陈皮让它不至于太香。\n一个下午叹了三回气，就起来泡一杯，到窗边站一会儿。':
    'Double roses from Pingyin, dried whole, so that they open in the cup. The peel keeps them from being too sweet.\nWhen you have sighed three times in an afternoon, make a cup and stand at the window.',
  '一包用 250 毫升 85 度的水泡三分钟，可续两次。经量偏多的日子和怀孕时先停一停。':
    'Steep a bag in 250 ml of water at 85 °C for three minutes; it can be refilled twice. Leave it out on days of heavy bleeding and during pregnancy.',
  '重瓣玫瑰、陈皮、佛手。': 'Double roses, tangerine peel, Buddha’s hand.',

  颈肩热敷披肩: 'Heated shoulder wrap',
  '三档温度，十五分钟自动关': 'Three levels, off after fifteen minutes',
  'USB 供电 · 灰紫': 'USB · grey violet',
  '前襟有两颗磁扣，披上就不滑，热的地方正好在后颈到肩井一带。45、50、55 度三档，十五分钟自己关。\n久坐一天，傍晚披着看两页书。':
    'Two magnets keep it in place, with the warmth right on neck and shoulders. 45, 50 or 55 °C, off by itself after fifteen minutes.\nAfter a day of sitting, wear it over a few pages of a book.',
  '先用最低一档。隔一层薄衣，一天不超过两次。睡着、喝过酒或皮肤有伤时不用。':
    'Begin with the lowest level, over a thin layer, at most twice a day. Not while asleep, after alcohol, or on injured skin.',
  '面料：短绒聚酯。发热层：碳纤维。水洗前取下电源线。':
    'Fabric: polyester plush. Heating layer: carbon fiber. Remove the cable before washing.',

  羊毛护膝: 'Wool knee warmers',
  '夹层羊毛，戴着能弯腿走路': 'Lined with wool, and you can still bend your legs',
  '一对 · 中号': 'One pair · medium',
  '外面是弹力棉，里面一层羊毛，膝盖骨的位置留了活口，蹲下、上楼都不往下掉。\n给爱跳广场舞又怕凉的长辈。':
    'Stretch cotton outside, wool inside, with an opening for the kneecap: they stay up on stairs and when you squat.\nFor elders who love to dance and dislike the cold.',
  '量膝盖上方十厘米处的腿围：36 到 42 厘米选中号。睡觉时取下。冷水手洗，平铺晾干。':
    'Measure your leg ten centimeters above the knee: 36 to 42 cm is medium. Take them off to sleep. Hand wash cold, dry flat.',
  '里层：羊毛 80%、聚酯 20%。外层：棉、氨纶。': 'Inside: 80% wool, 20% polyester. Outside: cotton, elastane.',

  天然橡胶练功垫: 'Natural rubber exercise mat',
  '八段锦、拉伸都够宽，不打滑': 'Wide enough for Baduanjin, and it does not slip',
  '183 × 68 厘米 · 5 毫米': '183 × 68 cm · 5 mm',
  '比寻常的垫子宽七厘米，站着练八段锦，两脚打开也踩得住。底面是天然橡胶，木地板和瓷砖上都不滑。\n铺在窗边，早上醒来先站上去。':
    'Seven centimeters wider than usual, so that a wide stance fits. Natural rubber below holds on wood and tiles.\nLay it by the window, and step onto it when you wake up.',
  '新垫子有橡胶味，通风处摊开两三天就散。用湿布擦，不暴晒。对乳胶过敏的人请勿选用。':
    'New mats smell of rubber: air them for two or three days. Wipe with a damp cloth, keep out of the sun. Not for people with a latex allergy.',
  '底层：天然橡胶。面层：聚氨酯。': 'Base: natural rubber. Surface: polyurethane.',

  薰衣草精油: 'Lavender essential oil',
  '扩香两滴，不直接抹在皮肤上': 'Two drops to diffuse, never straight on the skin',
  '10 毫升': '10 ml',
  一缕: 'Yilu',
  '真正薰衣草的花穗蒸馏而来，气味偏青，不甜腻。两滴就够一间卧室。\n关灯前点上扩香石，听着呼吸躺下。':
    'Distilled from true lavender: green rather than sweet. Two drops are enough for a bedroom.\nPut them on a diffuser stone before you turn off the light, and lie down listening to your breath.',
  '滴在扩香石或扩香机里，一次两滴，半小时后关掉。不内服，不直接抹在皮肤上。孕妇、婴幼儿和家有猫狗的请勿使用。':
    'Two drops on a diffuser stone or in a diffuser, off after half an hour. Do not swallow it or put it straight on the skin. Not during pregnancy, near babies and small children, or in homes with cats or dogs.',
  '薰衣草（Lavandula angustifolia）花穗精油 100%。': '100% oil of lavender flowers (Lavandula angustifolia).',

  生理盐水洗鼻器: 'Saline nasal rinse',
  '配三十包盐，水温到手腕不凉': 'With thirty bags of salt; water as warm as your wrist',
  '300 毫升 · 含盐 30 包': '300 ml · 30 bags of salt',
  清和堂: 'Qinghe Hall',
  '瓶口是软硅胶，顶着鼻孔不疼，轻轻一捏水就过去。盐按 0.9% 配好，一包配一瓶，不用称。\n花粉季回家先洗一洗，鼻子清爽不少。':
    'The soft silicone tip does not hurt, and a gentle squeeze is enough. One bag makes a bottle of 0.9%, with no weighing.\nIn pollen season rinse when you come home: the nose feels much clearer.',
  '只用烧开后放温的水或纯净水，不用生水。低头、张嘴、轻捏。耳朵疼、鼻子出血时不用。儿童须有大人在旁。':
    'Use only boiled and cooled or purified water, never tap water. Head down, mouth open, squeeze gently. Not with an earache or a nosebleed. Children need an adult beside them.',
  '瓶身：聚乙烯。喷头：硅胶。盐：氯化钠、碳酸氢钠。':
    'Bottle: polyethylene. Tip: silicone. Salt: sodium chloride, sodium bicarbonate.',

  '适合{constitution}': 'For {constitution}',
  '按你最近一次探询的「{constitution}」挑选，{main}的人多半用得上。':
    'Chosen for “{constitution}”, the finding of your last inquiry: mostly useful with {main}.',
  '没有听你说起过敏、疾病和用药，先只挑人人都能用的。到档案里补上，会更合你。':
    'You have not said whether you have allergies, an illness or medicines, so these are for everybody. Add it to your archive for a better choice.',
  '还没有你的探询结果，先按平和体质挑选。做一次 AI 探询，会更合你。':
    'You have had no inquiry yet, so this is for a balanced constitution. An AI inquiry would make it fit you better.',
};
