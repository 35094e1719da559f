type State = {
  'aria-pressed'?: boolean | 'mixed';
  'aria-selected'?: boolean;
  'aria-current'?: boolean;
};

/** Phones know neither a pressed button nor a current one: there it is a selected one. */
export const pressedState = (state: State): State => {
  const isOn = state['aria-pressed'] ?? state['aria-current'];
  return isOn === undefined ? {} : { 'aria-selected': isOn === true };
};
