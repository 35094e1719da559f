import type { WordName } from '@/hearing/chinese/danger';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { isOver } from '@/hearing/danger/isOver';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { FEVER_WITHOUT_DEFENCE } from '@/hearing/danger/vitalBands';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import { isAffirmed } from '@/hearing/unfit/isAffirmed';
import type { Draft } from '../../advice/gate';
import { monthsOf } from '../../person/ageTold';
import { listOf } from './adviceText';
import type { Question } from './answer';
import { EMERGENCIES } from './emergencies';
import { doubtAbroad, wordsAbroad } from './emergencyWords';
import { adviceWithNumber } from './readingAbroad';
import { asHeard } from './sayOnce';

type Together = {
  /** What somebody has or takes, as their archive and their words tell it. */
  has?: string;
  /** What they say now: with it, or after it, this cannot wait. */
  tells: string;
  /** All that is said aloud: whom to call, and the one thing to do. */
  says: string;
  more: readonly string[];
  /** It has some days: nobody is kept to it. */
  hasDays?: true;
  /** The same for those who write another language. */
  abroad?: Abroad;
};

type Abroad = {
  /** How the illness or the medicine is called in the languages that have whole words of danger. */
  has: string;
  tells: readonly WordName[];
  /** Whose words are said; else those on a fever without defence. */
  kind?: EmergencyKind | 'reaction';
};

/** What was measured below 38 can wait. */
const FEVER =
  '(?:发[烧热烫]|高[烧热]|低烧|[又在点]烧|[打发]冷战|寒战|打摆子|烧到[34三四]|体温[^，。]{0,6}(?:3[89]|4\\d)|(?<![\\d.])(?:3[89]|4[01])(?:\\.\\d| ?[度℃])(?!\\d| ?[元块%岁]))(?![^。]{0,8}(?:37|三十七))';
const SORE = '(?:嗓子|喉咙|咽喉|扁桃体?)[^，。]{0,4}[疼痛肿烂]|(?:嘴里?(?!角)|口腔)[^，。]{0,4}(?:烂|溃疡)';
const FALLS =
  '(?<!(?:手机|电脑|杯子?|碗|东西|门)[^，。]{0,3})摔(?!了个|碎|坏|门|跤机)|跌倒|跌了一|滑倒|(?:头|脑)[^，。]{0,4}[撞磕碰砸]|[撞磕碰砸][^，。]{0,4}(?:头|脑)';
const CONFUSED =
  '糊涂|糊里糊涂|迷糊|胡话|乱说|认不[得出]|不认(?:识|得)?人|嗜睡|昏睡|白天[^，。]{0,3}睡|日夜颠倒|反应慢|手[^，。]{0,2}扑';
const VOMITS = '(?<!不)吐(?!槽|痰|司|血推荐)|呕|拉肚子|腹泻|拉稀';
/** Iron and dark fruit colour it too. */
const BLACK_STOOL =
  '(?:黑便|便[^，。]{0,3}黑|拉[^，。]{0,3}黑)(?![^。]*(?:铁|桑葚|蓝莓|血豆腐|[鸭猪]血|火龙果))(?<!(?:铁|桑葚|蓝莓|[鸭猪]血|火龙果)[^。]{0,12})';
/** Whoever has run or has a cold breathes fast as others do. */
const BREATHLESS = '(?<!哮|(?:跑|跳|爬|运动|健身|感冒|鼻|笑|挤|胖)[^。]{0,10})喘|憋气|憋醒|躺不平';
const MEDICINE =
  '(?<!靶向|膏)药(?!膳|茶|膏)|西林|头孢|霉素|沙星|磺胺|布洛芬|匹林|洛芬|酚|别嘌醇|卡马西平|拉莫三嗪|造影剂|输液|点滴';

const DRANK = '喝(?:了|过|完)[^，。吗？]{0,6}酒|喝多了';
const TOOK_AGAINST_DRINK = '(?:吃|服|打|输)(?:了|过|完)[^，。吗？]{0,4}(?:头孢|甲硝唑|替硝唑|呋喃唑酮)';
const AFTER_DRINK = {
  says: '这两样碰上会出事：从现在起一口酒也别再喝，药先停，身边留个人看两小时。胸闷、喘、发晕或站不稳，马上打 120。',
  more: [
    '只是脸红、心慌、恶心：坐下歇着，多喝水，现在就去急诊看着。',
    '停药以后：七天里别碰酒，藿香正气水也算。',
  ],
};

