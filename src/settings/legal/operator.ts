/** Who runs this deployment and answers for it; the legal texts name both. */
export const OPERATOR_COMPANY = process.env.EXPO_PUBLIC_OPERATOR_COMPANY || '澄岚健康科技有限公司';
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@chenglan.example';

/** One line with every way to reach the operator. */
export const SUPPORT_CONTACT =
  '客服邮箱 {email}，或在 App 内通过「设置 - 联系客服」「设置 - 意见反馈」与我们联系';
