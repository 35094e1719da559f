import { Field, type FieldProps } from './Field';
import { plainNumber } from './plainNumber';

/** A number as people write it where they live; `onChangeText` gets it with plain digits and a point. */
export const NumberField = ({ onChangeText, ...field }: FieldProps) => (
  <Field inputMode="decimal" {...field} onChangeText={(text) => onChangeText?.(plainNumber(text))} />
);
