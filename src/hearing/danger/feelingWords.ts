/** How somebody tells beside a measured value how they feel. All are patterns. */
export type FeelingWords = {
  unwell: string;
  /** Where a complaint is named only to say that it is not there. */
  denied?: string;
  /** They have just been moving. */
  exerted: string;
};
