import { OF_CHILDREN } from '../../topics/ofChildren';
import { OF_ELDERS, OF_ILLNESS } from '../../topics/ofIllness';
import { OF_MEDICINES } from '../../topics/ofMedicines';
import { OF_PAIN } from '../../topics/ofPain';
import { OF_SKIN } from '../../topics/ofSkin';
import { OF_SLEEP } from '../../topics/ofSleep';
import { OF_STOMACH } from '../../topics/ofStomach';
import type { FoundTopic } from '../../topics/findTopic';
import { asks } from '../../topics/askedFor';
import type { Group } from '../../person/person';
import type { Question } from './answer';
import type { Matter } from './matterOfTalk';

/** What a doctor asks back, and what follows from the answer. */
type Enquiry = {
  asks: string;
  /** Who has told that already is not asked. */
  isTold: RegExp;
  /** The first that fits speaks: what is denied stands before what is told. */
  follows: readonly (readonly [RegExp, string])[];
};

const IS_WORSE: Enquiry = {
  asks: '这几天是在变轻，还是越来越重？',
  isTold: /轻|重|厉害|见好|好转|频繁|加剧/,
  follows: [
    [
      /(?:没|不)(?:怎么|见|有)?(?:变|加|重|轻|好)|一样|差不多|老样子|时好时坏|反反?复复?|一阵一阵|有时/,
      '没变也别急着换办法：照前面说的再做满一周，哪天重就记一笔。两周还是这样，就带着记录去看一次。',
    ],
    [
      /重|厉害|严重|频繁|[更越]|多了|加/,
      '越来越重，就别只在家里调了：这两天去看一次医生，把从哪天开始、怎么变重的说给他听。',
    ],
    [/轻|好|少|减|缓/, '在往好里走，照前面说的再做一周，别一见轻就放开。又重起来，再去看。'],
  ],
};

const OF_CHILD: Enquiry = {
  asks: '孩子的精神怎么样，吃的喝的跟平时比呢？',
  isTold: /精神|[爱能肯会]玩|蔫|喝水|喝奶|胃口|吃得/,
  follows: [
    [
      /(?:精神|状态)[^，。]{0,3}(?:好|行|可以|不错|正常).*(?:不|少|没)/,
      '精神好、只是吃得少，先不急：水和奶少量多次给，饭不硬喂。玩得也少了，或半天没尿，当天去看。',
    ],
    [
      /(?:精神|状态|人)[^，。]{0,3}(?:不|差|蔫)|没精神|没劲|蔫|[老一]直?[想在]?睡|不(?:怎么|肯|想|爱|愿意?)?(?:喝|吃|玩|动)|[喝吃]不[下进]|^不(?:太|怎么)?[好行]|差/,
      '那今天就带去看，别等到夜里。叫不醒、喘、大半天没尿，马上去急诊。',
    ],
    [
      /[好行]|可以|正常|照[常样]|[能爱会]|一样|没变|差不多|不错/,
      '精神好、吃喝照常，就可以先在家看着。玩得少了、喝不进水，当天去看。',
    ],
  ],
};

const OF_ELDER: Enquiry = {
  asks: '这几天吃饭、精神和走路，跟平时比怎么样？',
  isTold: /精神|胃口|吃得|走路|走得/,
  follows: [
    [
      /不(?:太|怎么|如|大)?(?:好|行|吃|想|爱|稳|动)|差|没(?:精神|劲|胃口|力气)|少|慢|老睡|晃|糊涂/,
      '老人吃不下、没精神、走不稳，就是该看的信号：今天或明天带去医院，正在吃的药都带上。',
    ],
    [
      /[好行]|可以|正常|照常|一样|没变|差不多|还能/,
      '吃得下、走得稳，就不急。这周挑个上午去社区医院看一次，量个血压，正在吃的药都带上。',
    ],
  ],
};

const OF_AN_EXPECTING: Enquiry = {
  asks: '现在几周了，肚子疼不疼，有没有出血？',
  isTold: /血|肚子疼|不疼/,
  follows: [
    [
      /(?:不|没)(?:有|怎么)?(?:疼|痛|出血|流血|见红)|都没有?|没有?$|正常/,
      '不疼、没出血，就照前面说的做，下次产检把这件事告诉医生。有一样变了，当天去产科。',
    ],
    [/疼|痛|血|见红|有(?:点|一点)?$/, '怀着孕肚子疼或出血，今天就去产科，别等到下次产检。'],
  ],
};

