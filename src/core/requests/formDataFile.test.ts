import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { createFormDataFile } from './formDataFile';

jest.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => new TextEncoder().encode('the picture');
  },
}));

test("the phone's requests take a file part with its content", async () => {
  const file = await createFormDataFile('file:///a.jpg', '舌象.jpg', 'image/jpeg');
  const form = { entries: () => [['file', file]] } as unknown as FormData;
  const { body } = await convertFormDataAsync(form);
  expect(new TextDecoder().decode(body)).toMatch(/filename="%E8.*\.jpg"[^]*image\/jpeg[^]*the picture/);
});
