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
  空间搭配: 'What to set at home',
  由你确认: 'you confirm it',
  '你确认听过「{keyword}」': 'You listened to “{keyword}”',
  '你确认看过「{keyword}」': 'You watched “{keyword}”',
  '在{name}听了吗？': 'Did you listen on {name}?',
  '在{name}看了吗？': 'Did you watch on {name}?',
  '「{action}」：你在那里做了什么，澄岚读不到，由你确认后才记下。':
    '“{action}”: what you did there cannot be read here. It is noted only once you confirm it.',
  听过了: 'I listened',
  看过了: 'I watched',
  '只放进了购物车的，也可以标记': 'What you only put into the cart can be marked, too',
  '下了单由你标记，记在执行留痕里': 'You mark what you ordered; it is kept among your past runs',
  '回到澄岚时问你听了没有，由你确认后记下':
    'Asks on your return whether you listened, and notes it once you confirm',
  '回到澄岚时问你看了没有，由你确认后记下':
    'Asks on your return whether you watched, and notes it once you confirm',
  搭配里写上灯光怎么调: 'Says how to set the lights',
  搭配里写上加湿到多少: 'Says how humid to make it',
  搭配里写上放什么声音: 'Says what to play',
  搭配里写上点什么香: 'Says which scent to use',
  '授权只在澄岚里生效：澄岚替你打开它，账号在那边由你自己登录':
    'This permission counts here alone: the app is opened for you, and you sign in there yourself',
  灯光暖黄低亮: 'lights warm and low',
  灯光自然明亮: 'lights bright and natural',
  香薰机助眠方: 'aroma for sleep',
  香薰机清新方: 'a fresh aroma',
  音箱白噪音: 'white noise on the speaker',
  音箱轻音乐: 'soft music on the speaker',
  '加湿到 50% 左右': 'humidity around 50%',
  '已编排「{keyword}」场景：{scene}。澄岚还连不上家里的设备，请照此手动调好':
    '“{keyword}” is arranged: {scene}. Your home’s devices cannot be reached yet, so please set them yourself',
};
