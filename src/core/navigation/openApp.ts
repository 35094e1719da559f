import { Linking } from 'react-native';

/** Opens whichever app takes the address; resolves to false where none does. */
export async function openApp(url: string): Promise<boolean> {
  try {
    if (!(await Linking.canOpenURL(url))) return false;
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
