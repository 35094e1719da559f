import { fetchBlob } from '@/core/requests/fetchBlob';

/** Hands a PNG file to the system's share sheet; resolves to false where the browser has none for files. */
export async function sharePicture(uri: string, title: string): Promise<boolean> {
  const picture = await fetchBlob(uri, 10_000);
  const files = [new File([picture], `${title}.png`, { type: 'image/png' })];
  if (!navigator.canShare?.({ files })) return false;
  try {
    await navigator.share({ files, title });
  } catch (error) {
    // A browser reports a closed sheet as an error.
    if ((error as { name?: string } | null)?.name !== 'AbortError') throw error;
  }
  return true;
}
