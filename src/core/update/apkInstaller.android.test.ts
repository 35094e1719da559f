import { startActivityAsync } from 'expo-intent-launcher';

import { downloadAndInstallApk } from './apkInstaller.android';

const mockFiles = new Map<string, string>();
let mockDownload = '';
const mockFetched = jest.fn();
jest.mock('expo-file-system', () => {
  class File {
    name: string;
    constructor(_folder: unknown, name: string) {
      this.name = name;
    }
    get exists() {
      return mockFiles.has(this.name);
    }
    get size() {
      return this.textSync().length;
    }
    textSync = () => mockFiles.get(this.name) ?? '';
    writeSync = (text: string) => mockFiles.set(this.name, text);
    delete = () => mockFiles.delete(this.name);
    digest = async () => `digest of ${this.textSync()}`;
    static downloadFileAsync = async (url: string, file: File) => {
      mockFetched(url);
      file.writeSync(mockDownload);
    };
  }
  const cache = { list: () => [...mockFiles.keys()].map((name) => new File(cache, name)) };
  return { File, Paths: { cache } };
});
jest.mock('expo-intent-launcher', () => ({ ResultCode: { Success: -1 }, startActivityAsync: jest.fn() }));

const installer = jest.mocked(startActivityAsync);
const manifest = {
  versionCode: 60,
  versionName: '1',
  apkUrl: 'https://dl/any.apk',
  force: false,
  sizeBytes: 7,
};
const install = (changes = {}) => downloadAndInstallApk({ ...manifest, ...changes }, () => {});

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockFiles.clear();
  mockFiles.set('photo.jpg', 'mine').set('chenglan-update-59.apk', 'old');
  mockDownload = 'package';
});

test('a cancelled installation starts again without a download, and a finished one leaves nothing', async () => {
  installer.mockResolvedValueOnce({ resultCode: 0 });
  expect(await install()).toEqual({ ok: false, reason: 'cancelled' });
  expect([...mockFiles.keys()]).toEqual(['photo.jpg', 'chenglan-update-60.apk', 'chenglan-update-60.apk.ok']);

  installer.mockResolvedValueOnce({ resultCode: -1 });
  expect(await install({ md5: 'DIGEST OF PACKAGE' })).toEqual({ ok: true });
  expect(mockFetched).toHaveBeenCalledTimes(1);
  expect([...mockFiles.keys()]).toEqual(['photo.jpg']);
});

test.each([
  ['cut off', { sizeBytes: 8 }],
  ['changed on the way', { md5: 'other' }],
  ['changed on the way, with the same md5', { md5: 'digest of package', sha256: 'other' }],
])('a package that was %s never reaches the installer', async (_fault, changes) => {
  expect(await install(changes)).toEqual({ ok: false, reason: 'download' });
  expect(installer).not.toHaveBeenCalled();
  expect([...mockFiles.keys()]).toEqual(['photo.jpg']);
});
