/** Calls between people, and with the mirror, over the interface that browsers have for them. */
export interface Webrtc {
  openPeer(configuration: RTCConfiguration): RTCPeerConnection;
  /** Asks for the microphone and the camera. */
  openMedia(constraints: MediaStreamConstraints): Promise<MediaStream>;
  /** What this device can encode. */
  videoCodecs(): RTCRtpCodec[];
}

/** Rejects where the phone's build lacks the module. */
export async function loadRtc(): Promise<Webrtc> {
  const { mediaDevices, RTCPeerConnection, RTCRtpSender } = await import('react-native-webrtc');
  const phone = {
    openPeer: (configuration: object) => new RTCPeerConnection(configuration),
    openMedia: (constraints: object) => mediaDevices.getUserMedia(constraints),
    videoCodecs: () => RTCRtpSender.getCapabilities('video').codecs,
  };
  // The module follows the browsers' interface but describes it with types of its own.
  return phone as unknown as Webrtc;
}
