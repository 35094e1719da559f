import { useEffect, useEffectEvent, useRef } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { announce } from '@/core/screen/text/announce';

import { dmPreview, type DmMessage } from '../messages/dmRecords';

/** Has a screen reader say all that comes in from somebody while their chat is open. */
export function useMessagesSaid(messages: readonly DmMessage[] | undefined, peerId: string, name: string) {
  const { t } = useSettings();
  const theirs = messages?.filter(({ senderId }) => senderId === peerId);
  const newest = theirs && Math.max(0, ...theirs.map(({ createdAt }) => createdAt));
  const saidUntil = useRef<number>(undefined);
  const say = useEffectEvent((since: number) => {
    const news = theirs!.filter(({ createdAt }) => createdAt > since);
    announce([name, ...news.map((message) => t(dmPreview(message)))].join('\n'));
  });
  useEffect(() => {
    if (newest === undefined) return;
    const since = saidUntil.current;
    saidUntil.current = Math.max(newest, since ?? 0);
    // What was there when the chat was opened can be read.
    if (since !== undefined && newest > since) say(since);
  }, [newest]);
}
