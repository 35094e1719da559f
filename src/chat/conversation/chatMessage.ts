import type { HealthFact } from '@/core/profiles/healthFacts';
import type { PlanRun } from '@/cultivation/plan/planRun';

import type { ScreenPath, Screens } from '@/core/navigation/screens';

import type { Question } from './question';

export type ChatMessageType =
  'text' | 'voice' | 'file' | 'image' | 'quick-feature' | 'inquiry-question' | 'inquiry-report' | 'plan-run';

/** One row of a conversation. */
export type ChatMessage = {
  /** The server's id for a message that was loaded, the device's own for one that was made here. */
  id: string;
  role: 'user' | 'assistant';
  /** Empty in an answer that has not begun, and where a card stands for the words. */
  content: string;
  /** Text, when there is none. */
  msgType?: ChatMessageType;
  /** What the server calls a message that was made here, once it has said so. */
  serverId?: string;

  /** What is being done until the words come; thinking, when there is none. */
  doing?: string;
  /** The question that this answer failed on; `content` says so, and it can be asked again. */
  unanswered?: Question;
  /** The question in whose answer the connection was lost: it can go on. */
  brokenOff?: Question;
  /** The answer's pictures, cards and actions. */
  blocks?: readonly RichBlock[];
  /** The server has announced blocks that are still to come. */
  generatingBlocks?: boolean;

  /** Typed while an answer ran, or found out beside that answer: see `startParallelTask`. */
  isBeside?: true;
  /** Spoken while an answer ran: it is answered together with others after that one. */
  queued?: boolean;
  audioUrl?: string;
  audioKey?: string;
  /** Milliseconds. */
  audioDuration?: number;

  imageUrl?: string;
  imageKey?: string;
  /** The photo shows a person and is veiled. */
  isHuman?: boolean;

  fileUrl?: string;
  fileKey?: string;
  fileName?: string;
  /** Bytes. */
  fileSize?: number;
  fileMime?: string;
  fileCategory?: string;
  uploading?: boolean;

  quickFeatureId?: QuickFeatureId;

  inquiryOptions?: readonly string[];
  inquiryHint?: string;
  inquiryAnswered?: boolean;
  inquiryReportId?: string;
  inquiryReport?: InquiryReportSummary;

  planRun?: PlanRun;
  /** What it tells stands in the calendar already. */
  isOfCalendar?: true;

  liked?: boolean;
  disliked?: boolean;
  favorited?: boolean;
  favoriteId?: string;
};

/** AI探询, 五行气质, radu, 今日运气, 天生气质. */
export type QuickFeatureId = 1 | 2 | 3 | 4 | 5;

export type InquiryReportSummary = {
  lifeIndex: number;
  level: string;
  riskLevel: string;
  syndromeMain: string;
  syndromeMinor?: string;
  jing: ScoredNote;
  qi: ScoredNote;
  shen: ScoredNote;
  suggestions: readonly string[];
  constitution: { title?: string; name?: string; fullName?: string } | null;
};

export type ScoredNote = { score: number; note: string };

/**
 * What an answer carries besides its text, as the server sends and stores it. Only `type` is certain: a block that
 * lacks what its card needs draws nothing.
 */
export type RichBlock =
  | AnnotatedImageBlock
  | ImageBlock
  | AcupointBlock
  | VideoBlock
  | ProductBlock
  | ActionBlock
  | HealthNoteBlock
  | InquiryReportBlock
  | PlanBlock;

/** "FIGURE" puts a block at the text's figure marker; any other stands after the text. */
type Anchored = { anchor?: 'FIGURE' | (string & {}) };
/** The part of the wellness advice that a block belongs to. */
type Categorised = { category?: string };

export type AnnotatedImageBlock = Anchored & {
  type: 'annotated-image';
  /** The tongue, when there is none. */
  imageType?: 'tongue' | 'face' | 'hand';
  annotations?: readonly ZoneFinding[];
  caption?: string;
};

export type ZoneFinding = { zone: string; status: 'normal' | (string & {}); finding: string };

export type ImageBlock = Anchored &
  Categorised & { type: 'image'; url?: string; caption?: string; source?: 'web' | (string & {}) };

export type AcupointBlock = Categorised & { type: 'acupoint'; acupoint?: AcupointData };

export type VideoBlock = Categorised & { type: 'video'; url?: string; title?: string; platform?: string };

export type ProductBlock = Categorised & {
  type: 'product';
  name?: string;
  reason?: string;
  links?: readonly { platform: 'taobao' | 'jd' | (string & {}); url: string }[];
};

export type ActionBlock = {
  type: 'action';
  /** "ask" says the label in the user's place. */
  action?: 'further-analysis' | 'open' | 'ask' | (string & {});
  label?: string;
  /** What "open" leads to. */
  screen?: ScreenPath;
  params?: Screens[ScreenPath];
  /** Kinds of data that would sharpen the analysis. */
  missing?: readonly string[];
};

/** What the user has said of their health. Whether the archive holds it, the archive knows. */
export type HealthNoteBlock = {
  type: 'health-note';
  facts: readonly HealthFact[];
  /** They have said that it is so no more. */
  isOver?: true;
};

/** How a finished inquiry is stored: the conversation shows it as a card of its own. */
export type InquiryReportBlock = {
  type: 'inquiry-report';
  reportId?: string;
  report?: unknown;
  constitution?: unknown;
};

/** How a finished plan is stored, with those who made it. */
export type PlanBlock = { type: 'plan-run'; run?: Partial<Pick<PlanRun, 'stages' | 'plan' | 'planId'>> };

export type AcupointData = {
  code: string;
  name: string;
  pinyin: string;
  meridian: string;
  regionLabel: string;
  location: string;
  method: string;
  note?: string;
  imageUrl?: string;
  /** Any other view is the limb's. */
  view: 'head' | 'torso' | 'foot' | (string & {});
  /** From 0 (left, top) to 1 (right, bottom); the server may send texts. */
  point?: { x: number | string; y: number | string };
};