/** The first that holds counts: what kills within minutes stands before what has until tonight. */
const TOGETHER: readonly Together[] = [
  {
    has: '胰岛素(?!抵抗)|降糖[药针]|格列[美齐本吡喹]|瑞格列奈|insulin|gliclazide|glimepiride',
    tells:
      '手[^，。]{0,3}抖|发抖|哆嗦|[冷虚冒]汗|(?<!夏天|热|凉)出汗(?!多)|饿得(?:慌|心慌)|突然很饿|心慌|发软|发飘|低血糖',
    says: '先当低血糖办：现在就吃 15 克糖，三四块方糖或半杯果汁；吃阿卡波糖的要用葡萄糖。坐下，十五分钟后测一次血糖。人迷糊、咽不下就什么都别喂，马上打 120。',
    more: ['没过 3.9：再来一次，好了再吃点主食。', '一周里有过两次：打电话问医生，药量要重新调。'],
  },
  {
    tells:
      '(?:老公|丈夫|老婆|男友|女友|男朋友|女朋友|对象|公公|婆婆|继父|我爸|我妈|儿子)[^，。]{0,8}(?:又?动手(?!术|做|能力|脚)|家暴|(?:打|扇|掐)了?我(?!电话))',
    says: EMERGENCIES.violence.says,
    more: EMERGENCIES.violence.until,
  },
  {
    has: '蜂[^，。]{0,3}[蛰蜇叮]|[蛰蜇]了',
    tells:
      '(?:喉咙?|嗓子|脖子|胸口?)[^，。]{0,4}(?:紧|堵|肿)|声音[^，。]{0,3}哑|头晕|(?:嘴|舌|眼皮)[^，。]{0,4}[肿麻]|(?:全身|浑身|身上)[^，。]{0,4}(?:疹|痒|包|疙瘩)',
    says: EMERGENCIES.allergy.says,
    more: EMERGENCIES.allergy.until,
  },
  {
    has: DRANK,
    tells: TOOK_AGAINST_DRINK,
    ...AFTER_DRINK,
  },
  {
    has: TOOK_AGAINST_DRINK,
    tells: DRANK,
    ...AFTER_DRINK,
  },
  {
    tells: '(?:附子|川乌|草乌|乌头|雪上一枝蒿)[^。]{0,20}(?:麻|心慌|恶心|吐|没力|发软|难受|晕)',
    says: '现在就打 120，说清喝了什么、多少、几点喝的。这样的药没煮透会让心脏乱跳：躺下别走动，剩下的药和汤留着。',
    more: ['不催吐，也别再喝别的去解。', '没了呼吸：按压胸口正中，一分钟一百到一百二十下。'],
  },
  {
    has: '透析|洗肾|尿毒症|内瘘|动静脉瘘',
    tells: '(?:瘘|针眼|透析的?(?:手|胳膊)|胳膊|手臂)[^。]{0,10}(?:血|喷)',
    says: '现在就用手指使劲按住出血的那一点，别松开看，马上打 120。胳膊抬高，躺下；瘘口出血几分钟就能要命。',
    more: ['别用毛巾裹：要按在一个点上。', '旁边没人：一手按着，用免提打电话，把门打开。'],
  },
  {
    has: '透析|洗肾|尿毒症',
    tells: `(?:嘴|舌|唇|手脚|全身|浑身)[^，。]{0,4}麻(?!辣)|没有?力气?|无力|心慌|心跳[^，。]{0,4}(?:慢|乱|停|不齐)|${BREATHLESS}|(?:漏|(?<!多)少|没|缺|停|错过|耽误)[^，。]{0,4}(?:透析|透)|透析[^，。]{0,6}(?:没|漏|停|去不)`,
    says: '现在就去能透析的医院急诊；没力气、心慌、喘，马上打 120。这时血钾可能高到让心脏停下来，等不到下一次透析。',
    more: ['香蕉、橙子、土豆和低钠盐：一口也先别碰。', '先打电话给透析室：说漏了几次、现在怎样。'],
    abroad: {
      has: 'dialys|diálisis|diálise|dialisi|диализ|غسيل الكلى|أغسل الكلى|透析|투석',
      tells: ['weak', 'racing', 'short', 'hard', 'skipped'],
      kind: 'acute',
    },
  },
  {
    has: '产后|生完(?:孩子|宝宝|娃)?|刚生了|坐月子|剖[腹宫]|恶露|顺产|流产|人流|药流|清宫',
    tells: `血块|血[^，。]{0,8}(?:多|不止|止不|停不|湿|鲜红)|大出血|恶露[^，。]{0,4}臭|${FEVER}|(?:头|眼)[^，。]{0,3}(?:很|特别|剧|好)[^，。]{0,2}(?:疼|痛|花)|小腿[^，。]{0,4}(?:肿|疼)|${BREATHLESS}`,
    says: '现在就去产科急诊；一小时湿透一片卫生巾、血块比鸡蛋大、头晕或喘，马上打 120。躺下，把脚垫高，别自己走过去。',
    more: ['垫的卫生巾留着：让医生看看有多少。', '孩子交给身边的人，带上出院小结。'],
  },
  {
    has: '怀孕|孕[妇早中晚]|避孕药|卧床',
    tells: '(?:一条|一边|单边?|单侧|左|右)[小大]?腿[^，。]{0,4}肿|腿[^，。]{0,3}肿[^，。]{0,3}[热烫]',
    says: '今天就去医院做腿部血管超声：一条腿又肿又热，可能是堵了血块。别揉、别热敷；胸口疼或喘，马上打 120。',
    more: ['去之前少走动：坐着把腿垫高，请人送。', '告诉医生怀孕几周、吃着什么药。'],
  },
  {
    has: '重症肌无力',
    tells: `(?:说话|声音|嗓音|讲话)[^，。]{0,6}(?:不清|小|哑|鼻音|含糊|没力|变)|[咽吞]不|[咽吞][^，。]{0,3}(?:费|困难|没力)|(?<!游泳)呛|${BREATHLESS}|抬不起头|没力咳`,
    says: '现在就打 120，说清“重症肌无力”。说话、吞咽没力，下一步就可能是呼吸：坐直，先什么都别吃别喝，别一个人待着。',
    more: ['带上药盒：有些抗生素和安眠药会加重，让急诊先看。'],
    abroad: {
      has: 'm[yi]asth?[eé]ni|миастени|الوهن العضلي|重症筋無力|중증 ?근무력',
      tells: ['swallowsBadly', 'speech', 'hard', 'short', 'chokes'],
      kind: 'breath',
    },
  },
  {
    has: '艾迪生|阿狄森|阿迪森|肾上腺[^，。；]{0,6}(?:不全|减退|危象|切)|氢化可的松|可的松|垂体[^，。；]{0,6}(?:低下|减退)',
    tells: `${VOMITS}|${FEVER}|站不[住起]|(?:(?<!降压|安眠)药|激素)[^，。]{0,6}(?:停|漏|忘|断|没吃)`,
    says: '现在就去急诊，说“我的激素不能断，要打氢化可的松”。有急救针就马上打；人发软、迷糊或站不住，立刻打 120。',
    more: ['吐掉的那片不算吃过：路上能咽就再吃一次。'],
    abroad: {
      has: 'addison|adrenal (?:insuff|crisis)|nebennieren|surrénal|suprarrenal|surren|аддисон|надпочечник|أديسون|副腎|부신',
      tells: ['vomits', 'diarrhoea', 'fever', 'skipped'],
      kind: 'acute',
    },
  },
  {
    has: '肝硬化|肝[性昏]脑|肝腹水|肝衰',
    tells: `${CONFUSED}|(?<![要到想])吐(?!血推荐)[^，。]{0,4}血|${BLACK_STOOL}`,
    says: '现在就去急诊；叫不醒、吐血或拉黑便，马上打 120。肝不好的人忽然糊涂，是血里的毒素上了头，睡一觉不会好。',
    more: ['安眠药和止疼药都别给。', '侧躺着等：吐了也不会呛到。'],
  },
  {
    has: '华法林|抗凝|利伐沙班|达比加群|阿哌沙班|艾多沙班|warfarin|血友病',
    tells: `${FALLS}|INR[^\\d]{0,6}(?:[5-9]|\\d\\d)|血止不|${BLACK_STOOL}|(?:头|脑袋)[^，。]{0,4}(?:很|特别|剧烈|突然)[^，。]{0,3}[疼痛]|(?<!(?:维生素|钙|铁|感冒)[^。]{0,6})(?:多|重复)吃了?[一两半](?![^，。]{0,2}(?:钙|维))|吃重了|又吃了一[片次粒遍]|吃了?(?:两[次遍]|双份)`,
    says: '你吃的药让血不容易停，现在就去急诊查凝血，下一片先别吃；碰到过头、头疼、吐、犯困，或哪里在出血，马上打 120。',
    more: ['看着没事也要去：颅内出血可能几个小时后才显出来。', '带上药盒和最近的化验单。'],
  },
  {
    has: '甲巯咪唑|他巴唑|赛治|丙硫氧嘧啶|甲亢药|抗甲状腺药|甲氨蝶呤|氨甲蝶呤|MTX|methotrexate|氯氮平|硫唑嘌呤',
    tells: `${FEVER}|${SORE}`,
    says: '这个药先停，现在就去急诊查血常规，告诉医生在吃什么药。它可能压低了白细胞，嗓子疼和发烧就是头一个信号；打冷战、人迷糊，马上打 120。',
    more: ['别先吃退烧药和消炎药等一晚。'],
    abroad: {
      has: 'm[eé]th?otrexat|metotre[xk]sat|метотрексат|ميثوتريكسات|メトトレキサート|메토트렉세이트|(?:th?iam|methim|carbim|karbim)azol|тиамазол|ميثيمازول|チアマゾール|メルカゾール|메티마졸|[ck]lo[zs]apin|клозапин|クロザピン|클로자핀|azath?ioprin|азатиоприн|アザチオプリン|아자티오프린',
      tells: ['fever', 'rigors', 'chills'],
    },
  },
  {
    has: '化疗|放疗|靶向药|白血病|淋巴瘤|骨髓瘤|移植|排异|他克莫司|环孢素|霉酚酸|免疫抑制|切[了过]?脾|脾切除|粒细胞[^，。；]{0,4}(?:低|少|缺)|白细胞[^，。；]{0,4}(?:低|少)|泼尼松|强的松|甲泼尼龙|地塞米松|[吃服用]着?激素',
    tells: FEVER,
    says: '现在就去急诊，进门先说你的病和在用的药。你的身体挡不住感染，几个小时就会变重：别等天亮，也别先吃退烧药。打冷战、迷糊，马上打 120。',
    more: ['戴上口罩，别在候诊区久等。', '激素和抗排异的药不要自己停。'],
    abroad: {
      has: 'spleen|splenectom|splénectom|esplenectom|\\bmilz\\b|\\brate (?:enlevée|retirée)|без селез|удалили селез|الطحال|脾臓|비장|ta[ck]rolimus|такролимус|タクロリムス|타크로리무스|transplant|trasplant|пересад|移植|이식',
      tells: ['fever', 'rigors', 'chills'],
    },
  },
  {
    has: '蚕豆病|G6PD',
    tells:
      '尿[^，。]{0,6}(?:酱油|浓茶|可乐|红|黑|褐|茶|深)|(?:脸|眼白|皮肤|人)[^，。]{0,4}(?:黄|白)|(?:吃|碰)了[^，。不没]{0,4}(?:蚕豆|樟脑)',
    says: '现在就去急诊，说清“蚕豆病”和这两天吃过、用过什么。尿色变深、脸发黄，是红细胞在破；没精神、喘或晕，马上打 120。',
    more: ['蚕豆、樟脑丸和刚吃的新药：都别再碰。'],
    abroad: {
      has: 'g-?6-?pd|fa[vb]is|фавизм|أنيميا الفول|الفوال|ソラマメ中毒|잠두',
      tells: ['urine', 'yellow', 'black'],
      kind: 'acute',
    },
  },
  {
    has: '腰[^，。；]{0,4}[疼痛]|腰突|腰椎|坐骨神经',
    tells:
      '(?<!喝水少[^。]{0,4})尿不出|(?:大小便|小便|大便|尿)[^，。]{0,4}(?:失禁|控制不|憋不住|没感觉)|(?:屁股|会阴|肛门|下身|大腿根)[^，。]{0,4}麻',
    says: '现在就去急诊，说“腰疼，大小便不对”。这是神经被压重了，一两天里松开，才保得住腿和大小便；两条腿都动不了，马上打 120。',
    more: ['先别贴膏药、别推拿。', '路上平躺：叫人开车送。'],
  },
  {
    has: '(?:[89]\\d|[八九]十[一二三四五六七八九多]?)岁|独居|一个人住',
    tells: `${FALLS}|(?:起|站|爬)不(?:来|起)|动不了`,
    says: '先别硬起来，现在就打 120，电话开免提，说清地址。上了年纪，骨头和脑子里的伤常常当时不觉得疼。',
    more: ['够不着电话：敲地板、敲管子，喊邻居。', '等的时候拉件衣服盖上，别着凉。'],
  },
  {
    tells:
      '(?:戒酒|断酒|停酒|不喝酒|没喝酒|酒停)[^。]{0,16}(?:抖|冷汗|出汗|幻觉|看[见到]|听[见到]|抽|胡话|心慌)',
    says: '现在就去急诊，告诉医生停酒几天了；抽搐、说胡话或看见没有的东西，马上打 120。喝了多年忽然停，会要命，别硬扛。',
    more: ['别一个人待着，也别自己吃安眠药。', '好了以后：戒酒门诊会用药帮你慢慢停。'],
  },
  {
    tells: `(?:${MEDICINE})[^。；]{0,16}(?:疹|疙瘩|红点|红斑|风团|水泡|[发好很]痒|痒死|(?:脸|嘴|唇|眼皮|舌|喉咙?|嗓子)[^，。]{0,3}肿|喘|憋气)`,
    says: '这个药先停，今天就打电话问开药的医生，先当过敏办。脸、嘴唇或喉咙肿，声音变哑，喘或头晕，马上打 120。',
    more: ['起水泡、破皮，嘴里和眼睛也烂：现在就去急诊。', '以后看病、买药：都说一声对它过敏。'],
    abroad: {
      has: 'cillin|[ck]ilin|циллин|سيلين|シリン|실린|antib|антиб|مضاد|抗生|항생|kháng sinh|ปฏิชีวนะ|ceph|cef|цеф|sulfa|сульф|ibupr|ибупр|إيبوبروفين|イブプロフェン|이부프로펜',
      tells: ['rash'],
      kind: 'reaction',
    },
  },
  {
    has: '减肥|节食|为了瘦|怕胖|嫌(?:自己)?胖|不吃(?:晚饭|主食|饭)|催吐',
    tells: '(?:月经|例假|姨妈)[^，。]{0,6}(?:没来|不来|停)|(?:没|不)来[^，。]{0,2}(?:月经|例假|姨妈)|停经',
    says: '瘦到月经停了，是身体在省着用，别再等。这两天就去医院，查血钾、心电图和激素。晕倒、心慌、站起来发黑，马上去急诊。',
    hasDays: true,
    more: [
      '挂青少年心理科或精神科，再看妇科：两头一起治，好得快。',
      '今天先加回一顿：坐在一起吃，不说胖瘦，也不称体重。',
    ],
  },
  {
    tells:
      '(?:孩子|宝宝|娃|儿子|女儿|闺女)[^，。]{0,8}(?<!头发)烫(?:了(?!一下|头)|到|伤|着)(?![^。]*(?:有点红|一点点|昨|前天|结痂))',
    says: '现在就用流动的凉水冲满二十分钟，边冲边把衣服剪开脱掉，粘住的别撕。孩子皮薄，冲完马上去急诊；一大片或没精神，打 120。',
    more: ['别抹牙膏、酱油，也别敷冰。', '冲完盖一层保鲜膜：别的地方裹暖，别着凉。'],
  },
  {
    has: '牙|智齿',
    tells: '张不开嘴|嘴[^，。]{0,4}张不|咽[^，。]{0,4}[疼难]|憋气|脖子[^，。]{0,3}肿',
    says: '那就别等：牙的炎症在往脖子里走，现在就去口腔急诊，没有就去大医院急诊。喘、憋气、咽不下口水，马上打 120。',
    more: ['坐着别躺平，含冰、吃消炎药都顶不住。'],
  },
  {
    has: '天旋地转|头[^，。]{0,3}晕|吐|走不稳|站不稳|血压高|高血压|房颤',
    tells: '大舌头|(?:说话|讲话|话)[^，。]{0,4}(?:不清|含糊|不利索)|嘴[^，。]{0,2}歪|口角[^，。]{0,2}歪',
    says: EMERGENCIES.stroke.says,
    more: EMERGENCIES.stroke.until,
  },
  {
    has: '头[^，。]{0,4}[磕撞碰摔砸]|[磕撞碰摔砸][^，。]{0,4}头(?!发)|脑震荡',
    tells: '(?<!没|不)(?:想|又|一直|[连老]|还)吐|吐了|越来越困|叫不醒|说不清|走不稳',
    says: EMERGENCIES.head.says,
    more: EMERGENCIES.head.until,
  },
  {
    tells: '眼前[^，。]{0,3}黑[^，。]{0,6}(?:倒|晕过去|摔)',
    says: '醒了也要现在去急诊做心电图，查清为什么昏过去，别自己走、别开车。再晕、胸闷或说不清话，马上打 120。',
    more: ['先躺着，脚垫高：十分钟再慢慢坐起来。'],
  },
  {
    tells:
      '中暑(?!后|[^。]*(?:好了|过去))|热射病|热晕|(?:太阳底下|大太阳|地里|工地)[^。]{0,12}(?:头晕|恶心|想吐|发晕|没力)|热得[^，。]{0,4}(?:晕|吐|迷糊)(?![^。]*好了)',
    says: '现在就到阴凉处躺下，脱掉外衣，用凉水擦身、扇风。人清醒就小口喝淡盐水；迷糊、不出汗、走不稳或抽搐，马上打 120。',
    more: ['半小时没缓过来：去急诊。', '退烧药没有用：要靠水和风降温。'],
  },
];

