import { alarmIn } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { whoIsMeant } from '../../../person/whoIsMeant';
import { SIGNS } from '../../../urgency/allSigns';
import { saidOf } from '../../../urgency/sign';
import type { Question } from '../answer';
import { crashIn, HAS_STOPPED, isAtWheel, STEADILY } from '../drivingAnswer';
import { AFTER_BIRTH } from './afterBirth';
import { CALL } from './untilHelp';

/** What goes on step by step until help is there: each has words of its own, the first that fits. */
type Steps = readonly (readonly [told: RegExp, says: string])[];

const IS_NOT_NOW =
  /个月|[周年]前|月子|上次|上个?[周月]|以前|去年|好几年|后遗症|怕|万一|如果|要是|梦|新闻|视频|电影/;
const IS_LATELY = /昨|前天|[一两二三四五\d]天前|第[二三]天/;
const HELP_IS_THERE = /(?:在|到了?)(?:医院|急诊|产房)|(?:120|救护车|医生|警察)[^，。]{0,3}(?:来了|到了)/;
/** In sentences. */
const REMEMBERED = 8;

const GIVES_BIRTH =
  /(?:要|快|在)生(?:孩子|宝宝|娃|在|了)(?!气|病|锈|根)|羊水[^，。]{0,3}[破流]|流羊水|破水|宫缩|临产|(?:在|要)分娩|(?:孕|怀)[^，。]{0,4}(?:3[4-9]|4[0-2])周[^。]*(?:阵|疼|紧)|(?:孩子|宝宝|娃)的?头[^，。]{0,4}(?:出来|看见|露)|头出来了[^。]*肩|生在[^，。]{0,5}(?:车|路|家里|厕所|地上)|(?:老婆|媳妇|她)(?:刚|已经)?生了/;

const OUT = '(?:都|也|已经|就|先|全|快)*(?:生|露|掉|滑|伸)?(?:出来|下来)';
const PUSHES = `${CALL}，开免提，别再赶路。让她侧躺，脱掉裤子，下面垫衣服。看见头就用手轻轻托住，别拉；疼时让她哈气，别猛使劲。`;
const IS_BORN = new RegExp(
  `(?:孩子|宝宝|娃|身子|人)${OUT}了|生(?:出来|下来|完)了?|生在|(?:^|[，。])(?:她|老婆|媳妇|孩子)?(?:已经|刚)?生了|胎盘|[不没]哭`,
);
const ONCE_BORN: Steps = [
  [
    /(?:不|没|没有)(?:会)?(?:哭|喘气?|呼吸|声音|动静|反应)|(?:孩子|宝宝|娃|脸|身上)[^，。]{0,4}发?[紫青白]/,
    `${CALL}，开免提。先擦干，使劲搓后背、弹脚心。半分钟还不喘：放平，头摆正，嘴包住他的口鼻，轻轻吹五口；还没动静，两根手指按胸口三下、吹一口，一直做。`,
  ],
  [
    /血[^，。]{0,6}(?:止不|一直|不停|好多|很多|太多|涌|哗)|(?:好多|很多|一直)[^，。]{0,3}血|大出血/,
    `${CALL}，说生孩子大出血。${AFTER_BIRTH.meanwhile}`,
  ],
  [
    /胎盘/,
    '别拉脐带，胎盘多半半小时里自己下来，装进袋子带去医院。下来后在她肚脐下面揉到发硬；血一直流、人发白，让她躺平，马上打 120。',
  ],
  [/哭了|会哭|哭得/, '会哭就好。擦干贴在妈妈胸口，一起盖暖，头也盖上。脐带别剪别拉；还没打 120，现在就打。'],
  [
    /^(?:我)?(?:老婆|媳妇|她)(?:刚|已经)?生了[。！]*$/,
    '生在路上或家里，马上打 120：擦干孩子，贴妈妈胸口盖好，脐带别剪别拉。在医院生的，恭喜你们。',
  ],
];
const UNTIL_BORN: Steps = [
  [
    /(?:肩|头|身子)[^，。]{0,5}(?:卡|出不来)|(?:卡住|出不来)了?$/,
    `${CALL}，开免提。别拉头。让她仰躺，两腿抱紧贴到肚子上，再使劲；一分钟还不出来，就翻身跪趴着使劲。`,
  ],
  [new RegExp(`脐带${OUT}`), saidOf(SIGNS['脐带掉出来或马上要生了 · 怀孕'])],
  [
    new RegExp(`(?:脚|屁股|腿)${OUT}`),
    `${CALL}，说脚或屁股先出来。别拉，也别往里推：让她使劲，身子自己出来，手在下面托稳。`,
  ],
  [
    new RegExp(`头${OUT}`),
    `${CALL}，开免提。托着孩子的头，别拉别扭；脐带绕着脖子，就松松地从头上褪下来。下一阵疼让她使劲，身子滑得快，双手接稳。`,
  ],
  [IS_BORN, saidOf(SIGNS['孩子已经生在家里或路上 · 刚生完'])],
  [
    /[看见露][^，。]{0,5}头|(?:想|要|憋不住|忍不住)[^，。尿]{0,3}(?:用力|使劲|大便|拉)|憋不住(?!尿)|来不及/,
    PUSHES,
  ],
];
/** Whoever drives her gets there, as long as there is time. */
const STILL_TIME = `${STEADILY}去最近的产科急诊。她想使劲、憋不住，或看见孩子的头，就停到路边打 120，别再赶路。`;
const DRIVES_HERSELF =
  '先靠边停车，打开双闪，现在就打 120，说要生了、在哪条路上。别自己开去医院：侧着靠好，疼时慢慢哈气。';
