/*
 * Checks what the device ends up holding after skills are synced, with the system's notices
 * replaced by a map. Syncs write to the map through the mocked module, and the tests read its
 * values, sometimes in the order of scheduling. The map and the two flags are shared by the tests,
 * so each test first sets the flags it depends on where an earlier one has changed them.
 */
import type { Skill } from './skillRecords';
import { countSkillReminders, remindOfChange, syncSkillReminders } from './skillReminders';

/**
 * A Map iterates in order of insertion, which is what lets the tests ask which reminders were set
 * first and last.
 */
const mockHeld = new Map<string, string>();
let mockGranted = true;
let mockWanted = true;
jest.mock('@/core/notices/wantedNotices', () => ({
  isNoticeWanted: async () => mockWanted,
  wantNotice: async () => void (mockWanted = true),
}));
// `HOLDS_FEW` puts the sync under the smaller room: the test with many dated reminders expects 44,
// not 400.
jest.mock('@/core/notices/systemNotices', () => ({
  HOLDS_FEW: true,
  readPermission: async () => ({ granted: mockGranted }),
  setNoticeChannel: async () => {},
  ringsOnTime: async () => true,
  scheduleNotice: async (
    id: string,
    { title, body }: Record<string, string>,
    { hour }: { hour?: number },
  ) => {
    mockHeld.set(id, `${hour} ${title}: ${body}`);
  },
  scheduledNoticeIds: async () => [...mockHeld.keys()],
  cancelNotice: async (id: string) => void mockHeld.delete(id),
}));

/**
 * `tea` asks for two reminders through the times in its name, `walk` for one through its daily
 * wording, and `later` for none while it is a draft.
 */
const tea: Skill = { id: '1', name: '喝茶 8:00 20:00', status: 'enabled' };
const walk: Skill = { id: '2', name: '散步', summary: '每天散步', status: 'enabled' };
const later: Skill = { id: '3', name: '每天练字', status: 'draft' };

test('the device holds the reminders of the last list alone, however quickly the lists follow', async () => {
  // The three syncs start without waiting for one another. Only the last list may count, and of
  // that only `tea` is enabled, hence 8 and 20.
  await Promise.all([
    syncSkillReminders([tea, walk]),
    syncSkillReminders([walk]),
    syncSkillReminders([tea, later]),
  ]);
  expect([...mockHeld.values()]).toEqual([
    '8 喝茶 8:00 20:00: 该技能到点啦',
    '20 喝茶 8:00 20:00: 该技能到点啦',
  ]);
  // What an app that ended in the middle or an older version has left rings no more; other kinds are not touched.
  mockHeld
    .set('skill-reminders/gone/8:0', 'gone')
    .set('5f0c1a52-older-version', 'older')
    .set('task-reminders//1', 'task');
  // Two of `tea` and one of `walk`; the task's entry is not counted.
  expect(await syncSkillReminders([tea, walk])).toEqual({ scheduled: 3, permission: true });
  expect(await countSkillReminders()).toBe(3);
  expect([...mockHeld.values()]).toContain('task');
  expect([...mockHeld.values()]).not.toContain('older');
  // Removed by hand because a sync of skills leaves it alone, and the size of 0 expected below
  // would not be reached.
  mockHeld.delete('task-reminders//1');

  // Losing permission also clears what was already held, and the result says so instead of
  // throwing.
  mockGranted = false;
  expect(await syncSkillReminders([tea])).toEqual({ scheduled: 0, permission: false });
  expect(mockHeld.size).toBe(0);
});

test('of many dated ones the soonest ring, and what rings every day always does', async () => {
  mockGranted = true;
  const now = new Date().toISOString();
  const pill = { status: 'enabled', enabled_at: now } as const;
  // 14 days at two times make 28 dated reminders for each course, 56 for both. With the two daily
  // ones of `tea` that is 58 wanted against a room of 44.
  const course = '吃14天阿莫西林，每天8:00 20:00提醒我';
  const courses = ['a', 'b'].map((name) => ({ ...pill, id: name, name, trigger_text: course }));
  expect(await syncSkillReminders([...courses, tea])).toEqual({ scheduled: 44, permission: true });
  expect([...mockHeld.values()].slice(0, 2)).toEqual([
    '8 喝茶 8:00 20:00: 该技能到点啦',
    '20 喝茶 8:00 20:00: 该技能到点啦',
  ]);
  // However many are left out, exactly one notice bids the user open the app, and it is scheduled
  // last.
  expect([...mockHeld.values()].filter((text) => text.includes('打开澄岚'))).toHaveLength(1);
  expect([...mockHeld.values()].at(-1)).toContain('打开澄岚');
});

test('whoever has switched off reminders of medicines hears the others, and a medicine they ask for anew', async () => {
  mockHeld.clear();
  mockGranted = true;
  mockWanted = false;
  const pill: Skill = { id: '4', name: '吃降压药 7:00', status: 'enabled' };
  await syncSkillReminders([pill, tea]);
  expect([...mockHeld.values()].join()).not.toContain('降压药');
  expect(mockHeld.size).toBe(2);
  // `remindOfChange` calls `wantNotice` before it syncs, which sets `mockWanted` back to true, so
  // the pill is no longer held silent.
  await remindOfChange(pill.id, pill);
  expect([...mockHeld.values()].join()).toContain('降压药');
});
