/** The time zone in which this device's days begin, such as "Asia/Shanghai". It changes when its owner travels. */
export const deviceTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
