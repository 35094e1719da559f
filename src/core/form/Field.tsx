import type { ComponentProps } from 'react';

import { Labelled } from './Labelled';
import { TextBox } from './TextBox';

export type FieldProps = ComponentProps<typeof TextBox> & Omit<ComponentProps<typeof Labelled>, 'children'>;

/** A text that is asked for by name. */
export const Field = ({ label, aside, required, hint, error, ...box }: FieldProps) => (
  <Labelled {...{ label, aside, required, hint, error }}>
    <TextBox {...box} isWrong={!!error} />
  </Labelled>
);
