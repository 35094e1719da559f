import type { CameraView } from 'expo-camera';
import { create } from 'zustand';

import { mayUseCamera } from '@/core/images/mayUseCamera';
import { reasonOf } from '@/core/requests/callServer';
import { feel } from '@/core/screen/feel';
import { trackSignal } from '@/core/telemetry/signals';
import { isMicrophoneTaken, isSpeechTaken } from '@/core/voice/audioMode';
import type { ListeningManners } from '@/core/voice/endOfUtterance';
import { hearUtterance } from '@/core/voice/hearUtterance';
import { playClip } from '@/core/voice/playClip';
import { isMeaningfulTranscript, uploadVoiceForASR } from '@/core/voice/transcription';
import type { VoiceTakes } from '@/core/voice/useVoiceTakes';
import { askForMicrophone, MicrophoneRefused } from '@/core/voice/voiceTakes';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { askRules } from '@/reckoning/engine/askRules';

import {
  CAPTURE_CONFIRM,
  DIAGNOSTIC_DOMAINS,
  findingsFromObservation,
  matchCommand,
  OBSERVATION_ORDER,
  type CaptureKind,
  type DiagnosticDomain,
} from './observing';
import type { VirozaStage } from './stages';
import {
  ACTION_KIND,
  fetchVirozaTts,
  latestRecord,
  nicknameOf,
  observe,
  openVirozaSession,
  storeLines,
  takeTurn,
  type StoredLine,
  type VirozaAction,
  type VirozaScene,
  type VirozaTurnRequest,
} from './virozaApi';

/** "mini": it goes on while the user is elsewhere. */
export type VirozaPhase = 'off' | 'full' | 'mini';

export type VirozaLine = { id: string; from: 'viroza' | 'user'; text: string };

type Camera = Pick<CameraView, 'takePictureAsync'>;

export interface VirozaCallContext {
  phase: VirozaPhase;
  stage: VirozaStage;
  lines: readonly VirozaLine[];
  captureKind: CaptureKind;
  captureCountdown: number | null;
  /** The mirror neither listens nor is heard. */
  muted: boolean;
  textMode: boolean;
  /** It looks, thinks or is about to look: whatever else is said goes unheard. */
  busy: boolean;
  cameraGranted: boolean;
  conversationId: string | null;
  userName: string;
  diagnosticCompleted: readonly CaptureKind[];
  diagnosticDomains: readonly DiagnosticDomain[];
  startCall: () => void;
  minimize: () => void;
  restore: () => void;
  endCall: () => void;
  /** What the mirror sees with, as long as it is there. */
  registerCamera: (view: Camera | null) => void;
  requestCameraAccess: () => Promise<boolean>;
  setMuted: (value: boolean | ((before: boolean) => boolean)) => void;
  setTextMode: (on: boolean) => void;
  sendUserText: (text: string) => void;
  /** Says what was answered in writing. */
  speakFromChat: (text: string, audioUrl?: string) => void;
}

/** Tells the model how to lead the conversation; it reads this in any language. */
const CLINICAL_DIRECTIVE = [
  '你是澄岚radu中的中医健康沟通助手。像有经验的中医师一样主动完成望、闻、问、切四诊合参。',
  '每轮先用一句话回应用户，再主动追问一个最关键的问题或给出一个清晰的镜头/动作指引；不要连续抛出多个问题。',
  '优先观察面色、舌象、眼象、手象和整体体态；结合用户声音特征、既往脉象记录与问诊回答思考。',
  '回复要快、短、自然、口语化，先说看见或听见的客观现象，再说明仅供健康参考；不做确定性诊断。',
].join('');

const SHOWN_LINES = 6;
const TOLD_TURNS = 10;
const LONGEST_NAME = 20;
const STORE_AFTER_MS = 1500;

const LISTEN_AFTER_MS = 200;
/** Somebody who stands before a mirror speaks in short sentences. */
const MANNERS: ListeningManners = {
  openingMs: 800,
  pauseMs: 1100,
  patienceMs: 6000,
  longestMs: 15_000,
  unmeasuredMs: 5000,
};
const MOST_FAILURES = 3;

