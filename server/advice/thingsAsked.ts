import { withoutChoice } from '@/hearing/unfit/unfitFor';
import type { Rule } from './rulesFor';

/** What a question wants to have or do, with what speaks against it. */
export type Refused = { thing: string; grounds: readonly string[]; ban: Rule; pattern: string };

/** Marks of somebody who wants to know whether they may, however they ask. */
const ASKS =
  /[能可妥]|行|成[不吗么]?$|成不成|好[不吗么]|好$|适合|合适|要不要|该不该|敢|没事|没问题|吧[。？?]?$|碍事|关系|要紧|影响|安全|[吗么嘛呢不][。？?！!，,\s]*$|多少|几[杯口片粒颗个次]|多久|怎么[吃喝做练泡按用]|怎么[样办]|如何|什么|啥|哪|对[不吗么]|真的|靠谱|想|打算|准备|教|推荐|来[点杯份]|有用|有效|管用|[？?]/;
/** Somebody tells why they are unwell, and asks for no more of it. */
const IS_CAUSE = /怎么办|为什么|怎么回事|是不是|咋办|咋回事/;
const WANTS = /[能可想]|要[吃喝去做用]|行[不吗么]|要不要|打算/;
/** "我不喝酒", "戒了糖". */
const DECLINES = /(?:不(?:想|要|敢|爱|喜欢|再)?|别|没|戒了?|停了?|禁)[吃喝用做练碰沾]?[点过]?$/;

/** "芒果干当零食" and "泡温泉" ask without a word for it; "昨天喝了酒" and "喝酒脸红" tell. */
const IS_PLAN =
  /^(?!.*(?:[了过着就]|昨|刚|以前|不|没|别|戒|怕|(?<!止)[疼痛]|[痒肿红晕吐胀闷扭摔伤崴噎呛]|拉肚|拉稀|难受))[^，。；]{2,14}$/s;

/** "跑完膝盖酸正常吗" and "心跳多少合适" ask for no strain. */
const IS_OVER =
  /心跳|(?:[跑走爬跳练蹲提搬举骑游]|跑步|运动|锻炼|爬山|爬楼|跳舞|健身)(?:完|了?(?:以后|之后|过后|后))(?!能|可以|还能|再)/;

const CLAUSE = /(?<=[，,。；;！!？?\n])/;
/** What somebody tells of themselves is nothing that they ask for. */
const TELLS =
  /(?:乳糖|麸质|果糖|酒精)不耐[受症]?|对[^，。；]{1,24}过敏|[^，。；]{0,12}过敏(?!药)|(?:手脚?|脚|四肢|全身|浑身)[^，。；]?冰?[冰冷凉]|(?:一|只要)[吃喝蹲走跑跳坐站躺动弯抬转爬踮踩按][^，。；]{0,8}就[^，。；]{0,8}|[跑走爬跳蹲站坐](?:步|路|楼|山)?(?:的时候|时)?[也都]?[疼痛咳响喘酸麻][^，。；]{0,3}$/g;

/** A child is fed, whatever it or its mother has: that is never refused. */
const FEEDS = /母乳|哺乳|[喂断]了?母?奶粉?|吃奶(?![粉酪油茶制糖皮片])/g;

/** Whether somebody may have a thing is looked at for each food, drink, medicine or practice that a question names. */
export function refusedIn(question: string, bans: readonly Rule[]): Refused[] {
  const clauses = withoutChoice(question).replace(TELLS, '').replace(FEEDS, '').split(CLAUSE);
  const isPlan = IS_PLAN.test(question);
  if (!clauses.some((clause) => ASKS.test(clause)) && !isPlan) return [];
  const refused = clauses.flatMap((clause) => {
    if (IS_CAUSE.test(clause) && !WANTS.test(clause)) return [];
    // To walk or to stand is a matter only where somebody asks just that.
    const isAsked = (isPlan || ASKS.test(clause)) && !IS_OVER.test(clause);
    const against = bans.filter(({ kind }) => kind !== 'strain' || isAsked);
    return thingsIn(clause, against);
  });
  return refused.filter(({ thing }, index) => refused.findIndex((one) => one.thing === thing) === index);
}

type Found = Refused & { from: number; to: number };

