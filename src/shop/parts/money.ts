/** Yuan with their cents; what is missing costs nothing yet. */
export const money = (amount: number | string | null | undefined): string =>
  `¥${(Number(amount) || 0).toFixed(2)}`;

/** The price before, where the present one is lower. */
export const formerPrice = ({ price, original_price: former }: { price: number; original_price?: number }) =>
  former !== undefined && former > Number(price) ? money(former) : undefined;
