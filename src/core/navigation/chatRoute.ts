import type { AppWords } from './writtenByApp';

/** An uploaded picture that one screen hands to another. */
export type ChatImageRef = {
  /** The storage key of the upload. */
  key: string;
  url: string;
  /** The server found a person in it. */
  isHuman: boolean;
};

/** An uploaded file that one screen hands to another. */
export type ChatFileRef = {
  /** The storage key of the upload. */
  key: string;
  url: string;
  name: string;
  /** Bytes. */
  size: number;
  mime: string;
  category: string;
  /** How its text begins, where it has one. */
  textExcerpt?: string;
};

/** "none" asks for an answer without personal data, "本人" for one about the user, any other name for a relative. */
type ConsultChoice = string;

/** Sent at once as the user's first words, whoever has written them. */
type FirstWords =
  /** Of `writtenByApp`. */
  | { message?: AppWords; isTyped?: never; isVoice?: never }
  /** The user has written `message`: if it asks for a plan, one is made. */
  | { message: string; isTyped: '1'; isVoice?: never }
  /** `message` was spoken. */
  | { message: string; isVoice: '1'; isTyped?: never };

/** What a screen can hand to the conversation, route "/chat". The conversation acts on each hand-off once. */
export type ChatRouteParams = FirstWords & {
  /** The stored conversation to open. */
  conversationId?: string;
  /** The conversation is the mirror's. */
  virozaChat?: 'true';
  profile?: ConsultChoice;
  /** Says what is so anyway: a screen without a conversation begins a new one. */
  newChat?: 'true';

  /** The same as `message`, for a prepared question; `message` goes before it. */
  question?: string;
  voiceAudioKey?: string;
  voiceAudioUrl?: string;
  /** Whole milliseconds. */
  voiceDuration?: string;
  /** Begins with what is still to be done today, and reads it aloud. */
  tasksAloud?: '1';
  /** Opens one of the five quick features. */
  quickFeature?: '1' | '2' | '3' | '4' | '5';

  /** Pictures to send: a JSON list of `ChatImageRef`. */
  attachImages?: string;
  /** One picture to send, with the words that go with it. */
  attachImageKey?: string;
  attachImageUrl?: string;
  attachImageIsHuman?: '1';
  attachLabel?: string;
  /** Pictures that are put ready and not sent: a JSON list of `ChatImageRef`. */
  attachPendingImages?: string;

  /** A file to send. */
  attachFileKey?: string;
  attachFileUrl?: string;
  attachFileName?: string;
  /** Bytes. */
  attachFileSize?: number;
  attachFileMime?: string;
  attachFileCategory?: string;
  /** The file's first 500 characters, which the assistant reads. */
  attachFileExcerpt?: string;

  /** Shows the way back into a running voice call. */
  floatingCall?: '1';
  /** A call ended at this time in milliseconds: its messages are there to be loaded. */
  callEnded?: string;

  /** Starts the inquiry's interview with what the inquiry has found so far. */
  inquiryInterview?: '1';
  /** Findings are JSON lists of texts. */
  inquiryFindings?: string;
  inquiryVoiceFindings?: string;
  inquirySmellFindings?: string;
  inquiryVisionNote?: string;
  inquiryVoiceNote?: string;
  inquirySmellNote?: string;
  inquirySkippedVision?: '1' | '';
  inquiryContextSummary?: string;
  /** Where the interview finds the questions that were fetched in advance. */
  inquiryPrefetchKey?: string;
  /** The ring's readings, a JSON object. */
  inquiryRealtimeVitals?: string;
};
