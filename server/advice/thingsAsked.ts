import { FORMULA_WITHOUT_MILK } from '@/hearing/unfit/foodGroups';
import { withoutChoice } from '@/hearing/unfit/unfitFor';
import { asksOfThat, HAVING, isWished, type Mention } from './isWished';
import type { Rule } from './rulesFor';

/** What a question wants to have or do, with what speaks against it. */
export type Refused = { thing: string; grounds: readonly string[]; ban: Rule; pattern: string };

/** "我不喝酒", "戒了糖". */
const DECLINES = /(?:不(?:想|要|敢|爱|喜欢|再|能|可以)?|别|没|少|戒了?|停了?|禁)[吃喝用做练碰沾]?[点过]?$/;

/** "不喝啤酒喝点红酒": only what comes behind it is asked for. */
const INSTEAD_OF = /不[喝吃][^，。；\s喝吃药]{1,4}(?=[，；\s]?[喝吃])/g;

const CLAUSE = /[，,。；;！!\n]|(?<=[？?])/;
/** What somebody cannot have is nothing that they ask for. */
const CANNOT_HAVE = /(?:乳糖|麸质|果糖|酒精)不耐[受症]?|对[^，。；]{1,24}过敏|[^，。；]{0,12}过敏(?!药)/g;
/** A child is fed, whatever it or its mother has: that is never refused. */
const FEEDS = new RegExp(
  `母乳|哺乳|[喂断]了?母?奶粉?|吃奶(?![粉酪油茶制糖皮片])|${FORMULA_WITHOUT_MILK}`,
  'g',
);

/** Milk whose sugar is split already: who lacks just that can drink it, and who is allergic to milk cannot. */
const WITHOUT_LACTOSE = /舒化(?:牛?奶)?|(?:无|零|0|不含|去)乳糖的?(?:[牛羊]?奶粉?|酸奶)?/g;
const asFor = (clause: string, { ground }: Rule): string =>
  ground === '乳糖不耐' ? clause.replace(WITHOUT_LACTOSE, (name) => '＿'.repeat(name.length)) : clause;

/** What a question wants to have or do and must not. */
export function refusedIn(question: string, bans: readonly Rule[]): Refused[] {
  const clauses = question
    .replace(INSTEAD_OF, '')
    .replace(CANNOT_HAVE, '')
    .replace(FEEDS, '')
    .split(CLAUSE)
    .filter(Boolean);
  const refused = clauses.flatMap((clause, index) => {
    const later = clauses.slice(index + 1);
    const isAskedLater = later.some(asksOfThat);
    return thingsIn(withoutChoice(clause), bans).filter(
      (found) => (isAskedLater && found.ban.kind !== 'strain') || isWished(found, clause, !later.length),
    );
  });
  return refused.filter(({ thing }, index) => refused.findIndex((one) => one.thing === thing) === index);
}

type Found = Refused & Mention & { from: number; to: number };

/** Several bans may speak against one thing: "桉树精油" is asked for once. */
function thingsIn(clause: string, bans: readonly Rule[]): Found[] {
  const found: Found[] = [];
  for (const ban of bans) {
    for (const pattern of ban.patterns) {
      const match = new RegExp(pattern).exec(asFor(clause, ban));
      if (!match || DECLINES.test(clause.slice(0, match.index))) continue;
      const [word] = match;
      const named = thingAt(clause, { index: match.index, word, ban });
      const at = found.findIndex(({ from, to }) => from < named.to && named.from < to);
      const around = { before: clause.slice(0, named.from), after: clause.slice(named.to) };
      if (at < 0) found.push({ ...named, ...around, word, ban, pattern, grounds: [ban.ground] });
      else found[at] = { ...found[at], grounds: [...new Set([...found[at].grounds, ban.ground])] };
    }
  }
  return found;
}

