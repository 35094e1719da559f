import { createStore } from 'zustand/vanilla';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { isRefused } from '@/core/requests/callServer';
import { isServiceThere } from '@/core/requests/isServiceThere';
import { pause } from '@/core/requests/pause';
import { hearUtterance } from '@/core/voice/hearUtterance';
import { playClip } from '@/core/voice/playClip';
import { isMeaningfulTranscript, uploadVoiceForASR } from '@/core/voice/transcription';
import type { VoiceTakes } from '@/core/voice/useVoiceTakes';
import { SessionExpiredError } from '@/core/session/identityHeaders';
import { MicrophoneRefused } from '@/core/voice/voiceTakes';
import { alarmIn } from '@/hearing/danger/alarmIn';
import { saysGoodbye } from '@/hearing/wishes/saysGoodbye';
import { asksForQuiet, callsByName } from '@/hearing/wishes/spokenTo';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { detectPlayIntent, type PlayIntent } from '../answer/intents/detectPlayIntent';
import { executePlayIntent } from '../answer/intents/playIntent';
import { stopAnswer } from '../conversation/answering';
import { createConversation } from '../conversation/conversation';
import { isInDanger } from '../conversation/inDanger';
import { nextMsgId } from '../conversation/messageIds';

import { keepTroubles, sayTrouble, type Trouble } from './callTroubles';
import { buildGreeting, type VoiceCallPhase } from './callWords';
import { createReadOut } from './readOut';
import { sendTurn } from './sendTurn';
import { lineThere, watchLine } from './watchLine';

export type VoiceCallState = {
  phase: VoiceCallPhase;
  /** Stands in place of the phase's own line; a source text. */
  statusMessage: string;
  isMuted: boolean;
  /** The microphone did not open: it is tried again when the user wants that. */
  isDeaf: boolean;
  /** The user speaks with others: it neither answers nor keeps what it hears, until it is called by name or touched. */
  isQuiet: boolean;
  /** How loud the user is, from 0.2 to 1. */
  level: number;
  /** How the assistant addresses the user. */
  userName: string;
  /** The user has said goodbye: what is spoken from now on is for others. */
  isOver: boolean;
};

const GREET_AFTER_MS = 650;
const LISTEN_AFTER_MS = 600;
const LISTEN_UNMUTED_MS = 300;
const SHORTEST_SECS = 0.8;

const LINE_DEAD = zh('网络异常，请检查连接');
const IS_QUIET = zh('我先不说话。叫一声“澄岚”，或轻触这里，我就回来');
const MUSIC_PLAYS = zh('正在放音乐，轻触就停');

export type VoiceCall = ReturnType<typeof createVoiceCall>;

/**
 * A telephone call with the assistant: it greets, listens, answers and listens again. It does one thing at a time, and
 * whatever it begins ends the thing before: so it never listens while it speaks, and no microphone stays open.
 */
