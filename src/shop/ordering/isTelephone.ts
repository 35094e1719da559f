/** A mobile or a landline, here or abroad, as people write it: "+86 138-0000-0001", "(0571) 8700 1234 转 6". */
export const isTelephone = (text: string): boolean =>
  /^\+?[\d\s()（）-]+(转\s*\d+)?$/.test(text) && /(\d\D*){7}/.test(text);
