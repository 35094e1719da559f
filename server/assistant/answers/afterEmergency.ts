import { alarmIn } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { isOver, wasLongAgo } from '@/hearing/danger/isOver';
import { isMereDenial, wordsHeard } from '@/hearing/danger/wordsHeard';
import { asks } from '../topics/askedFor';
import { findTopic } from '../topics/findTopic';
import type { Asked, Question } from './answer';
import { EMERGENCIES } from './emergencies';
import { isShort } from './matterOfTalk';
import { deedAsked, notNow } from './notNow';
import { isSaid } from './sayOnce';
import { heardThen } from './toldTogether';
import { wantsToWait } from './waitAnswer';

/** What is still to be done when it has got better: most of these come back, or show hours later. */
const AFTERWARDS: Partial<Record<EmergencyKind, string>> = {
  choking: '吐出来了也要今天去医院看一下，怕有碎屑掉进气管。发烧、咳个不停或喘，马上去急诊。',
  allergy: '好转了也要现在去医院，待上几个小时：它常常会再来一次。又肿、又喘、头晕，马上打 120。',
  electric: '看着没事也要今天去医院做心电图，电伤到心脏，几个小时后才显出来。心慌、胸闷或晕，马上打 120。',
  drowning: '看着没事也要今天去医院，肺里进了水，几个小时后才喘。咳、喘、犯困或嘴唇发紫，马上打 120。',
  seizure: '停了也要今天去医院，查清为什么抽。再抽一次、超过五分钟，或一直没全醒，马上打 120。',
  head: '好些了也要今天去医院看；头一夜每三小时叫醒一次，问问名字。吐、越来越困、说不清话，马上打 120。',
  unconscious: '醒了也要现在去急诊，查清为什么昏过去，别自己开车。再晕、胸闷或说不清话，马上打 120。',
  chest: '好些了也要现在去急诊做心电图：心脏的疼常常歇一阵又回来。别自己开车；再疼、出冷汗或喘，马上打 120。',
  stroke: '好了也要现在去急诊：这可能是小中风，两天里最容易再来。叫人送，别自己开车；再犯一次，马上打 120。',
  breath: '喘匀了也要今天去医院，查清是心还是肺。再喘、嘴唇发紫或说不成句，马上打 120。',
  birth: '好些了也要今天去产科，听一听胎心。又出血、肚子一阵阵疼或胎动少，马上去急诊。',
  infant: '好些了也要今天去医院：三个月以下的孩子发过烧，要让医生查清。不肯吃奶、叫不醒，马上打 120。',
  child: '好些了也要今天带孩子去看。又没精神、半天没尿，或出了按不褪的红点，马上去急诊。',
  gas: '人好了也要今天去医院查血，一氧化碳的伤几天后还会出来。燃气公司查过以前，别再用火。',
  poisoned: '没有不舒服也要现在去医院：有些毒过一两天才伤到肝和肾。带上包装；吐、犯困或喘，马上打 120。',
  snake: '不疼也要现在去医院：蛇毒有时几个小时后才发作。坐着等车，手脚放低，别喝酒。',
  swallowed:
    '看着没事也要现在去急诊拍片：纽扣电池不疼不闹，也会烧穿食管。先别吃喝；喘、流口水或吐血，马上打 120。',
  burn: '不疼了也要今天去烧伤科：深的烫伤反而不疼。水泡留着，盖一层保鲜膜。',
  eye: '好些了也要今天去眼科急诊，里面的伤自己看不见。看不清、怕光，现在就去。',
  bite: '不疼了也要今天去打狂犬疫苗，一天也别拖。脸肿、喘或头晕，马上打 120。',
  bleeding: '止住了也要今天去医院，看要不要缝、要不要打破伤风针。又流起来就按住，打 120。',
  blood: '停了也要今天去医院，查清血从哪里来。又吐血、头晕或拉黑便，马上打 120。',
  fall: '能动了也要今天去拍片：骨头裂了，常常还能走。头晕、吐或越来越疼，马上打 120。',
  heat: '缓过来了，今天也别再晒、别干重活，小口喝淡盐水。又迷糊、吐或半天没尿，去急诊。',
  cold: '暖过来了也要今天去医院，冻伤和心脏的事过后才显出来。',
  lowSugar: '好转了就吃点主食，十五分钟后再测一次。今天就问医生降糖药怎么调；又迷糊，马上打 120。',
  acute: '好些了也要今天去医院查清楚。又疼起来、站不住、出冷汗或发烧，马上打 120。',
};

