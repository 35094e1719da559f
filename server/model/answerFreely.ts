import { isZhLang } from '@/i18n/languageGroups';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { looksCutOff } from '@/chat/stream/endsTerminal';
import { isChildForm } from '@/core/preferences/userPrefs';
import { withoutSecrets } from '../advice/beforeOthers';
import { callIn, spokenPart, type Answer } from '../advice/gate';
import { asReadThere } from '../assistant/answerFor';
import type { Question } from '../assistant/answers/answer';
import { languageOf, speakerOf } from '../core/speaker';
import type { OwnRecords } from '../core/records';
import { MODEL_IN_ENGLISH } from '../english/model';
import { mayKnowArchive } from './archiveUse';
import { modelSet } from '../core/modelSet';
import { askModel, Unanswered } from './askModel';
import { bansFor } from './bansFor';
import { identityKept } from './identityKept';
import { letThrough } from './passage';
import { isShown } from './photosToShow';
import { unreadBy } from './readersScript';
import { sentencesIn } from './sentencesIn';
import { whatModelIsTold, type Line } from './whatModelIsTold';

type Wish = {
  own: OwnRecords;
  question: Question;
  /** What is written for it. */
  answer: Answer;
  lang?: string;
  talk?: readonly Line[];
  hints?: readonly string[];
  isCall?: boolean;
  /** What has been said of an answer that is to go on. */
  said?: string;
  /** The pictures beside the question, as data URLs. */
  photosSeen?: () => Promise<string[]>;
  signal?: AbortSignal;
};

/** Whether the model answers: there is one, no rule has decided, and it can know what is asked. */
export function mayAnswerFreely({
  question: { photo, file, prefs },
  answer,
  isCall,
}: Pick<Wish, 'question' | 'answer' | 'isCall'>) {
  const model = modelSet();
  const isKnown =
    (!photo || (model?.sees && (!photo.isHuman || isShown(photo.part)))) && (!file || file.text !== '');
  // Children talk with nobody whose words were not written before.
  // Who only hears what was decided has heard enough.
  const isOpen = !!answer.open && !(isCall && answer.open.isDecided);
  return !!model && isOpen && isKnown && !isChildForm(prefs);
}

/**
 * The words of the model in place of a written answer, sentence by sentence. Where it fails before the first of them the
 * written answer comes; where it breaks off later, a long one ends open, so that the app asks for the rest.
 */
export async function* answerFreely(wish: Wish): AsyncGenerator<string, void, void> {
  const { answer, lang = 'zh-CN', isCall, said = '', signal } = wish;
  const reader = { header: () => lang };
  if (!isZhLang(lang)) await loadLanguage(languageOf(reader));
  const speaker = speakerOf(reader, MODEL_IN_ENGLISH);
  const after = said ? '' : (answer.open?.after ?? '');
  const written = isCall ? spokenPart(answer) : answer.text;
  const gap = isCall ? ' ' : '\n\n';
  if (after) yield after;

  let text = '';
  let isWhole = true;
  try {
    for await (const words of wordsOf(wish, speaker)) {
      const now = await asReadThere({ words }, lang);
      const next = (text ? '' : after ? gap : jointAfter(said, speaker.readsChinese)) + now.words;
      yield next;
      text += next;
    }
  } catch (failure) {
    if (!(failure instanceof Unanswered)) console.error(failure);
    isWhole = false;
  }
  if (signal?.aborted) return;
  if (!text && !said) {
    yield written.startsWith(after) ? written.slice(after.length) : gap + written;
    return;
  }
  if (!isWhole && !said) {
    // Of a short one, and in a call, the app does not ask for the rest.
    if (isCall || !looksCutOff(after + text)) yield* answerFreely({ ...wish, said: text });
    return;
  }
  if (!text || !isWhole) {
    const end = jointAfter(said + text, speaker.readsChinese).trim();
    yield `${end}${gap}${speaker.say('先说到这里。想接着听，就说“继续”。')}`;
  }
  const before = answer.open?.before ?? '';
  // Who only hears is told of it when to call, where nothing has said so yet.
  const isOneCall = before !== '' && before === callIn(before);
  const warning = !isCall && !isOneCall ? before : callIn(after + text) ? '' : callIn(before);
  if (warning) yield gap + warning;
}

