import type { OwnRecords } from '../core/records';
import { HERE } from '../core/ownAddress';
import { fileOf, type Recipe } from './recipe';
import { SCENES } from './scenes';

/** Posts quote its title, its address and its length. */
type Track = { title: string; url: string; durationSec: number };

export const tracksOf = (own: OwnRecords) => own.many<Track>('healing-tracks');

/** Puts a track into the owner's list, under the next number; one that stands there stays as it is. */
export function keepTrack(
  own: OwnRecords,
  recipe: Recipe,
  { title, at }: { title?: string; at?: number } = {},
) {
  const url = `${HERE}/api/v1/healing-music/tracks/${fileOf(recipe)}`;
  const known = tracksOf(own)
    .list()
    .find((track) => track.url === url);
  if (known) return { id: Number(known.id), url };
  const count = own.one<{ made: number }>('healing-track-count');
  const id = (count.read()?.made ?? 0) + 1;
  count.write({ made: id });
  const track = { title: title || SCENES[recipe.scene].label, url, durationSec: recipe.seconds };
  tracksOf(own).put(track, { id: String(id), at });
  return { id, url };
}
