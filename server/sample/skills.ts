import { daysAgo, type Sample } from '../household/household';
import { makeSkill } from '../skills/makeSkill';
import { memoriesIn, runsIn, skillsIn } from '../skills/skillStore';

/** What she has taught the assistant, with what it has learnt since; the latest run comes last. */
const TAUGHT = [
  {
    task: '每天早晚提醒我喝安神茶',
    at: daysAgo(12, '20:40'),
    runs: [daysAgo(11, '07:32'), daysAgo(6, '21:31'), daysAgo(1, '21:30')],
    memories: [
      ['preference', '晚上那杯不放茶叶，只用酸枣仁和百合'],
      ['fact', '早上七点半出门，出门前喝完'],
    ],
  },
  {
    task: '帮我买妈妈常用的艾草贴',
    at: daysAgo(5, '12:18'),
    runs: [daysAgo(4, '19:05')],
    memories: [['preference', '预算不超过 200 元，选无香的']],
  },
] as const;

const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  for (const { task, at, runs, memories } of TAUGHT) {
    const made = makeSkill(task, (text, values = {}) =>
      text.replace(/\{(\w+)\}/g, (_, name: string) => String(values[name])),
    );
    const { id: skill_id } = skillsIn(own).put({ ...made, status: 'enabled' }, { at });
    const trace = (made.thought_chain ?? []).map(({ thought = '', action = '' }, index) => {
      const { type, ref } = made.steps![index];
      return { step: index + 1, thought, action, observation: `已执行 ${type} · ${ref}` };
    });
    runs.forEach((run, index) =>
      runsIn(own).put({ skill_id, status: 'success', latency_ms: 420 + 90 * index, trace }, { at: run }),
    );
    memories.forEach(([kind, content], index) =>
      memoriesIn(own).put({ skill_id, kind, content }, { at: at + index + 1 }),
    );
  }
};

export default fill;
