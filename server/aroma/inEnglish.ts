/** What the service says about scents. Elements and organs stay as they are: the app knows them by these characters. */
export const AROMA_IN_ENGLISH: Partial<Record<string, string>> = {};
