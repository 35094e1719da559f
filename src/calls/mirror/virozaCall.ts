import { create } from 'zustand';

import { agreed } from '@/core/consent/agreed';
import { wayToAllow } from '@/core/dialogs/tellToAllow';
import { mayUseCamera } from '@/core/images/mayUseCamera';
import { pause } from '@/core/requests/pause';
import { feel } from '@/core/screen/press/feel';
import { trackSignal } from '@/core/telemetry/signals';
import { isMicrophoneTaken, isSpeechTaken } from '@/core/voice/audioMode';
import type { VoiceTakes } from '@/core/voice/useVoiceTakes';
import { askForMicrophone } from '@/core/voice/voiceTakes';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import {
  CAPTURE_CONFIRM,
  followupsOf,
  matchCommand,
  type CaptureKind,
  type DiagnosticDomain,
} from './observing';
import { createDialogue } from './session/dialogue';
import { createEars } from './session/listening';
import { canSee, createEyes, failWith, lendCamera } from './session/looking';
import { hush, speak } from './session/speaking';
import { nextLook, turnOf } from './session/turnOf';
import { AT_REST, type VirozaCallContext, type VirozaLine } from './virozaContext';
import type { VirozaStage } from './stages';
import {
  ACTION_KIND,
  latestRecord,
  nicknameOf,
  takeTurn,
  type VirozaAction,
  type VirozaScene,
  type VirozaTurnRequest,
} from './virozaApi';

const SHOWN_LINES = 6;
const LONGEST_NAME = 20;

const LISTEN_AFTER_MS = 200;
/** The first look comes by itself if nobody says anything. */
const FIRST_LOOK_MS = 6500;
/** From the first word of what announces it. */
const LOOK_AFTER_MS = 1600;
const LOOK_AGAIN_AFTER_MS = 2400;
const GLANCE_EVERY_MS = 15_000;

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
  registerCamera: lendCamera,
  requestCameraAccess,
  setMuted,
  setTextMode,
  sendUserText: handleUserText,
  speakFromChat(text, audioUrl) {
    if (isOn() && text.trim()) speakLine(text, { audioUrl, isKept: false });
  },
}));
const set = useVirozaCall.setState;
const get = useVirozaCall.getState;

const isOn = (): boolean => get().phase !== 'off';

function show(phase: 'full' | 'mini') {
  if (isOn()) set({ phase });
}

let ear: VoiceTakes | undefined;
/** Another assistant is being talked with. */
let isAside = false;

const newSession = () => ({ over: new AbortController(), eyes: createEyes(), ears: createEars() });
let session = newSession();
/** The one thing that it does now. */
let doing = new AbortController();
let dialogue = createDialogue();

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
  dialogue.drop();
  dialogue = createDialogue();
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
  session = newSession();
  set({ ...AT_REST, phase: 'full' });
  begin('boot', greet);
}

function endCall() {
  if (!isOn()) return;
  session.over.abort();
  doing.abort();
  hush();
  void dialogue.keep();
  set(AT_REST);
}

async function greet(signal: AbortSignal) {
  const ofThisSession = session.over.signal;
  const priorDiagnosticContext = await getReady(ofThisSession);
  // Somebody may have begun to write meanwhile.
  if (signal.aborted) return;
  if (!get().cameraGranted) return tellBlindness();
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
  const opening = dialogue.open();
  await requestCameraAccess();
  // Whoever refuses is told so when the mirror wants to listen.
  await askForMicrophone().catch(() => false);
  const [conversationId, nickname, latestPulse, latestVoice] = await Promise.all([
    opening,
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
  const glances = setInterval(() => void glance(signal), GLANCE_EVERY_MS);
  signal.addEventListener('abort', () => clearInterval(glances));
  return { ...(!!latestPulse && { latestPulse }), ...(!!latestVoice && { latestVoice }) };
}

/** Has the server answer, and says it. Gives what follows, as soon as the answer can be heard. */
async function runTurn(fields: VirozaScene & Partial<VirozaTurnRequest>, signal: AbortSignal) {
  const { reply, action, audioUrl } = await takeTurn(turnOf(get(), dialogue.told(), fields), signal);
  if (!signal.aborted) await speakLine(reply || tg('我在听，我们继续。'), { action, audioUrl }).started;
  return action;
}

function markDomain(domain: DiagnosticDomain) {
  const { diagnosticDomains } = get();
  if (!diagnosticDomains.includes(domain)) set({ diagnosticDomains: [...diagnosticDomains, domain] });
}

function addLine(from: VirozaLine['from'], text: string, isKept = true) {
  const line = { id: `${Date.now()}-${Math.random().toString(36).slice(2, 6)}`, from, text };
  set(({ lines }) => ({ lines: [...lines, line].slice(-SHOWN_LINES) }));
  dialogue.add({ role: from === 'user' ? 'user' : 'assistant', content: text }, { isKept });
}

// ——— speaking

type LineOptions = { action?: VirozaAction; audioUrl?: string; isKept?: boolean };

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

/** Shows a line and lets it be heard. */
function utter(text: string, { audioUrl, isKept }: LineOptions = {}) {
  addLine('viroza', text, isKept);
  return speak(text, { audioUrl, isHushed });
}

const isHushed = () => get().muted || isAside;

function setMuted(value: boolean | ((before: boolean) => boolean)) {
  set({ muted: typeof value === 'function' ? value(get().muted) : value });
  followHush();
}

function followHush() {
  if (!isOn()) return;
  const { stage } = get();
  if (isHushed()) hush();
  if (stage === 'idle' || (isHushed() && (stage === 'listening' || stage === 'speaking'))) startListenLoop();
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
      const onStage = (stage: VirozaStage) => set({ stage });
      const words = await session.ears.listen({ takes: ear, signal, onStage, onTrouble: tellDeafness });
      if (signal.aborted) return;
      if (words) {
        markDomain('listen');
        return handleUserText(words);
      }
      set({ stage: 'idle' });
    }
  });
}

