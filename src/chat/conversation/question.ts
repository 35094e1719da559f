/** What the user wants to know. */
export type Question = {
  content: string;
  /** The messages of the list that say it: they are no history to it. */
  own: readonly string[];
  attached?: Attached;
  /** The text of the attached file. */
  fileContext?: string;
  /** Tells the assistant how to go about it. */
  systemNote?: string;
  extraImageKeys?: readonly string[];
  skipUserPersist?: true;
  /** Agents make a plan in the place of an answer. */
  wantsPlan?: true;
};

/** What a message of the user brings along. */
export type Attached =
  | { msgType: 'voice'; audioKey: string; audioDuration: number }
  | { msgType: 'file'; fileKey: string; fileName: string; fileSize: number; fileMime: string }
  | { msgType: 'image'; imageKey: string; imageIsHuman: boolean };
