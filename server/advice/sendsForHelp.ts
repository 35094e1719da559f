const CALLS = /[打拨] ?(?:1(?:1\d|2[02])|12110|12356)\b|急诊|马上去/;

/** Whether a text tells to call for help or to go there: "血压 120/80" calls nobody. */
export const sendsForHelp = (text: string): boolean => CALLS.test(text);
