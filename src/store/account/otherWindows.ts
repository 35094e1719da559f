/** On a device the app has one window. */
export const tellOtherWindows = (_topic: string, _news?: unknown): void => {};
export const hearOtherWindows = <T>(_topic: string, _onNews: (news: T) => void): void => {};
