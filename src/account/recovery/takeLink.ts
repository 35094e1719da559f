import * as Linking from 'expo-linking';

/** The link that opened the page. It is there once: a later visit is not about it. */
export function takeLink(): string | null {
  const link = Linking.getLinkingURL();
  Linking.clearInitialURL();
  return link;
}
