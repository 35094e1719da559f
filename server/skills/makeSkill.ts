/*
 * Turns one spoken task into a draft skill: its name, schedule text, keywords, agent and steps.
 * The task is matched against the craft table for a category and a list of moves, while the times
 * found in it decide the summary and whether a reminder move is added. The thought chain and the
 * steps are both built from that one list, so they agree in number and order. Table texts pass
 * through say on the way out.
 */
import { CATEGORY_LABEL } from '@/skills/skillRecords';
import { parseSkillSchedule, scheduleLabel } from '@/skills/skillTimes';
import { matterOf } from '@/skills/spokenTask';
import { zh } from '@/i18n/zh';
import type { Say } from '../core/speaker';
import type { StoredSkill } from './skillStore';

/** One thing to do: what kind it is, what it acts on, and the thought that leads to it. */
type Move = { type: string; ref: string; thought: string; needConfirm?: true };

/**
 * One row of the table. Rows are tried from the top and the first match wins, so a task with both
 * 买 and 茶 is shopping, not health.
 */
type Craft = {
  /**
   * Has to be a key of CATEGORY_LABEL, since makeSkill looks its label up for the keywords without
   * a check.
   */
  category: string;
  /**
   * Keep these without the g flag: test() on a global pattern remembers where it stopped, and the
   * next task would be searched from there.
   */
  words: RegExp;
  role: string;
  tools: readonly string[];
  constraints: readonly string[];
  /**
   * In the order in which they are done; makeSkill appends the reminder and the record after them.
   */
  moves: readonly Move[];
};

/** What the assistant knows how to do; the first whose words are in the task does it. */
const CRAFTS: readonly Craft[] = zh([
  {
    category: 'shopping',
    words: /买|下单|采购|补货|囤|\b(buy|order|shop)/i,
    role: '替你留心家用的采买助手',
    tools: ['澄岚优品', '订单记录'],
    constraints: ['下单和支付前先问你', '不超出你说过的预算'],
    moves: [
      { type: '查询', ref: '最近的订单', thought: '先看看上次买了什么、还剩多少' },
      { type: '挑选', ref: '合适的商品', thought: '按你的体质和预算挑两三样' },
      { type: '下单', ref: '选定的商品', thought: '选好以后请你过目，再下单', needConfirm: true },
    ],
  },
  {
    category: 'social',
    words: /分享|发给|转发|告诉|问候|\b(share|send|tell)\b/i,
    role: '帮你传话、也替你把关的联络助手',
    tools: ['通讯录', '气场'],
    constraints: ['发出之前先给你看一遍', '不带上你的健康数据'],
    moves: [
      { type: '整理', ref: '要说的话', thought: '先把要说的话理成几句' },
      { type: '分享', ref: '理好的内容', thought: '你点头以后再发出去', needConfirm: true },
    ],
  },
  {
    category: 'music',
    words: /音乐|歌|曲|白噪音|\b(music|song|play)/i,
    role: '懂五音的听乐助手',
    tools: ['五音疗愈', '今日状态'],
    constraints: ['音量从轻到柔', '睡前只选舒缓的曲子'],
    moves: [
      { type: '了解', ref: '今日状态', thought: '看看今天哪一行偏弱' },
      { type: '播放', ref: '对应的五音曲目', thought: '挑一首能补上它的曲子' },
    ],
  },
  {
    category: 'health',
    words:
      /茶|水|药|睡|泡脚|艾灸|穴|按揉|运动|散步|八段锦|太极|拉伸|早饭|吃|血压|血糖|体重|\b(tea|water|drink|pill|medicine|sleep|walk|exercise|stretch|eat|weigh|blood)/i,
    role: '知道你体质的养生助手',
    tools: ['健康档案', '体质与节气'],
    constraints: ['不改动医生开的药', '身体不适时先停下，及时就医'],
    moves: [
      { type: '了解', ref: '体质与近日状态', thought: '先看看你的体质和这几天的状态合不合适' },
      { type: '整理', ref: '今天的做法和宜忌', thought: '按节气和体质说清怎么做、注意什么' },
    ],
  },
]);

/**
 * Has no words because it is never searched for: it steps in when no craft matches.
 */
const ANYTHING: Omit<Craft, 'words'> = zh({
  category: 'custom',
  role: '记得住事的生活助手',
  tools: ['对话', '备忘'],
  constraints: ['拿不准的地方先问你'],
  moves: [{ type: '整理', ref: '要做的事', thought: '先把这件事拆成几小步' }],
});

/**
 * Lacks a ref, which makeSkill fills with the times of the task at hand.
 */
const REMINDER = zh({ type: '到点提醒', thought: '到了约好的时间，轻轻提醒一声' });
const REMEMBER: Move = zh({ type: '记录', ref: '完成情况', thought: '记下做得怎么样，下次更合你的习惯' });

/** Takes a task apart into a skill, in the language of whoever asks; it waits for their agreement. */
export function makeSkill(task: string, say: Say): StoredSkill {
  const matter = matterOf(task);
  // An empty text when the task names no time, and the conditions below rely on that being falsy.
  const times = parseSkillSchedule({ trigger_text: task }).map(scheduleLabel).join(say('、'));
  const craft = CRAFTS.find(({ words }) => words.test(task)) ?? ANYTHING;
  // A task that no craft knows is 'life' once it has a time and stays 'custom' without one; a
  // matched craft keeps its category either way.
  const category = craft === ANYTHING && times ? 'life' : craft.category;
  const reminder: Move = { ...REMINDER, ref: times };
  // A shopping task with a time gets 3 + 1 + 1 = 5 moves, one without a time 4.
  const moves = [...craft.moves, ...(times ? [reminder] : []), REMEMBER];
  return {
    name: matter,
    summary: times
      ? say('每天 {times} 提醒你：{matter}', { times, matter })
      : say('你说一声就开始：{matter}', { matter }),
    trigger_text: task,
    status: 'draft',
    category,
    origin: 'auto',
    keywords: [matter, say(CATEGORY_LABEL[category]!), ...craft.tools.map((tool) => say(tool))],
    agent: {
      role: say(craft.role),
      goal: say('把「{matter}」替你记着、做好', { matter }),
      tools: craft.tools.map((tool) => say(tool)),
      constraints: craft.constraints.map((constraint) => say(constraint)),
    },
    thought_chain: moves.map(({ type, ref, thought }, index) => ({
      step: index + 1,
      thought: say(thought),
      action: say('{type}：{ref}', { type: say(type), ref: say(ref) }),
    })),
    steps: moves.map(({ type, ref, needConfirm = false }) => ({
      type: say(type),
      ref: say(ref),
      needConfirm,
    })),
  };
}
