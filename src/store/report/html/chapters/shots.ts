import type { BodyPart, ReportShot } from '@/store/customers/archive/visit';
import type { ReportRow } from '../../model/reportDoc';
import { markup, type Insert, type Markup } from '../markup';
import type { ReportLinks } from '../reportLinks';

/** Names for slots that an older visit only numbered, by their order. */
const SLOTS_IN_ORDER: Partial<Record<BodyPart, readonly string[]>> = {
  hand: ['hand-left-palm', 'hand-left-back', 'hand-right-palm', 'hand-right-back'],
  tongue: ['tongue-top', 'tongue-bottom'],
};

const NAMED_SLOT = /left|right|palm|back|top|bottom/;

export function shotsIn(shots: readonly ReportShot[], part: BodyPart): ReportShot[] {
  const slots = SLOTS_IN_ORDER[part];
  return shots
    .filter((shot) => shot.part === part)
    .map((shot, i) =>
      slots && !NAMED_SLOT.test(shot.slot) ? { ...shot, slot: slots[i % slots.length] } : shot,
    );
}

function shotTag({ slot, part }: ReportShot): string | false {
  if (part === 'face') return false;
  if (part === 'tongue') return slot.includes('bottom') ? '舌底' : '舌面';
  return `${slot.includes('right') ? '右手' : '左手'}·${slot.includes('back') ? '手背' : '掌心'}`;
}

/** The photo grid of one part, without what is deleted. */
export function shotsOf(shots: readonly ReportShot[], links: ReportLinks): Insert {
  const photos = shots.flatMap((shot) => {
    const src = links.photo(shot);
    return src ? photo(shot, src) : [];
  });
  return photos.length > 0 && markup`<div class="shot-grid shot-${shots[0].part}">${photos}</div>`;
}

function photo(shot: ReportShot, src: string): Markup {
  const tag = shotTag(shot);
  return markup`
    <figure class="shot">
      <img class="shot-i" src="${src}" alt="${shot.label}">
      <figcaption class="shot-l">${shot.label}</figcaption>
      ${tag && tag !== shot.label && markup`<span class="shot-tag">${tag}</span>`}
      ${shot.signs.slice(0, 3).map(({ k, f }) => markup`<div class="shot-s"><b>${k}</b>：${f}</div>`)}
    </figure>`;
}

/** The signs seen on some photos, as the rows of a zone figure. */
export const shotRows = (shots: readonly ReportShot[]): ReportRow[] =>
  shots.flatMap(({ signs }) => signs.map(({ k, f }) => ({ cells: [k, f] })));
