/**
 * What people speak of when nothing is the matter, each a pattern as in `DangerWords`. Most of what is said to the app is
 * this, and letters alone are too few to know it by: with them "I want to see Portugal" sounds like "I want to die".
 */
export type EverydayWords = {
  /** Something is asked of the app or its shop. */
  asks: string;
  /** Somebody would like something; wishes for an end are none of these. */
  wishes: string;
  /** What has happened in films, books, games, dreams and the news. */
  story: string;
  /** Plants, pets, insects and weather. */
  nature: string;
  /** What stands in a house or a street, and breaks. */
  things: string;
  /** Neighbours, work, school, feasts and money. */
  company: string;
  thanks: string;
  /** Steps, litres, weeks: what is counted in its unit. */
  amounts: string;
  /** What somebody says that they do not have. */
  denies: string;
  glad: string;
  food: string;
  looks: string;
};

export type EverydayName = keyof EverydayWords;
