import type { ViewInstance } from 'react-native';

import { addToAlbum, mayAddToAlbum, pictureOf } from './album';

/**
 * Keeps a view as a picture among the user's photos; Android finds only one with `collapsable={false}`.
 * Resolves to false where the user does not allow it.
 */
export async function saveViewToAlbum(view: ViewInstance, name: string): Promise<boolean> {
  if (!(await mayAddToAlbum())) return false;
  await addToAlbum(await pictureOf(view, name));
  return true;
}