const OF_PAINS: Enquiry = {
  asks: '现在疼到什么程度：睡觉、走路、干活受影响吗？',
  isTold: /影响|睡不|疼醒|走不|干不|能忍|忍得/,
  follows: [
    [
      /不(?:怎么|太|大)?影响|没(?:有|什么|啥)?影响|能忍|忍得|还[好行]|轻|一点点|不(?:厉害|重|是很)|^(?:都|倒)?(?:不|没有?)$/,
      '不耽误睡觉和干活，就先不急着去医院：照前面说的做满一周。第二周还疼，再去看。',
    ],
    [
      /影响|睡不|疼醒|走不|干不|动不|受不了|厉害|[很挺特]|有|不[行能]/,
      '疼到耽误睡觉、走路，就别硬扛：这两天去看一次，去之前重的不提、使劲的活不干。',
    ],
  ],
};

const OF_BELLIES: Enquiry = {
  asks: '大便跟平时比有没有变，带不带血？',
  isTold: /大便|拉|便|血/,
  follows: [
    [
      /没(?:有?变|有?血|有?带)|不(?:带|黑|红)|正常|一样|没有?$|还[好行]|差不多/,
      '大便没变、没有血，多半不急：照前面说的做两周。还不好、吃不下或瘦了，去消化科看一次。',
    ],
    [/血|黑|红/, '大便带血或发黑，就别在家等了：这两天去消化科查。黑得像柏油、人发晕，马上去急诊。'],
    [
      /稀|干|次|变|有/,
      '那就从吃的看起：这三天吃软的、热的、少油，水喝够，记下一天几次。过了三天没回来，去消化科看。',
    ],
  ],
};

const OF_SKINS: Enquiry = {
  asks: '起之前换过什么没有：吃的、抹的、洗的，或者新药？',
  isTold: /换|新[买用]|过敏|药|刚[吃用抹]/,
  follows: [
    [
      /没(?:有|换|用|吃)?|不(?:记得|知道|清楚)|跟平时一样|照旧/,
      '没换过什么，就先从最省事的做起：少洗、水别烫、天天抹厚一点的保湿霜。一周没轻，去皮肤科看一眼。',
    ],
    [
      /药|[片丸]$|胶囊|消炎|头孢|西林/,
      '新药要先怀疑：今天就打电话告诉开药的医生。嘴唇肿、喘、起水泡，马上去急诊。',
    ],
    [/./, '那就先停掉它，一周里别的都不换，看退不退。退了就是它；没退，去皮肤科看一次。'],
  ],
};

const OF_NIGHTS: Enquiry = {
  asks: '是躺下很久睡不着，还是半夜醒、醒得太早？',
  isTold: /躺|半夜|醒|[一两三四五]点|入睡/,
  follows: [
    [/都|一样|又/, '两样都有，先只做一件：每天同一个钟点起床，周末也不改，中午最多睡二十分钟。连着做两周。'],
    [
      /躺|入睡|睡不着|半天|很久|前[面者一]|第一/,
      '那就困了再上床；躺二十分钟还醒着，起来到暗处坐一会儿，困了再回去。起床时间不变。',
    ],
    [
      /醒|早|后[面者一]|第二|半夜/,
      '醒了别看钟、别摸手机，慢慢呼气；二十分钟没睡着就起来坐会儿。白天多晒太阳，晚上少喝水和酒。',
    ],
  ],
};

const OF_AN_ILLNESS: Enquiry = {
  asks: '现在吃着什么药，上一次复查是什么时候？',
  isTold: /药|复查|查过|上[次个]/,
  follows: [
    [
      /没(?:有|在)?[吃查]|没有?$|停|忘|不记得|好久|[一两三]年|没去/,
      '那这两周就去复查一次，把现在的样子告诉医生，要不要吃药让他定。已经在吃的药别自己停。',
    ],
    [/./, '好，药照常吃，别自己加减。下次复查把今天说的这几样一起告诉医生；突然变重，就提前去。'],
  ],
};

const OF_A_MEDICINE: Enquiry = {
  asks: '是谁用，多大年纪，还吃着别的药吗？',
  isTold: /岁|别的药|还吃着|我自己/,
  follows: [
    [
      /没(?:有|吃)?别的|没有?$|就这一?[种个样]|只吃/,
      '没有别的药，就照说明书上的量来，别多吃。吃了不舒服就停下，问药师或医生。',
    ],
    [/./, '把药名和年纪说给药师听，请他对一遍能不能一起用，两分钟的事。对过之前先别叠着吃。'],
  ],
};

