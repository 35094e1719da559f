import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** What a call shows while it does one thing after the other. */
export const VOICE_CALL_PHASE_TEXT = zh({
  connecting: '正在接通…',
  idle: '我在听，请讲…',
  recording: '正在聆听…停顿片刻自动识别，轻触可立即说完',
  processing: '澄岚正在思考…',
  speaking: '澄岚正在说话…轻触可打断',
});
export type VoiceCallPhase = keyof typeof VOICE_CALL_PHASE_TEXT;

/** Until which hour each greeting holds. */
const GREETINGS = zh([
  [6, '夜深了'],
  [11, '早上好'],
  [14, '中午好'],
  [18, '下午好'],
  [24, '晚上好'],
] as const);

export function buildGreeting(userName: string, hour: number): string {
  const [, greeting] = GREETINGS.find(([until]) => hour < until)!;
  return tpl(tg, '{name}，{greeting}。我是澄岚，很高兴接到你的电话，有什么想聊的，直接告诉我就好。', {
    name: userName || tg('朋友'),
    greeting: tg(greeting),
  });
}

/** Tells the assistant that its words will be heard, not read. It understands this in any language. */
export const callInstruction = (userName: string): string =>
  `你正在与用户进行语音电话交流${userName && `，对方叫${userName}`}。请用口语化、简洁温暖的方式回答，每次回复控制在 100 字以内，不要使用 markdown 格式、列表或表情符号。`;
