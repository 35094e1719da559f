import { fieldsOf, textOf, type Fields } from '@/core/requests/replyFields';

import type { VirozaRtSessionInfo } from './realtimeApi';

type ModelLineOptions = { info: VirozaRtSessionInfo; onEvent: (event: Fields) => void };

/** The data channels on which the model and the app tell one another what happens. Either side may open one. */
export function createModelLine(peer: RTCPeerConnection, { info, onEvent }: ModelLineOptions) {
  const configured = new WeakSet<RTCDataChannel>();
  let active: RTCDataChannel | undefined;
  let heardAt = Date.now();

  function trySend(channel: RTCDataChannel, message: Fields): boolean {
    try {
      channel.send(JSON.stringify(message));
      return true;
    } catch {
      // A channel that is not open yet is asked again when it opens; one that has closed has nobody behind it.
      return false;
    }
  }

  function configure(channel: RTCDataChannel) {
    if (configured.has(channel)) return;
    if (trySend(channel, { type: 'session.update', session: settingsOf(info) })) configured.add(channel);
  }

  function bind(channel: RTCDataChannel) {
    const open = () => {
      active ??= channel;
      configure(channel);
    };
    channel.addEventListener('open', open);
    channel.addEventListener('message', ({ data }) => {
      heardAt = Date.now();
      const event = parse(data);
      if (textOf(event.type) === 'session.created') {
        active = channel;
        configure(channel);
      }
      onEvent(event);
    });
    if (channel.readyState === 'open') open();
  }

  const own = peer.createDataChannel('oai-events', { ordered: true });
  bind(own);
  peer.addEventListener('datachannel', ({ channel }) => bind(channel));

  return {
    /** When the model gave its last sign of life. */
    heardAt: () => heardAt,
    cancelReply: () => void trySend(active ?? own, { type: 'response.cancel' }),
    close() {
      own.close();
      active?.close();
    },
  };
}

/** What is no JSON is only a sign of life. */
function parse(data: unknown): Fields {
  try {
    return fieldsOf(JSON.parse(String(data)));
  } catch {
    return {};
  }
}

const settingsOf = ({ instructions, voice, silenceMs }: VirozaRtSessionInfo) => ({
  modalities: ['text', 'audio'],
  instructions,
  voice,
  input_audio_format: 'pcm',
  output_audio_format: 'pcm',
  input_audio_transcription: { model: 'qwen3-asr-flash-realtime' },
  turn_detection: {
    type: 'server_vad',
    threshold: 0.5,
    prefix_padding_ms: 300,
    silence_duration_ms: Math.max(200, silenceMs),
    create_response: true,
    interrupt_response: true,
  },
});