/** The first look comes by itself if nobody says anything. */
const FIRST_LOOK_MS = 6500;
/** From the first word of what announces it. */
const LOOK_AFTER_MS = 1600;
const LOOK_AGAIN_AFTER_MS = 2400;

const INSIGHT_EVERY_MS = 15_000;
const INSIGHT_REST_MS = 35_000;
const MOST_INSIGHTS = 5;

/** The reading needs little, and what is small arrives soon. */
const FRAME = { name: 'viroza-frame.jpg', quality: 0.4, scale: 0.5 };
const GLANCE = { name: 'viroza-auto.jpg', quality: 0.3, scale: 0.4 };

const AT_REST = {
  phase: 'off',
  stage: 'boot',
  lines: [],
  captureCountdown: null,
  muted: false,
  textMode: false,
  busy: false,
  diagnosticCompleted: [],
  diagnosticDomains: [],
} as const satisfies Partial<VirozaCallContext>;

/**
 * The session with the mirror's companion: it looks, listens, asks and answers, whatever screen is open. It does one
 * thing at a time, and whatever it begins ends the thing before: so it never listens while it speaks.
 */
export const useVirozaCall = create<VirozaCallContext>(() => ({
  ...AT_REST,
  captureKind: 'face',
  cameraGranted: false,
  conversationId: null,
  userName: '',
  startCall,
  minimize: () => show('mini'),
  restore: () => show('full'),
  endCall,
  registerCamera: (view) => void (camera = view),
  requestCameraAccess,
  setMuted,
  setTextMode,
  sendUserText: handleUserText,
  speakFromChat(text, audioUrl) {
    if (isOn() && text.trim()) speakLine(text, { audioUrl, isStored: false });
  },
}));
const set = useVirozaCall.setState;
const get = useVirozaCall.getState;

const isOn = (): boolean => get().phase !== 'off';

function show(phase: 'full' | 'mini') {
  if (isOn()) set({ phase });
}

let camera: Camera | null = null;
let ear: VoiceTakes | undefined;
/** Another assistant is being talked with. */
let isAside = false;

let session = new AbortController();
let doing = new AbortController();
let voice = new AbortController();

let history: StoredLine[] = [];
let unstored: StoredLine[] = [];
let storing: ReturnType<typeof setTimeout> | undefined;
let insightTimer: ReturnType<typeof setInterval> | undefined;

const FRESH = { failures: 0, insights: 0, lookedAt: 0, isGlancing: false, isSpokenTo: false };
let tally = { ...FRESH };

/** What the session hears with, as long as it is there. */
export function lendEar(takes: VoiceTakes): () => void {
  ear = takes;
  return () => {
    if (ear === takes) ear = undefined;
  };
}

/** Silences the mirror while the user talks with somebody else. */
export function setAside(aside: boolean) {
  isAside = aside;
  followHush();
}

/** Nothing of one person is told to the next. */
export function forgetUser() {
  endCall();
  history = [];
  set({ conversationId: null, userName: '' });
}

function begin(stage: VirozaStage, work: (signal: AbortSignal) => Promise<void>, busy = false) {
  doing.abort();
  doing = new AbortController();
  set({ stage, busy, captureCountdown: null });
  void work(doing.signal);
}

function startCall() {
  if (isOn()) return show('full');
  session = new AbortController();
  tally = { ...FRESH };
  set({ ...AT_REST, phase: 'full' });
  begin('boot', greet);
}

function endCall() {
  if (!isOn()) return;
  for (const work of [session, doing, voice]) work.abort();
  clearInterval(insightTimer);
  flushMessages();
  set(AT_REST);
}

async function greet(signal: AbortSignal) {
  const ofThisSession = session.signal;
  const priorDiagnosticContext = await getReady(ofThisSession);
  // Somebody may have begun to write meanwhile.
  if (signal.aborted) return;
  const greeting: VirozaScene = {
    scene: 'greet',
    consultationMode: 'four_diagnostics',
    priorDiagnosticContext,
    preferredAction: 'observe_face',
  };
  try {
    if (ACTION_KIND[await runTurn(greeting, signal)]) return;
  } catch {
    if (signal.aborted) return;
    const text = tg('我是澄岚radu。我们先从望诊开始，请正对镜头、放松表情，让我看看你现在的气色。');
    speakLine(text, { action: 'observe_face' });
    return;
  }
  await pause(FIRST_LOOK_MS);
  const { stage, diagnosticCompleted } = get();
  if (ofThisSession.aborted || stage !== 'idle' || diagnosticCompleted.length) return;
  const text = tg('我们先从望诊开始。请正对镜头、放松表情，让我看看你现在的气色。');
  speakLine(text, { action: 'observe_face' });
}

