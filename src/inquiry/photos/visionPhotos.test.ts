import {
  beginPhoto,
  confirmPhoto,
  endPhoto,
  NO_PHOTOS,
  retakePhoto,
  visionFindingsOf,
  type VisionPhotos,
} from './visionPhotos';
import { INQUIRY_VISION_SLOTS, type VisionSlotKey } from './visionSlots';

const photographed = (state: VisionPhotos, key: VisionSlotKey, summary: string) => {
  const photo = { uri: summary };
  return endPhoto(beginPhoto(state, key, photo), key, { photo, found: { summary } });
};

it('gives a finding only to the photo that was looked at', () => {
  const [first, second] = [{ uri: 'first' }, { uri: 'second' }];
  const found = { summary: 'of the first' };
  const replaced = beginPhoto(beginPhoto(NO_PHOTOS, 'face-left', first), 'face-left', second);
  expect(endPhoto(replaced, 'face-left', { photo: first, found })).toBe(replaced);

  const removed = retakePhoto(beginPhoto(NO_PHOTOS, 'face-left', first), 'face-left');
  expect(endPhoto(removed, 'face-left', { photo: first, found }).photos).toEqual({});
});

it('asks about one photo after the other, and tells the findings from the face to the hands', () => {
  let state = photographed(NO_PHOTOS, 'hand-right-back', 'hand');
  state = photographed(state, 'face-left', 'face');
  expect(state.awaiting).toEqual(['hand-right-back', 'face-left']);
  expect(visionFindingsOf(state)).toEqual([]);
  state = confirmPhoto(confirmPhoto(state, 'hand-right-back'), 'face-left');
  // Two at once move the camera on by one place only.
  expect(state.slotIndex).toBe(1);
  expect(visionFindingsOf(state)).toEqual(['face', 'hand']);
});

it('goes round to the place that was left out', () => {
  const confirmed = INQUIRY_VISION_SLOTS.map(({ key }) => key).filter((key) => key !== 'face-front');
  const last = { ...NO_PHOTOS, confirmed: confirmed.slice(0, -1), slotIndex: 8 };
  expect(confirmPhoto(last, 'hand-right-back').slotIndex).toBe(1);
});
