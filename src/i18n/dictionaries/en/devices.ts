import type { UiDictionary } from '../uiDictionary';

export const DEVICES_EN: UiDictionary = {
  // Advice below a page of the archive
  'AI 正在细化养生方案': 'AI is working out your wellness plan',
  '结合您的体质与当前状态，生成中医关联分析与六维养生建议…':
    'Your constitution and present state become an analysis and advice for six parts of life…',
  中医关联分析: 'How It Is Connected',
  养生修炼建议: 'What Does You Good',
  全部加入日历: 'Add All to Calendar',
  '{n}项': '{n}',
  加入养生日历: 'Add to Calendar',
  已加入日历: 'In Your Calendar',
  '「{name}」已加入养生日历': '“{name}” is in your calendar now',
  该项已在养生日历中: 'This is in your calendar already',
  '已将 {n} 项养生建议加入日历计划': 'Added to your calendar: {n}',
  全部建议均已在日历中: 'All of it is in your calendar already',
  '咨询AI · 深度分析': 'Ask AI for More',
  '携带本页数据，由AI展开更全面细致的分析与调养指导':
    'AI takes what this page shows and goes into it with you',
  '携带本页数据进入对话，由AI从根本原因、发展影响、六维调养路径与警惕信号四方面展开更全面的分析':
    'Take this page into a conversation: causes, what may follow, six ways to care for it, and warning signs',
};
