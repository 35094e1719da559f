import { asTypedThere } from '@/i18n/dayInFigures';

import { Field, type FieldProps } from './Field';
import { plainNumber } from './plainNumber';

/** A number as people write it where they live; `onChangeText` gets it with plain digits and a point. */
export const NumberField = ({ onChangeText, value, placeholder, ...field }: FieldProps) => (
  <Field
    inputMode="decimal"
    {...field}
    value={value && asTypedThere(value)}
    placeholder={placeholder && asTypedThere(placeholder)}
    onChangeText={(text) => onChangeText?.(plainNumber(text))}
  />
);
