import { KIN } from '../../person/kin';
import { asks } from '../../topics/asks';
import { findTopic } from '../../topics/findTopic';
import { wordsIn } from '../../topics/wordsIn';

/** What of a talk was misheard, by the sentence that says so. */
export type TakenBack = {
  /** What was meant, in full: "脚后跟疼". Without it nobody knows yet. */
  meant?: string;
  /** They have heard rightly what it is about, and it made no sense to them. */
  isUnclear?: boolean;
};

/** Whoever says so of somebody else begins with them: "孩子不听我说话". */
const ASIDE =
  '(?:你|喂|哎|唉|啊|我说|这|那|根本|完全|真|压根|都|又|还|也|就|怎么|到底|刚才|刚刚|好像|有|在|[，,。！!\\s])*';
const END = '[了啊呀吧呢嘛的话我，,。！!？?\\s]*$';
const said = (words: readonly string[]) => new RegExp(`^${ASIDE}(?:${words.join('|')})${END}`);

/** "你根本没听我说话", "答非所问" */
const DENIES = said([
  '没(?:认真|好好|仔细)?听(?:懂|明白|清楚?|进去)?(?:我|人)?(?:说话?|讲|问)?',
  '答非所问|文不对题|[驴牛][唇头]不对马嘴|莫名其妙|胡说(?:八道)?|[瞎乱][说答讲猜]|胡扯',
  '(?:听|搞|弄|理解|答|说|讲|猜)(?:岔|错|反|偏|歪)(?:意思)?',
  '(?:[说讲答]的)?(?:都|完全|根本)?不对|不是(?:这个|这样|那个|这)?(?:意思)?',
  '没回?答(?:我|上来|到点子上)?(?:的?问题)?',
  '[说讲答扯]的?(?:都是|是)?(?:些)?(?:啥|什么)(?:玩意|东西|跟什么|乱七八糟)?',
  '(?:[说讲答]的(?:这个?|那个?)?)?[跟和]我?[问说讲]?的?(?:问题|事|话)?(?:没关系|没有关系|无关|不相干|不搭|两回事)',
]);
const NOT_ASKED =
  /^(?:可|但|你|哎|不对|[，,])*我(?:问|说|讲|指)的?(?:可|又|根本|压根|也)*不是(?:这个|这些|那个|这)?[啊呀吧。！!]*$|^不是我(?:问|说|要|想问|想要)的[啊呀吧。！!]*$|^我(?:又|可|根本|压根)*没(?:问|说)过?(?:你|这|那|我|要|有)/;
/** "没听懂": it may have been heard rightly. */
const UNCLEAR =
  /^(?:我|还是|有点|完全|真|都|[，,\s])*(?:[没不](?:太|怎么|大)?(?:听|看)?(?:懂|明白)|[听看]不(?:太|大)?(?:懂|明白))(?:你)?(?:在|说|讲|的|什么|啥|意思|这个|这些)*[了啊呀。！!]*$/;

/** "不对，我是问怎么戒" */
const MEANS =
  /^(?:([^，。！]{1,12})[，,。！!\s]+)?(?:可|但|其实|那个)*我(?:其实|明明|刚才|刚刚|就|只|真正|想)*(?:[问说指讲]的(?:明明|其实|就)?是|是(?:想)?(?:问|说|指|讲|想知道)|的?意思是)说?[，,：:\s]*([^\s，,：:].*)$/;
/** "我不是膝盖，是脚后跟" */
const NOT_BUT =
  /^(?:[你我他她这那它都可说错了，,！!。\s]|问的|说的|指的)*(?:并|根本)?不是(?:说|问|指|讲|在)?([^，,。！!]{1,12}?)[了啦啊]?[，,。！!\s]*(?:我|而|这|那|它|应该|说的|问的)*是(?:说|问|指|讲)?([^，,。！]{1,20})(?:[，,]([^。！!]+))?[。！!]*$/;
