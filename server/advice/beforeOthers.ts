/** What people keep to themselves: whoever sits beside them in a car hears neither its name nor what only it could mean. */
type Secret = {
  /** How people and records call it. */
  ill: string;
  /** What only they take. */
  takes?: string;
  /** What would tell it in other words. */
  tells: string;
  /** What may be left out of a condition that holds for them. */
  holds?: string;
  /** Whoever has said so before them has told enough. */
  openly?: string;
};

const SECRETS: readonly Secret[] = [
  {
    ill: '艾滋病?|HIV(?:感染|阳性|携带)?|获得性免疫缺陷',
    takes:
      '依非韦伦|奈韦拉平|艾诺韦林|[多拉比卡]替拉韦|拉米夫定|替诺福韦|齐多夫定|恩曲他滨|阿巴卡韦|利匹韦林|阿扎那韦|达芦那韦|洛匹那韦|利托那韦|考比司他|克力芝|比克恩丙诺|艾考恩丙替',
    tells: 'CD4|病毒|耐药|传给|传染|传人|疾控|转阴|免疫|戴套|不戴|犯法',
  },
  {
    ill: '[甲乙丙丁戊]肝|[乙丙]型肝炎|[大小]三阳|肝炎|肝硬化|肝癌',
    takes:
      '恩替卡韦|艾米替诺福韦|丙酚替诺福韦|替诺福韦|阿德福韦|拉米夫定|替比夫定|干扰素|韦立得|博路定|索磷布韦|维帕他韦',
    tells: '病毒|传给|传染|传人|两对半|甲胎|DNA|耐药',
  },
  {
    ill: '抑郁(?:症|障碍)?|焦虑(?:症|障碍)?|惊恐(?:症|障碍|发作)?|双相(?:情感)?(?:障碍)?|双向情感(?:障碍)?|躁[郁狂]症?|精神(?:分裂|病|障碍)症?|强迫症|厌食症|暴食症|贪食症|创伤后应激(?:障碍)?|人格障碍|妄想症?',
    takes:
      '舍曲林|左洛复|艾?司?西酞普兰|来士普|氟西汀|百[忧优]解|帕罗西汀|赛乐特|氟伏沙明|文拉法辛|度洛西汀|米氮平|安非他酮|伏硫西汀|阿戈美拉汀|曲唑酮|丁螺环酮|坦度螺酮|黛力新|碳酸锂|氯氮平|奥氮平|喹硫平|利培酮|帕利哌酮|阿立哌唑|齐拉西酮|氨磺必利|鲁拉西酮|氟哌啶醇|[阿艾劳氯]\\S?[唑硝普]\\S?[仑泮]|奥沙西泮|地西泮|丙戊酸镁',
    tells: '精神(?!好|头|很|不)|心理|高兴不起来|犯病|复发|幻[听觉]',
    openly: '想死|不想活|活着没|自杀|轻生|伤害?自己|抑郁|焦虑',
  },
  {
    ill: '梅毒|淋病|(?:尖锐)?湿疣|(?:生殖器|私处)疱疹|衣原体|性病|HPV|软下疳|阴虱|滴虫',
    takes: '苄星青霉素|长效青霉素|咪喹莫特|鬼臼毒素',
    tells: '同房|性生活|伴侣|对象|戴套|传给|传染|传人|私处|下面',
  },
  {
    ill: '阳痿|早泄|勃起(?:功能)?障碍|不举|不[孕育]症?|试管|流产|人流',
    takes: '西地那非|他达拉非|伐地那非|达泊西汀|万艾可|希爱力|艾力达|伟哥|金戈',
    tells: '同房|性生活|壮阳|生殖|移植|取卵|胚胎|精子',
  },
  {
    ill: '吸毒|戒毒|毒瘾|酒瘾|酒精(?:依赖|成瘾)|酗酒|戒酒',
    takes: '美沙酮|丁丙诺啡|纳曲酮|双硫仑',
    tells: '毒|瘾|戒断|复吸|复饮',
  },
  {
    ill: '癫痫|羊[癫角羔]疯|羊角风|羊痫风',
    takes:
      '左乙拉西坦|开浦兰|拉考沙胺|吡仑帕奈|丙戊酸钠?|德巴金|拉莫三嗪|卡马西平|奥卡西平|苯妥英钠?|托吡酯|苯巴比妥|氯巴占',
    tells: '发作|抽(?!血|烟|查|空)|犯病|羊',
  },
  { ill: '肺?结核', takes: '异烟肼|利福平|乙胺丁醇|吡嗪酰胺', tells: '传给|传染|传人|痰|口罩|结核' },
  {
    ill: '[一-龥]?[一-龥]癌|肿瘤|白血病|淋巴瘤|骨髓瘤',
    takes: '化疗|放疗|他莫昔芬|[来阿]曲唑|卡培他滨|替吉奥|[吉奥伊]\\S{0,2}替尼',
    tells: '癌|瘤|化疗|放疗|转移|复发|粒细胞|白细胞|升白|(?:免疫|抵抗)力',
  },
  { ill: '器官移植|[肝肾心肺]移植|免疫力低|抵抗力低', tells: '(?:免疫|抵抗)力|移植|抗排异|排异' },
  {
    holds: '(?:刚|已经)?怀孕?(?:了|着)?(?:又|时|期间|的时候)|孕期|满[^，。；]{1,3}周(?:后|的)?',
    ill: '怀孕|孕[早中晚]?期|怀着(?:孩子|宝宝)|怀上|怀了|孕',
    tells: '胎|孕|孩子|宝宝|头三个月|[十\\d]周(?!岁)|产检',
  },
];

