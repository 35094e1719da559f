import type { EndedCall } from '@/calls/peer/rtcCall';
import { bracketed } from '@/i18n/joined';

import { fmtDur } from '../look/fmtDur';

const OUTCOMES: Record<string, string> = {
  local_cancel: '已取消',
  remote_cancel: '对方已取消',
  reject: '已拒绝',
  remote_reject: '对方已拒绝',
  timeout: '未接听',
  busy: '对方正在通话中',
};

type Outcome = Pick<EndedCall, 'mode' | 'reason' | 'durationMs' | 'errorMessage'>;

/** What the conversation keeps of a call, in the words of whoever called. */
export function callRecordText(call: Outcome, t: (text: string) => string): string {
  const { mode, reason, durationMs, errorMessage } = call;
  const outcome = () => {
    if (Object.hasOwn(OUTCOMES, reason)) return t(OUTCOMES[reason]);
    if (reason.endsWith('_hangup')) return `${t('通话时长')} ${fmtDur(durationMs)}`;
    return errorMessage ? bracketed(t, t('通话中断'), errorMessage) : t('通话中断');
  };
  return `${mode === 'video' ? t('视频通话') : t('语音通话')} · ${outcome()}`;
}
