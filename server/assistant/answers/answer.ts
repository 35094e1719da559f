import type { RichBlock } from '@/chat/conversation/chatMessage';
import type { UserPrefs } from '@/core/preferences/userPrefs';
import type { Person } from '../person';

export type Asked = { text: string; person: Person };

export type Question = Asked & {
  /** What the user has asked before, the latest first. */
  earlier: readonly Asked[];
  now: Date;
  photo?: {
    /** The part of the body that it was taken of, where the app said so. */ part?: string;
    isHuman: boolean;
  };
  file?: { name: string; text: string };
  prefs: UserPrefs;
};

/**
 * The first paragraph stands by itself: it is all that is said on the phone. Every text ends with a mark that ends
 * a sentence, or the app takes it for cut off.
 */
export type Answer = { text: string; blocks?: readonly RichBlock[] };

/** Undefined when the question is not for this one. */
export type Answerer = (question: Question) => Answer | undefined | Promise<Answer | undefined>;
