/*
 * In the browser, offers a backup as a download and reads the bytes of a file that staff choose.
 */
import { getDocumentAsync } from 'expo-document-picker';

import { offerDownload } from '@/core/requests/offerDownload';
import { overApp } from '@/core/screen/layers/overApp';

export async function offerBackup(bytes: Uint8Array<ArrayBuffer>, name: string): Promise<void> {
  // A blob URL has no file name, so the encoded name goes along in the fragment.
  offerDownload(`${URL.createObjectURL(new Blob([bytes]))}#${encodeURIComponent(name)}`);
}

/** Nothing where nobody chose one. */
export async function chooseBackup(): Promise<Uint8Array | undefined> {
  const { assets } = await overApp(() => getDocumentAsync({ base64: false }));
  const file = assets?.[0]?.file;
  return file && new Uint8Array(await file.arrayBuffer());
}
