import type { UiDictionary } from '../uiDictionary';

export const CONNECTOR_SCREENS_EN: UiDictionary = {
  连接器授权: 'Connectors',
  应用操控: 'App Control',
  授权后能做什么: 'What Your Permission Allows',
  '授权后，澄岚可以替你打开这些 APP：去电商找食材香品，去音乐 APP 听五音疗疾，去抖音 / 小红书 / B站 跟练。你在那里做了什么，澄岚读不到。':
    'Once allowed, ChengLan can open these apps for you: shops for food and scents, players for healing music, Douyin, RED and Bilibili for exercises to follow. It cannot read what you do there.',
  '方案 Agent 产出任务': 'Plan sets a task',
  '编排 Agent 派发': 'Task is sent',
  授权中心校验: 'Permission check',
  调用连接器: 'App is opened',
  '打开 APP，留下记录': 'App opens, run is noted',
  'OAuth 最小授权': 'Only what is needed',
  逐项能力勾选: 'You choose each one',
  一键解绑: 'Unlink any time',
  跨端执行留痕: 'Every run is kept',
  '有 {n} 次购物还没标记是否下单，点击查看': 'Shopping visits not marked as ordered: {n}. Tap to see.',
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
  '解绑后澄岚不再打开它，已有的留痕会保留。': 'ChengLan will no longer open it. Past runs stay listed.',
  '{name}的授权已在服务端撤销。': 'ChengLan may no longer use {name}.',
  '{name}的授权已在服务端撤销，历史留痕保留可查。':
    'ChengLan may no longer use {name}. The record of past runs stays.',

  连接器不存在: 'There is no such connector',
  能力范围: 'What It May Do',
  '逐项勾选最小授权；未勾选的能力不可被自动执行。': 'Tick only what you need. Nothing else is ever done.',
  至少保留一项能力: 'Keep at Least One',
  '若要全部关闭，请直接解绑授权。': 'To switch everything off, unlink instead.',
  自动执行: 'Run for Me',
  '授权后澄岚替你打开{name}，没装就打开网页版；你在那里做了什么，澄岚读不到。':
    'Once allowed, ChengLan opens {name} for you, or its web page without the app. It cannot read what you do there.',
  执行结果: 'Results',
  执行: 'Run',
  输入关键词: 'Keyword',
  执行留痕: 'Past Runs',
  '暂无执行记录。授权后，可以从「当前状态」「音乐疗愈」或这里打开它。':
    'Nothing has run yet. Once allowed, open it from “Current State”, “Healing Music” or here.',
  '已跳转 APP': 'App opened',
  已打开网页版: 'Website opened',
  未能打开: 'Could not open',
  失败: 'Failed',
  触发页面: 'Run from',
  结果: 'Result',
  我已下单: 'I Ordered It',
  已记下: 'Noted',
  '这次下单记在执行留痕里了。': 'The order is now among your past runs.',
  '提醒和搭配的结果会出现在这里。在购物、音乐和视频 APP 里做了什么，澄岚读不到；下了单，可以自己标一下。':
    'Reminders and suggestions show up here. ChengLan cannot read what you do in shopping, music and video apps. If you ordered something, you can mark it.',
  '{n} 次购物还没标记是否下单': 'Shopping visits not marked as ordered: {n}',
  还没有结果: 'No results yet',
  数据回传: 'Results',
  '去{name}登录': 'Sign in to {name}',
  只加购了: 'Only in the cart',
  你标记为已加购: 'You marked it as put into the cart',
};
