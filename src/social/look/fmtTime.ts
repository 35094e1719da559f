const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** How long ago something was, or on which day. The community says it in Chinese to everybody. */
export function fmtTime(moment: number): string {
  const passed = Date.now() - moment;
  if (passed < MINUTE_MS) return '刚刚';
  if (passed < HOUR_MS) return `${Math.floor(passed / MINUTE_MS)} 分钟前`;
  if (passed < DAY_MS) return `${Math.floor(passed / HOUR_MS)} 小时前`;
  const day = new Date(moment);
  return `${day.getMonth() + 1}月${day.getDate()}日`;
}
