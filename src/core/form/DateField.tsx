import { useState } from 'react';

import { DateSheet } from './DateSheet';
import { PickField, type PickFieldProps } from './PickField';

type DateFieldProps = Omit<PickFieldProps, 'icon' | 'onPress'> & {
  /** Such as "2026-03-08"; empty while no day was chosen. */
  value: string;
  years?: readonly [first: number, last: number];
  onChange: (date: string) => void;
};

/** A day. */
export function DateField({ years, onChange, ...field }: DateFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickField {...field} icon="calendar-outline" onPress={() => setIsOpen(true)} />
      <DateSheet
        open={isOpen}
        title={field.label}
        // A day that stands as an example is where the wheels begin.
        date={field.value || (field.placeholder ?? '')}
        years={years}
        onClose={() => setIsOpen(false)}
        onChoose={(date) => {
          setIsOpen(false);
          onChange(date);
        }}
      />
    </>
  );
}
