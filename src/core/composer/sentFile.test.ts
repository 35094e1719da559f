import { showAlert } from '@/core/dialogs/showAlert';

import { chooseFile, uploadFile, type ChosenFile } from './sentFile';

let mockKept: object;
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  uploadTo: async () => mockKept,
}));
jest.mock('@/core/dialogs/showAlert');
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => {
    throw new Error('already open');
  },
}));

const send = (kept: object, chosen: Partial<ChosenFile> = {}) => {
  mockKept = { key: 'k', url: 'u', ...kept };
  return uploadFile({ uri: 'file:///a', name: '', ...chosen });
};

test('what the server does not say of a file is told by the file itself', async () => {
  const chosen = { name: '体检.pdf', size: 12, mimeType: 'application/pdf' };
  expect(await send({}, chosen)).toMatchObject({ name: '体检.pdf', size: 12, mime: 'application/pdf' });
  expect(await send({ name: '', size: 0 })).toMatchObject({ name: '未命名文件', size: 0 });
  await expect(send({ url: undefined }, chosen)).rejects.toThrow();
});

test('a choice of files that does not open is told', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(await chooseFile()).toBeUndefined();
  expect(showAlert).toHaveBeenCalled();
});
