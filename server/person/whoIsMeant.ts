import { isChildKin, isKin, KIN, maybeCalled, mentionsIn, type Kin } from './kin';
import { whoseBody } from './whoseBody';

/** Whose eating and doing a text is about. */
export type Meant = {
  /** The asker: nobody else is named, or it is not certain that they are not meant too. */
  self: boolean;
  others: readonly Kin[];
  /** Who else was spoken of before, the latest first: 他 and 她 may still be they. */
  aside?: readonly (readonly Kin[])[];
};

export const ASKER: Meant = { self: true, others: [] };

const CHILD = '(?:孩子|小孩|宝宝|娃|儿子|女儿|孙子|孙女)';
const SEVERAL = '(?:[两二三四五六几\\d]|好几)个?';

/** What holding, feeding and minding a child does to whoever does it: "抱孩子手腕疼", but not "带孩子去看腿疼". */
const TIRES =
  '抱多了?|[^。看查治他她孩娃]{0,8}?(?:手腕|手指|胳膊|手臂|肩|腰|背|颈|脖子|膝盖|腿|胸口|乳头|头|血压|自己)[^，。看查治]{0,3}(?:[疼痛酸麻僵累高裂]|直不起|睡不)|[^，。]{0,6}(?:累|忙|没时间|辛苦|崩溃|烦|腰)|(?:多了?|久了?|更|就|的时候)*[疼痛酸]|$';

/** Words that name no person: a period is no aunt, and "想要孩子" is about the parent. */
const NOBODY = new RegExp(
  [
    // Who tells of children has them: "我有两个孩子，36岁，失眠".
    `(?:有|生了?|养了?|带着?|我家里?)${SEVERAL}${CHILD}(?=[，,。；;]|$)(?![，,。；;]?(?:[^，。]{0,3}都|全|老[大二三]|[大小]的|一个|其中))|(?:有|生了?|养了?|带着?)一?个?${CHILD}(?=[，,]?(?:我|今年)*(?:[2-9]\\d|[二三四五六七八九]十[一二三四五六七八九]?)岁)`,
    `(?:我是|作为|身为)[^，。]{0,8}(?:妈妈?|爸爸?|母亲|父亲|阿姨|保姆|奶奶|爷爷|姥姥|外婆|外公)|${SEVERAL}${CHILD}的?(?:妈妈?|爸爸?|母亲|父亲)|宝[妈爸]|(?:[二三]胎|全职|新手|单亲|职场)(?:妈妈?|爸爸?)`,
    `(?:(?:抱|背|搂|抬|喂|照顾|带|陪|哄|接送|辅导|养|管)[着了]?(?:${SEVERAL}|一个)?${CHILD}|给${CHILD}喂[奶饭])(?=${TIRES})`,
    `(?:想|准备|打算|计划|试着|考虑)再?(?:要|怀|生)个?(?:二胎|${CHILD})`,
    // Whoever brings it to school is up early.
    `(?:送|接)(?:完|了)?${CHILD}(?=上[学班]|放学|去(?:学校|幼儿园)|回来|以?后|[，。]|$)`,
    // Who visits a child flies, and who holds one with chickenpox may catch it.
    `(?<=[去来](?:看望?|找))(?:${CHILD}|闺女|外孙女?)(?=[吗么？?，。\\s]|$|行|可以|能|好[吗不])(?!.{0,3}[他她])|${CHILD}(?=[^，。]{0,4}(?:水痘|流感|感冒|手足口|麻疹)了?[，]?[^，。]{0,3}(?:抱|躲|靠近|挨着)[^，。]{0,3}[吗么不？?])`,
    // Who sees one where nobody is speaks of their own eyes.
    `(?<=看[见到][^，。]{0,6})${CHILD}(?=[^。]{0,8}(?:没人|没有人|不存在))`,
    `(?<=拖累|连累|对不起|亏欠)${CHILD}`,
    '大姨妈|姨妈(?=[疼痛巾期]|来|没来|推迟)|来姨妈',
    '生(?:完|了|过|下)?(?:孩子|宝宝|娃)|(?<!大)(?:要|没有?|备|带|养|怀)个?(?:孩子|宝宝|小孩|娃)(?=[，。？?吗么不]|太|很|好|真|累|$|以?后|需要|掉|的时候|期间)',
    // Who is expecting speaks of the one on its way, unless it has a fever.
    `(?<=[孕怀胎].{0,200})(?:(?<=对|伤到?|影响到?)${CHILD}|${CHILD}(?=[^，。]{0,4}(?:有事|没事|影响|保|健康|正常|发育|偏[大小]|入盆|还好|好不好)))`,
    '(?:会|不|没|肯|能)(?:叫|喊|说)(?:(?:爸|妈)+|人)(?=[，,。；;了吗]|$)',
    // Whoever drinks with them is one of them.
    '(?<!我)哥们儿?(?=[^，。]{0,2}(?:喝(?!多|醉|[了完])|聚|约|撸串))',
    '伟哥|老婆饼|娃娃菜|娃娃脸|奶奶灰|妈呀|妈祖|朋友圈|孩子气|公公正正|肚子里的?(?:孩子|宝宝|娃)|暖宝宝|婴儿油|宝宝霜|宝宝椅',
  ].join('|'),
  'g',
);

