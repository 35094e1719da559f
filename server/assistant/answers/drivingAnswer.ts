import { alarmIn, emergencyGoingOn } from '@/hearing/danger/alarmIn';
import { urgently, type Answer } from '../../advice/gate';
import { sendsForHelp } from '../../advice/sendsForHelp';
import { KIN, mentionsIn } from '../../person/kin';
import { clausesOf } from '../../person/whoIsMeant';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { saidOf } from '../../medicines/saidOfMedicine';
import type { Asked, Question } from './answer';

const DRIVES =
  /开着?(自己的)?车|驾车|驾驶|在?高速上|开了.{0,6}(小时(?!.{0,2}会)|公里)|(?:继续|接着)[开走]|上路了|(?<![药单方][^，。]{0,4})(?:已经|都|我)开(?:出来|出门|走|到[^，。]{1,6})了/;
/** "昨晚没睡好，我在开车" speaks of last night, and of a drive that goes on. */
const IS_PAST = /昨|前[天晚]|上周|上次|以前|那[次天]/;
const IS_TODAY = /今|现在|马上|待会|一会|等下|能(?!不能)/;
/** "晚上开车看不清" and "一开车就困" tell of every drive, not of this one. */
const IS_HABIT =
  /(?:晚上|夜里|白天|平时|经常|老是?|总是?|每[天次]|长时间|长途|一)[^，。]{0,3}开车|开车(?:[^，。]{0,3}就|久|时?老|时?总)/;
