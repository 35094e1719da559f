/** The way of painting that is chosen until the user takes another. */
export const FIRST_STYLE = 'guofeng';
