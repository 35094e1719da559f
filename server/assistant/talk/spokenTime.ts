/** As people say when it was: "07:05" today, "昨天", then the date. */
export function spokenTime(moment: Date, now: Date): string {
  const daysAgo = Math.round((startOf(now) - startOf(moment)) / 86_400_000);
  if (daysAgo <= 0) return moment.toTimeString().slice(0, 5);
  if (daysAgo === 1) return '昨天';
  const date = `${moment.getMonth() + 1}月${moment.getDate()}日`;
  return moment.getFullYear() === now.getFullYear() ? date : `${moment.getFullYear()}年${date}`;
}

const startOf = (day: Date) => new Date(day).setHours(0, 0, 0, 0);
