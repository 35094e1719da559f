import type { PasswordStrength } from '@/safety/account/passwordStrength';

type Facts = {
  strength?: PasswordStrength;
  hasPhone: boolean;
  /** Nobody can add one later: without any there is none to be verified. */
  hasUnverifiedEmail: boolean;
  logins: number;
  alerts: number;
};

const MOST_LOGINS = 3;

/** How safe an account is, out of 100, and what would make it safer. */
export function safetyScore({ strength, hasPhone, hasUnverifiedEmail, logins, alerts }: Facts) {
  // Without a password each sign-in takes a code from the phone.
  const ofPassword = { strong: 30, medium: 22, weak: 8, none: 25 }[strength ?? 'none'];
  const score =
    ofPassword +
    (hasPhone ? 20 : 0) +
    (hasUnverifiedEmail ? 0 : 15) +
    (logins <= MOST_LOGINS ? 15 : 7) +
    Math.max(0, 20 - alerts * 10);
  const suggestions = [
    strength === 'weak' && '当前密码较弱，建议换成 12 位以上、含字母数字和符号的密码',
    !hasPhone && '绑定手机号，丢失密码时也能找回账号',
    hasUnverifiedEmail && '验证您的邮箱，多一条找回账号的路',
    logins > MOST_LOGINS && '登录设备较多，请退出不再使用的设备',
    alerts > 0 && '最近有陌生或异常时段的登录，请到「登录与操作记录」核对',
  ].filter((text) => text !== false);
  // As long as somebody else may be signed in, nobody is told that all is safe.
  const isCalm = alerts === 0;
  const level =
    isCalm && score >= 90 ? '很安全' : isCalm && score >= 70 ? '安全' : score >= 50 ? '一般' : '有风险';
  return { score, level, suggestions };
}
