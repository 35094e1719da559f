const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];
const APP_LINKS = 'chenglan:';

export const isAppLink = (address: string): boolean => address.startsWith(APP_LINKS);

/** A page of this app: under our own address, or a link that opens the installed app. */
export function isOwnPage(address: string, publicUrl: string): boolean {
  if (!URL.canParse(address)) return false;
  return isAppLink(address) || new URL(address).origin === new URL(publicUrl).origin;
}

/** Whether a page may read our replies: during work on the app its pages come from another port of this machine. */
export const mayRead = (origin: string, publicUrl: string): boolean =>
  isOwnPage(origin, publicUrl) || (URL.canParse(origin) && LOOPBACK.includes(new URL(origin).hostname));
