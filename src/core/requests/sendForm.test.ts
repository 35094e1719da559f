import { File, Paths } from 'expo-file-system';

import { createFormDataFile } from './formDataFile';
import { sendForm } from './sendForm';

jest.unmock('./sendForm');
const { default: PhoneForm } = jest.requireActual<{ default: typeof FormData }>(
  'react-native/Libraries/Network/FormData',
);

test('a form goes out from the disk with its fields and its file, and leaves nothing there', async () => {
  const picture = new File(Paths.cache, 'a.jpg');
  picture.write(new Uint8Array(2_500_000).fill(7));
  const form = new PhoneForm();
  form.append('kind', '舌');
  form.append('file', await createFormDataFile(picture.uri, '舌象.jpg', 'image/jpeg'));

  let sent: unknown[] = [];
  jest.spyOn(File.prototype, 'upload').mockImplementation(async function (
    this: File,
    _url,
    { headers } = {},
  ) {
    const form = await new Response(await this.bytes(), { headers }).formData();
    sent = [...form.getAll('kind'), ...form.getAll('file')];
    return { status: 201, body: '{}', headers: {} };
  });
  const reply = await sendForm('https://a.test', {
    method: 'POST',
    headers: { 'x-session': 'ann' },
    body: form,
    signal: new AbortController().signal,
  });

  expect([reply.status, await reply.text()]).toEqual([201, '{}']);
  const [kind, file] = sent as [string, globalThis.File];
  expect([kind, decodeURIComponent(file.name), file.type]).toEqual(['舌', '舌象.jpg', 'image/jpeg']);
  expect(file.size).toBe(picture.size);
  expect(Paths.cache.list().map(({ name }) => name)).toEqual(['a.jpg']);
});
