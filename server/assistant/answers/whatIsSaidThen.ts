import { asks } from '../../topics/asks';
import { asHeard } from './sayOnce';
import { UNTIL_HELP } from './untilHelp/allDangers';
import type { UntilWithGo } from './untilHelp/untilHelp';

/** What people ask who were sent for help and are not there yet, and what they tell. */
type Row = 'meanwhile' | 'eat' | 'medicine' | 'lie' | 'guess' | 'hope' | 'where';
type Asked =
  | Row
  | 'wait'
  | 'needed'
  | 'travel'
  | 'alone'
  | 'refuse'
  | 'far'
  | 'bring'
  | 'cost'
  | 'tests'
  | 'home'
  | 'today';
type Told =
  'comes' | 'shy' | 'sign' | 'since' | 'known' | 'age' | 'others' | 'well' | 'afraid' | 'leaves' | 'fact';
export type SaidThen = Asked | Told;

/** In so many words; the first that fits. */
const PLAINLY: readonly (readonly [RegExp, SaidThen])[] = [
  [
    /(?:车|120)[^，。]{0,6}(?:多久|还没|什么时候|分钟|小时|在路上)|(?:打了|打过|叫了)[^，。]{0,3}(?:120|车|急救)/,
    'comes',
  ],
  [/不好意思|丢人|尴尬|难为情/, 'shy'],
  [/^[^，。]{0,4}[\d一二两三四五六七八九十]+(?:岁半?|个多?月大?)了?$/, 'age'],
  [
    /(?:不肯|不愿意?|死活不|不想|不让|劝不动|拉不动)[^，。]{0,4}(?:去|看|打|上车|送)|怎么(?:劝|说)[^，。]{0,6}[去听]/,
    'refuse',
  ],
  [/带(?:点|些)?(?:什么|啥|哪)|(?:要|用)(?:不要|不用)?带[^，。]{0,8}吗/, 'bring'],
  [
    /(?:一个人|自己|自个)[^，。开骑]{0,4}(?:去|行|可以)[^，。]{0,4}[吗不]|(?:家里|身边|旁边)没(?:有)?人|没人(?:陪|送)|就我(?:一个|自己)|(?:老公|老婆|爸妈|家里人)[^，。]{0,3}(?:上班|外地|出差|不在)/,
    'alone',
  ],
  [/(?:开车|骑车|打车|坐(?:公交|地铁)|电动车)[^，。前后时]{0,3}(?:去|送|过去|到医院|行|可以)/, 'travel'],
  [/(?:离|到)[^，。]{0,8}(?:公里|里地|小时|远)|(?:太|很|挺)远|乡下|山里/, 'far'],
  [/(?:躺|睡|歇|缓|忍)[^，。]{0,4}就(?:好|行|没事|过去)|歇[一歇]|让[他她]睡|睡(?:一觉|一会)/, 'wait'],
  [
    /(?:明[天早]|天亮|后天|周[一二三四五六日末]|下周|过两天|晚点)[^，。]{0,6}(?:再|去看|去吧|去?行|来得及|门诊|才|说)|等(?:到?明|天亮|[一两几]天|[^，。]{1,8}(?:回来|下班|出来))|观察|(?:再|先)等|等(?:等|一等|一会)|拖/,
    'wait',
  ],
  [/拍片|CT|核磁|辐射|抽血|验血|检查|查(?:什么|啥|哪)/, 'tests'],
  [
    /来之前|来以前|等(?:车|救护车|的时候)|(?:先|现在|该|要|能)(?:做|干|弄)(?:点|些)?(?:什么|啥)|怎么办|咋办|干啥|急救/,
    'meanwhile',
  ],
  [
    /要死了|会不会(?:死|没命|瘫|瞎|聋|傻)|会(?:死|瘫|瞎|聋|傻)吗|(?:救|保|治)得?[^，。]{0,2}(?:活|住|好|回来)|有(?:没有)?(?:生命)?危险|会(?:自己)?好吗|后遗症/,
    'hope',
  ],
  [/药(?!房)|扑尔敏|救心丸|感冒灵|洛芬|匹林|他定|美林|头孢|胶囊|硝酸|速效|创可贴|喷雾/, 'medicine'],
  [
    /空腹|(?:能|可以|要不要|要|给他?|先|让他?)[^，。]{0,3}[吃喝灌喂](?!.*(?:药|片|丸|洛芬|匹林|他定|美林|头孢|胶囊|硝酸|速效))[^，。]{0,6}|[吃喝喂灌][^，。]{1,4}(?:行|可以)|[吃喝]点?(?:东西|水|饭|粥|牛奶|糖水|热的)[^，。]{0,4}[吗行]/,
    'eat',
  ],
  [/(?:躺|坐|趴|侧|抱|扶|抬|枕|垫)[^，。]{0,8}(?:行|可以|[吗不]|好)|怎么(?:躺|坐|睡|抱)/, 'lie'],
  [/催吐|抠|热敷|冰敷|按摩|刮痧|拔罐|艾灸|放血|偏方|土办法|喝醋|姜|揉/, 'home'],
  [/急诊还是|哪个?(?:医院|科)|什么科|挂[^，。]{0,4}(?:科|号|哪|啥)/, 'where'],
  [/(?:要不要|用不用|需要|非得|必须|一定要|还要)[^，。]{0,4}(?:去|打|叫|看|查|拍)|不去行/, 'needed'],
  [/是不是|会不会是|说是|以为|应该是|可能是|只是|就是[^，。]{1,6}吧/, 'guess'],
  [/多少钱|贵|医保|没钱/, 'cost'],
  [
    /(?<![不没别]|不[怎太]么?|没[^，。]{1,2})(?:[疼痛晕喘吐麻肿闷抽硬歪紧憋烧]|发[紫黑抖冷僵]|[冷出]汗|没[力劲]|迷糊|[站喘]不|说不(?:清|出|了|利)|看不[清见])|没怎么[尿吃喝]|没尿/,
    'sign',
  ],
  [
    /(?:分钟|小时|钟头|[天周]|个月|[\d一二两三四五六七八九十]点半?)(?:前|了|多|开始)*$|刚[才刚]|昨[天晚]|今[天早]/,
    'since',
  ],
  [/我?(?:好|很|真|有点)?(?:怕|慌|紧张)(?:死|了|得|啊|$)|吓(?:死|坏)/, 'afraid'],
  [
    /^[^，。]{0,4}(?:上班|上学|上课|干活|开工|洗澡|洗头|冲凉|出门|出差|坐飞机|旅游|运动|锻炼|跑步|打球|请假)[^，。]{0,6}[吗不么]|请几天假/,
    'today',
  ],
  [/来得及|(?:完|了|过)[^，。]{0,3}再去|能不?能?等|[放扛忍]着?[^，。]{0,4}行|不管它/, 'wait'],
  [/用去|去不去|要[看去查]/, 'needed'],
  [/再[喷吸]/, 'medicine'],
  [/开刀|手术|怎么查/, 'tests'],
  [/穴|[泡敷擦涂]|别的(?:办法|法子)/, 'home'],
  [/问题大|严重|要紧|大[病事]|希望|能活|(?:多久|几天|会自己|能)[^，。]{0,5}(?:好|退|消)/, 'hope'],
  [/为什么|为啥|怎么会|怎么回事|不会是/, 'guess'],
  [/正常[吗不么吧]|真的|有必要|确定|不信/, 'needed'],
  [
    /^(?:好[的吧]?|行吧?|嗯+|哦|知道了|明白了?|听你的|我这就|这就|马上)(?:$|[，,。 ]|[去走])|谢谢|多谢/,
    'leaves',
  ],
  [/没钱|花钱|[穷贵]|看不起/, 'cost'],
  [/劝|不(?:肯|同意|听|让)|嫌/, 'refuse'],
  [/外地|国外|没人/, 'alone'],
  [/担心|害怕|[好怕]?慌|难过|想哭|怪我|都是我/, 'afraid'],
  [/^[^，。]{1,5}也(?:这样|有|开始|[疼吐拉咳])/, 'others'],
  [/又[犯发来长]|复发|越来越|更[重疼]|没精神|费劲/, 'sign'],
  [
    /^[^，。]{0,6}(?:不[疼痛]|没事|好多了|挺好|好好的|好着呢|看着(?:挺|还)?(?:正常|好)|就(?:一点|几))/,
    'well',
  ],
  [
    /(?:有|得过|是|查出)[^，。]{0,6}(?:[病症癌炎]|高血压|糖尿|慢阻肺|哮喘|过敏|脂肪肝)|过敏$|烟|吃着|在吃|一直吃/,
    'known',
  ],
  [/(?:才|都|快|虚岁|我[爸妈]|今年)[一二三四五六七八九十\d]{2,3}(?:岁|多|了|$)/, 'age'],
  [/(?:开始的?|就这样了?)$|好[几多][天年]|[几两三]年了?|断断续续|一阵一阵/, 'since'],
];

