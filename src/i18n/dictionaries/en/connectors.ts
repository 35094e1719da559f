import type { UiDictionary } from '../uiDictionary';

export const CONNECTORS_EN: UiDictionary = {
  尚未授权连接器: 'No Connector Allowed Yet',
  已自动执行: 'Done for You',
  '通知没有打开，提醒不会响。请先允许澄岚发送通知':
    'Notifications are off, so nothing would ring. Please allow ChengLan to send them first.',
  '已在音乐 APP 播放「{keyword}」，播放记录回传情志日志':
    'Played in the music app: “{keyword}”. Noted in your mood log.',
  '已观看「{keyword}」，观看记录回传行为日志': 'Watched: “{keyword}”. Noted in your activity log.',
  '系统提醒已生效：「{keyword}」': 'The reminder is set: “{keyword}”',
  用度报告已生成并汇入行为分析: 'The usage report is written and part of your activity analysis',
  '场景已执行：「{keyword}」': 'The scene was set: “{keyword}”',
  推荐内容: 'what was recommended',
  '订单已确认：{note}，订单回传已归档': 'Order confirmed: {note}. It is among your records.',
  '订单已确认，订单回传已归档': 'Order confirmed. It is among your records.',
  '已写入系统提醒：今晚 20:00「{keyword}」': 'You will be reminded at 20:00 tonight: “{keyword}”',
  '已写入系统提醒：明晚 20:00「{keyword}」': 'You will be reminded at 20:00 tomorrow: “{keyword}”',
  '已编排「{keyword}」场景：灯光暖黄低亮 · 香薰机助眠方 · 音箱白噪音。澄岚还连不上家里的设备，请照此手动调好':
    'A scene for “{keyword}”: warm dim light, a sleep scent in the diffuser, white noise from the speaker. ChengLan cannot reach your home’s devices yet: please set them by hand.',
  '已生成本周用度报告（{keyword}）：近 7 天经澄岚执行 {n} 次，其中听音乐 {play} 次、看视频 {watch} 次、采购 {order} 次。在其他应用里用了多久，澄岚读不到':
    'This week’s use ({keyword}). Started from ChengLan in the last 7 days: {n}; music: {play}, videos: {watch}, shopping: {order}. How long you used other apps, ChengLan cannot read.',
  全部连接器: 'all connectors',
  未登录: 'You are not logged in',
  '已跳转{name}执行「{action}」，返回澄岚后数据将自动回传。':
    '{name} was opened for “{action}”. The results are kept here when you return.',
  '授权已提交，但状态同步失败，请下拉刷新重试':
    'It was allowed, but the new state could not be loaded. Pull down to try again',
  '授权连接电商 / 音乐 / 视频 APP 后，澄岚即可按方案自动执行采购、播放与跟练，并回传数据。':
    'Once you allow shopping, music or video apps, ChengLan can shop, play and find exercises for you as your plan says, and keeps the results.',
  '未检测到{name}客户端，已打开网页版执行「{action}」。':
    '{name} was not found on this device. Its web page was opened for “{action}”.',
  '未能打开{name}，请检查是否安装或网络连接。':
    '{name} could not be opened. Check that it is installed and that you are online.',
  '解绑已提交，但状态同步失败，请下拉刷新重试':
    'The permission was taken back, but the new state could not be loaded. Pull down to try again',
  淘宝: 'Taobao',
  京东: 'JD',
  拼多多: 'Pinduoduo',
  网易云音乐: 'NetEase Cloud Music',
  'QQ 音乐': 'QQ Music',
  抖音: 'Douyin',
  小红书: 'RED',
  哔哩哔哩: 'Bilibili',
  '系统日历 / 提醒': 'Calendar and Reminders',
  屏幕使用时长: 'Screen Time',
  家庭智能平台: 'Smart Home',
};
