export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** To one decimal, halves going up. */
export const round1 = (value: number) => Math.round(value * 10) / 10;