/** Opens what the session needs; gives what the archive knows already. */
async function getReady(signal: AbortSignal) {
  await requestCameraAccess();
  // Whoever refuses is told so when the mirror wants to listen.
  await askForMicrophone().catch(() => false);
  const [conversationId, nickname, latestPulse, latestVoice] = await Promise.all([
    openVirozaSession(signal).catch(() => undefined),
    nicknameOf(signal),
    latestRecord('/pulse-diagnosis/latest', signal),
    latestRecord('/wen-diagnosis/latest?type=voice', signal),
  ]);
  if (signal.aborted) return {};
  if (conversationId) set({ conversationId });
  if (nickname) set({ userName: nickname.slice(0, LONGEST_NAME) });
  if (latestPulse) markDomain('pulse');
  if (latestVoice) markDomain('listen');
  trackSignal('active_time', { scene: 'viroza' });
  insightTimer = setInterval(() => void glance(signal), INSIGHT_EVERY_MS);
  return { ...(!!latestPulse && { latestPulse }), ...(!!latestVoice && { latestVoice }) };
}

/** Has the server answer, and says it. Gives what follows, as soon as the answer can be heard. */
async function runTurn(fields: VirozaScene & Partial<VirozaTurnRequest>, signal: AbortSignal) {
  const { reply, action, audioUrl } = await takeTurn(turnOf(fields), signal);
  if (!signal.aborted) await speakLine(reply || tg('我在听，我们继续。'), { action, audioUrl }).started;
  return action;
}

/** What the mirror is asked with, and all that it should know. */
function turnOf(fields: VirozaScene & Partial<VirozaTurnRequest>): VirozaTurnRequest {
  const { userName, diagnosticCompleted, diagnosticDomains } = get();
  return {
    ttsAsync: true,
    userName: userName || undefined,
    history,
    lang: getRuntimeLanguage(),
    clinicalDirective: CLINICAL_DIRECTIVE,
    proactive: true,
    responseStyle: 'fast_concise',
    diagnosticCompleted,
    diagnosticDomains,
    pendingFourDiagnostics: DIAGNOSTIC_DOMAINS.filter((domain) => !diagnosticDomains.includes(domain)),
    ...fields,
  };
}

const nextPreferredObservation = () =>
  OBSERVATION_ORDER.find((kind) => !get().diagnosticCompleted.includes(kind));

// ——— speaking

type LineOptions = { action?: VirozaAction; audioUrl?: string; isStored?: boolean };

function speakLine(text: string, { action = 'listen', ...options }: LineOptions = {}) {
  const line = utter(text, options);
  begin('speaking', async (signal) => {
    await line.over;
    if (!signal.aborted) afterSpeech(action);
  });
  return line;
}

function afterSpeech(action: VirozaAction) {
  const kind = ACTION_KIND[action];
  if (kind) requestCapture(kind);
  else startListenLoop();
}

/** Shows a line and lets it be heard. One without a voice stays for as long as it takes to read. */
function utter(text: string, { audioUrl, isStored = true }: LineOptions = {}) {
  voice.abort();
  voice = new AbortController();
  const { signal } = voice;
  addLine('viroza', text, isStored);
  const read = pause(Math.min(Math.max(text.length * 200, 1800), 7000));
  const clip = Promise.race([audioUrl || fetchVirozaTts(text, signal), read]);
  const sound = async () => {
    const url = await clip;
    if (!url || isHushed()) return read;
    // What cannot be heard has been read by now.
    if (!signal.aborted) await playClip(url, signal).catch(() => {});
  };
  return { started: clip, over: sound() };
}

// ——— listening

