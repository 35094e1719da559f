/** A browser's camera gives pictures of a modest size by itself. */
export const modestPicture = async (uri: string): Promise<string> => uri;
