import { alarmIn } from '@/hearing/danger/alarmIn';
import { detectPlayIntent } from '@/chat/answer/intents/detectPlayIntent';
import { textOf, textsOf } from '@/core/requests/replyFields';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import type { Speaker } from '../core/speaker';
import { heededQuestion } from './heededQuestion';
import { openConversation, conversationsOf } from '../core/conversations';

/** The app knows the mirror's conversation by this title. */
const MIRROR = 'radu';

/** There is one conversation with the mirror, which every session goes on with. */
export function mirrorConversation(own: OwnRecords): string {
  const held = conversationsOf(own)
    .list()
    .find(({ title }) => title === MIRROR);
  return openConversation(own, held?.id, MIRROR).id;
}

/** How the mirror asks to be shown something. */
const GUIDES = {
  face: '正对镜头，放松表情，让我看看气色。',
  tongue: '把舌头自然伸出来，我看一眼就好。',
  eye: '靠近一点，睁开眼睛看着我。',
  hand: '手掌摊开，伸到镜头前。',
  posture: '退后两步，自然站着，让我看看体态。',
} as const;

type Turn = { reply: string; action: string };

/** A question may end in brackets that are not spoken. */
const withoutAside = (question: string) => (question.endsWith('）') ? question.split('（')[0] : question);

/** What the mirror says next, and what it wants to see or hear after that. */
export async function mirrorTurn(
  body: Call['body'],
  answer: (text: string) => Promise<string>,
  { say, readsChinese }: Speaker,
): Promise<Turn> {
  /** Goes on to the next thing to see; when all has been seen it listens. */
  const ask = (reply: string, next: string): Turn =>
    Object.hasOwn(GUIDES, next)
      ? {
          reply: [reply, say(GUIDES[next as keyof typeof GUIDES])].join(readsChinese ? '' : ' '),
          action: `observe_${next}`,
        }
      : { reply, action: 'listen' };
  const scene = textOf(body.scene);
  const next = textOf(body.nextPreferredObservation);
  const name = textOf(body.userName);
  if (scene === 'greet') {
    const greeting = name ? say('{name}，我在。', { name }) : say('我在。');
    return ask(readsChinese ? `${greeting}先` : greeting, 'face');
  }
  if (scene === 'auto_insight')
    return { reply: say('坐久了，肩膀放下来一点，喝口水再聊。'), action: 'listen' };
  if (scene.endsWith('_observed')) {
    const seen = textOf(body.observation).split(/[。；]/)[0];
    const [question] = textsOf(body.recommendedFollowups);
    if (question) return { reply: `${seen}。${withoutAside(question)}`, action: 'listen' };
    return ask(`${seen}。`, next);
  }
  const text = await heededQuestion(body.userText);
  const alarm = alarmIn(text);
  // Only the conversation has a player.
  if (!alarm && detectPlayIntent(text))
    return { reply: say('我这里放不出音乐。到聊天里说一声，就能放给你听。'), action: 'listen' };
  const reply = await answer(text);
  // Whoever needs help now, or may need it, is not asked to show a hand.
  return alarm ? { reply, action: alarm.isSure ? 'none' : 'listen' } : ask(reply, next);
}
