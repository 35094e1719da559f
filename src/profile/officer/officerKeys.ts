import { zh } from '@/i18n/zh';

/** The fixed words around an experience officer and their certificate. */
export const OFFICER_KEYS = zh({
  badge: '澄岚产品体验官',
  certTitle: '数字证书',
  certHeader: '澄岚文化体验官认证',
  cite: '兹授予',
  holder: '澄岚用户',
  merit: '以身心之体验，证天人相应之道；以日用之践行，传中华文化之美。',
  oath: '愿与澄岚同行，体察四时，涵养精气神，共守生命之和。',
  issuer: '澄岚科技 · 生命健康管理',
  footnote: '本证书由澄岚数字身份系统签发，仅限本人持有与展示。',
  certNo: '证书编号',
  grantDate: '授予日期',
  claim: '确认授权并领取身份',
  claimHint: '授权后，身份铭牌将展示在「真我」头像卡片，数字证书将收入「收藏」。',
  empty: '尚未获得体验官身份',
  emptyHint: '通过专属邀请链接注册，或点击澄岚 APP 内的邀请消息即可领取。',
  claimed: '领取成功',
  viewCert: '查看数字证书',
  seal: '澄岚之印',
});
