/**
 * For what looks the same in every reading direction. It stays out of style sheets: while the app is being
 * developed for the web, they drop `direction` and complain.
 */
export const LEFT_TO_RIGHT = { direction: 'ltr' } as const;
