import type { UiDictionary } from '../uiDictionary';

export const FAVORITES_EN: UiDictionary = {
  我的收藏: 'My Favorites',
  AI回答: 'AI answer',
  点击查看全文: 'Read More',
  '{el}形人': '{el} type',
  还没有收藏的对话内容: 'No conversations saved yet',
  '长按AI回答选择「收藏」，或在对话右上角「···」菜单中收藏整个会话':
    'Hold an answer and choose Save, or save a whole conversation from its “···” menu',
  还没有收藏五行气质: 'No types saved yet',
  在五行气质页点击右上角星标即可收藏: 'Tap the star on the page of your type to save it',
  暂无更多收藏记录: 'That is all you saved',
  星期日: 'Sunday',
  星期一: 'Monday',
  星期二: 'Tuesday',
  星期三: 'Wednesday',
  星期四: 'Thursday',
  星期五: 'Friday',
  星期六: 'Saturday',
  '{y}年{m}月{d}日 {time}': '{m}/{d}/{y} {time}',
  '收藏于 {y}年{m}月{d}日': 'Saved on {m}/{d}/{y}',
  '收藏于 ': 'Saved ',

  取消收藏: 'Remove from Favorites',
  '确定要取消收藏该对话吗？': 'Remove this conversation from your favorites?',
  '确定要将这条回答移出收藏吗？': 'Are you sure you want to remove this answer from favorites?',
  '确定要取消收藏该五行气质吗？': 'Remove this type from your favorites?',
  该收藏已不存在: 'It is no longer among your favorites',
  收藏内容为空: 'It’s empty',

  收藏的对话: 'Saved Conversation',
  该会话暂无可展示的消息: 'No messages to show in this conversation',
  内容由AI生成: 'Written by AI',

  回答收藏: 'Saved Answer',
  '澄岚 AI 回答': 'ChengLan AI answer',
  收藏内容已复制到剪贴板: 'The answer is on your clipboard',
  '继续 AI 对话': 'Ask More',
  '关于你之前的这条回答：「{excerpt}」\n我想继续深入了解，请为我进一步展开。':
    'About this answer of yours: “{excerpt}”\nI would like to know more. Please go into it further.',

  五行气质收藏: 'Saved Type',
  查看最新五行气质: 'See My Type Today',
  '应{season}': 'at home in {season}',
  气质雅称: 'Name',
  形质特质: 'Nature',
  易发倾向: 'Inclined To',
  调摄要点: 'What Helps',

  重新检查: 'Check Again',

  气质图鉴: 'Temperament Gallery',
  '建档测先天 · AI 辨证 · 五行配对，逐步解锁气质形象':
    'Your birth chart, AI inquiries and matches unlock the avatars',
  '建档测先天、AI 辨证或五行配对，匹配到该气质即可解锁':
    'An avatar is unlocked when your birth chart, an inquiry or a match leads to it',
  '查看真实 3D（资源上传后开放）': '3D view (coming soon)',
};
