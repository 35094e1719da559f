import { create } from 'zustand';

import { fmtDur } from '../look/fmtDur';

export type CallMode = 'audio' | 'video';

export type EndedCall = {
  callId: string;
  peerId: string;
  mode: CallMode;
  incoming: boolean;
  reason: string;
  /** From the connection on. */
  durationMs: number;
  errorMessage: string | null;
};

type PeerCalls = {
  /** Rings somebody. Calls are offered only while there is a way to make them. */
  startCall?: (call: {
    peerId: string;
    peerName: string;
    mode: CallMode;
  }) => Promise<{ ok: boolean; error?: string }>;
  isStarting?: boolean;
  lastEndedCall?: EndedCall | null;
  clearLastEndedCall?: () => void;
};

/** Whoever carries calls between members fills this in. */
export const usePeerCalls = create<PeerCalls>(() => ({}));

const OUTCOMES: Record<string, string> = {
  local_cancel: '已取消',
  remote_cancel: '对方已取消',
  reject: '已拒绝',
  remote_reject: '对方已拒绝',
  timeout: '未接听',
  busy: '对方正在通话中',
};

/** What the conversation keeps of a call, in the words of whoever called. */
export function callRecordText(call: EndedCall, t: (text: string) => string): string {
  const { mode, reason, durationMs, errorMessage } = call;
  const outcome = () => {
    if (reason in OUTCOMES) return t(OUTCOMES[reason]);
    if (reason.endsWith('_hangup')) return `${t('通话时长')} ${fmtDur(durationMs)}`;
    return t('通话中断') + (errorMessage ? `（${errorMessage}）` : '');
  };
  return `${mode === 'video' ? t('视频通话') : t('语音通话')} · ${outcome()}`;
}
