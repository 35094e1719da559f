/** A login, a pause or another minute may change these answers. */
const FOR_NOW = [401, 408, 429];

/** Whether a request that got this status would be refused again, whenever it comes. */
export const isForGood = (status: number): boolean =>
  status >= 400 && status < 500 && !FOR_NOW.includes(status);