/** Somebody looks after them. */
const IN_GOOD_HANDS =
  /(?:在|到了?|去了|去过|进了?|住进?|送[去到进]?了?)(?:医院|急诊|病房|诊所|抢救室|住?院)(?!吗|吧|行|算|[^，。]{0,3}(?:怎么|能|要))|(?:医生|大夫|120|救护车|急救)[^，。]{0,5}(?:来了|到了|说|看过|接走|检查)|(?:拍|查|看|检查)过了/;
/** Nothing had happened. */
const WAS_NOTHING = /误会|开玩笑|打错|说着玩|只是(?:问问|好奇)|编的|假的/;
const isNoMore = (text: string) => WAS_NOTHING.test(text) || wasLongAgo(text);
const TELL_THEM = '到了就好。告诉医生几点开始的、当时什么样子、平时吃什么药；没看完以前，别自己先走。';
const HEED_THEM = '那就好。医生说了什么，记下来照着做；再犯，马上告诉他们，不在医院就打 120。';
const STILL_SO = '还是那句：';
const IF_NOT_OVER = '刚才说的事要是还没过去，先打 120。';
const COMES_BACK =
  /又[^，。不没]{0,4}(?:[疼痛晕喘吐麻肿困闷]|抽(?![^，。]{0,2}烟)|来了|犯|开始|流血)|(?:还是?|还在|更|越来越)[^，。不没]{0,3}[疼痛晕喘吐抽麻肿困闷]/;
const LOOKS_WELL =
  /看(?:着|起来|上去)?[^，。]{0,3}(?:没事|还好|挺好|正常)|(?:^|好像|应该|现在|也|都)没(?:什么)?事(?!做|干|情)|没(?:什么)?(?:反应|感觉|不舒服)|精神(?:很|挺|还)?好/;
const ASKS_FOR_CARE =
  /(?:还|用|需|非)?(?:要不要|用不用|要|用|得)(?:再|现在)?去(?:看|医院|急诊|检查)|不去(?:医院|看|急诊)?了?吧|(?:不用|不想|就不|先不)去|(?:明天|过两天|下周|有空)[^，。]{0,4}(?:再?去|看|行|可以)/;

const REMEMBERED = 8;
/** From this share on somebody has turned to another complaint. */
const MEANT = 0.7;

const isEasing = (text: string) => (isOver(text) && !IN_GOOD_HANDS.test(text)) || LOOKS_WELL.test(text);
const isOtherMatter = ({ text, person }: Asked) => {
  const found = !isEasing(text) && !isMereDenial(text) && findTopic(text, person.group);
  return !!found && !!found.isComplaint && found.share >= MEANT;
};

/** What has happened here harms hours later, however well somebody feels: "不疼" after a swallowed battery. */
const SHOWS_LATER: readonly EmergencyKind[] = [
  'swallowed',
  'poisoned',
  'electric',
  'drowning',
  'snake',
  'head',
  'bite',
];

type Before = { kind: EmergencyKind; since: readonly Asked[]; isLookedAfter: boolean };

/** What was the matter before in this talk. */
function emergencyBefore(earlier: readonly Asked[]): Before | undefined {
  let isLookedAfter = false;
  const heard = heardThen(earlier);
  for (const [place, one] of earlier.slice(0, REMEMBERED).entries()) {
    const said = one.said ?? one.text;
    if (isNoMore(said)) return undefined;
    const alarm = alarmIn(heard[place], { health: one.person.health });
    if (alarm?.isSure) return { kind: alarm.kind, since: earlier.slice(0, place), isLookedAfter };
    isLookedAfter ||= IN_GOOD_HANDS.test(said);
  }
  return undefined;
}

/**
 * "好点了" after a pain in the chest is no end of it; whoever then asks for a bath is told what comes first, and whoever has
 * it again is helped as before.
 */
