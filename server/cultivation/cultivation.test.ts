import { addDays, todayStr } from '@/almanac/calendarDays';
import { PLAN_PACE } from './planStages';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  PLAN_PACE.stageMs = 0;
  clockAt(12);
  server = await startTestServer();
  token = await signInWell('13900000031');
});
afterAll(() => server.remove());

const tellPast = (as: string, payload: object) =>
  server.call('/life-archive/health-records/past', {
    method: 'PUT',
    token: as,
    body: JSON.stringify({ payload }),
  });

/** Somebody who has told that there is nothing to heed: whoever has told nothing gets what is for everybody. */
async function signInWell(phone: string) {
  const as = await server.signIn(phone);
  await tellPast(as, { hasAllergy: false, hasDisease: false });
  return as;
}

/** Today, at another hour: what begins in the late evening begins tomorrow. */
function clockAt(hour: number) {
  jest.useFakeTimers({
    now: new Date().setHours(hour, 0),
    doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'setTimeout', 'clearTimeout', 'setInterval'],
  });
}

async function call(
  path: string,
  { body, method, as = token }: { body?: object; method?: string; as?: string } = {},
) {
  const init = { method: method ?? (body ? 'POST' : 'GET'), body: body && JSON.stringify(body), token: as };
  const { status, reply } = await server.call(`/cultivation${path}`, init);
  return { status, data: reply.data };
}

const today = todayStr();
const tomorrow = addDays(today, 1);
const dayOf = async (date: string) => (await call(`/daily?date=${date}`)).data;

async function generate(instruction: string, more: object = {}, readsIn = 'zh-CN', as = token) {
  const response = await fetch(`${server.url}/api/v1/cultivation/plan/generate`, {
    method: 'POST',
    headers: { 'x-session': as, 'x-lang': readsIn },
    body: JSON.stringify({ instruction, lang: 'zh-CN', ...more }),
  });
  const events = (await response.text()).split('\n\n').map((event) => event.slice('data: '.length));
  return events.filter((data) => data.startsWith('{')).map((data) => JSON.parse(data));
}

test('whoever needs help now gets no plan, but hears in their language whom to call', async () => {
  const [{ type, message }] = await generate('chest pain, make me a plan', {}, 'fr-FR');
  expect({ type, message }).toEqual({ type: 'error', message: expect.stringMatching(/^Appelez .*120/) });
  expect(message).not.toMatch(/\p{Script=Han}/u);
  expect((await generate('胸口剧痛，给我做个计划'))[0].message).toContain('现在就打 120');
});

test('six agents make a plan, and its chosen tasks stand on the calendar', async () => {
  const events = await generate('帮我制定9天的助眠计划');
  expect(events[0].stages).toHaveLength(6);
  const [{ plan, stages }, { planId }] = events.slice(-2);
  expect(stages.every(({ status }: { status: string }) => status === 'done')).toBe(true);
  expect(plan.dayList).toHaveLength(9);

  const selected = [
    { day: 1, taskIndex: 0 },
    { day: 1, taskIndex: 2 },
    { day: 2, taskIndex: 1 },
  ];
  const applied = await call(`/plan/${planId}/apply`, { body: { selected } });
  expect(applied.data).toMatchObject({ id: planId, status: 'active', startDate: today });
  const { planTasks, planMeta } = await dayOf(today);
  expect(planTasks.map(({ taskName }: { taskName: string }) => taskName)).toEqual([
    plan.dayList[0].tasks[0].taskName,
    plan.dayList[0].tasks[2].taskName,
  ]);
  expect(planMeta).toMatchObject({ day: 1, totalDays: 9 });
  expect((await dayOf(tomorrow)).planTasks).toHaveLength(1);

  const next = (await generate('给我安排3天的调养计划')).at(-1).planId;
  await call(`/plan/${next}/apply`, { body: { mode: 'replace' } });
  expect((await dayOf(today)).planTasks).toHaveLength(4);
  expect((await call('/plan/current')).data.id).toBe(next);

  const stranger = await server.signIn('13900000032');
  expect((await call(`/plan/${next}/apply`, { body: {}, as: stranger })).status).toBe(404);
});