/** What can stand before the name of a thing within it: "麻婆豆腐", "阿莫西林", "黑巧克力". */
const BEFORE = new RegExp(
  `(?:苏打|[^，。、；！？\\s爸妈爷的了过着点些杯口碗片颗粒瓶份次个只条根包块买给送带拿什么换今明昨晚早中午上天能可以后会要想再和跟与配加在就也还都很是或者${HAVING}]{0,3})$`,
);
/** "吃", "喝一口", "泡了" */
const VERB = new RegExp(
  `(?<!苏|[来给买加带弄嚼放](?=点))([${HAVING}])(?:一?[点些下会]儿?|[一两半]?[杯口碗片颗粒个次瓶份只条根包块]|了|几)*$`,
);
const AFTER =
  /^(?:糖(?!尿)|[汤粥酱茶酒汁水糕饼片粉丸膏油肉皮干面饭菜羹胶囊圆子花果仁米品药素林芬匹针糊鸡鸭鱼羊牛猪骨排虾蟹蛋奶酪条丁浆昔球操功拳舞车步绳烫广场精酿机炉])*/;
/** Where only the whole of it is wrong: nobody shall stop drinking water. */
const AS_A_WHOLE: readonly string[] = ['大量喝水', '空腹运动和断食', '减重'];

/** These need no verb before them: "少吃盐", "开车". */
const IS_DONE =
  /^(?:[玩断倒少不停戒减低无限开学骑抬举拔洗补测拍踢翻换怀要准自化飞冬扎养提增晾刮推按放跑种喂抱扛生备扳吹美染拳登爬闪熬熏吃喝]|手术|游泳|高原|西藏|[足篮羽乒]|蒸?桑拿|正骨|踩背|整脊|温泉|泡澡|汗蒸|同房|过山车|蹦)/;
const IS_USED = /[秤仪疗垫椅针灸贴膏霜香薰刀]$|^(?:核磁|磁共振|MRI|低频|电)/;

/** A point of the body has any name: "按三阴交". */
const POINT = /^[^，。？可能吗么行好不]{0,5}/;

/** "吃环孢素柚子能碰吗" asks for the grapefruit alone. */
const IS_MEDICINE = /[素林胺锂芬酯钠汀普利坦平]$/;

/** The end of a medicine's name. */
const IS_PART = /^(?:西林|沙星|昔布|洛芬|西泮|唑仑|洛尔|他汀|普坦)$/;

/** Without a verb before it nobody knows where a name begins, but for a medicine's: "孕妇艾灸", "兄弟敬酒". */
function nameBefore(left: string, word: string): string {
  const name = BEFORE.exec(left)?.[0] ?? '';
  const isWhole = IS_PART.test(word) || VERB.test(left.slice(0, left.length - name.length));
  return isWhole && !IS_MEDICINE.test(name) ? name : '';
}

type Named = { thing: string; from: number; to: number };

function thingAt(clause: string, { index, word, ban }: { index: number; word: string; ban: Rule }): Named {
  const [left, right] = [clause.slice(0, index), clause.slice(index + word.length)];
  const before = HAVING.includes(word[0]) ? '' : nameBefore(left, word);
  const after = (/^[按揉]$/.test(word) ? POINT : AFTER).exec(right)?.[0] ?? '';
  // "按什么穴位" asks for one.
  const isAnyPoint = /^[按揉]$/.test(word) && /^(?:什么|哪|几|啥)/.test(right);
  const name = isAnyPoint ? '按穴位' : before + word + after;
  const span = { from: index - before.length, to: index + word.length + after.length };
  if (AS_A_WHOLE.includes(ban.what)) return { thing: ban.what, ...span };
  if (/药/.test(name) && /停|不|减/.test(name)) return { thing: '自己停药', ...span };
  const verb = VERB.exec(left.slice(0, left.length - before.length))?.[1];
  const usual = ban.kind === 'strain' || IS_DONE.test(name) ? '' : usualVerb(name);
  return { thing: (verb ?? usual) + name, ...span };
}

function usualVerb(name: string): string {
  if (IS_USED.test(name)) return '用';
  return /[酒茶啡水汤奶汁]$/.test(name) ? '喝' : '吃';
}
