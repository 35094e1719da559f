import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';

import type { Option } from './options';

type OptionChipsProps<Key extends string> = {
  /** What is chosen, to screen readers. */
  label: string;
  options: readonly Option<Key>[];
  value: Key;
  onChange: (key: Key) => void;
};

/** One of a few short words. */
export function OptionChips<Key extends string>({ label, options, value, onChange }: OptionChipsProps<Key>) {
  const { t } = useSettings();
  return (
    <Choices
      label={label}
      options={options}
      nameOf={(option) => t(option.label)}
      isChosen={({ key }) => key === value}
      onChoose={({ key }) => onChange(key)}
    />
  );
}
