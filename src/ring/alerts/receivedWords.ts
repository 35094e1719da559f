import { alertLines } from '@/core/vitals/alertWords';
import type { Translate } from '@/i18n/tpl';
import type { ReceivedAlert } from '@/social/messages/receivedAlerts';

/** An older app tells only by its words that it is trying out what an alert is like. */
const OLDER_TEST = '【澄岚健康预警测试】';

export const isTestAlert = ({ alert, content }: ReceivedAlert): boolean =>
  alert ? alert.isTest : content.startsWith(OLDER_TEST);

/** What an alert says, in the reader's words; an older app's below its heading as they came. */
export const linesOfAlert = ({ alert, content }: ReceivedAlert, t: Translate): string[] =>
  alert ? alertLines(alert, t) : content.split('\n').slice(1);
