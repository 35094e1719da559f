import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { readPermission } from '@/core/notices/systemNotices';

import { refusal, renderScreen } from '../../../tests/renderScreen';
import type { Skill } from '../skillRecords';
import { SkillCenterScreen } from './SkillCenterScreen';

jest.mock('@/core/notices/systemNotices', () => ({
  readPermission: jest.fn(async () => ({ granted: false })),
  setNoticeChannel: async () => {},
  scheduledNoticeIds: async () => [],
  ringsOnTime: async () => true,
}));

const tea: Skill = { id: 'tea', name: '喝茶', summary: '每天 07:30 提醒', status: 'enabled' };
const walk: Skill = { id: 'walk', name: '散步', status: 'disabled', success_count: 2, fail_count: 1 };

test('nobody is asked to allow reminders for a skill that has no time', async () => {
  await renderScreen(<SkillCenterScreen />, { replies: { 'GET /skills': [{ ...walk, status: 'enabled' }] } });
  await screen.findByText('散步');
  await waitFor(() => expect(readPermission).toHaveBeenCalled());
  expect(screen.queryByText('开启提醒')).toBeNull();
});

test('a task from another screen becomes a skill once, and skills are switched where they stand', async () => {
  const generate = jest.fn(() => ({ ...tea, id: 'new', status: 'draft' }));
  const replies = {
    'GET /skills': [tea, walk],
    'POST /skills/auto-generate': generate,
    'POST /skills/walk/enable': () => {
      replies['GET /skills'] = refusal(500, '稍后再来') as never;
      return { ...walk, status: 'enabled' };
    },
    'POST /skills/tea/disable': refusal(409, '正在运行'),
  };
  const app = await renderScreen(<SkillCenterScreen />, { replies, params: { task: ' 每天喝茶 ' } });
  await waitFor(() =>
    expect(app.place()).toMatchObject({ path: '/skill-detail', params: { id: 'new', draft: '1' } }),
  );
  await app.back();
  expect(app.asked('POST /skills/auto-generate')).toEqual([{ task: '每天喝茶' }]);

  expect(await screen.findByText('喝茶 07:30')).toBeTruthy();
  expect(screen.getByText('预演 3 次 · 成功率 67%')).toBeTruthy();
  const user = userEvent.setup();
  const press = async (name: string) => user.press(await screen.findByRole('switch', { name }));
  await press('散步');
  expect(await screen.findByText('散步 仅即时执行')).toBeTruthy();
  await press('喝茶');
  expect(await screen.findByText('正在运行')).toBeTruthy();
});