const ENDS = /(?<=[，,。；;！!？?\s])/;
const WHEN =
  '(?:们|家里?|那边|今天|昨天|前天|明天|晚上|早上|中午|刚|又|总是?|老是?|非要?|都|常|经常|每次|每天|天天|会|就|在|一直|硬要?|来|过来|回来)*';

/** Who cooks, buys, invites or tells is not who eats. */
const GIVES = new RegExp(
  `^${WHEN}(?:从[^，。]{1,6})?(?:` +
    [
      '(?:给|送|寄|买|炖|熬|煮|烧(?!了?[^，。]{0,4}(?:天|晚|夜|度|小时|[34三四]))|泡|包|炒|蒸|腌|酿|带|拿|倒|做|弄|端)(?:了|的|来|过来)(?![^，。]{0,6}(?:手术|检查|透析|化疗|放疗|支架|造影|移植))',
      '(?:炖|熬|煮|烧|包|炒|蒸|腌|酿)[^，。]{1,8}(?:给我|让我|叫我)',
      '(?:追着|偷偷|抢着)喂',
      '(?:推荐|介绍|请(?!教|问)|约|邀|敬|劝|逼|催|认为|告诉)',
      // "儿子过两天才能去买", "闺女给买了低钠盐", "邻居都去贴了"
      '[^，。我疼痛烧吐咳泻晕痒]{0,7}(?:去(?:买|[取拿配]药)|才(?:能来|回来|到家))|给(?:我|咱|家里)?买|都去[^，。]{1,3}了(?=$|[，。])',
      '(?:要|想|说要?)?(?:带|陪|领)[着上]?我|拉(?:着|上)?(?:我|大家)|(?:叫|喊)(?:我|上我|大家|去|一起|出[去来]|撸|聚|吃|喝(?!多|醉)|打[球牌]|唱)',
      '(?:聚会|聚餐|聚|结婚|婚礼|生日|过生日|办|组织|抽烟|吸烟|打呼|打鼾|开车)',
      // Whoever is mourned is not who cannot sleep.
      '(?:刚|突然)?(?:去世|过世|离世|不在了|走了(?=[，。]|$))',
      '的(?:婚礼|婚宴|生日|聚会|满月酒|喜酒|酒席|饭局|手艺|方子|偏方)',
    ].join('|') +
    ')',
);
/** "女儿说下面痒" is about her; who says what is good, or what somebody else has, is not meant. */
const SAYS = new RegExp(`^${WHEN}(?:跟我|对我|和我)?(?:听[^，。]{0,3}说|说|喊|讲|嚷|觉得)`);
const FEELS =
  /^(?:[他她]|自己|[^，。吃喝要能该]{0,6}(?:[疼痛痒晕酸麻胀累闷慌喘困冷]|难受|不舒服|睡不着|没劲|没力气?|恶心|想吐|看不清|听不[见清])[了的]*(?:[，,。]|$))/;
const ADVISES =
  /^[^，。]{0,3}(?:要|该|少|多|别|可以|最好|得|让)|[吃喝泡用练][^，。]{0,60}(?:好|行|用|补|治|养)/;

/** "我妈老骂我" is the writer's sorrow, but "儿子打我" asks how to bring him up. */
const TREATS_ME = new RegExp(
  `^${WHEN}不?(?:骂|打|嫌弃?|管|催|怪|怨|凶|吼|控制|反对|理解?|看不起|冤枉|骗|欺负|同意|支持|讨厌)(?:着|了|过)?我`,
);

