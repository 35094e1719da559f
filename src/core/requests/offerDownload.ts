/** Puts a file among a browser's downloads. Its address ends with "#" and the file's name. */
export function offerDownload(uri: string) {
  const [href, fileName] = uri.split('#');
  const link = document.createElement('a');
  Object.assign(link, { href, download: decodeURIComponent(fileName) }).click();
  // The browser reads it after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
