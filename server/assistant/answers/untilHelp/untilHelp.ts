/** What is said to somebody who was sent for help and is not there yet. */
export type UntilHelp = {
  /** What they are to do, in a few words, where it is more than how soon the sign of that emergency has to be seen to. */
  go?: string;
  /** Whoever despairs or is beaten is listened to: what they tell is not for a doctor to note. */
  isHeardOut?: true;
  /** Why it cannot wait: another sentence each time that they tell more of it. */
  why: readonly [string, ...string[]];
  /** What to do until somebody comes, or on the way. */
  meanwhile: string;
  /** Whether they may eat or drink. */
  eat?: string;
  medicine?: string;
  /** How to lie or sit. */
  lie?: string;
  /** Whether it isn't something harmless. */
  guess?: string;
  /** What will become of it. */
  hope?: string;
  /** Where to go. */
  where?: string;
  /** What is still to be done when it has got better: most of these come back, or show hours later. */
  eased?: string;
  /** What people tell or ask of just this; the first that fits. */
  own?: readonly (readonly [said: RegExp, reply: string])[];
};

export type UntilWithGo = UntilHelp & { go: string };

export const CALL = '现在就打 120';
export const GO = '现在就去急诊';

/** "不喘，胸口也不疼" */
const DENIED =
  /(?:也|都|倒|就)?(?:不|没有?)(?:怎么|太|再|觉得)?(?:喘|疼|痛|晕|吐|发?烧|麻|咳血?|闷|出血|流血|抽|肿)了?/g;

/** Whether somebody tells just that, and does not deny it. */
export const tellsOf = (sign: RegExp, text: string): boolean => sign.test(text.replace(DENIED, ''));
