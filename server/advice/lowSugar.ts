const LOW_SUGAR =
  /低血糖|血糖[^，。；\d]{0,3}(?:低|[0-2](?:\.\d+)?(?![\d.])|3(?:\.[0-8]\d*)?(?![\d.]))|手抖|发抖|出冷汗|冒冷汗/;

/** Whether somebody tells that their blood sugar may be low: then sugar saves whoever must not eat it. */
export const mayBeLowInSugar = (text: string): boolean => LOW_SUGAR.test(text);
