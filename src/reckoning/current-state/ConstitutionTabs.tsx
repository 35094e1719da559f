import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { Plaque } from '@/reckoning/look/Plaque';

import type { CurrentState } from './currentStateApi';
import { termBeginningOn } from './dayLabels';
import { Told, NatureTab } from './NatureTab';

const TABS = zh([
  { key: 'innate', name: '先天体质' },
  { key: 'env', name: '时空环境' },
  { key: 'realtime', name: '实时生理' },
] as const);
type Tab = (typeof TABS)[number]['key'];

type ConstitutionTabsProps = { state: CurrentState; index: number | undefined; day: Date };

/** What the state comes from: the person's nature, the time and place, the body right now. */
export function ConstitutionTabs({ state, index, day }: ConstitutionTabsProps) {
  const { t, palette } = useSettings();
  const [tab, setTab] = useState<Tab>('innate');
  return (
    <>
      <View role="tablist" style={[styles.tabs, { backgroundColor: palette.primaryLight }]}>
        {TABS.map(({ key, name }) => (
          <Touch
            key={key}
            role="tab"
            aria-selected={key === tab}
            onPress={() => setTab(key)}
            style={[styles.tab, key === tab && [styles.raised, { backgroundColor: palette.card }]]}
          >
            <Text size={14} weight={key === tab ? '700' : '500'} tone={key === tab ? 'primaryDeep' : 'sub'}>
              {t(name)}
            </Text>
          </Touch>
        ))}
      </View>
      {tab === 'innate' && <NatureTab state={state} index={index} />}
      {tab === 'env' && <EnvironmentTab report={state.report} day={day} />}
      {tab === 'realtime' && <BodyTab report={state.report} />}
    </>
  );
}

type Report = CurrentState['report'];

const hourWords = (report: Report, t: (text: string) => string) => {
  const hour = report?.shichen[report.currentShichenIndex];
  return hour && { name: t(hour.name), time: hour.time, mer: t(hour.meridian), desc: t(hour.desc) };
};

function EnvironmentTab({ report, day }: { report: Report; day: Date }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const hour = hourWords(report, t);
  const term = termBeginningOn(day);
  return (
    <Plaque title={t('时空环境')} icon="planet-outline">
      {hour && <Text size={15}>{tpl(t, '当前{name}（{time}），{mer}当令，{desc}。', hour)}</Text>}
      {!!term && <Told tag={t('节气')} text={t(term)} />}
      <Button kind="quiet" label={t('查看气运预报')} onPress={() => router.push('/luck')} />
    </Plaque>
  );
}

function BodyTab({ report }: { report: Report }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const hour = hourWords(report, t);
  return (
    <Plaque title={t('实时生理')} icon="pulse-outline">
      <Text size={15}>
        {hour
          ? tpl(
              t,
              '当前{name}{mer}当令（{time}），{desc}。完成一次望诊或绑定曜衡戒指后，心率、血氧等实时生理指标将纳入解读。',
              hour,
            )
          : t('完成一次望诊后即可纳入实时解读')}
      </Text>
      <Button
        kind="quiet"
        label={t('查看生理日志')}
        onPress={() => router.push('/life-archive-metric', { key: 'sleep' })}
      />
    </Plaque>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', padding: 4, borderRadius: 24 },
  tab: { flex: 1, minHeight: 44, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  raised: { boxShadow: '0 4px 14px rgba(60, 34, 140, 0.10)' },
});
