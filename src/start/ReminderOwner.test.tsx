import { render, waitFor } from '@testing-library/react-native';

import { pause } from '@/core/requests/pause';
import { noteCurrentPerson } from '@/core/session/person';
import { sealOf } from '@/core/storage/asideSeal';
import { handPersonalKvTo, putPersonalKvAside, writePersonal } from '@/core/storage/personalKv';
import type { Skill } from '@/skills/skillRecords';

import { ReminderOwner } from './ReminderOwner';

const mockHeld = new Map<string, string>();
let mockToken: string | undefined;
let mockList: Skill[] | undefined;
jest.mock('@/core/session/useSessionToken', () => ({ useSessionToken: () => mockToken }));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: async (path: string) => {
    if (path === '/cultivation/settings') return { remindSchedule: false };
    if (!mockList) throw new Error('no network');
    return mockList;
  },
}));
jest.mock('@/core/notices/systemNotices', () => ({
  readPermission: async () => ({ granted: true }),
  setNoticeChannel: async () => {},
  ringsOnTime: async () => true,
  scheduleNotice: async (id: string, { title }: { title: string }) => void mockHeld.set(id, title),
  scheduledNoticeIds: async () => [...mockHeld.keys()],
  cancelNotice: async (id: string) => void mockHeld.delete(id),
  cancelAllNotices: async () => mockHeld.clear(),
}));

const pill: Skill = { id: '1', name: '降压药 8:00', status: 'enabled' };
const signIn = (person: string) => {
  noteCurrentPerson(person);
  return handPersonalKvTo(person);
};
const ringing = (titles: string[]) => waitFor(() => expect([...mockHeld.values()]).toEqual(titles));

test('the reminders of one person outlast a lost login, stop when another signs in, and come back with the first', async () => {
  await signIn('ann');
  await writePersonal('cl_skills_cache', [pill]);
  await render(<ReminderOwner />);
  await signIn('ben');
  await ringing([]);
  await signIn('ann');
  await ringing([pill.name]);

  noteCurrentPerson(null);
  await putPersonalKvAside(sealOf(undefined));
  await pause(50);
  await ringing([pill.name]);
  await signIn('ben');
  await ringing([]);
});

test('on a new phone a medicine rings at once, and one that was switched off elsewhere rings no more', async () => {
  await signIn('cat');
  mockToken = 'token';
  mockList = [pill];
  const first = await render(<ReminderOwner />);
  await ringing([pill.name]);
  await first.unmount();

  mockList = [{ ...pill, status: 'disabled' }];
  const second = await render(<ReminderOwner />);
  await ringing([]);
  await second.unmount();

  // Without a network what was known last goes on.
  mockList = undefined;
  await writePersonal('cl_skills_cache', [pill]);
  await render(<ReminderOwner />);
  await ringing([pill.name]);
});