function tellDeafness(trouble: 'refused' | 'unsteady') {
  if (trouble === 'unsteady') return addLine('viroza', tg('语音通道好像不太稳，点左下角键盘用文字跟我聊吧'));
  set({ textMode: true });
  addLine('viroza', wayToAllow(tg('麦克风权限没开哦，去系统设置里开一下，或者先用文字跟我聊')));
}

function setTextMode(textMode: boolean) {
  set({ textMode });
  if (!textMode && isOn() && get().stage === 'idle') startListenLoop();
}

function handleUserText(said: string) {
  const text = said.trim();
  if (!text || !isOn() || get().busy) return;
  const history = dialogue.told();
  addLine('user', text);
  markDomain('ask');
  trackSignal('chat_message', { text, scene: 'viroza' });
  const kind = matchCommand(text);
  if (kind) return announceLook(kind, tg(CAPTURE_CONFIRM[kind]), LOOK_AFTER_MS);

  hush();
  const answer = async (signal: AbortSignal) => {
    const nextPreferredObservation = nextLook(get());
    try {
      await runTurn({ scene: 'talk', userText: text, history, nextPreferredObservation }, signal);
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
  const cameraGranted = await agreed('photoUse')
    .then(mayUseCamera)
    .catch(() => false);
  set({ cameraGranted });
  return cameraGranted;
}

/** Says what comes, and looks while the words may still be heard. */
function announceLook(kind: CaptureKind, text: string, afterMs: number) {
  const tell = async (signal: AbortSignal) => {
    await utter(text).started;
    await pause(afterMs);
    if (!signal.aborted) requestCapture(kind);
  };
  begin('speaking', tell, true);
}

function requestCapture(kind: CaptureKind) {
  if (!canSee()) return tellBlindness();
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

function tellBlindness() {
  if (get().cameraGranted) speakLine(tg('先点右下角小窗回到魔镜画面，我才能看见你哦'));
  else speakLine(goOnTalking(tg('需要相机权限，魔镜才能看见你')));
}

const goOnTalking = (reason: string) => tpl(tg, '{reason}，我们直接聊聊吧', { reason });

function captureAndObserve(kind: CaptureKind) {
  if (!canSee()) return tellBlindness();
  feel('light');
  const look = async (signal: AbortSignal) => {
    try {
      const { valid, retryHint, observation } = await session.eyes.look(kind, signal);
      if (signal.aborted) return;
      if (!valid) return announceLook(kind, retryHint || tg('没看清楚，再来一次'), LOOK_AGAIN_AFTER_MS);
      set(({ diagnosticCompleted: done }) => ({
        diagnosticCompleted: done.includes(kind) ? done : [...done, kind],
      }));
      markDomain('observe');
      const request = {
        scene: `${kind}_observed` as const,
        observation,
        recommendedFollowups: followupsOf(kind, observation),
        nextPreferredObservation: nextLook(get()),
      };
      await runTurn(request, signal).catch(failWith(tg('魔镜走神了')));
    } catch (error) {
      if (signal.aborted) return;
      addLine('viroza', goOnTalking((error as Error).message));
      startListenLoop();
    }
  };
  begin('observing', look, true);
}

function glance(signal: AbortSignal) {
  const { eyes, ears } = session;
  const isWelcome = () =>
    ['idle', 'listening'].includes(get().stage) && !ears.isSpokenTo() && !isAside && !signal.aborted;
  const remark = async (observation: string) => {
    const request = { scene: 'auto_insight', observation, ttsAsync: undefined } as const;
    const { reply, audioUrl } = await takeTurn(turnOf(get(), dialogue.told(), request), signal);
    if (reply && isWelcome()) speakLine(reply, { audioUrl });
  };
  return eyes.glance({ signal, isWelcome, remark });
}
