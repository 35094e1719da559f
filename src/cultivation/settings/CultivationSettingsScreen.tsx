import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { ReminderNote } from '@/core/notices/ReminderNote';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Breath } from '@/core/screen/motion/Breath';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Group, Row } from '@/core/screen/settingsKit';
import { Sheet } from '@/core/screen/Sheet';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

import { ALT_CALENDARS, type AltCalendar } from '../calendar/otherCalendars';
import type { WeekStart } from '../calendar/weeks';
import { ownZone, TIME_ZONES } from '../calendarClock';
import type { CultivationSettings } from '../cultivationSettings';

import { INPUT_BAR_MODE, keepInputBarMode, type InputBarMode } from './inputBarMode';
import { useSettingChanges } from './useSettingChanges';

const WEEK_STARTS: Record<WeekStart, string> = zh({ saturday: '周六', sunday: '周日', monday: '周一' });
const BAR_MODES: Record<InputBarMode, { label: string; short: string }> = zh({
  tap: { label: '圆形卡片固定（推荐）', short: '圆形卡片固定' },
  auto: { label: '手势自动收展', short: '手势自动收展' },
});
const CALENDARS = Object.keys(ALT_CALENDARS) as AltCalendar[];

const ABOUT = zh([
  '依据子午流注理论，将一天分为十二时辰，每个时辰对应一条人体经络当令。',
  '修炼计划按时辰为你推送茶饮、呼吸、拉伸、穴位、音乐等养生任务，顺应天时，调和气血。',
  '日历支持农历、黄历宜忌与多种历法显示，愿你在日常起居中安顿身心。',
]);

type SwitchKey = {
  [Key in keyof CultivationSettings]-?: CultivationSettings[Key] extends boolean ? Key : never;
}[keyof CultivationSettings];
type SwitchRow = { key: SwitchKey; icon: IconName; label: string; desc?: string };

const CALENDAR_SWITCHES: readonly SwitchRow[] = zh([
  { key: 'showCrossMonth', icon: 'grid-outline', label: '显示跨月日期' },
  { key: 'showWeekNumber', icon: 'list-outline', label: '显示周数' },
  { key: 'showHuangli', icon: 'sunny-outline', label: '显示黄历宜忌' },
]);
const REMINDER_SWITCHES: readonly SwitchRow[] = zh([
  { key: 'remindSchedule', icon: 'alarm-outline', label: '日程提醒', desc: '任务计划开始前提醒你' },
  { key: 'remindFestival', icon: 'leaf-outline', label: '节气节日提醒', desc: '节气、传统节日当天提醒' },
  { key: 'remindPlan', icon: 'sparkles-outline', label: '养生计划提醒', desc: '每日修炼计划更新提醒' },
]);

type Layer = 'weekStart' | 'timezone' | 'inputBarMode' | 'altCalendar' | 'about';

