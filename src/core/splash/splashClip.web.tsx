/** A window of its own or a store's kiosk starts like an app; a browser's tab is a page that opens at once. */
export const isAppStart = () => matchMedia('(display-mode: standalone), (display-mode: fullscreen)').matches;

let player: HTMLVideoElement | undefined;

function getSplashPlayer(): HTMLVideoElement {
  if (!player) {
    player = document.createElement('video');
    player.src = require('../../../assets/splash/splash-video.mp4');
    player.playsInline = true;
    player.style.cssText = 'width:100%;height:100%;object-fit:cover';
  }
  return player;
}

export function releaseSplashPlayer() {
  player?.removeAttribute('src');
  player = undefined;
}

export function playSplash() {
  const current = getSplashPlayer();
  // A refused start ends the splash like any other fault of the clip.
  current.play().catch(() => current.dispatchEvent(new Event('error')));
}

export const silenceSplash = () => getSplashPlayer().pause();

export function watchSplash({ onMoving, onOver }: { onMoving: () => void; onOver: () => void }): () => void {
  const current = getSplashPlayer();
  const watching = new AbortController();
  const { signal } = watching;
  current.addEventListener('timeupdate', () => current.currentTime > 0 && onMoving(), { signal });
  current.addEventListener('error', onOver, { signal });
  current.addEventListener('ended', onOver, { signal });
  return () => watching.abort();
}

export const SplashClip = () => <div ref={(host) => host?.append(getSplashPlayer())} style={FILL} />;

const FILL = { position: 'absolute', inset: 0 } as const;
