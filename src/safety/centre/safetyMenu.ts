import { zh } from '@/i18n/zh';

/** Where each card of the centre leads, and what is found there. */
export const SAFETY_MENU = zh([
  {
    id: 'account',
    title: '账号与安全',
    icon: 'key-outline',
    route: '/safety-account',
    items: ['修改密码', '更换手机号', '邮箱', '账号注销'],
  },
  {
    id: 'device',
    title: '设备管理',
    icon: 'phone-portrait-outline',
    route: '/safety-device',
    items: ['当前设备', '登录设备列表', '绑定硬件设备'],
  },
  {
    id: 'privacy',
    title: '数据与隐私',
    icon: 'shield-checkmark-outline',
    route: '/safety-privacy',
    items: ['健康数据授权管理', '家庭成员数据权限', '数据导出与删除', '隐私政策与用户协议'],
  },
  {
    id: 'log',
    title: '登录与操作记录',
    icon: 'document-text-outline',
    route: '/safety-log',
    items: ['登录记录（最近7天）', '安全操作日志'],
  },
] as const);
