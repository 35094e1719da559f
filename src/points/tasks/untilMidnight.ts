const two = (value: number) => String(value).padStart(2, '0');

/** What is left of a moment's local day: "07:05:09". */
export function untilMidnight(now: Date): string {
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  const seconds = Math.max(0, Math.floor((+midnight - +now) / 1000));
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => two(Math.floor(part))).join(':');
}
