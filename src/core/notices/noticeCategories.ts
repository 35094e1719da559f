import { zh } from '@/i18n/zh';

/** Said of a switch by which nothing is sent yet. */
export const UNUSED = zh('目前没有这类通知');

/**
 * Of what somebody is told and can ask not to be, kind by kind. Whatever stands here is asked before such a notice goes out;
 * what is marked is never sent yet.
 */
export const CATEGORIES = zh([
  {
    key: 'cultivation',
    label: '养生提醒',
    desc: '养生计划、打卡、节气等修炼相关提醒',
    subs: [
      { key: 'care', label: '健康关怀消息', desc: '每日健康问候与关怀提示', isUnused: true },
      { key: 'goal', label: '健康小目标提醒', desc: '每日养生任务与小目标完成提醒' },
      { key: 'solar', label: '节气养生提醒', desc: '二十四节气养生要点推送' },
      { key: 'plan', label: '养生计划提醒', desc: '专属养生计划执行与进度提醒' },
      { key: 'mark', label: '留印记打卡提醒', desc: '修炼打卡与印记记录提醒', isUnused: true },
    ],
  },
  {
    key: 'archive',
    label: '生命档案',
    desc: '本人与家人的用药、指标、家庭健康相关提醒',
    subs: [
      { key: 'medSelf', label: '本人用药提醒', desc: '本人服药计划按时提醒' },
      { key: 'medFamily', label: '家人用药提醒', desc: '家人未按时用药时通知您', isUnused: true },
      { key: 'familyActive', label: '家人主动提醒', desc: '家人向您发送的健康关怀提醒' },
      { key: 'metricAbnormal', label: '指标异常提醒', desc: '生命指数或体征指标异常波动提醒' },
      { key: 'memberChange', label: '家庭健康计划成员变动通知', desc: '家庭成员加入、移除或权限变更' },
      { key: 'realtime', label: '实时状态监测提醒', desc: '心率、血氧、睡眠等生理数据监测提醒' },
      { key: 'device', label: '设备数据同步提醒', desc: '绑定设备连接与数据同步状态通知' },
    ],
  },
  {
    key: 'activity',
    label: '活动通知',
    desc: '健康生态服务与营销活动提醒',
    subs: [
      { key: 'marketing', label: '营销活动提醒', desc: '健康生命相关的日常营销活动通知', isUnused: true },
      { key: 'eco', label: '生态服务活动', desc: '健康生态合作伙伴服务与活动' },
      { key: 'memberBenefit', label: '会员权益活动', desc: '会员专属权益与福利活动' },
    ],
  },
  {
    key: 'system',
    label: '系统通知',
    desc: '版本迭代、功能优化等系统消息',
    subs: [
      { key: 'version', label: '版本迭代通知', desc: '新版本发布与功能升级说明' },
      { key: 'optimize', label: '功能优化公告', desc: '产品功能优化与体验改进公告', isUnused: true },
      { key: 'security', label: '账号安全提醒', desc: '登录异常、账号变更等安全通知' },
      { key: 'maintain', label: '服务维护通知', desc: '系统维护与服务调整公告', isUnused: true },
    ],
  },
  {
    key: 'service',
    label: '其他服务通知',
    desc: '报告、咨询回复等其他服务消息',
    subs: [
      { key: 'report', label: 'AI 健康报告通知', desc: '健康分析报告生成完成通知' },
      { key: 'consultReply', label: '咨询回复通知', desc: 'AI 咨询与健康问答回复提醒' },
      { key: 'survey', label: '问卷与调研邀请', desc: '服务改进问卷与调研邀请', isUnused: true },
    ],
  },
] as const);

type Category = (typeof CATEGORIES)[number];
type Sub<One extends Category = Category> = One['subs'][number];

export type NoticeCategory = Category['key'];

type KindIn<One> = One extends Category
  ? `${One['key']}/${Exclude<Sub<One>, { isUnused: true }>['key']}`
  : never;
/** A kind of notice that is sent, with its own switch. */
export type NoticeKind = KindIn<Category>;

export const getCategory = (key?: string) => CATEGORIES.find((category) => category.key === key);
