/** Whoever writes on a real keyboard stays where they were: without the focus they would begin at the page's top. */
export const AFTER_ENTER = { blurOnSubmit: matchMedia('(pointer: coarse)').matches };
