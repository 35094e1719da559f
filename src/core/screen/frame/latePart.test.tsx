import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';

import { latePart } from './latePart';

jest.mock('@/core/dialogs/showAlert', () => ({ showAlert: jest.fn() }));

test('a part whose code does not arrive is offered again, now and at its next opening', async () => {
  const load = jest.fn().mockRejectedValue(new Error('offline'));
  const Drawer = latePart<object>(load);
  const onClose = jest.fn();
  const view = await render(<Drawer open={false} onClose={onClose} />);
  expect(load).not.toHaveBeenCalled();

  await view.rerender(<Drawer open onClose={onClose} />);
  const press = async (label: string) => {
    const button = jest.mocked(showAlert).mock.lastCall![2]!.find(({ text }) => text === label)!;
    await act(async () => button.onPress?.());
  };
  await press('重试');
  await press('取消');
  expect([load.mock.calls.length, onClose.mock.calls.length]).toEqual([2, 1]);

  await view.rerender(<Drawer open={false} onClose={onClose} />);
  load.mockResolvedValue(() => <Text>抽屉</Text>);
  await view.rerender(<Drawer open onClose={onClose} />);
  expect(screen.getByText('抽屉')).toBeTruthy();
});
