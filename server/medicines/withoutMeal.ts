import type { NamedMedicine } from './medicinesNamed';

/** By kinds, what becomes of a dose when its taker eats nothing. The first that fits speaks. */
const WITHOUT_MEAL: readonly (readonly [kind: RegExp, todo: string])[] = [
  [/格列（磺脲）|中药加格列|格列奈|激酶激活/, '不吃饭就别吃，血糖会掉得很低'],
  [/管一顿饭/, '不吃饭就别打，血糖会掉得很低'],
  [/管饭也管半天/, '先别照平常的量打'],
  [/管一天|管一周/, '别自己停'],
  [/双胍|列净|GLP/, '吃不下的这两天先停'],
  [/稳定情绪药/, '先停，今天就问医生'],
  [/布洛芬类|^激素/, '先垫几口再吃，空着肚子伤胃'],
];
/** Whoever vomits or has diarrhoea besides. */
const WITHOUT_WATER: typeof WITHOUT_MEAL = [
  ...WITHOUT_MEAL,
  [/沙坦|普利|利尿药/, '在吐泻缺水时会伤肾，下一顿先别吃，现在就打电话问开药的医生'],
];
const MINDS_SUGAR = /格列|胰岛素|双胍|列净|激酶激活/;

const OF_ANY =
  '看是什么药。格列美脲、瑞格列奈这类降糖药和饭前打的胰岛素，不吃饭就别用，血糖会掉得很低；二甲双胍、达格列净，吃不下的那两天先停。降压、心脏、甲状腺的药照吃；止疼药先垫几口再吃。';

/** "一天没怎么吃，药还照吃吗" */
export function saidWithoutMeal(
  taken: readonly NamedMedicine[],
  { hasInsulin, losesWater }: { /** Of some kind. */ hasInsulin: boolean; losesWater: boolean },
): string {
  const isKnown = taken.some(({ row }) => /胰岛素/.test(row.kind));
  const ofInsulin =
    hasInsulin && !isKnown
      ? '胰岛素看是哪种：管一顿饭的，不吃就别打；长效的别自己停；预混的先别照平常的量打'
      : '';
  if (!taken.length && !ofInsulin) return OF_ANY;
  const table = losesWater ? WITHOUT_WATER : WITHOUT_MEAL;
  const todoOf = ({ row }: NamedMedicine) => table.find(([kind]) => kind.test(row.kind))?.[1];
  const mindsSugar = !!ofInsulin || taken.some(({ row }) => MINDS_SUGAR.test(row.kind));
  const byTodo = Map.groupBy(taken, todoOf);
  const named = (todo?: string) =>
    byTodo
      .get(todo)
      ?.map(({ called }) => called)
      .join('、');
  const said = table.flatMap(([, todo]) => (byTodo.has(todo) ? `${named(todo)}${todo}` : []));
  // The first sentence is all that many read.
  const [first, ...more] = [ofInsulin, ...said].filter(Boolean);
  const call = mindsSugar ? '，今天就打电话问开药的医生' : '';
  return [
    ...(first ? [first + call, ...more].map((one) => `${one}。`) : []),
    byTodo.has(undefined) ? `${named()}照吃，用白水送。` : '',
    mindsSugar
      ? '每四小时测一次血糖，小口喝水。低于 3.9 或手抖、出冷汗，马上吃三四块糖；迷糊、一直吐，马上去急诊。'
      : '一天都吃不下，或吐了药，今天就问开药的医生。',
  ].join('');
}
