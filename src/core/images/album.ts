import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import type { ViewInstance } from 'react-native';

import { withLocalFile } from './localFile';

type Capture = (view: ViewInstance, options: { fileName: string }) => Promise<string>;
// An import would have our compiler judge the package's sources, which follow other rules.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { captureRef } = require('react-native-view-shot') as { captureRef: Capture };

/** Draws a view into a PNG file, also what is scrolled out of sight. */
export const pictureOf = (view: ViewInstance, name: string): Promise<string> =>
  captureRef(view, { fileName: name });

/** To add pictures. Choosing one needs no permission: the system shows the album by itself. */
export const readAlbumPermission = () => getPermissionsAsync(true);
/** Asks the user once; the system remembers the answer. */
export const askAlbumPermission = () => requestPermissionsAsync(true);

export const mayAddToAlbum = async (): Promise<boolean> => (await askAlbumPermission()).granted;

/** Keeps a picture among the user's photos. One from the network can be given a name there. */
export const addToAlbum = (uri: string, name?: string): Promise<void> =>
  withLocalFile(uri, async (file) => void (await Asset.create(file)), name);
