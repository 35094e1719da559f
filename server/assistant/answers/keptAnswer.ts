import { inYearsOrMonths } from '@/almanac/age';
import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import type { ActionBlock } from '@/chat/conversation/chatMessage';
import { compareTaskByTime, taskStartMinutes } from '@/cultivation/taskTime';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { asClock } from '@/almanac/clock';
import { parseSkillSchedule } from '@/skills/skillTimes';
import { dueAt } from '@/skills/spokenTask';
import type { Draft } from '../../advice/gate';
import type { OwnRecords } from '../../core/records';
import { dayOf, tasksOf } from '../../cultivation/day';
import { pauseOf } from '../../cultivation/pausePlan';
import { planProgress } from '../../cultivation/planProgress';
import { lastingPlan } from '../../cultivation/plans';
import { WITHHELD } from '../../person/person';
import { skillsIn } from '../../skills/skillStore';
import type { Answerer, Question } from './answer';

const WHOSE = '(?:我(?:们|家)?|他|她|[^，。？]{1,4}?)?的?';
const ENDS = '(?:[了呢啊呀啦]|来着)*[？?。]*$';

/** "我在吃什么药", but not "我吃什么药", which asks for one. */
const ASKS_MEDICINES = new RegExp(
  `^${WHOSE}(?:现在|目前|平时|每天|今天|一直|都|要|该|正)*(?:(?:在|正在|平时|每天|一直|每天[要该])(?:都|要|该)?[吃服用](?:的?是|着|的)?(?:什么|哪些|哪几种|几种|啥)药|[吃服用]的药(?:都)?(?:有|是)(?:什么|哪些|哪几种|几种|啥)|的?药(?:都)?有(?:哪些|哪几种|几种|什么))${ENDS}`,
);
/** "今天要做什么", "明天有什么安排" */
const ASKS_DAY = new RegExp(
  `^我?(?:今[天晚]|明天)我?(?:还|都|应该)*(?:(?:要|该|得|需要)做(?:些|点)?(?:什么|哪些|啥)(?:事情?|任务|功课)?|(?:还?有|剩)(?:下)?(?:什么|哪些|几[件个项])(?:任务|安排|计划|功课|事情?|没做|要做)(?:没做|要做的?)?|的(?:任务|安排|计划|功课)(?:是什么|有哪些|呢))${ENDS}`,
);
/** "我的计划进行到第几天了" */
const ASKS_PLAN = new RegExp(
  `^${WHOSE}[^，。？]{0,6}计划(?:现在|今天|进行|执行|走|做|已经|完成|是|到|在)*(?:第几天|哪一?天|哪里?|哪一步|还[有剩]几天|进度(?:怎么样|如何|多少)?|怎么样|多少)${ENDS}`,
);
const ASKS_AGE = new RegExp(
  `^[^，。？]{1,8}?(?:现在|今年|已经|到底)*(?:多大|几岁|多少岁|几个月大?)(?:年纪|岁数)?${ENDS}`,
);

const open = (label: string, screen: NonNullable<ActionBlock['screen']>): ActionBlock => ({
  type: 'action',
  action: 'open',
  label,
  screen,
});
const TO_CALENDAR = open('灵境', '/cultivation');

/** What somebody has written down, or has the app keep for them: the same that its pages show. */
export const keptAnswer: Answerer = (question) => {
  const { text, person, own } = question;
  const found = own && SPEAKERS.find(([asked]) => asked.test(text))?.[1](question, own);
  return found && (person.isWithheld ? { text: WITHHELD } : { ...found, isCommon: true });
};

const SPEAKERS: readonly (readonly [RegExp, (question: Question, own: OwnRecords) => Draft | undefined])[] = [
  [ASKS_MEDICINES, medicinesAnswer],
  [ASKS_DAY, dayAnswer],
  [ASKS_PLAN, planAnswer],
  [ASKS_AGE, ageAnswer],
];

const isOfOthers = ({ person }: Question) => !!person.meant?.others.length;

function medicinesAnswer(question: Question, own: OwnRecords): Draft | undefined {
  const { name, medicines = [] } = question.person;
  if (isOfOthers(question) && !name) return undefined;
  const whose = name ?? '你';
  const reminders = name ? [] : remindersOn(own).filter(({ text }) => /药|胰岛素|胶囊/.test(text));
  const told = [
    medicines.length ? `${whose}记下的药有 ${medicines.length} 种：${medicines.join('；')}。` : '',
    reminders.length ? `每天提醒的有：${reminders.map(atItsTime).join('；')}。` : '',
  ].join('');
  return {
    text: told
      ? `${told}要停、要换，先问开药的医生。`
      : `档案里还没有${whose}在吃的药。写在「既往史」里，我说什么都会先照着它对一遍。`,
    blocks: [name ? open('家庭成员', '/life-archive-family') : open('既往史', '/life-archive-health-past')],
  };
}

