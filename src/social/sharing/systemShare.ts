import { Share } from 'react-native';

/** Opens the system's share sheet; resolves to whether something was shared there. */
export async function openSystemShare(content: { message: string; title: string }): Promise<boolean> {
  return (await Share.share(content)).action === Share.sharedAction;
}
