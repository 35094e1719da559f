/*
 * Holds the building blocks from which the archive's cards are put together: a card that may lead
 * somewhere, rows of label and value, lists of lines, columns of numbers and a closing hint.
 * Whether something can be tapped is decided by whether a handler was passed, so callers hand on
 * an undefined one instead of choosing a component. Several parts use their text as the React key,
 * so texts within one list have to differ.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch, type TouchProps } from '@/core/screen/Touch';

import { useArchiveOwner } from '../sections/whose';

import { ArchiveCard, ArchiveSectionTitle } from './ArchiveCard';

/**
 * Without onOpen the card is a plain View, and links inside extra or children work on their own.
 */
type DoorCardProps = {
  icon: IconName;
  title: string;
  /** At the end of the title's line. */
  extra?: ReactNode;
  /** Where a tap anywhere on it leads. */
  onOpen?: () => void;
  children?: ReactNode;
};

/**
 * The wrapper lies outside ArchiveCard, so the panel's padding and its title line belong to the
 * area that takes the tap.
 */
export function DoorCard({ icon, title, extra, onOpen, children }: DoorCardProps) {
  return (
    <MayOpen onPress={onOpen}>
      <ArchiveCard>
        <ArchiveSectionTitle icon={icon} title={title} extra={extra} />
        <View style={styles.body}>{children}</View>
      </ArchiveCard>
    </MayOpen>
  );
}

/** A button where there is somewhere to go, else as plain as what stands around it. */
export const MayOpen = ({ onPress, ...rest }: TouchProps) =>
  onPress ? <Touch onPress={onPress} {...rest} /> : <View {...(rest as ViewProps)} />;

/** With less room than this a value stands below its label. */
const LEAST_VALUE = 80;

/**
 * The texts are drawn as they come, so the caller translates them and adds units.
 */
type InfoRowProps = { label: string; value: string; color?: string };

/**
 * The value's basis passes through fs, so the room it asks for follows the font setting. If fs
 * gives 80, a label 64 wide needs 64 + 12 + 80 = 156 for both to share a line; in a narrower row
 * the value wraps below and grows to the full width, still aligned to the right.
 */
export function InfoRow({ label, value, color }: InfoRowProps) {
  const { fs } = useSettings();
  return (
    <View style={styles.row}>
      <Text size="detail" tone="sub" style={styles.label}>
        {label}
      </Text>
      <Text size="body" weight="500" color={color} style={[styles.value, { flexBasis: fs(LEAST_VALUE) }]}>
        {value}
      </Text>
    </View>
  );
}

/** What the card's facts mean, a line each. */
export function ReadingBox({ title, lines }: { title?: string; lines: readonly string[] }) {
  // Title and lines are not passed through t here, unlike those of DotLines, so they must arrive
  // translated.
  const { palette } = useSettings();
  return (
    <View style={[styles.reading, { backgroundColor: palette.primaryLight }]}>
      {title && (
        <Text size="detail" weight="700" tone="primaryDeep">
          {title}
        </Text>
      )}
      {lines.map((line) => (
        <Text key={line} size="detail">
          {`· ${line}`}
        </Text>
      ))}
    </View>
  );
}

/**
 * Takes untranslated lines and translates them itself; the raw line is the key. The rows come back
 * without a wrapper, so the space between them is the parent's gap, such as the 10 of DoorCard's
 * body.
 */
export function DotLines({ lines }: { lines: readonly string[] }) {
  const { palette, t } = useSettings();
  return lines.map((line) => (
    <View key={line} style={styles.dotLine}>
      <View style={[styles.dot, { backgroundColor: palette.primary }]} />
      <Text size="detail" style={styles.fill}>
        {t(line)}
      </Text>
    </View>
  ));
}

/**
 * The label doubles as the key within Figures, so two figures of one group need different labels.
 */
export type Figure = { label: string; value: string };

/** Some numbers side by side. */
export const Figures = ({ items }: { items: readonly Figure[] }) => {
  // The columns share the width equally however large the font is, so above a scale of 1.3 the
  // numbers change to another text size. At exactly 1.3 they keep the heading size.
  const isLarge = useSettings().fontScale > 1.3;
  return (
    <View style={styles.figures}>
      {items.map(({ label, value }) => (
        <View key={label} style={styles.figure}>
          <Text size="note" tone="sub" style={styles.centred}>
            {label}
          </Text>
          <Text size={isLarge ? 'reading' : 'heading'} weight="700" style={styles.centred}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
};

/** Says what a tap on the card is good for: on the user's own cards alone. */
export function CardFoot({ text }: { text: string }) {
  // The owner comes from the surrounding archive and not from a prop, so a card can place its foot
  // without asking whose archive is open.
  const { isSelf } = useArchiveOwner();
  if (!isSelf) return null;
  return (
    <View style={styles.foot}>
      <Text size="note" tone="primaryDeep" style={styles.centred}>
        {text}
      </Text>
      <Icon name="chevron-forward" size={12} tone="primaryDeep" />
    </View>
  );
}

/**
 * The flexShrink in centred lets long words wrap inside a row, so in CardFoot the text gives way
 * and the arrow stays in view.
 */
const styles = StyleSheet.create({
  body: { gap: 10 },
  fill: { flex: 1 },
  centred: { textAlign: 'center', flexShrink: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  label: { minWidth: 64 },
  value: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  reading: { gap: 4, padding: 12, borderRadius: 14 },
  dotLine: { flexDirection: 'row', gap: 9 },
  dot: { width: 5, height: 5, borderRadius: 3, marginTop: 8 },
  figures: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
});
