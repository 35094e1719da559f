import { foundForSure, type FoundTopic } from './findTopic';
import { FORMULAS, type Formula } from './formulas';
import { PATTERNS, type Pattern } from './patterns';
import type { Topic } from './topic';

export type Named<Row> = { name: string; row: Row };

/** The rows that a question names, each as it is called there. */
export function namedIn<Row>(question: string, table: Readonly<Record<string, Row>>): Named<Row>[] {
  // "风湿热" follows a sore throat, and is no "湿热".
  let left = question.replaceAll('风湿热', '，');
  const named = Object.entries(table).flatMap(([words, row]) => {
    const [name] =
      new RegExp(`(?:${words.replaceAll(' ', '|')})(?:颗粒|口服液|[汤丸散饮片膏水])?`).exec(left) ?? [];
    if (!name) return [];
    // "肾阳虚" is no "阳虚".
    left = left.replaceAll(name, '，');
    return [{ name, row }];
  });
  return named.sort((a, b) => question.indexOf(a.name) - question.indexOf(b.name));
}

/** What people ask next of a formula, once it is spoken of. */
const topicOfFormula = ({ name, row: { holds, suits, harms } }: Named<Formula>): Topic => ({
  words: name,
  says: `${name}用于${suits}。`,
  replies: {
    have: `对得上才喝。${name}用于${suits}；不适合${harms}。`,
    do: `喝的那阵子照常走动、早睡。${name}不适合${harms}。`,
    food: '喝它的时候，冰的、太油和太辣的先停，萝卜和浓茶隔开两小时。',
    medicine: '别自己抓药，也别抄别人的方子。药店的成药，也先请中医看过对不对证。',
    howMuch: '多半饭后半小时温着喝，一天两次，隔开西药一小时。量照开方的医生或药盒写的来，别自己加。',
    howLong: '多半喝一到两周就复诊，让医生看着改。它不是保健品，别一直喝下去。',
    why: `${name}里有${holds}，合起来对着${suits}。`,
    doctor: '挂中医科，去正规医院面诊，带上正在吃的药和最近的化验单。',
    inVain: '喝满两周没动静，多半是不对证。先停下，回去找开方的中医改，别自己换一个方子。',
  },
  next: {
    harm: '对证又只吃一两周，多数人没事。吃过一个月查一次肝肾功能；胃不舒服、起疹子、尿色变深，马上停。',
    stop: '能停，好了大半就停，不会有瘾。它不是保健品，别一直吃。',
    check: '一到两周复诊一次；吃过一个月，查一次肝肾功能。',
    worse: '不对证就会更难受：先停三天，别听“排病反应”，回去请中医改。',
    watch: `看三样：胃口、大便、睡觉有没有变好。不适合${harms}。`,
    cure: '对证的两周就轻一点，断不了根：睡觉、吃饭和走路跟上，才不老犯。',
  },
  things: {
    '(?:吃|喝)了[^，。]{0,4}(?:个?月|年|好久)':
      '吃了一个月以上，先停两周，抽血查肝肾功能，再拿着盒子去请中医看还要不要吃。',
    '浓缩丸 水蜜丸 大蜜丸 蜜丸 颗粒[^，。]{0,3}(?:好|区别)':
      '药一样，做法不同：浓缩丸粒数少，水蜜丸糖少，大蜜丸最甜。按盒子上写的量吃，血糖高的别选蜜丸。',
    '没感觉 没效果 没用 没变化 不管用':
      '吃满两周没动静，多半不对证：先停，拿着盒子去请中医看，别自己换一种接着吃。',
    '越吃越胖 会发胖 会变胖 会长胖 会胖 发胖 胖了':
      '药不让人胖，胃口开了会多吃。饭量照旧就好，蜜丸里有糖，血糖高的换浓缩丸。',
    '年轻 [二三]十多?岁': `看证，不看年纪。${suits}才对得上；年轻人累、腰酸，多半先缺觉。`,
    '药店 自己买 哪里买 买得到':
      '药店有成药，买之前先请中医看一次对不对证；药盒上写的不适合哪些人，也照着看一遍。',
    '西药 降压药 降糖药 一起吃 隔多久':
      '和西药隔开一小时，西药别停。吃着抗凝药、降糖药、抗排异药的，先把药盒给药师看。',
    '(?:能治|治不治|管不管|有用|管用|有效|能补)': `${name}用于${suits}，对得上才有用，别的毛病帮不上。`,
    '里面 成分 哪[几些]味?药 什么药 几味 配方 组成': `${name}里有${holds}，一共就这些。`,
    '吃多久 喝多久 多久 几天 疗程 几个月 几盒 几副':
      '多半一到两周就复诊一次，让医生看着改。它不是保健品，不长期自己喝。',
    '怀孕 孕妇 喂奶 哺乳 备孕': '怀孕、喂奶和备孕的时候别自己喝，问过产科医生和中医再说。',
    '月经 经期 例假 大姨妈': '来月经的那几天先停，量多的人更要停。医生特意让你经期喝的，照他说的来。',
    '孩子 小孩 宝宝 几岁': '孩子别喝大人的方子，量和药都不一样，带去儿科或中医儿科看。',
    '男[的人生] 女[的人生] 老人': `看证，不看男女老少。只要是${suits}，就对得上。`,
    '谁[能可适] 什么人 哪些人': `适合${suits}；不适合${harms}。`,
    '感冒 发烧': '补身子的先停，好了再喝；治感冒的照医生说的喝。',
    '饭前 饭后 睡前 空腹 什么时候 早上 晚上 几次 几点':
      '多半饭后半小时温着喝，早晚各一次；睡前喝了睡不着，就改到早上和中午。',
    '副作用 伤[肝肾] 长期 天天 每天 一直[吃喝]':
      '别长期自己吃，喝久了要查肝肾功能。胃不舒服、起疹子、尿色变深，马上停，去看医生。',
    '酒 浓茶 咖啡 牛奶 萝卜 绿豆': '吃药的那阵子酒先停；浓茶、咖啡、牛奶和萝卜隔开两小时。',
    '对得上 对证 对症 适合我': `对着看：适合${suits}。对得上两三样，再请中医看过定。`,
  },
  signs: {
    '上火 口干 长痘 鼻血 拉肚子 胀 恶心 不舒服 睡不着 起疹':
      '喝了不舒服，多半是不对证，先停，回去告诉开方的中医是哪里不舒服，让他改。嘴麻、心慌、起疹子、喘，马上去急诊。',
  },
});

