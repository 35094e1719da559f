import type { ImagePickerAsset } from 'expo-image-picker';

import { showAlert } from '@/core/dialogs/showAlert';

import { readablePictures } from './readablePictures';

jest.mock('@/core/dialogs/showAlert');

const picture = (uri: string, width: number) => ({ uri, width, height: width }) as ImagePickerAsset;

test('a damaged picture and what is none are told and left out', async () => {
  const good = picture('good', 80);
  expect(await readablePictures(() => Promise.resolve({ canceled: true, assets: null }))).toEqual([]);
  expect(showAlert).not.toHaveBeenCalled();
  const choice = { canceled: false as const, assets: [good, picture('damaged', 0)] };
  expect(await readablePictures(() => Promise.resolve(choice))).toEqual([good]);
  expect(await readablePictures(() => Promise.reject(new Error('Unsupported file type')))).toEqual([]);
  expect(showAlert).toHaveBeenCalledTimes(2);
});