export const HAS_STOPPED =
  /(?<!没有?|还没|[快想等要就能别不]|怎么)(?:停好|停下(?:来)?了|停了?车了|停稳|靠边停?(?:好|下)?了|下车了|熄火了|停(?:[在到]了?)?[^，。能]{0,4}(?:路边|服务区|停车场|应急车道|加油站|楼下)|到家了(?!再)|回到家|开完车|(?<![睁打分离掰躲])不开了)|\b(?:i(?:'ve| have)? (?:parked|stopped|pulled over)|parked now)\b/i;

const CRASH =
  /气囊[^，。]{0,3}[弹爆开]|撞车(?![门窗顶])|车祸|追尾|翻车|车[^，。]{0,2}翻了|撞上了|撞(?:到|上|了)(?:护栏|隔离带|树|墙|电线杆|前车|前面的?车)|[刮剐]蹭|(?:车|把人|被).{0,4}撞了/;
/** Of others, and of a head that hit a shelf. */
const IS_OTHER_CRASH =
  /(?:前面|前方|对面|那边|看[到见]|[想怕]|差点|险些|不会)[^，。]{0,8}(?:车祸|追尾|撞|翻车|刮蹭)|^(?!.*(?:撞车(?![门窗顶])|车祸|追尾|翻车)).*(?:头撞|撞[^，。]{0,2}头)/;
export const crashIn = (said: string): boolean => CRASH.test(said) && !IS_OTHER_CRASH.test(said);

/** "老婆在副驾" is said by who drives. */
const SITS_BESIDE = new RegExp(
  `(?:^|[，。\\s]|我(?!们?家?的?${KIN})[^，。让叫把]{0,6})(?:现在|就|正)*[坐在]着?在?(?:副驾|后[排座])|坐车的|(?<![和跟带送接载陪拉]着?我?)(?:不是我|别人|老公|老婆|爸爸?|妈妈?|朋友|同事|司机|代驾)(?:在|来)?开(?:着|的)?车?`,
);

/** Whoever asks whether they may drive has not set out. */
const ASKS_TO_DRIVE =
  /(?:能不能|可不可以|(?<!不)能|可以|可否|敢|适合)(?!继续|接着)[^，。]{0,5}(?:开[^，。]{0,3}车|驾驶)|开车[^，。着]{0,2}(?:行|可以|要紧|没事|安全)[吗不]/;

const CLAUSES = /[，。！？；,\s]/;
const speaksOfDriving = (text: string) =>
  !SITS_BESIDE.test(text) &&
  text
    .split(CLAUSES)
    .some(
      (clause) =>
        DRIVES.test(clause) &&
        !ASKS_TO_DRIVE.test(clause) &&
        (!(IS_PAST.test(clause) || IS_HABIT.test(clause)) || IS_TODAY.test(clause)),
    );

type Speaking = Pick<Question, 'text' | 'isCall' | 'isInCar'> & { earlier: readonly Pick<Asked, 'text'>[] };

/**
 * Whether somebody is at the wheel, or about to be: what they said of it last counts. Whoever talks from a car drives until
 * they say that they don't.
 */
export function isAtWheel({ text, earlier, isCall, isInCar = false }: Speaking): boolean {
  // What was written lies there for days; a call is one drive.
  for (const said of [text, ...(isCall ? earlier.map((one) => one.text) : [])]) {
    if (HAS_STOPPED.test(said) || SITS_BESIDE.test(said) || crashIn(said)) return false;
    if (speaksOfDriving(said)) return true;
  }
  return isInCar;
}

/** Whether that is all they say. */
export const saysStopped = (text: string): boolean =>
  HAS_STOPPED.test(text) &&
  !text.replace(HAS_STOPPED, '').replace(/[我好嗯行已经把车了吧啦现在上，。！\s]/g, '');

type Unfit = {
  trouble: RegExp;
  /** Whoever drives and speaks of something else may only ask about it: this tells of now. */
  now: RegExp;
  says: string;
  /** For those who only ask whether they may. */
  before?: string;
  /** It is still there on the next day. */
  isLasting?: true;
  /** Who has such an illness hears this before what else goes with it. */
  whateverIll?: RegExp;
};

const DROWSY_MEDICINE =
  '(?:感冒|过敏|晕车|安眠|助眠|止咳|镇静|抗抑郁|止[痛疼])的?药|褪黑素|扑尔敏|苯海拉明|[西左]替利嗪|氯雷他定|开瑞坦|感冒(?:灵|胶囊|清)|感康|白加黑|泰诺|安定|唑仑|佐匹克隆|唑吡坦|曲马多';

/** Wine, and glasses of which nobody says that they held something else. */
const WINE =
  /(?<!没有?|不|别|戒)喝(?!.{0,6}无(?:酒精|醇)).{0,6}酒|酒后|藿香正气水|醉|喝(?:多|高|大)了|(?<!没有?)喝了?[^，。水茶奶]{0,5}[杯瓶](?![^，。能]{0,4}(?:水|茶|咖啡|奶|浆|汁|饮料|可乐|雪碧|汤|粥|药))/;

/** What nobody should drive with; the first that holds counts. */
const UNFIT_TO_DRIVE: readonly Unfit[] = [
  {
    trouble:
      /(?:想|要|干脆|不如).{0,8}(?:撞(?:上去|过去|[墙树桥]|护栏|死(?:算了|自己|得了))|[开冲][进下到].{0,4}[河江海湖崖])/,
    now: /./,
    whateverIll: /./,
    says: '先松油门，打开双闪，靠边停下，熄火。停好就拨 12356，那头有人专门听你说；没人接、怕忍不住，马上打 120。',
  },
  {
    trouble: /(?:要|快)(?:发作|犯病|抽过去|[晕昏](?:过去|倒))|(?:发作|抽)的?先兆|愣了?一?下?神|失去意识/,
    now: /./,
    whateverIll: /./,
    says: '现在就靠边停下，熄火，打开双闪。告诉旁边的人，松开领口，侧着靠；只有你一个人，就打 120。今天别再开车。',
  },
  {
    trouble: /(?:胸口?|心口|心脏|心前区).{0,5}(?:[疼痛闷紧压]|不舒服|难受)|[喘透]不[上过]来?气/,
    now: /./,
    says: '先靠边停车，打开双闪，现在就打 120，说清你在哪条路上。停好就坐着等，别自己开去医院。',
    before: '别开车，先坐下歇着。胸口压着疼、冒冷汗或喘不上气，现在就打 120，也别自己开去医院。',
  },
  {
    trouble: WINE,
    now: /喝(?:[了过多高大]|酒了)|醉了/,
    isLasting: true,
    whateverIll: /./,
    says: '别开车，已经上路就马上靠边停：喝了酒，一杯也不行，叫代驾或打车。睡一觉也未必散得完，第二天头还沉，就再等等。',
    before: '别开车：喝了酒，一杯也不行，叫代驾或打车。睡一觉也未必散得完，第二天头还沉，就再等等。',
  },
  {
    trouble: /安眠药|唑仑|西泮|佐匹克隆|唑吡坦|安定片?/,
    now: /(?:刚|才|我).{0,4}(?:吃|服)了.{0,8}(?:安眠药|唑仑|西泮|佐匹克隆|唑吡坦|安定)/,
    says: '就近停下，别再开：安眠药的劲八小时还没过。停好了叫人来开，今天别再碰车。',
    before:
      '别开：安眠药的劲到第二天上午还在，自己不觉得困，反应也慢。叫别人送；每天要开车，就请医生换一种。',
  },
  {
    trouble: new RegExp(DROWSY_MEDICINE),
    now: new RegExp(`(?:刚|才|我|^).{0,4}(?:吃|服)了.{0,8}(?:${DROWSY_MEDICINE})`),
    says: '觉得困，就近停下，别再开：感冒药、过敏药、晕车药和安眠药，很多都让人犯困。停好了看药盒，写着“嗜睡”或“不得驾驶”的，今天叫人来开。',
    before:
      '别开车：感冒药、过敏药、晕车药和安眠药，很多都让人犯困。药盒上没写“嗜睡”和“不得驾驶”，人也清醒，才能开。',
  },
  {
    trouble: /(?<!没[^，。]{0,4})[吃服][^，。]{0,8}药/,
    now: /$^/,
    says: '先看药盒：写着“嗜睡”或“不得驾驶”的，吃了就别开车。没写、人也不晕不困，就可以开。',
  },
  {
    trouble:
      /(?:蜂|虫子?|蜘蛛|蟑螂)[^，。蜇蛰叮咬眼]{0,8}(?:车|飞来飞去|身上)|车[里上][^，。蜇蛰叮咬]{0,8}(?:蜂|虫子?|蜘蛛|蟑螂)/,
    now: /./,
    says: '别用手赶，也别急刹：松油门，打开车窗，靠边停好，再打开车门让它自己出去。',
  },
  {
    trouble: /远光|[晃刺]眼|强光|逆光|(?:灯|太阳|光)[^，。]{0,4}晃/,
    now: /./,
    says: '别盯着光看：眼睛看右边的车道线，松油门，拉开车距。是太阳，就放下遮阳板；还看不清，就靠边停一会儿。',
  },
  {
    trouble: /差点[^，。]{0,4}(?:撞|翻|出事)|吓(?:死|坏|得|了一跳)/,
    now: /./,
    says: '先找地方停下，熄火。慢慢呼气，比吸气长一倍，做五次；手不抖、心不慌了，再开。',
  },
  {
    trouble:
      /(?<!(?:气|怕|冷|冻)得[^，。]{0,3})(?:手.{0,3}抖|发抖|哆嗦)|[冷虚]汗|低血糖|血糖[^，。\d]{0,4}[低掉]|饿得(?:慌|心慌|发[抖软慌])|饿.{0,8}[手腿]软/,
    now: /./,
    whateverIll: /糖尿病|血糖|胰岛素|降糖|格列/,
    says: '先靠边停车，打开双闪，马上吃几块糖，或喝半杯甜饮料，无糖的没用。十五分钟后还抖、还出汗，或人迷糊，就打 120；全好了再开。',
    before:
      '先别开车：手抖、出冷汗，先吃几块糖，坐下等十五分钟。全好了再开；还不对劲就叫人送，人迷糊马上打 120。',
  },
  {
    trouble:
      /头?[晕昏](?!车)|(?<!刹)(?:脚|腿|手)[^，。]{0,6}(?:没[劲力]|使不上|不听使唤)|发黑|看不清|眼[^，。]{0,5}(?:花(?!缭)|模糊|重影)|心慌|心悸|心跳|发麻|恶心|想吐|(?<![胃肚嗓腰背颈脖牙皮][^，。]{0,3}|心里.{0,3})(?:难受|不舒服)/,
    now: /./,
    says: '先减速，打开双闪，把车停到安全的地方，别再往前开。停下来还是不对劲，就打 120，说清你在哪条路上。',
    before:
      '先别开车，坐下歇着，要出门就叫人送。完全好了再开；走不稳、说不清话、一边没力气或看不清，马上打 120。',
  },
  {
    trouble: /发[高低]?烧|烧到?3[89]|高烧/,
    now: /(?:^|我|还|在|正)发[高低]?烧|我[^，。]{0,6}烧/,
    says: '就近停下，叫人来开：发着烧反应慢，自己觉不出来。停好了喝水、量体温；人迷糊、喘、脖子硬，打 120。',
    before: '别开车，叫人送：发着烧反应慢，自己觉不出来。',
  },
  {
    trouble:
      /通宵|熬(?:了|了?[一个整]*)夜|[一整昨][个天]?[晚夜][上里]?[^，。]{0,3}没(?:怎么)?(?:合眼|睡(?![好够着]))/,
    now: /./,
    whateverIll: /./,
    says: '别再开了，就近找地方停下：一夜没睡，和喝了酒一样危险。叫人来开，或先睡上几个小时。',
    before: '别开车：一夜没睡，和喝了酒一样危险。打车去，或先睡上几个小时。',
  },
  {
    trouble:
      /困(?![难惑扰境])|睡着(?!了)|(?:我|差点|刚才?|险些)[^，。]{0,6}睡着|瞌睡|打.{0,2}盹|迷糊|昏沉|眼皮(?![^，。]{0,2}[跳抽])|睁不开|走神|疲劳|(?<!积)累(?![积计])|(?<!缺)乏/,
    now: /./,
    whateverIll: /./,
    says: '别再开了，就近找服务区或停车场停下，睡二十分钟，醒来走几步再上路。开窗、听歌、喝咖啡，都顶不住真的困。',
    before: '别开车，先睡二十分钟，醒透了再走；等不及就换人开，或坐车去。',
  },
  {
    trouble: /没睡[好够着]/,
    now: /$^/,
    says: '困了就别硬撑，就近停下，睡二十分钟再上路。',
    before: '困就别开车，先睡二十分钟，醒透了再走；头晕、眼皮重，就换人开。',
  },
  {
    trouble: /散瞳|散了瞳/,
    now: /./,
    says: '散瞳以后四到六小时怕光、看不清近处：就近停下，叫人来开。',
    before: '散瞳以后四到六小时怕光、看不清近处，别开车，叫人送。',
  },
  {
    trouble:
      /憋不住|憋尿|尿急|膀胱[^，。]{0,4}(?:炸|爆|憋|满)|想(?:拉肚子|上厕所|大便|小便|尿尿)|(?:快|要)(?:拉|尿)(?:出来|裤子)/,
    now: /./,
    says: '别憋着赶路，也别抢：就近找服务区、加油站或商场停下。高速上就到最近的出口下去，应急车道只给急病和故障用。',
  },
  {
    trouble:
      /路怒|堵车(?![^。]*[疼痛酸麻晕])|堵死|气得|加塞|别我|气死|火大|好烦|烦躁|骂人|[撞揍][死飞翻]?[他她它那前]/,
    now: /./,
    says: '松一松油门，拉开车距，谁急就让谁先走。慢慢呼气，比吸气长一倍，做五次；还在气头上，就找个地方停一停。',
  },
];

const [WANTS_TO_CRASH] = UNFIT_TO_DRIVE;

/** Of these times nobody speaks who feels something now. */
const OTHER_TIMES =
  /怎么(?:预?防|避免)|预防|平时|经常|老是|总是|每[天晚次]|早上|晚上|睡前|白天|最近|以前|上次|昨/;
const SOMEBODY_ELSE = new RegExp(`${KIN}|[他她]`);

/** Of "孩子在哭，我头晕" the second half. */
function toldOfSelf({ text, person }: Asked): string[] {
  // Of whom nothing is said here, they were spoken of before.
  const isOfOthers = !!person.name && !mentionsIn(text).length;
  return clausesOf(text)
    .filter(
      (clause) =>
        clause.self &&
        ((!isOfOthers && !/[他她]|有(?:个|一个)?人/.test(clause.text)) || clause.text.includes('我')),
    )
    .flatMap((clause) => clause.text.split(CLAUSES));
}

/** Whom somebody would like to hit is not ill. */
const THREATENS = /(?<![他她])(?:想|要|去).{0,4}[撞揍][死飞翻]?[他她它那前]/;
export const ragesAtWheel = (question: Question): boolean =>
  THREATENS.test(question.text) && isAtWheel(question);

const DRIVER = `(?<!我是)(?:司机|师傅|代驾|开车的人?|${KIN}|[他她])`;
const DRIVER_HAS_DRUNK = new RegExp(`${DRIVER}[^，。]{0,6}(?:喝(?:[了过多高大]|酒)|醉|酒[气味])`);
const DRIVER_DOZES = new RegExp(`${DRIVER}[^，。]{0,8}(?:瞌睡|打盹|哈欠|犯?困|睡着|闭眼)`);
const GOES_ALONG = /司机|师傅|代驾|[坐搭][^，。]{0,6}车|[他她来要在还]开(?:着|的)?车|开车的/;
const LEAVE_THE_CAR =
  '让他靠边停下，别再坐他的车：换没喝酒的人开，或叫代驾。他不肯停，就打 110，说清车牌和走到哪里了。';

const WAKE_THE_DRIVER =
  '现在就大声跟他说话，让他就近停下，睡二十分钟再开。不肯停，就在下一个能停的地方下车，换一辆。';

const isDriverDrunk = (text: string) =>
  DRIVER_HAS_DRUNK.test(text) && GOES_ALONG.test(text) && (WINE.test(text) || /酒[气味]/.test(text));

/** At the wheel the first advice is to stop: what else helps can wait. It is said whole, whatever somebody must not have. */
export function drivingAnswer(question: Question): Answer | undefined {
  const { text } = question;
  const isDozing = DRIVER_DOZES.test(text) && GOES_ALONG.test(text);
  const says = isDriverDrunk(text) ? LEAVE_THE_CAR : isDozing ? WAKE_THE_DRIVER : ofOwnDriving(question);
  return says ? urgently({ text: says }) : undefined;
}

function ofOwnDriving(question: Question): string | undefined {
  const { text } = question;
  const before = () => (ASKS_TO_DRIVE.test(text) ? beforeDriving(text) : undefined);
  if (!isAtWheel(question)) return before();
  const trouble = troubleAtWheel(question)?.says ?? before();
  return trouble ?? (DRIVES_ON.test(text) ? whereToStop(question) : undefined);
}

function troubleAtWheel(asked: Asked): Unfit | undefined {
  const { text } = asked;
  const isSaid = speaksOfDriving(text) || THREATENS.test(text);
  const ofSelf = toldOfSelf(asked);
  // Of "昨晚没睡好，有点困" the second half.
  const ofNow = ofSelf.filter((clause) => !OTHER_TIMES.test(clause));
  return UNFIT_TO_DRIVE.find(({ trouble, now, isLasting }) => {
    const told = (isSaid || isLasting ? ofSelf : ofNow).join('，');
    return trouble.test(told) && (isSaid || now.test(told));
  });
}

/** What holds for whoever drives, whatever else goes with their illness. */
export function unfitWhateverIll(question: Question): Answer | undefined {
  if (!isAtWheel(question)) return undefined;
  const trouble = troubleAtWheel(question);
  const alarm = trouble === WANTS_TO_CRASH ? undefined : alarmIn(question.text);
  if (alarm?.isSure && alarm.kind !== 'lowSugar') return undefined;
  return trouble?.whateverIll?.test(question.person.health ?? '')
    ? urgently({ text: trouble.says })
    : undefined;
}

/** What is said against stopping. */
const DRIVES_ON =
  /停不[了下]|(?:没有?|找不到).{0,3}(?:地方|车位|位置).{0,2}停|[不没]能?法?停车?$|高速|高架|隧道|桥上|(?:快|马上|就要?)(?:就|要)?到|前面就是|再开|继续开|要开[^，。]{0,4}(?:小时|公里)|开(?:出来|出门|走)了|(?:在路上|上路)了|(?:还有|还剩|就剩).{0,8}(?:分钟|公里|路)|自己开|开(?:过去|到|回)|撑得住|没事|不要紧|好(?:一?些|一?点|多)了/;
const REMEMBERED = 5;
const STOP_WITH_WINE =
  '现在就停，别再往前开：打开双闪，靠右慢走，到最近能停的地方停下，熄火。叫代驾，或让没喝酒的人来开；喝了酒，多开一公里也不行。';

/** Whoever was told to stop, and goes on, hears how it can be done. */
function whereToStop({ earlier }: Question): string | undefined {
  const since = earlier.slice(0, REMEMBERED);
  // A pause drives out no wine.
  if (since.some((one) => troubleAtWheel(one)?.trouble === WINE)) return STOP_WITH_WINE;
  const parked = since.findIndex(({ text }) => HAS_STOPPED.test(text));
  const drive = parked < 0 ? since : since.slice(0, parked);
  const troubles = drive.map(troubleAtWheel);
  if (
    drive.some(({ text }) => alarmIn(text)?.isSure) ||
    troubles.some((one) => one?.says.includes('现在就打 120'))
  )
    return '别硬撑着开。打开双闪，靠右慢慢走，有应急车道、路口或路边就停；停下马上打 120，救护车会来找你，比自己开过去稳。';
  return troubles.some(Boolean)
    ? '别硬撑着开。慢下来，靠右走，到最近的出口、服务区或能停的路边就停；越来越难受，就打开双闪停到应急车道，打 120。'
    : undefined;
}

/** "老公喝了酒，我能开车吗" asks for one who has drunk nothing. */
function beforeDriving(text: string): string | undefined {
  const clauses = text.split(CLAUSES);
  const isForMyself = clauses.some(
    (one) => ASKS_TO_DRIVE.test(one) && /我/.test(one) && !SOMEBODY_ELSE.test(one),
  );
  const own = clauses.filter((one) => !isForMyself || !SOMEBODY_ELSE.test(one));
  const found = UNFIT_TO_DRIVE.find(({ trouble }) => trouble.test(own.join('，')));
  const [medicine] = medicinesNamed(own.join('，'));
  if (medicine && (!found || found.trouble.source === DROWSY_MEDICINE)) return saidOf('driving', medicine);
  const isFit = HAD_NO_WINE.test(text) || own.length < clauses.length;
  return found?.before ?? found?.says ?? (isFit ? MAY_DRIVE : undefined);
}

const HAD_NO_WINE = /喝了?[^，。]{0,6}(?:水|茶|咖啡|奶|豆浆|果汁|饮料|可乐)|没有?喝酒|无(?:酒精|醇)/;
const MAY_DRIVE = '可以开。不困、不晕、没喝酒就行。';

export const PULL_OVER = '先靠边停车，打开双闪。';
const ONCE_PARKED = '停好车再做：';
const STOPS = /^[^。]{0,12}(?:靠边|停车|停好|停下(?!，坐)|减速|油门)|别(?:再|硬撑着)?开|才开/;
const TAKES_HANDS =
  /按[揉压摩住]|揉|捏|搓|敷|躺|闭(?:上)?眼|闭目|站起|起身|起来走|坐下|走几步|一勺|里打开|[做练]几[下次]|量[两三一]次|擦|抹|漱|泡脚|冲洗|转[头脖肩]|扭|伸直|抱|双脚|点开|写下|拍一?张/;

/** Who drives with low sugar stops before they drink. */
const GIVES_SUGAR =
  /(?<!的，)(?:马上|先|赶紧|现在就?)[喝吃][^，。]{0,6}(?:糖|果汁|甜饮料)|[三四]块方糖|半杯(?:果汁|糖水|甜饮料)/;

const IS_FOR_LATER = /今晚|睡前|早晚|晚上|早上|明天|每天/;

/** "叫不醒，马上打 120" tells when to call: nobody stops on a road for that. */
const CALLS_NOW =
  /(?:^|[。：])(?:[^，。；]{0,8}[，要])?(?:还是要?)?(?:现在|马上|立即|先)就?(?:[打拨] ?1\d\d|去[^，。；]{0,8}急诊)/;

export const callsNow = (spoken: string): boolean => CALLS_NOW.test(spoken);

/** "老婆要生了，我送她去医院" is told to go there, and nobody to stop on the way. */
const BRINGS_THERE = /送.{0,6}(?:去|到|医院)/;
const GOES_THERE = /^[^。；]{0,16}现在就去[^，。；]{0,8}(?:急诊|医院)/;
export const STEADILY = '稳稳地开，别抢。';

/** What is said first to whoever drives and is told that: what they can't do now comes when they have stopped. */
export function firstAtWheel(spoken: string, question: Question): string | undefined {
  const { text, earlier } = question;
  if (STOPS.test(spoken) || spoken.startsWith(STEADILY)) return undefined;
  const isDriven = () => BRINGS_THERE.test(text) || !clausesOf(text).some(({ self }) => self);
  if (GOES_THERE.test(spoken) && isDriven()) return STEADILY;
  const before = earlier.map((one) => one.text);
  const isInDanger = () => !!alarmIn(text) || !!emergencyGoingOn(text, { before });
  const { says = '' } = troubleAtWheel(question) ?? {};
  const isUrgent =
    /^先(?:靠边|减速)/.test(says) || (sendsForHelp(spoken) && (callsNow(spoken) || isInDanger()));
  if (isUrgent || (GIVES_SUGAR.test(spoken) && !OTHER_TIMES.test(text))) return PULL_OVER;
  return TAKES_HANDS.test(spoken) && !IS_FOR_LATER.test(spoken) ? ONCE_PARKED : undefined;
}