type Due = { minutes: number; text: string };
const atItsTime = ({ minutes, text }: Due) => (minutes < Infinity ? `${asClock(minutes)} ${text}` : text);

/** What the reminders ring for every day. */
const remindersOn = (own: OwnRecords): Due[] =>
  skillsIn(own)
    .list()
    .filter(({ status }) => status === 'enabled')
    .flatMap((skill) =>
      parseSkillSchedule(skill).map((time) => ({
        minutes: time.hour * 60 + time.minute,
        text: dueAt(skill.trigger_text ?? '', time)?.name ?? skill.name,
      })),
    );

/** In minutes after midnight. */
const EVENING = 17 * 60;

/** What is told at once of a day; the rest stands below it. */
const NEXT = 3;

function dayAnswer({ text, now }: Question, own: OwnRecords): Draft {
  const isTomorrow = text.includes('明天');
  const date = isTomorrow ? parseDate(addDays(fmtDate(now), 1)) : now;
  const day = dayOf(own, date);
  const done = new Set(day.marks.map(({ task_id }) => String(task_id)));
  const undone = tasksOf(day).filter(({ id }) => !done.has(String(id)));
  const dueOf = (task: CultivationTask): Due => ({
    minutes: taskStartMinutes(task),
    text: task.taskName ?? '',
  });
  const isEvening = text.includes('今晚');
  const from = isTomorrow ? 0 : Math.max(now.getHours() * 60 + now.getMinutes(), isEvening ? EVENING : 0);
  const all = [
    ...undone
      .sort(compareTaskByTime)
      .map(dueOf)
      .filter(({ minutes }) => !isEvening || minutes >= from),
    ...remindersOn(own).filter(({ minutes }) => minutes >= from),
  ].sort((one, other) => (one.minutes === other.minutes ? 0 : one.minutes - other.minutes));
  const called = isTomorrow ? '明天' : isEvening ? '今晚' : '今天';
  if (!all.length)
    return {
      text: done.size ? `${called}的都做完了，歇着吧。` : `${called}的日历是空的，想做什么都行。`,
      blocks: [TO_CALENDAR],
    };
  const ahead = all.filter(({ minutes }) => minutes >= from);
  const next = (ahead.length ? ahead : all).slice(0, NEXT);
  const count = `${called}${done.size ? `做完了 ${done.size} 件，还` : ''}有 ${all.length} 件`;
  return {
    text: [
      `${count}，${ahead.length ? '接下来是' : '有空补上就好'}：${next.map(atItsTime).join('；')}。`,
      ...(all.length > next.length ? [all.map((one) => `- ${atItsTime(one)}`).join('\n')] : []),
    ].join('\n\n'),
    blocks: [TO_CALENDAR],
  };
}

function planAnswer({ now }: Question, own: OwnRecords): Draft | undefined {
  const { planMeta, planOver } = dayOf(own, now);
  const pause = pauseOf(own, now);
  const { startDate = '', title = '' } = lastingPlan(own) ?? {};
  const dayOfMonth = (date: string) => date.split('-').slice(1).map(Number).join(' 月 ') + ' 日';
  const said = () => {
    if (pause) return `「${pause.title}」正停着，${dayOfMonth(pause.until)}接着走第 ${pause.day} 天。`;
    if (planMeta) {
      const { total, done } = planProgress(own, now);
      const tally = done ? `${total} 件里做完了 ${done} 件` : '打过卡的，都会算在里面';
      return `「${planMeta.title}」今天是第 ${planMeta.day} 天，一共 ${planMeta.totalDays} 天；${tally}。`;
    }
    if (startDate > fmtDate(now)) return `「${title}」${dayOfMonth(startDate)}开始。`;
    if (planOver) return `「${planOver.title}」刚走完，${planOver.total} 件里做了 ${planOver.done} 件。`;
    return '现在没有在走的计划。想要一份，说“帮我制定 7 天的计划”。';
  };
  return { text: said(), blocks: [TO_CALENDAR] };
}

function ageAnswer(question: Question): Draft | undefined {
  const { name = '你', months, age } = question.person;
  if (
    !question.person.name &&
    (isOfOthers(question) || !/^我(?:自己)?(?:今年|现在|到底)*[多几]/.test(question.text))
  )
    return undefined;
  const told = months === undefined ? age && { count: age, unit: '岁' } : inYearsOrMonths(months);
  const page = question.person.name
    ? open('家庭成员', '/life-archive-family')
    : open('个人资料', '/profile-edit');
  return told
    ? { text: `${name}现在 ${told.count} ${told.unit}。`, blocks: [page] }
    : { text: `档案里没有${name}的生日，我不替你猜。`, blocks: [page] };
}
