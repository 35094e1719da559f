import { screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { PlanTaskPicker } from './PlanTaskPicker';

test('the chosen tasks replace a plan only after a question, and the result is told', async () => {
  const onClose = jest.fn();
  const text = `方案\r\n\n\n\n${'长'.repeat(3000)}`;
  const { asked, press } = await renderScreen(<PlanTaskPicker text={text} onClose={onClose} />, {
    replies: {
      'POST /cultivation/custom-tasks/extract': {
        tasks: [{ taskName: '喝粥' }, { taskName: '泡脚', steps: ['烧水'] }],
      },
      'GET /cultivation/custom-tasks': { tasks: [{ task_name: '泡脚' }] },
      'POST /cultivation/custom-tasks': { added: 1, updated: 0, removed: 3 },
    },
  });
  await press('喝粥');
  await press('替换计划');
  await press('替换为新计划（1项）');
  expect(asked('POST /cultivation/custom-tasks')).toEqual([]);
  await press('确认替换');

  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(asked('POST /cultivation/custom-tasks')).toEqual([
    {
      tasks: [{ taskName: '泡脚', steps: ['烧水'], materials: '', principle: '', taboo: '' }],
      sourceExcerpt: `方案\n\n${'长'.repeat(1996)}`,
      mode: 'replace',
    },
  ]);
  await screen.findByText('已替换养生日历计划');
  await screen.findByText('新增 1 项，移除旧计划 3 项，可在养生页每日打卡');
});
