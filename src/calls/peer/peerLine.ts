import { ICE_SERVERS } from '@/core/config/deployment';
import type { Webrtc } from '@/native/webrtc/webrtc';

import type { IceCandidate, Sdp } from './rtcSignal';

type PeerLineOptions = {
  webrtc: Webrtc;
  /** What the peer is to hear and see. */
  stream: MediaStream;
  onCandidate: (candidate: IceCandidate) => void;
  onRemoteStream: (stream: MediaStream) => void;
  onState: (state: RTCPeerConnectionState) => void;
};

export type PeerLine = ReturnType<typeof createPeer>;

/** The connection on which sound and picture travel from one device to the other. */
export function createPeer({ webrtc, stream, onCandidate, onRemoteStream, onState }: PeerLineOptions) {
  const peer = webrtc.openPeer({ iceServers: ICE_SERVERS });
  /** They may come before the description that they belong to. */
  const early: IceCandidate[] = [];

  peer.addEventListener('icecandidate', ({ candidate: found }) => {
    if (!found?.candidate) return;
    const { candidate, sdpMid, sdpMLineIndex } = found;
    onCandidate({ candidate, sdpMid: sdpMid ?? null, sdpMLineIndex: sdpMLineIndex ?? null });
  });
  peer.addEventListener('track', ({ streams: [remote] }) => remote && onRemoteStream(remote));
  peer.addEventListener('connectionstatechange', () => onState(peer.connectionState));
  for (const track of stream.getTracks()) peer.addTrack(track, stream);

  // One way to the peer of several may be unusable.
  const add = (candidate: IceCandidate) => peer.addIceCandidate(candidate).catch(() => {});

  async function describe(made: RTCSessionDescriptionInit): Promise<Sdp> {
    await peer.setLocalDescription(made);
    const { type, sdp } = peer.localDescription ?? made;
    return { type: type ?? made.type, sdp: sdp ?? '' };
  }

  async function takeDescription(description: Sdp) {
    await peer.setRemoteDescription(description as RTCSessionDescriptionInit);
    for (const candidate of early.splice(0)) await add(candidate);
  }

  return {
    isDescribed: () => !!peer.remoteDescription,
    offer: async () => describe(await peer.createOffer()),
    async answer(offer: Sdp): Promise<Sdp> {
      await takeDescription(offer);
      return describe(await peer.createAnswer());
    },
    takeAnswer: takeDescription,
    addRemoteCandidate: (candidate: IceCandidate) =>
      peer.remoteDescription ? void add(candidate) : void early.push(candidate),
    close: () => peer.close(),
  };
}