function tellsOfOthers(right: string, kin: readonly Kin[]): boolean {
  if (TREATS_ME.test(right)) return !kin.some(isChildKin);
  const said = SAYS.test(right) ? right.replace(SAYS, '') : undefined;
  if (said === undefined || FEELS.test(said)) return false;
  return !kin.some(isChildKin) || /[我你]/.test(said) || ADVISES.test(said);
}

/** "给妈妈买", "照顾奶奶". */
const RECEIVES = /(?:给|帮|替|为|喂|照顾|照料|护理|伺候|适合|让|叫|劝|逼)(?:我们?|咱们?|家里?|俩|自己)*的?$/;
/** "去海南看闺女", "在女儿家", "儿子带着去": whoever is visited or comes along asks for nothing. */
const VISITED = /(?:看|探望|投奔|找|接)(?:我|我们?家|一下)?$/;
const COMES_ALONG = /^(?:家(?!务|长)|带(?:着|我)|报了|开车|陪我|送我|接我|那边|那儿)/;
/** "和老公一起", "陪妈妈". */
const BESIDE = /(?:和|跟|与|同|陪|带着?|连同?)(?:我们?|咱们?|家里?)*的?$/;
/** "老婆在副驾，头疼能吃布洛芬吗", "送我妈去医院，有点晕": who rides along is there, and either may have it. */
const CARRIED = new RegExp(
  `(?:(?:送|载|拉|接|捎|带)(?:着|了|上)?|(?:车[上里]|副驾|后[排座]|旁边|身边)(?:还|就|都)*(?:坐着?|有|是|带着?))(?:我们?|咱们?|家里?|的|和|一?个|[两几]个|${KIN})*$`,
);
const RIDES =
  /^们?(?:今天|现在|正|就|还|也|都)*(?:跟我)?(?:坐|在|睡)(?:着|在)?我?(?:的|们)?(?:副驾驶?|后[排座面]|旁边|边上|身边|车[上里])(?:座?[上位里]?)(?:[坐睡]着?了?|呢|看着|聊天|陪我)*[，,。\s]*$/;
const QUARREL = /吵|闹|冷战|分手|打架|离婚|分居|生气|说|聊|聚|见面|学/;
/** "我感冒了能抱孩子吗", "会传给老公吗". */
const IS_TOUCHED = /(?:[能以]抱着?|亲|传染?给|传染|被)(?:我|我们?家)?$/;
const GETS = /把我传|(?:给|让|劝|叫|请|约|逼|催|喊|送|陪|带|劝)我(?!们?家?的?KIN)/;

/** Bringing up a child is about the child, whoever else is named: "外公外婆太宠", "爷爷去世了，怎么跟孩子说". */
export const BRINGS_UP = new RegExp(
  [
    `(?:怎么|如何|要不要|该不该)(?:告诉(?:${CHILD}|老大)|[跟和对向](?:${CHILD}|老大)[^，。]{0,3}[说讲解])`,
    '(?:太|老是?|总是?|很|特别)(?:宠|惯|溺爱)(?!我|老婆|老公|猫|狗)',
    '几岁[^，。]{0,6}分(?:开(?:洗|睡)|床|房)',
  ].join('|'),
);
/** What only parents and pupils speak of. */
const OF_SCHOOL =
  /同桌|全班|(?<!上)班里|班上有|班主任|家长会|幼儿园|[上读]小学|[一二三四五六]年级|小学生|(?<!＿)写作业|作业写|老师说[他她]|上课(?:走神|坐不|说话)|换牙|体育课|军训|复课|学校[要让]|小胖[子墩]/;

const withKin = (pattern: RegExp) => new RegExp(pattern.source.replaceAll('KIN', KIN));
/** Whatever brought it about, it is the writer who has it: "孩子吵得我头疼". */
const FEELS_MYSELF = withKin(
  /(?<![跟和对向])我(?!们?家?的?KIN)[^，。我]{0,5}(?:[疼痛痒晕酸麻胀累闷烦]|难受|难过|睡不[着好]|失眠|崩溃|想哭|血压)[^，。吗么]{0,2}[，,。]?$/,
);
/** "我" as who eats or does, not as in "我妈", "我想问一下", "我该怎么办" or "我能带花生糖去吗". */
const MYSELF = withKin(
  /(?:我|本人|自己)(?!(?:们?家?里?的?|们)KIN|(?:想|要|来|先)?(?:请教|咨询|了解|问)|家|不知道|听说|担心|怕|(?:[刚先都就也]|已经|昨天|今天)*(?:该|要|能|可以)?(?:怎么(?:照顾|帮|办|做)|做(?:点|些)?什么|给(?!自己)|量[了的]|觉得|发现)|(?:能|可以|想|要|就)*(?:带(?!着?我)|送|买)[^，。]{1,6}(?:去|过去|可以|行|好|吗))/,
);
const GETS_MYSELF = withKin(GETS);

