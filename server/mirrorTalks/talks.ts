import { join } from 'node:path';
import { presentCaller } from '../core/caller';
import { ownThread } from '../core/ownThread';
import { presentFault } from './faults';
import { linesAt } from './lines';

const switchboard = ownThread<typeof import('./switchboard')>(join(import.meta.dirname, 'switchboard.ts'));

/** Answers the description of a connection with the mirror's own. */
export function beginTalk(id: string, offer: string): Promise<string> {
  const part = { lines: linesAt(new Date()), fault: presentFault() };
  return switchboard.ask('beginTalk', { id, caller: presentCaller(), offer, part });
}

export async function endTalk(id: string) {
  if (switchboard.hasBegun()) await switchboard.ask('endTalk', id);
}

/** Whoever is at a mirror would wait for its next word. */
export async function endAllTalks() {
  if (switchboard.hasBegun()) await switchboard.ask('endAllTalks');
}
