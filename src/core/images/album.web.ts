import type { ViewInstance } from 'react-native';

import { fetchBlob } from '@/core/requests/fetchBlob';
import { offerDownload } from '@/core/requests/offerDownload';

const LIMIT_MS = 60_000;

export async function pictureOf(view: ViewInstance, name: string): Promise<string> {
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view as unknown as HTMLElement, {
    backgroundColor: null,
    useCORS: true,
    scale: Math.max(2, devicePixelRatio),
    logging: false,
  });
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  if (!picture) throw new Error('The view is too large for a picture.');
  return withName(picture, `${name}.png`);
}

/** Whoever uploads the picture takes its name and kind from the end of its address. */
const withName = (picture: Blob, name: string) =>
  `${URL.createObjectURL(picture)}#${encodeURIComponent(name)}`;

/** A browser has no album: pictures go among its downloads. */
export const mayAddToAlbum = async () => true;
export const readAlbumPermission = async () => ({ granted: true });
export const askAlbumPermission = readAlbumPermission;

export async function addToAlbum(uri: string, name = nameIn(uri)): Promise<void> {
  if (uri.startsWith('blob:')) return offerDownload(uri);
  // A link would open a picture of another site instead of keeping it.
  offerDownload(withName(await fetchBlob(uri, LIMIT_MS), name));
}

const nameIn = (uri: string) => uri.split(/[?#]/)[0].split('/').at(-1) || 'image.png';
