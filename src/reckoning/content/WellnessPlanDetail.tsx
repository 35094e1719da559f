import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { parametersOf, type PlanPractice } from './wellnessAdvice';

type DetailProps = {
  /** One category of the server's advice; it may be missing. */
  category?: { items?: readonly (PlanPractice | null | undefined)[] } | null;
  t: Translate;
};

/** The practices of one category of advice, each with all that is known of it. */
export function WellnessPlanDetail({ category, t }: DetailProps) {
  const { palette } = useSettings();
  const items = (category?.items ?? []).filter((item) => !!item);
  if (items.length === 0) return null;
  return (
    <View>
      {items.map((item, index) => (
        <View
          key={index}
          style={[styles.item, index > 0 && [styles.next, { borderTopColor: palette.border }]]}
        >
          <Practice item={item} t={t} />
        </View>
      ))}
    </View>
  );
}

/** Kinds of tasks that this plan calls otherwise. */
const DISPLAY_TYPES: Readonly<Record<string, string>> = zh({
  武术导引: '武术运动',
  经络穴位: '外治调理',
  情志调理: '情志修养',
});

function Practice({ item, t }: { item: PlanPractice; t: Translate }) {
  const { palette } = useSettings();
  const own = (text?: string | null) => (text ? t(text) : '');
  const { taskType = '', name, effectLabel, practiceTime, durationMin, intensity, taboo } = item;
  const kinds = [entryIn(DISPLAY_TYPES, taskType) ?? taskType, item.subType, item.microType];
  const efforts = [
    practiceTime && inReadersClock(own(practiceTime)),
    durationMin && tpl(t, '{minutes}分钟', { minutes: durationMin }),
    intensity && tpl(t, '强度 {intensity}/5', { intensity }),
  ];
  const steps = (item.steps ?? []).filter((step) => step?.trim());
  const parameters = parametersOf(item);
  return (
    <>
      <Quiet lines={2}>{joined(kinds.map((kind) => kind && own(kind)))}</Quiet>
      <View style={styles.head}>
        <Text role="heading" weight="700" style={styles.name}>
          {name ? own(name) : t('调养任务')}
        </Text>
        {!!effectLabel && (
          <View style={[styles.effect, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" weight="600" tone="primaryDeep">
              {own(effectLabel)}
            </Text>
          </View>
        )}
      </View>
      {!!item.brief && <Text size="body">{own(item.brief)}</Text>}
      <Quiet>{joined(efforts)}</Quiet>
      <Block title={t('操作步骤')}>
        {steps.map((step, index) => `${index + 1}. ${own(step)}`).join('\n')}
      </Block>
      <Block title={t('材料')}>{own(item.materials)}</Block>
      <Block title={t('原理')}>{own(item.principle)}</Block>
      <Block title={t('针对你的体质')}>{own(item.adaptNote)}</Block>
      {item.sections?.map(({ label, value }, index) => (
        <Block key={index} title={own(label)}>
          {own(value)}
        </Block>
      ))}
      <Block title={t('方案参数')}>
        {parameters
          .map(({ key, text }) => tpl(t, '{label}：{value}', { label: own(key), value: own(text) }))
          .join('\n')}
      </Block>
      <Quiet>{own(item.related)}</Quiet>
      {!!taboo && (
        <View style={styles.taboo}>
          <Icon name="warning-outline" size={15} tone="danger" />
          <Text size="detail" tone="danger" style={styles.name}>
            {tpl(t, '禁忌：{taboo}', { taboo: own(taboo) })}
          </Text>
        </View>
      )}
    </>
  );
}

const joined = (parts: readonly unknown[]) => parts.filter(Boolean).join(' · ');

const Quiet = ({ children, lines }: { children: string; lines?: number }) =>
  !!children && (
    <Text size="note" tone="sub" numberOfLines={lines}>
      {children}
    </Text>
  );

/** A text under its heading; nothing without the text. */
const Block = ({ title, children }: { title: string; children: string }): ReactNode =>
  !!children && (
    <View style={styles.block}>
      <Text size="note" weight="600" tone="primaryDeep">
        {title}
      </Text>
      <Text size="body">{children}</Text>
    </View>
  );

const styles = StyleSheet.create({
  item: { gap: 8, paddingVertical: 12 },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  effect: { paddingHorizontal: 9, paddingVertical: 2, borderRadius: 9 },
  block: { gap: 2 },
  taboo: { flexDirection: 'row', gap: 6 },
});
