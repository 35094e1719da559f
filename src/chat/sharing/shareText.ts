import { setStringAsync } from 'expo-clipboard';
import { Share } from 'react-native';

export type ShareResult = 'shared' | 'cancelled' | 'failed';

/** Opens the system's share sheet. */
export async function shareText(text: string): Promise<ShareResult> {
  try {
    const { action } = await Share.share({ message: text, title: text.split('\n')[0] });
    return action === Share.sharedAction ? 'shared' : 'cancelled';
  } catch (error) {
    // A browser reports a closed sheet as an error.
    return (error as { name?: string } | null)?.name === 'AbortError' ? 'cancelled' : 'failed';
  }
}

export async function copyShareText(text: string): Promise<boolean> {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}