const OF_A_MOOD: Enquiry = {
  asks: '这阵子睡觉和吃饭还好吗？',
  isTold: /睡|吃不|胃口|吃饭/,
  follows: [
    [
      /不(?:太|怎么|是很)?(?:好|行|着|下|想)|差|睡不|吃不|没胃口|[醒瘦]|一般/,
      '睡不好、吃不下，说明这件事已经压得太久了，不是你不够坚强。满两周还这样，去精神心理科聊一次，很多人都去。',
    ],
    [
      /[好行]|可以|正常|照常|没(?:受)?影响|能/,
      '还能睡、能吃，底子就在。今天只挑一件最小的事做完，再给一个信得过的人打个电话。',
    ],
  ],
};

const OF_UPBRINGING: Enquiry = {
  asks: '他一般在什么时候这样，那会儿你们怎么应他？',
  isTold: /时候|每次|一[到说让]/,
  follows: [
    [
      /打|骂|吼|凶|罚|急|生气/,
      '换谁都会急。下次先停三秒，蹲下来说一句“我知道你不高兴”，等他静了再说规矩，只说一条。连着做一周看看。',
    ],
    [
      /哄|依|给|答应|顺|买|不管|不理|讲/,
      '那就试着两样一起：先说出他的心情，再把规矩说一遍、不改口。头三天会闹得更凶，一周就轻了。',
    ],
    [
      /./,
      '那就再看三天，记下三样：在哪、之前发生了什么、你们说了什么。常常同一件事在前面，先避开它，比事后讲管用。',
    ],
  ],
};

const OF_KINDS: readonly (readonly [(found: FoundTopic, group?: Group) => boolean, Enquiry])[] = [
  [({ isHers }, group) => !!isHers || group === 'expecting', OF_AN_EXPECTING],
  [({ shelf }) => shelf === 'upbringing', OF_UPBRINGING],
  [({ ofAll }) => ofAll === OF_CHILDREN, OF_CHILD],
  [({ ofAll }) => ofAll === OF_ELDERS, OF_ELDER],
  [({ area }) => area === 'mood', OF_A_MOOD],
  [({ ofAll }) => ofAll === OF_PAIN, OF_PAINS],
  [({ ofAll }) => ofAll === OF_STOMACH, OF_BELLIES],
  [({ ofAll }) => ofAll === OF_SKIN, OF_SKINS],
  [({ ofAll }) => ofAll === OF_SLEEP, OF_NIGHTS],
  [({ ofAll, isComplaint }) => ofAll === OF_ILLNESS && !!isComplaint, OF_AN_ILLNESS],
  [({ ofAll }) => ofAll === OF_MEDICINES, OF_A_MEDICINE],
];

/** What to ask of a matter, the most telling first. */
const enquiriesOf = (found: FoundTopic, group?: Group): Enquiry[] => [
  ...OF_KINDS.filter(([isFor]) => isFor(found, group))
    .slice(0, 1)
    .map(([, enquiry]) => enquiry),
  ...(found.isComplaint && found.area !== 'mood' ? [IS_WORSE] : []),
];

type Talked = Pick<Question, 'text' | 'earlier' | 'heard'>;

/** What a doctor would ask back now: neither told nor asked before. */
export function enquiryFor(
  { text, earlier, heard = [] }: Talked,
  { found, group }: Matter,
): string | undefined {
  const told = [text, ...earlier.map((one) => one.text)].join('，');
  return enquiriesOf(found, group).find(
    ({ asks, isTold }) => !isTold.test(told) && !heard.some((answer) => answer.includes(asks)),
  )?.asks;
}

const justAsked = ({ heard = [] }: Talked, { found, group }: Matter): Enquiry | undefined =>
  enquiriesOf(found, group).find(({ asks }) => heard.at(-1)?.includes(asks));

/** Whoever was asked something tells it: that belongs to the matter, whatever else it sounds like. */
export function repliesToEnquiry(talked: Talked, matter: Matter): string | undefined {
  const { text } = talked;
  if (asks(text) || /吧[。！!]?$/.test(text)) return undefined;
  return justAsked(talked, matter)?.follows.find(([words]) => words.test(text))?.[1];
}