/** What people ask next of a state of the body. */
const topicOfPattern = ({ name, row }: Named<Pattern>): Topic => ({
  words: name,
  says: `${name}主要是${row.core}：${row.signs}。`,
  replies: {
    have: `适合吃${row.eats}；少碰${row.leaves}。别的照平常来。`,
    do: `平时${row.does}。`,
    food: `适合吃${row.eats}。`,
    medicine: '要吃药，先请中医面诊，同一个名字里，每个人用的方子也不一样。别照名字自己买成药。',
    point: `按${row.presses}。`,
    howMuch: '每样一小份，一周三四次就够。养身子靠天天做一点，不靠一次吃很多。',
    howLong: '多半两三个月才看得出来，先看睡觉和胃口有没有变好。两三周一点没变，去医院查清楚。',
    why: `多半是熬夜、吃得不合适、动得太少或累久了，有的人天生就偏这样。${name}主要是${row.core}。`,
    doctor: '挂中医科。先查血常规、甲状腺和血糖，把别的病排除了，再慢慢调。',
    inVain: '养了两三周没变化，就别只靠吃了：先查血常规、甲状腺和血糖，再请中医当面看。',
  },
  next: {
    kin: '底子会像父母，不是一定。一家人吃得一样、睡得一样晚，也常会一起这样。',
    spread: '不传染，它说的是身体偏了一点，不是病菌。',
    harm: '照这样吃和动没坏处；自己长期吃补药、凉药才伤身。',
    stop: '不用一直吃什么。睡觉、吃饭、走路养成习惯，就不用再调。',
    check: '两三周看一次自己：睡得好不好、胃口、大便。没变化再去查血，不用老测。',
    worse: `不会变成大病，${name}不是病名，是身体偏了一点。人在变瘦、一直低烧、便血，才要马上去查。`,
    watch: `先做这一件：${row.does}。变瘦、低烧、便血，去医院查清楚。`,
    normal: '占一两样很平常，不难受就不用调。',
    cure: '能调回来，多半两三个月：早睡、动起来、吃对。一熬夜又会来，再做两周就好。',
  },
  things: {
    '严重 要紧 正常吗 危险 是病吗': `不是病，是身体偏了一点，不用怕。先做两周：${row.does}。变瘦、低烧、便血才要马上查。`,
    '怎么判断 怎么看 怎么知道 是不是': `看自己对不对得上：${row.signs}。对得上两三样，才像。`,
    '要查什么 查什么 检查 抽血': '抽一次血就够：血常规、甲状腺和血糖。都正常，再请中医慢慢调。',
    '咖啡 绿茶 红茶 浓茶': '淡茶或咖啡上午一杯可以。喝了心慌、胃疼、睡不着就停。',
    '喝酒 啤酒 白酒 红酒': '酒先停两周，别靠它解闷或助眠，越喝越难调。',
    '牛奶 酸奶 鸡蛋': '可以，一天一杯奶、一个蛋。喝奶肚子响就换酸奶或无乳糖的。',
    '什么运动 运动什么 怎么运动 跑步 瑜伽 八段锦 太极': `可以动，以第二天不累为准：快走、八段锦都合适。平时${row.does}。`,
    '心理医生 心理科 抑郁':
      '两周都低落、想哭、睡不好，就去看精神心理科，和调身体不冲突。想到不活了，现在就打 12356。',
    水果: '水果可以吃，常温的，一天一拳头。怕冷的选苹果、橙子，口干怕热的选梨、柚子。',
    '中成药 吃什么药 什么药':
      '要吃药，先请中医面诊，同一个名字里，每个人用的方子也不一样。别照名字自己买成药。',
    '红枣 枸杞 桂圆': '一天红枣两三颗或枸杞十粒可以。口干、长痘、血糖高的人少吃。',
    '花茶 祛湿茶 凉茶 玫瑰 菊花 陈皮': `淡淡地一天一杯可以，喝一两周就换。更合适你的是：${row.drinks}。`,
    '泡脚 热水脚': '可以，睡前一小时，四十度、十分钟，后背微潮就停。',
    '艾灸 拔罐 刮痧 针灸':
      '可以试一两次，能松快几天，治不了根。口干、手心热的人别艾灸，怀孕、吃抗凝药的都不做。',
    '男的 女的 男人 女人 老人 年轻': `男女老少都会有，看的是自己对不对得上：${row.signs}。`,
    '会瘦 会胖 减肥': '跟胖瘦没有一定关系。想瘦就停甜饮料、晚饭主食减半、每天快走四十分钟。',
    '结节 肿瘤 癌': '结节和它没有直接关系，也不靠调体质消。按时做超声，报告上写几个月就几个月。',
    '怀孕 备孕 喂奶': '先靠吃饭、睡觉和散步来养，药、药茶和艾灸都问过产科医生再说。',
    '哪一?种 哪个更像': `先按${name}来养两周：${row.does}。分不清就请中医当面看，一个人占两样也常见。`,
    '放多少 多少克 几片 几颗 几粒': `一天一杯，照这个量：${row.drinks}。药材别自己加。`,
    '黄芪 党参 人参 西洋参 太子参':
      '这些是补气的药材。气虚的人泡几克当水喝可以，先少后多；口干舌红、发烧、血压高的人别喝，吃着药的先问中医。',
    '喝什么 什么茶 [拿用]什么泡 泡什么': `用热水泡${row.drinks}，一天一杯。`,
    '不能吃 忌口 少吃 别吃 不吃什么': `少碰${row.leaves}。`,
    '熬夜 晚睡': '会加重。连着一周早睡半小时，比吃什么都管用。',
    '有用 管用': '有用，前提是天天做：两三周看睡觉和胃口，两三个月才看得出底子变了。',
    '运动 锻炼 动一动': `可以动，以第二天不累为准。平时${row.does}。`,
    '表现 症状 什么样 怎么看 怎么知道': `看自己对不对得上：${row.signs}。对得上两三样，才像。`,
  },
  signs: {
    [row.signs.split(/[、，]/).join(' ')]: `这也是${name}常有的样子。先做满两周：${row.does}。`,
    '睡不着 睡不好 失眠 多梦 早醒':
      '睡前一小时放下手机，泡脚十分钟，十一点前躺下，连着两周。三周还睡不好，单独去看睡眠。',
    '头晕 头昏': '先量血压、查一次血常规；起身慢一点、别饿着。天旋地转、一边手脚没劲，马上去医院。',
    '出汗 爱出汗':
      '一动就出汗偏气虚，睡着了出汗偏阴虚。先早睡、擦干再吹风；夜里湿透衣服又变瘦，去查血和胸片。',
    '长痘 出油 油': '甜的、奶茶、辣和油炸停两周，十一点前睡，温水洗脸，别挤。',
    '口臭 嘴苦 口苦 嘴里': '先刷舌头、用牙线，晚饭早一点；两周还有，去洗牙、查幽门螺杆菌。',
    '大便黏 大便稀 便秘 拉肚子':
      '吃热的、七分饱，甜的和冰的停两周，菜和水跟上。过一个月没好、带血，去消化内科。',
    '累 没力气 没劲 没精神':
      '先连着两周早睡半小时、每顿有肉蛋，再抽血查贫血和甲状腺。一动就喘、胸闷，今天就去医院。',
    '怕冷 手脚凉 手脚冰': '肚子和后腰先暖住，每天走二十分钟。一直怕冷又没劲，查甲状腺。',
    '(?:[吃喝]了|喝完|吃完)':
      '吃了不舒服就先停两天。口干上火的换成梨和温水，肚子凉、拉稀的换成小米粥和姜水。',
  },
  doctor: '人在变瘦、一直低烧、便血，先去医院查清楚，别当体质来养。',
});

