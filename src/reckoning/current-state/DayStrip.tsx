import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { Text, useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { accentFillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';
import { lunarLabel } from '@/cultivation/calendar/dayLabels';
import { shortWeekday } from '@/cultivation/calendar/weeks';
import { dayInFigures, monthInFigures } from '@/i18n/dayInFigures';
import { isZhLang } from '@/i18n/languageGroups';

import { daySubLabel } from './dayLabels';

const WEEKDAYS = [...'日一二三四五六'];

type DayStripProps = { days: readonly Date[]; chosen: Date; onChoose: (day: Date) => void };

/** The days around today, each with what it is known for. */
export function DayStrip({ days, chosen, onChoose }: DayStripProps) {
  const { t, palette, resolvedLanguage } = useSettings();
  const isChinese = isZhLang(resolvedLanguage);
  const [, accent] = accentFillOf(palette.primary);
  // Seven names of three characters have to stand beside each other, however large the type.
  const labelSize = Math.min(TYPE.note, useTypeSize()('mark'));
  return (
    <Plaque style={styles.card}>
      <View role="radiogroup" aria-label={t('日期')} style={styles.row}>
        {days.map((day) => {
          const isChosen = fmtDate(day) === fmtDate(chosen);
          const weekday = isChinese
            ? WEEKDAYS[day.getDay()]
            : shortWeekday(WEEKDAYS[day.getDay()], resolvedLanguage);
          const label = isChinese ? daySubLabel(day) : lunarLabel(fmtDate(day), resolvedLanguage, t);
          return (
            <Touch
              key={fmtDate(day)}
              role="radio"
              aria-checked={isChosen}
              aria-label={`${weekday} ${dayInFigures(day)} ${label}`}
              onPress={() => onChoose(day)}
              style={styles.day}
            >
              <Text size="note" tone="sub">
                {weekday}
              </Text>
              <View style={[styles.circle, isChosen && { backgroundColor: accent }]}>
                <Text size="heading" weight={isChosen ? '700' : '500'} style={isChosen && styles.chosen}>
                  {day.getDate()}
                </Text>
              </View>
              <Text
                tone={isChosen ? 'primaryDeep' : 'sub'}
                numberOfLines={1}
                style={[styles.label, { fontSize: labelSize }]}
              >
                {label}
              </Text>
            </Touch>
          );
        })}
      </View>
      <Text size="mark" tone="sub" style={styles.month}>
        {monthInFigures(chosen)}
      </Text>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 6, paddingVertical: 12, gap: 4 },
  row: { flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', gap: 2 },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  chosen: { color: WHITE },
  label: { textAlign: 'center', maxWidth: '100%', lineHeight: 18 },
  month: { textAlign: 'center' },
});