/** Where only they go. */
const THEIRS = '(?:感染|肝病|传染病?|精神|心理|皮肤性病|性病|妇?产|生殖|男|肿瘤|化疗|癫痫)科';

/** What is as clear without its name, in this order. */
const IN_OTHER_WORDS: readonly (readonly [RegExp, string])[] = [
  [/血锂/g, '血里的药量'],
  [/抗(?:病毒|抑郁|焦虑|精神病|癫痫|结核|排异|癌)药|(?:碳酸)?锂(?!电)/g, '药'],
  [/(?:CD4[^，。；\d]{0,4})?(?:低于|不到) ?[12]00 ?/g, '查血不好'],
  [/CD4[^，。；]{0,10}?(?:以上|(?<=CD4 ?)高)/g, '查血好'],
];
const PLACES: readonly (readonly [RegExp, string])[] = [
  [new RegExp(`(?<=[问看]|联系|告诉)${THEIRS}(?:医生)?|${THEIRS}的?医生`, 'g'), '医生'],
  [new RegExp(THEIRS, 'g'), '医院'],
];
const inWords = (text: string, words: typeof PLACES): string =>
  words.reduce((now, [named, other]) => now.replace(named, other), text);

const REASON_ELSEWHERE = '原因在手机上问我。';
const ASK_ELSEWHERE = '这个停好车在手机上问我；越来越难受，就先去医院。';

/** What is so far said of somebody by name: "照「乙肝」这一条". */
const withoutGrounds = (text: string): string =>
  text
    .replace(/照(?:「[^」]+」)+(?:这一条)?/g, '照你说过的')
    .replace(/要是(?:「[^」]+」)+还没好/g, '要是你说过的还没好')
    .replace(/有(?:「[^」]+」)+(?=，|也一样)/g, '照你说过的')
    .replace(/对上(?:「[^」]+」)+/g, '对上你在用的药和你的情况')
    .replace(/(?<!」)(?:「[^「」]+」)+(?:等几样)?(?=我不认得)/g, '你说过的病和药，有几样');

type Known = {
  /** What everybody there has heard. */
  said: string;
  /** What they have and take, as their archive tells it. */
  has: string;
  /** Whoever needs help now is told all that helps: which medicine to stop, and where to go. */
  isUrgent?: boolean;
};

