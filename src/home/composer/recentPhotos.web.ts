/** A browser shows no page the user's photos. */
export const loadRecentPhotos = async (): Promise<string[]> => [];
