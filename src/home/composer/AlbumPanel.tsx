import { useEffect, useState, type ComponentProps } from 'react';

import { PlusPanel } from '@/core/composer/PlusPanel';

import { fileOfPhoto, loadRecentPhotos } from './recentPhotos';

type AlbumPanelProps = Pick<ComponentProps<typeof PlusPanel>, 'onAction' | 'onPhoto'>;

/** Offers the album's newest photos. */
export function AlbumPanel({ onAction, onPhoto }: AlbumPanelProps) {
  return (
    <PlusPanel
      photos={useRecentPhotos()}
      onAction={onAction}
      onPhoto={(photo) => void fileOfPhoto(photo).then(onPhoto)}
    />
  );
}

/** What the last opening showed, until the album has been read again. */
let lastPhotos: string[] = [];

function useRecentPhotos(): string[] {
  const [photos, setPhotos] = useState(lastPhotos);
  useEffect(() => {
    loadRecentPhotos()
      .then((found) => setPhotos((lastPhotos = found)))
      .catch((error) => console.error('加载相册失败:', error));
  }, []);
  return photos;
}
