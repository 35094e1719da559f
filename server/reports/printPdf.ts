import { randomUUID } from 'node:crypto';
import { join } from 'node:path';
import { asCaller, isPresentStranger, presentCaller, presentNetwork } from '../core/caller';
import { inTurns } from '../core/inTurns';
import { ownThread } from '../core/ownThread';
import { refuse } from '../core/refuse';

const printer = ownThread<typeof import('./printer')>(join(import.meta.dirname, 'printer.ts'));

const mine = { mostEach: 5, refusal: '正在打印其他报告，请稍后再试' };
const A_CLINIC = 30;
/** Strangers wait for each other alone, and for less long; a mirror without a login has short pages to print. */
const FOR = {
  strangers: { limitMs: 20_000, inOrder: inTurns({ places: 1, placesEach: 1, ...mine }) },
  known: { limitMs: 50_000, inOrder: inTurns({ places: 2, ...mine, mostEach: A_CLINIC }) },
};

/** Accounts cost nothing: those of one network wait for each other, so that nobody takes all places by having several. */
const whoWaits = () => (presentCaller().startsWith('store:') ? presentCaller() : presentNetwork());

type Options = {
  /** Where this service answers: pictures come from there, whatever host the page names. Without it there are none. */
  address?: string;
  /** Ends when nobody waits for the print any more. */
  signal?: AbortSignal;
};

/** Prints a page with the Chromium of this machine. The page reaches nothing but pictures. */
export function printPdf(html: string, { address, signal }: Options = {}): Promise<Uint8Array<ArrayBuffer>> {
  const isOfStranger = isPresentStranger();
  const { limitMs, inOrder } = FOR[isOfStranger ? 'strangers' : 'known'];
  const leaveAlone = () => refuse(400, '请求内容无法识别');
  const work = async () => {
    if (signal?.aborted) leaveAlone();
    const id = randomUUID();
    const giveUp = () => void printer.ask('giveUp', id);
    signal?.addEventListener('abort', giveUp);
    try {
      return await printer.ask('print', html, { id, address, limitMs, isOfStranger });
    } catch (error) {
      if (signal?.aborted) leaveAlone();
      throw error;
    } finally {
      signal?.removeEventListener('abort', giveUp);
    }
  };
  return asCaller(whoWaits(), () => inOrder(work));
}
