import { withDigits } from '@/hearing/chinese/withDigits';
import { isChildKin, KIN } from './kin';
import { whoIsMeant } from './whoIsMeant';

const NUMBER = '(\\d{1,3}|[一二两三四五六七八九])';
const numberOf = (said: string): number =>
  /\d/.test(said) ? Number(said) : '一二三四五六七八九'.indexOf(said.replace('两', '二')) + 1;

const YEARS = new RegExp(`${NUMBER}(?:周岁|岁)(半)?`);
const OF_WHOM = '孩子|宝宝|宝贝|儿子|女儿|闺女|娃|孙子|孙女|外孙|小孩|弟弟|妹妹|老二|二宝|他|她';
/** "一岁不到", "还没满一岁" */
const NOT_YET = /(?:不到|[不没未]满|没到)[^，。]{0,3}岁|岁(?:不到|以下|以内)/;
/** "宝宝五个月" and "八个月大"; "咳了三个月" and "三个月没长" tell how long. */
const MONTHS = new RegExp(
  `^(?:我?${KIN}(?:家的?|的)(?=${OF_WHOM}))?(?:(?:我家?|我们家?)?(?:${OF_WHOM})|才|刚|满|快|已经|今年|现在|有)*${NUMBER}个(?:(半)|多)?月(?![^，。]{0,2}[没不])|${NUMBER}个(?:(半)|多)?月(?:大|的?(?:宝宝|孩子|娃|小孩))`,
);
/** "宝宝才四十天"; "宝宝三天没拉" tells how long. */
const DAYS =
  /满月|月子里的?(?:宝宝|孩子|娃)|新生儿|刚出生|(?:出生|生下来)[^，。]{0,3}天|(?:宝宝|孩子|娃)(?:才|刚|满)+[\d一二两三四五六七八九十]{1,3}天(?![^，。]{0,2}[没不])|[\d一二两三四五六七八九十]{1,3}天(?:大|的(?:宝宝|孩子|娃))/;

/** "一个月感冒两回" tells how often. */
const HOW_OFTEN = /(?:一|1)个月(?=[^，。\s]{1,6}[一两二三四五六几\d][次回趟])/g;

/** How old a child is, in months, as far as a sentence tells it. */
function monthsTold(text: string): number | undefined {
  const said = withDigits(text).replace(HOW_OFTEN, '');
  const [, years, half] = YEARS.exec(said) ?? [];
  if (years) return numberOf(years) * 12 + (half ? 6 : 0) - (NOT_YET.test(said) ? 1 : 0);
  const clauses = said.split(/[，,。；;！!？?\s]+/);
  for (const clause of clauses) {
    const [, first, , second] = MONTHS.exec(clause) ?? [];
    if (first ?? second) return numberOf(first ?? second);
  }
  return DAYS.test(said) ? 0 : undefined;
}

/** "三岁了" tells nothing else. */
export const isAgeAlone = (text: string): boolean =>
  text.length <= 9 &&
  monthsTold(text) !== undefined &&
  /(?:岁半?|月大?|满月|天)[了啦的呢啊。！!]*$/.test(text);

const GROWN = '[\\d一二三四五六七八九十]{2,3}[多几来]?';
const WHO_ALONE = new RegExp(
  `^(?:我(?:今年|现在|已经|都|快|刚)+|(?:我?(?:们?家)?的?${KIN}|[他她])(?:今年|现在|已经|都|快|刚)*|我(?=.+岁))${GROWN}(?:周?岁)?多?[了啦。！!]*$`,
);

/** "我妈80了" says whom the next questions are about, and asks none yet. */
export const tellsWhoAlone = (text: string): boolean =>
  WHO_ALONE.test(text) && !whoIsMeant(text).others.some(isChildKin);

/** "两个月了" tells of a child of three how long it has that. */
const HOW_LONG = new RegExp(`(?:^|[，。])(?:有|快|都|已经)*${NUMBER}个[半多]?月(?:了|吧)?$`);

/** How old the child is that somebody speaks of: as they say now, by its archive, or by what was told last. */
export function monthsOf({
  text,
  earlier,
  person = {},
}: {
  text: string;
  earlier: readonly { text: string }[];
  person?: { months?: number };
}): number | undefined {
  return [{ text }, ...earlier].reduceRight<number | undefined>((before, one) => {
    const told = monthsTold(one.text);
    const isOfIllness = before !== undefined && before >= 12 && HOW_LONG.test(withDigits(one.text));
    return told === undefined || isOfIllness ? before : told;
  }, person.months);
}
