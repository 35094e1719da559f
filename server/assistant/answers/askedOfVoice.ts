/*
 * Answers what is wished of a voice: to call somebody, to be quiet, to hang up, to read a report,
 * to lead through breathing or pressing. The wish for a call is tried first and is answered
 * outside calls too, while the others need isCall. The first wish that fits gives the answer, so
 * the order of the checks in wishOf decides between them. Whoever is at the wheel gets other words
 * for several of them.
 */
import { saysGoodbye } from '@/hearing/wishes/saysGoodbye';
import { asksForQuiet } from '@/hearing/wishes/spokenTo';
import { detectPlayIntent } from '@/chat/answer/intents/detectPlayIntent';
import { gateFor, urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';
import { isAtWheel, saysStopped } from './drivingAnswer';
import { TO_REPEAT } from './saidAgain';

/**
 * The wish must open the text or a clause and end at its close, a mark or 吧 and 啊: “帮我打120” fits,
 * “打电话的时候头晕” doesn't.
 */
const WANTS_CALL =
  /(?:^|[，。！])(?:请|快|你|澄岚|能不能|现在|马上|赶紧)*(?:(?:帮|替)我?[^，。！]{0,8}|给[^，。！说]{1,6})?(?:[打拨](?:打|通|个|一个|一下)?(?:给[^，。！]{0,6})?(?:电话|1[12]\d|急救)(?:给[^，。！]{1,8})?|打给[^，。！]{1,6}|报警|叫(?:个|辆|一辆)?救护车)(?=$|[，。！吧啊])/;
/**
 * Tried on the whole text: “给他打电话，他没接” has the form of a wish, but 没 rules it out.
 */
const IS_NO_WISH = /[不没别]|怎么|多少|什么|是否|[吗呢？?]$|打了|打过|打完|催我|骚扰|诈骗/;
/** Whom somebody wants called in an emergency. */
function emergencyNumberIn(text: string): string | undefined {
  if (/报警/.test(text)) return '110';
  return /1[12][09]/.exec(text)?.[0] ?? (/急救|救护/.test(text) ? '120' : undefined);
}

/** Whoever believes that somebody is being called waits for nothing. */
export const asksToCall = (text: string): boolean => WANTS_CALL.test(text) && !IS_NO_WISH.test(text);
export const CANNOT_CALL = '我不能替你拨电话。';

/** Each "…" is a second in which the voice of a call is silent. */
const silence = (seconds: number) => '…'.repeat(seconds);
/**
 * Six breaths with 4 and 6 seconds of silence make 60, so the closing words about a minute hold. A
 * change to one needs a change to the other.
 */
const BREATHS = 6;
const BREATHING = [
  '坐直，放松肩膀，跟着我。',
  `${`吸气${silence(4)}`}${`慢慢呼气${silence(6)}`}`.repeat(BREATHS),
  '好了，一分钟到了。',
].join('');
const PRESSING = [
  '伸出左手，用右手拇指按住虎口，靠食指那一边，按到酸胀。',
  `按住${silence(10)}松开${silence(2)}再按一次${silence(10)}`,
  `好，换右手，一样按住${silence(10)}松开${silence(2)}再按一次${silence(10)}`,
  '好了，甩甩手。',
].join('');
const NOT_PRESSING = '你现在不适合按穴位，换成呼吸吧。';

/**
 * What follows 呼吸 keeps “带我去呼吸科” from being taken as a wish for the exercise.
 */
const TO_BREATHE =
  /(?:带|教|陪|跟|领)着?我?.{0,6}(?:呼吸(?![机内道科困])|吐纳)|^(?:来|做).{0,6}(?:呼吸(?![机内道科困])|吐纳)/;
const TO_PRESS = /(?:带|教|陪|帮)着?我?.{0,6}[按揉].{0,4}穴|^按.{0,3}穴位?$/;
/**
 * “帮我念报告” fits, but “听听报告里怎么说” doesn't: what comes after the report makes it a question about its
 * content.
 */
const TO_READ =
  /(?:^|[帮给替请，])(?:我|澄岚|你)*(?:再|先|想|要|来)?(?:读|念|讲|播报|说说?|听听?)(?:一下|一遍|给我听|我?的|一?份|我|最近|最新|这|那|健康|微)*(?:报告|体检)(?!会|[^，。]{0,6}(?:说|写|有|上|里|怎么|高|低))/;

/**
 * Bound at both ends, so that “停经了” isn't heard as a wish for silence.
 */
const TO_HUSH = /^(?:你|先|请)*(?:停(?:一?下)?|打住|不用说了?|说了|够了)[吧啊了]*[。！!]*$/;
const TO_KEEP_STILL =
  /^(?:先|请)?(?:别|不要)(?:说出来|念出来|出声|大声说)|^(?:我)?(?:车[里上]|旁边|身边)(?:还)?有(?:别?人|外人|同事|客户)(?:在|呢|，?不方便.*)?[。！]?$/;
const TO_TAKE_CALL = /^(?:帮|替|给|请|快|我)*接(?:一?下|个)?(?:这个)?电话[吧啊]?$/;
const TO_LEAD =
  /导航|^(?:帮我|我想|我要|快)*找(?:一?[个家]|最近的)?(?:医院|急诊|药店|药房|服务区|厕所|卫生间|洗手间|加油站|充电站)[吧。]?$|(?:最近|附近|前面)的?[^，。]{0,4}(?:医院|急诊|药店|服务区|厕所|加油站)(?!.{0,4}(?:好|怎么样))|(?:医院|服务区|药店)(?:怎么走|在哪|还有多远)/;
/** What was said first to whoever drove. */
const TO_STOP =
  /^(?:停好车再做，|先靠边停车，打开双闪[，。]|先减速，打开双闪，把车停到安全的地方，别再往前开。|先松油门，打开双闪，靠边停下，熄火。|别硬撑着开。[^；]*；(?=停下))/;
const CANNOT_LEAD = '我不会带路，问一声车上或手机里的地图。';
const NOT_BY_YOURSELF = '人已经很不舒服，就别自己开过去：靠边停好，打 120。';
const STOPPED = '好，停稳了就好。';

/** What is wished for tells nothing of how somebody is. */
export const isWish = (text: string): boolean =>
  [TO_BREATHE, TO_PRESS, TO_READ, TO_REPEAT].some((wish) => wish.test(text)) ||
  !!detectPlayIntent(text) ||
  saysStopped(text);

/** What a voice leads through, at its pace. */
function practiceIn(text: string, { person }: Question): string | undefined {
  if (TO_BREATHE.test(text)) return BREATHING;
  if (!TO_PRESS.test(text)) return undefined;
  // Whoever may not press is led through the breathing instead.
  return gateFor(person, [text]).allows('按穴位') ? PRESSING : NOT_PRESSING + BREATHING;
}

/** What somebody who only hears wishes of a voice: it does it, or says in one sentence that it cannot. */
export function askedOfVoice(question: Question): Answer | undefined {
  const text = wishOf(question);
  return text ? urgently({ text }) : undefined;
}

function wishOf(question: Question): string | undefined {
  const { text, earlier, heard = [], isCall, latestReport } = question;
  if (asksToCall(text)) {
    const number = emergencyNumberIn(text);
    return (
      CANNOT_CALL +
      (number ? `现在就自己打 ${number}，或让旁边的人打，说清你在哪里。` : callYourself(question))
    );
  }
  if (!isCall) return undefined;
  const last = heard.at(-1);
  if (saysGoodbye(text))
    return isAtWheel(question) ? '好，先挂了。路上慢慢开。' : '好，先挂了。有事随时打来。';
  if (TO_HUSH.test(text)) return '好，我听着。';
  if (asksForQuiet(text) || TO_KEEP_STILL.test(text)) return '好，我不说了。方便的时候再问我。';
  if (TO_TAKE_CALL.test(text)) return '我不能替你接电话。' + callBack(question);
  if (TO_LEAD.test(text)) return CANNOT_LEAD + (/医院|急诊|药/.test(text) ? NOT_BY_YOURSELF : '');
  const practice = practiceIn(text, question);
  if (practice)
    return isAtWheel(question) ? '先把车停到安全的地方。停好了，说一声“停好了”，我就带你做。' : practice;
  if (saysStopped(text)) {
    // If the last words heard began with how to stop the car, what came after that part is now
    // said without it.
    const waits = last && TO_STOP.test(last) ? STOPPED + last.replace(TO_STOP, '') : undefined;
    // A practice put off at the wheel is found again in earlier[0] and goes before the words left
    // over. If that message asked for none and nothing waits, the driver is asked to go on.
    return practiceIn(earlier[0]?.text ?? '', question) ?? waits ?? `${STOPPED}你接着说。`;
  }
  if (TO_READ.test(text)) return latestReport?.() ?? '还没有健康报告。有空时戴上戒指，测两分钟就有一份。';
  // The app plays it after these words.
  return detectPlayIntent(text) ? '好，这就放。' : undefined;
}

const callBack = (question: Question) => (isAtWheel(question) ? '停好车，再打回去。' : '请你自己接。');
const callYourself = (question: Question) =>
  isAtWheel(question) ? '停好车，再自己打过去。' : '请你自己打过去。';
