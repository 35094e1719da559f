import { fileOf, type Recipe } from '../recipe';
import { renderTrack } from './renderTrack';

/** The last few stay at hand: a player fetches one in many pieces. */
const MOST = 4;
const made = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

/** One is made after the other: each takes all that the machine has. */
let last: Promise<unknown> = Promise.resolve();

export function soundOf(recipe: Recipe): Promise<Uint8Array<ArrayBuffer>> {
  const file = fileOf(recipe);
  let sound = made.get(file);
  if (!sound) last = sound = last.then(() => renderTrack(recipe));
  made.delete(file);
  made.set(file, sound);
  if (made.size > MOST) made.delete(made.keys().next().value!);
  return sound;
}
