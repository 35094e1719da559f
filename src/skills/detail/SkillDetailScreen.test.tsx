/*
 * Renders the detail screen against canned replies and a mocked notice module, then presses
 * through it as a user would. Enabling a skill fills a shared map of ringing notices and deleting
 * it empties the map, so the assertions read what the device would ring. The map and the
 * permission flag outlive a single test, so order matters: the second test turns permission off
 * and the third runs with it still off.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { renderScreen } from '../../../tests/renderScreen';
import type { Skill } from '../skillRecords';
import { SkillDetailScreen } from './SkillDetailScreen';

/**
 * Jest hoists `jest.mock` above these declarations and lets its factory refer to outer variables
 * only when their names start with "mock".
 */
const mockRinging = new Map<string, string>();
let mockGranted = true;
jest.mock('@/core/notices/systemNotices', () => ({
  readPermission: async () => ({ granted: mockGranted }),
  askPermission: async () => ({ granted: mockGranted }),
  setNoticeChannel: async () => {},
  ringsOnTime: async () => true,
  // Keeps title and hour alone, so a pill at 08:00 and 20:00 is held as "吃药 8" and "吃药 20".
  scheduleNotice: async (id: string, { title }: { title: string }, { hour }: { hour: number }) =>
    void mockRinging.set(id, `${title} ${hour}`),
  scheduledNoticeIds: async () => [...mockRinging.keys()],
  cancelNotice: async (id: string) => void mockRinging.delete(id),
}));

const open = async (skill: Skill) => {
  const replies = {
    [`GET /skills/${skill.id}`]: skill,
    [`GET /skills/${skill.id}/runs`]: [],
    [`GET /skills/${skill.id}/memories`]: [],
    [`POST /skills/${skill.id}/enable`]: { ...skill, status: 'enabled' },
    [`DELETE /skills/${skill.id}`]: {},
  };
  await renderScreen(<SkillDetailScreen />, { replies, params: { id: skill.id, draft: '1' } });
  return userEvent.setup();
};
const pill: Skill = { id: 'pill', name: '吃药', trigger_text: '早8点晚8点吃药', status: 'draft' };

test('a skill reminds as soon as it is agreed to, and never again once it is deleted', async () => {
  const user = await open(pill);
  await user.press(await screen.findByText('确认启用'));
  expect(await screen.findByText('每天 08:00、20:00 会提醒你', {}, { timeout: 5000 })).toBeTruthy();
  expect([...mockRinging.values()]).toEqual(['吃药 8', '吃药 20']);
  await user.press(screen.getAllByText('好的').at(-1) ?? screen.getByText('确定'));
  await user.press(screen.getByText('删除'));
  // The page's own button bears the same word as the one that confirms, so the last match is
  // pressed.
  await user.press(screen.getAllByText('删除').at(-1)!);
  await waitFor(() => expect(mockRinging.size).toBe(0));
  // A dialog that is still closing would stand in the way of the next test's.
  await waitFor(() => expect(screen.queryByText('删除技能')).toBeNull(), { timeout: 5000 });
});

test('it says that notices are off', async () => {
  mockGranted = false;
  const user = await open({ ...pill, id: 'off' });
  await user.press(await screen.findByText('确认启用'));
  expect(await screen.findByText('已启用，但通知没有打开', {}, { timeout: 5000 })).toBeTruthy();
});

test('a draft says what a daily reminder cannot do', async () => {
  // "每周一" is the phrase that `unlikeEveryDay` returns and the head quotes; the warning needs no
  // press, as it shows on a draft too.
  await open({ ...pill, id: 'monday', trigger_text: '每周一早上8点吃药' });
  expect(await screen.findByText(/「每周一」不是每天的事/)).toBeTruthy();
});