/** Whether it comes from the asker is asked of whoever has it: "是不是我吃了海鲜". */
const MAY_BE_MY_DOING = /(?:是不是|会不会是?|难道是?)(?:因为)?我(?!也)/;
/** Said after a child was spoken of, this is its mother's. */
const OF_MOTHERS = /喂奶|奶水|乳[头房腺]|[胀涨堵下回]奶|奶[胀涨结]|月经|恶露|产后|侧切|刀口/;
/** "我妈也有", "我爸得过": what runs in the family of whoever speaks of themselves. */
const RUNS_IN_FAMILY = /^(?:年轻时|以前|当年)?(?:也(?:有|是|得|这样)|[有得]过)/;

const IS_INHERITED = /遗传|倒是|都没这么?|[知晓]道了|不同意/;
/** Whoever speaks of themselves has a child to look after: "晚上要给娃洗澡，能沾水不". */
const TENDED = new RegExp(
  `给${CHILD}(?:洗|做饭|喂奶|换尿)|[接送]${CHILD}|${CHILD}(?:都|全)?是?我(?:一个人)?[管带]|${SEVERAL}${CHILD}(?=，|$)|${CHILD}(?:咋办|也吃了|刚[^，。]{1,4}月|会不会太大)|(?:对|伤着?|影响到?)(?:肚子里的?)?${CHILD}`,
);
/** Whoever is expecting speaks of themselves, and then of the one on its way. */
const EXPECTS = /^(?:我|刚|已经|现在)*(?:怀孕|怀了|怀上|怀着|孕[早中晚]期)(?!后)/;

const OWNER = withKin(/^的?KIN/);
const HAS_MEDICINE = /^的[^，。]{0,4}药/;

/** No 他 of "其他", "吉他", "他汀" and the like. */
const PRONOUN = /(?:她|(?<![其吉维伐孢氟])他(?!汀|克莫司|莫昔芬|达拉非|巴唑))们?/;

/** Everybody but the asker who was spoken of, the latest first. */
const spokenOf = ({ others, aside = [] }: Meant = ASKER): readonly (readonly Kin[])[] =>
  others.length ? [others, ...aside.filter((kin) => kin.join() !== others.join())] : aside;

/** Whom 他 or 她 means: the last one whom people call so. Who speaks to the app may find either written. */
function calledIn(clause: string, before: Meant | undefined): readonly Kin[] | undefined {
  const [pronoun] = PRONOUN.exec(clause) ?? [];
  const spoken = pronoun ? spokenOf(before) : [];
  // "我妈在透析", "我爸痛风", and then "他们能吃香蕉吗"
  if (pronoun?.endsWith('们') && spoken[0]?.length === 1) return [...new Set(spoken.flat())];
  return spoken.find((kin) => kin.some((one) => maybeCalled(one, pronoun!))) ?? spoken[0];
}

type Subject = Meant | undefined;

/** "他爸非要喂" and "她同学也有" speak of whoever 他 and 她 are, and "他妹妹九个月" of another child. */
const OF_THEIRS = withKin(
  /(?:她|(?<![其吉维伐孢氟])他)们?家?的?(?!妹|弟|姐|哥|孩|娃|儿|女(?!朋)|孙|闺|宝|小)KIN/g,
);

/** Where somebody else is spoken of, "我问的是", "我说了不听" and "我还得上班" are still about them. */
const TURNS_TO_ME = withKin(
  new RegExp(
    '(?<![给让帮替])我(?!们?家?的?KIN|就?是?想?(?:问|说|知道))(?:' +
      [
        '自己|没有|也(?!快|要|想|都|不知)|呢',
        '[^，。他她]{0,5}(?:血[糖压脂]|胃|腿|腰|头(?!一|次|回)|眼|牙|鼻|喉咙|嗓|痰|咳|发烧|感冒|耳|舌|嘴|皮肤|指甲|屁股|手(?!里|头|机)|脚|肚子|嗓子|背|脸|身上|胸|膝盖|肩|脖子|例假|月经|洗澡|睡不)',
        '[^，。他她]{0,4}(?:能|可以|可不可以|该不该|要不要|用不用|适合)(?!.{0,2}(?:给|让|帮|喂|陪|带|替|叫))[^，。他她]*[吃喝用打抹练做查传]',
        '(?:今年|现在|都|快)*[\\d一二三四五六七八九十]{2,3}岁',
        '(?:是|有|得了|怀孕|在备孕|正?在?喂奶|在吃)(?!怕|担心)',
      ].join('|') +
      ')',
  ),
);