/** Waits until somebody says something. */
function startListenLoop() {
  begin('idle', async (signal) => {
    for (;;) {
      await pause(LISTEN_AFTER_MS);
      if (signal.aborted || isHushed() || get().textMode) return;
      // What is meant for another microphone, and what the app itself reads out, is not for the mirror.
      if (!ear || isMicrophoneTaken() || isSpeechTaken()) continue;
      const words = await listenOnce(ear, signal);
      if (signal.aborted) return;
      if (words) return handleUserText(words);
      set({ stage: 'idle' });
    }
  });
}

async function listenOnce(takes: VoiceTakes, signal: AbortSignal): Promise<string | undefined> {
  const hearing = hearUtterance({
    takes,
    manners: MANNERS,
    onLevel(_, isSpoken) {
      tally.isSpokenTo = isSpoken;
      if (isSpeechTaken()) hearing.abandon();
    },
  });
  signal.addEventListener('abort', hearing.abandon);
  try {
    await hearing.started;
    if (signal.aborted) return undefined;
    set({ stage: 'listening' });
    const recording = await hearing.heard;
    if (signal.aborted || !recording) return undefined;
    set({ stage: 'thinking' });
    const { text } = await uploadVoiceForASR(recording.uri);
    tally.failures = 0;
    if (signal.aborted || !isMeaningfulTranscript(text)) return undefined;
    markDomain('listen');
    return text;
  } catch (error) {
    if (!signal.aborted) tellDeafness(error);
    return undefined;
  } finally {
    tally.isSpokenTo = false;
  }
}

function tellDeafness(error: unknown) {
  if (error instanceof MicrophoneRefused) {
    set({ textMode: true });
    return addLine('viroza', tg('麦克风权限没开哦，去系统设置里开一下，或者先用文字跟我聊'));
  }
  console.warn('[viroza] nothing was heard:', error);
  tally.failures += 1;
  if (tally.failures < MOST_FAILURES) return;
  tally.failures = 0;
  addLine('viroza', tg('语音通道好像不太稳，点左下角键盘用文字跟我聊吧'));
}

const isHushed = () => get().muted || isAside;

function setMuted(value: boolean | ((before: boolean) => boolean)) {
  set({ muted: typeof value === 'function' ? value(get().muted) : value });
  followHush();
}

function followHush() {
  if (!isOn()) return;
  const { stage } = get();
  if (isHushed()) voice.abort();
  if (stage === 'idle' || (isHushed() && (stage === 'listening' || stage === 'speaking'))) startListenLoop();
}

function setTextMode(textMode: boolean) {
  set({ textMode });
  if (!textMode && isOn() && get().stage === 'idle') startListenLoop();
}

// ——— answering

function handleUserText(said: string) {
  const text = said.trim();
  if (!text || !isOn() || get().busy) return;
  const before = history;
  addLine('user', text);
  markDomain('ask');
  trackSignal('chat_message', { text, scene: 'viroza' });
  const kind = matchCommand(text);
  if (kind) return announceLook(kind, tg(CAPTURE_CONFIRM[kind]), LOOK_AFTER_MS);

  voice.abort();
  const answer = async (signal: AbortSignal) => {
    const request = {
      scene: 'talk',
      userText: text,
      history: before,
      nextPreferredObservation: nextPreferredObservation(),
    } as const;
    try {
      await runTurn(request, signal);
    } catch {
      if (signal.aborted) return;
      addLine('viroza', tg('魔镜晃了下神，你再说一次？'));
      startListenLoop();
    }
  };
  begin('thinking', answer, true);
}

// ——— looking

async function requestCameraAccess(): Promise<boolean> {
  const cameraGranted = await mayUseCamera().catch(() => false);
  set({ cameraGranted });
  return cameraGranted;
}

/** Says what comes, and looks while the words may still be heard. */
function announceLook(kind: CaptureKind, text: string, afterMs: number) {
  const speak = async (signal: AbortSignal) => {
    await utter(text).started;
    await pause(afterMs);
    if (!signal.aborted) requestCapture(kind);
  };
  begin('speaking', speak, true);
}

function requestCapture(kind: CaptureKind) {
  if (!camera) return tellBlindness();
  set({ captureKind: kind });
  begin('await_capture', async (signal) => {
    for (const captureCountdown of [2, 1]) {
      set({ captureCountdown });
      await pause(1000);
      if (signal.aborted) return;
    }
    captureAndObserve(kind);
  });
}

