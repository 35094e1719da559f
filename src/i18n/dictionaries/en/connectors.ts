import type { UiDictionary } from '../uiDictionary';

export const CONNECTORS_EN: UiDictionary = {
  '已打开{name}': '{name} Is Open',
  尚未授权连接器: 'No Connector Allowed Yet',
  已自动执行: 'Done for You',
  '通知没有打开，提醒不会响。请先允许澄岚发送通知':
    'Notifications are off, so nothing would ring. Please allow ChengLan to send them first.',
  推荐内容: 'what was recommended',
  你标记为已下单: 'You marked it as ordered',
  '已写入系统提醒：今晚 20:00「{keyword}」': 'You will be reminded at 8 PM tonight: “{keyword}”',
  '已写入系统提醒：明晚 20:00「{keyword}」': 'You will be reminded at 8 PM tomorrow: “{keyword}”',
  '已编排「{keyword}」场景：灯光暖黄低亮 · 香薰机助眠方 · 音箱白噪音。澄岚还连不上家里的设备，请照此手动调好':
    'A scene for “{keyword}”: warm dim light, a sleep scent in the diffuser, white noise from the speaker. ChengLan cannot reach your home’s devices yet: please set them by hand.',
  '已生成本周用度报告（{keyword}）：近 7 天经澄岚执行 {n} 次，其中打开音乐 {play} 次、视频 {watch} 次、购物 {order} 次。在其他应用里用了多久，澄岚读不到':
    'This week’s use ({keyword}). Started from ChengLan in the last 7 days: {n}; opened for music: {play}, videos: {watch}, shopping: {order}. How long you used other apps, ChengLan cannot read.',
  全部连接器: 'all connectors',
  未登录: 'You are not logged in',
  '「{action}」在那里继续，你做了什么，澄岚读不到。':
    'Go on there with “{action}”. ChengLan cannot read what you do.',
  '授权已提交，但状态同步失败，请下拉刷新重试':
    'It’s allowed, but the page couldn’t refresh. Pull down to try again',
  '授权后，澄岚可以替你打开购物、音乐和视频 APP。':
    'Once you allow it, ChengLan can open shopping, music and video apps for you.',
  '没有找到{name}的 APP，已打开它的网页版。': 'The {name} app was not found, so its web page was opened.',
  '未能打开{name}，请检查是否安装或网络连接。':
    '{name} could not be opened. Check that it is installed and that you are online.',
  '解绑已提交，但状态同步失败，请下拉刷新重试':
    'The permission is revoked, but the page couldn’t refresh. Pull down to try again',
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
