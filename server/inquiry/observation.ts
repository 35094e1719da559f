import { VISION_SLOTS } from '@/store/console/session/visionSlots';
import { NINE_TYPES, type NineType } from '@/almanac/nineTypes';
import { pick, seedOf } from './judge';
import { ASPECTS_OF_SLOT } from './signTables';

/**
 * No eye is at hand here: the first photo of a customer decides what all of theirs lean to, and each of the
 * others how clearly.
 */
export function observe(slotKey: string, photo: Uint8Array, leaningSoFar: NineType | undefined) {
  const { part, label, focus } = VISION_SLOTS.find(({ key }) => key === slotKey)!;
  const seed = seedOf(photo);
  const isFirst = slotKey === VISION_SLOTS[0].key;
  const leaning = (!isFirst && leaningSoFar) || pick(NINE_TYPES, seed);
  const signs = Object.entries(ASPECTS_OF_SLOT[slotKey]).map(([aspect, looks], index) => {
    const isClear = (seed >> (index * 3)) % 4 !== 0;
    const [f, t] = (isClear && looks[leaning]) || looks.平和质;
    return { k: aspect, f, t };
  });
  return {
    leaning,
    finding: {
      valid: true,
      slot: slotKey,
      part,
      label,
      observation: `看了${focus}。${signs.map(({ k, f }) => `${k}${f}`).join('；')}。`,
      signs,
      quality: 'good',
    },
  };
}
