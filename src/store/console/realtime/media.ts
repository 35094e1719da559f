import type { Webrtc } from '@/native/webrtc/webrtc';

const SOUND = { echoCancellation: true, noiseSuppression: true, autoGainControl: true };

const isH264 = ({ mimeType }: RTCRtpCodec) => mimeType.toLowerCase() === 'video/h264';

/** The only encoding that the model can see. */
export const h264Codecs = (webrtc: Webrtc) => webrtc.videoCodecs().filter(isH264);

type Media = { stream: MediaStream; isCameraMissing: boolean };

/** Microphone and front camera; without the camera where it fails. Rejects without a microphone. */
export async function openMedia(
  webrtc: Webrtc,
  { withVideo, fps }: { withVideo: boolean; fps: number },
): Promise<Media> {
  if (withVideo) {
    const video = {
      facingMode: 'user',
      // The model needs little, and gets little.
      width: { ideal: 640 },
      height: { ideal: 480 },
      frameRate: { ideal: Math.min(10, Math.max(1, fps)) },
    };
    try {
      return { stream: await webrtc.openMedia({ audio: SOUND, video }), isCameraMissing: false };
    } catch {
      // The microphone alone may do.
    }
  }
  return { stream: await webrtc.openMedia({ audio: SOUND, video: false }), isCameraMissing: withVideo };
}

export function preferCodecs(peer: RTCPeerConnection, codecs: RTCRtpCodec[]) {
  for (const transceiver of peer.getTransceivers()) {
    if (transceiver.sender.track?.kind !== 'video') continue;
    try {
      transceiver.setCodecPreferences(codecs);
    } catch {
      // The model picks from what is offered.
    }
  }
}
