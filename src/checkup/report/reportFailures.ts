import { zh } from '@/i18n/zh';

/** Why there is no report to read. In a car it is said. */
export const REPORT_FAILURES = zh({
  noCheckup: '暂无健康报告',
  none: '报告不存在',
  refused: '报告加载失败',
  unreached: '报告加载失败，请稍后重试',
});
