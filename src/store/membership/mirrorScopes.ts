import { zh } from '@/i18n/zh';

/** The parts of an archive that a ticket can open, in the order in which they are asked for. */
export const VIROZA_SCOPE_LABEL = zh({
  basic_profile: '基础资料',
  life_archive: '生命档案',
  vital_realtime: '实时体征',
  inquiry_report: '辨证报告',
});
/** What a store reads with each of them. */
export const VIROZA_SCOPE_DESC = zh({
  basic_profile: '镜面服务必需：称呼、性别、出生时刻、地区、身高体重，含先天命盘排盘依据',
  life_archive: '生命力指数与历次辨证记录摘要',
  vital_realtime: '曜衡戒指最近一次实测：心率、血氧等',
  inquiry_report: '最近一次 AI 探询辨证报告',
}) satisfies Record<keyof typeof VIROZA_SCOPE_LABEL, string>;
export type VirozaScope = keyof typeof VIROZA_SCOPE_LABEL;
export const VIROZA_SCOPE_KEYS = Object.keys(VIROZA_SCOPE_LABEL) as VirozaScope[];
