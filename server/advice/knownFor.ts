import {
  isMild,
  saidAfterwards,
  saidOnComplaint,
  saidOnFever,
  saidOnFood,
  saidOnWish,
  sentToTheirDoctor,
} from '../illnesses/saidToIll';
import { mishapsIn } from './mishaps';
import { asksForMore, isPlan, wishesIn } from './asksWhether';
import { foodsWanted } from './may/mayHave';
import { cannotCompare } from './refusals';
import type { Rules } from './rulesFor';

/** Whoever wants to prevent something or to understand it complains of nothing. */
const ONLY_ASKS =
  /预防|避免|为什么|是什么|什么意思|会不会得|[能可][^，。]{0,2}治|治[^，。]{1,6}[吗不]$|管用[吗不没]|有用[吗不没]/;
/** "脚不肿，也没喘" */
const DENIED = /(?:不|没有?)(?:怎么|再|太)?(?:[疼痛肿喘吐晕咳闷麻烧]|发烧|头晕|胸闷|拉肚子|出血)/g;

/** What is written for the gravely ill of just what they want to do. */
export const writtenForIll = (text: string, { ill }: Rules, isJudged?: boolean): string[] =>
  ill.flatMap((one) => {
    const said = [...wishesIn(text), ...(text.match(IS_PLANNED) ?? [])].map((wish) =>
      saidOnWish(wish, one, { isJudged }),
    );
    const onFood = isJudged ? [] : foodsWanted(text).map((food) => saidOnFood(food, one));
    return [...said, ...onFood].find(Boolean) ?? [];
  });

/** "要去西藏玩，有啥注意的" asks what to mind there, "想报篮球班" and "想怀孕行吗" whether that is for them. */
const IS_PLANNED =
  /(?:要|想|准备|打算)去[^，。；\s]{1,8}(?:玩|旅游|旅行|出差)|报[^，。；\s]{0,4}(?:球|泳|舞|操|拳|道|滑|跑|体育)[^，。；\s]{0,3}[班队课]|(?:想|能|可以|打算|准备)[^，。；\s]{0,3}(?:怀孕|备孕|要个?(?:孩子|宝宝|二胎)|生个?(?:孩子|宝宝|二胎))|做[胃肠]镜|坐飞机(?=$|[，。？?])/g;

/** Of these nobody need ask their doctor first, unless something is written for just them. */
const MAY_ANYBODY: readonly (readonly [wish: RegExp, says: string])[] = [
  [
    /高铁|火车|动车|大巴/,
    '可以坐。药放随身包里，多带三天的量，每小时起来走走。这几天病加重了，先问给你看病的医生。',
  ],
  [
    /飞机/,
    '病稳着就可以坐。药放随身包里，每小时起来走走。一个月里开过刀、住过院，或平时走路就喘的，先问给你看病的医生。',
  ],
  [/游泳/, '病稳着多半可以：去有救生员的池子，找个人一起，水别太凉，累了就上来。晕倒过、抽过的人先别下水。'],
  [/染发|染头发|烫发|烫头/, '可以。提前两天先在耳后抹一点，两天不红不痒再染；头皮破了、病正犯着，就缓一缓。'],
  [
    /核磁|磁共振|MRI/i,
    '多半可以做，药照吃。约的时候就说有什么病，体内有没有起搏器、支架、夹子或人工耳蜗；要打造影剂，肾不好的先说。',
  ],
  [
    /装修|新房|搬[进过]去/,
    '先别急着住：开窗通风三到六个月，关窗十二小时测一次甲醛，合格再搬。一进去就咳、眼睛辣，马上出来。',
  ],
  [/献血/, '先别献，去问血站：把有什么病、在吃什么药都告诉他们。别为了献血停药。'],
  [/同房|性生活/, '病稳着、能一口气上两层楼，就可以；喘、胸闷、疼就停下。吃着硝酸甘油的，别用伟哥这类药。'],
];

const JOURNEY = /飞机|高铁|火车|旅游|旅行|出差/;

