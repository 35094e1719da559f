import type { RichBlock } from '@/chat/conversation/chatMessage';
import { ELEMENT_REGIMENS } from '@/store/report/content/regimens/elementRegimens';
import { pictureUrl } from '../core/pictureUrl';

/** The movements of which there are pictures, by their codes. */
const MOVES: ReadonlyMap<string, string> = new Map([
  ['ex_taijiquan_01', '太极拳 · 起势'],
  ...Object.values(ELEMENT_REGIMENS).flatMap(({ exercise }) =>
    exercise.map(({ code, name }) => [code, name] as const),
  ),
]);

/** The picture and the film of a movement, as far as they have been drawn. Whoever wants to learn it need not unfold them. */
export function moveBlocks(code: string): RichBlock[] {
  const title = MOVES.get(code);
  const picture = pictureUrl(`tcm/img/exercise/${code}.webp`);
  const film = pictureUrl(`tcm/vid/exercise_dubbed/${code}.mp4`);
  return [
    ...(picture ? [{ type: 'image' as const, anchor: 'FIGURE', url: picture, caption: title }] : []),
    ...(film ? [{ type: 'video' as const, url: film, title, platform: '澄岚' }] : []),
  ];
}