const tellBlindness = () => speakLine(tg('先点右下角小窗回到魔镜画面，我才能看见你哦'));

function captureAndObserve(kind: CaptureKind) {
  const eye = camera;
  if (!eye) return tellBlindness();
  feel('light');
  const look = async (signal: AbortSignal) => {
    try {
      const photo = await photograph(eye, FRAME).catch(failWith(tg('拍摄失败')));
      const seen = await observe(photo, kind, signal).catch(failWith(tg('魔镜没看清')));
      if (signal.aborted) return;
      if (!seen.valid) {
        return announceLook(kind, seen.retryHint || tg('没看清楚，再来一次'), LOOK_AGAIN_AFTER_MS);
      }
      set(({ diagnosticCompleted: done }) => ({
        diagnosticCompleted: done.includes(kind) ? done : [...done, kind],
      }));
      markDomain('observe');
      const request = {
        scene: `${kind}_observed` as const,
        observation: seen.observation,
        recommendedFollowups: followupsOf(kind, seen.observation),
        nextPreferredObservation: nextPreferredObservation(),
      };
      await runTurn(request, signal).catch(failWith(tg('魔镜走神了')));
    } catch (error) {
      if (signal.aborted) return;
      addLine('viroza', tpl(tg, '{reason}，我们直接聊聊吧', { reason: (error as Error).message }));
      startListenLoop();
    }
  };
  begin('observing', look, true);
}

/** The server's own words, or these. */
const failWith = (fallback: string) => (cause: unknown) => {
  throw new Error(reasonOf(cause, fallback), { cause });
};

async function photograph(eye: Camera, { name, quality, scale }: typeof FRAME) {
  const photo = await eye.takePictureAsync({ quality, scale, skipProcessing: true });
  tally.lookedAt = Date.now();
  if (!photo?.uri) throw new Error('The camera gave no picture.');
  return { uri: photo.uri, name };
}

function followupsOf(kind: CaptureKind, observation: string): string[] {
  const findings = findingsFromObservation(observation);
  if (kind === 'face') return askRules(findings);
  return kind === 'tongue' ? askRules(null, findings) : [];
}

/** Now and then the mirror remarks on what it sees, unasked. */
async function glance(signal: AbortSignal) {
  const isWelcome = () =>
    ['idle', 'listening'].includes(get().stage) && !tally.isSpokenTo && !isAside && !signal.aborted;
  const isRested = Date.now() - tally.lookedAt >= INSIGHT_REST_MS;
  const eye = camera;
  if (!eye || !isRested || tally.isGlancing || tally.insights >= MOST_INSIGHTS || !isWelcome()) return;
  const mine = tally;
  mine.isGlancing = true;
  try {
    const { valid, observation } = await observe(await photograph(eye, GLANCE), 'face', signal);
    if (!valid || !isWelcome()) return;
    const request = { scene: 'auto_insight', observation, ttsAsync: undefined } as const;
    const { reply, audioUrl } = await takeTurn(turnOf(request), signal);
    mine.insights += 1;
    if (reply && isWelcome()) speakLine(reply, { audioUrl });
  } catch {
    // Nobody waits for it, and there will be another.
  } finally {
    mine.isGlancing = false;
  }
}

// ——— keeping

function markDomain(domain: DiagnosticDomain) {
  const { diagnosticDomains } = get();
  if (!diagnosticDomains.includes(domain)) set({ diagnosticDomains: [...diagnosticDomains, domain] });
}

function addLine(from: VirozaLine['from'], text: string, isStored = true) {
  const line = { id: `${Date.now()}-${Math.random().toString(36).slice(2, 6)}`, from, text };
  set(({ lines }) => ({ lines: [...lines, line].slice(-SHOWN_LINES) }));
  const turn = { role: from === 'user' ? 'user' : 'assistant', content: text } as const;
  history = [...history, turn].slice(-TOLD_TURNS);
  if (!isStored) return;
  unstored.push(turn);
  clearTimeout(storing);
  storing = setTimeout(flushMessages, STORE_AFTER_MS);
}

function flushMessages() {
  clearTimeout(storing);
  const { conversationId } = get();
  const messages = unstored.splice(0);
  if (conversationId && messages.length) storeLines(conversationId, messages);
}

const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), ms));
