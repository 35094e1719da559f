import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';

import { useMyIdentity } from '../feed/useMyIdentity';
import { uploadDmMedia } from '../feed/uploads';
import { startDm } from '../messages/directMessages';
import type { DmDraft, DmMessage } from '../messages/dmRecords';
import { fetchSimulatedReply, isSimulatedProfile } from '../messages/simulatedPeers';

import { dmChatWith, showMessage } from './dmChat';

export type Draft = Omit<DmDraft, 'receiverId'>;
export type Media = { uri: string; kind: 'image' | 'voice' | 'file'; draft: Draft };

/** Members who are not people take this long to answer, and up to as much again. */
const ANSWER_MS = 1100;
const ANSWER_SPREAD_MS = 900;

/** Sends to one person. */
export function useSending(peerId: string) {
  const { t } = useSettings();
  const me = useMyIdentity();
  const uploading = useRef<Promise<void>>(undefined);
  const [isUploading, setIsUploading] = useState(false);

  const tellFailure = (title: string, retry: () => void) =>
    showAlert(title, undefined, [
      { text: t('取消'), style: 'cancel' },
      { text: t('重试'), onPress: retry },
    ]);

  /** Resolves once the message stands in the chat: it goes out by itself. */
  const send = async (draft: Draft) => {
    if (!peerId) return;
    const { message, sent } = await startDm({ ...draft, receiverId: peerId }, me);
    await showMessage(peerId, message);
    sent.then(
      async (outcome) => {
        await showMessage(peerId, outcome);
        const isSaid = ['text', 'emoji'].includes(outcome.msgType);
        if (isSaid && outcome.delivery !== 'refused') answerLater(peerId, outcome);
      },
      () => {
        void markStale(dmChatWith(peerId));
        tellFailure(t('发送失败，请检查网络'), () => void send(draft));
      },
    );
  };

  /** One file after the other. One that did not get to the server is never sent as an address of this device. */
  const sendMedia = async (media: Media): Promise<void> => {
    while (uploading.current) await uploading.current;
    setIsUploading(true);
    uploading.current = upload(media).finally(() => {
      uploading.current = undefined;
      setIsUploading(false);
    });
    return uploading.current;
  };
  const upload = async (media: Media) => {
    const { uri, kind, draft } = media;
    const mediaUrl = await uploadDmMedia(uri, kind);
    if (mediaUrl) return send({ ...draft, mediaUrl });
    const title = kind === 'image' ? t('图片上传失败，请检查网络') : t('发送失败，请检查网络');
    tellFailure(title, () => void sendMedia(media));
  };

  return { isUploading, send, sendMedia };
}

export type Sending = ReturnType<typeof useSending>;

function answerLater(peerId: string, { content, createdAt }: DmMessage) {
  if (!isSimulatedProfile(peerId)) return;
  const pause = Math.round(ANSWER_MS + Math.random() * ANSWER_SPREAD_MS);
  const answer = async () => {
    // By the clock of what it answers: it never stands above it.
    const reply = await fetchSimulatedReply(peerId, content, createdAt + pause);
    if (reply) await showMessage(peerId, reply);
  };
  setTimeout(() => void answer().catch(() => {}), pause);
}
