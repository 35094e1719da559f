import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import type { CultivationPlan, PlanDay } from '@/cultivation/plan/cultivationPlan';
import { tpl } from '@/i18n/tpl';

/** What a plan is about and what each of its days holds. */
export function PlanOutline({ plan }: { plan: CultivationPlan }) {
  const { palette, t } = useSettings();
  const { title, days, intensity, principles = [], summary, dayList = [], taboos = [] } = plan;
  const [showsDays, setShowsDays] = useState(true);
  return (
    <>
      <Text size="heading" weight="700">
        {title}
      </Text>
      <View style={styles.tags}>
        {days !== undefined && <Tag text={tpl(t, '{days} 天', { days })} />}
        {intensity !== undefined && <Tag text={tpl(t, '强度 {intensity}/5', { intensity })} />}
        {principles.slice(0, 2).map((principle) => (
          <Tag key={principle} text={principle} isWarm />
        ))}
      </View>
      {!!summary && (
        <Text size="body" tone="sub">
          {summary}
        </Text>
      )}
      <Touch aria-expanded={showsDays} onPress={() => setShowsDays(!showsDays)} style={styles.toggle}>
        <Text size="body" weight="600" tone="primaryDeep">
          {showsDays ? t('收起每日安排') : tpl(t, '查看每日安排 ({days} 天)', { days: dayList.length })}
        </Text>
        <Icon name={showsDays ? 'chevron-up' : 'chevron-down'} size={14} tone="primaryDeep" />
      </Touch>
      {showsDays && dayList.map((day, index) => <Day key={index} day={day} />)}
      {taboos.length > 0 && (
        <View style={[styles.taboos, { backgroundColor: hexToRgba(palette.danger, 0.09) }]}>
          <Text size="detail" weight="700" tone="danger">
            {t('需要规避')}
          </Text>
          {taboos.slice(0, 4).map((taboo) => (
            <Text key={taboo} size="detail">
              {`· ${taboo}`}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}

function Day({ day: { day, theme, tasks } }: { day: PlanDay }) {
  const { palette } = useSettings();
  // The day is often called after one of them.
  const others = tasks.map(({ taskName }) => taskName).filter((name) => name !== theme);
  return (
    <View style={styles.day}>
      <View style={[styles.number, { backgroundColor: palette.primaryLight }]}>
        <Text size="note" weight="700" tone="primaryDeep">
          {day}
        </Text>
      </View>
      <View style={styles.words}>
        <Text size="body" weight="600" numberOfLines={1}>
          {theme}
        </Text>
        <Text size="note" tone="sub" numberOfLines={1}>
          {others.join(' · ')}
        </Text>
      </View>
    </View>
  );
}

function Tag({ text, isWarm = false }: { text: string; isWarm?: boolean }) {
  const { palette } = useSettings();
  const ground = isWarm ? hexToRgba(palette.warning, 0.16) : palette.primaryLight;
  return (
    <View style={[styles.tag, { backgroundColor: ground }]}>
      <Text size="note" weight="600" numberOfLines={1} tone={isWarm ? 'text' : 'primaryDeep'}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { maxWidth: 150, paddingHorizontal: 9, paddingVertical: 2, borderRadius: 9 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5, marginVertical: -8 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  taboos: { gap: 3, padding: 12, borderRadius: 12 },
});
