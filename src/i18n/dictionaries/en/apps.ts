import type { UiDictionary } from '../uiDictionary';

export const APPS_EN: UiDictionary = {
  '逐项授权后，澄岚才能帮你自动购物、自动播放音乐、跟练视频等。未授权的能力一律不执行；下单与支付永远由你本人确认完成。':
    'ChengLan shops, plays music or finds videos for you only where you allow it, one thing at a time. Nothing else is done, and orders and payments are always yours to confirm.',
  '应用操控授权以服务端记录为准：逐项授权、高危二次确认、全程留痕可查。':
    'What counts is the record on the server: each thing allowed by itself, anything risky confirmed again, every step on record.',

  试一试: 'Try It',
  '关键词，如：安神香 / 五音疗疾 / 八段锦': 'e.g. calming incense, guqin, baduanjin',
  '即将使用「{app}」执行「{label}」。澄岚只负责跳转与填关键词，付款等敏感操作由你自己完成。是否继续？':
    'About to use “{app}” for “{label}”. ChengLan only opens it and fills in the keyword; paying and the like are up to you. Go on?',
  已执行: 'Done',

  开启高风险能力: 'Allow Something Risky?',
  '「{label}」涉及下单 / 支付。开启后每次执行仍需你二次确认，澄岚不会替你完成付款。确定开启？':
    '“{label}” involves orders and payments. You will still confirm it each time, and ChengLan never pays for you. Allow it?',
  '我已知晓，开启': 'I Understand, Allow',
  '撤销后澄岚将无法再使用「{label}」，确定撤销？':
    'ChengLan will no longer be able to use “{label}”. Revoke?',

  搜索商品: 'Search for Goods',
  按关键词打开商品搜索结果页: 'Opens the shop’s results for your keyword',
  加入购物车: 'Put in the Cart',
  打开商品页由你确认加购: 'Opens the goods; you put them in the cart',
  下单购买: 'Place an Order',
  '打开结算页，付款永远由你自己完成': 'Opens the checkout; paying is always up to you',
  播放音乐: 'Play Music',
  '按关键词/曲目播放': 'Plays what fits your keyword or title',
  '播放五音疗疾 / 情志歌单': 'Plays playlists of the five tones or for your mood',
  '暂停 / 切歌': 'Pause or Skip',
  媒体会话控制: 'Controls what is playing',
  跟练视频: 'Follow a Video',
  按关键词打开跟练内容: 'Opens exercises to follow for your keyword',
  '回访 / 打卡 / 喝水提醒（澄岚自有能力）': 'Visits, check-ins, drinking water (done by ChengLan itself)',
  '澄岚只负责打开和填好关键词，请你确认后再继续':
    'ChengLan only opens it and fills in the keyword. Please confirm to go on',
  场景联动: 'Set the Scene',
  中风险: 'Medium Risk',
  '高风险（需二次确认）': 'High Risk (asks twice)',
  '{label}（未授权）': '{label} (not allowed)',

  // Why the service refuses
  没有这项能力: 'This permission doesn’t exist',
  高风险能力需要你确认后才能开启: 'Something risky needs your confirmation first',
  '这项能力还没有授权，或授权已到期': 'You haven’t allowed this, or the permission has expired',
  这项操作还没有经你确认: 'You have not confirmed this yet',
};
