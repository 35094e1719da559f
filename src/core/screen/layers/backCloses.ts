/** On a phone the back key reaches the open layer by itself. */
export function useBackCloses(_isOpen: boolean, _onClose?: () => void): void {}
