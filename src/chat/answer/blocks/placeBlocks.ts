import type { ActionBlock, RichBlock } from '@/chat/conversation/chatMessage';

/** What is drawn besides the text, in the order in which it stands there. */
const KINDS: readonly RichBlock['type'][] = ['annotated-image', 'image', 'acupoint', 'video', 'health-note'];

const isFigure = (block: RichBlock) =>
  (block.type === 'annotated-image' || block.type === 'image') && block.anchor === 'FIGURE';

/** Where the blocks of an answer stand: one figure of each kind at the text's marker, the rest after the text. */
export function placeBlocks(blocks: readonly RichBlock[]) {
  const drawn = KINDS.flatMap((kind) => blocks.filter(({ type }) => type === kind)).filter(
    (block) => block.type !== 'image' || block.url,
  );
  const figures = drawn.filter(isFigure);
  return {
    figures: figures.filter(({ type }, at) => figures.findIndex((figure) => figure.type === type) === at),
    end: drawn.filter((block) => !isFigure(block)),
    actions: blocks.filter((block): block is ActionBlock => block.type === 'action'),
  };
}
