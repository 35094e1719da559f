import { API } from '@/core/config/deployment';
import { identityHeaders } from '@/core/session/identityHeaders';
import { aiLangDirective } from '@/i18n/aiLangDirective';

import { ANSWER_END, openSseStream } from './eventStream';

export interface AiComposeOptions {
  /** The language of the reply; Simplified Chinese unless named. */
  lang?: string;
  systemHint?: string;
  /** Adds the exchange to a conversation; without it the service keeps nothing. */
  conversationId?: string;
  signal?: AbortSignal;
}

/** Has the AI service write one text. Resolves to it, trimmed and possibly empty; rejects also when aborted. */
export async function aiComposeText(prompt: string, options: AiComposeOptions = {}): Promise<string> {
  const { lang = 'zh-CN', systemHint, conversationId, signal } = options;
  const directive = aiLangDirective(lang);
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(await identityHeaders()) },
    body: JSON.stringify({
      messages: [
        ...[directive, systemHint].filter(Boolean).map((content) => ({ role: 'system', content })),
        { role: 'user', content: prompt },
      ],
      conversationId,
      lang,
      aiSystemHint: directive,
      ephemeral: !conversationId,
    }),
    signal,
    endMark: ANSWER_END,
  };

  return new Promise((resolve, reject) => {
    let text = '';
    const onMessage = (data: string) => void (text += contentOf(data));
    const onDone = () => resolve(text.trim());
    openSseStream(`${API}/chat`, request, { onMessage, onDone, onError: reject })
      // Only an abort leaves the text unsettled here: the stream says nothing of it.
      .then(() => reject(new DOMException('The composition was aborted.', 'AbortError')));
  });
}

/** The text that one event of the reply adds. */
function contentOf(data: string): string {
  try {
    const content: unknown = JSON.parse(data)?.content;
    return typeof content === 'string' ? content : '';
  } catch {
    return data;
  }
}