test('whoever asks again after the app was closed hears of the same plan', async () => {
  const headers = { 'x-session': token, 'idempotency-key': '5f0c8a52-6f0e-4a63-9a6e-0d6a7d1f2b11' };
  const ask = async () =>
    fetch(`${server.url}/api/v1/cultivation/plan/generate`, {
      method: 'POST',
      headers,
      body: JSON.stringify({ instruction: '帮我制定7天的计划' }),
    });
  const count = async () => (await call('/plan/list')).data.length;
  const before = await count();
  await (await ask()).body!.cancel();
  expect(await (await ask()).text()).toContain(`"planId":"${headers['idempotency-key']}"`);
  expect(await count()).toBe(before + 1);
});

test('whoever asks for many plans at once gets the last one, and the rest leave nothing behind', async () => {
  const as = await server.signIn('13900000047');
  PLAN_PACE.stageMs = 200;
  const ask = () => generate('帮我制定7天的计划', {}, 'zh-CN', as);
  const endings = (await Promise.all([ask(), ask(), ask()])).map((events) => events.at(-1).type);
  PLAN_PACE.stageMs = 0;
  expect(endings.sort()).toEqual(['error', 'error', 'saved']);
  expect((await call('/plan/list', { as })).data).toHaveLength(1);
});

test.each(['怀孕了，帮我制定7天的计划', '懷孕了，幫我制定7天的計劃'])(
  'a plan for somebody who is expecting names no points: %s',
  async (instruction) => {
    const [{ plan }] = (await generate(instruction)).slice(-2);
    const names = plan.dayList.flatMap(({ tasks }: { tasks: { taskName: string }[] }) =>
      tasks.map(({ taskName }) => taskName),
    );
    expect(names.filter((name: string) => /按|八段锦/.test(name))).toEqual([]);
  },
);

test('what somebody cannot eat or do is not in their plan, which stays full, and the review tells of it', async () => {
  const [{ plan }] = (await generate('我对鱼过敏，刚做完膝盖手术，帮我制定7天的计划')).slice(-2);
  expect(plan.dayList.map(({ tasks }: { tasks: object[] }) => tasks.length)).toEqual(Array(7).fill(4));
  expect(JSON.stringify(plan.dayList)).not.toMatch(/鱼|八段锦|慢走/);
  expect(plan.reviewNotes[0]).toMatch(/^照「忌鱼」.*换下了 \d+ 项/);
});

test('whoever has told nothing of their health gets what is for everybody, until they say that there is nothing', async () => {
  const as = await server.signIn('13900000037');
  const planFor = async (said: string) => {
    const [{ plan }] = (await generate(said, {}, 'zh-CN', as)).slice(-2);
    return { tasks: JSON.stringify(plan.dayList), notes: plan.reviewNotes.join() };
  };
  const careful = await planFor('帮我制定7天的计划');
  expect(careful.tasks).not.toMatch(/按足三里|八段锦|鲈鱼/);
  expect(careful.notes).toMatch(/^没有听你说起忌口、疾病和用药/);
  const full = await planFor('我没有病，也不过敏，帮我制定7天的计划');
  expect(full.tasks).toMatch(/按足三里.*八段锦/s);
  expect(full.notes).not.toContain('没有听你说起');
});

test.each([
  ['我坐轮椅，想运动', 7, /^(?!.*"taskName":"[^"]*(慢走|快走|静蹲|单脚))/],
  ['帮我制定两周的助眠计划', 14, /./],
  ['Make me a 5-day plan to sleep better', 5, /./],
  ['帮孩子制定睡眠计划', 7, /孩子不能照搬/],
])('%s', async (instruction, days, expected) => {
  const [{ plan }] = (await generate(instruction)).slice(-2);
  expect(plan.days).toBe(days);
  expect(JSON.stringify(plan)).toMatch(expected);
});

test('the practices of every day keep to what somebody has told too', async () => {
  const as = await server.signIn('13900000033');
  const payload = {
    hasDisease: true,
    diseaseList: ['糖尿病'],
    customDiseases: [{ name: '怀孕', date: today }],
  };
  await server.call('/life-archive/health-records/past', {
    method: 'PUT',
    token: as,
    body: JSON.stringify({ payload }),
  });
  const week = Array.from({ length: 7 }, (_, day) => call(`/daily?date=${addDays(today, day)}`, { as }));
  const tasks = (await Promise.all(week)).flatMap(({ data }) => data.tasks);
  expect(tasks).toHaveLength(35);
  expect(tasks.map(({ taskName }: { taskName: string }) => taskName).join()).not.toMatch(
    /红枣|按揉|涌泉|前屈/,
  );
});

