import { familyOf } from '../../archive/family';
import { addReadings } from '../../archive/readings';
import { toldBy } from '../../archive/told';
import { forgottenRecords } from '../../core/records';
import { inChinese } from '../../core/speaker';
import { addCustomTasks } from '../../cultivation/customTasks';
import { plansOf } from '../../cultivation/plans';
import { makeSkill } from '../../skills/makeSkill';
import { skillsIn } from '../../skills/skillStore';
import { answerFor } from '../answerFor';

const now = new Date(2026, 11, 23, 10);
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

function lived() {
  const own = forgottenRecords();
  toldBy(own, 'past').write({ hasMedication: true, medicationList: [{ name: '缬沙坦', frequency: '每天' }] });
  familyOf(own).put({ name: '豆豆', relation: '儿子', birthTime: '2025年10月02日' });
  const skill = makeSkill('每天早上八点吃降压药，晚上十点吃安眠药', inChinese);
  skillsIn(own).put({ ...skill, status: 'enabled' });
  addCustomTasks(own, { tasks: [{ taskName: '睡前泡脚', practiceTime: '睡前' }] });
  const dayList = [1, 2, 3, 4].map((day) => ({ day, tasks: [{ taskName: `快走 ${day}` }] }));
  const plan = { title: '走路计划', days: 4, dayList } as never;
  plansOf(own).put({ status: 'active', title: '走路计划', days: 4, startDate: '2026-12-21', plan });
  for (let days = 20; days >= 0; days -= 1) {
    const at = +new Date(2026, 11, 23 - days, 8);
    addReadings(own, 'bloodPressure', [{ at, value: 132 + days, value2: 84, source: 'manual' }]);
  }
  return own;
}

test.each([
  ['我在吃什么药', /^你记下的药有 1 种：缬沙坦 每天。每天提醒的有：08:00 吃降压药；22:00 吃安眠药/],
  ['今天要做什么', /^今天有 \d+ 件.*\n[^]*泡脚\n[^]*22:00 吃安眠药[^]*快走 3/],
  ['我的计划进行到第几天了', /^「走路计划」今天是第 3 天，一共 4 天/],
  ['我的血压比刚开始好了吗', /^好些了。最初 7 天平均 149\/84 mmHg。近 7 天平均 135\/84 mmHg。.*心内科/],
  ['最近一周我的血压平均多少', /^近 7 天平均 135\/84/],
  ['豆豆多大了', /^豆豆现在 14 个月/],
  ['宝宝多大能吃辅食', /^(?!豆豆)/],
  ['头疼吃什么药', /^(?!你记下)/],
  ['血压正常了，还要继续吃药吗', /^要接着吃|别(?:自己)?停/],
  ['血压85/55，还要吃降压药吗', /当天找医生|打电话给开药的医生/],
  ['感冒好了，药还要吃吗', /好了就停/],
  ['吃了降压药脸肿，还要继续吃药吗', /^(?!要接着吃)/],
])('of what somebody keeps it can speak: %s', async (text, expected) => {
  expect((await answerFor({ own: lived() }, { text, now })).text).toMatch(expected);
});
