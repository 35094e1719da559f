import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BIRTH_TIME_ZONES,
  birthTimeText,
  dayCountOf,
  FIRST_YEAR,
  getLunarMonths,
  HOURS,
  LUNAR_DAY_LABELS,
  parseBirthValue,
  SIXTY,
  switchCal,
  turned,
  YEARS,
  type BirthTimeText,
} from '@/almanac/birthSelection';
import { CALENDAR_LABEL, type Calendar } from '@/almanac/lunarDates';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { Touch } from '@/core/screen/Touch';
import { TYPE } from '@/core/theme/type';
import { isZhLang } from '@/i18n/languageGroups';
import { hourInWheel } from '@/i18n/timeOfDay';

import { lunarMonthIn, zoneIn } from './birthWords';
import { ConfirmRow } from './ConfirmRow';
import { Segments } from './Segments';
import { TimezoneWheelModal } from './TimezoneWheelModal';
import { WHEEL_ITEM_H, WheelColumn } from './Wheel';
import { wheelBand } from './wheelBand';

type BirthChoice = {
  initialValue: string | null;
  onCancel: () => void;
  onConfirm: (text: BirthTimeText) => void;
};

/** Asks for a moment of birth, in either calendar. Each time it opens it begins with what is kept. */
export function BirthTimePicker({ visible, ...choice }: BirthChoice & { visible: boolean }) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={visible} title={t('出生时间')} onClose={choice.onCancel} hasFoot>
      <BirthWheels {...choice} />
    </Sheet>
  );
}

const CALENDARS = Object.keys(CALENDAR_LABEL) as Calendar[];
const MONTHS = HOURS.slice(1, 13);
const DAYS = SIXTY.slice(1, 32);

function BirthWheels({ initialValue, onCancel, onConfirm }: BirthChoice) {
  const { palette, t, resolvedLanguage } = useSettings();
  const [shown, setShown] = useState(() => parseBirthValue(initialValue));
  const [isZoneOpen, setIsZoneOpen] = useState(false);
  const { cal, yearI, tzI } = shown;

  const months = useMemo(() => (cal === 'lunar' ? getLunarMonths(FIRST_YEAR + yearI) : []), [cal, yearI]);
  const dayCount = dayCountOf(shown, months);
  const monthNames = useMemo(
    () => (cal === 'lunar' ? months.map((month) => lunarMonthIn(month, resolvedLanguage)) : MONTHS),
    [cal, months, resolvedLanguage],
  );
  const dayNames = useMemo(
    () => (cal === 'lunar' && isZhLang(resolvedLanguage) ? LUNAR_DAY_LABELS : DAYS).slice(0, dayCount),
    [cal, dayCount, resolvedLanguage],
  );
  const zone = zoneIn(BIRTH_TIME_ZONES[tzI], 'short', resolvedLanguage);
  const handleConfirm = () => onConfirm(birthTimeText(shown));

  const columns = [
    { name: '年', field: 'yearI', data: YEARS, flex: 1.5 },
    { name: '月', field: 'monthI', data: monthNames, flex: 1.3 },
    { name: '日', field: 'dayI', data: dayNames, flex: 1.2 },
    { name: '时', field: 'hourI', data: HOURS.map(hourInWheel), flex: 1.2 },
    { name: '分', field: 'minuteI', data: SIXTY, flex: 1 },
    { name: '秒', field: 'secondI', data: SIXTY, flex: 1 },
  ] as const;
  return (
    <>
      <SheetContent>
        <View style={styles.head}>
          <View style={styles.calendars}>
            <Segments
              label={t('历法')}
              options={CALENDARS}
              nameOf={(one) => t(CALENDAR_LABEL[one])}
              isChosen={(one) => one === cal}
              onChoose={(one) => setShown(switchCal(shown, one))}
            />
          </View>
          <Touch
            aria-label={`${t('出生地时区')} ${zone}`}
            onPress={() => setIsZoneOpen(true)}
            style={[styles.zone, { backgroundColor: palette.primaryLight }]}
          >
            <Text size="body" weight="600" tone="primaryDeep">
              {zone}
            </Text>
            <Icon name="chevron-down" size={14} tone="primaryDeep" />
          </Touch>
        </View>
        <View style={[styles.wheels, LEFT_TO_RIGHT]}>
          <View style={[wheelBand.band, styles.band]} />
          {columns.map(({ name, field, data, flex }) => (
            <View
              key={field}
              style={[{ flex }, field === 'hourI' && [styles.parted, { borderColor: palette.border }]]}
            >
              <Text size="detail" tone="sub" aria-hidden style={styles.name}>
                {t(name)}
              </Text>
              <WheelColumn
                label={t(name)}
                data={data}
                index={shown[field]}
                onChange={(index) => setShown((now) => turned(now, { [field]: index }))}
                flex={0}
                fontSize={TYPE.heading}
              />
            </View>
          ))}
        </View>
        <Text size="note" tone="sub" style={styles.hint}>
          {t('若时辰不详，请选择12：00暂作参考，若分秒不详，请选择--空符号')}
        </Text>
        <TimezoneWheelModal
          visible={isZoneOpen}
          initialIndex={tzI}
          onCancel={() => setIsZoneOpen(false)}
          onConfirm={(index) => {
            setShown((now) => ({ ...now, tzI: index }));
            setIsZoneOpen(false);
          }}
        />
      </SheetContent>
      <SheetFoot>
        <ConfirmRow onCancel={onCancel} onConfirm={handleConfirm} />
      </SheetFoot>
    </>
  );
}

const NAME_H = 24;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  calendars: { flex: 1, maxWidth: 220 },
  zone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  wheels: { flexDirection: 'row' },
  band: { top: NAME_H + WHEEL_ITEM_H },
  parted: { borderLeftWidth: StyleSheet.hairlineWidth },
  name: { height: NAME_H, textAlign: 'center' },
  hint: { textAlign: 'center' },
});
