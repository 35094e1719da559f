import { createVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** Every start of the process on a phone. */
export const isAppStart = () => true;

let player: VideoPlayer | undefined;

/** The one player of the process, until it is released. */
function getSplashPlayer(): VideoPlayer {
  if (!player) {
    player = createVideoPlayer(require('../../../assets/splash/splash-video.mp4'));
    player.timeUpdateEventInterval = 0.25;
    // Whoever hears music goes on hearing it.
    player.audioMixingMode = 'mixWithOthers';
  }
  return player;
}

export function releaseSplashPlayer() {
  player?.release();
  player = undefined;
}

export const playSplash = () => getSplashPlayer().play();

export function silenceSplash() {
  const current = getSplashPlayer();
  current.volume = 0;
  current.pause();
}

/** Tells when the picture moves and when there is nothing more to wait for. */
export function watchSplash({ onMoving, onOver }: { onMoving: () => void; onOver: () => void }): () => void {
  const current = getSplashPlayer();
  const subscriptions = [
    current.addListener('timeUpdate', ({ currentTime }) => currentTime > 0 && onMoving()),
    current.addListener('statusChange', ({ status }) => status === 'error' && onOver()),
    current.addListener('playToEnd', onOver),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export function SplashClip() {
  return (
    <VideoView
      player={getSplashPlayer()}
      contentFit="cover"
      nativeControls={false}
      fullscreenOptions={{ enable: false }}
      allowsPictureInPicture={false}
      // The other kind of surface does not fade.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
