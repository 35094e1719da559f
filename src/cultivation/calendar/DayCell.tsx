import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

import { planMarkState, type CultivationMonthDay } from '../cultivationDay';

import { PlanDayMark } from './PlanDayMark';

type DayCellProps = {
  date: string;
  /** The day's name in the other calendar. */
  label: string;
  record?: CultivationMonthDay;
  isSelected: boolean;
  isToday: boolean;
  /** A neighbouring month's. */
  isFaint?: boolean;
  height?: number;
  markSize: 'sm' | 'md';
  onPress: () => void;
  children?: ReactNode;
};

/** One day to press: its number, its other name, and how far the plan has come. */
export function DayCell({
  date,
  label,
  record,
  isSelected,
  isToday,
  isFaint = false,
  height,
  markSize,
  onPress,
  children,
}: DayCellProps) {
  const { t, isLargeType } = useSettings();
  const state = planMarkState(record);
  const done = state.hasPlan && `${t('计划任务')} ${state.done}/${state.total}`;
  return (
    <Touch
      aria-label={[date, label, isToday && t('今天'), done].filter(Boolean).join(' ')}
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.cell, { height }]}
    >
      <View style={[styles.face, height !== undefined && styles.inGrid]}>
        {isSelected && (
          <View style={styles.seal}>
            <AccentFill />
          </View>
        )}
        <Text
          size="heading"
          weight={isSelected || isToday ? '700' : '500'}
          tone={isToday ? 'primary' : 'text'}
          style={[styles.number, isFaint && styles.faint, isSelected && styles.white]}
        >
          {Number(date.slice(8))}
        </Text>
        <Text
          size="mark"
          tone="sub"
          numberOfLines={1}
          style={[
            styles.label,
            isLargeType && styles.close,
            isFaint && styles.faint,
            isSelected && styles.white,
          ]}
        >
          {label}
        </Text>
        {!isFaint && <PlanDayMark state={state} size={markSize} />}
      </View>
      {children}
    </Touch>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, minWidth: 0, alignItems: 'center', paddingVertical: 2 },
  face: { width: 44, maxWidth: '100%', height: 46, alignItems: 'center', justifyContent: 'center' },
  inGrid: { height: 40 },
  seal: { ...StyleSheet.absoluteFill, borderRadius: 14, overflow: 'hidden' },
  number: { lineHeight: 24 },
  // The name of a festival is wider than its seal.
  label: { lineHeight: 16, marginHorizontal: -5, maxWidth: '122%', textAlign: 'center' },
  // In the largest type such a name would not fit its day.
  close: { fontSize: TYPE.detail },
  faint: { opacity: 0.35 },
  white: { color: WHITE, opacity: 1 },
});
