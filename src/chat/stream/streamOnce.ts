import { API } from '@/core/config/deployment';
import { ANSWER_END, openSseStream } from '@/core/requests/eventStream';
import { identityHeaders } from '@/core/session/identityHeaders';

import type { ChatStreamRequest } from './chatRequest';
import { gatherText } from './gatherText';
import { readFrame, type StreamNews } from './readFrame';

type Listening = { token?: string; signal: AbortSignal; onNews: (news: StreamNews) => void };

/** Has one request answered. Resolves when nothing more will come, also after an abort; rejects when it failed. */
export async function streamOnce(
  request: ChatStreamRequest,
  { token, signal, onNews }: Listening,
): Promise<void> {
  // Anew for each request: the session may have been renewed while the last answer ran.
  const identity = await identityHeaders(token);
  const text = gatherText((gathered) => onNews({ kind: 'text', text: gathered }));
  let failure: Error | undefined;

  await openSseStream(
    `${API}/chat`,
    {
      headers: { 'Content-Type': 'application/json', Accept: '*/*', ...identity },
      body: JSON.stringify(request),
      signal,
      endMark: ANSWER_END,
    },
    {
      onMessage: (data) => {
        const news = readFrame(data);
        if (news.kind === 'text') text.push(news.text);
        else onNews(news);
      },
      onError: (error) => {
        failure = error;
      },
    },
  );
  text.flush();
  if (failure) throw failure;
}
