import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

const HAS = [true, false] as const;

type ToggleBtnProps = { label: string; value?: boolean; onValueChange: (value: boolean) => void };

/** Whether there is something to tell at all; neither is chosen until somebody has said so. */
export function ToggleBtn({ label, value, onValueChange }: ToggleBtnProps) {
  const { t } = useSettings();
  return (
    <Choices
      label={label}
      options={HAS}
      nameOf={(has) => t(has ? '有' : '无')}
      isChosen={(has) => has === value}
      onChoose={onValueChange}
    />
  );
}

type HistorySectionProps = {
  title: string;
  value?: boolean;
  onValueChange: (value: boolean) => void;
  /** Shown while there is something to tell. */
  children: ReactNode;
};

export function HistorySection({ title, value, onValueChange, children }: HistorySectionProps) {
  const { palette } = useSettings();
  return (
    <Pane>
      <View style={styles.head}>
        <View style={[styles.accent, { backgroundColor: palette.primary }]} />
        <Text role="heading" size="heading" weight="700" style={styles.fill}>
          {title}
        </Text>
        <ToggleBtn label={title} value={value} onValueChange={onValueChange} />
      </View>
      {value && children}
    </Pane>
  );
}

/** What the lists offer, and a way to what they lack. */
export function OfferedHead({
  title,
  addLabel,
  onAdd,
}: {
  title: string;
  addLabel: string;
  onAdd: () => void;
}) {
  return (
    <View style={styles.offered}>
      <Text size="body" weight="600" tone="sub">
        {title}
      </Text>
      <TextLink size="detail" label={`+ ${addLabel}`} onPress={onAdd} />
    </View>
  );
}

type ChipGridProps = {
  label: string;
  options: readonly string[];
  selected: readonly string[];
  onToggle: (option: string) => void;
};

export function ChipGrid({ label, options, selected, onToggle }: ChipGridProps) {
  const { t } = useSettings();
  return (
    <Choices
      several
      label={label}
      options={options}
      nameOf={t}
      isChosen={(option) => selected.includes(option)}
      onChoose={onToggle}
    />
  );
}

type EntryCardProps = { title: string; onDelete: () => void; children: ReactNode };

/** Something that the user writes down themselves. */
export function EntryCard({ title, onDelete, children }: EntryCardProps) {
  const { palette, t } = useSettings();
  return (
    <View style={[styles.entry, { backgroundColor: palette.bg, borderColor: palette.border }]}>
      <View style={styles.head}>
        <Text size="body" weight="700" style={styles.fill}>
          {title}
        </Text>
        <IconButton icon="trash-outline" tone="danger" label={`${t('删除')} ${title}`} onPress={onDelete} />
      </View>
      {children}
    </View>
  );
}

type SelectRowProps = {
  label: string;
  value: string;
  placeholder: string;
  onSelect: () => void;
  required?: boolean;
};

/** A press goes on to the next choice. */
export function SelectRow({ label, value, placeholder, onSelect, required = false }: SelectRowProps) {
  const { palette, t } = useSettings();
  const words = t(value || placeholder);
  return (
    <Touch
      aria-label={`${label} ${words}`}
      onPress={onSelect}
      style={[styles.row, { borderColor: palette.border }]}
    >
      <Text size="body" weight="600" style={styles.shrinks}>
        {label}
        {required && <Text tone="danger"> *</Text>}
      </Text>
      <Text size="body" tone={value ? 'text' : 'dim'} style={[styles.fill, styles.value]}>
        {words}
      </Text>
      <Icon name="chevron-forward" size={15} tone="dim" />
    </Touch>
  );
}

const YES_NO: readonly string[] = zh(['是', '否']);

type YesNoRadioProps = {
  label: string;
  value: string;
  onChange: (value: string) => void;
  required?: boolean;
};

export function YesNoRadio({ label, value, onChange, required }: YesNoRadioProps) {
  const { palette, t } = useSettings();
  return (
    <View style={[styles.row, { borderColor: palette.border }]}>
      <Text size="body" weight="600" style={styles.fill}>
        {label}
        {required && <Text tone="danger"> *</Text>}
      </Text>
      <Choices
        label={label}
        options={YES_NO}
        nameOf={t}
        isChosen={(one) => one === value}
        onChoose={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  accent: { width: 4, height: 16, borderRadius: 2 },
  fill: { flex: 1 },
  offered: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  entry: { gap: 12, padding: 14, borderRadius: 16, borderWidth: 1 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  value: { minWidth: '42%', textAlign: 'right' },
  shrinks: { flexShrink: 1 },
});