const isAny = (words: readonly (string | undefined)[], text: string) =>
  new RegExp(words.filter(Boolean).join('|')).test(text);

/** Of a sentence or more what may be said before others, if anything: what somebody has is theirs to tell. */
export const withoutSecrets = (text: string, { said, has, isUrgent }: Known): string =>
  SECRETS.filter(
    ({ ill, takes, openly }) => isAny([ill, takes], has) && !isAny([ill, takes, openly], said),
  ).reduce((now, secret) => without(secret, now, { has, isUrgent }), withoutGrounds(text));

/** A whole answer in the same way: what to do stays, and why is asked elsewhere. */
export function beforeOthers(text: string, known: Known): string {
  const [spoken, ...rest] = text.split('\n\n');
  const left = withoutSecrets(spoken, known);
  const isWhole = known.isUrgent || left === withoutGrounds(spoken);
  const first = isWhole ? left : left ? left + REASON_ELSEWHERE : ASK_ELSEWHERE;
  // When to call for help is said from there, too.
  return [first, ...rest.map((one) => withoutSecrets(one, known)).filter(Boolean)].join('\n\n');
}

function without(secret: Secret, text: string, { has, isUrgent }: Omit<Known, 'said'>): string {
  const { ill, takes = '$^', tells, holds = '$^' } = secret;
  const all = (words: string) => new RegExp(words, 'g');
  const unnamed = text.replace(all(`(?<=有|得过?了?)(?:${ill})`), '什么病');
  if (isUrgent)
    return unnamed
      .replace(all(`(?<=说)“[^”]*(?:${ill}|${takes})[^”]*”`), '清有什么病、在用什么药')
      .replace(all(`(?:${ill})(?:、(?:${ill}))*`), '这个病');
  // Which of several has to be stopped at once is said by its name.
  const medicines = all(
    `(?:${takes})(?:(?:、|和|或)(?:${takes}))*(?:这类)?(?!(?:、|和|或|这|都|也)?(?:${takes}|先停|马上停|类))`,
  );
  const isTheirs = (named: string) => named.split(/[、和或]|这类/).some((one) => one && has.includes(one));
  const gives = new RegExp(`${ill}|${tells}`);
  return inWords(inWords(unnamed, IN_OTHER_WORDS), PLACES)
    .replace(medicines, (named) => (isTheirs(named) ? '你在吃的药' : '某些药'))
    .replace(all(`${holds}|(?:正?在|做着?)(?:${gives.source})的(?=[^，。；]{2})`), '')
    .split(/(?<=[。；])/)
    .map((sentence) => upTo(gives, sentence))
    .join('')
    .replace(/；$/, '。');
}

const BEGINS = /^照你说过的，/;
const GOES = /^.*?(?:[今明]天|今明两天|现在|马上|这[几两]天|这周)(?:就|先)?去/;
const IS_ORDER = /^(?:也|就|先|再)*(?:马上|现在|今天|当天|[明这][天周两几]|别|停|下一?[顿次]|打 ?1)/;

/**
 * What follows on a clause that is not said may mean something else without it. What to stop and where to go is said all the
 * same, as long as it is said when.
 */
function upTo(gives: RegExp, sentence: string): string {
  const [begins = ''] = BEGINS.exec(sentence) ?? [];
  const clauses = sentence.slice(begins.length).split(/(?<=[，：])/);
  const at = clauses.findIndex((clause) => gives.test(clause));
  if (at < 0) return sentence;
  const [goes] = GOES.exec(clauses[at]) ?? [];
  const orders = clauses.slice(at + 1).filter((clause) => IS_ORDER.test(clause) && !gives.test(clause));
  const left = [
    ...clauses.slice(0, at),
    ...(goes && !gives.test(goes) ? [`${goes}医院，`] : []),
    ...(at > 0 ? orders : []),
  ].join('');
  return left && begins + left.replace(/[，：。；]?$/, sentence.at(-1)!);
}