const IN_LABOUR = /(?<!快)要生|宫缩|临产/;
const IS_AHEAD = /礼|买|准备|待产包|吃什么|多久|几天|下个?[周月]|快要生/;

/** On foot it is a bruise. */
const HITS_SOMEBODY =
  /撞(?:到|了|伤|倒|着)了?(?:一?个|一?位|一?辆|一?只)?(?:人|行人|路人|老|小?孩|骑|电动车|电瓶车|自行车|摩托|狗|猫)/;

const MARK_AND_REPORT =
  '后面放警示牌：一般路上 50 米外，高速上 150 米外，放完人都站到护栏外面。拍下两辆车、车牌和路面，打 110 报警。今明两天头疼、脖子疼、肚子疼、犯困，去急诊。';
const CRASH: Steps = [
  [
    /卡[住在]|夹[住在]|压[住在]|出不来/,
    `${CALL}，说有人卡在车里。熄火，别硬拽，扶住他的头别让他转脖子，陪他说话。冒烟着火，才马上拖出来。`,
  ],
  [/血(?![压糖脂])/, `${CALL}。用干净的布使劲按住出血的地方，别松手看；扎进去的别拔，人别挪动。`],
  [
    /(?:胸|肚子|腹|肋)[^，。]{0,6}(?:[疼痛闷胀硬]|顶|撞|勒)|[顶撞勒][^，。]{0,4}(?:胸|肚子|腹|肋)/,
    `${CALL}：撞到胸口或肚子，里面可能伤了。坐着或躺着别动，别吃喝，也别吃止疼药。`,
  ],
  [
    /(?:手|脚|腿|胳膊|骨头?|身子)[^，。]{0,4}(?:动不了|不能动|断|变形|弯|没知觉|麻)|动不了/,
    `${CALL}。照原样别动，也别掰正；冒烟着火，才挪出来。`,
  ],
  [
    /(?:脖子|颈|后背|腰|脊)[^，。]{0,4}(?:[疼痛僵酸]|难受)/,
    '先别转脖子，靠着头枕坐好。手脚发麻、没力，或脖子、后背正中间疼，马上打 120，等人来抬；只是发僵，今天也去急诊拍个片。',
  ],
  [
    /头(?!灯|盔|车)|[晕昏吐困懵]|记不/,
    '今天别再开车，坐着别动。昏过、吐、越来越困、头越来越疼、说不清话，或在吃抗凝药，马上打 120；都没有，今天也去急诊看一眼。',
  ],
  [/孕/, saidOf(SIGNS['怀孕摔了撞了肚子 · 怀孕'])],
  [
    /孩子|宝宝|娃|儿子|女儿/,
    '先叫他名字，看他喘气。叫得应，就留在安全座椅里别抱出来，看哪里流血、哪里疼；叫不醒、一直吐、脖子疼，马上打 120。都没有，今天也带去急诊看一眼。',
  ],
  [
    /(?:他|她|对方|人家)[^，。]{0,4}没事/,
    `别就这么走，打 110 报警，也劝他去医院查一查：撞伤常常晚一点才疼。${MARK_AND_REPORT}`,
  ],
  [/没(?:有)?人?受?伤|没事/, `人没事就好。${MARK_AND_REPORT}`],
  [/怎么办|怎么弄|怎么处理|然后呢|接下来|做什么|医院/, `有人受伤，先打 120。${MARK_AND_REPORT}`],
];
/** What shows a day later may bleed inside. */
const LATER: Steps = [
  [
    /头(?!灯|车)[^，。]{0,4}[疼痛晕]|[晕吐]|犯困|迷糊|记不/,
    '现在就去急诊查头部 CT：撞车后隔天才头晕、想吐，可能是脑子里在慢慢出血。别自己开车去；叫不醒、说不清话，马上打 120。',
  ],
  [
    /(?:肚子|胸|肋|腹)[^，。]{0,4}[疼痛胀闷硬]|喘/,
    '现在就去急诊：撞车后隔天才疼，可能是里面在出血。别自己开车去；脸白、站不稳，马上打 120。',
  ],
];
const JUST_CRASHED = [
  '先停车，打开双闪，能走的人都站到护栏外面。有人受伤就打 120，别挪动他；没人受伤，打 110 报警。',
  MARK_AND_REPORT,
].join('\n\n');