export function createVoiceCall(start: { conversationId?: string; profile?: string }) {
  const conversation = createConversation({ id: start.conversationId, profile: start.profile });
  const state = createStore<VoiceCallState>(() => ({
    phase: 'connecting',
    statusMessage: '',
    isMuted: false,
    isDeaf: false,
    isQuiet: false,
    level: 0.45,
    userName: '',
    isOver: false,
  }));
  const set = (change: Partial<VoiceCallState>) => state.setState(change);
  const setStatusMessage = (statusMessage: string) => set({ statusMessage });
  const aloud = createReadOut(conversation, () => set({ phase: 'speaking' }));

  /** There while somebody looks at the call. */
  let ear: VoiceTakes | undefined;
  let doing = new AbortController();
  let nextTurn: ReturnType<typeof setTimeout> | undefined;
  let finishUtterance = () => {};

  function begin(phase: VoiceCallPhase, work: (signal: AbortSignal) => Promise<void>) {
    doing.abort();
    clearTimeout(nextTurn);
    doing = new AbortController();
    const { signal } = doing;
    set({ phase });
    void work(signal).then(() => !signal.aborted && rest(LISTEN_AFTER_MS));
  }

  /** Ends what the call is doing and listens after a pause, if it can. */
  function rest(pauseMs: number) {
    doing.abort();
    clearTimeout(nextTurn);
    set({ phase: 'idle' });
    const { isMuted, isDeaf } = state.getState();
    const takes = ear;
    if (takes && !isMuted && !isDeaf)
      nextTurn = setTimeout(() => begin('idle', (signal) => startListening(takes, signal)), pauseMs);
  }

  async function greet(signal: AbortSignal) {
    const greeting = () => buildGreeting(state.getState().userName, new Date().getHours());
    aloud.prepare(greeting());
    keepTroubles().catch(() => {});
    await pause(GREET_AFTER_MS, signal);
    if (signal.aborted) return;
    const id = 'ai-greeting';
    conversation.add({ id, role: 'assistant', content: greeting() });
    set({ phase: 'processing' });
    await aloud.read(id, signal);
  }

  async function startListening(takes: VoiceTakes, signal: AbortSignal) {
    const hearing = hearUtterance({ takes, onLevel: showLevel });
    signal.addEventListener('abort', hearing.abandon);
    try {
      await hearing.started;
    } catch (error) {
      // Android puts the app aside while it asks for the microphone: the answer counts all the same.
      if (signal.aborted && !(error instanceof MicrophoneRefused)) return;
      tellDeafness(error);
      return sayTrouble('deaf', signal);
    }
    if (signal.aborted) return;
    set({ phase: 'recording' });
    finishUtterance = hearing.finish;
    const ignoreLine = watchLine(() => begin('idle', waitForLine));
    // A recorder that fails at its end has nothing to give.
    const recording = await hearing.heard.catch(() => null);
    ignoreLine();
    if (!recording) return;
    if (recording.secs < SHORTEST_SECS) return tell('unheard', zh('说话时间太短，请多说几句'), signal);

    set({ phase: 'processing', ...(!state.getState().isQuiet && { statusMessage: '' }) });
    const words = await transcribeRecording(recording.uri, signal);
    if (words && !isForMe(words)) return;
    // Also when the user has gone on by now: then they belong to what is answered next.
    if (words) conversation.add({ id: nextMsgId('user'), role: 'user', content: words });
    if (words && !signal.aborted) await answer(signal);
  }

  /** Whoever is in danger is answered, whomever they speak to. */
  function isForMe(words: string): boolean {
    const isMeant = !state.getState().isQuiet || callsByName(words) || !!alarmIn(words)?.isSure;
    const isQuiet = !isMeant || asksForQuiet(words);
    set({ isQuiet, statusMessage: isQuiet ? IS_QUIET : '' });
    return !isQuiet;
  }

  async function tell(trouble: Trouble, notice: string, signal: AbortSignal) {
    if (state.getState().isQuiet) return setStatusMessage(IS_QUIET);
    setStatusMessage(notice);
    if (!signal.aborted) await sayTrouble(trouble, signal);
  }

  /** Nobody shall speak into a dead line. */
  async function waitForLine(signal: AbortSignal) {
    await tell('lineDead', LINE_DEAD, signal);
    await lineThere(signal);
    if (!signal.aborted) setStatusMessage('');
  }

  /** Whether something failed for want of a line that is back now: then it is done again. */
  async function isLineBack(signal: AbortSignal): Promise<boolean> {
    if (signal.aborted || (await isServiceThere())) return false;
    await waitForLine(signal);
    return !signal.aborted;
  }

  function showLevel(decibels: number, isSpeech: boolean) {
    const level = Math.min(1, Math.max(0.2, (decibels + 60) / 45));
    // Notices ask to say it again: whoever does so has read them.
    set({ level, ...(isSpeech && !state.getState().isQuiet && { statusMessage: '' }) });
  }

  function tellDeafness(error: unknown) {
    const isRefused = error instanceof MicrophoneRefused;
    clearTimeout(nextTurn);
    set({ isDeaf: true, statusMessage: isRefused ? zh('需要麦克风权限') : zh('录音启动失败，请再试一次') });
    if (isRefused) tellToAllow(tg('需要麦克风权限'), tg('请在系统设置中允许澄岚使用麦克风后再拨打电话'));
  }

  async function transcribeRecording(uri: string, signal: AbortSignal): Promise<string | undefined> {
    try {
      const { text } = await uploadVoiceForASR(uri);
      if (isMeaningfulTranscript(text)) return text.trim();
      await tell('unheard', zh('没听清，请靠近一点再说一次'), signal);
    } catch (error) {
      if (isRefused(error)) await tell('unheard', zh('语音识别失败，请再试一次'), signal);
      else if (await isLineBack(signal)) return transcribeRecording(uri, signal);
      else await tell('unheard', LINE_DEAD, signal);
    }
    return undefined;
  }

  async function answer(signal: AbortSignal): Promise<void> {
    const question = conversation.getState().messages.at(-1)!;
    let failure: unknown;
    const onFailure = (error: unknown) => (failure = error);
    const id = sendTurn(conversation, { userName: state.getState().userName, onFailure });
    await aloud.read(id, signal);
    if (signal.aborted) return;
    if (failure instanceof SessionExpiredError) return tell('signedOut', failure.message, signal);
    if (failure && (await isLineBack(signal))) {
      // What has come of it is said again with the rest.
      conversation.rewrite((all) => all.filter((message) => message.id !== id));
      return answer(signal);
    }
    if (failure) return tell('unanswered', zh('网络异常，请再试一次'), signal);
    const { messages } = conversation.getState();
    // The word alone is no sign; nobody who was in danger before is left by it.
    const before = messages.slice(
      0,
      messages.findLastIndex(({ role }) => role === 'user'),
    );
    if (saysGoodbye(question.content) && !isInDanger(before)) return set({ isOver: true });
    const wish = detectPlayIntent(question.content);
    if (wish && !isInDanger(messages)) await playMusic(wish, signal);
  }

  /** It ends by itself, or when the user wants to speak: then the call listens again. */
  async function playMusic(wish: PlayIntent, signal: AbortSignal) {
    set({ phase: 'speaking', statusMessage: MUSIC_PLAYS });
    // The pages of other services are nothing for whoever only hears.
    const { ok } = await executePlayIntent({ ...wish, platform: 'any' }, ({ url }) => playClip(url, signal));
    if (state.getState().statusMessage === MUSIC_PLAYS) setStatusMessage('');
    if (!ok && !signal.aborted) await tell('noMusic', '', signal);
  }

  return {
    startedAt: Date.now(),
    state,
    setStatusMessage,
    /** What was said: a conversation like any other, which can be opened when the call is over. */
    conversation,

    /** Somebody looks at the call: it goes on where it was. */
    resumeOnFocus(takes: VoiceTakes) {
      ear = takes;
      const last = conversation.getState().messages.at(-1);
      if (!last) begin('connecting', greet);
      else if (last.role === 'user') begin('processing', answer);
      else if (aloud.isBrokenOff()) begin('processing', aloud.goOn);
      else rest(LISTEN_AFTER_MS);
    },

    /** Nothing is heard or said while nobody looks. */
    pauseOnBlur() {
      ear = undefined;
      rest(0);
    },

    /** What was said is enough: it need not wait for a pause. */
    finishUtterance() {
      if (!state.getState().isQuiet) return finishUtterance();
      set({ isQuiet: false, statusMessage: '' });
      rest(0);
    },

    /** The user wants to speak, now. */
    interruptSpeech() {
      aloud.forget();
      stopAnswer(conversation);
      set({ statusMessage: '', isDeaf: false, isQuiet: false });
      rest(0);
    },

    replayLastReply() {
      const last = conversation
        .getState()
        .messages.findLast(({ role, content }) => role === 'assistant' && content);
      if (!last) return setStatusMessage(zh('还没有可重听的回复'));
      set({ statusMessage: '', isQuiet: false });
      begin('processing', (signal) => aloud.read(last.id, signal));
    },

    toggleMute() {
      const isMuted = !state.getState().isMuted;
      set({ isMuted, statusMessage: '', isDeaf: false, isQuiet: false });
      const { phase } = state.getState();
      if (phase === 'recording' || phase === 'idle') rest(LISTEN_UNMUTED_MS);
    },

    /** Gives the conversation in which the server keeps what was said, if it keeps anything. */
    endCall(): string | undefined {
      ear = undefined;
      rest(0);
      const { answering, id } = conversation.getState();
      answering?.end.abort();
      return id;
    },
  };
}
