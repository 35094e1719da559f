import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { useMyIdentity } from '../feed/useMyIdentity';
import { uploadDmMedia } from '../feed/uploads';
import { sendDmMessage } from '../messages/directMessages';
import type { DmDraft } from '../messages/dmRecords';
import { fetchSimulatedReply, isSimulatedProfile } from '../messages/simulatedPeers';

import { showMessage } from './dmChat';

export type Draft = Omit<DmDraft, 'receiverId'>;
export type Media = { uri: string; kind: 'image' | 'voice' | 'file'; draft: Draft };

/** Members who are not people take this long to answer, and up to as much again. */
const ANSWER_MS = 1100;
const ANSWER_SPREAD_MS = 900;

/** Sends to one person, one message after the other. */
export function useSending(peerId: string) {
  const { t } = useSettings();
  const me = useMyIdentity();
  const running = useRef<Promise<void>>(undefined);
  const [isSending, setIsSending] = useState(false);

  const deliver = async (draft: Draft) => {
    await showMessage(peerId, await sendDmMessage({ ...draft, receiverId: peerId }, me), true);
    if (['text', 'emoji'].includes(draft.msgType ?? 'text')) answerLater(peerId, draft.content ?? '');
  };
  const run = (work: () => Promise<void>): Promise<void> => {
    if (!peerId || running.current) return Promise.resolve();
    setIsSending(true);
    running.current = work().finally(() => {
      running.current = undefined;
      setIsSending(false);
    });
    return running.current;
  };
  const runNext = async (work: () => Promise<void>) => {
    while (running.current) await running.current;
    await run(work);
  };

  /** A file that did not get to the server is never sent as an address of this device. */
  const sendMedia = ({ uri, kind, draft }: Media): Promise<void> =>
    runNext(async () => {
      const mediaUrl = await uploadDmMedia(uri, kind);
      if (mediaUrl) return deliver({ ...draft, mediaUrl });
      const title = kind === 'image' ? t('图片上传失败，请检查网络') : t('发送失败，请检查网络');
      showAlert(title, undefined, [
        { text: t('取消'), style: 'cancel' },
        { text: t('重试'), onPress: () => void sendMedia({ uri, kind, draft }) },
      ]);
    });

  return {
    isSending,
    /** Dropped while another message is on its way. */
    sendDraft: (draft: Draft) => run(() => deliver(draft)),
    /** What took some effort waits for its turn instead. */
    sendNext: (draft: Draft) => runNext(() => deliver(draft)),
    sendMedia,
  };
}

export type Sending = ReturnType<typeof useSending>;

function answerLater(peerId: string, text: string) {
  if (!isSimulatedProfile(peerId)) return;
  const answer = async () => {
    const reply = await fetchSimulatedReply(peerId, text);
    if (reply) await showMessage(peerId, reply);
  };
  setTimeout(() => void answer().catch(() => {}), ANSWER_MS + Math.random() * ANSWER_SPREAD_MS);
}