/** These ask for what is to be done another day, and are answered by the matter itself. */
const OF_OTHER_DAYS =
  /[拔做切打]完|手术后|预防|以后|下次|还会再|再犯|复发|复查|遗传|多久[^，。]{0,3}[查测]|练(?:什么|啥|哪)/;

/** Undefined for a question that has nothing to do with it. */
export const saidThen = (text: string): SaidThen | undefined =>
  asks(text) && OF_OTHER_DAYS.test(text)
    ? undefined
    : (PLAINLY.find(([words]) => words.test(text))?.[1] ?? (asks(text) ? undefined : 'fact'));

/** In signs. */
const OPENING = 10;
let openings: ReadonlySet<string> | undefined;

/** Whether an answer was one of these: it tells of no new danger. */
export function wasSaidThen(answer: string): boolean {
  openings ??= new Set(
    Object.values(UNTIL_HELP)
      .flatMap((row) => [
        ...(row.own ?? []).map(([, reply]) => reply),
        row.eased ?? '',
        ...row.why.flatMap((because) => [
          because,
          ...Object.values(REPLIES).flatMap((reply) => reply(row, because)),
        ]),
      ])
      .map((text) => asHeard(text).slice(0, OPENING)),
  );
  return openings.has(answer.slice(0, OPENING)) || IS_REMINDER.test(answer);
}

