import type { RichBlock } from '@/chat/conversation/chatMessage';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { AcupointCard } from '../acupoint/AcupointCard';
import { VideoCard } from '../video/VideoCard';

import { AnnotatedMapImage } from './AnnotatedMapImage';
import { BlockImage } from './BlockImage';
import { HealthNoteCard } from './HealthNoteCard';
import { ProductCard } from './ProductCard';

/** The card of a block. One that lacks what its card shows, or of a kind that this version does not know, has none. */
export function BlockCard({ block }: { block: RichBlock }) {
  const { childPrivacy } = useSettings();
  switch (block.type) {
    case 'annotated-image':
      return <AnnotatedMapImage {...block} />;
    case 'image':
      return <BlockImage {...block} />;
    case 'acupoint':
      return block.acupoint ? <AcupointCard data={block.acupoint} /> : null;
    case 'video':
      return <VideoCard {...block} />;
    case 'product':
      return childPrivacy ? null : <ProductCard {...block} />;
    case 'health-note':
      return <HealthNoteCard {...block} />;
    default:
      return null;
  }
}
