/** Where things are sold, and where strangers are met. Relatives write in `zoderer-chat`. */
const CLOSED = new Set([
  'shop',
  'product-detail',
  'order-confirm',
  'my-orders',
  'fubao-shop',
  'aroma',
  'fubao-rank',
  'zoderer',
  'zoderer-post',
  'zoderer-publish',
  'zoderer-notifications',
  'zoderer-user-list',
  'heart-square',
  'social-pairing',
]);

/** Whether the child form does without this screen. */
export const isClosedToChildren = (route: string): boolean => CLOSED.has(route.replace(/^\//, ''));