/** "带状疱疹疫苗" is no rash. */
const OF_VACCINE = /(?:带状疱疹|[麻风]疹|水痘|流感|肺炎)(?=疫苗)/g;

/** "哮喘" alone is no "喘". */
const complaintIn = (text: string, { own }: Rules): string =>
  ONLY_ASKS.test(text) ? '' : text.replace(own, '').replace(DENIED, '').replace(OF_VACCINE, '');

const IS_REPLY = /^(?:可以|不能|能)/;

/** What a complaint means for them and for nobody else, also where they ask for a medicine against it. */
export function signFor(text: string, rules: Rules): string | undefined {
  const complaint = complaintIn(text, rules);
  return (
    rules.signs.find(([words]) => words.test(complaint))?.[1] ??
    rules.ill.map((one) => saidOnFever(complaint, one)).find(Boolean)
  );
}

/** "有痰能喝牛奶吗": whoever asks for a food hears of their complaint behind the answer, unless it cannot wait. */
export function signBeside(text: string, rules: Rules): string | undefined {
  const sign = foodsWanted(text).length ? signFor(text, rules) : undefined;
  return sign && !/急诊|120|马上|现在/.test(sign.split('。')[0]) ? sign : undefined;
}

/** Nobody's doctor is asked about reading glasses. */
const TOUCHES_NO_ILLNESS =
  /花镜|眼镜|牙签|牙刷|牙线|牙缝|棉签|棉棒|耳屎|掏耳|枕头|被子|袜子|老年斑|头皮屑|洗头|梳头|指甲刀|剪指甲|空调|加湿|风扇|[葱蒜姜]|衣服|手机|闹钟/;

/**
 * What somebody with a serious illness hears in place of the general text: how they may have or do what they ask for, or
 * that nobody has compared it; and what their complaint may mean.
 */
export function knownFor(
  text: string,
  rules: Rules,
  { isAsked, written }: { /** Nothing has refused it yet. */ isAsked: boolean; written: readonly string[] },
): string[] {
  const { allowed, generally, watched, own, ill } = rules;
  const wishes = isAsked ? wishesIn(text) : [];
  const how = allowed.find(([words]) => wishes.some((wish) => words.test(wish)))?.[1];
  const sign = signBeside(text, rules) ? undefined : signFor(text, rules);
  const general = sign
    ? undefined
    : generally.find(([words]) => wishes.some((wish) => words.test(wish)))?.[1];
  const said = how ? [how] : isAsked && written.length ? written : general ? [general] : [];
  const isHarmless = (wish: string) =>
    TOUCHES_NO_ILLNESS.test(wish) ||
    ((ill.length > 0 || rules.onlyTakes) && isMild(wish)) ||
    (rules.onlyTakes && JOURNEY.test(wish));
  const isFine = mishapsIn(text).length > 0 || wishes.every(isHarmless);
  const isToldBefore = !!sign && (wishes.every(isPlan) || IS_REPLY.test(sign));
  const isOpen =
    !said.length && !isToldBefore && isAsked && !isFine && watched.names.length > 0 && asksForMore(text, own);
  const open =
    MAY_ANYBODY.find(([words]) => wishes.some((wish) => words.test(wish)))?.[1] ??
    (ill.length ? sentToTheirDoctor(ill[0]) : cannotCompare(watched));
  // What is written of a wish may be written of the complaint, too.
  return [...new Set([...said, ...(isOpen ? [open] : []), ...(sign ? [sign] : [])])];
}

/** What the gravely ill hear around a text that helps others with the same complaint. */
export function aroundForIll(text: string, rules: Rules): { first: string; last: string } {
  const complaint = complaintIn(text, rules);
  const first = rules.ill.map((one) => saidOnComplaint(complaint, one)).find(Boolean) ?? '';
  const last = first ? '' : (rules.ill.map((one) => saidAfterwards(complaint, one)).find(Boolean) ?? '');
  return { first, last };
}