/** What somebody wants to keep from happening has not happened. */
const ASKS_AHEAD = /预防|防止|怎么防|避免|防中暑|防摔/;

const patterns = TOGETHER.map(({ has, tells }) => ({
  has: has && new RegExp(has, 'gi'),
  tells: new RegExp(tells, 'gi'),
}));

/** What can wait by itself, and cannot for somebody who has, takes or has done something else. */
export function dangerTogether({ text, person }: Pick<Question, 'text' | 'person'>): Draft | undefined {
  const { health = '', said = [], age } = person;
  const now = spokenByThemselves(text);
  if (ASKS_AHEAD.test(now)) return undefined;
  const told = [now, ...said, health, age && `${age}岁`].filter(Boolean).join('；');
  const place = patterns.findIndex(
    ({ has, tells }) => isAffirmed(now, tells) && (!has || isAffirmed(told, has)),
  );
  if (place < 0) return undefined;
  const { says, more } = TOGETHER[place];
  return { text: `${says}\n\n${listOf(more)}` };
}

/** In months. */
const YOUNG = 3;
const MAY_BE_YOUNG = /宝宝|婴|娃|孩子|儿子|女儿|闺女|月子/;

/** A fever in the first three months of life, told in any order: "宝宝发烧了", then "才一个多月". */
export function isInfantWithFever(question: Question): boolean {
  const told = [question, ...question.earlier].map(({ text }) => text);
  if (
    isOver(question.text) ||
    /退了/.test(question.text) ||
    !MAY_BE_YOUNG.test(told.join('，')) ||
    told.some((text) => /\d岁|[一两二三四五六七八九十]岁/.test(text))
  )
    return false;
  const months = monthsOf(question);
  return (
    months !== undefined && months < YOUNG && told.some((text) => isAffirmed(text, new RegExp(FEVER, 'g')))
  );
}