/** Whoever is worn out by a child asks for the child: "宝宝一晚醒五次，我快崩溃了". */
const IS_WORN_OUT =
  /^我?(?:都|真|快|要|也|已经)*(?:崩溃|急死|愁死|烦死|累死|疯|被[^，。]*[疯垮])[^，。]{0,3}[，,。！!]*$/;

/** What only a small child has or does, where nobody is named. */
const OF_CHILD =
  /乳牙|换牙|出牙|长牙(?!龈)|拍嗝|奶瓶|辅食|尿不湿|纸尿裤|(?:^|[，。])(?:我?家里?|才|刚|都)*(?:[一两二三四五六七八九1-9]|1[0-2]|十[一二]?)(?:周?岁半?|个半?月)(?:了|多|大|的)*(?![^，。]{0,4}(?:时|那年|开始|起|前|没来|以后))(?=[，。]?$|[^，。]{0,6}(?:男孩|女孩|半夜|夜里|晚上|发烧|咳|吐|拉|哭|不肯|不吃|不睡|老|一晚))/;

const CHILD_MEANT: Meant = { self: false, others: ['孩子'] };

/** Of a child these are its brothers, sisters and friends. */
const isOfTheirAge = (kin: Kin) => ['哥哥', '弟弟', '姐姐', '妹妹', '别人'].includes(kin);
/** What a grown-up has, and not what they do to the child. */
const HAS_SOMETHING =
  /[疼痛咳烧晕病癌胖瘦麻肿痒喘抖]|血[压糖脂]|尿酸|痛风|睡不|失眠|发烧|感冒|便秘|摔[了倒]|[\d七八九六五]十?[\d多几]?岁|住院|手术|体检|查出|糊涂|没劲|难受|吃(?:着|的)[^，。]{0,4}药|也(?:是|有|这)(?!说)/;
const SIBLING = /[他她]?(?:哥|弟|姐|妹)/;

function subjectOf(told: string, before: Subject): Subject {
  const clause = before?.others.length ? told.replace(OF_THEIRS, (word) => '＿'.repeat(word.length)) : told;
  const isMine = (before?.others.length ? TURNS_TO_ME : MYSELF).test(clause);
  if (BRINGS_UP.test(clause)) return CHILD_MEANT;
  const isOfChild = !!before?.others.some(isChildKin);
  if (isOfChild && IS_WORN_OUT.test(clause)) return before;
  const mentions = mentionsIn(clause);
  if (isOfChild && mentions.length && !mentions.some(({ kin }) => kin.some(isChildKin))) {
    if (mentions.every(({ kin }) => kin.every(isOfTheirAge)))
      return SIBLING.test(clause) ? CHILD_MEANT : before;
    // "婆婆让抱出去晒太阳"
    if (!HAS_SOMETHING.test(clause)) return before;
  }
  const roles = mentions.map(({ kin, index, end }) => {
    const [left, right] = [clause.slice(0, index), clause.slice(end)];
    // "孩子的奶奶", "请朋友吃饭", "妈妈的安眠药我能吃吗".
    const isOwner = OWNER.test(right) || (HAS_MEDICINE.test(right) && isMine);
    if (isOwner || /请$/.test(left)) return undefined;
    const isGrown = kin.some(isChildKin) && (VISITED.test(left) || COMES_ALONG.test(right));
    if (IS_TOUCHED.test(left) || isGrown) return undefined;
    if (BESIDE.test(left)) return QUARREL.test(right) ? undefined : { kin, isBeside: true };
    if (RECEIVES.test(left)) return { kin, isBeside: false };
    if (RIDES.test(right) || (CARRIED.test(left) && !HAS_SOMETHING.test(right)))
      return { kin, isBeside: true };
    const isOfSelf = !!before?.self && !before.others.length;
    if (isOfSelf && kin.some(isChildKin) && TENDED.test(clause)) return undefined;
    const isHistory = isOfSelf && (RUNS_IN_FAMILY.test(right) || IS_INHERITED.test(clause));
    return isHistory || GIVES.test(right) || tellsOfOthers(right, kin) ? undefined : { kin, isBeside: false };
  });
  const meant = roles.flatMap((role) => role ?? []);
  const others = [...new Set(meant.flatMap(({ kin }) => kin))];
  const called = calledIn(clause, before);
  if (before?.others.length && MAY_BE_MY_DOING.test(clause)) return before;
  if (GETS_MYSELF.test(clause) || FEELS_MYSELF.test(clause)) return { self: true, others: [] };
  if (!isMine && OF_SCHOOL.test(clause) && others.every((kin) => kin === '别人')) return CHILD_MEANT;
  if (!isMine && !mentions.length && !before?.others.length && OF_CHILD.test(clause)) return CHILD_MEANT;
  if (!before && !mentions.length && EXPECTS.test(clause)) return ASKER;
  if (others.length) return { self: meant.some(({ isBeside }) => isBeside) || isMine, others };
  if (called) return { self: false, others: called };
  if (isMine) return { self: true, others: [] };
  return mentions.length && !before ? { self: true, others: [] } : before;
}

