import { foundForSure, type FoundTopic } from './findTopic';
import { FORMULAS, type Formula } from './formulas';
import { PATTERNS, type Pattern } from './patterns';
import type { Topic } from './topic';

export type Named<Row> = { name: string; row: Row };

/** The rows that a question names, each as it is called there. */
export function namedIn<Row>(question: string, table: Readonly<Record<string, Row>>): Named<Row>[] {
  let left = question;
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
  things: {
    '里面 成分 哪[几些]味?药 什么药 几味 配方 组成': `${name}里有${holds}，一共就这些。`,
    '多久 几天 疗程 几个月 几盒 几副': '多半一到两周就复诊一次，让医生看着改。它不是保健品，不长期自己喝。',
    '怀孕 孕妇 喂奶 哺乳 备孕': '怀孕、喂奶和备孕的时候别自己喝，问过产科医生和中医再说。',
    '月经 经期 例假 大姨妈': '来月经的那几天先停，量多的人更要停。医生特意让你经期喝的，照他说的来。',
    '孩子 小孩 宝宝 几岁': '孩子别喝大人的方子，量和药都不一样，带去儿科或中医儿科看。',
    '男[的人生] 女[的人生] 老人': `看证，不看男女老少。只要是${suits}，就对得上。`,
    '谁[能可适] 什么人 哪些人': `适合${suits}；不适合${harms}。`,
    '感冒 发烧': '感冒、发烧的时候先停，好了再接着喝。',
    '饭前 饭后 空腹 什么时候 早上 晚上 几次 几点':
      '多半饭后半小时温着喝，早晚各一次；睡前喝了睡不着，就改到早上和中午。',
    '副作用 伤[肝肾] 长期 天天 一直[吃喝]':
      '别长期自己吃，喝久了要查肝肾功能。胃不舒服、起疹子、尿色变深，马上停，去看医生。',
    '酒 浓茶 咖啡 牛奶 萝卜 绿豆': '吃药的那阵子酒先停；浓茶、咖啡、牛奶和萝卜隔开两小时。',
    '对得上 对证 对症 适合我': `对着看：适合${suits}。对得上两三样，再请中医看过定。`,
  },
  signs: {
    '上火 口干 长痘 鼻血 拉肚子 胀 恶心 不舒服 睡不着 起疹':
      '喝了不舒服，多半是不对证，先停。回去告诉开方的中医是哪里不舒服，让他改；起疹子、喘，马上去医院。',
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
  things: {
    '哪一?种 哪个更像': `先按${name}来养两周：${row.does}。分不清就请中医当面看，一个人占两样也常见。`,
    '放多少 多少克 几片 几颗 几粒': `一天一杯，照这个量：${row.drinks}。药材别自己加。`,
    '黄芪 党参 人参 西洋参 太子参':
      '这些是补气的药材。气虚的人泡几克当水喝可以，先少后多；口干舌红、发烧、血压高的人别喝，吃着药的先问中医。',
    '喝什么 什么茶 [拿用]什么泡 泡什么': `用热水泡${row.drinks}，一天一杯。`,
    '不能吃 忌口 少吃 别吃 不吃什么': `少碰${row.leaves}。`,
    '熬夜 晚睡': '会加重。连着一周早睡半小时，比吃什么都管用。',
    '运动 锻炼 跑步 动一动': `可以动，以第二天不累为准。平时${row.does}。`,
    '表现 症状 什么样 怎么看 怎么知道': `看自己对不对得上：${row.signs}。对得上两三样，才像。`,
  },
  signs: {
    '(?:[吃喝]了|喝完|吃完)':
      '吃了不舒服就先停两天。口干上火的换成梨和温水，肚子凉、拉稀的换成小米粥和姜水。',
  },
  doctor: '人在变瘦、一直低烧、便血，先去医院查清楚，别当体质来养。',
});

/** From so many characters on what somebody notices is known again. */
const KNOWN_BY = 3;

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
  return most.likeness ? most : undefined;
}

/** The formula or the state of the body that a sentence is about, as a topic of its own. */
export function classicIn(text: string): FoundTopic | undefined {
  const [formula] = namedIn(text, FORMULAS);
  const [pattern] = formula ? [] : namedIn(text, PATTERNS);
  const topic = formula ? topicOfFormula(formula) : pattern && topicOfPattern(pattern);
  return topic && foundForSure(topic, 'classics');
}
