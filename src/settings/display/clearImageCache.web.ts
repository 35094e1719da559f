/** A browser keeps pictures by itself; only what a page has put aside is the page's to clear. */
export async function clearImageCache(): Promise<void> {
  // Browsers offer the store to secure pages alone.
  if (!('caches' in globalThis)) return;
  for (const name of await caches.keys()) await caches.delete(name);
}
