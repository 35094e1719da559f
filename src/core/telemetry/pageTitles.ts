/** The first row with a part of the path in it names the page. */
const TITLES: readonly (readonly [title: string, parts: RegExp])[] = [
  ['首页', /^\/$|\/\(tabs\)\/index$/],
  ['AI 对话', /\/\(tabs\)\/chat|chat-list|favorite-chat|\/chat$/],
  ['我的', /profile/],
  ['AI 探询', /ai-inquiry/],
  ['芳香疗愈', /aroma/],
  ['疗愈音乐', /music/],
  ['身体管理', /body/],
  ['扫一扫', /camera|scan/],
  ['修行', /cultivation/],
  ['体质检测', /current-state|constitution|vital/],
  ['设备绑定', /device/],
  ['生命演化', /evolution/],
  ['运动记录', /exercise/],
  ['家人档案', /family|member/],
  ['生命档案', /archive/],
  ['运势', /luck/],
  ['经期管理', /menstrual/],
  ['澄岚镜', /viroza/],
  ['数字人像', /persona/],
  ['脉诊', /pulse-diagnosis/],
  ['问诊', /wen-diagnosis/],
  ['福宝', /fubao/],
  ['安全守护', /safety/],
  ['设置', /settings/],
  ['登录注册', /login|register|auth/],
  ['知识库', /knowledge|kb/],
  ['技能中心', /skill/],
  ['商城', /shop|store|product/],
  ['新手引导', /onboarding/],
];

/** What a route's path is called in the usage statistics. */
export function pageTitleOf(path: string): string {
  const row = TITLES.find(([, parts]) => parts.test(path));
  return row?.[0] ?? (path.replaceAll('/(tabs)', '').replace(/^\//, '') || '未命名页面');
}