test('what somebody notes while a plan runs changes its coming days, and none that are over or done', async () => {
  const as = await signInWell('13900000034');
  type Task = { id: string; taskName: string };
  const tell = (payload: object) => tellPast(as, { hasAllergy: false, ...payload });
  const namesOn = async (date: string) => {
    const { tasks, planTasks, customTasks } = (await call(`/daily?date=${date}`, { as })).data;
    return [...tasks, ...planTasks, ...customTasks].map(({ taskName }: Task) => taskName);
  };
  const { planId } = (await generate('帮我制定7天的计划', {}, 'zh-CN', as)).at(-1);
  await call(`/plan/${planId}/apply`, { as, body: { startDate: addDays(today, -2) } });
  await call('/custom-tasks', { as, body: { tasks: [{ taskName: '按揉合谷', materials: '' }] } });
  const days = Array.from({ length: 7 }, (_, index) => addDays(today, index - 2));
  const before = await Promise.all(days.map(namesOn));
  const { planTasks } = (await call(`/daily?date=${today}`, { as })).data;
  const moves = planTasks.find(({ taskName }: Task) => taskName.startsWith('八段锦'));
  await call('/marks', { as, body: { taskId: moves.id, date: today } });

  await tell({ hasDisease: true, customDiseases: [{ name: '怀孕', date: today }] });
  const after = await Promise.all(days.map(namesOn));
  expect(after.slice(0, 2).map((names) => names.slice(5))).toEqual(
    before.slice(0, 2).map((names) => names.slice(5)),
  );
  expect(after[2]).toContain(moves.taskName);
  expect(after.slice(3).map((names) => names.length)).toEqual([9, 9, 9, 9]);
  expect(after.slice(3).join()).not.toMatch(/按|八段锦/);
  const current = (await call('/plan/current', { as })).data;
  expect(current.plan.reviewNotes[0]).toMatch(/^照「怀孕」换下了 \d+ 项/);
  expect(current.plan.reviewNotes.join()).not.toMatch(/没有要|没有对照/);
  expect(JSON.stringify(current.plan.dayList.slice(3))).not.toContain('八段锦');

  await tell({ hasDisease: false });
  expect(await Promise.all(days.map(namesOn))).toEqual(before);
});

test('a revised plan keeps what it was about and takes the place of the one before from today on', async () => {
  const asks = '我吃素，帮我制定9天的助眠计划';
  const before = (await generate(asks)).at(-1).planId;
  const yesterday = addDays(today, -1);
  await call(`/plan/${before}/apply`, { body: { startDate: yesterday } });
  const [{ plan }, { planId }] = (await generate('再温和一点', { planId: before, days: 9 })).slice(-2);
  expect(plan).toMatchObject({ title: '9天安睡计划', intensity: 1 });
  expect(JSON.stringify(plan.dayList)).not.toContain('鸡胸');
  await call(`/plan/${planId}/apply`, { body: { mode: 'append' } });
  const active = (await call('/plan/list')).data.filter(
    ({ status }: { status: string }) => status === 'active',
  );
  const ids = active.map(({ id }: { id: string }) => id);
  expect([ids.includes(planId), ids.includes(before)]).toEqual([true, false]);
  expect((await dayOf(yesterday)).planTasks).toHaveLength(4);
  await call(`/plan/${planId}/archive`, { body: {} });
});

test('a plan that was changed twice takes the place of the one in effect', async () => {
  const as = await server.signIn('13900000035');
  const make = async (said: string, planId?: string) =>
    (await generate(said, { planId }, 'zh-CN', as)).at(-1).planId as string;
  const first = await make('帮我制定9天的助眠计划');
  await call(`/plan/${first}/apply`, { as, body: {} });
  const third = await make('把八段锦去掉', await make('再温和一点', first));
  await call(`/plan/${third}/apply`, { as, body: { mode: 'append' } });
  const { planTasks, planMeta } = (await call(`/daily?date=${today}`, { as })).data;
  expect([planTasks.length, planMeta.title]).toEqual([4, '7天安睡计划']);
  expect(JSON.stringify(planTasks)).not.toContain('八段锦');
});

