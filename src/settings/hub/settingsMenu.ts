import type { ScreenPath } from '@/core/navigation/screens';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { MenuValues } from './useMenuValues';

type MenuRow = {
  icon: IconName;
  label: string;
  desc?: string;
  /** How things stand, shown at the row's end. */
  value?: keyof MenuValues;
  /** A route, or what the menu itself does. */
  opens: ScreenPath | 'grants' | 'update';
};

/** Every setting of the app. */
export const SETTINGS_MENU: readonly { title: string; rows: readonly MenuRow[] }[] = zh([
  {
    title: '账号与安全',
    rows: [
      {
        icon: 'person-outline',
        label: '个人资料',
        desc: '名号、头像、出生信息、常驻地',
        opens: '/profile-edit',
      },
      { icon: 'id-card-outline', label: '实名认证', value: 'realName', opens: '/settings-realname' },
      { icon: 'key-outline', label: '安全中心', desc: '密码、手机号、账号注销', opens: '/safety-center' },
      {
        icon: 'phone-portrait-outline',
        label: '登录设备管理',
        desc: '查看并管理已登录设备',
        opens: '/safety-device',
      },
      { icon: 'time-outline', label: '登录与操作日志', opens: '/safety-log' },
    ],
  },
  {
    title: '家人与授权',
    rows: [
      {
        icon: 'people-outline',
        label: '家人档案管理',
        desc: '添加家人、查看家庭成员档案',
        opens: '/life-archive-family',
      },
      {
        icon: 'lock-open-outline',
        label: '档案授权说明',
        desc: '家人详细档案的查看授权机制',
        opens: 'grants',
      },
    ],
  },
  {
    title: '设备与感知',
    rows: [
      {
        icon: 'watch-outline',
        label: '健康设备管理',
        desc: '戒指/手环/体脂秤的连接、佩戴与电量状态',
        value: 'devices',
        opens: '/life-archive-devices',
      },
      {
        icon: 'bluetooth-outline',
        label: '添加设备',
        desc: '蓝牙扫描、扫码绑定生态硬件与健康应用',
        opens: '/device-add',
      },
      {
        icon: 'pulse-outline',
        label: '健康预警',
        desc: '体征异常提醒并通知家人',
        value: 'alerts',
        opens: '/vital-alert',
      },
    ],
  },
  {
    title: '偏好设置',
    rows: [
      { icon: 'body-outline', label: '当前气质形象', desc: '国风数字人图鉴', opens: '/home-persona' },
      {
        icon: 'layers-outline',
        label: '版本形态',
        desc: '标准版 / 老人版 / 儿童版，切换后立即生效',
        value: 'appForm',
        opens: '/mode',
      },
      { icon: 'options-outline', label: '通用设置', value: 'general', opens: '/settings-general' },
      {
        icon: 'color-palette-outline',
        label: '主题皮肤',
        desc: '五行配色与深浅外观，整页全局生效',
        value: 'skin',
        opens: '/settings-theme',
      },
      {
        icon: 'chatbubble-ellipses-outline',
        label: '个性化回答',
        desc: '澄岚 AI 的回答风格与深度',
        value: 'aiStyle',
        opens: '/settings-ai',
      },
      {
        icon: 'infinite-outline',
        label: '灵识进化',
        desc: '澄岚对你的认知演化，于静默中持续进行',
        opens: '/evolution',
      },
      {
        icon: 'book-outline',
        label: '名词注释手册',
        desc: '中医与中国文化名词拼音对照与详细注释',
        opens: '/glossary',
      },
      {
        icon: 'alarm-outline',
        label: '修炼提醒',
        desc: '灵境修炼计划与提醒时间',
        opens: '/cultivation-settings',
      },
    ],
  },
  {
    title: '消息与隐私',
    rows: [
      {
        icon: 'notifications-outline',
        label: '消息通知',
        desc: '修炼、档案、活动等通知开关',
        opens: '/notification-settings',
      },
      {
        icon: 'eye-off-outline',
        label: '隐私设置',
        desc: '数据导出、可见范围、痕迹清理',
        opens: '/safety-privacy',
      },
      {
        icon: 'camera-outline',
        label: '权限管理',
        desc: '相机、麦克风、相册、位置等系统权限',
        opens: '/settings-permissions',
      },
      {
        icon: 'list-outline',
        label: '个人信息收集清单',
        desc: '我们收集哪些信息、用于何处',
        opens: '/settings-data-list',
      },
      {
        icon: 'git-network-outline',
        label: '第三方信息共享清单',
        desc: '合作方、共享信息类型与保护措施',
        opens: '/settings-third-party',
      },
    ],
  },
  {
    title: '支持与服务',
    rows: [
      {
        icon: 'create-outline',
        label: '意见反馈',
        desc: '问题与建议，我们会认真阅读',
        opens: '/feedback',
      },
      {
        icon: 'headset-outline',
        label: '联系客服',
        desc: '常见问题与在线服务时间',
        opens: '/settings-service',
      },
      {
        icon: 'information-circle-outline',
        label: '关于澄岚',
        value: 'version',
        opens: '/settings-about',
      },
      {
        icon: 'cloud-download-outline',
        label: '检查更新',
        desc: '检测是否有新版本可用',
        opens: 'update',
      },
    ],
  },
]);
