/** A browser lets nothing be heard before the first tap on the page. */
export const mayBeHeard = (): boolean => navigator.userActivation?.hasBeenActive ?? true;
