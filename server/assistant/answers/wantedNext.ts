import { MAY_I } from '../../person/mayI';
import { askedFor } from '../../topics/askedFor';
import type { AskedFor } from '../../topics/topic';
import type { Asked } from './answer';

const IN_VAIN =
  /还是?[^，。？?吗不好行要]{1,4}[疼痛痒胀烦累响肿咳慌]$|了还?[^，。？?吗]{0,2}还[是在]?[^，。？?吗不要]{1,3}$|没用|没效|没(?:见)?好(?!不)|没好转|没变化|没改善|老不好|好不了|不管用|控制不[住下]|不见好|不起作用|^(?:还是|更|越来越)[^，。？?吗]{1,4}$|还[是在][^，。？?吗]{1,3}怎么办/;

/** "每天几点吃" after a question about medicine is about that. */
const TAKES_IT =
  /^(?:那|要|得|每天|一天|一次)*(?:几点|什么时候|饭[前后])?吃(?:一辈子|多久|几[片粒次]|多少)?(?:吗|呢)?[？?]?$/;
const withMedicine = (text: string, [before]: readonly Asked[]): string => {
  const had = MAY_HAVE_IT.test(text) && HAS_IT.exec(before?.text ?? '')?.[1];
  if (had) return had + text;
  return TAKES_IT.test(text) && /药|洛芬|他定|匹林|西林/.test(before?.text ?? '') ? `药${text}` : text;
};

/** "家里有布洛芬", and then "能吃吗" */
const HAS_IT =
  /^(?:我?家里?有|我?(?:还)?有|买了|朋友给了?|医生开了|听说|同事说)(?:点|些|一?[盒瓶包片])?([^，。？吗]{2,6})$/;
const MAY_HAVE_IT = new RegExp(`^(?:那|这个|我|他|她)*(?:${MAY_I})[吃喝用抹贴打][吗么]?[？?]?$`);

/** "没用" and "还是疼" in full. */
export function inFull(text: string, earlier: readonly Asked[]): string {
  const asked = withMedicine(text, earlier);
  return IN_VAIN.test(asked) ? `照你说的做了，${asked}，没有效果` : asked;
}

/** Short questions that say what they want to know by one word. */
const CERTAIN: readonly (readonly [RegExp, AskedFor])[] = [
  [
    /正常[吗不么]|算[多少]吗|多不多|多久.{0,3}一次|隔多久|几次|一[天次周].{0,4}(?:多少|几)|多少(?:合适|算)|什么程度/,
    'howMuch',
  ],
  [/会不会(?:再|反弹|复发|留|加重|好)|会(?:复发|反弹|留疤)吗|会.{0,3}再/, 'howLong'],
  [
    /拍片|核磁|CT|超声|[胃肠喉]镜|[验抽]血|[去看]医[院生]|要不要(?:带[他她]?)?去?看|住院|会(?:不会)?(?:聋|瞎|瘫|死|残|变傻)|要不?查|查过敏|要紧[吗么不]|严重吗|危险吗|(?:等|过|拖|观察)(?:一?[等下]|几天|两天|一阵)?再?(?:去?看)?[^，。]{0,3}(?:行吗|可以吗|来得及|行不行)|[该去]?(?:找谁|看哪个医生)|[怎哪].{0,3}查|查(?:什么|哪|些)|检查/i,
    'doctor',
  ],
  [
    /(?:多久|几天|什么时候|啥时候|多长时间).{0,2}(?:能|会|才)?(?:就?(?<!最)好|恢复|见效|看[到见]效果|有效果?|消|退|断根|过去)|(?:几岁|多大|几个月).{0,3}好|会好吗|能好吗|治得好|持续多久|^(?:那|大概|一般|得|要|需要)*(?:多久|多长时间|几天|几个月)(?:啊|呢|呀)?$/,
    'howLong',
  ],
  [
    /(?:抹|涂|擦|贴|滴)(?:点|些)?(?:什么|啥|哪)|(?:吃|用|抹|涂|开|买)(?:点|些)?(?:什么|哪[种个些]|啥)药|吃哪一?种|药膏|中成药|消炎药|止[疼痛]药/,
    'medicine',
  ],
  [/按(?:哪|什么|摩哪)|(?:哪|什么)[^，。]{0,2}穴|穴位/, 'point'],
  [/(?:吃|喝)(?:点|些)?(?:什么|啥)|忌口|食疗|不能[吃喝]什么/, 'food'],
  [
    /怎么(?:才能|能|控制|放松|缓解|练|锻炼|调整?|改|减|护理?|保养|预防|避免|睡|坐|躺|站|走|弄|做|处理|哄|劝|说|帮|照顾|防)/,
    'do',
  ],
  [/为什么|为啥|怎么回事|怎么会|什么原因|有(?:没有)?(?:关系|影响)|有关吗/, 'why'],
];

/** What somebody wants to know of the matter, in one word or in full. */
export const wantedOf = (text: string, asked: string): AskedFor | undefined =>
  CERTAIN.find(([words]) => words.test(text))?.[1] ?? askedFor(asked);
