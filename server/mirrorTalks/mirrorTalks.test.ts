import { MediaStreamTrack, RTCPeerConnection, RTCRtpCodecParameters, RtpHeader, RtpPacket } from 'werift';
import type { Fields } from '@/core/requests/replyFields';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const ask = (path: string, body: object, visitor = 'mirror-one') =>
  fetch(`${server.url}/api/v1/viroza-rt${path}`, {
    method: 'POST',
    headers: { 'x-anon-id': visitor },
    body: JSON.stringify(body),
  });
const begin = async () => (await (await ask('/session', {})).json()).data.sessionId as string;

/** Calls the mirror and tells it nothing but to begin. */
async function call(sessionId: string) {
  const peer = new RTCPeerConnection({
    iceServers: [],
    iceUseIpv4: false,
    iceUseIpv6: false,
    bundlePolicy: 'max-bundle',
    iceAdditionalHostAddresses: ['127.0.0.1'],
    codecs: {
      audio: [new RTCRtpCodecParameters({ mimeType: 'audio/PCMU', clockRate: 8000, payloadType: 0 })],
    },
  });
  const voice = new MediaStreamTrack({ kind: 'audio' });
  peer.addTrack(voice);
  const channel = peer.createDataChannel('oai-events');
  const heard: Fields[] = [];
  channel.onMessage.subscribe((text) => heard.push(JSON.parse(String(text))));
  channel.onopen = () => channel.send(JSON.stringify({ type: 'session.update', session: {} }));
  await peer.setLocalDescription(await peer.createOffer());
  const answer = await ask('/sdp', { sessionId, sdp: peer.localDescription!.sdp });
  await peer.setRemoteDescription({ type: 'answer', sdp: await answer.text() });

  const until = async (type: string) => {
    while (!heard.some((event) => event.type === type))
      await new Promise((resolve) => setTimeout(resolve, 20));
  };
  let sent = 0;
  const sound = async (byte: number, ms: number) => {
    for (const end = sent + ms / 20; sent < end; sent++) {
      voice.writeRtp(
        new RtpPacket(
          new RtpHeader({ sequenceNumber: sent, timestamp: sent * 160 }),
          Buffer.alloc(160, byte),
        ),
      );
      await new Promise((resolve) => setTimeout(resolve, 2));
    }
  };
  return { peer, heard, until, sound };
}

test('the mirror speaks, falls silent when somebody else does, and answers when they have ended', async () => {
  const sessionId = await begin();
  const { peer, heard, until, sound } = await call(sessionId);
  await until('response.audio_transcript.delta');
  await sound(0x10, 1200);
  await sound(0xff, 1000);
  await until('conversation.item.input_audio_transcription.completed');
  const types = heard.map(({ type }) => type).filter((type) => type !== 'response.audio_transcript.delta');
  expect(types).toEqual([
    'session.created',
    'session.updated',
    'response.created',
    'response.done',
    'input_audio_buffer.speech_started',
    'input_audio_buffer.speech_stopped',
    'conversation.item.input_audio_transcription.completed',
  ]);
  await peer.close();
});

test('the record of a talk is for whoever talked, and shows words as words', async () => {
  const sessionId = await begin();
  const report = { sessionId, transcript: [{ role: 'user', text: '<script>alert(1)</script>' }] };
  expect((await ask('/close', report, 'mirror-two')).status).toBe(404);
  const { data } = await (await ask('/close', report)).json();
  expect(await (await fetch(data.reportUrl)).text()).toContain('&lt;script&gt;alert(1)&lt;/script&gt;');
});

test('an hour a day is there for talking, however often its end is told', async () => {
  const talk = async (minutes: number) => {
    const report = { sessionId: await begin(), durationMs: minutes * 60_000 };
    await ask('/close', report);
    await ask('/close', report);
  };
  const quota = async () => (await (await ask('/session', {})).json()).data?.quota;
  await talk(30);
  expect(await quota()).toEqual({ remainPct: 50, warn: false });
  await talk(24);
  expect(await quota()).toEqual({ remainPct: 10, warn: true });
  await talk(16);
  expect((await ask('/session', {})).status).toBe(429);
});
