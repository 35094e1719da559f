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
  if (!file.exists) await File.downloadFileAsync(await fetchSpeech(text), file);
}

/** The address of a clip on the device, if it was kept. */
export async function keptSpeech(text: string): Promise<string | undefined> {
  const file = fileFor(text);
  return file.exists ? file.uri : undefined;
}
