import { render, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';

import { handPersonalKvTo, writePersonal } from '@/core/storage/personalKv';

import type { Skill } from './skillRecords';
import { SkillReminderOwner } from './SkillReminderOwner';
import { countSkillReminders, syncSkillReminders } from './skillReminders';

const mockHeld = new Map<string, string>();
let mockGranted = true;
let mockCount = 0;
jest.mock('@/core/notices/systemNotices', () => ({
  readPermission: async () => ({ granted: mockGranted }),
  setNoticeChannel: async () => {},
  scheduleNotice: async ({ title, body }: Record<string, string>, { hour }: { hour: number }) => {
    const id = `notice-${(mockCount += 1)}`;
    mockHeld.set(id, `${hour} ${title}: ${body}`);
    return id;
  },
  scheduledNoticeIds: async () => [...mockHeld.keys()],
  cancelNotice: async (id: string) => void mockHeld.delete(id),
  cancelAllNotices: async () => mockHeld.clear(),
}));

const tea: Skill = { id: '1', name: '喝茶 8:00 20:00', status: 'enabled' };
const walk: Skill = { id: '2', name: '散步', summary: '每天散步', status: 'enabled' };
const later: Skill = { id: '3', name: '每天练字', status: 'draft' };

test('the device holds the reminders of the last list alone, however quickly the lists follow', async () => {
  await Promise.all([
    syncSkillReminders([tea, walk]),
    syncSkillReminders([walk]),
    syncSkillReminders([tea, later]),
  ]);
  expect([...mockHeld.values()]).toEqual([
    '8 喝茶 8:00 20:00: 该技能到点啦',
    '20 喝茶 8:00 20:00: 该技能到点啦',
  ]);
  expect(await syncSkillReminders([tea, walk])).toEqual({ scheduled: 3, permission: true });
  expect(await countSkillReminders()).toBe(3);

  mockGranted = false;
  expect(await syncSkillReminders([tea])).toEqual({ scheduled: 0, permission: false });
  expect(mockHeld.size).toBe(0);
});

test('the reminders of one person stop when another signs in, and come back with the first', async () => {
  mockGranted = true;
  await handPersonalKvTo('ann');
  await writePersonal('cl_skills_cache', [tea]);
  await syncSkillReminders([tea]);
  await render(createElement(SkillReminderOwner));
  await handPersonalKvTo('ben');
  await waitFor(() => expect(mockHeld.size).toBe(0));
  await handPersonalKvTo('ann');
  await waitFor(() => expect(mockHeld.size).toBe(2));
});
