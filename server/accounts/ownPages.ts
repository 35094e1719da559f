const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];
const APP_LINKS = 'chenglan:';

/** A page of this app: under our own address, on this machine, or a link that opens the installed app. */
export function isOwnPage(address: string, publicUrl: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  if (protocol === APP_LINKS) return true;
  return /^https?:$/.test(protocol) && [new URL(publicUrl).hostname, ...LOOPBACK].includes(hostname);
}
