import { IS_FOR_STORE } from '@/core/config/variant';

import { loadNewestPhotos } from './newestPhotos';

export { albumFileOf as fileOfPhoto } from './newestPhotos';

/** A store takes no app that may read all photos: there the system's own album has to do. */
export const loadRecentPhotos = async (): Promise<string[]> => (IS_FOR_STORE ? [] : loadNewestPhotos());