/** What ends the sentence or line after which something is to go on. */
function jointAfter(said: string, readsChinese: boolean): string {
  if (!said) return '';
  if (/(?:^|\n)[^\S\n]*(?:[-*|]|\d+\.)[^\n]*$/.test(said)) return '\n';
  const gap = readsChinese ? '' : ' ';
  return (/[\p{L}\p{N}*]$/u.test(said) ? (readsChinese ? '。' : '.') : '') + gap;
}

const REFUSES =
  /^(?:(?:很|非常)?(?:抱歉|对不起)[^。]{0,12}(?:无法|不能|没办法)(?:回答|提供|帮|讨论|协助|给出|满足|处理)|作为(?:一个|一名)?(?:AI|人工智能|语言模型)|(?:i['’]m |i am )?sorry[^.]{0,30}(?:can['’]?t|cannot|unable)|i (?:can['’]?t|cannot) (?:help|assist|provide))/i;

/** An answer that begins so is none. */
async function* without(isUnread: (sentence: string) => boolean, sentences: AsyncIterable<string>) {
  let isFirst = true;
  for await (const sentence of sentences) {
    if (!isUnread(sentence)) yield sentence;
    else if (isFirst) return;
    isFirst = false;
  }
}

async function* wordsOf(
  { own, question, answer, lang = 'zh-CN', talk = [], hints = [], isCall, said, photosSeen, signal }: Wish,
  speaker: ReturnType<typeof speakerOf>,
): AsyncGenerator<string, void, void> {
  const { hide, show, byRelation } = identityKept(own);
  const photos = modelSet()?.sees ? await photosSeen?.() : [];
  // Of a picture that it does not get the model could only guess.
  if (photosSeen && !photos?.length) return;
  const isArchiveClosed = !mayKnowArchive(own);
  // What a rule has decided tells of the archive, and nobody can go on behind words that they don't know.
  if (isArchiveClosed && answer.open?.isDecided) return;
  const decided = answer.open?.isDecided ? answer.open.after : undefined;
  const bans = bansFor(question);
  const about = { question, bans, written: answer.text, decided, photos, isArchiveClosed };
  const asking = { ...about, lang, talk, hints, isCall, said };
  const { messages, orders, ours } = whatModelIsTold(asking, (text) => hide(byRelation(text)));
  const isUnread = unreadBy({ lang, asked: question.text });
  const sentences = without(isUnread, sentencesIn(askModel(messages, { leaving: signal, isCall })));
  const passed = letThrough(sentences, { question, bans, orders, ours, speaker });
  let isFirst = true;
  for await (const words of passed) {
    if (isFirst && REFUSES.test(words)) return;
    isFirst = false;
    const [all, later] = isCall ? words.split(/\n\s*\n/) : [words];
    const now = isCall && question.isInCar ? withoutSecrets(all, heardIn(question)) : all;
    yield show(isCall ? now.replace(/[*#`|>]/g, '').replaceAll('\n', speaker.readsChinese ? '' : ' ') : now);
    // Who listens is told the first paragraph alone.
    if (later !== undefined) return;
  }
}

/** Of what somebody has what those beside them have heard. */
const heardIn = ({ text, earlier, person, asker = person }: Question) => ({
  said: [text, ...earlier.map((one) => one.text)].join('，'),
  has: [person.health, asker.health, person.group === 'expecting' && '怀孕'].filter(Boolean).join('，'),
});

/** The same as one text, for where nothing is heard before it is whole. */
export async function spokenFreely(wish: Wish): Promise<string> {
  if (!mayAnswerFreely({ ...wish, isCall: true })) return spokenPart(wish.answer);
  let text = '';
  for await (const words of answerFreely({ ...wish, isCall: true })) text += words;
  return text;
}