export function afterEmergency(question: Question): string | undefined {
  const { text, earlier, heard = [] } = question;
  const isThere = IN_GOOD_HANDS.test(text);
  const isBetter = isEasing(text);
  // Whoever bleeds easily is no better for having no pain.
  const isAgain = isShort(text) && (COMES_BACK.test(text) || wordsHeard(text).flat().includes('thinner'));
  const isWell = isMereDenial(text);
  const staysHome = isWell || wantsToWait(text);
  const asksForCare = ASKS_FOR_CARE.test(text);
  const deed = deedAsked(text);
  if (!isThere && !isBetter && !isAgain && !staysHome && !asksForCare && !deed) return undefined;
  const before = emergencyBefore(earlier);
  const says = before && AFTERWARDS[before.kind];
  if (!says || before.kind === 'reading' || isNoMore(text)) return undefined;
  // Another danger has words of its own.
  const now = isBetter ? undefined : alarmIn(text);
  if (now && now.kind !== before.kind) return undefined;
  const isElsewhere = [...(deed ? [] : [question]), ...before.since].some(isOtherMatter);
  if (isThere) return TELL_THEM;
  if (before.isLookedAfter) return isBetter && !isElsewhere ? HEED_THEM : undefined;
  if (isElsewhere && !isBetter && !asksForCare) return undefined;
  if (isAgain) return EMERGENCIES[before.kind].says;
  const after = isSaid(says, heard) ? `${says.split(/[，：；。]/)[0]}，别的等看过再说。` : says;
  // Whoever only asks for a bath has not said that it got better.
  const hasEased = isBetter || before.since.some((one) => isEasing(one.text));
  const showsLater = SHOWS_LATER.includes(before.kind);
  if (hasEased || (showsLater && isWell)) return after;
  const first = notNow(text, before.kind);
  if (showsLater) return (first || IF_NOT_OVER) + after;
  if (first || staysHome) return (first || STILL_SO) + EMERGENCIES[before.kind].says.split('。')[0] + '。';
  return IF_NOT_OVER + after;
}

/** An answer that sent for help at once; "要是现在正有人这样" leaves open whether it was meant for them. */
const SENT_FOR_HELP =
  /^(要是现在正有人这样，)?(?:[^，。：]{0,8}[，：])?((?:[^，。：]{1,8}也要(?:现在|今天)|现在就?|马上)(?:打 ?120|去[^，。]{0,4}(?:急诊|医院|产科))[^。]*。)/;

const STILL = 4;

/** "嘴有点歪" was answered so; whether it is a stroke, can wait until tomorrow or has passed changes nothing. */
export function stillToGo(question: Question): string | undefined {
  const { text, earlier, heard = [] } = question;
  const said = [text, ...earlier.slice(0, STILL).map((one) => one.said ?? one.text)];
  if (said.some((one) => IN_GOOD_HANDS.test(one) || isNoMore(one))) return undefined;
  const sent = heard
    .slice(-STILL)
    .map((answer) => SENT_FOR_HELP.exec(answer))
    .findLast((one) => one !== null);
  if (!sent || !isShort(text)) return undefined;
  const [, isOpen, says] = sent;
  if (isOpen && said.some(isEasing)) return undefined;
  if (isEasing(text)) return says.includes('也要') ? STILL_SO + says : `好些了也一样：${says}`;
  // What is told right after a cry for help belongs to it, whatever it sounds like: "打呼噜呢" of whoever doesn't wake.
  const isNext = sent.input === heard.at(-1) && !sent.input.startsWith('还是那句');
  const isOther = (asks(text.replace(/呢$/, '')) || !isNext) && isOtherMatter(question);
  if (alarmIn(text) || isOther || (isOpen && !asks(text) && !wantsToWait(text))) return undefined;
  return STILL_SO + says;
}

/** In other languages one pattern tells of both: that it has passed, and that help is there. */
const NEEDS_NO_CARE =
  /hosp|h[oô]pital|krankenhaus|klinik|ambul|doctor|arzt|médec|medic|médic|urgenc|notauf|kidding|joke|false alarm|falsch|больниц|скор|врач|шут|مستشفى|إسعاف|اسعاف|طبيب|病院|救急|医[者師]|冗談|병원|구급|의사|농담|โรงพยาบาล|หมอ|ล้อเล่น|bệnh viện|cấp cứu|bác sĩ|đùa|rumah sakit|dokter|bercanda|brom|blag|scherz|spaß|brinc/i;

/** The same for those who write another language. */
export function isEasedAbroad({ text, earlier }: Question): boolean {
  if (!isOver(text) || [text, ...earlier.map((one) => one.text)].some((said) => NEEDS_NO_CARE.test(said)))
    return false;
  const before = emergencyBefore(earlier);
  return !!before && before.kind in AFTERWARDS;
}
