export const withLocalFile = <T>(uri: string, take: (uri: string) => Promise<T>): Promise<T> => take(uri);
