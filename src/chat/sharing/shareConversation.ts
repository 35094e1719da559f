import { API_HOST } from '@/core/config/deployment';
import { showAlert } from '@/core/dialogs/showAlert';
import { callServer } from '@/core/requests/callServer';
import { copyShareText, shareText } from '@/core/sharing/shareText';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';
import { openShare } from '@/social/sharing/openShare';

import type { Conversation } from '../conversation/conversation';
import { say } from '../conversation/say';

/** Makes a public link to the conversation, puts it on the clipboard and offers to share it. */
export async function shareConversation(conversation: Conversation): Promise<void> {
  const { id, messages } = conversation.getState();
  if (!messages.some(({ content }) => content)) return tell(zh('暂无对话内容可分享'));
  if (!id) return tell(zh('发送一条消息后即可分享本会话'));
  try {
    const path = `/conversations/${encodeURIComponent(id)}/share`;
    const reply = await callServer<{ token?: string } | null>(path, { method: 'POST' });
    if (!reply?.token) throw new Error('The reply has no token.');
    const url = `${API_HOST}/share/${encodeURIComponent(reply.token)}`;
    await copyShareText(url);
    openShare({ message: `${tg('来自「澄岚」AI生命助手')}\n${url}`, url });
  } catch (error) {
    console.error('share conversation error:', error);
    return tell(zh('分享链接生成失败，请稍后重试'));
  }
}

const tell = (text: string) => showAlert(tg('提示'), tg(text));

export async function shareAnswerText(content: string): Promise<void> {
  const text = `${stripMarkdown(content)}\n\n${tg('—— 来自「澄岚」AI健康管家')}`;
  if ((await shareText(text)) === 'shared') say(tg('分享成功'));
}
