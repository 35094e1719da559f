import { type ReactNode, useState } from 'react';

import { isAppStart } from './splashClip';
import { SplashVideoPlayer } from './SplashVideoPlayer';

let wasPlayed = false;

/** Plays the splash over what it lies on, once in the life of the process. */
export function SplashVideoGate({ children }: { children?: ReactNode }) {
  const [isPlaying, setIsPlaying] = useState(() => !wasPlayed && isAppStart());
  const finish = () => {
    wasPlayed = true;
    setIsPlaying(false);
  };
  return (
    <>
      {children}
      {isPlaying && <SplashVideoPlayer onFinish={finish} />}
    </>
  );
}
