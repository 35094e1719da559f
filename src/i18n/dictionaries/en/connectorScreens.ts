import type { UiDictionary } from '../uiDictionary';

export const CONNECTOR_SCREENS_EN: UiDictionary = {
  连接器授权: 'Connectors',
  应用操控: 'App Control',
  授权后能做什么: 'What Your Permission Allows',
  '授权连接相关 APP 后，澄岚可按养生方案自动执行：去电商一键采购食材香品、自动播放五音疗疾歌单、在抖音 / 小红书 / B站 跟练情志视频，执行结果（订单 / 播放 / 观看记录）自动回传留痕。':
    'Once you connect an app, ChengLan can act on your wellness plan: order ingredients and scents, play healing music, and open videos to follow along. The results (orders, plays, views) are kept here.',
  '方案 Agent 产出任务': 'Plan sets a task',
  '编排 Agent 派发': 'Task is sent',
  授权中心校验: 'Permission check',
  调用连接器: 'App is opened',
  数据回传回流: 'Results return',
  'OAuth 最小授权': 'Only what is needed',
  逐项能力勾选: 'You choose each one',
  一键解绑: 'Unlink any time',
  跨端执行留痕: 'Every run is kept',
  '有 {n} 项执行等待数据回传，点击查看': 'Runs waiting for their results: {n}. Tap to see.',
  '授权记录保存在服务端（澄岚账号级授权），多端一致、可随时解绑；执行留痕同步落库可审计。厂商 OpenAPI（OAuth）需各开放平台资质，未接入前澄岚不会获取你的任何账号密码。':
    'Your permissions are kept with your ChengLan account, are the same on all your devices, and can be taken back at any time. Every run is recorded. ChengLan is not linked to your accounts in these apps and never gets their passwords.',

  授权连接: 'Connect',
  '澄岚账号级授权 · 服务端记录 · 可随时解绑': 'For your ChengLan account · Unlink any time',
  '勾选你允许澄岚代做的能力。只有勾选并在服务端记录成功后，澄岚才会经该连接器自动执行；未勾选的能力一律不执行。':
    'Tick what ChengLan may do for you. It acts only on what is ticked and saved, and never on anything else.',
  '这是澄岚账号级授权：执行时唤起对应 APP / 网页版，付款等敏感操作始终由你本人完成。要直接读取该 APP 账号内数据，需各厂商开放平台资质（OAuth），当前未接入，澄岚不会获取你的账号密码。':
    'ChengLan opens the app or its website; paying and the like is always left to you. It cannot read your account in that app and never gets your password.',
  '授权失败，请重试': 'Not allowed yet. Please try again.',
  授权已生效: 'Permission Saved',
  '{name}已授权 {n} 项能力，澄岚可据此自动执行；可随时在本页解绑。':
    '{name}: {n} allowed. ChengLan can now act on this, and you can unlink it here at any time.',
  '已授权 {n} 项能力，可随时解绑。': 'Allowed: {n}. You can unlink it at any time.',
  '登录后才能记录授权。未登录状态的授权不会保存，也不会被执行。':
    'Permissions belong to your account. Without logging in, nothing is saved or done.',
  '登录后才能修改授权范围。': 'Log in to change what is allowed.',
  '解绑{name}': 'Unlink {name}',
  确认解绑: 'Unlink',
  '解绑后澄岚将不再经该连接器自动执行，历史留痕保留可查。':
    'ChengLan will no longer act through this connector. The record of past runs stays.',
  '解绑后澄岚将不再经该连接器自动执行，已回传数据保留在留痕中。':
    'ChengLan will no longer act through this connector. What came back stays in the record.',
  '{name}的授权已在服务端撤销。': 'ChengLan may no longer use {name}.',
  '{name}的授权已在服务端撤销，历史留痕保留可查。':
    'ChengLan may no longer use {name}. The record of past runs stays.',

  连接器不存在: 'There is no such connector',
  '前往{name}开放平台完成授权': 'Open the {name} Platform',
  能力范围: 'What It May Do',
  '逐项勾选最小授权；未勾选的能力不可被自动执行。': 'Tick only what you need. Nothing else is ever done.',
  至少保留一项能力: 'Keep at Least One',
  '若要全部关闭，请直接解绑授权。': 'To switch everything off, unlink instead.',
  自动执行: 'Run for Me',
  '授权后由澄岚代为执行：优先唤起{name}深链，未安装自动打开网页版；执行结果回传留痕。':
    'ChengLan opens {name}, or its website where the app is missing, and keeps the results.',
  数据回传: 'Results',
  执行: 'Run',
  输入关键词: 'Keyword',
  执行留痕: 'Past Runs',
  '暂无执行记录。授权后在「当前状态」一键采购食材、在「音乐疗愈」自动播放歌单，或在详情页直接执行。':
    'Nothing has been run yet. Order ingredients from your current state, play music from Music Therapy, or run something here.',
  '已跳转 APP': 'App opened',
  已打开网页版: 'Website opened',
  未能打开: 'Could not open',
  失败: 'Failed',
  触发页面: 'Run from',
  已回传: 'Result',
  确认收单并回传: 'Confirm the Order',
  回传完成: 'Order Recorded',
  '订单回传已归档至执行留痕。': 'The order is now among your past runs.',
  '跨端执行结果回流澄岚：播放 / 观看记录返回 APP 时自动回传；订单需确认收单后回传归档，汇入生命档案行为日志。':
    'Plays and views are recorded when you return to ChengLan. Orders are recorded once you confirm them.',
  '{n} 笔订单待确认回传': 'Orders to confirm: {n}',
  暂无回传记录: 'Nothing has come back yet',
};