/** All that counts until they are there, and the same once more. */
export const goOnly = ({ go }: Pick<UntilWithGo, 'go'>): string => `${go}，别的等看过再说。`;
export const goStill = ({ go }: Pick<UntilWithGo, 'go'>): string => `${go}，这一条没变。`;
export const IS_REMINDER = /^[^。]*，(?:别的等看过再说|这一条没变)。/;

const callsAmbulance = ({ go }: UntilWithGo): boolean => go.includes('120');

/** What is said to it, by what holds of just this danger; `because` is a reason that they have not heard yet. */
export const REPLIES: Readonly<Record<SaidThen, (row: UntilWithGo, because: string) => readonly string[]>> = {
  meanwhile: ({ meanwhile }) => [meanwhile, '照刚才说的做就够了，别离开人，手机别静音。'],
  eat: ({ eat = '先别吃喝，到了再说。' }) => [
    eat,
    ...(/^(?:先|什么都|水和)/.test(eat) ? ['对，先空着，嘴唇干就润一润，到了医院问清再吃。'] : []),
  ],
  medicine: ({ medicine = '先别吃药，免得盖住样子。' }) => [
    medicine,
    '药都先放着，连盒子带去，让医生定哪样能用。',
  ],
  lie: ({ lie }) => [lie ?? '哪样舒服就哪样待着，别使劲，等人来送。'],
  guess: ({ guess }, because) => [guess ?? `光听说分不出来，要查了才知道。${because}`],
  hope: ({ hope }, because) => [hope ?? `去得早，多半有办法。${because}`],
  where: (row) => [
    row.where ??
      (callsAmbulance(row)
        ? '不用自己挑医院：打 120，他们送到能治这个的那家。'
        : '直接去急诊，门口分诊台的护士会告诉你看哪一科，不用先挂门诊号。'),
  ],
  wait: (_, because) => [`别等：${because}`, `等不得。${because}`],
  needed: (_, because) => [`要去。${because}`, `真的要。${because}`],
  travel: (row) => [
    callsAmbulance(row)
      ? '别自己开，也别骑车：路上一下撑不住，就更险。等救护车，车上就能开始救。'
      : '别自己开车、骑车：叫辆车或请人送。半路变重，就停下打 120。',
  ],
  alone: (row) => [
    callsAmbulance(row)
      ? '一个人就更要打 120：门先打开，手机开免提，急救员会一路陪到医院。'
      : '一个人也要去，可别硬撑：叫辆车或找邻居陪，定位发给家里人。头晕、站不住，就打 120。',
  ],
  refuse: (row) => [
    callsAmbulance(row)
      ? '不用等他点头：你先打 120，让急救医生当面跟他说。你只说一句“就当陪我放心”。'
      : '不跟他争对错，就说“陪我去一趟，没事马上回来”，鞋和车先备好。还不肯，让他最听的那个人打电话来。',
    '再不肯，就直说你怕的事：“我怕今晚失去你。”他迷糊了、站不住了，就不用再问他，直接打 120。',
  ],
  far: () => [
    '远就更要早动身：现在打 120，说清在哪个村、哪条路，问能不能半路接。有人开车就先迎过去，后座留个人看着。',
    '等车的时候别挂电话，接线员会告诉你车到哪了、该做什么。迟迟不到，就请邻居开车送。',
  ],
  bring: () => [
    '身份证、医保卡、手机和充电器，平时吃的药连盒子。几点开始的记在手机里；找不齐就别找，先出门。',
  ],
  cost: () => ['急诊先看人，钱可以后补，医保也能报。现在别算这个，先把人送到。'],
  tests: () => ['查什么让急诊医生定，多半先抽血、拍片或做个心电图。你只要说清几点开始的、现在怎样。'],
  home: (_, because) => [`现在别试这些，帮不上忙，还耽误时间。${because}`],
  today: (_, because) => [`今天都先放下，看过医生再说。${because}`],
  comes: ({ meanwhile }) => [
    `车在路上就好：电话别挂，留个人到楼下接。${meanwhile}`,
    '过了说好的时间还没到，再打一次 120 问到哪了；有人能开车，就问他们能不能半路接。',
  ],
  shy: (_, because) => [`医生天天看这个，不会笑你，也会单独看。${because}`],
  sign: (_, because) => [
    `那就更不能等了。${because}`,
    `这也是要紧的信号。${because}`,
    `别再观察了。${because}`,
    because,
  ],
  since: (_, because) => [
    `这个时间记牢，医生头一句就会问。${because}`,
    `越是这样越要快。${because}`,
    because,
  ],
  known: (_, because) => [
    `这一条要紧，见到医生先说，药盒和单子带上。${because}`,
    `这个也告诉医生。${because}`,
    because,
  ],
  age: (_, because) => [`年纪也先报给医生。${because}`, because],
  others: (_, because) => [`那就两个人一起去看，把同样的地方告诉医生。${because}`],
  well: (_, because) => [`看着还好，也要去。${because}`, `他觉得没事，不等于没事。${because}`, because],
  afraid: ({ go }) => [
    `会慌很正常，你已经在做对的事了。现在只做一件：${go}，别的交给医生。`,
    '慢慢呼一口气。你不用懂这些，照接线员和医生说的，一步一步来。',
  ],
  leaves: () => ['好，现在就动身，路上有变化马上打 120。到了告诉我一声。'],
  fact: (_, because) => [`这一点也告诉医生。${because}`, `知道了。${because}`, because],
};