/** "我是瘦太多了，不是胖" */
const BUT_NOT =
  /^(?:我|他|她|这|那|，)*(?:说的|问的|指的)?是([^，,。！!]{1,20})[，,]\s*(?:而|可|并)?不是([^，,。！!]{1,12}?)[了啦啊]?[。！!]*$/;

const IS_PERSON = new RegExp(`^(?:我|自己|我自己|本人|(?:我|我家|我们家|家里)?的?${KIN})(?:自己)?$`);
const SIGN = /[疼痛痒麻酸胀肿](?!的)|发[烧热炎黑白青紫]|出血|流血|起[疹泡皮]|抽筋|僵|不舒服|难受/;

/** "不烧" and "没发烧" tell of no fever. */
const NOT_THERE = /[没不](?:有|怎么|太|再)?[^，。]{1,3}/g;

/** From this share on it is known by itself what it is about. */
const KNOWN = 0.4;

type Before = {
  /** What the user said before, the latest first. */
  said: readonly string[];
  /** What was answered to the last of these. */
  answer?: string;
};

const ASKS_BACK = /？\s*$/;

/** "不是便秘，是拉肚子", said by somebody who corrects nobody */
const IS_ANOTHER = /^(?:我|他|她|这|那|都)*(?:并)?不是[^，。很太特]{1,10}[，,]而?是(?=[^，。吗]{2,}$)/;
export const withoutDenied = (text: string): string => text.replace(IS_ANOTHER, '');

/** What a sentence takes back; undefined for one that goes on. */
export function takenBack(text: string, { said, answer = '' }: Before): TakenBack | undefined {
  if (!said.length) return undefined;
  const words = text.trim();
  const [, before = '不是', means] = MEANS.exec(words) ?? [];
  if (means && [DENIES, NOT_ASKED, UNCLEAR].some((one) => one.test(before))) return { meant: means };
  const [, denied, meant, more] = NOT_BUT.exec(words) ?? [];
  if (denied && isOf(denied, { said, answer }))
    return {
      meant: [inItsPlace(meant, denied, said), /^[没不]/.test(more ?? '') ? '' : more]
        .filter(Boolean)
        .join('，'),
    };
  const [, instead, wrong] = BUT_NOT.exec(words) ?? [];
  if (instead) return { meant: inItsPlace(instead, wrong, said) };
  const [first] = answer.split('\n\n');
  // "不是" answers a question.
  if (/^不[是对]/.test(words) && ASKS_BACK.test(first)) return undefined;
  if (UNCLEAR.test(words)) return { isUnclear: true };
  return NOT_ASKED.test(words) || DENIES.test(words) ? {} : undefined;
}

/** "不是很疼，是有点酸" tells more and corrects nobody. */
const isOf = (denied: string, { said, answer }: Required<Before>) =>
  IS_PERSON.test(denied) ||
  [answer, ...said].some((one) => one.includes(denied) || wordsIn(denied).some((word) => one.includes(word)));

/** What was asked, with the right word in the place of the wrong one. */
function inItsPlace(meant: string, denied: string, said: readonly string[]): string {
  if (IS_PERSON.test(meant)) {
    // Of the last question alone: "我妹妹怀孕了" doesn't become the asker's.
    const [last] = said;
    const isNamed = denied !== '我' && last.includes(denied);
    return isNamed ? last.replace(denied, meant) : meant + last.replace(/^[我那他她]+/, '');
  }
  const asked = said.find((one) => one.includes(denied));
  const isWhole = asks(meant) || (SIGN.test(meant) && meant.length > 2);
  if (asked && asked !== denied && !isWhole) return asked.replace(denied, meant);
  if (isWhole || (findTopic(meant)?.share ?? 0) >= KNOWN) return meant;
  return meant + (said.map((one) => SIGN.exec(one.replace(NOT_THERE, ''))?.[0]).find(Boolean) ?? '');
}
