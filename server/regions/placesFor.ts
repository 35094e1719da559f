import type { Call } from '../core/area';
import { languageOf, speakerOf } from '../core/speaker';

/** Says a place as a profile keeps it, such as "浙江省 杭州市", to its reader. Abroad that takes tables of some size. */
export async function placesFor(call: Pick<Call, 'header'>): Promise<(place: string) => string> {
  const { readsChinese, say } = speakerOf(call);
  if (readsChinese) return (place) => say(place);
  const { placeIn } = await import('./abroad');
  return (place) => placeIn(place, languageOf(call));
}
