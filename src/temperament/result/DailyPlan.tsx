import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { inReadersClock } from '@/i18n/timeOfDay';

import type { WellnessPlanCategory, WellnessPlanItem } from '../wellness/elementWellness';

import { Inset, Tile } from './ResultPanel';
import type { TemperamentResult } from './temperamentApi';
import { useCalendarItems, type CalendarItems } from './useCalendarItems';

type Category = WellnessPlanCategory;
type Opened = { category: Category; item: WellnessPlanItem };

type DailyPlanProps = { result: TemperamentResult; plan: readonly Category[]; isOpen: boolean };

/** The practices of an element's day by category; each can be put into the calendar. */
export function DailyPlan({ result, plan, isOpen }: DailyPlanProps) {
  const calendar = useCalendarItems(result);
  const [openKeys, setOpenKeys] = useState<readonly Category['key'][]>(['diet']);
  const [shown, setShown] = useState<Opened>();
  const toggleCat = (key: Category['key']) =>
    setOpenKeys(openKeys.includes(key) ? openKeys.filter((one) => one !== key) : [...openKeys, key]);
  return (
    <>
      {isOpen &&
        plan.map((category) => (
          <CategoryCard
            key={category.key}
            category={category}
            calendar={calendar}
            isOpen={openKeys.includes(category.key)}
            onToggle={() => toggleCat(category.key)}
            onShow={(item) => setShown({ category, item })}
          />
        ))}
      <PracticeSheet shown={shown} calendar={calendar} onClose={() => setShown(undefined)} />
    </>
  );
}

type CategoryCardProps = {
  category: Category;
  calendar: CalendarItems;
  isOpen: boolean;
  onToggle: () => void;
  onShow: (item: WellnessPlanItem) => void;
};

function CategoryCard({ category, calendar, isOpen, onToggle, onShow }: CategoryCardProps) {
  const { t, palette } = useSettings();
  const { icon, title, items } = category;
  const effects = [...new Set(items.map(({ effectLabel }) => t(effectLabel)))].slice(0, 3);
  return (
    <Inset style={styles.card}>
      <Touch aria-expanded={isOpen} onPress={onToggle} style={styles.head}>
        <Tile icon={icon} />
        <View style={styles.grow}>
          <Text weight="700">{t(title)}</Text>
          <Text size="detail" tone="sub">
            {`${items.length} ${t('项')} · ${effects.join(' / ')}`}
          </Text>
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} tone="dim" />
      </Touch>
      {isOpen &&
        items.map((item) => (
          <View key={item.name} style={[styles.item, { borderTopColor: palette.border }]}>
            <Touch onPress={() => onShow(item)} style={styles.practice}>
              <Text weight="600">{t(item.name)}</Text>
              <Text size="detail" tone="sub" numberOfLines={1}>
                {t(item.brief)}
              </Text>
              <Moment item={item} />
            </Touch>
            <AddButton {...{ category, item, calendar }} />
          </View>
        ))}
    </Inset>
  );
}

const Moment = ({ item: { practiceTime, effectLabel } }: { item: WellnessPlanItem }) => (
  <View style={styles.moment}>
    <Fact icon="time-outline" text={inReadersClock(practiceTime)} />
    <Fact icon="pulse-outline" text={effectLabel} />
  </View>
);

function Fact({ icon, text }: { icon: IconName; text: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={12} tone="primaryDeep" />
      <Text size="note" tone="primaryDeep">
        {t(text)}
      </Text>
    </View>
  );
}

type AddButtonProps = Opened & { calendar: CalendarItems };

const KNOWN = { backgroundColor: hexToRgba(PAINT.dew, 0.2) };

function AddButton({ category, item, calendar }: AddButtonProps) {
  const { t } = useSettings();
  const isKnown = calendar.isKnown(item);
  const isAdding = calendar.isAdding(item);
  const label = isKnown ? t('已加入') : t('日历');
  const icon = isKnown ? 'checkmark' : isAdding ? 'hourglass-outline' : 'add';
  return (
    <Touch
      aria-label={`${label} ${t(item.name)}`}
      aria-busy={isAdding}
      disabled={isAdding}
      onPress={() => void calendar.addToCalendar(category, item)}
      style={styles.reach}
    >
      <View style={[styles.add, isKnown && KNOWN]}>
        <Icon name={icon} size={14} color={isKnown ? PAINT.dew : WHITE} />
        <Text size="detail" weight="600" style={{ color: isKnown ? PAINT.dew : WHITE }}>
          {label}
        </Text>
      </View>
    </Touch>
  );
}

type PracticeSheetProps = { shown?: Opened; calendar: CalendarItems; onClose: () => void };

/** One practice in full. */
function PracticeSheet({ shown, calendar, onClose }: PracticeSheetProps) {
  const { t } = useSettings();
  const { category, item } = shown ?? {};
  const add = () => category && item && calendar.addToCalendar(category, item);
  const isKnown = !!item && calendar.isKnown(item);
  const isAdding = !!item && calendar.isAdding(item);
  return (
    <Sheet open={!!shown} title={t(category?.title ?? '')} icon={category?.icon} onClose={onClose}>
      {item && (
        <>
          <Text role="heading" size="title" weight="700">
            {t(item.name)}
          </Text>
          <Text weight="600" tone="primaryDeep">
            {t(item.brief)}
          </Text>
          <Text tone="sub">{t(item.detail)}</Text>
          <Moment item={item} />
          <Button
            kind={isKnown ? 'quiet' : 'primary'}
            icon={isKnown ? 'checkmark' : 'calendar-outline'}
            label={isKnown ? t('已在养生日历中') : isAdding ? t('正在加入...') : t('添加到养生日历')}
            disabled={isAdding}
            onPress={() => void add()}
          />
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  card: { gap: 0, paddingVertical: 6 },
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  practice: { flex: 1, gap: 2, paddingVertical: 10 },
  moment: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 9,
    backgroundColor: hexToRgba(PAINT.lilac, 0.14),
  },
  reach: { minHeight: 44, justifyContent: 'center' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 11,
    paddingVertical: 5,
    borderRadius: 15,
    backgroundColor: T.gold,
  },
});
