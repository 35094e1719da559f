import { numberOf, recordsOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { heededText } from '../core/heededText';
import { refuse } from '../core/refuse';
import { heededQuestion } from '../assistant/heededQuestion';
import { uploadsOf } from '../core/uploads';
import { HERE } from '../core/ownAddress';
import type { Message } from '../core/conversations';
import { linesOf, toldIn, type Told } from './toldBefore';

/** What the app asks for, as far as the answer depends on it. */
export type ChatRequest = Told & {
  text: string;
  /** The question as the conversation keeps it. */
  message: Message;
  /** What the app adds for whoever answers. */
  hints: string[];
  /** What has been said of an answer that is to go on. */
  said?: string;
  profile: string;
  conversationId: string;
  lang: string;
  /** It is spoken on the phone: short, and without any marks. */
  isCall: boolean;
  /** They speak from a car. */
  isInCar: boolean;
  skipUserPersist: boolean;
  photo?: { part?: string; isHuman: boolean };
  /** The keys of all pictures that come with the question. */
  photoKeys: string[];
  file?: { name: string; text: string };
};

const MOST_PHOTOS = 3;

/** `isGoOn` tells the text by which the app has a cut answer continued: the user never wrote it. */
export async function readChatRequest(
  own: OwnRecords,
  body: Call['body'],
  isGoOn: (text: string) => boolean,
): Promise<ChatRequest> {
  const messages = recordsOf(body.messages).filter(({ content }) => textOf(content));
  const asked = messages.filter(({ role }) => role === 'user');
  const questions = asked.filter(({ content }) => !isGoOn(textOf(content)));
  const question = questions.at(-1) ?? refuse(400, '没有收到内容');
  const isContinuation = question !== asked.at(-1);
  const text = await heededQuestion(question.content);
  const image = question.msgType === 'image' && uploadsOf(own).find(textOf(question.imageKey));
  return {
    text,
    message: messageOf(own, question),
    ...toldIn(
      linesOf(
        messages
          .slice(0, messages.indexOf(question))
          .filter(
            ({ role, content }) => role === 'assistant' || (role === 'user' && !isGoOn(textOf(content))),
          ),
      ),
    ),
    hints: messages.filter(({ role }) => role === 'system').map(({ content }) => textOf(content)),
    said: isContinuation ? textOf(messages.findLast(({ role }) => role === 'assistant')?.content) : undefined,
    profile: textOf(body.profile) || '本人',
    conversationId: textOf(body.conversationId),
    lang: textOf(body.lang) || 'zh-CN',
    isCall: body.voiceMode === true,
    isInCar: body.inCar === true,
    skipUserPersist: body.skipUserPersist === true,
    photo: image ? { part: image.part, isHuman: question.imageIsHuman === true } : undefined,
    photoKeys: [...(image ? [image.id] : []), ...textsOf(body.extraImageKeys).slice(0, MOST_PHOTOS)],
    file:
      question.msgType === 'file'
        ? { name: textOf(question.fileName), text: heededText(body.fileContext) }
        : undefined,
  };
}

/** A message in the form in which it is kept. Only what the speaker has uploaded becomes an address in it. */
export function messageOf(own: OwnRecords, sent: Fields): Message {
  const message: Message = {
    role: sent.role === 'assistant' ? 'assistant' : 'user',
    content: textOf(sent.content),
    msg_type: textOf(sent.msgType) || 'text',
  };
  const urlOf = (key: unknown) => {
    const upload = uploadsOf(own).find(textOf(key));
    return upload && `${HERE}/uploads/${upload.id}`;
  };
  switch (sent.msgType) {
    case 'voice': {
      const audio_url = urlOf(sent.audioKey);
      // Without its recording only the words are left.
      return audio_url
        ? { ...message, audio_url, audio_duration: numberOf(sent.audioDuration) }
        : { ...message, msg_type: 'text' };
    }
    case 'image': {
      const image_url = urlOf(sent.imageKey);
      return image_url
        ? { ...message, image_url, image_is_human: sent.imageIsHuman === true }
        : { ...message, msg_type: 'text' };
    }
    case 'file':
      return {
        ...message,
        file_url: urlOf(sent.fileKey),
        file_name: textOf(sent.fileName),
        file_size: numberOf(sent.fileSize),
        file_mime: textOf(sent.fileMime),
      };
    default:
      return message;
  }
}
