/** What the service says about music. Elements and notes stay as they are: the app knows them by these characters. */
export const MUSIC_IN_ENGLISH: Partial<Record<string, string>> = {};
