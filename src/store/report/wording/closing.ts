import type { EvidenceGroup, ReportExecution } from '../model/reportDoc';

export const CONTENTS_NOTE = '章节编号随实际完成的检查项变化：未采集的项目不占编号。';

export const herbalRows = ({ herbal }: ReportExecution) => [
  { k: herbal.name, v: '' },
  { k: '成分', v: herbal.ingredients },
  { k: '经方作用', v: herbal.effect },
];

export const HEAD_SPA_CAUTION =
  '孕期、服用抗凝药、血压未控制、中过风或有颈动脉斑块、颈椎病发作期，以及头皮或耳部有破损时不做；过程中头晕、心慌即停。';
export const HERBAL_CAUTION =
  '服用膏方前先请中医师辨证：孕期与哺乳期、糖尿病、高血压，以及正在服药的人，须先问过医师。';

export const evidenceLines = ({ items }: EvidenceGroup) =>
  items.map(({ text, note }, i) => `[${i + 1}] ${text}${note && `　—　${note}`}`);

export const EVIDENCE_NOTE =
  '以上为依据来源清单，供专业人士复核与客户追溯；本报告不引用未公开数据，也不对文献结论作疗效引申。';

/** So long the printed code opens the report. */
export const REPORT_LINK_DAYS = 7;
export const QR_LABEL = `${REPORT_LINK_DAYS} 天内扫码查看并保存本报告`;
export const QR_AFTER_SHARING = '分享后生成二维码';
export const DISCLAIMER = '免责声明：本报告由 AI 辅助生成，仅供健康调理参考，不作为临床诊断依据';
