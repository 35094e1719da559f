/** An iPhone takes its apps from nowhere else. */
export const IS_UPDATED_BY_STORE = true;
