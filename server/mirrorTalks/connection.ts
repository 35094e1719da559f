import {
  MediaStreamTrack,
  RTCPeerConnection,
  RTCRtpCodecParameters,
  RtpHeader,
  RtpPacket,
  type RTCDataChannel,
} from 'werift';
import { fieldsOf, type Fields } from '@/core/requests/replyFields';
import { createMirror, type Part } from './mirror';
import { PACKET_MS, PACKET_SAMPLES, SILENCE } from './telephoneSound';

const HERE = '127.0.0.1';
/** Whoever has not connected by then never will. */
const CONNECT_MS = 15_000;

export type Connection = { answer: string; close: () => Promise<void> };

type Call = { offer: string; part: Part; onEnd: () => void };

/** Answers a call with a mirror behind it. Both sides are on this machine, so nobody is asked for a way. */
export async function answerCall({ offer, part, onEnd }: Call): Promise<Connection> {
  const peer = new RTCPeerConnection({
    iceServers: [],
    iceUseIpv4: false,
    iceUseIpv6: false,
    iceAdditionalHostAddresses: [HERE],
    iceInterfaceAddresses: { udp4: HERE },
    codecs: {
      audio: [new RTCRtpCodecParameters({ mimeType: 'audio/PCMU', clockRate: 8000, payloadType: 0 })],
      video: [new RTCRtpCodecParameters({ mimeType: 'video/H264', clockRate: 90_000 })],
    },
  });

  let line: RTCDataChannel | undefined;
  let sound: Buffer[] = [];
  const mirror = createMirror(part, {
    send: (event) => line?.readyState === 'open' && line.send(JSON.stringify(event)),
    play: (packets) => (sound = packets),
    hangUp: () => peer.close(),
  });
  peer.onDataChannel.subscribe((channel) => {
    line = channel;
    channel.stateChanged.subscribe((state) => state === 'open' && mirror.greet());
    channel.onMessage.subscribe((text) => mirror.receive(readEvent(text)));
  });
  peer.onTrack.subscribe((track) => {
    if (track.kind === 'audio') track.onReceiveRtp.subscribe(({ payload }) => mirror.hear(payload));
  });

  const voice = new MediaStreamTrack({ kind: 'audio' });
  let clock: ReturnType<typeof setInterval> | undefined;
  function startSound() {
    const startedAt = Date.now();
    let sent = 0;
    clock = setInterval(() => {
      for (; sent * PACKET_MS < Date.now() - startedAt; sent++) {
        const header = new RtpHeader({ sequenceNumber: sent & 0xffff, timestamp: sent * PACKET_SAMPLES });
        voice.writeRtp(new RtpPacket(header, sound.shift() ?? SILENCE));
      }
    }, PACKET_MS);
  }
  const patience = setTimeout(() => void peer.close(), CONNECT_MS);
  peer.connectionStateChange.subscribe((state) => {
    if (state === 'connected') {
      clearTimeout(patience);
      startSound();
    }
    if (!['disconnected', 'failed', 'closed'].includes(state)) return;
    clearTimeout(patience);
    clearInterval(clock);
    mirror.leave();
    onEnd();
    // Also where the other side has closed it: our end of the line stays open otherwise.
    void peer.close();
  });

  try {
    await peer.setRemoteDescription({ type: 'offer', sdp: offer });
    peer.addTrack(voice);
    await peer.setLocalDescription(await peer.createAnswer());
  } catch (error) {
    void peer.close();
    throw error;
  }
  return { answer: peer.localDescription!.sdp, close: () => peer.close() };
}

function readEvent(text: string | Buffer): Fields {
  try {
    return fieldsOf(JSON.parse(String(text)));
  } catch {
    // Nothing that the mirror knows.
    return {};
  }
}
