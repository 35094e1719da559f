import { fileOf, type Recipe } from '../recipe';
import { renderTrack } from './renderTrack';

/** The last few stay at hand: a player fetches one in many pieces. */
const MOST = 4;
const made = new Map<string, Uint8Array<ArrayBuffer>>();

export function soundOf(recipe: Recipe): Uint8Array<ArrayBuffer> {
  const file = fileOf(recipe);
  const sound = made.get(file) ?? renderTrack(recipe);
  made.delete(file);
  made.set(file, sound);
  if (made.size > MOST) made.delete(made.keys().next().value!);
  return sound;
}
