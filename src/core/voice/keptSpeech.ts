import { Directory, File, Paths } from 'expo-file-system';

import { fetchSpeech } from './fetchSpeech';

const fileFor = (text: string): File => {
  const folder = new Directory(Paths.document, 'speech');
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, `${encodeURIComponent(text).replaceAll('%', '').slice(0, 120)}.audio`);
};

/** Has a text spoken that must be heard without a network, too. */
export async function keepSpeech(text: string): Promise<void> {
  const file = fileFor(text);
  if (file.exists) return;
  // Android fills the file as the clip arrives: half of one is none.
  const arriving = new File(Paths.cache, file.name);
  await File.downloadFileAsync(await fetchSpeech(text), arriving, { idempotent: true });
  await arriving.move(file);
}

/** The address of a clip on the device, if it was kept. */
export async function keptSpeech(text: string): Promise<string | undefined> {
  const file = fileFor(text);
  return file.exists ? file.uri : undefined;
}
