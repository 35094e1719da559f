import { VARIANT } from '@/core/config/variant';

import type { CaptureKind, DiagnosticDomain } from './observing';
import type { MirrorCamera } from './session/looking';
import type { VirozaStage } from './stages';

/**
 * Whether the session can go on in a small window: what goes on at a store's mirror would be the next customer's, and no
 * window lies over the doors of a car.
 */
export const HAS_WINDOW = VARIANT === 'standard';

/** "mini": it goes on while the user is elsewhere. */
export type VirozaPhase = 'off' | 'full' | 'mini';

export type VirozaLine = { id: string; from: 'viroza' | 'user'; text: string };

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
  registerCamera: (view: MirrorCamera | null) => void;
  requestCameraAccess: () => Promise<boolean>;
  setMuted: (value: boolean | ((before: boolean) => boolean)) => void;
  setTextMode: (on: boolean) => void;
  sendUserText: (text: string) => void;
  /** Says what was answered in writing. */
  speakFromChat: (text: string, audioUrl?: string) => void;
}

export const AT_REST = {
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
