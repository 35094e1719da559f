import { withoutChoice, type Ban } from '@/core/unfit/unfitFor';
import { speaksFor } from './speaksFor';

/** What a question wants to have or do, with what speaks against it. */
export type Refused = { thing: string; grounds: readonly string[]; ban: Ban; isRefused: true };

/** Marks of somebody who wants to know whether they may, however they ask. */
const ASKS =
  /[能可]|行|好[不吗么]|好$|适合|合适|要不要|该不该|敢|没事|碍事|关系|要紧|影响|安全|[吗么嘛呢不][。？?！!，,\s]*$|多少|几[杯口片粒颗个次]|多久|怎么[吃喝做练泡按用]|想|打算|准备|教|推荐|来[点杯份]|有用|有效|管用|[？?]/;
/** Somebody tells why they are unwell, and asks for no more of it. */
const IS_CAUSE = /怎么办|为什么|怎么回事|是不是|咋办|咋回事/;
const MAY = /[能可]|行[不吗么]|要不要/;

const VERBS = '吃|喝|服|用|泡|做|练|打|去|跑|爬|跳|举|蹲|按|揉|抹|涂|贴|戴|坐|骑|游|晒|熬|敷|蒸|站|走';
/** Where the name of a thing ends. */
const NAME_ENDS = '能可行好会要吗么嘛呢吧不没是怎多有对和跟与及或，。！？?、；;：\\s的了治降补减';

const CLAUSE = /(?<=[，,。；;！!？?\n])/;
/** What somebody tells of themselves is nothing that they ask for. */
const TELLS =
  /对[^，。；]{1,24}过敏|[^，。；]{0,12}过敏(?!药)|(?:一|只要)[吃喝][^，。；]{1,8}就[^，。；]{0,8}|(?:戒|停)了?[^，。；]{1,6}/g;

/** Whether somebody may have a thing is looked at for each food, drink, medicine or practice that a question names. */
export function refusedIn(question: string, bans: readonly Ban[]): Refused[] {
  const clauses = withoutChoice(question).replace(TELLS, '').split(CLAUSE);
  const asks = clauses.some((clause) => ASKS.test(clause));
  const found = new Map<string, Refused>();
  for (const clause of clauses) {
    if (!asks || (IS_CAUSE.test(clause) && !MAY.test(clause))) continue;
    for (const ban of bans) {
      // To walk or to stand is a matter only where somebody asks just that.
      if (ban.kind === 'strain' && !ASKS.test(clause)) continue;
      const pattern = ban.patterns.find((one) => speaksFor(clause, [one]));
      if (!pattern) continue;
      const thing = phraseFor(clause, pattern, ban);
      const before = found.get(thing);
      found.set(thing, {
        thing,
        ban: before?.ban ?? ban,
        grounds: [...new Set([...(before?.grounds ?? []), ban.ground])],
        isRefused: true,
      });
    }
  }
  const all = [...found.values()];
  return all.filter(
    ({ thing }) => !all.some((other) => other.thing !== thing && other.thing.includes(thing)),
  );
}

/** "喝点酒" is "喝酒", "杨桃行不" is "吃杨桃". */
function phraseFor(clause: string, pattern: string, { kind }: Ban): string {
  const [, before = '', name = ''] =
    new RegExp(`([^${NAME_ENDS}]{0,4}?)((?:${pattern})[^${NAME_ENDS}]{0,4})`).exec(clause) ?? [];
  const whole = (before + name).replace(new RegExp(`^.*?(?=${VERBS})`), '');
  const [, verb = '', rest = name] =
    new RegExp(`^(${VERBS})(?:一?[点些下会]儿?|[一两几半]?[杯口碗片颗粒个次]|几)*(.+)$`).exec(whole) ?? [];
  if (verb) return verb + rest;
  if (kind === 'strain') return new RegExp(`^(?:${VERBS})`).test(name) ? name : `做${name}`;
  return (/[酒茶啡水汤奶汁]$/.test(name) ? '喝' : '吃') + name;
}