/** From so many characters on what somebody notices is known again. */
const KNOWN_BY = 3;
/** "睡不好" is a sign of half of them. */
const LIKE_ONE = 4;

/** How much of a sign stands in a text, in one piece. */
function partIn(text: string, sign: string): number {
  for (let length = sign.length; length >= KNOWN_BY; length -= 1)
    for (let at = 0; at + length <= sign.length; at += 1)
      if (text.includes(sign.slice(at, at + length))) return length;
  return 0;
}

/** Which state of the body somebody describes: "我一动就出汗" is a sign of 气虚. */
export function patternLike(said: string): Named<Pattern> | undefined {
  const text = said.replace('盗汗', '夜里出汗').replace(/手心[发很有]?热/, '手心脚心热');
  const [most] = Object.entries(PATTERNS)
    .map(([words, row]) => ({
      name: words.split(' ')[0],
      row,
      likeness: row.signs.split(/[、，]/).reduce((sum, sign) => sum + partIn(text, sign), 0),
    }))
    .sort((one, other) => other.likeness - one.likeness);
  return most.likeness >= LIKE_ONE ? most : undefined;
}

/** The formula or the state of the body that a sentence is about, as a topic of its own. */
export function classicIn(text: string): FoundTopic | undefined {
  const [formula] = namedIn(text, FORMULAS);
  const [pattern] = formula ? [] : namedIn(text, PATTERNS);
  const topic = formula ? topicOfFormula(formula) : pattern && topicOfPattern(pattern);
  return topic && foundForSure(topic, 'classics');
}
