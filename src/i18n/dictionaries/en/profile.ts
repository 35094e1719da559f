import type { UiDictionary } from '../uiDictionary';

export const PROFILE_EN: UiDictionary = {
  设置: 'Settings',
  未设置名号: 'No name set',
  '澄岚号：': 'ChengLan ID: ',
  未设置: 'Not set',
  填写你的人生宣言: 'Write your life motto',
  资料没有加载出来: 'Your profile could not be loaded',
  点按重试: 'Tap to try again',
  数字人: 'Digital avatar',
  澄岚产品体验官: 'ChengLan Product Experience Officer',
  生命档案: 'Life Archive',
  设备管理: 'Device Management',
  健康预警: 'Health Alerts',
  vizi: 'Blessings',
  印记: 'Marks',
  收藏: 'Favorites',
  澄岚优品: 'ChengLan Duzore',
  我的订单: 'My Orders',
  连接中心: 'Connection Center',
  授权管理: 'Authorizations',
  技能管理: 'Skills',
};
