/**
 * Whoever runs the service packs parcels by its log. What people write stays within its own line there, so that nobody can
 * write an order of somebody else's.
 */
export const tellOperator = (text: string) => console.log(text.replace(/[\s\p{Cc}]+/gu, ' '));
