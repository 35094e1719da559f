import { fireEvent, render, screen } from '@testing-library/react-native';

import type { RichBlock } from '@/chat/conversation/chatMessage';

import { RichAIContent } from './RichAIContent';

jest.mock('react-native-webview', () => ({}));

test('damaged blocks do not take the answer with them', async () => {
  const blocks = [
    null,
    { type: 'annotated-image', imageType: 'constructor', annotations: [{ zone: 'tip' }] },
    { type: 'annotated-image', annotations: [null, { zone: 'constructor', finding: '略红' }] },
    { type: 'acupoint', acupoint: {} },
  ] as unknown as RichBlock[];
  await render(<RichAIContent content="早睡。" blocks={blocks} fontSize={15} />);
  expect(screen.getByText('早睡。')).toBeTruthy();
  expect(screen.getByText(/略红/)).toBeTruthy();
});

test('a place that the answer speaks of opens by its button', async () => {
  const onOpen = jest.fn();
  const way = {
    type: 'action',
    action: 'open',
    label: '拍照看看',
    screen: '/camera',
    params: { mode: 'face' },
  } as const;
  await render(<RichAIContent content="正对着拍一张。" blocks={[way]} fontSize={15} onOpen={onOpen} />);
  await fireEvent.press(screen.getByText('拍照看看'));
  expect(onOpen).toHaveBeenCalledWith('/camera', { mode: 'face' });
});
