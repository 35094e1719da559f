import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { callServer } from '@/core/requests/callServer';

import { PlanTaskPicker } from './PlanTaskPicker';

jest.mock('@/core/dialogs/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/core/navigation/safeRouter', () => ({ useSafeRouter: () => ({ push: jest.fn() }) }));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: jest.fn(),
}));

test('the chosen tasks replace a plan only after a question, and the result is told', async () => {
  const tasks = [{ taskName: '喝粥' }, { taskName: '泡脚', steps: ['烧水'] }];
  jest.mocked(callServer).mockImplementation(async (path, { body } = {}) => {
    if (path.endsWith('/extract')) return { tasks };
    return body ? { added: 1, updated: 0, removed: 3 } : { tasks: [{ task_name: '泡脚' }] };
  });
  const onClose = jest.fn();
  await render(<PlanTaskPicker text={`方案\r\n\n\n\n${'长'.repeat(3000)}`} onClose={onClose} />);

  await fireEvent.press(await screen.findByRole('checkbox', { name: '喝粥' }));
  await fireEvent.press(screen.getByText('替换计划'));
  await fireEvent.press(screen.getByText('替换为新计划（1项）'));
  expect(callServer).toHaveBeenCalledTimes(2);
  jest.mocked(showAlert).mock.calls[0][2]!.find(({ style }) => style === 'destructive')!.onPress!();

  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(callServer).toHaveBeenLastCalledWith('/cultivation/custom-tasks', {
    body: {
      tasks: [{ taskName: '泡脚', steps: ['烧水'], materials: '', principle: '', taboo: '' }],
      sourceExcerpt: `方案\n\n${'长'.repeat(1996)}`,
      mode: 'replace',
    },
  });
  expect(jest.mocked(showAlert).mock.calls[1].slice(0, 2)).toEqual([
    '已替换养生日历计划',
    '新增 1 项，移除旧计划 3 项，可在养生页每日打卡',
  ]);
});
