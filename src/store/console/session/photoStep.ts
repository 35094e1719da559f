import { pause } from '@/core/requests/pause';
import type { VisionFinding } from '@/store/customers/archive/visit';

import { observeSlot } from './inquiryApi';
import { deletePhotos } from './photoRemoval';
import { takenPhotos, type Picture, type SessionTools, type VisionState } from './inquiryState';
import { PART_DONE_TEXT, SLOT_COUNT, VISION_SLOTS, type VisionSlot } from './visionSlots';

type Wish = 'shoot' | 'skip' | 'pause';

/** A second tap that was meant for the last photo must not skip this one. */
const SECOND_TAP_MS = 500;

const DISTANCE_LINES = { too_far: '好。下一张靠近一点。', too_close: '好。下一张退后半步。' };

type PhotoStep = SessionTools & {
  /** The address of a picture, or null when none could be taken. */
  snap: () => Promise<string | null>;
  customerId: string;
};

/** Guides the customer through the nine photos and has each one read. */
export function createPhotoStep({ state, say, hush, tell, live, snap, customerId }: PhotoStep) {
  const readings = new Map<Picture, Promise<VisionFinding | null>>();
  let hear: (wish: Wish) => void = () => {};
  let release = () => {};

  const findings = () => state.getState().findings;
  const show = (slot: VisionSlot, change: Partial<VisionState> = {}) =>
    state.setState({ vision: { slot, countdown: 0, busy: false, manual: false, ...change } });

  const unread = () => state.getState().unread;
  const keep = (slot: VisionSlot, picture: Picture) =>
    state.setState({ unread: { ...unread(), [slot.key]: picture } });
  const drop = ({ key }: VisionSlot) => {
    const { [key]: _, ...others } = unread();
    state.setState({ unread: others });
  };

  async function takePhotos() {
    while (findings().length < SLOT_COUNT) {
      const slot = VISION_SLOTS[findings().length];
      show(slot);
      const wish = await guide(slot);
      if (wish !== 'pause') await take(slot, wish);
      if (state.getState().isPaused) {
        show(VISION_SLOTS[findings().length] ?? slot);
        await live(new Promise<void>((resolve) => (release = resolve)));
      }
    }
    state.setState({ vision: null });
  }

  async function take(slot: VisionSlot, wish: 'shoot' | 'skip') {
    // A picture from an earlier try counts no more.
    drop(slot);
    const finding = wish === 'skip' ? null : await shoot(slot);
    state.setState({ findings: [...findings(), finding ?? blankFinding(slot, 'poor')] });
    if (finding) say(finding.distance ? DISTANCE_LINES[finding.distance] : '好。');
    else if (wish === 'skip') say(`${slot.label}跳过，报告里这一项留空。`);
    else say(`${slot.label}这次没采到，报告里这一项会留空。`);
    const isLast = VISION_SLOTS[findings().length]?.part !== slot.part;
    const isShown = takenPhotos(state.getState()).some(({ part }) => part === slot.part);
    if (isLast && isShown) say(PART_DONE_TEXT[slot.part]);
  }

  /** Resolves when the photo is due, or when the staff want something else. */
  async function guide(slot: VisionSlot): Promise<Wish> {
    const heard: { wish?: Wish } = {};
    const shownAt = Date.now();
    const wished = new Promise<void>((resolve) => {
      hear = (wish) => {
        if (wish === 'skip' && Date.now() - shownAt < SECOND_TAP_MS) return;
        heard.wish = wish;
        resolve();
      };
    });
    await live(Promise.race([tell(`请拍${slot.label}：${slot.tip}。`), wished]));
    if (!state.getState().isAuto && !heard.wish) {
      show(slot, { manual: true });
      await live(wished);
    }
    for (const countdown of [2, 1]) {
      if (heard.wish) break;
      show(slot, { countdown });
      await live(Promise.race([pause(1000), wished]));
    }
    if (!heard.wish) return 'shoot';
    hush();
    return heard.wish;
  }

  async function shoot(slot: VisionSlot): Promise<VisionFinding | null> {
    show(slot, { busy: true });
    // Nobody has to wait for a slow connection: what comes late still finds its place.
    const isLeft = new Promise<null>((resolve) => (hear = (wish) => wish !== 'shoot' && resolve(null)));
    const uri = await live(snap());
    if (!uri) return null;
    const picture = { uri };
    keep(slot, picture);
    const finding = await live(Promise.race([read(slot, picture), isLeft]));
    return finding ?? { ...blankFinding(slot, 'fair'), captured: true };
  }

  /** A slow connection carries each picture once, however many wait for it. */
  function read(slot: VisionSlot, picture: Picture) {
    const reading = readings.get(picture) ?? observe(slot, picture).finally(() => readings.delete(picture));
    readings.set(picture, reading);
    return reading;
  }

  /** Null when the service could not be asked; the picture is kept for another try. */
  async function observe(slot: VisionSlot, picture: Picture): Promise<VisionFinding | null> {
    try {
      const seen = await observeSlot(slot, { uri: picture.uri, customerId });
      if (unread()[slot.key] !== picture) {
        // It was taken again, or the session is over.
        void deletePhotos(seen.imageKey ? [seen.imageKey] : []);
        return null;
      }
      drop(slot);
      const finding = seen.valid ? seen : { ...seen, captured: true };
      state.setState({ findings: findings().map((old) => (old.slot === slot.key ? finding : old)) });
      return finding;
    } catch (error) {
      console.warn('[mirror] 照片识别失败', error);
      return null;
    }
  }

  function setPaused(isPaused: boolean) {
    state.setState({ isPaused });
    if (isPaused) hear('pause');
    else release();
  }

  return {
    takePhotos,

    /** Nobody poses where there is no camera. */
    skipAll() {
      const rest = VISION_SLOTS.slice(findings().length);
      state.setState({ findings: [...findings(), ...rest.map((slot) => blankFinding(slot, 'poor'))] });
    },

    /** Has the pictures read that the service could not see before. */
    readRest() {
      const left = VISION_SLOTS.filter(({ key }) => unread()[key]);
      return live(Promise.all(left.map((slot) => read(slot, unread()[slot.key]))));
    },

    shootNow: () => hear('shoot'),
    skipSlot: () => hear('skip'),
    /** After a pause the mirror explains the photo again. */
    setPaused,

    /** Goes on with the photo before the one at which the session was paused. */
    retakeLast() {
      void deletePhotos(
        findings()
          .slice(-1)
          .flatMap(({ imageKey }) => imageKey ?? []),
      );
      state.setState({ findings: findings().slice(0, -1) });
      setPaused(false);
    },
  };
}

const blankFinding = ({ key, part, label }: VisionSlot, quality: string): VisionFinding => ({
  valid: false,
  slot: key,
  part,
  label,
  observation: '',
  signs: [],
  quality,
});
