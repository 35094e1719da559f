/** What speech recognition makes of the assistant's name. */
const NAME = '(?:[澄成程橙诚城承][岚兰蓝澜]|cheng ?lan)';
const IS_CALLED = new RegExp(NAME, 'i');
const ADDRESS = new RegExp(`^(?:(?:你好|喂|嘿|嗨|hey|hi|hello|ok)[，, ]*)?${NAME}[，,。！!\\s]+(?=\\S)`, 'i');

/** Whether somebody says the assistant's name. */
export const callsByName = (text: string): boolean => IS_CALLED.test(text);

/** "澄岚，今天几号" asks what "今天几号" does. */
export const withoutAddress = (text: string): string => text.replace(ADDRESS, '');

const QUIET = new RegExp(
  `^(?:${[
    '(?:你|先|请|现在|麻烦|[，,\\s])*(?:(?:别|不要)再?(?:说话?|讲话?|吵|出声)|安静(?:一?会儿?|一下|点)?|闭嘴|住嘴|(?:不是|没有?)在?[跟和对]你[说讲]话?|我?正?在?(?:打|接)(?:着|个)?电话|我?在?[跟和]别人[说讲]话|让我静一?(?:会儿?|下))[吧啊了呢的]*',
    "(?:please |just |can you |could you |[,.\\s])*(?:(?:be|keep|stay) quiet|quiet|stop talking|don.?t (?:talk|speak)|shut up|hush|shh+|silence|i(?:'m| am|’m| was|) ?(?:not|wasn.?t) (?:talking|speaking) to you|not (?:talking|speaking) to you|i(?:'m| am|’m) (?:on the phone|on a call|talking to (?:someone|somebody)(?: else)?)|give me a (?:minute|moment)(?: of (?:quiet|silence))?)(?:,? (?:please|now|for a (?:while|minute|moment)))*",
  ].join('|')})[\\s。.！!~～]*$`,
  'i',
);

/** All that somebody says who speaks with others, or wants to hear nothing for a while. */
export const asksForQuiet = (text: string): boolean => QUIET.test(withoutAddress(text.trim()));
