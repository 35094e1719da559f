/** On a phone whatever was dragged is not pressed when the finger lets go. */
export function dropIsNoPress(): void {}
