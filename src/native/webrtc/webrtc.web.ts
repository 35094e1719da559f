import type { Webrtc } from './webrtc';

export async function loadRtc(): Promise<Webrtc> {
  return {
    openPeer(configuration) {
      const peer = new RTCPeerConnection(configuration);
      peer.addEventListener('track', ({ track }) => track.kind === 'audio' && play(track));
      return peer;
    },
    openMedia: (constraints) => navigator.mediaDevices.getUserMedia(constraints),
    videoCodecs: () => RTCRtpSender.getCapabilities('video')?.codecs ?? [],
  };
}

/** A phone plays by itself what it is sent. */
function play(track: MediaStreamTrack) {
  const player = new Audio();
  player.srcObject = new MediaStream([track]);
  player.play().catch((error) => console.warn('[webrtc] 对方的声音没能播放', error));
}
