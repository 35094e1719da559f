import {
  INQUIRY_VISION_SLOTS,
  type InquiryVisionPhoto,
  type InquiryVisionSlot,
  type VisionSlotKey,
} from './visionSlots';

type Keys = readonly VisionSlotKey[];

/** How far the nine photos are. */
export type VisionPhotos = {
  photos: Readonly<Partial<Record<VisionSlotKey, InquiryVisionPhoto>>>;
  /** What the user has said yes to, or passed over. */
  confirmed: Keys;
  /** The place that the camera is held to. */
  slotIndex: number;
  /** Being looked at, the latest last. */
  analyzing: Keys;
  /** Looked at and not yet judged by the user, the first first: what is asked about must not change under the finger. */
  awaiting: Keys;
};

export const NO_PHOTOS: VisionPhotos = {
  photos: {},
  confirmed: [],
  slotIndex: 0,
  analyzing: [],
  awaiting: [],
};

const KEYS: Keys = INQUIRY_VISION_SLOTS.map(({ key }) => key);

export const slotOf = (key: VisionSlotKey): InquiryVisionSlot & { key: VisionSlotKey } =>
  INQUIRY_VISION_SLOTS[KEYS.indexOf(key)];

const without = (keys: Keys, key: VisionSlotKey) => keys.filter((other) => other !== key);
const withLast = (keys: Keys, key: VisionSlotKey) => [...without(keys, key), key];

/** The findings of all confirmed photos, from the face to the hands. */
export const visionFindingsOf = ({ photos, confirmed }: VisionPhotos): string[] =>
  KEYS.flatMap((key) => (confirmed.includes(key) && photos[key]?.summary) || []);

/** The first photo that the user has not judged yet. */
export const unconfirmedPhoto = ({ photos, confirmed }: VisionPhotos): VisionSlotKey | undefined =>
  KEYS.find((key) => photos[key] && !confirmed.includes(key));

/** Where the camera is held when the step begins. */
export function enterVision(state: VisionPhotos): VisionPhotos {
  const { photos, confirmed, slotIndex } = state;
  const current = KEYS[slotIndex];
  if (photos[current] && !confirmed.includes(current)) return state;
  const open = KEYS.findIndex((key) => !confirmed.includes(key));
  return { ...state, slotIndex: open < 0 ? slotIndex : open };
}

/** A new photo takes the place of an earlier one, with all that was found in it. */
export const beginPhoto = (
  state: VisionPhotos,
  key: VisionSlotKey,
  photo: InquiryVisionPhoto,
): VisionPhotos => ({
  ...state,
  photos: { ...state.photos, [key]: photo },
  analyzing: withLast(state.analyzing, key),
  awaiting: without(state.awaiting, key),
});

/** What was found belongs to the photo that was looked at: one that has been replaced or removed since gets nothing. */
export function endPhoto(
  state: VisionPhotos,
  key: VisionSlotKey,
  { photo, found }: { photo: InquiryVisionPhoto; found: Omit<InquiryVisionPhoto, 'uri'> },
): VisionPhotos {
  if (state.photos[key] !== photo) return state;
  return {
    ...state,
    photos: { ...state.photos, [key]: { ...photo, ...found } },
    analyzing: without(state.analyzing, key),
    awaiting: withLast(state.awaiting, key),
  };
}

/** The camera goes on to the next open place, round the end if need be; one that it is held to already it stays with. */
export function confirmPhoto(state: VisionPhotos, key: VisionSlotKey): VisionPhotos {
  const confirmed = withLast(state.confirmed, key);
  const { slotIndex, photos } = state;
  const current = KEYS[slotIndex];
  const isHeldToOpen = !photos[current] && !confirmed.includes(current);
  const next = KEYS.map((_, step) => (slotIndex + 1 + step) % KEYS.length).find(
    (index) => !confirmed.includes(KEYS[index]),
  );
  return {
    ...state,
    confirmed,
    awaiting: without(state.awaiting, key),
    slotIndex: isHeldToOpen ? slotIndex : (next ?? slotIndex),
  };
}

/** Passed over: nothing was found there. */
export function skipPhoto(state: VisionPhotos, key: VisionSlotKey): VisionPhotos {
  const photo = state.photos[key];
  if (!photo) return state;
  const photos = { ...state.photos, [key]: { uri: photo.uri, signs: [] } };
  return confirmPhoto({ ...state, photos }, key);
}

export function retakePhoto(state: VisionPhotos, key: VisionSlotKey): VisionPhotos {
  const { [key]: _, ...photos } = state.photos;
  return {
    photos,
    confirmed: without(state.confirmed, key),
    analyzing: without(state.analyzing, key),
    awaiting: without(state.awaiting, key),
    slotIndex: KEYS.indexOf(key),
  };
}

/** Asks about a photo before all others. */
export const returnToPhoto = (state: VisionPhotos, key: VisionSlotKey): VisionPhotos => ({
  ...state,
  slotIndex: KEYS.indexOf(key),
  awaiting: state.analyzing.includes(key) ? state.awaiting : [key, ...without(state.awaiting, key)],
});
