/** A browser shows no page the user's photos: there the system's own album has to do. */
export const loadRecentPhotos = async (): Promise<string[]> => [];
export const fileOfPhoto = async (photo: string): Promise<string> => photo;
