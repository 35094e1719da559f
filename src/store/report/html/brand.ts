export const BRAND_NAME = '澄岚';
export const BRAND_SLOGAN = '身心澄明如初';
