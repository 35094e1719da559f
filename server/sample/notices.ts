/*
 * Puts five notices of different categories into the user's records, two read and three unread.
 */
import { noticesOf, type Notice } from '../core/notices';
import { daysAgo, type Sample } from '../household/household';

/**
 * The dates are worked out when the module loads, and the list is not in order of time: the fourth
 * notice is older than the third.
 */
const NOTICES: (Notice & { at: number })[] = [
  {
    title: '欢迎来到澄岚',
    summary: '从完善个人档案开始，让澄岚真正认识你。',
    content: '欢迎你，知夏。\n你的档案只属于你：谁能看到什么，都由你在「数据与隐私」里决定。',
    category: 'system',
    sender: '澄岚',
    read: true,
    at: daysAgo(12, '09:00'),
  },
  {
    title: '邀你成为澄岚产品体验官',
    summary: '专属邀请码已为你备好，点开即可领取身份。',
    content: '感谢你一路同行。\n点开这条消息，确认授权后即可领取体验官身份与数字证书。',
    category: 'service',
    sender: '澄岚',
    read: true,
    deeplink: 'chenglan://officer?code=LANYUE26',
    at: daysAgo(9, '10:00'),
  },
  {
    title: '四十二日节气养生营开始报名',
    summary: '从冬至到立春，每天十分钟，跟着节气养一养。',
    content: '从冬至到立春，每天十分钟，跟着节气养一养。',
    category: 'activity',
    sender: '节气养生营',
    read: false,
    deeplink: 'chenglan://activity?activityId=season_42d&begins=%E5%86%AC%E8%87%B3&days=42',
    at: daysAgo(1, '18:00'),
  },
  {
    title: '母亲的档案有新记录',
    summary: '林玉兰更新了本周的身体状态。',
    content: '林玉兰更新了本周的身体状态。\n气力较上周略有回升，早晚仍宜注意膝部保暖。',
    category: 'archive',
    sender: '生命档案',
    read: false,
    at: daysAgo(2, '19:30'),
  },
  {
    title: '今日修行已备好',
    summary: '晨起梳头、午间小憩、睡前泡脚，三件小事。',
    content: '晨起梳头百下，疏通头部经络。\n午间闭目一刻，养心安神。\n睡前温水泡脚，引火归元。',
    category: 'cultivation',
    sender: '修行日历',
    read: false,
    at: daysAgo(0, '06:30'),
  },
];

const fill: Sample = ({ records, userId }) => {
  const notices = noticesOf(records.of(userId));
  // The date is split off and passed beside the notice, so it does not become part of the stored
  // content.
  for (const { at, ...notice } of NOTICES) notices.put(notice, { at });
};

export default fill;
