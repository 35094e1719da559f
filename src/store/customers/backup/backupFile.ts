/*
 * Hands a backup to the system's share sheet by way of a cache file, and reads back one that staff
 * pick.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

import { overApp } from '@/core/screen/layers/overApp';

export async function offerBackup(bytes: Uint8Array<ArrayBuffer>, name: string): Promise<void> {
  const file = new File(Paths.cache, name);
  // Without overwrite, a file left by an earlier backup of that name would make this throw.
  file.create({ overwrite: true });
  file.write(bytes);
  await overApp(() => shareAsync(file.uri, { dialogTitle: '保存备份文件' }));
}

/** Nothing where nobody chose one. */
export async function chooseBackup(): Promise<Uint8Array | undefined> {
  const { assets } = await overApp(() => getDocumentAsync({ copyToCacheDirectory: true }));
  return assets?.[0] && new File(assets[0].uri).bytes();
}
