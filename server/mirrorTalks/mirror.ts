import { fieldsOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import { createEar } from './ear';
import type { Fault } from './faults';
import { CANNOT_UNDERSTAND } from './lines';
import { bowl } from './telephoneSound';

const THINKING_MS = 600;
const SYLLABLE_MS = 170;
const REST_MS = 5000;

/** What a mirror is to say, and what goes wrong with it. */
export type Part = { lines: readonly string[]; fault?: Fault };

type MirrorOptions = {
  send: (event: Fields) => void;
  /** Takes the place of what is still to be heard. */
  play: (sound: Buffer[]) => void;
  hangUp: () => void;
};

/** The mirror's side of a conversation: it speaks written lines, and is silent while the customer speaks. */
export function createMirror(part: Part, { send, play, hangUp }: MirrorOptions) {
  const lines = [...part.lines];
  let silenceMs = 0;
  let isSpeaking = false;
  let hasExplained = false;
  let next: ReturnType<typeof setTimeout> | undefined;
  const after = (ms: number, step: () => void) => {
    clearTimeout(next);
    next = setTimeout(step, ms);
  };

  function speak() {
    const line = lines.shift();
    if (!line) return;
    isSpeaking = true;
    send({ type: 'response.created' });
    after(THINKING_MS, () => {
      play(bowl(line.length * SYLLABLE_MS));
      utter(line, 0);
    });
  }

  function utter(line: string, from: number) {
    if (from >= line.length) return finish(line);
    send({ type: 'response.audio_transcript.delta', delta: line.slice(from, from + 2) });
    after(2 * SYLLABLE_MS, () => utter(line, from + 2));
  }

  function finish(line: string) {
    isSpeaking = false;
    const usage = { output_tokens: line.length, output_token_details: { text_tokens: line.length } };
    send({ type: 'response.audio_transcript.done', transcript: line });
    send({ type: 'response.done', response: { status: 'completed', usage } });
    after(REST_MS, speak);
    if (part.fault === 'model-error')
      send({ type: 'error', error: { code: 'rehearsed', message: '演练的错误' } });
    if (part.fault === 'breaks-off') hangUp();
  }

  function fallSilent() {
    clearTimeout(next);
    if (isSpeaking) {
      play([]);
      send({ type: 'response.done', response: { status: 'cancelled' } });
    }
    isSpeaking = false;
  }

  const hear = createEar({
    silenceMs: () => silenceMs,
    onVoice() {
      fallSilent();
      send({ type: 'input_audio_buffer.speech_started' });
    },
    onSilence(spokenMs) {
      send({ type: 'input_audio_buffer.speech_stopped' });
      const transcript = `（说了 ${Math.ceil(spokenMs / 1000)} 秒）`;
      send({ type: 'conversation.item.input_audio_transcription.completed', transcript });
      if (!hasExplained) lines.unshift(CANNOT_UNDERSTAND);
      hasExplained = true;
      after(THINKING_MS, speak);
    },
  });

  const answers: Record<string, (event: Fields) => void> = {
    'session.update'({ session }) {
      if (part.fault === 'never-ready') return;
      silenceMs = numberOf(fieldsOf(fieldsOf(session).turn_detection).silence_duration_ms) ?? 800;
      send({ type: 'session.updated', session });
      after(THINKING_MS, speak);
    },
    'response.cancel'() {
      if (!isSpeaking) return;
      fallSilent();
      after(REST_MS, speak);
    },
  };

  return {
    greet: () => send({ type: 'session.created' }),
    receive(event: Fields) {
      const type = textOf(event.type);
      if (Object.hasOwn(answers, type)) answers[type](event);
    },
    hear,
    leave: () => clearTimeout(next),
  };
}
