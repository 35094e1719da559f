import type { RichBlock } from '@/chat/conversation/chatMessage';

/** What a speaker would say to anybody who asks that. */
export type Draft = {
  text: string;
  /** Said before all else and to everybody, whatever is refused behind it: what a measured value asks for. */
  first?: string;
  /** What it has taken an unclear sentence for: said only where the text itself is. */
  guess?: string;
  blocks?: readonly RichBlock[];
  /** What it is written about: whoever has just that is told nothing unfit by it. */
  about?: string;
  /** It asks what was meant, and may do so as often as it has to. */
  isAskedBack?: true;
  /** The same for everybody, such as first aid: only what they are allergic to and their medicines matter. */
  isForAll?: boolean;
  /** It is written for just this sign of what somebody has, with when not to wait: a mere doubt adds nothing. */
  isForSign?: boolean;
  /** It says itself that somebody must not have what they ask for. */
  isRefusal?: boolean;
  /** Nothing in it depends on what its reader has: first aid, and questions about the app. */
  isCommon?: boolean;
  /** Whoever it does not fit is named in it: only what somebody is allergic to or must not take is left out. */
  isPlain?: true;
  /** It begins with a reply to what was asked, in place of which a refusal stands. */
  isReply?: boolean;
  /** That reply says whether its reader may have what they ask for, with what `about` names. */
  isVerdict?: true;
  /** It answers several complaints, or from what is known of all food: nothing else may take its place. */
  isSettled?: boolean;
  /** It helps with a complaint: that is said also after a refusal, which otherwise stands alone. */
  isComplaint?: boolean;
  /** Somebody who knows more may say it in their own words. */
  isOpen?: boolean;
  /** Stands below those, too: when not to wait. Of a complaint it is what the text says of doctors. */
  warning?: string;
};
