import { fieldsOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';

import type { VirozaRtEvent } from './virozaRtEvent';

type Speaker = 'user' | 'assistant';

/** What the close report tells of a conversation. */
export interface TalkAccount {
  /** Finished lines of both sides. */
  turns: number;
  /** From the end of the customer's speech to the model's first reply; 0 until there is one. */
  firstReplyMs: number;
  /** How often the customer cut the model short. */
  interrupted: number;
  transcript: { role: Speaker; text: string; at: string }[];
  usage: Record<keyof typeof USAGE, number>;
  /** The last error that the model told. */
  errorCode?: string;
}

/** Where a reply's report has each count. */
const USAGE = {
  inputTokens: ['input_tokens'],
  outputTokens: ['output_tokens'],
  audioInTokens: ['input_token_details', 'audio_tokens'],
  textInTokens: ['input_token_details', 'text_tokens'],
  audioOutTokens: ['output_token_details', 'audio_tokens'],
  textOutTokens: ['output_token_details', 'text_tokens'],
} as const;

const LONGEST_ENTRY = 2000;

/** Follows a conversation by the model's events and keeps account of it. */
export function createTalk(emit: (event: VirozaRtEvent) => void) {
  const account: TalkAccount = {
    turns: 0,
    firstReplyMs: 0,
    interrupted: 0,
    transcript: [],
    usage: Object.fromEntries(Object.keys(USAGE).map((name) => [name, 0])) as TalkAccount['usage'],
  };
  let reply = '';
  let speechEndedAt: number | undefined;

  const enter = (state: 'listening' | 'thinking' | 'speaking') => emit({ type: 'state', state });

  function say(role: Speaker, words: string, final: boolean) {
    const text = words.trim();
    if (!text) return;
    if (final) {
      account.turns += 1;
      account.transcript.push({ role, text: text.slice(0, LONGEST_ENTRY), at: new Date().toISOString() });
    }
    emit({ type: 'caption', role, text, final });
  }

  const steps: Record<string, (event: Fields) => void> = {
    'session.updated': () => enter('listening'),
    'input_audio_buffer.speech_started': () => enter('listening'),
    'input_audio_buffer.speech_stopped'() {
      speechEndedAt = Date.now();
      enter('thinking');
    },
    'conversation.item.input_audio_transcription.completed': ({ transcript }) =>
      say('user', textOf(transcript), true),
    'response.created'() {
      if (speechEndedAt !== undefined) account.firstReplyMs ||= Date.now() - speechEndedAt;
      reply = '';
      enter('thinking');
    },
    'response.audio_transcript.delta'({ delta }) {
      if (!textOf(delta)) return;
      reply += textOf(delta);
      say('assistant', reply, false);
      enter('speaking');
    },
    'response.audio_transcript.done'({ transcript }) {
      say('assistant', textOf(transcript) || reply, true);
      enter('listening');
    },
    'response.done'({ response }) {
      const usage = fieldsOf(fieldsOf(response).usage);
      for (const [name, path] of Object.entries(USAGE)) {
        const count = path.reduce<unknown>((value, key) => fieldsOf(value)[key], usage);
        account.usage[name as keyof typeof USAGE] += Math.max(0, Math.round(numberOf(count) ?? 0));
      }
      enter('listening');
    },
    error({ error }) {
      const { code, message } = fieldsOf(error);
      account.errorCode = textOf(code) || 'UPSTREAM_ERROR';
      emit({ type: 'error', code: account.errorCode, msg: textOf(message) || '大模型返回错误' });
    },
  };

  return {
    account,
    follow(event: Fields) {
      const type = textOf(event.type);
      if (Object.hasOwn(steps, type)) steps[type](event);
    },
    interrupt() {
      account.interrupted += 1;
      emit({ type: 'interrupted' });
      enter('listening');
    },
  };
}
