import type { CameraView } from 'expo-camera';
import { useRef, useState } from 'react';

export type Lens = 'back' | 'front';

type CameraOptions = {
  lens?: Lens;
  quality?: number;
  /** Takes longer, and the picture stands upright everywhere. */
  isProcessed?: boolean;
};

/** A camera as long as its view is on the screen: spread `view` on a `CameraView`. */
export function useCamera({ lens = 'back', quality = 0.8, isProcessed = false }: CameraOptions = {}) {
  const ref = useRef<CameraView>(null);
  const [facing, setFacing] = useState(lens);
  const [hasFlash, setHasFlash] = useState(false);
  const [state, setState] = useState<'starting' | 'ready' | 'failed'>('starting');
  return {
    state,
    facing,
    hasFlash,
    view: {
      ref,
      facing,
      flash: hasFlash ? 'on' : 'off',
      onCameraReady: () => setState('ready'),
      onMountError: () => setState('failed'),
    } as const,
    /** Only the lens at the back has a light. */
    turn: () => {
      setFacing(facing === 'back' ? 'front' : 'back');
      setHasFlash(false);
    },
    toggleFlash: () => setHasFlash(!hasFlash),
    /** The address of a picture, as large as the camera makes them. */
    async take(): Promise<string> {
      const photo = await ref.current?.takePictureAsync({ quality, skipProcessing: !isProcessed });
      if (!photo?.uri) throw new Error('The camera gave no picture.');
      return photo.uri;
    },
  };
}

export type CameraState = ReturnType<typeof useCamera>;
