import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PURPLE_ST } from '@/core/theme/palettes';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { useRoomForWords, WORDS_ROW } from './text/useRoomForWords';
import { Touch } from './Touch';

/** The purple palette as it stands, for what follows neither theme nor skin. */
export const ST = PURPLE_ST;

export const useST = () => useSettings().palette;

/** Rows that belong together, under a caption. */
export function Group({ title, children }: { title: string; children: ReactNode }) {
  const palette = useST();
  return (
    <View style={styles.group}>
      <Text role="heading" size="note" weight="600" tone="sub" style={styles.caption}>
        {title}
      </Text>
      <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
        {children}
      </View>
    </View>
  );
}

type RowProps = {
  icon: IconName;
  /** A six-digit "#" colour. */
  iconColor?: string;
  label: string;
  desc?: string;
  value?: string;
  danger?: boolean;
  /** The group's last row has no line below it. */
  last?: boolean;
  onPress?: () => void;
  /** A control or a mark in place of value and chevron. */
  right?: ReactNode;
};

export function Row({ icon, iconColor, label, desc, value, danger, last, onPress, right }: RowProps) {
  const { palette, isLargeType } = useSettings();
  const words = useRoomForWords();
  const color = danger ? palette.danger : (iconColor ?? palette.primary);
  /** Beside large type there is no room for it: it stands below. */
  const valueText = !!value && !right && (
    <Text
      size="detail"
      weight={isLargeType ? '600' : '400'}
      tone="sub"
      numberOfLines={1}
      style={!isLargeType && styles.value}
    >
      {value}
    </Text>
  );
  const content = (
    <>
      <View style={[styles.tile, { backgroundColor: `${color}14` }]}>
        <Icon name={icon} size={17} color={color} />
      </View>
      <View style={[styles.words, !!right && words]}>
        <Text weight="600" tone={danger ? 'danger' : 'text'}>
          {label}
        </Text>
        {!!desc && (
          <Text size="note" tone="sub">
            {desc}
          </Text>
        )}
        {isLargeType && valueText}
      </View>
      {right ?? (
        <>
          {!isLargeType && valueText}
          {onPress && <Icon name="chevron-forward" size={15} tone="dim" />}
        </>
      )}
    </>
  );
  const style = [
    styles.row,
    !!right && WORDS_ROW,
    !last && { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.border },
  ];
  return onPress ? (
    <Touch onPress={onPress} style={style}>
      {content}
    </Touch>
  ) : (
    <View style={style}>{content}</View>
  );
}

const column = { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  group: { ...column, marginTop: 18, paddingHorizontal: 16 },
  caption: { letterSpacing: 0.5, marginBottom: 8, marginHorizontal: 4 },
  card: { borderRadius: 16, borderWidth: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 13 },
  tile: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  value: { maxWidth: 120 },
});