/** How the calendar of practice looks, when it reminds, and how its input bar behaves. */
export function CultivationSettingsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { settings, stored, change } = useSettingChanges();
  const mode = useResource(INPUT_BAR_MODE).data ?? 'tap';
  const [layer, setLayer] = useState<Layer>();
  const close = () => setLayer(undefined);
  const { weekStart, timezone = ownZone(), altCalendar } = settings;

  const switches = (rows: readonly SwitchRow[], isLast = false) =>
    rows.map(({ key, icon, label, desc }, index) => (
      <Row
        key={key}
        icon={icon}
        label={t(label)}
        desc={desc && t(desc)}
        last={isLast && index === rows.length - 1}
        right={
          <Switch label={t(label)} value={settings[key]} onChange={(value) => change({ [key]: value })} />
        }
      />
    ));

  return (
    <Screen>
      <PageHeader title={t('设置')} />
      {stored.isLoading ? (
        <Breath />
      ) : (
        <>
          <Group title={t('常规设置')}>
            <Row
              icon="calendar-outline"
              label={t('一周开始日')}
              value={t(WEEK_STARTS[weekStart] ?? WEEK_STARTS.sunday)}
              onPress={() => setLayer('weekStart')}
            />
            <Row
              icon="globe-outline"
              label={t('时区')}
              value={t(timezone)}
              onPress={() => setLayer('timezone')}
            />
            {switches(CALENDAR_SWITCHES)}
            <Row
              last
              icon="create-outline"
              label={t('输入框样式')}
              desc={t('底部 AI 输入框的呈现方式')}
              value={t(BAR_MODES[mode].short)}
              onPress={() => setLayer('inputBarMode')}
            />
          </Group>
          <Group title={t('其他历法')}>
            <Row
              last
              icon="moon-outline"
              label={t('历法选择')}
              value={t((ALT_CALENDARS[altCalendar] ?? ALT_CALENDARS.chinese).label)}
              onPress={() => setLayer('altCalendar')}
            />
          </Group>
          <Group title={t('提醒设置')}>{switches(REMINDER_SWITCHES, true)}</Group>
          <ReminderNote />
          <Group title={t('其他')}>
            <Row
              icon="shield-checkmark-outline"
              label={t('隐私')}
              onPress={router.to('/notification-settings')}
            />
            <Row
              last
              icon="information-circle-outline"
              label={t('关于修炼计划')}
              onPress={() => setLayer('about')}
            />
          </Group>
        </>
      )}

      <Picker
        visible={layer === 'weekStart'}
        title={t('一周开始日')}
        options={Object.keys(WEEK_STARTS) as WeekStart[]}
        labelOf={(key) => t(WEEK_STARTS[key])}
        chosen={weekStart}
        onClose={close}
        onChoose={(key) => change({ weekStart: key })}
      />
      <Picker
        visible={layer === 'timezone'}
        title={t('时区')}
        options={TIME_ZONES}
        labelOf={t}
        chosen={timezone}
        onClose={close}
        onChoose={(zone) => change({ timezone: zone })}
      />
      <Picker
        visible={layer === 'inputBarMode'}
        title={t('输入框样式')}
        options={Object.keys(BAR_MODES) as InputBarMode[]}
        labelOf={(key) => t(BAR_MODES[key].label)}
        chosen={mode}
        onClose={close}
        onChoose={(key) => void keepInputBarMode(key)}
      />
      <Picker
        visible={layer === 'altCalendar'}
        title={t('历法选择')}
        options={CALENDARS}
        labelOf={(key) => t(ALT_CALENDARS[key].label)}
        chosen={altCalendar}
        onClose={close}
        onChoose={(key) => change({ altCalendar: key })}
      />
      <Dialog open={layer === 'about'} label={t('修炼计划')} onClose={close}>
        <Text role="heading" size="heading" weight="700" style={styles.centred}>
          {t('修炼计划')}
        </Text>
        {ABOUT.map((paragraph) => (
          <Text key={paragraph} size="body" tone="sub">
            {t(paragraph)}
          </Text>
        ))}
        <Button label={t('知道了')} onPress={close} />
      </Dialog>
    </Screen>
  );
}

type PickerProps<Option extends string> = {
  visible: boolean;
  title: string;
  options: readonly Option[];
  labelOf: (option: Option) => string;
  chosen: string;
  onClose: () => void;
  onChoose: (option: Option) => void;
};

function Picker<Option extends string>({
  visible,
  title,
  options,
  labelOf,
  chosen,
  onClose,
  onChoose,
}: PickerProps<Option>) {
  return (
    <Sheet open={visible} title={title} onClose={onClose}>
      <View role="radiogroup" aria-label={title}>
        {options.map((option) => (
          <Touch
            key={option}
            role="radio"
            aria-checked={option === chosen}
            onPress={() => {
              onClose();
              onChoose(option);
            }}
            style={styles.option}
          >
            <Text
              size="heading"
              weight={option === chosen ? '700' : '400'}
              tone={option === chosen ? 'primary' : 'text'}
            >
              {labelOf(option)}
            </Text>
            {option === chosen && <Icon name="checkmark" tone="primary" />}
          </Touch>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 50 },
  centred: { textAlign: 'center' },
});
