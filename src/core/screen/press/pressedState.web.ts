/** A browser says itself that a button is pressed. */
export const pressedState = () => ({});
