import { twoDigits } from '@/almanac/clock';

const PREFIX = '澄岚康养报告_';

export const isReportPdf = (name: string): boolean => name.startsWith(PREFIX) && name.endsWith('.pdf');

/** Such as "澄岚康养报告_沈知微_20261118-1520.pdf". */
export function pdfFileName(name: string, now: Date): string {
  const safeName = (name || '客户').replace(/[\\/:*?"<>|\s]+/g, '_').slice(0, 40);
  const [month, day, hours, minutes] = [
    now.getMonth() + 1,
    now.getDate(),
    now.getHours(),
    now.getMinutes(),
  ].map(twoDigits);
  return `${PREFIX}${safeName}_${now.getFullYear()}${month}${day}-${hours}${minutes}.pdf`;
}
