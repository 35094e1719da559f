import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { OptionChips } from '../parts/OptionChips';
import { CALENDAR_DETAIL_OPTIONS, CALENDAR_OPTIONS, FESTIVAL_OPTIONS } from './displayOptions';

const QUESTIONS = zh([
  {
    pref: 'calendar',
    title: '历法',
    options: CALENDAR_OPTIONS,
    hint: '农历显示月份与节气节日，干支历显示年月日干支，五运六气显示岁运与当前气步',
  },
  {
    pref: 'calendarDetail',
    title: '显示内容',
    options: CALENDAR_DETAIL_OPTIONS,
    hint: '精简仅显示月日与当期信息（如「七月初六」）；完整则包含年份（如「丙午年 七月初六」）',
  },
  {
    pref: 'calendarFestival',
    title: '节日显示',
    options: FESTIVAL_OPTIONS,
    hint: '节日或节气当天：「仅节日名」直接显示如「七夕」；「节日 + 日期」显示如「七月初六·七夕」',
  },
] as const);

/** How the home's card writes the day. */
export function CalendarGroup() {
  const { prefs, palette, t, updatePref } = useSettings();
  return (
    <Group title={t('首页生命指数卡片')}>
      {QUESTIONS.map(({ pref, title, options, hint }, index) => (
        <View
          key={pref}
          style={[
            styles.question,
            index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.border },
          ]}
        >
          <Text size="body" weight="700">
            {t(title)}
          </Text>
          <OptionChips
            label={t(title)}
            options={options}
            value={prefs[pref]}
            onChange={(key) => updatePref(pref, key)}
          />
          <Text size="note" tone="sub">
            {t(hint)}
          </Text>
        </View>
      ))}
    </Group>
  );
}

const styles = StyleSheet.create({ question: { padding: 14, gap: 2 } });
