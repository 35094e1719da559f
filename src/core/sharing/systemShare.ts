import { Share } from 'react-native';

import { overApp } from '@/core/screen/layers/overApp';

export type SystemShare = { message: string; title?: string };

/** Opens the system's share sheet; resolves to whether something was shared there. */
export async function openSystemShare(content: SystemShare): Promise<boolean> {
  return (await overApp(() => Share.share(content))).action === Share.sharedAction;
}
