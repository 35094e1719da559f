import { ServerError } from '@/core/requests/callServer';

import { uploadAttachment } from './papersApi';

const mockFolder = [{ fileName: '报告.pdf' }];
let mockUpload: () => void;
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: async () => [...mockFolder],
  uploadTo: async () => mockUpload(),
}));

const report = { uri: 'file:///a.pdf', name: '报告.pdf', type: 'application/pdf' };

test('a paper that is kept has not failed, although its answer got lost', async () => {
  mockUpload = () => {
    throw new ServerError(0);
  };
  await expect(uploadAttachment(report)).rejects.toThrow();
  mockUpload = () => {
    mockFolder.push({ fileName: report.name });
    throw new ServerError(0);
  };
  await uploadAttachment(report);
});
