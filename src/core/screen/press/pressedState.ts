type State = { 'aria-pressed'?: boolean | 'mixed'; 'aria-selected'?: boolean };

/** Phones know no pressed button: there it is a selected one. */
export const pressedState = ({ 'aria-pressed': isPressed }: State): State =>
  isPressed === undefined ? {} : { 'aria-selected': isPressed === true };
