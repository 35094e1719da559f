import { recordsOf, textOf } from '@/core/requests/replyFields';
import { currentType } from '../archive/constitution';
import { judgedConstitution } from '../archive/inquiries';
import type { Area, Call } from '../core/area';
import { answerWithQuestion } from '../assistant/answerFor';
import { spokenFreely } from '../model/answerFreely';
import { INSPECTED, partNamed, usualSigns } from '../inspection/inspection';
import { mirrorConversation, mirrorTurn } from '../assistant/mirror';
import { mishapIn } from '../assistant/rehearsals';
import { heededQuestion } from '../assistant/heededQuestion';
import { spokenUrl } from '../assistant/speech';
import { conversationsOf, messagesOf, openConversation, saidIn } from '../core/conversations';
import { linesOf, toldIn, toldUntilNow, type Told } from '../talk/toldBefore';
import { typeOfBytes } from '../core/fileTypes';
import { taking } from '../core/intake';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { MIRROR_IN_ENGLISH } from '../english/mirror';
import { earn } from '../points/pointsBook';

/** A photo of a covered lens needs next to no room. */
const DARK_BYTES = 1500;

export default {
  'POST /session'(call) {
    earn(call.own, 'radu');
    return { conversationId: mirrorConversation(call.visitor) };
  },

  async 'POST /chat'(call) {
    if (mishapIn(textOf(call.body.userText)) === 'refused') refuse(503, '魔镜正在重启，稍后再试');
    const { reply, action } = await mirrorTurn(
      call.body,
      (text) => say(call, text, toldIn(linesOf(recordsOf(call.body.history)))),
      speakerOf(call, MIRROR_IN_ENGLISH),
    );
    return { reply, action, audioUrl: spokenUrl(reply, call.origin) };
  },

  'POST /tts': ({ body, origin }) => ({
    audioUrl: spokenUrl(textOf(body.text).trim() || refuse(400, '没有要说的话'), origin),
  }),

  /** The dialogue in front of the mirror, some lines at a time. */
  async 'POST /messages'(call) {
    await keep(
      call,
      saidIn(call.body.messages).map(({ role, content }) => [textOf(role), textOf(content)]),
    );
  },

  /** Nobody can look at the picture: what the archive's constitution usually shows is told instead. */
  'POST /observe': taking({ file: {} }, async (call) => {
    const { file, body } = call;
    if (typeOfBytes(await file.bytes()).category !== 'image') {
      return { valid: false, retryHint: '没看清楚，再来一次', observation: '' };
    }
    if (file.size < DARK_BYTES) {
      return { valid: false, retryHint: '太暗了，迎着光再让我看一次', observation: '' };
    }
    const own = call.visitor;
    const part = partNamed(textOf(body.kind)) ?? 'face';
    const constitution = judgedConstitution(own);
    if (!constitution)
      return { valid: true, observation: '画面我看不了，档案里也还没有体质，先说说你的感觉' };
    const signs = usualSigns(part, constitution);
    return {
      valid: true,
      observation: `照档案看，${INSPECTED[part].label}多半是${signs.map(({ said }) => said).join('，')}`,
      ...(part === 'face' && { physiognomy: currentType(own)?.look }),
    };
  }),

  /** Written from the conversation, answered as the mirror speaks. */
  async 'POST /reply'(call) {
    const userText = (await heededQuestion(call.body.userText)).trim() || refuse(400, '没有收到内容');
    const { id } = conversationsOf(call.visitor).get(textOf(call.body.conversationId));
    const reply = await say(call, userText, toldUntilNow(call.visitor, id));
    await keep(call, [
      ['user', userText],
      ['assistant', reply],
    ]);
    return { reply, audioUrl: spokenUrl(reply, call.origin) };
  },
} satisfies Area;

async function say(
  { visitor: own, records, signal, header }: Call,
  text: string,
  told: Told,
): Promise<string> {
  const lang = header('x-lang');
  const answered = await answerWithQuestion({ own, records }, { ...told, text, lang });
  return spokenFreely({ own, lang, signal, talk: told.talk, ...answered });
}

async function keep(call: Call, lines: string[][]) {
  const own = call.visitor;
  const { id } = conversationsOf(own).get(textOf(call.body.conversationId));
  const messages = messagesOf(own, openConversation(own, id, '').id);
  for (const [role, content] of lines) {
    if (content) messages.put({ role: role === 'user' ? 'user' : 'assistant', content, msg_type: 'text' });
  }
}
