/** The invitation code in a link; undefined when it has none. */
export function officerCodeFromDeepLink(link?: string | null): string | undefined {
  const value = /[?&]code=([^&#]+)/i.exec(link ?? '')?.[1];
  return value ? decoded(value).trim().toUpperCase() || undefined : undefined;
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
