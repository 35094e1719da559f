/** What draws is loaded with the first picture: the service starts without it. */
export const painter = () => import('./paintPanel');
