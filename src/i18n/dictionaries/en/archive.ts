import type { UiDictionary } from '../uiDictionary';

export const ARCHIVE_EN: UiDictionary = {
  // Sections that could not be loaded
  '加载失败，请检查网络': 'Loading failed. Please check your network.',
  '登录状态已失效，请重新登录后再试': 'Your sign-in has expired. Please sign in again.',
  '档案服务响应超时，正在自动重试': 'The archive takes long to answer. Trying again …',
  '档案服务暂时不可用，正在自动重试': 'The archive is not available right now. Trying again …',
  '网络连接不稳定，正在自动重试': 'The connection is unstable. Trying again …',
  '档案数据加载失败，请稍后重试': 'The archive could not be loaded. Please try again later.',

  // The lock
  健康档案: 'Health Archive',
  无法读取本机的解锁设置: 'The lock setting of this device cannot be read',
  重新登录以解除锁定: 'Sign in again to unlock',
  '退出后需用账号重新登录，档案解锁方式将恢复为「无需验证」。':
    'You will be signed out and sign in with your account. The archive then opens without verification.',
  退出并重新登录: 'Sign Out and In Again',
  档案已锁定: 'The archive is locked',
  '无法解锁？': 'Cannot unlock?',
  '第 {n} 点': 'Dot {n}',
  无需验证: 'No Verification',
  无需验证即可查看健康档案数据: 'The health archive opens without verification',
  指纹解锁: 'Fingerprint',
  通过验证指纹解锁查看健康档案数据: 'Your fingerprint opens the health archive',
  手势密码: 'Pattern',
  通过验证手势密码解锁查看健康档案数据: 'A pattern that you draw opens the health archive',
  '此设备没有可用的指纹，请先在系统设置中录入，或改用手势密码。':
    'This device has no fingerprint to check. Add one in the system settings, or use a pattern.',
  档案解锁设置: 'Archive Lock',
  请先通过当前验证: 'Please pass the present lock first',
  设置手势密码: 'Set a Pattern',
  '至少连接 {n} 个点': 'Connect at least {n} dots',
  '两次绘制不一致，请重新绘制': 'The two patterns differ. Please draw again.',
  请再次绘制以确认: 'Draw it again to confirm',
  请绘制手势密码: 'Draw your pattern',
  '错误次数较多，请 {n} 秒后再试': 'Too many wrong patterns. Try again in {n} seconds.',
  '手势不正确，请重试': 'Wrong pattern. Please try again.',
  验证指纹查看健康档案: 'Verify your fingerprint to see the health archive',
  未通过指纹验证: 'The fingerprint was not verified',
  请验证指纹: 'Please verify your fingerprint',
  验证指纹: 'Verify Fingerprint',
};
