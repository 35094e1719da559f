import { keepSpeech, keptSpeech } from '@/core/voice/keptSpeech';
import { playClip } from '@/core/voice/playClip';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** What can go wrong in a call, as it is said: whoever drives does not read. */
const SAID = zh({
  lineDead: '网络断了。信号一回来，我就接着听。',
  unheard: '没听清，请再说一次。',
  unanswered: '刚才没答上来，请再问我一次。',
  signedOut: '登录过期了。重新登录以后，我再接着答。',
  deaf: '麦克风没打开，我听不见你。',
  noMusic: '音乐没放出来，过一会儿再试。',
});
export type Trouble = keyof typeof SAID;

/** Has all of it spoken beforehand: without a line nobody could speak it. */
export async function keepTroubles(): Promise<void> {
  for (const words of Object.values(SAID)) await keepSpeech(tg(words));
}

export async function sayTrouble(trouble: Trouble, signal: AbortSignal): Promise<void> {
  const clip = await keptSpeech(tg(SAID[trouble])).catch(() => undefined);
  // What cannot be played still stands on the screen.
  if (clip) await playClip(clip, signal).catch(() => {});
}