test.each([
  ['帮我安排今天的空闲时间', /八段锦/],
  ['今天要加班，帮我调整计划', /^(?!.*八段锦)/],
])('%s: today changes, and the plan goes on', async (said, names) => {
  const as = await signInWell('13900000036');
  const running = (await generate('帮我制定30天的助眠计划', {}, 'zh-CN', as)).at(-1).planId;
  await call(`/plan/${running}/apply`, { as, body: { mode: 'replace' } });
  const [{ plan }, { planId }] = (
    await generate(said, { planId: running, days: 7, schedule: { freeSlots: ['evening'] } }, 'zh-CN', as)
  ).slice(-2);
  expect(plan).toMatchObject({ title: '今天的安排', days: 1 });
  await call(`/plan/${planId}/apply`, { as, body: { mode: 'append' } });
  expect((await call('/plan/current', { as })).data).toMatchObject({ id: running, status: 'active' });
  const { planTasks } = (await call(`/daily?date=${today}`, { as })).data;
  expect(planTasks.length).toBeLessThan(5);
  expect(planTasks.map(({ taskName }: { taskName: string }) => taskName).join()).toMatch(names);
  expect(planTasks.every(({ practiceTime }: { practiceTime: string }) => practiceTime > '1')).toBe(true);
  expect((await call(`/daily?date=${tomorrow}`, { as })).data.planTasks).toHaveLength(4);
});

test('a plan that is over is no longer in effect, and begins today when it is applied again', async () => {
  const { planId } = (await generate('帮我制定2天的助眠计划')).at(-1);
  const statusOf = async () =>
    (await call('/plan/list')).data.find(({ id }: { id: string }) => id === planId).status;
  const begun = addDays(today, -2);
  await call(`/plan/${planId}/apply`, { body: { startDate: begun } });
  expect([await statusOf(), (await dayOf(begun)).planTasks.length]).toEqual(['over', 4]);
  const again = await call(`/plan/${planId}/apply`, { body: {} });
  expect(again.data).toMatchObject({ status: 'active', startDate: today });
  expect((await dayOf(begun)).planTasks).toHaveLength(4);
  await call(`/plan/${planId}/archive`, { body: {} });
});

test("what a plan rests on changes it, one's own free hours count, and no two tasks begin at once", async () => {
  const schedule = { freeSlots: [], freeRanges: [{ start: '14:20', end: '15:00' }] };
  const plans = await Promise.all(
    ['state', 'inquiry', 'ziwu', 'solar'].map(async (planBasis) => {
      const events = await generate('帮我制定7天的助眠计划', { planBasis, schedule });
      return events.at(-2).plan.dayList as { tasks: { practiceTime: string; taskName: string }[] }[];
    }),
  );
  const timesOf = ({ tasks }: (typeof plans)[0][0]) => tasks.map(({ practiceTime }) => practiceTime);
  expect(timesOf(plans[1][0])).toContain('未时 14:20');
  expect(timesOf(plans[2][0])).toContain('卯时 05:45');
  expect(JSON.stringify(plans[3])).toContain('这样过');
  for (const day of plans.flat()) expect(new Set(timesOf(day)).size).toBe(day.tasks.length);
});

test('a plan speaks English to those who read no Chinese, and stays as it was for all others', async () => {
  const inEnglish = { headers: { 'x-session': token, 'x-lang': 'en-US' } };
  const body = JSON.stringify({ instruction: "I'm vegetarian, help me sleep" });
  const url = `${server.url}/api/v1/cultivation/plan`;
  const stream = await (await fetch(`${url}/generate`, { ...inEnglish, method: 'POST', body })).text();
  expect(stream).toMatch(/"title":"7 days for sleep".*"taskName":"Tomato and tofu soup"/s);
  const planId = /"planId":"([^"]+)"/.exec(stream)![1];
  const kept = (await call('/plan/list')).data.find(({ id }: { id: string }) => id === planId);
  expect(kept.title).toBe('7天安睡计划');
});

