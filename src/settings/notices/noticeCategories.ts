import { zh } from '@/i18n/zh';

/** Of what the inbox tells and can be asked not to, kind by kind. Whatever stands here is asked before such a notice is written. */
export const CATEGORIES = zh([
  {
    key: 'cultivation',
    label: '养生提醒',
    desc: '节气和养生计划的提醒',
    subs: [
      { key: 'solar', label: '节气养生提醒', desc: '交节气和过节的当天提醒一次' },
      { key: 'plan', label: '养生计划提醒', desc: '每天列出当天计划要做的事' },
    ],
  },
  {
    key: 'archive',
    label: '生命档案',
    desc: '设备变动的提醒',
    subs: [{ key: 'device', label: '设备变动提醒', desc: '您的戒指被绑定到另一个账号时通知您' }],
  },
  {
    key: 'system',
    label: '系统通知',
    desc: '账号与数据的消息',
    subs: [{ key: 'security', label: '账号安全提醒', desc: '新设备登录、更换手机号或密码、导出或删除数据' }],
  },
] as const);

type Category = (typeof CATEGORIES)[number];

export type NoticeCategory = Category['key'];

type KindIn<One> = One extends Category ? `${One['key']}/${One['subs'][number]['key']}` : never;
/** A kind of notice that has its own switch. */
export type NoticeKind = KindIn<Category>;

export const getCategory = (key?: string) => CATEGORIES.find((category) => category.key === key);