export type Clause = Meant & {
  text: string;
  /** Nobody was named so far: it is about whoever was spoken of before, or else about the asker. */
  isOpen?: true;
};

/** From here on it is surer than what the words around them say. */
const SURELY = 0.6;
/** In signs: whoever tells a story may mean several. */
const LONGEST = 40;

/** Of whom the first sentence of a talk is, where others who said the like have meant nobody that `clauses` speak of. */
function otherwiseMeant(masked: string, clauses: readonly Clause[]): Meant | undefined {
  const [first] = mentionsIn(masked);
  if (!first || masked.length > LONGEST) return undefined;
  const { mine, theirs, dueToMe } = whoseBody(masked);
  if (mine >= SURELY && !clauses.at(-1)?.self) return ASKER;
  const isTheirs = theirs + dueToMe >= SURELY && !clauses.some(({ others }) => others.length > 0);
  return isTheirs ? { self: false, others: first.kin } : undefined;
}

/** Each part of a text with whom it is about; who was named last is meant until somebody else is. */
export function clausesOf(text: string, before?: Meant): Clause[] {
  let subject: Subject = before?.others.some(isChildKin) && OF_MOTHERS.test(text) ? ASKER : before;
  let end = 0;
  const masked = text.replace(NOBODY, (word) => '＿'.repeat(word.length));
  const clauses = masked.split(ENDS).map((part): Clause => {
    const aside = spokenOf(subject);
    subject = subjectOf(part, subject);
    if (subject && aside.length) subject = { ...subject, aside };
    return {
      text: text.slice(end, (end += part.length)),
      ...(subject ?? { ...ASKER, isOpen: true as const }),
    };
  });
  const meant = before ? undefined : otherwiseMeant(masked, clauses);
  return meant ? clauses.map((clause) => ({ text: clause.text, ...meant })) : clauses;
}

const POLITE = /^(?:谢谢|多谢|急|在线等|求助|请问|你好|您好|大夫|医生)*[，。！!？?\s]*$/;

/** "我对虾过敏，女儿没有" is about who has it. */
const HAS_NOTHING = /^[^，。]{1,6}(?:没有|没事|不过敏|都好)[了的呢，。！!\s]*$/;

/** Whom a text is about, as far as it or what was said before names anybody. */
export function whoIsNamed(text: string, before?: Meant): Meant | undefined {
  const clauses = clausesOf(text, before).filter((clause) => !POLITE.test(clause.text));
  const last = clauses.findLast(({ text: told }) => !HAS_NOTHING.test(told)) ?? clauses.at(-1);
  if (!last || clauses.every(({ isOpen }) => isOpen)) return before;
  // "我在喂奶，宝宝湿疹，能吃海鲜吗" may be about both, "我怀孕了，儿子发烧怎么办" is about him.
  const isOpenToBoth = last.others.length > 0 && !mentionsIn(last.text).length;
  const self = last.self || (isOpenToBoth && clauses.some((clause) => clause.self && /我/.test(clause.text)));
  return { ...(last.aside && { aside: last.aside }), self, others: last.others };
}

/** Whom a question is about. `before` is who was spoken of last: "能吃虾吗" is about them until "我" or another is named. */
export const whoIsMeant = (question: string, before?: Meant): Meant => whoIsNamed(question, before) ?? ASKER;

/** Whether two texts are about the same people, or one of them about both. */
export const isSame = (one: Meant, other: Meant): boolean =>
  (one.self && other.self) ||
  one.others.some((kin) => other.others.some((called) => isKin(kin, called) || isKin(called, kin)));
