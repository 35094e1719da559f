/**
 * A browser shows no page the user's photos, and Android only to an app that may read all of them: there the system's
 * own album has to do.
 */
export const loadRecentPhotos = async (): Promise<string[]> => [];
export const fileOfPhoto = async (photo: string): Promise<string> => photo;
