/** "会不会是胃癌", "怕得糖尿病", "抽烟会得肺癌吗", "结节是癌吗": what somebody only thinks of. */
const FEARED = new RegExp(
  [
    '(?:害?怕|担心|怀疑|会不会|是不是|该不会|不会是|难道|预防|防止)(?!我的|自己的)(?=是|得|有|患|变|转|[^，。；！？]{0,6}[病症炎癌瘤梗]|中风)',
    '(?:会|容易|能)(?:不会)?(?:得|患|变|转|引起|导致|致)',
    '致癌',
    '伤(?!了|到了)(?:不伤)?[肝肾胃脑](?!了)',
    '是(?=[^，。；！？]{0,4}[癌瘤][吗么])',
  ]
    .map((words) => `${words}[^，。；！？]*`)
    .join('|'),
  'g',
);

/** What somebody says of their health, without the illnesses that they fear: those are nobody's. */
export const withoutFears = (text: string): string => text.replace(FEARED, '');
