import { useRef, useState, type ReactNode } from 'react';
import { Animated, Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { prefersStillness } from '@/core/screen/motion/motion';
import { HeaderRow } from '@/core/screen/PageHeader';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE } from '@/core/theme/tokens';
import { isZhLang } from '@/i18n/languageGroups';

import type { CultivationSettings } from '../cultivationSettings';

import { dragOffsetOf, levelAfterDrag, nextLevel, type CalendarLevel } from './calendarLevel';
import { GradientTitle } from './GradientTitle';
import { altCalendarLine } from './otherCalendars';
import { useDrag } from './useDrag';
import { shortWeekday, weekdayLabels } from './weeks';

const BEGINS_AT = 6;
const RETURN_MS = 180;
const RESIZE_MS = 200;
const STRIP_H = 54;

type CalendarHeaderProps = {
  level: CalendarLevel;
  onLevel: (level: CalendarLevel) => void;
  /** Year and month as they stand in the middle of the title's row. */
  caption: string;
  onCaption: () => void;
  onMenu: () => void;
  date: string;
  settings: CultivationSettings;
  /** The week, or the month. */
  children: ReactNode;
  legend: ReactNode;
};

/** The calendar above the day. Drawn down it shows more, drawn up less. */
export function CalendarHeader({
  level,
  onLevel,
  caption,
  onCaption,
  onMenu,
  date,
  settings,
  children,
  legend,
}: CalendarHeaderProps) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { height } = useWindowDimensions();
  const [drag] = useState(() => new Animated.Value(0));
  const handlers = useDrag(
    {
      begins: ({ dx, dy }) => Math.abs(dy) > BEGINS_AT && Math.abs(dy) > 1.3 * Math.abs(dx),
      follow: ({ dy }) => drag.setValue(dragOffsetOf(dy, Dimensions.get('window').height)),
    },
    ({ dy, vy }) => {
      Animated.timing(drag, {
        toValue: 0,
        duration: prefersStillness() ? 0 : RETURN_MS,
        useNativeDriver: false,
      }).start();
      if (dy) onLevel(levelAfterDrag(level, { dy, vy, windowHeight: height }));
    },
  );
  const folded = drag.interpolate({
    inputRange: [-80, 0],
    outputRange: [level === 0 ? -46 : -78, 0],
    extrapolate: 'clamp',
  });
  const room = drag.interpolate({
    inputRange: [0, height / 2],
    outputRange: [0, height / 2],
    extrapolate: 'clamp',
  });
  const body = useBodyHeight();
  return (
    <>
      <View style={styles.header} {...handlers}>
        <TitleRow caption={caption} onCaption={onCaption} onMenu={onMenu} />
        <WeekdayRow settings={settings} hasNumbers={level === 1 && settings.showWeekNumber} />
        <Animated.View style={[styles.body, { height: Animated.add(body.height, folded) }]}>
          <View onLayout={({ nativeEvent }) => body.follow(nativeEvent.layout.height)}>{children}</View>
        </Animated.View>
        {legend}
        {settings.altCalendar !== 'chinese' && (
          <Text size="note" tone="sub" style={styles.centred}>
            {altCalendarLine(date, settings.altCalendar, { language: resolvedLanguage, t })}
          </Text>
        )}
        <Touch
          aria-label={level === 0 ? t('展开月历') : t('展开全屏月历')}
          hitSlop={8}
          onPress={() => onLevel(nextLevel(level))}
          style={styles.handle}
        >
          <View style={[styles.pill, { backgroundColor: palette.dim }]} />
        </Touch>
      </View>
      <Animated.View style={{ height: room }} />
    </>
  );
}

type TitleRowProps = { caption: string; onCaption?: () => void; onMenu: () => void };

export function TitleRow({ caption, onCaption, onMenu }: TitleRowProps) {
  const { t } = useSettings();
  return (
    <HeaderRow
      before={<GradientTitle text={t('修炼')} />}
      after={
        <View style={styles.plus}>
          <IconButton icon="add" label={t('更多')} onPress={onMenu} />
        </View>
      }
    >
      <Touch
        aria-label={`${caption} ${t('日期跳转')}`}
        onPress={onCaption}
        style={[styles.caption, !onCaption && styles.still]}
      >
        <Text size="heading" weight="600">
          {caption}
        </Text>
        {onCaption && <Icon name="caret-down" size={11} tone="dim" />}
      </Touch>
    </HeaderRow>
  );
}

type WeekdayRowProps = { settings: CultivationSettings; hasNumbers: boolean };

export function WeekdayRow({ settings, hasNumbers }: WeekdayRowProps) {
  const { resolvedLanguage } = useSettings();
  return (
    <View aria-hidden style={styles.weekdays}>
      {hasNumbers && <View style={styles.number} />}
      {weekdayLabels(settings.weekStart).map((label) => (
        <Text key={label} size="note" tone="sub" style={styles.weekday}>
          {isZhLang(resolvedLanguage) ? label : shortWeekday(label, resolvedLanguage)}
        </Text>
      ))}
    </View>
  );
}

/** The height of the week or the month, gliding from one to the other. */
function useBodyHeight() {
  const [height] = useState(() => new Animated.Value(STRIP_H));
  const known = useRef(STRIP_H);
  const follow = (next: number) => {
    if (Math.abs(next - known.current) <= 1) return;
    known.current = next;
    Animated.timing(height, {
      toValue: next,
      duration: prefersStillness() ? 0 : RESIZE_MS,
      useNativeDriver: false,
    }).start();
  };
  return { height, follow };
}

const styles = StyleSheet.create({
  header: { width: '100%', userSelect: 'none' },
  plus: { borderRadius: 18, borderWidth: 1, borderColor: GOLD_LINE },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44, marginVertical: -5 },
  still: { pointerEvents: 'none' },
  weekdays: { flexDirection: 'row', height: 22 },
  weekday: { flex: 1, textAlign: 'center' },
  number: { width: 22 },
  body: { overflow: 'hidden' },
  centred: { textAlign: 'center' },
  handle: { alignSelf: 'center', width: 96, height: 28, alignItems: 'center', justifyContent: 'center' },
  pill: { width: 38, height: 4, borderRadius: 2, opacity: 0.6 },
});
