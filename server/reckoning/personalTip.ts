import type { LuckPersonalTip } from '@/reckoning/luck/luckToday';
import { defaultWellnessTasks } from '@/temperament/wellness/elementWellness';
import { currentType } from '../archive/constitution';
import { lifeStateNow } from '../archive/scores/lifeScores';
import { weakestOf } from '../topics/personalNote';
import type { OwnRecords } from '../core/records';

const TIPS = {
  jing: {
    stateFocus: '养精为先',
    tip: '你的「精」是三者里最低的。今天把要紧的事放在上午，晚上十点半前躺下，睡前用热水泡脚十分钟。',
    task: {
      taskName: '早卧养精',
      taskBrief: '22:30 前躺下，睡前热水泡脚 10 分钟',
      taskType: '起居作息',
      practiceTime: '睡前',
      effectLabel: '养精',
    },
  },
  qi: {
    stateFocus: '补气为先',
    tip: '你的「气」是三者里最低的。今天三餐吃热的，饭后慢走十五分钟，说话和运动都留三分力。',
    task: {
      taskName: '饭后缓行',
      taskBrief: '晚饭后慢走 15 分钟，以不喘为度',
      taskType: '运动功法',
      practiceTime: '19:00-19:15',
      effectLabel: '补气',
    },
  },
  shen: {
    stateFocus: '安神为先',
    tip: '你的「神」是三者里最低的。今天中午闭目二十分钟，晚上少看一会儿屏幕，让心先静下来。',
    task: {
      taskName: '午间静坐',
      taskBrief: '闭目静坐或小憩 20 分钟，手机放远',
      taskType: '情志调养',
      practiceTime: '12:30-12:50',
      effectLabel: '安神',
    },
  },
};

const UNMEASURED: LuckPersonalTip = {
  stateFocus: '顺时而养',
  tip: '还没有测过你的精气神。今天先按时吃饭、按时睡觉，有空做一次 AI 探询，提示会更贴近你。',
};

/** What the day asks of somebody in their state, with tasks for the calendar. */
export function personalTip(own: OwnRecords): LuckPersonalTip {
  const state = lifeStateNow(own);
  const usual = defaultWellnessTasks(currentType(own)?.element).slice(0, 2);
  if (!state) return { ...UNMEASURED, tasks: usual };
  const { stateFocus, tip, task } = TIPS[weakestOf(state)];
  return { stateFocus, tip, tasks: [task, ...usual] };
}
