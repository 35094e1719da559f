import { act, renderHook } from '@testing-library/react-native';

import { showAlert } from '@/core/dialogs/showAlert';

import { usePendingImages } from './usePendingImages';

jest.mock('@/core/dialogs/showAlert');
jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));

test('each upload settles its own photo, and the newest four stay', async () => {
  const replies: ((reply: object, status?: number) => void)[] = [];
  globalThis.fetch = jest.fn(
    () =>
      new Promise<Response>((resolve) =>
        replies.push((reply, status = 200) => resolve(new Response(JSON.stringify(reply), { status }))),
      ),
  );
  const { result } = await renderHook(usePendingImages);
  await act(async () => {
    for (const uri of ['1', '2', '3', '4', '5']) void result.current.upload(uri);
  });
  expect(result.current.images.map(({ localUri }) => localUri)).toEqual(['2', '3', '4', '5']);

  const photo = { url: 'u', key: 'k', isHuman: 'yes' };
  await act(async () => {
    result.current.remove(result.current.images[2].id);
    replies[0]({ code: 0, data: photo });
    replies[4]({ code: 0, data: photo });
    replies[3]({ code: 0, data: photo });
    replies[1]({ code: 1, error: '图片太大' }, 413);
  });
  expect(result.current.images.map(({ localUri, status }) => localUri + status)).toEqual([
    '3uploading',
    '5ready',
  ]);
  expect(result.current.ready).toEqual([{ url: 'u', key: 'k', isHuman: false }]);
  expect(showAlert).toHaveBeenCalledWith('上传失败', '图片太大');
});
