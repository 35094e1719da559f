import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useElementTint } from '@/core/theme/elementTints';
import { REACH } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';

import { Icon, type IconName } from '../Icon';
import { Text } from '../Text';
import { Touch } from '../Touch';

type TintedBadgeProps = { element?: string; size?: 'md' | 'sm'; isSolid?: boolean; children: string };

/** A few characters in the colours of an element. */
export function TintedBadge({ element, size = 'sm', isSolid, children }: TintedBadgeProps) {
  const tint = useElementTint()(element);
  return (
    <View style={[styles.badge, { backgroundColor: isSolid ? tint.ground : tint.light }]}>
      <Text
        size={size === 'md' ? 'detail' : 'mark'}
        weight="600"
        color={tint.strong}
        style={isSolid && { color: tint.ink }}
      >
        {children}
      </Text>
    </View>
  );
}

export function ElementBadge({ element, size }: { element: string; size?: 'md' | 'sm' }) {
  const { t } = useSettings();
  return (
    <TintedBadge element={element} size={size}>
      {tpl(t, '{el}行', { el: t(element) })}
    </TintedBadge>
  );
}

type TintedChipProps = {
  label: string;
  /** Stands below it. */
  note?: string;
  icon?: IconName;
  element?: string;
  isChosen: boolean;
  /** One of several that may be chosen together. */
  several?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/** Something to choose that belongs to an element. */
export function TintedChip({
  label,
  note,
  icon,
  element,
  isChosen,
  several,
  onPress,
  children,
}: TintedChipProps) {
  const { palette, t } = useSettings();
  const tint = useElementTint()(element);
  return (
    <Touch
      role={several ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      aria-label={note ? `${label}${t('，')}${note}` : label}
      onPress={onPress}
      style={styles.surface}
    >
      <View
        style={[
          styles.chip,
          { borderColor: palette.border, backgroundColor: palette.card },
          isChosen && { borderColor: tint.strong, backgroundColor: tint.light },
        ]}
      >
        {icon && <Icon name={icon} size={18} color={isChosen ? tint.strong : palette.dim} />}
        <View style={styles.words}>
          <Text size="detail" weight={isChosen ? '700' : '500'} color={isChosen ? tint.strong : palette.text}>
            {label}
          </Text>
          {!!note && (
            <Text size="mark" tone="sub">
              {note}
            </Text>
          )}
        </View>
        {children}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 9 * REACH,
    paddingVertical: 2 * REACH,
    borderRadius: 10 * REACH,
  },
  surface: { minHeight: 44 * REACH, justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36 * REACH,
    paddingVertical: 6 * REACH,
    paddingHorizontal: 12 * REACH,
    borderRadius: 14 * REACH,
    borderWidth: 1,
  },
  words: { flexShrink: 1 },
});
