import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';
import { VIROZA_SCOPE_DESC } from '@/store/membership/mirrorScopes';

export type GrantScope = {
  key: string;
  label: string;
  desc: string;
  /** Granted only to those for whom the user ticks it. */
  sensitive?: boolean;
};

/** One kind of person or place that a user can let see summaries of their health. */
export type GranteeTemplate = {
  type: string;
  label: string;
  desc: string;
  icon: IconName;
  /** Ticked when a form for this kind opens. */
  defaultScopes: readonly string[];
  /** The same scope may be called otherwise for another kind. */
  scopes: readonly GrantScope[];
  requirePurpose?: boolean;
};

/** In the order of the picker; the first stands in for an unknown kind. */
export const GRANTEE_TEMPLATES: readonly GranteeTemplate[] = zh([
  {
    type: 'store',
    label: '门店',
    desc: '灵境门店 / 康养门店：到店服务时可见授权摘要',
    icon: 'storefront-outline',
    defaultScopes: ['basic_profile', 'wuxing', 'wangzhen'],
    scopes: [
      {
        key: 'basic_profile',
        label: '基础资料',
        desc: VIROZA_SCOPE_DESC.basic_profile,
      },
      { key: 'wuxing', label: '五行气质 / 体质摘要', desc: '仅分型结论，不含原始采集数据' },
      { key: 'wangzhen', label: '望诊结论摘要', desc: '舌象 / 面色结论文字摘要' },
      { key: 'life_archive', label: '生命档案', desc: VIROZA_SCOPE_DESC.life_archive },
      { key: 'vital_realtime', label: '实时体征', desc: VIROZA_SCOPE_DESC.vital_realtime },
      { key: 'inquiry_report', label: '辨证报告', desc: VIROZA_SCOPE_DESC.inquiry_report },
      { key: 'tizheng', label: '体征趋势', desc: '静息心率、HRV 等曜衡戒指同步摘要' },
      { key: 'yuanwen', label: '原始影像', desc: '面诊 / 舌诊原图，默认不授权', sensitive: true },
    ],
  },
  {
    type: 'family',
    label: '家人成员',
    desc: '配偶 / 子女 / 父母 / 亲友：远程照护与异常预警',
    icon: 'people-outline',
    defaultScopes: ['tizheng', 'alert'],
    scopes: [
      { key: 'tizheng', label: '体征趋势', desc: '心率 / HRV / 血氧趋势' },
      { key: 'alert', label: '异常预警', desc: '近 7 天里超出范围的心率、血氧、血压等读数' },
      { key: 'medication', label: '用药提醒', desc: '资料里正在用的药' },
      { key: 'wangzhen', label: '望诊结论摘要', desc: '最近一次望诊文字结论' },
      {
        key: 'location',
        label: '所在地区',
        desc: '只在出现预警时显示资料里的现居地，默认关闭',
        sensitive: true,
      },
      { key: 'yuanwen', label: '原始影像', desc: '原图，默认不授权', sensitive: true },
    ],
  },
  {
    type: 'clinician',
    label: '专业医护人员',
    desc: '中医师 / 西医 / 健康管理师 / 康复师',
    icon: 'medkit-outline',
    defaultScopes: ['wangzhen', 'tizheng', 'wen'],
    scopes: [
      { key: 'wen', label: '问诊记录', desc: '主诉、既往史、辨证记录' },
      { key: 'wangzhen', label: '望诊结论摘要', desc: '舌象 / 面色结论' },
      { key: 'tizheng', label: '体征趋势', desc: '心率 / HRV / 血氧趋势' },
      { key: 'medication', label: '用药记录', desc: '当前用药与过敏史' },
      { key: 'yuanwen', label: '原始影像', desc: '原图，按需单次授权', sensitive: true },
    ],
  },
  {
    type: 'community',
    label: '社区管理人员',
    desc: '社区工作者 / 网格员 / 养老驿站：日常巡访与安全守护',
    icon: 'business-outline',
    defaultScopes: ['alert'],
    scopes: [
      { key: 'alert', label: '异常预警', desc: '跌倒、久坐、心率异常等安全事件' },
      { key: 'tizheng', label: '体征趋势（统计级）', desc: '趋势概览，不含明细' },
      { key: 'contact', label: '紧急联系方式', desc: '仅在预警触发时用于联系，默认关闭', sensitive: true },
      { key: 'location', label: '位置（预警时）', desc: '仅在预警触发时共享，默认关闭', sensitive: true },
    ],
  },
  {
    type: 'government',
    label: '政府机构',
    desc: '卫健 / 民政 / 街道等：依法依规的最小数据集',
    icon: 'shield-outline',
    defaultScopes: ['stat'],
    scopes: [
      { key: 'stat', label: '统计级数据', desc: '群体统计口径，不含个人明细' },
      { key: 'alert', label: '突发公卫事件预警', desc: '依法上报口径' },
      { key: 'identity', label: '身份核验信息', desc: '仅实名核验所需最小字段，默认关闭', sensitive: true },
    ],
    requirePurpose: true,
  },
  {
    type: 'health_org',
    label: '健康服务机构',
    desc: '体检中心 / 康养机构 / 保险健康管理',
    icon: 'fitness-outline',
    defaultScopes: ['checkup'],
    scopes: [
      { key: 'checkup', label: '体检报告摘要', desc: '结论与异常项摘要' },
      { key: 'risk', label: '风险评估摘要', desc: '慢病风险等级' },
      { key: 'tizheng', label: '体征趋势', desc: '心率 / HRV / 血氧趋势' },
      { key: 'yuanwen', label: '原始影像', desc: '原图，默认不授权', sensitive: true },
    ],
  },
  {
    type: 'professional',
    label: '其他专业人员',
    desc: '营养师 / 心理咨询师 / 健身教练 / 芳疗师',
    icon: 'ribbon-outline',
    defaultScopes: ['wuxing'],
    scopes: [
      { key: 'wuxing', label: '五行气质 / 体质摘要', desc: '分型结论' },
      { key: 'diet', label: '饮食与作息记录', desc: '用于营养与作息指导' },
      { key: 'tizheng', label: '体征趋势', desc: '运动恢复相关指标' },
      { key: 'mood', label: '情志记录', desc: '情绪与压力记录，默认关闭', sensitive: true },
    ],
  },
]);

export const GRANTEE_LABEL: Record<string, string | undefined> = Object.fromEntries(
  GRANTEE_TEMPLATES.map(({ type, label }) => [type, label]),
);

export const templateOf = (type: string): GranteeTemplate =>
  GRANTEE_TEMPLATES.find((template) => template.type === type) ?? GRANTEE_TEMPLATES[0];

/** The service reckons the end from it. */
export const GRANT_DURATIONS = zh([
  { key: 'once', label: '单次（12 小时）' },
  { key: '7d', label: '7 天' },
  { key: '30d', label: '30 天' },
  { key: 'long', label: '长期' },
] as const);
export type GrantDuration = (typeof GRANT_DURATIONS)[number]['key'];

export const durationLabel = (key: string): string =>
  GRANT_DURATIONS.find((duration) => duration.key === key)?.label ?? key;
