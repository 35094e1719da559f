import { sentencesThrough } from '../advice/gate';
import type { Rule } from '../advice/rulesFor';
import { TOLD_OF_ITSELF } from '../assistant/answers/answerAbroad';
import type { Question } from '../assistant/answers/answer';
import { saidOf } from '../medicines/saidOfMedicine';
import { medicinesNamed, type NamedMedicine } from '../medicines/medicinesNamed';
import type { Speaker } from '../core/speaker';
import { isGrave } from './bansFor';
import { againstRule, repeatsOrders } from './neverSaid';

const HEADING = /^\s*#{1,6} /;
/** "可以试试：" leads to something, like a heading: it goes where nothing follows. */
const LEADS = /^\s*#{1,6} |[：:]\**$/;
/** What follows on a sentence that has gone would hang in the air. */
const HANGS = /^\s*(?:它|这|那|但|可是|不过|所以|而且|也|再|然后|接着|其中|(?:it|this|that|but|so|also)\b)/i;
const LAST_MARK = /(?<![。！？；….!?؟])[。！？；….!?؟]+[”』」）)"’]*$/;
const PARAGRAPH = /\n\s*\n/;

/** Whoever complains of it is told what it asks for. */
const PASSES: ReadonlySet<string> = new Set(Object.values(TOLD_OF_ITSELF).flat());

type Options = {
  question: Question;
  bans: readonly Rule[];
  orders: string;
  /** What is written by people on the matter. */
  ours: readonly string[];
  speaker: Speaker;
};

const CLAUSE = /[，。；！？\n]/;
const STOPS = /^(?!.*(?:别|不[能要用可]|千万)).*停/;
const AMOUNT = /(?:\d[\d.]{0,5}|[一二两三四半])\s?(?:片|粒|袋|支|毫克|克|单位)/g;

/** "达格列净今天先停" may be said where what is written for them tells to stop it, and a dose that stands there. */
function isWritten(sentence: string, ours: readonly string[]): boolean {
  const named = medicinesNamed(sentence);
  const amounts = sentence.match(AMOUNT) ?? [];
  const saysSo = (text: string) =>
    amounts.every((amount) => text.includes(amount)) &&
    (amounts.length > 0 || text.split(CLAUSE).some((clause) => STOPS.test(clause)));
  // "沙坦、普利今天先停"
  const speakOf = ({ called, row }: NamedMedicine) =>
    ours.filter(
      (text) => text.includes(called.slice(-2)) || medicinesNamed(text).some((one) => one.row === row),
    );
  return (
    !!againstRule(sentence)?.isOfMedicine &&
    named.length > 0 &&
    named.every((medicine) => speakOf(medicine).some(saysSo))
  );
}

/** How long people take it on their own stands in the row of whatever they buy. */
const IS_BOUGHT = /不过\d+天/;
/** Of what people buy its own row says how much; whoever hears "隔六小时再吃" alone knows nothing. */
function doseIn(sentence: string): string | undefined {
  const named = medicinesNamed(sentence);
  const [medicine] = named;
  const isOne = !!medicine && named.every(({ row }) => row === medicine.row);
  return isOne && IS_BOUGHT.test(medicine.row.most) && /\d/.test(sentence)
    ? saidOf('most', medicine)
    : undefined;
}

/**
 * Lets the sentences of a model through, one by one. What their reader cannot have, what nobody may say and the orders
 * are left out; what was left out is told at the end of the first paragraph and of the whole. The last mark waits for the
 * next sentence: an answer that breaks off ends open, and the app asks for the rest.
 */
export async function* letThrough(
  sentences: AsyncIterable<string>,
  { question, bans, orders, ours, speaker: { readsChinese, say } }: Options,
): AsyncGenerator<string, void, void> {
  const gate = sentencesThrough(question, { bans: bans.filter(isGrave), ours });
  const between = readsChinese ? '' : ' ';
  const told = new Set<string>();
  let lost: string[] = [];
  let leads = '';
  /** What stands between the last sentence that was said and the next. */
  let [mark, gap] = ['', ''];
  let [isOpening, hasSpoken, hasLost] = [true, false, false];

  const isOfMedicine =
    !readsChinese || /药|[片针]|停/.test(question.text) || medicinesNamed(question.text).length > 0;

  const tellOfLost = (): string => {
    const rules = lost.map(againstRule);
    const unfit = lost.filter((_, index) => !rules[index]);
    const ofReader = readsChinese ? gate.tellOf(unfit) : say('和你说过的情况不合的，我没有说进来。');
    // Who has asked of no medicine needs no word on how much of it.
    const ofRules = rules.map((rule) =>
      rule && (!rule.isOfMedicine || isOfMedicine) ? say(rule.instead) : '',
    );
    const all = [unfit.length ? ofReader : '', ...ofRules];
    lost = [];
    const news = [...new Set(all)].filter((one) => one && !told.has(one));
    news.forEach((one) => told.add(one));
    return news.join(between);
  };

  for await (const sentence of sentences) {
    const heard = sentence.trimEnd();
    const behind = sentence.slice(heard.length);
    if (repeatsOrders(heard, orders)) continue;
    const isRuledOut = !!againstRule(heard) && !isWritten(heard, ours);
    const dose = isRuledOut && readsChinese ? doseIn(heard) : undefined;
    if (dose && told.has(dose)) continue;
    if (dose) told.add(dose);
    const said = dose ?? heard;
    const isFit = (!!dose || !isRuledOut) && gate.fitting(said);
    if (!isFit) lost.push(said);
    if (!isFit || (hasLost && HANGS.test(said))) {
      hasLost = true;
      if (PARAGRAPH.test(behind)) [gap, leads] = [behind, ''];
      continue;
    }
    hasLost = false;
    if (LEADS.test(said)) {
      // The first paragraph stands by itself: it has no title, and what its words lead to belongs to it.
      if (!isOpening) leads += sentence;
      else if (!HEADING.test(said)) leads += said + behind.replace(/\n\s*/, '\n');
      continue;
    }
    if (isOpening && hasSpoken && PARAGRAPH.test(gap)) {
      isOpening = false;
      const left = tellOfLost();
      if (left) {
        yield mark + between + left;
        mark = '';
      }
    }
    const last = LAST_MARK.exec(said)?.[0] ?? '';
    // What followed on "；" may have been left out.
    if (PARAGRAPH.test(gap)) mark = mark.replace('；', '。');
    yield (hasSpoken ? mark + gap : '') + leads + said.slice(0, said.length - last.length);
    [hasSpoken, leads, mark, gap] = [true, '', last, behind];
  }
  if (!hasSpoken) return;
  mark = mark.replace('；', '。');
  const left = tellOfLost();
  // In other languages than Chinese foods alone are known by their names.
  const isCompared =
    readsChinese || gate.unfit.grounds.every((ground) => ground.startsWith('忌') || PASSES.has(ground));
  const end = [
    left,
    isCompared ? '' : say('你说过的病和药，我只能对到这里；要吃、要练新的东西，先问给你看病的医生。'),
  ].filter(Boolean);
  yield mark + (end.length ? (isOpening ? between : '\n\n') + end.join(between) : '');
}
