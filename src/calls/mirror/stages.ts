import { zh } from '@/i18n/zh';

export type VirozaStage =
  'boot' | 'speaking' | 'await_capture' | 'observing' | 'idle' | 'listening' | 'thinking';

/** What the mirror does, in a word and a light. */
export const STAGE_LABEL: Record<VirozaStage, { text: string; color: string }> = zh({
  boot: { text: '魔镜苏醒中', color: '#B79CFF' },
  speaking: { text: '魔镜说话中', color: '#6FCF97' },
  await_capture: { text: '看向镜头', color: '#FFD93D' },
  observing: { text: '魔镜正仔细打量', color: '#FFD93D' },
  idle: { text: '聆听中 · 说话即可', color: '#8FB4FF' },
  listening: { text: '正在聆听 · 说话即可', color: '#8FB4FF' },
  thinking: { text: '魔镜思考中', color: '#B79CFF' },
});
