/** Parts of the names of hosts that serve our pictures over HTTPS too: the product's own and its picture stores. */
const SECURE_HOSTS = (process.env.EXPO_PUBLIC_SECURE_PICTURE_HOSTS || 'chenglan').split(',');

/** The address under which an avatar can be loaded; stored ones date from before HTTPS, or name no scheme. */
export function normalizeAvatarUri(raw?: string | null): string | undefined {
  const address = raw?.trim().replace(/^\/\//, 'https://');
  if (!address) return undefined;
  const host = /^http:\/\/([^/]*)/.exec(address)?.[1].toLowerCase();
  const isSecure = host !== undefined && SECURE_HOSTS.some((part) => host.includes(part));
  return isSecure ? address.replace('http:', 'https:') : address;
}

/** The letter that stands for a person without a picture. */
export function initialOf(name?: string | null): string {
  const [first = '澄'] = name?.trim() ?? '';
  return /[a-z]/.test(first) ? first.toUpperCase() : first;
}
