import { join } from 'node:path';
import { inTurns } from '../core/inTurns';
import { ownThread } from '../core/ownThread';

const inOrder = inTurns({ places: 2, mostEach: 5, refusal: '正在打印其他报告，请稍后再试' });
const printer = ownThread<typeof import('./printer')>(join(import.meta.dirname, 'printer.ts'));

type Options = {
  /** Where this service answers: pictures come from there, whatever host the page names. Without it there are none. */
  address?: string;
};

/** Prints a page with the Chromium of this machine. The page reaches nothing but pictures. */
export const printPdf = (html: string, { address }: Options = {}): Promise<Uint8Array<ArrayBuffer>> =>
  inOrder(() => printer.ask('print', html, address));