/** Whether an answer was one of these. */
export const isOfTogether = (answer: string): boolean =>
  TOGETHER.some(({ says, hasDays }) => !hasDays && answer.startsWith(asHeard(says)));

const patternsAbroad = TOGETHER.flatMap(({ has, abroad }) =>
  abroad
    ? [{ ...abroad, has: new RegExp(abroad.has, 'i'), known: has ? new RegExp(has, 'gi') : undefined }]
    : [],
);

/** The same for those who write another language; the archive may tell of it in Chinese. */
export async function dangerTogetherAbroad(
  question: Pick<Question, 'text' | 'person'>,
  lang: string,
): Promise<string | undefined> {
  const {
    text,
    person: { health = '', said = [] },
  } = question;
  const told = [text, ...said, health].join('; ');
  const heard = wordsHeard(text).flat();
  const found = patternsAbroad.find(
    ({ has, known, tells, kind }) =>
      tells.some((word) => heard.includes(word)) &&
      // An allergy in the archive is why somebody does not take that medicine.
      (kind === 'reaction' ? has.test(text) : has.test(told) || (!!known && isAffirmed(health, known))),
  );
  if (!found) return undefined;
  if (found.kind === 'reaction') return doubtAbroad('reaction', lang);
  return found.kind
    ? wordsAbroad(found.kind, question, lang)
    : adviceWithNumber({ '': FEVER_WITHOUT_DEFENCE }, lang);
}
