import { tellIfWanted } from '../core/notices';
import type { OwnRecords } from '../core/records';

export const tellOfReport = (own: OwnRecords, title: string) =>
  tellIfWanted(own, 'service/report', {
    title,
    summary: '报告已存入您的健康档案，随时可以查看。',
    content: '报告已存入您的健康档案，随时可以查看。',
    sender: '生命档案',
  });
