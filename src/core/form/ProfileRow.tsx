import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type ProfileRowProps = {
  label: string;
  value?: string;
  placeholder?: string;
  required?: boolean;
  /** Has no line below it. */
  last?: boolean;
  /** Without this it can only be read. */
  onPress?: () => void;
  /** A control in place of the value. */
  children?: ReactNode;
};

/** One fact of somebody's card. */
export function ProfileRow({
  label,
  value,
  placeholder,
  required,
  last,
  onPress,
  children,
}: ProfileRowProps) {
  const { palette, t } = useSettings();
  const words = value || (placeholder ?? t('请选择'));
  const content = (
    <>
      <Text size="body" weight="600" style={styles.label}>
        {label}
        {required && <Text tone="danger"> ﹡</Text>}
      </Text>
      {children ?? (
        <Text size="body" tone={value ? 'text' : 'dim'} style={styles.value}>
          {words}
        </Text>
      )}
      {onPress && <Icon name="chevron-forward" size={15} tone="dim" />}
    </>
  );
  const style = [
    styles.row,
    !!children && styles.wraps,
    !last && [styles.ruled, { borderColor: palette.border }],
  ];
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touch aria-label={`${label} ${words}`} onPress={onPress} style={style}>
      {content}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  wraps: { flexWrap: 'wrap', alignContent: 'center' },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth },
  label: { flexShrink: 1 },
  value: { flex: 1, minWidth: '42%', textAlign: 'right' },
});
