import { API_HOST } from '@/core/config/deployment';
import { showAlert } from '@/core/dialogs/showAlert';
import { callServer } from '@/core/requests/callServer';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import type { Conversation } from '../conversation/conversation';
import { say } from '../conversation/say';

import { copyShareText, shareText } from './shareText';

/** Makes a public link to the conversation; it is on the clipboard when this resolves to it. */
export async function createShareLink(conversation: Conversation): Promise<string | undefined> {
  const { id, messages } = conversation.getState();
  if (!messages.some(({ content }) => content)) return tell(zh('暂无对话内容可分享'));
  if (!id) return tell(zh('发送一条消息后即可分享本会话'));
  try {
    const path = `/conversations/${encodeURIComponent(id)}/share`;
    const reply = await callServer<{ token?: string } | null>(path, { method: 'POST' });
    if (!reply?.token) throw new Error('The reply has no token.');
    const url = `${API_HOST}/share/${encodeURIComponent(reply.token)}`;
    await copyShareText(url);
    return url;
  } catch (error) {
    console.error('share conversation error:', error);
    return tell(zh('分享链接生成失败，请稍后重试'));
  }
}

function tell(text: string): undefined {
  showAlert(tg('提示'), tg(text));
}

export async function shareAnswerText(content: string): Promise<void> {
  const text = `${stripMarkdown(content)}\n\n${tg('—— 来自「澄岚」AI健康管家')}`;
  const result = await shareText(text);
  if (result === 'shared') say(tg('分享成功'));
  // Not every browser can share.
  if (result === 'failed' && (await copyShareText(text))) say(tg('已复制到剪贴板'));
}
