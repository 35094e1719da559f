import type { CameraView } from 'expo-camera';

import { modestPicture } from '@/core/images/modestPicture';
import { reasonOf } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';

import type { CaptureKind } from '../observing';
import { observe } from '../virozaApi';

export type MirrorCamera = Pick<CameraView, 'takePictureAsync'>;

/** The reading needs little, and what is small arrives soon. */
const FRAME = { name: 'viroza-frame.jpg', quality: 0.4, scale: 0.5, side: 960 };
const GLANCE = { name: 'viroza-auto.jpg', quality: 0.3, scale: 0.4, side: 768 };

const REST_MS = 35_000;
const MOST_REMARKS = 5;

let camera: MirrorCamera | null = null;

/** What the mirror sees with, as long as it is there. */
export const lendCamera = (view: MirrorCamera | null) => void (camera = view);

export const canSee = () => camera !== null;

type Glance = {
  signal: AbortSignal;
  isWelcome: () => boolean;
  remark: (observation: string) => Promise<void>;
};

/** The eyes of one session. */
export function createEyes() {
  let lookedAt = 0;
  let remarks = 0;
  let isGlancing = false;

  const photograph = async ({ name, quality, scale, side }: typeof FRAME) => {
    // Nobody pressed anything: the camera keeps still.
    const photo = await camera?.takePictureAsync({
      quality,
      scale,
      skipProcessing: true,
      shutterSound: false,
    });
    lookedAt = Date.now();
    if (!photo?.uri) throw new Error('The camera gave no picture.');
    return { uri: await modestPicture(photo.uri, { side, quality }), name };
  };

  return {
    /** Fails with a text for the user. */
    async look(kind: CaptureKind, signal: AbortSignal) {
      const photo = await photograph(FRAME).catch(failWith(tg('拍摄失败')));
      return observe(photo, kind, signal).catch(failWith(tg('魔镜没看清')));
    },

    /** Now and then the mirror remarks on what it sees, unasked. */
    async glance({ signal, isWelcome, remark }: Glance) {
      const isRested = Date.now() - lookedAt >= REST_MS;
      if (!camera || !isRested || isGlancing || remarks >= MOST_REMARKS || !isWelcome()) return;
      isGlancing = true;
      try {
        const { valid, observation } = await observe(await photograph(GLANCE), 'face', signal);
        if (!valid || !isWelcome()) return;
        await remark(observation);
        remarks += 1;
      } catch {
        // Nobody waits for it, and there will be another.
      } finally {
        isGlancing = false;
      }
    },
  };
}

/** The server's own words, or these. */
export const failWith = (fallback: string) => (cause: unknown) => {
  throw new Error(reasonOf(cause, fallback), { cause });
};