/** Whatever brought them about, these have the best help of their own. */
const FIRST: readonly EmergencyKind[] = [
  ...(['unconscious', 'seizure', 'stroke', 'breath', 'choking'] as const),
  ...(['burn', 'selfHarm', 'violence'] as const),
];

const stepIn = (steps: Steps, text: string) => steps.find(([told]) => told.test(text))?.[1];

/** What to do now of a birth or a crash that a talk began with: "头出来了", "脖子疼". */
export function underway(question: Question): string | undefined {
  const { text, earlier, person } = question;
  const said = [text, ...earlier.slice(0, REMEMBERED).map((one) => one.text)];
  if (IS_NOT_NOW.test(text) || said.some((one) => HELP_IS_THERE.test(one))) return undefined;
  const ofNow = said.filter((one) => !IS_NOT_NOW.test(one));
  if (ofNow.some((one) => GIVES_BIRTH.test(one) && !IS_LATELY.test(one))) return ofBirth(question, said);
  const hasCrashed = (one: string) => crashIn(one) || (HITS_SOMEBODY.test(one) && isAtWheel(question));
  const crash = ofNow.find(hasCrashed);
  if (!crash) return undefined;
  const alarm = alarmIn(text);
  if (alarm?.isSure && FIRST.includes(alarm.kind)) return undefined;
  if (IS_LATELY.test(crash)) return stepIn(LATER, text);
  const told = person.group === 'expecting' ? `${text}，怀孕` : text;
  return stepIn(CRASH, told) ?? (hasCrashed(text) ? JUST_CRASHED : undefined);
}

function ofBirth(question: Question, said: readonly string[]): string | undefined {
  const { text, heard = [] } = question;
  const isBorn = said.some((one) => IS_BORN.test(one));
  const step = (isBorn ? stepIn(ONCE_BORN, text) : undefined) ?? stepIn(UNTIL_BORN, text);
  if (step) return step;
  // Whoever was told to drive on had a reason to stop.
  const goesNoFurther = GIVES_BIRTH.test(text) || heard.at(-1)?.startsWith(STEADILY);
  if (HAS_STOPPED.test(text)) return goesNoFurther && /路|边|应急/.test(text) ? PUSHES : undefined;
  if (!isAtWheel(question) || !IN_LABOUR.test(text) || IS_AHEAD.test(text)) return undefined;
  return whoIsMeant(text).others.length ? STILL_TIME : DRIVES_HERSELF;
}