test('no plan is made out of an emergency, nor of what may be one', async () => {
  expect(await generate('我这3天一直拉肚子，排便带血怎么办，帮我安排')).toEqual([
    { type: 'error', message: expect.stringContaining('今天就去医院') },
  ]);
  expect(await generate('老是心慌胸闷，帮我制定7天养心计划')).toEqual([
    { type: 'error', message: expect.stringMatching(/^先不排计划。.*(?:今天就去医院|120).*我马上排。$/) },
  ]);
});

test('tasks are added beside, over or in place of those that are there', async () => {
  const fromTalk = (taskName: string, taskBrief: string) => ({ taskName, taskBrief, materials: '' });
  const add = async (tasks: object[], mode = 'append') =>
    (await call('/custom-tasks', { body: { tasks, sourceExcerpt: '一段回答', mode } })).data;
  await call('/custom-tasks', {
    body: { tasks: [{ taskName: '梳头百下', taskBrief: '早上', materials: '木梳' }] },
  });
  expect(await add([fromTalk('泡脚', '10 分钟'), fromTalk('快走', '20 分钟')])).toMatchObject({ added: 2 });
  expect(await add([fromTalk('泡脚', '12 分钟')])).toEqual({ added: 0, updated: 0, removed: 0 });
  expect(await add([fromTalk('泡脚', '12 分钟')], 'update')).toMatchObject({ updated: 1 });

  const { customTasks } = await dayOf(today);
  const footBath = customTasks.find(({ taskName }: { taskName: string }) => taskName === '泡脚');
  expect(footBath.taskBrief).toBe('12 分钟');
  await call('/marks', { body: { taskId: footBath.id, date: today, note: '暖' } });
  // The same task, checked in on another device as well.
  await call('/marks', { body: { taskId: footBath.id, date: today, note: '' } });
  await call('/marks', { body: { taskId: footBath.id, date: today, note: '微汗' } });
  expect((await dayOf(today)).marks).toEqual([{ task_id: footBath.id }]);
  expect((await call('/marks')).data.items).toMatchObject([{ note: '暖\n微汗' }]);

  const { planId } = (await generate('帮我制定7天的助眠计划')).at(-1);
  await call(`/plan/${planId}/apply`, { body: { mode: 'replace' } });
  expect(await add([fromTalk('早睡', '十点半')], 'replace')).toEqual({
    added: 1,
    updated: 0,
    removed: 2 + 28,
  });
  expect((await dayOf(today)).planTasks).toEqual([]);
  const after = await dayOf(today);
  expect(after.customTasks.map(({ taskName }: { taskName: string }) => taskName)).toEqual([
    '梳头百下',
    '早睡',
  ]);
  expect((await call('/marks')).data.items).toMatchObject([{ note: '暖\n微汗' }]);
});

test('what an answer advises can be put on the calendar', async () => {
  const text = [
    '### 饮食搭配',
    '- **百合小米粥**：晚饭当主食喝一小碗。',
    '- 少一点：冰饮',
    '### 经络穴位',
    '1. 按揉神门：睡前每侧 1 分钟。',
    '## 什么时候该看医生',
    '- 每晚都这样：去睡眠门诊。',
  ].join('\n');
  const { tasks } = (await call('/custom-tasks/extract', { body: { text } })).data;
  expect(tasks).toMatchObject([
    { taskName: '百合小米粥', taskType: '饮食调理', practiceTime: '傍晚' },
    { taskName: '按揉神门', taskType: '穴位按揉', practiceTime: '睡前' },
  ]);
});

test('the last hours of a day are not the first day of a plan', async () => {
  clockAt(23);
  const as = await server.signIn('13900000037');
  const begin = async (said: string, planId?: string) => {
    const plan = (await generate(said, { planId }, 'zh-CN', as)).at(-1).planId;
    return (await call(`/plan/${plan}/apply`, { as, body: planId ? {} : { startDate: today } })).data;
  };
  const { id } = await begin('帮我制定9天的助眠计划');
  const next = await begin('晚上不做运动', id);
  expect(next.startDate).toBe(tomorrow);
  const counts = [today, tomorrow].map(
    async (date) => (await call(`/daily?date=${date}`, { as })).data.planTasks,
  );
  expect((await Promise.all(counts)).map((tasks) => tasks.length)).toEqual([4, 4]);
  expect(next.title).toBe('7天安睡计划');
});
