import { render, screen } from '@testing-library/react-native';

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
