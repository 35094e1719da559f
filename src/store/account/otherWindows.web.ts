type Message<T> = { topic: string; news: T };

const channel = new BroadcastChannel('store');

/** Tells the browser's other windows what has changed. They may see it in their storage only later. */
export const tellOtherWindows = (topic: string, news?: unknown): void =>
  channel.postMessage({ topic, news } satisfies Message<unknown>);

export const hearOtherWindows = <T>(topic: string, onNews: (news: T) => void): void =>
  channel.addEventListener('message', ({ data }: MessageEvent<Message<T>>) => {
    if (data.topic === topic) onNews(data.news);
  });
