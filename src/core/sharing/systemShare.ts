import { Share } from 'react-native';

export type SystemShare = { message: string; title?: string };

/** Opens the system's share sheet; resolves to whether something was shared there. */
export async function openSystemShare(content: SystemShare): Promise<boolean> {
  return (await Share.share(content)).action === Share.sharedAction;
}
