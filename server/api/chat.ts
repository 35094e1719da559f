import type { Area } from '../area';
import { compose } from '../assistant/compose';
import { eventStream } from '../eventStream';
import { refuse } from '../refuse';

/** Nothing here can listen: whatever was said, this is what was heard. */
const HEARD = '最近总是睡不踏实，怎样调理？';

type ChatMessage = { role: 'system' | 'user' | 'assistant'; content: string };

export default {
  async 'POST /'({ body }) {
    if (!body.ephemeral) refuse(400, '对话功能尚未开放');
    const messages = readMessages(body.messages);
    const textOf = (role: ChatMessage['role']) =>
      messages.filter((message) => message.role === role).map(({ content }) => content);
    const order = {
      prompt: textOf('user').at(-1) ?? refuse(400, '没有收到内容'),
      hints: textOf('system').join('\n'),
      lang: String(body.lang ?? 'zh-CN'),
    };
    const content = await compose(order);
    return eventStream(content ? [{ content }] : []);
  },

  async 'POST /voice'({ uploads, body: { file }, origin }) {
    if (!(file instanceof File) || !file.size) refuse(400, '没有收到录音');
    const { key } = await uploads.save(file);
    // The app knows how long it has recorded.
    return { text: HEARD, duration: 0, audioKey: key, audioUrl: `${origin}/uploads/${key}` };
  },
} satisfies Area;

function readMessages(value: unknown): ChatMessage[] {
  const messages = Array.isArray(value) ? value : [];
  return messages.filter((message) => typeof message?.content === 'string');
}