/** Several bans may speak against one thing: "桉树精油" is asked for once. */
function thingsIn(clause: string, bans: readonly Rule[]): Found[] {
  const found: Found[] = [];
  for (const ban of bans) {
    for (const pattern of ban.patterns) {
      const match = new RegExp(pattern).exec(clause);
      if (!match || DECLINES.test(clause.slice(0, match.index))) continue;
      const named = thingAt(clause, { index: match.index, word: match[0], ban });
      const at = found.findIndex(({ from, to }) => from < named.to && named.from < to);
      if (at < 0) found.push({ ...named, ban, pattern, grounds: [ban.ground] });
      else found[at] = { ...found[at], grounds: [...new Set([...found[at].grounds, ban.ground])] };
    }
  }
  return found;
}

const VERBS = '吃|喝|服|用|泡|做|练|打|去|爬|按|揉|抹|涂|贴|戴|坐|骑|熬|敷';
/** What stands before the name of a thing within it: "丹参", "阿莫西林", "黑巧克力". */
const BEFORE = new RegExp(
  `(?:苏打|[^，。、；！？\\s爸妈爷的了过着点些杯口碗片颗粒瓶份次个只条根包买给送带拿什么换今明昨晚早中午上天能可以后会要想再和跟与配加在就也还都很${VERBS.replaceAll('|', '')}]{0,3})$`,
);
const AFTER =
  /^[汤粥酱茶酒汁水糕饼片粉丸膏油肉皮干糖面饭菜羹胶囊圆子花果仁米品药素林芬匹针糊鸡鸭鱼羊牛猪骨排虾蟹蛋奶酪条丁浆昔球操功拳舞车步绳烫广场精]*/;
/** Where only the whole of it is wrong: nobody shall stop drinking water. */
const AS_A_WHOLE: readonly string[] = ['大量喝水', '空腹运动和断食', '减重'];

/** These need no verb before them: "少吃盐", "开车". */
const IS_DONE =
  /^(?:[玩断倒少不停戒减低无限开学骑抬举拔洗补测拍踢翻换怀要准自化飞冬扎养提增晾刮推按放跑种喂抱扛生备扳吹美染拳登爬闪熬熏吃喝]|手术|游泳|高原|西藏|[足篮羽乒]|蒸?桑拿|温泉|泡澡|汗蒸|同房|过山车|蹦)/;
const IS_USED = /[秤仪疗垫椅针灸贴膏霜香薰刀]$|^(?:核磁|磁共振|MRI|低频|电)/;

/** A point of the body has any name: "按三阴交". */
const POINT = /^[^，。？可能吗么行好不]{0,5}/;

/** "吃环孢素柚子能碰吗" asks for the grapefruit alone. */
const IS_MEDICINE = /[素林胺锂芬酯钠汀普利坦平]$/;

function nameBefore(left: string): string {
  const name = BEFORE.exec(left)?.[0] ?? '';
  return IS_MEDICINE.test(name) ? '' : name;
}

type Named = { thing: string; from: number; to: number };

function thingAt(clause: string, { index, word, ban }: { index: number; word: string; ban: Rule }): Named {
  const [left, right] = [clause.slice(0, index), clause.slice(index + word.length)];
  const before = new RegExp(`^(?:${VERBS})`).test(word) ? '' : nameBefore(left);
  const after = (/^[按揉]$/.test(word) ? POINT : AFTER).exec(right)?.[0] ?? '';
  // "按什么穴位" asks for one.
  const isAnyPoint = /^[按揉]$/.test(word) && /^(?:什么|哪|几|啥)/.test(right);
  const name = isAnyPoint ? '按穴位' : before + word + after;
  const span = { from: index - before.length, to: index + word.length + after.length };
  if (AS_A_WHOLE.includes(ban.what)) return { thing: ban.what, ...span };
  if (/药/.test(name) && /停|不|减/.test(name)) return { thing: '自己停药', ...span };
  const verb = new RegExp(
    `(?<!苏)(${VERBS})(?:一?[点些下会]儿?|[一两几半]?[杯口碗片颗粒个次瓶份只条根包]|了|几)*$`,
  ).exec(left.slice(0, left.length - before.length))?.[1];
  const usual = ban.kind === 'strain' || IS_DONE.test(name) ? '' : usualVerb(name);
  return { thing: (verb ?? usual) + name, ...span };
}

function usualVerb(name: string): string {
  if (IS_USED.test(name)) return '用';
  return /[酒茶啡水汤奶汁]$/.test(name) ? '喝' : '吃';
}
